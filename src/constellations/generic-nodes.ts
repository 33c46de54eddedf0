import { CritterType } from "../core/enums/creature";
import type { SpeciesId } from "../core/enums/species-id";
import { t } from "../core/text/i18n";
import type { NodeChoice, PtSoudacheData } from "../pt/records";
import { constellationChoice, constellationLevel, constellationNodeMode } from "./nodes";

// What a node does that no series has made its own, and what the player chooses for it.

export interface ChoiceOption {
  value: NodeChoice;
  readonly label: string;
}

/** In the order of the stats. */
const STATS = ["hp", "atk", "def", "spatk", "spdef", "spd"];
const TYPES = Array.from({ length: CritterType.FAIRY + 1 }, (_, type) => type);
const GAIN_KINDS = ["pt", "money", "ptSettle"] as const;
export type GainKind = (typeof GAIN_KINDS)[number];

const STAT_NODES: [node: number, points: number][] = [
  [1, 15],
  [2, 20],
  [5, 25],
];
const TYPE_NODE = 3;
const GAIN_NODE = 4;
const DOUBLING_NODE = 6;

const CHOICES: Record<number, readonly NodeChoice[]> = { 1: STATS, 2: STATS, 3: TYPES, 4: GAIN_KINDS, 5: STATS };

export function constellationChoiceOptions(
  root: SpeciesId,
  node: number,
  mode = constellationNodeMode(root, node),
): ChoiceOption[] | undefined {
  const optionOf = (value: NodeChoice): ChoiceOption => ({
    value,
    get label() {
      return t(`constellations/nodes:choices.${typeof value === "number" ? CritterType[value] : value}`);
    },
  });
  return mode === "exclusive" ? undefined : CHOICES[node]?.map(optionOf);
}

type Block = PtSoudacheData | undefined;

const isLitAsGeneric = (root: SpeciesId, node: number, data: Block): boolean =>
  constellationLevel(data, root) >= node && constellationNodeMode(root, node, data) !== "exclusive";

const activeChoice = (root: SpeciesId, node: number, data: Block): NodeChoice | undefined =>
  isLitAsGeneric(root, node, data) ? constellationChoice(data, root, node) : undefined;

export function applyConstellationBaseStats(stats: number[], root: SpeciesId, data: Block): void {
  const times = isLitAsGeneric(root, DOUBLING_NODE, data) ? 2 : 1;
  for (const [node, points] of STAT_NODES) {
    const stat = STATS.indexOf(activeChoice(root, node, data) as string);
    if (stat !== -1) {
      stats[stat]! += points * times;
    }
  }
}

export function constellationBaseStatBonus(root: SpeciesId, data: Block): number[] {
  const bonus = STATS.map(() => 0);
  applyConstellationBaseStats(bonus, root, data);
  return bonus;
}

export function constellationTypeMultiplier(type: CritterType, root: SpeciesId, data: Block): number {
  return activeChoice(root, TYPE_NODE, data) === type ? 1.2 : 1;
}

export function constellationGainMultiplier(kind: GainKind, root: SpeciesId, data: Block): number {
  return activeChoice(root, GAIN_NODE, data) === kind ? 1.15 : 1;
}
