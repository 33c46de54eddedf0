import { ramp } from "../color";
import { labelsOf } from "./labels";
import { Picture, textWidth } from "./picture";
import type { Frames } from "./sheet";
import type { Theme } from "./theme";
import { TINY } from "./tiny";

/** HP fills by how much is left. */
export const HP_COLORS = { high: 0x58c868, medium: 0xf0c040, low: 0xe85848 } as const;

/** A sunken groove for a bar that the game draws over it; x and y are the bar's own corner. */
export function groove(out: Picture, theme: Theme, x: number, y: number, w: number, h: number): void {
  out.plate(x - 1, y - 1, w + 2, h + 2, 1, theme.ink);
  out.rect(x, y, w, h, theme.legacy ? 0x686078 : 0x17141d);
}

/** A word on a small tab that runs into its groove. */
export function tab(out: Picture, theme: Theme, x: number, y: number, word: string, color: number): void {
  const width = word.length * 4 + 3;
  out.plate(x, y, width, 7, 1, theme.ink);
  out.write(TINY, x + 2, y + 6, word, color);
}

interface Plate {
  readonly x: number;
  readonly y: number;
  readonly w: number;
  readonly h: number;
  /** The side that is cut at a slant, towards the middle of the field. */
  readonly slant: "left" | "right";
  readonly edge: number;
}

/** The body of a battler's panel: a card with one slanted side and a bright rim. */
function card(out: Picture, theme: Theme, { x, y, w, h, slant, edge }: Plate): void {
  const [, , shade, base, light] = ramp(edge);
  const row = (j: number, inset: number, color: number) => {
    // The slant runs over the whole height, one step for every few rows.
    const cut = Math.floor((slant === "left" ? j : h - 1 - j) / 4);
    const [a, b] = slant === "left" ? [cut, 0] : [0, cut];
    out.rect(x + a + inset, y + j, w - a - b - 2 * inset, 1, color);
  };
  for (let j = 0; j < h; j++) {
    const end = j === 0 || j === h - 1;
    row(j, end ? 1 : 0, theme.ink);
    if (!end) row(j, 1, j === 1 ? light! : j === h - 2 ? shade! : base!);
    if (j > 1 && j < h - 2) row(j, 2, theme.fill);
    if (j > h - 5 && j < h - 2) row(j, 2, theme.deep);
  }
  for (let j = 2; j < h - 2; j += 1) {
    const cut = Math.floor((slant === "left" ? j : h - 1 - j) / 4);
    const [left, right] = [x + 1 + (slant === "left" ? cut : 0), x + w - 2 - (slant === "right" ? cut : 0)];
    out.dot(left, y + j, light!);
    out.dot(right, y + j, shade!);
  }
}

const PLAYER_EDGE = 0x58b0a0;
const ENEMY_EDGE = 0xd07858;
const BOSS_EDGE = 0xe0a838;

/** Every panel's right middle is the point that its contents are placed from. */
const PANELS = {
  player: {
    w: 128,
    h: 46,
    plate: { x: 0, y: 5, w: 128, h: 41, slant: "left", edge: PLAYER_EDGE },
    hp: [67, 22, 48],
    exp: [30, 41, 85],
  },
  player_mini: {
    w: 126,
    h: 46,
    plate: { x: 0, y: 4, w: 126, h: 26, slant: "left", edge: PLAYER_EDGE },
    hp: [65, 22, 48],
  },
  enemy_mini: {
    w: 130,
    h: 31,
    plate: { x: 0, y: 1, w: 117, h: 29, slant: "right", edge: ENEMY_EDGE },
    hp: [59, 20, 48],
  },
  enemy_boss: {
    w: 178,
    h: 31,
    plate: { x: 0, y: 1, w: 165, h: 29, slant: "right", edge: BOSS_EDGE },
    hp: [69, 18, 86],
  },
} as const satisfies Readonly<
  Record<
    string,
    {
      w: number;
      h: number;
      plate: Plate;
      hp: readonly [number, number, number];
      exp?: readonly [number, number, number];
    }
  >
>;

export type PanelName = keyof typeof PANELS;
export const PANEL_NAMES = Object.keys(PANELS) as readonly PanelName[];

export function battlePanel(theme: Theme, name: PanelName, language = "en"): Picture {
  const panel = PANELS[name];
  const out = new Picture(panel.w, panel.h);
  card(out, theme, panel.plate);
  const [x, y, length] = panel.hp;
  groove(out, theme, x, y, length, 4);
  tab(out, theme, x - 12, y - 2, labelsOf(language).panel.hp!, 0xf8c060);
  if ("exp" in panel) {
    const [ex, ey, room] = panel.exp;
    groove(out, theme, ex, ey, room, 2);
    out.write(TINY, ex - 14, ey + 2, "EXP", theme.legacy ? 0x4078c0 : 0x78b8f0);
  }
  return out;
}

/** Where they begin, how wide their pictures are, the first and last column of the groove, and the rim's colour. */
const STRETCHED = {
  player: [10, 130, 67, 118, PLAYER_EDGE],
  enemy: [0, 120, 57, 108, ENEMY_EDGE],
  boss: [0, 168, 67, 156, BOSS_EDGE],
} as const;

