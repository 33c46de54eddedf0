import { CommonAnim } from "../../core/enums/battle-anim";
import { globalScene } from "../../core/global-scene";
import { beginCutInSpeed, endCutInSpeed } from "../../core/settings/cut-in-speed";
import type { Critter } from "../../field/critter";
import type { AnimSource } from "../anim-config";
import { showCutInFace } from "./face";
import { playOn, register } from "./playing";
import { graphic, ON_SCREEN, targetCell } from "./reel";

/** The sheet's frames: it comes in, pulses, and leaves together with the face. */
const INTRO = [0, 1, 2, 3, 4, 5, 6, 7];
const LOOP = Array.from({ length: 26 }, (_, i) => [6, 5, 6, 7][i % 4]!);
const EXIT = [8, 9, 10, 11, 11, 12];

/** Stretches a square frame over the whole field. */
const WHOLE_FIELD = { ...ON_SCREEN, zoomX: 333.33, zoomY: 187.5 };

export const constellationAnimRecords: ReadonlyMap<CommonAnim, AnimSource> = new Map([
  cutIn(CommonAnim.CONST_CALLING_CARD, "Qorvac-CallingCard"),
  cutIn(CommonAnim.CONST_WISH, "Qorvac-Wish"),
  cutIn(CommonAnim.CONST_ALL_OUT, "Qorvac-AllOut"),
  cutIn(CommonAnim.CONST_SWEET, "Qorvac-Sweet"),
]);

export function getConstellationScripts(): Record<string, CommonAnim[]> {
  return {
    "calling-card": [CommonAnim.CONST_CALLING_CARD],
    wish: [CommonAnim.CONST_WISH],
    "all-out": [CommonAnim.CONST_ALL_OUT],
    sweet: [CommonAnim.CONST_SWEET],
    "sweet-grant": [CommonAnim.CONST_SWEET],
  };
}

/** Announces a command with a close-up of its target, or of its user where it has none. */
export async function playConstellationButtonAnim(key: string, user?: Critter, target?: Critter): Promise<void> {
  const script = getConstellationScripts()[key];
  const anchor = target ?? user;
  if (!script?.length || !anchor) {
    return;
  }
  await Promise.all(script.map(ensureConstellationAnimLoaded));
  beginCutInSpeed();
  let removeFace: (() => void) | undefined;
  const { field } = globalScene;
  const finish = (): void => {
    field.off("destroy", finish);
    removeFace?.();
    endCutInSpeed();
  };
  // When the display is torn down, the animation's timers go with it and it never ends.
  field.once("destroy", finish);
  try {
    removeFace = showCutInFace(anchor);
    for (const anim of script) {
      await playOn(anchor, anim, "[命座动画] 段播放失败");
    }
  } finally {
    finish();
  }
}

export function ensureConstellationAnimLoaded(anim: CommonAnim): Promise<void> {
  return register(anim, constellationAnimRecords.get(anim), "[命座动画]");
}

function cutIn(id: CommonAnim, sheet: string): [CommonAnim, AnimSource] {
  const frames = [...INTRO, ...LOOP, ...EXIT].map((frame) => [targetCell(), graphic(frame, 54, -26, WHOLE_FIELD)]);
  return [id, { id, graphic: sheet, frames, frameTimedEvents: {}, position: 2, hue: 0 }];
}
