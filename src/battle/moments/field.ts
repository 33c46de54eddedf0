import { ability } from "../../abilities/apply";
import type { TerrainChanged, TrapCheck, WeatherChanged } from "../../abilities/hooks";
import type { WeatherType } from "../../core/enums/world";
import type { Critter } from "../../field/critter";
import { items } from "../../items/apply";
import { change, type Facts, type Holder, question, told, yesOrNo } from "./kinds";

/** Who comes onto the field and leaves it, and what lies on it. */
export const fieldMoments = {
  /** Why the run's rules keep a caught creature out of the party, in words for the player. */
  refusesJoining: question<Holder, string>(),
  /** They never let it fight for the player, or wouldn't in another `party`. */
  isBarredFromBattle: yesOrNo<Holder & { party?: readonly Critter[] }>(),
  /** The player's squad leaves it behind. */
  isBarredFromField: yesOrNo<Holder>(),
  /** Why the player's squad would lose the `partner` that it takes in. */
  refusesFusion: question<Holder & { partner: Critter }, string>(),
  /** Somebody of the player's is about to come out. */
  allySummoned: told(),
  entered: told<Holder>(
    ability("PostSummonAbAttr"),
    items("BoosterEnergyModifier", "TerrainSeedModifier", "AirBalloonModifier"),
  ),
  /** Whoever commands an ally from within may climb in now. */
  alliesGathered: told<Holder>(ability("CommanderAbAttr")),

  traps: yesOrNo<Facts<TrapCheck>>(ability("CheckTrappedAbAttr")),
  blocksForcedSwitch: yesOrNo<Holder>(ability("ForceSwitchOutImmunityAbAttr")),
  escapeChance: change<Holder, number>(ability("RunSuccessAbAttr")),
  /** Why no snareball takes it. */
  refusesCapture: question<{ target: Critter }, string>(),
  switchingOut: told<Holder>(ability("PreSwitchOutAbAttr")),
  /** For any reason. */
  leavingField: told<Holder>(ability("PreLeaveFieldAbAttr")),
  fieldLeft: told<Holder>(),

  /** In place of the weather that is. */
  seenWeather: change<Holder, WeatherType>(ability("MoveWeatherOverrideAbAttr")),
  weatherTurns: change<Holder & { weather: WeatherType }, number>(items("FieldEffectModifier", "WeatherRockModifier")),
  weatherChanged: told<Facts<WeatherChanged>>(ability("PostWeatherChangeAbAttr")),
  terrainTurns: change<Holder, number>(items("FieldEffectModifier", "TerrainExtenderModifier")),
  terrainChanged: told<Facts<TerrainChanged>>(ability("PostTerrainChangeAbAttr")),
  /** After `terrainChanged`, for those who take on its type. */
  terrainSettled: told<Facts<TerrainChanged>>(ability("TerrainEventTypeChangeAbAttr")),
  biomeLeft: told(items("MoneyInterestModifier")),
  /** With the creature on the field. */
  biomeChanged: told<Holder>(ability("PostBiomeChangeAbAttr")),
};
