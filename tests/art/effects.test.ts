import { expect, test } from "vitest";
import { CUT_IN_SHEETS } from "../../art/effects/cut-ins";
import { FAMOUS } from "../../art/effects/famous/repertoire";
import { FIGURES } from "../../art/effects/figures";
import { HEADROOM, rimOf } from "../../art/effects/headroom";
import { hit } from "../../art/effects/hit";
import { MOVES } from "../../art/effects/moves";
import { type AnimationRecord, Score } from "../../art/effects/score";
import type { Figure } from "../../art/effects/strokes";
import { paths, propsOf, routes } from "../../art/effects/routes";
import { DRAWN, type Element, elementFrames, SHEET_FRAMES } from "../../art/effects/sheet";
import { SKILL_SHEETS } from "../../art/effects/skill-sheets";
import { MOVE_SOUNDS } from "../../art/sound/effects/moves";
import { AnimConfig, AnimFocus, type AnimFrameRow } from "../../src/anims/anim-config";
import { constellationAnimRecords } from "../../src/anims/cut-ins/constellation-anims";
import { jiemingAnimRecords } from "../../src/anims/cut-ins/jieming-anims";
import { AnimFrameTarget, ChargeAnim, CommonAnim, EncounterAnim } from "../../src/core/enums/battle-anim";
import { MoveId } from "../../src/core/enums/move-id";

const made = async (path: string): Promise<string | undefined> => {
  for (const [pattern, make] of routes) {
    const found = pattern.exec(path);
    if (found) {
      return (await make(...found.slice(1))) as string | undefined;
    }
  }
  return undefined;
};

const names = (list: object): string[] => Object.keys(list).filter((name) => !/^\d+$/.test(name));
const file = (name: string): string => name.toLowerCase().replaceAll("_", "-");

test("every move and every common, charging and encounter animation has a file, and there are no others", () => {
  const wanted = [
    // One move uses another's file, and cut-ins are built by the game itself.
    ...names(MoveId).filter((name) => !["NONE", "HJSLJ"].includes(name)),
    ...names(ChargeAnim),
    ...names(CommonAnim).flatMap((name) => (/^(JIEMING|CONST)_/.test(name) ? [] : `common-${name}`)),
    ...names(EncounterAnim).map((name) => `encounter-${name}`),
  ].map((name) => `battle-anims/${file(name)}.json`);
  expect(
    paths()
      .filter((path) => path.endsWith(".json"))
      .sort(),
  ).toEqual(wanted.sort());
});

/** Frames: four fifths of a second at the usual speed. */
const LONGEST = 62;

const showsSomething = (cell: AnimFrameRow): boolean => !["-1,0,0,2", "-2,128,-64"].includes(cell.join());

test("animations are short, never idle at either end, use frames and sounds that exist, and never lose a creature", async () => {
  const sheets = new Set(paths().filter((path) => path.endsWith(".png")));
  const faults = new Set<string>();
  // One move shows a record of the game's own, which is tested with its kin.
  for (const path of paths().filter((each) => each.endsWith(".json") && each !== "battle-anims/sing.json")) {
    const json = JSON.parse((await made(path))!) as AnimationRecord | AnimationRecord[];
    for (const record of [json].flat()) {
      if (!sheets.has(`images/battle_anims/${record.graphic}.png`)) {
        faults.add(`${path}: no sheet ${record.graphic}`);
      }
      for (const cue of Object.values(record.frameTimedEvents).flat()) {
        if (cue.resourceName && !(cue.resourceName.replace(/\.wav$/, "") in MOVE_SOUNDS)) {
          faults.add(`no sound ${cue.resourceName}`);
        }
        if (!record.frames[cue.frameIndex]) {
          faults.add(`${path}: an event after the end`);
        }
      }
      const props = propsOf(record.graphic.slice(6).toLowerCase() as Element);
      if (![record.frames[0]!, record.frames.at(-1)!].every((cells) => cells.some(showsSomething))) {
        faults.add(`${path}: an idle frame at one end`);
      }
      if (record.frames.length > LONGEST) {
        faults.add(`${path}: ${record.frames.length} frames`);
      }
      for (const cells of record.frames) {
        const kinds = [-1, -2].map((kind) => cells.filter(([pattern]) => pattern === kind).length).join();
        if (kinds !== (/encounter-[ms]/.test(path) ? "0,0" : "1,1")) {
          faults.add(`${path}: creatures ${kinds}`);
        }
        if (cells.some(([pattern]) => pattern >= SHEET_FRAMES + props.length)) {
          faults.add(`${path}: a frame outside its sheet`);
        }
        if (!cells.flat(2).every(Number.isFinite)) {
          faults.add(`${path}: a place that is no number`);
        }
      }
    }
  }
  expect([...faults]).toEqual([]);
});

