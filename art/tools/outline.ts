import { Pixels } from "../pixels";

/** Side of the grid on which outlines are compared, and of the square that each is scaled to cover as much as. */
const GRID = 72;
const BULK = 28;

/** The edge of a figure, whatever its size and place in the picture. */
export interface Outline {
  edge: number[];
  /** For each cell of the grid, the square of its distance from the edge. */
  away: Float32Array;
}

/** The picture in one dark colour. */
export function silhouette(picture: Pixels): Pixels {
  const dark = new Pixels(picture.w, picture.h, [0, 0x283028]);
  dark.data.set(picture.data.map(Math.sign));
  return dark;
}

export function outlineOf(picture: Pixels): Outline {
  const dots = [...picture.data.keys()].filter((i) => picture.data[i] > 0);
  const mean = (of: (i: number) => number): number => dots.reduce((sum, i) => sum + of(i), 0) / dots.length;
  const [midX, midY] = [mean((i) => i % picture.w), mean((i) => Math.floor(i / picture.w))];
  const step = Math.sqrt(dots.length) / BULK;
  const covers = (x: number, y: number): boolean =>
    picture.get(Math.round(midX + (x - GRID / 2) * step), Math.round(midY + (y - GRID / 2) * step)) > 0;
  const cells = Array.from({ length: GRID * GRID }, (_, i) => [i % GRID, Math.floor(i / GRID)]);
  const edge = cells.filter(
    ([x, y]) => covers(x, y) && !(covers(x - 1, y) && covers(x + 1, y) && covers(x, y - 1) && covers(x, y + 1)),
  );
  const away = new Float32Array(cells.length).fill(Infinity);
  for (const [ex, ey] of edge) {
    for (let i = 0; i < away.length; i++) {
      away[i] = Math.min(away[i], ((i % GRID) - ex) ** 2 + (Math.floor(i / GRID) - ey) ** 2);
    }
  }
  return { edge: edge.map(([x, y]) => y * GRID + x), away };
}

/** How far two edges lie from each other (root mean square), in hundredths of a figure's size: 0 for a recolouring. */
export function apart(a: Outline, b: Outline): number {
  const from = ({ edge }: Outline, { away }: Outline): number =>
    edge.reduce((sum, i) => sum + away[i], 0) / edge.length;
  return (Math.sqrt((from(a, b) + from(b, a)) / 2) / BULK) * 100;
}
