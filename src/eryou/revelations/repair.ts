import { RevelationRarity, RevelationSlot } from "../../core/enums/eryou";
import { asList, asMap, isFiniteNumber, isRecord, numberOr, wholeWithin } from "../../core/records/stored-values";
import type { EryouData } from "../save/eryou-data";
import { isRevelationSlot, type RevelationCard, type RevelationSubStat, rulesOfRarity } from "./card";
import { REVELATION_SPACE_KINDS, REVELATION_SPECIAL_SETS, REVELATION_TYPE_SETS } from "./sets";
import { isRevelationStatKey, type RevelationStatKey, revelationStatValue, roundSubValue } from "./stats";

type Stored = Record<string, unknown>;

/** New records for all that can be told to be a card. Of two with one uid the first stays. */
export function normalizeRevelationCards(stored: unknown): RevelationCard[] {
  const cards = new Map<number, RevelationCard>();
  for (const entry of recordsIn(stored)) {
    const card = repairCard(entry);
    if (card && !cards.has(card.uid)) {
      cards.set(card.uid, card);
    }
  }
  return [...cards.values()];
}

/** After the cards: nobody wears what isn't in the warehouse. */
export function normalizeRevelationEquip(data: EryouData): void {
  const uids = new Set(data.revelationCards.map(({ uid }) => uid));
  data.revelationEquip = asMap(data.revelationEquip);
  for (const [owner, stored] of Object.entries(data.revelationEquip)) {
    const worn = isRecord(stored) ? stored : {};
    for (const [slot, uid] of Object.entries<number>(worn)) {
      if (!isRevelationSlot(slot) || !uids.has(uid)) {
        Reflect.deleteProperty(worn, slot);
      }
    }
    if (Object.keys(worn).length === 0) {
      Reflect.deleteProperty(data.revelationEquip, owner);
    }
  }
}

function repairCard(stored: Stored): RevelationCard | null {
  const { uid, slot, main } = stored;
  if (!isFiniteNumber(uid) || uid <= 0 || !isRevelationSlot(slot) || !isRevelationStatKey(main)) {
    return null;
  }
  const rarity = wholeWithin(stored.rarity, RevelationRarity.WHITE, RevelationRarity.GOLD);
  const { maxLevel, maxSubs } = rulesOfRarity(rarity);
  const card: RevelationCard = { uid, slot, rarity, level: wholeWithin(stored.level, 1, maxLevel), main, subs: [] };
  // By the uid, so that a card gets the same one on every device.
  const oneOf = <T>(list: readonly T[], value: unknown): T =>
    list.find((known) => known === value) ?? list[Math.floor(uid) % list.length]!;

  if (slot === RevelationSlot.SPACE) {
    card.kind = oneOf(REVELATION_SPACE_KINDS, stored.kind);
  } else {
    const set = REVELATION_SPECIAL_SETS.find((known) => known === stored.set);
    Object.assign(card, set ? { set } : { attr: oneOf(REVELATION_TYPE_SETS, stored.attr) });
    card.subs = repairSubs(stored.subs, main).slice(0, maxSubs);
  }
  return stored.locked ? { ...card, locked: true } : card;
}

function repairSubs(stored: unknown, main: RevelationStatKey): RevelationSubStat[] {
  const subs: RevelationSubStat[] = [];
  // Older saves have the tier in place of the value.
  for (const { k, v, v0, t: tier } of recordsIn(stored)) {
    if (isRevelationStatKey(k) && k !== main && !subs.some((sub) => sub.k === k)) {
      const value = roundSubValue(k, isFiniteNumber(v) ? Math.max(v, 0) : revelationStatValue(k, numberOr(tier, 0)));
      subs.push({ k, v: value, v0: roundSubValue(k, Math.min(Math.max(numberOr(v0, value), 0), value)) });
    }
  }
  return subs;
}

const recordsIn = (stored: unknown): Stored[] => asList(stored as Stored[], isRecord);
