import { randomUUID } from "node:crypto";
import { copyFile, mkdir, open, readdir, readFile, rename, rm } from "node:fs/promises";
import { dirname, join } from "node:path";

/**
 * Reads a record. A damaged file is kept under another name, and the record before it counts again. Without an earlier
 * one this fails, and leaves the file as it is, until somebody has looked after it.
 */
export async function readRecord<T>(file: string): Promise<T | undefined> {
  const text = await readText(file);
  const record = text === undefined ? undefined : parse<T>(text);
  if (text === undefined || record !== undefined) {
    return record;
  }
  const earlierText = await readText(`${file}.before`);
  const earlier = earlierText === undefined ? undefined : parse<T>(earlierText);
  if (earlier === undefined) {
    throw new Error(`${file} is damaged, and there is no earlier copy`);
  }
  const kept = `${file}.damaged-${randomUUID().slice(0, 8)}`;
  try {
    await copyFile(file, kept);
    await writeText(file, earlierText!);
    console.warn(`[server] ${file} was damaged. Its earlier copy is used; the damaged file is kept as ${kept}`);
  } catch (error) {
    // The disk may be full. The next one to read tries again.
    await rm(kept, { force: true }).catch(() => {});
    console.warn(`[server] ${file} is damaged. Its earlier copy is used, but can't take its place yet:`, error);
  }
  return earlier;
}

/** Writes a record whole or not at all. The one before it is kept beside it. */
export async function writeRecord(file: string, record: object): Promise<void> {
  await mkdir(dirname(file), { recursive: true });
  await writeText(file, JSON.stringify(record), async () => {
    try {
      await copyFile(file, `${file}.before`);
    } catch (error) {
      ignoreMissing(error);
    }
  });
}

const PART = /\.json\.[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/;

/** What a server that was killed has written halfway. */
export async function removeParts(folder: string): Promise<void> {
  const names = await readdir(folder, { recursive: true }).catch(() => []);
  await Promise.all(names.filter((name) => PART.test(name)).map((name) => rm(join(folder, name), { force: true })));
}

/** `beforehand` runs when the text is safely on the disk, and has not taken the file's place. */
async function writeText(file: string, text: string, beforehand?: () => Promise<void>): Promise<void> {
  const part = `${file}.${randomUUID()}`;
  try {
    const handle = await open(part, "wx", 0o600);
    try {
      await handle.writeFile(text);
      await handle.sync();
    } finally {
      await handle.close();
    }
    await beforehand?.();
    await rename(part, file);
  } catch (error) {
    await rm(part, { force: true });
    throw error;
  }
}

async function readText(file: string): Promise<string | undefined> {
  try {
    return await readFile(file, "utf8");
  } catch (error) {
    return ignoreMissing(error);
  }
}

function ignoreMissing(error: unknown): undefined {
  if ((error as NodeJS.ErrnoException).code !== "ENOENT") {
    throw error;
  }
}

function parse<T>(text: string): T | undefined {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === "object" && value !== null ? (value as T) : undefined;
  } catch {
    return undefined;
  }
}
