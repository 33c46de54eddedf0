import { UiMode } from "../core/enums/ui-mode";
import { UiHandler } from "./ui-handler";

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

/** Stands in for a screen that isn't there: says so and leads back at the next press. */
class AbsentUiHandler extends UiHandler {
  override setup(): void {}

  override show(args: any[]): boolean {
    super.show(args);
    console.warn(`There is no screen for the mode ${UiMode[this.mode!]}`);
    return true;
  }

  override processInput(): boolean {
    const ui = this.getUi();
    void ui.revertMode().then((reverted) => {
      if (!reverted) {
        void ui.setMode(UiMode.MESSAGE);
      }
    });
    return true;
  }
}
