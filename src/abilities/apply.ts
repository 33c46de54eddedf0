import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";
import type { AbAttr, AbAttrName, AbilityUse, Question } from "./ab-attr";
import type { Ability } from "./ability";
import { isAbilitySilenced, isAbilityWorking } from "./availability";
import {
  type Answer,
  type Facts,
  type Matter,
  type MomentName,
  moments,
  type QuestionName,
  questions,
} from "./moments";

/** A creature's abilities act, queue and show whatever they do at this moment. */
export function tell<M extends MomentName>(
  critter: Critter,
  moment: M,
  ...[facts]: object extends Facts<M> ? [facts?: Facts<M>] : [facts: Facts<M>]
): void {
  const { attr, afterFaint } = moments[moment];
  const use: AbilityUse = { critter, passive: false, ...facts };
  tellSide(attr, use, { afterFaint });
  use.passive = true;
  tellSide(attr, use, { afterFaint });
}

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

/**
 * What a creature's abilities make of a value. It changes nothing in the game. Whoever acts upon the answer brings a
 * witness, and lets it speak afterwards.
 */
export function ask<Q extends QuestionName>(
  critter: Critter,
  question: Q,
  matter: Matter<Q>,
  value: Answer<Q>,
  witness?: Witness,
): Answer<Q> {
  const { attr: name } = questions[question];
  // Nearly always there is nobody to ask, and this happens many times for every hit.
  if (!critter.getAbility().hasAttr(name) && !critter.hasPassive()) {
    return value;
  }
  questionWatch.hear?.(true);
  // A copy of what the caller has just made would take longer than the answers.
  const use: Question = Object.assign(matter, { critter, passive: false, value });
  for (const passive of [false, true]) {
    use.passive = passive;
    for (const ability of getAbilities(name, use)) {
      if (acts(ability, use)) {
        for (const attr of ability.getAttrs(name) as AbAttr[]) {
          if (holds(attr, use)) {
            attr.answer(use);
            witness?.note(attr, use);
          }
        }
      }
    }
  }
  questionWatch.hear?.(false);
  return use.value as Answer<Q>;
}

/** Asks for whoever acts upon the answer at once: the abilities that had a say show themselves and act. */
export function decide<Q extends QuestionName>(
  critter: Critter,
  question: Q,
  matter: Matter<Q>,
  value: Answer<Q>,
): Answer<Q> {
  const witness = new Witness();
  const answer = ask(critter, question, matter, value, witness);
  witness.speak();
  return answer;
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

function getAbilities(name: AbAttrName, { critter, passive }: AbilityUse): readonly Ability[] {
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
  for (const ability of getAbilities(name, use)) {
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
