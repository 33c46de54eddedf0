import { ask, decide } from "../../battle/moments";
import { getPartyIndex, getReserves } from "../../battle/line-up";
import { phases } from "../../battle/phase";
import { AbilityId } from "../../core/enums/ability-id";
import { BattleType, SwitchType } from "../../core/enums/battle";
import { HitResult, MoveCategory, MoveFlags } from "../../core/enums/move";
import { MoveId } from "../../core/enums/move-id";
import { globalScene } from "../../core/global-scene";
import { toDamageValue } from "../../core/numbers";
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
  attacker: Critter;
  move: Move;
}

/** Hurts whoever touches its holder, also by knocking it off. */
export class RockyHelmetModifier extends ToolModifier {
  override apply({ critter, attacker, move }: Struck): boolean {
    if (
      critter.isFainted() ||
      !move.checkFlag(MoveFlags.MAKES_CONTACT, attacker, critter) ||
      decide("blocksIndirectDamage", { critter: attacker })
    ) {
      return false;
    }
    const damage = ask("shareTaken", { critter: attacker }, toDamageValue(attacker.getMaxHp() / 6));
    say("modifier:rockyHelmetApply", { critterNameWithAffix: getCritterNameWithAffix(critter) });
    attacker.turnData.damageTaken += attacker.damageAndUpdate(damage, { result: HitResult.OTHER });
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

  override apply({ critter, attacker, move }: Struck): boolean {
    const { gameMode, currentBattle } = globalScene;
    if (critter.isFainted() || !isRedCardOffence(critter, attacker, move)) {
      return false;
    }
    const reserves = gameMode.hasNoReserves ? [] : getReserves(attacker);
    const isPointless = gameMode.hasNoReserves
      ? attacker.isPlayer()
      : currentBattle!.double ||
        (!attacker.isPlayer() && currentBattle!.battleType === BattleType.WILD) ||
        reserves.length === 0;
    if (isPointless || !critter.loseHeldItem(this)) {
      return false;
    }
    globalScene.updateModifiers(critter.isPlayer());
    sayOfItem("redCardApply", critter, this);
    if (attacker.hasAbility(AbilityId.SUCTION_CUPS) || attacker.hasAbility(AbilityId.GUARD_DOG)) {
      sayOfItem("redCardResisted", attacker, this);
    } else if (gameMode.hasNoReserves) {
      putLast(attacker);
    } else {
      sendOff(attacker, reserves);
    }
    return true;
  }

  override getMaxHeldItemCount(): number {
    return 2;
  }
}
modifierClasses.register("RedCardModifier", RedCardModifier);

function isRedCardOffence(holder: Critter, attacker: Critter, move: Move): boolean {
  return (
    move.category !== MoveCategory.STATUS &&
    !NO_RED_CARD.has(move.id) &&
    !attacker.isFainted() &&
    attacker.isOnField() &&
    (getUse(attacker)?.isLastStrike ?? true) &&
    !move.hitsSubstitute(attacker, holder) &&
    !attacker.hasAbility(AbilityId.MAGICIAN) &&
    !(attacker.hasAbility(AbilityId.SHEER_FORCE) && move.chance >= 1)
  );
}

function sendOff(attacker: Critter, reserves: Critter[]): void {
  const fieldIndex = attacker.getFieldIndex();
  const partyIndex = getPartyIndex(reserves[attacker.randSeedInt(reserves.length)]!);
  attacker.leaveField();
  const { FORCE_SWITCH } = SwitchType;
  const phase = phases.create("SwitchSummonPhase", FORCE_SWITCH, fieldIndex, partyIndex, {
    player: attacker.isPlayer(),
  });
  globalScene.prependToPhase(phase, "MoveEndPhase");
}

declare module "../modifier" {
  interface ModifierClasses {
    RockyHelmetModifier: typeof RockyHelmetModifier;
    RedCardModifier: typeof RedCardModifier;
  }
}
