import { isBlockingIndirectDamage } from "../../../abilities/effects";
import { ask, tell } from "../../../battle/moments";
import { CommonAnim } from "../../../core/enums/battle-anim";
import { BattlerTagLapseType, BattlerTagType } from "../../../core/enums/battler-tag-type";
import { CritterType, Stat, StatusEffect } from "../../../core/enums/creature";
import { HitResult } from "../../../core/enums/move";
import { MoveId } from "../../../core/enums/move-id";
import { TerrainType, WeatherType } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import { toDamageValue } from "../../../core/numbers";
import { phases } from "../../../core/phase";
import { getStatusEffectHealText } from "../../../core/rules/status";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { allMoves } from "../../all-moves";
import { isGroundedOn } from "../../effects";
import { getActiveWeather } from "../../weathers";
import { BattlerTag, battlerTags } from "../battler-tag";
import { forgetBegun } from "./move-state";
import { cancelMove, fell, loseShare, queueAnim, announce } from "../effects";

// Conditions that act when their holder wants to move or faints.

/** One time in three the creature hits itself instead of moving. */
export class ConfusedTag extends BattlerTag {
  override canAdd(critter: Critter): boolean {
    return !isGroundedOn(critter, TerrainType.MISTY);
  }

  override onAdd(critter: Critter): void {
    queueAnim(CommonAnim.CONFUSION, critter);
    announce("battlerTags:confusedOnAdd", critter);
  }

  override onOverlap(critter: Critter): void {
    announce("battlerTags:confusedOnOverlap", critter);
  }

  override onRemove(critter: Critter): void {
    announce("battlerTags:confusedOnRemove", critter);
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (lapseType === BattlerTagLapseType.CUSTOM || !super.lapse(critter, lapseType)) {
      return false;
    }
    announce("battlerTags:confusedLapse", critter);
    queueAnim(CommonAnim.CONFUSION, critter);
    if (critter.randSeedInt(3) === 0) {
      this.#hurtItself(critter);
    }
    return true;
  }

  #hurtItself(critter: Critter): void {
    const ratio = critter.getEffectiveStat(Stat.ATK) / critter.getEffectiveStat(Stat.DEF);
    const roll = critter.randSeedIntRange(85, 100) / 100;
    const damage = ((((2 * critter.level) / 5 + 2) * 40 * ratio) / 50 + 2) * roll;
    announce("battlerTags:confusedLapseHurtItself", critter);
    critter.damageAndUpdate(toDamageValue(damage));
    critter.customCritterData.hitsRecCount++;
    cancelMove();
  }

  override getDescriptor(): string {
    return t("battlerTags:confusedDesc");
  }
}

/** Half the time the creature is too much in love to move. */
export class InfatuatedTag extends BattlerTag {
  /** For a talent that knows no bounds. */
  ignoreGender = false;

  override canAdd(critter: Critter): boolean {
    const source = this.getSourceCritter();
    if (!source) {
      const reason = this.sourceId ? `${this.sourceId} is not a valid creature id` : "the source id is missing";
      console.warn(`InfatuatedTag: ${reason}`);
      return false;
    }
    return this.ignoreGender || critter.isOppositeGender(source);
  }

