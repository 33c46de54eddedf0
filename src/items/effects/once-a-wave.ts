import { AbilityId } from "../../core/enums/ability-id";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { Stat } from "../../core/enums/creature";
import { HitResult, MoveFlags, MoveResult } from "../../core/enums/move";
import { MoveId } from "../../core/enums/move-id";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import { BATTLE_STATS, type BattleStat, MOST_STAGES } from "../../core/rules/stats";
import type { Critter } from "../../field/critter";
import type { CritterBattleData } from "../../field/critter/records";
import type { Move } from "../../moves/move";
import { isOutOfReach } from "../../moves/strike-checks";
import type { HolderUse, MoveUsed } from "../held-item";
import { sayOfItem } from "../messages";
import { modifierClasses } from "../modifier";
import { ToolModifier } from "../tool";

type Mark = keyof CritterBattleData & `${string}UsedThisWave`;

/** Acts once a wave, and stays with its holder. */
abstract class OnceAWaveModifier<Use extends HolderUse> extends ToolModifier {
  protected abstract readonly mark: Mark;

  /** Answers whether there was anything to do. */
  protected abstract act(use: Use): boolean;

  override apply(use: Use): boolean {
    const { battleData } = use.critter;
    if (!battleData || battleData[this.mark] || !this.act(use)) {
      return false;
    }
    battleData[this.mark] = true;
    globalScene.updateModifiers(use.critter.isPlayer());
    return true;
  }
}

function changeStats(holder: Critter, stats: BattleStat[], stages: number): true {
  globalScene.unshiftPhase(phases.create("StatStageChangePhase", holder.getBattlerIndex(), true, stats, stages));
  return true;
}

interface MoveMissed extends HolderUse {
  target: Critter;
  move: Move;
}

/** A move that misses from the first strike on makes its holder faster. */
export class BlunderPolicyModifier extends OnceAWaveModifier<MoveMissed> {
  protected override readonly mark = "blunderPolicyUsedThisWave";

  protected override act({ critter, target, move }: MoveMissed): boolean {
    const isMistake = critter.isOnField() && !move.hasAttr("OneHitKOAttr") && !isOutOfReach(target, move);
    return isMistake && critter.getStatStage(Stat.SPD) < MOST_STAGES && changeStats(critter, [Stat.SPD], 2);
  }
}
modifierClasses.register("BlunderPolicyModifier", BlunderPolicyModifier);

/** Whoever makes itself heard has a stronger voice from then on. */
export class ThroatSprayModifier extends OnceAWaveModifier<MoveUsed> {
  protected override readonly mark = "throatSprayUsedThisWave";

  protected override act({ critter, use: { move } }: MoveUsed): boolean {
    const last = critter.getMoveHistory().at(-1);
    const isHeard = move.hasFlag(MoveFlags.SOUND_BASED) && last?.move === move.id && last.result === MoveResult.SUCCESS;
    return isHeard && critter.getStatStage(Stat.SPATK) < MOST_STAGES && changeStats(critter, [Stat.SPATK], 1);
  }
}
modifierClasses.register("ThroatSprayModifier", ThroatSprayModifier);

interface Struck extends HolderUse {
  user: Critter;
  move: Move;
  hitResult: HitResult;
}

/** Being hit where it hurts most makes its holder strike harder. */
export class WeaknessPolicyModifier extends OnceAWaveModifier<Struck> {
  protected override readonly mark = "weaknessPolicyUsedThisWave";

  protected override act({ critter, user, move, hitResult }: Struck): boolean {
    if (hitResult !== HitResult.SUPER_EFFECTIVE || critter.isFainted() || move.hitsSubstitute(user, critter)) {
      return false;
    }
    const limit = critter.hasAbility(AbilityId.CONTRARY) ? -MOST_STAGES : MOST_STAGES;
    const stats = [Stat.ATK, Stat.SPATK] as const;
    return stats.some((stat) => critter.getStatStage(stat) !== limit) && changeStats(critter, [...stats], 2);
  }
}
modifierClasses.register("WeaknessPolicyModifier", WeaknessPolicyModifier);

