import { isBlockingIndirectDamage, queueStatChange } from "../../../abilities/effects";
import type { CommonAnim } from "../../../core/enums/battle-anim";
import { BattlerTagLapseType, BattlerTagType } from "../../../core/enums/battler-tag-type";
import { CritterType, Stat } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import { toDamageValue } from "../../../core/numbers";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { allMoves } from "../../all-moves";
import { queueGift } from "../../effects";
import { BattlerTag, battlerTags } from "../battler-tag";
import { loseShare, queueAnim, announce } from "../effects";

/** Keeps a creature on the field for as long as its source stays. */
export class TrappedTag extends BattlerTag {
  override canAdd(critter: Critter): boolean {
    const source = this.getSourceCritter();
    const isShielded = !!this.sourceMove && !!source && allMoves[this.sourceMove]!.hitsSubstitute(source, critter);
    return !critter.getTag("TrappedTag") && !critter.isOfType(CritterType.GHOST) && !isShielded;
  }

  override onAdd(critter: Critter): void {
    globalScene.queueMessage(this.getTrapMessage(critter));
  }

  override onRemove(critter: Critter): void {
    announce("battlerTags:trappedOnRemove", critter, { moveName: this.getMoveName() });
  }

  override getDescriptor(): string {
    return t("battlerTags:trappedDesc");
  }

  override isSourceLinked(): boolean {
    return true;
  }

  getTrapMessage(critter: Critter): string {
    return t("battlerTags:trappedOnAdd", { critterNameWithAffix: getCritterNameWithAffix(critter) });
  }
}

/** The creature's own vow to stay. */
export class NoRetreatTag extends TrappedTag {
  override canAdd(critter: Critter): boolean {
    return !critter.getTag("TrappedTag");
  }
}

/** Roots that hold and nourish. */
export class IngrainTag extends TrappedTag {
  override canAdd(critter: Critter): boolean {
    return !critter.getTag(BattlerTagType.TRAPPED);
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (lapseType !== BattlerTagLapseType.TURN_END) {
      return super.lapse(critter, lapseType);
    }
    const critterNameWithAffix = getCritterNameWithAffix(critter);
    queueGift(critter, toDamageValue(critter.getMaxHp() / 16), t("battlerTags:ingrainLapse", { critterNameWithAffix }));
    return true;
  }

  override getTrapMessage(critter: Critter): string {
    return t("battlerTags:ingrainOnTrap", { critterNameWithAffix: getCritterNameWithAffix(critter) });
  }

  override getDescriptor(): string {
    return t("battlerTags:ingrainDesc");
  }
}

/** A grip that wears down both defences. */
export class OctolockTag extends TrappedTag {
  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (lapseType !== BattlerTagLapseType.TURN_END) {
      return super.lapse(critter, lapseType);
    }
    queueStatChange(critter, [Stat.DEF, Stat.SPDEF], -1, false);
    return true;
  }
}

/** Holds for some turns and hurts at the end of each but the last. */
export abstract class DamagingTrapTag extends TrappedTag {
  commonAnim!: CommonAnim;

  override canAdd(critter: Critter): boolean {
    return !critter.getTag("TrappedTag") && !critter.getTag(BattlerTagType.SUBSTITUTE);
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    if (!super.lapse(critter, lapseType)) {
      return false;
    }
    announce("battlerTags:damagingTrapLapse", critter, { moveName: this.getMoveName() });
    queueAnim(this.commonAnim, critter);
    if (!isBlockingIndirectDamage(critter)) {
      loseShare(critter, 8);
    }
    return true;
  }

  protected get sourceName(): string {
    return getCritterNameWithAffix(this.getSourceCritter());
  }
}

export class BindTag extends DamagingTrapTag {
  override getTrapMessage(critter: Critter): string {
    return t("battlerTags:bindOnTrap", {
      critterNameWithAffix: getCritterNameWithAffix(critter),
      sourceCritterName: this.sourceName,
      moveName: this.getMoveName(),
    });
  }
}

