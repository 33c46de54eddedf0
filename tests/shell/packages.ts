/*
 * Builds update archives in memory and signs them with a key pair made when the module loads; the
 * public half is exported for the app that checks them. Hashes and signature cover the contents as
 * given, and swapped entries come in afterwards, so a test can get a package that no longer
 * matches its signature.
 */
import { createHash, generateKeyPairSync, type KeyObject, sign } from "node:crypto";
import { zipSync } from "fflate";

export const newKeys = () => generateKeyPairSync("ec", { namedCurve: "P-256" });

const { publicKey, privateKey } = newKeys();
export const PACKAGE_KEY = publicKey.export({ type: "spki", format: "der" }).toString("base64");

export const FILES: Record<string, Buffer> = {
  "index.html": Buffer.from("<p>新</p>"),
  "assets/a.js": Buffer.from(Array.from({ length: 70_000 }, (_, i) => i % 251)),
};

/** A signed package of `contents` as Base64. `swapped` replaces or removes entries after the signing. */
export function makePackage(
  changes: object = {},
  swapped: Record<string, Buffer | undefined> = {},
  key: KeyObject = privateKey,
  contents = FILES,
): string {
  const hashes = Object.entries(contents).map(([path, bytes]) => [
    path,
    createHash("sha256").update(bytes).digest("hex"),
  ]);
  const usual = { baseVersion: "1.0", hotfixVersion: "20261101", files: Object.keys(contents) };
  // Changes come last and so win. A field set to undefined is left out of the JSON altogether.
  const manifest = Buffer.from(JSON.stringify({ ...usual, hashes: Object.fromEntries(hashes), ...changes }));
  const signature = sign("sha256", manifest, { key, dsaEncoding: "ieee-p1363" });
  const entries = Object.entries({ ...contents, "manifest.json": manifest, "manifest.sig": signature, ...swapped });
  const archive = zipSync(Object.fromEntries(entries.filter(([, bytes]) => bytes)), { level: 0 });
  return Buffer.from(archive).toString("base64");
}

/** A small archive, as Base64, whose directory says that the manifest unpacks to so many bytes. */
export function claimingSize(size: number): string {
  const archive = Buffer.from(zipSync({ "manifest.json": Buffer.alloc(70_000) }, { level: 0 }));
  // The unpacked size lies 24 bytes into a ZIP directory header. The entry itself keeps its 70,000
  // bytes.
  archive.writeUInt32LE(size, archive.lastIndexOf("PK\x01\x02") + 24);
  return archive.toString("base64");
}
