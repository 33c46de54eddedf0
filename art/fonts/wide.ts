import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import type { Glyph } from "./glyphs";
import { fromWoff } from "./woff";

/** The source of every letter that we do not draw ourselves: 16 dots high, 14 of them above the baseline. */
export class WideLetters {
  static readonly TOP = 14;
  readonly #tables;
  readonly #codes = new Map<number, number>();
  readonly #dot: number;

  constructor() {
    const home = createRequire(import.meta.url).resolve("@fontsource/unifontex/package.json");
    this.#tables = fromWoff(readFileSync(home.replace("package.json", "files/unifontex-latin-400-normal.woff")));
    this.#dot = this.#table("head").readUInt16BE(18) / 16;
    this.#readCodes();
  }

  /** What the file says of itself, by the number of the record. */
  text(id: number): string | undefined {
    const table = this.#table("name");
    const bodies = table.readUInt16BE(4);
    for (let i = 0; i < table.readUInt16BE(2); i++) {
      const at = 6 + i * 12;
      if (table.readUInt16BE(at) === 3 && table.readUInt16BE(at + 6) === id) {
        const start = bodies + table.readUInt16BE(at + 10);
        return Buffer.from(table.subarray(start, start + table.readUInt16BE(at + 8)))
          .swap16()
          .toString("utf16le");
      }
    }
    return undefined;
  }

  has(code: number): boolean {
    return this.#codes.has(code);
  }

  glyph(code: number): Glyph | undefined {
    const id = this.#codes.get(code);
    if (id === undefined) {
      return undefined;
    }
    const hhea = this.#table("hhea").readUInt16BE(34);
    const advance = this.#table("hmtx").readUInt16BE(Math.min(id, hhea - 1) * 4) / this.#dot;
    return { rows: this.#dots(id, Math.max(advance, 1)), top: WideLetters.TOP, advance };
  }

  #table(tag: string): Buffer {
    return this.#tables.get(tag)!;
  }

  #readCodes(): void {
    const cmap = this.#table("cmap");
    for (let i = 0; i < cmap.readUInt16BE(2); i++) {
      const at = cmap.readUInt32BE(8 + i * 8);
      if (cmap.readUInt16BE(at) !== 4) {
        continue;
      }
      const n = cmap.readUInt16BE(at + 6) / 2;
      for (let s = 0; s < n; s++) {
        const end = cmap.readUInt16BE(at + 14 + s * 2);
        const start = cmap.readUInt16BE(at + 16 + n * 2 + s * 2);
        const delta = cmap.readUInt16BE(at + 16 + n * 4 + s * 2);
        const rangeAt = at + 16 + n * 6 + s * 2;
        const range = cmap.readUInt16BE(rangeAt);
        for (let code = start; code <= end && code < 0xffff; code++) {
          const raw = range === 0 ? code : cmap.readUInt16BE(rangeAt + range + (code - start) * 2);
          const id = raw === 0 ? 0 : (raw + delta) & 0xffff;
          if (id) {
            this.#codes.set(code, id);
          }
        }
      }
    }
  }

  /** The outlines filled in again: every dot whose middle lies within them. */
  #dots(id: number, width: number): string[] {
    const lines = this.#outlines(id);
    const rows: string[] = [];
    for (let row = 0; row < 16; row++) {
      const y = (WideLetters.TOP - row - 0.5) * this.#dot;
      const crossings: [number, number][] = [];
      for (const line of lines) {
        line.forEach(([x0, y0], i) => {
          const [x1, y1] = line[(i + 1) % line.length]!;
          if (y0 <= y !== y1 <= y) {
            crossings.push([x0 + ((y - y0) / (y1 - y0)) * (x1 - x0), y1 > y0 ? 1 : -1]);
          }
        });
      }
      let text = "";
      for (let x = 0; x < width; x++) {
        const middle = (x + 0.5) * this.#dot;
        text += crossings.reduce((sum, [at, way]) => (at < middle ? sum + way : sum), 0) === 0 ? "." : "#";
      }
      rows.push(text);
    }
    return rows;
  }

  #outlines(id: number): [number, number][][] {
    const loca = this.#table("loca");
    const long = this.#table("head").readUInt16BE(50) === 1;
    const offset = (i: number) => (long ? loca.readUInt32BE(i * 4) : loca.readUInt16BE(i * 2) * 2);
    const data = this.#table("glyf").subarray(offset(id), offset(id + 1));
    if (data.length === 0) {
      return [];
    }
    const count = data.readInt16BE(0);
    return count < 0 ? this.#composed(data) : simple(data, count);
  }

  #composed(data: Buffer): [number, number][][] {
    const lines: [number, number][][] = [];
    let at = 10;
    for (let more = true; more;) {
      const flags = data.readUInt16BE(at);
      const words = flags & 1;
      const dx = words ? data.readInt16BE(at + 4) : data.readInt8(at + 4);
      const dy = words ? data.readInt16BE(at + 6) : data.readInt8(at + 5);
      lines.push(
        ...this.#outlines(data.readUInt16BE(at + 2)).map((line) =>
          line.map(([x, y]): [number, number] => [x + dx, y + dy]),
        ),
      );
      at += (words ? 8 : 6) + (flags & 8 ? 2 : flags & 0x40 ? 4 : flags & 0x80 ? 8 : 0);
      more = (flags & 0x20) !== 0;
    }
    return lines;
  }
}

function simple(data: Buffer, count: number): [number, number][][] {
  const ends = Array.from({ length: count }, (_, i) => data.readUInt16BE(10 + i * 2));
  const n = ends.at(-1)! + 1;
  let at = 12 + count * 2 + data.readUInt16BE(10 + count * 2);
  const flags: number[] = [];
  while (flags.length < n) {
    const flag = data[at++]!;
    const times = flag & 8 ? data[at++]! + 1 : 1;
    for (let i = 0; i < times; i++) flags.push(flag);
  }
  const axis = (short: number, same: number): number[] => {
    let value = 0;
    return flags.map((flag) => {
      if (flag & short) {
        value += flag & same ? data[at]! : -data[at]!;
        at += 1;
      } else if (!(flag & same)) {
        value += data.readInt16BE(at);
        at += 2;
      }
      return value;
    });
  };
  const xs = axis(2, 16);
  const ys = axis(4, 32);
  return ends.map((end, i) => {
    const start = i === 0 ? 0 : ends[i - 1]! + 1;
    return xs.slice(start, end + 1).map((x, k): [number, number] => [x, ys[start + k]!]);
  });
}
