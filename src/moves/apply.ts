/*
 * Lets a move's attributes of one class act as a listener. A question goes through them in turn
 * and comes back as one value; an event runs those that agree to apply.
 */
import { questionWatch } from "../abilities/apply";
import { type Asked, listener, type Moved, type Taken } from "../battle/moments/kinds";
import type { Intent, MoveAttr, MoveAttrName, MoveAttrOf, Question } from "./move-attr";

const NOBODY: readonly object[] = [];

type AttributeListener<K extends MoveAttrName> = Asked<
  Pick<Intent, "move"> & Omit<Taken<MoveAttrOf<K>, "answer">, "value">
> &
  Moved<Taken<MoveAttrOf<K>, "canApply"> & Taken<MoveAttrOf<K>, "apply">>;

/** The attributes of this class that the move has. */
export const attributes = <K extends MoveAttrName>(name: K): AttributeListener<K> =>
  listener(
    [name],
    (matter, value) => {
      // The facts are copied into a new object, so a changed value stays off the caller's own.
      const attrs = (matter as Intent).move.getAttrs(name) as readonly MoveAttr[];
      // Most moves have nothing to say.
      return attrs.length === 0 ? value : askMove(attrs, Object.assign({ value }, matter as Intent));
    },
    (facts) => {
      for (const attr of (facts as Intent).move.getAttrs(name) as readonly MoveAttr[]) {
        act(attr, facts as Intent);
      }
      return NOBODY;
    },
  );

function askMove(attrs: readonly MoveAttr[], question: Question<unknown, Intent>): unknown {
  questionWatch.hear?.(true);
  for (const attr of attrs) {
    // All share one question object, so a later attribute sees the value an earlier one left, and
    // their order counts.
    attr.answer(question);
  }
  questionWatch.hear?.(false);
  return question.value;
}

export function act<Facts extends Intent>(attr: MoveAttr, facts: Facts): void {
  if (attr.canApply(facts)) {
    attr.apply(facts);
  }
}
