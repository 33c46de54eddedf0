import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { AnimConfig, type AnimFrameSource, type AnimSource } from "../../src/anims/anim-config";
import { commonAnims, moveAnims } from "../../src/anims/anim-records";
import { CommonBattleAnim, MoveAnim } from "../../src/anims/battle-anim";
import { AnimFrameTarget, CommonAnim } from "../../src/core/enums/battle-anim";
import { BattlerIndex } from "../../src/core/enums/battle";
import { MoveId } from "../../src/core/enums/move-id";
import type { AnySound } from "../../src/battle/scene/sounds";
import type { Critter } from "../../src/field/critter";
import { type Fight, fight, foe, mine, use } from "../headless/fight";

let battle: Fight;

beforeEach(async () => {
  battle = await fight({ mine: [["SHELLIP", 30]], foes: [["WIMBLE", 30]] });
  battle.scene.moveAnimations = true;
  pretendToDraw({});
});
afterEach(() => {
  battle.scene.moveAnimations = false;
  battle.scene.gameSpeed = 1;
  pretendToDraw(null);
  moveAnims.clear();
  commonAnims.clear();
  vi.restoreAllMocks();
});

/** Without a renderer no animation takes any time. */
function pretendToDraw(renderer: object | null): void {
  Object.assign(battle.scene.sys, { renderer });
}

const cell = (target: AnimFrameTarget, more: Partial<AnimFrameSource> = {}): AnimFrameSource => ({
  x: 0,
  y: 0,
  zoomX: 100,
  zoomY: 100,
  visible: true,
  opacity: 255,
  graphicFrame: 0,
  target,
  ...more,
});

const film = (frames: AnimFrameSource[][], frameTimedEvents: AnimSource["frameTimedEvents"] = {}): AnimConfig =>
  new AnimConfig({ graphic: "__DEFAULT", frames, frameTimedEvents });

/** How many milliseconds pass until the animation calls back. */
function play(anim: CommonBattleAnim | MoveAnim, eachStep?: (time: number) => void): number {
  let isOver = false;
  anim.play(false, () => (isOver = true));
  let time = 0;
  for (; !isOver && time < 5000; time++) {
    battle.scene.clock.step(1);
    eachStep?.(time);
  }
  return time;
}

test.each([
  { gameSpeed: 1, silent: 550, sounding: 1066 },
  { gameSpeed: 4, silent: 143, sounding: 272 },
])("ten frames at speed $gameSpeed end in time, and wait for a sound", ({ gameSpeed, silent, sounding }) => {
  const user = battle.critter(mine(0));
  const tenFrames = Array.from({ length: 10 }, () => []);
  battle.scene.gameSpeed = gameSpeed;
  commonAnims.set(CommonAnim.PROTECT, film(tenFrames));
  expect(play(new CommonBattleAnim(CommonAnim.PROTECT, user))).toBe(silent);

  vi.spyOn(battle.scene, "playSound").mockReturnValue({ totalDuration: 1 } as AnySound as never);
  const bell = { eventType: "AnimTimedSoundEvent", frameIndex: 0, resourceName: "Bell.wav", volume: 100, pitch: 100 };
  commonAnims.set(CommonAnim.PROTECT, film(tenFrames, { 0: [bell] }));
  expect(play(new CommonBattleAnim(CommonAnim.PROTECT, user))).toBe(sounding);
});

test("at the usual speed a slow screen skips frames, and neither time nor sounds", () => {
  const playSound = vi.spyOn(battle.scene, "playSound");
  const ticks = Array.from({ length: 20 }, (_, frameIndex) => [
    { eventType: "AnimTimedSoundEvent", frameIndex, resourceName: "Tick.wav" },
  ]);
  commonAnims.set(
    CommonAnim.PROTECT,
    film(
      ticks.map(() => []),
      Object.fromEntries(ticks.entries()),
    ),
  );
  battle.scene.gameSpeed = 4;
  let isOver = false;
  new CommonBattleAnim(CommonAnim.PROTECT, battle.critter(mine(0))).play(false, () => (isOver = true));
  for (let picture = 0; picture < 10; picture++) {
    battle.scene.clock.step(33);
  }
  expect([isOver, playSound.mock.calls.length]).toEqual([true, 20]);
});

test("copies act for the creatures, which come back when all is over", () => {
  const [user, target] = [battle.critter(mine(0)), battle.critter(foe(0))];
  const { field } = battle.scene;
  const before = [...field.list];
  const both = [cell(AnimFrameTarget.USER, { focus: 2 }), cell(AnimFrameTarget.TARGET, { x: 128, y: -64 })];
  const locked = [cell(AnimFrameTarget.USER, { focus: 2, locked: true }), cell(AnimFrameTarget.GRAPHIC)];
  moveAnims.set(MoveId.TACKLE, [film([both, locked, [], both])]);

  const seen: [number, boolean][] = [];
  play(new MoveAnim(MoveId.TACKLE, user, BattlerIndex.ENEMY), (time) => {
    if (time % 50 === 10) {
      seen.push([field.length - before.length, user.getSprite().visible || target.getSprite().visible]);
    }
  });
  expect(seen).toEqual([
    [0, true],
    [2, false],
    [2, false],
    // The user's copy was told to stay.
    [1, false],
    [2, false],
  ]);
  expect(field.list).toEqual(before);
  expect([user.getSprite().visible, target.getSprite().visible]).toEqual([true, true]);
});

test("an enemy plays its own version, in which the roles are swapped", () => {
  const [player, enemy] = [battle.critter(mine(0)), battle.critter(foe(0))];
  player.setPosition(100, 140);
  enemy.setPosition(236, 84);
  const atUser = [[cell(AnimFrameTarget.GRAPHIC, { focus: 2 })]];
  moveAnims.set(MoveId.TACKLE, [film([[]]), film(atUser)]);
  let x: number | undefined;
  play(new MoveAnim(MoveId.TACKLE, enemy, BattlerIndex.PLAYER), () => {
    x ??= (battle.scene.field.list as Critter[]).find((child) => child !== player && child !== enemy)?.x;
  });
  expect(x).toBe(100);
});

test("a creature that leaves with its move stays away", () => {
  const user = battle.critter(mine(0));
  moveAnims.set(MoveId.TELEPORT, [film([[]])]);
  play(new MoveAnim(MoveId.TELEPORT, user, BattlerIndex.PLAYER));
  expect(user.getSprite().visible).toBe(false);
});

test("a creature that vanishes in its move and stays can be seen again", async () => {
  moveAnims.set(MoveId.STALKING_SHADE, [film([[]])]);
  await battle.turn(use("STALKING_SHADE"));
  expect(battle.critter(mine(0)).getSprite().visible).toBe(true);
});

test("nothing is waited for when animations are switched off", () => {
  commonAnims.set(CommonAnim.PROTECT, film([[], []]));
  battle.scene.moveAnimations = false;
  expect(play(new CommonBattleAnim(CommonAnim.PROTECT, battle.critter(mine(0))))).toBe(0);
});
