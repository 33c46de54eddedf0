/*
 * Scores status moves for an enemy that is choosing what to do, as plain sums of bonuses and
 * penalties. weighStatusMove takes the Situation and a move, gets a base score from
 * evaluateStatusMove, subtracts an impatience cost and, for a boss, adds a correction for danger.
 * evaluateBattleSituation stands apart from that path: it needs just the two creatures and the
 * move. Nothing is stored between calls, so a score depends on the state of the battle at that
 * moment.
 */
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { Stat } from "../../../core/enums/creature";
import { MoveFlags } from "../../../core/enums/move";
import { MoveId } from "../../../core/enums/move-id";
import type { Critter } from "../../../field/critter";
import type { Move } from "../../../moves/move";
import { BOOSTS, HAZARDS, joined, moveList, PLAIN_SHIELDS, RECOVERIES, SCREENS, SHIELDS } from "../move-lists";
import { hasStatus, isStatusMove, OFFENSIVE_STATS, sumOfStages, turnsOnField } from "../reckoning";
import { pointsBelow, type Situation } from "./situation";

/** Worth a turn at any time. */
const KEY_MOVES = joined(RECOVERIES, SCREENS);
const PREPARATIONS = joined(BOOSTS, HAZARDS, moveList("TAILWIND", "SUBSTITUTE"));
const WARDS = joined(SCREENS, moveList("SAFEGUARD"));
const STALLING = joined(PLAIN_SHIELDS, moveList("KINGS_SHIELD", "SPIKY_SHIELD"));
const NOT_TWICE = joined(PLAIN_SHIELDS, moveList("BANEFUL_BUNKER"));

/** What the state of both creatures makes of a move's side effects; also an attack's. */
export function evaluateBattleSituation(user: Critter, target: Critter, move: Move): number {
  let points = 0;
  // Stages above 2 count, so a target at +3 in one offensive stat is enough.
  if (move.hasAttr("ResetStatsAttr") && OFFENSIVE_STATS.some((stat) => target.getStatStage(stat) > 2)) {
    points += 300;
  }
  if (isStatusMove(move) && move.hasAttr("StatStageChangeAttr")) {
    // On equal stats the special side is taken.
    const attack = user.getStat(Stat.ATK) > user.getStat(Stat.SPATK) ? Stat.ATK : Stat.SPATK;
    points += user.getStatStage(attack) < 2 ? 200 : 0;
    points += user.getStatStage(Stat.SPD) < 1 && isSlower(user, target) ? 150 : 0;
  }
  if (move.hasAttr("StatusEffectAttr") && !hasStatus(target)) {
    points += 180;
  }
  if (isStatusMove(move) && !move.hasFlag(MoveFlags.IGNORE_SUBSTITUTE) && target.getTag(BattlerTagType.SUBSTITUTE)) {
    points -= 500;
  }
  if (NOT_TWICE.has(move.id) && PLAIN_SHIELDS.has(user.getLastXMoves()[0]?.move ?? MoveId.NONE)) {
    points -= 400;
  }
  return points;
}

/** The longer it has stood on the field, the less patience it has for them. */
export function weighStatusMove(situation: Situation, move: Move): number {
  const { user, target, boss } = situation;
  // A move whose sole merit is a status effect, against a healthy target at 0.8 HP, scores 120 -
  // 150 = -30 on the user's second turn and 120 - 210 = -90 from the third.
  const impatience = KEY_MOVES.has(move.id) ? 0 : turnsOnField(user) >= 3 ? 210 : 150;
  return evaluateStatusMove(user, target, move) - impatience + (boss ? weighAsBoss(situation, move) : 0);
}

function weighAsBoss({ isInDanger, canBeKilledFirst }: Situation, { id }: Move): number {
  // Preparations are looked up first, so a move in both sets would be judged as a preparation and
  // punished in danger.
  if (PREPARATIONS.has(id)) {
    return isInDanger ? -900 : 320;
  }
  if (SHIELDS.has(id)) {
    return !isInDanger ? -120 : canBeKilledFirst ? 120 : 450;
  }
  return 0;
}

function evaluateStatusMove(user: Critter, target: Critter, move: Move): number {
  const [own, theirs] = [user.getHpRatio(), target.getHpRatio()];
  // Healing returns at once, so no later bonus is added to it. With 0.2 of its HP left the user
  // passes the 0.15 step and gets 500; at exactly 0.6 it gets -150.
  if (move.hasAttr("HealAttr")) {
    // prettier-ignore
    return pointsBelow(own, [[0.15, 1200], [0.25, 500], [0.4, 200], [0.6, 100]], -150);
  }
  let points = 0;
  if (WARDS.has(move.id)) {
    points += own < 0.6 ? 350 : 100;
  }
  if (move.hasAttr("StatStageChangeAttr")) {
    points += weighAsBoost(user) + weighAsWeakening(target);
  }
  if (move.hasAttr("WeatherChangeAttr") || move.hasAttr("TerrainChangeAttr")) {
    points += turnsOnField(user) <= 1 && own > 0.6 ? 120 : -200;
  }
  if (move.hasAttr("StatusEffectAttr")) {
    points += hasStatus(target) ? -500 : theirs > 0.7 ? 120 : theirs < 0.3 ? -200 : 60;
  }
  if (STALLING.has(move.id)) {
    points += theirs < 0.25 && isSlower(user, target) ? 150 : own < 0.3 ? 100 : -150;
  }
  return points;
}

function weighAsBoost(user: Critter): number {
  const stage = sumOfStages(user, OFFENSIVE_STATS) / OFFENSIVE_STATS.length;
  if (stage >= 1) {
    return stage >= 2 ? -400 : -200;
  }
  const turns = turnsOnField(user);
  return turns <= 1 && user.getHpRatio() > 0.7 ? 150 : turns >= 3 ? -250 : 0;
}

function weighAsWeakening(target: Critter): number {
  const hp = target.getHpRatio();
  // The average counts, so ATK at -4 with SPATK at 0 is weak already, while -3 and 0 is not.
  const isWeakAlready = sumOfStages(target, [Stat.ATK, Stat.SPATK]) / 2 <= -2;
  return isWeakAlready ? -300 : hp > 0.7 ? 100 : hp < 0.3 ? -200 : 0;
}

const isSlower = (user: Critter, target: Critter): boolean => user.getStat(Stat.SPD) < target.getStat(Stat.SPD);
