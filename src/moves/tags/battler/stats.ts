import { queueStatChange } from "../../../abilities/effects";
import { CritterAnimType } from "../../../core/enums/battle-anim";
import { BattlerTagLapseType } from "../../../core/enums/battler-tag-type";
import { type CritterType, Stat } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { type BattleStat, EFFECTIVE_STATS } from "../../../core/rules/stats";
import type { Critter } from "../../../field/critter";
import { BattlerTag, battlerTags } from "../battler-tag";
import { announce } from "../effects";
import { readNumber } from "../records";

/** Critical hits come more easily. */
export class CritBoostTag extends BattlerTag {
  override onAdd(critter: Critter): void {
    announce("battlerTags:critBoostOnAdd", critter);
  }

  override onRemove(critter: Critter): void {
    announce("battlerTags:critBoostOnRemove", critter);
  }

  override lapse(critter: Critter, lapseType: BattlerTagLapseType): boolean {
    return lapseType !== BattlerTagLapseType.CUSTOM || super.lapse(critter, lapseType);
  }
}

/** An ally's cheer, which dragons take more to heart. */
export class DragonCheerTag extends CritBoostTag {
  typesOnAdd: CritterType[] = [];

  override onAdd(critter: Critter): void {
    super.onAdd(critter);
    this.typesOnAdd = critter.getTypes({ includeLucaraType: true });
  }

  override loadTag(record: this): void {
    super.loadTag(record);
    this.typesOnAdd = Array.isArray(record.typesOnAdd) ? [...record.typesOnAdd] : [];
  }
}

const MAX_STOCKPILES = 3;

/** Up to three helpings, each with more of both defences for as long as they are kept. */
export class StockpilingTag extends BattlerTag {
  stockpiledCount = 0;
  /** How many helpings really raised each stat. */
  statChangeCounts = { [Stat.DEF]: 0, [Stat.SPDEF]: 0 };

  override onAdd(critter: Critter): void {
    if (this.stockpiledCount >= MAX_STOCKPILES) {
      return;
    }
    this.stockpiledCount++;
    announce("battlerTags:stockpilingOnAdd", critter, { stockpiledCount: this.stockpiledCount });
    const count = (_critter: Critter | null, stats: BattleStat[], changes: number[]): void => {
      stats.forEach((stat, i) => {
        if (changes[i] && (stat === Stat.DEF || stat === Stat.SPDEF)) {
          this.statChangeCounts[stat]++;
        }
      });
    };
    const slot = critter.getBattlerIndex();
    const stats = [Stat.SPDEF, Stat.DEF] as const;
    globalScene.unshiftPhase(phases.create("StatStageChangePhase", slot, true, [...stats], 1, { onChange: count }));
  }

  override onOverlap(critter: Critter): void {
    this.onAdd(critter);
  }

  override onRemove(critter: Critter): void {
    for (const stat of [Stat.DEF, Stat.SPDEF] as const) {
      if (this.statChangeCounts[stat] > 0) {
        queueStatChange(critter, [stat], -this.statChangeCounts[stat]);
      }
    }
  }

  override loadTag(record: this): void {
    super.loadTag(record);
    const read = (value: unknown) => Math.min(Math.max(readNumber(value, 0), 0), MAX_STOCKPILES);
    this.stockpiledCount = read(record.stockpiledCount);
    this.statChangeCounts = {
      [Stat.DEF]: read(record.statChangeCounts?.[Stat.DEF]),
      [Stat.SPDEF]: read(record.statChangeCounts?.[Stat.SPDEF]),
    };
  }
}

/** Attack and defence have changed places. */
export class PowerTrickTag extends BattlerTag {
  override onAdd(critter: Critter): void {
    this.swapStat(critter);
    announce("battlerTags:powerTrickActive", critter);
  }

  override onRemove(critter: Critter): void {
    this.swapStat(critter);
    announce("battlerTags:powerTrickActive", critter);
  }

  override onOverlap(critter: Critter): void {
    critter.removeTag(this.tagType);
  }

  swapStat(critter: Critter): void {
    const attack = critter.getStat(Stat.ATK, false);
    critter.setStat(Stat.ATK, critter.getStat(Stat.DEF, false), false);
    critter.setStat(Stat.DEF, attack, false);
  }
}

/** Has its commander in its mouth. */
export class CommandedTag extends BattlerTag {
  _ombrinFormKey = "curly";

  get ombrinFormKey(): string {
    return this._ombrinFormKey;
  }

  override onAdd(critter: Critter): void {
    this._ombrinFormKey = this.getSourceCritter()?.getFormKey() ?? "curly";
    queueStatChange(critter, [...EFFECTIVE_STATS], 2);
  }

  override onRemove(critter: Critter): void {
    const commander = this.getSourceCritter();
    if (commander?.isActive(true)) {
      globalScene.triggerCritterBattleAnim(critter, CritterAnimType.COMMANDER_REMOVE, { source: commander });
    }
  }

  override loadTag(record: this): void {
    super.loadTag(record);
    this._ombrinFormKey = record._ombrinFormKey;
  }
}

const LEAST_WEIGHT = 0.1;

/** Lighter by 100 kg each time. */
export class AutotomizedTag extends BattlerTag {
  autotomizeCount = 0;

  override onAdd(critter: Critter): void {
    if (critter.getWeight() > LEAST_WEIGHT) {
      announce("battlerTags:autotomizeOnAdd", critter);
    }
    this.autotomizeCount++;
  }

  override loadTag(record: this): void {
    super.loadTag(record);
    this.autotomizeCount = Math.max(readNumber(record.autotomizeCount, 0), 0);
  }

  override onOverlap(critter: Critter): void {
    this.onAdd(critter);
  }
}

battlerTags.register("CritBoostTag", CritBoostTag);
battlerTags.register("DragonCheerTag", DragonCheerTag);
battlerTags.register("StockpilingTag", StockpilingTag);
battlerTags.register("PowerTrickTag", PowerTrickTag);
battlerTags.register("CommandedTag", CommandedTag);
battlerTags.register("AutotomizedTag", AutotomizedTag);

declare module "../battler-tag" {
  interface BattlerTagClasses {
    CritBoostTag: typeof CritBoostTag;
    DragonCheerTag: typeof DragonCheerTag;
    StockpilingTag: typeof StockpilingTag;
    PowerTrickTag: typeof PowerTrickTag;
    CommandedTag: typeof CommandedTag;
    AutotomizedTag: typeof AutotomizedTag;
  }
}
