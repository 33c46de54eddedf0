import { Command } from "../../../core/enums/command";
import { LearnMoveType } from "../../../core/enums/creature";
import { MoveCategory } from "../../../core/enums/move";
import type { MoveId } from "../../../core/enums/move-id";
import type { SpeciesId } from "../../../core/enums/species-id";
import { globalScene } from "../../../core/global-scene";
import { Overrides } from "../../../core/overrides";
import type { LevelMoves } from "../../../data/learnsets/level-moves";
import { ON_EVOLUTION_LEVEL, RELEARN_ONLY_LEVEL } from "../../../data/learnsets/level-moves";
import { getCritterSpeciesForm } from "../../../data/species/all-species";
import type { CritterSpecies } from "../../../data/species/critter-species";
import { speciesEggMoves } from "../../../data/starters/egg-moves";
import type { Critter } from "../../critter";
import { CritterMove } from "../../critter-move";
import { breakOff } from "./begun-moves";

type LevelMove = LevelMoves[number];

const MOVE_SLOTS = 4;

// The moves a creature has, and those it could learn.

export function getMoveset(critter: Critter, ignoreSummonData: boolean): (CritterMove | null)[] {
  applyMovesetOverride(critter);
  return (ignoreSummonData ? undefined : critter.summonData?.moveset) ?? critter.moveset;
}

/** Its own, and those that it has borrowed for as long as it stays on the field. */
export const getAllMoves = (critter: Critter): Set<CritterMove | null> =>
  new Set([...critter.getMoveset(true), ...critter.getMoveset()]);

/** In one mode everybody knows the same moves. Whoever looks a second time changes nothing. */
function applyMovesetOverride(critter: Critter): void {
  const moves = givenMoves(critter);
  if (moves.length > 0 && !critter.isPlayer()) {
    critter.moveset.splice(moves.length);
  }
  for (const [i, move] of moves.entries()) {
    const known = critter.moveset[i];
    if (known?.moveId !== move) {
      const slot = (critter.moveset[i] = new CritterMove(move));
      slot.usePp(known?.ppUsed ?? 0);
    }
  }
}

function givenMoves(critter: Critter): MoveId[] {
  const isPlayer = critter.isPlayer();
  const override = globalScene.gameMode.ishuizhi
    ? isPlayer
      ? Overrides.HUIZHI_MOVESET_OVERRIDE
      : Overrides.HUIZHI_OPP_MOVESET_OVERRIDE
    : isPlayer
      ? Overrides.MOVESET_OVERRIDE
      : Overrides.OPP_MOVESET_OVERRIDE;
  return Array.isArray(override) ? override : [override];
}

/** Whether there is room for nothing else: whatever it learned would be gone at the next look. */
export const hasFixedMoves = (critter: Critter): boolean => givenMoves(critter).length >= MOVE_SLOTS;

/** An enemy whose moves were given to it never runs out of them. */
export const hasEndlessPp = (critter: Critter): boolean => !critter.isPlayer() && givenMoves(critter).length > 0;

export function setMove(critter: Critter, slotIndex: number, move: MoveId): void {
  const oldMove = critter.moveset[slotIndex]?.moveId;
  const slot = move ? new CritterMove(move) : null;
  critter.moveset[slotIndex] = slot;
  if (critter.summonData?.moveset && slotIndex <= critter.summonData.moveset.length) {
    critter.summonData.moveset[slotIndex] = slot;
  }
  if (oldMove && oldMove !== move) {
    forgetPlans(critter, slotIndex, oldMove);
  }
}

/** Whatever the creature was about to do with the move that is gone. */
function forgetPlans(critter: Critter, slotIndex: number, oldMove: MoveId): void {
  breakOff(critter, oldMove);
  if (critter.turnData.selectedMoveIgnoresAssaultVest === oldMove) {
    critter.turnData.selectedMoveIgnoresAssaultVest = undefined;
  }
  const battle = globalScene.currentBattle;
  if (!battle || !critter.isActive(true)) {
    return;
  }
  const slot = critter.getBattlerIndex();
  const planned = battle.turnCommands[slot];
  if (planned?.command === Command.FIGHT && (planned.move?.move === oldMove || planned.cursor === slotIndex)) {
    battle.turnCommands[slot] = null;
    battle.preTurnCommands[slot] = null;
  }
}

export interface LevelMoveFilter {
  includeEvolutionMoves?: boolean;
  simulateEvolutionChain?: boolean;
  includeRelearnerMoves?: boolean;
  learnSituation?: LearnMoveType;
}

