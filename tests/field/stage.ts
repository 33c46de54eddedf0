import Phaser from "phaser";
import "../../src/abilities/all";
import { initAbilities } from "../../src/abilities/table/init-abilities";
import { Battle } from "../../src/battle/battle";
import { BattleScene } from "../../src/battle/battle-scene";
import { Phase, phases } from "../../src/battle/phase";
import "../../src/config";
import { BattleType } from "../../src/core/enums/battle";
import { GameModes } from "../../src/core/enums/run";
import { SnareballType } from "../../src/core/enums/item";
import type { MoveId } from "../../src/core/enums/move-id";
import type { SpeciesId } from "../../src/core/enums/species-id";
import { TrainerSlot } from "../../src/core/enums/trainer";
import { BiomeId } from "../../src/core/enums/world";
import { biomeCritterPools } from "../../src/data/biomes/pools";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { Arena } from "../../src/field/arena";
import type { Critter } from "../../src/field/critter";
import { CritterMove } from "../../src/field/critter-move";
import { EnemyCritter } from "../../src/field/enemy-critter";
import { PlayerCritter } from "../../src/field/player-critter";
import "../../src/moves/attrs/all";
import { initMoves } from "../../src/moves/init-moves";
import { getGameMode } from "../../src/run/game-mode/modes";
import { GameData } from "../../src/save/game-data";
import { initBestiaryData } from "../../src/save/game-data/bestiary";
import { initStarterData } from "../../src/save/game-data/starters";
import { GameStats } from "../../src/save/game-stats";
import { loadSpecies } from "../data/world";

/** The scene with a field to stand on, and without its title and displays. */
class Stage extends BattleScene {
  override preload(): void {}
  override create(): void {
    this.field = this.add.container(0, 0);
    this.fieldUI = this.add.container(0, 0);
  }
  override update(): void {}
  override updateModifiers(): void {}
}

/** Phases that creatures queue, as long as they aren't there. */
const NAMES = [
  "CritterAnimPhase",
  "CritterHealPhase",
  "DamageAnimPhase",
  "FaintPhase",
  "HideAbilityPhase",
  "LearnMovePhase",
  "MessagePhase",
  "ObtainStatusEffectPhase",
  "QuietFormChangePhase",
  "ShowAbilityPhase",
  "StatStageChangePhase",
] as never[];

class AbsentPhase extends Phase {
  updateAmount(): void {}
}

let stage: Promise<BattleScene> | undefined;

/** The same for all tests of a worker. */
export function getStage(): Promise<BattleScene> {
  stage ??= openStage();
  return stage;
}

async function openStage(): Promise<BattleScene> {
  await loadSpecies();
  biomeCritterPools[BiomeId.TOWN] ??= {} as never;
  initAbilities();
  initMoves();
  for (const name of NAMES.filter((other) => !phases.has(other))) {
    phases.register(name, class extends AbsentPhase {});
  }
  const game = new Phaser.Game({
    type: Phaser.HEADLESS,
    banner: false,
    audio: { noAudio: true },
    callbacks: { postBoot: ({ loop }) => loop.stop() },
  });
  await new Promise<void>((resolve) => (game.isRunning ? resolve() : game.events.once("ready", resolve)));
  game.scene.add("battle", Stage, true);
  game.headlessStep(0, 16);
  return game.scene.getScene<BattleScene>("battle");
}

/** A new player's progress, without settings: those need a page. */
function createGameData(): GameData {
  const gameData = Object.create(GameData.prototype) as GameData;
  return Object.assign(gameData, {
    trainerId: 1,
    secretId: 2,
    gameStats: new GameStats(),
    achvUnlocks: {},
    bestiaryData: initBestiaryData(gameData),
    starterData: initStarterData(),
  });
}

/** Clears the field for a new wave. */
export async function setUpBattle(waveIndex = 11, double = false, mode = GameModes.CLASSIC): Promise<BattleScene> {
  const scene = await getStage();
  scene.field.removeAll(true);
  scene.gameMode = getGameMode(mode);
  scene.gameData = createGameData();
  scene.arena = new Arena(BiomeId.TOWN, "");
  scene.party = [];
  scene.snareballCounts = { [SnareballType.SNAREBALL]: 5 };
  scene.modifiers = [];
  scene.enemyModifiers = [];
  scene.phaseQueue = [];
  scene.phaseQueuePrepend = [];
  scene.clearPhaseQueueSplice();
  scene.setSeed("seed");
  scene.resetSeed(waveIndex);
  scene.currentBattle = new Battle(scene.gameMode, waveIndex, BattleType.WILD, null, double);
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
  const critter = new EnemyCritter(getCritterSpecies(species)!, level, TrainerSlot.NONE, false);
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
