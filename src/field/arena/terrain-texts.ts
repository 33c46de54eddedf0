import { TerrainType } from "../../core/enums/world";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import type { Critter } from "../critter";

const KEYS: Partial<Record<TerrainType, string>> = {
  [TerrainType.MISTY]: "misty",
  [TerrainType.ELECTRIC]: "electric",
  [TerrainType.GRASSY]: "grassy",
  [TerrainType.PSYCHIC]: "psychic",
};

const textOf =
  (moment: string) =>
  (terrain: TerrainType): string | null => {
    const key = KEYS[terrain];
    if (!key) {
      console.warn(`No ${moment.toLowerCase()} text for terrain ${TerrainType[terrain]}`);
      return null;
    }
    return t(`terrain:${key}${moment}Message`);
  };

export const getTerrainStartMessage = textOf("Start");
export const getTerrainClearMessage = textOf("Clear");

export function getTerrainName(terrain: TerrainType): string {
  return KEYS[terrain] ? t(`terrain:${KEYS[terrain]}`) : "";
}

export function getTerrainBlockMessage(critter: Critter, terrain: TerrainType): string {
  const critterNameWithAffix = getCritterNameWithAffix(critter);
  return terrain === TerrainType.MISTY
    ? t("terrain:mistyBlockMessage", { critterNameWithAffix })
    : t("terrain:defaultBlockMessage", { critterNameWithAffix, terrainName: getTerrainName(terrain) });
}

const COLORS: Record<TerrainType, [number, number, number]> = {
  [TerrainType.NONE]: [0, 0, 0],
  [TerrainType.MISTY]: [232, 136, 200],
  [TerrainType.ELECTRIC]: [248, 248, 120],
  [TerrainType.GRASSY]: [120, 200, 80],
  [TerrainType.PSYCHIC]: [160, 64, 160],
};

export function getTerrainColor(terrain: TerrainType): [number, number, number] {
  return COLORS[terrain];
}
