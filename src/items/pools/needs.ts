/*
 * Judges what a party or a single creature could use, as counts and yes-or-no answers from which
 * reward weights are made. The counts of hurt, unwell and PP-starved members share countUpTo3,
 * which keeps them from 0 to 3. The orb and rock checks combine held items with the abilities and
 * moves a creature has. Nothing here changes the party.
 */
import { ask } from "../../battle/moments";
import { AbilityId } from "../../core/enums/ability-id";
import { StatusEffect } from "../../core/enums/creature";
import { BerryType } from "../../core/enums/item";
import { MoveId } from "../../core/enums/move-id";
import type { Critter } from "../../field/critter";
import { refuseFusion } from "../../field/critter/life/fusion";
import { modifierClasses } from "../modifier";
import { getHeldBerries } from "../held-item";
import { hasAnyAbility, knowsAnyMove } from "./weights";

// What a party lacks. Beyond three members it makes no difference.

const countUpTo3 = (party: Critter[], isMeant: (critter: Critter) => boolean): number =>
  Math.min(party.filter(isMeant).length, 3);

/** Members that miss so many HP, have no more than this share left, and can be healed. */
export function countHurt(party: Critter[], missing: number, ratio: number): number {
  return countUpTo3(
    party,
    (critter) =>
      !critter.isFainted() &&
      critter.getInverseHp() >= missing &&
      critter.getHpRatio() <= ratio &&
      critter.isHealable(),
  );
}

/**
 * Counts living members with at least one move that runs low. Holding a LEPPA berry rules a member
 * out, however little PP it has left.
 */
export function countShortOfPp(party: Critter[]): number {
  return countUpTo3(
    party,
    (critter) =>
      critter.hp > 0 &&
      !getHeldBerries(critter).some(({ berryType }) => berryType === BerryType.LEPPA) &&
      critter.getMoveset(true).some((slot) => {
        const most = slot?.getMovePp() ?? 0;
        // Both halves are needed: more than half used, and at most 5 left. Of 20 PP, 15 must be
        // gone; of 5 PP, 3 are enough. Without the first half, a full move of 5 PP would count as
        // low.
        return !!slot && slot.ppUsed > Math.floor(most / 2) && most - slot.ppUsed <= 5;
      }),
  );
}

/** A status that a creature gives itself by an item is no trouble. */
export function countUnwell(party: Critter[]): number {
  return countUpTo3(party, (critter) => {
    const isWanted = critter
      .getHeldItems()
      .some(
        (item) =>
          modifierClasses.is(item, "TurnStatusEffectModifier") && item.getStatusEffect() === critter.status?.effect,
      );
    return critter.hp > 0 && !!critter.status && !isWanted;
  });
}

/**
 * Not capped at three, unlike the other counts: a caller may compare it with the size of the
 * party, and those that want a cap set it themselves.
 */
export function countFainted(party: Critter[]): number {
  return party.filter((critter) => critter.isFainted()).length;
}

export const canFuse = (party: Critter[]): boolean => party.some((critter) => !refuseFusion(critter));

/** Nobody can hold two of what releases it. */
export const hidesTalent = (critter: Critter): boolean =>
  ask("hiddenTalent", { critter }) !== undefined && !holds(critter, "JIHUO");

/**
 * Goes by the id of the item's kind, so one item is enough and the size of its stack plays no
 * part.
 */
export function holds(critter: Critter, kindId: string): boolean {
  return critter.getHeldItems().some((item) => item.type.id === kindId);
}

const FROM_POISON = [AbilityId.TOXIC_BOOST, AbilityId.POISON_HEAL];
const FROM_BURNS = [AbilityId.BLAZERAN_BOOST];
const FROM_ANY_STATUS = [AbilityId.QUICK_FEET, AbilityId.GUTS, AbilityId.MARVEL_SCALE, AbilityId.MAGIC_GUARD];
const STATUS_MOVES = [MoveId.FACADE, MoveId.PSYCHO_SHIFT];

/**
 * The two orbs pass the same lists in swapped places: what gains by one status counts against the
 * other.
 */
export const wantsToxicOrb = (critter: Critter): boolean =>
  wantsStatus(critter, StatusEffect.TOXIC, FROM_POISON, FROM_BURNS);
export const wantsFlameOrb = (critter: Critter): boolean =>
  wantsStatus(critter, StatusEffect.BURN, FROM_BURNS, FROM_POISON);

/** Whether the creature would gain by the status, and by no other. */
function wantsStatus(critter: Critter, effect: StatusEffect, gainers: AbilityId[], others: AbilityId[]): boolean {
  // Either orb in hand rules out both. With GUTS alone, both statuses are welcome; with GUTS and
  // POISON_HEAL, only the toxic one, as the burn finds POISON_HEAL among the others. A move of
  // STATUS_MOVES is enough for either status, whatever the abilities.
  return (
    !holds(critter, "FLAME_ORB") &&
    !holds(critter, "TOXIC_ORB") &&
    critter.canSetStatus(effect, { quiet: true, sameEffectOnly: true, ignoreField: true }) &&
    (hasAnyAbility(critter, gainers) ||
      (hasAnyAbility(critter, FROM_ANY_STATUS) && !hasAnyAbility(critter, others)) ||
      knowsAnyMove(critter, (move) => STATUS_MOVES.includes(move)))
  );
}

const FIELD_ABILITIES = [
  AbilityId.DROUGHT,
  AbilityId.ORICHALCUM_PULSE,
  AbilityId.DRIZZLE,
  AbilityId.SAND_STREAM,
  AbilityId.SAND_SPIT,
  AbilityId.SNOW_WARNING,
  AbilityId.ELECTRIC_SURGE,
  AbilityId.HADRON_ENGINE,
  AbilityId.PSYCHIC_SURGE,
  AbilityId.GRASSY_SURGE,
  AbilityId.SEED_SOWER,
  AbilityId.MISTY_SURGE,
];
const FIELD_MOVES = [
  MoveId.SUNNY_DAY,
  MoveId.RAIN_DANCE,
  MoveId.SANDSTORM,
  MoveId.SNOWSCAPE,
  MoveId.HAIL,
  MoveId.CHILLY_RECEPTION,
  MoveId.ELECTRIC_TERRAIN,
  MoveId.PSYCHIC_TERRAIN,
  MoveId.GRASSY_TERRAIN,
  MoveId.MISTY_TERRAIN,
];

/** Whether the creature brings weathers or terrains, and has room for what lengthens them. */
export function wantsMysticalRock(critter: Critter): boolean {
  // No rock counts as room, and so does a stack below its maximum.
  const rock = critter.getHeldItems().find((item) => item.type.id === "MYSTICAL_ROCK");
  return (
    (!rock || rock.getStackCount() < rock.getMaxStackCount()) &&
    (hasAnyAbility(critter, FIELD_ABILITIES) || knowsAnyMove(critter, (move) => FIELD_MOVES.includes(move)))
  );
}
