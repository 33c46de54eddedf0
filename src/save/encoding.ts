import { decryptText, encryptText } from "./cipher";
import { SAVE_CIPHER_PASSPHRASE } from "../core/build-options";
import { BIGINT_NUMBER_LIMIT } from "../core/numbers";

/** Saves on the device alone are only written in plain letters; all others are encrypted, and exported files always. */
export function encrypt(text: string, bypassLogin: boolean): string {
  return bypassLogin ? btoa(encodeURIComponent(text)) : encryptText(text, SAVE_CIPHER_PASSPHRASE);
}

/** Throws when the text is not in that form. */
export function decrypt(text: string, bypassLogin: boolean): string {
  return bypassLogin ? decodeURIComponent(atob(text)) : decryptText(text, SAVE_CIPHER_PASSPHRASE);
}

/** JSON in which sets of unbounded size stand as numbers while other readers can hold them, else as decimal texts. */
export function toSaveJson(record: object): string {
  // For this call only. A replacer would be asked about every number of the bestiary, and double the time.
  const bigints = BigInt.prototype as { toJSON?: (this: bigint) => number | string };
  bigints.toJSON = bigintToJson;
  try {
    return JSON.stringify(record);
  } finally {
    delete bigints.toJSON;
  }
}

function bigintToJson(this: bigint): number | string {
  return this <= BIGINT_NUMBER_LIMIT ? Number(this) : this.toString();
}

const PLAIN_ATTRS = new Set(["natureAttr", "abilityAttr", "passiveAttr"]);

/** Turns the sets of a parsed save back into unbounded integers. A reviver would take several times as long. */
export function reviveAttrs(parsed: object): void {
  const record = parsed as Record<string, unknown>;
  for (const key in record) {
    const value = record[key];
    if (key.endsWith("Attr") && !PLAIN_ATTRS.has(key)) {
      record[key] = BigInt((value as string | number | null) ?? 0);
    } else if (typeof value === "object" && value !== null) {
      reviveAttrs(value);
    }
  }
}
