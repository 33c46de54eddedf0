import { SUN } from "../../../core/rules/weather-families";
import { BAD_WEATHER } from "../../../core/rules/weather-families";
import { isWeatherTypeActiveForCritterMove } from "../../../abilities/move-weather";
import type { NumberHolder } from "../../../core/holders";
import type { Critter } from "../../../field/critter";
import type { Move } from "../../move";
import { moveAttrs } from "../../move-attr";
import { getActiveWeather } from "../../weathers";
import { VariablePowerAttr } from "./power-basics";

/** Bad weather swallows half of the light. */
export class AntiSunlightPowerDecreaseAttr extends VariablePowerAttr {
  override apply(user: Critter, _target: Critter, _move: Move, [power]: [NumberHolder]): boolean {
    if (isWeatherTypeActiveForCritterMove(user, ...SUN) || !BAD_WEATHER.includes(getActiveWeather())) {
      return false;
    }
    power.value *= 0.5;
    return true;
  }
}

moveAttrs.register("AntiSunlightPowerDecreaseAttr", AntiSunlightPowerDecreaseAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    AntiSunlightPowerDecreaseAttr: typeof AntiSunlightPowerDecreaseAttr;
  }
}
