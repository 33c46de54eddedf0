/*
 * Ability attributes around the weather held in globalScene.arena. Some answer a question about it
 * by writing into the value of the use they are given: whether damage or effects are blocked, or
 * which weather moves see. Others react when it changes or with each turn it lasts, by giving a
 * tag, healing or hurting. The last two set or clear the weather itself, after a check that the
 * arena calls for it.
 */
import type { BattlerTagType } from "../../core/enums/battler-tag-type";
import { WeatherType } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import { toDamageValue } from "../../core/numbers";
import { queueGift } from "../../moves/effects";
import { AbAttr, abAttrs, type Question } from "../ab-attr";
import { hurt, isBlockingIndirectDamage } from "../effects";
import {
  PostBiomeChangeAbAttr,
  PostWeatherChangeAbAttr,
  PostWeatherLapseAbAttr,
  PreWeatherDamageAbAttr,
  PreWeatherEffectAbAttr,
  type WeatherChanged,
  type WeatherPassed,
  type WeatherThreat,
} from "../hooks";

/** Some weathers, or all, don't hurt the owner. */
export class BlockWeatherDamageAttr extends PreWeatherDamageAbAttr {
  /**
   * An empty list means every weather, so leaving out the arguments gives full protection, not
   * none.
   */
  readonly #weatherTypes: WeatherType[];

  constructor(...weatherTypes: WeatherType[]) {
    super(false);
    this.#weatherTypes = weatherTypes;
  }

  override canApply({ weather }: WeatherThreat): boolean {
    return this.#weatherTypes.length === 0 || this.#weatherTypes.includes(weather.weatherType);
  }

  override answer(use: WeatherThreat): void {
    // True means that the damage is blocked. The value is only ever switched on here, so an
    // earlier yes from another attribute is kept.
    use.value = true;
  }
}
abAttrs.register("BlockWeatherDamageAttr", BlockWeatherDamageAttr);

/** The weather has no effect while the owner is on the field. */
export class SuppressWeatherEffectAbAttr extends PreWeatherEffectAbAttr {
  readonly affectsImmutable: boolean;

  constructor(affectsImmutable: boolean) {
    super();
    this.affectsImmutable = affectsImmutable;
  }

  override canApply({ weather }: WeatherThreat): boolean {
    return this.affectsImmutable || weather.isImmutable();
  }

  override answer(use: WeatherThreat): void {
    use.value = true;
  }
}
abAttrs.register("SuppressWeatherEffectAbAttr", SuppressWeatherEffectAbAttr);

/** The owner's moves see a weather of their own. */
export class MoveWeatherOverrideAbAttr extends AbAttr {
  readonly #weatherType: WeatherType;

  constructor(weatherType: WeatherType) {
    super(false);
    this.#weatherType = weatherType;
  }

  override answer(use: Question<number>): void {
    // Replaces whatever weather was there without looking at it. The question carries a plain
    // number, which a WeatherType is.
    use.value = this.#weatherType;
  }
}
abAttrs.register("MoveWeatherOverrideAbAttr", MoveWeatherOverrideAbAttr);

/** Some weathers give the owner a tag when they come up. */
export class PostWeatherChangeAddBattlerTagAttr extends PostWeatherChangeAbAttr {
  readonly #tagType: BattlerTagType;
  readonly #turnCount: number;
  readonly #weatherTypes: WeatherType[];

  constructor(tagType: BattlerTagType, turnCount: number, ...weatherTypes: WeatherType[]) {
    super();
    this.#tagType = tagType;
    this.#turnCount = turnCount;
    this.#weatherTypes = weatherTypes;
  }

  override canApply({ critter, weatherType }: WeatherChanged): boolean {
    // Unlike in BlockWeatherDamageAttr, an empty list matches nothing here. Asking canAddTag first
    // keeps the ability from triggering when the tag would be refused.
    return this.#weatherTypes.includes(weatherType) && critter.canAddTag(this.#tagType);
  }

  override apply({ critter }: WeatherChanged): void {
    critter.addTag(this.#tagType, this.#turnCount);
  }
}
abAttrs.register("PostWeatherChangeAddBattlerTagAttr", PostWeatherChangeAddBattlerTagAttr);

/** Heals with each turn of some weathers: by a sixteenth times the factor. */
export class PostWeatherLapseHealAbAttr extends PostWeatherLapseAbAttr {
  /**
   * Scales the sixteenth: 1 heals 1/16 of the maximum HP, 2 heals 1/8.
   */
  readonly #healFactor: number;

  constructor(healFactor: number, ...weatherTypes: WeatherType[]) {
    // The weathers are handed to the base class and not kept here, so the canApply below looks at
    // HP alone.
    super(...weatherTypes);
    this.#healFactor = healFactor;
  }

