import { afterAll, expect, test } from "vitest";
import { commonAnims, moveAnims } from "../../src/anims/anim-records";
import { populateAnims } from "../../src/anims/populate-anims";
import { AnimFrameTarget, CommonAnim } from "../../src/core/enums/battle-anim";
import { MoveId } from "../../src/core/enums/move-id";

afterAll(() => {
  moveAnims.clear();
  commonAnims.clear();
});

/** The 27 numbers of a cell that shows the target, at the origin, half as high as it is wide. */
const cell = [128, 224, 100, 0, 0, 0, 1, -2, 255, 0, 0, 50, 0, 0, 0, 0, 9, 8, 7, 0, 0, 0, 0, 0, 0, 3, 0];
const list = cell.join("\n      - ");
const timing = (type: number, name: string, more = ""): string =>
  `- !ruby/object:SNBAnimTiming \n  {frame: 2, name: ${name}, opacity: ! '', ${more}timingType: ${type}}\n`;

const dump = (name: string, timings = ""): string => `--- !ruby/object:Animation
@array: !ruby/array:Animation
  - - - ${list}
    - - ${list}
  - - - ${list}
@graphic: Stars.png
@name: ${name}
@timing:
${timings}
@hue: 40
`;

test("a dump becomes an animation", async () => {
  const timings = timing(0, "Hit", "volume: 80, ") + timing(0, "Cry.ogg") + timing(1, "Night.png") + timing(3, "Odd");
  await populateAnims([dump("Common:Useitem", timings)], ["Hit.mp3"]);
  const anim = commonAnims.get(CommonAnim.USE_ITEM)!;
  expect(anim).toMatchObject({ graphic: "Stars", hue: 40 });
  expect(anim.frames.map((frame) => frame.length)).toEqual([2, 1]);
  expect(anim.frames[0]![1]).toMatchObject({
    x: 0,
    y: 0,
    zoomX: 100,
    zoomY: 50,
    target: AnimFrameTarget.TARGET,
    graphicFrame: 0,
    tone: [9, 8, 7, 0],
    priority: 3,
    focus: 1,
  });
  expect(anim.frameTimedEvents.get(2)).toMatchObject([
    { resourceName: "Hit.mp3", volume: 80, pitch: 100 },
    { resourceName: "Cry.ogg", volume: 100 },
    { resourceName: "Night", opacity: 0 },
  ]);
});

test("an opponent's dump joins the player's", async () => {
  await populateAnims([dump("Move:TAILWHIP"), dump("OppMove:TAILWHIP"), dump("Move:NOSUCHMOVE")], []);
  expect([...moveAnims.keys()]).toEqual([MoveId.TAIL_WHIP]);
  expect(moveAnims.get(MoveId.TAIL_WHIP)).toHaveLength(2);
});
