import { ramp } from "../color";
import { groove } from "./hud";
import { screenGround } from "./party";
import { Picture, textWidth } from "./picture";
import type { Theme } from "./theme";
import { TINY } from "./tiny";

const GROUND = 0x6c5c98;
const LEGACY_GROUND = 0x6898a8;
const ground = (theme: Theme): number => (theme.legacy ? LEGACY_GROUND : GROUND);

/** Line, rim, ground and a lighter ground for dark sheets. */
const slates = (theme: Theme) =>
  theme.legacy
    ? ([0x203040, 0x587898, 0x30465e, 0x3c5470] as const)
    : ([0x1c1824, 0x6b5a83, 0x3c3448, 0x483f58] as const);

/** A dark sheet for light letters. */
function slate(out: Picture, theme: Theme, x: number, y: number, w: number, h: number): void {
  const [line, rim, fill] = slates(theme);
  out
    .plate(x, y, w, h, 2, line)
    .plate(x + 1, y + 1, w - 2, h - 2, 1, rim)
    .rect(x + 2, y + 2, w - 4, h - 4, fill);
}

/** A pale sheet for dark letters. */
function sheet(out: Picture, x: number, y: number, w: number, h: number): void {
  out
    .plate(x, y, w, h, 2, 0x383048)
    .plate(x + 1, y + 1, w - 2, h - 2, 1, 0xc8bca4)
    .rect(x + 2, y + 2, w - 4, h - 4, 0xf4ecd8);
}

/** What the theme gives texts that are dark in one theme and light in the other. */
const changing = (theme: Theme) =>
  theme.legacy ? slate : (out: Picture, _: Theme, x: number, y: number, w: number, h: number) => sheet(out, x, y, w, h);

/**
 * Behind every page of the summary: a title strip 16 high, and at the left, 106 wide, the creature's own panel with its
 * picture in (4, 32) to (102, 110), its name below and its figures at the foot.
 */
export function summaryGround(theme: Theme): Picture {
  const out = screenGround(ground(theme));
  const [, deep, shade, , light] = ramp(ground(theme)) as [number, number, number, number, number];
  out.rect(0, 0, 320, 16, deep).rect(0, 15, 320, 1, light).rect(0, 16, 106, 164, shade).rect(105, 16, 1, 164, deep);
  pictureArea(out, theme, 4, 32, 98, 78);
  slate(out, theme, 2, 17, 102, 15);
  slate(out, theme, 2, 111, 102, 17);
  changing(theme)(out, theme, 2, 129, 102, 15);
  slate(out, theme, 2, 145, 102, 33);
  return out;
}

/** Where a creature stands to be looked at: soft rings of light on the ground. */
function pictureArea(out: Picture, theme: Theme, x: number, y: number, w: number, h: number): void {
  const [line, , shade, base, light] = ramp(theme.legacy ? 0x345c50 : 0x6c5c94, 0.7) as [
    number,
    number,
    number,
    number,
    number,
  ];
  out.plate(x, y, w, h, 2, line);
  out.each(x + 1, y + 1, w - 2, h - 2, (i, j) => {
    const [u, v] = [(i - x - w / 2) / (w / 2), (j - y - h * 0.78) / (h * 0.2)];
    const floor = Math.hypot(u, v);
    out.dot(
      i,
      j,
      floor < 0.7 ? light : floor < 0.82 ? base : j - y < h * 0.72 ? ((i - x + j) % 24 < 2 ? base : shade) : base,
    );
  });
}

