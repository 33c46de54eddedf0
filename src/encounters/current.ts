import { globalScene } from "../core/global-scene";
import type { MysteryEncounter } from "./mystery-encounter";

/** The live encounter of this wave. `Misc` is what its definition keeps in `misc`. */
export function getEncounter<Misc = unknown>(): MysteryEncounter & { misc: Misc } {
  return globalScene.currentBattle!.mysteryEncounter as MysteryEncounter & { misc: Misc };
}
