import { ArenaTagSide, type ArenaTagType } from "../../../core/enums/arena-tag-type";
import type { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { Stat } from "../../../core/enums/creature";
import { MoveId } from "../../../core/enums/move-id";
import { type TerrainType, WeatherType } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { CritterMove } from "../../../field/critter-move";
import { allMoves } from "../../../moves/all-moves";
import { abAttrs, type AbilityUse } from "../../ab-attr";
import { queueStatChange } from "../../effects";
import { PostSummonAbAttr } from "../../hooks";
import { MoveUse } from "../../../moves/move-use";

export class PostSummonRemoveArenaTagAbAttr extends PostSummonAbAttr {
  readonly #tagTypes: ArenaTagType[];

  constructor(tagTypes: ArenaTagType[]) {
    super();
    this.#tagTypes = tagTypes;
  }

  override canApply(): boolean {
    return this.#tagTypes.some((tagType) => globalScene.arena.hasTag(tagType));
  }

  override apply(): void {
    for (const tagType of this.#tagTypes) {
      // Each side may have one.
      while (globalScene.arena.hasTag(tagType)) {
        globalScene.arena.removeTag(tagType);
      }
    }
  }
}
abAttrs.register("PostSummonRemoveArenaTagAbAttr", PostSummonRemoveArenaTagAbAttr);

/** Lays an effect on a side of the field, the owner's own unless another is given. */
export class PostSummonAddArenaTagAbAttr extends PostSummonAbAttr {
  readonly #tagType: ArenaTagType;
  readonly #turnCount: number;
  readonly #side?: ArenaTagSide;
  readonly #quiet?: boolean;

  constructor(showAbility: boolean, tagType: ArenaTagType, turnCount: number, side?: ArenaTagSide, quiet?: boolean) {
    super(showAbility);
    this.#tagType = tagType;
    this.#turnCount = turnCount;
    this.#side = side;
    this.#quiet = quiet;
  }

  override apply({ critter }: AbilityUse): void {
    const side = this.#side ?? (critter.isPlayer() ? ArenaTagSide.PLAYER : ArenaTagSide.ENEMY);
    globalScene.arena.addTag(this.#tagType, this.#turnCount, { sourceId: critter.id, side, quiet: this.#quiet });
  }
}
abAttrs.register("PostSummonAddArenaTagAbAttr", PostSummonAddArenaTagAbAttr);

/** The owner makes itself known. */
export class PostSummonMessageAbAttr extends PostSummonAbAttr {
  readonly #getMessage: (critter: Critter) => string;

  constructor(getMessage: (critter: Critter) => string) {
    super();
    this.#getMessage = getMessage;
  }

  override apply({ critter }: AbilityUse): void {
    globalScene.queueMessage(this.#getMessage(critter));
  }
}
abAttrs.register("PostSummonMessageAbAttr", PostSummonMessageAbAttr);

/** Says something that names nobody, by the key of its text. */
export class PostSummonUnnamedMessageAbAttr extends PostSummonAbAttr {
  readonly #key: string;

  constructor(key: string) {
    super();
    this.#key = key;
  }

  override apply(): void {
    globalScene.queueMessage(t(this.#key));
  }
}
abAttrs.register("PostSummonUnnamedMessageAbAttr", PostSummonUnnamedMessageAbAttr);

export class PostSummonAddBattlerTagAbAttr extends PostSummonAbAttr {
  readonly #tagType: BattlerTagType;
  readonly #turnCount: number;

  constructor(tagType: BattlerTagType, turnCount: number, showAbility = true) {
    super(showAbility);
    this.#tagType = tagType;
    this.#turnCount = turnCount;
  }

  override canApply({ critter }: AbilityUse): boolean {
    return critter.canAddTag(this.#tagType);
  }

  override apply({ critter }: AbilityUse): void {
    critter.addTag(this.#tagType, this.#turnCount);
  }
}
abAttrs.register("PostSummonAddBattlerTagAbAttr", PostSummonAddBattlerTagAbAttr);

/** Raises the attack that suits the opponents' weaker defence. */
export class DownloadAbAttr extends PostSummonAbAttr {
  override canApply({ critter }: AbilityUse): boolean {
    return averageStat(critter, Stat.DEF) > 0 && averageStat(critter, Stat.SPDEF) > 0;
  }

  override apply({ critter }: AbilityUse): void {
    const stat = averageStat(critter, Stat.DEF) < averageStat(critter, Stat.SPDEF) ? Stat.ATK : Stat.SPATK;
    queueStatChange(critter, [stat], 1, false);
  }
}
abAttrs.register("DownloadAbAttr", DownloadAbAttr);

function averageStat(critter: Critter, stat: Stat): number {
  const opponents = critter.getOpponents();
  const sum = opponents.reduce((total, opponent) => total + opponent.getEffectiveStat(stat), 0);
  return opponents.length === 0 ? 0 : Math.round(sum / opponents.length);
}

/** Weathers that even an immutable weather gives way to. */
const PRIMAL_WEATHERS = new Set([
  WeatherType.HEAVY_RAIN,
  WeatherType.HARSH_SUN,
  WeatherType.STRONG_WINDS,
  WeatherType.RIJING,
  WeatherType.YUEHUA,
]);

export class PostSummonWeatherChangeAbAttr extends PostSummonAbAttr {
  readonly weatherType: WeatherType;

  constructor(weatherType: WeatherType) {
    super();
    this.weatherType = weatherType;
  }

  override canApply(): boolean {
    const { arena } = globalScene;
    return (
      (PRIMAL_WEATHERS.has(this.weatherType) || !arena.weather?.isImmutable()) && arena.canSetWeather(this.weatherType)
    );
  }

  override apply(): void {
    globalScene.arena.trySetWeather(this.weatherType, true);
  }
}
abAttrs.register("PostSummonWeatherChangeAbAttr", PostSummonWeatherChangeAbAttr);

export class PostSummonTerrainChangeAbAttr extends PostSummonAbAttr {
  readonly #terrainType: TerrainType;

  constructor(terrainType: TerrainType) {
    super();
    this.#terrainType = terrainType;
  }

  override canApply(): boolean {
    return globalScene.arena.canSetTerrain(this.#terrainType);
  }

  override apply(): void {
    globalScene.arena.trySetTerrain(this.#terrainType, true);
  }
}
abAttrs.register("PostSummonTerrainChangeAbAttr", PostSummonTerrainChangeAbAttr);

/** Uses a move at once, against every opponent, at no cost. */
export class PostSummonUseMoveAbAttr extends PostSummonAbAttr {
  readonly #moveId: MoveId;

  constructor(moveId: MoveId, showAbility = true) {
    super(showAbility);
    this.#moveId = moveId;
  }

  override canApply({ critter }: AbilityUse): boolean {
    return this.#moveId !== MoveId.NONE && allMoves[this.#moveId] !== undefined && critter.getOpponents().length > 0;
  }

  override apply({ critter }: AbilityUse): void {
    const targets = critter.getOpponents().map((opponent) => opponent.getBattlerIndex());
    const use = new MoveUse(critter, new CritterMove(this.#moveId), targets, "prompted");
    globalScene.unshiftPhase(phases.create("MovePhase", use));
  }
}
abAttrs.register("PostSummonUseMoveAbAttr", PostSummonUseMoveAbAttr);

declare module "../../ab-attr" {
  interface AbAttrClasses {
    PostSummonRemoveArenaTagAbAttr: typeof PostSummonRemoveArenaTagAbAttr;
    PostSummonAddArenaTagAbAttr: typeof PostSummonAddArenaTagAbAttr;
    PostSummonMessageAbAttr: typeof PostSummonMessageAbAttr;
    PostSummonUnnamedMessageAbAttr: typeof PostSummonUnnamedMessageAbAttr;
    PostSummonAddBattlerTagAbAttr: typeof PostSummonAddBattlerTagAbAttr;
    DownloadAbAttr: typeof DownloadAbAttr;
    PostSummonWeatherChangeAbAttr: typeof PostSummonWeatherChangeAbAttr;
    PostSummonTerrainChangeAbAttr: typeof PostSummonTerrainChangeAbAttr;
    PostSummonUseMoveAbAttr: typeof PostSummonUseMoveAbAttr;
  }
}
