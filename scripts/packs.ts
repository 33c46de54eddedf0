import { createHash } from "node:crypto";
import { readFile } from "node:fs/promises";

/** Small files that the page needs at once: one request in place of a thousand. */
const PACKS: Record<string, RegExp> = {
  "packs/start.bin": new RegExp(
    [
      "images/(ui|arenas|egg|events|inputs|cg|qorva-buffs|mingzuo|eryou-revelation|character|mystery-encounters)/",
      "images/(snb|items|types|statuses|categories)[\\w-]*\\.",
      "images/trainer/trainer_[mf]_back",
      "images/effects/.*\\.(png|json)$",
      "images/critter/(back/)?sub\\.png$",
      "fonts/item-count\\.",
      "audio/ui/",
    ]
      .map((start) => `^${start}`)
      .join("|"),
  ),
};

export const isPack = (path: string): boolean => Object.hasOwn(PACKS, path);

/** Each pack with the paths in it. */
export function listPacks(paths: Iterable<string>): Map<string, string[]> {
  const all = [...paths].toSorted();
  return new Map(Object.entries(PACKS).map(([pack, pattern]) => [pack, all.filter((path) => pattern.test(path))]));
}

export function hashPack(members: string[], hashes: Map<string, string>): string {
  const list = members.map((path) => `${path}:${hashes.get(path)}`).join();
  return createHash("sha256").update(list).digest("base64url").slice(0, 8);
}

/** The length of the table, the table of paths and sizes as JSON, and then all files one after the other. */
export async function makePack(files: [path: string, file: string][]): Promise<Buffer> {
  const contents = await Promise.all(files.map(([, file]) => readFile(file)));
  const table = Buffer.from(JSON.stringify(files.map(([path], i) => [path, contents[i]!.length])));
  const length = Buffer.alloc(4);
  length.writeUInt32LE(table.length);
  return Buffer.concat([length, table, ...contents]);
}
