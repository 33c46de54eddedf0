import type { TrainerType } from "../core/enums/trainer-type";

export interface TrainerConfig {
  trainerType: TrainerType;
  name: string;
  nameFemale?: string;
  doubleOnly: boolean;
  hasDouble: boolean;
  hasGenders: boolean;
  trainerTypeDouble?: TrainerType;
}
