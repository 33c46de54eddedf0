import { CommonBattleAnim } from "../../../anims/battle-anim";
import { isBlockingIndirectDamage, queueStatChange } from "../../../abilities/effects";
import { CommonAnim } from "../../../core/enums/battle-anim";
import { BattlerTagLapseType } from "../../../core/enums/battler-tag-type";
import { Stat, StatusEffect } from "../../../core/enums/creature";
import { HitResult, MoveFlags } from "../../../core/enums/move";
import type { BattleStat } from "../../../core/rules/stats";
import type { Critter } from "../../../field/critter";
import { BattlerTag, battlerTags } from "../battler-tag";
import { getMoveEffectPhaseData, loseShare, announce } from "../effects";

// Shields for one turn. Whoever is about to strike asks for them and lapses the one that holds.

/** No move gets through. */
export class ProtectedTag extends BattlerTag {
  override onAdd(critter: Critter): void {
    announce("battlerTags:protectedOnAdd", critter);
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (lapseType !== BattlerTagLapseType.CUSTOM) {
      return super.lapse(critter, lapseType);
    }
    new CommonBattleAnim(CommonAnim.PROTECT, critter).play();
    announce("battlerTags:protectedLapse", critter);
    const strike = getMoveEffectPhaseData();
    strike?.use.stop(critter);
    if (strike?.attacker && strike.move.hasFlag(MoveFlags.MAKES_CONTACT)) {
      this.onContact(critter, strike.attacker);
    }
    return true;
  }

  /** What an attacker gets for touching the shield. */
  protected onContact(_critter: Critter, _attacker: Critter): void {}
}

/** Lets status moves through. */
export class DamageProtectedTag extends ProtectedTag {}

/** Touching it costs HP. */
export class ContactDamageProtectedTag extends ProtectedTag {
  damageRatio!: number;

  protected override onContact(critter: Critter, attacker: Critter): void {
    if (!isBlockingIndirectDamage(attacker)) {
      announce("abilityTriggers:postDefendContactDamage", critter, { abilityName: this.getMoveName() });
      loseShare(attacker, this.damageRatio, HitResult.OTHER);
    }
  }
}

/** Touching it poisons. */
export class ContactPoisonProtectedTag extends ProtectedTag {
  protected override onContact(critter: Critter, attacker: Critter): void {
    attacker.trySetStatus(StatusEffect.POISON, { asPhase: true, source: critter });
  }
}

/** Touching it lowers a stat. */
export class ContactStatStageChangeProtectedTag extends DamageProtectedTag {
  stat!: BattleStat;
  levels!: number;

  protected override onContact(_critter: Critter, attacker: Critter): void {
    queueStatChange(attacker, [this.stat], this.levels, false);
  }
}

/** Touching it takes the edge off both kinds of attack. */
export class ContactDoubleOffenseProtectedTag extends DamageProtectedTag {
  protected override onContact(_critter: Critter, attacker: Critter): void {
    queueStatChange(attacker, [Stat.ATK, Stat.SPATK], -1, false);
  }
}

/** Touching it burns. */
export class ContactBurnProtectedTag extends DamageProtectedTag {
  protected override onContact(_critter: Critter, attacker: Critter): void {
    attacker.trySetStatus(StatusEffect.BURN, { asPhase: true });
  }
}

/** Leaves 1 HP when a hit would take all. */
export class EnduringTag extends BattlerTag {
  override onAdd(critter: Critter): void {
    announce("battlerTags:enduringOnAdd", critter);
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (lapseType !== BattlerTagLapseType.CUSTOM) {
      return super.lapse(critter, lapseType);
    }
    announce("battlerTags:enduringLapse", critter);
    return true;
  }
}

/** As `EnduringTag`, from an ability at full HP. */
export class SturdyTag extends BattlerTag {
  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (lapseType !== BattlerTagLapseType.CUSTOM) {
      return super.lapse(critter, lapseType);
    }
    announce("battlerTags:sturdyLapse", critter);
    return true;
  }
}

/** Sends status moves back to their users. */
export class MagicCoatTag extends BattlerTag {
  override onAdd(critter: Critter): void {
    announce("battlerTags:magicCoatOnAdd", critter);
  }
}

battlerTags.register("ProtectedTag", ProtectedTag);
battlerTags.register("DamageProtectedTag", DamageProtectedTag);
battlerTags.register("ContactDamageProtectedTag", ContactDamageProtectedTag);
battlerTags.register("ContactPoisonProtectedTag", ContactPoisonProtectedTag);
battlerTags.register("ContactStatStageChangeProtectedTag", ContactStatStageChangeProtectedTag);
battlerTags.register("ContactDoubleOffenseProtectedTag", ContactDoubleOffenseProtectedTag);
battlerTags.register("ContactBurnProtectedTag", ContactBurnProtectedTag);
battlerTags.register("EnduringTag", EnduringTag);
battlerTags.register("SturdyTag", SturdyTag);
battlerTags.register("MagicCoatTag", MagicCoatTag);

declare module "../battler-tag" {
  interface BattlerTagClasses {
    ProtectedTag: typeof ProtectedTag;
    DamageProtectedTag: typeof DamageProtectedTag;
    ContactDamageProtectedTag: typeof ContactDamageProtectedTag;
    ContactPoisonProtectedTag: typeof ContactPoisonProtectedTag;
    ContactStatStageChangeProtectedTag: typeof ContactStatStageChangeProtectedTag;
    ContactDoubleOffenseProtectedTag: typeof ContactDoubleOffenseProtectedTag;
    ContactBurnProtectedTag: typeof ContactBurnProtectedTag;
    EnduringTag: typeof EnduringTag;
    SturdyTag: typeof SturdyTag;
    MagicCoatTag: typeof MagicCoatTag;
  }
}
