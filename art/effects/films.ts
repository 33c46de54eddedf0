/*
 * Computes films pixel by pixel and hands them to `film` as one picture for each frame. A move's
 * scene gives only a brightness, which `scene` turns into one of eight colours of the move's
 * element; the evolution and the opening choose their colours themselves. Whatever looks random
 * comes from `chance`, which depends on its argument alone, so the frames come out the same each
 * time. `film` takes its size from the first picture, so all pictures of one film must be equally
 * large. Nothing is drawn until a function in `FILMS` is called.
 */
import { drawCreature } from "../creature/draw";
import { CAST } from "../creature/cast/index";
import { logo } from "../ui/logo";
import { Picture } from "../ui/picture";
import { film } from "./film";
import { type Element, flame } from "./sheet";

/** How bright a place is (across -1.78 to 1.78, down -1 to 1) when the share k of the film has passed. */
type Scene = (x: number, y: number, k: number) => number;

const TURN = Math.PI * 2;
/**
 * Unlike `%`, this stays within 0 to 1 for negative numbers too: -0.25 gives 0.75. Patterns can
 * therefore run across the middle without a seam.
 */
const part = (v: number): number => v - Math.floor(v);
/**
 * The same number gives the same value in every frame, so stars and specks keep their places
 * instead of flickering.
 */
const chance = (n: number): number => part(Math.sin(n * 127.1 + 11.7) * 43758.5453);
/**
 * Progress within a part of the film, held at 0 before it and at 1 after it: `grown(0.3, 0.1,
 * 0.6)` is 0.4. `from` and `until` must differ.
 */
const grown = (k: number, from: number, until: number): number => Math.max(0, Math.min(1, (k - from) / (until - from)));
/**
 * 1 at the middle, 0 at the given width and negative beyond it, so callers have to take a maximum
 * or test for above 0.
 */
const near = (distance: number, width: number): number => 1 - Math.abs(distance) / width;

/** Lines that rush outward from the middle. */
function rushing(x: number, y: number, k: number, count = 46): number {
  // Cuts the circle into `count` wedges. The wedge's number is the seed for its speed, its phase
  // and whether it is lit at all.
  const line = Math.floor((Math.atan2(y, x) / TURN + 0.5) * count);
  // Subtracting `k` moves the dashes outward. A scene that passes a negative `k` gets them rushing
  // inward instead.
  const at = part(Math.hypot(x, y) * 0.45 - k * (2 + chance(line)) + chance(line + 90));
  return chance(line + 40) > 0.45 && at < 0.4 ? 0.3 * Math.min(1, Math.hypot(x, y)) : 0;
}

/** Rows that lie one before the other, each with its own edge. Gives how far below the edge of the nearest row it is. */
function rows(y: number, count: number, edge: (row: number) => number): { row: number; below: number } {
  // Goes from the nearest row to the farthest, and the first edge above the point wins, so near
  // rows hide far ones. With edges at -0.2, 0.06 and 0.32, a `y` of 0.2 is in row 1, 0.14 below
  // its edge.
  for (let row = count - 1; row >= 0; row--) {
    const below = y - edge(row);
    if (below > 0) return { row, below };
  }
  // Row -1 means the point lies above every edge, which callers treat as sky.
  return { row: -1, below: 0 };
}

