import type { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { guarded } from "../../core/guarded";
import { getCritterSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import { formItemIconFrame } from "../items/form-items";
import { resolveEryouHeldItem } from "../items/held-items";
import { formChangeItemFromEryouId } from "../items/ids";
import type { EryouData } from "../save/eryou-data";

/** The stage of a line that takes the field. */
export function selectedSpeciesOf(data: EryouData, rootId: SpeciesId): CritterSpecies {
  return getCritterSpecies(data.critter[rootId]?.selectedForm ?? rootId) ?? getCritterSpecies(rootId)!;
}

/** Its frame in the items' atlas. */
export function heldItemIcon(id: string | null | undefined): string | undefined {
  if (!id) {
    return undefined;
  }
  const formItem = formChangeItemFromEryouId(id);
  const findIcon = (): string | undefined => resolveEryouHeldItem(id, globalScene.getPlayerParty())?.iconImage;
  return formItem === null ? guarded("[ERYOU] 持有物图标读取失败:", findIcon, undefined) : formItemIconFrame(formItem);
}

export const ownStones = (): number => globalScene.gameData.ptSoudacheData?.juexingStoneCount ?? 0;