  override canApply({ critter }: WeatherPassed): boolean {
    return !critter.isFullHp();
  }

  override apply({ critter }: WeatherPassed): void {
    // Dividing by 16 / factor is the same as multiplying by factor / 16. With 160 HP and a factor
    // of 2, 16 / 2 = 8 and 160 / 8 = 20.
    const amount = toDamageValue(critter.getMaxHp() / (16 / this.#healFactor));
    queueGift(critter, amount, this.text("postWeatherLapseHeal", critter));
  }
}
abAttrs.register("PostWeatherLapseHealAbAttr", PostWeatherLapseHealAbAttr);

/** Suffers with each turn of some weathers: a sixteenth times the factor. */
export class PostWeatherLapseDamageAbAttr extends PostWeatherLapseAbAttr {
  readonly #damageFactor: number;

  constructor(damageFactor: number, ...weatherTypes: WeatherType[]) {
    super(...weatherTypes);
    this.#damageFactor = damageFactor;
  }

  override canApply({ critter }: WeatherPassed): boolean {
    // Creatures that are immune to indirect damage are stopped here, before the message, so none
    // is shown for harm that doesn't happen.
    return !isBlockingIndirectDamage(critter);
  }

  override apply({ critter }: WeatherPassed): void {
    // The message is queued before the damage, so that the reason is lined up ahead of its result.
    globalScene.queueMessage(this.text("postWeatherLapseDamage", critter));
    // The share is computed as for healing: 160 HP and a factor of 1 give 160 / 16 = 10. Here the
    // quotient goes to hurt as it is, without toDamageValue.
    hurt(critter, critter.getMaxHp() / (16 / this.#damageFactor));
  }
}
abAttrs.register("PostWeatherLapseDamageAbAttr", PostWeatherLapseDamageAbAttr);

/** Brings its weather back in a new biome, if an immutable one is up there. */
export class PostBiomeChangeWeatherChangeAbAttr extends PostBiomeChangeAbAttr {
  readonly #weatherType: WeatherType;

  constructor(weatherType: WeatherType) {
    super();
    this.#weatherType = weatherType;
  }

  /**
   * Lets other code learn which weather this attribute brings, since the field itself is private.
   */
  getWeatherType(): WeatherType {
    return this.#weatherType;
  }

  override canApply(): boolean {
    const { weather } = globalScene.arena;
    // Without any weather the optional call gives undefined, which the double negation turns into
    // false, so the type is read only when a weather exists. If the right weather is already up,
    // there is nothing to do.
    return !!weather?.isImmutable() && weather.weatherType !== this.#weatherType;
  }

  override apply(): void {
    globalScene.arena.trySetWeather(this.#weatherType, true);
  }
}
abAttrs.register("PostBiomeChangeWeatherChangeAbAttr", PostBiomeChangeWeatherChangeAbAttr);

/** The weather ends with the owner's lucaralization. */
export class ClearWeatherAbAttr extends AbAttr {
  /**
   * As with the terrain counterpart, the methods below don't compare this list with the current
   * weather: apply clears whichever one is up.
   */
  readonly weatherTypes: WeatherType[];

  constructor(weatherTypes: WeatherType[]) {
    super();
    this.weatherTypes = weatherTypes;
  }

  override canApply(): boolean {
    // Clearing is treated as setting NONE, so the arena's own rules decide whether the present
    // weather may be removed.
    return globalScene.arena.canSetWeather(WeatherType.NONE);
  }

  override apply(): void {
    globalScene.arena.trySetWeather(WeatherType.NONE, true);
  }
}
abAttrs.register("ClearWeatherAbAttr", ClearWeatherAbAttr);

declare module "../ab-attr" {
  interface AbAttrClasses {
    BlockWeatherDamageAttr: typeof BlockWeatherDamageAttr;
    SuppressWeatherEffectAbAttr: typeof SuppressWeatherEffectAbAttr;
    MoveWeatherOverrideAbAttr: typeof MoveWeatherOverrideAbAttr;
    PostWeatherChangeAddBattlerTagAttr: typeof PostWeatherChangeAddBattlerTagAttr;
    PostWeatherLapseHealAbAttr: typeof PostWeatherLapseHealAbAttr;
    PostWeatherLapseDamageAbAttr: typeof PostWeatherLapseDamageAbAttr;
    PostBiomeChangeWeatherChangeAbAttr: typeof PostBiomeChangeWeatherChangeAbAttr;
    ClearWeatherAbAttr: typeof ClearWeatherAbAttr;
  }
}
