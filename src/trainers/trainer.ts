import Phaser from "phaser";
import { globalScene } from "../core/global-scene";
import { TrainerVariant } from "../core/enums/trainer";
import type { TrainerType } from "../core/enums/trainer-type";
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
}
