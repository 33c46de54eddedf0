import { ask, decide } from "../../battle/moments";
import { hasSuccessor } from "../../battle/line-up";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { HitResult, MoveEffectTrigger, MoveResult } from "../../core/enums/move";
import { globalScene } from "../../core/global-scene";
import { toDamageValue } from "../../core/numbers";
import { phases } from "../../core/phase";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import type { MovePredicate } from "../conditions";
import { getParty, payHp, say } from "../effects";
import type { Move } from "../move";
import { CheckedEffectAttr, type Effect, type Intent, moveAttrs, MoveEffectAttr } from "../move-attr";

interface RecoilOptions {
  /** It is a share of the user's own HP. */
  useHp?: boolean;
  unblockable?: boolean;
}

/** Hurts the user by a share of the damage it has dealt, or of its own HP. */
export class RecoilAttr extends CheckedEffectAttr {
  readonly #damageRatio: number;
  readonly #useHp: boolean;
  readonly #unblockable: boolean;

  constructor(damageRatio = 0.25, { useHp = false, unblockable = false }: RecoilOptions = {}) {
    super(true, { lastHitOnly: true });
    this.#damageRatio = damageRatio;
    this.#useHp = useHp;
    this.#unblockable = unblockable;
  }

  override apply({ use, user }: Effect): void {
    if (!this.#unblockable && isRecoilBlocked(user)) {
      return;
    }
    const result = user.getLastXMoves()[0]?.result ?? MoveResult.FAIL;
    if (this.#useHp && [MoveResult.FAIL, MoveResult.MISS].includes(result)) {
      return;
    }
    const dealt = use.damageDealt;
    const recoil = toDamageValue((this.#useHp ? user.getMaxHp() : dealt) * this.#damageRatio, dealt ? 1 : 0);
    if (recoil) {
      say("moveTriggers:hitWithRecoil", { critterName: getCritterNameWithAffix(user) });
      payHp(user, recoil);
      user.turnData.damageTaken += recoil;
    }
  }

  override getUserBenefitScore(_user: Critter, _target: Critter, move: Move): number {
    return Math.floor(move.power / 5 / -4);
  }
}

function isRecoilBlocked(user: Critter): boolean {
  return decide("blocksRecoil", { critter: user }) || decide("blocksIndirectDamage", { critter: user });
}

function getSacrificeScore(user: Critter, target: Critter, move: Move, hpWeight: number): number {
  const effectiveness = target.getAttackTypeEffectiveness(move.type, user);
  return Math.ceil(((1 - user.getHpRatio() * hpWeight) * 10 - 10) * (effectiveness - 0.5));
}

/** Costs the user all its HP, whatever becomes of the move. */
export class SacrificialAttr extends MoveEffectAttr {
  constructor(trigger = MoveEffectTrigger.POST_TARGET) {
    super(true, { trigger });
  }

  override apply({ user }: Intent): void {
    user.turnData.damageTaken += payHp(user, user.hp);
  }

  override getUserBenefitScore(user: Critter, target: Critter, move: Move): number {
    return user.isBoss() ? -20 : getSacrificeScore(user, target, move, 1);
  }
}

/** Costs the user all its HP when it hits. */
export class SacrificialAttrOnHit extends CheckedEffectAttr {
  constructor() {
    super(true, { trigger: MoveEffectTrigger.HIT });
  }

  override apply({ user }: Effect): void {
    user.turnData.damageTaken += payHp(user, user.hp);
  }

  override getUserBenefitScore(user: Critter, target: Critter, move: Move): number {
    return user.isBoss() ? -20 : getSacrificeScore(user, target, move, 1);
  }
}

/** Costs the user half its HP. */
export class HalfSacrificialAttr extends CheckedEffectAttr {
  constructor() {
    super(true, { trigger: MoveEffectTrigger.POST_TARGET });
  }

  override apply({ user }: Effect): void {
    if (!decide("blocksIndirectDamage", { critter: user })) {
      say("moveTriggers:cutHpPowerUpMove", { critterName: getCritterNameWithAffix(user) });
      payHp(user, toDamageValue(user.getMaxHp() / 2));
    }
  }

  override getUserBenefitScore(user: Critter, target: Critter, move: Move): number {
    return user.isBoss() ? -10 : getSacrificeScore(user, target, move, 1 / 2);
  }
}

/** The user faints; whoever takes its place, or without reserves the ally it chose, is as good as new. */
export class SacrificialFullRestoreAttr extends SacrificialAttr {
  readonly #restorePP: boolean;
  readonly #moveMessage: string;

  constructor(restorePP: boolean, moveMessage: string) {
    super();
    this.#restorePP = restorePP;
    this.#moveMessage = moveMessage;
  }

  override get trigger(): MoveEffectTrigger {
    return globalScene.gameMode.hasNoReserves ? MoveEffectTrigger.POST_APPLY : MoveEffectTrigger.POST_TARGET;
  }

  override apply(effect: Effect<Critter | null>): void {
    const { user, target } = effect;
    super.apply(effect);
    const ally = isChosenAlly(user, target) ? target : null;
    const amount = ally ? ally.getMaxHp() : Math.max(...getParty(user).map((member) => member.getMaxHp()));
    const heal = phases.create("CritterHealPhase", (ally ?? user).getBattlerIndex(), amount, {
      message: (critterName) => t(this.#moveMessage, { critterName }),
      showFullHpMessage: true,
      healStatus: true,
      fullRestorePP: this.#restorePP,
    });
    if (ally) {
      globalScene.unshiftPhase(heal);
    } else if (user.isPlayer()) {
      // By then the next creature is there, and poison has yet to hurt it.
      globalScene.appendToPhase(heal, "MoveEndPhase");
    } else {
      // A trainer's comes when the turn is over.
      globalScene.pushPhase(heal, true);
    }
  }

  override getCondition(): MovePredicate {
    return (user) => {
      if (globalScene.gameMode.hasNoReserves && user.isPlayer()) {
        return user.getAllies().some((ally) => ally.isActive(true));
      }
      return hasSuccessor(user);
    };
  }

  override getUserBenefitScore(): number {
    return -20;
  }
}

function isChosenAlly(user: Critter, target: Critter | null): target is Critter {
  return (
    !!globalScene.gameMode.hasNoReserves &&
    user.isPlayer() &&
    target !== null &&
    target !== user &&
    target.isPlayer() &&
    target.isActive(true)
  );
}

/** Sparks reach whoever stands beside the target. */
export class FlameBurstAttr extends MoveEffectAttr {
  override apply({ target }: Effect): void {
    for (const ally of target.getAllies()) {
      if (!ally.switchOutStatus && !decide("blocksIndirectDamage", { critter: ally })) {
        const damage = Math.max(Math.floor(ally.getMaxHp() / 16), 1);
        ally.damageAndUpdate(ask("shareTaken", { critter: ally }, damage), { result: HitResult.OTHER });
      }
    }
  }

  override getTargetBenefitScore(_user: Critter, target: Critter): number {
    return target.getAllies().length > 0 ? -5 : 0;
  }
}

/** Pays HP for a doll that takes the hits. */
export class AddSubstituteAttr extends CheckedEffectAttr {
  readonly #hpCost: number;
  readonly #roundUp: boolean;

  constructor(hpCost: number, roundUp: boolean) {
    super(true);
    this.#hpCost = hpCost;
    this.#roundUp = roundUp;
  }

  #getCost(user: Critter): number {
    const cost = user.getMaxHp() * this.#hpCost;
    return this.#roundUp ? Math.ceil(cost) : Math.floor(cost);
  }

  override apply({ user, move }: Effect): void {
    payHp(user, this.#getCost(user));
    user.addTag(BattlerTagType.SUBSTITUTE, 0, { sourceMove: move.id, sourceId: user.id });
  }

  override getCondition(): MovePredicate {
    return (user) => !user.getTag(BattlerTagType.SUBSTITUTE) && this.#canPay(user);
  }

  #canPay(user: Critter): boolean {
    return user.hp > this.#getCost(user) && user.getMaxHp() > 1;
  }

  override getFailedText(user: Critter): string | null {
    if (user.getTag(BattlerTagType.SUBSTITUTE)) {
      return t("moveTriggers:substituteOnOverlap", { critterName: getCritterNameWithAffix(user) });
    }
    return this.#canPay(user) ? null : t("moveTriggers:substituteNotEnoughHp");
  }

  override getUserBenefitScore(user: Critter): number {
    return user.isBoss() ? -10 : 5;
  }
}

moveAttrs.register("RecoilAttr", RecoilAttr);
moveAttrs.register("SacrificialAttr", SacrificialAttr);
moveAttrs.register("SacrificialAttrOnHit", SacrificialAttrOnHit);
moveAttrs.register("HalfSacrificialAttr", HalfSacrificialAttr);
moveAttrs.register("SacrificialFullRestoreAttr", SacrificialFullRestoreAttr);
moveAttrs.register("FlameBurstAttr", FlameBurstAttr);
moveAttrs.register("AddSubstituteAttr", AddSubstituteAttr);

declare module "../move-attr" {
  interface MoveAttrClasses {
    RecoilAttr: typeof RecoilAttr;
    SacrificialAttr: typeof SacrificialAttr;
    SacrificialAttrOnHit: typeof SacrificialAttrOnHit;
    HalfSacrificialAttr: typeof HalfSacrificialAttr;
    SacrificialFullRestoreAttr: typeof SacrificialFullRestoreAttr;
    FlameBurstAttr: typeof FlameBurstAttr;
    AddSubstituteAttr: typeof AddSubstituteAttr;
  }
}
