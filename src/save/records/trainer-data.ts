import { Trainer } from "../../trainers/trainer";
import type { TrainerType } from "../../core/enums/trainer-type";
import { TrainerVariant } from "../../core/enums/trainer";

interface StoredTrainer extends Partial<Omit<TrainerData, "toTrainer">> {
  trainerType: TrainerType;
  /** In place of `variant` in early saves. */
  female?: boolean;
}

/** The trainer of a wave as a save holds it. */
export class TrainerData {
  trainerType: TrainerType;
  variant: TrainerVariant;
  /** Absent in early saves: the trainer then draws one anew. */
  partyTemplateIndex?: number;
  name?: string;
  partnerName?: string;

  constructor(source: Trainer | StoredTrainer) {
    this.trainerType = source instanceof Trainer ? source.config.trainerType : source.trainerType;
    this.variant =
      source.variant ?? ("female" in source && source.female ? TrainerVariant.FEMALE : TrainerVariant.DEFAULT);
    this.partyTemplateIndex = source.partyTemplateIndex;
    this.name = source.name;
    this.partnerName = source.partnerName;
  }

  toTrainer(): Trainer {
    return new Trainer(this.trainerType, this.variant, this);
  }
}
