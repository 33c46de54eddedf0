import type { Ink, Skin } from "../../sculpt";
import { INKS, SKINS } from "../words";

/**
 * A body that one creature has to itself, drawn as a foe is seen: x to the right, y up, in about a sprite's pixels. A
 * line is one part: its kind and numbers (see parts.ts), then any of these words. The first part is the trunk.
 *
 *     ~trim          its ink                      z-4            how far it lies towards the viewer
 *     belly:pale     a pattern in a second ink    skin:metal     what it is made of
 *     both           on the other side too        thick:3        of a flat part
 *     join           melts into the trunk         melt           melts into the part before
 *     sway           swings about its first point fine           left out of icons
 *     through        shows from behind as well    square, flank  of a sketch's face or head: see `stance`
 *     fan:5,20,0.9   5 of it, each turned by 20 degrees and 0.9 times as large, about its first point or `about:x,y`
 *     row:3,8,0,0.9  3 of it, each 8 further right, 0 higher and 0.9 times as large
 *     rank:3,8,0     the same, but abreast: in a fan and a row each lies behind the one before
 */
export interface Figure {
  /**
   * A `side` has its head to the left and a `front` faces the viewer; both turn round when they are one's own. A
   * `sketch` stands half turned, bends as it breathes, and its parts without an ink wear the marks of the creature's
   * coat. As one's own it shows its back if its face is over its middle or says `square`; otherwise, or if the face says
   * `flank`, it shows its other flank from the tail end.
   */
  stance: "side" | "front" | "sketch";
  strokes: readonly Stroke[];
}

export interface Stroke {
  kind: string;
  /** What follows the kind after a colon: which shape, thing or sort of it. */
  name: string;
  points: number[][];
  z: number;
  flags: Set<string>;
  ink?: Ink;
  skin?: Skin;
  pattern?: readonly [name: string, ink: Ink | undefined];
  fan?: number[];
  row?: number[];
  rank?: number[];
  about?: number[];
  thick?: number;
}

const FLAGS = new Set(["both", "join", "melt", "sway", "fine", "through", "square", "flank"]);
const numbers = (text: string): number[] => text.split(",").map(Number);

function read(line: string): Stroke {
  const [first, ...words] = line.trim().split(/\s+/);
  const [kind, name = ""] = first.split(":");
  const stroke: Stroke = { kind, name, points: [], z: 0, flags: new Set() };
  for (const word of words) {
    const [key, value] = word.split(":");
    if (/^-?\d/.test(word)) {
      stroke.points.push(numbers(word));
    } else if (/^z-?\d/.test(word)) {
      stroke.z = Number(word.slice(1));
    } else if (word.startsWith("~") && word.slice(1) in INKS) {
      stroke.ink = INKS[word.slice(1)];
    } else if (FLAGS.has(word)) {
      stroke.flags.add(word);
    } else if (key === "thick") {
      stroke.thick = Number(value);
    } else if (key === "skin") {
      stroke.skin = SKINS[value];
    } else if (key === "fan" || key === "row" || key === "rank" || key === "about") {
      stroke[key] = numbers(value);
    } else if (value === "dim" || value in INKS) {
      stroke.pattern = [key, INKS[value]];
    } else {
      throw new Error(`"${word}" is no word of a figure`);
    }
  }
  return stroke;
}

const strokes = (text: string): Stroke[] =>
  text
    .split("\n")
    .filter((line) => line.trim())
    .map(read);

export const side = (text: string): Figure => ({ stance: "side", strokes: strokes(text) });
export const front = (text: string): Figure => ({ stance: "front", strokes: strokes(text) });
export const sketch = (text: string): Figure => ({ stance: "sketch", strokes: strokes(text) });
