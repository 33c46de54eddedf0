import { UiMode } from "../core/enums/ui-mode";
import type { UiHandler } from "./ui-handler";

const factories = new Map<UiMode, () => UiHandler>();

/** Each screen's module tells how the handler of its mode is made. */
export function registerScreen(mode: UiMode, create: () => UiHandler): void {
  factories.set(mode, create);
}

export const hasScreen = (mode: UiMode): boolean => factories.has(mode);

/** Those of the Eryou mode exist once `loadEryou` has settled. */
export function createScreen(mode: UiMode): UiHandler {
  const create = factories.get(mode);
  if (!create) {
    throw new Error(`The screen ${UiMode[mode]} has not been loaded`);
  }
  return create();
}
