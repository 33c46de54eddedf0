import { PlayerGender } from "../../core/enums/settings";
import { TrainerVariant } from "../../core/enums/trainer";
import { TrainerType as T } from "../../core/enums/trainer-type";
import { globalScene } from "../../core/global-scene";
import { randInt, randSeedInt, randSeedItem } from "../../core/random";
import { Trainer } from "../../trainers/trainer";
import { trainerConfigs } from "../../trainers/trainer-configs";

/** Of a list within the list, one stands for its place. */
export type TrainerPool = readonly (T | readonly T[])[];
export type TrainerFunc = () => Trainer;

export const GRUNTS = [
  T.CORVAX_GRUNT,
  T.PYRELLE_GRUNT,
  T.UNDESSA_GRUNT,
  T.VOIDRUNE_GRUNT,
  T.VOLTAINE_GRUNT,
  T.BLAZERAN_GRUNT,
  T.ZEPHREL_GRUNT,
  T.GRAVIX_GRUNT,
  T.TRUSTHAL_GRUNT,
  T.ASTRELLE_GRUNT,
];

/** Waves that share a seed draw the same place of the pool. Who stands there is drawn apart, from the run's seed. */
export function getRandomTrainerFunc(pool: TrainerPool, randomGender = false, seedOffset = 0): TrainerFunc {
  return () => {
    const place = randSeedInt(pool.length);
    let type = T.UNKNOWN;
    globalScene.executeWithSeedOffset(() => {
      type = pool.map((entry) => (typeof entry === "number" ? entry : randSeedItem(entry)))[place]!;
    }, seedOffset);
    let variant = randomGender && randInt(2) === 0 ? TrainerVariant.FEMALE : TrainerVariant.DEFAULT;
    if (GRUNTS.includes(type) && trainerConfigs[type]?.hasDouble && randInt(3) === 0) {
      variant = TrainerVariant.DOUBLE;
    }
    return new Trainer(type, variant);
  };
}

export const createYoungster: TrainerFunc = () =>
  new Trainer(T.YOUNGSTER, randSeedInt(2) ? TrainerVariant.FEMALE : TrainerVariant.DEFAULT);

/** Never of the player's own sex. */
export const rival =
  (type: T): TrainerFunc =>
  () =>
    new Trainer(
      type,
      globalScene.gameData.gender === PlayerGender.MALE ? TrainerVariant.FEMALE : TrainerVariant.DEFAULT,
    );
