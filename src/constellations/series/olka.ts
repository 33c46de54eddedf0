import { debugLog } from "../../core/debug-log";
import { CritterType, type Stat } from "../../core/enums/creature";
import { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { toDamageValue } from "../../core/numbers";
import { isDefendingStat } from "../../core/rules/stats";
import { t } from "../../core/text/i18n";
import { groupDigits, writePercent } from "../../core/text/numbers";
import type { Critter } from "../../field/critter";
import { passingState, savedState } from "../../field/system-state";
import { addHooks } from "../../battle/moments";
import { grantShield } from "../jieming/aid";
import { type JiemingSkill, registerJiemingModule, skillsOf } from "../jieming/modules";
import { getJiemingTargets } from "../jieming/supporter";
import { NODES, nodesOf, type OfSpecies, registerConstellation, seriesNodeActive } from "../nodes";
import { applyQorvaEffect, hasQorvaEffect, turnsForOneStrike } from "../qorva-effects";
import { standingEnemies } from "../sides";
import { registerQorvaStatusProvider } from "../status-icons";

// Olka supports by finding weak points. It weaves with every weakness that is hit, and with a full weave makes a new one.

const TEXTS = "constellations/olka";
const NODE = { WEAVING: 1, KEENNESS: 2, CLARITY: 3, PIERCING: 4, DEEP_ROOTS: 5, ALL_GENES: 6 };

const WEAVE = { max: 8, perRound: 2, perSkill: 2 };
const CRIT_BONUS = 0.5;
const AWARENESS = { key: "olka:awareness", turns: 3, critChance: 0.32, shieldShare: 0.2 };
const INSIGHT = { key: "olka:insight", turns: 2, cut: 0.32, weaknessBonus: 0.5 };
const IMPLANT = "olka:implant";
/** What an implant makes of the chart's entry for each of the enemy's types. */
const IMPLANT_STEPS: Record<number, number> = { 0: 0.5, 0.5: 1, 1: 2, 2: 4, 4: 6 };

const olkaState = savedState("olka", {
  weave: 0,
  /** Of an enemy: the types against which the implant leaves it weak. */
  implantTypes: [] as readonly CritterType[],
});
const thisRound = passingState("round", { gained: 0 });

registerConstellation(SpeciesId.OLKA, nodesOf(TEXTS, "jieming"), { exclusiveNodes: NODES, seriesTag: "jieming" });

registerJiemingModule({
  rootSpeciesId: SpeciesId.OLKA,
  skills: skillsOf(TEXTS, [
    { id: "olka-awareness", cooldown: 8, apply: raiseAwareness },
    { id: "olka-insight", cooldown: 8, apply: giveInsight },
    {
      id: "olka-implant",
      cooldown: 12,
      needsAllyTarget: true,
      targetRequired: (user) => !olkaNodeActive(user, NODE.ALL_GENES),
      unavailableReason: tellMissingWeave,
      apply: implant,
    },
  ]),
  cooldown: olkaEffectiveCooldown,
  counter: {
    get label() {
      return t(`${TEXTS}:weave.label`);
    },
    read: (user) => ({ value: olkaWeaveOf(user), max: WEAVE.max }),
  },
});

addHooks(
  "olka",
  {
    superEffectiveHit: ({ user }) => onOlkaSuperEffectiveHit(user),
    statFactor: ({ critter, stat }) => olkaDefenseMultiplier(critter, stat),
    chartEntry: ({ target, moveType, multiplier }) => olkaImplantedEffectiveness(target, moveType, multiplier),
    critChance: ({ user }) =>
      hasQorvaEffect(user, AWARENESS.key) && olkaWith(NODE.CLARITY) ? AWARENESS.critChance : 0,
    critDamageBonus: ({ user, target }) =>
      (hasQorvaEffect(user, AWARENESS.key) ? CRIT_BONUS : 0) + (hasQorvaEffect(target, INSIGHT.key) ? CRIT_BONUS : 0),
    weaknessBonus: ({ target }) =>
      hasQorvaEffect(target, INSIGHT.key) && olkaWith(NODE.PIERCING) ? INSIGHT.weaknessBonus : 0,
  },
  { superEffectiveHit: "[属性编织] 攒层失败:" },
);

registerQorvaStatusProvider((critter) => {
  const weave = olkaWeaveOf(critter);
  if (weave === 0 || !critter.isPlayer()) {
    return [];
  }
  const title = t(`${TEXTS}:weave.title`, { weave, ...WEAVE });
  const description = t(`${TEXTS}:weave.description`, { ...WEAVE });
  return [{ key: "olka:weave", texture: "qorva_buffs", critterIcon: true, title, description }];
});

const olkaNodeActive = (critter: OfSpecies, node: number): boolean => seriesNodeActive([SpeciesId.OLKA], critter, node);

/** The party's first, on the field or not, if the node is lit. */
const olkaWith = (node: number): Critter | undefined =>
  globalScene.getPlayerParty().find((member) => olkaNodeActive(member, node));

const olkaWeaveOf = (critter: Critter): number =>
  Math.min(Math.max(Math.floor(olkaState(critter).weave) || 0, 0), WEAVE.max);

const log = (line: string): void => debugLog("battle", `[属性编织] ${line}`);

function olkaEffectiveCooldown(user: OfSpecies, { id, cooldown }: JiemingSkill): number {
  return cooldown - (olkaNodeActive(user, id === "olka-implant" ? NODE.DEEP_ROOTS : NODE.KEENNESS) ? 4 : 0);
}

/** Answers the weave as the log shows it. */
function changeWeave(olka: Critter, change: number): string {
  olkaState(olka).weave = olkaWeaveOf(olka) + change;
  void olka.updateInfo();
  return `${olkaWeaveOf(olka)}/${WEAVE.max}`;
}

function onOlkaSuperEffectiveHit(attacker: Critter): void {
  const olka = olkaWith(NODE.WEAVING);
  if (!olka) {
    return;
  }
  const state = thisRound(olka);
  const before = olkaWeaveOf(olka);
  if (state.gained < WEAVE.perRound && before < WEAVE.max) {
    state.gained++;
    const weave = changeWeave(olka, 1);
    log(`${olka.name} +1 → ${weave}（本轮 ${state.gained}/${WEAVE.perRound}）`);
    log(`${attacker.name} 的效果绝佳伤害 → ${olka.name} ${before} → ${before + 1}`);
  }
}

/** The round's limit is for hits only. */
function grantWeaveFromSkill(olka: Critter): void {
  const gain = Math.min(WEAVE.perSkill, WEAVE.max - olkaWeaveOf(olka));
  if (gain > 0) {
    const weave = changeWeave(olka, gain);
    log(`${olka.name} 招式获得 +${gain} → ${weave}`);
  }
}

function raiseAwareness(user: Critter, allies: Critter[]): void {
  const [weakest] = allies.toSorted((a, b) => a.getHpRatio() - b.getHpRatio());
  if (!weakest) {
    return;
  }
  const { key, turns, shieldShare } = AWARENESS;
  allies.forEach((ally) => applyQorvaEffect(ally, key, { turns }));
  const shield = toDamageValue(user.hp * shieldShare);
  grantShield(weakest, shield, { turns });
  log(`${weakest.name} 获得护盾 ${shield}（欧尔卡 HP 的 ${shieldShare * 100}%）`);
  grantWeaveFromSkill(user);
  globalScene.queueMessage(t(`${TEXTS}:aware`, { bonus: groupDigits(CRIT_BONUS), name: weakest.getNameToRender() }));
}

function giveInsight(user: Critter): void {
  const enemies = standingEnemies();
  if (enemies.length > 0) {
    enemies.forEach((enemy) => applyQorvaEffect(enemy, INSIGHT.key, { turns: INSIGHT.turns }));
    grantWeaveFromSkill(user);
    globalScene.queueMessage(t(`${TEXTS}:exposed`, { pct: writePercent(INSIGHT.cut) }));
  }
}

function tellMissingWeave(user: Critter): string | undefined {
  const weave = olkaWeaveOf(user);
  return weave < WEAVE.max
    ? t(`${TEXTS}:weave.missing`, { weave, cost: WEAVE.max, missing: WEAVE.max - weave })
    : undefined;
}

function implant(user: Critter, targets: Critter[]): void {
  const enemies = standingEnemies();
  const isFromAll = olkaNodeActive(user, NODE.ALL_GENES);
  log(`【植入】6 命 ${isFromAll}，${olkaWeaveOf(user)} 层，敌方 ${enemies.length}，目标 ${targets.length}`);
  if (enemies.length === 0) {
    return;
  }
  if (olkaWeaveOf(user) < WEAVE.max) {
    globalScene.queueMessage(t(`${TEXTS}:tooLittle`, { cost: WEAVE.max }));
    return;
  }
  const donors = isFromAll ? getJiemingTargets() : [targets[0] ?? user];
  const types = [...new Set(donors.map((donor) => donor.getTypes()[0]!))].filter(
    (type) => type !== CritterType.UNKNOWN,
  );
  if (types.length === 0) {
    return;
  }
  const weave = changeWeave(user, -WEAVE.max);
  log(`${user.name} 消耗 ${WEAVE.max} 层 → ${weave}`);
  for (const enemy of enemies) {
    olkaState(enemy).implantTypes = types;
    applyQorvaEffect(enemy, IMPLANT, { turns: turnsForOneStrike() });
  }
  globalScene.queueMessage(t(`${TEXTS}:implanted`));
}

function olkaDefenseMultiplier(critter: Critter, stat: Stat): number {
  return isDefendingStat(stat) && hasQorvaEffect(critter, INSIGHT.key) ? 1 - INSIGHT.cut : 1;
}

function olkaImplantedEffectiveness(defender: Critter, moveType: CritterType, multiplier: number): number | undefined {
  const isImplanted = hasQorvaEffect(defender, IMPLANT) && olkaState(defender).implantTypes.includes(moveType);
  return isImplanted ? IMPLANT_STEPS[multiplier] : undefined;
}
