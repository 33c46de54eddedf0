import Phaser from "phaser";
import { endWhenSilent, isLineGone } from "../core/platform/requests";
import { addStandIn, reportFailedFile } from "../core/rendering/failed-files";
import { addPackedFont, offerPicture, offerSheet } from "./offered-pictures";
import { findInPacks } from "./packs";
import { noteRequest } from "./passing-files";
import { toFrameList } from "./reels";
import { LOADING_SCENE } from "./scene-keys";

type LoaderFile = Phaser.Loader.File;

let sharedManifest: Record<string, string> | undefined;

/**
 * The loader of every scene. What has come in a pack is taken from there; any other file that the build manifest knows is
 * asked for with its content hash. A picture that can't be had gets a stand-in.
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
    const all = [files].flat();
    for (const file of all) {
      const hash = typeof file.url === "string" && sharedManifest?.[`/${file.url}`.replaceAll("//", "/")];
      if (hash) {
        file.url = `${file.url as string}?t=${hash}`;
      }
      limitWaiting(file);
    }
    if (all[0].type === "image" && all.every(({ url }) => typeof url === "string" && findInPacks(url))) {
      this.#takeFromPacks(all);
    } else {
      // What the loading scene has to fetch file by file, nobody would ask for again.
      if (this.systems.settings.key !== LOADING_SCENE) {
        noteRequest(all[0].key, all[0].url as string);
      }
      super.addFile(all);
    }
  }

  /** A picture, alone or with the file of its frames or letters. */
  #takeFromPacks([picture, table]: LoaderFile[]): void {
    const { key } = picture;
    offerPicture(
      this.textureManager,
      key,
      picture.url as string,
      table?.type === "json" ? (table.url as string) : undefined,
    );
    if (table?.type === "xml") {
      addPackedFont(this.scene, key, table.url as string);
    }
  }

  override fileProcessComplete(file: LoaderFile): void {
    if (file.state !== Phaser.Loader.FILE_COMPLETE && this.scene) {
      reportFailedFile(file.src);
      if ([file, ...(file.multiFile?.files ?? [])].some(({ cache }) => cache === this.textureManager)) {
        addStandIn(this.textureManager, file.key);
      }
    }
    if (file.type === "json" && file.multiFile && file.state === Phaser.Loader.FILE_COMPLETE) {
      file.data = toFrameList(file.data);
    }
    if (file.type === "spritesheet" && file.state === Phaser.Loader.FILE_COMPLETE) {
      file.addToCache = () => offerSheet(this.textureManager, file.key, file.data, file.config);
    }
    super.fileProcessComplete(file);
  }
}

/** Each try of the file, the first one or a further one, begins with `load`. */
function limitWaiting(file: LoaderFile): void {
  const { load } = file;
  file.load = () => {
    if (isLineGone()) {
      file.retryAttempts = 0;
    }
    load.call(file);
    if (file.xhrLoader) {
      endWhenSilent(file.xhrLoader);
    }
  };
}

export function registerCacheBustedLoader(): void {
  Phaser.Plugins.PluginCache.remove("Loader");
  Phaser.Plugins.PluginCache.register("Loader", CacheBustedLoaderPlugin, "load");
}
