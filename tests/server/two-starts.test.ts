/*
 * Runs scripts in child Node processes against a fresh temporary folder, handed to them as DATA,
 * and compares one string made of what they printed and how they ended. Each test plays the
 * earlier server by writing running.json, with a process id and perhaps an address, before the
 * child looks.
 */
import { execFile } from "node:child_process";
import { once } from "node:events";
import { mkdtemp, rm, utimes, writeFile } from "node:fs/promises";
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, beforeEach, expect, test } from "vitest";

let folder: string;
beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), "vantrel-"));
});
afterEach(() => rm(folder, { recursive: true }));

const run = (...args: string[]): Promise<string> =>
  new Promise((resolve) => {
    const env = { ...process.env, DATA: folder, NODE_ENV: undefined, VITEST: undefined };
    // A child that fails resolves as well, with its exit code behind the output, so "undefined
    // (0)" means that it printed undefined and ended well.
    execFile(process.execPath, args, { env }, (error, output) => resolve(`${output.trim()} (${error?.code ?? 0})`));
  });

const note = (pid: number, address?: string): Promise<void> =>
  writeFile(join(folder, "running.json"), JSON.stringify({ pid, address }));

test("a second start on the same accounts says where the game runs, and ends", async () => {
  const first = createServer((_, response) => response.end()).listen(0, "127.0.0.1");
  await once(first, "listening");
  const address = `http://127.0.0.1:${(first.address() as AddressInfo).port}/`;
  await note(process.pid, address);
  const answer = await run("scripts/start.mjs");
  first.close();
  expect(answer).toBe(`Vantrel already runs: ${address} (1)`);
});

test("a server that was killed, or whose number another program has got since, keeps nobody out", async () => {
  const look = `import("./scripts/running.mjs").then(({ findOther }) => console.log(findOther(process.env.DATA)?.pid))`;
  await note(process.pid);
  expect(await run("-e", look)).toBe(`${process.pid} (0)`);
  const anHourAgo = Date.now() / 1000 - 3600;
  // The note still names a living process, this one, so only its age can change the answer.
  await utimes(join(folder, "running.json"), anHourAgo, anHourAgo);
  expect(await run("-e", look)).toBe("undefined (0)");
  // Writing again makes the file new, so here only the process id can matter.
  await note(2 ** 30);
  expect(await run("-e", look)).toBe("undefined (0)");
});
