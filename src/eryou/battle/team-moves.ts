import type { Battle } from "../../battle/battle";
import { addHooks } from "../../battle/moments";
import type { BattlerIndex } from "../../core/enums/battle";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { MoveId } from "../../core/enums/move-id";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import type { Critter } from "../../field/critter";
import { say } from "../../moves/effects";
import type { MoveUse } from "../../moves/move-use";
import { indexesOf, onField } from "../../moves/targets";

// What moves do for a team: the player's may serve an ally in place of their user, and count together.

/** For which a taunt draws its target. */
const TAUNT_TURNS = 2;

const PROTECTIONS = new Set([
  MoveId.PROTECT,
  MoveId.DETECT,
  MoveId.ENDURE,
  MoveId.MAGIC_COAT,
  MoveId.KINGS_SHIELD,
  MoveId.SPIKY_SHIELD,
  MoveId.BANEFUL_BUNKER,
  MoveId.OBSTRUCT,
  MoveId.SILK_TRAP,
  MoveId.BURNING_BULWARK,
]);
const TAUNTS = new Set([MoveId.FOLLOW_ME, MoveId.RAGE_POWDER, MoveId.SPOTLIGHT]);
const PREPARATIONS = new Set([
  MoveId.SWORDS_DANCE,
  MoveId.GROWTH,
  MoveId.MEDITATE,
  MoveId.AGILITY,
  MoveId.DOUBLE_TEAM,
  MoveId.HARDEN,
  MoveId.MINIMIZE,
  MoveId.WITHDRAW,
  MoveId.DEFENSE_CURL,
  MoveId.BARRIER,
  MoveId.AMNESIA,
  MoveId.ACID_ARMOR,
  MoveId.SHARPEN,
  MoveId.CHARGE,
  MoveId.COSMIC_POWER,
  MoveId.IRON_DEFENSE,
  MoveId.BULK_UP,
  MoveId.CALM_MIND,
  MoveId.DRAGON_DANCE,
  MoveId.TAIL_GLOW,
  MoveId.ROCK_POLISH,
  MoveId.NASTY_PLOT,
  MoveId.DEFEND_ORDER,
  MoveId.HONE_CLAWS,
  MoveId.AUTOTOMIZE,
  MoveId.QUIVER_DANCE,
  MoveId.COIL,
  MoveId.SHIFT_GEAR,
  MoveId.WORK_UP,
  MoveId.COTTON_GUARD,
  MoveId.EXTREME_EVOBOOST,
  MoveId.GEOMANCY,
  MoveId.VICTORY_DANCE,
  MoveId.SHELTER,
  MoveId.TIDY_UP,
  MoveId.DUNWANG,
]);
const SACRIFICES = new Set([MoveId.HEALING_WISH, MoveId.LUNAR_DANCE]);
const MOST_PROTECTIONS = 8;
const STREAK_ROUNDS = 2;

export const isProtection = (move: MoveId): boolean => PROTECTIONS.has(move);

/** For oneself, as a rule. */
const mayServeAlly = (move: MoveId): boolean => PROTECTIONS.has(move) || PREPARATIONS.has(move);

/** What the team has done together in a battle. */
class Teamwork {
  /** The players' successes in a row, which count against the enemies as well. */
  protections = 0;
  protectsSince = Infinity;
  /** The last one of the round. */
  pledge: { userId: number; move: MoveId } | null = null;
}

const teamwork = new WeakMap<Battle, Teamwork>();

function getTeamwork(): Teamwork {
  const battle = globalScene.currentBattle!;
  const known = teamwork.get(battle) ?? new Teamwork();
  teamwork.set(battle, known);
  return known;
}

const isOn = (): boolean => !!globalScene.gameMode.isEryou;

addHooks("eryou", {
  targetsInstead: ({ user, move }) => {
    const choices = isOn() ? getChoices(user, move) : undefined;
    return choices && { targets: indexesOf(choices.length > 0 ? choices : [user]), multiple: false };
  },
  calledTarget: ({ user, move }) => (isOn() ? aimCalledMove(user, move) : undefined),
  servesAlly: ({ user, target, move }) =>
    isOn() && user.isPlayer() && target !== user && target.isPlayer() && target.isActive(true) && mayServeAlly(move),
  worksLate: ({ user, move }) => isOn() && (user.isPlayer() || move === MoveId.ELECTRIFY),
  protectionStreak: () => (isOn() ? Math.min(getTeamwork().protections, MOST_PROTECTIONS) : undefined),
  protectionRaised: ({ user }) => {
    if (isOn() && user.isPlayer()) {
      const team = getTeamwork();
      team.protectsSince = Math.min(team.protectsSince, globalScene.currentBattle!.turn);
      team.protections++;
    }
  },
  movesDrawn: ({ user, target, move }) => isOn() && taunt(user, target, move),
  pledgeMade: ({ use }) => isOn() && joinPledge(use),
  commandCarriedOut: () => {
    if (isOn()) {
      globalScene.pushPhase(phases.create("BerryPhase"));
    }
  },
  roundEnded: () => {
    const team = getTeamwork();
    team.pledge = null;
    if (globalScene.currentBattle!.turn + 1 >= team.protectsSince + STREAK_ROUNDS) {
      team.protections = 0;
      team.protectsSince = Infinity;
    }
  },
});

/** Whom a single target is chosen from, where a move has a rule of its own. */
function getChoices(user: Critter, move: MoveId): Critter[] | undefined {
  if (TAUNTS.has(move)) {
    return onField(user.getOpponents());
  }
  if (user.isPlayer() && mayServeAlly(move)) {
    return onField([user, ...user.getAllies()]);
  }
  return user.isPlayer() && SACRIFICES.has(move) ? onField(user.getAllies()) : undefined;
}

/** There are better ideas than chance for help. */
function aimCalledMove(user: Critter, move: MoveId): BattlerIndex | undefined {
  if (mayServeAlly(move)) {
    return user.getBattlerIndex();
  }
  const [weakest] = SACRIFICES.has(move)
    ? onField(user.getAllies()).sort((a, b) => a.getHpRatio() - b.getHpRatio())
    : [];
  return weakest?.getBattlerIndex();
}

/** Draws the moves of one opponent, for two turns. */
function taunt(user: Critter, target: Critter, sourceMove: MoveId): true {
  if (target.isOpponent(user)) {
    const tag = user.getTag("CenterOfAttentionTag");
    if (tag) {
      tag.tauntBattlerIndex = target.getBattlerIndex();
      tag.turnCount = TAUNT_TURNS;
    } else {
      user.addTag(BattlerTagType.CENTER_OF_ATTENTION, TAUNT_TURNS, { sourceMove, extra: target.getBattlerIndex() });
    }
  }
  return true;
}

/** Nobody waits: each pledge strikes, and the next one of the round joins it. */
function joinPledge(use: MoveUse): true {
  const { user, move } = use;
  const { pledge: earlier } = getTeamwork();
  const partner = earlier && user.getAllies().find((ally) => ally.id === earlier.userId && !ally.isFainted());
  if (partner && earlier.move !== move.id) {
    use.joinedPledge = earlier.move;
    say("moveTriggers:combiningPledge");
  }
  getTeamwork().pledge = { userId: user.id, move: move.id };
  return true;
}
