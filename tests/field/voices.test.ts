import { expect, test, vi } from "vitest";
import { fight, foe, mine } from "../headless/fight";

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

test("the second voice of a fusion swells from silence, though a sound just started still answers full volume", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 5]] });
  const { scene } = battle;
  const voice = () => ({ isPlaying: true, totalDuration: 1, stop() {}, once() {}, manager: {}, volume: 1 });
  const voices: ReturnType<typeof voice>[] = [];
  const playSound = vi.spyOn(scene, "playSound").mockImplementation(() => {
    voices.push(voice());
    return voices.at(-1) as never;
  });
  const fused = battle.critter(foe(0));
  fused.fusionSpecies = battle.critter(mine(0)).species;
  fused.cry();
  await scene.clock.until(() => voices.length > 2);
  expect(voices[2]!.volume).toBeLessThan(0.1);
  playSound.mockRestore();
});
