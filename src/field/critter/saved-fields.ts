import { AbilityId } from "../../core/enums/ability-id";
import { CritterType, Gender, Nature, StatusEffect } from "../../core/enums/creature";
import { SnareballType } from "../../core/enums/item";
import { MoveId } from "../../core/enums/move-id";
import type { SpeciesId } from "../../core/enums/species-id";
import { BiomeId } from "../../core/enums/world";
import {
  amount,
  first,
  flag,
  listOf,
  memberOf,
  only,
  rowOf,
  strictlyWhole,
  text,
  type ValueKind,
  when,
} from "../../core/records/value-kinds";
import { Status } from "../../core/rules/status";
import type { Variant } from "../../core/rules/variants";
import { getCritterSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import { CritterMove } from "../critter-move";
import { CustomCritterData, readCustomData } from "../custom-critter-data";

// What a save holds of a creature just as it stands, and what each begins with. A further field is one line here.

interface Keeping<T> {
  /** For records that lack the field, where the fresh value is not right. */
  lacking?: (record: Partial<Known>, species: CritterSpecies) => T;
  /** For what holds more than plain values. */
  copy?: (value: T) => T;
}

/** What others are worked out from. */
interface Known {
  formIndex: number;
  shiny: boolean;
  variant: Variant;
  metBiome: BiomeId | -1;
  fusionShiny: boolean;
  fusionVariant: Variant;
}

interface Field<T> extends Keeping<T> {
  fresh: T;
  /** What a value in a file is worth. */
  read: ValueKind;
}

const saved = <T>(fresh: T, read: ValueKind = wholeOrFlag(fresh), keeping: Keeping<T> = {}): Field<T> => ({
  fresh,
  read,
  ...keeping,
});

const wholeOrFlag = (fresh: unknown): ValueKind => (typeof fresh === "boolean" ? flag : strictlyWhole());

/** Not there until it is set. */
const unset = <T>(read: ValueKind): Field<T> => saved(undefined as T, read);

export const soundSpecies = when((value) => Number.isInteger(value) && !!getCritterSpecies(value as SpeciesId));
const variant = strictlyWhole(0, 2);
const abilityIndex = strictlyWhole(0, 2);
export const soundMove = when((value) => typeof value === "number" && value !== MoveId.NONE && value in MoveId);

/** A boss may have fewer PP than usual, and -1 stands for no limit. */
const soundSlot = only(
  { moveId: soundMove, ppUsed: strictlyWhole(), ppUp: strictlyWhole(-4, 3), maxPpOverride: strictlyWhole(-1) },
  "moveId",
);
export const soundMoveset = first(4, listOf(soundSlot));

const soundStatus = only(
  { effect: memberOf(StatusEffect), toxicTurnCount: strictlyWhole(), sleepTurnsRemaining: strictlyWhole() },
  "effect",
);

const firstMoves = (): CritterMove[] => [new CritterMove(MoveId.TACKLE), new CritterMove(MoveId.GROWL)];

const copyMoves = (moves: (CritterMove | null)[]): (CritterMove | null)[] =>
  moves.map((slot) => slot && CritterMove.loadMove(slot));

/** Burns that have piled up are not read from a file: they start anew. */
const copyStatus = (status: Status | null): Status | null => status && Object.assign(new Status(status.effect), status);

const luckOf = (isShiny: boolean | undefined, look: Variant | undefined): number => (isShiny ? (look ?? 0) + 1 : 0);

const inEveryRecord = {
  /** Drawn once; also sows the individual values, the gender and the shiny test, and names the holder of items. */
  id: saved(0, strictlyWhole(0, 2 ** 32 - 1)),
  formIndex: saved(0),
  passive: saved(false),
  shiny: saved(false),
  variant: saved<Variant>(0, variant),
  snareball: saved(SnareballType.SNAREBALL, memberOf(SnareballType)),
  level: saved(1, strictlyWhole(1, 2 ** 31)),
  exp: saved(0, amount),
  levelExp: saved(0, amount),
  stats: saved<number[]>([], rowOf(6, strictlyWhole(1))),
  nature: saved(Nature.HARDY, memberOf(Nature)),
  friendship: saved(0, strictlyWhole(0, 255), { lacking: (_, { baseFriendship }) => baseFriendship }),
  metLevel: saved(5, strictlyWhole(1)),
  metBiome: saved<BiomeId | -1>(-1, memberOf(BiomeId)),
  metWave: saved<number>(-1, strictlyWhole(-1), { lacking: ({ metBiome = -1 }) => (metBiome === -1 ? -1 : 0) }),
  luck: saved(0, strictlyWhole(), { lacking: (record) => luckOf(record.shiny, record.variant) }),
  pauseEvolutions: saved(false),
  mirevax: saved(false),
  evoCounter: saved(0),
  usedTMs: saved<MoveId[]>([], listOf(soundMove)),
  moveset: saved<(CritterMove | null)[]>([], soundMoveset, { lacking: firstMoves, copy: copyMoves }),
  status: saved<Status | null>(null, soundStatus, { copy: copyStatus }),

  lucaraType: saved(CritterType.UNKNOWN, memberOf(CritterType), {
    lacking: ({ formIndex = 0 }, species) => (species.forms[formIndex] ?? species).type1,
  }),
  isLucaralized: saved(false),
  stellarTypesBoosted: saved<CritterType[]>([], listOf(memberOf(CritterType))),

  fusionFormIndex: saved(0),
  fusionAbilityIndex: saved(0, abilityIndex),
  fusionShiny: saved(false),
  fusionVariant: saved<Variant>(0, variant),
  fusionGender: saved(Gender.MALE, memberOf(Gender)),
  fusionLuck: saved(0, strictlyWhole(), { lacking: (record) => luckOf(record.fusionShiny, record.fusionVariant) }),
  fusionLucaraType: saved(CritterType.UNKNOWN, memberOf(CritterType)),

  customCritterData: saved(new CustomCritterData(), readCustomData, { copy: (data) => new CustomCritterData(data) }),
};

/** A record without them leaves them to whoever makes the creature. */
const inSomeRecords = {
  /** Base64 of the URI-encoded text. */
  nickname: unset<string | undefined>(text),
  abilityIndex: saved(0, abilityIndex),
  gender: saved(Gender.GENDERLESS, memberOf(Gender)),
  hp: unset<number>(strictlyWhole()),
  ivs: saved<number[]>([], rowOf(6, strictlyWhole())),
  metSpecies: unset<SpeciesId>(soundSpecies),
  /** Wins over every ability but a temporary one. Lasts for as long as a creature of the player's stays on the field. */
  forcedAbility: unset<AbilityId | undefined>(memberOf(AbilityId)),
};

const FIELDS = { ...inEveryRecord, ...inSomeRecords };

type Values<T> = { [K in keyof T]: T[K] extends Field<infer V> ? V : never };

export type SavedFields = Values<typeof FIELDS>;
/** As they stand in a creature's record. */
export type StoredFields = Values<typeof inEveryRecord> & Partial<Values<typeof inSomeRecords>>;

const fields = Object.entries(FIELDS) as [keyof SavedFields, Field<unknown>][];

/** What each may be in a file. */
export const soundFields = Object.fromEntries(fields.map(([name, { read }]) => [name, read]));

const copyPlain = (value: unknown): unknown => (Array.isArray(value) ? [...value] : value);

/** Defined, not assigned: an object that is assigned so many new fields is slow to read ever after. */
export function addSavedFields(critter: object): void {
  for (const [name, { fresh, copy = copyPlain }] of fields) {
    Object.defineProperty(critter, name, { value: copy(fresh), writable: true, enumerable: true, configurable: true });
  }
}

/** What a record is to hold of a creature or of another record. The two share nothing. */
export function copyFields(source: Partial<StoredFields>, species: CritterSpecies): StoredFields {
  const copyOf = (name: keyof SavedFields, { fresh, lacking, copy = copyPlain }: Field<unknown>): unknown => {
    const value = source[name] ?? undefined;
    if (value !== undefined || name in inSomeRecords) {
      return value && copy(value);
    }
    return lacking ? lacking(source, species) : copy(fresh);
  };
  return Object.fromEntries(fields.map(([name, field]) => [name, copyOf(name, field)])) as StoredFields;
}

export function takeFields(critter: SavedFields, record: StoredFields): void {
  Object.assign(critter, Object.fromEntries(fields.map(([name]) => [name, record[name]])));
}
