import { afterAll, beforeAll, expect, test, vi } from "vitest";
import type { AnimFrameSource, AnimSource } from "../../src/anims/anim-config";
import { chargeAnims, initMoveAnim, moveAnims } from "../../src/anims/anim-records";
import { ChargeAnim } from "../../src/core/enums/battle-anim";
import { MoveId } from "../../src/core/enums/move-id";
import { type Battlefield, getBattlefield } from "../headless/battlefield";

const cell: AnimFrameSource = { x: 0, y: 0, target: 2, graphicFrame: 0 };
const sound = { eventType: "AnimTimedSoundEvent", frameIndex: 0, resourceName: "Hit.wav" };
const record = (graphic: string): AnimSource => ({ graphic, frames: [[cell]], frameTimedEvents: { 0: [sound] } });

const json = (body: unknown): Response => Response.json(body);
const page = (): Response => new Response("<html>", { headers: { "content-type": "text/html" } });

/** What the server answers; anything else is missing. */
const files: Record<string, () => Response> = {
  "tackle.json": () => json(record("Tackle")),
  "surf.json": () => json([record("Surf"), record("Opposing surf")]),
  "air-slash.json": page,
  "water-shuriken.json": () => json(record("Shuriken")),
  "future-sight.json": () => json(record("Sight")),
  "future-sight-charging.json": () => json(record("Foresight")),
  "dig.json": () => json(record("Dig")),
  "dive.json": () => json(record("Dive")),
  "dive-charging.json": page,
  "fly.json": () => json(record("Fly")),
  "solar-beam.json": () => new Response(JSON.stringify(record("Beam"))),
  "solar-beam-charging.json": () => json({ ...record("Sun"), frameTimedEvents: { 0: [{ ...sound, eventType: "?" }] } }),
};
let scene: Battlefield;
const asked: string[] = [];

beforeAll(async () => {
  scene = await getBattlefield();
  Object.assign(scene.sys, { renderer: {} });
  vi.spyOn(console, "warn").mockReturnValue();
  vi.spyOn(scene, "cachedFetch").mockImplementation((url) => {
    const name = url.replace("./battle-anims/", "");
    asked.push(name);
    return Promise.resolve(files[name]?.() ?? new Response(null, { status: 404 }));
  });
});
afterAll(() => {
  Object.assign(scene.sys, { renderer: null });
  moveAnims.clear();
  vi.restoreAllMocks();
});

test("two who ask for a move at once share one request", async () => {
  await Promise.all([initMoveAnim(MoveId.SURF), initMoveAnim(MoveId.SURF)]);
  expect(asked).toEqual(["surf.json"]);
  expect(moveAnims.get(MoveId.SURF)?.map((anim) => anim?.graphic)).toEqual(["Surf", "Opposing surf"]);
});

test.each([["ACROBATICS" as const], ["AIR_SLASH" as const]])(
  "a move without a file, %s, looks like a plain one, in silence",
  async (name) => {
    await initMoveAnim(MoveId[name]);
    const [anim] = moveAnims.get(MoveId[name])!;
    expect([anim.graphic, anim.frames.length, anim.getSoundResourceNames()]).toEqual(["Tackle", 1, []]);
  },
);

test("a move may borrow another's file", async () => {
  await initMoveAnim(MoveId.HJSLJ);
  expect(moveAnims.get(MoveId.HJSLJ)?.[0].graphic).toBe("Shuriken");
});

test.each([
  ["a charging move", "SOLAR_BEAM", "SOLAR_BEAM_CHARGING", "Sun"],
  ["an attack on the future", "FUTURE_SIGHT", "FUTURE_SIGHT_CHARGING", "Foresight"],
  ["a charging move whose charge is answered with a page", "DIVE", "DIVE_CHARGING", ""],
  ["a charging move whose charge has no file", "FLY", "FLY_CHARGING", ""],
] as const)("%s is there with its first turn", async (_what, move, charge, graphic) => {
  await initMoveAnim(MoveId[move]);
  expect(chargeAnims.get(ChargeAnim[charge])?.[0].graphic).toBe(graphic);
});

test("whoever asks while only the charge is missing waits for that too", async () => {
  let second!: Promise<boolean>;
  files["dig-charging.json"] = () => {
    second = initMoveAnim(MoveId.DIG).then(() => chargeAnims.has(ChargeAnim.DIG_CHARGING));
    return json(record("Hole"));
  };
  await initMoveAnim(MoveId.DIG);
  expect(await second).toBe(true);
});
