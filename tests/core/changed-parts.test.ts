/*
 * Tests how the renderer finds the parts of a picture to draw anew: findArea turns corners into
 * pixels, findChanges compares two lists of draws, and joinAreas merges what lies close.
 */
import { expect, test } from "vitest";
import { type Area, joinAreas } from "../../src/core/rendering/areas";
import { type Draw, findArea, findChanges } from "../../src/core/rendering/draws";

const square = (x: number, y: number, size = 100): Area => ({ left: x, bottom: y, right: x + size, top: y + size });

/** Draws of one kind that stand side by side, each as its letter. */
const frame = (letters: string): Draw[] =>
  [...letters].map(
    (letter) =>
      ({
        textures: [],
        versions: [],
        vertices: new TextEncoder().encode(letter),
        indices: [],
        state: {
          blend: { equation: [], func: [] },
          scissor: { box: [] },
          stencil: {},
          colorWritemask: [],
          viewport: [],
        },
        uniforms: {},
        area: letter,
      }) as unknown as Draw,
  );

test.each([
  ["sky creature", "sky creature", ""],
  ["abcd", "abXd", "cX"],
  ["abcd", "abXcd", "X"],
  ["abcd", "acd", "b"],
  // One of the two that changed places is enough: the other only matters where it lies over it.
  ["abcd", "acbd", "c"],
  ["abcd", "", "abcd"],
  ["abc", "XbYc", "aXY"],
])("from %j to %j, drawing %j anew is enough", (before, after, changed) => {
  const areas = findChanges(frame(before), frame(after)) as unknown as string[];
  // An area may be reported twice, so repeats are dropped after sorting. A replaced draw yields
  // both its old and its new area, as in c and X.
  expect(areas.toSorted().filter((area, i, all) => area !== all[i - 1])).toEqual([...changed].toSorted());
});

test("areas that touch or lie near each other are drawn as one, and others apart", () => {
  const [near, nearer, far] = [square(0, 0), square(150, 0), square(1500, 800)];
  // The gap of 50 is bridged, the distant square stays alone, and an area without size vanishes.
  expect(joinAreas([near, far, nearer])).toEqual([far, { left: 0, bottom: 0, right: 250, top: 100 }]);
  expect(joinAreas([square(5, 5, 0)])).toEqual([]);
});

test("a draw touches the pixels around its corners, within what its camera shows", () => {
  const corners = (...places: number[]): Uint8Array => new Uint8Array(Float32Array.of(...places).buffer);
  const camera = [0, 0, 320, 180];
  // Two floats make a corner, hence 8 bytes. Vertically 180 - 40.5 = 139.5 becomes 139, less one
  // pixel of margin 138; 180 - 20 + 1 gives 161.
  expect(findArea(corners(10.5, 20, 30, 40.5), 8, 180, camera)).toEqual({ left: 9, bottom: 138, right: 31, top: 161 });
  expect(findArea(corners(-50, -50, 30, 40), 8, 180, camera)).toMatchObject({ left: 0, top: 180 });
  // A corner that is not a number gives no bounds, so all the camera shows is taken.
  expect(findArea(corners(NaN, 0, 30, 40), 8, 180, camera)).toEqual({ left: 0, bottom: 0, right: 320, top: 180 });
});
