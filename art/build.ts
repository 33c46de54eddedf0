import { createHash } from "node:crypto";
import { existsSync, statSync } from "node:fs";
import { mkdir, readdir, readFile, rename, rm, stat, utimes, writeFile } from "node:fs/promises";
import { availableParallelism } from "node:os";
import { basename, dirname, isAbsolute, join } from "node:path";
import { crc32 } from "node:zlib";
import { build } from "rolldown";
import { importGlobPlugin } from "rolldown/experimental";
import { type Generator, MakerThread } from "./thread.ts";

const DAY = 24 * 60 * 60 * 1000;

/**
 * Makes the game's pictures, sounds, letters and data files from the routes under art/, in worker threads: one when it
 * is asked for, or all that are missing. What is made stays on disk, apart for each state of the source.
 */
export class AssetMaker {
  readonly #root: string;
  readonly #threads: MakerThread[];
  readonly #generators = new Map<string, Promise<Generator>>();
  readonly #making = new Map<string, Promise<boolean>>();
  #checked = 0;

  constructor(root: string, threads = availableParallelism()) {
    this.#root = root;
    this.#threads = Array.from({ length: threads }, () => new MakerThread(join(root, "art/worker.mjs")));
  }

  /** Where the asset lies on disk, or nothing when no route makes it. Paths have no leading slash. */
  async find(path: string): Promise<{ file: string; hash: string } | undefined> {
    const { working, failure } = await this.#load();
    for (const generator of working) {
      if (generator.patterns.some((pattern) => pattern.test(path)) && (await this.#make(generator, path))) {
        return { file: join(generator.files, path), hash: generator.hash };
      }
    }
    if (failure) {
      throw failure;
    }
    return undefined;
  }

  /** Every path there is, each with the hash of the source that makes it. Leaves out routes that do not load. */
  async list(): Promise<Map<string, string>> {
    const { working } = await this.#load();
    return new Map(working.flatMap(({ paths, hash }) => paths.map((path) => [path, hash])));
  }

  /** Makes all that is missing, on all threads. Gives the file on disk for every path. */
  async makeAll(): Promise<Map<string, string>> {
    const { working, failure } = await this.#load();
    if (failure) {
      throw failure;
    }
    const files = new Map<string, string>();
    const groups = new Map<string, [Generator, string][]>();
    for (const generator of working) {
      for (const path of generator.paths) {
        files.set(path, join(generator.files, path));
        if (!existsSync(join(generator.files, path))) {
          const group = groups.get(subject(path)) ?? [];
          groups.set(subject(path), group);
          group.push([generator, path]);
        }
      }
    }
    const waiting = groups.values();
    const failures: string[] = [];
    await Promise.all(
      this.#threads.map(async (thread) => {
        for (const group of waiting) {
          for (const [generator, path] of group) {
            try {
              if (!(await thread.make(generator, path))) {
                failures.push(`${path}: listed, but made by no route`);
              }
            } catch (error) {
              failures.push((error as Error).message);
            }
          }
        }
      }),
    );
    if (failures.length > 0) {
      throw new Error(`${failures.length} files could not be made:\n${failures.slice(0, 10).join("\n")}`);
    }
    return files;
  }

  /** Loads the routes in every thread, so that the first files come as fast as the later ones. */
  async warmUp(): Promise<void> {
    const { working } = await this.#load();
    await Promise.all(this.#threads.flatMap((thread) => working.map(({ bundle }) => thread.describe(bundle))));
  }

  async close(): Promise<void> {
    await Promise.all(this.#threads.map((thread) => thread.close()));
  }

  async #load(): Promise<{ working: Generator[]; failure?: Error }> {
    await this.#forgetChanged();
    const art = join(this.#root, "art");
    const folders = (await readdir(art)).filter((folder) => existsSync(join(art, folder, "routes.ts")));
    const loads = await Promise.allSettled(
      folders.map((folder) => {
        const loading = this.#generators.get(folder) ?? this.#bundle(folder);
        this.#generators.set(folder, loading);
        return loading;
      }),
    );
    const working: Generator[] = [];
    let failure: Error | undefined;
    for (const [i, load] of loads.entries()) {
      if (load.status === "fulfilled") {
        working.push(load.value);
      } else {
        failure ??= new Error(`art/${folders[i]}/routes.ts does not load: ${load.reason}`);
      }
    }
    return { working, failure };
  }

  /** Looks, at most once a second, which routes have to be bundled anew. */
  async #forgetChanged(): Promise<void> {
    const now = Date.now();
    if (now - this.#checked < 1000) {
      return;
    }
    // Files carry the time of the system's last tick.
    const since = this.#checked - 20;
    this.#checked = now;
    for (const [folder, loading] of this.#generators) {
      const generator = await loading.catch(() => undefined);
      const changes = generator?.sources.map((file) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? Infinity);
      if (!changes || Math.max(...changes) > since) {
        this.#generators.delete(folder);
      }
    }
  }

  async #bundle(name: string): Promise<Generator> {
    const folder = join(this.#root, "art", name);
    const { output } = await build({
      cwd: this.#root,
      input: join(folder, "routes.ts"),
      platform: "node",
      external: (id) => /^[@\w]/.test(id) && !isAbsolute(id),
      plugins: [importGlobPlugin({ root: this.#root })],
      output: { format: "esm", codeSplitting: false },
      write: false,
      logLevel: "silent",
    });
    const sources = output[0].moduleIds.filter((id) => existsSync(id));
    const digest = createHash("sha256").update(output[0].code);
    // Beside the code itself: the versions of packages, and tables that routes read from their own folder.
    const tables = (await readdir(folder)).filter((file) => !file.endsWith(".ts"));
    for (const table of [join(this.#root, "package-lock.json"), ...tables.map((table) => join(folder, table))]) {
      if ((await stat(table)).isFile()) {
        digest.update(await readFile(table));
        sources.push(table);
      }
    }
    const hash = digest.digest("hex").slice(0, 12);
    const home = join(this.#root, ".cache/art", name, hash);
    const files = join(home, "files");
    const bundle = join(home, "routes.mjs");
    await mkdir(files, { recursive: true });
    // Other programs may be reading it.
    await writeFile(`${bundle}.${process.pid}`, output[0].code);
    await rename(`${bundle}.${process.pid}`, bundle);
    await forgetOld(home);
    return { hash, files, bundle, sources, ...(await this.#threadFor(name).describe(bundle)) };
  }

  #make(generator: Generator, path: string): Promise<boolean> {
    const file = join(generator.files, path);
    if (existsSync(file)) {
      return Promise.resolve(true);
    }
    let making = this.#making.get(file);
    if (!making) {
      making = this.#threadFor(subject(path))
        .make(generator, path)
        .finally(() => this.#making.delete(file));
      this.#making.set(file, making);
    }
    return making;
  }

  /** Always the same thread for one subject, as routes may keep what they drew last. */
  #threadFor(name: string): MakerThread {
    return this.#threads[crc32(name) % this.#threads.length]!;
  }
}

/** What a file shows: a picture and its frame list, or a creature's front, back and cry, have the same name. */
function subject(path: string): string {
  return basename(path).replace(/\..*/, "");
}

/** Removes what was made from source that nobody has used for a day. */
async function forgetOld(home: string): Promise<void> {
  await utimes(home, new Date(), new Date());
  for (const name of await readdir(dirname(home))) {
    const other = join(dirname(home), name);
    if (Date.now() - (statSync(other, { throwIfNoEntry: false })?.mtimeMs ?? Infinity) > DAY) {
      await rm(other, { recursive: true, force: true });
    }
  }
}
