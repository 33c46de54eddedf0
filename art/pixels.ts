import { crc32, deflateSync } from "node:zlib";

/** A picture of palette indexes; index 0 is clear. */
export class Pixels {
  readonly data: Uint8Array;

  constructor(
    readonly w: number,
    readonly h: number,
    /** Colours as 0xRRGGBB; entry 0 stands for clear. */
    public colors: number[] = [0],
  ) {
    this.data = new Uint8Array(w * h);
  }

  get(x: number, y: number): number {
    return x < 0 || y < 0 || x >= this.w || y >= this.h ? 0 : this.data[y * this.w + x];
  }

  set(x: number, y: number, c: number): void {
    if (x >= 0 && y >= 0 && x < this.w && y < this.h) {
      this.data[y * this.w + x] = c;
    }
  }

  /** Index of a colour, added when it is new. */
  color(rgb: number): number {
    let i = this.colors.indexOf(rgb, 1);
    if (i < 0) {
      i = this.colors.push(rgb) - 1;
    }
    return i;
  }

  fill(x: number, y: number, w: number, h: number, c: number): void {
    for (let j = y; j < y + h; j++) {
      for (let i = x; i < x + w; i++) {
        this.set(i, j, c);
      }
    }
  }

  /** Draws another picture here, its clear pixels left out. */
  draw(src: Pixels, x: number, y: number, scale = 1): void {
    const map = src.colors.map((c, i) => (i === 0 ? 0 : this.color(c)));
    for (let j = 0; j < src.h * scale; j++) {
      for (let i = 0; i < src.w * scale; i++) {
        const c = src.data[Math.floor(j / scale) * src.w + Math.floor(i / scale)];
        if (c) {
          this.set(x + i, y + j, map[c]);
        }
      }
    }
  }

  crop(x: number, y: number, w: number, h: number): Pixels {
    const out = new Pixels(w, h, this.colors);
    for (let j = 0; j < h; j++) {
      for (let i = 0; i < w; i++) {
        out.data[j * w + i] = this.get(x + i, y + j);
      }
    }
    return out;
  }

  /** The smallest box that holds every drawn pixel. */
  bounds(): { x: number; y: number; w: number; h: number } {
    let x0 = this.w;
    let y0 = this.h;
    let x1 = -1;
    let y1 = -1;
    for (let y = 0; y < this.h; y++) {
      for (let x = 0; x < this.w; x++) {
        if (this.data[y * this.w + x]) {
          if (x < x0) x0 = x;
          if (x > x1) x1 = x;
          if (y < y0) y0 = y;
          y1 = y;
        }
      }
    }
    return x1 < 0 ? { x: 0, y: 0, w: 1, h: 1 } : { x: x0, y: y0, w: x1 - x0 + 1, h: y1 - y0 + 1 };
  }
}

/** Encodes as a palette PNG. */
export function toPng(img: Pixels): Buffer {
  const chunk = (name: string, body: Uint8Array): Buffer => {
    const out = Buffer.alloc(body.length + 12);
    out.writeUInt32BE(body.length, 0);
    out.write(name, 4, "latin1");
    out.set(body, 8);
    out.writeUInt32BE(crc32(out.subarray(4, body.length + 8)), body.length + 8);
    return out;
  };
  const bits = img.colors.length <= 16 ? 4 : 8;
  const row = Math.ceil((img.w * bits) / 8);
  const raw = Buffer.alloc((row + 1) * img.h);
  for (let y = 0; y < img.h; y++) {
    for (let x = 0; x < img.w; x++) {
      const c = img.data[y * img.w + x];
      if (bits === 8) {
        raw[y * (row + 1) + 1 + x] = c;
      } else {
        raw[y * (row + 1) + 1 + (x >> 1)] |= x & 1 ? c : c << 4;
      }
    }
  }
  const head = Buffer.alloc(13);
  head.writeUInt32BE(img.w, 0);
  head.writeUInt32BE(img.h, 4);
  head.set([bits, 3, 0, 0, 0], 8);
  const plte = Buffer.from(img.colors.flatMap((c) => [(c >> 16) & 255, (c >> 8) & 255, c & 255]));
  return Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    chunk("IHDR", head),
    chunk("PLTE", plte),
    chunk("tRNS", Uint8Array.of(0)),
    chunk("IDAT", deflateSync(raw, { level: 9 })),
    chunk("IEND", new Uint8Array(0)),
  ]);
}
