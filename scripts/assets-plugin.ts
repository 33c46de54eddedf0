import { createHash } from "node:crypto";
import { constants, existsSync } from "node:fs";
import { copyFile, mkdir, readdir, readFile, writeFile } from "node:fs/promises";
import type { ServerResponse } from "node:http";
import { availableParallelism } from "node:os";
import { dirname, extname, join, relative, resolve, sep } from "node:path";
import type { Connect, Logger, Plugin } from "vite";
import { AssetMaker } from "../art/build.ts";
import { languageCodes } from "../src/core/text/languages.ts";
import { type LateFolder, lateFolderOf, lateFolders, packOf } from "../src/core/text/namespaces.ts";
import { START_PACK } from "../src/core/startup/pack-format.ts";
import { hashPack, isPack, listPacks, makePack } from "./packs.ts";

/** Folders whose files come from generators and nowhere else. */
const GENERATED = /^(images|audio|fonts|battle-anims)\//;

/** What the development server asks of itself, many hundred times. */
const PROGRAM = /^($|@|src\/|node_modules\/)/;

const TYPES: Record<string, string> = {
  ".json": "application/json",
  ".m4a": "audio/mp4",
  ".mp3": "audio/mpeg",
  ".mp4": "video/mp4",
  ".ogg": "audio/ogg",
  ".png": "image/png",
  ".ttf": "font/ttf",
  ".txt": "text/plain; charset=utf-8",
  ".wav": "audio/wav",
  ".webm": "video/webm",
  ".woff2": "font/woff2",
};

/**
 * The files that the game loads by name: a pack of texts for each language, and all that the routes under art/ make. The
 * build writes them out, or leaves them to the server when ASSETS is "on-demand"; a server makes each when it is asked
 * for. Both offer /manifest.json, a hash for every path, with which a browser keeps a file until it changes.
 */
export function assets(): Plugin {
  let root: string;
  let outDir: string;
  let logger: Logger;
  let maker: AssetMaker;

  const serve: Connect.NextHandleFunction = (request, response, next) => {
    const [path, query] = decodeURI(request.url ?? "/")
      .slice(1)
      .split("?") as [string, string?];
    if (PROGRAM.test(path)) {
      next();
      return;
    }
    answer(path, query, request, response, next).catch((error: unknown) => {
      logger.error(`${path} could not be made: ${error instanceof Error ? error.message : error}`);
      response.writeHead(500).end();
    });
  };

  async function answer(
    path: string,
    query: string | undefined,
    request: Connect.IncomingMessage,
    response: ServerResponse,
    next: Connect.NextFunction,
  ): Promise<void> {
    const send = (content: string | Buffer): void => {
      response.setHeader("Content-Type", TYPES[extname(path)] ?? "application/octet-stream").end(content);
    };
    response.setHeader("Cache-Control", "no-cache");
    const [, language, late] = /^locales\/([\w-]+)(?:\.([\w-]+))?\.json$/.exec(path) ?? [];
    if (language) {
      return send(await packTexts(root, language, late as LateFolder | undefined));
    }
    if (path === "manifest.json") {
      const hashes = await maker.list();
      const packs = [...listPacks(hashes.keys())].map(([pack, members]) => [pack, hashPack(members, hashes)] as const);
      const manifest = [...hashes, ...packs].map(([name, hash]) => [`/${name}`, hash]);
      return send(JSON.stringify({ manifest: Object.fromEntries(manifest) }));
    }
    if (isPack(path)) {
      const members = listPacks((await maker.list()).keys()).get(path)!;
      const files = members.map(async (member) => [member, (await maker.find(member))!.file] as [string, string]);
      if (query) {
        response.setHeader("Cache-Control", "max-age=31536000, immutable");
      }
      return send(await makePack(path, await Promise.all(files)));
    }
    const found = path.split("/").includes("..") ? undefined : await maker.find(path);
    if (found) {
      if (query === `t=${found.hash}`) {
        response.setHeader("Cache-Control", "max-age=31536000, immutable");
      }
      response.setHeader("ETag", `"${found.hash}"`);
      if (request.headers["if-none-match"] === `"${found.hash}"`) {
        response.writeHead(304).end();
      } else {
        send(await readFile(found.file));
      }
    } else if (GENERATED.test(path)) {
      logger.warn(`Nothing makes ${path}: no route under art/ knows it`);
      response.writeHead(404).end();
    } else {
      next();
    }
  }

  return {
    name: "vantrel:assets",

    configResolved(config) {
      ({ root, logger } = config);
      outDir = resolve(root, config.build.outDir);
    },

    configureServer(server) {
      maker = new AssetMaker(root, Math.ceil(availableParallelism() / 2));
      server.httpServer?.once("listening", () => void maker.warmUp());
      server.httpServer?.once("close", () => void maker.close());
      server.middlewares.use(serve);
    },

    configurePreviewServer(server) {
      if (process.env.ASSETS !== "on-demand") {
        return undefined;
      }
      maker = new AssetMaker(root, Math.ceil(availableParallelism() / 2));
      server.httpServer.once("close", () => void maker.close());
      // After the built files: only what the build has left out is made here.
      return () => void server.middlewares.use(serve);
    },

    async closeBundle(error) {
      if (error || this.environment.mode !== "build" || process.env.ASSETS === "on-demand") {
        return;
      }
      // The bundler has just said that all is built.
      logger.info("Making every picture and sound, which takes minutes the first time.");
      maker = new AssetMaker(root);
      try {
        const files = [...(await maker.makeAll())];
        for (const folder of new Set(files.map(([path]) => dirname(path)))) {
          await mkdir(join(outDir, folder), { recursive: true });
        }
        await Promise.all(files.map(([path, file]) => copyFile(file, join(outDir, path), constants.COPYFILE_FICLONE)));
        const fileOf = new Map(files);
        await mkdir(join(outDir, "packs"));
        for (const [pack, members] of listPacks(fileOf.keys())) {
          await writeFile(
            join(outDir, pack),
            await makePack(
              pack,
              members.map((path) => [path, fileOf.get(path)!]),
            ),
          );
        }
      } finally {
        await maker.close();
      }
      await mkdir(join(outDir, "locales"));
      for (const language of languageCodes) {
        for (const late of [undefined, ...lateFolders]) {
          const texts = await packTexts(root, language, late);
          await writeFile(join(outDir, `locales/${packOf(language, late)}.json`), texts);
        }
      }
      await addHashesToPage(outDir);
      await writeFile(join(outDir, "manifest.json"), JSON.stringify({ manifest: await hashes(outDir) }));
    },
  };
}

