import { ask } from "../../../battle/moments";
import { getCritterSpecies } from "../../../data/species/all-species";
import { globalScene } from "../../../core/global-scene";
import type { CritterSpecies } from "../../../data/species/critter-species";
import { getStarterValueFriendshipCap, speciesStarterCosts } from "../../../data/starters/starter-costs";
import { achvs } from "../../../save/achvs";
import type { PlayerCritter } from "../../player-critter";

const MAX_FRIENDSHIP = 255;

export function addFriendship(critter: PlayerCritter, amount: number): void {
  if (amount <= 0) {
    critter.friendship = Math.max(critter.friendship + amount, 0);
    return;
  }
  const gained = ask("friendship", { critter }, amount);
  critter.friendship = Math.min(critter.friendship + gained, MAX_FRIENDSHIP);
  if (critter.friendship === MAX_FRIENDSHIP) {
    globalScene.validateAchv(achvs.MAX_FRIENDSHIP);
  }
  const candyShare = getCandyShare(critter, gained);
  for (const species of [critter.species, critter.fusionSpecies]) {
    if (species) {
      befriendLine(species, candyShare);
    }
  }
}

function getCandyShare(critter: PlayerCritter, amount: number): number {
  const { eventManager, gameMode } = globalScene;
  const multiplier = gameMode.leadsToSummit ? eventManager.getClassicFriendshipMultiplier() : 1;
  const shares = critter.isFusion() ? (eventManager.areFusionsBoosted() ? 1.5 : 2) : 1;
  return Math.floor((amount * multiplier) / shares);
}

/** Friendship with a whole line earns the player candy for its starter. */
function befriendLine(species: CritterSpecies, amount: number): void {
  const root = getCritterSpecies(species.getRootSpeciesId())!;
  const entry = globalScene.gameData.starterData[root.speciesId];
  if (!entry) {
    return;
  }
  entry.friendship = (entry.friendship ?? 0) + amount;
  if (entry.friendship >= getStarterValueFriendshipCap(speciesStarterCosts[root.speciesId])) {
    globalScene.gameData.addStarterCandy(root, 1);
    entry.friendship = 0;
  }
}
