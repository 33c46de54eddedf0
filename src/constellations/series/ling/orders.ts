import { Stat } from "../../../core/enums/creature";
import { MoveCategory, MoveTarget } from "../../../core/enums/move";
import { globalScene } from "../../../core/global-scene";
import { toDamageValue } from "../../../core/numbers";
import { phases } from "../../../core/phase";
import type { Critter } from "../../../field/critter";
import type { Move } from "../../../moves/move";
import type { MoveUse } from "../../../moves/move-use";
import { isSpreadMove } from "../../../moves/targets";
import { addHooks } from "../../../battle/moments";
import { refillPp } from "../../pp-refill";
import { applyQorvaEffect, clearQorvaEffect, hasQorvaEffect } from "../../qorva-effects";
import { livingParty } from "../../sides";
import { gainLingStack, LING_NODE as NODE, lingNodeActive, lingStacksOf, logLing as log } from "./stacks";

// A Ling's status move at allies is an order. What they get from it grows with the orders it has gathered.

/** The stacks from which an order gives it. */
const LAYER = { ATTACKS: 1, DEFENSES: 2, PP: 3, STRIKE: 4 };
const PP_RESTORED = 5;
const HEAL = { ofReceiver: 0.12, ofUser: 0.08 };
const BUFF_TURNS = 3;
const STRIKE = { key: "ling:strike", penetration: 0.12, critRate: 0.08 };
const VANGUARD = { key: "ling:atk", factor: 1.3 };
const NEXT_STRIKE = { key: "ling:next", factor: 1.5 };
const HIGHEST_STAGE = 6;

const NO_SINGLE_ENEMY = new Set([
  MoveTarget.USER,
  MoveTarget.USER_AND_ALLIES,
  MoveTarget.USER_OR_NEAR_ALLY,
  MoveTarget.NEAR_ALLY,
  MoveTarget.ALLY,
  MoveTarget.USER_SIDE,
  MoveTarget.ENEMY_SIDE,
  MoveTarget.BOTH_SIDES,
  MoveTarget.PARTY,
  MoveTarget.ALL,
]);

addHooks(
  "ling",
  {
    strikesOver: ({ use, targets }) => applyLingOnMoveUse(use, targets),
    statFactor: ({ critter, stat }) =>
      stat === Stat.ATK && hasQorvaEffect(critter, VANGUARD.key) ? VANGUARD.factor : 1,
    damageFactor: ({ user, move }) => (isNextStrike(user, move) ? NEXT_STRIKE.factor : 1),
    penetrationBonus: ({ user }) => (lingStrikeActive(user) ? STRIKE.penetration : 0),
    secondCritChanceBonus: ({ user }) => (lingStrikeActive(user) ? STRIKE.critRate : 0),
    sparesPp: ({ use, targets }) => shouldLingSkipPpCost(use.user, use.move, targets),
    stagesGiven: ({ user, target, move }, stages) => lingInvertAllyStatDrop(user, target, move, stages),
  },
  { strikesOver: "[号令] 招式结算失败:" },
);

const isStatusMove = (move: Move): boolean => move.category === MoveCategory.STATUS;

/** Nobody, when the move is no order. */
function orderedAllies(user: Critter, move: Move, targets: Critter[]): Critter[] {
  return isStatusMove(move) && lingNodeActive(user, NODE.ORDERS)
    ? targets.filter((target) => target !== user && !user.isOpponent(target) && !target.isFainted())
    : [];
}

function applyLingOnMoveUse({ user, move, hasConnected }: MoveUse, targets: Critter[]): void {
  if (!user.isPlayer()) {
    return;
  }
  if (isStatusMove(move)) {
    giveOrder(user, move, orderedAllies(user, move, targets));
    livingParty()
      .filter((member) => member !== user && lingNodeActive(member, NODE.ANSWER))
      .forEach(gainLingStack);
  } else if (isNextStrike(user, move) && hasConnected) {
    clearQorvaEffect(user, NEXT_STRIKE.key);
    log(`${user.name} 消耗下一击强化（${move.name}）`);
  }
}

