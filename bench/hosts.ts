import { cp, readFile, rename, rm } from "node:fs/promises";
import { extname, join, resolve } from "node:path";
import { brotliCompressSync, constants } from "node:zlib";
import { build, type InlineConfig, type Plugin, preview } from "vite";

export interface Host {
  address: string;
  stop(): Promise<void>;
}

export interface GameHost extends Host {
  /** The next visitor gets an account of his own. */
  forgetVisitor(): Promise<void>;
}

/** The game with bench/probe.ts inside. */
export const PROBE_PAGE = "probe.html";

const COMPRESSED: Record<string, string> = {
  ".css": "text/css",
  ".js": "text/javascript",
  ".json": "application/json",
  ".ttf": "font/ttf",
};

/** What `npm run build` writes, with an account server beside it. */
export async function hostGame(pictures?: string): Promise<GameHost> {
  const folder = resolve(`.cache/bench-${process.pid}`);
  const outDir = join(folder, "page");
  const config = { logLevel: "warn", build: { outDir, emptyOutDir: false, reportCompressedSize: false } } as const;
  if (pictures) {
    await cp(pictures, outDir, { recursive: true });
  }
  Object.assign(process.env, { DATA: join(folder, "accounts"), ASSETS: "on-demand" });
  await build({ ...config, plugins: [withProbe] });
  await rename(join(outDir, "index.html"), join(outDir, PROBE_PAGE));
  if (!pictures) {
    delete process.env.ASSETS;
  }
  await build(config);
  const forgetVisitor = (): Promise<void> => rm(join(folder, "accounts/visitor.json"), { force: true });
  return { ...(await host(config, outDir, folder)), forgetVisitor };
}

export async function hostBarePage(): Promise<Host> {
  const outDir = resolve(`.cache/bare-${process.pid}`);
  const config = {
    root: "bench/bare",
    configFile: false,
    logLevel: "warn",
    build: { outDir, emptyOutDir: true, chunkSizeWarningLimit: 4000 },
  } as const;
  await build(config);
  return host(config, outDir, outDir);
}

const withProbe: Plugin = {
  name: "vantrel:probe",
  transform: (code, id) => (id.endsWith("/src/config.ts") ? `${code}\nimport "../bench/probe";` : undefined),
};

async function host(config: InlineConfig, outDir: string, leftover: string): Promise<Host> {
  const server = await preview({ ...config, plugins: [compressedOnce(outDir)], preview: { port: 0 } });
  return {
    address: server.resolvedUrls!.local[0]!,
    async stop() {
      await server.close();
      await rm(leftover, { recursive: true });
    },
  };
}

/** As a real host does it: texts are compressed once and kept, and other files go out as they are. */
function compressedOnce(outDir: string): Plugin {
  const kept = new Map<string, Promise<Buffer>>();
  const compress = async (path: string): Promise<Buffer> =>
    brotliCompressSync(await readFile(join(outDir, path)), { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } });
  return {
    name: "vantrel:host",
    configurePreviewServer({ middlewares }) {
      middlewares.use((request, response, next) => {
        const path = decodeURI(new URL(request.url!, "http://host").pathname);
        const type = COMPRESSED[extname(path)];
        if (!type) {
          next();
          return;
        }
        const body = kept.get(path) ?? compress(path);
        kept.set(path, body);
        body.then(
          (content) => response.writeHead(200, { "Content-Type": type, "Content-Encoding": "br" }).end(content),
          () => next(),
        );
      });
    },
  };
}
