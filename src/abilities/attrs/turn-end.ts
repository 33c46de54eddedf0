/*
 * Ability attributes that act at the end of a turn: they change stats, heal, cure, hurt sleeping
 * opponents or return a thrown snareball. Where there is a canApply, it decides whether there is
 * anything to do, and apply relies on that answer, for instance when it reads a status or a
 * snareball as not null. The effects go through shared helpers such as queueStatChange, queueGift
 * and hurt, or through the message queue of globalScene.
 */
import { AbilityId } from "../../core/enums/ability-id";
import { Stat, StatusEffect } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import { toDamageValue } from "../../core/numbers";
import { getSnareballName } from "../../core/rules/snareballs";
import { type BattleStat, EFFECTIVE_STATS } from "../../core/rules/stats";
import { getStatusEffectHealText } from "../../core/rules/status";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import type { Critter } from "../../field/critter";
import { queueGift } from "../../moves/effects";
import { abAttrs, type AbilityUse } from "../ab-attr";
import { hurt, isBlockingIndirectDamage, queueStatChange } from "../effects";
import { PostTurnAbAttr } from "../hooks";

/** Whether the owner has spent the whole turn in battle. */
export function foughtThroughTurn({ turnData }: Critter): boolean {
  // Either flag alone is enough to say no: a creature that came in during this turn, or one that
  // tried to run and failed, gets no end-of-turn benefit from callers of this check.
  return !turnData.switchedInThisTurn && !turnData.failedRunAway;
}

/** Grows faster with every turn. */
export class SpeedBoostAbAttr extends PostTurnAbAttr {
  override canApply({ critter }: AbilityUse): boolean {
    return foughtThroughTurn(critter);
  }

  override apply({ critter }: AbilityUse): void {
    queueStatChange(critter, [Stat.SPD], 1);
  }
}
abAttrs.register("SpeedBoostAbAttr", SpeedBoostAbAttr);

/** One stat goes up by two stages, another down by one. */
export class MoodyAbAttr extends PostTurnAbAttr {
  override apply({ critter }: AbilityUse): void {
    // Indexing an empty list gives undefined whatever number is drawn, which is how both steps
    // below notice that no stat is left to change.
    const draw = (stats: BattleStat[]): BattleStat | undefined => stats[critter.randSeedInt(stats.length)];
    // Stages run from -6 to 6, so a stat at 6 is left out, while one at 5 still qualifies for the
    // raise of two.
    const raised = draw(EFFECTIVE_STATS.filter((stat) => critter.getStatStage(stat) < 6));
    if (raised !== undefined) {
      queueStatChange(critter, [raised], 2);
    }
    // Leaving out the raised stat keeps the two changes from landing on the same one. If every
    // stat is at 6, raised is undefined, nothing is left out here and one stat still drops.
    const lowered = draw(EFFECTIVE_STATS.filter((stat) => stat !== raised && critter.getStatStage(stat) > -6));
    if (lowered !== undefined) {
      queueStatChange(critter, [lowered], -1);
    }
  }
}
abAttrs.register("MoodyAbAttr", MoodyAbAttr);

/** Some status conditions heal the owner by an eighth of its HP. */
export class PostTurnStatusHealAbAttr extends PostTurnAbAttr {
  readonly #effects: StatusEffect[];

  constructor(...effects: StatusEffect[]) {
    super(false);
    this.#effects = effects;
  }

  override canApply({ critter }: AbilityUse): boolean {
    // The null test has to come first, since the effect is read from the status. At full HP
    // nothing triggers, so no message appears for a heal without effect.
    return critter.status !== null && this.#effects.includes(critter.status.effect) && !critter.isFullHp();
  }

  override apply({ critter }: AbilityUse): void {
    const message = this.text("poisonHeal", critter, { critterName: getCritterNameWithAffix(critter) });
    // With a maximum of 160 HP, 160 / 8 = 20 goes into toDamageValue, which makes it a usable
    // amount.
    queueGift(critter, toDamageValue(critter.getMaxHp() / 8), message);
  }
}
abAttrs.register("PostTurnStatusHealAbAttr", PostTurnStatusHealAbAttr);

