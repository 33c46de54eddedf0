/*
 * Puts the real interface over a headless battlefield for tests that need a few screens only.
 * Opening builds the message and confirm screens and those that are named; after that each request
 * or button press is followed by a wait until the interface takes input again. The battlefield
 * gets its plain screen back on closing, so close has to be the last call.
 */
import type { Button } from "../../src/core/enums/button";
import { UiMode } from "../../src/core/enums/ui-mode";
import "../../src/core/rendering/position-relative";
import { MessageUiHandler } from "../../src/ui/message/message-ui-handler";
import "../../src/ui/message/battle-message-ui-handler";
import "../../src/ui/options/confirm-ui-handler";
import { buildHandler } from "../../src/ui/root/handlers";
import { createPointerShield } from "../../src/ui/root/pointer-shield";
import { createTooltip } from "../../src/ui/root/tooltip";
import type { Opening } from "../../src/ui/screens";
import { UI } from "../../src/ui/ui";
import { type Battlefield, getBattlefield } from "../headless/battlefield";

/** The real interface over the battlefield of a test, with the screens that the test names. */
export class Screens {
  readonly ui: UI;
  readonly #scene: Battlefield;

  static async open(...modes: UiMode[]): Promise<Screens> {
    return new Screens(await getBattlefield(), [UiMode.MESSAGE, UiMode.CONFIRM, ...modes]);
  }

  private constructor(scene: Battlefield, modes: UiMode[]) {
    this.#scene = scene;
    scene.uiContainer = scene.add.container(0, 0);
    this.ui = new UI();
    scene.ui = this.ui;
    // An empty map stands for no button being held down.
    Object.assign(scene, { uiInputs: { held: new Map() } });
    this.ui.overlay = scene.add.rectangle(0, 0, 320, 180, 0);
    createTooltip(this.ui);
    scene.uiContainer.add(createPointerShield(this.ui));
    modes.forEach((mode) => buildHandler(this.ui, mode));
  }

  async show<M extends UiMode>(mode: M, ...request: Opening<M>): Promise<void> {
    // Not awaited, since settle is what waits on the clock until the new screen is ready.
    void this.ui.setMode(mode, ...request);
    await this.settle();
  }

  async press(...buttons: Button[]): Promise<void> {
    for (const button of buttons) {
      this.ui.processInput(button);
      await this.settle();
    }
  }

  /** Until the player can press again. */
  async settle(): Promise<void> {
    await this.#scene.clock.until(() => {
      const handler = this.ui.getHandler() as { blockInput?: boolean; transitioning?: boolean };
      // A message counts as being written until its prompt is there to be answered.
      const isWriting = handler instanceof MessageUiHandler && handler.pendingPrompt;
      return !this.ui.overlayActive && !handler.blockInput && !handler.transitioning && !isWriting;
    });
  }

  /** Leaves the battlefield without a screen again. */
  close(): void {
    // The scene is given its other interface first, so that it doesn't hold a destroyed one.
    this.#scene.ui = this.#scene.screen.asUi();
    this.ui.freeUIData();
    this.ui.destroy();
  }
}