export class WrapTag extends DamagingTrapTag {
  override getTrapMessage(critter: Critter): string {
    return t("battlerTags:wrapOnTrap", {
      critterNameWithAffix: getCritterNameWithAffix(critter),
      sourceCritterName: this.sourceName,
    });
  }
}

export abstract class VortexTrapTag extends DamagingTrapTag {
  override getTrapMessage(critter: Critter): string {
    return t("battlerTags:vortexOnTrap", { critterNameWithAffix: getCritterNameWithAffix(critter) });
  }
}

export class FireSpinTag extends VortexTrapTag {}

export class WhirlpoolTag extends VortexTrapTag {}

export class ClampTag extends DamagingTrapTag {
  override getTrapMessage(critter: Critter): string {
    return t("battlerTags:clampOnTrap", {
      sourceCritterNameWithAffix: this.sourceName,
      critterName: getCritterNameWithAffix(critter),
    });
  }
}

export class SandTombTag extends DamagingTrapTag {
  override getTrapMessage(critter: Critter): string {
    return t("battlerTags:sandTombOnTrap", {
      critterNameWithAffix: getCritterNameWithAffix(critter),
      moveName: this.getMoveName(),
    });
  }
}

export class MagmaStormTag extends DamagingTrapTag {
  override getTrapMessage(critter: Critter): string {
    return t("battlerTags:magmaStormOnTrap", { critterNameWithAffix: getCritterNameWithAffix(critter) });
  }
}

export class SnapTrapTag extends DamagingTrapTag {
  override getTrapMessage(critter: Critter): string {
    return t("battlerTags:snapTrapOnTrap", { critterNameWithAffix: getCritterNameWithAffix(critter) });
  }
}

export class ThunderCageTag extends DamagingTrapTag {
  override getTrapMessage(critter: Critter): string {
    return t("battlerTags:thunderCageOnTrap", {
      critterNameWithAffix: getCritterNameWithAffix(critter),
      sourceCritterNameWithAffix: this.sourceName,
    });
  }
}

export class InfestationTag extends DamagingTrapTag {
  override getTrapMessage(critter: Critter): string {
    return t("battlerTags:infestationOnTrap", {
      critterNameWithAffix: getCritterNameWithAffix(critter),
      sourceCritterNameWithAffix: this.sourceName,
    });
  }
}

battlerTags.register("TrappedTag", TrappedTag);
battlerTags.register("NoRetreatTag", NoRetreatTag);
battlerTags.register("IngrainTag", IngrainTag);
battlerTags.register("OctolockTag", OctolockTag);
battlerTags.register("DamagingTrapTag", DamagingTrapTag);
battlerTags.register("BindTag", BindTag);
battlerTags.register("WrapTag", WrapTag);
battlerTags.register("VortexTrapTag", VortexTrapTag);
battlerTags.register("FireSpinTag", FireSpinTag);
battlerTags.register("WhirlpoolTag", WhirlpoolTag);
battlerTags.register("ClampTag", ClampTag);
battlerTags.register("SandTombTag", SandTombTag);
battlerTags.register("MagmaStormTag", MagmaStormTag);
battlerTags.register("SnapTrapTag", SnapTrapTag);
battlerTags.register("ThunderCageTag", ThunderCageTag);
battlerTags.register("InfestationTag", InfestationTag);

declare module "../battler-tag" {
  interface BattlerTagClasses {
    TrappedTag: typeof TrappedTag;
    NoRetreatTag: typeof NoRetreatTag;
    IngrainTag: typeof IngrainTag;
    OctolockTag: typeof OctolockTag;
    DamagingTrapTag: typeof DamagingTrapTag;
    BindTag: typeof BindTag;
    WrapTag: typeof WrapTag;
    VortexTrapTag: typeof VortexTrapTag;
    FireSpinTag: typeof FireSpinTag;
    WhirlpoolTag: typeof WhirlpoolTag;
    ClampTag: typeof ClampTag;
    SandTombTag: typeof SandTombTag;
    MagmaStormTag: typeof MagmaStormTag;
    SnapTrapTag: typeof SnapTrapTag;
    ThunderCageTag: typeof ThunderCageTag;
    InfestationTag: typeof InfestationTag;
  }
}