/** Cures the owner's status condition, or those of its allies. */
export class PostTurnResetStatusAbAttr extends PostTurnAbAttr {
  readonly #allyTarget: boolean;

  constructor(allyTarget = false) {
    super();
    this.#allyTarget = allyTarget;
  }

  override canApply({ critter }: AbilityUse): boolean {
    // The same helper serves the check and the effect, so the ability triggers exactly when apply
    // has someone to cure.
    return this.#getPatients(critter).length > 0;
  }

  override apply({ critter }: AbilityUse): void {
    for (const patient of this.#getPatients(critter)) {
      // The message names the condition, so it must be built before the status is reset. The
      // status can't be null here because #getPatients has filtered for it.
      globalScene.queueMessage(getStatusEffectHealText(patient.status!.effect, getCritterNameWithAffix(patient)));
      patient.resetStatus({ revive: false });
      // The result is deliberately not awaited: the loop goes on to the next patient while the
      // display catches up.
      void patient.updateInfo();
    }
  }

  #getPatients(critter: Critter): Critter[] {
    // With allyTarget set, the list is made of active allies in place of the owner, not in
    // addition to it.
    const patients = this.#allyTarget ? critter.getAllies().filter((ally) => ally.isActive(true)) : [critter];
    return patients.filter((patient) => patient.status !== null);
  }
}
abAttrs.register("PostTurnResetStatusAbAttr", PostTurnResetStatusAbAttr);

/** Sleeping opponents lose an eighth of their HP. */
export class PostTurnHurtIfSleepingAbAttr extends PostTurnAbAttr {
  override canApply({ critter }: AbilityUse): boolean {
    return getDreamers(critter).length > 0;
  }

  override apply({ critter }: AbilityUse): void {
    for (const dreamer of getDreamers(critter)) {
      // The eighth is taken from each dreamer's own maximum, not the owner's: one with 200 HP
      // loses 200 / 8 = 25, one with 80 loses 10.
      hurt(dreamer, dreamer.getMaxHp() / 8);
      globalScene.queueMessage(this.text("badDreams", dreamer, { critterName: getCritterNameWithAffix(dreamer) }));
    }
  }
}
abAttrs.register("PostTurnHurtIfSleepingAbAttr", PostTurnHurtIfSleepingAbAttr);

/**
 * Comatose opponents count as asleep without having the status. Those that block indirect damage
 * or are switching out are left out here, so they neither set off the ability nor get a message.
 */
function getDreamers(critter: Critter): Critter[] {
  return critter
    .getOpponents()
    .filter(
      (opponent) =>
        (opponent.status?.effect === StatusEffect.SLEEP || opponent.hasAbility(AbilityId.COMATOSE)) &&
        !isBlockingIndirectDamage(opponent) &&
        !opponent.getSwitchOutStatus(),
    );
}

/** Brings back the last snareball that the player threw. */
export class FetchBallAbAttr extends PostTurnAbAttr {
  override canApply({ critter }: AbilityUse): boolean {
    // Clearing the record in apply makes this false afterwards, so one throw is given back at most
    // once, even with several owners on the field.
    return globalScene.currentBattle!.lastUsedSnareball !== null && critter.isPlayer();
  }

  override apply({ critter }: AbilityUse): void {
    // Kept in a local because the record is cleared before the message needs the name.
    const snareball = globalScene.currentBattle!.lastUsedSnareball!;
    globalScene.snareballCounts[snareball]++;
    globalScene.currentBattle!.lastUsedSnareball = null;
    globalScene.queueMessage(this.text("fetchBall", critter, { snareballName: getSnareballName(snareball) }));
  }
}
abAttrs.register("FetchBallAbAttr", FetchBallAbAttr);

declare module "../ab-attr" {
  interface AbAttrClasses {
    SpeedBoostAbAttr: typeof SpeedBoostAbAttr;
    MoodyAbAttr: typeof MoodyAbAttr;
    PostTurnStatusHealAbAttr: typeof PostTurnStatusHealAbAttr;
    PostTurnResetStatusAbAttr: typeof PostTurnResetStatusAbAttr;
    PostTurnHurtIfSleepingAbAttr: typeof PostTurnHurtIfSleepingAbAttr;
    FetchBallAbAttr: typeof FetchBallAbAttr;
  }
}
