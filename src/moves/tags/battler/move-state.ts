import { MoveChargeAnim } from "../../../anims/battle-anim";
import { getRound } from "../../../battle/round/round";
import type { BattlerIndex } from "../../../core/enums/battle";
import { ChargeAnim, CritterAnimType } from "../../../core/enums/battle-anim";
import { BattlerTagLapseType, BattlerTagType } from "../../../core/enums/battler-tag-type";
import { StatusEffect } from "../../../core/enums/creature";
import { MoveCategory, MoveFlags, MoveResult } from "../../../core/enums/move";
import { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { getFrameMs } from "../../../core/time";
import type { Critter } from "../../../field/critter";
import { say } from "../../effects";
import { BattlerTag, battlerTags } from "../battler-tag";
import { cancelMove, getMoveEffectPhaseData, announce } from "../effects";
import { readNumber } from "../records";

// Where a creature stands in the course of its moves.

/** What the creature is in the middle of, or a rest, is over with the tag that marks it. */
export function forgetBegun(critter: Critter, begun: MoveId): void {
  const queue = critter.getMoveQueue();
  queue.splice(0, queue.length, ...queue.filter(({ move }) => move !== begun));
}

/** Has done the first half of its move. */
export class ChargingTag extends BattlerTag {
  override onRemove(critter: Critter): void {
    forgetBegun(critter, this.sourceMove!);
  }
}

/** Has to sit out its next move. */
export class RechargingTag extends BattlerTag {
  override onRemove(critter: Critter): void {
    forgetBegun(critter, MoveId.NONE);
  }

  override canAdd(critter: Critter): boolean {
    return !critter.hasAbilityWithAttr("NoRechargeAbilityAbAttr");
  }

  override onAdd(critter: Critter): void {
    critter.getMoveQueue().push({ move: MoveId.NONE, targets: [] });
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (lapseType !== BattlerTagLapseType.PRE_MOVE) {
      return super.lapse(critter, lapseType);
    }
    if (!critter.hasAbilityWithAttr("NoRechargeAbilityAbAttr")) {
      announce("battlerTags:rechargingLapse", critter);
      cancelMove();
    }
    // It is over once it was taken, however many turns may have ended since the move: none, after a last blow.
    return false;
  }
}

/** A beak that burns whoever touches it, until it strikes. */
export class BeakBlastChargingTag extends BattlerTag {
  override onAdd(critter: Critter): void {
    new MoveChargeAnim(ChargeAnim.BEAK_BLAST_CHARGING, MoveId.BEAK_BLAST, critter).play();
    say("moveTriggers:startedHeatingUpBeak", { critterName: getCritterNameWithAffix(critter) });
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (lapseType !== BattlerTagLapseType.AFTER_HIT) {
      return super.lapse(critter, lapseType);
    }
    const strike = getMoveEffectPhaseData();
    if (strike?.move.hasFlag(MoveFlags.MAKES_CONTACT)) {
      strike.attacker?.trySetStatus(StatusEffect.BURN, { asPhase: true, source: critter });
    }
    return true;
  }
}

/** Springs, and lets its holder move next, when an opponent strikes it physically. */
export class ShellTrapTag extends BattlerTag {
  activated = false;

  override onAdd(critter: Critter): void {
    say("moveTriggers:setUpShellTrap", { critterName: getCritterNameWithAffix(critter) });
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (lapseType !== BattlerTagLapseType.AFTER_HIT) {
      return super.lapse(critter, lapseType);
    }
    const strike = getMoveEffectPhaseData();
    if (strike?.move.category === MoveCategory.PHYSICAL && strike.attacker?.isOpponent(critter)) {
      this.activated = true;
      if (getRound().getPlan(critter)) {
        getRound().moveToFront(critter);
      }
    }
    return true;
  }
}

/** Fell from the sky in the middle of a move. */
export class InterruptedTag extends BattlerTag {
  override canAdd(critter: Critter): boolean {
    return !!critter.getTag(BattlerTagType.FLYING);
  }

  override onAdd(critter: Critter): void {
    critter.removeTag(BattlerTagType.CHARGING);
    critter.removeTag(BattlerTagType.FLYING);
    critter.pushMoveHistory({ move: MoveId.NONE, result: MoveResult.OTHER, targets: [] });
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    cancelMove();
    return super.lapse(critter, lapseType);
  }
}

/** Out of sight and out of reach until its move strikes. */
export class SemiInvulnerableTag extends BattlerTag {
  override onAdd(critter: Critter): void {
    critter.setVisible(false);
  }

  override onRemove(critter: Critter): void {
    // Only once the strike's own pictures have taken over.
    globalScene.time.delayedCall(getFrameMs(2), () => critter.setVisible(true));
  }
}

/** A doll that takes hits in the creature's place. */
export class SubstituteTag extends BattlerTag {
  hp = 0;
  /** The creature has stepped in front of the doll to move. */
  sourceInFocus = false;
  sprite?: Phaser.GameObjects.Sprite;

  override onAdd(critter: Critter): void {
    this.hp = Math.floor(this.getSourceCritter()!.getMaxHp() / 4);
    globalScene.triggerCritterBattleAnim(critter, CritterAnimType.SUBSTITUTE_ADD);
    const isShed = this.sourceMove === MoveId.SHED_TAIL;
    announce(isShed ? "battlerTags:shedTailOnAdd" : "battlerTags:substituteOnAdd", critter, {}, 1500);
    critter.findAndRemoveTags((tag) => battlerTags.is(tag, "DamagingTrapTag"));
  }

  override onRemove(critter: Critter): void {
    if (this.sourceInFocus) {
      this.sprite?.destroy();
    } else {
      this.#animate(critter, CritterAnimType.SUBSTITUTE_REMOVE);
    }
    announce("battlerTags:substituteOnRemove", critter);
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    switch (lapseType) {
      case BattlerTagLapseType.PRE_MOVE:
        this.#animate(critter, CritterAnimType.SUBSTITUTE_PRE_MOVE);
        this.sourceInFocus = true;
        return true;
      case BattlerTagLapseType.AFTER_MOVE:
        this.#animate(critter, CritterAnimType.SUBSTITUTE_POST_MOVE);
        this.sourceInFocus = false;
        return true;
      case BattlerTagLapseType.HIT:
        this.#tellOfHit(critter);
        return true;
      default:
        return super.lapse(critter, lapseType);
    }
  }

  override loadTag(record: this): void {
    super.loadTag(record);
    this.hp = readNumber(record.hp, 1);
  }

  #animate(critter: Critter, animType: CritterAnimType): void {
    globalScene.triggerCritterBattleAnim(critter, animType, { fieldAssets: this.sprite ? [this.sprite] : [] });
  }

  /** Once for all strikes of a move. */
  #tellOfHit(critter: Critter): void {
    const strike = getMoveEffectPhaseData();
    const attacker = strike?.attacker;
    if (attacker && strike.use.isFirstStrike && strike.move.hitsSubstitute(attacker, critter)) {
      announce("battlerTags:substituteOnHit", critter);
    }
  }
}

