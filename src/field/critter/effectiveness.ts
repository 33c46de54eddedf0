/*
 * Turns a move and a target into one damage factor, where 1 is neutral and 0 means no effect, and
 * ranks a creature against an opponent on the same basis. The move's type is settled first, then
 * multiplied through the defender's types, and the product passes through type immunities, tags
 * and abilities in a fixed order, each step working on what the last one left. Several calls go
 * through methods of the creatures rather than straight to the functions here. A witness, when
 * given, is handed along to collect messages and to learn whether an ability stopped the move.
 */
import { ArenaTagType } from "../../core/enums/arena-tag-type";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { CritterType, Stat } from "../../core/enums/creature";
import { MoveCategory } from "../../core/enums/move";
import { WeatherType } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import { getTypeDamageMultiplier } from "../../core/rules/type-chart";
import { t } from "../../core/text/i18n";
import type { Witness } from "../../abilities/apply";
import { ask } from "../../battle/moments";
import type { Move } from "../../moves/move";
import { type BattlerTag, battlerTags } from "../../moves/tags/battler-tag";
import type { Critter } from "../critter";
import { getUse } from "../../moves/move-use";

/**
 * The electrified tag settles the type before any question is asked. Otherwise the answer to
 * "ownType" feeds "moveType", and the Ion Deluge tag gets the last word on that result.
 */
export function getMoveType(user: Critter, move: Move): CritterType {
  if (user.getTag(BattlerTagType.ELECTRIFIED)) {
    return CritterType.ELECTRIC;
  }
  const ownType = ask("ownType", { user, move }, move.type);
  const { type } = ask("moveType", { user, target: null, move }, { type: ownType, powerFactor: 1 });
  return globalScene.arena.getTag("IonDelugeTag")?.getMoveType(type) ?? type;
}

export function getMoveEffectiveness(
  target: Critter,
  source: Critter,
  move: Move,
  ignoreAbility: boolean,
  witness?: Witness,
): number {
  // A use under way may already hold a factor for this target, and it outranks everything below,
  // even ignoreAbility. The test is against undefined because a stored 0 is a real answer.
  const fixed = getUse(source)?.effectiveness.get(target);
  if (fixed !== undefined) {
    return fixed;
  }
  if (move.hasAttr("TypelessAttr")) {
    return 1;
  }
  const moveType = source.getMoveType(move);
  const isStatusMove = move.category === MoveCategory.STATUS;
  // A status move starts from 1 without consulting the chart, unless it carries the attribute that
  // makes it respect type immunity.
  const byChart =
    isStatusMove && !move.hasAttr("RespectAttackTypeImmunityAttr")
      ? 1
      : target.getAttackTypeEffectiveness(moveType, source, { move, witness });
  let multiplier = ask("effectiveness", { user: source, target, move }, byChart);
  if (
    target
      .getTypes({ includeLucaraType: true, forDefend: true })
      .some((type) => move.isTypeImmune(source, target, type))
  ) {
    multiplier = 0;
  }
  // Tar multiplies whatever is there: a fire move at 2 becomes 4, while one already at 0 stays at
  // 0.
  if (moveType === CritterType.FIRE && target.getTag("TarShotTag")) {
    multiplier *= 2;
  }
  if (moveType === CritterType.ICE && target.getTag(BattlerTagType.TAR_BFSJ)) {
    multiplier *= 4;
  }
  let isStopped = false;
  if (!ignoreAbility) {
    // The question returns a factor and a flag together, since an ability can change the factor
    // without stopping the move.
    const unanswered = { factor: multiplier, isAnswered: false };
    const immunity = ask("typeImmunity", { target, user: source, move }, unanswered, witness);
    multiplier = immunity.factor;
    // isStopped is kept apart from the multiplier, so the steps that follow can't bring a stopped
    // move back to life. The second check runs only if the first gave no answer.
    isStopped = immunity.isAnswered || isStoppedByAbility(target, source, move, witness);
    // Tells the caller that an ability has dealt with the move, so that it need not add its own
    // "no effect" message.
    if (isStopped && witness) {
      witness.isAnswered = true;
    }
  }
  if (target.findTag((tag) => wardsOff(tag, moveType, move)) || isOverhead(target, moveType, move)) {
    multiplier = 0;
  }
  // Asked late so that it sees the factor after immunities and tar. Status moves are left out, as
  // they deal no damage to resist.
  if (!ignoreAbility && !isStatusMove) {
    multiplier = ask("fullHpResistance", { target, user: source, move }, multiplier, witness);
  }
  if (isStatusMove && move.hitsSubstitute(source, target)) {
    multiplier = 0;
  }
  return isStopped ? 0 : multiplier;
}

/**
 * The tag gives no shelter from a move whose HitsTagAttr names that same tag, which is how a move
 * can reach a target the tag would otherwise cover.
 */
function wardsOff(tag: BattlerTag, moveType: CritterType, move: Move): boolean {
  return (
    battlerTags.is(tag, "TypeImmuneTag") &&
    tag.immuneType === moveType &&
    !move.getAttrs("HitsTagAttr").some(({ tagType }) => tagType === tag.tagType)
  );
}

/** A balloon lifts its holder out of reach of what comes from the ground. */
function isOverhead(target: Critter, moveType: CritterType, move: Move): boolean {
  // Holding a working balloon isn't enough: a grounding tag or gravity brings the holder back
  // within reach, hence the two checks at the end.
  return (
    moveType === CritterType.GROUND &&
    move.category !== MoveCategory.STATUS &&
    !move.hasAttr("NeutralDamageAgainstFlyingTypeMultiplierAttr") &&
    target.hasActiveAirBalloon() &&
    !target.isGrounded() &&
    !globalScene.arena.hasTag(ArenaTagType.GRAVITY)
  );
}

