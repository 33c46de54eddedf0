import { BattlerIndex } from "../../core/enums/battle";
import { CritterType, Gender, Nature, Stat, StatusEffect } from "../../core/enums/creature";
import { SnareballType } from "../../core/enums/item";
import { MoveResult } from "../../core/enums/move";
import { MoveId } from "../../core/enums/move-id";
import type { SpeciesId } from "../../core/enums/species-id";
import { BiomeId } from "../../core/enums/world";
import { AbilityId } from "../../core/enums/ability-id";
import { getCritterSpecies } from "../../data/species/all-species";
import { CustomCritterData, isOfSameKind } from "../../field/custom-critter-data";
import { isUseCause } from "../../moves/move-use";
import type { SavedCritter } from "../critter-data";

// Saves are edited, cut short and written by other games. What makes no sense in a creature's record is read as missing.

/** Answers what can be kept of a value, or undefined. */
type Reader = (value: unknown) => unknown;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

function when(holds: (value: unknown) => boolean): Reader {
  return (value) => (holds(value) ? value : undefined);
}

const whole = (least = 0, most = Number.MAX_SAFE_INTEGER): Reader =>
  when((value) => Number.isInteger(value) && (value as number) >= least && (value as number) <= most);
const member = (enumeration: object): Reader => when((value) => typeof value === "number" && value in enumeration);
const flag = when((value) => typeof value === "boolean");
const text = when((value) => typeof value === "string");
const amount = when((value) => Number.isFinite(value) && (value as number) >= 0);
const move = when((value) => typeof value === "number" && value !== MoveId.NONE && value in MoveId);
const species = when((value) => Number.isInteger(value) && !!getCritterSpecies(value as SpeciesId));
const type = member(CritterType);
/** 0 for none; some effects leave a fraction. */
const statOverride = when((value) => value === 0 || (Number.isFinite(value) && (value as number) >= 1));
const variant = whole(0, 2);
const abilityIndex = whole(0, 2);

/** Without the entries that make no sense. */
function list(read: Reader, most = Infinity): Reader {
  return (value) =>
    Array.isArray(value)
      ? value
          .map(read)
          .filter((entry) => entry !== undefined)
          .slice(0, most)
      : undefined;
}

/** Whole or not at all: each place has its meaning. */
const row = (read: Reader, length: number): Reader =>
  when((value) => Array.isArray(value) && value.length === length && value.every((entry) => read(entry) !== undefined));

/** Only the named fields; nothing without the required ones. */
function record(fields: Record<string, Reader>, ...required: string[]): Reader {
  return (value) => {
    if (!isRecord(value)) {
      return undefined;
    }
    const entries = Object.entries(fields).map(([key, read]) => [key, read(value[key])]);
    const kept = Object.fromEntries(entries.filter(([, field]) => field !== undefined)) as object;
    return required.every((key) => key in kept) ? kept : undefined;
  };
}

const CUSTOM_FIELDS: Record<string, Reader> = {
  nature: member(Nature),
  types: list(type, 2),
  triplePassives: list(member(AbilityId)),
  eryouAbyssBuffs: list(record({ kind: text, tier: amount }, "kind", "tier")),
};

/** A known field must be of the same kind as its default. Others belong to systems, or to newer games, and are kept. */
function custom(value: unknown): unknown {
  const fresh = new CustomCritterData();
  const read = ([key, field]: [string, unknown]): [string, unknown] => {
    const kept = isOfSameKind(field, Reflect.get(fresh, key)) ? field : undefined;
    return [key, Object.hasOwn(CUSTOM_FIELDS, key) ? CUSTOM_FIELDS[key]!(field) : kept];
  };
  return isRecord(value) ? Object.fromEntries(Object.entries(value).map(read)) : undefined;
}

