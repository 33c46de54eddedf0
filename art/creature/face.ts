import { fromHex } from "../color";
import type { Pixels } from "../pixels";
import { type Camera, cameraAxes, type Layers } from "../render";
import { type Eye, Ink, type Mark, type Sculpt } from "../sculpt";
import { add, dot, type V2, type V3 } from "../vec";
import { EYES, MARKS, WIDE_MARKS } from "./eyes";
import { SLOT } from "./slots";

type Stamp = readonly string[];

const LETTERS: Readonly<Record<string, number>> = {
  K: SLOT.black,
  W: SLOT.white,
  I: SLOT.iris,
  D: SLOT.irisDark,
  T: SLOT.tongue,
  A: SLOT.ink(Ink.ACCENT, 3),
  G: SLOT.ink(Ink.GLOW, 3),
};

/** How many pixels an eye must measure for its second drawing, its third, and so on. */
const EYE_STEPS = [2.5, 3.5, 4.5, 5.5, 7, 9];
const HUGE_EYE = 11.5;
/** Eyes that are all black are lost on a dark coat; these have whites. */
const ON_DARK: Readonly<Record<string, string>> = { round: "bright", bead: "bright" };

export const isDark = (rgb: number): boolean => fromHex(rgb).l < 0.5;

/** An eye, a nose or a mouth as the first drawing has it. The others only move it, or it would flicker. */
interface Feature {
  /** Which of the figure's marks and eyes it goes with, counted in that order. */
  anchor: number;
  /** Its middle, from that. */
  off: V2;
  /** What it is drawn on, and how far that is in front of the anchor. */
  group: number;
  above: number;
  /** From its top left corner; `seen` unless something hides it in the first drawing. */
  dots: { x: number; y: number; color: number; seen: boolean }[];
  w: number;
  h: number;
}

/** In the picture: across, down, and towards the viewer. */
function projected(at: V3, cam: Camera): V3 {
  const { right, up, out } = cameraAxes(cam.yaw, cam.pitch);
  return [cam.x + dot(at, right) * cam.scale, cam.y - dot(at, up) * cam.scale, dot(at, out) * cam.scale];
}

/** Chooses eyes, nose and mouth for whatever surface is there. */
export function faceOf(
  layers: Layers,
  sculpt: Sculpt,
  cam: Camera,
  colors: readonly number[],
  blink = false,
): Feature[] {
  const { out } = cameraAxes(cam.yaw, cam.pitch);
  const { w } = layers;
  const anchors = [...sculpt.marks, ...sculpt.eyes];
  const locate = (at: V3, own: number) => {
    const [x, y, z] = projected(at, cam);
    const i = Math.round(y) * w + Math.round(x);
    const open = layers.ink[i] >= 0 && layers.depth[i] < z + (own < 0 ? 4.5 : 1.5) * cam.scale;
    const ink = open ? layers.ink[i] : undefined;
    const dark = ink !== undefined && isDark(colors[SLOT.ink(ink, 3)]);
    return { x, y, ink, dark, group: open ? layers.group[i] : own };
  };
  const atRim = ({ at, group }: Eye, rim: number, wide: number): ReturnType<typeof locate> => {
    const { x: middle, y } = locate(at, group);
    const row = Math.round(y) * w;
    const groups = layers.group.subarray(row, row + Math.min(w, Math.round(middle + rim * cam.scale) + 3));
    const own = groups.lastIndexOf(group);
    // Where something is wrapped around it, the eye is on that.
    const x = (own > middle ? own : groups.findLastIndex((any) => any >= 0)) - wide / 2;
    const i = row + Math.round(x);
    const ink = layers.ink[i];
    const dark = ink >= 0 && isDark(colors[SLOT.ink(ink, 3)]);
    return { x, y, ink, dark, group: own > middle || ink < 0 ? group : layers.group[i] };
  };
  const face: Feature[] = [];
  const stamp = (of: Eye | Mark, rows: Stamp, place: ReturnType<typeof locate>, give = 0): void => {
    const { y, ink, dark, group } = place;
    const x = place.x + (give ? shiftOf(layers, rows, place, give) : 0);
    const lineOnly = rows.length > 1 && rows.every((row) => /^[K.]*$/.test(row));
    const line = ink === sculpt.strokeOn && colors[SLOT.stroke] ? SLOT.stroke : dark ? SLOT.white : SLOT.black;
    const corner = Math.round(y - rows.length / 2) * w + Math.round(x - rows[0].length / 2);
    const [fromX, fromY, z] = projected(of.at, cam);
    const dots = rows.flatMap((row, j) =>
      Array.from(row).flatMap((letter, i) => {
        const seen = layers.group[corner + j * w + i] === group;
        return letter === "." ? [] : { x: i, y: j, color: lineOnly ? line : LETTERS[letter], seen };
      }),
    );
    const above = Math.max(...dots.map((d) => (d.seen ? layers.depth[corner + d.y * w + d.x] - z : -Infinity)));
    face.push({
      anchor: anchors.indexOf(of),
      off: [x - fromX, y - fromY],
      group,
      above,
      dots,
      w: rows[0].length,
      h: rows.length,
    });
  };

  const eyeSize = Math.max(0, ...sculpt.eyes.map((eye) => eye.size)) * cam.scale;
  for (const mark of sculpt.marks) {
    const toward = dot(mark.facing, out);
    if (toward > 0.2) {
      const rows = (eyeSize > 7 && WIDE_MARKS[mark.style]) || MARKS[mark.style];
      stamp(mark, narrowed(rows, toward < 0.5 ? 1 : 0), locate(mark.at, mark.group));
    }
  }
  for (const eye of sculpt.eyes) {
    const toward = dot(eye.facing, out);
    if (toward > 0.2) {
      const size = eye.size * cam.scale;
      const inside = Math.min(size, 8) * (eye.wraps ? 0.3 : 1);
      const place = eye.rim === undefined ? locate(eye.at, eye.group) : atRim(eye, eye.rim, inside);
      const sizes = EYES[(place.dark && ON_DARK[eye.style]) || eye.style];
      const drawn = sizes[Math.min(sizes.length - 1, EYE_STEPS.filter((step) => size >= step).length)];
      const open = size > HUGE_EYE && sizes.length > 1 ? widened(drawn) : drawn;
      const rows = narrowed(blink ? shut(open) : open, toward < 0.4 ? 2 : toward < 0.62 || eye.rim ? 1 : 0);
      if (eye.rim && size > 4.5) {
        stamp(eye, MARKS.corner, atRim({ ...eye, at: add(eye.at, [0, -eye.size * 0.9, 0]) }, eye.rim, 1));
      }
      const own = eye.side < 0 ? rows.map((row) => Array.from(row).reverse().join("")) : rows;
      stamp(eye, own, place, eye.rim === undefined ? Math.ceil(own[0].length * GIVE) : 0);
    }
  }
  return face;
}

