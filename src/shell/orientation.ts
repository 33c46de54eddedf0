/*
 * Tracks how the screen is held and keeps the game's scale in step with it. Window and screen
 * events lead, after a delay, to `handleResize`, which detects the orientation anew, tells the
 * registered callbacks if it has changed, and refreshes the scale. Callbacks may register before
 * or after `initialize`; either way they hear the present state once there is a game. All users
 * share the one handler exported at the end.
 */
import type Phaser from "phaser";
import { guarded } from "../core/guarded";
import { isMobileDevice } from "../core/platform/device";
import { isNativePlatform } from "./bridge";

export enum ScreenOrientation {
  PORTRAIT = "portrait",
  LANDSCAPE = "landscape",
  UNKNOWN = "unknown",
}

/** With the window's inner size. */
export type OrientationCallback = (orientation: ScreenOrientation, width: number, height: number) => void;

/**
 * Each resize event restarts this wait, so dragging a window's edge leads to one update after the
 * last event, not to dozens.
 */
const RESIZE_QUIET_MS = 200;
/** A phone tells of a turn before its window has the new size. */
const TURN_MS = 300;

const TAG = "ScreenOrientationHandler:";

/** Not every browser has it, and fewer can lock it. */
const facility = (): Partial<typeof screen.orientation & { lock(kind: string): Promise<void> }> | undefined =>
  screen.orientation;

/** Knows which way the screen is held, and fits the picture again after every turn. */
export class ScreenOrientationHandler {
  game: Phaser.Game | null = null;
  currentOrientation = ScreenOrientation.UNKNOWN;
  callbacks: OrientationCallback[] = [];
  isInitialized = false;
  resizeTimeout?: ReturnType<typeof setTimeout>;

  initialize(game: Phaser.Game): void {
    if (this.isInitialized) {
      console.log(`${TAG} Already initialized`);
      return;
    }
    this.game = game;
    this.currentOrientation = this.detectOrientation();
    window.addEventListener("resize", () => {
      clearTimeout(this.resizeTimeout);
      this.resizeTimeout = setTimeout(() => this.handleResize(), RESIZE_QUIET_MS);
    });
    // Phones get these listeners besides the resize one. A single turn may set off several of
    // them, which is harmless: once the first has stored the new orientation, the others only
    // refresh the scale.
    if (isNativePlatform() || this.isMobileDevice()) {
      const turned = (...news: unknown[]): void => {
        console.log(...news);
        setTimeout(() => this.handleResize(), TURN_MS);
      };
      window.addEventListener("orientationchange", () => turned(`${TAG} Orientation change detected`));
      facility()?.addEventListener?.("change", () => turned(`${TAG} Screen orientation changed to`, facility()?.type));
    }
    this.isInitialized = true;
    console.log(`${TAG} Initialized (current orientation: ${this.currentOrientation})`);
    // Reaches the callbacks that registered before there was a game; later ones are called on
    // registering.
    this.notifyOrientationChange();
  }

  /** Once there is a game, the callback hears the present state at once. Answers how to unregister it. */
  onOrientationChange(callback: OrientationCallback): () => void {
    this.callbacks.push(callback);
    if (this.game) {
      callback(this.currentOrientation, window.innerWidth, window.innerHeight);
    }
    // Builds a new array instead of changing the old one, so a callback that unregisters during a
    // notification doesn't make that loop skip its neighbour. A callback registered twice loses
    // both entries.
    return () => (this.callbacks = this.callbacks.filter((other) => other !== callback));
  }

  getCurrentOrientation(): ScreenOrientation {
    return this.currentOrientation;
  }

  isLandscape(): boolean {
    return this.currentOrientation === ScreenOrientation.LANDSCAPE;
  }

  isPortrait(): boolean {
    return this.currentOrientation === ScreenOrientation.PORTRAIT;
  }

  isMobileDevice(): boolean {
    return isMobileDevice();
  }

