import { ask } from "../battle/moments";
import { BattlerTagType } from "../core/enums/battler-tag-type";
import { HitResult } from "../core/enums/move";
import { globalScene } from "../core/global-scene";
import { toDamageValue } from "../core/numbers";
import { phases } from "../core/phase";
import type { BattleStat } from "../core/rules/stats";
import type { Critter } from "../field/critter";

/** Queues a change of a creature's stat stages. Only one that the creature does not cause itself can be warded off. */
export function queueStatChange(critter: Critter, stats: BattleStat[], stages: number, selfTarget = true): void {
  globalScene.unshiftPhase(phases.create("StatStageChangePhase", critter.getBattlerIndex(), selfTarget, stats, stages));
}

/** Damage by other means than a move's hit, at most as much as the abyss allows. */
export function hurt(critter: Critter, amount: number): number {
  const damage = ask("shareTaken", { critter }, toDamageValue(amount));
  critter.damageAndUpdate(damage, { result: HitResult.OTHER });
  return damage;
}

/** `hurt` in answer to a hit: it counts as damage the attacker took this turn. */
export function hurtAttacker(attacker: Critter, amount: number): void {
  attacker.turnData.damageTaken += hurt(attacker, amount);
}

export function isBlockingIndirectDamage(critter: Critter): boolean {
  return critter.hasAbilityWithAttr("BlockNonDirectDamageAbAttr");
}

const AWAY_TAGS = [BattlerTagType.FLYING, BattlerTagType.UNDERWATER, BattlerTagType.UNDERGROUND, BattlerTagType.HIDDEN];

/** Out of reach in the middle of a move of two turns. */
export function isSemiInvulnerable(critter: Critter): boolean {
  return AWAY_TAGS.some((tag) => critter.getTag(tag));
}
