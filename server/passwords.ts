import { randomBytes, scrypt, timingSafeEqual } from "node:crypto";

/** A password's salted hash, with what it takes to make it again. */
export interface PasswordHash {
  salt: string;
  hash: string;
  cost: number;
}

/** What a new password's hash costs, and every guess at it. */
export const PASSWORD_COST = 2 ** 15;

export async function hashPassword(password: string, cost: number): Promise<PasswordHash> {
  const salt = randomBytes(16);
  return { salt: salt.toString("hex"), hash: (await derive(password, salt, cost)).toString("hex"), cost };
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
