import { t } from "../../core/text/i18n";
import { bridge, isNativePlatform } from "../bridge";
import { ignore, reasonOf } from "./errors";
import { bytesToBase64, MANIFEST, PackageArchive } from "./package-archive";
import { isSafePath } from "./paths";

/**
 * Tells of newer program files for an installed app. It takes the place of the build's manifest.json, so a package has to
 * carry that file's own `manifest` too: by those hashes the page asks for its files. Further members are kept as they are.
 */
export interface HotfixManifest {
  /** The one version of the app that they fit. */
  baseVersion: string;
  /** Compared as text. */
  hotfixVersion: string;
  files: string[];
  /** Each file's SHA-256 in small hexadecimal digits, by its path. */
  hashes: Record<string, string>;
}

const DIRECTORY = "hotfix";
const OLDEST_VERSION = "20261015";
const FALLBACK_MS = 2500;

export const isHotfixSupported = isNativePlatform;

/** Takes the archive as Base64. A package that is refused changes nothing; one that fails later leaves none installed. */
export async function applyHotfixPackage(packageText: unknown): Promise<{ hotfixVersion: string; fileCount: number }> {
  if (!isHotfixSupported()) {
    throw new Error(t("shell/packages:unsupported"));
  }
  if (!packageText || typeof packageText !== "string") {
    throw new Error(t("shell/packages:noContent"));
  }
  const { version } = await bridge().app.describe();
  const archive = new PackageArchive(packageText);
  const manifest = JSON.parse(await archive.readManifest(bridge().packageKey)) as HotfixManifest;
  const paths = Array.isArray(manifest.files) ? manifest.files.filter(isSafePath) : [];
  const refusal = findRefusal(manifest, paths, version, await getHotfixStatus());
  if (refusal) {
    throw new Error(refusal);
  }
  const entries = await archive.readFiles(paths, manifest.hashes);

  await removeHotfixDir();
  await orRollBack("shell/packages:filesNotWritten", async () => {
    for (const path of paths.filter((listed) => listed !== MANIFEST)) {
      const bytes = entries.get(path);
      if (!bytes) {
        throw new Error(t("shell/packages:missingFile", { path }));
      }
      await write(path, bytes);
    }
  });
  // Last, wherever the list names it: with it the package counts as installed.
  await orRollBack("shell/packages:manifestNotWritten", () =>
    write(MANIFEST, new TextEncoder().encode(JSON.stringify(manifest))),
  );
  try {
    await bridge().OutlawFilePicker.switchBaseToHotfix();
  } catch (error) {
    console.warn("[热更] 原生不支持切换根目录（旧版 APK），使用普通刷新生效：", error);
  }
  return { hotfixVersion: manifest.hotfixVersion, fileCount: paths.length };
}

function findRefusal(
  { baseVersion, hotfixVersion }: HotfixManifest,
  paths: string[],
  appVersion: string,
  installed: HotfixManifest | null,
): string | undefined {
  if (baseVersion !== appVersion) {
    return t("shell/packages:otherBase", { baseVersion: String(baseVersion), appVersion });
  }
  if (!hotfixVersion || typeof hotfixVersion !== "string") {
    return t("shell/packages:noVersion");
  }
  if (hotfixVersion < OLDEST_VERSION) {
    return t("shell/packages:tooOld", { hotfixVersion });
  }
  if (installed && installed.hotfixVersion > hotfixVersion) {
    return t("shell/packages:newerInstalled", { hotfixVersion, installedVersion: installed.hotfixVersion });
  }
  if (paths.length === 0) {
    return t("shell/packages:empty");
  }
  return paths.includes("index.html") ? undefined : t("shell/packages:noPage");
}

const write = (path: string, bytes: Uint8Array): Promise<void> =>
  bridge().files.writeBytes("data", `${DIRECTORY}/${path}`, bytesToBase64(bytes));

async function orRollBack(failureKey: string, step: () => Promise<void>): Promise<void> {
  try {
    await step();
  } catch (error) {
    await removeHotfixDir();
    scheduleApkBaseFallback();
    throw new Error(t(failureKey, { reason: reasonOf(error) }), { cause: error });
  }
}

/** What is installed, if anything. */
export async function getHotfixStatus(): Promise<HotfixManifest | null> {
  try {
    return isHotfixSupported() ? JSON.parse(await bridge().files.readText("data", `${DIRECTORY}/${MANIFEST}`)) : null;
  } catch {
    return null;
  }
}

/** Answers whether there was something to remove. The page goes on with the code that it has. */
export async function clearHotfixPackage(): Promise<boolean> {
  if (!isHotfixSupported()) {
    return false;
  }
  const existed = await hotfixDirExists();
  await removeHotfixDir();
  await switchToInstalledFiles();
  return existed;
}

/** Removes half an install, or a package that an earlier version of the app has left. Answers whether one is gone. */
export async function dropUnfitPackage(): Promise<boolean> {
  if (!(await hotfixDirExists())) {
    return false;
  }
  const app = await bridge().app.describe().catch(ignore);
  if (!app || (await getHotfixStatus())?.baseVersion === app.version) {
    return false;
  }
  await clearHotfixPackage();
  return !(await hotfixDirExists());
}

function hotfixDirExists(): Promise<boolean> {
  const { files } = bridge();
  return files.exists("data", DIRECTORY).catch(() => false);
}

function removeHotfixDir(): Promise<void> {
  return bridge().files.removeDirectory("data", DIRECTORY).catch(ignore);
}

/** Not at once: the switch may load the page anew, and the player has a message to read. */
function scheduleApkBaseFallback(): void {
  setTimeout(switchToInstalledFiles, FALLBACK_MS);
}

async function switchToInstalledFiles(): Promise<void> {
  try {
    await bridge().OutlawFilePicker.switchBaseToApk();
  } catch {
    // Older apps can't switch; they serve the installed files when the directory is gone.
  }
}
