import { afterEach, expect, test, vi } from "vitest";
import { MoveAnim } from "../../src/anims/battle-anim";
import { fight, foe, use } from "../headless/fight";

afterEach(() => void vi.restoreAllMocks());

test.each([
  ["can play", 1.5, 0],
  ["can't play", 0, 1],
])("a move whose film the browser %s is drawn only where the film is not seen", async (_what, currentTime, drawn) => {
  const battle = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50]] });
  const { scene } = battle;
  const page = document.createElement("div");
  vi.spyOn(document, "createElement").mockImplementation((kind) => {
    const listeners = new Map<string, () => void>();
    const end = (): Promise<void> => Promise.resolve().then(() => listeners.get(currentTime ? "ended" : "error")!());
    const film = { addEventListener: (event: string, heard: () => void) => listeners.set(event, heard) };
    const more = kind === "video" ? { ...film, currentTime, pause: () => {}, play: end } : { isConnected: true };
    return Object.assign(Object.create(page) as HTMLElement, { style: {} }, more);
  });
  const drawnFor: boolean[] = [];
  vi.spyOn(MoveAnim.prototype, "play").mockImplementation(function (this: MoveAnim, _onSubstitute, done) {
    drawnFor.push(this.user!.isPlayer());
    done?.();
  });
  Object.assign(scene, { moveAnimations: true });
  Object.assign(scene.sys, { renderer: {} });
  await battle.turn(use("HJSLJ", foe(0)), use("SPLASH"));
  Object.assign(scene, { moveAnimations: false });
  Object.assign(scene.sys, { renderer: null });
  expect(drawnFor.filter((isPlayer) => isPlayer)).toHaveLength(drawn);
});
