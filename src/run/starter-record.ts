import type { CritterSpecies } from "../data/species/critter-species";
import type { CritterType, Nature } from "../core/enums/creature";
import type { MoveId } from "../core/enums/move-id";

/** A creature as the player has chosen it for the start of a run. */
export interface StarterRecord {
  species: CritterSpecies;
  /** `BestiaryAttr` bits: colours, gender and form. */
  bestiaryAttr: bigint;
  abilityIndex: number;
  passive: boolean;
  nature: Nature;
  lucaraType?: CritterType;
  moveset?: MoveId[];
  mirevax?: boolean;
  nickname?: string;
}
