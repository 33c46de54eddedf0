import { cp, mkdir, mkdtemp, readFile, rm, writeFile } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, beforeEach, expect, test } from "vitest";
import { AssetMaker } from "../../art/build";

let root: string;
let makers: AssetMaker[];

beforeEach(async () => {
  root = await mkdtemp(join(tmpdir(), "vantrel-"));
  makers = [];
  await mkdir(join(root, "art/ui"), { recursive: true });
  await mkdir(join(root, "art/sound"));
  await cp("art/worker.mjs", join(root, "art/worker.mjs"));
  await writeFile(join(root, "package-lock.json"), "{}");
  await routes("ui", `[[/^ui\\/(\\w+)\\.txt$/, (name) => (name === "none" ? undefined : "first " + name)]]`, [
    "ui/a.txt",
  ]);
  await routes("sound", `[[/^sound\\.txt$/, async () => "la"]]`, ["sound.txt"]);
});

afterEach(async () => {
  await Promise.all(makers.map((maker) => maker.close()));
  await rm(root, { recursive: true });
});

function routes(folder: string, list: string, paths: string[]): Promise<void> {
  const text = `export const routes = ${list};\nexport const paths = () => ${JSON.stringify(paths)};\n`;
  return writeFile(join(root, "art", folder, "routes.ts"), text);
}

/** A new one each time: a maker looks for changes only once a second. */
function maker(): AssetMaker {
  makers.push(new AssetMaker(root, 2));
  return makers.at(-1)!;
}

async function read(path: string): Promise<string | undefined> {
  const found = await maker().find(path);
  return found && readFile(found.file, "utf8");
}

test("a file is made by the route that knows it, and anew when its source changes", async () => {
  expect(await read("ui/b.txt")).toBe("first b");
  expect(await read("ui/none.txt")).toBeUndefined();
  expect(await read("ui/b.png")).toBeUndefined();
  const before = await maker().list();

  await routes("ui", `[[/^ui\\/(\\w+)\\.txt$/, (name) => "second " + name]]`, ["ui/a.txt"]);
  expect(await read("ui/b.txt")).toBe("second b");
  const after = await maker().list();
  expect(after.get("ui/a.txt")).not.toBe(before.get("ui/a.txt"));
  expect(after.get("sound.txt")).toBe(before.get("sound.txt"));
});

test("routes that don't load, or fail, take no others with them", async () => {
  await routes("ui", `[[/^ui/, () => { throw new Error("no ink"); }]]`, ["ui/a.txt"]);
  expect(await read("sound.txt")).toBe("la");
  await expect(read("ui/a.txt")).rejects.toThrow("no ink");

  await writeFile(join(root, "art/ui/routes.ts"), `import { lost } from "./lost";\nexport const routes = [lost];`);
  expect(await read("sound.txt")).toBe("la");
  await expect(read("ui/a.txt")).rejects.toThrow("art/ui/routes.ts does not load");
  await expect(maker().makeAll()).rejects.toThrow("art/ui/routes.ts does not load");
});

test("all files are made, and one that is listed without a route is named", async () => {
  const files = await maker().makeAll();
  expect([...files.keys()].toSorted()).toEqual(["sound.txt", "ui/a.txt"]);
  expect(await readFile(files.get("ui/a.txt")!, "utf8")).toBe("first a");

  await routes("sound", `[[/^sound\\.txt$/, () => "la"]]`, ["sound.txt", "silence.txt"]);
  await expect(maker().makeAll()).rejects.toThrow("silence.txt");
});
