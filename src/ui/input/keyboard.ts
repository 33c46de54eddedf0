/*
 * Builds the one keyboard layout from a list of key names and codes. table() walks that list for
 * the codes, icons and default bindings, so the three records have the same "KEY_" names. The
 * settings give both a plain and an "ALT_" binding of a name the same button, which is how two
 * keys can serve one action.
 */
import { Button } from "../../core/enums/button";
import type { Binding, DeviceConfig } from "./device-config";

/**
 * For capital letters and digits the key code equals the character code: "A" is 65 and "0" is 48.
 */
const letters = Array.from("ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789", (sign): [string, number] => [
  sign,
  sign.charCodeAt(0),
]);
/**
 * F1 is 112, and so on up to F12 with 123.
 */
const functionKeys = Array.from({ length: 12 }, (_, i): [string, number] => [`F${i + 1}`, 112 + i]);

/** The codes that a browser reports. */
const CODES: [name: string, code: number][] = [
  ...letters,
  ["CTRL", 17],
  ["DEL", 46],
  ["END", 35],
  ["ENTER", 13],
  ["ESC", 27],
  ...functionKeys,
  ["HOME", 36],
  ["INSERT", 45],
  ["PAGE_DOWN", 34],
  ["PAGE_UP", 33],
  ["PLUS", 107],
  ["MINUS", 109],
  ["QUOTATION", 222],
  ["SHIFT", 16],
  ["SPACE", 32],
  ["TAB", 9],
  ["TILDE", 192],
  ["ARROW_UP", 38],
  ["ARROW_DOWN", 40],
  ["ARROW_LEFT", 37],
  ["ARROW_RIGHT", 39],
  ["LEFT_BRACKET", 219],
  ["RIGHT_BRACKET", 221],
  ["SEMICOLON", 186],
  ["BACKSPACE", 8],
  ["ALT", 18],
];

const ICONS: Record<string, string> = { INSERT: "INS", QUOTATION: "QUOTE", BACKSPACE: "BACK" };

/**
 * ARROW_UP becomes "KEY_ARROW_UP.png", INSERT becomes "INS.png", and A, which has no special name,
 * "A.png".
 */
const iconOf = (name: string): string => `${name.startsWith("ARROW_") ? `KEY_${name}` : (ICONS[name] ?? name)}.png`;

/**
 * Written without the "KEY_" prefix, which table() adds. Keys from CODES that are missing here
 * start unbound, with -1.
 */
const BINDINGS: Record<string, string> = {
  ARROW_UP: "BUTTON_UP",
  ARROW_DOWN: "BUTTON_DOWN",
  ARROW_LEFT: "BUTTON_LEFT",
  ARROW_RIGHT: "BUTTON_RIGHT",
  ENTER: "BUTTON_SUBMIT",
  SPACE: "BUTTON_ACTION",
  BACKSPACE: "BUTTON_CANCEL",
  ESC: "BUTTON_MENU",
  C: "BUTTON_STATS",
  R: "BUTTON_CYCLE_SHINY",
  F: "BUTTON_CYCLE_FORM",
  G: "BUTTON_CYCLE_GENDER",
  E: "BUTTON_CYCLE_ABILITY",
  N: "BUTTON_CYCLE_NATURE",
  V: "BUTTON_CYCLE_LUCARA",
  W: "ALT_BUTTON_UP",
  S: "ALT_BUTTON_DOWN",
  A: "ALT_BUTTON_LEFT",
  D: "ALT_BUTTON_RIGHT",
  Z: "ALT_BUTTON_ACTION",
  X: "ALT_BUTTON_CANCEL",
  M: "ALT_BUTTON_MENU",
  SHIFT: "ALT_BUTTON_STATS",
  T: "ALT_BUTTON_CYCLE_FORM",
  Y: "BUTTON_TRIPLE_PASSIVE",
  PAGE_UP: "BUTTON_SPEED_UP",
  PAGE_DOWN: "BUTTON_SLOW_DOWN",
};

/**
 * A numeric enum also lists its values as keys, such as "0"; those are dropped.
 */
const buttonNames = Object.keys(Button).filter((name) => Number.isNaN(Number(name)));

const table = <T>(value: (name: string, code: number) => T): Record<string, T> =>
  Object.fromEntries(CODES.map(([name, code]) => [`KEY_${name}`, value(name, code)]));

/** Each button has a main and a second key. */
export const keyboard: DeviceConfig = {
  padID: "default",
  padType: "keyboard",
  deviceMapping: table((_, code) => code),
  icons: table(iconOf),
  settings: Object.fromEntries(
    buttonNames.flatMap((name) =>
      ["", "ALT_"].map((prefix) => [`${prefix}BUTTON_${name}`, Button[name as keyof typeof Button]]),
    ),
  ),
  default: table((name): Binding => BINDINGS[name] ?? -1),
  blacklist: [
    "ENTER",
    "ESC",
    "SPACE",
    "BACKSPACE",
    "ARROW_UP",
    "ARROW_DOWN",
    "ARROW_LEFT",
    "ARROW_RIGHT",
    "DEL",
    "HOME",
  ].map((name) => `KEY_${name}`),
};
