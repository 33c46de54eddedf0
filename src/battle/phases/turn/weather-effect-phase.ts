import { CommonAnim } from "../../../core/enums/battle-anim";
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { Stat } from "../../../core/enums/creature";
import { SpeciesId } from "../../../core/enums/species-id";
import { WeatherType } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import { toDamageValue } from "../../../core/numbers";
import { phases } from "../../../core/phase";
import type { BattleStat } from "../../../core/rules/stats";
import { getWeatherDamageMessage, getWeatherLapseMessage } from "../../../field/arena/weather-texts";
import type { Critter } from "../../../field/critter";
import type { Weather } from "../../../field/weather";
import { ask, decide, tell } from "../../moments";
import { CommonAnimPhase } from "../animations/common-anim-phase";
import { READING_MS } from "../wave/message-phase";

/** Weathers that wear down everybody but their own creature. */
const OPPRESSIVE: Partial<Record<WeatherType, { species: SpeciesId; stats: BattleStat[] }>> = {
  [WeatherType.RIJING]: { species: SpeciesId.HALVORN, stats: [Stat.DEF, Stat.SPDEF] },
  [WeatherType.YUEHUA]: { species: SpeciesId.NOLLABY, stats: [Stat.SPD, Stat.ACC] },
};

const LOWEST_STAGE = -6;

/** The weather goes on: it may hurt, it is spoken of, and it is shown. */
export class WeatherEffectPhase extends CommonAnimPhase {
  constructor() {
    super({ anim: null, playOnEmptyField: true });
  }

  override start(): void {
    const { weather } = globalScene.arena;
    if (!weather || weather.weatherType === WeatherType.NONE) {
      this.end();
      return;
    }
    const type = weather.weatherType;
    const anim = type <= WeatherType.STRONG_WINDS ? CommonAnim.SUNNY + (type - WeatherType.SUNNY) : null;
    this.setAnimation(anim);
    if (weather.isDamaging()) {
      hurtAll(weather);
    }
    const text = getWeatherLapseMessage(type) ?? "";
    const isShown = anim !== null && globalScene.moveAnimations;
    globalScene.ui.showText(text, {
      // The animation gives the time to read it.
      callbackDelay: text && !isShown ? READING_MS : 0,
      callback: () => {
        for (const critter of getPresent()) {
          tell("weatherPassed", { critter, weather });
        }
        oppress(type);
        if (anim === null) {
          this.end();
        } else {
          super.start();
        }
      },
    });
  }
}
phases.register("WeatherEffectPhase", WeatherEffectPhase);

/** Whoever was caught in a fighter's place has yet to come out. */
const getPresent = (): Critter[] => globalScene.getField(true).filter((critter) => critter.isOnField());

function hurtAll(weather: Weather): void {
  const present = getPresent();
  if (present.some((critter) => decide("suppressesWeather", { critter, weather }))) {
    return;
  }
  for (const critter of present) {
    if (isSpared(critter, weather)) {
      continue;
    }
    const damage = ask("shareTaken", { critter }, toDamageValue(critter.getMaxHp() / 16));
    globalScene.queueMessage(getWeatherDamageMessage(weather.weatherType, critter) ?? "");
    critter.damageAndUpdate(damage, { isCertain: true });
  }
}

function isSpared(critter: Critter, weather: Weather): boolean {
  if (
    critter.getTypes({ includeLucaraType: true, forDefend: true }).some((type) => weather.isTypeDamageImmune(type)) ||
    critter.getTag(BattlerTagType.UNDERGROUND) ||
    critter.getTag(BattlerTagType.UNDERWATER) ||
    critter.hasActiveSafetyGoggles()
  ) {
    return true;
  }
  return ask("blocksWeatherDamage", { critter, weather }) || ask("blocksIndirectDamage", { critter });
}

function oppress(type: WeatherType): void {
  const rule = OPPRESSIVE[type];
  const present = getPresent();
  if (!rule || !present.some((critter) => critter.species.speciesId === rule.species)) {
    return;
  }
  for (const critter of present.filter(({ species }) => species.speciesId !== rule.species)) {
    // In a long battle nobody would hear of anything else.
    const showMessage = rule.stats.some((stat) => critter.getStatStage(stat) > LOWEST_STAGE);
    globalScene.unshiftPhase(
      phases.create("StatStageChangePhase", critter.getBattlerIndex(), true, rule.stats, -1, { showMessage }),
    );
  }
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    WeatherEffectPhase: typeof WeatherEffectPhase;
  }
}
