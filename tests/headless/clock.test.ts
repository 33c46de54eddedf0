import { afterAll, beforeAll, expect, test } from "vitest";
import { HeadlessGame } from "./game";

let game: HeadlessGame;
beforeAll(async () => {
  game = await HeadlessGame.start();
});
afterAll(() => game.stop());

test("timers, tweens and browser timeouts end in the order of their durations", async () => {
  const { scene } = game;
  scene.gameSpeed = 1;
  const ended: string[] = [];
  const end = (name: string) => () => void ended.push(name);
  scene.time.delayedCall(900, end("timer 900"));
  scene.tweens.add({ targets: { x: 0 }, x: 1, duration: 300, yoyo: true, repeat: 1, onComplete: end("tween 1200") });
  setTimeout(end("timeout 600"), 600);
  scene.tweens.chain({
    targets: { x: 0 },
    tweens: [
      { x: 1, duration: 200 },
      { x: 2, delay: 100, duration: 450 },
    ],
    onComplete: end("chain 750"),
  });
  scene.time.delayedCall(100, end("timer 100"));
  await game.until(() => ended.length === 5);
  expect(ended).toEqual(["timer 100", "timeout 600", "chain 750", "timer 900", "tween 1200"]);
});
