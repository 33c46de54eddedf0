import { expect, test } from "vitest";
import { AnimFrame } from "../../src/anims/anim-config";
import { placeCell } from "../../src/anims/placement";
import { AnimFrameTarget } from "../../src/core/enums/battle-anim";

const user = { feet: { x: 100, y: 140 }, height: 80 };
const target = { feet: { x: 236, y: 84 }, height: 60 };
const line = { from: user.feet, to: target.feet };

const cell = (x: number, y: number, focus: number): AnimFrame =>
  new AnimFrame({ x, y, focus, target: AnimFrameTarget.GRAPHIC, graphicFrame: 0 });

test.each([
  ["the user", cell(0, 0, 2), { x: 100, y: 100 }],
  ["the target", cell(128, -64, 1), { x: 236, y: 54 }],
  ["the target where none is named", cell(128, -64, 0), { x: 236, y: 54 }],
  ["the way between them", cell(64, -32, 3), { x: 168, y: 77 }],
  ["the screen", cell(0, 0, 4), { x: 106, y: 116 }],
])("a cell keeps to %s", (_what, placed, place) => {
  expect(placeCell(placed, user, target, line)).toMatchObject(place);
});

test("what flies from right to left is mirrored, and keeps to the line on which it began", () => {
  const back = { from: target.feet, to: user.feet };
  const moved = { feet: { x: 150, y: 90 }, height: 60 };
  expect(placeCell(cell(128, -64, 3), moved, user, back)).toEqual({ x: 100, y: 100, isReversed: true });
});
