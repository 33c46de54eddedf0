import { UiHandler } from "../../ui-handler";

export interface TurnRequest {
  /** Of the creature whose command is asked for. */
  fieldIndex: number;
}

/** A screen that opens for one place on the field. The first place has a cursor of its own, all others share one. */
export abstract class TurnScreen<Request extends TurnRequest = TurnRequest> extends UiHandler<Request> {
  protected fieldIndex = 0;
  #cursor2 = 0;

  override show(request: Request): boolean {
    this.fieldIndex = request.fieldIndex;
    return super.show(request);
  }

  override getCursor(): number {
    return this.fieldIndex ? this.#cursor2 : this.cursor;
  }

  override setCursor(cursor: number): boolean {
    if (!this.fieldIndex) {
      return super.setCursor(cursor);
    }
    const moved = this.#cursor2 !== cursor;
    this.#cursor2 = cursor;
    return moved;
  }

  /** The screen opens on its first choice the next time, whichever place it was open for last. */
  forgetCursor(fieldIndex: number): void {
    if (fieldIndex) {
      this.#cursor2 = 0;
    } else {
      this.cursor = 0;
    }
  }
}
