import { debugLog } from "../core/debug-log";
import { StatusEffect } from "../core/enums/creature";
import { MoveId } from "../core/enums/move-id";
import { SpeciesId } from "../core/enums/species-id";
import { globalScene } from "../core/global-scene";
import type { TurnMove } from "../field/critter/records";
import type { EnemyCritter } from "../field/enemy-critter";
import type { Move } from "../moves/move";
import { getXingxiangIndex, StarSign } from "../talents/effects/star-signs";
import { aliveOpponentsOf, isStatusMove, usableSlotsOf } from "../trainers/ai/reckoning";

/** What one that rests has in mind, from its first turn on. */
const minds = new WeakMap<EnemyCritter, { hpBefore: number; hasRested: boolean }>();

type Script = (guardian: EnemyCritter, usable: Move[]) => Move | undefined;

const SCRIPTS: Partial<Record<SpeciesId, Script>> = {
  [SpeciesId.CELWYN]: followStarSign,
  [SpeciesId.AMOREL]: restAndEatDreams,
};

/** Two guardians have habits that a player can learn. No answer leaves the choice to the others. */
export function getGuardianSpecialMove(enemy: EnemyCritter): TurnMove | null {
  if (!globalScene.currentBattle?.guardianBoss) {
    return null;
  }
  const usable = usableSlotsOf(enemy).map((slot) => slot.getMove());
  const move = SCRIPTS[enemy.species.speciesId]?.(enemy, usable);
  if (!move) {
    return null;
  }
  debugLog("battle", `[守门员AI] ${enemy.name} 特殊出招: ${move.id}`);
  return { move: move.id, targets: enemy.getNextTargets(move.id) };
}

function followStarSign(guardian: EnemyCritter, usable: Move[]): Move | undefined {
  switch (getXingxiangIndex(guardian)) {
    case StarSign.FIRE:
      return pickAny(usable.filter((move) => !isStatusMove(move)));
    case StarSign.WIND:
      return pickAny(usable.filter(isStatusMove));
    default:
      return undefined;
  }
}

/** Rests as soon as it has been hurt, and from then on every third turn, whatever its HP. */
function restAndEatDreams(guardian: EnemyCritter, usable: Move[]): Move | undefined {
  const [dreamEater, rest] = [MoveId.DREAM_EATER, MoveId.REST].map((wanted) => usable.find(({ id }) => id === wanted));
  if (dreamEater && aliveOpponentsOf(guardian)[0]?.status?.effect === StatusEffect.SLEEP) {
    return dreamEater;
  }
  const mind = minds.get(guardian) ?? { hpBefore: guardian.getMaxHp(), hasRested: false };
  minds.set(guardian, mind);
  if (mind.hasRested) {
    const { turn } = globalScene.currentBattle!;
    if (rest && turn > 0 && turn % 3 === 0) {
      return rest;
    }
  } else {
    const isHurt = guardian.hp < mind.hpBefore;
    mind.hpBefore = guardian.hp;
    if (rest && isHurt) {
      mind.hasRested = true;
      return rest;
    }
  }
  const others = usable.filter(({ id }) => id !== MoveId.DREAM_EATER);
  return pickAny(others.filter((move) => !isStatusMove(move))) ?? pickAny(others);
}

const pickAny = (moves: Move[]): Move | undefined =>
  moves.length > 0 ? moves[globalScene.randBattleSeedInt(moves.length)] : undefined;
