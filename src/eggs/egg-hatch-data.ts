import { globalScene } from "../core/global-scene";
import type { PlayerCritter } from "../field/player-critter";
import { achvs } from "../save/achvs";
import type { BestiaryEntry, StarterDataEntry } from "../save/records/system-save-data";
import type { Egg } from "./egg";

/** What came out of an egg, and how the player's records stood before. */
export class EggHatchData {
  /** For the first time, by this hatch. */
  eggMoveUnlocked = false;
  bestiaryEntryBeforeUpdate!: BestiaryEntry;
  starterDataEntryBeforeUpdate!: StarterDataEntry;

  constructor(
    readonly critter: PlayerCritter,
    readonly egg: Egg,
  ) {}

  /** Remembers the records as they are now. */
  setBestiary(): void {
    const { bestiaryData, starterData } = globalScene.gameData;
    const { species } = this.critter;
    const entry = bestiaryData[species.speciesId]!;
    this.bestiaryEntryBeforeUpdate = { ...entry, ivs: [...entry.ivs] };
    this.starterDataEntryBeforeUpdate = { ...starterData[species.getRootSpeciesId()]! };
  }

  getBestiary(): BestiaryEntry {
    return this.bestiaryEntryBeforeUpdate;
  }

  getStarterEntry(): StarterDataEntry {
    return this.starterDataEntryBeforeUpdate;
  }

  validateAchvs(): void {
    const { critter } = this;
    const { subLegendary, legendary, mythical } = critter.species;
    const earned = [
      subLegendary && achvs.HATCH_SUB_LEGENDARY,
      legendary && achvs.HATCH_LEGENDARY,
      mythical && achvs.HATCH_MYTHICAL,
      critter.isShiny() && achvs.HATCH_SHINY,
    ];
    earned.forEach((achv) => achv && globalScene.validateAchv(achv));
  }

  /** The egg gives way to the creature, its IVs and its egg move: whenever the progress is saved, it has one of the two. */
  async updateCritter(showMessage = false): Promise<void> {
    const { gameData } = globalScene;
    const { critter, egg } = this;
    gameData.eggs = gameData.eggs.filter((held) => held !== egg);
    gameData.updateSpeciesBestiaryIvs(critter.species.speciesId, critter.ivs);
    await gameData.setCritterCaught(critter, { fromEgg: true, showMessage });
    this.eggMoveUnlocked = await gameData.setEggMoveUnlocked(critter.species, egg.eggMoveIndex, { showMessage });
  }
}
