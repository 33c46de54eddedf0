import type { TalentTag } from "../core/enums/talent";
import { globalScene } from "../core/global-scene";
import { perRun } from "../core/per-run";
import { getTalentCodexManager } from "./codex-manager";
import type { TalentDefinition } from "./definition";
import { runInstantEffect } from "./instant-effects";
import * as offers from "./offers";
import type { TalentPoolContext } from "./offers";
import { recalcStatsPreservingHp } from "./recalculate";
import { getTalentRegistry } from "./registry";

export interface AcquiredTalent {
  talentId: string;
  stacks: number;
  /** This and the PT are those of the first stack. */
  acquiredWave: number;
  refreshPtSpent: number;
}

/** One for every stack that was taken. */
export interface TalentHistoryEntry {
  talentId: string;
  talentName: string;
  wave: number;
  refreshPtSpent: number;
  timestamp: number;
}

/** The talents that the player has taken in this run, and what the next offer depends on. */
export class TalentManagerV2 {
  /** In the order in which they were first taken. */
  readonly acquiredTalents = new Map<string, AcquiredTalent>();
  history: TalentHistoryEntry[] = [];
  /** Paid since the last talent was taken. */
  refreshCount = 0;
  /** Offers in a row with nothing but common talents. */
  pityCounter = 0;

  /** Adds the talent or a stack of it, and lets it take effect. Answers whether there was room for it. */
  acquireTalent(talent: TalentDefinition, wave: number, refreshPtSpent = 0): boolean {
    const { id: talentId, name: talentName, stackable, maxStacks } = talent;
    const held = this.acquiredTalents.get(talentId) ?? { talentId, stacks: 0, acquiredWave: wave, refreshPtSpent };
    if (held.stacks >= maxStacks) {
      const reason = stackable ? `已达最大叠加层数 ${maxStacks}` : "不可叠加，无法再次获取";
      console.warn(`[TalentManagerV2] 天赋 "${talentName}" ${reason}`);
      return false;
    }
    held.stacks++;
    this.acquiredTalents.set(talentId, held);
    this.history.push({ talentId, talentName, wave, refreshPtSpent, timestamp: Date.now() });
    this.resetRefreshCount();
    takeEffect(talent, held.stacks);
    return true;
  }

  hasTalent(id: string): boolean {
    return this.acquiredTalents.has(id);
  }

  getTalentStacks(id: string): number {
    return this.acquiredTalents.get(id)?.stacks ?? 0;
  }

  isTalentMaxed(id: string): boolean {
    return this.getTalentStacks(id) >= (getTalentRegistry().getTalent(id)?.maxStacks ?? Infinity);
  }

  getAcquiredTalents(): Map<string, AcquiredTalent> {
    return this.acquiredTalents;
  }

  getHistory(): TalentHistoryEntry[] {
    return [...this.history];
  }

  getTagCounts(): Map<TalentTag, number> {
    return countTags(this.acquiredTalents.values());
  }

  getTagCount(tag: TalentTag): number {
    return this.getTagCounts().get(tag) ?? 0;
  }

  getRefreshCount(): number {
    return this.refreshCount;
  }

  resetRefreshCount(): void {
    this.refreshCount = 0;
  }

  getPityCounter(): number {
    return this.pityCounter;
  }

  incrementPityCounter(): void {
    this.pityCounter++;
  }

  resetPityCounter(): void {
    this.pityCounter = 0;
  }

  generateTalentPool(context: TalentPoolContext, count = 3): TalentDefinition[] {
    return offers.generateTalentPool(this, context, count);
  }

  checkTalentConditions(talent: TalentDefinition, context: TalentPoolContext): boolean {
    return talent.conditions.every((condition) => offers.isMet(condition, talent, this, context));
  }

  readonly getTalentPoolWeight = offers.getTalentPoolWeight;
  readonly selectTalentByPoolWeight = offers.selectTalentByPoolWeight;
  readonly selectTalentByRarity = offers.selectTalentByRarity;

  reset(): void {
    this.acquiredTalents.clear();
    this.history = [];
    this.resetRefreshCount();
    this.resetPityCounter();
  }
}

export const getTalentManager = perRun("talents", () => new TalentManagerV2());

/** Every stack counts for each tag of its talent. */
export function countTags(talents: Iterable<AcquiredTalent>): Map<TalentTag, number> {
  const counts = new Map<TalentTag, number>();
  for (const { talentId, stacks } of talents) {
    for (const tag of getTalentRegistry().getTalent(talentId)?.tags ?? []) {
      counts.set(tag, (counts.get(tag) ?? 0) + stacks);
    }
  }
  return counts;
}

function takeEffect(talent: TalentDefinition, stacks: number): void {
  if (!globalScene) {
    console.error(`[TalentManagerV2] There is no scene in which "${talent.id}" could take effect`);
    return;
  }
  getTalentCodexManager().markDiscovered(talent.id);
  globalScene.events.emit("talentAcquired", talent.id);
  runInstantEffect(talent, stacks);
  // After every talent: some mechanics change stats as well.
  globalScene.getPlayerParty().forEach(recalcStatsPreservingHp);
  void globalScene.updateFieldScale();
}
