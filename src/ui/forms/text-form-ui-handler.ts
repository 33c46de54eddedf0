import type { InputFieldConfig } from "./form-modal-ui-handler";
import { FormModalUiHandler } from "./form-modal-ui-handler";
import type { ModalConfig } from "./modal-ui-handler";

/** What a form starts with: a text, or a creature's name. */
type Named = string | { getNameToRender(): string };

/** Asks for one text, and hands it over as base 64 of its percent encoding. */
export abstract class TextFormUiHandler extends FormModalUiHandler {
  abstract getFieldLabel(): string;

  getInputFieldConfigs(): InputFieldConfig[] {
    return [{ label: this.getFieldLabel() }];
  }

  getWidth(): number {
    return 160;
  }

  override getReadableErrorMessage(error: string): string {
    const colon = error.indexOf(":");
    return super.getReadableErrorMessage(colon > 0 ? error.slice(0, colon) : error);
  }

  /** What the caller gets for what was typed. */
  protected getAnswer(typed: string): string {
    return typed;
  }

  override show(args: unknown[]): boolean {
    if (!super.show(args)) {
      return false;
    }
    const [{ buttonActions }, initial = ""] = args as [ModalConfig, Named?];
    const [submit] = buttonActions;
    this.inputs[0]!.setText(typeof initial === "string" ? initial : initial.getNameToRender());
    this.submitAction = submit
      ? () => {
          this.sanitizeInputs();
          submit(encode(this.getAnswer(this.inputs[0]!.text)));
        }
      : null;
    return true;
  }
}

/** The length limit may have cut a character in two; halves can't be encoded. */
const encode = (text: string): string => btoa(encodeURIComponent(text.replace(/\p{Surrogate}/gu, "")));
