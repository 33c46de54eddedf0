import { WeatherType } from "../../core/enums/world";
import type { NumberHolder } from "../../core/holders";
import { SNOW } from "../../core/rules/weather-families";
import type { Critter } from "../../field/critter";
import { CritterHeldItemModifier } from "../held-item";
import { modifierClasses } from "../modifier";

/** Weathers and terrains last longer, whoever brings them. */
export class FieldEffectModifier extends CritterHeldItemModifier {
  override apply(_holder: Critter, turns: NumberHolder): boolean {
    turns.value += 2 * this.getStackCount();
    return true;
  }

  override getMaxHeldItemCount(): number {
    return 2;
  }
}
modifierClasses.register("FieldEffectModifier", FieldEffectModifier);

/** Makes its own weather last longer. */
export abstract class WeatherRockModifier extends CritterHeldItemModifier {
  protected abstract readonly weathers: WeatherType[];

  override shouldApply(holder: Critter, weather: WeatherType, _turns: NumberHolder): boolean {
    return super.shouldApply(holder) && this.weathers.includes(weather) && !holder.isHeldItemEffectSuppressed();
  }

  override apply(_holder: Critter, _weather: WeatherType, turns: NumberHolder): boolean {
    turns.value += 3 * this.getStackCount();
    return true;
  }

  override getMaxHeldItemCount(): number {
    return 1;
  }
}
modifierClasses.register("WeatherRockModifier", WeatherRockModifier);

export class IcyRockModifier extends WeatherRockModifier {
  protected readonly weathers = SNOW;
}
modifierClasses.register("IcyRockModifier", IcyRockModifier);

export class DampRockModifier extends WeatherRockModifier {
  protected readonly weathers = [WeatherType.RAIN];
}
modifierClasses.register("DampRockModifier", DampRockModifier);

export class HeatRockModifier extends WeatherRockModifier {
  protected readonly weathers = [WeatherType.SUNNY];
}
modifierClasses.register("HeatRockModifier", HeatRockModifier);

export class SmoothRockModifier extends WeatherRockModifier {
  protected readonly weathers = [WeatherType.SANDSTORM];
}
modifierClasses.register("SmoothRockModifier", SmoothRockModifier);

/** Terrains last longer. */
export class TerrainExtenderModifier extends CritterHeldItemModifier {
  override shouldApply(holder: Critter, _turns: NumberHolder): boolean {
    return super.shouldApply(holder) && !holder.isHeldItemEffectSuppressed();
  }

  override apply(_holder: Critter, turns: NumberHolder): boolean {
    turns.value += 3 * this.getStackCount();
    return true;
  }

  override getMaxHeldItemCount(): number {
    return 1;
  }
}
modifierClasses.register("TerrainExtenderModifier", TerrainExtenderModifier);

declare module "../modifier" {
  interface ModifierClasses {
    FieldEffectModifier: typeof FieldEffectModifier;
    WeatherRockModifier: typeof WeatherRockModifier;
    IcyRockModifier: typeof IcyRockModifier;
    DampRockModifier: typeof DampRockModifier;
    HeatRockModifier: typeof HeatRockModifier;
    SmoothRockModifier: typeof SmoothRockModifier;
    TerrainExtenderModifier: typeof TerrainExtenderModifier;
  }
}
