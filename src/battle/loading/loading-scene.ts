import Phaser from "phaser";
import { localPing } from "../../core/server";
import { vantrelApi } from "../../save/api/vantrel-api";
import { SceneBase } from "../../ui/scene-base";
import { type CacheBustedLoaderPlugin, registerCacheBustedLoader } from "./cache-busted-loader";
import { initDataTables } from "./data-tables";
import { type LoadingScreen, showLoadingScreen } from "./loading-screen";
import { closePacks, openPack } from "./packs";
import { LOADING_SCENE } from "./scene-keys";
import { queueFirstAssets } from "./shared-assets";

const PACK = "packs/start.bin";

/** Builds the tables and fetches what the title shows, then hands over to the battle scene. */
export class LoadingScene extends SceneBase {
  static readonly KEY = LOADING_SCENE;
  #screen!: LoadingScreen;

  constructor() {
    super(LOADING_SCENE);
    registerCacheBustedLoader();
  }

  preload(): void {
    void localPing(() => vantrelApi.getGameTitleStats());
    (this.load as CacheBustedLoaderPlugin).manifest = this.game.manifest;
    this.loadImage("loading_bg", "arenas");
    this.loadImage("logo", "");
    this.load.binary(PACK, PACK);
    this.#screen = showLoadingScreen(this);
    initDataTables();
  }

  create(): void {
    const pack = this.cache.binary.get(PACK) as ArrayBuffer | undefined;
    if (pack) {
      openPack(pack);
      this.cache.binary.remove(PACK);
      // What lies in memory needs no waiting in line.
      this.load.maxParallelDownloads = 64;
    }
    queueFirstAssets(this);
    this.load.once(Phaser.Loader.Events.COMPLETE, () => {
      closePacks();
      this.#screen.close();
      console.log("[boot] loading-scene create → battle");
      this.events.once(Phaser.Scenes.Events.DESTROY, () => this.handleDestroy());
      this.scene.start("battle");
    });
    this.load.start();
  }

  handleDestroy(): void {
    console.debug(`Destroying ${LOADING_SCENE} scene`);
    const { PROGRESS, FILE_COMPLETE, COMPLETE } = Phaser.Loader.Events;
    for (const event of [PROGRESS, FILE_COMPLETE, COMPLETE]) {
      this.load?.removeAllListeners(event);
    }
    this.children?.removeAll(true);
    console.debug(`Destroyed ${LOADING_SCENE} scene`);
  }
}
