/*
 * Supplies the multipliers that make a move's power depend on the state of the user, the target or
 * the field. A fixed factor is wrapped by `when`, which gives the number while its condition holds
 * and 1 otherwise, so a factor that does not apply leaves the power as it was. The graded ones,
 * such as `fewerItems` and `overLevelCap`, compute their own number. State is read at the moment
 * of the call and nothing is remembered in between.
 */
import { AbilityId } from "../../core/enums/ability-id";
import { ArenaTagType } from "../../core/enums/arena-tag-type";
import { Command } from "../../core/enums/command";
import { StatusEffect } from "../../core/enums/creature";
import { MoveResult } from "../../core/enums/move";
import { TerrainType, WeatherType } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import { SUN } from "../../core/rules/weather-families";
import type { Critter } from "../../field/critter";
import { getTransferableItems } from "../../items/held-item";
import type { PowerFactor } from "../attrs/damage/power-basics";
import { isAsleep, type MovePredicate } from "../conditions";
import { isGroundedOn } from "../effects";
import { getActiveWeather, getCritterMoveWeatherType } from "../weathers";

// When a move hits harder or softer, and by how much.

/** A factor while a condition holds. */
const when =
  (factor: number, condition: MovePredicate): PowerFactor =>
  (user, target, move) =>
    condition(user, target, move) ? factor : 1;

const hasStatus = (critter: Critter, ...effects: StatusEffect[]) =>
  critter.status !== null && effects.includes(critter.status.effect);

const POISONED = [StatusEffect.POISON, StatusEffect.TOXIC];

export const softenedByGrass = when(0.5, (_user, target) => isGroundedOn(target, TerrainType.GRASSY));
export const whileAiling = when(2, (user) => hasStatus(user, StatusEffect.BURN, ...POISONED, StatusEffect.PARALYSIS));
export const onParalysed = when(2, (_user, target) => hasStatus(target, StatusEffect.PARALYSIS));
export const onPoisoned = when(2, (_user, target) => hasStatus(target, ...POISONED));
export const onSleeping = when(2, (_user, target) => isAsleep(target));
export const onStatus = when(2, (_user, target) => !!target.status?.effect);
/**
 * Unlike `onStatus`, this also doubles against a target with COMATOSE that has no status at all.
 */
export const onAiling = when(2, (_user, target) => !!target.status?.effect || target.hasAbility(AbilityId.COMATOSE));
export const onHalfHp = when(2, (_user, target) => target.getHpRatio() < 0.5);
export const onItemHolder = when(1.5, (_user, target) => getTransferableItems(target).length > 0);

/** Nothing in the hands leaves them free. */
export const fewerItems: PowerFactor = (user) =>
  Math.max(2 - 0.2 * getTransferableItems(user).reduce((total, item) => total + item.stackCount, 0), 1);

/**
 * Strong winds count as no weather here. The weather is asked for per user, whereas `inSunshine`
 * reads the one active on the field.
 */
export const inWeather = when(
  2,
  (user) => ![WeatherType.NONE, WeatherType.STRONG_WINDS].includes(getCritterMoveWeatherType(user)),
);
export const inSunshine = when(1.5, () => SUN.includes(getActiveWeather()));
export const underGravity = when(1.5, () => globalScene.arena.hasTag(ArenaTagType.GRAVITY));
export const groundedOnPsychicTerrain = when(1.5, (user) => isGroundedOn(user, TerrainType.PSYCHIC));
export const groundedOnMistyTerrain = when(1.5, (user) => isGroundedOn(user, TerrainType.MISTY));
export const groundedOnElectricTerrain = when(1.5, (user) => isGroundedOn(user, TerrainType.ELECTRIC));
export const onGroundedInElectricTerrain = when(2, (_user, target) => isGroundedOn(target, TerrainType.ELECTRIC));
export const onAnyTerrain = when(
  2,
  (user) => globalScene.arena.getTerrainType() !== TerrainType.NONE && user.isGrounded(),
);

/**
 * Without a battle or a command for the target's slot the optional chain ends in undefined, so
 * only `acted` can double the power.
 */
export const targetActedOrBallThrown = when(
  2,
  (_user, target) =>
    target.turnData.acted ||
    globalScene.currentBattle?.turnCommands[target.getBattlerIndex()]?.command === Command.BALL,
);
export const targetHurtThisTurn = when(2, (_user, target) => target.turnData.damageTaken > 0);
export const afterLoweredStats = when(2, (user) => user.turnData.statStagesDecreased);
export const afterFailure = when(2, (user) => {
  // Index 1 is the second entry of the history, not the newest. A user with fewer than two entries
  // has no result here and keeps factor 1.
  const result = user.getLastXMoves(2)[1]?.result;
  return result === MoveResult.MISS || result === MoveResult.FAIL;
});
/**
 * Only the newest faint on the user's own side is compared: in turn 5 it must carry turn 4. An
 * empty history gives undefined, which matches no turn. A battle must be running.
 */
export const afterOwnFaint = when(2, (user) => {
  const { playerFaintsHistory, enemyFaintsHistory, turn } = globalScene.currentBattle!;
  return (user.isPlayer() ? playerFaintsHistory : enemyFaintsHistory).at(-1)?.turn === turn - 1;
});
/**
 * Grows by one per faint and stops at 101: no faints give 1, three give 4. The player's count
 * lives in the arena, the enemy's in the battle.
 */
export const fallenAllies: PowerFactor = (user) =>
  1 + Math.min(user.isPlayer() ? globalScene.arena.playerFaints : globalScene.currentBattle!.enemyFaints, 100);

/**
 * The factor is just under 4/3. It does not grow with effectiveness: 2 and 4 both earn the same
 * bonus.
 */
export const superEffective = when(
  5461 / 4096,
  (user, target, move) => target.getAttackTypeEffectiveness(move.type, user, { move }) >= 2,
);

/** Made for targets that stand above what the player's creatures can reach. */
export const overLevelCap: PowerFactor = (_user, target) => {
  // The bonus rises over the first 5% above the cap and then stays at 2. With a cap of 100, level
  // 100 gives 1, level 103 gives 1 + 3/5 = 1.6, and level 105 or higher gives 2.
  const cap = globalScene.getMaxExpLevel();
  return target.level > cap ? 1 + Math.min((target.level - cap) / (cap * 0.05), 1) : 1;
};
