/*
 * Links abilities with the terrain held in globalScene.arena. Some attributes react to it by
 * giving the owner a tag or another type, others set or clear it. None keeps a copy of the current
 * terrain: where it matters, it is read from the arena at each call, so a check, its effect and
 * its message agree only while the terrain stays the same between them.
 */
import type { BattlerTagType } from "../../core/enums/battler-tag-type";
import { CritterType } from "../../core/enums/creature";
import { TerrainType } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import { getTypeName } from "../../core/rules/type-chart";
import type { Critter } from "../../field/critter";
import { setTypes } from "../../field/critter/types";
import { AbAttr, abAttrs, type AbilityUse } from "../ab-attr";
import { PostBiomeChangeAbAttr, PostSummonAbAttr, PostTerrainChangeAbAttr, type TerrainChanged } from "../hooks";

/** Some terrains give the owner a tag when they come up. */
export class PostTerrainChangeAddBattlerTagAttr extends PostTerrainChangeAbAttr {
  readonly #tagType: BattlerTagType;
  readonly #turnCount: number;
  readonly #terrainTypes: TerrainType[];

  constructor(tagType: BattlerTagType, turnCount: number, ...terrainTypes: TerrainType[]) {
    super();
    this.#tagType = tagType;
    this.#turnCount = turnCount;
    this.#terrainTypes = terrainTypes;
  }

  /**
   * An empty terrain list never matches, so at least one terrain must be given for this to act.
   * The tag is also checked beforehand, so apply can add it without asking again.
   */
  override canApply({ critter, terrainType }: TerrainChanged): boolean {
    return this.#terrainTypes.includes(terrainType) && critter.canAddTag(this.#tagType);
  }

  override apply({ critter }: TerrainChanged): void {
    critter.addTag(this.#tagType, this.#turnCount);
  }
}
abAttrs.register("PostTerrainChangeAddBattlerTagAttr", PostTerrainChangeAddBattlerTagAttr);

/** Brings its terrain back in a new biome. Whoever is only sent out there does so on entering. */
export class PostBiomeChangeTerrainChangeAbAttr extends PostBiomeChangeAbAttr {
  readonly #terrainType: TerrainType;

  constructor(terrainType: TerrainType) {
    super();
    this.#terrainType = terrainType;
  }

  override canApply({ critter }: AbilityUse): boolean {
    // The arena is asked first whether the terrain can be set, so the ability doesn't trigger for
    // a change that would be refused.
    return critter.isOnField() && globalScene.arena.canSetTerrain(this.#terrainType);
  }

  override apply(): void {
    globalScene.arena.trySetTerrain(this.#terrainType, true);
  }
}
abAttrs.register("PostBiomeChangeTerrainChangeAbAttr", PostBiomeChangeTerrainChangeAbAttr);

/**
 * Partial on purpose of lookup: a terrain without an entry, such as NONE, yields undefined, and
 * getTerrainTypes then falls back to the owner's own types.
 */
const TERRAIN_TYPES: Partial<Record<TerrainType, CritterType>> = {
  [TerrainType.ELECTRIC]: CritterType.ELECTRIC,
  [TerrainType.MISTY]: CritterType.FAIRY,
  [TerrainType.GRASSY]: CritterType.GRASS,
  [TerrainType.PSYCHIC]: CritterType.PSYCHIC,
};

/** The owner takes on the type of the terrain. */
export class TerrainEventTypeChangeAbAttr extends PostSummonAbAttr {
  /** Without a terrain there is something to do only when one has just ended. */
  override canApply({ critter, terrainType }: AbilityUse & Partial<TerrainChanged>): boolean {
    // A terrain change passes terrainType and an entry into battle doesn't. Comparing with
    // undefined lets NONE count as a change too, which is what gives the owner its own types back
    // when a terrain ends.
    const hasChanged = terrainType !== undefined;
    return !critter.isLucaralized && (hasChanged || globalScene.arena.getTerrainType() !== TerrainType.NONE);
  }

  override apply({ critter }: AbilityUse): void {
    // An empty list would leave the owner without a type, so nothing is touched in that case.
    const types = getTerrainTypes(critter);
    if (types.length === 0) {
      return;
    }
    const { addedType } = critter.summonData!;
    // An added type that the new types already contain is dropped, so it isn't counted twice. With
    // GRASS added, grassy terrain gives [GRASS] and clears the addition; with GHOST added, the
    // addition stays.
    if (addedType !== null && types.includes(addedType)) {
      critter.summonData!.addedType = null;
    }
    setTypes(critter, types);
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    // The first type is enough for the message, because a terrain listed in TERRAIN_TYPES gives
    // exactly one.
    return globalScene.arena.getTerrainType() === TerrainType.NONE
      ? this.text("critterTypeChangeRevert", critter)
      : this.text("critterTypeChange", critter, { moveType: getTypeName(getTerrainTypes(critter)[0]!) });
  }
}
abAttrs.register("TerrainEventTypeChangeAbAttr", TerrainEventTypeChangeAbAttr);

/** Without a terrain, the owner's own types. */
function getTerrainTypes(critter: Critter): CritterType[] {
  // ignoreOverride matters for the way back: without it, the type set by an earlier terrain could
  // be read as the owner's own and would never be undone.
  const type = TERRAIN_TYPES[globalScene.arena.getTerrainType()];
  return type === undefined ? critter.getTypes({ ignoreOverride: true }) : [type];
}

/** The terrain ends with the owner's lucaralization. */
export class ClearTerrainAbAttr extends AbAttr {
  /**
   * Neither method below consults this list: apply clears whatever terrain is up, so comparing the
   * two is left to code that reads this field.
   */
  readonly terrainTypes: TerrainType[];

  constructor(terrainTypes: TerrainType[]) {
    super();
    this.terrainTypes = terrainTypes;
  }

  override canApply(): boolean {
    return globalScene.arena.canSetTerrain(TerrainType.NONE);
  }

  override apply(): void {
    globalScene.arena.trySetTerrain(TerrainType.NONE, true, { skipAnimation: true });
  }
}
abAttrs.register("ClearTerrainAbAttr", ClearTerrainAbAttr);

declare module "../ab-attr" {
  interface AbAttrClasses {
    PostTerrainChangeAddBattlerTagAttr: typeof PostTerrainChangeAddBattlerTagAttr;
    PostBiomeChangeTerrainChangeAbAttr: typeof PostBiomeChangeTerrainChangeAbAttr;
    TerrainEventTypeChangeAbAttr: typeof TerrainEventTypeChangeAbAttr;
    ClearTerrainAbAttr: typeof ClearTerrainAbAttr;
  }
}
