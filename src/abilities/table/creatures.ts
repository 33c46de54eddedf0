import { getRound } from "../../battle/round/round";
import { AbilityId } from "../../core/enums/ability-id";
import { ArenaTagType } from "../../core/enums/arena-tag-type";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { type CritterType, StatusEffect } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import { randSeedInt } from "../../core/random";
import { type BattleStat, EFFECTIVE_STATS, type EffectiveStat } from "../../core/rules/stats";
import type { Critter } from "../../field/critter";
import type { CritterCondition } from "../ab-attr";
import type { FormChoice } from "../attrs/form-changes";

// What the rows ask of a creature.

export const hasStatus =
  (...effects: StatusEffect[]): CritterCondition =>
  (critter) =>
    critter.status !== null && critter.status.effect !== StatusEffect.FAINT
      ? effects.length === 0 || effects.includes(critter.status.effect)
      : false;

export const hasTag =
  (tagType: BattlerTagType): CritterCondition =>
  (critter) =>
    critter.getTag(tagType) !== undefined;

export const hasAllyWith =
  (...abilities: AbilityId[]): CritterCondition =>
  (critter) =>
    critter.getAllies().some((ally) => abilities.some((ability) => ally.hasAbility(ability)));

export const hpAtMost =
  (ratio: number): CritterCondition =>
  (critter) =>
    critter.getHpRatio(true) <= ratio;

/** Drawn anew each time. */
export const oneTimeIn =
  (times: number): CritterCondition =>
  () =>
    randSeedInt(times) === 0;

/** Neither pulled down nor rooted. */
export const floats: CritterCondition = (critter) =>
  !critter.getTag(BattlerTagType.IGNORE_FLYING) && !globalScene.arena.hasTag(ArenaTagType.GRAVITY);

export const isOfType =
  (type: CritterType): CritterCondition =>
  (critter) =>
    critter.isOfType(type);

/** The first of the highest. */
export function getHighestStat(critter: Critter): EffectiveStat {
  const value = (stat: EffectiveStat): number => critter.getStat(stat, false);
  return EFFECTIVE_STATS.reduce((highest, stat) => (value(stat) > value(highest) ? stat : highest));
}

/**
 * Which of two forms, by their keys, a creature takes: the other one while `takesOther` holds. A creature that is in
 * neither, or whose species lacks one, stays as it is.
 */
export function eitherForm(plainKey: string, otherKey: string, takesOther: CritterCondition): FormChoice {
  return eitherOfForms([[plainKey, otherKey]], takesOther);
}

/** As `eitherForm`, for a species that has several such pairs. */
export function eitherOfForms(pairs: [plainKey: string, otherKey: string][], takesOther: CritterCondition): FormChoice {
  return (critter) => {
    const { formIndex } = critter;
    const keys = critter.species.forms.map((form) => form.formKey);
    const pair = pairs.find((candidates) => candidates.includes(keys[formIndex] ?? ""));
    const form = pair ? keys.indexOf(pair[takesOther(critter) ? 1 : 0]) : -1;
    return form === -1 ? formIndex : form;
  };
}

/** Nobody else is still to act in this turn. A switch or a thrown ball took the turn of whoever stands there. */
export const actsLast: CritterCondition = (critter) => {
  // While moves are still being chosen nobody waits either.
  const waiting = getRound().getWaiting();
  return waiting.length === 0 ? critter.turnData.acted : waiting.every((other) => other === critter);
};

/** A tenth for each fallen member of the party, up to half. */
export function getFallenAlliesMultiplier(critter: Critter): number {
  const fallen = critter.isPlayer() ? globalScene.arena.playerFaints : globalScene.currentBattle!.enemyFaints;
  return 1 + Math.min(fallen, 5) / 10;
}

/** Somebody on the field turns the presences of all into their opposite. */
export const isPresenceTurned: CritterCondition = () =>
  globalScene.getField(true).some((critter) => critter.hasAbility(AbilityId.STILL_PRESENCE));

export const isPresenceWhole: CritterCondition = (critter) => !isPresenceTurned(critter);

/** Somebody lowered stats of the creature. */
export const lowered = (_critter: Critter, stats: BattleStat[], stages: number): boolean =>
  stages < 0 && stats.length > 0;
