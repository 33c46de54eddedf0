import type { MoveId } from "../core/enums/move-id";
import { globalScene } from "../core/global-scene";
import { untilLoaded } from "../core/rendering/late-atlases";
import type { AnimConfig } from "./anim-config";
import { chargeAnims, commonAnims, encounterAnims, getChargeAnim, moveAnims } from "./anim-records";
import { getVideoKey, isVideo } from "./timed-events";

const FRAME_SIZE = 96;

/** Fetches the pictures and sounds of moves whose animations are there; without `startLoad`, somebody else starts. */
export function loadMoveAnimAssets(moves: MoveId[], startLoad = false): Promise<void> {
  const anims = moves.flatMap((move) => {
    const chargeAnim = getChargeAnim(move);
    return [...(moveAnims.get(move) ?? []), ...((chargeAnim !== null && chargeAnims.get(chargeAnim)) || [])];
  });
  return loadAnimAssets(anims as AnimConfig[], startLoad);
}

export function loadCommonAnimAssets(startLoad = false): Promise<void> {
  return loadAnimAssets([...commonAnims.values()], startLoad);
}

export function loadEncounterAnimAssets(startLoad = false): Promise<void> {
  return loadAnimAssets([...encounterAnims.values()], startLoad);
}

export async function loadAnimAssets(anims: AnimConfig[], startLoad: boolean): Promise<void> {
  const shown = anims.filter(({ frames }) => frames.length > 0);
  for (const graphic of new Set(shown.map((anim) => anim.graphic))) {
    if (graphic) {
      globalScene.loadSpritesheet(graphic, "battle_anims", FRAME_SIZE);
    }
  }
  for (const name of new Set(shown.flatMap((anim) => anim.getBackgroundResourceNames()))) {
    if (isVideo(name)) {
      globalScene.loadVideo(getVideoKey(name), "effects");
    } else {
      globalScene.loadImage(name, "battle_anims");
    }
  }
  for (const name of new Set(shown.flatMap((anim) => anim.getSoundResourceNames()))) {
    globalScene.loadSe(name, "battle_anims", name);
  }
  if (startLoad) {
    await untilLoaded();
  }
}
