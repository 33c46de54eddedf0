import { crc32, deflateSync } from "node:zlib";
import type { Face } from "../fonts/glyphs";
import type { Pixels } from "../pixels";

/** Whatever can be laid on a picture. */
type Drawn = Picture | Pixels;

/** A full-colour picture; colours are 0xRRGGBB. */
export class Picture {
  /** Red, green, blue and cover of each pixel, 8 bits each from the top. */
  readonly data: Uint32Array;

  constructor(
    readonly w: number,
    readonly h: number,
  ) {
    this.data = new Uint32Array(w * h);
  }

  /** A picture from rows of letters, each standing for a colour; any other sign is clear. */
  static of(rows: readonly string[], colors: Readonly<Record<string, number>>): Picture {
    const out = new Picture(Math.max(...rows.map((row) => row.length)), rows.length);
    rows.forEach((row, y) => {
      for (let x = 0; x < row.length; x++) {
        const color = colors[row[x]!];
        if (color !== undefined) out.dot(x, y, color);
      }
    });
    return out;
  }

  get(x: number, y: number): number {
    return x < 0 || y < 0 || x >= this.w || y >= this.h ? 0 : this.data[y * this.w + x]!;
  }

  has(x: number, y: number): boolean {
    return (this.get(x, y) & 255) > 0;
  }

  color(x: number, y: number): number {
    return this.get(x, y) >>> 8;
  }

  dot(x: number, y: number, color: number, cover = 255): void {
    if (x >= 0 && y >= 0 && x < this.w && y < this.h) {
      this.data[y * this.w + x] = ((color << 8) | cover) >>> 0;
    }
  }

  clear(x: number, y: number, w = 1, h = 1): void {
    this.each(x, y, w, h, (i, j) => this.dot(i, j, 0, 0));
  }

  rect(x: number, y: number, w: number, h: number, color: number, cover = 255): this {
    this.each(x, y, w, h, (i, j) => this.dot(i, j, color, cover));
    return this;
  }

  /** A box whose corners are cut by `cut` steps. */
  plate(x: number, y: number, w: number, h: number, cut: number, color: number): this {
    this.each(x, y, w, h, (i, j) => {
      if (Math.min(i - x, x + w - 1 - i) + Math.min(j - y, y + h - 1 - j) >= cut) this.dot(i, j, color);
    });
    return this;
  }

  oval(cx: number, cy: number, rx: number, ry: number, color: number): this {
    this.each(Math.floor(cx - rx), Math.floor(cy - ry), Math.ceil(rx * 2) + 1, Math.ceil(ry * 2) + 1, (i, j) => {
      if (((i + 0.5 - cx) / rx) ** 2 + ((j + 0.5 - cy) / ry) ** 2 <= 1) this.dot(i, j, color);
    });
    return this;
  }

  line(x0: number, y0: number, x1: number, y1: number, color: number): this {
    const n = Math.max(Math.abs(x1 - x0), Math.abs(y1 - y0), 1);
    for (let i = 0; i <= n; i++) {
      this.dot(Math.round(x0 + ((x1 - x0) * i) / n), Math.round(y0 + ((y1 - y0) * i) / n), color);
    }
    return this;
  }

  each(x: number, y: number, w: number, h: number, visit: (x: number, y: number) => void): void {
    const [left, top] = [Math.round(x), Math.round(y)];
    for (let j = Math.max(0, top); j < Math.min(this.h, top + h); j++) {
      for (let i = Math.max(0, left); i < Math.min(this.w, left + w); i++) {
        visit(i, j);
      }
    }
  }

  /** Colours every drawn pixel anew. */
  recolor(change: (color: number, x: number, y: number) => number): this {
    this.each(0, 0, this.w, this.h, (x, y) => {
      if (this.has(x, y)) this.dot(x, y, change(this.color(x, y), x, y), this.get(x, y) & 255);
    });
    return this;
  }

  draw(src: Drawn, x: number, y: number, flip = false): this {
    for (let j = 0; j < src.h; j++) {
      for (let i = 0; i < src.w; i++) {
        const at = j * src.w + (flip ? src.w - 1 - i : i);
        const value =
          src instanceof Picture ? src.data[at]! : src.data[at] ? ((src.colors[src.data[at]!]! << 8) | 255) >>> 0 : 0;
        if ((value & 255) > 0) this.dot(x + i, y + j, value >>> 8, value & 255);
      }
    }
    return this;
  }

