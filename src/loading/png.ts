import { unzlibSync } from "fflate";

const PALETTE = 3;
const RGBA = 6;

export function readPngSize(png: Uint8Array): [width: number, height: number] {
  const head = new DataView(png.buffer, png.byteOffset);
  return [head.getUint32(16), head.getUint32(20)];
}

/**
 * Four bytes for each pixel, at once: the browser's own decoders all answer later. Reads what the art is written as,
 * a palette or full colour with alpha, without row filters; anything else gives nothing.
 */
export function decodePng(png: Uint8Array): Uint8Array | undefined {
  const [width, height] = readPngSize(png);
  const { IHDR, IDAT, PLTE, tRNS } = readChunks(png);
  const [bits, kind, , , isInterlaced] = IHDR?.subarray(8) ?? [];
  if (!IDAT || isInterlaced || !(kind === PALETTE || (kind === RGBA && bits === 8))) {
    return undefined;
  }
  const stride = 1 + Math.ceil((width * (kind === RGBA ? 32 : bits)) / 8);
  const rows = unzlibSync(IDAT, { out: new Uint8Array(stride * height) });
  const palette = PLTE && readPalette(PLTE, tRNS);
  const bytes = new Uint8Array(width * height * 4);
  const pixels = new Uint32Array(bytes.buffer);
  const mask = (1 << bits) - 1;
  for (let y = 0; y < height; y++) {
    const start = y * stride + 1;
    if (rows[start - 1] !== 0) {
      return undefined;
    }
    if (kind === RGBA) {
      bytes.set(rows.subarray(start, start + width * 4), y * width * 4);
      continue;
    }
    for (let x = 0, bit = 0; x < width; x++, bit += bits) {
      pixels[y * width + x] = palette![(rows[start + (bit >> 3)] >> (8 - bits - (bit & 7))) & mask];
    }
  }
  return bytes;
}

/** Pixels in more than one chunk count as none. */
function readChunks(png: Uint8Array): Partial<Record<string, Uint8Array>> {
  const view = new DataView(png.buffer, png.byteOffset);
  const chunks: Partial<Record<string, Uint8Array>> = {};
  for (let at = 8; at + 12 <= png.length; at += 12 + view.getUint32(at)) {
    const name = String.fromCodePoint(...png.subarray(at + 4, at + 8));
    chunks[name] = name in chunks ? undefined : png.subarray(at + 8, at + 8 + view.getUint32(at));
  }
  return chunks;
}

function readPalette(colors: Uint8Array, alphas: Uint8Array | undefined): Uint32Array {
  const palette = new Uint8Array(256 * 4);
  for (let i = 0; i < colors.length / 3; i++) {
    palette.set(colors.subarray(i * 3, i * 3 + 3), i * 4);
    palette[i * 4 + 3] = alphas?.[i] ?? 255;
  }
  return new Uint32Array(palette.buffer);
}
