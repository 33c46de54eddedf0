/*
 * Multiplies the stats of enemies in Eryou runs. In a dungeon only HP grows, by the level; in the
 * abyss the floor's balance and the enemy's own buffs act on attacks, defences and HP. Both ways
 * end in the same HP step, which keeps the creature's share of health. The factors apply to the
 * stats as they stand, so each run needs freshly reckoned stats, or the factors would pile up.
 */
import { debugLog } from "../../core/debug-log";
import { Stat } from "../../core/enums/creature";
import { globalScene } from "../../core/global-scene";
import { guarded } from "../../core/guarded";
import type { Critter } from "../../field/critter";
import {
  abyss,
  abyssAttackBuffMultiplier,
  abyssDefenseBuffDefMultiplier,
  abyssDefenseBuffHpMultiplier,
} from "../abyss/buffs";
import { getAbyssHiddenBalance } from "../abyss/floors";
import { getDungeonEnemyHpMult } from "../dungeons/waves";

/**
 * The last step but one of the stat calculation, and nobody else's to call: it multiplies the stats as they stand.
 * Answers whether any has changed.
 */
export function reapplyEryouEnemyPanelBuffs(critter: Critter, hpFraction?: number): boolean {
  const session = globalScene.eryouSession;
  // The negated comparisons also turn away NaN. A missing share counts as 1, while a share of 0
  // stops here, so a fainted enemy isn't given HP again.
  if (!session || critter.isPlayer() || !(critter.hp > 0) || !((hpFraction ?? 1) > 0)) {
    return false;
  }
  const strengthen = session.kind === "abyss" ? strengthenInAbyss : strengthenInDungeon;
  return guarded("[ERYOU] 敌方面板乘区施加失败:", () => strengthen(critter, session.level, hpFraction), false);
}

/** For a new enemy, whose first stats were reckoned before it had any HP. */
export function applyEryouDungeonPanelBuffs(enemy: Critter): void {
  if (globalScene.eryouSession) {
    // Reckons afresh instead of multiplying here, which would apply the factors a second time to
    // stats that already had them.
    enemy.calculateStats();
    void enemy.updateInfo(true);
  }
}

function strengthenInDungeon(enemy: Critter, level: number, hpFraction?: number): boolean {
  const mult = getDungeonEnemyHpMult(level);
  if (mult === 1) {
    return false;
  }
  // Read before the HP stat is overwritten, because the share of health is measured against the
  // old maximum.
  const before = enemy.getMaxHp();
  applyHpPanelMult(enemy, mult, before, hpFraction);
  debugLog("battle", `[ERYOU] 副本难度 ${level} 敌方面板：HP ${before} → ${enemy.getMaxHp()}（血量 ×${mult}）`);
  return true;
}

function strengthenInAbyss(enemy: Critter, floor: number, hpFraction?: number): boolean {
  // The floor gives the starting factors, and each buff multiplies them further, so two defence
  // buffs compound. Other kinds of buff don't touch these stats.
  let { bulkMult: bulk, hpMult: hp } = getAbyssHiddenBalance(floor);
  let atk = 1;
  for (const { kind, tier } of abyss(enemy).buffs) {
    if (kind === "attack") {
      atk *= abyssAttackBuffMultiplier(tier);
    } else if (kind === "defense") {
      bulk *= abyssDefenseBuffDefMultiplier(tier);
      hp *= abyssDefenseBuffHpMultiplier(tier);
    }
  }
  // With no factor at work the stats stay unwritten, and the caller learns that nothing changed.
  if (atk === 1 && bulk === 1 && hp === 1) {
    return false;
  }
  const before = enemy.getMaxHp();
  [Stat.ATK, Stat.SPATK].forEach((stat) => multiply(enemy, stat, atk));
  [Stat.DEF, Stat.SPDEF].forEach((stat) => multiply(enemy, stat, bulk));
  applyHpPanelMult(enemy, hp, before, hpFraction);
  const after = enemy.getMaxHp();
  debugLog("battle", `[ERYOU] 深渊 ${floor} 层敌方面板：攻 ×${atk}、双防 ×${bulk}、血 ×${hp}、HP ${before} → ${after}`);
  return true;
}

function multiply(enemy: Critter, stat: Stat, factor: number): void {
  // Rounds down but never below 1: 101 × 1.5 gives 151, and 1 × 0.5 gives 1.
  enemy.stats[stat] = Math.max(Math.floor(enemy.stats[stat]! * factor), 1);
}

/** The creature keeps its share of HP. */
export function applyHpPanelMult(critter: Critter, mult: number, baseMaxHp: number, hpFraction?: number): void {
  const maxHp = Math.max(Math.floor(baseMaxHp * mult), 1);
  critter.stats[Stat.HP] = maxHp;
  // A creature at 0 HP stays there. Otherwise a given share goes before the current one: 100 of
  // 200 HP at ×1.5 becomes 150 of 300. The lower bound of 1 keeps rounding from felling a creature
  // with a tiny share.
  if (critter.hp > 0 && baseMaxHp > 0) {
    critter.hp = Math.max(Math.min(Math.round((hpFraction ?? critter.hp / baseMaxHp) * maxHp), maxHp), 1);
  }
}
