import { mkdirSync, writeFileSync } from "node:fs";
import { MPEGDecoder } from "mpg123-decoder";
import { roster } from "../creature/roster";
import { cry, CRY_RATE } from "../sound/cry";
import { effect, EFFECT_RATE, EFFECTS } from "../sound/effects";
import { cutFrames, encode } from "../sound/encode";
import { compose, MOODS, MUSIC_RATE } from "../sound/music";
import { type Samples, toWav } from "../sound/synth";
import { Canvas } from "./canvas";

mkdirSync("out/sound", { recursive: true });
const kb = (n: number) => `${(n / 1024).toFixed(1)} KB`;

/** Draws loudness over pitch and time, to see what cannot be heard here. */
function spectrogram(canvas: Canvas, s: Samples, rate: number, x0: number, y0: number, w: number, h: number): void {
  const size = 512;
  for (let x = 0; x < w; x++) {
    const at = Math.floor((x / w) * (s.length - size));
    for (let y = 0; y < h; y += 2) {
      const f = 80 * 2 ** ((1 - y / h) * 6.6);
      let re = 0;
      let im = 0;
      for (let i = 0; i < size; i++) {
        const v = s[at + i] * (0.5 - 0.5 * Math.cos((i / size) * 6.2832));
        re += v * Math.cos((i * f * 6.2832) / rate);
        im += v * Math.sin((i * f * 6.2832) / rate);
      }
      const db = Math.max(0, Math.min(1, (Math.log10(re * re + im * im + 1e-9) + 2) / 5));
      canvas.rect(
        x0 + x,
        y0 + y,
        1,
        2,
        (Math.round(255 * db) << 16) | (Math.round(200 * db * db) << 8) | Math.round(120 * (1 - db) * db * 2),
      );
    }
  }
}

const cast = roster(1087);
let t = performance.now();
const cries = cast.map(cry);
const criesMs = performance.now() - t;
const seconds = cries.reduce((s, c) => s + c.length / CRY_RATE, 0);
let mp3 = 0;
let ogg = 0;
let wav = 0;
t = performance.now();
for (const c of cries.slice(0, 60)) {
  mp3 += (await encode("mp3", [c], CRY_RATE, 5)).length;
}
const encodeMs = (performance.now() - t) / 60;
for (const c of cries.slice(0, 60)) {
  ogg += (await encode("ogg", [c], CRY_RATE, 2)).length;
  wav += toWav([c], CRY_RATE).length;
}
console.log(
  `cries: ${(criesMs / cast.length).toFixed(1)} ms each, mean ${(seconds / cast.length).toFixed(2)} s; mean WAV ${kb(wav / 60)}, MP3 ${kb(mp3 / 60)} (${encodeMs.toFixed(1)} ms), OGG ${kb(ogg / 60)}`,
);

for (const key of Object.keys(EFFECTS)) {
  writeFileSync(`out/sound/${key.replace("/", "-")}.wav`, toWav([effect(key)], EFFECT_RATE));
}
writeFileSync("out/sound/cry-1.wav", toWav([cries[0]], CRY_RATE));

const decoder = new MPEGDecoder();
await decoder.ready;
const canvas = new Canvas(1200, 700, 0);
let row = 0;
for (const [name, mood] of Object.entries(MOODS)) {
  t = performance.now();
  const tune = compose(mood);
  const ms = performance.now() - t;
  t = performance.now();
  const long = await encode("mp3", [tune.left, tune.right], MUSIC_RATE, 5);
  const m = cutFrames(long, tune.frames);
  const encoded = performance.now() - t;
  const o = await encode("ogg", [tune.left, tune.right], MUSIC_RATE, 2);
  const w = toWav([tune.left, tune.right], MUSIC_RATE);
  writeFileSync(`out/sound/${name}.mp3`, m);
  const { channelData, samplesDecoded } = decoder.decode(m);
  await decoder.reset();
  // What would come after the end must be what comes after the loop point.
  const next = decoder.decode(long).channelData[0].subarray(samplesDecoded, samplesDecoded + 2000);
  await decoder.reset();
  const likeness = (shift: number): number => {
    const from = Math.round(tune.loop * MUSIC_RATE) + shift;
    let [ab, aa, bb] = [0, 0, 0];
    next.forEach((v, i) => {
      const u = channelData[0][from + i];
      ab += u * v;
      aa += u * u;
      bb += v * v;
    });
    return ab / Math.sqrt(aa * bb);
  };
  const best = Array.from({ length: 2001 }, (_, i) => i - 1000).reduce(
    (x, y) => (likeness(y) > likeness(x) ? y : x),
    0,
  );
  console.log(
    `${name}: ${(samplesDecoded / MUSIC_RATE).toFixed(3)} s, loop at ${tune.loop} s, ${ms.toFixed(0)} ms + MP3 ${encoded.toFixed(0)} ms; WAV ${kb(w.length)}, MP3 ${kb(m.length)}, OGG ${kb(o.length)}; end meets loop with likeness ${likeness(0).toFixed(3)}, best at ${best} samples`,
  );
  spectrogram(canvas, tune.left.slice(0, MUSIC_RATE * 12), MUSIC_RATE, 0, row++ * 200, 1200, 196);
}
[0, 5, 12, 15, 18, 24, 30, 36].forEach((k, i) => spectrogram(canvas, cries[k], CRY_RATE, i * 150, 410, 145, 280));
writeFileSync("out/sound.png", canvas.png());
