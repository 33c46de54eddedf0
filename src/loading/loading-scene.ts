import Phaser from "phaser";
import { globalScene } from "../core/global-scene";
import { localPing } from "../core/platform/server";
import { bypassLogin } from "../core/platform/standalone";
import { holdFrames } from "../core/rendering/held-frames";
import { START_PACK } from "../core/startup/pack-format";
import { withHash } from "../core/text/file-hashes";
import { vantrelApi } from "../save/api/vantrel-api";
import { findPlayerAhead } from "../save/player";
import { SceneBase } from "../ui/scene-base";
import { type CacheBustedLoaderPlugin, registerCacheBustedLoader } from "./cache-busted-loader";
import { showLoadingScreen } from "./loading-screen";
import { openPack } from "./packs";
import { LOADING_SCENE } from "./scene-keys";
import { queueSharedPictures } from "./shared-assets";
import { isPlayerAsked } from "./thinking-time";
import { initTitleTables } from "./title-tables";

/** A shorter wait shows neither the loading screen nor the login: they would only flash by, and cost time. */
const PATIENCE_MS = 400;

/** Builds the tables and fetches the pictures that the title needs, then hands over to the battle scene. */
export class LoadingScene extends SceneBase {
  static readonly KEY = LOADING_SCENE;
  #impatience?: ReturnType<typeof setTimeout>;

  constructor() {
    super(LOADING_SCENE);
    registerCacheBustedLoader();
  }

  preload(): void {
    if (!bypassLogin) {
      findPlayerAhead();
      void localPing(() => vantrelApi.getGameTitleStats());
    }
    this.load.binary(START_PACK, withHash(START_PACK));
    const start = performance.now();
    initTitleTables();
    performance.measure("tables", { start });
    this.#impatience = setTimeout(() => this.loadLoadingScreen(), PATIENCE_MS);
    const patienceEnds = performance.now() + PATIENCE_MS;
    holdFrames(this.game, () => performance.now() >= patienceEnds || isPlayerAsked(globalScene));
  }

  loadLoadingScreen(): void {
    showLoadingScreen(this);
    // The pack holds them too: once it has come, they are as good as there.
    if (this.load.isLoading()) {
      this.loadImage("loading_bg", "arenas");
      this.loadImage("logo", "");
    }
  }

  async create(): Promise<void> {
    await this.game.manifestComes;
    (this.load as CacheBustedLoaderPlugin).manifest = this.game.manifest;
    const pack = this.cache.binary.get(START_PACK) as ArrayBuffer | undefined;
    if (pack) {
      await openPack(START_PACK, pack);
      this.cache.binary.remove(START_PACK);
    }
    // With the pack this leaves nothing to fetch.
    queueSharedPictures(this);
    this.load.once(Phaser.Loader.Events.COMPLETE, () => {
      clearTimeout(this.#impatience);
      console.log("[boot] loading-scene create → battle");
      this.events.once(Phaser.Scenes.Events.DESTROY, () => this.handleDestroy());
      this.scene.start("battle");
    });
    this.load.start();
  }

  handleDestroy(): void {
    console.debug(`Destroying ${LOADING_SCENE} scene`);
    const { PROGRESS, FILE_PROGRESS, FILE_COMPLETE, COMPLETE } = Phaser.Loader.Events;
    for (const event of [PROGRESS, FILE_PROGRESS, FILE_COMPLETE, COMPLETE]) {
      this.load?.removeAllListeners(event);
    }
    this.children?.removeAll(true);
    console.debug(`Destroyed ${LOADING_SCENE} scene`);
  }
}
