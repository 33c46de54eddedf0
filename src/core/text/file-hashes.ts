/**
 * The page of a release holds a hash for every file of texts and letters, as these are asked for before the manifest has
 * come. With it in the address no browser shows the last release's.
 */
const hashes = (globalThis as { fileHashes?: Record<string, string> }).fileHashes ?? {};

/** The address of a file of the page, which `query` may lengthen. */
export function withHash(path: string, query = ""): string {
  const hash = hashes[path];
  return `./${path}${query}${hash ? `${query ? "&" : "?"}t=${hash}` : ""}`;
}
