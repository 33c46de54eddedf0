import { VIRELLE } from "../fonts/virelle";
import { Picture, textWidth } from "./picture";
import type { Frames } from "./sheet";
import { TINY } from "./tiny";

const CAP = { line: 0x302838, side: 0xa098a8, top: 0xf4f0ec, shine: 0xffffff, text: 0x403848 };

/** A key cap as wide as what is written on it. */
function cap(text: string): Picture {
  const small = text.length > 1;
  const inner = small ? textWidth(TINY, text) : 7;
  const w = Math.max(16, inner + 8);
  const out = new Picture(w, 16)
    .plate(0, 0, w, 16, 2, CAP.line)
    .plate(1, 1, w - 2, 14, 1, CAP.side)
    .plate(2, 1, w - 4, 11, 1, CAP.top)
    .rect(3, 1, w - 6, 1, CAP.shine);
  if (small) {
    out.write(TINY, Math.floor((w - inner) / 2), 9, text, CAP.text);
  } else {
    out.write(VIRELLE, Math.floor((w - textWidth(VIRELLE, text)) / 2), 11, text, CAP.text);
  }
  return out;
}

const ARROWS = {
  UP: ["...#...", "..###..", ".#####.", "#######", "..###..", "..###.."],
  DOWN: ["..###..", "..###..", "#######", ".#####.", "..###..", "...#..."],
  LEFT: ["..#....", ".##....", "#######", "#######", ".##....", "..#...."],
  RIGHT: ["....#..", "....##.", "#######", "#######", "....##.", "....#.."],
} as const;

function arrowCap(way: keyof typeof ARROWS): Picture {
  return cap(" ").draw(Picture.of(ARROWS[way], { "#": CAP.text }), 5, 4);
}

/** Keys whose name is longer than its frame says, or whose sign is no letter. */
const WORDS: Readonly<Record<string, string>> = {
  CTRL: "CTRL",
  DEL: "DEL",
  END: "END",
  ENTER: "ENTER",
  ESC: "ESC",
  HOME: "HOME",
  INS: "INS",
  PAGE_DOWN: "PG-",
  PAGE_UP: "PG+",
  SHIFT: "SHIFT",
  SPACE: "SPACE",
  TAB: "TAB",
  BACK: "BACK",
  ALT: "ALT",
  ACTION: "OK",
  PLUS: "+",
  MINUS: "-",
  QUOTE: "'",
  TILDE: "~",
  LEFT_BRACKET: "[",
  RIGHT_BRACKET: "]",
  SEMICOLON: ";",
};

export function keyboard(): Frames {
  const plain = [
    ..."ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789".split(""),
    ...Array.from({ length: 12 }, (_, i) => `F${i + 1}`),
  ];
  return Object.fromEntries([
    ...plain.map((name) => [`${name}.png`, cap(name)]),
    ...Object.entries(WORDS).map(([name, text]) => [`${name}.png`, cap(text)]),
    ...(Object.keys(ARROWS) as (keyof typeof ARROWS)[]).map((way) => [`KEY_ARROW_${way}.png`, arrowCap(way)]),
  ]);
}

function round(sign: Picture, ring: number): Picture {
  const out = new Picture(16, 16).oval(8, 8, 8, 8, CAP.line).oval(8, 8, 7, 7, ring).oval(8, 8, 5.6, 5.6, 0x403848);
  return out.draw(sign, Math.floor((16 - sign.w) / 2), Math.floor((16 - sign.h) / 2));
}

function letter(text: string, color: number): Picture {
  const sign = new Picture(6, 9);
  sign.write(VIRELLE, 0, 9, text, 0xffffff);
  return round(sign, color);
}

const pad = (way: keyof typeof ARROWS): Picture => {
  const out = new Picture(16, 16)
    .plate(5, 0, 6, 16, 1, CAP.line)
    .plate(0, 5, 16, 6, 1, CAP.line)
    .rect(6, 1, 4, 14, 0x787088)
    .rect(1, 6, 14, 4, 0x787088);
  const [x, y] = { UP: [6, 1], DOWN: [6, 11], LEFT: [1, 6], RIGHT: [11, 6] }[way] as [number, number];
  return out.rect(x, y, 4, 4, 0xf8c060);
};

const shoulder = (text: string): Picture => {
  const out = new Picture(18, 14)
    .plate(0, 0, 18, 14, 3, CAP.line)
    .plate(1, 1, 16, 12, 2, 0x787088)
    .rect(4, 1, 10, 1, 0xb0a8c0);
  out.write(TINY, 9 - Math.floor(textWidth(TINY, text) / 2), 9, text, 0xffffff);
  return out;
};

/** What every pad has. */
const shared = (): Frames => ({
  "START.png": cap("START"),
  "SELECT.png": cap("SEL"),
  ...Object.fromEntries((Object.keys(ARROWS) as (keyof typeof ARROWS)[]).map((way) => [`${way}.png`, pad(way)])),
});

/** Pads whose face buttons carry letters. */
export const letterPad = (): Frames => ({
  ...shared(),
  "XB_Letter_A_OL.png": letter("A", 0x58b868),
  "XB_Letter_B_OL.png": letter("B", 0xe05850),
  "XB_Letter_X_OL.png": letter("X", 0x5890e0),
  "XB_Letter_Y_OL.png": letter("Y", 0xe8b838),
  "Bumper_L.png": shoulder("LB"),
  "Bumper_R.png": shoulder("RB"),
  "Trigger_L.png": shoulder("LT"),
  "Trigger_R.png": shoulder("RT"),
  "LS.png": shoulder("LS"),
  "RS.png": shoulder("RS"),
});

/** Pads whose face buttons carry shapes. */
export const shapePad = (): Frames => {
  const shape = (rows: readonly string[], color: number) => round(Picture.of(rows, { "#": color }), 0xb0a8c0);
  return {
    ...shared(),
    "CROSS.png": shape(["#.....#", ".#...#.", "..#.#..", "...#...", "..#.#..", ".#...#.", "#.....#"], 0x88b0f0),
    "CIRCLE.png": shape(["..###..", ".#...#.", "#.....#", "#.....#", "#.....#", ".#...#.", "..###.."], 0xf07868),
    "SQUARE.png": shape(["#######", "#.....#", "#.....#", "#.....#", "#.....#", "#.....#", "#######"], 0xf0a0d0),
    "TRIANGLE.png": shape(["...#...", "..#.#..", "..#.#..", ".#...#.", ".#...#.", "#######"], 0x68d0a0),
    "L1.png": shoulder("L1"),
    "R1.png": shoulder("R1"),
    "L2.png": shoulder("L2"),
    "R2.png": shoulder("R2"),
    "L3.png": shoulder("L3"),
    "R3.png": shoulder("R3"),
    "TOUCH.png": cap("PAD"),
  };
};
