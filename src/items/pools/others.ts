/*
 * Lists the items for four pools, namely wild creatures, trainers' creatures, the enemy's buffs
 * and the start of a daily run. Each table has five tiers, which readRows turns into weighted
 * kinds before registerPool files them under their pool type. This happens as the module loads, so
 * it must be imported before these pools are looked up. The weights are plain numbers, independent
 * of party and wave.
 */
import { ModifierPoolType } from "../../core/enums/item";
import { registerPool } from "../rolls/pool-registry";
import { type PoolRow, readRows } from "./row";

/** From COMMON to MASTER. */
type Tiers = [PoolRow[], PoolRow[], PoolRow[], PoolRow[], PoolRow[]];

/**
 * One row to a tier, so the tier alone settles the item.
 */
const wild: Tiers = [
  [["BERRY", 1]],
  [["BASE_STAT_BOOSTER", 1]],
  [["ATTACK_TYPE_BOOSTER", 10]],
  [["LUCKY_EGG", 4]],
  [["GOLDEN_EGG", 1]],
];

const trainer: Tiers = [
  [
    ["BERRY", 8],
    ["BASE_STAT_BOOSTER", 3],
  ],
  [["BASE_STAT_BOOSTER", 3]],
  [["ATTACK_TYPE_BOOSTER", 10]],
  [
    ["FOCUS_BAND", 2],
    ["LUCKY_EGG", 4],
    ["QUICK_CLAW", 1],
    ["GRIP_CLAW", 1],
    ["WIDE_LENS", 1],
  ],
  [
    ["KINGS_ROCK", 1],
    ["LEFTOVERS", 1],
    ["SHELL_BELL", 1],
    ["SCOPE_LENS", 1],
  ],
];

/**
 * Both kinds weigh the same within a tier. The last two are empty but must stay, since Tiers
 * demands five.
 */
const enemyBuff: Tiers = [
  [
    ["ENEMY_DAMAGE_BOOSTER", 9],
    ["ENEMY_DAMAGE_REDUCTION", 9],
  ],
  [
    ["ENEMY_DAMAGE_BOOSTER", 5],
    ["ENEMY_DAMAGE_REDUCTION", 5],
  ],
  [
    ["ENEMY_DAMAGE_BOOSTER", 10],
    ["ENEMY_DAMAGE_REDUCTION", 10],
  ],
  [],
  [],
];

const dailyStarter: Tiers = [
  [
    ["BASE_STAT_BOOSTER", 1],
    ["BERRY", 3],
  ],
  [["ATTACK_TYPE_BOOSTER", 5]],
  [
    ["REVIVER_SEED", 4],
    ["SOOTHE_BELL", 1],
    ["SOUL_DEW", 1],
    ["GOLDEN_PUNCH", 1],
  ],
  [
    ["GRIP_CLAW", 5],
    ["BATON", 2],
    ["FOCUS_BAND", 5],
    ["QUICK_CLAW", 3],
    ["KINGS_ROCK", 3],
  ],
  [
    ["LEFTOVERS", 1],
    ["SHELL_BELL", 1],
  ],
];

/** What wild creatures may hold. */
const wildModifierPool = wild.map(readRows);
registerPool(ModifierPoolType.WILD, wildModifierPool);
/** What trainers' creatures may hold. */
const trainerModifierPool = trainer.map(readRows);
registerPool(ModifierPoolType.TRAINER, trainerModifierPool);
/** What strengthens the enemy's side on endless runs. */
const enemyBuffModifierPool = enemyBuff.map(readRows);
registerPool(ModifierPoolType.ENEMY_BUFF, enemyBuffModifierPool);
/** What the creatures of a daily run begin with. */
const dailyStarterModifierPool = dailyStarter.map(readRows);
registerPool(ModifierPoolType.DAILY_STARTER, dailyStarterModifierPool);
