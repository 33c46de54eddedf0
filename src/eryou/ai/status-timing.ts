/*
 * Sorts status moves into kinds and scores how well each kind suits the moment. The table of
 * timings is the centre: its keys are the kinds, and each entry turns a context into a number. The
 * classifier checks a move's attributes in a fixed order and stops at the first match, so a move
 * with several effects is known by the earliest. Callers classify first, then build the context
 * and ask for the score.
 */
import { ArenaTagType } from "../../core/enums/arena-tag-type";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import type { Move } from "../../moves/move";
import { isProtection } from "../battle/team-moves";
import { isStatusMove } from "../../trainers/ai/reckoning";

/**
 * A new kind begins with a new entry in the table, since this type follows its keys.
 */
export type EryouStatusMoveClass = keyof typeof TIMINGS;

export interface StatusTargetInfo {
  hpRatio: number;
  /** 0 for the most dangerous opponent. */
  threatRank: number;
  /**
   * The sum of lowered stages; from 3 on, a further debuff is hardly worth a turn.
   */
  debuffStacks: number;
  hasStatus?: boolean;
  /**
   * The move's status can't take hold on this target.
   */
  statusBlocked?: boolean;
  usedStatusRecently?: boolean;
  seeded?: boolean;
  hasSubstitute?: boolean;
}

export interface StatusContext {
  selfHpRatio: number;
  /** 0 on the turn it came onto the field. */
  turnInWave: number;
  /**
   * The move takes HP or stat stages from its user.
   */
  selfCost: boolean;
  hasWeatherOrTerrain: boolean;
  selfSideTags: ArenaTagType[];
  target: StatusTargetInfo;
}

/**
 * Serves both the classifier and the timing, so a tag added here changes which moves count as
 * screens and what keeps them back.
 */
const SCREEN_TAGS = [ArenaTagType.LIGHT_SCREEN, ArenaTagType.REFLECT, ArenaTagType.AURORA_VEIL];

/** How good this moment is for each kind of status move. Less than 50 never beats what the enemy had in mind. */
const TIMINGS = {
  // The bounds are strict: exactly 0.3 gives 70, and exactly 0.5 gives 45, which is too little to
  // act on.
  selfHeal: ({ selfHpRatio: hp }) => (hp < 0.3 ? 95 : hp < 0.5 ? 70 : hp < 0.65 ? 45 : 0),
  selfStatus: ({ selfHpRatio }) => (selfHpRatio < 0.35 ? 60 : 0),
  allyHeal: ({ target: { hpRatio } }) => (hpRatio < 0.3 ? 65 : hpRatio < 0.5 ? 55 : 0),
  // Turns 0 and 1 need 60% HP, turn 2 needs 75%. A cost turns 80 into 65, which still passes, but
  // 55 into 40, which doesn't. The lower bound keeps 0 less 15 from going negative.
  selfBuff: ({ selfHpRatio: hp, turnInWave: turn, selfCost }) => {
    const timing = turn <= 1 && hp >= 0.6 ? 80 : turn === 2 && hp >= 0.75 ? 55 : 0;
    return Math.max(timing - (selfCost ? 15 : 0), 0);
  },
  debuff: ({ target: { debuffStacks, hpRatio, threatRank } }) =>
    debuffStacks >= 3 || hpRatio < 0.3 ? 10 : threatRank === 0 ? 70 : 55,
  // Slightly above the debuff on an equal target, 72 to 70 and 58 to 55, so that a status
  // condition goes first when both are fit.
  statusEffect: ({ target: { hasStatus, statusBlocked, hasSubstitute, hpRatio, threatRank } }) =>
    hasStatus || statusBlocked || hasSubstitute || hpRatio < 0.35 ? 10 : threatRank === 0 ? 72 : 58,
  // Weather holds back a terrain move as well, and the other way round, because the two are not
  // told apart.
  fieldSet: ({ hasWeatherOrTerrain, selfHpRatio, turnInWave }) =>
    hasWeatherOrTerrain || selfHpRatio < 0.35 ? 0 : turnInWave >= 2 ? 20 : 60,
  // One standing screen rules out the other two kinds.
  screen: ({ selfSideTags, selfHpRatio, turnInWave }) =>
    selfSideTags.some((tag) => SCREEN_TAGS.includes(tag)) || selfHpRatio < 0.35 || turnInWave >= 3 ? 0 : 55,
  tailwind: ({ selfSideTags, selfHpRatio, turnInWave }) =>
    selfSideTags.includes(ArenaTagType.TAILWIND) || selfHpRatio < 0.35 || turnInWave >= 2 ? 0 : 55,
  substitute: ({ selfHpRatio, turnInWave }) => (selfHpRatio < 0.6 || turnInWave >= 2 ? 0 : 45),
  // The turn is checked first: from turn 3 on, even a recent status move doesn't count. Before
  // that it gives 70.
  taunt: ({ turnInWave, target }) => (turnInWave >= 3 ? 0 : target.usedStatusRecently ? 70 : turnInWave <= 1 ? 40 : 0),
  // Needs more than half of the target's HP; exactly 0.5 gives 0.
  leechSeed: ({ target: { seeded, hasSubstitute, hpRatio } }) => (seeded || hasSubstitute || hpRatio <= 0.5 ? 0 : 55),
  hazard: () => 0,
  protect: () => 0,
  unknown: () => 0,
} satisfies Record<string, (context: StatusContext) => number>;

