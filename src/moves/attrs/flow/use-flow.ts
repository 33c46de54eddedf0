import { decide } from "../../../battle/moments";
import { HitResult, MoveEffectTrigger, type MoveTarget } from "../../../core/enums/move";
import { globalScene } from "../../../core/global-scene";
import { toDamageValue } from "../../../core/numbers";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import type { MovePredicate } from "../../conditions";
import { say } from "../../effects";
import type { Move } from "../../move";
import { type Aim, type Intent, MoveAttr, moveAttrs, MoveEffectAttr, type Question } from "../../move-attr";

/** The target may be gone. */
type MoveMessage = string | ((user: Critter, target: Critter | null, move: Move) => string);

function getText(message: MoveMessage, { user, target, move }: Aim<Critter | null>): string {
  return typeof message === "string" ? message : message(user, target, move);
}

/** Says something right after the move is announced. */
export class PreMoveMessageAttr extends MoveAttr {
  readonly #message: MoveMessage;

  constructor(message: MoveMessage) {
    super();
    this.#message = message;
  }

  override apply(aim: Aim<Critter | null>): void {
    const message = getText(this.#message, aim);
    if (message) {
      globalScene.queueMessage(message, { callbackDelay: 500 });
    }
  }
}

/** Calls the move off before it is announced. */
export class PreUseInterruptAttr extends MoveAttr {
  readonly #message?: MoveMessage;
  readonly #conditionFunc: MovePredicate;

  constructor(message?: MoveMessage, conditionFunc: MovePredicate = () => true) {
    super();
    this.#message = message;
    this.#conditionFunc = conditionFunc;
  }

  override answer(question: Question<boolean>): void {
    question.value ||= this.#conditionFunc(question.user, question.target, question.move);
  }

  override getFailedText(user: Critter, target: Critter, move: Move): string | null {
    return this.#message && this.#conditionFunc(user, target, move)
      ? getText(this.#message, { user, target, move })
      : null;
  }
}

type Price = (user: Critter) => void;

/** Has a price when it misses. */
export class MissEffectAttr extends MoveAttr {
  readonly #pay: Price;

  constructor(pay: Price) {
    super();
    this.#pay = pay;
  }

  override apply({ user }: Intent): void {
    this.#pay(user);
  }
}

/** Has a price when the target is immune. */
export class NoEffectAttr extends MoveAttr {
  readonly #pay: Price;

  constructor(pay: Price) {
    super();
    this.#pay = pay;
  }

  override apply({ user }: Intent): void {
    this.#pay(user);
  }
}

/** The user kept going and crashed. */
export function crashDamageFunc(user: Critter): void {
  if (decide("blocksIndirectDamage", { critter: user })) {
    return;
  }
  const damage = toDamageValue(user.getMaxHp() / 2);
  say("moveTriggers:keptGoingAndCrashed", { critterName: getCritterNameWithAffix(user) });
  user.damageAndUpdate(damage, { result: HitResult.OTHER, ignoresSegments: true });
  user.turnData.damageTaken += damage;
}

/** Has no type: neither strong nor weak against anybody, nor stronger through items. */
export class TypelessAttr extends MoveAttr {}

/** Keeps its target when something tries to draw it away. */
export class BypassRedirectAttr extends MoveAttr {
  /** Taunts still work. */
  readonly abilitiesOnly: boolean;

  constructor(abilitiesOnly = false) {
    super();
    this.abilitiesOnly = abilitiesOnly;
  }
}

/** Reaches one or several, as the moment has it. */
export class VariableTargetAttr extends MoveAttr {
  readonly #getReach: (user: Critter) => MoveTarget;

  constructor(getReach: (user: Critter) => MoveTarget) {
    super();
    this.#getReach = getReach;
  }

  override answer(question: Question<MoveTarget | undefined, Intent>): void {
    question.value = this.#getReach(question.user);
  }
}

/** Works when the user has used every other move it knows. */
export class LastResortAttr extends MoveAttr {
  override getCondition(): MovePredicate {
    return (user, _target, move) => {
      const known = user.getMoveset().flatMap((slot) => slot?.moveId ?? []);
      const used = new Set(user.getMoveHistory().map((entry) => entry.move));
      return known.filter((id) => id !== move.id && used.has(id)).length >= known.length - 1;
    };
  }
}

/** Goes earlier while a condition holds. */
export class IncrementMovePriorityAttr extends MoveAttr {
  readonly #condition: (user: Critter) => boolean;

  constructor(condition: (user: Critter) => boolean) {
    super();
    this.#condition = condition;
  }

  override answer(question: Question<number, Intent>): void {
    question.value += this.#condition(question.user) ? 1 : 0;
  }
}

/** The enemy doesn't use it again and again. */
export class DiscourageFrequentUseAttr extends MoveAttr {
  override getUserBenefitScore(user: Critter, _target: Critter, move: Move): number {
    const uses = user.getLastXMoves(4);
    const latest = uses.findIndex((entry) => entry.move === move.id);
    return latest < 0 ? 0 : (4 - (latest + 1)) * -10;
  }
}

/** Nothing happens, and it is said. */
export class SplashAttr extends MoveEffectAttr {
  override apply(): void {
    say("moveTriggers:splash");
  }
}

/** Wishes the player well. */
export class CelebrateAttr extends MoveEffectAttr {
  override apply(): void {
    say("moveTriggers:celebrate", { playerName: globalScene.player.name });
  }
}

/** Scatters money that is picked up after the battle. */
export class MoneyAttr extends MoveEffectAttr {
  constructor() {
    super(true, { trigger: MoveEffectTrigger.HIT, firstHitOnly: true });
  }

  override apply(): void {
    globalScene.currentBattle!.moneyScattered += globalScene.getWaveMoneyAmount(0.2);
    say("moveTriggers:coinsScatteredEverywhere");
  }
}

moveAttrs.register("PreMoveMessageAttr", PreMoveMessageAttr);
moveAttrs.register("PreUseInterruptAttr", PreUseInterruptAttr);
moveAttrs.register("MissEffectAttr", MissEffectAttr);
moveAttrs.register("NoEffectAttr", NoEffectAttr);
moveAttrs.register("TypelessAttr", TypelessAttr);
moveAttrs.register("BypassRedirectAttr", BypassRedirectAttr);
moveAttrs.register("VariableTargetAttr", VariableTargetAttr);
moveAttrs.register("LastResortAttr", LastResortAttr);
moveAttrs.register("IncrementMovePriorityAttr", IncrementMovePriorityAttr);
moveAttrs.register("DiscourageFrequentUseAttr", DiscourageFrequentUseAttr);
moveAttrs.register("SplashAttr", SplashAttr);
moveAttrs.register("CelebrateAttr", CelebrateAttr);
moveAttrs.register("MoneyAttr", MoneyAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    PreMoveMessageAttr: typeof PreMoveMessageAttr;
    PreUseInterruptAttr: typeof PreUseInterruptAttr;
    MissEffectAttr: typeof MissEffectAttr;
    NoEffectAttr: typeof NoEffectAttr;
    TypelessAttr: typeof TypelessAttr;
    BypassRedirectAttr: typeof BypassRedirectAttr;
    VariableTargetAttr: typeof VariableTargetAttr;
    LastResortAttr: typeof LastResortAttr;
    IncrementMovePriorityAttr: typeof IncrementMovePriorityAttr;
    DiscourageFrequentUseAttr: typeof DiscourageFrequentUseAttr;
    SplashAttr: typeof SplashAttr;
    CelebrateAttr: typeof CelebrateAttr;
    MoneyAttr: typeof MoneyAttr;
  }
}