/** A language's texts by file, as one JSON object: those of a late folder, or all that the start needs. */
async function packTexts(root: string, language: string, late: LateFolder | undefined): Promise<string> {
  const folder = join(root, "locales", language);
  const files = existsSync(folder) ? await filesBelow(folder) : [];
  const texts = files
    .map((file) => file.split(sep).join("/"))
    .filter((file) => file.endsWith(".json") && lateFolderOf(file) === late)
    .map(async (file) => [
      file.replace(/\.json$/, ""),
      JSON.parse(await readFile(join(folder, file), "utf8")) as unknown,
    ]);
  return JSON.stringify(Object.fromEntries(await Promise.all(texts)));
}

async function filesBelow(folder: string): Promise<string[]> {
  const entries = await readdir(folder, { recursive: true, withFileTypes: true });
  return entries.filter((entry) => entry.isFile()).map((entry) => relative(folder, join(entry.parentPath, entry.name)));
}

/** The page asks for texts, letters and the first pack before it has the manifest, and so knows their hashes itself. */
async function addHashesToPage(folder: string): Promise<void> {
  const page = join(folder, "index.html");
  const html = await readFile(page, "utf8");
  const known = ["locales", "fonts"].map(async (name) =>
    Object.entries(await hashes(join(folder, name))).map(([path, hash]) => [`${name}${path}`, hash] as const),
  );
  const fileHashes = Object.fromEntries((await Promise.all(known)).flat());
  fileHashes[START_PACK] = await hashOf(join(folder, START_PACK));
  const preloads = html.replace(/"\.\/((?:locales|fonts|packs)\/[^"?]+)(\?[^"]*)?"/g, (_, path: string, query = "") => {
    return `"./${path}${query}${query ? "&" : "?"}t=${fileHashes[path]}"`;
  });
  const script = `<script>globalThis.fileHashes = ${JSON.stringify(fileHashes)}</script>`;
  await writeFile(page, preloads.replace("<head>", `<head>${script}`));
}

/** A short hash of every file's content, by its path from the page's address. */
async function hashes(folder: string): Promise<Record<string, string>> {
  const manifest: Record<string, string> = {};
  for (const file of (await filesBelow(folder)).toSorted()) {
    manifest[`/${file.split(sep).join("/")}`] = await hashOf(join(folder, file));
  }
  return manifest;
}

const hashOf = async (file: string): Promise<string> =>
  createHash("sha256")
    .update(await readFile(file))
    .digest("base64url")
    .slice(0, 6);
