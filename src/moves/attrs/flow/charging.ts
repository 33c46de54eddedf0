import { AbilityId } from "../../../core/enums/ability-id";
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { SpeciesId } from "../../../core/enums/species-id";
import type { WeatherType } from "../../../core/enums/world";
import type { Critter } from "../../../field/critter";
import type { Move } from "../../move";
import { CheckedEffectAttr, type Effect, type Intent, MoveAttr, moveAttrs } from "../../move-attr";
import { isWeatherTypeActiveForCritterMove } from "../../weathers";

/** Takes the user out of reach while it charges. */
export class SemiInvulnerableAttr extends CheckedEffectAttr {
  readonly #tagType: BattlerTagType;

  constructor(tagType: BattlerTagType) {
    super(true);
    this.#tagType = tagType;
  }

  override apply({ user, move }: Effect): void {
    user.addTag(this.#tagType, 1, { sourceMove: move.id, sourceId: user.id });
  }
}

/** Strikes at once when a condition holds. */
export class InstantChargeAttr extends MoveAttr {
  readonly #condition: (user: Critter, move: Move) => boolean;

  constructor(condition: (user: Critter, move: Move) => boolean) {
    super(true);
    this.#condition = condition;
  }

  isInstant({ user, move }: Intent): boolean {
    return this.#condition(user, move);
  }
}

/** Strikes at once in some weathers. */
export class WeatherInstantChargeAttr extends InstantChargeAttr {
  constructor(weatherTypes: readonly WeatherType[]) {
    super((user) => isWeatherTypeActiveForCritterMove(user, ...weatherTypes));
  }
}

/** GULBARD comes up with a catch: which one depends on its HP. */
export class GulpMissileTagAttr extends CheckedEffectAttr {
  constructor() {
    super(true);
  }

  override canApply(effect: Effect): boolean {
    return canFish(effect.user) && super.canApply(effect);
  }

  override apply({ user, move }: Effect): void {
    const isStrong = user.getHpRatio() >= 0.5;
    user.addTag(isStrong ? BattlerTagType.GULP_MISSILE_SENDRAC : BattlerTagType.GULP_MISSILE_TOVEL, 0, {
      sourceMove: move.id,
    });
  }

  override getUserBenefitScore(user: Critter): number {
    return canFish(user) && !user.getTag("GulpMissileTag") ? 10 : 0;
  }
}

function canFish(user: Critter): boolean {
  return user.species.speciesId === SpeciesId.GULBARD && user.hasAbility(AbilityId.GULP_MISSILE);
}

moveAttrs.register("SemiInvulnerableAttr", SemiInvulnerableAttr);
moveAttrs.register("InstantChargeAttr", InstantChargeAttr);
moveAttrs.register("WeatherInstantChargeAttr", WeatherInstantChargeAttr);
moveAttrs.register("GulpMissileTagAttr", GulpMissileTagAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    SemiInvulnerableAttr: typeof SemiInvulnerableAttr;
    InstantChargeAttr: typeof InstantChargeAttr;
    WeatherInstantChargeAttr: typeof WeatherInstantChargeAttr;
    GulpMissileTagAttr: typeof GulpMissileTagAttr;
  }
}
