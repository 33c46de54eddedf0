import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { type BattleStat, getStatKey } from "../../../core/rules/stats";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { AbAttr, abAttrs, type AbilityUse, type Question, type CritterCondition } from "../../ab-attr";
import { queueStatChange } from "../../effects";
import {
  PostStatStageChangeAbAttr,
  PreStatStageChangeAbAttr,
  type StatDrop,
  type StatsChanged,
  type StatsRaised,
} from "../../hooks";

function statName(stat?: BattleStat): string {
  return t(stat === undefined ? "battle:stats" : getStatKey(stat));
}

/** Others cannot lower the owner's stats, or one of them. */
export class ProtectStatAbAttr extends PreStatStageChangeAbAttr {
  readonly #protectedStat?: BattleStat;

  constructor(protectedStat?: BattleStat) {
    super();
    this.#protectedStat = protectedStat;
  }

  override canApply({ stat }: StatDrop): boolean {
    return this.#protectedStat === undefined || stat === this.#protectedStat;
  }

  override answer(use: StatDrop): void {
    use.value = true;
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.text("protectStat", critter, { statName: statName(this.#protectedStat) });
  }
}
abAttrs.register("ProtectStatAbAttr", ProtectStatAbAttr);

/** Whoever lowers a stat of the owner loses it instead. */
export class ReflectStatStageChangeAbAttr extends PreStatStageChangeAbAttr {
  #reflectedStat?: BattleStat;

  override canApply({ stat }: StatDrop): boolean {
    this.#reflectedStat = stat;
    return true;
  }

  override answer(use: StatDrop): void {
    use.value = true;
  }

  override apply({ stat, source, stages }: StatDrop): void {
    globalScene.unshiftPhase(
      phases.create("StatStageChangePhase", source!.getBattlerIndex(), false, [stat], stages, {
        comingFromMirrorArmorUser: true,
      }),
    );
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.text("protectStat", critter, { statName: statName(this.#reflectedStat) });
  }
}
abAttrs.register("ReflectStatStageChangeAbAttr", ReflectStatStageChangeAbAttr);

/** Others cannot lower the stats of some creatures on the owner's side. */
export class ConditionalUserFieldProtectStatAbAttr extends PreStatStageChangeAbAttr {
  readonly #condition: CritterCondition;

  constructor(condition: CritterCondition) {
    super();
    this.#condition = condition;
  }

  override canApply({ value, target }: StatDrop): boolean {
    return !value && this.#condition(target);
  }

  override answer(use: StatDrop): void {
    use.value = true;
  }
}
abAttrs.register("ConditionalUserFieldProtectStatAbAttr", ConditionalUserFieldProtectStatAbAttr);

/** Answers what others do to its stats by changing other stats. */
export class PostStatStageChangeStatStageChangeAbAttr extends PostStatStageChangeAbAttr {
  readonly #condition: (critter: Critter, stats: BattleStat[], stages: number) => boolean;
  readonly #statsToChange: BattleStat[];
  readonly #stages: number;

  constructor(
    condition: (critter: Critter, stats: BattleStat[], stages: number) => boolean,
    statsToChange: BattleStat[],
    stages: number,
  ) {
    super();
    this.#condition = condition;
    this.#statsToChange = statsToChange;
    this.#stages = stages;
  }

  override canApply({ critter, stats, stages, selfTarget }: StatsChanged): boolean {
    return !selfTarget && this.#condition(critter, stats, stages);
  }

  override apply({ critter }: StatsChanged): void {
    queueStatChange(critter, this.#statsToChange, this.#stages);
  }
}
abAttrs.register("PostStatStageChangeStatStageChangeAbAttr", PostStatStageChangeStatStageChangeAbAttr);

/** The owner's stats change by a multiple: twice as much, or the other way round. */
export class StatStageChangeMultiplierAbAttr extends AbAttr {
  readonly #multiplier: number;

  constructor(multiplier: number) {
    super(false);
    this.#multiplier = multiplier;
  }

  override answer(use: Question<number>): void {
    use.value *= this.#multiplier;
  }
}
abAttrs.register("StatStageChangeMultiplierAbAttr", StatStageChangeMultiplierAbAttr);

/** Gains whatever stages an opponent gains. A copy is never copied again. */
export class StatStageChangeCopyAbAttr extends AbAttr {
  override apply({ critter, stats, stages }: StatsRaised): void {
    globalScene.unshiftPhase(
      phases.create("StatStageChangePhase", critter.getBattlerIndex(), true, stats, stages, { canBeCopied: false }),
    );
  }
}
abAttrs.register("StatStageChangeCopyAbAttr", StatStageChangeCopyAbAttr);

declare module "../../ab-attr" {
  interface AbAttrClasses {
    ProtectStatAbAttr: typeof ProtectStatAbAttr;
    ReflectStatStageChangeAbAttr: typeof ReflectStatStageChangeAbAttr;
    ConditionalUserFieldProtectStatAbAttr: typeof ConditionalUserFieldProtectStatAbAttr;
    PostStatStageChangeStatStageChangeAbAttr: typeof PostStatStageChangeStatStageChangeAbAttr;
    StatStageChangeMultiplierAbAttr: typeof StatStageChangeMultiplierAbAttr;
    StatStageChangeCopyAbAttr: typeof StatStageChangeCopyAbAttr;
  }
}
