import type { TrainerType } from "../core/enums/trainer-type";

export interface TrainerConfig {
  trainerType: TrainerType;
  doubleOnly: boolean;
  hasDouble: boolean;
  hasGenders: boolean;
  isBoss?: boolean;
  trainerTypeDouble?: TrainerType;
}
