import type { Ability } from "../abilities/ability";
import { CritterType } from "../core/enums/creature";
import { WeatherType } from "../core/enums/world";
import { globalScene } from "../core/global-scene";
import { AttackMove, type Move } from "../moves/move";
import type { Critter } from "./critter";

const STRONG = new Set([
  WeatherType.HEAVY_RAIN,
  WeatherType.HARSH_SUN,
  WeatherType.STRONG_WINDS,
  WeatherType.RIJING,
  WeatherType.YUEHUA,
]);

const MULTIPLIERS: Partial<Record<WeatherType, Partial<Record<CritterType, number>>>> = {
  [WeatherType.SUNNY]: { [CritterType.FIRE]: 1.5, [CritterType.WATER]: 0.5 },
  [WeatherType.HARSH_SUN]: { [CritterType.FIRE]: 1.5, [CritterType.WATER]: 0.5 },
  [WeatherType.RAIN]: { [CritterType.FIRE]: 0.5, [CritterType.WATER]: 1.5 },
  [WeatherType.HEAVY_RAIN]: { [CritterType.FIRE]: 0.5, [CritterType.WATER]: 1.5 },
  [WeatherType.RIJING]: { [CritterType.FIRE]: 1.5, [CritterType.STEEL]: 1.5 },
  [WeatherType.YUEHUA]: { [CritterType.GHOST]: 1.5, [CritterType.PSYCHIC]: 1.5 },
};

const SPARED: Partial<Record<WeatherType, CritterType[]>> = {
  [WeatherType.SANDSTORM]: [CritterType.GROUND, CritterType.ROCK, CritterType.STEEL],
  [WeatherType.HAIL]: [CritterType.ICE],
};

/** The attacks that a strong weather swallows. */
const CANCELLED: Partial<Record<WeatherType, CritterType>> = {
  [WeatherType.HARSH_SUN]: CritterType.WATER,
  [WeatherType.HEAVY_RAIN]: CritterType.FIRE,
};

export class Weather {
  readonly weatherType: WeatherType;
  /** 0 lasts until another weather comes; a strong weather always does. */
  turnsLeft: number;

  constructor(weatherType: WeatherType, turnsLeft = 0) {
    this.weatherType = weatherType;
    this.turnsLeft = this.isImmutable() ? 0 : turnsLeft;
  }

  /** Answers whether it goes on. */
  lapse(): boolean {
    return this.turnsLeft === 0 || --this.turnsLeft > 0;
  }

  isImmutable(): boolean {
    return STRONG.has(this.weatherType);
  }

  isDamaging(): boolean {
    return this.weatherType in SPARED;
  }

  isTypeDamageImmune(type: CritterType): boolean {
    return !!SPARED[this.weatherType]?.includes(type);
  }

  getAttackTypeMultiplier(attackType: CritterType): number {
    return MULTIPLIERS[this.weatherType]?.[attackType] ?? 1;
  }

  isMoveWeatherCancelled(user: Critter, move: Move): boolean {
    const type = CANCELLED[this.weatherType];
    return type !== undefined && move instanceof AttackMove && user.getMoveType(move) === type;
  }

  isEffectSuppressed(): boolean {
    const suppresses = (ability: Ability): boolean =>
      ability.getAttrs("SuppressWeatherEffectAbAttr").some((attr) => !this.isImmutable() || attr.affectsImmutable);
    return globalScene
      .getField(true)
      .some(
        (critter) =>
          suppresses(critter.getAbility()) ||
          (critter.hasPassive() && critter.getAllPassiveAbilities().some(suppresses)),
      );
  }
}
