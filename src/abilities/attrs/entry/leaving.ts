import { AbilityId } from "../../../core/enums/ability-id";
import { ArenaTagType } from "../../../core/enums/arena-tag-type";
import { WeatherType } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import { toDamageValue } from "../../../core/numbers";
import type { Critter } from "../../../field/critter";
import { abAttrs, type AbilityUse } from "../../ab-attr";
import { PreLeaveFieldAbAttr, PreSwitchOutAbAttr } from "../../hooks";

/** Recovers from its status condition when it is switched out. */
export class PreSwitchOutResetStatusAbAttr extends PreSwitchOutAbAttr {
  constructor() {
    super(false);
  }

  override canApply({ critter }: AbilityUse): boolean {
    return critter.status !== null;
  }

  override apply({ critter }: AbilityUse): void {
    critter.resetStatus();
    void critter.updateInfo();
  }
}
abAttrs.register("PreSwitchOutResetStatusAbAttr", PreSwitchOutResetStatusAbAttr);

/** Regains a third of its HP when it is switched out. */
export class PreSwitchOutHealAbAttr extends PreSwitchOutAbAttr {
  override canApply({ critter }: AbilityUse): boolean {
    return !critter.isFullHp();
  }

  override apply({ critter }: AbilityUse): void {
    critter.heal(toDamageValue(critter.getMaxHp() * 0.33));
    void critter.updateInfo();
  }
}
abAttrs.register("PreSwitchOutHealAbAttr", PreSwitchOutHealAbAttr);

/** The weathers that end with the last creature that keeps them up. */
const WEATHER_KEEPERS = new Map([
  [WeatherType.HARSH_SUN, AbilityId.DESOLATE_LAND],
  [WeatherType.HEAVY_RAIN, AbilityId.PRIMORDIAL_SEA],
  [WeatherType.STRONG_WINDS, AbilityId.DELTA_STREAM],
  [WeatherType.RIJING, AbilityId.RISHENG],
  [WeatherType.YUEHUA, AbilityId.YUESHENG],
]);

/** Whether the weather goes with the owner: it keeps the weather up in this slot, and nobody who stays does. */
function isLastKeeper({ critter, passive }: AbilityUse, staysOn: (other: Critter) => boolean): boolean {
  const keeper = WEATHER_KEEPERS.get(globalScene.arena.getWeatherType());
  const abilities = passive ? critter.getAllPassiveAbilities() : [critter.getAbility()];
  return (
    keeper !== undefined &&
    abilities.some((ability) => ability.id === keeper) &&
    !globalScene.getField(true).some((other) => other !== critter && other.hasAbility(keeper) && staysOn(other))
  );
}

export class PreSwitchOutClearWeatherAbAttr extends PreSwitchOutAbAttr {
  override apply(use: AbilityUse): void {
    if (isLastKeeper(use, (other) => !other.getSwitchOutStatus())) {
      globalScene.arena.trySetWeather(WeatherType.NONE, false);
    }
  }
}
abAttrs.register("PreSwitchOutClearWeatherAbAttr", PreSwitchOutClearWeatherAbAttr);

export class PreLeaveFieldClearWeatherAbAttr extends PreLeaveFieldAbAttr {
  override canApply(use: AbilityUse): boolean {
    return isLastKeeper(use, () => true);
  }

  override apply(): void {
    globalScene.arena.trySetWeather(WeatherType.NONE, false);
  }
}
abAttrs.register("PreLeaveFieldClearWeatherAbAttr", PreLeaveFieldClearWeatherAbAttr);

/** Its gas, which silences abilities, thins out or goes. */
export class PreLeaveFieldRemoveSuppressAbilitiesSourceAbAttr extends PreLeaveFieldAbAttr {
  constructor() {
    super(false);
  }

  override canApply(): boolean {
    return globalScene.arena.hasTag(ArenaTagType.NEUTRALIZING_GAS);
  }

  override apply({ critter }: AbilityUse): void {
    globalScene.arena.getTag("SuppressAbilitiesTag")!.onSourceLeave(globalScene.arena, critter);
  }
}
abAttrs.register("PreLeaveFieldRemoveSuppressAbilitiesSourceAbAttr", PreLeaveFieldRemoveSuppressAbilitiesSourceAbAttr);

declare module "../../ab-attr" {
  interface AbAttrClasses {
    PreSwitchOutResetStatusAbAttr: typeof PreSwitchOutResetStatusAbAttr;
    PreSwitchOutHealAbAttr: typeof PreSwitchOutHealAbAttr;
    PreSwitchOutClearWeatherAbAttr: typeof PreSwitchOutClearWeatherAbAttr;
    PreLeaveFieldClearWeatherAbAttr: typeof PreLeaveFieldClearWeatherAbAttr;
    PreLeaveFieldRemoveSuppressAbilitiesSourceAbAttr: typeof PreLeaveFieldRemoveSuppressAbilitiesSourceAbAttr;
  }
}
