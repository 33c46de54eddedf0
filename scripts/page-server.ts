import { spawn } from "node:child_process";
import { once } from "node:events";
import { mkdtemp, rm } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";

export interface PageServer {
  address: string;
  /** Holds the accounts and saves, which end with the server. */
  data: string;
  stop(): Promise<void>;
}

/** Runs what `npm start` runs, or serves a built page; on a free port and with accounts of its own. */
export async function startPageServer(builtPage?: string): Promise<PageServer> {
  const data = await mkdtemp(join(tmpdir(), "vantrel-data-"));
  const command = builtPage
    ? ["node_modules/vite/bin/vite.js", "preview", "--port", "0", "--outDir", builtPage]
    : ["scripts/start.mjs"];
  const server = spawn(process.execPath, command, {
    env: { ...process.env, NODE_ENV: undefined, VITEST: undefined, NO_COLOR: "1", PORT: "0", DATA: data },
    stdio: ["ignore", "pipe", "inherit"],
  });
  const address = await new Promise<string>((resolve, reject) => {
    let output = "";
    server.stdout.on("data", (part) => {
      output += part;
      const found = /http:\/\/\S+/.exec(output);
      if (found) {
        resolve(found[0]);
      }
    });
    server.once("exit", (code) => reject(new Error(`The game's server ended with ${code}\n${output}`)));
  });
  return {
    address,
    data,
    async stop() {
      server.kill("SIGINT");
      await once(server, "exit");
      await rm(data, { recursive: true, force: true });
    },
  };
}
