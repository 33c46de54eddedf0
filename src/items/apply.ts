import { questionWatch } from "../abilities/apply";
import { type Asked, type Holder, type Intent, listener, type Moved } from "../battle/moments/kinds";
import { globalScene } from "../core/global-scene";
import { randSeedInt } from "../core/random";
import type { Critter } from "../field/critter";
import type { ItemQuestion, ModifierName, ModifierOf, PersistentModifier } from "./modifier";
import { findOnSide } from "./sides";

/** A method of one of the classes, as something that takes what it needs. */
type Taker<Item, Method extends string> =
  Item extends Record<Method, (record: infer Needed) => unknown> ? (record: Needed) => void : never;
/** What is enough for the method of every one of the classes. */
type EnoughFor<K extends ModifierName, Method extends string> =
  Taker<ModifierOf<K>, Method> extends (record: infer All) => void ? All : never;
type Needed<K extends ModifierName, Method extends "answer" | "apply"> = Omit<
  EnoughFor<K, "shouldApply"> & EnoughFor<K, Method>,
  keyof ItemQuestion
>;
type ItemListener<K extends ModifierName> = Asked<Needed<K, "answer">> & Moved<Needed<K, "apply">>;
/** What the holder's move brings. */
type Used<Needs> = Omit<Needs, "critter"> & { user: Critter };

/** Items of these classes, one class after the other: those of the creature's side, or the player's where there is none. */
export const items = <K extends ModifierName>(...names: K[]): ItemListener<K> =>
  listener(
    names,
    (matter, value) => askItems(names, (matter as Partial<Holder>).critter, matter, value),
    (facts, isFirstEnough) => tellItems(names, facts, isFirstEnough),
  );

/** Those of whoever uses the move. */
export const usersItems = <K extends ModifierName>(
  ...names: K[]
): Asked<Used<Needed<K, "answer">>> & Moved<Used<Needed<K, "apply">>> =>
  listener(
    names,
    (matter, value) => askItems(names, (matter as Intent).user, matter, value),
    (facts, isFirstEnough) =>
      tellItems(names, Object.assign({ critter: (facts as Intent).user }, facts), isFirstEnough),
  );

/** The same as `items`, but who is first to try is left to chance. */
export const itemsInAnyOrder = <K extends ModifierName>(name: K): ItemListener<K> =>
  listener([name], items(name).ask, (facts) => shuffle(getReady(name, facts)).filter((item) => item.apply(facts)));

function askItems(
  names: readonly ModifierName[],
  critter: Critter | undefined,
  matter: object,
  value: unknown,
): unknown {
  let answer = value;
  for (const name of names) {
    const found = findOnSide(critter?.isPlayer() ?? true, name) as readonly PersistentModifier[];
    // Nearly always there is nobody to ask.
    if (found.length > 0) {
      answer = askAll(found, Object.assign({ critter, value: answer }, matter));
    }
  }
  return answer;
}

function askAll(found: readonly PersistentModifier[], question: ItemQuestion): unknown {
  questionWatch.hear?.(true);
  for (const item of found) {
    if (item.shouldApply(question)) {
      item.answer(question);
    }
  }
  questionWatch.hear?.(false);
  return question.value;
}

function tellItems(names: readonly ModifierName[], facts: object, isFirstEnough: boolean): PersistentModifier[] {
  const actors: PersistentModifier[] = [];
  for (const name of names) {
    for (const item of getReady(name, facts)) {
      if (item.apply(facts)) {
        actors.push(item);
        if (isFirstEnough) {
          return actors;
        }
      }
    }
  }
  return actors;
}

const isOfPlayer = ({ critter }: { critter?: Critter }): boolean => critter?.isPlayer() ?? true;

const getReady = (name: ModifierName, facts: object): PersistentModifier[] =>
  (findOnSide(isOfPlayer(facts), name) as readonly PersistentModifier[]).filter((item) => item.shouldApply(facts));

/** By draws of its own. */
function shuffle(ready: PersistentModifier[]): PersistentModifier[] {
  const left = [...ready];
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
