import type Phaser from "phaser";
import { ask } from "../../battle/moments";
import type { Stat } from "../../core/enums/creature";
import { modifierStackText } from "../icons";
import { modifierClasses } from "../modifier";
import type { ModifierType } from "../modifier-type";
import { ToolModifier } from "../tool";

/** The battle only looks for these. What they do stands there. */
const markers = [
  "LightClayModifier",
  "SafetyGogglesModifier",
  "LoadedDiceModifier",
  "HeavyDutyBootsModifier",
  "InsuranceLockModifier",
] as const;
for (const name of markers) {
  modifierClasses.register(name, class extends ToolModifier {});
}

/** Awakens the talent of its holder's species and shows how far it has come. */
export class TalentReleaseModifier extends ToolModifier {
  override getIconStackText(): Phaser.GameObjects.BitmapText | null {
    const holder = this.getCritter();
    const count = holder ? ask("talentCount", { critter: holder }) : undefined;
    return count === undefined ? null : modifierStackText(this, count > 0, count);
  }
}
modifierClasses.register("TalentReleaseModifier", TalentReleaseModifier);

/** Older saves may hold it; nothing gives or reads it. */
export class CritterIvBoosterModifier extends ToolModifier {
  readonly stats: Stat[];
  readonly ivBoost: number;

  constructor(type: ModifierType, critterId: number, stats: Stat[], ivBoost: number, stackCount?: number) {
    super(type, critterId, stackCount);
    this.stats = stats;
    this.ivBoost = ivBoost;
  }

  override getArgs(): unknown[] {
    return [this.critterId, this.stats, this.ivBoost];
  }
}
modifierClasses.register("CritterIvBoosterModifier", CritterIvBoosterModifier);

type MarkerClasses = Record<(typeof markers)[number], typeof ToolModifier>;

declare module "../modifier" {
  interface ModifierClasses extends MarkerClasses {
    TalentReleaseModifier: typeof TalentReleaseModifier;
    CritterIvBoosterModifier: typeof CritterIvBoosterModifier;
  }
}
