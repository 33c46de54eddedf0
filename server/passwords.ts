import { randomBytes, scrypt, timingSafeEqual } from "node:crypto";

/** A password's salted hash, with what it takes to make it again. */
export interface PasswordHash {
  salt: string;
  hash: string;
  cost: number;
}

const COST = 2 ** 15;

export async function hashPassword(password: string): Promise<PasswordHash> {
  const salt = randomBytes(16);
  return { salt: salt.toString("hex"), hash: (await derive(password, salt, COST)).toString("hex"), cost: COST };
}

export async function matches(password: string, { salt, hash, cost }: PasswordHash): Promise<boolean> {
  return timingSafeEqual(await derive(password, Buffer.from(salt, "hex"), cost), Buffer.from(hash, "hex"));
}

function derive(password: string, salt: Buffer, cost: number): Promise<Buffer> {
  return new Promise((resolve, reject) =>
    scrypt(password.normalize("NFC"), salt, 32, { cost, maxmem: 256 * cost * 8 }, (error, key) =>
      error ? reject(error) : resolve(key),
    ),
  );
}
