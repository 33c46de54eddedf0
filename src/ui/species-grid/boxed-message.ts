import type Phaser from "phaser";
import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { MessageUiHandler, type TextFlow } from "../message/message-ui-handler";
import { addTextObject } from "../text/text";
import { addWindow } from "../window";

const WIDTH = 318;
const HEIGHTS = { oneLine: 28, twoLines: 44 };
const BOTTOM = 179;

/** A screen that fills the picture, with a message box of its own that is there only while it has something to say. */
export abstract class BoxedMessageUiHandler<Request = void> extends MessageUiHandler<Request> {
  #box!: Phaser.GameObjects.Container;
  #window!: Phaser.GameObjects.NineSlice;

  /** Where the box begins. */
  protected get messageTop(): number {
    return BOTTOM - this.#window.height;
  }

  protected initMessageBox(screen: Phaser.GameObjects.Container): void {
    this.#window = addWindow(1, 0, WIDTH, HEIGHTS.oneLine);
    this.message = addTextObject(8, 6, "", TextStyle.WINDOW, { maxLines: 2, wordWrap: { width: (WIDTH - 18) * 6 } });
    this.#box = globalScene.add.container(0, 0, [this.#window, this.message]).setVisible(false);
    this.initPromptSprite(this.#box);
    screen.add(this.#box);
  }

  override showText(text: string, { isAtTop, ...flow }: TextFlow & { isAtTop?: boolean } = {}): void {
    const height = this.message.getWrappedText(text).length > 1 ? HEIGHTS.twoLines : HEIGHTS.oneLine;
    this.#window.height = height;
    this.#box.setY(isAtTop ? 1 : BOTTOM - height).setVisible(text !== "");
    super.showText(text, flow);
  }

  /** Stands until the player answers it; the screen takes no other press meanwhile. */
  showNotice(text: string, onDismissed?: () => void): void {
    const dismiss = (): void => {
      this.clearText();
      this.tutorialActive = false;
      onDismissed?.();
    };
    this.tutorialActive = true;
    this.showText(text, { callback: dismiss, prompt: true });
  }

  override clearText(): void {
    this.#box.setVisible(false);
    super.clearText();
  }
}
