import { AbilityId } from "../../core/enums/ability-id";
import { BattlerIndex } from "../../core/enums/battle";
import { CritterType, Gender, Nature, StatusEffect } from "../../core/enums/creature";
import { MoveResult } from "../../core/enums/move";
import { MoveId } from "../../core/enums/move-id";
import {
  flag,
  listOf,
  memberOf,
  only,
  recordOf,
  rowOf,
  strictlyWhole,
  text,
  type ValueKind,
  when,
} from "../../core/records/value-kinds";
import { isRecord } from "../../core/records/stored-values";
import { getCritterSpecies } from "../../data/species/all-species";
import { soundFields, soundMove, soundMoveset, soundSpecies } from "../../field/critter/saved-fields";
import { readCustomData } from "../../field/custom-critter-data";
import { isUseCause } from "../../moves/move-use";
import type { SavedCritter } from "../critter-data";

// Saves are edited, cut short and written by other games. What makes no sense in a creature's record is read as missing.

/** 0 for none; some effects leave a fraction. */
const statOverride = when((value) => value === 0 || (Number.isFinite(value) && (value as number) >= 1));

const readMoveUse = only(
  {
    move: memberOf(MoveId),
    targets: listOf(memberOf(BattlerIndex)),
    result: memberOf(MoveResult),
    cause: when((value) => typeof value === "string" && isUseCause(value)),
    turn: strictlyWhole(),
    ignorePP: flag,
    ignoreAssaultVest: flag,
  },
  "move",
  "targets",
);
/** Older games called moves that another one had called virtual. */
const isCalled = (value: unknown): boolean => isRecord(value) && value.virtual === true;
const moveUse: ValueKind = (value) => readMoveUse(isCalled(value) ? { ...(value as object), cause: "called" } : value);
/** They also left such moves behind as begun, and so took their creature's commands away. */
const begunMove: ValueKind = (value) => (isCalled(value) ? undefined : moveUse(value));

const borrowedForm = only({ speciesId: soundSpecies, formIndex: strictlyWhole() }, "speciesId");

// oxfmt-ignore
const readFields = only({
  ...soundFields,
  player: flag, species: soundSpecies, fusionSpecies: soundSpecies, fusionCustomCritterData: readCustomData,
  natureOverride: memberOf(Nature), mysteryEncounterCritterData: readCustomData,
  fusionMysteryEncounterCritterData: readCustomData,
  boss: flag, bossSegments: strictlyWhole(0, 1000),
  summonData: only({
    stats: rowOf(6, statOverride), statStages: rowOf(7, strictlyWhole(-6, 6)), moveQueue: listOf(begunMove),
    types: listOf(memberOf(CritterType)), ability: memberOf(AbilityId), abilitySuppressed: flag,
    abilitiesApplied: listOf(memberOf(AbilityId)), passiveAbility: memberOf(AbilityId), addedType: memberOf(CritterType),
    moveset: soundMoveset, gender: memberOf(Gender), fusionGender: memberOf(Gender),
    speciesForm: borrowedForm, fusionSpeciesForm: borrowedForm,
    // Each kind reads its own fields.
    tags: listOf(when((tag) => isRecord(tag) && typeof tag.tagType === "string")),
  }),
  battleSummonData: only({
    turnCount: strictlyWhole(), waveTurnCount: strictlyWhole(), moveHistory: listOf(moveUse), choiceLockedMoveId: soundMove,
  }),
  qorvaRuntime: recordOf({
    qorvaUsedConsumableIds: listOf(text),
  }),
});

/** The record of a legal creature. Throws when there is no telling who it is. */
export function readCritterRecord(stored: unknown): SavedCritter {
  const saved = (readFields(stored) ?? {}) as SavedCritter;
  const lacking = (["id", "player", "species", "level"] as const).filter((key) => saved[key] === undefined);
  if (lacking.length > 0) {
    throw new Error(`A creature's record has no valid ${lacking.join(", ")}`);
  }
  saved.formIndex ??= 0;
  if (saved.fusionSpecies) {
    const { forms } = getCritterSpecies(saved.fusionSpecies)!;
    saved.fusionFormIndex = Math.max(Math.min(saved.fusionFormIndex ?? 0, forms.length - 1), 0);
  }
  if (saved.moveset?.length === 0) {
    delete saved.moveset;
  }
  const effect = saved.status?.effect;
  if (effect === StatusEffect.NONE || (effect === StatusEffect.FAINT && saved.hp !== 0)) {
    delete saved.status;
  }
  return saved;
}
