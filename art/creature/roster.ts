import { Rng } from "../random";
import type { PlanName, Species, TypeName } from "./species";

const TYPES: readonly TypeName[] = [
  "normal",
  "fighting",
  "flying",
  "poison",
  "ground",
  "rock",
  "bug",
  "ghost",
  "steel",
  "fire",
  "water",
  "grass",
  "electric",
  "psychic",
  "ice",
  "dragon",
  "dark",
  "fairy",
];

/** Bodies that suit a type, the likelier ones named more often. */
const BODIES: Record<TypeName, readonly PlanName[]> = {
  normal: ["quadruped", "quadruped", "biped", "bird", "blob"],
  fighting: ["biped", "biped", "quadruped"],
  flying: ["bird", "bird", "bird", "dragon"],
  poison: ["serpent", "blob", "quadruped", "jelly", "insect"],
  ground: ["quadruped", "biped", "golem", "serpent"],
  rock: ["golem", "quadruped", "biped", "crab"],
  bug: ["insect"],
  ghost: ["spirit", "spirit", "blob", "plant"],
  steel: ["golem", "quadruped", "insect", "bird"],
  fire: ["quadruped", "biped", "serpent", "spirit", "bird"],
  water: ["fish", "fish", "quadruped", "biped", "serpent", "crab", "jelly"],
  grass: ["plant", "plant", "quadruped", "biped"],
  electric: ["quadruped", "biped", "bird", "spirit", "insect"],
  psychic: ["spirit", "biped", "quadruped", "bird"],
  ice: ["quadruped", "golem", "fish", "spirit", "biped"],
  dragon: ["dragon", "dragon", "serpent"],
  dark: ["quadruped", "quadruped", "biped", "bird", "serpent"],
  fairy: ["plant", "quadruped", "spirit", "blob", "bird"],
};

/** What some bodies turn into when they are full grown. */
const BECOMES: Partial<Record<PlanName, readonly PlanName[]>> = {
  quadruped: ["biped", "dragon"],
  fish: ["serpent", "dragon"],
  serpent: ["dragon"],
  blob: ["spirit", "golem"],
  plant: ["biped"],
  jelly: ["spirit"],
  biped: ["golem", "dragon"],
};

/** A full cast for trying the artist out; the game feeds it from its own species table. */
export function roster(count: number, seed = "roster"): Species[] {
  const rng = new Rng(seed);
  const all: Species[] = [];
  for (let n = 0; all.length < count; n++) {
    const first = TYPES[n % TYPES.length];
    const second = rng.chance(0.5) ? rng.pick(TYPES.filter((t) => t !== first)) : undefined;
    const plan = rng.pick(BODIES[second && rng.chance(0.3) ? second : first]);
    const stages = rng.pick([1, 2, 2, 3, 3, 3]);
    const big = rng.pick([0, 0, 1]);
    const legend = n % 17 === 16;
    const last = rng.chance(0.3) ? rng.pick(BECOMES[plan] ?? [plan]) : plan;
    if (legend) {
      all.push({
        id: all.length + 1,
        types: [first, second],
        plan: last,
        size: 3,
        stage: 1,
        stages: 1,
        line: `${seed}-${n}`,
        legend,
      });
      continue;
    }
    for (let stage = 1; stage <= stages && all.length < count; stage++) {
      all.push({
        id: all.length + 1,
        types: [first, second],
        plan: stage === 3 ? last : plan,
        size: Math.min(3, stage - 1 + big + (stages === 1 ? 1 : 0)),
        stage,
        stages,
        line: `${seed}-${n}`,
      });
    }
  }
  return all;
}
