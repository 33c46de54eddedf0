/*
 * Holds the yes-or-no checks that rows of the move table attach as conditions of a whole move or
 * of a single effect, along with a few helpers that pick a target kind or sort moves by category.
 * A check receives user, target and move, and many look at just one of them, so it matters which
 * creature is passed in which place. `anyOpponent` and `anyone` turn a check of one target into a
 * check of several. Squad battles get their own answers where a rule depends on turn order or on
 * commands.
 */
import { AbilityId } from "../../core/enums/ability-id";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { CritterType, SpeciesFormKey, Stat, StatusEffect } from "../../core/enums/creature";
import { MoveCategory, MoveTarget } from "../../core/enums/move";
import { MoveId } from "../../core/enums/move-id";
import { SpeciesId } from "../../core/enums/species-id";
import { TerrainType } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import { SNOW } from "../../core/rules/weather-families";
import type { Critter } from "../../field/critter";
import { getHeldBerries } from "../../items/held-item";
import { getStatusToPass } from "../attrs/changes/status";
import { getSurroundingType } from "../attrs/changes/type-changes";
import { getCommandedAttack, type MovePredicate } from "../conditions";
import { isGroundedOn } from "../effects";
import type { Move } from "../move";
import { getActiveWeather } from "../weathers";
import { isOwnUse } from "../move-use";
import { ask } from "../../battle/moments";

// What single moves need to succeed, and when single effects happen.

/** A move's conditions are shown only its first target: one that sweeps has to look at the others itself. */
export const anyOpponent =
  (fits: MovePredicate): MovePredicate =>
  (user, _target, move) =>
    user.getOpponents().some((opponent) => fits(user, opponent, move));

export const reservesWait: MovePredicate = () => !globalScene.gameMode.hasNoReserves;

// In squad battles nobody's command is known before its turn.
const inSquads = () => !!globalScene.gameMode.fightsInSquads;

/**
 * A target that has already acted normally makes the move fail; the `worksLate` question lets
 * other code allow this user and move all the same.
 */
export const notYetActed: MovePredicate = (user, target, { id }) =>
  !target.turnData.acted || ask("worksLate", { user, move: id });
/** A squad's order changes in the next round. Elsewhere an extra action comes before there is any. */
export const orderCanChange: MovePredicate = (_user, target) =>
  inSquads() || !(target.turnData.acted || globalScene.callingCardExtraTurn);
/**
 * Passes in squads because there is no command to look at yet. Elsewhere a target without a
 * commanded attack makes the move fail.
 */
export const targetAboutToAttack: MovePredicate = (_user, target) =>
  inSquads() || getCommandedAttack(target) !== undefined;
/**
 * Outside squads the tag must both exist and be activated; a missing tag counts as not sprung.
 */
export const shellTrapSprung: MovePredicate = (user) => inSquads() || !!user.getTag("ShellTrapTag")?.activated;

export const oppositeGender: MovePredicate = (user, target) => user.isOppositeGender(target);
export const notBehindSubstitute: MovePredicate = (_user, target) => !target.getTag(BattlerTagType.SUBSTITUTE);
export const notGrass: MovePredicate = (_user, target) => !target.isOfType(CritterType.GRASS);
/**
 * Fails at stage -6 and passes from -5 upwards.
 */
export const attackCanFall: MovePredicate = (_user, target) => target.getStatStage(Stat.ATK) > -6;
export const canBeLifted: MovePredicate = (_user, target) => !target.getTag(BattlerTagType.IGNORE_FLYING);
export const targetAils: MovePredicate = (_user, target) => !!target.status?.effect;
export const isPoisoned: MovePredicate = (_user, target) =>
  target.status?.effect === StatusEffect.POISON || target.status?.effect === StatusEffect.TOXIC;
/**
 * Any status on the target rules this out, not only sleep. The user is handed to the safeguard
 * check, so the answer can depend on who attacks.
 */
export const canBecomeDrowsy: MovePredicate = (user, target) => !target.status && !target.isSafeguarded(user);

export const hasLastMove: MovePredicate = (_user, target) => {
  // Skips entries that `isOwnUse` rejects and takes the first one it accepts. If there is none,
  // NONE stands in and the check below fails.
  const last = target.getLastXMoves(-1).find(isOwnUse)?.move ?? MoveId.NONE;
  return last !== MoveId.NONE && last !== MoveId.STRUGGLE;
};

/**
 * NONE is listed so that a turn without a move cannot be encored.
 */
const NO_ENCORE = [
  MoveId.NONE,
  MoveId.MIMIC,
  MoveId.MIRROR_MOVE,
  MoveId.TRANSFORM,
  MoveId.STRUGGLE,
  MoveId.SKETCH,
  MoveId.SLEEP_TALK,
  MoveId.ENCORE,
];
export const canEncore: MovePredicate = (_user, target) => {
  // Looks at the first entry alone, unlike `hasLastMove`: if that one was not an own use, the
  // check fails instead of searching further back.
  const last = target.getLastXMoves()[0];
  return last !== undefined && isOwnUse(last) && !NO_ENCORE.includes(last.move);
};

export const isFire: MovePredicate = (user) => user.isOfType(CritterType.FIRE);
export const isElectric: MovePredicate = (user) => user.isOfType(CritterType.ELECTRIC);
export const isHungro: MovePredicate = (user) => user.hasSpecies(SpeciesId.HUNGRO);
/**
 * One of the three types is enough. The types are asked for with the Lucara type included, so a
 * user that has it only that way can qualify too.
 */
export const isIcyOrDragon: MovePredicate = (user) =>
  [CritterType.DRAGON, CritterType.CS, CritterType.ICE].some((type) =>
    user.getTypes({ includeLucaraType: true }).includes(type),
  );
