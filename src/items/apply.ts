import { questionWatch } from "../abilities/apply";
import { globalScene } from "../core/global-scene";
import { randSeedInt } from "../core/random";
import type { Critter } from "../field/critter";
import { type ItemQuestion, modifierClasses, type ModifierName, type PersistentModifier } from "./modifier";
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

/** What the items make of a value. It changes nothing in the game. */
export function askItems<Q extends QuestionName>(question: Q, matter: Matter<Q>, value: Answer<Q>): Answer<Q> {
  const items = getItems(matter);
  if (items.length === 0) {
    return value;
  }
  questionWatch.hear?.(true);
  const asked: ItemQuestion = Object.assign(matter, { value });
  for (const name of questions[question]) {
    for (const item of modifierClasses.filter(items, name)) {
      if (item.shouldApply(asked)) {
        item.answer(asked);
      }
    }
  }
  questionWatch.hear?.(false);
  return asked.value as Answer<Q>;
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

/** Of the creature's side, or of the player's when no creature is named. */
function getItems({ critter }: { critter?: Critter }): PersistentModifier[] {
  return critter && !critter.isPlayer() ? globalScene.enemyModifiers : globalScene.modifiers;
}

function getReady(name: ModifierName, facts: object): PersistentModifier[] {
  return modifierClasses.filter(getItems(facts), name).filter((item) => item.shouldApply(facts));
}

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
