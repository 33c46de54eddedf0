import { expect, test, vi } from "vitest";
import { CUT_IN_SHEETS } from "../../art/effects/cut-ins";
import type { AnimationRecord } from "../../art/effects/score";
import { paths, routes } from "../../art/effects/routes";
import { SHEET_FRAMES } from "../../art/effects/sheet";
import { SKILL_SHEETS } from "../../art/effects/skill-sheets";
import { MOVE_SOUNDS } from "../../art/sound/effects/moves";
import { AnimConfig } from "../../src/anims/anim-config";
import { constellationAnimRecords } from "../../src/anims/cut-ins/constellation-anims";
import { jiemingAnimRecords } from "../../src/anims/cut-ins/jieming-anims";
import { AnimFrameTarget, ChargeAnim, CommonAnim, EncounterAnim } from "../../src/core/enums/battle-anim";
import { MoveId } from "../../src/core/enums/move-id";

// Everything is drawn here, which takes long when the machine has other work too.
vi.setConfig({ testTimeout: 120_000 });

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

test("animations show frames and play sounds that exist, and never lose a creature", async () => {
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
      for (const cells of record.frames) {
        const kinds = [-1, -2].map((kind) => cells.filter(([pattern]) => pattern === kind).length).join();
        if (kinds !== (/encounter-[ms]/.test(path) ? "0,0" : "1,1")) {
          faults.add(`${path}: creatures ${kinds}`);
        }
        if (cells.some(([pattern]) => pattern >= SHEET_FRAMES)) {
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
