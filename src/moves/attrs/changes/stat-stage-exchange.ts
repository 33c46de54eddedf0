import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { MoveCategory, MoveEffectTrigger } from "../../../core/enums/move";
import { globalScene } from "../../../core/global-scene";
import { BATTLE_STATS, type BattleStat } from "../../../core/rules/stats";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import { getStatName, hasSucceeded, say } from "../../effects";
import { CheckedEffectAttr, type Effect, moveAttrs, MoveEffectAttr } from "../../move-attr";

function refresh(...critters: Critter[]): void {
  for (const critter of critters) {
    void critter.updateInfo();
  }
}

/** Takes over the target's stat changes and its aim for critical hits. */
export class CopyStatsAttr extends CheckedEffectAttr {
  override apply({ user, target, move }: Effect): void {
    for (const stat of BATTLE_STATS) {
      user.setStatStage(stat, target.getStatStage(stat));
    }
    if (target.getTag(BattlerTagType.CRIT_BOOST)) {
      user.addTag(BattlerTagType.CRIT_BOOST, 0, { sourceMove: move.id });
    } else {
      user.removeTag(BattlerTagType.CRIT_BOOST);
    }
    refresh(user, target);
    say("moveTriggers:copiedStatChanges", {
      critterName: getCritterNameWithAffix(user),
      targetName: getCritterNameWithAffix(target),
    });
  }
}

/** Undoes the stat changes of the target or of everybody. */
export class ResetStatsAttr extends MoveEffectAttr {
  readonly #targetAllCritter: boolean;

  constructor(targetAllCritter: boolean) {
    super(false, targetAllCritter ? { trigger: MoveEffectTrigger.POST_TARGET } : {});
    this.#targetAllCritter = targetAllCritter;
  }

  override apply({ user, target, move }: Effect<Critter | null>): void {
    if (this.#targetAllCritter) {
      if (!hasSucceeded(user)) {
        return;
      }
      const changed = globalScene.getField(true).filter(resetStages);
      if (changed.length > 0 || move.category === MoveCategory.STATUS) {
        say("moveTriggers:statEliminated");
      }
    } else if (target && !move.hitsSubstitute(user, target) && resetStages(target)) {
      say("moveTriggers:resetStats", { critterName: getCritterNameWithAffix(target) });
    }
  }
}

/** Answers whether there was anything to undo. */
function resetStages(critter: Critter): boolean {
  const isChanged = critter.getStatStages().some((stage) => stage !== 0);
  for (const stat of BATTLE_STATS) {
    critter.setStatStage(stat, 0);
  }
  refresh(critter);
  return isChanged;
}

/** Exchanges the changes of some stats with the target. */
export class SwapStatStagesAttr extends CheckedEffectAttr {
  readonly #stats: readonly BattleStat[];

  constructor(stats: readonly BattleStat[]) {
    super();
    this.#stats = stats;
  }

  override apply({ user, target }: Effect): void {
    for (const stat of this.#stats) {
      const stage = user.getStatStage(stat);
      user.setStatStage(stat, target.getStatStage(stat));
      target.setStatStage(stat, stage);
    }
    refresh(user, target);
    const critterName = getCritterNameWithAffix(user);
    if (this.#stats.length === BATTLE_STATS.length) {
      say("moveTriggers:switchedStatChanges", { critterName });
    } else if (this.#stats.length === 2) {
      const [firstStat, secondStat] = this.#stats.map(getStatName);
      say("moveTriggers:switchedTwoStatChanges", { critterName, firstStat, secondStat });
    }
  }
}

/** Turns every rise of the target into a fall, and back. */
export class InvertStatsAttr extends CheckedEffectAttr {
  override apply({ user, target }: Effect): void {
    for (const stat of BATTLE_STATS) {
      target.setStatStage(stat, -target.getStatStage(stat));
    }
    refresh(user, target);
    say("moveTriggers:invertStats", { critterName: getCritterNameWithAffix(target) });
  }
}

moveAttrs.register("CopyStatsAttr", CopyStatsAttr);
moveAttrs.register("ResetStatsAttr", ResetStatsAttr);
moveAttrs.register("SwapStatStagesAttr", SwapStatStagesAttr);
moveAttrs.register("InvertStatsAttr", InvertStatsAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    CopyStatsAttr: typeof CopyStatsAttr;
    ResetStatsAttr: typeof ResetStatsAttr;
    SwapStatStagesAttr: typeof SwapStatStagesAttr;
    InvertStatsAttr: typeof InvertStatsAttr;
  }
}
