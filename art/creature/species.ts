import type { Design } from "./design";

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

/** All that a drawing and a cry are made from. */
export interface Species {
  id: number;
  form?: string;
  types: readonly [TypeName, TypeName?];
  /** Shared by all relatives. */
  line: string;
  /** 1 for the first of its line. */
  stage: number;
  /** How large the last of its line gets: 0 tiny to 3 huge; 4 is the last boss's alone. */
  size: number;
  /** From 1 for a cub to 0 for one full grown. */
  youth: number;
  design: Design;
}
