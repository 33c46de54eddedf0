import type { ArenaTagType } from "../../core/enums/arena-tag-type";
import { ArenaTagSide } from "../../core/enums/arena-tag-type";
import type { MoveId } from "../../core/enums/move-id";
import { globalScene } from "../../core/global-scene";
import { ClassRegistry, type Member } from "../../core/registry";
import { t } from "../../core/text/i18n";
import type { Arena } from "../../field/arena";
import type { Critter } from "../../field/critter";
import { allMoves } from "../all-moves";
import { readMove, readNumber, readSide } from "./records";

/** Each tag module adds its class here: `interface ArenaTagClasses { MistTag: typeof MistTag }`. */
export interface ArenaTagClasses {
  ArenaTag: typeof ArenaTag;
}
export type ArenaTagName = keyof ArenaTagClasses;
/** What a look-up by kind or by class name gives. */
export type ArenaTagFor<K> = K extends ArenaTagName ? Member<ArenaTagClasses, K> : ArenaTag;

export const arenaTags = new ClassRegistry<ArenaTagClasses>();

const SIDE_SUFFIX = { [ArenaTagSide.BOTH]: "", [ArenaTagSide.PLAYER]: "Player", [ArenaTagSide.ENEMY]: "Enemy" };

/** An effect that lies on the whole field or on one side of it. */
export abstract class ArenaTag {
  readonly tagType: ArenaTagType;
  /** Below 1 it never runs out. */
  turnCount: number;
  sourceMove?: MoveId;
  sourceId?: number;
  side: ArenaTagSide;

  constructor(
    tagType: ArenaTagType,
    turnCount: number,
    sourceMove?: MoveId,
    sourceId?: number,
    side = ArenaTagSide.BOTH,
  ) {
    this.tagType = tagType;
    this.turnCount = turnCount;
    this.sourceMove = sourceMove;
    this.sourceId = sourceId;
    this.side = side;
  }

  onAdd(_arena: Arena, _quiet = false): void {}

  /** The field's list of tags has changed: this one is in it now, or no longer. */
  onListed(_arena: Arena): void {}

  onRemove(_arena: Arena, quiet = false): void {
    if (!quiet) {
      globalScene.queueMessage(t(`arenaTag:arenaOnRemove${this.sideSuffix}`, { moveName: this.getMoveName() }));
    }
  }

  /** Instead of a second tag of the same kind on a side. */
  onOverlap(_arena: Arena, _source: Critter | null): void {}

  /** Answers whether the tag stays. */
  lapse(_arena: Arena): boolean {
    return this.turnCount < 1 || --this.turnCount > 0;
  }

  getMoveName(): string | null {
    return this.sourceMove ? allMoves[this.sourceMove].name : null;
  }

  loadTag(record: ArenaTag): void {
    this.turnCount = readNumber(record.turnCount, this.turnCount);
    this.sourceMove = readMove(record.sourceMove, undefined);
    this.sourceId = readNumber(record.sourceId, undefined);
    this.side = readSide(record.side, this.side);
  }

  getSourceCritter(): Critter | null {
    return this.sourceId ? globalScene.getCritterById(this.sourceId) : null;
  }

  /** Asked of tags that belong to one side; a side other than the player's counts as the enemy's. */
  covers(critter: Critter): boolean {
    return critter.isPlayer() === (this.side === ArenaTagSide.PLAYER);
  }

  getAffectedCritter(): Critter[] {
    switch (this.side) {
      case ArenaTagSide.PLAYER:
        return globalScene.getPlayerField();
      case ArenaTagSide.ENEMY:
        return globalScene.getEnemyField();
      default:
        return globalScene.getField(true);
    }
  }

  /** Ends the keys of texts that differ by side. */
  protected get sideSuffix(): string {
    return SIDE_SUFFIX[this.side];
  }
}
arenaTags.register("ArenaTag", ArenaTag);
