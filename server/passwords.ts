import { randomBytes, scrypt, timingSafeEqual } from "node:crypto";
import { Refusal } from "./refusal.ts";

/** A password's salted hash, with what it takes to make it again. */
export interface PasswordHash {
  salt: string;
  hash: string;
  cost: number;
}

/** What a new password's hash costs, and every guess at it. */
export const PASSWORD_COST = 2 ** 15;

/** Each hash takes 32 MB, and one of the four threads on which Node also reads and writes files. */
const MOST_AT_ONCE = 3;
/** In each line. */
const MOST_WAITING = 20;

let atWork = 0;
/** Who waits, by the password that is guessed at. The lines take turns: a flood of guesses at one holds up no other. */
const lines = new Map<string, (() => void)[]>();

/** Guesses that are being checked. Whoever makes the same one meanwhile hears the same answer. */
const checks = new Map<string, Promise<boolean>>();

export async function hashPassword(password: string, cost: number): Promise<PasswordHash> {
  const salt = randomBytes(16);
  const hash = await inLine("new passwords", () => derive(password, salt, cost));
  return { salt: salt.toString("hex"), hash: hash.toString("hex"), cost };
}

export function matches(password: string, wanted: PasswordHash): Promise<boolean> {
  const guess = `${wanted.salt} ${password}`;
  const check =
    checks.get(guess) ?? inLine(wanted.salt, () => compare(password, wanted)).finally(() => checks.delete(guess));
  checks.set(guess, check);
  return check;
}

async function compare(password: string, { salt, hash, cost }: PasswordHash): Promise<boolean> {
  return timingSafeEqual(await derive(password, Buffer.from(salt, "hex"), cost), Buffer.from(hash, "hex"));
}

async function inLine<T>(name: string, work: () => Promise<T>): Promise<T> {
  if (atWork < MOST_AT_ONCE) {
    atWork++;
  } else {
    const line = lines.get(name) ?? [];
    if (line.length === MOST_WAITING) {
      throw new Refusal("too many guesses at once", 503);
    }
    await new Promise<void>((begin) => lines.set(name, [...line, begin]));
  }
  try {
    return await work();
  } finally {
    letNextIn();
  }
}

function letNextIn(): void {
  const [first] = lines;
  if (!first) {
    atWork--;
    return;
  }
  const [name, [begin, ...others]] = first;
  lines.delete(name);
  if (others.length) {
    lines.set(name, others);
  }
  begin!();
}

function derive(password: string, salt: Buffer, cost: number): Promise<Buffer> {
  return new Promise((resolve, reject) =>
    scrypt(password.normalize("NFC"), salt, 32, { cost, maxmem: 256 * cost * 8 }, (error, key) =>
      error ? reject(error) : resolve(key),
    ),
  );
}
