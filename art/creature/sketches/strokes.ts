import { Ink } from "../../sculpt";

/**
 * A sketch is a body that only one creature has, written as strokes with a bar between them. They lie in the picture of
 * a foe: x runs right (towards its tail), y up from the ground, and a body is some 40 high.
 *
 *   ball, gem, box  x,y  half width[,half height[,half depth]]
 *   drum  x,y  lower radius,half height[,upper radius]      disc  x,y  radius,half depth
 *   ring (lying), hoop (standing)  x,y  radius,thickness    flame  x,y  width,height
 *   line (curved), rod (jointed)  x,y,radius[,z] …          flat  x,y …  an outline
 *   arm, leg  a line that ends in a hand or a foot          snake  a line from the tail to the neck
 *   head  x,y  radius                                       face, eye  x,y  size, on the solid drawn before it
 *   crown, top, wings  x,y  size: places for what is worn   tail  x,y  size
 *
 * After the numbers: `~ink`, `#pattern`, `^degrees` leaning right, `z5` nearer the viewer, `t3` a flat's thickness,
 * `both` for a mirrored pair, `+` to melt into the stroke before, and `3x4,0` for three of it, each 4,0 further on.
 * A bug's head has feelers unless it is `#plain`; any other gets them by `#feelers`.
 */
export interface Stroke {
  kind: string;
  points: readonly (readonly number[])[];
  ink: Ink | undefined;
  pattern: string | undefined;
  lean: number;
  z: number;
  thick: number;
  melts: boolean;
}

const SIZED = new Set(["ball", "gem", "box", "drum", "disc", "ring", "hoop", "flame"]);

function moved(stroke: Stroke, to: (x: number, y: number) => readonly number[]): Stroke {
  const placed = (i: number): boolean => i === 0 || !SIZED.has(stroke.kind);
  return { ...stroke, points: stroke.points.map((p, i) => (placed(i) ? [...to(p[0], p[1]), ...p.slice(2)] : p)) };
}

function readStroke(text: string): Stroke[] {
  const [kind, ...words] = text.trim().split(/\s+/);
  const after = (sign: string): string | undefined => words.find((word) => word[0] === sign)?.slice(1);
  const inkName = after("~")?.toUpperCase() as keyof typeof Ink | undefined;
  if (inkName && !(inkName in Ink)) {
    throw new Error(`"${text}" names no ink`);
  }
  const stroke: Stroke = {
    kind,
    points: words.filter((word) => /^[-.,\d]+$/.test(word)).map((word) => word.split(",").map(Number)),
    ink: inkName && Ink[inkName],
    pattern: after("#"),
    lean: Number(after("^") ?? 0),
    z: Number(after("z") ?? 0),
    thick: Number(after("t") ?? 1.2),
    melts: words.includes("+"),
  };
  const [times, dx, dy] = (words.find((word) => /^\d+x/.test(word)) ?? "1x0,0").split(/[x,]/).map(Number);
  const row = Array.from({ length: times }, (_, i) => moved(stroke, (x, y) => [x + dx * i, y + dy * i]));
  const mirrored = words.includes("both") ? row : [];
  return [...row, ...mirrored.map((one) => ({ ...moved(one, (x, y) => [-x, y]), lean: -one.lean }))];
}

export const readStrokes = (sketch: string): Stroke[] => sketch.split("|").flatMap(readStroke);
