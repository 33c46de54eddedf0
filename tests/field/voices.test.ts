import { expect, test, vi } from "vitest";
import { fight, foe } from "../headless/fight";

test("a cry that never begins to sound isn't waited for when somebody faints", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 5]] });
  const { scene } = battle;
  const stop = vi.fn<() => void>();
  const mute = { isPlaying: true, seek: 0, totalDuration: 1, stop, setRate: () => {} };
  const playSound = vi.spyOn(scene, "playSound").mockReturnValue(mute as never);
  let isOver = false;
  battle.critter(foe(0)).faintCry(() => (isOver = true));
  await scene.clock.until(() => isOver, 500);
  playSound.mockRestore();
  expect(stop).toHaveBeenCalled();
});
