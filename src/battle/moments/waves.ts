import type { CritterSpecies } from "../../data/species/critter-species";
import type { TurnMove } from "../../field/critter/records";
import type { EnemyCritter } from "../../field/enemy-critter";
import type { GuardianBossConfig } from "../battle";
import type { Change, Halt, Nothing, Question, Told } from "./kinds";

/** A wave: whom it brings, what they have in mind, and what it leaves behind. */
export interface WaveMoments {
  /** Before the wave is planned. A guardian stands alone, whatever else would be due. */
  guardian: Question<{ wave: number }, GuardianBossConfig>;
  /** A trainer is due, whatever the mode's own rule says. */
  isTrainerWave: Question<{ wave: number }>;
  /** One for each enemy. */
  enemyLevels: Question<{ wave: number }, number[]>;
  /** A wave is there, be it new or out of a save, and its enemies are not. */
  waveBegun: Told<{ wave: number }>;
  /** The battle against a wave opens. */
  waveOpened: Told;

  /** In place of what the biome or a draw would send. */
  enemySpecies: Question<{ wave: number; slot: number | undefined }, CritterSpecies>;
  /** Somebody else meets the player in place of a wild creature. */
  enemyInstead: Question<{ level: number }, EnemyCritter>;
  /** One of a trainer's creatures is as the trainer has brought it up. */
  trainedEnemyMade: Told<{ enemy: EnemyCritter }>;
  /** It has its place on the field, and nothing of an earlier stay there. */
  enemyPlaced: Told<{ enemy: EnemyCritter; slot: number; isLoaded: boolean }>;
  /** The pictures of a wave are being loaded, and whatever else it needs. */
  waveLoading: Halt;
  /** The enemies of a new wave hold what every wave gives them. */
  enemiesEquipped: Told;

  /** An enemy with habits of its own asks nobody. */
  enemyHabit: Question<{ enemy: EnemyCritter }, TurnMove>;
  /** What an enemy would do, before it is sure. */
  enemyChoice: Change<{ enemy: EnemyCritter }, TurnMove>;

  /** The run goes on though nobody of the player's may fight any more. Whoever says so has queued how. */
  outlivesDefeat: Question;
  /** The next wave is not the last, and the rewards are not queued yet. */
  waveWon: Told<{ wave: number }>;
  /** What the player is offered in place of items. It resolves when the player has left. */
  offerInstead: Question<Nothing, () => Promise<void>>;
  /** What is queued now comes between the rewards and the next wave. */
  rewardsQueued: Told<{ wave: number }>;
  /** A wave is over, or the run. */
  battleLeft: Told;
}
