import { AbilityId } from "../../core/enums/ability-id";
import { CritterType, Nature, VariantTier } from "../../core/enums/creature";
import { EggTier } from "../../core/enums/egg";
import { MoveId } from "../../core/enums/move-id";
import { PlayerGender } from "../../core/enums/settings";
import { SpeciesId } from "../../core/enums/species-id";
import { randInt } from "../../core/random";
import {
  either,
  flag,
  listOf,
  memberOf,
  or,
  recordOf,
  rowOf,
  tableOf,
  text,
  type ValueKind,
  whole,
} from "../../core/records/value-kinds";
import { IDS_PER_TIER } from "../../eggs/egg-rolls";
import type { SystemSaveData } from "./system-save-data";

const ANY_KEY = /./;

const count = or(whole(), 0);
const attrs: ValueKind<bigint> = (value) => (typeof value === "bigint" && value > 0n ? value : 0n);
const species = memberOf(SpeciesId);
const moves = listOf(memberOf(MoveId));
const none: ValueKind<null> = (value) => (value === null ? null : undefined);

const bestiaryEntry = recordOf({
  seenAttr: attrs,
  caughtAttr: attrs,
  natureAttr: or(whole(0, 2 ** 26 - 1), 0),
  seenCount: count,
  caughtCount: count,
  hatchedCount: count,
  ivs: or(rowOf(6, whole(0, 31)), [0, 0, 0, 0, 0, 0]),
});

const starter = recordOf({
  moveset: or<unknown>(either(none, moves, tableOf(moves)), null),
  eggMoves: or(whole(0, 15), 0),
  candyCount: count,
  friendship: count,
  abilityAttr: or(whole(0, 7), 0),
  passiveAttr: or(whole(0, 3), 0),
  valueReduction: or(whole(0, 2), 0),
  classicWinCount: count,
  eggMoveOverride: rowOf(4, memberOf(MoveId)),
});

/** What it lacks is rolled when it is read, or when it hatches. */
const egg = recordOf({
  id: or(whole(0, 4 * IDS_PER_TIER - 1), 0),
  tier: memberOf(EggTier),
  hatchWaves: count,
  timestamp: count,
  species: or(species, 0),
  variantTier: memberOf(VariantTier),
  isShiny: flag,
  eggMoveIndex: whole(0, 3),
  overrideHiddenAbility: flag,
});

const ptShop = recordOf({
  date: or(text, ""),
  offers: or(listOf(recordOf({ abilityId: or(memberOf(AbilityId), 0), price: count, rare: or(flag, false) })), []),
  refreshCount: whole(),
  weeklyUpPassive: memberOf(AbilityId),
  weekString: text,
  pityCounter: whole(),
});

const quest = recordOf({
  id: or(text, ""),
  progress: count,
  target: count,
  rewardPt: count,
  completed: or(flag, false),
});

/** Base 64 of its percent encoding. */
const nickname: ValueKind<string> = (value) => {
  try {
    return typeof value === "string" && decodeURIComponent(atob(value)) ? value : undefined;
  } catch {
    return undefined;
  }
};

const preferences = recordOf({
  shiny: flag,
  variant: whole(0, 2),
  female: flag,
  ability: whole(0, 2),
  form: whole(),
  nature: memberOf(Nature),
  lucara: memberOf(CritterType),
  favorite: flag,
  nickname,
  customIvs: rowOf(6, whole(0, 31)),
  ptPassive: either(memberOf(AbilityId), whole(-1, -1)),
  eggMoveShop: recordOf({ offers: or(moves, []), refreshCount: count }),
});

const ptMode = recordOf({
  critterInventory: or(tableOf(whole(-1)), {}),
  eggMovesUnlocked: or(recordOf({}), {}),
  passivesUnlocked: or(recordOf({}), {}),
  ptBalance: count,
  juexingStoneCount: count,
  constellations: or(tableOf(whole(0, 6)), {}),
  constellationChoices: or(tableOf(tableOf(either(text, whole()))), {}),
  constellationModes: or(tableOf(tableOf(text)), {}),
  version: or(whole(), 1),
  dailyStarterDate: text,
  dailyStarters: listOf(species),
  dailyStarterFormerCounts: tableOf(whole(-1)),
});

const system = recordOf({
  gender: memberOf(PlayerGender),
  bestiaryData: tableOf(bestiaryEntry),
  starterData: tableOf(starter),
  gameStats: recordOf({ customStats: recordOf({ metUltraRareTrainer: flag }) }),
  unlocks: tableOf(flag),
  achvUnlocks: tableOf(whole(), ANY_KEY),
  voucherUnlocks: tableOf(whole(), ANY_KEY),
  voucherCounts: tableOf(whole()),
  eggs: listOf(egg),
  eggPity: rowOf(4, whole()),
  unlockPity: rowOf(4, whole()),
  ptShop,
  dailyQuests: recordOf({ date: or(text, ""), quests: or(listOf(quest), []), dailyPtEarned: whole() }),
  starterPreferences: tableOf(preferences),
  ptSoudacheData: ptMode,
  talentCodexDiscovered: listOf(text),
  starterMoveData: tableOf(moves),
  starterEggMoveData: tableOf(whole(0, 15)),
});

/**
 * Makes a save from anywhere one that every rule and screen can read, in place: what is of the wrong kind is dropped, and
 * begins anew. The Eryou mode's part is looked after by `repairEryouData`.
 */
export function repairSystemData(save: SystemSaveData): void {
  for (const id of ["trainerId", "secretId"] as const) {
    save[id] = whole(0, 65535)(save[id]) ?? randInt(65536);
  }
  system(save);
}
