import { CritterType, Stat, StatusEffect } from "../../../core/enums/creature";
import { MoveTarget } from "../../../core/enums/move";
import { globalScene } from "../../../core/global-scene";
import { toDamageValue } from "../../../core/numbers";
import { phases } from "../../../core/phase";
import { getTypeDamageMultiplier } from "../../../core/rules/type-chart";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { passingState } from "../../../field/system-state";
import type { Move } from "../../../moves/move";
import type { MoveUse } from "../../../moves/move-use";
import { announce } from "../../../moves/tags/effects";
import { addHooks, ask } from "../../../battle/moments";
import { bestAttackOf, drawEnemy, livingParty, standingAllies, standingEnemies } from "../../sides";
import {
  addChiXinStacks,
  CHI_XIN_NODE as NODE,
  chiXinNodeActive,
  chiXinStacksOf,
  inChiXin,
  logChiXin as log,
  tryEnterChiXin,
} from "./window";

// ChiXin counts the fire hits of the whole party, and in its window feeds them. Fire is a move's own type, whatever its
// user makes of it.

const GAIN = { hit: 1, hitWithFinale: 2, weakness: 1, mostAnAction: 4, mostFromBurns: 2 };
const POWER = { party: 1.3, perStackWithFinale: 0.1, onWorn: 1.3, onWeakness: 1.2 };
const WORN_BELOW = 0.5;
const PURSUIT = { hits: 2, ofAttack: 0.35 };
const SPREAD_TARGETS = new Set([MoveTarget.ALL_NEAR_ENEMIES, MoveTarget.ALL_ENEMIES]);

const thisRound = passingState("round", { hasPursued: false, hasCountedBurns: false });
const thisAction = passingState("action", { gained: 0 });

addHooks(
  "chiXin",
  {
    powerFactor: ({ user, target, move }) => {
      return user.isPlayer() && isFire(move)
        ? chiXinFirePowerMultiplier() * chiXinTargetedMoveMultiplier(user, target, move)
        : 1;
    },
    alwaysCrits: ({ user, move }) => isFire(move) && isInTrance(user),
    enemyHurt: ({ attacker, target, use }) => applyChiXinOnHit(attacker, target, use),
  },
  { powerFactor: "[潜心] 威力加成计算失败:", enemyHurt: "[潜心] 计数结算失败:" },
);

const isFire = (move: Move): boolean => move.type === CritterType.FIRE;

const isInTrance = (critter: Critter): boolean => inChiXin(critter) && chiXinNodeActive(critter, NODE.TRANCE);

/** One weak type is enough, though the other resists. */
const isWeakToFire = (critter: Critter): boolean =>
  critter.getTypes().some((type) => ask("chartFactor", {}, getTypeDamageMultiplier(CritterType.FIRE, type)) > 1);

function applyChiXinOnHit(attacker: Critter, target: Critter, use: MoveUse | undefined): void {
  if (!use || !isFire(use.move)) {
    return;
  }
  for (const holder of standingAllies().filter((ally) => chiXinNodeActive(ally, NODE.DEVOTION))) {
    gainFromBurns(holder);
    gainFromHit(holder, target);
    // Also without a gain: a count that filled up in the cooldown can rise no further.
    tryEnterChiXin(holder);
  }
  if (SPREAD_TARGETS.has(use.move.moveTarget) && inChiXin(attacker) && !target.isFainted()) {
    const slot = target.getBattlerIndex();
    globalScene.unshiftPhase(phases.create("StatStageChangePhase", slot, false, [Stat.ATK, Stat.SPATK], -1));
    log(`群攻削弱 ${target.name} 攻/特攻 -1 阶`);
  }
  if (isInTrance(attacker) && !thisRound(attacker).hasPursued) {
    thisRound(attacker).hasPursued = true;
    runChiXinPursuit(attacker);
  }
}

/** Counted at the round's first fire hit. */
function gainFromBurns(holder: Critter): void {
  if (thisRound(holder).hasCountedBurns) {
    return;
  }
  thisRound(holder).hasCountedBurns = true;
  const burning = standingEnemies().filter((enemy) => enemy.status?.effect === StatusEffect.BURN).length;
  const points = Math.min(burning, GAIN.mostFromBurns);
  if (points > 0) {
    addChiXinStacks(holder, points);
    log(`燃烧供层 ${holder.name} +${points}（场上 ${burning} 只燃烧）`);
  }
}

function gainFromHit(holder: Critter, target: Critter): void {
  const state = thisAction(holder);
  const worth =
    (chiXinNodeActive(holder, NODE.FINALE) ? GAIN.hitWithFinale : GAIN.hit) +
    (isWeakToFire(target) ? GAIN.weakness : 0);
  const points = Math.min(worth, GAIN.mostAnAction - state.gained);
  state.gained += points;
  addChiXinStacks(holder, points);
}

/** Its hits have no source, and so count for nothing and call no further pursuit. */
function runChiXinPursuit(attacker: Critter): void {
  for (let hit = 0; hit < PURSUIT.hits; hit++) {
    const enemy = drawEnemy();
    if (enemy) {
      const damage = toDamageValue(bestAttackOf(attacker) * PURSUIT.ofAttack);
      announce("battlerTags:damagingTrapLapse", enemy, {
        moveName: t(`constellations/chiXin:nodes.${NODE.TRANCE}.name`),
      });
      enemy.damageAndUpdate(damage);
      log(`追击 → ${enemy.name}（${damage}）`);
    }
  }
}

/** A window on the bench stays open. Of several, the one with the highest count decides. */
function chiXinFirePowerMultiplier(): number {
  const [holder] = livingParty()
    .filter(inChiXin)
    .toSorted((a, b) => chiXinStacksOf(b) - chiXinStacksOf(a));
  if (!holder) {
    return 1;
  }
  const stacks = chiXinNodeActive(holder, NODE.FINALE) ? chiXinStacksOf(holder) : 0;
  return POWER.party * (1 + stacks * POWER.perStackWithFinale);
}

function chiXinTargetedMoveMultiplier(attacker: Critter, target: Critter, move: Move): number {
  const finishes = inChiXin(attacker) && !SPREAD_TARGETS.has(move.moveTarget) && target.getHpRatio(true) < WORN_BELOW;
  return (finishes ? POWER.onWorn : 1) * (isInTrance(attacker) && isWeakToFire(target) ? POWER.onWeakness : 1);
}
