import { Pixels, toPng } from "../pixels";
import { palette } from "./colors";
import { drawCreature, type View } from "./draw";
import type { Species } from "./species";

/** Drawings in one breath, and how many frames of the game's 17 a second each is held. */
const DRAWINGS = 4;
const HOLD = 7;
/** The most colours a recolouring can carry. */
const MOST_COLORS = 32;

const hex = (rgb: number): string => rgb.toString(16).padStart(6, "0");

export interface Atlas {
  png: Buffer;
  /** The frame list. */
  json: string;
  /** The rare colours of this very picture. */
  rare: string;
}

/** Keeps the commonest colours and folds the rest into their nearest neighbour. */
function limitColors(frames: readonly Pixels[]): void {
  const uses = new Map<number, number>();
  for (const f of frames) {
    for (const c of f.data) {
      if (c) {
        uses.set(c, (uses.get(c) ?? 0) + 1);
      }
    }
  }
  const kept = [...uses].sort((a, b) => b[1] - a[1]).map(([c]) => c);
  const gone = kept.splice(MOST_COLORS);
  const { colors } = frames[0];
  const far = (a: number, b: number): number =>
    [16, 8, 0].reduce((sum, s) => sum + (((colors[a] >> s) & 255) - ((colors[b] >> s) & 255)) ** 2, 0);
  const fold = new Map(gone.map((c) => [c, kept.reduce((best, k) => (far(c, k) < far(c, best) ? k : best))]));
  if (fold.size > 0) {
    for (const f of frames) {
      f.data.forEach((c, i) => (f.data[i] = fold.get(c) ?? c));
    }
  }
}

/** Drops the colours that are not drawn, so that the file stays small. */
function compact(img: Pixels): Pixels {
  const used = [...new Set(img.data)].filter((c) => c > 0).sort((a, b) => a - b);
  const place = new Map(used.map((c, i) => [c, i + 1]));
  const out = new Pixels(img.w, img.h, [0, ...used.map((c) => img.colors[c])]);
  img.data.forEach((c, i) => (out.data[i] = place.get(c) ?? 0));
  return out;
}

/** Drawings side by side, and frame names that hold each of them for a while, all alike or each for its own. */
export function strip(
  frames: readonly Pixels[],
  hold: number | readonly number[],
  ground = 3,
): { sheet: Pixels; json: string } {
  const boxes = frames.map((f) => f.bounds());
  const x = Math.min(...boxes.map((b) => b.x));
  const y = Math.min(...boxes.map((b) => b.y));
  const w = Math.max(...boxes.map((b) => b.x + b.w)) - x;
  // The ground stays in the picture, so that what floats does float.
  const h = frames[0].h - ground - y;
  const sheet = new Pixels(w * frames.length, h, frames[0].colors);
  frames.forEach((f, i) => {
    const cut = f.crop(x, y, w, h);
    for (let j = 0; j < h; j++) {
      sheet.data.set(cut.data.subarray(j * w, (j + 1) * w), j * sheet.w + i * w);
    }
  });
  const shown = frames.flatMap((_, i) => Array<number>(typeof hold === "number" ? hold : hold[i]).fill(i));
  const names = shown.map((i, n) => [`${String(n + 1).padStart(4, "0")}.png`, { frame: { x: i * w, y: 0, w, h } }]);
  return { sheet: compact(sheet), json: JSON.stringify({ frames: Object.fromEntries(names) }) };
}

/** One view's idle animation, with its colours for each rare variant. */
export function creatureAtlas(sp: Species, view: View, scale = 1, hold = HOLD): Atlas {
  const frames = drawCreature(sp, view, DRAWINGS, 0, scale);
  limitColors(frames);
  const { sheet, json } = strip(frames, hold);
  return { png: toPng(sheet), json, rare: rareColors(sp, sheet.colors.slice(1)) };
}

/** For each variant a map from drawn colour to the colour put in its stead. */
function rareColors(sp: Species, drawn: readonly number[]): string {
  const own = palette(sp);
  const maps = [1, 2, 3].map((v) => {
    const rare = palette(sp, v);
    return [v - 1, Object.fromEntries(drawn.map((c) => [hex(c), hex(rare[own.indexOf(c)])]))];
  });
  return JSON.stringify(Object.fromEntries(maps));
}
