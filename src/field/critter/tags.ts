import { ask, decide, tell } from "../../battle/moments";
import { achvs } from "../../save/achvs";
import { BattlerTagLapseType, BattlerTagType } from "../../core/enums/battler-tag-type";
import type { MoveId } from "../../core/enums/move-id";
import { SpeciesId } from "../../core/enums/species-id";
import { debugLog } from "../../core/debug-log";
import { globalScene } from "../../core/global-scene";
import { getBattlerTag } from "../../moves/tags/battler-tag-factory";
import { BattlerTag, type BattlerTagName, type BattlerTagOf, battlerTags } from "../../moves/tags/battler-tag";
import type { Critter } from "../critter";
import { isControlTag } from "./control-blocks";

// The temporary effects on a creature. They live in its summon record, so without one there are none.

/** Whether abilities would let the tag pass. */
export function canAddTag(critter: Critter, tagType: BattlerTagType): boolean {
  const probe = new BattlerTag(tagType, BattlerTagLapseType.CUSTOM, 0);
  return !critter.getTag(tagType) && !isWardedOff(critter, probe, ask);
}

function isWardedOff(critter: Critter, tag: BattlerTag, find: typeof decide): boolean {
  const threat = { tag, target: critter };
  return (
    find("wardsOffTag", { critter, ...threat }) ||
    critter.getAlliedField().some((ally) => find("wardsOffSideTag", { critter: ally, ...threat }))
  );
}

export interface TagSource {
  sourceMove?: MoveId;
  sourceId?: number;
  extra?: unknown;
}

export function addTag(
  critter: Critter,
  tagType: BattlerTagType,
  turnCount: number,
  { sourceMove, sourceId, extra = null }: TagSource = {},
): boolean {
  if (!critter.summonData) {
    debugLog("battle", "[Critter.addTag]", critter.name, tagType);
    return false;
  }
  const existing = critter.getTag(tagType);
  if (existing) {
    existing.onOverlap(critter);
    return false;
  }
  if (isControlTag(tagType) && critter.tryConsumeControlBlock()) {
    return false;
  }
  return attachTag(critter, getBattlerTag(tagType, turnCount, sourceMove, sourceId, extra));
}

/** For a summoned creature that has none of the kind yet. Abilities and the tag itself may still refuse. */
export function attachTag(critter: Critter, tag: BattlerTag): boolean {
  if (isWardedOff(critter, tag, decide) || !tag.canAdd(critter)) {
    return false;
  }
  critter.summonData!.tags.push(tag);
  tag.onAdd(critter);
  tell("tagReceived", { critter, tagType: tag.tagType });
  return true;
}

/** Kinds are asked for far more often than classes, and each has a name that no class has. */
export function getTag(critter: Critter, key: BattlerTagType | BattlerTagName): BattlerTag | undefined {
  const tags = critter.summonData?.tags;
  if (!tags || tags.length === 0) {
    return undefined;
  }
  return key in BattlerTagType
    ? tags.find(({ tagType }) => tagType === key)
    : tags.find((tag) => battlerTags.is(tag, key as BattlerTagName));
}

export function findTag(critter: Critter, predicate: (tag: BattlerTag) => boolean): BattlerTag | undefined {
  return critter.summonData?.tags.find(predicate);
}

export function findTags(critter: Critter, predicate: (tag: BattlerTag) => boolean): BattlerTag[] {
  return critter.summonData?.tags.filter(predicate) ?? [];
}

/** Answers whether the creature had the tag, which may have stayed. */
export function lapseTag(critter: Critter, tagType: BattlerTagType): boolean {
  const tag = critter.getTag(tagType);
  if (tag && !tag.lapse(critter, BattlerTagLapseType.CUSTOM)) {
    remove(critter, tag);
  }
  return !!tag;
}

export function lapseTags(critter: Critter, lapseType: BattlerTagLapseType): void {
  const spent =
    lapseType === BattlerTagLapseType.FAINT
      ? critter.findTags(() => true)
      : critter
          .findTags(({ lapseTypes }) => lapseTypes.includes(lapseType))
          // When one of them fells it, the others are gone.
          .filter((tag) => critter.summonData?.tags.includes(tag) && !tag.lapse(critter, lapseType));
  for (const tag of spent) {
    remove(critter, tag);
  }
}

/** A tag may have removed itself already, or its end may empty the whole record. */
function remove(critter: Critter, tag: BattlerTag): void {
  if (critter.summonData?.tags.includes(tag)) {
    tag.onRemove(critter);
    const tags = critter.summonData.tags;
    const index = tags.indexOf(tag);
    if (index !== -1) {
      tags.splice(index, 1);
    }
  }
}

export function removeTag(critter: Critter, tagType: BattlerTagType): boolean {
  const tag = critter.getTag(tagType);
  if (tag) {
    remove(critter, tag);
  }
  return !!tag;
}

export function findAndRemoveTags(critter: Critter, predicate: (tag: BattlerTag) => boolean): boolean {
  for (const tag of critter.findTags(predicate)) {
    tag.turnCount = 0;
    remove(critter, tag);
  }
  return !!critter.summonData;
}

export function removeTagsBySourceId(critter: Critter, sourceId: number): void {
  critter.findAndRemoveTags((tag) => tag.isSourceLinked() && tag.sourceId === sourceId);
}

export function transferTagsBySourceId(critter: Critter, sourceId: number, newSourceId: number): void {
  for (const tag of critter.findTags((other) => other.sourceId === sourceId)) {
    tag.sourceId = newSourceId;
  }
}

/** A baton pass: the newcomer takes over what can be taken over, the tags themselves and not copies. */
export function transferSummon(critter: Critter, source: Critter): void {
  const own = critter.summonData;
  const passed = source.summonData;
  if (!own || !passed) {
    return;
  }
  own.statStages = [...passed.statStages];
  if (critter.isPlayer() && own.statStages.includes(6)) {
    globalScene.validateAchv(achvs.TRANSFER_MAX_STAT_STAGE);
  }
  if (passed.speciesForm) {
    own.speciesForm = passed.speciesForm;
    own.fusionSpeciesForm = passed.fusionSpeciesForm;
  }
  for (const tag of passed.tags) {
    const isTooHeavy = tag.tagType === BattlerTagType.TELEKINESIS && critter.hasSpecies(SpeciesId.SHADRIN, "mega");
    if (!tag.isBatonPassable || isTooHeavy) {
      continue;
    }
    if (battlerTags.is(tag, "PowerTrickTag")) {
      tag.swapStat(critter);
    }
    own.tags.push(tag);
  }
  void critter.updateInfo();
}

type Restriction = BattlerTagOf<"MoveRestrictionBattlerTag">;

export function getRestrictingTag(
  critter: Critter,
  move: MoveId,
  user: Critter | undefined,
  target?: Critter,
): Restriction | null {
  // Choice items keep their lock elsewhere.
  critter.removeTag(BattlerTagType.CHOICE_LOCK);
  const restricts = (tag: BattlerTag): boolean =>
    battlerTags.is(tag, "MoveRestrictionBattlerTag") &&
    (tag.isMoveRestricted(move, user) || (!!user && !!target && tag.isMoveTargetRestricted(move, user, target)));
  return (critter.findTag(restricts) as Restriction | undefined) ?? null;
}

export function isMoveTargetRestricted(critter: Critter, move: MoveId, user: Critter, target: Critter): boolean {
  return !!critter.findTag(
    (tag) => battlerTags.is(tag, "MoveRestrictionBattlerTag") && tag.isMoveTargetRestricted(move, user, target),
  );
}
