/*
 * Keeps, for each species, what the player has seen, caught and hatched: bit sets for looks and
 * natures, counters, and the best IVs. Sightings and catches change the entries in
 * gameData.bestiaryData in place and raise the totals in gameData.gameStats beside them. A catch
 * is written to the species and then, stage by stage, to what it evolved from, so the root of a
 * line tells whether the line is owned. The functions at the end read the sets back, to choose a
 * default look or nature.
 */
import type { BestiaryEntry } from "../records/system-save-data";
import { achvs } from "../achvs";
import { allSpecies, getCritterSpecies } from "../../data/species/all-species";
import { BestiaryAttr } from "../../core/bestiary-attr";
import type { Critter } from "../../field/critter";
import { critterFormChanges } from "../../data/forms/critter-form-changes";
import { critterPrevolutions } from "../../data/evolutions/critter-evolutions";
import type { CritterSpecies } from "../../data/species/critter-species";
import { defaultStarterSpecies } from "../../data/evolutions/default-starters";
import type { GameData } from "../game-data";
import type { GameStats } from "../game-stats";
import { getEnumValues } from "../../core/enumerations";
import { globalScene } from "../../core/global-scene";
import { AbilityAttr, Nature } from "../../core/enums/creature";
import { randInt, randSeedItem } from "../../core/random";
import { speciesStarterCosts } from "../../data/starters/starter-costs";
import { SpeciesId } from "../../core/enums/species-id";
import { t } from "../../core/text/i18n";
import type { Variant } from "../../core/rules/variants";

const NEUTRAL_NATURES = [Nature.HARDY, Nature.DOCILE, Nature.SERIOUS, Nature.BASHFUL, Nature.QUIRKY];
const { NON_SHINY, SHINY, MALE, FEMALE, DEFAULT_VARIANT, VARIANT_2, VARIANT_3, DEFAULT_FORM } = BestiaryAttr;

/**
 * Shifted by one, so bit 0 stays unused: nature 3 is 1 << 4, or 16. Saves hold these numbers, and
 * getNaturesForAttr reads them with the same shift.
 */
const natureBit = (nature: Nature): number => 1 << (nature + 1);
/**
 * Forms take the bits from DEFAULT_FORM upwards, one each: form 2 is DEFAULT_FORM << 2n.
 * getFormIndex counts on nothing else lying above them.
 */
const formBit = (formIndex: number): bigint => DEFAULT_FORM << BigInt(formIndex);

/**
 * A function and not a constant, so that no two species share an entry or its ivs array.
 */
const freshEntry = (): BestiaryEntry => ({
  seenAttr: 0n,
  caughtAttr: 0n,
  natureAttr: 0,
  seenCount: 0,
  caughtCount: 0,
  hatchedCount: 0,
  ivs: [0, 0, 0, 0, 0, 0],
});

/** Everybody begins with the same starters, and with the same nature of each. */
export function initBestiaryData(gameData: GameData): Record<number, BestiaryEntry> {
  const data: Record<number, BestiaryEntry> = {};
  for (const { speciesId } of allSpecies) {
    data[speciesId] = freshEntry();
  }
  let natures: Nature[] = [];
  // The natures are read right after this call, so the callback has to run within it. One is drawn
  // for each starter in list order, and the index joins the two lists below.
  globalScene.executeWithSeedOffset(
    () => (natures = defaultStarterSpecies.map(() => randSeedItem(NEUTRAL_NATURES))),
    0,
    "default",
  );
  const owned = NON_SHINY | MALE | FEMALE | DEFAULT_VARIANT | DEFAULT_FORM;
  // The counters stay at 0: these species are owned without having been caught. Each must occur in
  // allSpecies, as Object.assign throws on a missing entry.
  defaultStarterSpecies.forEach((species, i) =>
    Object.assign(data[species]!, {
      seenAttr: owned,
      caughtAttr: owned,
      natureAttr: natureBit(natures[i]!),
      ivs: [15, 15, 15, 15, 15, 15],
    }),
  );
  gameData.defaultBestiaryData = { ...data };
  return data;
}

/** Gives the entries of early saves what they lack. */
export function consolidateBestiaryData(gameData: GameData, data: Record<number, BestiaryEntry>): void {
  for (const [species, entry] of Object.entries(data)) {
    entry.hatchedCount ??= 0;
    // An empty nature set is normal for a species that was not caught. It is a gap only beside a
    // filled caughtAttr, while undefined is one in either case.
    if (entry.natureAttr === undefined || (entry.caughtAttr && !entry.natureAttr)) {
      const fresh = gameData.defaultBestiaryData?.[Number(species)]?.natureAttr;
      // With || a default of 0 falls through to a random nature as well, so the entry does not
      // stay empty.
      entry.natureAttr = fresh || natureBit(randInt(getEnumValues(Nature).length) as Nature);
    }
  }
}

