import { globalScene } from "../core/global-scene";
import type { PlayerCritter } from "../field/player-critter";
import { achvs } from "../save/achvs";
import type { BestiaryEntry, StarterDataEntry } from "../save/records/system-save-data";

/** What came out of an egg, and how the player's records stood before. */
export class EggHatchData {
  /** For the first time, by this hatch. */
  eggMoveUnlocked = false;
  bestiaryEntryBeforeUpdate!: BestiaryEntry;
  starterDataEntryBeforeUpdate!: StarterDataEntry;

  constructor(
    readonly critter: PlayerCritter,
    readonly eggMoveIndex: number,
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

  /** Records the creature, its IVs and its egg move. */
  async updateCritter(showMessage = false): Promise<void> {
    const { gameData } = globalScene;
    const { critter } = this;
    gameData.updateSpeciesBestiaryIvs(critter.species.speciesId, critter.ivs);
    await gameData.setCritterCaught(critter, { fromEgg: true, showMessage });
    this.eggMoveUnlocked = await gameData.setEggMoveUnlocked(critter.species, this.eggMoveIndex, { showMessage });
  }
}
