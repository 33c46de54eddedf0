import { ON_EVOLUTION_LEVEL } from "../../../data/learnsets/level-moves";
import { generateSmartMoveset } from "../../../trainers/ai/smart-moveset";
import { tmPoolTiers } from "../../../data/learnsets/machine-moves";
import { BattleType } from "../../../core/enums/battle";
import { Stat } from "../../../core/enums/creature";
import { ModifierTier } from "../../../core/enums/item";
import { MoveCategory } from "../../../core/enums/move";
import type { MoveId } from "../../../core/enums/move-id";
import type { SpeciesId } from "../../../core/enums/species-id";
import { debugLog } from "../../../core/debug-log";
import { globalScene } from "../../../core/global-scene";
import { randSeedInt } from "../../../core/random";
import { speciesEggMoves } from "../../../data/starters/egg-moves";
import { allMoves } from "../../../moves/all-moves";
import type { Move } from "../../../moves/move";
import type { MoveAttrName } from "../../../moves/move-attr";
import type { Critter } from "../../critter";
import { CritterMove } from "../../critter-move";
import { getMachineMoves } from "./machine-moves";

/** A move that may be chosen, and how likely it is next to the others. */
type Candidate = [move: Move, weight: number];

const MOST_MOVES = 4;

/** Gives a new creature the moves that its kind and level suggest. */
export function generateAndPopulateMoveset(critter: Critter): void {
  critter.moveset = [];
  if (!hasChosenSmartly(critter)) {
    chooseMoves(critter, weigh(critter, collectCandidates(critter)));
    const battle = globalScene.currentBattle;
    if (critter.isPlayer() || battle?.battleType !== BattleType.MYSTERY_ENCOUNTER || !battle.mysteryEncounter) {
      globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeMoveLearnedTrigger");
    }
  }
}

function hasChosenSmartly(critter: Critter): boolean {
  if (!critter.hasTrainer() && !critter.isBoss()) {
    return false;
  }
  try {
    generateSmartMoveset(critter);
  } catch (error) {
    console.warn("[简化AI] 生成失败，使用默认逻辑", error);
    critter.moveset = [];
  }
  if (critter.moveset.length > 0) {
    debugLog("battle", `[简化AI] 为 ${critter.name} 生成了 ${critter.moveset.length} 个招式`);
  }
  return critter.moveset.length > 0;
}

function collectCandidates(critter: Critter): Candidate[] {
  const weights = new Map<MoveId, number>();
  const add = (move: MoveId, weight: number): void => {
    if (!weights.has(move) && !allMoves[move].isUnimplemented()) {
      weights.set(move, weight);
    }
  };
  for (const [level, move] of critter.getLevelMoves(1, { includeEvolutionMoves: true, simulateEvolutionChain: true })) {
    add(move, level === ON_EVOLUTION_LEVEL ? 50 : level === 1 && allMoves[move].power >= 80 ? 40 : level);
  }
  if (critter.hasTrainer()) {
    addMachineMoves(critter, add);
    addEggMoves(critter, critter.species.getRootSpeciesId(), add);
    if (critter.fusionSpecies) {
      addEggMoves(critter, critter.fusionSpecies.getRootSpeciesId(), add);
    }
  }
  return [...weights]
    .map(([move, weight]): Candidate => [allMoves[move], weight])
    .filter(([move]) => !isUnsuitable(critter, move));
}

/** From which level on, and how likely. */
const MACHINE_MOVES: Partial<Record<ModifierTier, [level: number, weight: number]>> = {
  [ModifierTier.COMMON]: [15, 4],
  [ModifierTier.GREAT]: [30, 8],
  [ModifierTier.ULTRA]: [50, 14],
};

function addMachineMoves(critter: Critter, add: (move: MoveId, weight: number) => void): void {
  for (const move of getMachineMoves(critter)) {
    const [level, weight] = MACHINE_MOVES[tmPoolTiers[move]!] ?? [Infinity, 0];
    if (critter.level >= level) {
      add(move, weight);
    }
  }
}

function addEggMoves(critter: Critter, root: SpeciesId, add: (move: MoveId, weight: number) => void): void {
  const [first, second, third, rare] = speciesEggMoves[root] ?? [];
  if (critter.level >= 60) {
    for (const move of [first, second, third]) {
      if (move) {
        add(move, 40);
      }
    }
    if (rare && critter.level >= 170 && !critter.isBoss()) {
      add(rare, 30);
    }
  }
}