/** The moves that are shown by a film of their own. */
const MOVES: Readonly<Record<string, readonly [Element, Scene]>> = {
  /** Wings of flame that open over the fallen. */
  rav: [
    "fire",
    (x, y, k) => {
      // Left and right share one calculation, so the wings mirror each other. Only beak and crest
      // use the signed `x`, which makes the head look to one side.
      const side = Math.abs(x);
      const open = grown(k, 0.05, 0.5) ** 0.6;
      // The angle is measured from the shoulder at `y` = 0.12 and is positive upwards, as `y`
      // itself grows downwards. The wing opens by raising `top`, the largest angle that is still
      // filled.
      const a = Math.atan2(0.12 - y, side + 0.02);
      const r = Math.hypot(side, y - 0.12);
      const top = 0.15 + 0.95 * open;
      const feather = Math.abs(Math.sin(a * 11 + k * 2));
      const long = (0.75 + 0.6 * Math.sin(grown(a, -0.5, top) * 2.4)) * (0.86 + 0.14 * feather) * (0.4 + 0.6 * open);
      const wing =
        a > -0.45 && a < top && r < long ? 0.42 + 0.45 * feather * (1 - r / long) + (r / long > 0.9 ? 0.2 : 0) : 0;
      const plume =
        y > 0.1 &&
        Math.abs(Math.sin((Math.atan2(x, y - 0.05) + 0.12 * Math.sin(y * 6 - k * 16)) * 6)) < 0.5 &&
        side < (y - 0.05) * 0.62
          ? 0.85 - y * 0.3
          : 0;
      const body = y > -0.34 && y < 0.3 ? 1.2 * near(side, 0.1 + 0.07 * Math.cos((y + 0.02) * 4.6)) : 0;
      const beak = x > 0 && x < 0.19 && Math.abs(y + 0.4) < (0.19 - x) * 0.32;
      const crest = x < 0 && x > -0.24 && Math.abs(y + 0.46 - x * 0.5 - 0.05 * Math.sin(x * 20 + k * 20)) < 0.022;
      const head = Math.hypot(x, y + 0.4) < 0.1 || beak || crest ? 0.97 : 0;
      // The field is cut into cells a fifteenth wide, and adding `k` to `y` makes them climb.
      // There are 54 cells across, fewer than the factor 57, so no two cells share a number.
      const spark = chance(Math.floor(x * 15) + Math.floor((y + k * 1.6) * 15) * 57) > 0.985 ? 0.8 : 0;
      return Math.max(wing, plume, body, head, spark, 0.16 * (1 - r * 0.5) + rushing(x, y - 0.3, k) * 0.6);
    },
  ],
  /** A world closes in ice: frost from the rim, one great crystal in the midst. */
  bfsj: [
    "ice",
    (x, y, k) => {
      const r = Math.hypot(x, y);
      // Folds the whole circle onto one half of one arm, so a single arm drawn below appears six
      // times, mirrored. The result runs from 0 on an arm to 30 degrees between two: 50 degrees
      // becomes 10.
      const a = Math.abs(part((Math.atan2(y, x) / TURN) * 6 + 0.5) - 0.5) * (TURN / 6);
      const [along, off] = [r * Math.cos(a), r * Math.sin(a)];
      const size = grown(k, 0.1, 0.6) * 0.92;
      let crystal = along < size ? near(off, 0.045) : -1;
      for (const at of [0.24, 0.44, 0.64]) {
        // The distance from a line that leaves the arm at `at` and slopes 30 degrees outward. The
        // limit on `off` makes the twigs shorter towards the tip.
        const twig = (along - at) * 0.5 - off * 0.866;
        if (off < 0.34 - at * 0.3 && along < size) crystal = Math.max(crystal, near(twig, 0.032));
      }
      // The distance to the nearest border less the depth of the frost there, so a negative value
      // means frozen. The depth differs by direction and ends between 0.2 and 0.48.
      const rim =
        Math.min(1.78 - Math.abs(x), 1 - Math.abs(y)) -
        grown(k, 0, 0.8) * (0.2 + 0.28 * chance(Math.floor(Math.atan2(y, x) * 17)));
      const frost = rim < 0 ? 0.45 + 0.4 * Math.abs(Math.sin(x * 21 + y * 13) * Math.sin(x * 9 - y * 17)) : 0;
      return Math.max(crystal > 0 ? 0.6 + 0.4 * crystal : 0, frost, 0.2 - r * 0.07 + rushing(x, y, -k) * 0.5);
    },
  ],
  /** What was up is down: two halves turn about each other and change places. */
  lsjb: [
    "ghost",
    (x, y, k) => {
      const r = Math.hypot(x, y);
      // Everything turns with `k`, but beyond 0.72 the angle also lags with the distance, which
      // winds the surroundings into a spiral.
      const a = Math.atan2(y, x) + k * 7 - Math.max(0, r - 0.72) * 2.4;
      const [u, v] = [Math.cos(a) * r, Math.sin(a) * r];
      const size = 0.72 * grown(k, 0, 0.25) ** 0.5 + 0.02;
      // One half is the side with positive `u`, plus a small disc at one end and less the same
      // disc at the other, which gives the curved border.
      const half = Math.hypot(u, v - size / 2) < size / 2 || (u > 0 && Math.hypot(u, v + size / 2) >= size / 2);
      const eye = Math.min(Math.hypot(u, v - size / 2), Math.hypot(u, v + size / 2)) < size * 0.15;
      // The first comparison gives each eye the opposite shade of its surroundings. The second
      // swaps all shades once `k` passes 0.55, the moment when the halves change places.
      const light = (half !== eye) !== k > 0.55;
      if (r < size) return light ? 0.92 : 0.16;
      return r < size + 0.05 ? 0.7 : (light ? 0.42 : 0.12) * Math.max(0.3, 1 - (r - size) * 0.6);
    },
  ],
  /** A call tears the border of the world. */
  cjzh: [
    "psychic",
    (x, y, k) => {
      const r = Math.hypot(x, y);
      const open = grown(k, 0.25, 0.75) ** 2 * 0.62 + 0.012;
      // The limit of 1.57, a quarter turn, keeps the cosine from going negative, so the tear
      // narrows to its ragged edge at the ends.
      const wide = open * Math.cos(Math.min(1.57, Math.abs(y) * 1.65)) + 0.02 * Math.sin(y * 31 + k * 50);
      const tear = Math.abs(x) < wide ? 0.75 + 0.3 * (1 - Math.abs(x) / wide) : near(Math.abs(x) - wide, 0.08) * 0.8;
      const a = Math.atan2(y, x) + k * 2;
      const size = 0.9 * grown(k, 0, 0.3) ** 0.5;
      const ring = Math.max(
        near(r - size, 0.025),
        near(r - size * 0.82, 0.018),
        Math.abs(r - size * 0.91) < 0.045 && chance(Math.floor((a / TURN) * 40 + 80)) > 0.45 ? 0.75 : 0,
      );
      return Math.max(Math.abs(y) < 0.95 ? tear : 0, ring, 0.15 + rushing(x, y, -k * 0.8) * 0.8);
    },
  ],
  /** Space folds into a shaft of tiles. */
  kjfg: [
    "dragon",
    (x, y, k) => {
      const bent = x + 0.3 * Math.sin(y * 2 + k * 6) * grown(k, 0.3, 1);
      // The larger of the two distances makes the shaft angular instead of round. The added 0.02
      // keeps the divisions below from dividing by zero in the middle.
      const r = Math.max(Math.abs(bent) * 0.62, Math.abs(y)) + 0.02;
      // Depth is the inverse of the distance from the middle, so tiles shrink towards the far end;
      // adding `k` moves the viewer forward.
      const deep = 0.5 / r + k * 5;
      const across = Math.abs(bent) * 0.62 > Math.abs(y) ? y / r : (bent * 0.62) / r;
      const tile = (Math.floor(deep * 2) + Math.floor((across + 1) * 3)) % 2 === 0;
      const joint = part(deep * 2) < 0.09 || part((across + 1) * 3) < 0.07;
      const lit = Math.min(1, r * 1.5);
      return r < 0.1 + 0.5 * grown(k, 0.75, 1) ? 1 : joint ? 0.95 * lit : (tile ? 0.5 : 0.2) * lit;
    },
  ],
  /** With the wind behind, straight through the waves. */
  cfpl: [
    "water",
    (x, y, k) => {
      // A bump around `x` = 0 that is subtracted from each edge. As `y` grows downwards this
      // raises the water, and the nearest row most: by up to 0.675 against 0.225 for the farthest.
      const split = Math.exp(-(x * x) * 9) * 0.75 * grown(k, 0.2, 0.7);
      const { row, below } = rows(
        y,
        6,
        (i) =>
          -0.2 +
          i * 0.26 +
          0.1 * Math.sin(x * (3.4 - i * 0.2) + (i % 2 ? 13 : -13) * k + i * 1.9) -
          split * (0.3 + i * 0.12),
      );
      if (row < 0) {
        const sun = Math.hypot(x - 0.9, y + 0.55) < 0.26 ? 0.95 : 0;
        const wind =
          part(x * 0.3 - k * 3 + chance(Math.floor(y * 26)) * 3) < 0.3 && chance(Math.floor(y * 26) + 7) > 0.7
            ? 0.85
            : 0;
        return Math.max(sun, wind, 0.62 + 0.14 * y);
      }
      const foam = below < 0.035 + 0.025 * Math.sin(x * 23 + row * 3 + k * 20) + split * 0.12;
      return foam ? 1 : 0.42 - row * 0.045 + 0.1 * Math.sin(below * 26);
    },
  ],
  /** The earth wakes, blossoms and lends its strength. */
  dadi: [
    "fairy",
    (x, y, k) => {
      const r = Math.hypot(x, y + 0.18);
      const petal = 0.6 + 0.4 * Math.cos((Math.atan2(y + 0.18, x) + k * 1.4) * 6);
      const size = 0.74 * grown(k, 0.2, 0.7) ** 0.7;
      if (r < size * 0.24) return 1;
      if (r < size * petal) return 0.62 + 0.3 * (r / size);
      // The hills start at 1.25, below the picture, and rise one after the other. The flower has
      // already returned by now, so it stands in front of them.
      const { row, below } = rows(
        y,
        4,
        (i) =>
          1.25 -
          grown(k, i * 0.06, 0.4 + i * 0.08) * (1.05 - i * 0.24) +
          0.07 * Math.sin(x * (2.2 + i * 0.5) + i * 2.2),
      );
      if (row >= 0)
        return below < 0.03
          ? 0.85
          : 0.34 - row * 0.06 + (chance(Math.floor(x * 20) + Math.floor(below * 20) * 31 + row) > 0.95 ? 0.5 : 0);
      const beam =
        near(part(x * 1.4 + 0.5) - 0.5, 0.1 + 0.05 * Math.sin(k * 20 + Math.floor(x * 1.4 + 0.5))) * grown(k, 0.3, 0.8);
      return Math.max(0.2 - y * 0.06, beam * 0.55);
    },
  ],
  /** A star of water, thrown out of a hall of mirrors. */
  hjslj: [
    "water",
    (x, y, k) => {
      // Gives 0 outside the star. The hub gives 0.2 and not 0, so it counts as covered and nothing
      // behind shows through it.
      const star = (cx: number, cy: number, size: number): number => {
        const [dx, dy] = [(x - cx) / size, (y - cy) / size];
        const r = Math.hypot(dx, dy);
        const a = Math.atan2(dy, dx) + k * 16 + r * 0.9;
        const reach = 0.2 + 0.8 * Math.abs(Math.cos(a * 2)) ** 5;
        return r < 0.13 ? 0.2 : r < reach ? 0.98 - 0.5 * Math.abs(Math.sin(a * 2)) - (r / reach > 0.88 ? 0.25 : 0) : 0;
      };
      // 0 until `k` = 0.1, 1 at 0.4 and 0 again from 0.7: the reflections slide out and return
      // behind the star before it grows from 0.72 on.
      const apart = Math.sin(grown(k, 0.1, 0.7) * Math.PI);
      const big = 0.42 + 3.2 * grown(k, 0.72, 1) ** 2;
      let light = star(0, 0, big);
      if (light <= 0) {
        for (let i = 1; i < 4; i++) {
          for (const side of [-1, 1])
            light = Math.max(light, star(side * i * 0.56 * apart, 0, 0.42 - i * 0.07) * (0.8 - i * 0.16));
        }
      }
      const pane = Math.abs(part(x * 1.78 + 0.5) - 0.5) < 0.02 || Math.abs(Math.abs(y) - 0.78) < 0.014 ? 0.5 : 0;
      return Math.max(light, pane * apart, 0.14 + rushing(x, y, k) * 0.8);
    },
  ],
};

