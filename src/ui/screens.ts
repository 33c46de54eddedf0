import { UiMode } from "../core/enums/ui-mode";
import type { UiHandler } from "./ui-handler";

/** The one record that each screen is opened with, stated by the screen's own module. Who isn't in it takes nothing. */
export interface ScreenRequests {}

export type PlainMode = Exclude<UiMode, keyof ScreenRequests>;
export type RequestOf<M extends UiMode> = M extends keyof ScreenRequests ? ScreenRequests[M] : void;

/** What follows the mode when its screen is opened. */
export type Opening<M extends UiMode> = [M] extends [keyof ScreenRequests]
  ? [request: ScreenRequests[M]]
  : [M] extends [PlainMode]
    ? []
    : never;

/** `show` is a property here: as a method it could ask for more than its mode states. */
type Screen<M extends UiMode> = UiHandler<RequestOf<M>> & { show: (request: RequestOf<M>) => boolean };

/** What the root and the buttons must know of a screen. Most are like none of this. */
export interface ScreenTraits {
  /**
   * It comes and goes behind a fade to black; most screens never do. Laid over another it always has one; in another's
   * place only if neither of the two does without, and one has its own.
   */
  fade?: "own" | "shared";
  /** Buttons that it uses itself; elsewhere they act on the game. */
  uses?: ("cycle" | "stats" | "speed")[];
  /** The menu button covers it with the menu, leaves it, or stands for its submit button. Else it does nothing. */
  menuButton?: "covers" | "leaves" | "submits";
  /** It has no way out that a finger could tap: a tap on the field leads back. */
  tapBesideLeaves?: boolean;
  leavesBattleInView?: boolean;
  /** The info button works over it. */
  showsArenaFlyout?: boolean;
}

const factories = new Map<UiMode, () => UiHandler<unknown>>();
const traits = new Map<UiMode, ScreenTraits>();

/**
 * Each screen's module tells how the handler of its mode is made, and what sets the screen apart. Others open it by mode:
 *
 *     registerScreen(UiMode.MENU, () => new MenuUiHandler(UiMode.MENU), { menuButton: "leaves" });
 *     void globalScene.ui.setMode(UiMode.MENU);
 */
export function registerScreen<M extends UiMode>(mode: M, create: () => Screen<M>, own: ScreenTraits = {}): void {
  factories.set(mode, create);
  traits.set(mode, own);
}

export const hasScreen = (mode: UiMode): boolean => factories.has(mode);
export const traitsOf = (mode: UiMode): ScreenTraits => traits.get(mode) ?? {};

/** Those of the Eryou mode exist once `loadEryou` has settled. */
export function createScreen(mode: UiMode): UiHandler<unknown> {
  const create = factories.get(mode);
  if (!create) {
    throw new Error(`The screen ${UiMode[mode]} has not been loaded`);
  }
  return create();
}
