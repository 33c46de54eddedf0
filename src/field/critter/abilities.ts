/*
 * Works out which abilities a creature has at this moment and whether they count. Sources are
 * tried from the most temporary to the most lasting, and the first that yields a known ability
 * wins. The queries further down build on this: they look at the active ability first, then at the
 * passives, and can demand that an ability is also in working order. Changes are written to the
 * summon data while they last for a stay on the field, or to the custom data for good, and later
 * lookups read them back from there.
 */
import { type Ability, allAbilities } from "../../abilities/ability";
import type { AbAttrName, AbAttrOf } from "../../abilities/ab-attr";
import { tellAbilityGained, tellAbilityLost } from "../../abilities/apply";
import { isAbilitySilenced, isAbilityWorking } from "../../abilities/availability";
import { AbilityId } from "../../core/enums/ability-id";
import { BattleSpec } from "../../core/enums/battle";
import { AbilityAttr } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import { Overrides } from "../../core/overrides";
import { getCritterSpecies } from "../../data/species/all-species";
import type { Critter } from "../critter";
import { CustomCritterData } from "../custom-critter-data";

// Saves may name abilities that this game does not have: such an entry counts as unset.

export function getAbility(critter: Critter, ignoreOverride: boolean): Ability {
  // ignoreOverride skips the summon data and is handed on to the form lookup, but forcedAbility
  // and the configured override still apply.
  const override = critter.isPlayer() ? Overrides.ABILITY_OVERRIDE : Overrides.OPP_ABILITY_OVERRIDE;
  return (
    (ignoreOverride ? undefined : findAbility(critter.summonData?.ability)) ??
    findAbility(critter.forcedAbility) ??
    findAbility(override) ??
    getPermanentAbility(critter, ignoreOverride)
  );
}

/**
 * An id of 0 or undefined gives undefined, as does an id missing from the table, so a chain of ??
 * moves on to its next source.
 */
const findAbility = (id: AbilityId | undefined): Ability | undefined => (id ? allAbilities[id] : undefined);

/** A fused creature has its partner's ability. */
function getPermanentAbility(critter: Critter, ignoreOverride: boolean): Ability {
  // Form, index and custom data must all come from the same half of a fusion, since an index means
  // nothing on the other half's form. A form whose slot holds 0 falls back to the species' first
  // ability, hence || and not ??.
  const partner = critter.getFusionSpeciesForm(ignoreOverride);
  const form = partner ?? critter.getSpeciesForm(ignoreOverride);
  const species = critter.fusionSpecies ?? critter.species;
  const index = partner ? critter.fusionAbilityIndex : critter.abilityIndex;
  const custom = partner ? critter.fusionCustomCritterData : critter.customCritterData;
  return findCustomAbility(custom?.ability) ?? allAbilities[form.getAbility(index) || species.ability1]!;
}

/** For good; -1 brings back its own. */
export function applyAbilityOverrideToCritter(critter: Critter, ability: AbilityId | -1): void {
  // Has to pick the half that getPermanentAbility reads, or the change would go unnoticed.
  const data = critter.isFusion()
    ? (critter.fusionCustomCritterData ??= new CustomCritterData())
    : critter.customCritterData;
  data.ability = ability;
}

/** Here 0 stands for no ability at all. */
const findCustomAbility = (id: AbilityId | -1 = -1): Ability | undefined => (id === -1 ? undefined : allAbilities[id]);

/**
 * Unlike the active ability, this comes from the creature's own species even when it is fused, and
 * forcedAbility has no part in it.
 */
export function getPassiveAbility(critter: Critter): Ability {
  return (
    findAbility(critter.summonData?.passiveAbility) ??
    findAbility(critter.isPlayer() ? Overrides.PASSIVE_ABILITY_OVERRIDE : Overrides.OPP_PASSIVE_ABILITY_OVERRIDE) ??
    findCustomAbility(critter.customCritterData.passive) ??
    allAbilities[critter.species.getPassiveAbility(critter.formIndex)]!
  );
}

/**
 * A filled triple replaces the single passive entirely, including one set in the summon data.
 * Unset or unknown ids drop out: with 0 in one slot and known ids in the others, two abilities
 * remain.
 */
export function getAllPassiveAbilities(critter: Critter): Ability[] {
  const triple = critter.customCritterData.triplePassives;
  return triple?.length ? triple.flatMap((id) => findAbility(id) ?? []) : [critter.getPassiveAbility()];
}

/** The passive ability that brings an attribute. */
export const findPassiveWith = (critter: Critter, attr: AbAttrName): Ability | undefined =>
  critter.hasPassive() ? critter.getAllPassiveAbilities().find((ability) => ability.hasAttr(attr)) : undefined;

