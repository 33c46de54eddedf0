import type { CritterType } from "../../core/enums/creature";
import { RevelationSpecialSet } from "../../core/enums/eryou";
import { isSpaceRevelationCard, type RevelationCard, revelationCardSetKey } from "./card";
import type { RevelationSetKey, RevelationSpaceKind } from "./sets";

/** Four pieces give their value in place of that of two. */
// oxfmt-ignore
export const TYPE_SET_VALUES: Record<RevelationSpaceKind, Record<2 | 4, number>> = {
  atk: { 2: 0.05, 4: 0.15 },
  def: { 2: 0.05, 4: 0.15 },
  spd: { 2: 0.02, 4: 0.06 },
  hp:  { 2: 0.03, 4: 0.09 },
};

interface SpecialSetRules {
  /** Under any other space card the set does nothing. */
  needs: RevelationSpaceKind;
  /** Two pieces do for the wearer what a type set of this kind would. */
  wearer: [effect: RevelationSpaceKind, value: number];
  /** Four do this for the whole party as well. */
  team: [effect: keyof RevelationTeamSetEffect, value: number];
}

// oxfmt-ignore
export const SPECIAL_SET_RULES: Record<RevelationSpecialSet, SpecialSetRules> = {
  [RevelationSpecialSet.BULWARK]: { needs: "def", wearer: ["def", 0.05], team: ["dmgTakenCut", 0.08] },
  [RevelationSpecialSet.EDGE]:    { needs: "atk", wearer: ["spd", 0.03], team: ["dmgDealt",    0.08] },
  [RevelationSpecialSet.AEGIS]:   { needs: "hp",  wearer: ["hp",  0.03], team: ["shieldRatio", 0.2] },
};

/** Of a special set or of a type set. Values are fractions, here and below. */
export interface RevelationSetBonus {
  kind: RevelationSpaceKind;
  special?: RevelationSpecialSet;
  attr?: CritterType;
  pieces: 2 | 4;
  value: number;
}

/** What sets give their wearer. */
export interface RevelationSetAggregate {
  defPct: number;
  spdefPct: number;
  hpPct: number;
  spdPct: number;
  moveDmg: Partial<Record<CritterType, number>>;
}

/** What sets give the whole party. */
export interface RevelationTeamSetEffect {
  dmgTakenCut: number;
  dmgDealt: number;
  /** Of the wearer's maximum HP. */
  shieldRatio: number;
}

/** Special sets first. Without a space card there are none at all. */
export function revelationSetBonuses(cards: readonly RevelationCard[]): RevelationSetBonus[] {
  const kind = cards.find(isSpaceRevelationCard)?.kind;
  if (!kind) {
    return [];
  }
  const counts = new Map<RevelationSetKey, number>();
  for (const key of cards.flatMap((card) => revelationCardSetKey(card) ?? [])) {
    counts.set(key, (counts.get(key) ?? 0) + 1);
  }
  const sets = [...counts].filter(([, count]) => count >= 2);
  return [
    ...sets.flatMap(([key, count]) => (typeof key === "string" ? specialSetBonuses(kind, key, count) : [])),
    ...sets.flatMap(([key, count]) => (typeof key === "number" ? typeSetBonus(kind, key, count) : [])),
  ];
}

function specialSetBonuses(
  kind: RevelationSpaceKind,
  special: RevelationSpecialSet,
  count: number,
): RevelationSetBonus[] {
  const { needs, wearer, team } = SPECIAL_SET_RULES[special];
  const steps: RevelationSetBonus[] = [
    { kind, special, pieces: 2, value: wearer[1] },
    { kind, special, pieces: 4, value: team[1] },
  ];
  return needs === kind ? steps.filter(({ pieces }) => pieces <= count) : [];
}

function typeSetBonus(kind: RevelationSpaceKind, attr: CritterType, count: number): RevelationSetBonus {
  const pieces = count >= 4 ? 4 : 2;
  return { kind, attr, pieces, value: TYPE_SET_VALUES[kind][pieces] };
}

export function emptyRevelationSetAggregate(): RevelationSetAggregate {
  return { defPct: 0, spdefPct: 0, hpPct: 0, spdPct: 0, moveDmg: {} };
}

export const isTeamBonus = ({ special, pieces }: RevelationSetBonus): boolean => !!special && pieces === 4;

export function applySetBonuses(aggregate: RevelationSetAggregate, entries: readonly RevelationSetBonus[]): void {
  for (const { kind, special, attr, value } of entries.filter((entry) => !isTeamBonus(entry))) {
    switch (special ? SPECIAL_SET_RULES[special].wearer[0] : kind) {
      case "atk":
        aggregate.moveDmg[attr!] = (aggregate.moveDmg[attr!] ?? 0) + value;
        break;
      case "def":
        aggregate.defPct += value;
        aggregate.spdefPct += value;
        break;
      case "spd":
        aggregate.spdPct += value;
        break;
      case "hp":
        aggregate.hpPct += value;
    }
  }
}
