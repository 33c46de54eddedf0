import type { Made, Route } from "../../art/assets";
import { toFrameList } from "../../src/loading/reels";

const folders = Object.values(
  import.meta.glob<{ routes: readonly Route[]; paths(): string[] }>("../../art/*/routes.ts", { eager: true }),
);

/** Every file that a build writes. */
export const FILES: ReadonlySet<string> = new Set(folders.flatMap((folder) => folder.paths()));

export async function make(path: string): Promise<Made> {
  for (const [pattern, route] of FILES.has(path) ? folders.flatMap(({ routes }) => routes) : []) {
    const found = pattern.exec(path);
    const made = found && (await route(...found.slice(1)));
    if (made) {
      return made;
    }
  }
  return undefined;
}

const frameNames = new Map<string, string[]>();

export async function getFrameNames(list: string): Promise<string[]> {
  if (!frameNames.has(list)) {
    frameNames.set(list, Object.keys(toFrameList(JSON.parse((await make(list)) as string)).frames));
  }
  return frameNames.get(list)!;
}
