import { isBlockingIndirectDamage, queueStatChange } from "../../../abilities/effects";
import { BattlerTagLapseType, BattlerTagType } from "../../../core/enums/battler-tag-type";
import { CritterType, Stat, StatusEffect } from "../../../core/enums/creature";
import { HitResult } from "../../../core/enums/move";
import { MoveId } from "../../../core/enums/move-id";
import { SpeciesId } from "../../../core/enums/species-id";
import { WeatherType } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";
import { setTypes } from "../../../field/critter/types";
import { BattlerTag, battlerTags } from "../battler-tag";
import { getMoveEffectPhaseData, loseShare, announce } from "../effects";

// How types and forms count for one creature. Most of it is read where effectiveness, power and hits are worked out.

/** Moves of one type do nothing. */
export class TypeImmuneTag extends BattlerTag {
  immuneType!: CritterType;
}

/** Hovers above the ground. */
export class FloatingTag extends TypeImmuneTag {
  override onAdd(critter: Critter): void {
    this.#tellOfMagnetRise("battlerTags:magnetRisenOnAdd", critter);
  }

  override onRemove(critter: Critter): void {
    this.#tellOfMagnetRise("battlerTags:magnetRisenOnRemove", critter);
  }

  #tellOfMagnetRise(key: string, critter: Critter): void {
    if (this.sourceMove === MoveId.MAGNET_RISE) {
      announce(key, critter);
    }
  }
}

/** Stays until it is called off, whatever turns pass. */
abstract class LastingTag extends BattlerTag {
  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    return lapseType !== BattlerTagLapseType.CUSTOM || super.lapse(critter, lapseType);
  }
}

/** More power for moves of one type, for good or once. */
export class TypeBoostTag extends LastingTag {
  boostedType!: CritterType;
  boostValue!: number;
  oneUse!: boolean;
}

/** The creature's own move has cost it one of its types. */
export class RemovedTypeTag extends BattlerTag {}

/** Stands on the ground, whatever it is. */
export class GroundedTag extends BattlerTag {}

/** Sits on the ground for the rest of the turn, which takes away its flying type. */
export class RoostedTag extends BattlerTag {
  isBaseFlying = false;
  isBasePureFlying = false;

  override onAdd(critter: Critter): void {
    const types = critter.getTypes();
    const baseTypes = critter.getTypes({ ignoreOverride: true });
    this.isBaseFlying = baseTypes.includes(CritterType.FLYING);
    this.isBasePureFlying = this.isBaseFlying && baseTypes.length === 1;
    if (!this.isBaseFlying) {
      return;
    }
    if (this.isBasePureFlying && types.length !== 2) {
      setTypes(critter, [CritterType.NORMAL]);
    } else if (critter.getTag("RemovedTypeTag") && baseTypes.length === 2 && types.length !== 2) {
      setTypes(critter, [CritterType.UNKNOWN]);
    } else {
      setTypes(
        critter,
        types.filter((type) => type !== CritterType.FLYING),
      );
    }
  }

  override onRemove(critter: Critter): void {
    if (!this.isBaseFlying) {
      return;
    }
    const types = critter.getTypes();
    const baseTypes = critter.getTypes({ ignoreOverride: true });
    const hasGained = (type: CritterType) => types.includes(type) && !baseTypes.includes(type);
    if (!this.isBasePureFlying) {
      setTypes(critter, [...types, CritterType.FLYING]);
    } else if (hasGained(CritterType.GRASS) || hasGained(CritterType.GHOST)) {
      setTypes(critter, [...types.filter((type) => type !== CritterType.NORMAL), CritterType.FLYING]);
    } else {
      setTypes(critter, [CritterType.FLYING]);
    }
  }
}

/** Seen through: moves of some types reach a type that is immune to them. */
export class ExposedTag extends BattlerTag {
  defenderType!: CritterType;
  allowedTypes!: CritterType[];

  ignoreImmunity(defendingType: CritterType, moveType: CritterType): boolean {
    return defendingType === this.defenderType && this.allowedTypes.includes(moveType);
  }
}

/** Covered in tar: fire hurts twice as much. */
export class TarShotTag extends BattlerTag {
  override canAdd(critter: Critter): boolean {
    return !critter.isLucaralized;
  }

  override onAdd(critter: Critter): void {
    announce("battlerTags:tarShotOnAdd", critter);
  }
}

/** Chilled to the bone: ice hurts four times as much. */
export class bfsj extends BattlerTag {
  override canAdd(critter: Critter): boolean {
    return !critter.isLucaralized;
  }

  override onAdd(critter: Critter): void {
    announce("battlerTags:bfsjAdd", critter);
  }
}

