import { BattlePhase } from "../../battle/phases/bases/battle-phase";
import { debugLog } from "../../core/debug-log";
import { CritterType, Stat } from "../../core/enums/creature";
import { MoveCategory, MoveTarget } from "../../core/enums/move";
import { MoveId } from "../../core/enums/move-id";
import { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import { randItem } from "../../core/random";
import { isAttackingStat } from "../../core/rules/stats";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import { CritterMove } from "../../field/critter-move";
import { passingState, savedState } from "../../field/system-state";
import type { Move } from "../../moves/move";
import { MoveUse } from "../../moves/move-use";
import { announce } from "../../moves/tags/effects";
import { isMoveDynamicallySpread } from "../../moves/targets";
import { addHooks } from "../../battle/moments";
import { nodesOf, registerConstellation, seriesNodeActive } from "../nodes";
import { applyQorvaEffect, clearQorvaEffect, hasQorvaEffect, qorvaEffectFamily } from "../qorva-effects";
import { registerSeriesResource } from "../resources";
import { drawEnemy } from "../sides";

// Nian Li gathers with every psychic move of the party, and is spent all at once: on one psychic blow, or on wearing an
// enemy down.

const SPECIES = [SpeciesId.NIVVO, SpeciesId.GRINNET, SpeciesId.VELETTE, SpeciesId.ZEDDO];
const NODE = { GATHERING: 1, OVERFLOW: 2, WILL: 3, ECHO: 5, BURST: 6 };

const BURST_AT = 3;
const DAMAGE_PER_STACK = 0.4;
const STAGES_PER_STACK = -2;
const OVERFLOW = { key: "nian-li:overflow", factor: 1.2, turns: 2 };
const ECHO = { family: "nian-li:echo:", perStack: 0.3, turns: 2 };

const LOWERED_STATS = [Stat.ATK, Stat.DEF, Stat.SPATK, Stat.SPDEF, Stat.SPD, Stat.ACC] as const;
const SINGLE_TARGETS = new Set([
  MoveTarget.OTHER,
  MoveTarget.NEAR_OTHER,
  MoveTarget.NEAR_ENEMY,
  MoveTarget.RANDOM_NEAR_ENEMY,
  MoveTarget.ATTACKER,
  MoveTarget.CURSE,
]);

const nianLi = savedState("nianLi", { stacks: 0 });
const thisWave = passingState("wave", { hasEndured: false });

for (const root of SPECIES) {
  registerConstellation(root, nodesOf("constellations/nianLi"), {
    exclusiveNodes: Object.values(NODE),
    seriesTag: "rebel",
  });
}

addHooks(
  "nianLi",
  {
    turnStart: onNianLiTurnStart,
    strikesOver: ({ use, targets }) => applyNianLiOnMoveUse(use, targets),
    lethalDamage: ({ critter }) => tryNianLiEndure(critter),
    statFactor: ({ critter, stat }) => nianLiStatMultiplier(critter, stat) * nianLiEchoStatMultiplier(critter, stat),
    damageFactor: ({ user, move }) => nianLiDamageMultiplier(user, move),
  },
  {
    turnStart: "[念力] 每轮开始加层失败:",
    strikesOver: "[念力] 招式结算失败:",
    lethalDamage: "[念力] 3 命保命触发失败:",
  },
);

registerSeriesResource("nianLi", (critter) =>
  nianLiNodeActive(critter, NODE.GATHERING)
    ? { value: nianLiStacksOf(critter), max: nianLiMaxFor(critter) }
    : undefined,
);

export const nianLiNodeActive = (critter: Critter, node: number): boolean => seriesNodeActive(SPECIES, critter, node);

export const nianLiMaxFor = (critter: Critter): number => (nianLiNodeActive(critter, NODE.BURST) ? BURST_AT : 2);

export const nianLiStacksOf = (critter: Critter): number => nianLiClamp(critter, nianLi(critter).stacks);

const nianLiClamp = (critter: Critter, value: number): number =>
  Math.min(Math.max(Math.floor(value) || 0, 0), nianLiMaxFor(critter));

const log = (line: string): void => debugLog("battle", `[念力] ${line}`);

/** The bench too. */
const holdersOf = (node: number): Critter[] =>
  globalScene.getPlayerParty().filter((member) => !member.isFainted() && nianLiNodeActive(member, node));

function onNianLiTurnStart(): void {
  holdersOf(NODE.WILL).forEach((holder) => gainNianLiStacks(holder, 1));
}

/** Spending comes first, so a holder's own psychic blow leaves it with fresh stacks. */
function applyNianLiOnMoveUse({ user, move, cause }: MoveUse, targets: Critter[]): void {
  if (!user.isPlayer()) {
    return;
  }
  if (nianLiNodeActive(user, NODE.GATHERING)) {
    consumeNianLiOnMoveUse(user, move, targets);
  }
  if (move.type === CritterType.PSYCHIC) {
    // Or the bursts of two holders would feed each other for ever.
    const isBurst = cause === "added" && move.id === MoveId.PHOTON_GEYSER;
    for (const holder of holdersOf(NODE.GATHERING).filter((other) => !isBurst || other === user)) {
      gainNianLiStacks(holder, nianLiNodeActive(holder, NODE.BURST) ? 2 : 1);
    }
  }
}

function consumeNianLiOnMoveUse(user: Critter, move: Move, targets: Critter[]): void {
  const enemy = targets.find((target) => !target.isPlayer() && !target.isFainted());
  if (move.category === MoveCategory.STATUS && enemy) {
    const spent = consumeAllStacks(user);
    for (let stack = 0; stack < spent; stack++) {
      dropRandomStat(enemy);
    }
    applyEchoBuff(user, spent);
  } else if (isFocusedPsychic(user, move)) {
    applyEchoBuff(user, consumeAllStacks(user));
  }
}

/** By the move's own type, whatever its user makes of it. */
function isFocusedPsychic(user: Critter, move: Move): boolean {
  return (
    move.type === CritterType.PSYCHIC && SINGLE_TARGETS.has(move.moveTarget) && !isMoveDynamicallySpread(user, move)
  );
}

/** Answers the stacks really gained. */
export function gainNianLiStacks(holder: Critter, amount: number): number {
  const before = nianLiStacksOf(holder);
  const after = nianLiClamp(holder, before + amount);
  if (after <= before) {
    return 0;
  }
  nianLi(holder).stacks = after;
  log(`${holder.name} 获得 ${after - before} 层[念力] → ${after}/${nianLiMaxFor(holder)}`);
  if (nianLiNodeActive(holder, NODE.OVERFLOW)) {
    applyQorvaEffect(holder, OVERFLOW.key, { turns: OVERFLOW.turns });
  }
  void holder.updateInfo();
  if (after >= BURST_AT) {
    globalScene.unshiftPhase(phases.create("NianLiBurstPhase", holder));
  }
  return after - before;
}

function consumeAllStacks(holder: Critter): number {
  const spent = nianLiStacksOf(holder);
  if (spent > 0) {
    nianLi(holder).stacks = 0;
    log(`${holder.name} 消耗 ${spent} 层[念力]`);
    void holder.updateInfo();
  }
  return spent;
}

function dropRandomStat(target: Critter): void {
  const stats = [randItem(LOWERED_STATS)];
  globalScene.unshiftPhase(
    phases.create("StatStageChangePhase", target.getBattlerIndex(), false, stats, STAGES_PER_STACK),
  );
  log(`${target.name} 的能力等级被[念力]压低 ${STAGES_PER_STACK} 阶`);
}

/** The latest replaces an earlier one, even a stronger. */
function applyEchoBuff(holder: Critter, spent: number): void {
  if (spent === 0 || !nianLiNodeActive(holder, NODE.ECHO)) {
    return;
  }
  const bonus = Number((ECHO.perStack * spent).toFixed(2));
  qorvaEffectFamily(holder, ECHO.family).forEach(([key]) => clearQorvaEffect(holder, key));
  applyQorvaEffect(holder, `${ECHO.family}${bonus}`, { turns: ECHO.turns });
  log(`5 命回响：消耗 ${spent} 层 → 自身双攻 ×${1 + bonus}（持续 ${ECHO.turns} 回合）`);
}

/** A holder on the bench keeps its full count: it has no place to strike from. */
function tryNianLiBurst(holder: Critter): void {
  const target = holder.isActive(true) ? drawEnemy() : undefined;
  if (!target) {
    return;
  }
  const burst = new MoveUse(holder, new CritterMove(MoveId.PHOTON_GEYSER), [target.getBattlerIndex()], "added");
  const names = { critterNameWithAffix: getCritterNameWithAffix(holder), moveName: burst.move.name };
  globalScene.queueMessage(t("battle:useMove", names), { callbackDelay: 500 });
  globalScene.unshiftPhase(phases.create("LoadMoveAnimPhase", burst.move.id), phases.create("MoveEffectPhase", burst));
  log(`${holder.name} 满层爆发 → 对 ${target.name} 追加「光子喷涌」（会正常消耗[念力]）`);
}

function tryNianLiEndure(holder: Critter): boolean {
  if (!holder.isPlayer() || !nianLiNodeActive(holder, NODE.WILL) || thisWave(holder).hasEndured) {
    return false;
  }
  thisWave(holder).hasEndured = true;
  announce("battlerTags:enduringLapse", holder);
  log(`${holder.name} 触发 3 命「念之意志」保命（本波首次）`);
  gainNianLiStacks(holder, 1);
  return true;
}

function nianLiDamageMultiplier(attacker: Critter, move: Move): number {
  const applies =
    attacker.isPlayer() &&
    move.category !== MoveCategory.STATUS &&
    nianLiNodeActive(attacker, NODE.GATHERING) &&
    isFocusedPsychic(attacker, move);
  return applies ? 1 + DAMAGE_PER_STACK * nianLiStacksOf(attacker) : 1;
}

function nianLiStatMultiplier(critter: Critter, stat: Stat): number {
  return isAttackingStat(stat) && hasQorvaEffect(critter, OVERFLOW.key) ? OVERFLOW.factor : 1;
}

function nianLiEchoStatMultiplier(critter: Critter, stat: Stat): number {
  const echo = isAttackingStat(stat) && qorvaEffectFamily(critter, ECHO.family).find(([, bonus]) => bonus > 0);
  return echo ? 1 + echo[1] : 1;
}

/** It finds its target only now: an earlier burst may have felled the last enemy. */
export class NianLiBurstPhase extends BattlePhase {
  readonly #holder: Critter;

  constructor(holder: Critter) {
    super();
    this.#holder = holder;
  }

  override start(): void {
    tryNianLiBurst(this.#holder);
    this.end();
  }
}
phases.register("NianLiBurstPhase", NianLiBurstPhase);

declare module "../../core/phase" {
  interface PhaseClasses {
    NianLiBurstPhase: typeof NianLiBurstPhase;
  }
}