export const scoreEryouStatusMove = (kind: EryouStatusMoveClass, context: StatusContext): number =>
  TIMINGS[kind](context);

export function classifyEryouStatusMove(move: Move): EryouStatusMoveClass {
  if (!isStatusMove(move)) {
    return "unknown";
  }
  if (isProtection(move.id) || move.hasAttr("ProtectAttr")) {
    return "protect";
  }
  if (move.hasAttr("AddArenaTrapTagAttr")) {
    return "hazard";
  }
  // A move that sets an arena tag is settled here, and its further effects are not looked at.
  const tags = move.getAttrs("AddArenaTagAttr").map(({ tagType }) => tagType);
  if (tags.length > 0) {
    return tags.some((tag) => SCREEN_TAGS.includes(tag))
      ? "screen"
      : tags.includes(ArenaTagType.TAILWIND)
        ? "tailwind"
        : "unknown";
  }
  if (move.hasAttr("WeatherChangeAttr") || move.hasAttr("TerrainChangeAttr")) {
    return "fieldSet";
  }
  if (move.hasAttr("LeechSeedAttr")) {
    return "leechSeed";
  }
  if (move.hasAttr("AddSubstituteAttr")) {
    return "substitute";
  }
  // Raising another's stats must not pass for a debuff, which would be aimed at an opponent. A
  // move that also confuses goes on to the checks below.
  const isGift = move.getAttrs("StatStageChangeAttr").some(({ selfTarget, stages }) => !selfTarget && stages > 0);
  if (isGift && !move.hasAttr("ConfuseAttr")) {
    return "unknown";
  }
  // The first sort of effect that is present decides, since only an empty list lets the chain go
  // on. Stat changes for both the user and others make "unknown", which also ends it; mixed status
  // effects count as "statusEffect" and mixed healing as "allyHeal".
  return (
    byTarget(move.getAttrs("StatusEffectAttr"), "selfStatus", "statusEffect") ??
    byTarget(move.getAttrs("StatStageChangeAttr"), "selfBuff", "debuff", "unknown") ??
    byTarget(move.getAttrs("HealAttr"), "selfHeal", "allyHeal") ??
    (move.getAttrs("AddBattlerTagAttr").some(({ tagType }) => tagType === BattlerTagType.TAUNT) ? "taunt" : "unknown")
  );
}

/** By whether all, none or some of the effects are for the user itself; nothing without any. */
function byTarget(
  effects: readonly { selfTarget: boolean }[],
  all: EryouStatusMoveClass,
  none: EryouStatusMoveClass,
  some = none,
): EryouStatusMoveClass | undefined {
  // Of two effects, two on the user give the first kind, none the second, and one the third, which
  // is the second unless stated.
  const own = effects.filter(({ selfTarget }) => selfTarget).length;
  return effects.length === 0 ? undefined : own === effects.length ? all : own === 0 ? none : some;
}
