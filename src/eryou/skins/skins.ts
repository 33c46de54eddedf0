import { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { asList, isText } from "../../core/records/stored-values";
import { t } from "../../core/text/i18n";
import type { EryouData } from "../save/eryou-data";

/** Other pictures for one species, in Eryou runs. Nothing but its look changes. */
export interface EryouSkinDef {
  id: string;
  readonly name: string;
  /** One stage, not its line. */
  speciesId: SpeciesId;
  /** Below the folder of creatures' pictures, like `iconPath`. */
  atlasRoot: string;
  accent: number;
  readonly desc: string;
  iconPath: string;
  /** Everybody owns a default one. */
  source: "default" | "limited";
  unlockCost: number;
}

export const eryouSkinDefs: readonly EryouSkinDef[] = [
  skin("summer-amorel", { speciesId: SpeciesId.AMOREL, accent: 0x3ec6c9, source: "limited", unlockCost: 5 }),
];

function skin(id: string, traits: Pick<EryouSkinDef, "speciesId" | "accent" | "source" | "unlockCost">): EryouSkinDef {
  return {
    id,
    ...traits,
    atlasRoot: `skin/${id}`,
    iconPath: `skin/${id}/icon.png`,
    get name() {
      return t(`eryou/runs:skins.${id}.name`);
    },
    get desc() {
      return t(`eryou/runs:skins.${id}.desc`);
    },
  };
}

export const eryouSkinsFor = (speciesId: SpeciesId): EryouSkinDef[] =>
  eryouSkinDefs.filter((def) => def.speciesId === speciesId);

export const eryouSkinDef = (id: string | null | undefined): EryouSkinDef | undefined =>
  eryouSkinDefs.find((def) => def.id === id);

export function ownedEryouSkinIds(data: EryouData | undefined): string[] {
  const defaults = eryouSkinDefs.filter(({ source }) => source === "default").map(({ id }) => id);
  return [...new Set([...asList(data?.ownedSkins, isText), ...defaults])];
}

export const isEryouSkinOwned = (data: EryouData | undefined, id: string): boolean =>
  ownedEryouSkinIds(data).includes(id);

/** What the save names counts only for as long as it could be put on. */
export function eryouEquippedSkinId(data: EryouData, speciesId: SpeciesId): string | null {
  const id = data.equippedSkins[speciesId];
  return id && canWear(data, speciesId, id) ? id : null;
}

/** Without an id it takes the skin off. It saves; false when the species can't wear this one. */
export function equipEryouSkin(speciesId: SpeciesId, id?: string | null): boolean {
  const { gameData } = globalScene;
  const data = gameData.getEryouData();
  if (!id) {
    delete data.equippedSkins[speciesId];
  } else if (canWear(data, speciesId, id)) {
    data.equippedSkins[speciesId] = id;
  } else {
    return false;
  }
  void gameData.saveSystem();
  return true;
}

/** Wherever it is asked. */
export function equippedEryouSkin(speciesId: SpeciesId): EryouSkinDef | null {
  const data = globalScene.gameData?.getEryouData();
  return (data && eryouSkinDef(eryouEquippedSkinId(data, speciesId))) ?? null;
}

function canWear(data: EryouData, speciesId: SpeciesId, id: string): boolean {
  return eryouSkinDef(id)?.speciesId === speciesId && isEryouSkinOwned(data, id);
}
