import { BattleSceneEventType } from "../core/enums/battle";
import { MoveId } from "../core/enums/move-id";
import { globalScene } from "../core/global-scene";
import { loadCommonAnimAssets, loadMoveAnimAssets } from "./anim-assets";
import { initCommonAnims, initMoveAnim } from "./anim-records";

/** Any battle may show these, and moves whose own animation can't be had look like them. */
const FIRST_MOVES = [MoveId.TACKLE, MoveId.TAIL_WHIP, MoveId.FOCUS_ENERGY, MoveId.STRUGGLE];

/** They come while the player is at the title; their pictures and sounds while he thinks about his first turn. */
export async function loadFirstAnimations(): Promise<void> {
  if (!globalScene.sys.renderer) {
    return;
  }
  const isFirstTurn = new Promise((resolve) => {
    globalScene.eventTarget.addEventListener(BattleSceneEventType.TURN_INIT, resolve, { once: true });
  });
  await Promise.all([initCommonAnims(), ...FIRST_MOVES.map(initMoveAnim), isFirstTurn]);
  await Promise.all([loadCommonAnimAssets(true), loadMoveAnimAssets(FIRST_MOVES, true)]);
}
