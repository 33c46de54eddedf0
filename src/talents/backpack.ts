import { getLastingMembers } from "../battle/line-up";
import { debugLog } from "../core/debug-log";
import { globalScene } from "../core/global-scene";
import { guarded } from "../core/guarded";
import { perRun } from "../core/per-run";
import { randItem } from "../core/random";
import { t } from "../core/text/i18n";
import { makeModifierType } from "../items/give";
import type { ModifierType } from "../items/modifier-type";
import { getModifierTypeFuncById, type ModifierTypeId } from "../items/modifier-types";
import { ModifierTypeOption } from "../items/rolls/pools";
import { useFromBackpack } from "./backpack-use";

export interface SuperBackpackItem {
  modifierTypeOption: ModifierTypeOption;
  /** The wave in which it came. */
  generatedTurn: number;
  id: string;
  /** Which of its generator's kinds the item is. */
  pregenArgs?: unknown[];
}

interface StoredItem extends Omit<SuperBackpackItem, "modifierTypeOption"> {
  modifierTypeId?: string;
  /** Its name in early saves. */
  typeId?: string;
}

export interface SuperBackpackData {
  items: StoredItem[];
  lastGenerationWave?: number;
  /** Its name in early saves. */
  lastGenerationTurn?: number;
  isActive?: boolean;
}

/** All are equally likely. */
// oxfmt-ignore
const POOL: ModifierTypeId[] = [
  "POTION", "SUPER_POTION", "HYPER_POTION", "MAX_POTION", "FULL_RESTORE", "REVIVE", "MAX_REVIVE",
  "ETHER", "MAX_ETHER", "ELIXIR", "MAX_ELIXIR", "RARE_CANDY", "FULL_HEAL",
  "LEFTOVERS", "SHELL_BELL", "FOCUS_BAND", "KINGS_ROCK", "SCOPE_LENS", "GRIP_CLAW", "WIDE_LENS", "QUICK_CLAW",
  "LUCKY_EGG", "GOLDEN_EGG", "SOOTHE_BELL", "MEGA_BRACELET", "TOWERIZE_BAND", "BERRY",
  "TM_COMMON", "TM_GREAT", "TM_ULTRA", "TM_OUTLAW", "MEMORY_MUSHROOM", "FORM_CHANGE_ITEM", "RARE_FORM_CHANGE_ITEM",
];

const LONG_AGO = -999;
const MESSAGE_MS = 1500;

/** Gains an item in every wave, which can be used in the middle of a fight. */
export class SuperBackpackManager {
  static readonly MAX_ITEMS = 5;
  /** In waves. */
  static readonly GENERATION_INTERVAL = 1;

  /** Oldest first. */
  #items: SuperBackpackItem[] = [];
  #lastGenerationWave = 0;
  #isActive = false;

  activate(): void {
    this.#isActive = true;
    this.#lastGenerationWave = LONG_AGO;
    debugLog("talent", "[SuperBackpack] 超级背包已激活");
  }

  isActivated(): boolean {
    return this.#isActive;
  }

  reset(): void {
    this.#items = [];
    this.#lastGenerationWave = 0;
    this.#isActive = false;
  }

  /** A wave's item that can't be had now is tried again after every turn. */
  onTurnEnd(wave: number): void {
    const isDue = wave - this.#lastGenerationWave >= SuperBackpackManager.GENERATION_INTERVAL;
    if (this.#isActive && isDue && this.generateItem(wave)) {
      this.#lastGenerationWave = wave;
    }
  }

  /** Answers whether one was added: there may be no room, or no member for the kind that was drawn. */
  generateItem(wave: number): boolean {
    if (this.#items.length >= SuperBackpackManager.MAX_ITEMS) {
      return false;
    }
    const draw = (): ModifierType | null => makeModifierType(randItem(POOL), getLastingMembers());
    const type = guarded("[SuperBackpack] No item could be made:", draw, null);
    if (!type) {
      return false;
    }
    this.#add(type, wave, `${Date.now()}_${Math.random()}`);
    globalScene.queueMessage(t("superBackpack:gained"), { callbackDelay: MESSAGE_MS });
    return true;
  }

  /** Asks for whom it is. The item stays when the player thinks better of it. */
  useItem(id: string): void {
    const item = this.#items.find((other) => other.id === id);
    if (item) {
      void useFromBackpack(item.modifierTypeOption.type, () => this.removeItem(id));
    }
  }

  getItems(): SuperBackpackItem[] {
    return [...this.#items];
  }

  getItemCount(): number {
    return this.#items.length;
  }

  removeItem(id: string): boolean {
    const index = this.#items.findIndex((item) => item.id === id);
    return index !== -1 && this.#items.splice(index, 1).length > 0;
  }

  toJSON(): SuperBackpackData {
    return {
      items: this.#items.map(({ modifierTypeOption, ...item }) => ({
        modifierTypeId: modifierTypeOption.type.id,
        ...item,
      })),
      lastGenerationWave: this.#lastGenerationWave,
      isActive: this.#isActive,
    };
  }

  /** Items that can't be made again are left out. */
  fromJSON(data: SuperBackpackData | null | undefined): void {
    if (!data) {
      console.warn("[SuperBackpack] fromJSON - 没有数据");
      return;
    }
    this.#isActive = data.isActive ?? false;
    this.#lastGenerationWave = data.lastGenerationWave ?? data.lastGenerationTurn ?? LONG_AGO;
    this.#items = [];
    if (!Array.isArray(data.items)) {
      console.warn("[SuperBackpack] The save holds no list of items");
      return;
    }
    for (const stored of data.items) {
      guarded("[SuperBackpack] An item can't be restored:", () => this.#restore(stored), undefined);
    }
    const skipped = data.items.length - this.#items.length;
    if (skipped > 0) {
      console.warn(`[SuperBackpack] ⚠️ 跳过了 ${skipped} 个损坏的道具数据（可能来自旧版本存档）`);
      console.warn("[SuperBackpack] 💡 建议：清空背包或重新开始游戏以获得最佳体验");
    }
  }

  #restore({ modifierTypeId, typeId, pregenArgs, generatedTurn, id }: StoredItem): void {
    // It comes from a file, and may be anything.
    const key = modifierTypeId ?? typeId ?? "";
    const type =
      getModifierTypeFuncById(key) && makeModifierType(key as ModifierTypeId, globalScene.getPlayerParty(), pregenArgs);
    if (type) {
      this.#add(type, generatedTurn, id);
    } else {
      console.warn(`[SuperBackpack] No such item: "${key}"`);
    }
  }

  #add(type: ModifierType & { getPregenArgs?(): unknown[] }, generatedTurn: number, id: string): void {
    const pregenArgs = type.getPregenArgs?.();
    const modifierTypeOption = new ModifierTypeOption(type, 0);
    this.#items.push({ modifierTypeOption, generatedTurn, id, ...(pregenArgs ? { pregenArgs } : {}) });
  }
}

export const getSuperBackpackManager = perRun("superBackpack", () => new SuperBackpackManager());
