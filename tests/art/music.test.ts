import assert from "node:assert/strict";
import { test } from "node:test";
import { MPEGDecoder } from "mpg123-decoder";
import { cutFrames, encode } from "../../art/sound/encode";
import { compose, MOODS, MUSIC_RATE } from "../../art/sound/music";

test("a tune's end runs into its loop point without a gap", async () => {
  const tune = compose(MOODS.battle);
  const whole = await encode("mp3", [tune.left, tune.right], MUSIC_RATE, 5);
  const decoder = new MPEGDecoder();
  await decoder.ready;
  const heard = decoder.decode(cutFrames(whole, tune.frames)).channelData[0];
  await decoder.reset();
  const on = decoder.decode(whole).channelData[0].subarray(heard.length, heard.length + 2000);
  decoder.free();

  const from = Math.round(tune.loop * MUSIC_RATE);
  let [both, one, two] = [0, 0, 0];
  on.forEach((v, i) => {
    both += v * heard[from + i];
    one += v * v;
    two += heard[from + i] ** 2;
  });
  assert.ok(both / Math.sqrt(one * two) > 0.98);
});