function giveOrder(user: Critter, move: Move, allies: Critter[]): void {
  if (allies.length === 0) {
    return;
  }
  const stacks = gainLingStack(user);
  for (const ally of allies) {
    applyLingLayerEffects(user, ally, stacks);
    if (lingNodeActive(user, NODE.VANGUARD) && lingMoveRaisesAlly(user, move, ally)) {
      applyLingVanguardBuffs(user, ally);
    }
  }
  if (lingNodeActive(user, NODE.ALL_OUT)) {
    applyLingLayerEffects(user, user, stacks);
  }
  log(`${user.name} 对 ${allies.map(({ name }) => name).join("/")} 使用 ${move.name} → 【号令】${stacks} 层`);
}

/** Moves reach only those on the field, and so do orders. */
function applyLingLayerEffects(user: Critter, receiver: Critter, stacks: number): void {
  if (!receiver.isActive(true)) {
    return;
  }
  const slot = receiver.getBattlerIndex();
  if (stacks >= LAYER.ATTACKS) {
    globalScene.unshiftPhase(phases.create("StatStageChangePhase", slot, true, [Stat.ATK, Stat.SPATK], 1));
  }
  if (stacks >= LAYER.DEFENSES) {
    globalScene.unshiftPhase(phases.create("StatStageChangePhase", slot, true, [Stat.DEF, Stat.SPDEF], 1));
  }
  const restored = stacks >= LAYER.PP ? refillPp(receiver, PP_RESTORED) : 0;
  if (restored > 0) {
    log(`${receiver.name} 回复 ${restored} 点 PP`);
  }
  if (stacks < LAYER.STRIKE) {
    return;
  }
  if (globalScene.gameMode.isEryou) {
    applyQorvaEffect(receiver, STRIKE.key, { turns: BUFF_TURNS });
    log(`4层【突击号令】→ ${receiver.name}（穿透 +12%、暴击率 +8%，持续 2次行动）`);
  } else if (!receiver.isFullHp()) {
    const heal = toDamageValue(receiver.getMaxHp() * HEAL.ofReceiver + user.getMaxHp() * HEAL.ofUser);
    globalScene.unshiftPhase(phases.create("CritterHealPhase", slot, heal, { skipAnim: true }));
  }
}

function lingStrikeActive(critter: Critter): boolean {
  return hasQorvaEffect(critter, STRIKE.key) && critter.isPlayer() && !!globalScene.gameMode.isEryou;
}

/** Asked before the move, whose own stack counts. */
function shouldLingSkipPpCost(user: Critter, move: Move, targets: Critter[]): boolean {
  return orderedAllies(user, move, targets).length > 0 && lingStacksOf(user) + 1 >= LAYER.PP;
}

function lingInvertAllyStatDrop(user: Critter, target: Critter, move: Move, stages: number): number {
  const isAtAlly = target !== user && target.isPlayer();
  return stages < 0 && isAtAlly && isStatusMove(move) && lingNodeActive(user, NODE.REVERSAL) ? -stages : stages;
}

/** The move's changes are queued, and not yet made. */
function lingMoveRaisesAlly(user: Critter, move: Move, ally: Critter): boolean {
  return move
    .getAttrs("StatStageChangeAttr")
    .some(
      ({ stats, stages }) =>
        lingInvertAllyStatDrop(user, ally, move, stages) > 0 &&
        stats.some((stat) => ally.getStatStage(stat) < HIGHEST_STAGE),
    );
}

function applyLingVanguardBuffs(user: Critter, ally: Critter): void {
  applyQorvaEffect(ally, VANGUARD.key, { turns: BUFF_TURNS });
  applyQorvaEffect(ally, NEXT_STRIKE.key, { turns: BUFF_TURNS });
  log(`${user.name} 的先锋号令 → ${ally.name}：物攻 ×1.3、下一击单体 +50%`);
}

function isNextStrike(attacker: Critter, move: Move): boolean {
  return (
    hasQorvaEffect(attacker, NEXT_STRIKE.key) &&
    !isStatusMove(move) &&
    !NO_SINGLE_ENEMY.has(move.moveTarget) &&
    !isSpreadMove(attacker, move)
  );
}
