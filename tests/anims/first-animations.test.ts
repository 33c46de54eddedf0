import { afterEach, expect, test, vi } from "vitest";
import { AnimConfig } from "../../src/anims/anim-config";
import { commonAnims } from "../../src/anims/anim-records";
import { CommonAnim } from "../../src/core/enums/battle-anim";
import { phases } from "../../src/core/phase";
import { fight } from "../headless/fight";

afterEach(() => {
  commonAnims.clear();
  vi.restoreAllMocks();
});

test("weather before the first turn is heard, though the sounds of battles come later", async () => {
  const { scene } = await fight({ mine: [["SHELLIP", 30]], foes: [["WIMBLE", 30]] });
  const sound = { eventType: "AnimTimedSoundEvent", frameIndex: 0, resourceName: "rain.wav" };
  commonAnims.set(CommonAnim.RAIN, new AnimConfig({ graphic: "", frames: [[]], frameTimedEvents: { 0: [sound] } }));
  const steps: string[] = [];
  vi.spyOn(scene, "loadSe").mockImplementation((key) => void steps.push(`fetch ${key}`));
  const playSound = ((key: string) => void steps.push(`play ${key}`)) as never;
  Object.assign(scene, { moveAnimations: true, playSound });
  Object.assign(scene.sys, { renderer: {} });
  const phase = phases.create("CommonAnimPhase", { anim: CommonAnim.RAIN });
  const end = vi.spyOn(phase, "end").mockReturnValue();
  phase.start();
  await scene.clock.until(() => end.mock.calls.length > 0);
  Object.assign(scene, { moveAnimations: false });
  Reflect.deleteProperty(scene, "playSound");
  Object.assign(scene.sys, { renderer: null });
  expect(steps).toEqual(["fetch rain.wav", "play battle_anims/rain.wav"]);
});
