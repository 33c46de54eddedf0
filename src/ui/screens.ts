import type { UiMode } from "../core/enums/ui-mode";
import { AbsentUiHandler } from "./forms/absent-ui-handler";
import type { UiHandler } from "./ui-handler";

const factories = new Map<UiMode, () => UiHandler>();

/** Each screen's module tells how the handler of its mode is made. */
export function registerScreen(mode: UiMode, create: () => UiHandler): void {
  factories.set(mode, create);
}

/** Whether anything can be shown there yet. */
export const hasScreen = (mode: UiMode): boolean => factories.has(mode);

export function createScreen(mode: UiMode): UiHandler {
  return factories.get(mode)?.() ?? new AbsentUiHandler(mode);
}
