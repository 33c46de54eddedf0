import { WeatherType } from "../../core/enums/world";
import { SNOW } from "../../core/rules/weather-families";
import { CritterHeldItemModifier, type HolderQuestion } from "../held-item";
import { modifierClasses } from "../modifier";
import { ToolModifier } from "../tool";

/** Weathers and terrains last longer, whoever brings them. */
export class FieldEffectModifier extends CritterHeldItemModifier {
  override answer(turns: HolderQuestion<number>): void {
    turns.value += 2 * this.getStackCount();
  }

  override getMaxHeldItemCount(): number {
    return 2;
  }
}
modifierClasses.register("FieldEffectModifier", FieldEffectModifier);

interface WeatherTurnsQuestion extends HolderQuestion<number> {
  weather: WeatherType;
}

/** Makes its own weather last longer. */
export abstract class WeatherRockModifier extends ToolModifier {
  protected abstract readonly weathers: WeatherType[];

  override answer(turns: WeatherTurnsQuestion): void {
    if (this.weathers.includes(turns.weather)) {
      turns.value += 3 * this.getStackCount();
    }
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
export class TerrainExtenderModifier extends ToolModifier {
  override answer(turns: HolderQuestion<number>): void {
    turns.value += 3 * this.getStackCount();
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