/** A battler's panel for the Eryou screens. They stretch it, so it has no slant and no word. */
export function stretchedPanel(theme: Theme, name: keyof typeof STRETCHED): Picture {
  const [left, w, from, to, edge] = STRETCHED[name];
  const [, , shade, , light] = ramp(edge);
  const out = new Picture(w, 25)
    .plate(left, 2, w - left, 23, 2, theme.ink)
    .plate(left + 1, 3, w - left - 2, 21, 1, shade!)
    .plate(left + 1, 3, w - left - 3, 20, 1, light!)
    .rect(left + 2, 4, w - left - 4, 14, theme.fill)
    .rect(left + 2, 18, w - left - 4, 5, theme.deep);
  groove(out, theme, from + 2, 19, to - from - 3, 4);
  return out;
}

/** The panel's back, on which the stat stages stand. */
export function statsPanel(theme: Theme, name: PanelName): Picture {
  const panel = PANELS[name];
  const out = new Picture(panel.w, panel.h);
  card(out, { ...theme, fill: theme.deep }, panel.plate);
  return out;
}

/** A fill of one colour for each state, lit from above. */
export function hpFills(w: number, h: number): Frames {
  return Object.fromEntries(Object.entries(HP_COLORS).map(([name, color]) => [name, fill(w, h, color)]));
}

export function fill(w: number, h: number, color: number): Picture {
  const [, , shade, base, light] = ramp(color);
  const out = new Picture(w, h).rect(0, 0, w, h, base!).rect(0, 0, w, 1, light!);
  return h > 2 ? out.rect(0, h - 1, w, 1, shade!) : out;
}

const STATS = ["HP", "ATK", "DEF", "SPATK", "SPDEF", "SPD", "ACC", "EVA"] as const;

export function statLabels(theme: Theme, language = "en"): Frames {
  const labels = labelsOf(language).panel;
  return Object.fromEntries(
    STATS.map((stat) => {
      const label = labels[stat.toLowerCase()]!;
      const out = new Picture(textWidth(TINY, label) + 1, 8);
      out.write(TINY, 0, 7, label, theme.label, theme.labelShadow);
      return [stat, out];
    }),
  );
}

/** Stages from -6 to 6: an arrow that says up or down, and how far. */
export function statStages(theme: Theme): Frames {
  const frames: Record<string, Picture> = { empty: new Picture(1, 8) };
  for (let stage = -6; stage <= 6; stage++) {
    const out = new Picture(9, 8);
    const [up, down] = theme.legacy ? [0x209040, 0xd03838] : [0x70e880, 0xff7868];
    if (stage === 0) {
      out.rect(3, 4, 2, 1, theme.edge);
    } else {
      const color = stage > 0 ? up : down;
      const arrow = [".#.", "###", "###"];
      out.draw(Picture.of(stage > 0 ? arrow : arrow.toReversed(), { "#": color }), 1, 3);
      out.write(TINY, 5, 7, String(Math.abs(stage)), color);
    }
    frames[String(stage)] = out;
  }
  return frames;
}

/** Digits for levels and HP, eight apart. */
const DIGITS = [
  ".####.##..####..####..####..####..##.####.",
  "..##...###....##....##....##....##..######",
  ".####.##..##....##...##...##...##...######",
  ".####.##..##....##..###.....####..##.####.",
  "...##...###..####.##.##.######...##....##.",
  "########....#####.....##....####..##.####.",
  ".####.##....#####.##..####..####..##.####.",
  "######....##...##....##...##....##....##..",
  ".####.##..####..##.####.##..####..##.####.",
  ".####.##..####..##.#####....####..##.####.",
  "....##....##...##....##...##...##....##...",
];

export function numbers(theme: Theme, red: boolean): Frames {
  const color = red ? 0xf07060 : theme.legacy ? 0x484858 : 0xf8f4ec;
  const under = red ? 0x782830 : theme.legacy ? 0xd0c8b0 : theme.edge;
  return Object.fromEntries(
    DIGITS.map((dots, i) => {
      const out = new Picture(8, 8);
      for (const [by, tone] of [
        [1, under],
        [0, color],
      ] as const) {
        for (let at = 0; at < dots.length; at++) {
          if (dots[at] === "#") out.dot((at % 6) + by, Math.floor(at / 6) + by, tone);
        }
      }
      return [i === 10 ? "/" : String(i), out];
    }),
  );
}

export function levelMark(theme: Theme, language = "en"): Picture {
  const [color, under] = theme.legacy ? [0xb06018, 0xd0c8b0] : [0xf8c060, theme.edge];
  const word = labelsOf(language).panel.level!;
  const out = new Picture(textWidth(TINY, word) + 3, 8);
  out.write(TINY, 0, 7, word, color, under);
  return out;
}

const GOLD = 0xf8d030;

/** What appears beside a panel during a turn: the creature's place in it, lit while it acts, and how well a hit told. */
export function cues(theme: Theme): Frames {
  const place = (number: number, isLit: boolean): Picture => {
    const out = new Picture(11, 11).plate(0, 0, 11, 11, 2, theme.ink);
    out.plate(1, 1, 9, 9, 2, isLit ? GOLD : 0xc8c0d8);
    out.write(TINY, 4, 8, String(number), theme.ink);
    return out;
  };
  const chevrons = (tops: number[], slope: number, color: number): Picture => {
    const out = new Picture(13, 15);
    for (const top of tops) {
      for (let x = -5; x <= 5; x++) out.rect(6 + x, top + slope * Math.floor(Math.abs(x) * 0.8), 1, 3, color);
    }
    return out.outlined(theme.ink);
  };
  return {
    ...Object.fromEntries(
      [1, 2, 3, 4].flatMap((number) => [
        [`waits_${number}`, place(number, false)],
        [`acts_${number}`, place(number, true)],
      ]),
    ),
    strong: chevrons([1, 6], 1, GOLD),
    weak: chevrons([6, 11], -1, 0xa8c8f8),
  };
}