/** The counters of a species' rank, of which each creature counts in one at most. */
function countRank(stats: GameStats, species: CritterSpecies, kind: "Seen" | "Caught" | "Hatched"): void {
  const rank = (["subLegendary", "legendary", "mythical"] as const).find((name) => species[name]);
  if (rank) {
    // The name of the counter is put together: a legendary species that hatches raises
    // legendaryCritterHatched. Renaming a field of GameStats has to keep this pattern.
    stats[`${rank}Critter${kind}`]++;
  }
}

/**
 * Marks the look of a creature as seen and, if asked, counts the meeting. Where an encounter
 * prevents updates of the statistics, not even the seen bits are set. A trainer's creature raises
 * the general counters but not those for rank and shininess.
 */
export function setCritterSeen(gameData: GameData, critter: Critter, incrementCount: boolean, trainer: boolean): void {
  if (globalScene.currentBattle?.mysteryEncounter?.preventGameStatsUpdates) {
    return;
  }
  const entry = gameData.bestiaryData[critter.species.speciesId]!;
  entry.seenAttr |= critter.getBestiaryAttr();
  if (!incrementCount) {
    return;
  }
  const stats = gameData.gameStats;
  entry.seenCount++;
  stats.critterSeen++;
  if (!trainer) {
    countRank(stats, critter.species, "Seen");
    stats.shinyCritterSeen += critter.isShiny() ? 1 : 0;
  }
}

export interface Catch {
  incrementCount?: boolean;
  fromEgg?: boolean;
  showMessage?: boolean;
}

export async function setCritterCaught(
  gameData: GameData,
  critter: Critter,
  { incrementCount = true, fromEgg, showMessage = true }: Catch = {},
): Promise<boolean> {
  // A creature that only appears again adds nothing while its line is not owned.
  if (!incrementCount && !gameData.bestiaryData[critter.species.getRootSpeciesId()]!.caughtAttr) {
    return false;
  }
  // Goes through gameData, as does each further step down the line, and answers what that call
  // answers.
  return gameData.setCritterSpeciesCaught(critter, critter.species, { incrementCount, fromEgg, showMessage });
}

/**
 * For an evolution that a stand-in shows: its species is known from then on, and the natures are those of its line. Nobody
 * has the stand-in's own, nor its IVs.
 */
export function bookSpecies(gameData: GameData, critter: Critter): void {
  const root = gameData.bestiaryData[critter.species.getRootSpeciesId()]!;
  if (!root.caughtAttr) {
    return;
  }
  const attr = critter.getBestiaryAttr();
  // Only the sets change here: no counter, candy or starter ability comes of it.
  for (const speciesId of lineUpTo(critter.species.speciesId)) {
    const entry = gameData.bestiaryData[speciesId]!;
    entry.seenAttr |= attr;
    entry.caughtAttr |= attr | baseFormBit(critter, speciesId);
    // Fills only an empty set, so a stage that has natures of its own keeps just those.
    entry.natureAttr ||= root.natureAttr;
  }
}