export const isTempestra: MovePredicate = (user) => user.species.speciesId === SpeciesId.TEMPESTRA;
/**
 * The form key only has to contain the marker, so a longer key built around it passes as well.
 */
export const isColossized: MovePredicate = (user) => user.getFormKey().includes(SpeciesFormKey.COLOSSIZE);

export const isHurt: MovePredicate = (user) => !user.isFullHp();
/**
 * A sleeping user fails at once. For anyone else `canSetStatus` decides, with the user named as
 * the source of its own sleep.
 */
export const canFallAsleep: MovePredicate = (user) =>
  user.status?.effect !== StatusEffect.SLEEP &&
  user.canSetStatus(StatusEffect.SLEEP, { quiet: true, sameEffectOnly: true, source: user });
export const userAils: MovePredicate = (user) => !!user.status?.effect;
export const hasStatusToPass: MovePredicate = (user) => getStatusToPass(user) !== StatusEffect.NONE;
export const notRooted: MovePredicate = (user) => !user.getTag(BattlerTagType.IGNORE_FLYING);
/**
 * Only a trap laid by NO_RETREAT fails. A user with no trap, or one held by another move, passes,
 * since the missing tag yields undefined.
 */
export const notHeldByOwnVow: MovePredicate = (user) => user.getTag("TrappedTag")?.sourceMove !== MoveId.NO_RETREAT;
/**
 * A user without the tag counts as 0, so 0, 1 and 2 pass and 3 fails.
 */
export const stockpileBelowThree: MovePredicate = (user) => (user.getTag("StockpilingTag")?.stockpiledCount ?? 0) < 3;

/** In squad battles a berry that was eaten is still held. */
const hasBerryToEat = (critter: Critter) => getHeldBerries(critter).some((berry) => berry.worksFor(critter));
export const holdsBerry: MovePredicate = (user) => hasBerryToEat(user);
export const anyoneHoldsBerry: MovePredicate = () => globalScene.getField(true).some(hasBerryToEat);
/**
 * Missing battle data counts as no berries eaten, so the check fails.
 */
export const hasEatenBerries: MovePredicate = (user) => (user.battleData?.berriesEaten.length ?? 0) > 0;

/**
 * Tells whether turning into the single given type would change anything. A pure WATER user cannot
 * become WATER, but a WATER and ICE user can, because it would lose ICE. A Lucaralized user is
 * refused whatever its types.
 */
const canBecome = (user: Critter, type?: CritterType) =>
  !user.isLucaralized && (user.getTypes().length > 1 || user.getTypes()[0] !== type);
export const firstMoveTypeDiffers: MovePredicate = (user) => canBecome(user, user.getMoveset()[0]?.getMove().type);
export const surroundingsDiffer: MovePredicate = (user) => canBecome(user, getSurroundingType());

export const terrainLies: MovePredicate = () => globalScene.arena.getTerrainType() !== TerrainType.NONE;
export const inHailOrSnow: MovePredicate = () => SNOW.includes(getActiveWeather());
/**
 * Asks about the terrain alone; `groundedOnGrassyTerrain` goes by `isGroundedOn` for the given
 * creature instead.
 */
export const onGrassyTerrain: MovePredicate = () => globalScene.arena.getTerrainType() === TerrainType.GRASSY;
export const groundedOnGrassyTerrain = (user: Critter) => isGroundedOn(user, TerrainType.GRASSY);

/**
 * Reads the target, not the user. That is why `someoneHasPlusOrMinus` passes the user and each
 * ally in the target's place.
 */
export const hasPlusOrMinus: MovePredicate = (_user, target) =>
  target.hasAbility(AbilityId.PLUS) || target.hasAbility(AbilityId.MINUS);
export const someoneHasPlusOrMinus: MovePredicate = (user, _target, move) =>
  [user, ...user.getAllies()].some((critter) => hasPlusOrMinus(user, critter, move));
export const isGroundedGrass: MovePredicate = (_user, target) =>
  target.isOfType(CritterType.GRASS) && target.isGrounded();
/**
 * Differs from `isGroundedGrass`: a GRASS creature off the ground still passes, while a
 * semi-invulnerable one fails.
 */
export const isReachableGrass: MovePredicate = (_user, target) =>
  target.isOfType(CritterType.GRASS) && !target.getTag("SemiInvulnerableTag");
/**
 * Tries the check on the creatures of the whole field, allies and the user included, where
 * `anyOpponent` stays with the other side. The move's real target is ignored.
 */
export const anyone =
  (isMeant: MovePredicate): MovePredicate =>
  (user, _target, move) =>
    globalScene.getField(true).some((critter) => isMeant(user, critter, move));

export const expandingForceTarget = (user: Critter) =>
  isGroundedOn(user, TerrainType.PSYCHIC) ? MoveTarget.ALL_NEAR_ENEMIES : MoveTarget.NEAR_OTHER;
/**
 * Both must hold: a DOMESHELL that is not Lucaralized, or another Lucaralized species, still
 * strikes a single target.
 */
export const starstormTarget = (user: Critter) =>
  user.isLucaralized && user.hasSpecies(SpeciesId.DOMESHELL) ? MoveTarget.ALL_NEAR_ENEMIES : MoveTarget.NEAR_OTHER;

export const isPhysical = (move: Move) => move.category === MoveCategory.PHYSICAL;
export const isSpecial = (move: Move) => move.category === MoveCategory.SPECIAL;
export const isDamaging = (move: Move) => move.category !== MoveCategory.STATUS;
/**
 * Hits that dealt no damage do not count: received hits of 0 and 12 pass, a lone 0 does not.
 * `tightensFocus` uses this to stay silent for a user already hurt.
 */
export const wasHurt: MovePredicate = (user) => user.turnData.attacksReceived.some((hit) => hit.damage > 0);