/** Whatever it uses this turn is electric. */
export class ElectrifiedTag extends BattlerTag {
  override onAdd(critter: Critter): void {
    announce("battlerTags:electrifiedOnAdd", critter);
  }
}

/** Small enough to be trampled. */
export class MinimizeTag extends LastingTag {}

/** A form that takes one hit in the creature's place. */
export class FormBlockDamageTag extends BattlerTag {
  override canAdd(critter: Critter): boolean {
    return critter.formIndex === 0;
  }

  override onAdd(critter: Critter): void {
    if (critter.formIndex !== 0) {
      changeForm(critter);
    }
  }

  override onRemove(critter: Critter): void {
    changeForm(critter);
  }
}

/** Grows back in the cold. */
export class IceFaceBlockDamageTag extends FormBlockDamageTag {
  override canAdd(critter: Critter): boolean {
    const weather = globalScene.arena.getWeatherType();
    return super.canAdd(critter) || weather === WeatherType.HAIL || weather === WeatherType.SNOW;
  }
}

/** Has caught something in the water, and spits it at whoever strikes. */
export class GulpMissileTag extends BattlerTag {
  override canAdd(critter: Critter): boolean {
    const isFishing = this.sourceMove === MoveId.SURF || this.sourceMove === MoveId.DIVE;
    return (
      isFishing && critter.formIndex === 0 && !critter.getTag("GulpMissileTag") && critter.hasSpecies(SpeciesId.GULBARD)
    );
  }

  override onAdd(critter: Critter): void {
    changeForm(critter);
  }

  override onRemove(critter: Critter): void {
    changeForm(critter);
  }

  override lapse(critter: Critter): boolean {
    if (critter.getTag(BattlerTagType.UNDERWATER)) {
      return true;
    }
    const strike = getMoveEffectPhaseData();
    const attacker = strike?.attacker;
    if (!attacker) {
      return false;
    }
    if (strike.move.hitsSubstitute(attacker, critter)) {
      return true;
    }
    if (!isBlockingIndirectDamage(attacker)) {
      loseShare(attacker, 4, HitResult.OTHER);
    }
    if (this.tagType === BattlerTagType.GULP_MISSILE_SENDRAC) {
      queueStatChange(attacker, [Stat.DEF], -1, false);
    } else {
      attacker.trySetStatus(StatusEffect.PARALYSIS, { asPhase: true, source: critter });
    }
    return false;
  }
}

function changeForm(critter: Critter): void {
  globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeAbilityTrigger");
}

/** Held in the air by thought alone, where hardly a move misses. */
export class TelekinesisTag extends BattlerTag {
  override onAdd(critter: Critter): void {
    announce("battlerTags:telekinesisOnAdd", critter);
  }
}

battlerTags.register("TypeImmuneTag", TypeImmuneTag);
battlerTags.register("FloatingTag", FloatingTag);
battlerTags.register("TypeBoostTag", TypeBoostTag);
battlerTags.register("RemovedTypeTag", RemovedTypeTag);
battlerTags.register("GroundedTag", GroundedTag);
battlerTags.register("RoostedTag", RoostedTag);
battlerTags.register("ExposedTag", ExposedTag);
battlerTags.register("TarShotTag", TarShotTag);
battlerTags.register("bfsj", bfsj);
battlerTags.register("ElectrifiedTag", ElectrifiedTag);
battlerTags.register("MinimizeTag", MinimizeTag);
battlerTags.register("FormBlockDamageTag", FormBlockDamageTag);
battlerTags.register("IceFaceBlockDamageTag", IceFaceBlockDamageTag);
battlerTags.register("GulpMissileTag", GulpMissileTag);
battlerTags.register("TelekinesisTag", TelekinesisTag);

declare module "../battler-tag" {
  interface BattlerTagClasses {
    TypeImmuneTag: typeof TypeImmuneTag;
    FloatingTag: typeof FloatingTag;
    TypeBoostTag: typeof TypeBoostTag;
    RemovedTypeTag: typeof RemovedTypeTag;
    GroundedTag: typeof GroundedTag;
    RoostedTag: typeof RoostedTag;
    ExposedTag: typeof ExposedTag;
    TarShotTag: typeof TarShotTag;
    bfsj: typeof bfsj;
    ElectrifiedTag: typeof ElectrifiedTag;
    MinimizeTag: typeof MinimizeTag;
    FormBlockDamageTag: typeof FormBlockDamageTag;
    IceFaceBlockDamageTag: typeof IceFaceBlockDamageTag;
    GulpMissileTag: typeof GulpMissileTag;
    TelekinesisTag: typeof TelekinesisTag;
  }
}
