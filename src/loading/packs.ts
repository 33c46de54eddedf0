import { inflateSync } from "fflate";

/** The files of the packs that have come, by path. */
const files = new Map<string, Uint8Array<ArrayBuffer>>();

/** Whatever a damaged pack should have held is fetched file by file. */
export async function openPack(name: string, deflated: ArrayBuffer): Promise<void> {
  try {
    const pack = await inflate(deflated);
    const tableLength = new DataView(pack.buffer).getUint32(0, true);
    let at = 4 + tableLength;
    for (const [path, size] of JSON.parse(toText(pack.subarray(4, at))) as [string, number][]) {
      files.set(path, pack.subarray(at, (at += size)));
    }
  } catch (error) {
    console.warn(`Could not read ${name}`, error);
  }
}

/** The browser's own way takes a tenth of the time. */
async function inflate(deflated: ArrayBuffer): Promise<Uint8Array<ArrayBuffer>> {
  try {
    const stream = new Blob([deflated]).stream().pipeThrough(new DecompressionStream("deflate-raw"));
    return new Uint8Array(await new Response(stream).arrayBuffer());
  } catch {
    // Older browsers lack it.
    return inflateSync(new Uint8Array(deflated)) as Uint8Array<ArrayBuffer>;
  }
}

export function findInPacks(url: string): Uint8Array<ArrayBuffer> | undefined {
  return files.get(url.replace(/^\.\/|\?.*$/g, ""));
}

export const toText = (bytes: Uint8Array): string => new TextDecoder().decode(bytes);
