import type { Picture } from "../ui/picture";
import { THINGS } from "../ui/things";
import { built, GOLD, lit, ROSE, shining, toSheet } from "./frames";
import { BURSTS, eye, type Glow, seal, SHAPES, star } from "./glows";
import { drop, type Element, flame, heart, note } from "./sheet";

const RAINBOW: readonly Element[] = ["fairy", "electric", "ice", "grass", "psychic", "water"];
const stuffOf = (element: Element) => ({ body: flame(element)[2]!, accent: flame(element)[4]! });
const clear = (count: number): undefined[] => Array.from({ length: count }, () => undefined);

const tile: Glow = (x, y) => {
  const hex = Math.max(Math.abs(x), Math.abs(x) * 0.5 + Math.abs(y) * 0.87);
  return hex > 0.86 ? -1 : hex > 0.66 ? 1 : x + y < 0 ? 0.35 : 0.1;
};
const halo: Glow = (x, y) => Math.max(SHAPES.spark(x * 0.5, y * 0.5), 0.9 - Math.abs(Math.hypot(x, y) - 0.8) * 9);
/** A hoop that is higher the later it is. */
const hoop: Glow = (x, y, k) => 1 - Math.abs(Math.hypot(x / 0.66, (y - 0.62 + 1.3 * k) / 0.17) - 1) * 4;
const question = (scale: number): Picture => built(THINGS.question, stuffOf("psychic"), scale);

/** The frames that the skills of a squad's supporter show. Their records count on each frame's place. */
const FRAMES: Readonly<Record<string, () => (Picture | undefined)[]>> = {
  "VNAS- Follow Me": () => [undefined, lit(halo, flame("electric"))],
  "VNAS- Recovery": () => [...shining(BURSTS.star, flame("fairy"), 7, 0.55), lit(seal, flame("psychic"), 0, 0.62)],
  "VNAS- Crafty Shield": () => [lit(tile, flame("dragon"), 0, 0.24)],
  "VNAS- Sparkling Aria": () => [
    ...RAINBOW.map((element, i) => lit(SHAPES.bubble, flame(i % 2 ? "water" : element), 0, 0.9 - 0.09 * i)),
    ...shining(BURSTS.splash, flame("water"), 5, 0.55),
    undefined,
    ...[0.2, 0.26, 0.32].map((size) => lit(SHAPES.spark, flame("ice"), 0, size)),
  ],
  "VNAS- Love": () => [0.6, 0.6, 0.7, 1.1, 1.7, 1.5].map((scale) => built(heart, ROSE, scale)),
  "VNAS- Sound": () => [...clear(30), ...RAINBOW.map((element, i) => built(note, stuffOf(element), 1.2, 30 - 12 * i))],
  "GEN8- Decorate": () => [
    lit(star, flame("electric"), 0, 0.22),
    built(THINGS.sweet, ROSE, 0.8),
    built(THINGS.sweet, stuffOf("ice"), 0.8),
    built(THINGS.flower, GOLD, 0.7),
    undefined,
    ...shining(BURSTS.star, flame("fairy"), 5, 0.4),
  ],
  "VNAS- Quiver Dance": () => RAINBOW.slice(0, 4).map((element) => lit(BURSTS.bloom, flame(element), 0.4, 0.32)),
  "VNAS- Healing Wish": () => [
    ...shining(BURSTS.star, flame("fairy"), 6, 0.36),
    ...clear(6),
    ...shining(hoop, flame("normal"), 8),
  ],
  "VNAS- Miracle Eye": () => shining(eye, flame("psychic"), 6, 0.45),
  "VNAS- Worry Seed": () => [
    built(THINGS.seed, stuffOf("ground"), 0.7),
    built(THINGS.herb, stuffOf("grass"), 0.7),
    lit(SHAPES.puff, flame("psychic"), 0.3, 0.4),
    question(0.8),
  ],
  "VNAS- FAKE TEARS": () => [...clear(2), built(drop, stuffOf("water"), 0.6), built(drop, stuffOf("ice"), 0.42)],
};

export const SKILL_SHEETS: Readonly<Record<string, () => Picture>> = Object.fromEntries(
  Object.entries(FRAMES).map(([name, frames]) => [name, () => toSheet(frames())]),
);
