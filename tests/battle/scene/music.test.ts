import { afterAll, beforeAll, expect, test } from "vitest";
import { HeadlessGame } from "../../headless/game";

let game: HeadlessGame;
beforeAll(async () => {
  game = await HeadlessGame.start();
});
afterAll(() => game.stop());

test("of two tracks on their way the one asked for last plays, whichever comes first", () => {
  const { scene } = game;
  scene.playBgm("battle_wild");
  scene.playBgm("battle_trainer");
  scene.backgroundLoad.emit("filecomplete-audio-battle_trainer");
  scene.backgroundLoad.emit("filecomplete-audio-battle_wild");
  expect(scene.bgm?.key).toBe("battle_trainer");
});

test("only the latest tracks stay in memory", () => {
  const { scene } = game;
  const tracks = ["town", "plains", "title", "grass", "town", "battle_wild", "cave"];
  for (const key of tracks) {
    scene.cache.audio.add(key, {});
    scene.playBgm(key);
  }
  expect(scene.cache.audio.getKeys().toSorted()).toEqual(["battle_wild", "cave", "grass", "town"]);
});