/** Records the species and all it has evolved from; answers whether one became a starter by it. */
export async function setCritterSpeciesCaught(
  gameData: GameData,
  critter: Critter,
  species: CritterSpecies,
  { incrementCount = true, fromEgg, showMessage = true }: Catch = {},
): Promise<boolean> {
  const { speciesId } = species;
  const entry = gameData.bestiaryData[speciesId]!;
  // Has to be read before the bits are added below: both the test for a new look and that for a
  // new starter compare with the old state.
  const before = entry.caughtAttr;
  const attr = critter.getBestiaryAttr();
  entry.caughtAttr |= attr | baseFormBit(critter, speciesId);
  // Only species with a starter cost have an entry in starterData, which initStarterData builds
  // from the same table.
  if (speciesId in speciesStarterCosts) {
    gameData.starterData[speciesId]!.abilityAttr |= abilityBit(critter);
  }
  entry.natureAttr |= natureBit(critter.nature);

  const prevolution = critterPrevolutions[speciesId];
  if (incrementCount) {
    // Runs again for each earlier stage, so a counted catch of a species with two stages before it
    // adds 3 to the total of its kind.
    count(gameData, critter, species, fromEgg);
    const isNew = (attr & ~before) !== 0n;
    // Only the first stage of a line gives candy, so one catch pays once however long the line is.
    // In the daily mode it takes an egg or a look that this stage did not have. The caught bits
    // are already set by now, so addStarterCandy finds the line owned even at the first catch.
    if (prevolution === undefined && (!globalScene.gameMode.isDaily || isNew || fromEgg)) {
      // An ordinary creature gives 1, a shiny one 5, 10 or 20 for variant 0, 1 or 2. An egg or a
      // boss doubles it once, even if both apply: a shiny boss of variant 1 gives 20.
      const forShiny = critter.isShiny() ? 5 * 2 ** (critter.variant ?? 0) : 1;
      gameData.addStarterCandy(species, forShiny * (fromEgg || critter.isBoss() ? 2 : 1));
    }
  }

  const isNewStarter = !before && speciesId in speciesStarterCosts;
  if (isNewStarter) {
    if (!showMessage) {
      return true;
    }
    globalScene.playSound("level_up_fanfare");
    // Waits until the player has confirmed, so that the message of an earlier stage cannot cover
    // this one.
    await showStarterMessage(species);
  }
  if (prevolution === undefined) {
    return isNewStarter;
  }
  const earlier = getCritterSpecies(prevolution)!;
  // The creature stays the same all the way down, so each stage records the look of the one
  // caught, not a look of its own.
  return gameData.setCritterSpeciesCaught(critter, earlier, { incrementCount, fromEgg, showMessage });
}

const showStarterMessage = (species: CritterSpecies): Promise<void> =>
  new Promise((resolve) =>
    globalScene.ui.showText(t("battle:addedAsAStarter", { critterName: species.name }), {
      callback: resolve,
      prompt: true,
    }),
  );

/** A form that is reached by a change makes the form before the change known too. */
function baseFormBit({ formIndex, species }: Critter, speciesId: SpeciesId): bigint {
  if (formIndex <= 0) {
    return 0n;
  }
  // For these species the table alone decides and the form changes are not looked at. A BEARLOW in
  // form 3 makes form 1 known, one in form 2 makes form 0 known, and one in form 1 adds nothing.
  const pairs: Partial<Record<SpeciesId, Record<number, number>>> = {
    [SpeciesId.BEARLOW]: { 2: 0, 3: 1 },
    [SpeciesId.CELLARCH]: { 4: 2, 5: 3 },
  };
  const pair = pairs[speciesId];
  if (pair) {
    return formIndex in pair ? formBit(pair[formIndex]!) : 0n;
  }
  const formKey = species.forms[formIndex]?.formKey;
  return critterFormChanges[speciesId]?.some((change) => change.formKey === formKey) ? formBit(0) : 0n;
}

/**
 * Without a second ability, index 1 means the hidden one. Otherwise the index is the bit: 2 gives
 * 1 << 2, or 4. getStarterSpeciesDefaultAbilityIndex turns it back by the same rule.
 */
const abilityBit = ({ abilityIndex, species }: Critter): number =>
  abilityIndex === 1 && !species.ability2 ? AbilityAttr.ABILITY_HIDDEN : 1 << abilityIndex;

/**
 * A hatched creature counts as hatched instead of caught, in the entry as in the totals.
 */
function count(gameData: GameData, critter: Critter, species: CritterSpecies, fromEgg?: boolean): void {
  const kind = fromEgg ? "Hatched" : "Caught";
  const stats = gameData.gameStats;
  gameData.bestiaryData[species.speciesId]![fromEgg ? "hatchedCount" : "caughtCount"]++;
  stats[`critter${kind}`]++;
  countRank(stats, species, kind);
  stats[`shinyCritter${kind}`] += critter.isShiny() ? 1 : 0;
}

/** The species and all it has evolved from. */
function lineUpTo(species: SpeciesId): SpeciesId[] {
  const line = [species];
  // Begins with the species itself and ends with the root, whose prevolution is undefined. A
  // circle in the table would keep it from ending.
  for (let earlier = critterPrevolutions[species]; earlier !== undefined; earlier = critterPrevolutions[earlier]) {
    line.push(earlier);
  }
  return line;
}