  /** A line around all that is drawn, outside it. */
  outlined(color: number, corners = false): Picture {
    const out = new Picture(this.w, this.h);
    this.each(0, 0, this.w, this.h, (x, y) => {
      const near =
        this.has(x - 1, y) ||
        this.has(x + 1, y) ||
        this.has(x, y - 1) ||
        this.has(x, y + 1) ||
        (corners &&
          (this.has(x - 1, y - 1) || this.has(x + 1, y - 1) || this.has(x - 1, y + 1) || this.has(x + 1, y + 1)));
      if (near) out.dot(x, y, color);
    });
    return out.draw(this, 0, 0);
  }

  crop(x: number, y: number, w: number, h: number): Picture {
    const out = new Picture(w, h);
    out.each(0, 0, w, h, (i, j) => (out.data[j * w + i] = this.get(x + i, y + j)));
    return out;
  }

  flipped(): Picture {
    return new Picture(this.w, this.h).draw(this, 0, 0, true);
  }

  /** Writes a line of text, `y` being its baseline. Gives the x behind it. */
  write(face: Face, x: number, y: number, text: string, color: number, shadow?: number): number {
    let at = x;
    for (const letter of text) {
      const glyph = face.glyphs.get(letter);
      if (!glyph) throw new Error(`${face.name} has no ${letter}`);
      for (const [by, tone] of shadow === undefined
        ? ([[0, color]] as const)
        : ([
            [1, shadow],
            [0, color],
          ] as const)) {
        glyph.rows.forEach((row, j) => {
          for (let i = 0; i < row.length; i++) {
            if (row[i] === "#") this.dot(at + i + by, y - glyph.top + j + by, tone);
          }
        });
      }
      at += glyph.advance;
    }
    return at;
  }

  png(): Buffer {
    return encodePng(this);
  }
}

export function textWidth(face: Face, text: string): number {
  return Array.from(text).reduce((sum, letter) => sum + face.glyphs.get(letter)!.advance, -1);
}

/** Two colours meeting in a weave of pixels instead of a hard edge. */
export const weave = (x: number, y: number, share: number): boolean =>
  share > ([0, 8, 2, 10, 12, 4, 14, 6, 3, 11, 1, 9, 15, 7, 13, 5][(y & 3) * 4 + (x & 3)]! + 0.5) / 16;

/** With at most 256 colours a palette is enough, and much smaller. */
function encodePng({ w, h, data }: Picture): Buffer {
  const colors = new Map<number, number>([[0, 0]]);
  for (const value of data) {
    if (!colors.has(value)) colors.set(value, colors.size);
    if (colors.size > 256) break;
  }
  const full = colors.size > 256;
  const bits = full ? 32 : colors.size <= 4 ? 2 : colors.size <= 16 ? 4 : 8;
  const row = Math.ceil((w * bits) / 8);
  const raw = Buffer.alloc((row + 1) * h);
  for (let y = 0; y < h; y++) {
    for (let x = 0; x < w; x++) {
      const value = data[y * w + x]!;
      const at = y * (row + 1) + 1 + ((x * bits) >> 3);
      if (full) {
        raw.writeUInt32BE(value, at);
      } else {
        raw[at]! |= colors.get(value)! << (8 - bits - ((x * bits) & 7));
      }
    }
  }
  const head = Buffer.alloc(13);
  head.writeUInt32BE(w, 0);
  head.writeUInt32BE(h, 4);
  head.set(full ? [8, 6] : [bits, 3], 8);
  const entries = Array.from(colors.keys());
  return Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    chunk("IHDR", head),
    ...(full
      ? []
      : [
          chunk(
            "PLTE",
            Buffer.from(entries.flatMap((value) => [value >>> 24, (value >>> 16) & 255, (value >>> 8) & 255])),
          ),
          chunk("tRNS", Buffer.from(entries.map((value) => value & 255))),
        ]),
    chunk("IDAT", deflateSync(raw, { level: 9 })),
    chunk("IEND", Buffer.alloc(0)),
  ]);
}

function chunk(name: string, body: Buffer): Buffer {
  const out = Buffer.alloc(body.length + 12);
  out.writeUInt32BE(body.length, 0);
  out.write(name, 4, "latin1");
  out.set(body, 8);
  out.writeUInt32BE(crc32(out.subarray(4, body.length + 8)), body.length + 8);
  return out;
}
