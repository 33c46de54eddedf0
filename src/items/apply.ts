import { questionWatch } from "../abilities/apply";
import { globalScene } from "../core/global-scene";
import { randSeedInt } from "../core/random";
import type { Critter } from "../field/critter";
import type { ItemQuestion, ModifierName, PersistentModifier } from "./modifier";
import {
  type Actor,
  type Answer,
  type Facts,
  inRandomOrder,
  type Matter,
  type MomentName,
  moments,
  type QuestionName,
  questions,
} from "./moments";
import { findOnSide } from "./sides";

/** What the items make of a value. It changes nothing in the game. */
export function askItems<Q extends QuestionName>(question: Q, matter: Matter<Q>, value: Answer<Q>): Answer<Q> {
  const isPlayer = isOfPlayer(matter);
  let answer = value;
  for (const name of questions[question]) {
    const items: readonly PersistentModifier[] = findOnSide(isPlayer, name);
    // Nearly always there is nobody to ask.
    if (items.length > 0) {
      answer = askAll(items, matter, answer) as Answer<Q>;
    }
  }
  return answer;
}

function askAll(items: readonly PersistentModifier[], matter: object, value: unknown): unknown {
  questionWatch.hear?.(true);
  const question: ItemQuestion = Object.assign(matter, { value });
  for (const item of items) {
    if (item.shouldApply(question)) {
      item.answer(question);
    }
  }
  questionWatch.hear?.(false);
  return question.value;
}

/** Items act, queue and show whatever they do at this moment. Answers those that took effect. */
export function tellItems<M extends MomentName>(moment: M, facts: Facts<M>): Actor<M>[] {
  return moments[moment].flatMap((name) => {
    const ready = getReady(name, facts);
    return (inRandomOrder.has(moment) ? shuffle(ready) : ready).filter((item) => item.apply(facts));
  }) as Actor<M>[];
}

/** The same, but only until one has taken effect. */
export function tellFirstItem<M extends MomentName>(moment: M, facts: Facts<M>): Actor<M> | undefined {
  for (const name of moments[moment]) {
    const actor = getReady(name, facts).find((item) => item.apply(facts));
    if (actor) {
      return actor as Actor<M>;
    }
  }
  return undefined;
}

/** The items are those of the creature's side. Where no creature is named, they are the player's. */
const isOfPlayer = ({ critter }: { critter?: Critter }): boolean => critter?.isPlayer() ?? true;

const getReady = (name: ModifierName, facts: object): PersistentModifier[] =>
  (findOnSide(isOfPlayer(facts), name) as readonly PersistentModifier[]).filter((item) => item.shouldApply(facts));

/** By draws of its own. */
function shuffle(items: PersistentModifier[]): PersistentModifier[] {
  const left = [...items];
  const shuffled: PersistentModifier[] = [];
  globalScene.executeWithSeedOffset(
    () => {
      while (left.length > 0) {
        shuffled.push(...left.splice(randSeedInt(left.length), 1));
      }
    },
    globalScene.currentBattle!.turn << 4,
    globalScene.waveSeed,
  );
  return shuffled;
}
