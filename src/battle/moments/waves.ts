import { ability } from "../../abilities/apply";
import type { BattleEnded, Meeting } from "../../abilities/hooks";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { EnemyCritter } from "../../field/enemy-critter";
import { items } from "../../items/apply";
import type { FixedBattleConfig } from "../../run/fixed-battles/config";
import type { GuardianBossConfig } from "../battle";
import { type Facts, first, halt, type Holder, type Nothing, question, told, yesOrNo } from "./kinds";

/** A wave: whom it brings, and what it leaves behind. */
export const waveMoments = {
  /** Before the wave is planned. A guardian stands alone, whatever else would be due. */
  guardian: question<{ wave: number }, GuardianBossConfig>(),
  /** A trainer is due, whatever the mode's own rule says. */
  isTrainerWave: yesOrNo<{ wave: number }>(),
  /** Whom the player meets, in place of the mode's own script. */
  fixedBattle: question<{ wave: number }, FixedBattleConfig>(),
  /** Each of its enemies is a boss, and has all bars of one that stands alone. */
  allAreBosses: yesOrNo<{ wave: number }>(),
  /** One for each enemy. */
  enemyLevels: question<{ wave: number }, number[]>(),
  /** A wave is there, be it new or out of a save, and its enemies are not. */
  waveBegun: told<{ wave: number }>(),
  /** The battle against a wave opens. */
  waveOpened: told(),

  /** Of each in the party, whose battles are forgotten. Nobody comes out of the last wave as it was. */
  battleForgotten: told<Holder>(ability("PostBattleInitAbAttr")),

  /** In place of what the biome or a draw would send. */
  enemySpecies: question<{ wave: number; slot: number | undefined }, CritterSpecies>(),
  /** Somebody else meets the player in place of a wild creature. */
  enemyInstead: question<{ level: number }, EnemyCritter>(),
  /** A wild creature may turn out to be two in one. */
  wildCritterMade: first<Holder>(items("EnemyFusionChanceModifier")),
  /** Of the player's first, before the wild creature is described. */
  metWild: told<Facts<Meeting>>(ability("SyncEncounterNatureAbAttr")),
  /** One of a trainer's creatures is as the trainer has brought it up. */
  trainedEnemyMade: told<{ enemy: EnemyCritter }>(),
  /** It has its place on the field, and nothing of an earlier stay there. */
  enemyPlaced: told<{ enemy: EnemyCritter; slot: number; isLoaded: boolean }>(),
  /** The pictures of a wave are being loaded, and whatever else it needs. */
  waveLoading: halt(),
  /** The enemies of a new wave hold what every wave gives them. */
  enemiesEquipped: told(),

  /** Whatever comes of it. */
  battleEnded: told<Facts<BattleEnded>>(ability("PostBattleAbAttr")),
  /** Nobody of the player's may fight any more. Whoever acts has queued how the run goes on. */
  wipedOut: first(),
  /** The next wave is not the last, and the rewards are not queued yet. */
  waveWon: told<{ wave: number }>(),
  /** What the player is offered in place of items. It resolves when the player has left. */
  offerInstead: question<Nothing, () => Promise<void>>(),
  /** What is queued now comes between the rewards and the next wave. */
  rewardsQueued: told<{ wave: number }>(),
  /** The run is won. What is queued now comes before its end. */
  lastWaveWon: told(),
  /** The party gets no rest on its way into the next biome. */
  barsRest: yesOrNo(),
  /** A wave is over, or the run. */
  battleLeft: told(),
};
