import type { SpeciesId } from "../core/enums/species-id";
import { globalScene } from "../core/global-scene";
import { t } from "../core/text/i18n";
import type { Critter } from "../field/critter";
import type { NodeChoice, NodeMode, PtSoudacheData } from "../pt/records";

// Every line has six nodes, lit one after the other and for good. A series makes some of them its own.

export const NODES = [1, 2, 3, 4, 5, 6];

/** Its texts are there once `loadLateTexts("constellations")` has settled. */
export interface ConstellationNode {
  readonly name: string;
  readonly description: string;
  /** "jieming" on the node that makes a supporter. */
  readonly id?: string;
}

export type SeriesTag = "jieming" | "guard" | "synergy" | "dominion" | "rebel";

export interface ConstellationSeriesOptions {
  exclusiveNodes: number[];
  seriesTag: SeriesTag;
}

const styleOf = (tag: SeriesTag, color: string): { readonly label: string; color: string } => ({
  get label() {
    return t(`constellations/nodes:tags.${tag}`);
  },
  color,
});

export const constellationSeriesStyles = {
  jieming: styleOf("jieming", "#d977f0"),
  guard: styleOf("guard", "#7ee08a"),
  synergy: styleOf("synergy", "#ffd75e"),
  dominion: styleOf("dominion", "#ff7a5c"),
  rebel: styleOf("rebel", "#6bc7ff"),
};

/** The six nodes whose texts stand under `nodes` in a namespace. */
export function nodesOf(namespace: string, firstId?: string): ConstellationNode[] {
  return NODES.map((node) => ({
    id: node === 1 ? firstId : undefined,
    get name() {
      return t(`${namespace}:nodes.${node}.name`);
    },
    get description() {
      return t(`${namespace}:nodes.${node}.description`);
    },
  }));
}

export const genericConstellationNodes = nodesOf("constellations/nodes");

const ownNodes = new Map<SpeciesId, ConstellationNode[]>();
const seriesOptions = new Map<SpeciesId, ConstellationSeriesOptions>();

/** A part that is left out stays as it is. */
export function registerConstellation(
  root: SpeciesId,
  nodes?: ConstellationNode[],
  options?: ConstellationSeriesOptions,
): void {
  if (nodes) {
    ownNodes.set(root, nodes);
  }
  if (options) {
    seriesOptions.set(root, options);
  }
}

export function getConstellations(root: SpeciesId): ConstellationNode[] {
  return genericConstellationNodes.map((generic, i) => ownNodes.get(root)?.[i] ?? generic);
}

export function hasJiemingNode(root: SpeciesId): boolean {
  return !!ownNodes.get(root)?.some(({ id }) => id?.startsWith("jieming"));
}

export function constellationSeriesTag(root: SpeciesId): SeriesTag | undefined {
  return seriesOptions.get(root)?.seriesTag;
}

export function hasExclusiveNode(root: SpeciesId, node: number): boolean {
  return !!seriesOptions.get(root)?.exclusiveNodes.includes(node);
}

/** How many nodes are lit. */
export function constellationLevel(data: PtSoudacheData | undefined, root: SpeciesId): number {
  return Math.min(Math.max(Math.floor(data?.constellations?.[root] ?? 0) || 0, 0), NODES.length);
}

export function constellationNodeMode(root: SpeciesId, node: number, data?: PtSoudacheData): NodeMode {
  return hasExclusiveNode(root, node) ? "exclusive" : (data?.constellationModes?.[root]?.[node] ?? "generic");
}

/** Whether the node is lit, and its series' own. */
export function constellationNodeIsExclusive(root: SpeciesId, node: number, data: PtSoudacheData | undefined): boolean {
  return constellationLevel(data, root) >= node && constellationNodeMode(root, node, data) === "exclusive";
}

/** A creature, or only what it would be. */
export type OfSpecies = Pick<Critter, "species">;

/** The test of every series. The levels are the player's, but it doesn't ask whose the creature is. */
export function seriesNodeActive(members: readonly SpeciesId[], critter: OfSpecies | undefined, node: number): boolean {
  const root = critter?.species.getRootSpeciesId();
  return (
    root !== undefined &&
    members.includes(root) &&
    constellationNodeIsExclusive(root, node, globalScene.gameData.ptSoudacheData)
  );
}

/** May be 0, which is a type. */
export function constellationChoice(
  data: PtSoudacheData | undefined,
  root: SpeciesId,
  node: number,
): NodeChoice | undefined {
  return data?.constellationChoices?.[root]?.[node];
}
