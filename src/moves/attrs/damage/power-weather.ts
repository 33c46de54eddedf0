import { BAD_WEATHER, SUN } from "../../../core/rules/weather-families";
import { moveAttrs, type Question } from "../../move-attr";
import { getActiveWeather, isWeatherTypeActiveForCritterMove } from "../../weathers";
import { VariablePowerAttr } from "./power-basics";

/** Bad weather swallows half of the light. */
export class AntiSunlightPowerDecreaseAttr extends VariablePowerAttr {
  override answer(question: Question<number>): void {
    if (!isWeatherTypeActiveForCritterMove(question.user, ...SUN) && BAD_WEATHER.includes(getActiveWeather())) {
      question.value *= 0.5;
    }
  }
}

moveAttrs.register("AntiSunlightPowerDecreaseAttr", AntiSunlightPowerDecreaseAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    AntiSunlightPowerDecreaseAttr: typeof AntiSunlightPowerDecreaseAttr;
  }
}
