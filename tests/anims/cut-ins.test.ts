import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { AnimConfig } from "../../src/anims/anim-config";
import { commonAnims } from "../../src/anims/anim-records";
import { constellationAnimRecords, playConstellationButtonAnim } from "../../src/anims/cut-ins/constellation-anims";
import { jiemingAnimRecords, playJiemingSkillAnim } from "../../src/anims/cut-ins/jieming-anims";
import { CommonBattleAnim } from "../../src/anims/battle-anim";
import { CommonAnim } from "../../src/core/enums/battle-anim";
import { SettingKeys } from "../../src/core/enums/setting-keys";
import { setSetting } from "../../src/core/settings/apply";
import { getChosenSpeed } from "../../src/core/settings/cut-in-speed";
import { ModifierBar } from "../../src/items/modifier-bar";
import { type Fight, fight, foe, mine } from "../headless/fight";
import { seaGuard } from "../../src/constellations/series/sea-guard/layers";

const RECORDS = new Map([...constellationAnimRecords, ...jiemingAnimRecords]);
type Name = keyof typeof CommonAnim;

let battle: Fight;

beforeEach(async () => {
  // prettier-ignore
  battle = await fight({ mine: [["SHELLIP", 30], ["EBBIN", 30]], foes: [["WIMBLE", 30], ["WIMBLE", 30]] });
  battle.scene.moveAnimations = true;
  Object.assign(battle.scene.sys, { renderer: {} });
  // Nothing can be fetched here.
  RECORDS.forEach((record, anim) => commonAnims.set(anim, new AnimConfig(record)));
});
afterEach(() => {
  Object.assign(battle.scene, { moveAnimations: false, gameSpeed: 1 });
  Object.assign(battle.scene.sys, { renderer: null });
  commonAnims.clear();
  vi.restoreAllMocks();
});

let now = 0;

/** Lets the clock run until the animation is over, and tells how long that took. */
async function watch(playing: Promise<unknown>, eachStep?: () => void): Promise<number> {
  let isOver = false;
  void playing.then(() => (isOver = true));
  for (now = 0; now < 9000; now += 5) {
    for (let i = 0; i < 12; i++) await Promise.resolve();
    if (isOver) break;
    eachStep?.();
    battle.scene.clock.step(5);
  }
  return now;
}

test.each<[Name, number, number]>([
  ["CONST_SWEET", 40, 80],
  ["JIEMING_AWARENESS", 20, 60],
  ["JIEMING_BARRIER", 38, 760],
  ["JIEMING_DANCE", 20, 128],
  ["JIEMING_DANCE_HEAL", 22, 116],
  ["JIEMING_DAWN_BONUS", 19, 73],
  ["JIEMING_DAWN_BUBBLE", 32, 315],
  ["JIEMING_IMPLANT", 35, 116],
  ["JIEMING_INSIGHT", 15, 56],
  ["JIEMING_INSIGHT_TEARS", 44, 438],
  ["JIEMING_MELODY", 54, 296],
  ["JIEMING_SPARKLE", 29, 232],
  ["JIEMING_SOOTHING", 19, 87],
  ["JIEMING_SPOTLIGHT", 31, 93],
])("%s has %i frames with %i cells", (name, frames, cells) => {
  const record = RECORDS.get(CommonAnim[name])!;
  expect([record.frames.length, record.frames.flat().length]).toEqual([frames, cells]);
});

test.each<[Name, number, string]>([
  ["JIEMING_MELODY", 14, "30:140.5,-41.5 31:129,-39 33:106,-23 32:82,-7.5 34:55.5,10.5 30:44,21.5"],
  ["JIEMING_IMPLANT", 15, "3:128,-97 1:136,-84 1:120,-72"],
  ["JIEMING_IMPLANT", 4, "0:91,-46"],
  ["JIEMING_DAWN_BUBBLE", 12, "7:128,-64 3:126.5,-40 2:72.5,-64 4:42.5,-20 0:40.5,-44 14:128,-76 14:120,-72"],
  ["JIEMING_SPARKLE", 13, "1:-60,7.5 1:63.5,6 3:21,-32 3:-19,-32 5:96,-62 5:160,-62 5:128,-57 0:128,-87"],
  ["JIEMING_DANCE_HEAL", 6, "15:0,0 16:0,0 17:0,0 18:0,0 19:0,0 0:0,0"],
])("%s draws its frame %i in order", (name, frame, expected) => {
  const cells = commonAnims.get(CommonAnim[name])!.frames[frame]!.slice(2);
  expect(cells.map(({ graphicFrame, x, y }) => `${graphicFrame}:${x},${y}`).join(" ")).toContain(expected);
});