function isUnsuitable(critter: Critter, move: Move): boolean {
  const unsuitable: MoveAttrName[] = [
    "SacrificialAttrOnHit",
    ...(critter.isBoss() ? (["SacrificialAttr", "HpSplitAttr"] as const) : []),
    ...(critter.hasTrainer() ? (["OneHitKOAttr"] as const) : []),
  ];
  return unsuitable.some((name) => move.hasAttr(name));
}

/** Strong moves, and those that suit the creature's better attacking stat, become likelier. */
function weigh(critter: Critter, candidates: Candidate[]): Candidate[] {
  const atk = critter.getStat(Stat.ATK);
  const spAtk = critter.getStat(Stat.SPATK);
  const weakerCategory = atk > spAtk ? MoveCategory.SPECIAL : MoveCategory.PHYSICAL;
  const weakerFactor = Math.min((Math.min(atk, spAtk) / Math.max(atk, spAtk)) ** 3 * 1.3, 1);
  const powers = candidates.map(([move]) => move.calculateEffectivePower(critter));
  const referencePower = Math.min(Math.max(...powers, 40), 90);
  const exponent = 0.9 + (critter.hasTrainer() ? 0.7 : 0) + (critter.isBoss() ? 0.4 : 0);

  return candidates.map(([move, level], i) => {
    let weight = critter.hasTrainer() ? level * getTrainerFactor(move) : level;
    if (move.category !== MoveCategory.STATUS) {
      weight *= Math.min(Math.max(powers[i]! / referencePower, 0.5), 1);
    }
    if (move.category === weakerCategory) {
      weight *= weakerFactor;
    }
    return [move, Math.ceil(weight ** exponent * 100)];
  });
}

function getTrainerFactor(move: Move): number {
  const raisesMuch = move.getAttrs("StatStageChangeAttr").some(({ stages, selfTarget }) => stages > 1 && selfTarget);
  const losesTurn = move.isChargingMove() || move.hasAttr("RechargeAttr");
  return (move.hasAttr("SacrificialAttr") ? 0.5 : 1) * (raisesMuch ? 1.25 : 1) * (losesTurn ? 0.7 : 1);
}

function chooseMoves(critter: Critter, candidates: Candidate[]): void {
  const isSkilled = critter.hasTrainer() || critter.isBoss();
  const isAttack = (move: Move): boolean => move.category !== MoveCategory.STATUS;
  const attacks = candidates.filter(([move]) => isAttack(move) && (!isSkilled || critter.isOfType(move.type)));
  const chosen: Move[] = [];
  if (attacks.length > 0) {
    chosen.push(drawByWeight(attacks));
  }
  while (chosen.length < Math.min(candidates.length, MOST_MOVES)) {
    const left = candidates.filter(([move]) => !chosen.includes(move));
    chosen.push(drawByWeight(critter.hasTrainer() ? left.map((entry) => complement(critter, entry, chosen)) : left));
  }
  critter.moveset = chosen.map(({ id }) => new CritterMove(id));
}

/** Trainers look for types they have not covered yet, and take a few strong moves rather than many. */
function complement(critter: Critter, [move, weight]: Candidate, chosen: Move[]): Candidate {
  if (chosen.some((other) => other.category !== MoveCategory.STATUS && other.type === move.type)) {
    return [move, Math.ceil(Math.sqrt(weight))];
  }
  if (move.category === MoveCategory.STATUS) {
    return [move, weight];
  }
  const strongMoves = chosen.filter(({ power }) => power > 1).length;
  const ownTypeFactor = critter.isOfType(move.type) ? 20 : 1;
  return [move, Math.ceil((weight / Math.max(4 ** strongMoves / 8, 0.5)) * ownTypeFactor)];
}

/** A draw equal to a weight still belongs to it, so that the last of several never comes up when its weight is 1. */
function drawByWeight(candidates: Candidate[]): Move {
  let drawn = randSeedInt(candidates.reduce((total, [, weight]) => total + weight, 0));
  let index = 0;
  while (drawn > candidates[index]![1]) {
    drawn -= candidates[index]![1];
    index++;
  }
  return candidates[index]![0];
}
