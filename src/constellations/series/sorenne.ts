import { debugLog } from "../../core/debug-log";
import { SpeciesId } from "../../core/enums/species-id";
import type { Stat } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import { EFFECTIVE_STATS, isAttackingStat, isDefendingStat } from "../../core/rules/stats";
import { t } from "../../core/text/i18n";
import { writePercent } from "../../core/text/numbers";
import type { Critter } from "../../field/critter";
import { passingState, savedState } from "../../field/system-state";
import { addHooks } from "../../battle/moments";
import { type JiemingSkill, registerJiemingModule, skillsOf } from "../jieming/modules";
import { getJiemingTargets } from "../jieming/supporter";
import { NODES, nodesOf, type OfSpecies, registerConstellation, seriesNodeActive } from "../nodes";
import {
  applyQorvaEffect,
  clearQorvaEffect,
  hasQorvaEffect,
  qorvaEffectFamily,
  registerQorvaEffectExpireHandler,
  turnsForOneStrike,
} from "../qorva-effects";
import { clampStacks } from "../resources";
import { registerQorvaStatusProvider } from "../status-icons";

// Sorenne supports with music. Its song and its melody gather beats, and its dance spends them all on the whole field.

const TEXTS = "constellations/sorenne";
const NODE = { AWAKENING: 1, ALLEGRO: 2, HARMONY: 3, CRESCENDO: 4, FINALE: 5, ECHO: 6 };

const LEAST_BEATS = 2;
const SONG = { key: "sorenne:song", factor: 1.32, turns: 2, beats: 2 };
const MELODY = { family: "sorenne:defdown:", cut: 0.32, turns: 2, beats: 4 };
const ECHO = "vuln:0.12";
const DANCE = { key: "sorenne:dance", perBeat: 0.08, turns: 2 };
const PIERCE = { key: "sorenne:pierce", penetration: 0.12, turns: 2 };
/** Two turns, to last for the holder's next move. */
const CRESCENDO = { key: "sorenne:crescendo", rate: 0.18, damage: 0.32, turns: 2 };

const sorenne = savedState("sorenne", {
  beats: 0,
  /** What the last dance adds to the attacking stats while it lasts. */
  danceBonus: 0,
});
const thisWave = passingState("wave", { isToppedUp: false });

registerConstellation(SpeciesId.SORENNE, nodesOf(TEXTS, "jieming"), { exclusiveNodes: NODES, seriesTag: "jieming" });

registerJiemingModule({
  rootSpeciesId: SpeciesId.SORENNE,
  skills: skillsOf(TEXTS, [
    { id: "sorenne-song", cooldown: 6, needsAllyTarget: true, apply: sing },
    { id: "sorenne-melody", cooldown: 8, needsEnemyTarget: true, apply: playMelody },
    { id: "sorenne-dance", cooldown: 12, needsAllyTarget: true, apply: dance },
  ]),
  cooldown: sorenneEffectiveCooldown,
  counter: {
    get label() {
      return t(`${TEXTS}:beats.label`);
    },
    read: (user) => ({ value: sorenneBeatsOf(user), max: sorenneBeatMaxFor(user) }),
  },
});

addHooks(
  "sorenne",
  {
    turnPrepared: onSorenneWaveStart,
    statFactor: ({ critter, stat }) => statFactor(critter, stat),
    skillBonus: ({ user, skill }) => skill === "sorenne-dance" && sorenneNodeActive(user, NODE.CRESCENDO),
    penetrationBonus: ({ user }) => (hasQorvaEffect(user, PIERCE.key) ? PIERCE.penetration : 0),
    secondCritChanceBonus: ({ user }) => (hasQorvaEffect(user, CRESCENDO.key) ? CRESCENDO.rate : 0),
    secondCritFactorBonus: ({ user }) => (hasQorvaEffect(user, CRESCENDO.key) ? CRESCENDO.damage : 0),
  },
  { turnPrepared: "[索伦妮] 每波节拍下限失败:" },
);

registerQorvaEffectExpireHandler(DANCE.key, (ally) => {
  sorenne(ally).danceBonus = 0;
});

registerQorvaStatusProvider((critter) => {
  const beats = sorenneBeatsOf(critter);
  if (beats === 0 || !critter.isPlayer()) {
    return [];
  }
  const title = t(`${TEXTS}:beats.title`, { beats, max: sorenneBeatMaxFor(critter) });
  const description = t(`${TEXTS}:beats.description`, {
    song: SONG.beats,
    melody: MELODY.beats,
    pct: writePercent(DANCE.perBeat),
  });
  return [{ key: "sorenne:beats", texture: "qorva_buffs", critterIcon: true, title, description }];
});

const sorenneNodeActive = (critter: OfSpecies, node: number): boolean =>
  seriesNodeActive([SpeciesId.SORENNE], critter, node);

const sorenneBeatsOf = (critter: Critter): number => clampStacks(sorenne(critter).beats, sorenneBeatMaxFor(critter));

