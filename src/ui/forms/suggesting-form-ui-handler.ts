import type Phaser from "phaser";
import { UiMode } from "../../core/enums/ui-mode";
import { type TextFormRequest, TextFormUiHandler } from "./text-form-ui-handler";

const MAX_LENGTH = 255;
const VISIBLE = 5;

/** A form for a long text, with a list of what the player may mean below it while they type. */
export abstract class SuggestingFormUiHandler<
  Request extends TextFormRequest = TextFormRequest,
> extends TextFormUiHandler<Request> {
  abstract getSuggestions(typed: string): string[];
  /** What stands in the field after a suggestion has been taken. */
  protected abstract complete(typed: string, suggestion: string): string;

  override getWidth(): number {
    return 300;
  }

  override show(request: Request): boolean {
    this.prepare();
    this.updateFields(this.getInputFieldConfigs(), true);
    const input = this.inputs[0]!;
    input.maxLength = MAX_LENGTH;
    input.resize(1150, 116);
    (this.inputContainers[0]!.list[0] as Phaser.GameObjects.NineSlice).setSize(200, 16);
    super.show(request);
    input.on("key", (event: KeyboardEvent) => {
      if (this.#isCovered && (event.key === "Escape" || event.key === " ")) {
        void this.#closeList();
        if (event.key === "Escape") {
          // Would leave the form.
          event.preventDefault();
        }
      }
    });
    input.on("textchange", (typed: string, change: string) => void this.#suggest(typed, change));
    return true;
  }

  /** The first press only closes the list. */
  protected override pressButton(place: number): boolean {
    if (this.#isCovered) {
      void this.#closeList();
      return false;
    }
    return super.pressButton(place);
  }

  get #isCovered(): boolean {
    return this.getUi().getMode() === UiMode.AUTO_COMPLETE;
  }

  async #closeList(): Promise<void> {
    if (this.#isCovered) {
      await this.getUi().revertMode();
    }
  }

  async #suggest(typed: string, change: string): Promise<void> {
    await this.#closeList();
    const suggestions = typed ? this.getSuggestions(typed) : [];
    if (!suggestions.length) {
      return;
    }
    const isWriting = change.startsWith("insert") || change === "deleteContentBackward";
    const options = suggestions.map((label) => ({
      label,
      keepOpen: true,
      handler: () => {
        if (isWriting) {
          this.inputs[0]!.setText(this.complete(typed, label));
        }
        // A tap on the list has taken the focus away.
        this.inputs[0]!.focus();
        void this.#closeList();
        return true;
      },
    }));
    const list = { options, maxOptions: VISIBLE, form: this.modalContainer };
    void this.getUi().setOverlayMode(UiMode.AUTO_COMPLETE, list);
  }
}
