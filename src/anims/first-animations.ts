import { MoveId } from "../core/enums/move-id";
import { loadCommonAnimAssets, loadMoveAnimAssets } from "./anim-assets";
import { initCommonAnims, initMoveAnim } from "./anim-records";

/** Any battle may show these, and moves whose own animation can't be had look like them. */
const FIRST_MOVES = [MoveId.TACKLE, MoveId.TAIL_WHIP, MoveId.FOCUS_ENERGY, MoveId.STRUGGLE];

/** Their pictures and sounds wait for the first turn. */
export async function loadFirstAnimations(isFirstTurn: Promise<unknown>): Promise<void> {
  await Promise.all([initCommonAnims(), ...FIRST_MOVES.map(initMoveAnim), isFirstTurn]);
  await Promise.all([loadCommonAnimAssets(true), loadMoveAnimAssets(FIRST_MOVES, true)]);
}
