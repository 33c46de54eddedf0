import { findPlaceBeside, getFallen, getPartyIndex } from "../../battle/line-up";
import { SwitchType } from "../../core/enums/battle";
import { globalScene } from "../../core/global-scene";
import { toDamageValue } from "../../core/numbers";
import { phases } from "../../core/phase";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import type { PlayerCritter } from "../../field/player-critter";
import type { MovePredicate } from "../conditions";
import { type Effect, moveAttrs, MoveEffectAttr } from "../move-attr";

/** Brings a fallen member of the party back, beside the user where a place is free. */
class RevivalAttr extends MoveEffectAttr {
  /** Lets the player choose. */
  readonly #phase: "RevivalBlessingPhase" | "ravapp4";
  readonly #hpShare: number;
  readonly #text: string;

  constructor(phase: "RevivalBlessingPhase" | "ravapp4", hpShare: number, text: string) {
    super(true);
    this.#phase = phase;
    this.#hpShare = hpShare;
    this.#text = text;
  }

  protected getRevivable(user: Critter): Critter[] {
    return user.hasTrainer() ? getFallen(user) : [];
  }

  protected findPlace(user: Critter, revived: Critter): number | undefined {
    return findPlaceBeside(user, revived);
  }

  override apply({ user }: Effect): void {
    if (user.isPlayer()) {
      globalScene.unshiftPhase(phases.create(this.#phase, user as PlayerCritter));
      return;
    }
    const fallen = this.getRevivable(user);
    if (fallen.length === 0) {
      return;
    }
    const revived = fallen[user.randSeedInt(fallen.length)]!;
    revived.resetStatus();
    revived.heal(Math.min(toDamageValue(revived.getMaxHp() * this.#hpShare), revived.getMaxHp()));
    globalScene.queueMessage(t(this.#text, { critterName: getCritterNameWithAffix(revived) }), {
      callbackDelay: 0,
      prompt: true,
    });
    const place = this.findPlace(user, revived);
    if (place !== undefined) {
      const partyIndex = getPartyIndex(revived);
      globalScene.unshiftPhase(
        phases.create("SwitchSummonPhase", SwitchType.SWITCH, place, partyIndex, { player: false }),
      );
    }
  }

  override getCondition(): MovePredicate {
    return (user) => this.getRevivable(user).length > 0;
  }
}

/** Gives half of the HP. */
export class RevivalBlessingAttr extends RevivalAttr {
  constructor() {
    super("RevivalBlessingPhase", 0.5, "moveTriggers:revivalBlessing");
  }

  protected override getRevivable(user: Critter): Critter[] {
    return super.getRevivable(user).filter((member) => !member.isBoss());
  }

  override getUserBenefitScore(user: Critter): number {
    return user.hasTrainer() && this.getRevivable(user).length > 0 ? 20 : -20;
  }
}

/** Gives all HP, at the user's cost. */
export class ravapp extends RevivalAttr {
  constructor() {
    super("ravapp4", 1, "moveTriggers:rav");
  }

  /** Without a free place the user leaves its own. */
  protected override findPlace(user: Critter, revived: Critter): number {
    const place = super.findPlace(user, revived);
    if (place === undefined) {
      void user.hideInfo();
      user.leaveField({ clearEffects: false });
    }
    return place ?? user.getFieldIndex();
  }

  override getUserBenefitScore(user: Critter): number {
    return user.hasTrainer() && this.getRevivable(user).length > 0 ? 1 : -20;
  }
}

moveAttrs.register("RevivalBlessingAttr", RevivalBlessingAttr);
moveAttrs.register("ravapp", ravapp);

declare module "../move-attr" {
  interface MoveAttrClasses {
    RevivalBlessingAttr: typeof RevivalBlessingAttr;
    ravapp: typeof ravapp;
  }
}
