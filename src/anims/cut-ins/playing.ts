import { CommonAnim } from "../../core/enums/battle-anim";
import type { Critter } from "../../field/critter";
import { loadCommonAnimAssets } from "../anim-assets";
import { AnimConfig, type AnimSource } from "../anim-config";
import { commonAnims } from "../anim-records";
import { CommonBattleAnim } from "../battle-anim";

/** Makes a record one of the common animations, unless its place is taken, and fetches its sheet and sounds. */
export async function register(anim: CommonAnim, record: AnimSource | undefined, logTag: string): Promise<void> {
  if (commonAnims.has(anim) || !record) {
    return;
  }
  try {
    commonAnims.set(anim, new AnimConfig(record));
    await loadCommonAnimAssets(true);
  } catch (error) {
    console.warn(`${logTag} 动画配置初始化失败（${CommonAnim[anim]}）`, error);
  }
}

/** The anchor is both user and target. An animation that cannot be started is over at once. */
export function playOn(anchor: Critter, anim: CommonAnim, warning: string): Promise<void> {
  return new Promise<void>((resolve) => new CommonBattleAnim(anim, anchor, anchor).play(false, resolve)).catch(
    (error: unknown) => console.warn(`${warning}（${CommonAnim[anim]}）`, error),
  );
}
