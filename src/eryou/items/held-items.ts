import { BerryType } from "../../core/enums/item";
import type { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { guarded } from "../../core/guarded";
import { countOf } from "../../core/records/stored-values";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import { type ModifierType, ModifierTypeGenerator } from "../../items/modifier-type";
import { getModifierType, getModifierTypeFuncById } from "../../items/modifier-types";
import { done, type EryouActionResult, refused } from "../result";
import { isBarredFromBattle } from "../roster/team-rules";
import type { EryouData } from "../save/eryou-data";
import { eryouFormItemModifierType, findFormItemUsers, formChangeItemLabel, formItemIconFrame } from "./form-items";
import { formChangeItemFromEryouId, parseEryouHeldItemId } from "./ids";
import { clearFormChangeIfTicketLost } from "./tickets";

const MOST_NAMED = 4;

/** Throws when the arguments don't suit the family. */
export function resolveEryouHeldItem(id: string, party: Critter[] = []): ModifierType | null {
  const formItem = formChangeItemFromEryouId(id);
  if (formItem !== null) {
    return eryouFormItemModifierType(formItem);
  }
  const { baseId, pregenArgs } = parseEryouHeldItemId(id);
  const factory = getModifierTypeFuncById(baseId);
  if (!factory) {
    return null;
  }
  const type = getModifierType(factory);
  const args = pregenArgs ?? (baseId === "BERRY" ? [BerryType.SITRUS] : undefined);
  return type instanceof ModifierTypeGenerator ? type.generateType(party, args) : type;
}

export function heldItemLabel(id: string): string {
  const formItem = formChangeItemFromEryouId(id);
  if (formItem !== null) {
    return formChangeItemLabel(formItem);
  }
  const findName = (): string | undefined => resolveEryouHeldItem(id, globalScene.getPlayerParty())?.name;
  return guarded("[ERYOU] 持有物名称读取失败:", findName, undefined) || id;
}

/** A form item says whose form it changes, unless they are many: of those who may fight, if there are any. */
export function heldItemDescription(id: string): string {
  const formItem = formChangeItemFromEryouId(id);
  const all = formItem === null ? [] : findFormItemUsers(formItem);
  const fighters = all.filter((species) => !isBarredFromBattle(species));
  const users = fighters.length > 0 ? fighters : all;
  if (users.length > 0 && users.length <= MOST_NAMED) {
    const names = users.map(({ name }) => name).join(t("eryou/training:held.between"));
    return t("eryou/roster:items.changesForm", { names });
  }
  const describe = (): string | undefined =>
    resolveEryouHeldItem(id, globalScene.getPlayerParty())?.getDescription(true);
  return guarded("[ERYOU] 持有物说明读取失败:", describe, undefined) ?? "";
}

/** Its frame in the items' atlas. */
export function iconFrameOf(id: string): string | undefined {
  const formItem = formChangeItemFromEryouId(id);
  const findIcon = (): string | undefined => resolveEryouHeldItem(id, globalScene.getPlayerParty())?.iconImage;
  return formItem === null ? guarded("[ERYOU] 持有物图标读取失败:", findIcon, undefined) : formItemIconFrame(formItem);
}

export const byItemLabel = (a: { label: string }, b: { label: string }): number =>
  a.label.localeCompare(b.label, "zh-Hans-CN");

/** How many nobody carries. */
export function heldItemAvailable(data: EryouData, id: string): number {
  return countOf(data.heldItems[id]) - Object.values(data.heldItemAssignments).filter((other) => other === id).length;
}

/** In place of what the line carries; without an id, that is only taken off. */
export function assignHeldItem(data: EryouData, rootId: SpeciesId, id: string | null): EryouActionResult {
  const carried = data.heldItemAssignments[rootId];
  const changed = (message: string): EryouActionResult =>
    done(clearFormChangeIfTicketLost(data, rootId) ? t("eryou/roster:items.formLost", { message }) : message);
  if (!id) {
    if (!carried) {
      return refused(t("eryou/roster:items.nothingCarried"));
    }
    delete data.heldItemAssignments[rootId];
    return changed(t("eryou/roster:items.takenOff"));
  }
  const label = heldItemLabel(id);
  if (carried === id) {
    return refused(t("eryou/roster:items.carriedAlready", { label }));
  }
  if (heldItemAvailable(data, id) <= 0) {
    return refused(t("eryou/roster:items.noneLeft", { label }));
  }
  data.heldItemAssignments[rootId] = id;
  return changed(t("eryou/roster:items.carried", { label }));
}
