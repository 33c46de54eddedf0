import Phaser from "phaser";
import { activateConstellation, constellationRefund } from "../../src/constellations/awakening";
import { constellationChoiceOptions } from "../../src/constellations/generic-nodes";
import { constellationSeriesTag, NODES } from "../../src/constellations/nodes";
import { defaultStarterSpecies } from "../../src/data/evolutions/default-starters";
import { getStarterSpeciesIds } from "../../src/data/starters/starter-costs";
import type { GameData } from "../../src/save/game-data";

/** As if every line had been caught: a run for one type or generation has few starters on a new account, or none. */
export function ownAllStarters({ bestiaryData, starterData }: GameData): void {
  const owned = defaultStarterSpecies[0]!;
  for (const root of getStarterSpeciesIds().filter((id) => !bestiaryData[id]!.caughtAttr)) {
    bestiaryData[root] = { ...bestiaryData[owned]! };
    starterData[root] = { ...starterData[owned]!, moveset: null };
  }
}

/** Gives the account every line of a series as a starter, with some of its nodes lit and mostly with all. */
export function lightSeries(gameData: GameData, seed: string): void {
  const data = gameData.initPtSoudacheData();
  const random = new Phaser.Math.RandomDataGenerator([seed]);
  const owned = defaultStarterSpecies[0]!;
  for (const root of getStarterSpeciesIds().filter((id) => constellationSeriesTag(id) && !data.constellations[id])) {
    gameData.bestiaryData[root] = { ...gameData.bestiaryData[owned]! };
    gameData.starterData[root] = { ...gameData.starterData[owned]!, moveset: null };
    const level = random.pick([1, 3, 5, 6, 6, 6]);
    data.juexingStoneCount += constellationRefund(level);
    for (const node of NODES.slice(0, level)) {
      const options = constellationChoiceOptions(root, node);
      activateConstellation(data, root, options && random.pick(options).value);
    }
  }
}
