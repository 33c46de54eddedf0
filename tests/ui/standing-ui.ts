import { afterAll, beforeAll } from "vitest";
import type { Button } from "../../src/core/enums/button";
import { UiMode } from "../../src/core/enums/ui-mode";
import type { Opening } from "../../src/ui/screens";
import type { UI } from "../../src/ui/ui";
import { HeadlessGame } from "../headless/game";
import type { UiHandler } from "../../src/ui/ui-handler";

/** The real screens over a scene in which nothing happens. */
export class StandingUi {
  game!: HeadlessGame;
  /** What the player hears. */
  sounds: string[] = [];

  get ui(): UI {
    return this.game.scene.ui;
  }

  /** Opens a screen as the game finds it after a start. */
  async open<M extends UiMode, H extends UiHandler<unknown>>(mode: M, ...request: Opening<M>): Promise<H> {
    await this.#through(this.ui.setMode(UiMode.MESSAGE));
    this.ui.resetModeChain();
    await this.#through(this.ui.setOverlayMode(mode, ...request));
    this.sounds = [];
    return this.ui.getHandler<H>();
  }

  /** A fade needs the clock to go on. */
  async #through(change: Promise<void>): Promise<void> {
    await this.game.until(() => !this.ui.overlayActive);
    await change;
  }

  press(...buttons: Button[]): boolean {
    return buttons.map((button) => this.ui.processInput(button)).at(-1)!;
  }

  async wait(milliseconds: number): Promise<void> {
    let isOver = false;
    setTimeout(() => (isOver = true), milliseconds);
    await this.game.until(() => isOver);
  }
}

export function useStandingUi(): StandingUi {
  const standing = new StandingUi();
  beforeAll(async () => {
    standing.game = await HeadlessGame.start();
    standing.game.scene.playSound = (sound) => {
      standing.sounds.push(String(sound));
      return null!;
    };
  });
  afterAll(() => standing.game.stop());
  return standing;
}
