import { BattlerTagLapseType, type BattlerTagType } from "../../core/enums/battler-tag-type";
import type { MoveId } from "../../core/enums/move-id";
import { globalScene } from "../../core/global-scene";
import { ClassRegistry, type Member } from "../../core/registry";
import type { Critter } from "../../field/critter";
import { allMoves } from "../all-moves";
import { readMove, readNumber } from "./records";

/** Each tag module adds its class here: `interface BattlerTagClasses { ConfusedTag: typeof ConfusedTag }`. */
export interface BattlerTagClasses {
  BattlerTag: typeof BattlerTag;
}
export type BattlerTagName = keyof BattlerTagClasses;
export type BattlerTagOf<K extends BattlerTagName> = Member<BattlerTagClasses, K>;

export const battlerTags = new ClassRegistry<BattlerTagClasses>();

interface BattlerTagOrigin {
  sourceMove?: MoveId;
  sourceId?: number;
  isBatonPassable?: boolean;
}

/** A temporary effect bound to one creature on the field. */
export class BattlerTag {
  tagType: BattlerTagType;
  lapseTypes: BattlerTagLapseType[];
  turnCount: number;
  sourceMove?: MoveId;
  sourceId?: number;
  isBatonPassable: boolean;

  constructor(
    tagType: BattlerTagType,
    lapseType: BattlerTagLapseType | BattlerTagLapseType[],
    turnCount: number,
    { sourceMove, sourceId, isBatonPassable = false }: BattlerTagOrigin = {},
  ) {
    this.tagType = tagType;
    this.lapseTypes = Array.isArray(lapseType) ? lapseType : [lapseType];
    this.turnCount = turnCount;
    this.sourceMove = sourceMove;
    this.sourceId = sourceId;
    this.isBatonPassable = isBatonPassable;
  }

  /** It does not outlast the battle: mostly what is for one turn only, whose end the victory may have cut off. */
  get endsWithBattle(): boolean {
    return this.turnCount < 1 && this.lapseTypes.includes(BattlerTagLapseType.TURN_END);
  }

  canAdd(_critter: Critter): boolean {
    return true;
  }

  onAdd(_critter: Critter): void {}

  onRemove(_critter: Critter): void {}

  /** Instead of a second tag of the same kind. */
  onOverlap(_critter: Critter): void {}

  /** Answers whether the tag stays. */
  lapse(_critter: Critter, _lapseType: BattlerTagLapseType, _source?: unknown): boolean {
    return --this.turnCount > 0;
  }

  /** The condition's name, for the text of an ability that wards it off. */
  getDescriptor(): string {
    return "";
  }

  /** Whether it ends when its source leaves the field. */
  isSourceLinked(): boolean {
    return false;
  }

  getMoveName(): string | null {
    return this.sourceMove ? allMoves[this.sourceMove].name : null;
  }

  /** Takes over what a save holds beyond what the kind decides. */
  loadTag(record: BattlerTag): void {
    this.turnCount = readNumber(record.turnCount, this.turnCount);
    this.sourceMove = readMove(record.sourceMove, undefined);
    this.sourceId = readNumber(record.sourceId, undefined);
  }

  getSourceCritter(): Critter | null {
    return this.sourceId ? globalScene.getCritterById(this.sourceId) : null;
  }
}
battlerTags.register("BattlerTag", BattlerTag);
