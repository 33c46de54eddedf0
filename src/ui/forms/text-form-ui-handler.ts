import type { InputFieldConfig } from "./form-modal-ui-handler";
import { FormModalUiHandler } from "./form-modal-ui-handler";
import type { ModalConfig } from "./modal-ui-handler";

export interface TextFormRequest extends ModalConfig {
  /** What stands in the field at first. */
  text?: string;
}

/** Asks for one text, and hands it over as base 64 of its percent encoding. */
export abstract class TextFormUiHandler<
  Request extends TextFormRequest = TextFormRequest,
> extends FormModalUiHandler<Request> {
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

  override show(request: Request): boolean {
    super.show(request);
    const [submit] = request.buttonActions;
    this.inputs[0]!.setText(request.text ?? "");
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
