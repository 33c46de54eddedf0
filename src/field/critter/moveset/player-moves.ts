import { StatusEffect } from "../../../core/enums/creature";
import type { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import { Overrides } from "../../../core/overrides";
import { Status } from "../../../core/rules/status";
import type { CritterSource } from "../../critter";
import { CritterMove } from "../../critter-move";
import type { PlayerCritter } from "../../player-critter";
import { getMachineMoves } from "./machine-moves";

export function finishPlayerCritter(critter: PlayerCritter, source: CritterSource | undefined): void {
  if (Overrides.STATUS_OVERRIDE !== StatusEffect.NONE) {
    critter.status = new Status(Overrides.STATUS_OVERRIDE, 0, 4);
  }
  if (Overrides.SHINY_OVERRIDE !== null) {
    critter.shiny = Overrides.SHINY_OVERRIDE;
    if (critter.shiny) {
      critter.initShinySparkle();
    }
  }
  if (critter.shiny && Overrides.VARIANT_OVERRIDE !== null) {
    critter.variant = Overrides.VARIANT_OVERRIDE;
  }
  if (!source) {
    critter.moveset = [];
    if (globalScene.gameMode.isDaily) {
      critter.generateAndPopulateMoveset();
    }
  }
  critter.generateCompatibleTms();
}

export function generateCompatibleTms(critter: PlayerCritter): void {
  critter.compatibleTms = getMachineMoves(critter);
}

/** The moves that the player has chosen for a starter, as far as it may have them. */
export function tryPopulateMoveset(critter: PlayerCritter, moves: MoveId[]): boolean {
  const form = critter.getSpeciesForm();
  const starter = globalScene.gameData.starterData[form.getRootSpeciesId()];
  if (!form.validateStarterMoveset(moves, starter?.eggMoves ?? 0, starter?.eggMoveOverride)) {
    return false;
  }
  critter.moveset = moves.map((move) => new CritterMove(move));
  return true;
}

export function copyMoveset(critter: PlayerCritter): CritterMove[] {
  return critter.moveset.flatMap((slot) =>
    slot ? new CritterMove(slot.moveId, 0, slot.ppUp, slot.maxPpOverride) : [],
  );
}