const [WIDE, HIGH] = [320, 180];
const LENGTH = 36;

/** Darkness, then the element's colours from the deepest to white. */
function shades(element: Element): number[] {
  const [deep, shade, base, light, shine, white] = flame(element) as [number, number, number, number, number, number];
  // Scales each colour channel by itself: 0x804020 by 0.3 gives 0x26130a. `by` must not exceed 1,
  // or a channel could spill into its neighbour.
  const dim = (color: number, by: number): number =>
    [16, 8, 0].reduce((sum, at) => sum | (Math.round(((color >> at) & 255) * by) << at), 0);
  return [dim(deep, 0.3), dim(deep, 0.6), deep, shade, base, light, shine, white];
}

function scene(name: string, frame: number): Picture {
  const [element, bright] = MOVES[name]!;
  const colors = shades(element);
  // Divides by one less than the length, so the last frame is exactly 1. The flash is full at
  // frames 0 and 35 and gone from 4 to 31.
  const k = frame / (LENGTH - 1);
  // Comes out of a flash and goes into one.
  const flash = Math.max(0, 1 - frame / 4, (frame - LENGTH + 5) / 4);
  const out = new Picture(WIDE, HIGH);
  out.each(0, 0, WIDE, HIGH, (x, y) => {
    const v = bright((x - 159.5) / 90, (y - 89.5) / 90, k) + flash;
    // The flash can push the brightness far above 1, so the index is clamped to the eight shades.
    // White begins at about 0.92.
    out.dot(x, y, colors[Math.max(0, Math.min(7, Math.floor(v * 7.6)))]!);
  });
  return out;
}

