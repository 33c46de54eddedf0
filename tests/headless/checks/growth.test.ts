import { afterAll, beforeAll, expect, test } from "vitest";
import type { BattleScene } from "../../../src/battle/battle-scene";
import { HeadlessGame } from "../game";
import { Growth } from "./growth";

let game: HeadlessGame;
beforeAll(async () => {
  game = await HeadlessGame.start();
});
afterAll(() => game.stop());

test.each<[kind: string, leave: (scene: BattleScene) => unknown]>([
  ["objects", ({ add }) => add.rectangle()],
  ["timers", () => setInterval(() => {}, 1000)],
  ["listeners", ({ events }) => events.on("wake", () => {})],
  ["textures", ({ make, ui }) => ui.tooltipContainer.add(make.text({}, false))],
])("%s that each wave leaves behind are noticed", (kind, leave) => {
  const growth = new Growth();
  const complaints = Array.from({ length: 40 }, () => {
    leave(game.scene);
    return growth.note(game.scene);
  });
  expect(complaints.flat().filter(Boolean)).toEqual([expect.stringContaining(`ever more ${kind}`)]);
});
