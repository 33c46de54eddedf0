import { MoveId } from "../core/enums/move-id";
import type { Critter } from "../field/critter";
import { loadCommonAnimAssets, loadMoveAnimAssets } from "./anim-assets";
import { forgetOldMoveAnims, initCommonAnims, initMoveAnim } from "./anim-records";

/** Any battle may show these, and moves whose own animation can't be had look like them. */
const FIRST_MOVES = [MoveId.TACKLE, MoveId.TAIL_WHIP, MoveId.FOCUS_ENERGY, MoveId.STRUGGLE];

/** Their pictures and sounds wait for the first turn. */
export async function loadFirstAnimations(isFirstTurn: Promise<unknown>): Promise<void> {
  await Promise.all([initCommonAnims(), ...FIRST_MOVES.map(initMoveAnim), isFirstTurn]);
  await Promise.all([loadCommonAnimAssets(true), loadMoveAnimAssets(FIRST_MOVES, true)]);
}

/** Keeps the first ones, and those of every move that one of these creatures knows or has borrowed. */
export function forgetUnknownMoveAnims(critters: readonly Critter[]): void {
  const slots = critters.flatMap((critter) => [...critter.moveset, ...(critter.summonData?.moveset ?? [])]);
  forgetOldMoveAnims([...FIRST_MOVES, ...slots.flatMap((slot) => (slot ? [slot.moveId] : []))]);
}
