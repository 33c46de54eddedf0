import Phaser from "phaser";
import type { CacheBustedLoaderPlugin} from "./cache-busted-loader";
import { registerCacheBustedLoader } from "./cache-busted-loader";
import { initDataTables } from "./data-tables";
import { localPing } from "../../core/server";
import { vantrelApi } from "../../save/api/vantrel-api";
import { queueSharedAssets } from "./shared-assets";
import { SceneBase } from "../../ui/scene-base";
import { LOADING_SCENE } from "./scene-keys";
import { showLoadingScreen } from "./loading-screen";

/** Builds the tables and fetches what all runs share, then hands over to the battle scene. */
export class LoadingScene extends SceneBase {
  static readonly KEY = LOADING_SCENE;

  constructor() {
    super(LOADING_SCENE);
    registerCacheBustedLoader();
  }

  preload(): void {
    void localPing(() => vantrelApi.getGameTitleStats());
    (this.load as CacheBustedLoaderPlugin).manifest = this.game.manifest;
    queueSharedAssets(this);
    this.loadLoadingScreen();
    initDataTables();
  }

  loadLoadingScreen(): void {
    showLoadingScreen(this);
  }

  create(): void {
    console.log("[boot] loading-scene create → battle");
    this.events.once(Phaser.Scenes.Events.DESTROY, () => this.handleDestroy());
    this.scene.start("battle");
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
