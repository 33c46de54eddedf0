import type { RevelationSlot } from "../../core/enums/eryou";
import type { SpeciesId } from "../../core/enums/species-id";
import { t } from "../../core/text/i18n";
import { done, type EryouActionResult, refused } from "../result";
import type { EryouData } from "../save/eryou-data";
import { REVELATION_SLOTS, type RevelationCard } from "./card";
import { revelationCardLabel, revelationSlotName } from "./names";
import { findRevelationCard } from "./warehouse";

// A line wears one card in each slot, and a card is worn by one line. Worn cards stay in the warehouse.

/** In the warehouse's order. */
export function equippedRevelationCards(data: EryouData, rootId: SpeciesId): RevelationCard[] {
  const uids = uidsWornBy(data, rootId);
  return uids.length > 0 ? data.revelationCards.filter(({ uid }) => uids.includes(uid)) : [];
}

export function revelationEquipOf(
  data: EryouData,
  rootId: SpeciesId,
  slot: RevelationSlot,
): RevelationCard | undefined {
  return findRevelationCard(data, data.revelationEquip[rootId]?.[slot]);
}

export function equippedRevelationUids(data: EryouData): Set<number> {
  return new Set(ownersIn(data).flatMap((owner) => uidsWornBy(data, owner)));
}

export function revelationOwnerOf(data: EryouData, uid: number): SpeciesId | undefined {
  return ownersIn(data).find((owner) => uidsWornBy(data, owner).includes(uid));
}

export const revelationEquipCount = (data: EryouData, rootId: SpeciesId): number => uidsWornBy(data, rootId).length;

/** In place of what the slot holds; with null, that is only taken off. */
export function assignRevelation(
  data: EryouData,
  rootId: SpeciesId,
  slot: RevelationSlot,
  uid: number | null,
): EryouActionResult {
  const words = { slot: revelationSlotName(slot) };
  const wornUid = data.revelationEquip[rootId]?.[slot];
  if (uid === null) {
    if (wornUid === undefined) {
      return refused(t("eryou/revelations:equip.empty", words));
    }
    emptySlot(data, rootId, slot);
    return done(t("eryou/revelations:equip.takenOff", words));
  }
  const card = findRevelationCard(data, uid);
  if (!card) {
    return refused(t("eryou/revelations:card.gone"));
  }
  if (card.slot !== slot) {
    return refused(t("eryou/revelations:equip.wrongSlot", words));
  }
  if (wornUid === uid) {
    return refused(t("eryou/revelations:equip.wornAlready", words));
  }
  const count = detachRevelationFromOthers(data, uid, rootId);
  (data.revelationEquip[rootId] ??= {})[slot] = uid;
  const message = t("eryou/revelations:equip.done", { ...words, label: revelationCardLabel(card) });
  return done(count > 0 ? t("eryou/revelations:equip.moved", { message, count }) : message);
}

/** Answers how many slots it has emptied. */
export function detachRevelationFromOthers(data: EryouData, uid: number, rootId: SpeciesId): number {
  let emptied = 0;
  for (const owner of ownersIn(data).filter((other) => other !== rootId)) {
    for (const slot of REVELATION_SLOTS) {
      if (data.revelationEquip[owner]?.[slot] === uid) {
        emptySlot(data, owner, slot);
        emptied++;
      }
    }
  }
  return emptied;
}

function emptySlot(data: EryouData, rootId: SpeciesId, slot: RevelationSlot): void {
  delete data.revelationEquip[rootId]![slot];
  if (revelationEquipCount(data, rootId) === 0) {
    delete data.revelationEquip[rootId];
  }
}

const ownersIn = (data: EryouData): SpeciesId[] => Object.keys(data.revelationEquip).map(Number);

const uidsWornBy = (data: EryouData, rootId: SpeciesId): number[] => Object.values(data.revelationEquip[rootId] ?? {});
