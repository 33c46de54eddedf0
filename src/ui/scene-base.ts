import Phaser from "phaser";
import { beforeTimeout, BRIEF_WAIT_MS } from "../core/platform/timeout";
import { JINGLES } from "../data/music/jingles";
import { CacheBustedLoaderPlugin } from "../loading/cache-busted-loader";
import { offerPacked } from "../loading/offered-pictures";

/** Keys of the interface pictures that have a twin for the legacy theme. Kept for the whole program. */
export const legacyCompatibleKeys = new Set<string>();

/** Both scenes load their files through these, so that paths, hashes and legacy twins are made in one place. */
export class SceneBase extends Phaser.Scene {
  /** The canvas in layout units. */
  readonly scaledCanvas = { width: 320, height: 180 };
  #backgroundLoad?: Phaser.Loader.LoaderPlugin;

  /** The path with the file's content hash, where the build manifest knows the file. */
  getCachedUrl(path: string): string {
    const hash = this.game.manifest?.[`/${path}`];
    return hash ? `${path}?t=${hash}` : path;
  }

  loadImage(key: string, folder: string, fileName = `${key}.png`): void {
    this.#withTwin(key, folder, (name, path) => {
      const url = this.getCachedUrl(`${path}${fileName}`);
      if (!offerPacked(this.textures, name, url)) {
        this.load.image(name, url);
      }
    });
  }

  loadSpritesheet(key: string, folder: string, size: number, fileName = `${key}.png`): void {
    const frame = { frameWidth: size, frameHeight: size };
    this.#withTwin(key, folder, (name, path) =>
      this.load.spritesheet(name, this.getCachedUrl(`${path}${fileName}`), frame),
    );
  }

  loadAtlas(key: string, folder: string, fileName = key): void {
    this.#withTwin(key, folder, (name, path) => {
      const [url, framesUrl] = ["png", "json"].map((type) => this.getCachedUrl(`${path}${fileName}.${type}`));
      if (!offerPacked(this.textures, name, url!, framesUrl)) {
        this.load.atlas(name, url, framesUrl);
      }
    });
  }

  loadSe(key: string, folder = "se", fileNames: string | string[] = `${key}.wav`): void {
    for (const fileName of [fileNames].flat()) {
      this.load.audio(`${folder}/${key}`, this.getCachedUrl(`audio/${folder}/${fileName}`));
    }
  }

  loadBgm(key: string, fileName = `${JINGLES.has(key) ? "quor/" : ""}${key}.mp3`): void {
    this.loadInBackground(key, `audio/bgm/${fileName}`);
  }

  /** Fetches a sound at once, without holding up whoever waits for `load`. */
  loadInBackground(key: string, path: string): void {
    this.backgroundLoad.audio(key, this.getCachedUrl(path));
    this.backgroundLoad.start();
  }

  /** Fetches a creature's voice. Whoever is about to hear it waits for it, but only for a moment. */
  loadCry(key: string): Promise<unknown> {
    const coming = new Promise<void>((resolve) => {
      if (this.cache.audio.exists(key)) {
        resolve();
      } else {
        const done = (): void => resolve();
        this.backgroundLoad.once(`filecomplete-audio-${key}`, done).once(Phaser.Loader.Events.COMPLETE, done);
      }
    });
    this.loadInBackground(key, `audio/${key}.m4a`);
    return beforeTimeout(coming, BRIEF_WAIT_MS);
  }

  get backgroundLoad(): Phaser.Loader.LoaderPlugin {
    return (this.#backgroundLoad ??= new CacheBustedLoaderPlugin(this));
  }

  loadVideo(key: string, folder: string, fileName = `${key}.mp4`, noAudio = true): void {
    this.load.video(key, this.getCachedUrl(`${imageFolder(folder)}${fileName}`), noAudio);
  }

  #withTwin(key: string, folder: string, load: (key: string, path: string) => void): void {
    load(key, imageFolder(folder));
    if (folder.startsWith("ui")) {
      legacyCompatibleKeys.add(key);
      load(`${key}_legacy`, imageFolder(folder.replace("ui", "ui/legacy")));
    }
  }
}

const imageFolder = (folder: string): string => (folder ? `images/${folder}/` : "images/");

declare module "phaser" {
  interface Game {
    /** "/" and a file's path to its content hash; absent when it could not be fetched. */
    manifest?: Record<string, string>;
    /** Until then no scene may ask for a file of which the page itself has no hash. */
    manifestComes: Promise<void>;
  }
}
