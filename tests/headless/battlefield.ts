import Phaser from "phaser";
import "../../src/eryou/all";
import "../../src/talents/all";
import "../../src/abilities/all";
import { initAbilities } from "../../src/abilities/table/init-abilities";
import { BattleScene } from "../../src/battle/battle-scene";
import "../../src/battle/phases/all";
import { initGameSpeed } from "../../src/battle/scene/game-speed";
import { initBiomes } from "../../src/data/biomes/init-biomes";
import { initGlobalScene } from "../../src/core/global-scene";
import "../../src/constellations/all";
import "../../src/items/all";
import "../../src/moves/attrs/all";
import "../../src/pt-mode/moments";
import { type Phase, type PhaseName, type PhaseOf, phases } from "../../src/core/phase";
import type { EnemyCritter } from "../../src/field/enemy-critter";
import { initMoves } from "../../src/moves/init-moves";
import "../../src/moves/tags/all";
import { GameData } from "../../src/save/game-data";
import { Player } from "../../src/save/player";
import { initBestiaryData } from "../../src/save/collection/bestiary";
import { initStarterData } from "../../src/save/collection/starters";
import { GameStats } from "../../src/save/game-stats";
import type { TurnCommand } from "../../src/battle/battle";
import { loadSpecies } from "../data/world";
import { hidePictures } from "./no-pictures";
import { NoScreen } from "./no-screen";
import { timers } from "./timers";
import { FRAME, VirtualClock } from "./virtual-clock";

/** Where a battle leads on: the field stays as it is, and the test goes on from there. */
const WAYS_OUT: PhaseName[] = ["GameOverPhase", "NewBattlePhase"];

/** What a won wave brings on the way to the next one is passed over. A test may still play it by itself. */
const REWARDS: PhaseName[] = [
  "TrainerVictoryPhase",
  "EggLapsePhase",
  "ModifierRewardPhase",
  "SelectModifierPhase",
  "PtSoudacheRetreatPhase",
];

const PICTURES = [
  "arenaBg",
  "arenaEnemy",
  "arenaNextEnemy",
  "arenaPlayer",
  "candyBar",
  "critterInfoContainer",
  "damageNumberHandler",
  "enemyModifierBar",
  "modifierBar",
  "scoreText",
  "snbTray",
  "snbTrayEnemy",
  "sparkleHandler",
  "talentRuntimeHudText",
  "trainer",
] satisfies (keyof BattleScene)[];

/** Has a place and can be told anything, which changes nothing. */
function createPicture(): object {
  const values: object = { x: 0, y: 0, alpha: 1, width: 0, height: 0, visible: false, shown: false };
  return new Proxy(values, {
    get: (target, key, picture) => {
      // It is not a promise.
      return key in target || key === "then" ? Reflect.get(target, key) : () => picture as object;
    },
  });
}

/** The battle scene with all its rules and none of its pictures. */
export class Battlefield extends BattleScene {
  readonly screen = new NoScreen();
  clock!: VirtualClock;
  /** Decides for the enemies when they are asked. Without it they do so for themselves. */
  commandEnemy: ((enemy: EnemyCritter) => TurnCommand) | null = null;
  /** Stands between two turns, behind all that the last one has put off. */
  pause: Phase | null = null;
  isTurnWanted = false;
  /** The ways out of the battle that were taken. */
  left: string[] = [];

  override preload(): void {}
  override update(): void {}
  override create(): void {
    initGameSpeed(this);
    this.field = this.add.container(0, 0);
    this.fieldUI = this.add.container(0, 0);
    this.clock = new VirtualClock(this);
    this.player = new Player();
    const shown = Promise.resolve();
    const abilityBar = { isVisible: () => false, showAbility: () => shown, hide: () => shown };
    const partyExpBar = { showCritterExp: () => shown, hide: () => shown };
    Object.assign(this, { ui: this.screen, abilityBar, partyExpBar, moveAnimations: false });
    Object.assign(this, Object.fromEntries(PICTURES.map((name) => [name, createPicture()])));
  }

