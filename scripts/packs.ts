import { createHash } from "node:crypto";
import { readFile } from "node:fs/promises";
import { deflateRawSync } from "node:zlib";
import { ANIMS_PACK, LATER_PACK, PNG_HEAD_BYTES, START_PACK } from "../src/core/startup/pack-format.ts";

const startsWith = (...starts: string[]): RegExp => new RegExp(`^(${starts.join("|")})`);

/** What the title shows, and what is too small to be worth leaving out. */
const AT_ONCE = startsWith(
  "images/(ui|inputs)/",
  "images/(logo|snb|types|statuses|categories)[\\w-]*\\.",
  "images/arenas/(loading|town)_",
  "images/trainer/trainer_[mf]_back",
  "images/effects/.*\\.(png|json)$",
  "images/critter/(back/)?sub\\.png$",
  "images/critter/variant/_masterlist\\.json$",
  "fonts/item-count\\.",
  "starter-colors\\.json$",
);

const LATER_PICTURES = startsWith(
  "images/(arenas|cg|qorva-buffs|mingzuo|eryou-revelation|character)/",
  "images/eryou/panel-",
  "images/mystery-encounters/encounter_radar",
);

const COMMON_ANIMS = startsWith("battle-anims/common-");

/** Large enough for a request each, or seen only by whoever has vouchers to spend. */
const SINGLE_PICTURES = startsWith("images/(items\\.|critter_icons_|egg/)");

const isPng = (path: string): boolean => path.endsWith(".png");

/**
 * Small files in one request in place of a thousand. Of the shared pictures that come later, the first pack holds the sizes
 * and frames: the game can place them before it has them.
 */
const PACKS: Record<string, (path: string) => boolean> = {
  [START_PACK]: (path) => [AT_ONCE, LATER_PICTURES, SINGLE_PICTURES].some((pattern) => pattern.test(path)),
  [ANIMS_PACK]: (path) => COMMON_ANIMS.test(path),
  [LATER_PACK]: (path) => LATER_PICTURES.test(path) && isPng(path) && !AT_ONCE.test(path),
};

export const isPack = (path: string): boolean => Object.hasOwn(PACKS, path);

/** Each pack with the paths in it. */
export function listPacks(paths: Iterable<string>): Map<string, string[]> {
  const all = [...paths].toSorted();
  return new Map(Object.entries(PACKS).map(([pack, holds]) => [pack, all.filter(holds)]));
}

export function hashPack(members: string[], hashes: Map<string, string>): string {
  const list = members.map((path) => `${path}:${hashes.get(path)}`).join();
  return createHash("sha256").update(`${list}${AT_ONCE}`).digest("base64url").slice(0, 8);
}

/** It is deflated here, as hosts compress only the kinds of file they know. */
export async function makePack(pack: string, files: [path: string, file: string][]): Promise<Buffer> {
  const contents = await Promise.all(
    files.map(async ([path, file]) => {
      const content = await readFile(file);
      return pack === START_PACK && isPng(path) && !AT_ONCE.test(path) ? content.subarray(0, PNG_HEAD_BYTES) : content;
    }),
  );
  const table = Buffer.from(JSON.stringify(files.map(([path], i) => [path, contents[i]!.length])));
  const length = Buffer.alloc(4);
  length.writeUInt32LE(table.length);
  return deflateRawSync(Buffer.concat([length, table, ...contents]));
}
