import { MoveId } from "../core/enums/move-id";
import type { CommonAnim } from "../core/enums/battle-anim";
import { globalScene } from "../core/global-scene";
import { beforeTimeout, BRIEF_WAIT_MS } from "../core/platform/timeout";
import type { Critter } from "../field/critter";
import { loadAnimAssets, loadCommonAnimAssets, loadMoveAnimAssets } from "./anim-assets";
import { commonAnims, forgetOldMoveAnims, initCommonAnim, initCommonAnims, initMoveAnim } from "./anim-records";

/** Any battle may show these, and moves whose own animation can't be had look like them. */
const FIRST_MOVES = [MoveId.TACKLE, MoveId.TAIL_WHIP, MoveId.FOCUS_ENERGY, MoveId.STRUGGLE];

let areThere = false;

/** Their pictures and sounds wait for the first turn. */
export async function loadFirstAnimations(isFirstTurn: Promise<unknown>): Promise<void> {
  await Promise.all([initCommonAnims(), ...FIRST_MOVES.map(initMoveAnim), isFirstTurn]);
  await Promise.all([loadCommonAnimAssets(true), loadMoveAnimAssets(FIRST_MOVES, true)]);
  areThere = true;
}

/** The weather of a run that goes on may be shown before its first turn. */
export const isFetchedAhead = (anim: CommonAnim | null): anim is CommonAnim =>
  anim !== null && !areThere && !!globalScene.sys.renderer && globalScene.moveAnimations;

/** Fetches one before all others, and doesn't hold it up for long. */
export async function fetchAhead(anim: CommonAnim): Promise<void> {
  const load = async (): Promise<void> => {
    await initCommonAnim(anim);
    const record = commonAnims.get(anim);
    await loadAnimAssets(record ? [record] : [], true);
  };
  await beforeTimeout(load(), BRIEF_WAIT_MS);
}

/** Keeps the first ones, and those of every move that one of these creatures knows or has borrowed. */
export function forgetUnknownMoveAnims(critters: readonly Critter[]): void {
  const slots = critters.flatMap((critter) => [...critter.moveset, ...(critter.summonData?.moveset ?? [])]);
  forgetOldMoveAnims([...FIRST_MOVES, ...slots.flatMap((slot) => (slot ? [slot.moveId] : []))]);
}