const readMoveUse = record(
  {
    move: member(MoveId),
    targets: list(member(BattlerIndex)),
    result: member(MoveResult),
    cause: when((value) => typeof value === "string" && isUseCause(value)),
    turn: whole(),
    ignorePP: flag,
    ignoreAssaultVest: flag,
  },
  "move",
  "targets",
);
/** Older games called moves that another one had called virtual. */
const isCalled = (value: unknown): boolean => isRecord(value) && value.virtual === true;
const moveUse: Reader = (value) => readMoveUse(isCalled(value) ? { ...(value as object), cause: "called" } : value);
/** They also left such moves behind as begun, and so took their creature's commands away. */
const begunMove: Reader = (value) => (isCalled(value) ? undefined : moveUse(value));

/** A boss may have fewer PP than usual, and -1 stands for no limit. */
const moveset = list(
  record({ moveId: move, ppUsed: whole(), ppUp: whole(-4, 3), maxPpOverride: whole(-1) }, "moveId"),
  4,
);

// oxfmt-ignore
const readFields = record({
  id: whole(0, 2 ** 32 - 1), player: flag, species, nickname: text, formIndex: whole(), abilityIndex, passive: flag,
  shiny: flag, variant, snareball: member(SnareballType), gender: member(Gender), nature: member(Nature),
  level: whole(1, 2 ** 31), exp: amount, levelExp: amount, hp: whole(), stats: row(whole(1), 6), ivs: row(whole(), 6),
  friendship: whole(0, 255), metLevel: whole(), metBiome: member(BiomeId), metSpecies: species, metWave: whole(-1),
  luck: whole(), pauseEvolutions: flag, evoCounter: whole(), mirevax: flag,
  lucaraType: type, isLucaralized: flag, stellarTypesBoosted: list(type),
  fusionSpecies: species, fusionFormIndex: whole(), fusionAbilityIndex: abilityIndex, fusionShiny: flag,
  fusionVariant: variant, fusionGender: member(Gender), fusionLuck: whole(), fusionLucaraType: type,
  customCritterData: custom, fusionCustomCritterData: custom,
  natureOverride: member(Nature), mysteryEncounterCritterData: custom, fusionMysteryEncounterCritterData: custom,
  boss: flag, bossSegments: whole(0, 1000), usedTMs: list(move),
  moveset, forcedAbility: member(AbilityId),
  status: record({ effect: member(StatusEffect), toxicTurnCount: whole(), sleepTurnsRemaining: whole() }, "effect"),
  summonData: record({
    stats: row(statOverride, 6), statStages: row(whole(-6, 6), 7), moveQueue: list(begunMove), types: list(type),
    ability: member(AbilityId), abilitySuppressed: flag, abilitiesApplied: list(member(AbilityId)),
    passiveAbility: member(AbilityId), addedType: type, moveset, gender: member(Gender), fusionGender: member(Gender),
    // Each kind reads its own fields.
    tags: list(when((tag) => isRecord(tag) && typeof tag.tagType === "string")),
  }),
  battleSummonData: record({ turnCount: whole(), waveTurnCount: whole(), moveHistory: list(moveUse), choiceLockedMoveId: move }),
  qorvaRuntime: record({
    seaGuardLayers: amount, seaGuardDefRatio: amount, seaGuardAtkRatio: amount, controlBlockCharges: amount,
    jiemingShareRatio: amount, jiemingShareBonus: list(when(Number.isFinite), 6), jiemingShield: amount,
    jiemingShieldBroken: flag, jiemingShieldSeaGuardCost: amount, nextTurnSpeedMultiplier: amount,
    qorvaEffects: when((effects) => isRecord(effects) && Object.values(effects).every(isRecord)),
    qorvaUsedConsumableIds: list(text),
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
  if (saved.hp !== undefined && saved.stats) {
    saved.hp = Math.min(saved.hp, saved.stats[Stat.HP]! + (saved.qorvaRuntime?.jiemingShareBonus?.[Stat.HP] ?? 0));
  }
  const effect = saved.status?.effect;
  if (effect === StatusEffect.NONE || (effect === StatusEffect.FAINT && saved.hp !== 0)) {
    delete saved.status;
  }
  return saved;
}
