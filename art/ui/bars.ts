import { fromHex, ramp, toHex } from "../color";
import { Picture } from "./picture";
import type { Frames } from "./sheet";
import type { Theme } from "./theme";
import { framed } from "./windows";

/** Tells of an ability: 118 wide, its text begins at (15, 3). The player's comes from the left, the foe's from the right. */
export function abilityBar(theme: Theme, side: "left" | "right"): Picture {
  const out = new Picture(118, 31);
  const [, , shade, base, light] = ramp(side === "left" ? 0x58b0a0 : 0xd07858) as [
    number,
    number,
    number,
    number,
    number,
  ];
  for (let y = 0; y < 31; y++) {
    const cut = Math.floor(y / 3);
    const end = y === 0 || y === 30;
    const row = (inset: number, color: number) =>
      side === "left"
        ? out.rect(0, y, 118 - cut - inset, 1, color)
        : out.rect(cut + inset, y, 118 - cut - inset, 1, color);
    row(0, theme.ink);
    if (!end) row(1, y < 15 ? light : shade);
    if (y > 2 && y < 28) row(3, 0x3c3448);
    if (y === 1 || y === 29) row(1, y === 1 ? light : shade);
    if (y === 2 || y === 28) row(1, base);
  }
  return out;
}

/** Stretched sideways as a whole, so every row is one colour; the ends above and below keep 10 rows. */
export function musicBar(theme: Theme): Picture {
  const out = new Picture(8, 24);
  const rows = [theme.ink, 0xf8c060, 0xc08838, theme.ink];
  for (let y = 0; y < 24; y++) {
    const near = Math.min(y, 23 - y);
    out.rect(0, y, 8, 1, rows[near] ?? 0x3c3448);
  }
  return out;
}

/** A round place for a creature's icon at its left, then room for a number. Corners 21, 5, 6, 4. */
export function gainBar(theme: Theme): Picture {
  const out = new Picture(32, 18);
  out
    .plate(6, 2, 26, 15, 2, theme.ink)
    .plate(7, 3, 24, 13, 1, 0x8cb0d8)
    .plate(8, 4, 23, 12, 1, theme.legacy ? theme.fill : 0x3c3448);
  return out
    .oval(9, 9, 9, 9, theme.ink)
    .oval(9, 9, 8, 8, 0x8cb0d8)
    .oval(9, 9, 7, 7, theme.legacy ? theme.deep : 0x2e2838);
}

/** Bronze, silver, gold, jade and royal: the worth of what was achieved. */
const TIERS = [0xb07850, 0xa0a8b8, 0xe0b040, 0x40b898, 0xb060d0];

/** Shown 200 x 40 at half size. Corners 41, 6, 16, 4: the icon has a frame of its own at the left. */
export function achievementBar(theme: Theme, tier: number): Picture {
  const [line, deep, shade, base, light, shine] = ramp(TIERS[tier]!) as [
    number,
    number,
    number,
    number,
    number,
    number,
  ];
  const ground = theme.legacy ? 0x484058 : 0x3c3448;
  const out = new Picture(60, 40)
    .plate(0, 0, 60, 40, 3, line)
    .plate(1, 1, 58, 38, 2, light)
    .plate(2, 2, 57, 37, 2, shade);
  out.plate(3, 3, 54, 34, 2, ground).rect(41, 3, 16, 13, deep).rect(41, 15, 16, 1, base);
  out.rect(41, 16, 16, 21, ground);
  out.plate(2, 2, 37, 36, 3, line).plate(3, 3, 35, 34, 2, base).plate(5, 5, 31, 30, 2, deep);
  return out.rect(5, 3, 31, 1, shine).rect(3, 5, 1, 30, shine);
}

/** A thread under the row of balls, bright towards the middle of the screen. Corners 48 and 8. */
export function trayLine(side: "player" | "enemy"): Picture {
  const out = new Picture(64, 4);
  for (let x = 0; x < 64; x++) {
    const along = side === "player" ? x : 63 - x;
    const cover = Math.min(255, Math.round(((along + 1) / 48) * 255));
    out.rect(x, 0, 1, 1, 0xf8f0dc, cover).rect(x, 1, 1, 2, 0x50465e, cover).rect(x, 3, 1, 1, 0x1c1824, cover);
  }
  return out;
}

export function trayBalls(): Frames {
  const draw = (color: number | undefined, mark?: number): Picture => {
    if (color === undefined) {
      return new Picture(9, 9)
        .oval(4.5, 4.5, 4, 4, 0x1c1824)
        .oval(4.5, 4.5, 3, 3, 0x50465e)
        .oval(4.5, 4.5, 2, 2, 0x2e2838);
    }
    const [line, , shade, base, light] = ramp(color) as [number, number, number, number, number];
    const out = new Picture(9, 9).oval(4.5, 4.5, 4.5, 4.5, line).oval(4.5, 4.5, 3.5, 3.5, base);
    out.rect(2, 2, 3, 2, light).rect(5, 6, 2, 1, shade);
    return mark === undefined
      ? out
      : out.draw(Picture.of(["..#..", ".#.#.", "#.o.#", ".#.#.", "..#.."], { "#": mark, o: 0xffffff }), 2, 2);
  };
  return {
    ball: draw(0xe05048, 0xf8d070),
    status: draw(0xe0a838, 0xfff0b8),
    faint: draw(0x686070),
    empty: draw(undefined),
  };
}