/** The creature's own abilities first, then those that guard its whole side; the first that stops the move is enough. */
function isStoppedByAbility(target: Critter, attacker: Critter, move: Move, witness: Witness | undefined): boolean {
  const strike = { user: attacker, target, move };
  return (
    ask("moveImmunity", strike, false, witness) ||
    target
      .getAlliedField()
      .some((ally) => ask("priorityImmunity", { critter: ally, user: attacker, target, move }, false, witness))
  );
}

/**
 * Options for the type check. Without a move, the questions that depend on one are skipped and the
 * result rests on the types alone.
 */
export interface TypeMatch {
  ignoreStrongWinds?: boolean;
  move?: Move;
  witness?: Witness;
}

export function getAttackTypeEffectiveness(
  defender: Critter,
  moveType: CritterType,
  source: Critter | undefined,
  { ignoreStrongWinds, move, witness }: TypeMatch = {},
): number {
  // This type bypasses the chart, strong winds and piercing altogether.
  if (moveType === CritterType.STELLAR) {
    return defender.isLucaralized ? 2 : 1;
  }
  const { arena } = globalScene;
  // For a grounded defender the Flying type is left out of the product instead of being set to 1
  // later. If Flying gave 0 and the other type 2, the result is 2 rather than 0.
  const isBroughtDown =
    moveType === CritterType.GROUND && (defender.isGrounded() || arena.hasTag(ArenaTagType.GRAVITY));
  let multiplier = 1;
  for (const type of defender.getTypes({ includeLucaraType: true, forDefend: true })) {
    if (!(isBroughtDown && type === CritterType.FLYING)) {
      multiplier *= getTypeFactor(defender, moveType, type, source, move);
    }
  }

  const isWindy = arena.getWeatherType() === WeatherType.STRONG_WINDS && !arena.weather?.isEffectSuppressed();
  // Strong winds take away the Flying weakness by halving the whole product. With 2 against Flying
  // and 2 against the other type, 4 becomes 2; where Flying isn't hit for exactly 2, nothing
  // changes.
  if (!ignoreStrongWinds && isWindy && defender.isOfType(CritterType.FLYING, { forDefend: true })) {
    const againstFlying = ask("chartFactor", {}, getTypeDamageMultiplier(moveType, CritterType.FLYING));
    if (againstFlying === 2) {
      witness?.noteText(t("weather:strongWindsEffectMessage"));
      return multiplier / 2;
    }
  }
  return multiplier;
}

function getTypeFactor(
  defender: Critter,
  moveType: CritterType,
  type: CritterType,
  source: Critter | undefined,
  move: Move | undefined,
): number {
  const multiplier = ask("chartFactor", {}, getTypeDamageMultiplier(moveType, type));
  // An answer of 0 is kept; only null or undefined falls back to the chart's factor.
  let factor = ask("chartEntry", { target: defender, moveType, multiplier }) ?? multiplier;
  if (move) {
    factor = ask("typeFactor", { target: defender, defendingType: type, move }, factor);
  }
  // An immunity that is pierced or exposed becomes 1 for this one type, so the defender's other
  // type still counts: 0 and 2 give 2.
  if (factor === 0 && (pierces(source, moveType, type) || isExposed(defender, moveType, type))) {
    return 1;
  }
  return factor;
}

function pierces(source: Critter | undefined, moveType: CritterType, defenderType: CritterType): boolean {
  return !!source?.isActive(true) && ask("ignoresTypeImmunity", { critter: source, moveType, defenderType });
}

function isExposed(defender: Critter, moveType: CritterType, defendingType: CritterType): boolean {
  return !!defender.findTag((tag) => battlerTags.is(tag, "ExposedTag") && tag.ignoreImmunity(defendingType, moveType));
}

/** How well the creature would do against an opponent: higher is better. */
export function getMatchupScore(critter: Critter, opponent: Critter): number {
  // A creature that isn't active is judged by its plain speed, without the opponent's influence. A
  // tie counts as outspeeding.
  const speed = critter.isActive(true)
    ? critter.getEffectiveStat(Stat.SPD, opponent)
    : critter.getStat(Stat.SPD, false);
  const outspeeds = speed >= opponent.getEffectiveStat(Stat.SPD, critter);
  const [first, second] = critter.getTypes({ includeLucaraType: true });
  const [opponentFirst, opponentSecond] = opponent.getTypes({ includeLucaraType: true, forDefend: true });
  // A missing second type counts as 1 and leaves the product alone.
  const hits = (type: CritterType | undefined): number =>
    type === undefined ? 1 : opponent.getAttackTypeEffectiveness(type, critter);
  // The floor of 0.25 prevents a division by zero, so an immunity scores 4, the same as a quarter
  // factor. A weakness of 2 scores 0.5.
  const withstands = (type: CritterType | undefined): number =>
    type === undefined ? 1 : 1 / Math.max(critter.getAttackTypeEffectiveness(type, opponent), 0.25);

  const attack = hits(first) * hits(second) * (outspeeds ? 1.25 : 1);
  const defense = withstands(opponentFirst) * withstands(opponentSecond);
  // Grows with the creature's own HP and with what the opponent has lost: full HP against an
  // opponent at half gives 1.5.
  const hpFactor = critter.getHpRatio() + (1 - opponent.getHpRatio());
  return (attack + defense) * (outspeeds ? Math.min(hpFactor * 1.5, 1) : hpFactor);
}
