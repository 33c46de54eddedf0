import { ask, decide } from "../../battle/moments";
import { getPartyIndex, getReserves } from "../../battle/line-up";
import { AbilityId } from "../../core/enums/ability-id";
import { BattleType, SwitchType } from "../../core/enums/battle";
import { HitResult, MoveCategory, MoveFlags } from "../../core/enums/move";
import { MoveId } from "../../core/enums/move-id";
import { globalScene } from "../../core/global-scene";
import { toDamageValue } from "../../core/numbers";
import { phases } from "../../core/phase";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import type { Critter } from "../../field/critter";
import { putLast } from "../../moves/attrs/flow/turn-order";
import { say } from "../../moves/effects";
import type { Move } from "../../moves/move";
import type { HolderUse } from "../held-item";
import { sayOfItem } from "../messages";
import { modifierClasses } from "../modifier";
import { ToolModifier } from "../tool";
import { getUse } from "../../moves/move-use";

interface Struck extends HolderUse {
  user: Critter;
  move: Move;
}

/** Hurts whoever touches its holder, also by knocking it off. */
export class RockyHelmetModifier extends ToolModifier {
  override apply({ critter, user, move }: Struck): boolean {
    if (
      critter.isFainted() ||
      !move.checkFlag(MoveFlags.MAKES_CONTACT, user, critter) ||
      decide("blocksIndirectDamage", { critter: user })
    ) {
      return false;
    }
    const damage = ask("shareTaken", { critter: user }, toDamageValue(user.getMaxHp() / 6));
    say("modifier:rockyHelmetApply", { critterNameWithAffix: getCritterNameWithAffix(critter) });
    user.turnData.damageTaken += user.damageAndUpdate(damage, { result: HitResult.OTHER });
    return true;
  }
}
modifierClasses.register("RockyHelmetModifier", RockyHelmetModifier);

/** Moves whose users fall anyway, or that make somebody leave or take the card themselves. */
const NO_RED_CARD = new Set([
  MoveId.SELF_DESTRUCT,
  MoveId.EXPLOSION,
  MoveId.MISTY_EXPLOSION,
  MoveId.MIND_BLOWN,
  MoveId.STEEL_BEAM,
  MoveId.THIEF,
  MoveId.COVET,
  MoveId.KNOCK_OFF,
  MoveId.DRAGON_TAIL,
  MoveId.CIRCLE_THROW,
]);

/** Sends the attacker off the field, or in squad battles to the end of the next round. */
export class RedCardModifier extends ToolModifier {
  override readonly isUsedUp = true;

  override apply({ critter, user, move }: Struck): boolean {
    const { gameMode, currentBattle } = globalScene;
    if (critter.isFainted() || !isRedCardOffence(critter, user, move)) {
      return false;
    }
    const reserves = gameMode.hasNoReserves ? [] : getReserves(user);
    const isPointless = gameMode.hasNoReserves
      ? user.isPlayer()
      : currentBattle!.double ||
        (!user.isPlayer() && currentBattle!.battleType === BattleType.WILD) ||
        reserves.length === 0;
    if (isPointless || !critter.loseHeldItem(this)) {
      return false;
    }
    globalScene.updateModifiers(critter.isPlayer());
    sayOfItem("redCardApply", critter, this);
    if (user.hasAbility(AbilityId.SUCTION_CUPS) || user.hasAbility(AbilityId.GUARD_DOG)) {
      sayOfItem("redCardResisted", user, this);
    } else if (gameMode.hasNoReserves) {
      putLast(user);
    } else {
      sendOff(user, reserves);
    }
    return true;
  }

  override getMaxHeldItemCount(): number {
    return 2;
  }
}
modifierClasses.register("RedCardModifier", RedCardModifier);

function isRedCardOffence(holder: Critter, user: Critter, move: Move): boolean {
  return (
    move.category !== MoveCategory.STATUS &&
    !NO_RED_CARD.has(move.id) &&
    !user.isFainted() &&
    user.isOnField() &&
    (getUse(user)?.isLastStrike ?? true) &&
    !move.hitsSubstitute(user, holder) &&
    !user.hasAbility(AbilityId.MAGICIAN) &&
    !(user.hasAbility(AbilityId.SHEER_FORCE) && move.chance >= 1)
  );
}

function sendOff(user: Critter, reserves: Critter[]): void {
  const fieldIndex = user.getFieldIndex();
  const partyIndex = getPartyIndex(reserves[user.randSeedInt(reserves.length)]!);
  user.leaveField();
  const { FORCE_SWITCH } = SwitchType;
  const phase = phases.create("SwitchSummonPhase", FORCE_SWITCH, fieldIndex, partyIndex, {
    player: user.isPlayer(),
  });
  globalScene.prependToPhase(phase, "MoveEndPhase");
}

declare module "../modifier" {
  interface ModifierClasses {
    RockyHelmetModifier: typeof RockyHelmetModifier;
    RedCardModifier: typeof RedCardModifier;
  }
}
