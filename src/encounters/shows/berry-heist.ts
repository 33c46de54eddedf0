import { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { randInt } from "../../core/random";
import { tween, wait } from "../../core/rendering/tween";
import { untilLoaded } from "../../core/rendering/late-atlases";
import { getEncounter } from "../current";
import type { IntroSpriteConfig } from "../intro/visuals";
import { hop } from "./hop";

// A Pabsy robs the party, piles up the berries, and may get to eat them.

/** In the order in which they are drawn, each over the ones before it. */
// oxfmt-ignore
const PILE: [berry: string, x: number, y: number][] = [
  ["lum", 7, -14], ["salac", 2, 4], ["lansat", 32, 5], ["liechi", 6, -5], ["sitrus", 7, 8], ["enigma", 26, -4],
  ["leppa", 16, -27], ["petaya", 30, -17], ["ganlon", 16, -11], ["apicot", 14, -2], ["starf", 18, 9],
];
const STACKING_ORDER = "starf sitrus lansat salac apicot enigma liechi ganlon lum petaya leppa".split(" ");

/** The first Pabsy only casts the shadow, which stays on the ground while the second one leaps about. */
export const HEIST_CAST: IntroSpriteConfig[] = [
  { species: SpeciesId.PABSY, hasShadow: true, alpha: 0.001, repeat: true, x: -5 },
  { species: SpeciesId.PABSY, repeat: true, x: -5 },
  ...PILE.map(([berry, x, y]) => ({
    spriteKey: `${berry}_berry`,
    fileRoot: "items",
    isItem: true,
    hidden: true,
    x,
    y,
  })),
];
const THIEF = 1;

export function loadHeistSounds(): Promise<void> {
  globalScene.loadSe("VNSFX- Bug Bite", "battle_anims");
  globalScene.loadSe("Follow Me", "battle_anims", "Follow Me.mp3");
  return untilLoaded();
}

export async function doPabsySpriteSteal(): Promise<void> {
  const [thief] = getEncounter().introVisuals!.getSpriteAtIndex(THIEF);
  const jerk = (): string => (randInt(2) ? "+=5" : "-=5");
  globalScene.playSound("battle_anims/Follow Me");
  await tween({ targets: thief, x: "-=65", y: "+=75", scale: 1.1, duration: 500, ease: "Cubic.easeOut" });
  for (let i = 0; i < 6; i++) {
    await tween({ targets: thief, x: jerk(), y: jerk(), duration: 50, yoyo: true });
  }
  await tween({ targets: thief, x: "+=65", y: "-=75", scale: 1, duration: 500, ease: "Cubic.easeOut" });
  await hop(thief, 20, 300);
  await hop(thief, 20, 300);
}

export async function doPabsyEatBerries(): Promise<void> {
  const [thief] = getEncounter().introVisuals!.getSpriteAtIndex(THIEF);
  for (let bite = 0; bite < 6; bite++) {
    if (bite % 2 === 0) {
      globalScene.playSound("battle_anims/VNSFX- Bug Bite");
    }
    await hop(thief, 8, 150);
  }
}

/** It grows berry by berry, or is eaten from the top. */
export function doBerrySpritePile(isEating = false): void {
  const visuals = getEncounter().introVisuals!;
  (isEating ? STACKING_ORDER.toReversed() : STACKING_ORDER).forEach((berry, turn) => {
    const pair = visuals.getSpriteAtIndex(THIEF + 1 + PILE.findIndex(([name]) => name === berry));
    globalScene.time.delayedCall(150 * turn + 400, () => {
      pair.forEach((sprite) => sprite.setVisible(!isEating));
      if (berry === "petaya" && !isEating) {
        void wait(200).then(() => doBerryBounce(pair, 30, 500));
      }
    });
  });
}

/** It rolls off the pile, and every bounce is shorter than the last. */
async function doBerryBounce(targets: Phaser.GameObjects.Sprite[], drop: number, duration: number): Promise<void> {
  const arc = (dy: number, factor: number, ease: string): Promise<void> =>
    tween({ targets, y: `+=${dy}`, x: `+=${factor ** 2 * 10}`, duration: factor * duration, ease });
  await arc(drop, 1, "Cubic.easeIn");
  for (let factor = 0.5, height = drop / 2; factor > 0.005; factor /= 2, height *= factor) {
    await arc(-height, factor, "Cubic.easeOut");
    await arc(height, factor, "Cubic.easeIn");
  }
}