const sorenneBeatMaxFor = (critter: Critter): number => (sorenneNodeActive(critter, NODE.ECHO) ? 8 : 6);

const log = (line: string): void => debugLog("battle", `[旋律] ${line}`);

function sorenneEffectiveCooldown(user: OfSpecies, { id, cooldown }: JiemingSkill): number {
  const [node, shorter] = id === "sorenne-dance" ? [NODE.FINALE, 4] : [NODE.ALLEGRO, 2];
  return cooldown - (sorenneNodeActive(user, node) ? shorter : 0);
}

function sorenneGainBeats(user: Critter, amount: number): void {
  const before = sorenneBeatsOf(user);
  const after = Math.min(before + amount, sorenneBeatMaxFor(user));
  sorenne(user).beats = after;
  if (after !== before) {
    void user.updateInfo();
    log(`${user.name} 获得 ${after - before} 个[节拍] → ${after}/${sorenneBeatMaxFor(user)}`);
  }
}

/** Answers how many they were. */
function sorenneConsumeBeats(user: Critter): number {
  const beats = sorenneBeatsOf(user);
  sorenne(user).beats = 0;
  if (beats > 0) {
    void user.updateInfo();
    log(`${user.name} 消耗了 ${beats} 个[节拍]`);
  }
  return beats;
}

/** Asked at every turn, it acts at a wave's first. */
function onSorenneWaveStart(): void {
  for (const member of globalScene.getPlayerParty()) {
    if (!sorenneNodeActive(member, NODE.AWAKENING) || thisWave(member).isToppedUp) {
      continue;
    }
    thisWave(member).isToppedUp = true;
    if (sorenneBeatsOf(member) < LEAST_BEATS) {
      sorenneGainBeats(member, LEAST_BEATS - sorenneBeatsOf(member));
      globalScene.queueMessage(t(`${TEXTS}:toppedUp`, { name: member.getNameToRender(), beats: LEAST_BEATS }));
    }
  }
}

function sing(user: Critter, allies: Critter[]): void {
  applyQorvaEffect(allies[0], SONG.key, { turns: SONG.turns });
  sorenneGainBeats(user, SONG.beats);
  if (allies.length > 0 && sorenneNodeActive(user, NODE.HARMONY)) {
    const ally = allies[globalScene.randBattleSeedInt(allies.length)]!;
    const stat = EFFECTIVE_STATS[globalScene.randBattleSeedInt(EFFECTIVE_STATS.length)]!;
    globalScene.unshiftPhase(phases.create("StatStageChangePhase", ally.getBattlerIndex(), true, [stat], 1));
    log(`3命「和声」：${ally.name} 的随机能力 +1级`);
  }
}

/** It replaces an earlier melody. The beats come whether anybody hears it or not. */
function playMelody(user: Critter, [enemy]: Critter[]): void {
  if (enemy) {
    qorvaEffectFamily(enemy, MELODY.family).forEach(([key]) => clearQorvaEffect(enemy, key));
    applyQorvaEffect(enemy, `${MELODY.family}${MELODY.cut}`, { turns: MELODY.turns });
    log(`${enemy.name} 双防 ×${sorenneMelodyDefMultiplier(enemy).toFixed(2)}`);
    if (sorenneNodeActive(user, NODE.ECHO)) {
      applyQorvaEffect(enemy, ECHO, { turns: turnsForOneStrike() });
    }
  }
  sorenneGainBeats(user, MELODY.beats);
}

function dance(user: Critter, [lead]: Critter[]): void {
  const beats = sorenneConsumeBeats(user);
  const bonus = beats * DANCE.perBeat;
  for (const ally of getJiemingTargets()) {
    sorenne(ally).danceBonus = bonus;
    applyQorvaEffect(ally, DANCE.key, { turns: DANCE.turns });
  }
  applyQorvaEffect(lead, PIERCE.key, { turns: PIERCE.turns });
  if (sorenneNodeActive(user, NODE.CRESCENDO)) {
    applyQorvaEffect(lead, CRESCENDO.key, { turns: CRESCENDO.turns });
  }
  globalScene.queueMessage(t(`${TEXTS}:danced`, { count: beats, pct: writePercent(bonus) }));
}

function statFactor(critter: Critter, stat: Stat): number {
  if (isAttackingStat(stat)) {
    const danceBonus = hasQorvaEffect(critter, DANCE.key) ? sorenne(critter).danceBonus : 0;
    return (hasQorvaEffect(critter, SONG.key) ? SONG.factor : 1) * (1 + danceBonus);
  }
  return isDefendingStat(stat) ? sorenneMelodyDefMultiplier(critter) : 1;
}

function sorenneMelodyDefMultiplier(critter: Critter): number {
  const cut = qorvaEffectFamily(critter, MELODY.family).reduce((sum, [, share]) => sum + Math.max(share, 0), 0);
  return Math.max(1 - cut, 0);
}
