import type Phaser from "phaser";
import { getEnumValues } from "../../core/enumerations";
import { UiMode } from "../../core/enums/ui-mode";
import { createScreen } from "../screens";
import type { UI } from "../ui";
import type { UiHandler } from "../ui-handler";

/** The mode whose screen has put an object into the root. The root's own objects lie above all of these. */
const owners = new WeakMap<Phaser.GameObjects.GameObject, UiMode>();

/** A handler for every mode. Each builds its screen when it is first looked up: most are never seen in one sitting. */
export function createHandlers(ui: UI): UiHandler<unknown>[] {
  const handlers: UiHandler<unknown>[] = [];
  for (const mode of getEnumValues(UiMode)) {
    Object.defineProperty(handlers, mode, { get: () => ui.builtHandlers.get(mode) ?? buildHandler(ui, mode) });
  }
  return handlers;
}

export function addBelowScreens(ui: UI, object: Phaser.GameObjects.GameObject): void {
  owners.set(object, UiMode.MESSAGE);
  ui.addAt(object, 0);
}

/** Screens lie on each other in the order of their modes, whichever is built first. */
export function buildHandler(ui: UI, mode: UiMode): UiHandler<unknown> {
  const handler = createScreen(mode);
  ui.builtHandlers.set(mode, handler);
  const before = new Set(ui.list);
  handler.setup();
  // A screen may build another one meanwhile.
  const added = ui.list.filter((object) => !before.has(object) && !owners.has(object));
  const above = ui.list.find((object) => !added.includes(object) && (owners.get(object) ?? Infinity) > mode);
  for (const object of added) {
    owners.set(object, mode);
    if (above) {
      ui.moveBelow(object, above);
    }
  }
  return handler;
}