/** Draws the opponents' moves. */
export class CenterOfAttentionTag extends BattlerTag {
  /** The one opponent it draws, if not all. */
  tauntBattlerIndex: BattlerIndex | null = null;

  /** Whoever powder cannot harm aims as it likes. */
  get powder(): boolean {
    return this.sourceMove === MoveId.RAGE_POWDER;
  }

  override canAdd(critter: Critter): boolean {
    return (
      this.tauntBattlerIndex !== null ||
      !critter.getAlliedField().some((ally) => ally.getTag(BattlerTagType.CENTER_OF_ATTENTION))
    );
  }

  override onAdd(critter: Critter): void {
    announce("battlerTags:centerOfAttentionOnAdd", critter);
  }

  override loadTag(record: this): void {
    super.loadTag(record);
    this.tauntBattlerIndex = readNumber(record.tauntBattlerIndex, null);
  }
}

/** Strikes harder with an ally's help. */
export class HelpingHandTag extends BattlerTag {
  override onAdd(critter: Critter): void {
    announce("battlerTags:helpingHandOnAdd", this.getSourceCritter(), {
      critterName: getCritterNameWithAffix(critter),
    });
  }
}

/** What an encounter has its creatures do as they enter. */
export class MysteryEncounterPostSummonTag extends BattlerTag {
  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    critter.mysteryEncounterBattleEffects?.(critter);
    return super.lapse(critter, lapseType);
  }
}

battlerTags.register("ChargingTag", ChargingTag);
battlerTags.register("RechargingTag", RechargingTag);
battlerTags.register("BeakBlastChargingTag", BeakBlastChargingTag);
battlerTags.register("ShellTrapTag", ShellTrapTag);
battlerTags.register("InterruptedTag", InterruptedTag);
battlerTags.register("SemiInvulnerableTag", SemiInvulnerableTag);
battlerTags.register("SubstituteTag", SubstituteTag);
battlerTags.register("CenterOfAttentionTag", CenterOfAttentionTag);
battlerTags.register("HelpingHandTag", HelpingHandTag);
battlerTags.register("MysteryEncounterPostSummonTag", MysteryEncounterPostSummonTag);

declare module "../battler-tag" {
  interface BattlerTagClasses {
    ChargingTag: typeof ChargingTag;
    RechargingTag: typeof RechargingTag;
    BeakBlastChargingTag: typeof BeakBlastChargingTag;
    ShellTrapTag: typeof ShellTrapTag;
    InterruptedTag: typeof InterruptedTag;
    SemiInvulnerableTag: typeof SemiInvulnerableTag;
    SubstituteTag: typeof SubstituteTag;
    CenterOfAttentionTag: typeof CenterOfAttentionTag;
    HelpingHandTag: typeof HelpingHandTag;
    MysteryEncounterPostSummonTag: typeof MysteryEncounterPostSummonTag;
  }
}