test.each(["moonblast", "behemoth-blade"])(
  "what a foe holds up in %s stays below the top of the screen",
  async (move) => {
    const [, record] = JSON.parse((await made(`battle-anims/${move}.json`))!) as [AnimationRecord, AnimationRecord];
    const element = record.graphic.slice(6).toLowerCase() as Element;
    const drawings = elementFrames(element, propsOf(element));
    const held = new AnimConfig(record).frames
      .flat()
      .filter((cell) => cell.target === AnimFrameTarget.GRAPHIC && cell.focus === AnimFocus.TARGET)
      .filter(({ graphicFrame }) => graphicFrame >= SHEET_FRAMES || graphicFrame === DRAWN.sword[0]);
    const tops = held.flatMap(({ graphicFrame, y, zoomX, zoomY, angle }) => {
      const [sin, cos] = [Math.sin(-angle / 57.3), Math.cos(angle / 57.3)];
      return rimOf(drawings[graphicFrame]!()).map(
        ([u, v]) => HEADROOM.foe + y + 64 + (u * zoomX * sin + v * zoomY * cos) / 100,
      );
    });
    expect(held.length).toBeGreaterThan(4);
    expect(Math.min(...tops)).toBeGreaterThanOrEqual(-2);
  },
);

test("a foe's leap stays in sight, unless it is meant to leave", async () => {
  const highest = async (move: string): Promise<number> => {
    const [, record] = JSON.parse((await made(`battle-anims/${move}.json`))!) as [AnimationRecord, AnimationRecord];
    return Math.max(...record.frames.flat().map(([pattern, , y]) => (pattern === -2 ? -64 - y : 0)));
  };
  expect(await highest("sunsteel-strike")).toBeLessThanOrEqual(24);
  expect(await highest("high-jump-kick")).toBeGreaterThan(100);
});

test("whatever a cut-in or a skill shows and plays is there", async () => {
  const sheets = { ...CUT_IN_SHEETS, ...SKILL_SHEETS };
  const faults = new Set<string>();
  for (const record of [...constellationAnimRecords.values(), ...jiemingAnimRecords.values()]) {
    const anim = new AnimConfig(record);
    const sheet = sheets[anim.graphic]!();
    const shown = anim.frames.flat().filter((cell) => cell.visible && cell.target === AnimFrameTarget.GRAPHIC);
    for (const frame of new Set(shown.map((cell) => cell.graphicFrame))) {
      const left = frame * 96;
      if (!sheet.crop(left % sheet.w, Math.floor(left / sheet.w) * 96, 96, 96).data.some(Boolean)) {
        faults.add(`${anim.graphic}: frame ${frame} is empty`);
      }
    }
    for (const sound of anim.getSoundResourceNames().filter((name) => !(name.slice(0, -4) in MOVE_SOUNDS))) {
      faults.add(`no sound ${sound}`);
    }
  }
  expect([...faults]).toEqual([]);
  expect(JSON.parse((await made("battle-anims/sing.json"))!)).toEqual({
    ...jiemingAnimRecords.get(CommonAnim.JIEMING_MELODY),
  });
});

/** What is where, whenever and in whatever colour and size. The element is always the same, for it shapes the hit. */
function outline(figure: Figure): Set<string> {
  const score = figure({ element: "normal", might: 1 });
  const [{ frames }] = [score.write("", score.props)].flat() as [AnimationRecord];
  const cells = frames.flat().filter(showsSomething);
  return new Set(cells.map(([pattern, x, y]) => `${pattern} ${Math.round(x / 8)} ${Math.round(y / 8)}`));
}

test("no famous move is another's animation in new colours, nor much like one", () => {
  // All attacks end in a hit, weak or strong; that is no likeness.
  const hits = Array.from({ length: 25 }, (_, i) => outline((cast) => hit(new Score(), cast, 0, 0.5 + i / 20)));
  const own = (figure: Figure) => new Set([...outline(figure)].filter((cell) => !hits.some((one) => one.has(cell))));
  const famous = [...FAMOUS].map(([name, [, figure]]) => [name, own(figure)] as const);
  const usual = Object.entries(FIGURES).map(([name, figure]) => [name, own(figure)] as const);
  const alike = famous.flatMap(([name, mine], i) =>
    [...famous.slice(i + 1), ...usual].flatMap(([other, its]) => {
      const shared = [...mine].filter((cell) => its.has(cell)).length;
      return shared >= (mine.size + its.size - shared) / 2 ? `${name} and ${other}` : [];
    }),
  );
  expect(alike).toEqual([]);

  const listed = Object.values(MOVES).flatMap((ways) => Object.values(ways).flatMap((moves) => moves.match(/\w+/g)!));
  expect(listed.filter((move) => FAMOUS.has(move))).toEqual([]);
  expect(FAMOUS.size).toBeGreaterThanOrEqual(120);
});
