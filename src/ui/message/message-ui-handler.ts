import type Phaser from "phaser";
import { globalScene } from "../../core/global-scene";
import { getFrameMs } from "../../core/time";
import { AwaitableUiHandler } from "../awaitable-ui-handler";
import { type MessageCode, readMessageCodes } from "./codes";

type Callback = (() => void) | null;

/** Writes texts letter by letter, with pauses, sounds and faces in between, and waits at the prompt. */
export abstract class MessageUiHandler extends AwaitableUiHandler {
  protected message!: Phaser.GameObjects.Text;
  protected prompt: Phaser.GameObjects.Sprite | null = null;
  /** From the start of a text that ends in a prompt until the prompt is there. */
  pendingPrompt = false;
  #textTimer: Phaser.Time.TimerEvent | null = null;
  #callbackTimer: Phaser.Time.TimerEvent | null = null;

  initPromptSprite(container: Phaser.GameObjects.Container): void {
    if (!this.prompt) {
      this.prompt = globalScene.add.sprite(0, 0, "prompt").setVisible(false).setOrigin(0);
      container.add(this.prompt);
    }
  }

  /** `delay` is the time for each letter; 0 shows all at once. */
  showText(
    text: string,
    delay?: number | null,
    callback?: Callback,
    callbackDelay?: number | null,
    prompt?: boolean | null,
    promptDelay?: number | null,
  ): void {
    this.#write(text, delay, callback, callbackDelay, prompt, promptDelay);
  }

  showDialogue(
    text: string,
    _name?: string,
    delay?: number | null,
    callback?: Callback,
    callbackDelay?: number | null,
    prompt?: boolean | null,
    promptDelay?: number | null,
  ): void {
    this.#write(text, delay, callback, callbackDelay, prompt, promptDelay);
  }

  isTextAnimationInProgress(): boolean {
    return !!this.#textTimer && this.#textTimer.repeatCount < this.#textTimer.repeat;
  }

  clearPromptState(): void {
    this.pendingPrompt = false;
    this.awaitingActionInput = false;
    this.onActionInput = null;
    this.prompt?.anims?.stop();
    this.prompt?.setVisible(false);
  }

  clearText(): void {
    this.#stopTimers();
    this.clearPromptState();
    this.message.setText("");
  }

  override destroy(): void {
    this.#stopTimers();
    this.onActionInput = null;
  }

  #stopTimers(): void {
    this.#textTimer?.remove();
    this.#callbackTimer?.remove();
    this.#textTimer = null;
    this.#callbackTimer = null;
  }

  #write(
    source: string,
    delay: number | null | undefined,
    callback: Callback | undefined,
    callbackDelay: number | null | undefined,
    prompt: boolean | null | undefined,
    promptDelay: number | null | undefined,
  ): void {
    this.clearPromptState();
    const { text: bare, codes } = readMessageCodes(source ?? "");
    const text = this.#breakLines(bare);
    this.#stopTimers();
    this.pendingPrompt = !!prompt;
    const finish = prompt
      ? () => this.#later(promptDelay, () => this.showPrompt(callback, callbackDelay))
      : (callback ?? null);
    if (delay === 0) {
      this.message.setText(text);
      finish?.();
      return;
    }
    this.message.setText("");
    this.#type(text, codes, delay ?? DEFAULT_LETTER_MS, () => {
      if (finish) {
        this.#later(prompt ? null : callbackDelay, finish);
      }
    });
  }

  #later(delay: number | null | undefined, action: () => void): void {
    if (delay) {
      this.#callbackTimer = globalScene.time.delayedCall(delay, () => {
        this.#callbackTimer = null;
        action();
      });
    } else {
      action();
    }
  }

  #type(text: string, codes: MessageCode[], delay: number, finish: () => void): void {
    let written = 0;
    const timer = globalScene.time.addEvent({
      delay,
      repeat: text.length,
      callback: () => {
        const at = written++;
        this.message.setText(text.slice(0, at));
        const here = codes.filter((code) => code.at === at);
        this.#holdFor(timer, here, () => {
          for (const { kind, value } of here) {
            if (kind === "c") {
              void globalScene.charSprite.setVariant(value);
            } else if (kind === "s") {
              globalScene.playSound(value);
            }
          }
          if (at === text.length) {
            finish();
          }
        });
      },
    });
    this.#textTimer = timer;
  }

  /** Stops the writing for a pause, or behind a fade to black. */
  #holdFor(timer: Phaser.Time.TimerEvent, codes: MessageCode[], resume: () => void): void {
    const framesOf = (kind: string): number =>
      Number.parseInt(codes.find((code) => code.kind === kind)?.value ?? "", 10) || 0;
    const pause = framesOf("d");
    const fade = framesOf("f");
    if (!pause && !fade) {
      resume();
      return;
    }
    timer.paused = true;
    const go = (): void => {
      // A text that has been given up must not go on.
      if (this.#textTimer === timer) {
        timer.paused = false;
        resume();
      }
    };
    const wait = (milliseconds: number): Promise<void> =>
      new Promise((resolve) => {
        globalScene.time.delayedCall(milliseconds, resolve);
      });
    if (pause) {
      void wait(getFrameMs(pause)).then(go);
      return;
    }
    const ui = this.getUi();
    void wait(150)
      .then(() => ui.fadeOut(750))
      .then(() => wait(getFrameMs(fade)))
      .then(() => ui.fadeIn(500))
      .then(go);
  }

  /** Breaks lines beforehand, so that no word jumps down while it is being written. */
  #breakLines(text: string): string {
    let broken = "";
    let lines = 1;
    for (const [i, word] of text.split(" ").entries()) {
      const joint = i === 0 ? "" : " ";
      const needed = this.message.getWrappedText(`${broken}${joint}${word}`).length;
      if (word.includes("\n")) {
        broken += joint + word;
        lines = needed;
      } else if (needed > lines) {
        broken += `\n${word}`;
        lines = needed;
      } else {
        broken += joint + word;
      }
    }
    return broken;
  }

  /** The arrow behind the last word; the next press goes on. */
  showPrompt(callback?: Callback, callbackDelay?: number | null): void {
    this.clearPromptState();
    if (this.prompt) {
      this.#placePrompt(this.prompt);
      this.prompt.play("prompt");
    }
    this.awaitingActionInput = true;
    this.onActionInput = () => {
      this.prompt?.anims?.stop();
      this.prompt?.setVisible(false);
      if (callback) {
        this.#later(callbackDelay, callback);
      }
    };
  }

  #placePrompt(prompt: Phaser.GameObjects.Sprite): void {
    const lines = this.message.getWrappedText(this.message.text);
    const ruler = globalScene.add
      .text(0, 0, lines.at(-1) ?? "", { fontFamily: "virelle", fontSize: "96px" })
      .setScale(this.message.scale);
    const x = this.message.x + ruler.displayWidth + 2;
    const y = this.message.y + (lines.length - 1) * 18 + 2;
    ruler.destroy();
    // Below the second line nothing is seen any more.
    if (x > 296 && lines.length === 1) {
      prompt.setPosition(this.message.x, y + 18);
    } else {
      prompt.setPosition(Math.min(x, 299), y);
    }
  }
}

const DEFAULT_LETTER_MS = 20;
