/*
 * Subscribes to the events of the native app and reports them to the console. The steps of the
 * start run one after another, and the first that fails stops the rest. State, pause and resume
 * events, the back button and deep links end in log lines; a change of orientation is also passed
 * on to the page as a window event. Cleaning up ends the listeners and allows a new start.
 */
import { bridge, isNativePlatform } from "../bridge";
import { ScreenOrientation, screenOrientationHandler } from "../orientation";
import { deepLinkHandler, DEFAULT_ROUTE } from "./deep-links";
import { storageAdapter } from "./storage-adapter";

const REPLAY_MS = 1000;

const TAG = "MobileInitializer:";

/** Connects the app's events once the game runs. It mostly logs: the start itself sees to the sound and the back button. */
export class MobileInitializer {
  /**
   * Becomes true only after all the steps have succeeded. In the browser, or after a failure, it
   * stays false.
   */
  initialized = false;

  async initialize(): Promise<void> {
    if (this.initialized) {
      console.log(`${TAG} Already initialized`);
      return;
    }
    if (!isNativePlatform()) {
      console.log(`${TAG} Not on native platform, skipping mobile initialization`);
      return;
    }
    console.log(`${TAG} Starting mobile initialization...`);
    try {
      await this.initializeDeepLinks();
      await this.initializeStorage();
      await this.initializeAppLifecycle();
      await this.initializeBackButton();
      await this.initializeScreenOrientation();
    } catch (error) {
      console.error(`${TAG} Initialization failed`, error);
      // Logged here, yet thrown on, so that the caller learns that the start is incomplete.
      throw error;
    }
    this.initialized = true;
    console.log(`${TAG} Mobile initialization completed successfully`);
    // Comes after the flag is set and handles its own errors, so missing app details can't undo a
    // finished start.
    await this.printPlatformInfo();
  }

  async initializeDeepLinks(): Promise<void> {
    console.log(`${TAG} Initializing Deep Links...`);
    await deepLinkHandler.initialize();
    // Registered before the launch address is replayed, so the handler is there when that link
    // arrives. For the log, a parameter that occurs twice shows only its last value.
    deepLinkHandler.registerHandler(DEFAULT_ROUTE, (url, path, parameters) =>
      console.log("Deep Link received:", { url, path, params: Object.fromEntries(parameters) }),
    );
    const address = await deepLinkHandler.getLaunchUrl();
    if (address) {
      console.log("App launched with URL:", address);
      // Not waited for: the remaining steps go on while the timer runs.
      setTimeout(() => deepLinkHandler.testDeepLink(address), REPLAY_MS);
    }
  }

  async initializeStorage(): Promise<void> {
    console.log(`${TAG} Initializing storage...`);
    console.log("Storage Info:", await storageAdapter.getStorageInfo());
  }

  async initializeAppLifecycle(): Promise<void> {
    console.log(`${TAG} Initializing app lifecycle...`);
    const { app } = bridge();
    // This event and the "resume" and "pause" ones below lead to the same two methods. One return
    // to the app can therefore call onAppResume twice, so work added there must bear repetition.
    await app.listen("state", (isActive) => {
      console.log("App state changed. Is active:", isActive);
      return isActive ? this.onAppResume() : this.onAppPause();
    });
    await app.listen("resume", () => {
      console.log("App resumed from background");
      this.onAppResume();
    });
    await app.listen("pause", () => {
      console.log("App paused to background");
      this.onAppPause();
    });
  }

  async initializeBackButton(): Promise<void> {
    console.log(`${TAG} Initializing back button...`);
    await bridge().app.listen("back", (canGoBack) => {
      console.log("Back button pressed. Can go back:", canGoBack);
      // When there is a page to go back to, the press is only logged.
      if (!canGoBack) {
        this.handleAppExit();
      }
    });
  }

  async initializeScreenOrientation(): Promise<void> {
    console.log(`${TAG} Initializing screen orientation handler...`);
    screenOrientationHandler.onOrientationChange((orientation, width, height) => {
      console.log(`${TAG} Screen orientation changed to ${orientation} (${width}x${height})`);
      this.handleOrientationChange(orientation, width, height);
    });
    console.log(`${TAG} Screen info:`, screenOrientationHandler.getScreenInfo());
  }

  handleOrientationChange(orientation: ScreenOrientation, width: number, height: number): void {
    console.log(`${TAG} Handling orientation change to ${orientation}`);
    if (orientation !== ScreenOrientation.UNKNOWN) {
      console.log(`${TAG} Switched to ${orientation} mode`);
    }
    // Sent for UNKNOWN as well; only the log line above is left out then. At 800 by 400, listeners
    // find `width` 800 and `height` 400 in `detail`, beside the orientation.
    window.dispatchEvent(new CustomEvent("orientationChanged", { detail: { orientation, width, height } }));
  }

  onAppResume(): void {
    console.log(`${TAG} Handling app resume`);
  }

  onAppPause(): void {
    console.log(`${TAG} Handling app pause`);
  }

  /** The app stays open: in the game, going back is the Escape key. */
  handleAppExit(): void {
    console.log(`${TAG} User wants to exit app`);
  }

  async printPlatformInfo(): Promise<void> {
    // These details serve the log alone, so a failure is a warning and goes no further.
    try {
      const { name, id, version, build } = await bridge().app.describe();
      console.log("App Info:", { name, id, version, build });
      console.log("Platform Info:", { platform: bridge().platform, isNative: true });
    } catch (error) {
      console.warn(`${TAG} Could not get app info`, error);
    }
  }

  async cleanup(): Promise<void> {
    if (isNativePlatform()) {
      // With its own listener it ends all others.
      await deepLinkHandler.cleanup();
    }
    // Without this, a later initialize would return at once and leave the app's events
    // unconnected.
    this.initialized = false;
    console.log(`${TAG} Cleaned up`);
  }
}

export const mobileInitializer = new MobileInitializer();
