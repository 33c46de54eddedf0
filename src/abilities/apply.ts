import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";
import type { AbAttr, AbAttrName, AbAttrOf, AbilityUse, Question } from "./ab-attr";
import type { Ability } from "./ability";
import { isAbilitySilenced, isAbilityWorking } from "./availability";
import { type Asked, listener, type Moved, type Taken } from "../battle/moments/kinds";

type Whose = "critter" | "user" | "target";
/** What a method of the attribute takes, apart from whose ability it is. */
type Needed<K extends AbAttrName, Method extends "answer" | "apply"> = Omit<
  Taken<AbAttrOf<K>, "canApply"> & Taken<AbAttrOf<K>, Method>,
  keyof Question
>;

type AbilityListener<W extends Whose, K extends AbAttrName> = Asked<Record<W, Critter> & Needed<K, "answer">> &
  Moved<Record<W, Critter> & Needed<K, "apply">>;

const abilityOf =
  <W extends Whose>(whose: W) =>
  <K extends AbAttrName>(name: K, options?: Options): AbilityListener<W, K> =>
    listener(
      [name],
      (matter, value, witness) => {
        const critter = (matter as Record<W, Critter>)[whose];
        // Nearly always there is nobody to ask, and this happens many times for every hit. So `assign` makes the copies:
        // spreading records of many shapes takes ten times as long.
        return critter.getAbility().hasAttr(name) || critter.hasPassive()
          ? askAbilities(critter, name, matter, value, witness)
          : value;
      },
      (facts) => {
        const critter = (facts as Record<W, Critter>)[whose];
        const use: AbilityUse = Object.assign({ critter, passive: false }, facts);
        tellSide(name, use, options);
        use.passive = true;
        tellSide(name, use, options);
        return NOBODY;
      },
    );

/** The abilities of whom the moment is about, by their attributes of this class. */
export const ability = abilityOf("critter");
/** Those of whoever uses the move. */
export const usersAbility = abilityOf("user");
/** Those of whoever is hit. */
export const targetsAbility = abilityOf("target");

const NOBODY: readonly object[] = [];

/** Tells of an ability just gained on the field. */
export function tellAbilityGained(critter: Critter, passive = false): void {
  tellSide("PostSummonAbAttr", { critter, passive }, { onGain: true });
}

/** Tells of an ability about to be lost on the field. */
export function tellAbilityLost(critter: Critter, passive = false): void {
  tellSide("PreLeaveFieldAbAttr", { critter, passive });
}

/** Tests hear when a question begins and ends, and see that nothing happens in between. */
export const questionWatch: { hear: ((hasBegun: boolean) => void) | null } = { hear: null };

function askAbilities(critter: Critter, name: AbAttrName, matter: object, value: unknown, witness?: Witness): unknown {
  questionWatch.hear?.(true);
  const question: Question = Object.assign({ critter, passive: false, value }, matter);
  for (const passive of [false, true]) {
    question.passive = passive;
    for (const ability of getAbilities(critter, name, passive)) {
      answer(ability, name, question, witness);
    }
  }
  questionWatch.hear?.(false);
  return question.value;
}

function answer(ability: Ability, name: AbAttrName, question: Question, witness?: Witness): void {
  if (acts(ability, question)) {
    for (const attr of ability.getAttrs(name) as AbAttr[]) {
      if (holds(attr, question)) {
        attr.answer(question);
        witness?.note(attr, question);
      }
    }
  }
}

/** Remembers which abilities had a say in answers, until these take effect. */
export class Witness {
  readonly #heard: ([attr: AbAttr, use: Question] | string)[] = [];
  /** Something happens in place of the usual words. */
  isAnswered = false;

  note(attr: AbAttr, use: Question): void {
    this.#heard.push([attr, { ...use }]);
  }

  noteText(text: string): void {
    this.#heard.push(text);
  }

  /** What would be said. */
  getMessages(): string[] {
    return this.#heard.flatMap((heard) =>
      typeof heard === "string" ? heard : (heard[0].getTriggerMessage(heard[1]) ?? []),
    );
  }

  speak(): void {
    for (const heard of this.#heard.splice(0)) {
      if (typeof heard === "string") {
        globalScene.queueMessage(heard);
      } else {
        act(...heard);
      }
    }
    // What comes of the answer follows whatever waits already, such as the faint of whoever the strike has felled.
    globalScene.clearPhaseQueueSplice();
  }
}

interface Options {
  /** The owner answers its own faint: the lack of HP silences nothing. */
  afterFaint?: boolean;
  /** Attributes that answer only to a real entry stay out, and their ability with them. */
  onGain?: boolean;
}

const NO_ABILITIES: readonly Ability[] = [];

function getAbilities(critter: Critter, name: AbAttrName, passive: boolean): readonly Ability[] {
  if (passive) {
    return critter.hasPassive()
      ? critter.getAllPassiveAbilities().filter((ability) => ability.hasAttr(name))
      : NO_ABILITIES;
  }
  const ability = critter.getAbility();
  return ability.hasAttr(name) ? [ability] : NO_ABILITIES;
}

/** Whether an ability acts now. Of several it is asked when its turn comes, as one may prepare the next. */
function acts(ability: Ability, { critter, passive }: AbilityUse, { afterFaint, onGain }: Options = {}): boolean {
  if (!isAbilityWorking(critter, ability, afterFaint)) {
    return false;
  }
  // Triple passives are above all that follows.
  return (
    (passive && !!critter.customCritterData.triplePassives?.length) ||
    (!isAbilitySilenced(critter, ability) &&
      !(passive && ability.id === critter.getAbility().id) &&
      !(onGain && ability.getAttrs("PostSummonAbAttr").some((attr) => !attr.shouldActivateOnGain())))
  );
}

function holds(attr: AbAttr, use: AbilityUse): boolean {
  const condition = attr.getCondition();
  return (!condition || condition(use.critter)) && attr.canApply(use);
}

/** Lets the attributes of one class act, for the side that `use` names. */
function tellSide(name: AbAttrName, use: AbilityUse, options?: Options): void {
  for (const ability of getAbilities(use.critter, name, use.passive)) {
    if (acts(ability, use, options)) {
      for (const attr of ability.getAttrs(name) as AbAttr[]) {
        if (holds(attr, use)) {
          act(attr, use);
        }
      }
    }
  }
  globalScene.clearPhaseQueueSplice();
}

function act(attr: AbAttr, use: AbilityUse): void {
  const { critter, passive } = use;
  const { id } = attr.ability;
  // The display ends the splice. Without it the phases of the effect run in reverse, and before the message.
  globalScene.setPhaseQueueSplice();
  if (attr.showAbility) {
    globalScene.queueAbilityDisplay(critter, passive, true, id);
  }
  const message = attr.getTriggerMessage(use);
  if (message) {
    globalScene.queueMessage(message);
  }
  attr.apply(use);
  if (attr.showAbility) {
    globalScene.queueAbilityDisplay(critter, passive, false, id);
  }
  for (const record of [critter.summonData, critter.battleData]) {
    if (record && !record.abilitiesApplied.includes(id)) {
      record.abilitiesApplied.push(id);
    }
  }
  globalScene.clearPhaseQueueSplice();
}

/** The enemy's choices reckon with a creature's ability from now on. */
export function setAbilityRevealed(critter: Critter): void {
  if (critter.battleData) {
    critter.battleData.abilityRevealed = true;
  }
}
