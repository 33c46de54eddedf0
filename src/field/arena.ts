import type { Rgb } from "../core/colors";
import { ArenaTagSide, type ArenaTagType } from "../core/enums/arena-tag-type";
import type { BattlerIndex } from "../core/enums/battle";
import type { CritterType } from "../core/enums/creature";
import type { TrainerType } from "../core/enums/trainer-type";
import { type BiomeId, TerrainType, type TimeOfDay, WeatherType } from "../core/enums/world";
import { globalScene } from "../core/global-scene";
import { biomeTrainerPools, type CritterPools, type TrainerPools } from "../data/biomes/pools";
import type { CritterSpecies } from "../data/species/critter-species";
import { untilPlayerThinks } from "../loading/thinking-time";
import type { Move } from "../moves/move";
import type { ArenaTag, ArenaTagFor, ArenaTagName } from "../moves/tags/arena-tag";
import type { ArenaTagOrigin } from "../moves/tags/arena-tag-factory";
import * as display from "./arena/display";
import * as effects from "./arena/effects";
import * as fieldTags from "./arena/field-tags";
import * as pools from "./arena/pools";
import { PositionalTagManager } from "./arena/positional-tags";
import * as terrainRules from "./arena/terrain";
import * as time from "./arena/time-of-day";
import * as weatherRules from "./arena/weather";
import type { Critter } from "./critter";
import type { Terrain } from "./terrain";
import type { Weather } from "./weather";

/** The biome the run is in: its pools and music, the time of day, and whatever lies on the field. */
export class Arena {
  readonly biomeType: BiomeId;
  readonly bgm: string;
  /** Announces changes of weather, terrain and field tags. */
  readonly eventTarget = new EventTarget();
  tags: ArenaTag[] = [];
  weather: Weather | null = null;
  terrain: Terrain | null = null;
  readonly trainerPool: TrainerPools;
  /** The entries that the time of day allows. */
  critterPool: CritterPools = {};
  lastTimeOfDay: TimeOfDay | null = null;
  playerLucarasUsed = 0;
  playerFaints: number;
  readonly positionalTagManager = new PositionalTagManager();

  constructor(biome: BiomeId, bgm: string, playerFaints = 0) {
    this.biomeType = biome;
    this.bgm = bgm;
    this.playerFaints = playerFaints;
    this.trainerPool = biomeTrainerPools[biome];
    this.updatePoolsForTimeOfDay();
  }

  init(): void { display.init(this); }

  // Time of day and pools
  getTimeOfDay(): TimeOfDay { return time.getTimeOfDay(this); }
  updatePoolsForTimeOfDay(): void { pools.updatePoolsForTimeOfDay(this); }
  randomSpecies(waveIndex: number, level: number, roll?: pools.PoolRoll): CritterSpecies { return pools.randomSpecies(this, waveIndex, level, roll); }
  getSpeciesFormIndex(species: CritterSpecies): number { return pools.getSpeciesFormIndex(this, species); }
  randomTrainerType(waveIndex: number, forceBoss = false): TrainerType { return pools.randomTrainerType(this, waveIndex, forceBoss); }
  /** The wave is a trainer's one time in so many; 0 for never. */
  getTrainerChance(): number { return pools.getTrainerChance(this); }

  // Music
  /** During the next turn: a run's first waves have a theme of their own. */
  preloadBgm(): void { void untilPlayerThinks(globalScene).then(() => globalScene.loadBgm(this.bgm)); }
  getBgmLoopPoint(): number { return display.getBgmLoopPoint(this); }

  // Field tags
  addTag(tagType: ArenaTagType, turnCount: number, origin?: ArenaTagOrigin & { quiet?: boolean }): boolean { return fieldTags.addTag(this, tagType, turnCount, origin); }
  getTag<K extends ArenaTagType | ArenaTagName>(key: K): ArenaTagFor<K> | undefined { return this.getTagOnSide(key, ArenaTagSide.BOTH); }
  hasTag(key: ArenaTagType | ArenaTagName): boolean { return this.getTag(key) !== undefined; }
  /** A tag that lies on both sides is found on either. */
  getTagOnSide<K extends ArenaTagType | ArenaTagName>(key: K, side: ArenaTagSide): ArenaTagFor<K> | undefined { return fieldTags.getTagOnSide(this, key, side); }
  findTags(predicate: (tag: ArenaTag) => boolean): ArenaTag[] { return this.findTagsOnSide(predicate, ArenaTagSide.BOTH); }
  findTagsOnSide(predicate: (tag: ArenaTag) => boolean, side: ArenaTagSide): ArenaTag[] { return fieldTags.findTagsOnSide(this, predicate, side); }
  /** Asked for one side, a tag that lies on both stays out. */
  getTags<K extends ArenaTagType | ArenaTagName>(key: K, side?: ArenaTagSide): ArenaTagFor<K>[] { return fieldTags.getTags(this, key, side); }
  lapseTags(): void { fieldTags.lapseTags(this); }
  removeTag(tagType: ArenaTagType): boolean { return fieldTags.removeTag(this, tagType); }
  removeTagOnSide(key: ArenaTagType | ArenaTagName, side: ArenaTagSide, quiet = false): boolean { return fieldTags.removeTagOnSide(this, key, side, quiet); }
  removeAllTags(): void { fieldTags.removeAllTags(this); }

  // Resets
  resetArenaEffects(): void { effects.resetArenaEffects(this); }
  resetPlayerFaintCount(): void { this.playerFaints = 0; }
  resetUltraRareTrainerStatus(): void { effects.resetUltraRareTrainerStatus(); }

  // Weather and terrain
  getWeatherType(): WeatherType { return this.weather?.weatherType ?? WeatherType.NONE; }
  getTerrainType(): TerrainType { return this.terrain?.terrainType ?? TerrainType.NONE; }
  canSetWeather(weather: WeatherType): boolean { return this.getWeatherType() !== weather; }
  canSetTerrain(terrain: TerrainType): boolean { return terrainRules.canSetTerrain(this, terrain); }
  trySetWeather(weather: WeatherType, fromCreature: boolean): boolean { return weatherRules.trySetWeather(this, weather, fromCreature); }
  trySetWeatherOverride(weather: WeatherType): boolean { return weatherRules.trySetWeatherOverride(this, weather); }
  trySetTerrain(terrain: TerrainType, fromCreature: boolean, how?: { skipAnimation?: boolean }): boolean { return terrainRules.trySetTerrain(this, terrain, fromCreature, how); }
  getAttackTypeMultiplier(attackType: CritterType, userGrounded: boolean): number { return effects.getAttackTypeMultiplier(this, attackType, userGrounded); }
  isMoveWeatherCancelled(user: Critter, move: Move): boolean { return weatherRules.isMoveWeatherCancelled(this, user, move); }
  isMoveTerrainCancelled(user: Critter, targets: BattlerIndex[], move: Move): boolean { return terrainRules.isMoveTerrainCancelled(this, user, targets, move); }
  triggerWeatherBasedFormChanges(): void { weatherRules.triggerWeatherBasedFormChanges(); }
  triggerWeatherBasedFormChangesToNormal(): void { weatherRules.triggerWeatherBasedFormChangesToNormal(); }

  // Colours
  getBgTerrainColorRatioForBiome(): number { return display.getBgTerrainColorRatioForBiome(this); }
  isOutside(): boolean { return display.isOutside(this); }
  getDayTint(): Rgb { return display.getDayTint(this); }
  getDuskTint(): Rgb { return display.getDuskTint(this); }
  getNightTint(): Rgb { return display.getNightTint(this); }
  overrideTint(): Rgb { return display.overrideTint(); }
}
