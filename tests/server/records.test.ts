import { spawnSync } from "node:child_process";
import { mkdtemp, readdir, rm, writeFile } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { expect, test } from "vitest";
import { readRecord, writeRecord } from "../../server/records";

test("a write that is cut short leaves the record as it was", async () => {
  const folder = await mkdtemp(join(tmpdir(), "vantrel-"));
  const file = join(folder, "record.json");
  await writeRecord(file, { wave: 1 });
  // The shell's limit on file sizes stands for a full disk: the text goes in but for its end.
  const command = `ulimit -f 1024 && exec "$0" scripts/run.mjs tests/server/write-record.ts "$1"`;
  const { status, stderr } = spawnSync("bash", ["-c", command, process.execPath, file], { encoding: "utf8" });
  expect(stderr).toContain("EFBIG");
  expect(status).not.toBe(0);
  expect(await readRecord(file)).toEqual({ wave: 1 });
  expect((await readdir(folder)).toSorted()).toEqual(["record.json"]);
  await rm(folder, { recursive: true });
});

test("a damaged record is read from its earlier copy when the disk has no room to mend it", async () => {
  const folder = await mkdtemp(join(tmpdir(), "vantrel-"));
  const file = join(folder, "record.json");
  await writeRecord(file, { wave: 1 });
  await writeRecord(file, { wave: 2 });
  await writeFile(file, "x".repeat(2 ** 21));
  const command = `ulimit -f 1024 && exec "$0" scripts/run.mjs tests/server/read-record.ts "$1"`;
  const { stdout } = spawnSync("bash", ["-c", command, process.execPath, file], { encoding: "utf8" });
  expect(stdout).toBe('{"wave":1}');
  expect((await readdir(folder)).toSorted()).toEqual(["record.json", "record.json.before"]);
  expect(await readRecord(file)).toEqual({ wave: 1 });
  await rm(folder, { recursive: true });
});
