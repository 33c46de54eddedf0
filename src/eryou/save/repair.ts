import { asList, asMap, countOf, isRecord, isText, numberOr, wholeWithin } from "../../core/records/stored-values";
import { migrateLegacyFormItemIds, normalizeLegacyHeldItemIds } from "../items/legacy-ids";
import { sanitizeEryouFormChangeTickets } from "../items/tickets";
import { normalizeRevelationCards, normalizeRevelationEquip } from "../revelations/repair";
import { FIRST_LEVEL, MAX_BREAKTHROUGHS } from "../roster/progress";
import { clampEryouTeamIndex, ERYOU_TEAM_COUNT } from "../roster/teams";
import type { EryouData, Stock } from "./eryou-data";
import { getEryouWeekAnchor, getEryouWeekKey, parseEryouWeekKeyAnchor } from "./week";

/** What the record goes through when it has been loaded, and before it is written. */
export function repairEryouData(data: EryouData): void {
  normalizeEryouData(data);
  const rewritten = migrateLegacyFormItemIds(data);
  if (rewritten > 0) {
    console.log(`[ERYOU] 已迁移 ${rewritten} 个旧版变身道具 id`);
  }
  const dropped = sanitizeEryouFormChangeTickets(data);
  if (dropped > 0) {
    console.log(`[ERYOU] 已清除 ${dropped} 个失去道具的变身形态`);
  }
}

/** Makes every member usable, in place. Members that it doesn't know stay, and a second pass changes nothing. */
export function normalizeEryouData(data: EryouData): EryouData {
  data.version = numberOr(data.version, 1);
  normalizeBelongings(data);
  normalizeTeams(data);
  normalizeUnlocks(data);
  normalizeWarehouse(data);
  normalizeShop(data);
  data.ownedSkins = asList(data.ownedSkins, isText);
  data.equippedSkins = asMap(data.equippedSkins);
  normalizeRoster(data);
  return data;
}

function normalizeBelongings(data: EryouData): void {
  data.candy = numberOr(data.candy, 0);
  data.goldCandy = numberOr(data.goldCandy, 0);
  data.breakthroughMaterials = asStock(data.breakthroughMaterials);
  data.evolutionGenes = asStock(data.evolutionGenes);
  data.heldItems = asStock(data.heldItems);
  data.heldItemAssignments = asMap(data.heldItemAssignments);
  for (const [root, id] of Object.entries(data.heldItemAssignments)) {
    if (!isText(id)) {
      Reflect.deleteProperty(data.heldItemAssignments, root);
    }
  }
  normalizeLegacyHeldItemIds(data);
}

function asStock(stored: Stock): Stock {
  const stock = asMap(stored);
  for (const [key, count] of Object.entries(stock)) {
    stock[key] = countOf(count);
  }
  return stock;
}

function normalizeTeams(data: EryouData): void {
  const extra = asList(data.extraPresetTeams);
  data.presetTeam = asList(data.presetTeam, Number.isInteger);
  data.extraPresetTeams = Array.from({ length: ERYOU_TEAM_COUNT - 1 }, (_, i) => asList(extra[i], Number.isInteger));
  data.presetTeamIndex = clampEryouTeamIndex(data.presetTeamIndex);
}

function normalizeUnlocks(data: EryouData): void {
  data.dungeonUnlocks = asMap(data.dungeonUnlocks);
  data.abyssUnlocked = numberOr(data.abyssUnlocked, 1);
  data.abyssFirstClear = asMap(data.abyssFirstClear);
  data.abyssFirstClearWeek = isText(data.abyssFirstClearWeek) ? data.abyssFirstClearWeek : getEryouWeekKey();
  data.abyssFirstClearAnchor = numberOr(
    data.abyssFirstClearAnchor,
    parseEryouWeekKeyAnchor(data.abyssFirstClearWeek) ?? getEryouWeekAnchor(),
  );
  data.unlockedRestricted = asList(data.unlockedRestricted);
}

function normalizeWarehouse(data: EryouData): void {
  data.revelationCards = normalizeRevelationCards(data.revelationCards);
  data.revelationNextUid = data.revelationCards.reduce(
    (next, { uid }) => Math.max(next, Math.floor(uid) + 1),
    wholeWithin(data.revelationNextUid, 1, Infinity),
  );
  normalizeRevelationEquip(data);
}

function normalizeShop(data: EryouData): void {
  data.shopOffers = asList(data.shopOffers);
  data.shopPurchased = asList(data.shopPurchased);
  data.shopRerollCount = numberOr(data.shopRerollCount, 0);
  data.shopRerollDayCount = numberOr(data.shopRerollDayCount, 0);
}

function normalizeRoster(data: EryouData): void {
  data.critter = asMap(data.critter);
  for (const [key, progress] of Object.entries(data.critter)) {
    if (!isRecord(progress)) {
      // The next look at the line begins it anew.
      Reflect.deleteProperty(data.critter, key);
      continue;
    }
    progress.level = wholeWithin(progress.level, FIRST_LEVEL, Infinity);
    progress.breakthroughs = wholeWithin(progress.breakthroughs, 0, MAX_BREAKTHROUGHS);
    const rootId = Number(key);
    if (Number.isInteger(rootId)) {
      progress.selectedForm = numberOr(progress.selectedForm, rootId);
      progress.unlockedForms = [...new Set([rootId, ...asList(progress.unlockedForms, Number.isInteger)])];
    }
  }
}