/** Gold light around a rare creature's picture, 98 x 78, clear in the middle. */
export function rareLight(): Picture {
  const out = new Picture(98, 78);
  out.each(0, 0, 98, 78, (x, y) => {
    const far = Math.max(Math.abs(x - 48.5) / 49, Math.abs(y - 38.5) / 39);
    const ray = Math.cos(Math.atan2(y - 38.5, x - 48.5) * 12) > 0.3;
    if (far > 0.97) out.dot(x, y, 0xffe898);
    else if (far > 0.62 && ray) out.dot(x, y, 0xffe078, Math.round((far - 0.5) * 220));
  });
  for (const [x, y] of [
    [8, 8],
    [89, 12],
    [12, 64],
    [84, 60],
    [24, 16],
  ] as const) {
    out
      .line(x - 3, y, x + 3, y, 0xfff4c0)
      .line(x, y - 3, x, y + 3, 0xfff4c0)
      .rect(x - 1, y - 1, 3, 3, 0xffffff);
  }
  return out;
}

/** The pages lie at x 106, as high as the screen; their top 16 rows leave the title free. */
function page(theme: Theme): Picture {
  const out = new Picture(214, 180);
  return out.draw(screenGround(ground(theme), 214, 164), 0, 16);
}

/** Owner and type rows at y 18 to 50, the ability from 52 to 106, the memo from 108. */
export function profilePage(theme: Theme): Picture {
  const out = page(theme);
  changing(theme)(out, theme, 3, 18, 208, 33);
  changing(theme)(out, theme, 3, 52, 208, 20);
  sheet(out, 3, 71, 208, 36);
  sheet(out, 3, 109, 208, 69);
  return out;
}

/** Three rows of stats from y 20, 16 apart, in two columns with a dark label and a pale value; items from 74; experience from 132. */
export function statsPage(theme: Theme): Picture {
  const out = page(theme);
  for (let i = 0; i < 6; i++) {
    const [x, y] = [3 + (i >= 3 ? 105 : 0), 20 + (i % 3) * 16];
    slate(out, theme, x, y, 47, 16);
    sheet(out, x + 46, y, 57, 16);
  }
  slate(out, theme, 3, 72, 208, 56);
  slate(out, theme, 3, 130, 110, 48);
  sheet(out, 112, 130, 99, 36);
  groove(out, theme, 140, 171, 64, 3);
  out.write(TINY, 124, 175, "EXP", 0xf8c060);
  return out;
}

/** Five rows from y 26, 16 apart; what the move does from 110. */
export function movesPage(theme: Theme): Picture {
  const out = page(theme);
  slate(out, theme, 3, 23, 208, 86);
  for (let i = 0; i < 5; i += 2) out.rect(5, 26 + i * 16, 204, 16, slates(theme)[3]);
  sheet(out, 3, 111, 208, 67);
  return out;
}

/** A row of its own for the fifth move. */
export function moveRow(theme: Theme): Picture {
  const out = new Picture(202, 15);
  const [, , shade, base, light] = ramp(theme.legacy ? 0x34405c : 0x6c6090) as [number, number, number, number, number];
  return out.plate(0, 0, 202, 15, 2, shade).rect(2, 1, 198, 13, base).rect(2, 1, 198, 1, light);
}

export const ppLabel = (theme: Theme): Picture => label("PP", theme.legacy ? 0xc07830 : 0xf8c060, 12);

function label(text: string, color: number, w: number): Picture {
  const out = new Picture(w, 9).plate(0, 0, w, 9, 1, 0x2a2434);
  out.write(TINY, 2 + Math.floor((w - 3 - textWidth(TINY, text)) / 2), 7, text, color);
  return out;
}

/** Plates beside an ability's name; the game writes their word in the player's language. */
export const abilityLabel = (passive: boolean): Picture => {
  const [line, , shade, base, light] = ramp(passive ? 0x9850a0 : 0x2c7488) as [number, number, number, number, number];
  const out = new Picture(44, 13)
    .plate(0, 0, 44, 13, 2, line)
    .plate(1, 1, 42, 11, 1, base)
    .rect(2, 1, 40, 1, light)
    .rect(2, 11, 40, 1, shade);
  return out;
};

/** Slides in over the left panel's foot, 106 wide. */
export function sidePanel(theme: Theme, h: number): Picture {
  const out = new Picture(106, h);
  slate(out, theme, 0, 0, 106, h);
  return out;
}

