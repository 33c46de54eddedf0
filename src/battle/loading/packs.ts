const TYPES: Record<string, string> = { json: "application/json", png: "image/png", wav: "audio/wav", xml: "text/xml" };

/** The files of the packs that have come, each as an address of its own. */
const addresses = new Map<string, string>();

/** Takes a pack apart: the length of its table, the table of paths and sizes, then the files. */
export function openPack(pack: ArrayBuffer): void {
  const tableLength = new DataView(pack).getUint32(0, true);
  const table = JSON.parse(new TextDecoder().decode(new Uint8Array(pack, 4, tableLength))) as [string, number][];
  let at = 4 + tableLength;
  for (const [path, size] of table) {
    const type = TYPES[path.slice(path.lastIndexOf(".") + 1)] ?? "";
    addresses.set(path, URL.createObjectURL(new Blob([pack.slice(at, at + size)], { type })));
    at += size;
  }
}

/** Where a file lies in a pack, or nothing. */
export const findInPacks = (url: string): string | undefined => addresses.get(url.replace(/\?.*$/, ""));

/** Frees the memory, once everything in the packs has been read. */
export function closePacks(): void {
  addresses.forEach((address) => URL.revokeObjectURL(address));
  addresses.clear();
}
