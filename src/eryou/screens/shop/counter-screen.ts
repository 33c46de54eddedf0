import type Phaser from "phaser";
import { Button } from "../../../core/enums/button";
import type { EryouActionResult } from "../../result";
import { concludeAction } from "../conclude";
import { eryouBackdrop } from "../kit/frames";
import { EryouList } from "../kit/list";
import { EryouPanel } from "../kit/panel";
import { EryouTitleBand } from "../kit/title-band";
import { EryouScreen, isBackSwipe, type WayBack } from "../screen";

/** A screen that takes the lobby's place, where the player trades: a list on the left, and the rest drawn anew each time. */
export abstract class CounterScreen extends EryouScreen<WayBack> {
  /** What came of the last press, until the cursor moves. */
  protected message = "";
  protected titleBand!: EryouTitleBand;
  protected list!: EryouList;
  /** Covers the screen, so that its places are the screen's. */
  protected panel!: EryouPanel;
  #onBack!: () => void;

  protected abstract render(): void;

  protected abstract confirmRow(index: number): void;

  /** For `setup`. */
  protected build(name: string, listHeight: number, windows: Phaser.GameObjects.GameObject[]): void {
    this.titleBand = new EryouTitleBand(() => this.ifOpen(() => this.goBack()));
    this.list = new EryouList(4, 27, 106, listHeight, {
      onSelect: () => this.answer(""),
    });
    this.panel = new EryouPanel(0, 0, 314);
    this.createContainer(name, [eryouBackdrop(), this.titleBand, ...windows, this.list, this.panel]);
  }

  override show(request: WayBack): boolean {
    this.#onBack = request.onBack;
    super.show(request);
    this.message = "";
    this.render();
    return true;
  }

  protected onButton(button: Button): boolean {
    switch (button) {
      case Button.UP:
      case Button.DOWN: {
        const moved = this.list.move(button === Button.UP ? -1 : 1);
        if (!moved) {
          this.getUi().playError();
        }
        return moved;
      }
      case Button.ACTION:
      case Button.SUBMIT:
        this.confirmRow(this.list.getCursor());
        return true;
      case Button.CANCEL:
        this.goBack();
        return true;
      default:
        return false;
    }
  }

  protected override onSwipe(dx: number, dy: number): void {
    if (isBackSwipe(dx, dy)) {
      this.goBack();
    }
  }

  /** What a tap on the panel calls. */
  protected onTap(act: () => void): () => void {
    return () => this.ifOpen(act);
  }

  protected answer(message: string): void {
    this.message = message;
    this.getUi().playSelect();
    this.render();
  }

  /** Shows what came of a deal, and saves one that was made. */
  protected settle(result: EryouActionResult): void {
    this.message = result.message;
    concludeAction(result);
    this.render();
  }

  protected goBack(): void {
    this.close();
  }

  close(): void {
    if (this.isOpen()) {
      this.busy = true;
      this.getUi().playSelect();
      this.#onBack();
    }
  }

  override clear(): void {
    super.clear();
    this.panel.wipe();
  }
}
