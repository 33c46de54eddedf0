import type { Witness } from "../abilities/apply";
import { ask } from "../battle/moments";
import { BattlerTagType } from "../core/enums/battler-tag-type";
import { MoveCategory } from "../core/enums/move";
import { MoveId } from "../core/enums/move-id";
import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";
import type { Move } from "./move";
import { battlerTags } from "./tags/battler-tag";

/** The least power of a weak move whose type the user has taken on as its Lucara type. */
const LUCARA_MIN_POWER = 60;

/** The power that the damage formula uses, not rounded; -1 for a move that does no damage. */
export function calculateBattlePower(move: Move, source: Critter, target: Critter, witness?: Witness): number {
  if (move.category === MoveCategory.STATUS) {
    return -1;
  }
  let power = move.power;
  const strike = { user: source, target, move };
  const { powerFactor } = ask("moveType", strike, { type: move.type, powerFactor: 1 });
  if (hasLucaraMinimum(move, source) && power < LUCARA_MIN_POWER) {
    power = LUCARA_MIN_POWER;
  }

  power = ask("movePower", strike, power, witness);
  for (const ally of source.getAllies()) {
    power = ask("allyMovePower", { critter: ally, user: source, target, move }, power);
  }
  power = applyFieldAuras(move, source, target, power);
  for (const critter of source.getAlliedField()) {
    power = ask("sideMovePower", { critter, user: source, target, move }, power);
  }
  power *= powerFactor;

  power *= getTypeBoost(move, source);
  power = ask("ownPower", strike, power);

  if (!move.hasAttr("TypelessAttr")) {
    for (const tag of globalScene.arena.getTags("WeakenMoveTypeTag")) {
      power *= tag.getPowerFactor(move.type);
    }
  }
  power = ask("itemMovePower", { critter: source, move }, power);
  power *= source.getTag(BattlerTagType.HELPING_HAND) ? 1.5 : 1;
  return power;
}

function getTypeBoost(move: Move, source: Critter): number {
  const tag = source.findTag((other) => battlerTags.is(other, "TypeBoostTag") && other.boostedType === move.type);
  return battlerTags.is(tag, "TypeBoostTag") ? tag.boostValue : 1;
}

function hasLucaraMinimum(move: Move, source: Critter): boolean {
  return (
    source.isLucaralized &&
    source.getLucaraType() === move.type &&
    move.priority <= 0 &&
    !move.hasAttr("MultiHitAttr") &&
    !source.getActiveItem("CritterMultiHitModifier")
  );
}

/** An aura acts once, however many creatures on the field have it. */
function applyFieldAuras(move: Move, source: Critter, target: Critter, power: number): number {
  const auras = new Set(
    globalScene
      .getField(true)
      .flatMap((critter) =>
        critter
          .getAbilityAttrs("FieldMoveTypePowerBoostAbAttr")
          .filter((attr) => attr.getCondition()?.(critter) ?? true),
      ),
  );
  const question = { critter: source, passive: false, target, move, value: power };
  for (const aura of auras) {
    if (aura.canApply(question)) {
      aura.answer(question);
    }
  }
  return question.value;
}

/** Expected power a turn, for choosing among moves: misses, strikes and idle turns counted in. */
export function calculateEffectivePower(move: Move, user?: Critter): number {
  const loadedDice = user?.hasActiveLoadedDice() ?? false;
  return getExpectedPower(move, loadedDice) / (1 + getIdleTurns(move));
}

function getExpectedPower(move: Move, loadedDice: boolean): number {
  // Their power grows with each strike, which the expected number of strikes does not show.
  if (move.id === MoveId.TRIPLE_AXEL) {
    return loadedDice ? 108 : 94.14;
  }
  if (move.id === MoveId.TRIPLE_KICK) {
    return loadedDice ? 54 : 47.07;
  }
  const [multiHit] = move.getAttrs("MultiHitAttr");
  if (multiHit) {
    return multiHit.calculateExpectedHitCount(move, { loadedDice }) * move.power;
  }
  return move.accuracy === -1 ? move.power : (move.power * move.accuracy) / 100;
}

function getIdleTurns(move: Move): number {
  return (
    (move.hasAttr("DelayedAttackAttr") ? 2 : 0) +
    (move.hasAttr("RechargeAttr") ? 1 : 0) +
    (move.isChargingMove() ? 1 : 0)
  );
}