interface ChargeBegins extends HolderUse {
  move: Move;
}

/** A move that would have to be charged strikes at once. */
export class PowerHerbModifier extends OnceAWaveModifier<ChargeBegins> {
  protected override readonly mark = "powerHerbUsedThisWave";

  protected override act({ move }: ChargeBegins): boolean {
    return move.id !== MoveId.SKY_DROP;
  }
}
modifierClasses.register("PowerHerbModifier", PowerHerbModifier);

const MENTAL_TAGS = [
  BattlerTagType.INFATUATED,
  BattlerTagType.ENCORE,
  BattlerTagType.TAUNT,
  BattlerTagType.TORMENT,
  BattlerTagType.DISABLED,
  BattlerTagType.HEAL_BLOCK,
];

interface TagReceived extends HolderUse {
  tagType: BattlerTagType;
}

/** Frees its holder of whatever has been laid on its mind. */
export class MentalHerbModifier extends OnceAWaveModifier<TagReceived> {
  protected override readonly mark = "mentalHerbUsedThisWave";

  protected override act({ critter, tagType }: TagReceived): boolean {
    if (!MENTAL_TAGS.includes(tagType) || !critter.removeTag(tagType)) {
      return false;
    }
    sayOfItem("mentalHerbApply", critter, this);
    return true;
  }
}
modifierClasses.register("MentalHerbModifier", MentalHerbModifier);

/** Copies what the other side has raised, all of a turn's raises at once. */
export class MirrorHerbModifier extends OnceAWaveModifier<HolderUse> {
  protected override readonly mark = "mirrorHerbUsedThisWave";

  protected override act({ critter }: HolderUse): boolean {
    const copies = Object.entries(critter.turnData.mirrorHerbCopiedStages ?? {});
    critter.turnData.mirrorHerbCopiedStages = undefined;
    if (copies.length === 0) {
      return false;
    }
    sayOfItem("mirrorHerbApply", critter, this);
    const slot = critter.getBattlerIndex();
    for (const [stat, stages] of copies.toSorted(([a], [b]) => Number(b) - Number(a))) {
      const stats = [Number(stat) as BattleStat];
      globalScene.unshiftPhase(
        phases.create("StatStageChangePhase", slot, true, stats, stages, { comingFromMirrorHerb: true }),
      );
    }
    return true;
  }
}
modifierClasses.register("MirrorHerbModifier", MirrorHerbModifier);

/** Brings every lowered stat back to where it was. */
export class ResetNegativeStatStageModifier extends OnceAWaveModifier<HolderUse> {
  override readonly isHandled = false;
  protected override readonly mark = "whiteHerbUsedThisWave";

  protected override act({ critter }: HolderUse): boolean {
    const lowered = BATTLE_STATS.filter((stat) => critter.getStatStage(stat) < 0);
    for (const stat of lowered) {
      critter.setStatStage(stat, 0);
    }
    if (lowered.length > 0) {
      sayOfItem("resetNegativeStatStageApply", critter, this);
    }
    return lowered.length > 0;
  }
}
modifierClasses.register("ResetNegativeStatStageModifier", ResetNegativeStatStageModifier);

declare module "../modifier" {
  interface ModifierClasses {
    BlunderPolicyModifier: typeof BlunderPolicyModifier;
    ThroatSprayModifier: typeof ThroatSprayModifier;
    WeaknessPolicyModifier: typeof WeaknessPolicyModifier;
    PowerHerbModifier: typeof PowerHerbModifier;
    MentalHerbModifier: typeof MentalHerbModifier;
    MirrorHerbModifier: typeof MirrorHerbModifier;
    ResetNegativeStatStageModifier: typeof ResetNegativeStatStageModifier;
  }
}
