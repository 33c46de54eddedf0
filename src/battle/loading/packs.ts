import { inflateSync } from "fflate";

/** The files of the packs that have come, by path. */
const files = new Map<string, Uint8Array<ArrayBuffer>>();

/** Whatever a damaged pack should have held is fetched file by file. */
export function openPack(name: string, deflated: ArrayBuffer): void {
  try {
    const pack = inflateSync(new Uint8Array(deflated)) as Uint8Array<ArrayBuffer>;
    const tableLength = new DataView(pack.buffer).getUint32(0, true);
    let at = 4 + tableLength;
    for (const [path, size] of JSON.parse(toText(pack.subarray(4, at))) as [string, number][]) {
      files.set(path, pack.subarray(at, (at += size)));
    }
  } catch (error) {
    console.warn(`Could not read ${name}`, error);
  }
}

export function findInPacks(url: string): Uint8Array<ArrayBuffer> | undefined {
  return files.get(url.replace(/^\.\/|\?.*$/g, ""));
}

export const toText = (bytes: Uint8Array): string => new TextDecoder().decode(bytes);
