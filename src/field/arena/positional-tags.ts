import type { BattlerIndex } from "../../core/enums/battle";
import type { MoveId } from "../../core/enums/move-id";
import { PositionalTagType } from "../../core/enums/positional-tag-type";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import { t } from "../../core/text/i18n";
import { MoveUse } from "../../moves/move-use";
import type { Critter } from "../critter";
import { CritterMove } from "../critter-move";

interface PositionalTagRecord {
  /** Turn ends still to wait. */
  turnCount: number;
  targetIndex: BattlerIndex;
}
export interface DelayedAttackRecord extends PositionalTagRecord {
  tagType: PositionalTagType.DELAYED_ATTACK;
  sourceId: number;
  sourceMove: MoveId;
}
export interface WishRecord extends PositionalTagRecord {
  tagType: PositionalTagType.WISH;
  healHp: number;
  critterName: string;
}

export type AnyPositionalTag = DelayedAttackRecord | WishRecord;

/** Aimed at a place on the field: it waits, then meets whoever stands there. */
export abstract class PositionalTag<R extends AnyPositionalTag = AnyPositionalTag> {
  /** As a save holds it. */
  readonly record: R;

  constructor(record: R) {
    this.record = { ...record };
  }

  get targetIndex(): BattlerIndex {
    return this.record.targetIndex;
  }

  getTarget(): Critter | undefined {
    return globalScene.getField()[this.targetIndex];
  }

  abstract shouldTrigger(): boolean;
  abstract trigger(): void;
}

class WishTag extends PositionalTag<WishRecord> {
  override shouldTrigger(): boolean {
    return !!this.getTarget()?.isActive(true);
  }

  override trigger(): void {
    const { healHp, critterName } = this.record;
    globalScene.unshiftPhase(phases.create("CritterHealPhase", this.targetIndex, healHp, { showFullHpMessage: true }));
    const message = t("arenaTag:wishTagOnAdd", { critterNameWithAffix: critterName });
    globalScene.queueMessage(message, { defer: true });
  }
}

class DelayedAttackTag extends PositionalTag<DelayedAttackRecord> {
  override shouldTrigger(): boolean {
    const source = globalScene.getCritterById(this.record.sourceId);
    const target = this.getTarget();
    return !!source?.scene && !!target?.isActive(true) && target !== source;
  }

  override trigger(): void {
    const { sourceId, sourceMove } = this.record;
    const source = globalScene.getCritterById(sourceId)!;
    // It may have been called by another move, so the creature need not know it.
    const use = new MoveUse(source, new CritterMove(sourceMove), [this.targetIndex], "landing");
    globalScene.unshiftPhase(phases.create("MoveEffectPhase", use));
  }
}

const loadPositionalTag = (record: AnyPositionalTag): PositionalTag =>
  record.tagType === PositionalTagType.WISH ? new WishTag(record) : new DelayedAttackTag(record);

/** Belongs to an arena: what waits goes on waiting from wave to wave, and is gone with the biome. */
export class PositionalTagManager {
  tags: PositionalTag[] = [];

  addTag(record: AnyPositionalTag): void {
    this.tags.push(loadPositionalTag(record));
  }

  canAddTag(tagType: PositionalTagType, targetIndex: BattlerIndex): boolean {
    return !this.tags.some(({ record }) => record.tagType === tagType && record.targetIndex === targetIndex);
  }

  removeAttacksOf(sourceId: number): void {
    this.tags = this.tags.filter(({ record }) => !("sourceId" in record && record.sourceId === sourceId));
  }

  activateAllTags(): void {
    const waiting = this.tags;
    this.tags = [];
    for (const tag of waiting) {
      if (--tag.record.turnCount > 0) {
        this.tags.push(tag);
      } else if (tag.shouldTrigger()) {
        tag.trigger();
      }
    }
  }
}
