import { AbilityId } from "../../../core/enums/ability-id";
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { Stat } from "../../../core/enums/creature";
import { HitResult, MoveCategory, MoveFlags, MoveResult } from "../../../core/enums/move";
import { globalScene } from "../../../core/global-scene";
import { toDamageValue } from "../../../core/numbers";
import type { BattleStat } from "../../../core/rules/stats";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { tellFirstItem } from "../../../items/apply";
import { isCancelledByAbility } from "../../../moves/effects";
import type { Move } from "../../../moves/move";
import type { MoveUse } from "../../../moves/move-use";
import { systems } from "../../moments";
import { phases } from "../../phase";
import { isOutOfReach } from "./strike-checks";

// Held items that answer how a move went. Most work once a wave and stay with their holder.

type OnceAWave = "blunderPolicyUsedThisWave" | "throatSprayUsedThisWave" | "weaknessPolicyUsedThisWave";

function raiseOnceAWave(holder: Critter, flag: OnceAWave, stats: BattleStat[], stages: number): void {
  const { battleData } = holder;
  if (battleData && !battleData[flag]) {
    battleData[flag] = true;
    globalScene.unshiftPhase(phases.create("StatStageChangePhase", holder.getBattlerIndex(), true, stats, stages));
    globalScene.updateModifiers(holder.isPlayer());
  }
}

/** A move that misses from the first strike on makes the holder faster. */
export function tryActivateBlunderPolicy(user: Critter, target: Critter, move: Move): void {
  if (
    user.isOnField() &&
    user.getActiveItem("BlunderPolicyModifier") &&
    !move.hasAttr("OneHitKOAttr") &&
    !isOutOfReach(target, move) &&
    user.getStatStage(Stat.SPD) < 6
  ) {
    raiseOnceAWave(user, "blunderPolicyUsedThisWave", [Stat.SPD], 2);
  }
}

export function tryActivateThroatSpray(user: Critter, move: Move): void {
  const last = user.getMoveHistory().at(-1);
  if (
    move.hasFlag(MoveFlags.SOUND_BASED) &&
    last?.move === move.id &&
    last.result === MoveResult.SUCCESS &&
    user.getStatStage(Stat.SPATK) < 6 &&
    user.getActiveItem("ThroatSprayModifier")
  ) {
    raiseOnceAWave(user, "throatSprayUsedThisWave", [Stat.SPATK], 1);
  }
}

export function tryActivateWeaknessPolicy(user: Critter, target: Critter, move: Move, result: HitResult): void {
  if (result !== HitResult.SUPER_EFFECTIVE || target.isFainted() || move.hitsSubstitute(user, target)) {
    return;
  }
  const limit = target.hasAbility(AbilityId.CONTRARY) ? -6 : 6;
  const stats = [Stat.ATK, Stat.SPATK] as const;
  if (stats.some((stat) => target.getStatStage(stat) !== limit) && target.getActiveItem("WeaknessPolicyModifier")) {
    raiseOnceAWave(target, "weaknessPolicyUsedThisWave", [...stats], 2);
  }
}

/** The attacks that it strengthens cost their user HP. */
export function payForLifeOrb({ user, move, hasConnected }: MoveUse): void {
  const orb = user.getActiveItem("LifeOrbModifier");
  if (
    !orb ||
    move.category === MoveCategory.STATUS ||
    move.hasAttr("FixedDamageAttr") ||
    !hasConnected ||
    user.isFainted() ||
    !user.isOnField() ||
    (user.hasAbility(AbilityId.SHEER_FORCE) && move.chance >= 1) ||
    isCancelledByAbility("blocksRecoil", user) ||
    isCancelledByAbility("blocksIndirectDamage", user)
  ) {
    return;
  }
  const amount = systems.change("shareTaken", { critter: user }, toDamageValue(user.getMaxHp() / 10));
  user.damageAndUpdate(amount, { result: HitResult.OTHER, source: user });
  globalScene.queueMessage(
    t("modifier:lifeOrbApply", {
      critterNameWithAffix: getCritterNameWithAffix(user),
      typeName: orb.type.name,
    }),
  );
}

/** Some items make any hit startling. */
export function tryFlinchByItem(user: Critter, target: Critter, move: Move): void {
  if (
    move.hasAttr("FlinchAttr") ||
    target.hasAbilityWithAttr("IgnoreMoveEffectsAbAttr") ||
    move.hitsSubstitute(user, target)
  ) {
    return;
  }
  if (tellFirstItem("damagingHitLanded", { critter: user })) {
    target.addTag(BattlerTagType.FLINCHED, undefined, { sourceMove: move.id, sourceId: user.id });
  }
}
