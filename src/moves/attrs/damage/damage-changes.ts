import type { WeatherType } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import { type BooleanHolder, NumberHolder } from "../../../core/holders";
import type { Critter } from "../../../field/critter";
import type { MovePredicate } from "../../conditions";
import type { Move } from "../../move";
import { MoveAttr, moveAttrs } from "../../move-attr";
import { isCombiningPledge } from "./power-turns";

/** Changes the damage that the formula has worked out. */
export class ModifiedDamageAttr extends MoveAttr {
  override apply(user: Critter, target: Critter, move: Move, [damage]: [NumberHolder]): boolean {
    damage.value = this.getModifiedDamage(user, target, move, damage.value);
    return true;
  }

  getModifiedDamage(_user: Critter, _target: Critter, _move: Move, damage: number): number {
    return damage;
  }
}

/** Always leaves the target 1 HP. */
export class SurviveDamageAttr extends ModifiedDamageAttr {
  override getModifiedDamage(_user: Critter, target: Critter, _move: Move, damage: number): number {
    return Math.min(damage, target.hp - 1);
  }

  override getCondition(): MovePredicate {
    return (_user, target) => target.hp > 1;
  }

  override getUserBenefitScore(_user: Critter, target: Critter): number {
    return target.hp > 1 ? 0 : -20;
  }
}

/** A burn doesn't weaken the move. */
export class BypassBurnDamageReductionAttr extends MoveAttr {
  override apply(_user: Critter, _target: Critter, _move: Move, [bypassed]: [BooleanHolder]): boolean {
    bypassed.value = true;
    return true;
  }
}

/** One weather doesn't weaken the move. */
export class IgnoreWeatherTypeDebuffAttr extends MoveAttr {
  readonly #weather: WeatherType;

  constructor(weather: WeatherType) {
    super();
    this.#weather = weather;
  }

  override apply(_user: Critter, _target: Critter, _move: Move, [factor]: [NumberHolder]): boolean {
    if (globalScene.arena.getWeatherType() === this.#weather) {
      factor.value = Math.max(factor.value, 1);
    }
    return true;
  }
}

/** Combined pledges hit as if the user had their type. */
export class CombinedPledgeStabBoostAttr extends MoveAttr {
  override apply(user: Critter, _target: Critter, move: Move, [stab]: unknown[]): boolean {
    if (!(stab instanceof NumberHolder) || !isCombiningPledge(user, move)) {
      return false;
    }
    stab.value = 1.5;
    return true;
  }
}

moveAttrs.register("ModifiedDamageAttr", ModifiedDamageAttr);
moveAttrs.register("SurviveDamageAttr", SurviveDamageAttr);
moveAttrs.register("BypassBurnDamageReductionAttr", BypassBurnDamageReductionAttr);
moveAttrs.register("IgnoreWeatherTypeDebuffAttr", IgnoreWeatherTypeDebuffAttr);
moveAttrs.register("CombinedPledgeStabBoostAttr", CombinedPledgeStabBoostAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    ModifiedDamageAttr: typeof ModifiedDamageAttr;
    SurviveDamageAttr: typeof SurviveDamageAttr;
    BypassBurnDamageReductionAttr: typeof BypassBurnDamageReductionAttr;
    IgnoreWeatherTypeDebuffAttr: typeof IgnoreWeatherTypeDebuffAttr;
    CombinedPledgeStabBoostAttr: typeof CombinedPledgeStabBoostAttr;
  }
}
