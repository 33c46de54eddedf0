import { createMp3Encoder, createOggEncoder } from "wasm-media-encoders";
import type { Samples } from "./synth";

const makers = { mp3: createMp3Encoder, ogg: createOggEncoder };
const ready: { mp3?: ReturnType<typeof createMp3Encoder>; ogg?: ReturnType<typeof createOggEncoder> } = {};

/** Encodes samples; `quality` runs from 0 (best) to 9 for MP3 and from -1 to 10 (best) for Ogg Vorbis. */
export async function encode(
  kind: "mp3" | "ogg",
  channels: readonly Samples[],
  rate: number,
  quality: number,
): Promise<Buffer> {
  // One encoder serves for all sounds: starting one takes longer than a cry.
  const encoder = await (kind === "mp3" ? (ready.mp3 ??= makers.mp3()) : (ready.ogg ??= makers.ogg()));
  encoder.configure({ sampleRate: rate as 44100, channels: channels.length as 1 | 2, vbrQuality: quality });
  // The encoder reuses its memory, so every piece is copied out.
  const parts = [Buffer.from(encoder.encode([...channels] as [Samples])), Buffer.from(encoder.finalize())];
  return Buffer.concat(parts);
}

const BIT_RATES = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320];

/** Cuts an MP3 file of 32 kHz after a number of frames, so that a loop has no silence at its end. */
export function cutFrames(mp3: Buffer, frames: number): Buffer {
  let at = 0;
  for (let i = 0; i < frames && at + 4 <= mp3.length; i++) {
    const padding = (mp3[at + 2] >> 1) & 1;
    at += Math.floor((144 * BIT_RATES[mp3[at + 2] >> 4] * 1000) / 32000) + padding;
  }
  return mp3.subarray(0, at);
}
