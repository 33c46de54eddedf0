import { Stat } from "../../core/enums/creature";
import type { SpeciesId } from "../../core/enums/species-id";
import type { PermanentStat } from "../../core/rules/stats";
import type { EryouData } from "../save/eryou-data";
import { type RevelationCard, revelationMainStatValue } from "./card";
import { equippedRevelationCards } from "./equip";
import {
  applySetBonuses,
  emptyRevelationSetAggregate,
  type RevelationSetAggregate,
  type RevelationSetBonus,
  revelationSetBonuses,
} from "./set-bonuses";
import type { RevelationStatKey } from "./stats";

/** All that some cards give together. `flat` is in stat points, everything else in fractions. */
export interface RevelationBonus {
  flat: Record<"atk" | "spatk" | "def" | "spdef" | "hp" | "spd", number>;
  pct: Record<"atk" | "spatk" | "def" | "spdef" | "hp", number>;
  critRate: number;
  critDmg: number;
  dmgBonus: number;
  penetration: number;
  set: RevelationSetAggregate;
  setList: RevelationSetBonus[];
  /** How many they are. */
  cards: number;
}

/** Worked out anew each time, so that it always follows what is worn. */
export function revelationBonusOf(data: EryouData, rootId: SpeciesId): RevelationBonus {
  return aggregateRevelationCards(equippedRevelationCards(data, rootId));
}

export function aggregateRevelationCards(slots: readonly (RevelationCard | null | undefined)[]): RevelationBonus {
  const cards = slots.filter((card) => !!card);
  const bonus = { ...emptyRevelationBonus(), cards: cards.length, setList: revelationSetBonuses(cards) };
  for (const card of cards) {
    applyStatToBonus(bonus, card.main, revelationMainStatValue(card));
    card.subs.forEach(({ k, v }) => applyStatToBonus(bonus, k, v));
  }
  applySetBonuses(bonus.set, bonus.setList);
  return bonus;
}

/** The fraction first, then the points. */
export function withRevelationBonus(value: number, stat: PermanentStat, bonus: RevelationBonus): number {
  const [fraction, points] = revelationRaiseOf(bonus, stat);
  return value > 0 ? Math.max(Math.floor(value * (1 + fraction) + points), 1) : value;
}

export function revelationRaiseOf(
  { flat, pct, set }: RevelationBonus,
  stat: PermanentStat,
): [fraction: number, points: number] {
  const raises: Record<PermanentStat, [number, number]> = {
    [Stat.HP]: [pct.hp + set.hpPct, flat.hp],
    [Stat.ATK]: [pct.atk, flat.atk],
    [Stat.DEF]: [pct.def + set.defPct, flat.def],
    [Stat.SPATK]: [pct.spatk, flat.spatk],
    [Stat.SPDEF]: [pct.spdef + set.spdefPct, flat.spdef],
    [Stat.SPD]: [set.spdPct, flat.spd],
  };
  return raises[stat];
}

export function emptyRevelationBonus(): RevelationBonus {
  return {
    flat: { atk: 0, spatk: 0, def: 0, spdef: 0, hp: 0, spd: 0 },
    pct: { atk: 0, spatk: 0, def: 0, spdef: 0, hp: 0 },
    critRate: 0,
    critDmg: 0,
    dmgBonus: 0,
    penetration: 0,
    set: emptyRevelationSetAggregate(),
    setList: [],
    cards: 0,
  };
}

/** `value` as a card shows it. A key names its place in the record: "atkPct" adds to `pct.atk`. */
export function applyStatToBonus(bonus: RevelationBonus, key: RevelationStatKey, value: number): void {
  if (key === "critRate" || key === "critDmg" || key === "dmgBonus" || key === "penetration") {
    bonus[key] += value / 100;
  } else if (key.endsWith("Pct")) {
    bonus.pct[key.slice(0, -"Pct".length) as keyof RevelationBonus["pct"]] += value / 100;
  } else {
    bonus.flat[key.slice(0, -"Flat".length) as keyof RevelationBonus["flat"]] += value;
  }
}
