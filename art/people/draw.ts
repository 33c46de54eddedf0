import { isDark } from "../creature/face";
import { ramp } from "../color";
import { describe, PLAIN } from "../creature/design";
import { finish } from "../creature/finish";
import { SLOT } from "../creature/slots";
import { type HueName, HUES } from "../creature/hues";
import type { Build } from "../creature/kit";
import { wear } from "../creature/things/index";
import { Pixels } from "../pixels";
import { cameraAxes, render } from "../render";
import { DIM, Ink, type Part, Sculpt, seenBounds } from "../sculpt";
import { figure, type Person } from "./figure";
import { addProp, isProp } from "./props";

/** Skins by name; all other colours are the creatures' pigments. */
const SKINS: Readonly<Record<string, number>> = {
  pale: 0xf8dcc8,
  fair: 0xf2c6a6,
  warm: 0xe4ac84,
  olive: 0xcc9a6c,
  brown: 0xa87250,
  deep: 0x805440,
};

/** Somebody to draw: skin, hair, cloth, second and third colour, legs, eyes; what they wear besides. */
export interface Look extends Person {
  colors: readonly string[];
  things: string;
}

export const SPRITE = 96;
/** From where a trainer stands to the top of the screen. */
const HEADROOM = 78;
const VIEWS = { front: { yaw: -24, look: 10 }, back: { yaw: 150, look: -26 } };

const color = (name: string): number => SKINS[name] ?? HUES[name as HueName];

function wardrobe({ colors }: Look): number[] {
  const [skin, hair, cloth, second, third, legs, iris] = colors.map(color) as [
    number,
    number,
    number,
    number,
    number,
    number,
    number,
  ];
  const out = Array.from({ length: SLOT.count }, () => 0);
  const put = (ink: Ink, rgb: number, contrast = 1) =>
    ramp(rgb, contrast).forEach((c, t) => (out[SLOT.ink(ink, t)] = c));
  put(Ink.BODY, cloth);
  put(Ink.PALE, skin, 0.75);
  put(Ink.ACCENT, second);
  put(Ink.TRIM, third);
  put(Ink.DARK, legs, 0.85);
  put(Ink.HAIR, hair);
  put(Ink.BONE, 0xf0ece4);
  [0xc83828, 0xe85028, 0xf88830, 0xffc048, 0xffec90, 0xfffce0].forEach((c, t) => (out[SLOT.ink(Ink.GLOW, t)] = c));
  out[SLOT.white] = 0xfcfcfa;
  out[SLOT.black] = 0x1c1824;
  out[SLOT.stroke] = isDark(out[SLOT.ink(Ink.PALE, 3)]!) ? 0x24100c : 0x1c1825;
  out[SLOT.iris] = iris;
  out[SLOT.irisDark] = ramp(iris)[2]!;
  return out;
}

function sculpt(look: Look, view: "front" | "back", taken: number): Sculpt {
  const s = new Sculpt();
  const { yaw, look: turned } = VIEWS[view];
  // Who swings into a pose dips a little and rises again.
  const breath = -Math.sin(Math.min(1, taken) * Math.PI) * 1.4;
  const b: Build = { s, d: PLAIN, now: { phase: taken, breath, look: turned, facing: -yaw }, youth: 0 };
  const places = figure(b, look);
  const words = look.things.split(" ");
  for (const prop of words.filter(isProp)) {
    addProp(s, places, prop, taken);
  }
  const bare = s.parts.length;
  for (const worn of describe(words.filter((word) => !isProp(word)).join(" "), PLAIN).wear) {
    wear(b, places, worn);
  }
  s.parts.slice(bare).forEach(bleach);
  s.strokeOn = Ink.PALE;
  return s;
}

/** What is pale on a creature would be skin on a person: it becomes white. */
function bleach(part: Part): void {
  const { ink, paint } = part;
  const white = (own: number): number => (own % DIM === Ink.PALE ? own - Ink.PALE + Ink.BONE : own);
  part.ink = white(ink);
  part.paint = paint && ((...place) => white(paint(...place) ?? ink));
}

/**
 * Draws people side by side: most are alone, some always come as a pair. Each picture shows them so far into their pose;
 * `zoom` 1 gives a sprite of 96.
 */
export function drawPeople(looks: readonly Look[], view: "front" | "back" = "front", poses = [1], zoom = 1): Pixels[] {
  const { yaw } = VIEWS[view];
  const size = Math.round(SPRITE * zoom);
  const axes = cameraAxes(yaw, 6);
  const pair = looks.length > 1;
  const people = looks.map((look, n) => {
    const sculpts = poses.map((taken) => sculpt(look, view, taken));
    const boxes = sculpts.map((s) => seenBounds(s.parts, axes.right, axes.up));
    const x0 = Math.min(...boxes.map((b) => b.x0));
    const x1 = Math.max(...boxes.map((b) => b.x1));
    // Who jumps leaves the ground behind.
    const y0 = Math.min(0, ...boxes.map((b) => b.y0));
    const y1 = Math.max(...boxes.map((b) => b.y1));
    const scale = zoom * (view === "back" ? 1.34 : Math.min(HEADROOM / (y1 - y0), (pair ? 54 : 92) / (x1 - x0), 1.26));
    const middle = size / 2 + (pair ? (n - (looks.length - 1) / 2) * 34 * zoom : 0);
    // From behind, nobody moves out of their place as they throw.
    const x = view === "back" ? size * 0.46 : middle - ((x0 + x1) / 2) * scale;
    return { sculpts, colors: wardrobe(look), cam: { yaw, pitch: 6, scale, x, y: size - 4 + y0 * scale } };
  });
  return poses.map((_, i) => {
    const out = new Pixels(size, size);
    for (const { sculpts, colors, cam } of people) {
      out.draw(finish(render(sculpts[i]!, cam, size, size), sculpts[i]!, cam, colors), 0, 0);
    }
    return out;
  });
}
