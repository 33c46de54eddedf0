import { CritterType } from "../../core/enums/creature";
import { SpeciesId } from "../../core/enums/species-id";
import { LucaraAIMode } from "../../core/enums/trainer";
import { randSeedItem } from "../../core/random";
import type { EnemyCritter } from "../../field/enemy-critter";
import type { TrainerConfig } from "../trainer-config";

/** Which members a trainer lucaralizes as soon as they stand on the field. */
export class TrainerAI {
  lucaraMode: LucaraAIMode;
  readonly instantLucaras: number[] = [];

  constructor(lucaraMode = LucaraAIMode.NO_LUCARA) {
    this.lucaraMode = lucaraMode;
  }

  setInstantLucara(index: number): void {
    this.lucaraMode = LucaraAIMode.INSTANT_LUCARA;
    this.instantLucaras.push(index);
  }
}

/** Chooses members of a party that has just been made, the one at `slot` first; below 0 counts from the end. */
export function pickLucaras(config: TrainerConfig, party: EnemyCritter[], count: number, slot?: number): void {
  const { specialtyType } = config;
  const takesNimbrel = !config.hasSpecialtyType() || specialtyType === CritterType.BUG;
  const candidates = party.flatMap(({ species }, index) =>
    takesNimbrel || species.speciesId !== SpeciesId.NIMBREL ? [index] : [],
  );
  const wanted = slot === undefined ? -1 : (slot + party.length) % party.length;
  for (let left = Math.min(count, party.length); left > 0 && candidates.length > 0; left--) {
    const index = candidates.includes(wanted) ? wanted : randSeedItem(candidates);
    candidates.splice(candidates.indexOf(index), 1);
    if (config.hasSpecialtyType()) {
      party[index]!.lucaraType = specialtyType!;
    }
    config.trainerAI.setInstantLucara(index);
  }
}
