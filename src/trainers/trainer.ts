import Phaser from "phaser";
import { globalScene } from "../core/global-scene";
import { TrainerSlot, TrainerVariant } from "../core/enums/trainer";
import type { TrainerType } from "../core/enums/trainer-type";
import type { EnemyCritter } from "../field/enemy-critter";
import * as matchups from "./matchups";
import type { MatchupScore } from "./matchups";
import type { TrainerConfig } from "./trainer-config";
import { trainerConfigs } from "./trainer-configs";

/** The trainer of a wave. */
export class Trainer extends Phaser.GameObjects.Container {
  readonly config: TrainerConfig;
  readonly variant: TrainerVariant;
  readonly partyTemplateIndex?: number;
  readonly partnerName?: string;

  constructor(
    trainerType: TrainerType,
    variant: TrainerVariant,
    partyTemplateIndex?: number,
    name = "",
    partnerName?: string,
  ) {
    super(globalScene, -72, 80);
    this.config = trainerConfigs[trainerType]!;
    this.variant = variant;
    this.partyTemplateIndex = partyTemplateIndex;
    this.name = name;
    this.partnerName = partnerName;
  }

  isDouble(): boolean {
    return this.config.doubleOnly || this.variant === TrainerVariant.DOUBLE;
  }

  // Each picture has its tint right behind it; a pair has two of both.
  getSprites(): Phaser.GameObjects.Sprite[] {
    return this.list.filter((_, i) => i % 2 === 0) as Phaser.GameObjects.Sprite[];
  }
  getTintSprites(): Phaser.GameObjects.Sprite[] {
    return this.list.filter((_, i) => i % 2 === 1) as Phaser.GameObjects.Sprite[];
  }

  /** The benched members that can fight, in the order of the party. */
  getPartyMemberMatchupScores(trainerSlot = TrainerSlot.NONE, forSwitch = false): MatchupScore[] {
    return matchups.getPartyMemberMatchupScores(this, trainerSlot, forSwitch);
  }
  getSortedPartyMemberMatchupScores(scores = this.getPartyMemberMatchupScores()): MatchupScore[] {
    return scores.toSorted(([, a], [, b]) => b - a);
  }
  /** There must be somebody left to send. */
  getNextSummonIndex(trainerSlot = TrainerSlot.NONE, scores = this.getPartyMemberMatchupScores(trainerSlot)): number {
    return matchups.getNextSummonIndex(scores);
  }

  /** No trainer has been told to let creatures lucaralize yet. */
  shouldLucara(_critter: EnemyCritter): boolean {
    return false;
  }
}
