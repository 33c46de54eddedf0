import { t } from "../core/text/i18n";
import type { Critter } from "../field/critter";

// What the members of some series gather in battle. Panels show it as pips, a squad's cards in words.

const RESOURCE_ORDER = ["callingCard", "chiXin", "nianLi", "healer", "ling"] as const;
export type ResourceId = (typeof RESOURCE_ORDER)[number];

export interface ResourceState {
  value: number;
  max: number;
  /** The series' window or chant is open. */
  isOpen?: boolean;
  /** Its command is ready and would cost nothing. */
  isFree?: boolean;
}

/** Answers nothing for a creature that doesn't gather it. */
type ResourceReader = (critter: Critter) => ResourceState | undefined;

const readers: Partial<Record<ResourceId, ResourceReader>> = {};

export function registerSeriesResource(id: ResourceId, read: ResourceReader): void {
  readers[id] = read;
}

/** No line belongs to two series. */
export function getResourceOf(critter: Critter): (ResourceState & { id: ResourceId }) | undefined {
  for (const id of RESOURCE_ORDER) {
    const state = readers[id]?.(critter);
    if (state) {
      return { id, ...state };
    }
  }
  return undefined;
}

export function getBattleInfoResourceIndicators(critter: Critter): string[] {
  const resource = getResourceOf(critter);
  if (!resource) {
    return [];
  }
  const { id, value, max, isFree } = resource;
  return [
    `${t(`constellations/hud:resources.${id}`)} ${value}/${max}${isFree ? t("constellations/hud:resources.free") : ""}`,
  ];
}

/** Saves may hold anything, and a node that raised the maximum may have been reset. */
export const clampStacks = (value: number, max: number): number => Math.min(Math.max(Math.floor(value) || 0, 0), max);