  override playSound(): never {
    return undefined as never;
  }
  override playBgm(): void {}
  override updateUIPositions(): void {}
  override setFieldScale(): Promise<void> {
    return Promise.resolve();
  }
  override animateMoneyChanged(): void {}
  override animatePtChanged(): void {}
  override updatePtText(): void {}
  override updateGameInfo(): void {}

  override populatePhaseQueue(): void {
    if (this.isTurnWanted) {
      this.isTurnWanted = false;
      super.populatePhaseQueue();
    } else {
      this.pause = phases.create("Phase");
      this.phaseQueue.push(...this.nextCommandPhaseQueue.splice(0), this.pause);
    }
  }

  /** All phases stand in the queue as in the game. These few do something else when their turn comes. */
  override shiftPhase(): void {
    const next = this.phaseQueuePrepend[0] ?? this.phaseQueue[0];
    if (next && WAYS_OUT.includes(next.phaseName)) {
      next.start = () => this.#leave(next);
    } else if (next && REWARDS.includes(next.phaseName) && this.currentBattle?.outcome) {
      next.start = () => next.end();
    } else if (phases.is(next, "EnemyCommandPhase") && this.commandEnemy) {
      next.start = () => this.#command(next);
    }
    super.shiftPhase();
  }

  #leave(phase: Phase): void {
    this.left.push(phase.phaseName);
    if (phase.phaseName === "NewBattlePhase" && this.phaseQueue.length > 0) {
      console.error(`the next battle would begin with ${this.phaseQueue.map(({ phaseName }) => phaseName).join()}`);
    }
    this.clearPhaseQueue();
    this.nextCommandPhaseQueue = [];
    this.isTurnWanted = false;
    phase.end();
  }

  #command(phase: PhaseOf<"EnemyCommandPhase">): void {
    const enemy = this.getEnemyField()[phase.getFieldIndex()]!;
    this.currentBattle!.turnCommands[enemy.getBattlerIndex()] = this.commandEnemy!(enemy);
    phase.end();
  }
}

const battlefields = new WeakMap<Document, Promise<Battlefield>>();

/** One for each page, and so for all tests of a file, cleared by whoever asks for it. */
export async function getBattlefield(): Promise<Battlefield> {
  if (!battlefields.has(document)) {
    battlefields.set(document, open());
  }
  const scene = await battlefields.get(document)!;
  initGlobalScene(scene);
  return scene;
}

async function open(): Promise<Battlefield> {
  await loadSpecies();
  initBiomes();
  initAbilities();
  initMoves();
  timers.install();
  hidePictures();
  const game = new Phaser.Game({
    type: Phaser.HEADLESS,
    banner: false,
    seed: ["battlefield"],
    audio: { noAudio: true },
    callbacks: { postBoot: ({ loop }) => loop.stop() },
  });
  await new Promise<void>((resolve) => (game.isRunning ? resolve() : game.events.once("ready", resolve)));
  game.scene.add("battle", Battlefield, true);
  game.headlessStep(0, FRAME);
  return game.scene.getScene<Battlefield>("battle");
}

/** The progress of a player who has just begun, which is kept nowhere. */
export function createGameData(): GameData {
  const gameData = Object.create(GameData.prototype) as GameData;
  return Object.assign(gameData, {
    trainerId: 1,
    secretId: 2,
    gameStats: new GameStats(),
    achvUnlocks: {},
    voucherUnlocks: {},
    talentCodexDiscovered: [],
    dailyQuests: { date: "", quests: [] },
    voucherCounts: { 0: 0, 1: 0, 2: 0, 3: 0 },
    bestiaryData: initBestiaryData(gameData),
    starterData: initStarterData(),
    saveSystem: () => Promise.resolve(true),
  });
}
