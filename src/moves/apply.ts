import { questionWatch } from "../abilities/apply";
import {
  type Answer,
  type Facts,
  type Matter,
  type MomentName,
  moments,
  type QuestionName,
  questions,
} from "./moments";
import type { Move } from "./move";
import type { Intent, MoveAttr } from "./move-attr";

/** What a move's attributes make of a value. It changes nothing in the game. */
export function askMove<Q extends QuestionName>(
  move: Move,
  question: Q,
  matter: Matter<Q>,
  value: Answer<Q>,
): Answer<Q> {
  const attrs: readonly MoveAttr[] = move.getAttrs(questions[question].attr);
  // Most moves have nothing to say, and each hit asks them dozens of times.
  if (attrs.length === 0) {
    return value;
  }
  questionWatch.hear?.(true);
  const asked = Object.assign(matter, { move, value });
  for (const attr of attrs) {
    attr.answer(asked);
  }
  questionWatch.hear?.(false);
  return asked.value;
}

/** A move's attributes do whatever they do at this moment. */
export function tellMove<M extends MomentName>(move: Move, moment: M, facts: Facts<M>): void {
  for (const attr of move.getAttrs(moments[moment].attr) as readonly MoveAttr[]) {
    act(attr, { ...(facts as Facts<MomentName>), move });
  }
}

export function act<Facts extends Intent>(attr: MoveAttr, facts: Facts): void {
  if (attr.canApply(facts)) {
    attr.apply(facts);
  }
}
