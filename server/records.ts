import { randomUUID } from "node:crypto";
import { copyFile, mkdir, open, readFile, rename, rm } from "node:fs/promises";
import { dirname } from "node:path";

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
  await copyFile(file, kept);
  await writeText(file, earlierText!);
  console.warn(`[server] ${file} was damaged. Its earlier copy is used; the damaged file is kept as ${kept}`);
  return earlier;
}

/** Writes a record whole or not at all. The one before it is kept beside it. */
export async function writeRecord(file: string, record: object): Promise<void> {
  await mkdir(dirname(file), { recursive: true });
  try {
    await copyFile(file, `${file}.before`);
  } catch (error) {
    ignoreMissing(error);
  }
  await writeText(file, JSON.stringify(record));
}

async function writeText(file: string, text: string): Promise<void> {
  const part = `${file}.${randomUUID()}`;
  try {
    const handle = await open(part, "wx", 0o600);
    try {
      await handle.writeFile(text);
      await handle.sync();
    } finally {
      await handle.close();
    }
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
