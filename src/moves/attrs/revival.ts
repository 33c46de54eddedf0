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

function getRevivable(user: Critter): Critter[] {
  if (user.isPlayer()) {
    return getFallen(user);
  }
  return user.hasTrainer() ? getFallen(user).filter((member) => !member.isBoss()) : [];
}

/** Brings a fainted member of the party back with half its HP. */
export class RevivalBlessingAttr extends MoveEffectAttr {
  constructor() {
    super(true);
  }

  override apply({ user }: Effect): void {
    if (user.isPlayer()) {
      globalScene.unshiftPhase(phases.create("RevivalBlessingPhase", user as PlayerCritter));
      return;
    }
    const fainted = getRevivable(user);
    if (fainted.length === 0) {
      return;
    }
    const revived = fainted[user.randSeedInt(fainted.length)];
    revived.resetStatus();
    revived.heal(Math.min(toDamageValue(revived.getMaxHp() / 2), revived.getMaxHp()));
    globalScene.queueMessage(t("moveTriggers:revivalBlessing", { critterName: getCritterNameWithAffix(revived) }), {
      callbackDelay: 0,
      prompt: true,
    });
    const place = findPlaceBeside(user, revived);
    if (place !== undefined) {
      const partyIndex = getPartyIndex(revived);
      globalScene.unshiftPhase(
        phases.create("SwitchSummonPhase", SwitchType.SWITCH, place, partyIndex, { player: false }),
      );
    }
  }

  override getCondition(): MovePredicate {
    return (user) => getRevivable(user).length > 0;
  }

  override getUserBenefitScore(user: Critter): number {
    return user.hasTrainer() && getRevivable(user).length > 0 ? 20 : -20;
  }
}

moveAttrs.register("RevivalBlessingAttr", RevivalBlessingAttr);

declare module "../move-attr" {
  interface MoveAttrClasses {
    RevivalBlessingAttr: typeof RevivalBlessingAttr;
  }
}
