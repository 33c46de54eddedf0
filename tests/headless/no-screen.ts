import { UiMode } from "../../src/core/enums/ui-mode";
import type { TextFlow } from "../../src/ui/message/message-ui-handler";
import type { Opening, RequestOf } from "../../src/ui/screens";
import type { UI } from "../../src/ui/ui";
import type { UiHandler } from "../../src/ui/ui-handler";

/** What a screen was opened with, which nobody has answered yet. */
type Question = { [M in UiMode]: { mode: M; request: RequestOf<M> } }[UiMode];

/** These only show something. */
const PICTURES = [UiMode.MESSAGE, UiMode.EVOLUTION_SCENE];

/** In place of the interface: nothing is shown, texts are read at once, and questions wait for whoever plays. */
export class NoScreen {
  mode = UiMode.MESSAGE;
  readonly handlers: UiHandler<unknown>[] = [];
  readonly builtHandlers = new Map<UiMode, UiHandler<unknown>>();
  /** Everything that was said, in order. */
  texts: string[] = [];
  question: Question | null = null;
  readonly achvBar = { showAchv(): void {} };

  asUi(): UI {
    return this as unknown as UI;
  }

  setMode<M extends UiMode>(mode: M, ...request: Opening<M>): Promise<void> {
    this.mode = mode;
    this.question = PICTURES.includes(mode) ? null : ({ mode, request: request[0] } as Question);
    return Promise.resolve();
  }
  setModeWithoutClear = this.setMode;
  setModeForceTransition = this.setMode;
  setOverlayMode = this.setMode;
  returnTo(mode: UiMode): Promise<void> {
    this.mode = mode;
    return Promise.resolve();
  }
  revertMode = async (): Promise<boolean> => (await this.setMode(UiMode.MESSAGE), true);
  revertModes = this.revertMode;
  resetModeChain(): void {}
  add(): void {}
  getByName(): null {
    return null;
  }
  getMode(): UiMode {
    return this.mode;
  }
  getModeChain(): UiMode[] {
    return [];
  }
  getHandler(): undefined {}
  getMessageHandler(): object {
    return { promptLevelUpStats: () => Promise.resolve(), promptIvs: () => Promise.resolve(), clearText() {} };
  }

  showText(text: string, { callback }: TextFlow = {}): void {
    if (text) {
      this.texts.push(text);
    }
    if (callback) {
      queueMicrotask(callback);
    }
  }
  showDialogue(text: string, _name: string | undefined, flow: TextFlow): void {
    this.showText(text, flow);
  }
  showTextPromise(text: string): Promise<void> {
    this.showText(text);
    return Promise.resolve();
  }
  shouldSkipDialogue = (): boolean => false;
  clearText(): void {}
  fadeIn = (): Promise<void> => Promise.resolve();
  fadeOut = (): Promise<void> => Promise.resolve();
  playSelect(): void {}
  playError(): void {}
}
