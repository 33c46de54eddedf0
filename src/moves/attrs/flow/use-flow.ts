import { HitResult, MoveEffectTrigger, type MoveTarget } from "../../../core/enums/move";
import { globalScene } from "../../../core/global-scene";
import type { NumberHolder } from "../../../core/holders";
import { toDamageValue } from "../../../core/numbers";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import type { MovePredicate } from "../../conditions";
import { isCancelledByAbility, say } from "../../effects";
import type { Move } from "../../move";
import { MoveAttr, moveAttrs, MoveEffectAttr } from "../../move-attr";

type MoveMessage = string | ((user: Critter, target: Critter, move: Move) => string);

function getText(message: MoveMessage, user: Critter, target: Critter, move: Move): string {
  return typeof message === "string" ? message : message(user, target, move);
}

/** Says something right after the move is announced. */
export class PreMoveMessageAttr extends MoveAttr {
  readonly #message: MoveMessage;

  constructor(message: MoveMessage) {
    super();
    this.#message = message;
  }

  override apply(user: Critter, target: Critter, move: Move): boolean {
    const message = getText(this.#message, user, target, move);
    if (message) {
      globalScene.queueMessage(message, 500);
    }
    return message !== "";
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

  override apply(user: Critter, target: Critter, move: Move): boolean {
    return this.#conditionFunc(user, target, move);
  }

  override getFailedText(user: Critter, target: Critter, move: Move): string | null {
    return this.#message && this.#conditionFunc(user, target, move) ? getText(this.#message, user, target, move) : null;
  }
}

type UseOutcome = (user: Critter, move: Move) => boolean;

/** Has a price when it misses. */
export class MissEffectAttr extends MoveAttr {
  readonly #missEffectFunc: UseOutcome;

  constructor(missEffectFunc: UseOutcome) {
    super();
    this.#missEffectFunc = missEffectFunc;
  }

  override apply(user: Critter, _target: Critter | null, move: Move): boolean {
    this.#missEffectFunc(user, move);
    return true;
  }
}

/** Has a price when the target is immune. */
export class NoEffectAttr extends MoveAttr {
  readonly #noEffectFunc: UseOutcome;

  constructor(noEffectFunc: UseOutcome) {
    super();
    this.#noEffectFunc = noEffectFunc;
  }

  override apply(user: Critter, _target: Critter | null, move: Move): boolean {
    this.#noEffectFunc(user, move);
    return true;
  }
}

/** The user kept going and crashed. */
export function crashDamageFunc(user: Critter): boolean {
  if (isCancelledByAbility("blocksIndirectDamage", user)) {
    return false;
  }
  const damage = toDamageValue(user.getMaxHp() / 2);
  user.damageAndUpdate(damage, { result: HitResult.OTHER, ignoresSegments: true });
  say("moveTriggers:keptGoingAndCrashed", { critterName: getCritterNameWithAffix(user) });
  user.turnData.damageTaken += damage;
  return true;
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
  readonly #targetChangeFunc: (user: Critter, target: Critter, move: Move) => MoveTarget;

  constructor(targetChangeFunc: (user: Critter, target: Critter, move: Move) => MoveTarget) {
    super();
    this.#targetChangeFunc = targetChangeFunc;
  }

  override apply(user: Critter, target: Critter, move: Move, [kind]: [NumberHolder]): boolean {
    kind.value = this.#targetChangeFunc(user, target, move);
    return true;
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

/** Goes earlier while a condition holds. There is no target to ask. */
export class IncrementMovePriorityAttr extends MoveAttr {
  readonly #moveIncrementFunc: MovePredicate;
  readonly #increaseAmount: number;

  constructor(moveIncrementFunc: MovePredicate, increaseAmount = 1) {
    super();
    this.#moveIncrementFunc = moveIncrementFunc;
    this.#increaseAmount = increaseAmount;
  }

  override apply(user: Critter, target: Critter, move: Move, [priority]: [NumberHolder]): boolean {
    if (!this.#moveIncrementFunc(user, target, move)) {
      return false;
    }
    priority.value += this.#increaseAmount;
    return true;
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
  override apply(): boolean {
    say("moveTriggers:splash");
    return true;
  }
}

/** Wishes the player well. */
export class CelebrateAttr extends MoveEffectAttr {
  override apply(): boolean {
    say("moveTriggers:celebrate", { playerName: globalScene.player.name });
    return true;
  }
}

/** Scatters money that is picked up after the battle. */
export class MoneyAttr extends MoveEffectAttr {
  constructor() {
    super(true, { trigger: MoveEffectTrigger.HIT, firstHitOnly: true });
  }

  override apply(): boolean {
    globalScene.currentBattle!.moneyScattered += globalScene.getWaveMoneyAmount(0.2);
    say("moveTriggers:coinsScatteredEverywhere");
    return true;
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
