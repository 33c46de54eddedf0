// Builds the game, serves it together with its account server, and opens it where there is a browser. Whoever loads the
// page again gets what has changed in the source. PORT asks for another port.
import { existsSync, mkdirSync, readdirSync, rmSync } from "node:fs";
import { readdir, stat } from "node:fs/promises";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { build, loadEnv, preview } from "vite";
import { answers, findOther, noteRunning, tellAddress } from "./running.mjs";

const root = fileURLToPath(new URL("../", import.meta.url));
const pages = join(root, ".cache/page");
const outDir = join(pages, String(process.pid));
const data = process.env.DATA ?? join(root, ".data");
/** With another account server, none of ours writes there. */
const keepsAccounts = !loadEnv("production", root).VITE_API_BASE_URL;
const sources = ["src", "public", "index.html", "vite.config.ts", ".env"].map((name) => join(root, name));

// Pictures, sounds and texts are made when the page asks for them.
process.env.ASSETS = "on-demand";

let built = 0;
let building;

async function refresh() {
  const newest = Math.max(...(await Promise.all(sources.map(lastChange))));
  if (newest > built) {
    // Older files stay: a page that was opened before still asks for its own.
    building ??= build({ root, logLevel: "warn", build: { outDir, emptyOutDir: false, reportCompressedSize: false } })
      .then(() => (built = newest))
      .finally(() => (building = undefined));
    await building;
  }
}

async function lastChange(path) {
  const { mtimeMs } = await stat(path);
  const inside = await readdir(path, { recursive: true }).catch(() => []);
  const times = await Promise.all(inside.map(async (name) => (await stat(join(path, name))).mtimeMs));
  return Math.max(mtimeMs, ...times);
}

/** The very first start draws all that the title stands on. Whoever waits for that should know it, and see no still page. */
async function drawTitle() {
  if (existsSync(join(root, ".cache/art"))) {
    return;
  }
  console.log("Drawing the game's pictures, which takes a moment. Later starts are quick.");
  mkdirSync(outDir, { recursive: true });
  const server = await preview({ root, build: { outDir }, preview: { port: 0, open: false } });
  try {
    await (await fetch(new URL("packs/start.bin", server.resolvedUrls.local[0]))).arrayBuffer();
  } finally {
    await server.close();
  }
}

/** Pages of servers that were killed. */
function removeLeftovers() {
  for (const pid of existsSync(pages) ? readdirSync(pages) : []) {
    try {
      process.kill(Number(pid), 0);
    } catch {
      rmSync(join(pages, pid), { recursive: true, force: true });
    }
  }
}

const fresh = {
  name: "vantrel:fresh-page",
  configurePreviewServer({ middlewares }) {
    middlewares.use((request, response, next) => {
      if (/^\/(index\.html)?(\?|$)/.test(request.url)) {
        refresh().then(
          () => next(),
          (error) => response.writeHead(500, { "Content-Type": "text/plain; charset=utf-8" }).end(error.message),
        );
      } else {
        next();
      }
    });
  },
};

async function giveWayToOther() {
  const other = keepsAccounts && findOther(data);
  if (other && (!other.address || (await answers(other.address)))) {
    console.log(other.address ? `Vantrel already runs: ${other.address}` : "Vantrel is being started already.");
    process.exit(1);
  }
}

await giveWayToOther();
if (keepsAccounts) {
  noteRunning(data);
}
removeLeftovers();
await Promise.all([refresh(), drawTitle()]);
// Of two that began at the same moment, the later note counts.
await giveWayToOther();
const server = await preview({
  root,
  plugins: [fresh],
  build: { outDir },
  preview: {
    port: Number(process.env.PORT ?? 5173),
    open: Boolean(
      process.stdout.isTTY && (process.platform !== "linux" || process.env.DISPLAY || process.env.WAYLAND_DISPLAY),
    ),
  },
});
const [address] = server.resolvedUrls.local;
if (keepsAccounts) {
  tellAddress(data, address);
}
console.log(`Vantrel: ${address}`);

process.on("exit", () => rmSync(outDir, { recursive: true, force: true }));
// The server itself ends in good order when it is told to by SIGTERM.
for (const signal of ["SIGINT", "SIGHUP"]) {
  process.once(signal, () => void server.close().finally(() => process.exit()));
}
