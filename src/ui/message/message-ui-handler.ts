import type Phaser from "phaser";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";
import { wait } from "../../core/rendering/tween";
import { getFrameMs } from "../../core/time";
import { AwaitableUiHandler } from "../awaitable-ui-handler";
import { type MessageCode, readMessageCodes } from "./codes";
import { layOutPages, type MessagePage } from "./pages";

type Callback = (() => void) | null;

/** How a text comes, and what comes after it. */
export interface TextFlow {
  /** For each letter; 0 shows all at once. */
  delay?: number | null;
  callback?: Callback;
  callbackDelay?: number | null;
  /** It stands until a press. */
  prompt?: boolean | null;
  promptDelay?: number | null;
}

const DEFAULT_LETTER_MS = 20;
/** How long a page stands that no prompt ends. */
const READING_MS = 1200;
/** Beside lower lines, such as a squad battle's, the arrow is half its size. */
const SMALL_LINE = 8;
/** So is it behind a line that leaves less of its width free: then it just fits between the text and the frame. */
const PROMPT_ROOM = 5;

/** Writes texts letter by letter, with pauses, sounds and faces in between, and waits at the prompt. */
export abstract class MessageUiHandler<Request = void> extends AwaitableUiHandler<Request> {
  protected message!: Phaser.GameObjects.Text;
  protected prompt: Phaser.GameObjects.Sprite | null = null;
  /** From the start of a text that ends in a prompt until the prompt is there. */
  pendingPrompt = false;
  #textTimer: Phaser.Time.TimerEvent | null = null;
  #callbackTimer: Phaser.Time.TimerEvent | null = null;
  /** The steps that the text's timer has made. */
  #written = 0;

  initPromptSprite(container: Phaser.GameObjects.Container): void {
    if (!this.prompt) {
      this.prompt = globalScene.add.sprite(0, 0, "prompt").setVisible(false).setOrigin(0);
      container.add(this.prompt);
    }
  }

  showText(text: string, flow: TextFlow = {}): void {
    this.#write(text, flow);
  }

  showDialogue(text: string, _name?: string, flow: TextFlow = {}): void {
    this.#write(text, flow);
  }

  override get isWaitingForAction(): boolean {
    return this.awaitingActionInput || super.isWaitingForAction;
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
    if (this.#textTimer) {
      stop(this.#textTimer);
    }
    this.#callbackTimer?.remove();
    this.#textTimer = null;
    this.#callbackTimer = null;
  }

  #write(source: string, { delay, callback, callbackDelay, prompt, promptDelay }: TextFlow): void {
    const { text, codes } = readMessageCodes(source ?? "");
    // What appears at once and waits for nothing has no time for a second page.
    const pages = delay === 0 && !prompt ? [{ text, codes }] : layOutPages(this.message, text, codes);
    const finish = (isLast: boolean, next: () => void): void => {
      if (!isLast) {
        return prompt ? this.showPrompt(next) : this.#later(fixedInt(READING_MS), next);
      }
      if (prompt) {
        this.#later(promptDelay, () => this.showPrompt(callback, callbackDelay));
      } else if (callback) {
        this.#later(delay === 0 ? null : callbackDelay, callback);
      }
    };
    const writePage = (i: number): void => {
      this.clearPromptState();
      this.#stopTimers();
      this.pendingPrompt = !!prompt;
      this.#type(pages[i]!, delay ?? DEFAULT_LETTER_MS, () => finish(i === pages.length - 1, () => writePage(i + 1)));
    };
    writePage(0);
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

  #type({ text, codes }: MessagePage, delay: number, finish: () => void): void {
    const tint = codes.find(({ kind }) => kind === "t")?.value ?? "ffffff";
    this.message.setText(delay === 0 ? text : "").setTint(Number.parseInt(tint, 16));
    if (delay === 0) {
      finish();
      return;
    }
    this.#written = 0;
    const timer = globalScene.time.addEvent({
      delay,
      loop: true,
      callback: () => {
        // The engine makes up for all steps of a frame, even when one of them has paused the timer.
        if (timer.paused) {
          return;
        }
        const at = this.#written++;
        this.message.setText(text.slice(0, at));
        const here = codes.filter((code) => code.at === at);
        this.#holdFor(timer, here, () => {
          here.forEach(act);
          if (at === text.length) {
            stop(timer);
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

  /** Level with the small letters of the last line. */
  #placePrompt(prompt: Phaser.GameObjects.Sprite): void {
    const { message } = this;
    const lines = message.getWrappedText();
    const width = message.context.measureText(lines.at(-1)!).width * message.scaleX;
    const pitch = (message.getTextMetrics().fontSize + message.lineSpacing) * message.scaleY;
    const isFull = width > (message.style.wordWrapWidth || Infinity) / 6 - PROMPT_ROOM;
    const scale = isFull || pitch < SMALL_LINE ? 0.5 : 1;
    const y = message.y + (lines.length - 0.55) * pitch - 3 * scale;
    prompt.setScale(scale).setPosition(Math.round(message.x + width + 2), Math.round(y));
  }
}

/** Left to itself, the clock keeps a timer for ever that ends while it is paused or is making up for lost steps. */
function stop(timer: Phaser.Time.TimerEvent): void {
  timer.remove();
  globalScene.time.removeEvent(timer);
}

function act({ kind, value }: MessageCode): void {
  if (kind === "c") {
    void globalScene.charSprite.setVariant(value);
  } else if (kind === "s") {
    globalScene.playSound(value);
  }
}
