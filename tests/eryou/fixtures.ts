import { beforeEach } from "vitest";
import { CritterType } from "../../src/core/enums/creature";
import { RevelationRarity, RevelationSlot } from "../../src/core/enums/eryou";
import type { SpeciesId } from "../../src/core/enums/species-id";
import { i18n, loadLateTexts } from "../../src/core/text/i18n";
import { REVELATION_SET_SLOTS, type RevelationCard } from "../../src/eryou/revelations/card";
import { assignRevelation } from "../../src/eryou/revelations/equip";
import type { RevelationSetKey, RevelationSpaceKind } from "../../src/eryou/revelations/sets";
import type { RevelationStatKey } from "../../src/eryou/revelations/stats";
import { storeRevelationCard } from "../../src/eryou/revelations/warehouse";
import type { EryouData } from "../../src/eryou/save/eryou-data";
import type { GameData } from "../../src/save/game-data";
import { createGameData, getBattlefield } from "../headless/battlefield";

/** A new player for each test of the file, who reads Chinese and has ample PT. */
export function newAccount(begin: (data: EryouData, gameData: GameData) => void): void {
  beforeEach(async () => {
    const scene = await getBattlefield();
    await i18n.changeLanguage("zh-CN");
    await loadLateTexts("eryou");
    scene.gameData = Object.assign(createGameData(), { pt: 1_000_000 });
    begin(scene.gameData.getEryouData(), scene.gameData);
  });
}

/** Puts a card in the warehouse: a new gold sun card of the fire set, unless told otherwise. */
export function addCard(data: EryouData, traits: Partial<RevelationCard> = {}): RevelationCard {
  const card: RevelationCard = {
    uid: data.revelationNextUid,
    slot: RevelationSlot.SUN,
    rarity: RevelationRarity.GOLD,
    level: 1,
    main: "hpFlat",
    subs: [],
    ...(traits.set || traits.kind ? {} : { attr: CritterType.FIRE }),
    ...traits,
  };
  storeRevelationCard(data, card);
  return card;
}

export function subs(values: Partial<Record<RevelationStatKey, number>>): RevelationCard["subs"] {
  return Object.entries(values).map(([k, v]) => ({ k: k as RevelationStatKey, v, v0: v }));
}

export function wear(data: EryouData, root: SpeciesId, traits: Partial<RevelationCard>): RevelationCard {
  const card = addCard(data, traits);
  assignRevelation(data, root, card.slot, card.uid);
  return card;
}

/** One card for each key, and a space card of the kind. Their own stats are only Speed. */
export function wearSets(
  data: EryouData,
  root: SpeciesId,
  kind: RevelationSpaceKind | null,
  keys: RevelationSetKey[],
): void {
  keys.forEach((key, i) => {
    const set = typeof key === "string" ? { set: key } : { attr: key };
    wear(data, root, { slot: REVELATION_SET_SLOTS[i]!, main: "spdFlat", ...set });
  });
  if (kind) {
    wear(data, root, { slot: RevelationSlot.SPACE, main: "spdFlat", kind });
  }
}

export const four = <T>(key: T): T[] => [key, key, key, key];

/** A random source that gives these, and then 0. */
export const draws =
  (...values: number[]) =>
  (): number =>
    values.shift() ?? 0;