/** A shaft of light in which a creature changes; its end meets its beginning. */
function evolving(frame: number, length: number): Picture {
  const colors = [0x100c28, 0x181440, 0x241c58, 0x342878, 0x483c98, 0x6458b8, 0x8880d8, 0xb8b8f0, 0xf0f0ff];
  // Divides by the full length, so the frame after the last would equal the first. The loop closes
  // only because each pattern below moves by a whole number of cycles: 2 for the arms, 4 for the
  // rings, 1 or 2 for the motes.
  const k = frame / length;
  const out = new Picture(367, 207);
  out.each(0, 0, 367, 207, (x, y) => {
    const [dx, dy] = [(x - 183) / 103, (y - 103) / 103];
    const r = Math.hypot(dx, dy);
    const a = Math.atan2(dy, dx) / TURN;
    // The small number added to `r` keeps the logarithm finite in the middle. The logarithm also
    // spaces the pattern wider towards the rim, like a view down a tunnel.
    const arms = 0.5 + 0.5 * Math.sin((a * 5 + Math.log(r + 0.08) * 1.1 - k * 2) * TURN);
    const ring = part(Math.log(r + 0.05) * 1.6 - k * 4);
    const lane = Math.floor((a + 0.5) * 60);
    const mote =
      part(Math.log(r + 0.04) * 0.9 - k * (1 + Math.floor(chance(lane) * 2)) + chance(lane + 9)) < 0.035 &&
      chance(lane + 31) > 0.5;
    const v = mote
      ? 0.85
      : 0.1 + 0.34 * arms * Math.min(1, r * 1.3) + (ring < 0.06 ? 0.16 : 0) + Math.max(0, 0.5 - r * 1.2);
    out.dot(x, y, colors[Math.max(0, Math.min(8, Math.floor(v * 9)))]!);
  });
  return out;
}