  /**
   * The size is measured now, but the orientation is the one last stored, so the two can disagree
   * until a pending `handleResize` has run.
   */
  getScreenInfo() {
    const { innerWidth: width, innerHeight: height } = window;
    return {
      orientation: this.currentOrientation,
      width,
      height,
      aspectRatio: width / height,
      isLandscape: this.isLandscape(),
      isPortrait: this.isPortrait(),
      isMobile: this.isMobileDevice(),
    };
  }

  /** By what the screen says, else by the angle that older phones tell, else by the window's shape. */
  detectOrientation(): ScreenOrientation {
    const { PORTRAIT, LANDSCAPE, UNKNOWN } = ScreenOrientation;
    // The browser's type has a suffix, as in "landscape-primary", so a part of it is enough to
    // match.
    const named = [PORTRAIT, LANDSCAPE].find((name) => facility()?.type?.includes(name));
    // Where the window has no `orientation`, the lookup finds nothing and the shape decides.
    const byAngle = { 0: PORTRAIT, 180: PORTRAIT, 90: LANDSCAPE, [-90]: LANDSCAPE }[window.orientation];
    const { innerWidth: width, innerHeight: height } = window;
    // 800x600 is landscape and 600x800 portrait; only an exact square stays unknown.
    return named ?? byAngle ?? (width === height ? UNKNOWN : width > height ? LANDSCAPE : PORTRAIT);
  }

  handleResize(): void {
    if (!this.game) {
      return;
    }
    const orientation = this.detectOrientation();
    console.log(`${TAG} Resize detected - ${window.innerWidth}x${window.innerHeight}, orientation: ${orientation}`);
    if (orientation !== this.currentOrientation) {
      console.log(`${TAG} Orientation changed from ${this.currentOrientation} to ${orientation}`);
      this.applyOrientation(orientation);
    }
    // Also without a turn, since the window may have changed its size alone.
    this.#refreshScale();
  }

  #refreshScale(): void {
    guarded(`${TAG} Error refreshing scale`, () => void this.game?.scale.refresh(), undefined);
  }

  applyOrientation(orientation: ScreenOrientation): void {
    // Stored before the callbacks run, because they are handed this field and may ask the handler
    // for it.
    this.currentOrientation = orientation;
    this.notifyOrientationChange();
  }

  notifyOrientationChange(): void {
    const { innerWidth: width, innerHeight: height } = window;
    console.log(`${TAG} Notifying ${this.callbacks.length} callbacks`);
    // Each call is guarded by itself, so that one failing callback doesn't keep the news from the
    // rest.
    for (const hear of this.callbacks) {
      guarded(`${TAG} Error in orientation callback`, () => hear(this.currentOrientation, width, height), undefined);
    }
  }

  updateGameScale(width: number, height: number): void {
    if (this.game) {
      guarded(`${TAG} Error updating game scale`, () => void this.game?.scale.resize(width, height), undefined);
      // By then `cleanup` may have dropped the game, in which case the refresh does nothing.
      setTimeout(() => this.#refreshScale(), 100);
    }
  }

  /** `kind` as the browser names it: "landscape", "portrait-primary". */
  async lockOrientation(kind: string): Promise<boolean> {
    const orientation = facility();
    if (!orientation?.lock) {
      console.warn(`${TAG} Screen orientation lock not supported`);
      return false;
    }
    try {
      // Browsers may refuse, for instance outside fullscreen. The rejection becomes false, so
      // callers need no catch of their own.
      await orientation.lock(kind);
      console.log(`${TAG} Locked orientation to`, kind);
      return true;
    } catch (error) {
      console.warn(`${TAG} Failed to lock orientation`, error);
      return false;
    }
  }

  unlockOrientation(): void {
    facility()?.unlock?.();
  }

  /** The page's listeners stay; without a game they do nothing. */
  cleanup(): void {
    // A turn's timer isn't cancelled, but finds no game and returns.
    clearTimeout(this.resizeTimeout);
    this.callbacks = [];
    this.game = null;
    this.isInitialized = false;
    console.log(`${TAG} Cleaned up`);
  }
}

export const screenOrientationHandler = new ScreenOrientationHandler();
