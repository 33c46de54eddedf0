import type { GameModes } from "../../core/enums/run";
import type { SpeciesId } from "../../core/enums/species-id";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { PlayerCritter } from "../../field/player-critter";
import type { ModifierType } from "../../items/modifier-type";
import type { BestiaryAttrProps } from "../../save/collection/bestiary";
import type { SessionSaveData } from "../../save/records/session-save-data";
import type { GameMode } from "../../run/game-mode";
import { change, first, halt, type Nothing, question, told, yesOrNo } from "./kinds";

/** A run, from the title to its end. */
export const runMoments = {
  /** The title is there, and its menu not yet. */
  titleReached: halt(),
  /** The player wants to enter a mode. What no start of the game waits for is fetched now. */
  modeEntered: halt<{ mode: GameModes }>(),

  // The first party
  /** Of a species, after what candy has taken off. */
  starterCost: change<{ species: SpeciesId }, number>(),
  /** What all of them may cost. */
  starterPoints: change<Nothing, number>(),
  /** Nobody sets out with it. With `mayEvolve` it is enough that it can grow into something allowed. */
  isBarredFromStart: yesOrNo<{ species: CritterSpecies; look: BestiaryAttrProps; mayEvolve: boolean }>(),
  /** Why the run can't begin with this party, in words for the player. */
  startRefusal: question<Nothing, string>(),
  /** Party and slot are chosen. What the run costs is paid now. */
  runBegins: told(),
  /** One of them has just been made. Whoever acts has the last word on what becomes of it. */
  starterMade: first<{ critter: PlayerCritter }>(),
  /** They have all but what the mode itself gives them. */
  partyFormed: told<{ party: PlayerCritter[] }>(),

  /** A run is being saved, and each adds what it keeps of it. */
  runStored: told<{ save: SessionSaveData }>(),
  /** A stored run is about to be rebuilt. Its creatures are described as soon as they are there. */
  runLoading: halt<{ mode: GameMode }>(),
  /** A loaded run has its mode and seed, and nobody in it yet. */
  runRestored: told<{ save: SessionSaveData }>(),
  /** Everybody and everything of a loaded run stands. */
  runRebuilt: halt<{ save: SessionSaveData }>(),
  /** A loaded run has had its end. It is put away, not played. */
  isOverAlready: yesOrNo(),
  /** The run is lost or won. Whoever acts settles it and fades it out in its own way. */
  runClosing: first<{ isVictory: boolean; isNewClear: Promise<boolean> }, Promise<void>>(),

  /** A task for a stretch of waves. No mode sets any yet. */
  intervalChallenge: question<Nothing, { name: string; shortDesc: string }>(),
  /** The player has taken the reward of a wave. */
  rewardTaken: halt<{ type: ModifierType }>(),
};