/** Asked for every ability that may have a say, dozens of times for every hit. */
export function hasPassive(critter: Critter): boolean {
  // The creature's own flag comes first, so even an override of false cannot take its passive
  // away.
  if (critter.passive) {
    return true;
  }
  const isPlayer = critter.isPlayer();
  const hasOverride = isPlayer ? Overrides.HAS_PASSIVE_ABILITY_OVERRIDE : Overrides.OPP_HAS_PASSIVE_ABILITY_OVERRIDE;
  if (hasOverride === false) {
    return false;
  }
  const override = isPlayer ? Overrides.PASSIVE_ABILITY_OVERRIDE : Overrides.OPP_PASSIVE_ABILITY_OVERRIDE;
  // Decided before the battle rules, so a creature with a triple keeps its passives even as a
  // final boss.
  if (hasOverride || override !== AbilityId.NONE || critter.customCritterData.triplePassives?.length) {
    return true;
  }
  const { currentBattle: battle, gameMode } = globalScene;
  if (battle) {
    // Must precede dealsPassives, which would otherwise grant these bosses a passive.
    const isBarred =
      !isPlayer &&
      (battle.battleSpec === BattleSpec.FINAL_BOSS ||
        gameMode.isEndlessMinorBoss(battle.waveIndex) ||
        gameMode.isEndlessMajorBoss(battle.waveIndex));
    if (isBarred) {
      return false;
    }
    if (gameMode.dealsPassives) {
      return true;
    }
    // This answer is final for the player's side: isBoss is no longer asked.
    if (isPlayer && gameMode.sellsPassives) {
      return globalScene.ptSoudachePassiveEnabled;
    }
  }
  return critter.isBoss();
}

export function canApplyAbility(critter: Critter, passive: boolean): boolean {
  if (passive && !critter.hasPassive()) {
    return false;
  }
  const ability = passive ? critter.getPassiveAbility() : critter.getAbility();
  return isAbilityWorking(critter, ability) && !isAbilitySilenced(critter, ability);
}

export interface AbilityView {
  canApply?: boolean;
  ignoreOverride?: boolean;
}

export function hasAbility(
  critter: Critter,
  id: AbilityId,
  { canApply = true, ignoreOverride }: AbilityView = {},
): boolean {
  return hasMatchingAbility(critter, (ability) => ability.id === id, canApply, ignoreOverride);
}

export function hasAbilityWithAttr(critter: Critter, attr: AbAttrName, canApply: boolean): boolean {
  return hasMatchingAbility(critter, (ability) => ability.hasAttr(attr), canApply);
}

/** Nothing but a faint or its own conditions silences a passive here. */
function hasMatchingAbility(
  critter: Critter,
  matches: (ability: Ability) => boolean,
  canApply: boolean,
  ignoreOverride?: boolean,
): boolean {
  // A match that cannot apply does not end the search, as a passive may still match.
  if (matches(critter.getAbility(ignoreOverride)) && (!canApply || critter.canApplyAbility())) {
    return true;
  }
  return (
    critter.hasPassive() &&
    critter
      .getAllPassiveAbilities()
      .some(
        (ability) =>
          matches(ability) &&
          (!canApply ||
            ((critter.hp > 0 || ability.isBypassFaint) && ability.conditions.every((holds) => holds(critter)))),
      )
  );
}

export function getAbilityAttrs<K extends AbAttrName>(
  critter: Critter,
  name: K,
  canApply: boolean,
  ignoreOverride: boolean,
): AbAttrOf<K>[] {
  // With canApply false, nothing is filtered, and passives are included without asking hasPassive.
  const attrs = !canApply || critter.canApplyAbility() ? critter.getAbility(ignoreOverride).getAttrs(name) : [];
  if (canApply && !critter.hasPassive()) {
    return attrs;
  }
  // Members of a triple still have to be working, but silencing does not touch them.
  const isTriple = !!critter.customCritterData.triplePassives?.length;
  const passives = critter
    .getAllPassiveAbilities()
    .filter(
      (ability) =>
        !canApply || (isAbilityWorking(critter, ability) && (isTriple || !isAbilitySilenced(critter, ability))),
    );
  return [...attrs, ...passives.flatMap((ability) => ability.getAttrs(name))];
}

/**
 * The loss is told before the write and the gain after it, so each call finds the matching ability
 * on the creature. Without summon data both are still told, though nothing is stored.
 */
export function setTempAbility(critter: Critter, ability: Ability, passive: boolean): void {
  tellAbilityLost(critter, passive);
  if (critter.summonData) {
    critter.summonData[passive ? "passiveAbility" : "ability"] = ability.id;
  }
  tellAbilityGained(critter, passive);
}

export function suppressAbility(critter: Critter): void {
  tellAbilityLost(critter, true);
  tellAbilityLost(critter, false);
  if (critter.summonData) {
    critter.summonData.abilitySuppressed = true;
  }
}

/**
 * Swaps one entry of an existing triple; it never creates one. Any index but 0, 1 or 2 is silently
 * ignored.
 */
export function setTriplePassive(critter: Critter, index: number, ability: AbilityId): void {
  const triple = critter.customCritterData.triplePassives;
  if (triple?.length === 3 && [0, 1, 2].includes(index)) {
    triple[index] = ability;
  }
}

/**
 * Compares abilities, not slots: if the root species has the same ability in slots 0 and 1, a
 * creature with abilityIndex 0 matches index 1 too.
 */
export function hasSameAbilityInRootForm(critter: Critter, index: number): boolean {
  const root = getCritterSpecies(critter.species.getRootSpeciesId())!;
  return root.getAbility(index) === root.getAbility(critter.abilityIndex);
}

/**
 * The position in this list is the ability index passed to hasSameAbilityInRootForm, so the order
 * matters.
 */
const ABILITY_BITS = [AbilityAttr.ABILITY_1, AbilityAttr.ABILITY_2, AbilityAttr.ABILITY_HIDDEN];

/** Whether one of the unlocked abilities of a starter is the creature's own. */
export function checkIfPlayerHasAbilityOfStarter(critter: Critter, abilityBits: number): boolean {
  return ABILITY_BITS.some((bit, index) => (abilityBits & bit) !== 0 && critter.hasSameAbilityInRootForm(index));
}