  override onAdd(critter: Critter): void {
    announce("battlerTags:infatuatedOnAdd", critter, { sourceCritterName: this.#sourceName });
  }

  override onOverlap(critter: Critter): void {
    announce("battlerTags:infatuatedOnOverlap", critter);
  }

  override onRemove(critter: Critter): void {
    announce("battlerTags:infatuatedOnRemove", critter);
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (lapseType === BattlerTagLapseType.CUSTOM) {
      return super.lapse(critter, lapseType);
    }
    announce("battlerTags:infatuatedLapse", critter, { sourceCritterName: this.#sourceName });
    queueAnim(CommonAnim.ATTRACT, critter);
    if (ask("isLoveBlind", {}) || critter.randSeedInt(2) === 1) {
      announce("battlerTags:infatuatedLapseImmobilize", critter);
      cancelMove();
      tell("heldByLove", { critter });
    }
    return true;
  }

  override getDescriptor(): string {
    return t("battlerTags:infatuatedDesc");
  }

  override isSourceLinked(): boolean {
    return true;
  }

  get #sourceName(): string {
    return getCritterNameWithAffix(this.getSourceCritter());
  }
}

/** Costs the creature this turn's move if it has not moved yet. */
export class FlinchedTag extends BattlerTag {
  override onAdd(critter: Critter): void {
    tell("flinched", { critter });
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (lapseType === BattlerTagLapseType.PRE_MOVE) {
      cancelMove();
      announce("battlerTags:flinchedLapse", critter);
    }
    return super.lapse(critter, lapseType);
  }

  override getDescriptor(): string {
    return t("battlerTags:flinchedDesc");
  }
}

/** Falls asleep at the end of the next turn. */
export class DrowsyTag extends BattlerTag {
  override canAdd(critter: Critter): boolean {
    return !isGroundedOn(critter, TerrainType.ELECTRIC);
  }

  override onAdd(critter: Critter): void {
    announce("battlerTags:drowsyOnAdd", critter);
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (super.lapse(critter, lapseType)) {
      return true;
    }
    critter.trySetStatus(StatusEffect.SLEEP, { asPhase: true });
    return false;
  }

  override getDescriptor(): string {
    return t("battlerTags:drowsyDesc");
  }
}

/** A rampage; at its end, or a turn before, it leaves the creature confused. */
export class FrenzyTag extends BattlerTag {
  override onRemove(critter: Critter): void {
    forgetBegun(critter, this.sourceMove!);
    if (this.turnCount < 2) {
      critter.addTag(BattlerTagType.CONFUSED, critter.randSeedIntRange(2, 4));
    }
  }
}

/** Until its holder moves again, whoever knocks it out goes down with it. */
export class DestinyBondTag extends BattlerTag {
  /** From the faint, `critter` is the attacker. */
  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (lapseType !== BattlerTagLapseType.CUSTOM) {
      return super.lapse(critter, lapseType);
    }
    const holder = this.getSourceCritter();
    if (!holder?.isFainted()) {
      return true;
    }
    if (!critter.isOpponent(holder)) {
      return false;
    }
    if (critter.isBossImmune()) {
      announce("battlerTags:destinyBondLapseIsBoss", critter);
      return false;
    }
    announce("battlerTags:destinyBondLapse", holder, { critterNameWithAffix2: getCritterNameWithAffix(critter) });
    fell(critter);
    return false;
  }
}

/** Until its holder moves again, the move that knocks it out loses all its PP. */
export class GrudgeTag extends BattlerTag {
  override onAdd(critter: Critter): void {
    announce("battlerTags:grudgeOnAdd", critter);
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType, attacker?: Critter): boolean {
    if (lapseType !== BattlerTagLapseType.CUSTOM || !attacker) {
      return super.lapse(critter, lapseType);
    }
    const blow = critter.turnData.attacksReceived[0]?.move;
    if (blow && blow !== MoveId.STRUGGLE && attacker.isActive() && attacker.isOpponent(critter)) {
      const slot = attacker.getMoveset().find((known) => known?.moveId === blow);
      if (slot) {
        slot.usePp(Infinity);
        announce("battlerTags:grudgeLapse", critter, { moveName: slot.getName() });
      }
    }
    return false;
  }
}

/** Explodes when the creature uses a fire move. */
export class PowderTag extends BattlerTag {
  override onAdd(critter: Critter): void {
    announce("battlerTags:powderOnAdd", critter);
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (lapseType !== BattlerTagLapseType.PRE_MOVE) {
      return super.lapse(critter, lapseType);
    }
    const phase = globalScene.getCurrentPhase();
    if (
      phases.is(phase, "MovePhase") &&
      critter.getMoveType(phase.move.getMove()) === CritterType.FIRE &&
      getActiveWeather() !== WeatherType.HEAVY_RAIN
    ) {
      phase.fail();
      phase.showMoveText();
      queueAnim(CommonAnim.POWDER, critter);
      announce("battlerTags:powderLapse", critter, { moveName: allMoves[MoveId.POWDER]!.name });
      if (!isBlockingIndirectDamage(critter)) {
        loseShare(critter, 4, HitResult.OTHER);
      }
    }
    return true;
  }
}

/** Cures the creature once it has passed its condition on. */
export class PsychoShiftTag extends BattlerTag {
  override lapse(critter: Critter): boolean {
    if (critter.status && critter.isActive()) {
      globalScene.queueMessage(getStatusEffectHealText(critter.status.effect, getCritterNameWithAffix(critter)));
      critter.resetStatus();
      void critter.updateInfo();
    }
    return false;
  }
}

battlerTags.register("ConfusedTag", ConfusedTag);
battlerTags.register("InfatuatedTag", InfatuatedTag);
battlerTags.register("FlinchedTag", FlinchedTag);
battlerTags.register("DrowsyTag", DrowsyTag);
battlerTags.register("FrenzyTag", FrenzyTag);
battlerTags.register("DestinyBondTag", DestinyBondTag);
battlerTags.register("GrudgeTag", GrudgeTag);
battlerTags.register("PowderTag", PowderTag);
battlerTags.register("PsychoShiftTag", PsychoShiftTag);

declare module "../battler-tag" {
  interface BattlerTagClasses {
    ConfusedTag: typeof ConfusedTag;
    InfatuatedTag: typeof InfatuatedTag;
    FlinchedTag: typeof FlinchedTag;
    DrowsyTag: typeof DrowsyTag;
    FrenzyTag: typeof FrenzyTag;
    DestinyBondTag: typeof DestinyBondTag;
    GrudgeTag: typeof GrudgeTag;
    PowderTag: typeof PowderTag;
    PsychoShiftTag: typeof PsychoShiftTag;
  }
}
