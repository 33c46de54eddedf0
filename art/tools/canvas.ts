import { crc32, deflateSync } from "node:zlib";
import type { Pixels } from "../pixels";

/** Full-colour sheet for looking at many pictures at once. */
export class Canvas {
  readonly data: Uint8Array;

  constructor(
    readonly w: number,
    readonly h: number,
    back = 0xe8ece4,
  ) {
    this.data = new Uint8Array(w * h * 3);
    this.rect(0, 0, w, h, back);
  }

  rect(x: number, y: number, w: number, h: number, rgb: number): void {
    for (let j = Math.max(0, y); j < Math.min(this.h, y + h); j++) {
      for (let i = Math.max(0, x); i < Math.min(this.w, x + w); i++) {
        const o = (j * this.w + i) * 3;
        this.data[o] = rgb >> 16;
        this.data[o + 1] = (rgb >> 8) & 255;
        this.data[o + 2] = rgb & 255;
      }
    }
  }

  draw(src: Pixels, x: number, y: number, scale: number): void {
    for (let j = 0; j < src.h; j++) {
      for (let i = 0; i < src.w; i++) {
        const c = src.data[j * src.w + i];
        if (c) {
          this.rect(x + i * scale, y + j * scale, scale, scale, src.colors[c]);
        }
      }
    }
  }

  png(): Buffer {
    const raw = Buffer.alloc((this.w * 3 + 1) * this.h);
    for (let y = 0; y < this.h; y++) {
      raw.set(this.data.subarray(y * this.w * 3, (y + 1) * this.w * 3), y * (this.w * 3 + 1) + 1);
    }
    const chunk = (name: string, body: Uint8Array): Buffer => {
      const out = Buffer.alloc(body.length + 12);
      out.writeUInt32BE(body.length, 0);
      out.write(name, 4, "latin1");
      out.set(body, 8);
      out.writeUInt32BE(crc32(out.subarray(4, body.length + 8)), body.length + 8);
      return out;
    };
    const head = Buffer.alloc(13);
    head.writeUInt32BE(this.w, 0);
    head.writeUInt32BE(this.h, 4);
    head.set([8, 2, 0, 0, 0], 8);
    return Buffer.concat([
      Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
      chunk("IHDR", head),
      chunk("IDAT", deflateSync(raw, { level: 6 })),
      chunk("IEND", new Uint8Array(0)),
    ]);
  }
}
