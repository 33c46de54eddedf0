import { Stat } from "../core/enums/creature";
import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";

// Whom the series pick, and how they size them up.

/** The bench too. */
export const livingParty = (): Critter[] => globalScene.getPlayerParty().filter((member) => !member.isFainted());

export const standingAllies = (): Critter[] => globalScene.getPlayerField().filter((ally) => ally.isActive(true));

export const standingEnemies = (): Critter[] => globalScene.getEnemyField().filter((enemy) => enemy.isActive(true));

/** Draws nothing when none stands. */
export function drawEnemy(): Critter | undefined {
  const enemies = standingEnemies();
  return enemies.length > 0 ? enemies[globalScene.randBattleSeedInt(enemies.length)] : undefined;
}

/** By the share of HP left; the first of equals. */
export function weakestOf(critters: Critter[]): Critter | undefined {
  return critters.toSorted((a, b) => a.getHpRatio(true) - b.getHpRatio(true))[0];
}

export const bestAttackOf = (critter: Critter): number =>
  Math.max(critter.getEffectiveStat(Stat.ATK), critter.getEffectiveStat(Stat.SPATK));
