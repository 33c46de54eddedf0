import { type UnzipFileInfo, unzipSync } from "fflate";
import { t } from "../../core/text/i18n";
import { reasonOf } from "./errors";

export const MANIFEST = "manifest.json";
/** ECDSA with SHA-256 over the bytes of the manifest: 64 bytes, r and then s. */
const SIGNATURE = "manifest.sig";

/**
 * Unpacked, in bytes; both far above what the whole game needs. A small forged archive can unpack to more than a phone
 * holds, and one that brings the page down is never deleted: it would do so again at every start.
 */
const LARGEST_MANIFEST = 8 * 2 ** 20;
const LARGEST_CONTENT = 256 * 2 ** 20;

/** So many bytes still fit into one call's arguments. */
const SLICE = 32_768;

/**
 * An update package: a ZIP archive of program files that will run with the player's saves at hand. The signature vouches
 * for the manifest, and the manifest's hashes for the files. Only what is asked for is unpacked.
 */
export class PackageArchive {
  readonly #bytes: Uint8Array;

  constructor(packageText: string) {
    this.#bytes = parsing(() => base64ToBytes(packageText));
  }

  /** The manifest's text. Nothing of it is looked at before it is known to come from the owner of the key. */
  async readManifest(publicKey: string | undefined): Promise<string> {
    const entries = this.#unpack([MANIFEST, SIGNATURE], LARGEST_MANIFEST);
    const manifest = entries.get(MANIFEST);
    if (!manifest) {
      throw new Error(t("shell/packages:noManifest"));
    }
    const signature = entries.get(SIGNATURE);
    if (!publicKey || !signature || !(await isSigned(manifest, signature, publicKey).catch(() => false))) {
      throw new Error(t("shell/packages:badSignature"));
    }
    return new TextDecoder().decode(manifest);
  }

  /** Those of the files that the archive has. */
  async readFiles(paths: string[], hashes: Record<string, string> | undefined): Promise<Map<string, Bytes>> {
    const entries = this.#unpack(paths, LARGEST_CONTENT);
    for (const [path, bytes] of entries) {
      if (path !== MANIFEST && (await sha256(bytes)) !== hashes?.[path]) {
        throw new Error(t("shell/packages:badSignature"));
      }
    }
    return entries;
  }

  /** Of several entries with one name, only the first. */
  #unpack(paths: string[], room: number): Map<string, Bytes> {
    const wanted = new Set(paths);
    const filter = ({ name, size, originalSize }: UnzipFileInfo): boolean => {
      if (!wanted.delete(name)) {
        return false;
      }
      room -= Math.max(size, originalSize);
      if (room < 0) {
        throw new Error(t("shell/packages:tooLarge"));
      }
      return true;
    };
    const entries = parsing(() => unzipSync(this.#bytes, { filter }));
    return new Map(Object.entries(entries as Record<string, Bytes>));
  }
}

type Bytes = Uint8Array<ArrayBuffer>;

function parsing<T>(read: () => T): T {
  try {
    return read();
  } catch (error) {
    throw new Error(t("shell/packages:unreadable", { reason: reasonOf(error) }), { cause: error });
  }
}

async function isSigned(bytes: Bytes, signature: Bytes, publicKey: string): Promise<boolean> {
  const algorithm = { name: "ECDSA", namedCurve: "P-256", hash: "SHA-256" };
  const key = await crypto.subtle.importKey("spki", base64ToBytes(publicKey), algorithm, false, ["verify"]);
  return crypto.subtle.verify(algorithm, key, signature, bytes);
}

async function sha256(bytes: Bytes): Promise<string> {
  const hash = new Uint8Array(await crypto.subtle.digest("SHA-256", bytes));
  return Array.from(hash, (byte) => byte.toString(16).padStart(2, "0")).join("");
}

export function bytesToBase64(bytes: Uint8Array): string {
  let binary = "";
  for (let at = 0; at < bytes.length; at += SLICE) {
    binary += String.fromCharCode(...bytes.subarray(at, at + SLICE));
  }
  return btoa(binary);
}

function base64ToBytes(text: string): Bytes {
  const binary = atob(text);
  const bytes = new Uint8Array(binary.length);
  for (let i = 0; i < binary.length; i++) {
    bytes[i] = binary.charCodeAt(i);
  }
  return bytes;
}
