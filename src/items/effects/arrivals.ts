import { AbilityId } from "../../core/enums/ability-id";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { Stat } from "../../core/enums/creature";
import { TerrainType } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import { MOST_STAGES } from "../../core/rules/stats";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import type { HolderUse } from "../held-item";
import { modifierClasses } from "../modifier";
import { ToolModifier } from "../tool";

// What shows as soon as its holder stands on the field.

/** Does what weather or terrain would do for its holder's ability. */
export class BoosterEnergyModifier extends ToolModifier {
  override apply({ critter }: HolderUse): boolean {
    const tagType = critter.hasAbility(AbilityId.PROTOSYNTHESIS)
      ? BattlerTagType.PROTOSYNTHESIS
      : critter.hasAbility(AbilityId.QUARK_DRIVE)
        ? BattlerTagType.QUARK_DRIVE
        : undefined;
    if (!tagType || !critter.canAddTag(tagType) || !critter.addTag(tagType)) {
      return false;
    }
    globalScene.updateModifiers(critter.isPlayer());
    return true;
  }
}
modifierClasses.register("BoosterEnergyModifier", BoosterEnergyModifier);

/** Carries its holder above the ground until a hit bursts it. */
export class AirBalloonModifier extends ToolModifier {
  override readonly isUsedUp = true;

  override apply({ critter }: HolderUse): boolean {
    if (critter.isGrounded()) {
      return false;
    }
    const critterNameWithAffix = getCritterNameWithAffix(critter);
    globalScene.queueMessage(t("abilityTriggers:airBalloonFloat", { critterNameWithAffix }));
    return true;
  }
}
modifierClasses.register("AirBalloonModifier", AirBalloonModifier);

/** Sprouts on a terrain of its own, and makes its holder tougher. */
export abstract class TerrainSeedModifier extends ToolModifier {
  override readonly isUsedUp = true;
  protected abstract readonly terrain: TerrainType;
  protected abstract readonly stat: Stat.DEF | Stat.SPDEF;

  override apply({ critter }: HolderUse): boolean {
    if (
      !critter.battleSummonData ||
      globalScene.arena.getTerrainType() !== this.terrain ||
      critter.getStatStage(this.stat) >= MOST_STAGES ||
      !critter.loseHeldItem(this)
    ) {
      return false;
    }
    globalScene.unshiftPhase(phases.create("StatStageChangePhase", critter.getBattlerIndex(), true, [this.stat], 1));
    globalScene.updateModifiers(critter.isPlayer());
    return true;
  }

  override getMaxHeldItemCount(): number {
    return 5;
  }
}
modifierClasses.register("TerrainSeedModifier", TerrainSeedModifier);

export class ElectricSeedModifier extends TerrainSeedModifier {
  protected readonly terrain = TerrainType.ELECTRIC;
  protected readonly stat = Stat.DEF;
}
modifierClasses.register("ElectricSeedModifier", ElectricSeedModifier);

export class GrassySeedModifier extends TerrainSeedModifier {
  protected readonly terrain = TerrainType.GRASSY;
  protected readonly stat = Stat.DEF;
}
modifierClasses.register("GrassySeedModifier", GrassySeedModifier);

export class MistySeedModifier extends TerrainSeedModifier {
  protected readonly terrain = TerrainType.MISTY;
  protected readonly stat = Stat.SPDEF;
}
modifierClasses.register("MistySeedModifier", MistySeedModifier);

export class PsychicSeedModifier extends TerrainSeedModifier {
  protected readonly terrain = TerrainType.PSYCHIC;
  protected readonly stat = Stat.SPDEF;
}
modifierClasses.register("PsychicSeedModifier", PsychicSeedModifier);

declare module "../modifier" {
  interface ModifierClasses {
    BoosterEnergyModifier: typeof BoosterEnergyModifier;
    AirBalloonModifier: typeof AirBalloonModifier;
    TerrainSeedModifier: typeof TerrainSeedModifier;
    ElectricSeedModifier: typeof ElectricSeedModifier;
    GrassySeedModifier: typeof GrassySeedModifier;
    MistySeedModifier: typeof MistySeedModifier;
    PsychicSeedModifier: typeof PsychicSeedModifier;
  }
}
