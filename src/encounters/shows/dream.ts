import { BACKGROUND_FILM, FILM_SCALE } from "../../battle/phases/growth/evolution-scene";
import { Sparkles } from "../../battle/phases/growth/sparkles";
import { globalScene } from "../../core/global-scene";
import { tween, wait } from "../../core/rendering/tween";
import type { Critter } from "../../field/critter";
import { Stage } from "./stage";

// The weird dream, in which each member turns into its new self.

type Sprite = Phaser.GameObjects.Sprite;
type Lane = [dx: number, dy: number];

interface Change {
  previousCritter: Critter;
  newCritter: Critter;
}

/** Centre, left and right. */
// oxfmt-ignore
const LANES: Lane[] = [[0, 0], [-100, -15], [100, -15]];
const LANE_DELAY_MS = 4000;
export const DREAM_FADE_MS = 3000;
const WHITE = 0xffffff;

export function doShowDreamBackground(delay: number): Stage {
  const stage = new Stage("Dream Background");
  stage.room.setVisible(false);
  if (globalScene.cache.video.exists(BACKGROUND_FILM)) {
    stage.add(globalScene.add.video(0, 0, BACKGROUND_FILM).setOrigin(0).setScale(FILM_SCALE).play(true));
  }
  void stage.fadeIn(DREAM_FADE_MS, delay);
  return stage;
}

/** Up to three take turns in the centre; more go side by side. */
export async function playTransformations(stage: Stage, changes: Change[]): Promise<void> {
  const lanes = changes.length <= LANES.length ? LANES.slice(0, 1) : LANES;
  await Promise.all(
    lanes.map(async (lane, k) => {
      await wait(k * LANE_DELAY_MS);
      for (const change of changes.filter((_, i) => i % lanes.length === k)) {
        await doCritterTransformationSequence(stage, change, lane);
      }
    }),
  );
}

/** Resolves as the new creature begins to fade. */
async function doCritterTransformationSequence(stage: Stage, change: Change, [dx, dy]: Lane): Promise<void> {
  const [before, beforeLight] = stage.addFigure(change.previousCritter, WHITE, dx, dy);
  const [after, afterLight] = stage.addFigure(change.newCritter, WHITE, dx, dy);
  const sparkles = new Sparkles(stage, stage.centerX + dx, stage.centerY, dy);

  await tween({ targets: before.setAlpha(0).setVisible(true), alpha: 1, duration: 2000, ease: "Cubic.easeInOut" });
  sparkles.spiralUpward();
  await tween({ targets: beforeLight.setAlpha(0).setVisible(true), alpha: 1, duration: 1000 });
  before.setVisible(false);
  await wait(700);
  sparkles.arcDownward();
  await wait(1000);
  await doCycle(1.5, 6, beforeLight, afterLight.setScale(0.25).setVisible(true));
  after.setVisible(true);
  sparkles.circleInward();
  await wait(900);
  await tween({ targets: afterLight, alpha: 0, delay: 150, duration: 1500 });
  await wait(3000);
  void tween({ targets: after, alpha: 0, delay: 150, duration: 2000 });
}

/** The two swap sizes ever faster, until only the new one is left. */
async function doCycle(firstSpeed: number, finalSpeed: number, before: Sprite, after: Sprite): Promise<void> {
  for (let speed = firstSpeed; speed <= finalSpeed; speed += 0.5) {
    const timing = { duration: 500 / speed, ease: "Cubic.easeInOut", yoyo: speed !== finalSpeed };
    await Promise.all([
      tween({ targets: before, scale: 0.25, ...timing }),
      tween({ targets: after, scale: 1, ...timing }),
    ]);
  }
  before.setVisible(false);
}
