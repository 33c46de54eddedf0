import { fromHex, ramp, toHex } from "../color";
import { BADGE_LETTERS } from "./badge-letters";
import { HANZI } from "./hanzi";
import { labelsOf } from "./labels";
import { Picture, textWidth } from "./picture";
import type { Frames } from "./sheet";
import type { Theme } from "./theme";
import { TINY } from "./tiny";

/** Colour and sign of each type. A sign is 7 dots square and tells the type without a word. */
const TYPES = {
  unknown: [0x688c80, ["..###..", ".#...#.", ".....#.", "....#..", "...#...", ".......", "...#..."]],
  normal: [0xa8a090, ["..###..", ".#...#.", "#.....#", "#..#..#", "#.....#", ".#...#.", "..###.."]],
  fighting: [0xc84838, [".#.#.#.", "#######", "#######", "#.#####", "#######", ".#####.", ".####.."]],
  flying: [0x88a8e0, ["......#", "..#####", ".####..", "#######", ".#####.", "..###..", "...#..."]],
  poison: [0xa050a8, ["..#....", "....##.", "....##.", ".##....", "####.#.", "####...", ".##...."]],
  ground: [0xc89850, [".......", "...#...", "..###..", ".##.##.", "##...##", ".......", "#######"]],
  rock: [0x988860, ["..###..", ".##..#.", "##....#", "#.##..#", "##..#.#", ".#..##.", "..###.."]],
  bug: [0x98b030, ["#.....#", ".#.#.#.", "..###..", "##.#.##", "..###..", "##.#.##", "..###.."]],
  ghost: [0x685898, ["..###..", ".#####.", "#.###.#", "#.###.#", "#######", "#######", "#.#.#.#"]],
  steel: [0x88a0b0, ["..###..", ".#####.", "##...##", "##.#.##", "##...##", ".#####.", "..###.."]],
  fire: [0xe86830, ["...#...", "...##..", "..###.#", ".######", "###.###", "##...##", ".##.##."]],
  water: [0x4890e0, ["...#...", "...#...", "..###..", ".#####.", ".####..", ".###.#.", "..###.."]],
  grass: [0x58b048, [".....##", "..####.", ".#####.", "#####..", "###.#..", ".##....", "#......"]],
  electric: [0xf0c030, ["...####", "..###..", ".###...", "######.", "..###..", ".##....", "#......"]],
  psychic: [0xf06890, ["..###..", ".#...#.", "#.###.#", "#.#.#.#", "#.###..", ".#....#", "..####."]],
  ice: [0x70c8d8, ["#..#..#", ".#.#.#.", "..###..", "#######", "..###..", ".#.#.#.", "#..#..#"]],
  dragon: [0x5860d0, ["#.....#", "##...##", "#######", "#.###.#", ".#####.", ".#.#.#.", "..#.#.."]],
  dark: [0x584858, ["..####.", ".##....", "##.....", "##.....", "##....#", ".##..##", "..####."]],
  fairy: [0xf090b8, [".##.##.", "###.###", "##.#.##", "..###..", "##.#.##", "###.###", ".##.##."]],
  stellar: [0x58c0b8, ["...#...", "...#...", "..###..", "#######", "..###..", "...#...", "...#..."]],
  cs: [0x8868c8, ["#......", ".#...#.", "..#.#.#", "...#...", "..#....", "..#..#.", "...##.."]],
} as const satisfies Readonly<Record<string, readonly [number, readonly string[]]>>;

export type TypeName = keyof typeof TYPES;
export const TYPE_NAMES = Object.keys(TYPES) as readonly TypeName[];

export const typeColor = (type: TypeName): number => TYPES[type][0];
export const typeSign = (type: TypeName, color: number): Picture => Picture.of(TYPES[type][1], { "#": color });

/** A ground for white letters. A ramp's shade would not do: its hue turns, and fire would look like fighting. */
function darker(color: number, lightest = 0.62): number {
  const { l, c, h } = fromHex(color);
  return toHex({ l: Math.min(l, lightest), c, h });
}

function button(w: number, h: number, color: number): Picture {
  const [line, , shade, base, light] = ramp(color) as [number, number, number, number, number];
  return new Picture(w, h)
    .plate(0, 0, w, h, 2, line)
    .plate(1, 1, w - 2, h - 2, 1, base)
    .rect(2, 1, w - 4, 1, light)
    .rect(2, h - 2, w - 4, 1, shade);
}

/** A sign or text in white with its own shade beneath. */
function inlaid(out: Picture, sign: Picture, x: number, y: number, shade: number): Picture {
  return out
    .draw(
      sign.crop(0, 0, sign.w, sign.h).recolor(() => shade),
      x + 1,
      y + 1,
    )
    .draw(sign, x, y);
}

export function typeIcons(language = "en"): Frames {
  const labels: Readonly<Record<string, string>> = { ...labelsOf(language).type, unknown: "???" };
  return each((type) => {
    const out = button(32, 14, typeColor(type));
    const [, dark, shade] = ramp(typeColor(type));
    const label = labels[type]!;
    const letters = Array.from(label, (letter) => HANZI[letter]).filter((letter) => letter !== undefined);
    if (letters.length > 0) {
      // Two letters leave no room for the sign.
      if (letters.length === 1) {
        inlaid(out, typeSign(type, 0xffffff), 5, 3, dark!);
      }
      const left = letters.length === 1 ? 17 : 4;
      letters.forEach((letter, i) => inlaid(out, Picture.of(letter, { "#": 0xffffff }), left + 12 * i, 1, shade!));
      return out;
    }
    // On a dark band and with a shadow straight below: letters this small blur in any other.
    const x = Math.floor((32 - textWidth(TINY, label)) / 2);
    out.rect(1, 3, 30, 8, darker(typeColor(type)));
    out.write(TINY, x, 10, label, dark!);
    out.write(TINY, x, 9, label, 0xffffff);
    return out;
  });
}

