import type { Reel } from "../../src/loading/reels";
import { Pixels, toPng } from "../pixels";
import { palette } from "./colors";
import { drawCreature, type View } from "./draw";
import { DRAWINGS, gaitOf } from "./idle";
import { SLOT } from "./slots";
import type { Species } from "./species";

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

/** Folds colours into their nearest neighbour until few enough are left, first those that are missed least. */
function limitColors(frames: readonly Pixels[]): void {
  const uses = new Map<number, number>();
  for (const f of frames) {
    for (const c of f.data) {
      if (c) {
        // A face is a few pixels, but they are the ones looked at.
        uses.set(c, (uses.get(c) ?? 0) + (c >= SLOT.white ? 50 : 1));
      }
    }
  }
  const { colors } = frames[0];
  const far = (a: number, b: number): number =>
    [16, 8, 0].reduce((sum, s) => sum + (((colors[a] >> s) & 255) - ((colors[b] >> s) & 255)) ** 2, 0);
  const nearest = (c: number, among: readonly number[]): number =>
    among.filter((k) => k !== c).reduce((best, k) => (far(c, k) < far(c, best) ? k : best));
  const all = [...uses.keys()];
  const loss = new Map(all.map((c) => [c, uses.get(c)! * Math.sqrt(far(c, nearest(c, all)))]));
  const kept = all.sort((a, b) => loss.get(b)! - loss.get(a)!);
  const fold = new Map(kept.splice(MOST_COLORS).map((c) => [c, nearest(c, kept)]));
  if (fold.size > 0) {
    for (const f of frames) {
      f.data.forEach((c, i) => (f.data[i] = fold.get(c) ?? c));
    }
  }
}

/** Drops the colours that are not drawn, so that the file stays small. */
function compact(img: Pixels): Pixels {
  const used = [...new Set(img.data)].filter((c) => c > 0).sort((a, b) => a - b);
  const place = new Uint8Array(256);
  used.forEach((c, i) => (place[c] = i + 1));
  const out = new Pixels(img.w, img.h, [0, ...used.map((c) => img.colors[c])]);
  out.data.set(img.data.map((c) => place[c]));
  return out;
}

/** Drawings side by side, and frame names that hold each of them for a while, all alike or each for its own. */
export function strip(
  frames: readonly Pixels[],
  hold: number | readonly number[],
  ground = 3,
): { sheet: Pixels; json: string } {
  const shown = frames.flatMap((_, i) => Array<number>(typeof hold === "number" ? hold : hold[i]).fill(i));
  return reel(frames, shown, ground);
}

/** Drawings side by side, and a frame name for each entry of `shown`. */
function reel(frames: readonly Pixels[], shown: readonly number[], ground = 3): { sheet: Pixels; json: string } {
  const boxes = frames.map((f) => f.bounds());
  const x = Math.min(...boxes.map((b) => b.x));
  const y = Math.min(...boxes.map((b) => b.y));
  const w = Math.max(...boxes.map((b) => b.x + b.w)) - x;
  // The ground stays in the picture, so that what floats does float.
  const h = Math.max(frames[0].h - ground, ...boxes.map((b) => b.y + b.h)) - y;
  const sheet = new Pixels(w * frames.length, h, frames[0].colors);
  frames.forEach((f, i) => {
    const cut = f.crop(x, y, w, h);
    for (let j = 0; j < h; j++) {
      sheet.data.set(cut.data.subarray(j * w, (j + 1) * w), j * sheet.w + i * w);
    }
  });
  return { sheet: compact(sheet), json: JSON.stringify({ reel: { w, h, shown } } satisfies Reel) };
}

/** One view's idle animation, with its colours for each rare variant; a `pace` above 1 takes fewer frames. */
export function creatureAtlas(sp: Species, view: View, scale = 1, pace = 1): Atlas {
  const frames = drawCreature(sp, view, DRAWINGS, 0, scale);
  limitColors(frames);
  const { score } = gaitOf(sp);
  const shown = Array.from({ length: score.length / pace }, (_, i) => Number(score[Math.floor(i * pace)]));
  const { sheet, json } = reel(frames, shown);
  return { png: toPng(sheet), json, rare: rareColors(sp, sheet.colors.slice(1)) };
}

/** For each variant a map from drawn colour to the colour put in its stead; what stays is left out. */
function rareColors(sp: Species, drawn: readonly number[]): string {
  const own = palette(sp);
  const maps = [1, 2, 3].map((v) => {
    const rare = palette(sp, v);
    const swaps = drawn.map((c) => [hex(c), hex(rare[own.indexOf(c)])]).filter(([from, to]) => from !== to);
    return [v - 1, Object.fromEntries(swaps)];
  });
  return JSON.stringify(Object.fromEntries(maps));
}
