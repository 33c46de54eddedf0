/** Corners of a closed line, y upwards. */
export type Contour = readonly (readonly [number, number])[];

/** Steps of a walk along the edges of dots: up, right, down, left. */
const STEP = [
  [0, 1],
  [1, 0],
  [0, -1],
  [-1, 0],
] as const;

/**
 * The lines around a letter's dots, with ink always to the right of the way, as letter files want it. Strokes grow by
 * `weight` dots, to the right and downwards.
 */
export function outline(rows: readonly string[], top: number, weight = 0): Contour[] {
  const ink = (x: number, y: number): boolean => rows[top - 1 - y]?.[x] === "#";
  const open = new Set<number>();
  const key = (x: number, y: number, way: number) => (((y + 64) << 7) | x) * 4 + way;
  const bottom = top - rows.length;
  for (let y = bottom; y < top; y++) {
    for (let x = 0; x < (rows[0]?.length ?? 0); x++) {
      if (ink(x, y)) {
        if (!ink(x - 1, y)) open.add(key(x, y, 0));
        if (!ink(x, y + 1)) open.add(key(x, y + 1, 1));
        if (!ink(x + 1, y)) open.add(key(x + 1, y + 1, 2));
        if (!ink(x, y - 1)) open.add(key(x + 1, y, 3));
      }
    }
  }
  const contours: Contour[] = [];
  for (const first of open) {
    const corners: [number, number][] = [];
    let way = first & 3;
    let x = (first >> 2) & 127;
    let y = (first >> 9) - 64;
    const turn = (to: number) =>
      corners.push([way === 2 || to === 2 ? x + weight : x, way === 3 || to === 3 ? y - weight : y]);
    while (open.delete(key(x, y, way))) {
      x += STEP[way]![0];
      y += STEP[way]![1];
      // Where two dots meet only at a corner, turning right keeps to the same dot.
      const next = [1, 0, 3].map((by) => (way + by) & 3).find((to) => open.has(key(x, y, to))) ?? first & 3;
      if (next !== way) {
        turn(next);
        way = next;
      }
    }
    contours.push(corners);
  }
  return contours;
}
