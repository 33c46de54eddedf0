import { allSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import { isRestrictedSpecies } from "../dungeons/species";
import { abyssConfigAt, abyssFloorTable, abyssWavePlanAt } from "./floors";
import { abyssRoll } from "./weekly-draws";

const ENEMY_COUNT = 6;
const RESTRICTED_FROM_FLOOR = 6;

/** One for each enemy of the wave. */
export function rollAbyssLevels(floor: number, wave: number): number[] {
  const config = abyssConfigAt(floor);
  const levelOf = (slot: number): number =>
    config ? abyssRoll([floor, wave, "level", slot], ...config.levelRange) : abyssFloorTable[0]!.levelRange[0];
  return (
    abyssWavePlanAt(config, wave)?.levels.slice() ?? Array.from({ length: ENEMY_COUNT }, (_, slot) => levelOf(slot))
  );
}

export function drawAbyssSpecies(floor: number, wave: number, slot: number): CritterSpecies | undefined {
  const minBst = abyssConfigAt(floor)?.minBst ?? Infinity;
  const pool = allSpecies.filter(
    (species) => species.baseTotal >= minBst && (floor >= RESTRICTED_FROM_FLOOR || !isRestrictedSpecies(species)),
  );
  return pool[abyssRoll([floor, wave, "species", slot], 0, pool.length - 1)];
}
