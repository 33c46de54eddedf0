import { wholeWithin } from "../../core/records/stored-values";
import { t } from "../../core/text/i18n";
import { done, type EryouActionResult, refused } from "../result";
import type { EryouData } from "../save/eryou-data";
import type { RevelationCard } from "./card";
import { revelationCardLabel } from "./names";

export const REVELATION_WAREHOUSE_SIZE = 500;

export const revelationWarehouseFull = (data: EryouData): boolean =>
  data.revelationCards.length >= REVELATION_WAREHOUSE_SIZE;

export function findRevelationCard(data: EryouData, uid: number | undefined): RevelationCard | undefined {
  return data.revelationCards.find((card) => card.uid === uid);
}

/** For the next new card; a batch counts on from it. */
export const nextRevelationUid = (data: EryouData): number => wholeWithin(data.revelationNextUid, 1, Infinity);

/** Whether there is room is the caller's to ask. */
export function storeRevelationCard(data: EryouData, card: RevelationCard): void {
  data.revelationCards.push(card);
  data.revelationNextUid = Math.max(nextRevelationUid(data), card.uid + 1);
}

/** In the place of the one with its uid. */
export function replaceRevelationCard(data: EryouData, changed: RevelationCard): void {
  data.revelationCards = data.revelationCards.map((card) => (card.uid === changed.uid ? changed : card));
}

/** Only for cards that nobody wears. */
export function consumeRevelationCards(data: EryouData, uids: readonly number[]): void {
  data.revelationCards = data.revelationCards.filter(({ uid }) => !uids.includes(uid));
}

export function toggleRevelationLock(data: EryouData, uid: number): EryouActionResult {
  const card = findRevelationCard(data, uid);
  if (!card) {
    return refused(t("eryou/revelations:lock.gone"));
  }
  card.locked = !card.locked;
  const key = card.locked ? "eryou/revelations:lock.locked" : "eryou/revelations:lock.unlocked";
  return done(t(key, { label: revelationCardLabel(card) }));
}