/** Three tabs, 96 wide in all, one of them lit. */
export function tabs(theme: Theme, lit: number): Picture {
  const out = new Picture(54, 13);
  for (let i = 0; i < 3; i++) {
    const [line, , shade, base, light] = ramp([0x489cb0, 0xd08848, 0xb060b8][i]!) as [
      number,
      number,
      number,
      number,
      number,
    ];
    const on = i === lit;
    const [x, y] = [i * 18, on ? 0 : 2];
    out.plate(x, y, 18, 13 - y, 2, on ? 0xfff4c8 : line).plate(x + 1, y + 1, 16, 12 - y, 2, on ? base : shade);
    const signs = [
      ["..##..", ".####.", ".####.", "..##..", ".####.", "######"],
      ["#.....", "#...#.", "#.#.#.", "#.#.#.", "#.#.#.", "######"],
      ["...##.", "..##..", ".####.", "..##..", ".##...", "#....."],
    ];
    out.draw(Picture.of(signs[i]!, { "#": on ? 0xffffff : light }), x + 6, y + 3);
  }
  return out;
}

/** The page behind the starters' details (left 108) and their grid. */
export function starterGround(theme: Theme): Picture {
  const out = screenGround(theme.legacy ? 0x70a8a0 : 0x587868);
  const [, deep, , , light] = ramp(theme.legacy ? 0x70a8a0 : 0x587868) as [number, number, number, number, number];
  out.rect(108, 0, 1, 180, deep).rect(107, 0, 1, 180, light);
  pictureArea(out, theme, 6, 6, 98, 78);
  slate(out, theme, 2, 86, 104, 25);
  slate(out, theme, 2, 111, 104, 15);
  changing(theme)(out, theme, 2, 126, 104, 52);
  return out;
}

/** Above the page's menu stand a key and what it does, in light letters. */
export function bestiaryPageGround(theme: Theme): Picture {
  const out = starterGround(theme);
  slate(out, theme, 109, 1, 161, 14);
  return out;
}

/** Nine rows of cells, 18 x 17 each, that begin 5 to the right and 3 below its corner. */
export function gridGround(theme: Theme): Picture {
  const out = new Picture(173, 159);
  const [line, , deep, shade] = slates(theme);
  out.plate(0, 0, 173, 159, 2, line).plate(1, 1, 171, 157, 1, deep);
  for (let row = 0; row < 9; row++) {
    for (let column = 0; column < 9; column++) {
      if ((row + column) % 2 === 0) out.rect(5 + column * 18, 3 + row * 17, 18, 17, shade);
    }
  }
  return out;
}

/** Left column of the egg list, 108 wide: the egg, its name and what is known of it. */
export function eggListGround(theme: Theme): Picture {
  const out = screenGround(theme.legacy ? 0x88b088 : 0x4c7870);
  pictureArea(out, theme, 4, 4, 100, 60);
  slate(out, theme, 2, 66, 104, 18);
  if (theme.legacy) sheet(out, 2, 86, 104, 92);
  else slate(out, theme, 2, 86, 104, 92);
  return out;
}

/** Grid of hatched creatures from (112, 9), cells 18 apart; their details at the left. */
export function eggSummaryGround(theme: Theme): Picture {
  const out = screenGround(theme.legacy ? 0x88b088 : 0x4c7870);
  pictureArea(out, theme, 4, 4, 100, 98);
  slate(out, theme, 2, 105, 104, 15);
  slate(out, theme, 2, 121, 104, 57);
  const [line, , deep, shade] = slates(theme);
  out.plate(108, 4, 208, 172, 2, line).plate(109, 5, 206, 170, 1, deep);
  for (let i = 0; i < 99; i++) {
    if (i % 2 === 0) out.rect(112 + (i % 11) * 18, 9 + Math.floor(i / 11) * 18, 18, 18, shade);
  }
  return out;
}