/** Pairs of level and move up to the creature's level; 0 stands for learned on evolving, -1 for relearned only. */
export function getLevelMoves(
  critter: Critter,
  startingLevel: number = critter.level,
  {
    includeEvolutionMoves = false,
    simulateEvolutionChain,
    includeRelearnerMoves = false,
    learnSituation = LearnMoveType.MISC,
  }: LevelMoveFilter = {},
): LevelMoves {
  const isWanted = ([level]: LevelMove): boolean =>
    level > 0 ||
    (level === ON_EVOLUTION_LEVEL && includeEvolutionMoves) ||
    (level === RELEARN_ONLY_LEVEL && includeRelearnerMoves);
  const partner = critter.getFusionSpeciesForm(true);
  const found: LevelMoves = [];
  if (partner && learnSituation === LearnMoveType.EVOLUTION_FUSED) {
    found.push(...partner.getLevelMoves().filter(isWanted));
  } else {
    const withPartner = learnSituation !== LearnMoveType.EVOLUTION_FUSED_BASE;
    if (simulateEvolutionChain) {
      const getMoves = (species: CritterSpecies, formIndex: number): LevelMoves =>
        getMovesOfLine(critter, species, formIndex, includeEvolutionMoves, includeRelearnerMoves);
      found.push(...getMoves(critter.species, critter.formIndex));
      if (critter.fusionSpecies && withPartner) {
        const moves = getMoves(critter.fusionSpecies, critter.fusionFormIndex);
        found.push(...moves.filter(([level]) => level !== ON_EVOLUTION_LEVEL || includeEvolutionMoves));
      }
    } else {
      found.push(...critter.getSpeciesForm(true).getLevelMoves().filter(isWanted));
      found.push(...(partner && withPartner ? partner.getLevelMoves().filter(isWanted) : []));
    }
  }

  const known: LevelMoves = [];
  const isInReach = ([level]: LevelMove): boolean =>
    level <= critter.level &&
    (level >= startingLevel || includeRelearnerMoves || (level === ON_EVOLUTION_LEVEL && includeEvolutionMoves));
  critter.getUniqueMoves(found.toSorted(([a], [b]) => a - b).filter(isInReach), known);
  return known;
}

/** What each stage learned before it became the next one, or `whenever` it would have learned it. */
function getMovesOfLine(
  critter: Critter,
  species: CritterSpecies,
  formIndex: number,
  includeEvolutionMoves: boolean,
  whenever: boolean,
): LevelMoves {
  const stages = species.getSimulatedEvolutionChain(
    critter.level,
    critter.hasTrainer(),
    critter.isBoss(),
    critter.isPlayer(),
  );
  return stages.flatMap(([stage], i) => {
    const nextStageLevel = stages[i + 1]?.[1] ?? Infinity;
    return getCritterSpeciesForm(stage, formIndex)
      .getLevelMoves()
      .filter(
        ([level]) =>
          whenever ||
          (level === ON_EVOLUTION_LEVEL && includeEvolutionMoves) ||
          ((i === 0 || level > 1) && level <= nextStageLevel),
      );
  });
}

/** Adds each move once, where it comes first. */
export function getUniqueMoves(levelMoves: LevelMoves, out: LevelMoves): void {
  const seen = new Set(out.map(([, move]) => move));
  for (const entry of levelMoves) {
    if (!seen.has(entry[1])) {
      seen.add(entry[1]);
      out.push(entry);
    }
  }
}

export function getEggMoves(critter: Critter): MoveId[] {
  return getEggMovesOf(critter.getSpeciesForm().getRootSpeciesId());
}

function getEggMovesOf(root: SpeciesId): MoveId[] {
  const override = globalScene.gameData.starterData[root]?.eggMoveOverride;
  return override?.length === 4 ? override : (speciesEggMoves[root] ?? []);
}

export function getUnlockedEggMoves(critter: Critter): MoveId[] {
  const root =
    critter.metSpecies in speciesEggMoves ? critter.metSpecies : critter.getSpeciesForm(true).getRootSpeciesId(true);
  const unlocked = globalScene.gameData.starterData[root]?.eggMoves ?? 0;
  return getEggMovesOf(root).filter((_, i) => (unlocked & (1 << i)) !== 0);
}

/** What it can be reminded of. */
export function getLearnableLevelMoves(critter: Critter): MoveId[] {
  if (hasFixedMoves(critter)) {
    return [];
  }
  const { gameMode } = globalScene;
  const isOwnStarter = critter.metBiome === -1 && !gameMode.isFreshStartChallenge() && !gameMode.isDaily;
  const known = critter.moveset.map((slot) => slot?.moveId);
  const learnable = [
    ...(isOwnStarter ? critter.getUnlockedEggMoves() : []),
    ...critter.getLevelMoves(1, { includeEvolutionMoves: true, includeRelearnerMoves: true }).map(([, move]) => move),
  ];
  const machineMoves = critter.usedTMs.filter((move) => !learnable.includes(move));
  return [...new Set([...machineMoves, ...learnable])].filter((move) => !known.includes(move));
}

/** Whether the move in a slot can be chosen now. */
export function trySelectMove(critter: Critter, slotIndex: number, ignorePp: boolean): boolean {
  const slot = critter.getMoveset()[slotIndex];
  if (!slot?.isUsable(critter, ignorePp)) {
    return false;
  }
  const outrunsVest = slot.getMove().category === MoveCategory.STATUS && !critter.hasActiveAssaultVest();
  critter.turnData.selectedMoveIgnoresAssaultVest = outrunsVest ? slot.moveId : undefined;
  return true;
}
