import Phaser from "phaser";
import { findInPacks } from "./packs";

type LoaderFile = Phaser.Loader.File;

let sharedManifest: Record<string, string> | undefined;

/**
 * The loader of every scene. What has come in a pack is taken from there; any other file that the build manifest knows is
 * asked for with its content hash.
 */
export class CacheBustedLoaderPlugin extends Phaser.Loader.LoaderPlugin {
  /** One for all scenes. Without it no address gets a hash. */
  get manifest(): Record<string, string> | undefined {
    return sharedManifest;
  }

  set manifest(manifest: Record<string, string> | undefined) {
    sharedManifest = manifest;
  }

  override addFile(files: LoaderFile | LoaderFile[]): void {
    for (const file of [files].flat()) {
      if (typeof file.url === "string") {
        const hash = sharedManifest?.[`/${file.url}`.replaceAll("//", "/")];
        file.url = findInPacks(file.url) ?? (hash ? `${file.url}?t=${hash}` : file.url);
      }
    }
    super.addFile(files);
  }
}

export function registerCacheBustedLoader(): void {
  Phaser.Plugins.PluginCache.remove("Loader");
  Phaser.Plugins.PluginCache.register("Loader", CacheBustedLoaderPlugin, "load");
}
