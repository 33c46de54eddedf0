import { type Contour, outline } from "./outline";
import type { Glyph } from "./glyphs";

export interface Letters {
  readonly family: string;
  readonly notice: string;
  readonly licence: string;
  readonly unitsPerEm: number;
  readonly ascent: number;
  readonly descent: number;
  readonly capHeight: number;
  readonly xHeight: number;
  /** How much wider than a dot strokes are, in dots. */
  readonly weight?: number;
  /** Letters by code, each with the size of its dots in units. */
  readonly glyphs: ReadonlyMap<number, { readonly glyph: Glyph; readonly dot: number }>;
}

export type Tables = Map<string, Buffer>;

class Writer {
  readonly #bytes: number[] = [];

  get length(): number {
    return this.#bytes.length;
  }

  u8(...values: number[]): this {
    for (const value of values) this.#bytes.push(value & 255);
    return this;
  }

  u16(...values: number[]): this {
    for (const value of values) this.#bytes.push((value >> 8) & 255, value & 255);
    return this;
  }

  u32(...values: number[]): this {
    for (const value of values) this.u16(value >>> 16, value & 0xffff);
    return this;
  }

  buffer(): Buffer {
    return Buffer.from(this.#bytes);
  }
}

/** The tables of a letter file, its letters drawn as outlines around their dots. */
export function tablesOf(letters: Letters): Tables {
  const codes = [...letters.glyphs.keys()].sort((a, b) => a - b);
  const missing = letters.glyphs.get(0xfffd) ?? {
    glyph: { rows: [], top: 0, advance: 8 },
    dot: letters.unitsPerEm / 16,
  };
  const glyphs = [missing, ...codes.map((code) => letters.glyphs.get(code)!)];

  const shapes = glyphs.map(({ glyph, dot }) =>
    outline(glyph.rows, glyph.top, letters.weight).map((line) => line.map(([x, y]) => [x * dot, y * dot] as const)),
  );
  const glyf: Buffer[] = [];
  const loca = new Writer();
  const hmtx = new Writer();
  let offset = 0;
  let points = 0;
  let contours = 0;
  const all = { x0: 0, y0: 0, x1: 0, y1: 0 };
  shapes.forEach((shape, i) => {
    const { glyph, dot } = glyphs[i]!;
    loca.u32(offset);
    const box = bounds(shape);
    hmtx.u16(glyph.advance * dot, box.x0);
    if (shape.length > 0) {
      const drawn = encode(shape, box);
      glyf.push(drawn);
      offset += drawn.length;
      points = Math.max(
        points,
        shape.reduce((sum, line) => sum + line.length, 0),
      );
      contours = Math.max(contours, shape.length);
      all.x0 = Math.min(all.x0, box.x0);
      all.y0 = Math.min(all.y0, box.y0);
      all.x1 = Math.max(all.x1, box.x1);
      all.y1 = Math.max(all.y1, box.y1);
    }
  });
  loca.u32(offset);

  const widest = Math.max(...glyphs.map(({ glyph, dot }) => glyph.advance * dot));
  const { unitsPerEm, ascent, descent } = letters;
  return new Map([
    ["OS/2", os2(letters, codes)],
    ["cmap", cmap(codes)],
    ["glyf", Buffer.concat(glyf)],
    [
      "head",
      new Writer()
        .u32(0x00010000, 0x00010000, 0, 0x5f0f3cf5)
        .u16(0b1011, unitsPerEm)
        .u32(0, 0, 0, 0)
        .u16(all.x0, all.y0, all.x1, all.y1, 0, 8, 2, 1, 0)
        .buffer(),
    ],
    [
      "hhea",
      new Writer()
        .u32(0x00010000)
        .u16(ascent, -descent, 0, widest, 0, 0, all.x1, 1, 0, 0, 0, 0, 0, 0, 0, glyphs.length)
        .buffer(),
    ],
    ["hmtx", hmtx.buffer()],
    ["loca", loca.buffer()],
    [
      "maxp",
      new Writer().u32(0x00010000).u16(glyphs.length, points, contours, 0, 0, 2, 0, 0, 0, 0, 0, 0, 0, 0).buffer(),
    ],
    ["name", names(letters)],
    [
      "post",
      new Writer()
        .u32(0x00030000, 0)
        .u16(-unitsPerEm / 8, unitsPerEm / 16)
        .u32(0, 0, 0, 0, 0)
        .buffer(),
    ],
  ]);
}

function bounds(shape: readonly Contour[]) {
  const xs = shape.flatMap((line) => line.map(([x]) => x));
  const ys = shape.flatMap((line) => line.map(([, y]) => y));
  return xs.length === 0
    ? { x0: 0, y0: 0, x1: 0, y1: 0 }
    : { x0: Math.min(...xs), y0: Math.min(...ys), x1: Math.max(...xs), y1: Math.max(...ys) };
}

function encode(shape: readonly Contour[], box: ReturnType<typeof bounds>): Buffer {
  const out = new Writer().u16(shape.length, box.x0, box.y0, box.x1, box.y1);
  let last = -1;
  for (const line of shape) {
    out.u16((last += line.length));
  }
  out.u16(0);
  const xs = new Writer();
  const ys = new Writer();
  let [px, py] = [0, 0];
  for (const [x, y] of shape.flat()) {
    // Each point lies on the line. A step of 0 takes no room, one below 256 a byte.
    out.u8(1 | step(xs, x - px, 0x02, 0x10) | step(ys, y - py, 0x04, 0x20));
    [px, py] = [x, y];
  }
  const drawn = Buffer.concat([out.buffer(), xs.buffer(), ys.buffer()]);
  return Buffer.concat([drawn, Buffer.alloc((4 - (drawn.length % 4)) % 4)]);
}

function step(to: Writer, by: number, short: number, same: number): number {
  if (by === 0) {
    return same;
  }
  if (Math.abs(by) < 256) {
    to.u8(Math.abs(by));
    return by > 0 ? short | same : short;
  }
  to.u16(by);
  return 0;
}

function cmap(codes: readonly number[]): Buffer {
  const groups: [start: number, end: number, glyph: number][] = [];
  codes.forEach((code, i) => {
    const group = groups.at(-1);
    if (group && group[1] === code - 1) {
      group[1] = code;
    } else {
      groups.push([code, code, i + 1]);
    }
  });
  const plain = groups.filter(([, end]) => end < 0xffff);
  const segments = [...plain, [0xffff, 0xffff, 0] as const];
  const n = segments.length;
  const search = 2 ** Math.floor(Math.log2(n)) * 2;
  const short = new Writer()
    .u16(4, 16 + n * 8, 0, n * 2, search, Math.log2(search / 2), n * 2 - search)
    .u16(...segments.map(([, end]) => end), 0)
    .u16(...segments.map(([start]) => start))
    .u16(...segments.map(([start, , glyph]) => (start === 0xffff ? 1 : glyph - start)))
    .u16(...segments.map(() => 0))
    .buffer();
  const long = new Writer().u16(12, 0).u32(16 + groups.length * 12, 0, groups.length);
  for (const group of groups) {
    long.u32(...group);
  }
  return Buffer.concat([
    new Writer()
      .u16(0, 2, 3, 1)
      .u32(20)
      .u16(3, 10)
      .u32(20 + short.length)
      .buffer(),
    short,
    long.buffer(),
  ]);
}

function names({ family, notice, licence }: Letters): Buffer {
  const texts = [notice, family, "Regular", `${family} 1`, family, "Version 1.0", family.replaceAll(" ", "")];
  const records: [number, string][] = [...texts.map((text, i): [number, string] => [i, text]), [13, licence]];
  const head = new Writer().u16(0, records.length, 6 + records.length * 12);
  const bodies = records.map(([, text]) => Buffer.from(text, "utf16le").swap16());
  let offset = 0;
  records.forEach(([id], i) => {
    head.u16(3, 1, 0x409, id, bodies[i]!.length, offset);
    offset += bodies[i]!.length;
  });
  return Buffer.concat([head.buffer(), ...bodies]);
}

function os2(letters: Letters, codes: readonly number[]): Buffer {
  const { unitsPerEm, ascent, descent, capHeight, xHeight } = letters;
  const part = (share: number) => Math.round(unitsPerEm * share);
  return new Writer()
    .u16(4, part(0.5), 400, 5, 0)
    .u16(part(0.65), part(0.6), 0, part(0.1), part(0.65), part(0.6), 0, part(0.4), part(0.06), part(0.3), 0)
    .u8(...Buffer.alloc(10))
    .u32(0, 0, 0, 0)
    .u8(...Buffer.from("VNTR"))
    .u16(0x40, Math.min(codes[0]!, 0xffff), Math.min(codes.at(-1)!, 0xffff))
    .u16(ascent, -descent, 0, ascent, descent)
    .u32(1, 0)
    .u16(xHeight, capHeight, 0, 32, 0)
    .buffer();
}

/** Puts tables together as a TrueType file. */
export function toTrueType(tables: Tables): Buffer {
  const n = tables.size;
  const search = 2 ** Math.floor(Math.log2(n)) * 16;
  const head = new Writer().u32(0x00010000).u16(n, search, Math.log2(search / 16), n * 16 - search);
  const bodies: Buffer[] = [];
  let offset = 12 + n * 16;
  for (const [tag, table] of tables) {
    const padded = Buffer.concat([table, Buffer.alloc((4 - (table.length % 4)) % 4)]);
    head.u8(...Buffer.from(tag)).u32(checksum(padded), offset, table.length);
    bodies.push(padded);
    offset += padded.length;
  }
  const file = Buffer.concat([head.buffer(), ...bodies]);
  const at = file.readUInt32BE(12 + [...tables.keys()].indexOf("head") * 16 + 8);
  file.writeUInt32BE((0xb1b0afba - checksum(file)) >>> 0, at + 8);
  return file;
}

function checksum(data: Buffer): number {
  let sum = 0;
  for (let i = 0; i < data.length; i += 4) {
    sum = (sum + data.readUInt32BE(i)) >>> 0;
  }
  return sum;
}