/** How far an eye may move aside, in its own widths, and how much more of it each pixel of that has to show. */
const GIVE = 0.45;
const WORTH = 0.06;

/** An eye that would hang over the rim of its head, or lie half under something, moves aside until most of it shows. */
function shiftOf(
  { group: groups, w }: Layers,
  rows: Stamp,
  { x, y, group }: { x: number; y: number; group: number },
  give: number,
): number {
  const [left, top] = [Math.round(x - rows[0].length / 2), Math.round(y - rows.length / 2)];
  const dots = rows.flatMap((row, j) =>
    Array.from(row).flatMap((letter, i) => (letter === "." ? [] : (top + j) * w + left + i)),
  );
  const shown = (by: number): number =>
    dots.filter((i) => groups[i + by] === group).length / dots.length - Math.abs(by) * WORTH;
  let best = 0;
  for (let by = -give; by <= give; by++) {
    best = shown(by) > shown(best) + 1e-6 ? by : best;
  }
  return best;
}

/** What comes less than so many units before a feature is the neck or the brim beside it, and does not hide it. */
const BESIDE = 3;

/** Stamps a face on one drawing of its figure, where nothing hides it. */
export function putFace(img: Pixels, face: readonly Feature[], layers: Layers, sculpt: Sculpt, cam: Camera): Pixels {
  const anchors = [...sculpt.marks, ...sculpt.eyes];
  for (const { anchor, off, group, above, dots, w, h } of face) {
    const [atX, atY, z] = projected(anchors[anchor].at, cam);
    const [left, top] = [Math.round(atX + off[0] - w / 2), Math.round(atY + off[1] - h / 2)];
    for (const { x, y, color, seen } of dots) {
      const i = (top + y) * img.w + left + x;
      const stays = seen && layers.ink[i] >= 0 && layers.depth[i] < z + above + BESIDE * cam.scale;
      if (stays || layers.group[i] === group) {
        img.set(left + x, top + y, color);
      }
    }
  }
  return img;
}

/** A pixel larger each way: the middle row and column are drawn twice. */
function widened(rows: Stamp): Stamp {
  const [x, y] = [rows[0].length >> 1, rows.length >> 1];
  return [...rows.slice(0, y + 1), ...rows.slice(y)].map((row) => row.slice(0, x + 1) + row.slice(x));
}

/** Seen at a slant: so many columns before the last are left out. */
function narrowed(rows: Stamp, drop: number): Stamp {
  const keep = Math.max(1, rows[0].length - 1 - drop);
  return rows[0].length < 3 ? rows : rows.map((row) => row.slice(0, keep) + row.at(-1));
}

/** The lid of an eye as wide as this one. */
function shut(open: Stamp): Stamp {
  const inner = Math.max(0, open[0].length - 2);
  return [`K${".".repeat(inner)}K`, `.${"K".repeat(inner)}.`];
}
