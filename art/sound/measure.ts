/**
 * Nobody hears the sounds while they are written, so this measures them: `node scripts/run.mjs art/sound/measure.ts`,
 * with parts of names to see only those. Loudness is that of the loudest 0.4 seconds for short sounds and of the whole
 * piece for music, in LUFS; edges are the first and last sample; quiet is how long nothing is heard at either end; high is the
 * share of what lies above 4 kHz. A seam is the jolt where a loop comes round, as a share of the largest near it.
 */
import { MPEGDecoder } from "mpg123-decoder";
import * as cries from "../cries/routes";
import { loudness, punch } from "./loudness";
import { loopOf } from "./music/tracks";
import * as sounds from "./routes";
import { RATE, type Samples } from "./synth";

const decoder = new MPEGDecoder();
await decoder.ready;

async function decode(file: Buffer): Promise<Samples> {
  if (file.toString("latin1", 0, 4) === "RIFF") {
    return Float32Array.from({ length: (file.length - 44) / 2 }, (_, i) => file.readInt16LE(44 + i * 2) / 32768);
  }
  const heard = decoder.decode(file).channelData[0];
  await decoder.reset();
  return heard;
}

function high(samples: Samples): number {
  let [low, all, above] = [0, 0, 0];
  const k = 1 - Math.exp((-2 * Math.PI * 4000) / RATE);
  for (const v of samples) {
    low += (v - low) * k;
    all += v * v;
    above += (v - low) ** 2;
  }
  return (100 * above) / all;
}

/** Milliseconds below -50 dB, at the beginning and at the end. */
function quiet(samples: Samples): number[] {
  const isHeard = (v: number): boolean => Math.abs(v) > 0.003;
  const ends = [samples.findIndex(isHeard), samples.length - 1 - samples.findLastIndex(isHeard)];
  return ends.map((count) => Math.round((1000 * count) / RATE));
}

/** Above 1, the join bends the wave more sharply than anything in the tenth of a second around it: a click. */
function seam(samples: Samples, loop: number): number {
  const [point, reach] = [Math.round(loop * RATE), RATE / 20];
  const joined = [...samples.subarray(-reach), ...samples.subarray(point, point + reach)];
  const bends = joined.slice(2).map((v, i) => Math.abs(v - 2 * joined[i + 1] + joined[i]));
  const atJoin = bends.splice(reach - 2, 2);
  return Math.max(...atJoin) / Math.max(...bends);
}

const routes = [...sounds.routes, ...cries.routes];
const paths = [...sounds.paths(), ...cries.paths()];
const wanted = process.argv.slice(2);
let bytes = 0;
for (const path of paths.filter((one) => wanted.length === 0 || wanted.some((part) => one.includes(part)))) {
  for (const [pattern, make] of routes) {
    const found = pattern.exec(path);
    const file = found && (await make(...found.slice(1)));
    if (!file) {
      continue;
    }
    bytes += file.length;
    const heard = await decode(Buffer.from(file as Uint8Array));
    const music = path.includes("/bgm/");
    const peak = heard.reduce((top, v) => Math.max(top, Math.abs(v)), 0);
    const name = path.slice(6);
    const loop = music ? loopOf(/(\w+)\.mp3$/.exec(path)![1]) : undefined;
    console.log(
      name.padEnd(44),
      `${(heard.length / RATE).toFixed(2).padStart(7)} s`,
      `${(music ? loudness(heard, RATE) : punch(heard, RATE)).toFixed(1).padStart(6)} LUFS`,
      `peak ${peak.toFixed(2)}`,
      `edges ${Math.abs(heard[0]).toFixed(3)} ${Math.abs(heard.at(-1)!).toFixed(3)}`,
      `quiet ${quiet(heard).join(" ")} ms`,
      `high ${high(heard).toFixed(0).padStart(2)} %`,
      `${(file.length / 1024).toFixed(0).padStart(5)} KB`,
      loop === undefined ? "" : `loop ${loop} seam ${seam(heard, loop).toFixed(2)}`,
    );
  }
}
console.log(`${(bytes / 1e6).toFixed(1)} MB`);
decoder.free();