export function updateSpeciesBestiaryIvs(gameData: GameData, species: SpeciesId, ivs: number[]): void {
  for (const stage of lineUpTo(species)) {
    const entry = gameData.bestiaryData[stage]!;
    // The best of each stat is kept by itself, so the record may mix several creatures: 10 and 31
    // met by 20 and 5 become 20 and 31. A list with fewer than six values would leave NaN in the
    // rest.
    entry.ivs = entry.ivs.map((best, i) => Math.max(best, ivs[i]!));
    if (entry.ivs.every((best) => best === 31)) {
      globalScene.validateAchv(achvs.PERFECT_IVS);
    }
  }
}

export function unlockSpeciesNature(gameData: GameData, species: CritterSpecies, nature: Nature): void {
  // Natures are added only to an owned line, and then to the species and each stage before it, not
  // to later ones.
  if (gameData.isRootSpeciesUnlocked(species)) {
    lineUpTo(species.speciesId).forEach((stage) => (gameData.bestiaryData[stage]!.natureAttr |= natureBit(nature)));
  }
}

export function isRootSpeciesUnlocked(gameData: GameData, species: CritterSpecies): boolean {
  return gameData.bestiaryData[species.getRootSpeciesId()]!.caughtAttr !== 0n;
}

export function getStarterCount(gameData: GameData, predicate: (entry: BestiaryEntry) => boolean): number {
  return Object.keys(speciesStarterCosts).filter((species) => predicate(gameData.bestiaryData[Number(species)]!))
    .length;
}

/** What the starter screen shows first. */
export function getSpeciesDefaultBestiaryAttr(
  gameData: GameData,
  species: CritterSpecies,
  preferShiny: boolean,
): bigint {
  const caught = gameData.bestiaryData[species.speciesId]!.caughtAttr;
  const has = (bit: bigint): boolean => (caught & bit) !== 0n;
  // Shiny is shown when it is preferred, or when no ordinary one has been caught.
  const isShiny = has(SHINY) && (preferShiny || !has(NON_SHINY));
  // The order decides: the highest variant first for those who prefer shiny ones, otherwise the
  // lowest. With SHINY, DEFAULT_VARIANT and VARIANT_3 caught, the preference gives VARIANT_3, and
  // its absence DEFAULT_VARIANT.
  const variants = preferShiny ? [VARIANT_3, VARIANT_2] : [DEFAULT_VARIANT, VARIANT_2, VARIANT_3];
  const variant = preferShiny && !isShiny ? DEFAULT_VARIANT : (variants.find(has) ?? DEFAULT_VARIANT);
  return (
    (isShiny ? SHINY : NON_SHINY) |
    variant |
    (has(MALE) || !has(FEMALE) ? MALE : FEMALE) |
    gameData.getFormAttr(gameData.getFormIndex(caught))
  );
}

export interface BestiaryAttrProps {
  shiny: boolean;
  female: boolean;
  variant: Variant;
  formIndex: number;
}

export function getSpeciesBestiaryAttrProps(_species: CritterSpecies, attr: bigint): BestiaryAttrProps {
  // Meant for the bits of a single look. In a set of several the lowest variant, the lowest form,
  // the male and the ordinary colour win. findIndex answers -1 when there is no variant bit, which
  // becomes 0 below.
  const variant = [DEFAULT_VARIANT, VARIANT_2, VARIANT_3].findIndex((bit) => attr & bit);
  return {
    shiny: !(attr & NON_SHINY),
    female: !(attr & MALE),
    variant: Math.max(variant, 0) as Variant,
    formIndex: getFormIndex(attr),
  };
}

/** The lowest form in the set; 0 where there is none. */
export function getFormIndex(attr: bigint): number {
  // The division drops all bits below the forms. With forms 2 and 3 in the set, 12n remains, and
  // two shifts reach the first set bit: 2.
  let forms = attr / DEFAULT_FORM;
  // Without this the loop below would never end, as 0n has no bit to find.
  if (!forms) {
    return 0;
  }
  let index = 0;
  for (; !(forms & 1n); forms >>= 1n) {
    index++;
  }
  return index;
}

export function getBestiaryAttrLuck(attr: bigint): number {
  // Tests the highest variant first, so a set with several shiny variants counts as its best: 3, 2
  // or 1, and 0 without SHINY.
  return attr & SHINY ? (attr & VARIANT_3 ? 3 : attr & VARIANT_2 ? 2 : 1) : 0;
}

export function getNaturesForAttr(natureAttr: number): Nature[] {
  return getEnumValues(Nature).filter((nature) => natureAttr & natureBit(nature));
}

export function getSpeciesDefaultNature(gameData: GameData, species: CritterSpecies): Nature {
  return getNaturesForAttr(gameData.bestiaryData[species.speciesId]!.natureAttr)[0] ?? Nature.HARDY;
}
