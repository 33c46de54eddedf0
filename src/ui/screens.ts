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

const factories = new Map<UiMode, () => UiHandler<unknown>>();

/** Each screen's module tells how the handler of its mode is made. */
export function registerScreen<M extends UiMode>(mode: M, create: () => Screen<M>): void {
  factories.set(mode, create);
}

export const hasScreen = (mode: UiMode): boolean => factories.has(mode);

/** Those of the Eryou mode exist once `loadEryou` has settled. */
export function createScreen(mode: UiMode): UiHandler<unknown> {
  const create = factories.get(mode);
  if (!create) {
    throw new Error(`The screen ${UiMode[mode]} has not been loaded`);
  }
  return create();
}
