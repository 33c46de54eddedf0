/*
 * Adds the points that apply when the enemy is a boss: general ones for sure kills and pivot
 * moves, then a personal plan for certain species. The species picks an entry from a table, and
 * its function returns points for several moves, of which the one being weighed is looked up.
 * Danger, the kill outlook, the veil and cold weather shift these points between attacking,
 * protecting and leaving.
 */
import { ArenaTagSide, ArenaTagType } from "../../../core/enums/arena-tag-type";
import { MoveId } from "../../../core/enums/move-id";
import { SpeciesId } from "../../../core/enums/species-id";
import { TrainerType } from "../../../core/enums/trainer-type";
import { WeatherType } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import type { Move } from "../../../moves/move";
import { calculateMoveEffectiveness } from "../estimates";
import { isPivotMove } from "../move-lists";
import { turnsOnField } from "../reckoning";
import type { Outlook, Situation } from "./situation";

/** The points that a favourite gives to its moves; `move` is the one being weighed. */
type Liking = (situation: Situation, move: Move, outlook: Outlook) => Partial<Record<MoveId, number>>;

/**
 * The functions are declared further down; hoisting makes them available when this table is built.
 */
const FAVOURITES: Partial<Record<SpeciesId, [owner: TrainerType, liking: Liking]>> = {
  [SpeciesId.ZARRIK]: [TrainerType.HARROW, zarrik],
  [SpeciesId.VEXMOOR]: [TrainerType.TAVI, vexmoor],
  [SpeciesId.PRUNK]: [TrainerType.DORRIN, prunk],
  [SpeciesId.RAVELLO]: [TrainerType.DORRIN, ravello],
};

export function evaluateBossPreferences(situation: Situation, move: Move, outlook: Outlook): number {
  const { user, boss, isInDanger, canBeKilled } = situation;
  let points = outlook.isSureKill ? 60 : 0;
  if (isPivotMove(move.id)) {
    // In danger, leaving is worth 320 unless the user can be killed, which gives nothing. Out of
    // danger it earns 120 behind a veil.
    points += isInDanger ? (canBeKilled ? 0 : 320) : isVeiled() ? 120 : 0;
  }
  const favourite = FAVOURITES[user.species.speciesId];
  if (favourite) {
    const [owner, liking] = favourite;
    // These points go to the species under any boss and stack with the 60 above, so a sure kill
    // brings 180 in all.
    points += outlook.isSureKill ? 120 : outlook.isTwoHitKill ? 60 : 0;
    // The plan itself counts just for its owner. Another boss, or a move the plan does not
    // mention, ends in 0.
    points += (owner === boss && liking(situation, move, outlook)[move.id]) || 0;
  }
  return points;
}

function zarrik({ target, isInDanger }: Situation, move: Move, { isSureKill }: Outlook): ReturnType<Liking> {
  const isStrong = calculateMoveEffectiveness(target, move) >= 2;
  // A strong hit adds more in danger (140 + 160 = 300) than out of it (260 + 80 = 340), yet the
  // safe total stays higher.
  return {
    [MoveId.U_TURN]: isInDanger ? 140 + (isStrong ? 160 : 0) : 260 + (isStrong ? 80 : 0),
    [MoveId.PROTECT]: isInDanger ? 380 : 40,
    [MoveId.FELL_STINGER]: isSureKill ? 520 : target.getHpRatio() < 0.35 ? 200 : -60,
    [MoveId.POISON_JAB]: 60,
  };
}

function vexmoor({ user, isInDanger }: Situation): ReturnType<Liking> {
  const meddling = isInDanger ? 80 : 240;
  // Added to `meddling` for Parting Shot. Behind a veil and out of danger that makes 240 + 420 =
  // 660, and the general pivot bonus of 120 lifts it to 780.
  const leaving = isVeiled() ? (isInDanger ? 260 : 420) : !isInDanger && turnsOnField(user) >= 1 ? 80 : 0;
  return {
    [MoveId.TAUNT]: meddling,
    [MoveId.HAZE]: meddling,
    [MoveId.CLEAR_SMOG]: meddling,
    [MoveId.PARTING_SHOT]: meddling + leaving,
    [MoveId.U_TURN]: isVeiled() ? 220 : 0,
  };
}

function prunk({ user, target, isInDanger }: Situation): ReturnType<Liking> {
  const hp = target.getHpRatio();
  // Needs both snow or hail and spikes on the player's side. It then moves weight from Clear Smog
  // and Toxic to Ice Shard: Toxic on a healthy target out of danger falls from 260 to 200.
  const isPrepared = isCold() && !!globalScene.arena.getTagOnSide(ArenaTagType.SPIKES, ArenaTagSide.PLAYER);
  return {
    [MoveId.SPIKES]: isInDanger ? -120 : turnsOnField(user) <= 1 ? 420 : 160,
    [MoveId.CLEAR_SMOG]: 180 - (isPrepared ? 40 : 0),
    [MoveId.TOXIC]: (isInDanger ? -40 : hp > 0.65 ? 260 : 80) - (isPrepared ? 60 : 0),
    [MoveId.ICE_SHARD]: (hp < 0.3 ? 240 : 40) + (isPrepared ? 40 : 0),
  };
}

function ravello({ target, isInDanger }: Situation, _move: Move, { isSureKill }: Outlook): ReturnType<Liking> {
  // Cold weather lifts both attacks below, but not enough to outweigh danger for Brave Bird: 60 -
  // 120 = -60 without a sure kill.
  const atHome = isCold() ? 60 : 0;
  return {
    [MoveId.ICY_WIND]: isInDanger ? 140 : 320,
    [MoveId.PROTECT]: isInDanger ? 420 : 60,
    [MoveId.ICICLE_SPEAR]: atHome + (target.getHpRatio() < 0.5 ? 140 : 40),
    [MoveId.BRAVE_BIRD]: atHome + (isInDanger ? -120 : 120) + (isSureKill ? 120 : 0),
  };
}

const isVeiled = (): boolean => !!globalScene.arena.getTagOnSide(ArenaTagType.AURORA_VEIL, ArenaTagSide.ENEMY);

/**
 * A missing weather compares as undefined and counts as not cold.
 */
function isCold(): boolean {
  const weather = globalScene.arena.weather?.weatherType;
  return weather === WeatherType.SNOW || weather === WeatherType.HAIL;
}
