import { createMp3Encoder } from "wasm-media-encoders";
import { RATE, type Samples } from "./synth";

/** Thousands of bits a second, by the number that stands for them in a frame. */
const SPEEDS = [0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160];
const FRAME = 576;

/** Samples by which an encoder's own work delays the sound. */
const DELAY = 576;

let encoder: ReturnType<typeof createMp3Encoder> | undefined;

const frameSize = (speed: number): number => Math.floor((72 * SPEEDS[speed] * 1000) / RATE);

function frameStarts(mp3: Uint8Array): number[] {
  const starts = [];
  for (let at = 0; at + 4 <= mp3.length; at += frameSize(mp3[at + 2] >> 4) + ((mp3[at + 2] >> 1) & 1)) {
    starts.push(at);
  }
  return starts;
}

function checksum(bytes: Uint8Array): number {
  let sum = 0;
  for (const byte of bytes) {
    sum ^= byte;
    for (let i = 0; i < 8; i++) {
      sum = sum & 1 ? (sum >>> 1) ^ 0xa001 : sum >>> 1;
    }
  }
  return sum;
}

/**
 * The frame that tells players how many samples to leave out at either end, so that a file sounds for exactly as long as
 * what went into it.
 */
function label(mp3: Uint8Array, skip: number, length: number): Buffer {
  const starts = frameStarts(mp3);
  const at = 13;
  const speed = SPEEDS.findIndex((_, i) => frameSize(i) >= at + 156);
  const size = frameSize(speed);
  const frame = Buffer.alloc(size);
  frame.set(mp3.subarray(0, 4));
  frame[1] |= 1;
  frame[2] = (speed << 4) | (frame[2] & 0x0c);
  frame.write("Info", at, "latin1");
  frame.writeUInt32BE(0x0f, at + 4);
  frame.writeUInt32BE(starts.length, at + 8);
  frame.writeUInt32BE(size + mp3.length, at + 12);
  for (let k = 0; k < 100; k++) {
    const place = size + starts[Math.floor((k * starts.length) / 100)];
    frame[at + 16 + k] = Math.floor((256 * place) / (size + mp3.length));
  }
  frame.writeUInt32BE(50, at + 116);
  frame.write("LAME3.100", at + 120, "latin1");
  frame[at + 129] = 4;
  const rest = starts.length * FRAME - skip - length;
  frame.writeUIntBE(skip * 4096 + rest, at + 141, 3);
  frame.writeUInt32BE(size + mp3.length, at + 148);
  frame.writeUInt16BE(checksum(mp3), at + 152);
  frame.writeUInt16BE(checksum(frame.subarray(0, at + 154)), at + 154);
  return frame;
}

/**
 * An MP3 file that decodes to exactly the samples given. For a sound that goes round, tell what sounds right before the
 * first and right after the last of them.
 */
export async function toMp3(
  samples: Samples,
  kbits: 24 | 32 | 40 | 48,
  before?: Samples,
  after?: Samples,
): Promise<Buffer> {
  // One encoder serves for all sounds: starting one takes longer than a cry.
  const made = await (encoder ??= createMp3Encoder());
  made.configure({ sampleRate: RATE, outputSampleRate: RATE, channels: 1, bitrate: kbits });
  const parts: Buffer[] = [];
  for (const part of [before, samples, after]) {
    if (part?.length) {
      // The encoder reuses its memory, so every piece is copied out.
      parts.push(Buffer.from(made.encode([part])));
    }
  }
  parts.push(Buffer.from(made.finalize()));
  const mp3 = Buffer.concat(parts);
  return Buffer.concat([label(mp3, DELAY + (before?.length ?? 0), samples.length), mp3]);
}