const LOOKING_UP = [393, 4, 133];

/** Night; a star falls, and the game's name stays where it passed. */
function opening(): (frame: number) => Picture {
  // The name and the watchers do not change, so they are built once here and used by the returned
  // function for every frame.
  const name = logo();
  const watchers = LOOKING_UP.map((id) => drawCreature(CAST.get(id)!, "back")[0]!);
  const ground = (x: number): number => 142 + 9 * Math.sin(x / 47 + 1) + 4 * Math.sin(x / 19);
  const [left, top] = [56, 12];
  return (frame) => {
    const out = new Picture(WIDE, HIGH);
    // The star waits until frame 22 and is gone at 50. In between it crosses from -20 to 360, past
    // both borders.
    const passed = grown(frame, 22, 50);
    const star = { x: -20 + 380 * passed, y: 92 - 44 * passed };
    out.each(0, 0, WIDE, HIGH, (x, y) => {
      const hill = y - ground(x);
      const sky = [0x0a0818, 0x0e0c22, 0x14112e, 0x1c183c, 0x26204a][Math.min(4, Math.floor(y / 32))]!;
      const twinkle = chance(x * 3.1 + y * 57.3) > 0.9965 && Math.sin(frame * 0.4 + x) > -0.4;
      // 0.116 is the slope of the star's path, 44 / 380, so the tail lies along the way it came.
      // The divisor is half the tail's width: about 3.1 at the head and 0.4 at 70 pixels behind.
      const tail = (y - star.y - (star.x - x) * 0.116) / (0.4 + Math.max(0, 70 - star.x + x) / 26);
      const burning = passed > 0 && passed < 1 && x < star.x && star.x - x < 70 && Math.abs(tail) < 1;
      out.dot(
        x,
        y,
        hill > 0
          ? hill < 1.5
            ? 0x201c3c
            : 0x060510
          : burning
            ? star.x - x < 16
              ? 0xffffff
              : 0x98b8f0
            : twinkle
              ? 0xa8b0e0
              : sky,
      );
    });
    watchers.forEach((watcher, i) => {
      // A pixel with nothing above it gets the lighter colour, which draws a rim of night light
      // along the top of each silhouette.
      const dark = new Picture(watcher.w, watcher.h)
        .draw(watcher, 0, 0)
        .recolor((_color, x, y) => (watcher.data[(y - 1) * watcher.w + x] ? 0x060510 : 0x383464));
      // Places the figure by its visible outline, not by its frame: centred on `x`, with the feet
      // 4 pixels below the ground line, or 3 when it breathes in.
      const foot = watcher.bounds();
      const x = [34, 140, 214][i]!;
      const breath = Math.sin(frame / 9 + i * 2) > 0.5 ? 1 : 0;
      out.draw(dark, x - Math.round(foot.x + foot.w / 2), Math.round(ground(x)) + 4 - breath - foot.y - foot.h);
    });
    // The name is uncovered up to 6 pixels behind the star, and its newest 20 pixels shine white
    // where they are bright. The width is kept at 1 or more while the star is still to the left.
    out.draw(
      name
        .crop(0, 0, Math.max(1, Math.min(name.w, Math.round(star.x - left - 6))), name.h)
        .recolor((color, x) => (star.x - left - x < 20 && passed < 1 && color > 0x800000 ? 0xffffff : color)),
      left,
      top,
    );
    const dark = Math.max(1 - frame / 14, 0);
    return dark > 0
      ? out.recolor((color) =>
          [16, 8, 0].reduce((sum, at) => sum | (Math.round(((color >> at) & 255) * (1 - dark)) << at), 0),
        )
      : out;
  };
}

/** By their paths under images/. */
export const FILMS: Readonly<Record<string, () => Promise<Uint8Array>>> = {
  // The 96 is given twice, as the number of frames and as the length of the cycle; the two must
  // agree for the loop to close.
  intro_dark: () => film(84, opening()),
  "effects/evo_bg": () => film(96, (frame) => evolving(frame, 96)),
  ...Object.fromEntries(
    Object.keys(MOVES).map((name) => [`effects/${name}`, () => film(LENGTH, (frame) => scene(name, frame))]),
  ),
};
