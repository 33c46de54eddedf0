export type TypeName =
  | "normal"
  | "fighting"
  | "flying"
  | "poison"
  | "ground"
  | "rock"
  | "bug"
  | "ghost"
  | "steel"
  | "fire"
  | "water"
  | "grass"
  | "electric"
  | "psychic"
  | "ice"
  | "dragon"
  | "dark"
  | "fairy";

export type PlanName =
  | "quadruped"
  | "biped"
  | "serpent"
  | "bird"
  | "fish"
  | "insect"
  | "blob"
  | "plant"
  | "golem"
  | "spirit"
  | "dragon"
  | "crab"
  | "jelly";

/** All a drawing is made from. Everything not given follows from the line and the seed. */
export interface Species {
  id: number;
  types: readonly [TypeName, TypeName?];
  plan: PlanName;
  /** 0 tiny to 3 huge. */
  size: number;
  /** 1 for the first of its line. */
  stage: number;
  /** How many stages the line has. */
  stages: number;
  /** Shared by all relatives: it decides their colours and family traits. */
  line: string;
  /** Another form of the same species: same body, other coat, more to show. */
  form?: string;
  /** One of the great ones: full grown, with both signs and a ring of light. */
  legend?: boolean;
  /** Fixes traits that would otherwise be drawn from the line. */
  traits?: Partial<import("./traits.ts").Traits>;
}