/** A trough with borders of 2, and the cap of its handle. */
export const scrollBar = (theme: Theme): Picture =>
  new Picture(6, 8)
    .plate(0, 0, 6, 8, 1, theme.ink)
    .rect(1, 1, 4, 6, theme.legacy ? theme.edge : theme.edge)
    .rect(2, 2, 2, 4, theme.deep);
export const scrollHandle = (theme: Theme): Picture =>
  new Picture(6, 2).rect(0, 0, 6, 1, theme.legacy ? 0x707080 : 0xe8e0f0).rect(0, 1, 6, 1, 0x888098);

/** A bright corner at each end that frames what is chosen. Corners of 6. */
export function selection(color: number, thick = false): Picture {
  const [line, , shade, base, light] = ramp(color) as [number, number, number, number, number];
  const out = new Picture(18, 18);
  const band = thick ? 2 : 1;
  out.plate(0, 0, 18, 18, 2, line).plate(1, 1, 16, 16, 1, base);
  out.rect(3, 1, 12, 1, light).rect(3, 16, 12, 1, shade);
  out.clear(1 + band, 1 + band, 16 - 2 * band, 16 - 2 * band);
  for (const [x, y] of [
    [1, 1],
    [16, 1],
    [1, 16],
    [16, 16],
  ] as const) {
    out.dot(Math.min(15, Math.max(2, x)), Math.min(15, Math.max(2, y)), light);
  }
  return out;
}

/** Rows of a list, with borders of 1: where the player is, and what was picked before. */
export function rowCursors(): Frames {
  const draw = (color: number): Picture => {
    const out = new Picture(206, 17).plate(0, 0, 206, 17, 1, color);
    out.clear(1, 1, 204, 15);
    return out;
  };
  return { highlight: draw(0xf8d060), select: draw(0x60c8f0) };
}

/** Times of day in three layers: the sky's disc, sun and moon that turn, and the land before them. */
export function dayIcon(time: "dawn" | "day" | "dusk" | "night", layer: "bg" | "mg" | "fg"): Picture {
  const skies = {
    dawn: [0xf0a890, 0xf8d8a8],
    day: [0x58b0f0, 0xa8e0f8],
    dusk: [0x8058a0, 0xf09060],
    night: [0x202850, 0x404880],
  } as const;
  const lands = { dawn: 0x98a868, day: 0x68b858, dusk: 0x705868, night: 0x303c58 } as const;
  const out = new Picture(19, 19);
  const inside = (x: number, y: number, r: number) => Math.hypot(x - 9, y - 9) < r;
  out.each(0, 0, 19, 19, (x, y) => {
    const [top, low] = skies[time];
    if (layer === "bg" && inside(x, y, 9.6)) {
      const ring = !inside(x, y, 8.3);
      out.dot(x, y, ring ? (inside(x, y, 9) ? 0xf0e4d0 : 0x1c1824) : y < 7 || (y < 10 && (x + y) % 2) ? top : low);
    } else if (layer === "fg" && inside(x, y, 8.3)) {
      const ground = 12 + Math.round(Math.sin(x * 0.7) * 1.2);
      if (y >= ground) out.dot(x, y, y === ground ? lighten(lands[time], 0.1) : lands[time]);
    }
  });
  if (layer === "mg") {
    if (time === "night") {
      out.oval(9.5, 6.5, 3.5, 3.5, 0xf8f0c8);
      out.each(0, 0, 19, 19, (x, y) => {
        if (Math.hypot(x - 11, y - 5) < 3) out.clear(x, y);
      });
      out.dot(4, 5, 0xffffff);
    } else {
      const y = { dawn: 10, day: 6, dusk: 10 }[time];
      const color = { dawn: 0xffe890, day: 0xffe048, dusk: 0xff9850 }[time];
      out.oval(9.5, y + 0.5, 3.6, 3.6, color).oval(9, y, 2, 2, 0xfff8d0);
    }
  }
  return out;
}

const lighten = (color: number, by: number): number => {
  const { l, c, h } = fromHex(color);
  return toHex({ l: l + by, c, h });
};

/** A banner over the last picture of a run that was won. */
export function hallOfFame(theme: Theme, color: number): Picture {
  const out = new Picture(308, 168);
  const [, deep, , base, light] = ramp(color) as [number, number, number, number, number];
  out.draw(framed(theme, 4, "", 308, 168), 0, 0).rect(8, 8, 292, 152, deep);
  out.each(8, 8, 292, 152, (x, y) => {
    const ray = Math.atan2(y - 84, x - 154);
    if (Math.cos(ray * 16) > 0) out.dot(x, y, base);
    if (Math.abs(y - 84) > 72) out.dot(x, y, light);
  });
  return out;
}
