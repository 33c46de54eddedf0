import { AnimConfig, AnimFocus, type AnimFrame } from "../../src/anims/anim-config";
import { AnimFrameTarget } from "../../src/core/enums/battle-anim";
import { CAST } from "../creature/cast/index";
import { drawCreature } from "../creature/draw";
import { FAMOUS } from "../effects/famous/repertoire";
import { FRAME } from "../effects/frames";
import { propsOf } from "../effects/routes";
import { elementSheet } from "../effects/sheet";
import { Picture } from "../ui/picture";
import { TINY } from "../ui/tiny";
import { keepPicture } from "./sheet";

// Lays famous moves out as film strips: strips.ts <first number, or names with commas> [how many] [name]
const [which = "0", many = "12", name = "strips"] = process.argv.slice(2);
const moves = /^\d/.test(which) ? [...FAMOUS.keys()].slice(+which, +which + +many) : which.split(",");

/** The part of the field that is shown, and the middles of the two creatures in it. */
const [WIDE, HIGH, LEFT] = [250, 134, 50];
const USER = [106, 118] as const;
const TARGET = [236, 60] as const;
const STILLS = 8;

const [back, front] = (["back", "front"] as const).map((view) => {
  const [pixels] = drawCreature(CAST.get(view === "back" ? 7 : 25)!, view);
  const whole = new Picture(FRAME, FRAME).draw(pixels!, 0, 0);
  const rows = Array.from({ length: FRAME }, (_, y) => y).filter((y) => whole.crop(0, y, FRAME, 1).data.some(Boolean));
  return whole.crop(0, (rows[0]! + rows.at(-1)! - FRAME) >> 1, FRAME, FRAME);
});

function placeOf({ x, y, focus }: AnimFrame, target: readonly [number, number]): [number, number] {
  if (focus === AnimFocus.USER_TARGET) {
    return [USER[0] + (x / 128) * (target[0] - USER[0]), USER[1] - (y / 64) * (target[1] - USER[1])];
  }
  const [left, top] = focus === AnimFocus.TARGET ? [target[0] - 128, target[1] + 64] : USER;
  return [left + x, top + y];
}

function stamp(out: Picture, source: Picture, cell: AnimFrame, [cx, cy]: [number, number]): void {
  const [sin, cos] = [Math.sin(cell.angle / 57.3), Math.cos(cell.angle / 57.3)];
  const reach = Math.ceil(0.7 * Math.max(Math.abs(cell.zoomX), cell.zoomY));
  out.each(cx - LEFT - reach, cy - reach, 2 * reach, 2 * reach, (x, y) => {
    const [dx, dy] = [x + LEFT - cx, y - cy];
    const u = Math.floor(48 + ((dx * cos - dy * sin) * 100) / cell.zoomX);
    const v = Math.floor(48 + ((dx * sin + dy * cos) * 100) / cell.zoomY);
    if (!source.has(u, v)) return;
    const parts = [16, 8, 0].map((shift, i) => {
      const [own, below] = [((source.color(u, v) >> shift) & 255) + cell.tone[i]!, (out.color(x, y) >> shift) & 255];
      const mixed = below + ((cell.blendType ? own : own - below) * cell.opacity) / 255;
      return Math.max(0, Math.min(255, Math.round(mixed))) << shift;
    });
    out.dot(x, y, parts[0]! | parts[1]! | parts[2]!);
  });
}

const page = new Picture(WIDE * STILLS, HIGH * moves.length);
for (const [row, move] of moves.entries()) {
  const [element, figure] = FAMOUS.get(move)!;
  const sheet = elementSheet(element, propsOf(element));
  const score = figure({ element, might: 1 });
  const { frames } = new AnimConfig([score.write("", propsOf(element))].flat()[0]);
  for (let column = 0; column < STILLS; column++) {
    const still = new Picture(WIDE, HIGH).rect(1, 1, WIDE, HIGH, 0x587068);
    const cells = frames[Math.floor(((column + 0.7) / (STILLS + 0.8)) * frames.length)]!;
    for (const cell of cells.toSorted((a, b) => b.priority - a.priority)) {
      const left = cell.graphicFrame * FRAME;
      const drawing = sheet.crop(left % sheet.w, Math.floor(left / sheet.w) * FRAME, FRAME, FRAME);
      const creature = cell.target === AnimFrameTarget.TARGET && score.sided ? front! : back!;
      if (cell.target !== AnimFrameTarget.USER || score.sided) {
        const source = cell.target === AnimFrameTarget.GRAPHIC ? drawing : creature;
        stamp(still, source, cell, placeOf(cell, score.sided ? TARGET : USER));
      }
    }
    page.draw(still, column * WIDE, row * HIGH);
  }
  page.write(TINY, 4, row * HIGH + 10, `${move.replaceAll("_", "-")}-${frames.length}`, 0xffffff);
}
keepPicture(name, page.png());
