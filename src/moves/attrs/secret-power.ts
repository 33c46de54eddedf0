import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { Stat, StatusEffect } from "../../core/enums/creature";
import { BiomeId, TerrainType } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import type { BattleStat } from "../../core/rules/stats";
import { act } from "../apply";
import { CheckedEffectAttr, type Effect, moveAttrs, type MoveEffectAttr } from "../move-attr";

type Maker = () => MoveEffectAttr;

const status = (effect: StatusEffect) => () => moveAttrs.create("StatusEffectAttr", effect);
const lower = (stat: BattleStat) => () => moveAttrs.create("StatStageChangeAttr", [stat], -1);
const flinch: Maker = () => moveAttrs.create("AddBattlerTagAttr", BattlerTagType.FLINCHED);

const BY_TERRAIN: Partial<Record<TerrainType, Maker>> = {
  [TerrainType.ELECTRIC]: status(StatusEffect.PARALYSIS),
  [TerrainType.MISTY]: lower(Stat.SPATK),
  [TerrainType.GRASSY]: status(StatusEffect.SLEEP),
  [TerrainType.PSYCHIC]: lower(Stat.SPD),
};

/** Biomes that the table leaves out paralyse. */
const BY_BIOME: Partial<Record<BiomeId, Maker>> = {
  [BiomeId.PLAINS]: status(StatusEffect.SLEEP),
  [BiomeId.GRASS]: status(StatusEffect.SLEEP),
  [BiomeId.TALL_GRASS]: status(StatusEffect.SLEEP),
  [BiomeId.FOREST]: status(StatusEffect.SLEEP),
  [BiomeId.JUNGLE]: status(StatusEffect.SLEEP),
  [BiomeId.MEADOW]: status(StatusEffect.SLEEP),
  [BiomeId.SWAMP]: lower(Stat.SPD),
  [BiomeId.MOUNTAIN]: lower(Stat.SPD),
  [BiomeId.TEMPLE]: lower(Stat.SPD),
  [BiomeId.RUINS]: lower(Stat.SPD),
  [BiomeId.ICE_CAVE]: status(StatusEffect.FREEZE),
  [BiomeId.SNOWY_FOREST]: status(StatusEffect.FREEZE),
  [BiomeId.VOLCANO]: status(StatusEffect.BURN),
  [BiomeId.FAIRY_CAVE]: lower(Stat.SPATK),
  [BiomeId.DESERT]: lower(Stat.ACC),
  [BiomeId.CONSTRUCTION_SITE]: lower(Stat.ACC),
  [BiomeId.BEACH]: lower(Stat.ACC),
  [BiomeId.ISLAND]: lower(Stat.ACC),
  [BiomeId.BADLANDS]: lower(Stat.ACC),
  [BiomeId.SEA]: lower(Stat.ATK),
  [BiomeId.LAKE]: lower(Stat.ATK),
  [BiomeId.SEABED]: lower(Stat.ATK),
  [BiomeId.CAVE]: flinch,
  [BiomeId.WASTELAND]: flinch,
  [BiomeId.GRAVEYARD]: flinch,
  [BiomeId.ABYSS]: flinch,
  [BiomeId.SPACE]: flinch,
  [BiomeId.END]: lower(Stat.DEF),
};

/** Does what the terrain, or else the biome, is good for. */
export class SecretPowerAttr extends CheckedEffectAttr {
  override apply(effect: Effect): void {
    const { arena } = globalScene;
    const terrain = arena.getTerrainType();
    act(
      terrain === TerrainType.NONE ? this.determineBiomeEffect(arena.biomeType) : this.determineTerrainEffect(terrain),
      effect,
    );
  }

  determineTerrainEffect(terrain: TerrainType): MoveEffectAttr {
    return (BY_TERRAIN[terrain] ?? status(StatusEffect.PARALYSIS))();
  }

  determineBiomeEffect(biome: BiomeId): MoveEffectAttr {
    return (BY_BIOME[biome] ?? status(StatusEffect.PARALYSIS))();
  }
}

moveAttrs.register("SecretPowerAttr", SecretPowerAttr);

declare module "../move-attr" {
  interface MoveAttrClasses {
    SecretPowerAttr: typeof SecretPowerAttr;
  }
}
