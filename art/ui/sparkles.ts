import { Rng } from "../random";
import { Picture } from "./picture";
import type { Frames } from "./sheet";

/** A four-pointed star of the given reach. */
function twinkle(out: Picture, x: number, y: number, reach: number, color: number): void {
  if (reach < 1) {
    out.dot(x, y, color);
    return;
  }
  out.line(x - reach, y, x + reach, y, color).line(x, y - reach, x, y + reach, color);
  if (reach > 2) {
    out
      .rect(x - 1, y - 1, 3, 3, color)
      .line(x - reach + 2, y, x + reach - 2, y, 0xffffff)
      .line(x, y - reach + 2, x, y + reach - 2, 0xffffff);
  }
  out.dot(x, y, 0xffffff);
}

/** A shower of stars over a rare creature in 35 frames; the rarer, the more of them. */
export function rareSparkle(grade: 0 | 1 | 2): Frames {
  const rng = new Rng(`rare/${grade}`);
  const colors = [
    [0xffe870, 0xffc830],
    [0x90f8f0, 0x38c8e0],
    [0xff90b0, 0xf04068],
  ][grade]!;
  const stars = Array.from({ length: 9 + grade * 4 }, (_, i) => ({
    from: Math.floor((i / (9 + grade * 4)) * 20),
    life: 11 + rng.int(5),
    angle: (i * 137.5 * Math.PI) / 180,
    reach: 14 + rng.int(22),
    size: 3 + rng.int(5 + grade),
    color: colors[i % 2]!,
  }));
  return Object.fromEntries(
    Array.from({ length: 35 }, (_, frame) => {
      const out = new Picture(84, 84);
      for (const star of stars) {
        const t = (frame - star.from) / star.life;
        if (t < 0 || t >= 1) continue;
        const far = star.reach * (0.55 + 0.45 * Math.sqrt(t));
        const x = Math.round(42 + Math.cos(star.angle + t * 0.5) * far);
        const y = Math.round(44 + Math.sin(star.angle + t * 0.5) * far * 0.9 - t * 6);
        twinkle(out, x, y, Math.round(star.size * Math.sin(Math.PI * t)), star.color);
      }
      return [`${frame}.png`, out];
    }),
  );
}

/** A flash of a facet on a creature that has taken on its other type. */
export const facetSparkle = (): Frames =>
  Object.fromEntries(
    Array.from({ length: 13 }, (_, frame) => {
      const out = new Picture(17, 17);
      const t = (frame + 0.5) / 13;
      const size = Math.round(8 * Math.sin(Math.PI * t));
      for (let i = 0; i <= size; i++) {
        out
          .line(8 - i, 8 - (size - i), 8 + i, 8 - (size - i), 0xe8fcff)
          .line(8 - i, 8 + (size - i), 8 + i, 8 + (size - i), 0xb0e8f8);
      }
      if (size > 3) out.clear(8 - size + 3, 8, 2 * size - 5, 1);
      twinkle(out, 8, 8, Math.round(size * 0.9), 0xffffff);
      return [String(frame), out];
    }),
  );

/** What flies out of an opening ball. The numbers are those the game calls them by. */
export function ballParticles(): Frames {
  const spark = (rows: readonly string[]) =>
    Picture.of(rows, { w: 0xffffff, y: 0xffe878, o: 0xf8a838, c: 0xa8f0ff, b: 0x58a8f0, p: 0xf8a0d8 });
  return {
    "0.png": spark(["...y...", "...w...", "..yw...", "ywwwwwy", "...wy..", "...w...", "...y..."]),
    "1.png": spark(["y.....y", ".w...w.", "..wyw..", "..ywy..", "..wyw..", ".w...w.", "y.....y"]),
    "2.png": spark([".......", "...y...", "..yw...", ".ywwwy.", "...wy..", "...y...", "......."]),
    "3.png": spark([".......", ".y...y.", "..w.w..", "...w...", "..w.w..", ".y...y.", "......."]),
    "4.png": spark([
      "....y....",
      "....w....",
      "...www...",
      "yywwwwwyy",
      ".ywwwwwy.",
      "..wwwww..",
      "..ww.ww..",
      ".yw...wy.",
      ".y.....y.",
    ]),
    "8.png": spark(["..ooo..", ".oyyyo.", "oywwwyo", "oywwwyo", "oywwwyo", ".oyyyo.", "..ooo.."]),
    "10.png": spark(["...c...", "..cwc..", ".cwwwb.", "cwwwwwb", ".cwwwb.", "..cwb..", "...b..."]),
  };
}

export const evolutionSparkle = (): Picture =>
  Picture.of(
    [
      "....b....",
      "....c....",
      "...cwc...",
      "..cwwwc..",
      "bcwwwwwcb",
      "..cwwwc..",
      "...cwc...",
      "....c....",
      "....b....",
    ],
    { w: 0xffffff, c: 0xd8f0ff, b: 0x98c8f8 },
  );

/** An arrow that runs over a creature whose stats change. */
export function statArrows(): Frames {
  const arrow = (up: boolean): Picture => {
    const [rim, body, heart] = up ? [0xa82818, 0xffb048, 0xfff4c8] : [0x203088, 0x78b8f8, 0xe8f8ff];
    const out = new Picture(13, 16);
    for (let j = 0; j < 14; j++) {
      const [half, row] = [j < 6 ? j : 2, up ? 1 + j : 14 - j];
      out.rect(6 - half, row, half * 2 + 1, 1, body).rect(6 - half, row, half || 1, 1, heart);
    }
    return out.outlined(rim);
  };
  return { atk: arrow(true), spd: arrow(false) };
}

/** Facets in greys that fit together at the edges, from which crystal light is mixed. */
export function facets(): Picture {
  const [w, h] = [200, 120];
  const rng = new Rng("facets");
  const cells = Array.from({ length: 64 }, () => ({ x: rng.int(w), y: rng.int(h), tone: 70 + rng.int(90) }));
  const out = new Picture(w, h);
  out.each(0, 0, w, h, (x, y) => {
    let [near, next, tone] = [1e9, 1e9, 0];
    for (const cell of cells) {
      const dx = Math.abs(x - cell.x);
      const dy = Math.abs(y - cell.y);
      const far = Math.min(dx, w - dx) + Math.min(dy, h - dy) * 1.3;
      if (far < near) [near, next, tone] = [far, near, cell.tone];
      else if (far < next) next = far;
    }
    const grey = next - near < 1.6 ? 190 : tone;
    out.dot(x, y, grey * 0x010101);
  });
  return out;
}
