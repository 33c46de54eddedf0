/*
 * Builds and changes the starter entries: abilities, candies, cost reductions and wins. An entry
 * exists for each species in speciesStarterCosts, and whether its line is owned is read from the
 * bestiary. New saves get their entries from initStarterData, while two functions derive candies
 * and abilities from what older bestiary records hold.
 */
import type { BestiaryEntry, StarterDataEntry, SystemSaveData } from "../records/system-save-data";
import { AbilityAttr } from "../../core/enums/creature";
import { ask } from "../../battle/moments";
import { BestiaryAttr } from "../../core/bestiary-attr";
import type { Critter } from "../../field/critter";
import type { CritterSpecies } from "../../data/species/critter-species";
import { defaultStarterSpecies } from "../../data/evolutions/default-starters";
import type { GameData } from "../game-data";
import { globalScene } from "../../core/global-scene";
import type { SpeciesId } from "../../core/enums/species-id";
import { speciesStarterCosts } from "../../data/starters/starter-costs";

export function initStarterData(): Record<number, StarterDataEntry> {
  // The keys of the cost table are strings, so they are turned into numbers before they are looked
  // up here.
  const owned = new Set<number>(defaultStarterSpecies);
  return Object.fromEntries(
    Object.keys(speciesStarterCosts).map((species) => [species, createStarterEntry(owned.has(Number(species)))]),
  );
}

export function createStarterEntry(isOwned = false): StarterDataEntry {
  return {
    moveset: null,
    eggMoves: 0,
    candyCount: 0,
    friendship: 0,
    abilityAttr: isOwned ? AbilityAttr.ABILITY_1 : 0,
    passiveAttr: 0,
    valueReduction: 0,
    classicWinCount: 0,
  };
}

export function addStarterCandy(gameData: GameData, species: CritterSpecies, count: number): void {
  // Candy for a line that is not owned is dropped, not saved up. A catch therefore has to be
  // recorded before its candy is given.
  if (gameData.isRootSpeciesUnlocked(species)) {
    void globalScene.candyBar.showStarterSpeciesCandy(species.speciesId, count);
    gameData.starterData[species.speciesId]!.candyCount += count;
  }
}

/** For progress from before candies were counted. */
export function addStarterCandyFromBestiary(starter: StarterDataEntry, entry: BestiaryEntry | undefined): void {
  if (entry) {
    const isShiny = (entry.caughtAttr & BestiaryAttr.SHINY) !== 0n;
    // A hatched creature counts double, and a shiny look adds 4 once: 3 caught, 2 hatched and a
    // shiny make 3 + 4 + 4 = 11.
    starter.candyCount += entry.caughtCount + 2 * entry.hatchedCount + (isShiny ? 4 : 0);
  }
}

export function getStarterSpeciesDefaultAbilityIndex(gameData: GameData, species: CritterSpecies): number {
  const owned = gameData.starterData[species.speciesId]?.abilityAttr ?? AbilityAttr.ABILITY_1;
  if (owned & AbilityAttr.ABILITY_1) {
    return 0;
  }
  // The first ability has been ruled out above. A species without a second has its hidden one at
  // index 1, otherwise the hidden one is at 2.
  return !species.ability2 || owned & AbilityAttr.ABILITY_2 ? 1 : 2;
}

/** Each reduction takes 1 off, and halves what is at 1 or below. */
export function getSpeciesStarterValue(gameData: GameData, species: SpeciesId): number {
  let cost = speciesStarterCosts[species]!;
  for (let i = 0; i < (gameData.starterData[species]?.valueReduction ?? 0); i++) {
    // A cost of 3 with three reductions goes 2, 1, 0.5, so it never reaches 0.
    cost = cost > 1 ? cost - 1 : cost / 2;
  }
  return ask("starterCost", { species }, cost);
}

export function incrementRibbonCount(gameData: GameData, critter: Critter, forStarter: boolean): number {
  const starter = gameData.starterData[critter.species.getRootSpeciesId(forStarter)]!;
  // The ribbon counts at the first win only, so this has to be tested before the count goes up.
  if (!starter.classicWinCount) {
    gameData.gameStats.ribbonsOwned++;
  }
  starter.classicWinCount = (starter.classicWinCount || 0) + 1;
  return starter.classicWinCount;
}

/** The bits of the colour variants once stood for abilities. */
export function migrateStarterAbilities(save: SystemSaveData, starterData = save.starterData!): void {
  const { DEFAULT_VARIANT, VARIANT_2, VARIANT_3 } = BestiaryAttr;
  for (const species of Object.keys(speciesStarterCosts).map(Number)) {
    const entry = save.bestiaryData[species];
    if (!entry) {
      continue;
    }
    const caught = entry.caughtAttr;
    // Replaces the abilities, so this may run only once on a save: afterwards just DEFAULT_VARIANT
    // is left, and a second run would reduce each caught species to its first ability.
    starterData[species]!.abilityAttr =
      (caught & DEFAULT_VARIANT ? AbilityAttr.ABILITY_1 : 0) |
      (caught & VARIANT_2 ? AbilityAttr.ABILITY_2 : 0) |
      (caught & VARIANT_3 ? AbilityAttr.ABILITY_HIDDEN : 0);
    if (caught) {
      // A species with DEFAULT_VARIANT and VARIANT_3 keeps its first and hidden abilities above,
      // and here only the default colour. One that was not caught stays at 0.
      entry.caughtAttr = (caught | DEFAULT_VARIANT) & ~VARIANT_2 & ~VARIANT_3;
    }
  }
}