/** Signs beside a battler's panel: one for two or three types, a tall one when it stands alone. */
export function panelTypes(tall: boolean): Frames {
  return each((type) => {
    const color = typeColor(type);
    const [line, deep, shade, base, light] = ramp(color) as [number, number, number, number, number];
    const h = tall ? 26 : 13;
    const out = new Picture(14, h)
      .plate(0, 0, 14, h, 2, line)
      .plate(1, 1, 12, h - 2, 1, base)
      .rect(2, 1, 10, 1, light)
      .rect(2, h - 2, 10, 1, shade);
    if (tall) {
      out.rect(3, 3, 8, 2, light).rect(3, h - 5, 8, 2, shade);
    }
    return inlaid(out, typeSign(type, 0xffffff), 3, (h - 7) >> 1, deep);
  });
}

/** Bars behind the names of moves, whose letters are thin. They are stretched, so only their rim is drawn. */
export function typeBars(): Frames {
  return each((type) => button(92, 14, darker(typeColor(type), 0.54)));
}

/** The gem that a creature's other type lies in. */
export function gems(): Frames {
  return each((type) => {
    const [line, deep, shade, base, light, shine] = ramp(typeColor(type)) as [
      number,
      number,
      number,
      number,
      number,
      number,
    ];
    const rows = [
      "....lllll....",
      "...lssssbl...",
      "..lsssssbbl..",
      ".lsssssssbbl.",
      "lssssssssbbbl",
      "lwwhhhhhhbbdl",
      "lwhhhhhhhbddl",
      ".lhhhhhhbbdl.",
      ".lbhhhhhbddl.",
      "..lbhhhbddl..",
      "...lbhbddl...",
      "....lbddl....",
      ".....ldl.....",
      "......l......",
    ];
    const out = Picture.of(rows, { l: line, s: light, h: base, b: shade, d: deep, w: shine });
    return inlaid(out, typeSign(type, 0xffffff), 3, 2, deep);
  });
}

function each(draw: (type: TypeName, index: number) => Picture): Frames {
  return Object.fromEntries(TYPE_NAMES.map((type, i) => [type, draw(type, i)]));
}

/** Sign, colour and short name of what ails a creature. */
const STATUSES = {
  poison: [0xa050a8, [".##..", "####.", "####.", ".##.#"]],
  toxic: [0x703888, [".###.", "#.#.#", "#####", ".#.#."]],
  paralysis: [0xd8a018, ["..##.", ".##..", ".###.", ".#..."]],
  sleep: [0x788098, ["####.", "..#..", ".#...", "####."]],
  freeze: [0x58b8d0, ["#.#.#", ".###.", ".###.", "#.#.#"]],
  burn: [0xe06030, ["..#..", ".###.", "#####", ".#.#."]],
  faint: [0xb03040, ["#...#", ".#.#.", ".#.#.", "#...#"]],
  mirevax: [0xd05890, [".#.#.", "#####", ".###.", "..#.."]],
} as const satisfies Readonly<Record<string, readonly [number, readonly string[]]>>;

export function statusIcons(language = "en"): Frames {
  const labels = labelsOf(language).status;
  return Object.fromEntries(
    Object.entries(STATUSES).map(([name, [color, sign]]) => {
      const [, deep, , base] = ramp(color) as [number, number, number, number];
      const out = new Picture(22, 8)
        .plate(0, 0, 22, 8, 1, deep)
        .rect(1, 1, 20, 6, darker(color))
        .rect(1, 1, 20, 1, base);
      out.draw(Picture.of(sign, { "#": 0xffffff }), 2, 2);
      const label = labels[name]!;
      const face = Array.from(label).every((letter) => BADGE_LETTERS.glyphs.has(letter)) ? BADGE_LETTERS : TINY;
      out.write(face, Math.min(9, 20 - textWidth(face, label)), 7, label, 0xffffff);
      return [name, out];
    }),
  );
}

/** Kinds of move: a blow, a ring of force, a change. */
export function categoryIcons(): Frames {
  const draw = (color: number, sign: readonly string[], second: number): Picture => {
    const out = button(28, 11, color);
    return out.draw(Picture.of(sign, { "#": 0xffffff, o: second }), 14 - Math.floor(sign[0]!.length / 2), 2);
  };
  return {
    physical: draw(
      0xc85038,
      ["#...#...#", ".oo.#.oo.", "..o###o..", "#########", "..o###o..", ".oo.#.oo.", "#...#...#"],
      0xf8c860,
    ),
    special: draw(
      0x4868b8,
      ["..#######..", ".#.......#.", "#..#####..#", "#.#.....#.#", "#..#####..#", ".#.......#.", "..#######.."],
      0xa8d8f8,
    ),
    status: draw(
      0x8a8490,
      ["..#####....", ".#######...", "###..####..", "##....###..", "##..####...", ".#######...", "..#####...."],
      0xd8d0d8,
    ),
  };
}

/** The colours that panels of both themes have in common are those of the types, so only their holders differ. */
export type Themed<T> = (theme: Theme) => T;