test("overlapping cut-ins hold their speed together, leave nothing behind, and keep a speed chosen meanwhile", async () => {
  const { scene } = battle;
  const user = battle.critter(mine(0));
  const before = [...scene.field.list];
  const speeds = new Set<number>();
  scene.gameSpeed = 4;
  const first = playConstellationButtonAnim("sweet", user);
  let second!: Promise<void>;
  const length = await watch(first, () => {
    if (now === 300) {
      second = playConstellationButtonAnim("sweet-grant", user, battle.critter(mine(1)));
      speeds.add(getChosenSpeed());
      setSetting(SettingKeys.Game_Speed, 4);
    }
  });
  await watch(second, () => speeds.add(scene.gameSpeed));
  expect([length, [...speeds], scene.gameSpeed]).toEqual([615, [4, 3.4], 5]);
  expect(scene.field.list).toEqual(before);
});

test("a cut-in that is torn down with the field gives back the speed and what it has hidden", async () => {
  const { scene } = battle;
  const { field, modifierBar } = scene;
  const user = battle.critter(mine(0));
  scene.gameSpeed = 4;
  scene.field = scene.add.container();
  scene.modifierBar = new ModifierBar();
  const seen = (): number[] => [scene.gameSpeed, scene.fieldUI.alpha, scene.modifierBar.alpha];
  void playConstellationButtonAnim("wish", Object.assign(user, { isOnField: () => true }));
  await scene.clock.until(() => scene.gameSpeed !== 4);
  const during = seen();
  scene.time.clearPendingEvents();
  scene.time.removeAllEvents();
  scene.field.destroy();
  const after = seen();
  scene.modifierBar.destroy();
  Object.assign(scene, { field, modifierBar });
  expect(during).toEqual([3.4, 0, 0]);
  expect(after).toEqual([4, 1, 1]);
});

test("the face lies right under the sheet, even when the first picture is long in coming", async () => {
  const { clock, field, textures } = battle.scene;
  vi.spyOn(textures, "exists").mockReturnValue(true);
  vi.spyOn(console, "warn").mockImplementation(() => {});
  const facePlace = field.length;
  const playing = playConstellationButtonAnim("wish", battle.critter(mine(0)));
  await vi.waitUntil(() => field.length > facePlace, { interval: 1 });
  const face = field.getAt(facePlace);
  clock.step(70);
  clock.step(70);
  const above = field.length - 1 - field.getIndex(face);
  await watch(playing);
  expect(above).toBe(1);
});

test("a face that cannot be made leaves no black box, and the speed comes back", async () => {
  const user = battle.critter(mine(0));
  const before = battle.scene.field.length;
  const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
  vi.spyOn(user, "getSpriteKey").mockImplementation(() => {
    throw new Error("no sprite");
  });
  await watch(playConstellationButtonAnim("wish", user));
  expect(warn).toHaveBeenCalledOnce();
  expect([battle.scene.field.length, battle.scene.gameSpeed]).toEqual([before, 1]);
});

/** Which record began on whom, and when. */
async function film(skill: string, eachStep?: () => void): Promise<string[]> {
  const started: string[] = [];
  vi.spyOn(CommonBattleAnim.prototype, "play").mockImplementation(function (this: CommonBattleAnim, _doll, done) {
    started.push(`${CommonAnim[this.commonAnim!].slice(8)} on ${this.user!.getFieldIndex()} at ${now}`);
    battle.scene.time.delayedCall(500, done!);
  });
  const allies = battle.scene.getPlayerField();
  now = 0;
  await watch(playJiemingSkillAnim(allies[0]!, { id: skill }, allies), eachStep);
  return started;
}

test("a skill's anchors overlap, its segments do not, and who faints is left out from the next one on", async () => {
  const started = await film("olka-insight", () => now === 300 && (battle.critter(foe(0)).hp = 0));
  expect(started).toEqual(["INSIGHT on 0 at 0", "INSIGHT on 1 at 160", "INSIGHT_TEARS on 1 at 660"]);
});

test("one target with four layers brings the dawn bonus to all", async () => {
  const bonuses = async () => (await film("dawn-bubble")).filter((line) => line.startsWith("DAWN_BONUS")).length;
  seaGuard(battle.critter(mine(1))).layers = 3;
  expect(await bonuses()).toBe(0);
  seaGuard(battle.critter(mine(1))).layers = 4;
  expect(await bonuses()).toBe(2);
});
