import { ask } from "../../src/battle/moments";
import type { Stat } from "../../src/core/enums/creature";
import type { Critter } from "../../src/field/critter";
import type { Fighter, Traits } from "../headless/fight";
import { qorvaEffectsOn } from "../../src/constellations/qorva-effects";

/** Round numbers and no type to speak of; its speed gives it its place in the round. */
export const dummy = (species: Fighter[0], SPD: number, traits: Traits = {}): Fighter => [
  species,
  50,
  {
    types: ["NORMAL"],
    ...traits,
    stats: { HP: 1000, ATK: 100, DEF: 100, SPATK: 100, SPDEF: 200, SPD, ...traits.stats },
  },
];

export const seriesFactor = (critter: Critter, stat: Stat): number =>
  Number(ask("statFactor", { critter, stat }).toFixed(3));

/** Attack, Defense, Sp. Atk, Sp. Def. */
export const stagesOf = (critter: Critter): number[] => critter.getStatStages().slice(0, 4);

export const effectsOf = (critter: Critter): string[] => Object.keys(qorvaEffectsOn(critter)).toSorted();
