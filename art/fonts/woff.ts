import { brotliCompressSync, constants, inflateSync } from "node:zlib";
import type { Tables } from "./truetype";

/** Reads the tables of a WOFF file (the first version, whose tables are packed one by one). */
export function fromWoff(file: Buffer): Tables {
  const tables: Tables = new Map();
  for (let i = 0; i < file.readUInt16BE(12); i++) {
    const at = 44 + i * 20;
    const [offset, packed, length] = [4, 8, 12].map((by) => file.readUInt32BE(at + by)) as [number, number, number];
    const body = file.subarray(offset, offset + packed);
    tables.set(file.toString("latin1", at, at + 4), packed < length ? inflateSync(body) : body);
  }
  return tables;
}

/** Tags that a WOFF2 file names by number. */
const KNOWN = ["cmap", "head", "hhea", "hmtx", "maxp", "name", "OS/2", "post", "cvt ", "fpgm", "glyf", "loca"];

/** Packs tables as a WOFF2 file, as they are: the format's own rewriting of outlines gains little on dots. */
export function toWoff2(tables: Tables, quality = 11): Buffer {
  const directory: number[] = [];
  for (const [tag, table] of tables) {
    const plain = tag === "glyf" || tag === "loca" ? 3 : 0;
    directory.push(KNOWN.indexOf(tag) | (plain << 6), ...base128(table.length));
  }
  const data = Buffer.concat([...tables.values()]);
  const packed = brotliCompressSync(data, {
    params: {
      [constants.BROTLI_PARAM_MODE]: constants.BROTLI_MODE_FONT,
      [constants.BROTLI_PARAM_QUALITY]: quality,
      [constants.BROTLI_PARAM_LGWIN]: 22,
      [constants.BROTLI_PARAM_SIZE_HINT]: data.length,
    },
  });
  const length = 48 + directory.length + packed.length;
  const head = Buffer.alloc(48);
  head.write("wOF2", 0, "latin1");
  head.writeUInt32BE(0x00010000, 4);
  head.writeUInt32BE(length + ((4 - (length % 4)) % 4), 8);
  head.writeUInt16BE(tables.size, 12);
  const unpacked = [...tables.values()].reduce(
    (sum, table) => sum + Math.ceil(table.length / 4) * 4,
    12 + tables.size * 16,
  );
  head.writeUInt32BE(unpacked, 16);
  head.writeUInt32BE(packed.length, 20);
  head.writeUInt16BE(1, 24);
  return Buffer.concat([head, Buffer.from(directory), packed, Buffer.alloc((4 - (length % 4)) % 4)]);
}

function base128(value: number): number[] {
  const bytes = [value & 127];
  for (let rest = value >>> 7; rest > 0; rest >>>= 7) {
    bytes.unshift((rest & 127) | 128);
  }
  return bytes;
}
