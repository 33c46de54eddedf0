import { afterAll, beforeAll, expect, test, vi } from "vitest";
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

test("a track that comes while the player is elsewhere waits for the return", () => {
  const { scene } = game;
  scene.playBgm("end_summit");
  scene.systemAudioPaused = true;
  scene.backgroundLoad.emit("filecomplete-audio-end_summit");
  expect(scene.bgm?.key).not.toBe("end_summit");
  scene.systemAudioPaused = false;
  scene.sound.emit("resumeall");
  expect(scene.bgm?.key).toBe("end_summit");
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

test("of two fanfares the later one decides when the music comes back", () => {
  const { scene, clock } = game;
  const track = { isPlaying: true, isPaused: false, pause: () => turn(false), resume: () => turn(true) };
  const turn = (on: boolean): boolean => !!Object.assign(track, { isPlaying: on, isPaused: !on });
  const playsAfter = (ms: number): boolean => {
    clock.step(ms / scene.gameSpeed);
    return track.isPlaying;
  };
  scene.bgm = track as never;
  scene.playSoundWithoutBgm("heal", 4000);
  expect(playsAfter(2000)).toBe(false);
  scene.playSoundWithoutBgm("item_fanfare", 8000);
  expect([playsAfter(4000), playsAfter(5000)]).toEqual([false, true]);
  scene.bgm = null;
});

test("a fanfare ends the one before it, and neither the music nor a cry", () => {
  const { scene } = game;
  const [track, fanfare, cry] = ["evolution", "level_up_fanfare", "cry/1"].map((key) => ({
    key,
    stop: vi.fn<() => void>(),
  }));
  scene.bgm = track as never;
  const playing = vi.spyOn(scene.sound, "getAllPlaying").mockReturnValue([track, fanfare, cry] as never);
  scene.playSound("se/hit");
  expect(fanfare!.stop).not.toHaveBeenCalled();
  scene.playSound("level_up_fanfare");
  expect([track, fanfare, cry].map((sound) => sound!.stop.mock.calls.length)).toEqual([0, 1, 0]);
  playing.mockRestore();
  scene.bgm = null;
});

test.each([
  ["heal", 0.4],
  ["cry/1", 0.3],
  ["battle_anims/VNSFX- Transform", 0.15],
  ["se/hit", 0.2],
  ["ui/select", 0.1],
])("%s sounds at %d", (key, volume) => {
  const { scene } = game;
  Object.assign(scene, { masterVolume: 0.5, bgmVolume: 0.8, fieldVolume: 0.6, seVolume: 0.4, uiVolume: 0.2 });
  const play = vi.spyOn(scene.sound, "play").mockReturnValue(true);
  scene.playSound(key);
  expect(play).toHaveBeenLastCalledWith(key, { volume });
  play.mockRestore();
});
