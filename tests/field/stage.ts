import Phaser from "phaser";
import { onTestFinished, vi } from "vitest";
import { Battle } from "../../src/battle/battle";
import type { BattleScene } from "../../src/battle/battle-scene";
import "../../src/battle/phases/growth/learn-move-phase";
import { emptyAllQueues } from "../../src/battle/scene/phase-queue";
import { BattleType } from "../../src/core/enums/battle";
import { SnareballType } from "../../src/core/enums/item";
import type { MoveId } from "../../src/core/enums/move-id";
import { GameModes } from "../../src/core/enums/run";
import type { SpeciesId } from "../../src/core/enums/species-id";
import { TrainerSlot } from "../../src/core/enums/trainer";
import { BiomeId } from "../../src/core/enums/world";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { Arena } from "../../src/field/arena";
import type { Critter } from "../../src/field/critter";
import { CritterMove } from "../../src/field/critter-move";
import { EnemyCritter } from "../../src/field/enemy-critter";
import { PlayerCritter } from "../../src/field/player-critter";
import { getGameMode } from "../../src/run/game-mode/modes";
import { createGameData, getBattlefield } from "../headless/battlefield";

/** An empty field for creatures that only meet there; no turn is played. */
export async function setUpBattle(waveIndex = 11, mode = GameModes.CLASSIC): Promise<BattleScene> {
  const scene = await getBattlefield();
  emptyAllQueues(scene);
  scene.field.removeAll(true);
  scene.gameMode = getGameMode(mode);
  scene.gameData = createGameData();
  scene.arena = new Arena(BiomeId.TOWN, "");
  scene.snareballCounts = { [SnareballType.SNAREBALL]: 5 };
  scene.modifiers = [];
  scene.enemyModifiers = [];
  scene.party = [];
  scene.currentBattle = null;
  scene.setSeed("seed");
  scene.resetSeed(waveIndex);
  scene.currentBattle = new Battle(scene.gameMode, waveIndex, BattleType.WILD);
  scene.currentBattle.incrementTurn();
  return scene;
}

export function queuedPhases({ phaseQueue, phaseQueuePrepend }: BattleScene): string[] {
  return [...phaseQueuePrepend, ...phaseQueue].map(({ phaseName }) => phaseName);
}

/** A member of the player's party on the field. */
export function sendOut(scene: BattleScene, species: SpeciesId, level: number, ...moves: MoveId[]): PlayerCritter {
  const critter = new PlayerCritter(getCritterSpecies(species)!, level);
  scene.party.push(critter);
  return takePlace(scene, critter, moves);
}

/** A wild creature on the field; without moves it has those of its kind. */
export function meet(scene: BattleScene, species: SpeciesId, level: number, ...moves: MoveId[]): EnemyCritter {
  const critter = new EnemyCritter(getCritterSpecies(species)!, level, TrainerSlot.NONE);
  scene.getEnemyParty().push(critter);
  return takePlace(scene, critter, moves);
}

function takePlace<T extends Critter>(scene: BattleScene, critter: T, moves: MoveId[]): T {
  scene.field.add(critter);
  if (moves.length > 0) {
    critter.moveset = moves.map((move) => new CritterMove(move));
  }
  critter.resetSummonData();
  return critter;
}

/** Until the test ends, the next shared draws over each of these ranges give these numbers. All others are left to chance. */
export function fixDraws(byRange: Partial<Record<number, number[]>>): void {
  const { RND } = Phaser.Math;
  const left = structuredClone(byRange);
  const draw = RND.integerInRange.bind(RND);
  const fixed = vi.spyOn(RND, "integerInRange");
  fixed.mockImplementation((min, max) => left[max - min + 1]?.shift() ?? draw(min, max));
  onTestFinished(() => fixed.mockRestore());
}
