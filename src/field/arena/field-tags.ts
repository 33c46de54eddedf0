import { ArenaTagSide, type ArenaTagType } from "../../core/enums/arena-tag-type";
import { globalScene } from "../../core/global-scene";
import { type ArenaTag, type ArenaTagFor, type ArenaTagName, arenaTags } from "../../moves/tags/arena-tag";
import { type ArenaTagOrigin, getArenaTag } from "../../moves/tags/arena-tag-factory";
import type { Arena } from "../arena";
import { TagAddedEvent, TagRemovedEvent } from "./events";

const matches = (tag: ArenaTag, key: ArenaTagType | ArenaTagName): boolean =>
  tag.tagType === key || arenaTags.is(tag, key as ArenaTagName);

const liesOn = (tag: ArenaTag, side: ArenaTagSide): boolean =>
  side === ArenaTagSide.BOTH || tag.side === ArenaTagSide.BOTH || tag.side === side;

function announceAdded(arena: Arena, tag: ArenaTag): void {
  const { layers, maxLayers } = arenaTags.is(tag, "ArenaTrapTag") ? tag : { layers: 0, maxLayers: 0 };
  arena.eventTarget.dispatchEvent(new TagAddedEvent(tag.tagType, tag.side, tag.turnCount, layers, maxLayers));
}

export function addTag(
  arena: Arena,
  tagType: ArenaTagType,
  turnCount: number,
  { quiet = false, ...origin }: ArenaTagOrigin & { quiet?: boolean } = {},
): boolean {
  const { side = ArenaTagSide.BOTH, sourceId } = origin;
  const existing = arena.getTagOnSide(tagType, side);
  if (existing) {
    existing.onOverlap(arena, globalScene.getCritterById(sourceId));
    if (arenaTags.is(existing, "ArenaTrapTag")) {
      announceAdded(arena, existing);
    }
    return false;
  }
  const tag = getArenaTag(tagType, turnCount || 0, origin);
  if (tag) {
    tag.onAdd(arena, quiet);
    arena.tags.push(tag);
    tag.onListed(arena);
    announceAdded(arena, tag);
  }
  return true;
}

export function getTagOnSide<K extends ArenaTagType | ArenaTagName>(
  arena: Arena,
  key: K,
  side: ArenaTagSide,
): ArenaTagFor<K> | undefined {
  return arena.tags.find((tag) => matches(tag, key) && liesOn(tag, side)) as ArenaTagFor<K> | undefined;
}

export function findTagsOnSide(arena: Arena, predicate: (tag: ArenaTag) => boolean, side: ArenaTagSide): ArenaTag[] {
  return arena.tags.filter((tag) => predicate(tag) && liesOn(tag, side));
}

export function getTags<K extends ArenaTagType | ArenaTagName>(
  arena: Arena,
  key: K,
  side: ArenaTagSide | undefined,
): ArenaTagFor<K>[] {
  return arena.tags.filter((tag) => (side ?? tag.side) === tag.side && matches(tag, key)) as ArenaTagFor<K>[];
}

export function lapseTags(arena: Arena): void {
  const ended = arena.tags.filter((tag) => !tag.lapse(arena));
  for (const tag of ended) {
    remove(arena, tag, false);
  }
}

export function removeTag(arena: Arena, tagType: ArenaTagType): boolean {
  return arena.removeTagOnSide(tagType, ArenaTagSide.BOTH);
}

export function removeTagOnSide(
  arena: Arena,
  key: ArenaTagType | ArenaTagName,
  side: ArenaTagSide,
  quiet: boolean,
): boolean {
  const tag = arena.getTagOnSide(key, side);
  if (tag) {
    remove(arena, tag, quiet);
  }
  return !!tag;
}

export function removeAllTags(arena: Arena): void {
  while (arena.tags.length > 0) {
    remove(arena, arena.tags[0]!, false);
  }
}

function remove(arena: Arena, tag: ArenaTag, quiet: boolean): void {
  tag.onRemove(arena, quiet);
  const index = arena.tags.indexOf(tag);
  if (index !== -1) {
    arena.tags.splice(index, 1);
    tag.onListed(arena);
  }
  arena.eventTarget.dispatchEvent(new TagRemovedEvent(tag.tagType, tag.side, tag.turnCount));
}
