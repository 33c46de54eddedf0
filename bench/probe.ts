import Phaser from "phaser";
import { moveAnims } from "../src/anims/anim-records";
import { CommonBattleAnim } from "../src/anims/battle-anim";
import { CommonAnim } from "../src/core/enums/battle-anim";
import { PartyUiMode } from "../src/core/enums/menus";
import { GameModes } from "../src/core/enums/run";
import { Unlockables } from "../src/core/enums/save";
import { UiMode } from "../src/core/enums/ui-mode";
import { WeatherType } from "../src/core/enums/world";
import { globalScene } from "../src/core/global-scene";
import { type DefaultOverrides, Overrides } from "../src/core/overrides";
import { GameMode } from "../src/run/game-mode";
import type { Opening } from "../src/ui/screens";
import { SimplePlayer } from "../tests/headless/simple-player";

// The bench's hands inside the page. Only the bench builds it in.

const STEP_MS = 200;
const MOST_STEPS_A_WAVE = 30_000;

let player: SimplePlayer | undefined;
let wavesPlayed = 0;

const probe = {
  async stageDoubleBattle(): Promise<void> {
    override({ BATTLE_TYPE_OVERRIDE: "double", WEATHER_OVERRIDE: WeatherType.RAIN });
    const isFull = (): boolean => globalScene.getField(true).filter((critter) => critter.isOnField()).length === 4;
    await playUntil(() => isAskedForCommand() && isFull());
    globalScene.game.loop.wake();
    // What the first turn fetches in the background is no part of a frame's cost.
    do {
      await new Promise((go) => void setTimeout(go, 1000));
    } while (globalScene.load.isLoading() || globalScene.backgroundLoad.isLoading());
  },

  /** The script that each takes until it has been drawn. */
  async timeMenus(): Promise<[string, number][]> {
    const { ui, game } = globalScene;
    const menus: [string, { [M in UiMode]: [mode: M, ...request: Opening<M>] }[UiMode]][] = [
      ["the moves", [UiMode.FIGHT, { fieldIndex: 0 }]],
      ["the party", [UiMode.PARTY, { purpose: PartyUiMode.CHECK, fieldIndex: 0 }]],
      ["the starters", [UiMode.STARTER_SELECT, { start: () => {} }]],
      ["the bestiary", [UiMode.BESTIARY]],
      ["the menu", [UiMode.MENU, {}]],
      ["the settings", [UiMode.SETTINGS]],
    ];
    const times: [string, number][] = [];
    for (const [name, [mode, request]] of menus) {
      await new Promise(requestAnimationFrame);
      ui.getHandler().clear();
      const from = performance.now();
      ui.mode = mode;
      ui.getHandler().show(request);
      game.step(from, 0);
      times.push([name, performance.now() - from]);
    }
    await ui.setMode(UiMode.COMMAND, { fieldIndex: 0 });
    return times;
  },

  addWeatherAndEffect(): void {
    globalScene.gameSpeed = 1;
    const [user] = globalScene.getPlayerField();
    const rain = (): void => new CommonBattleAnim(CommonAnim.RAIN, user, user).play(false, rain);
    rain();
    globalScene.toggleInvert(true);
  },

  /** Tells what the game holds afterwards. */
  async playWaves(count: number): Promise<Record<string, number>> {
    override({ BATTLE_TYPE_OVERRIDE: null, WEATHER_OVERRIDE: WeatherType.NONE });
    const from = performance.now();
    for (let i = 0; i < count; i++, wavesPlayed++) {
      const battle = globalScene.currentBattle;
      await playUntil(() => globalScene.currentBattle !== battle && isAskedForCommand());
    }
    const wave = globalScene.currentBattle!.waveIndex;
    return { played: wavesPlayed, wave, "ms a wave": (performance.now() - from) / count, ...countHeld() };
  },
};
window.probe = probe;

function override(values: Partial<DefaultOverrides>): void {
  Object.assign(Overrides, values);
}

const isAskedForCommand = (): boolean => globalScene.ui.getMode() === UiMode.COMMAND;

/** As fast as the files come, against enemies who fall at a touch. Each wave is drawn once. */
async function playUntil(done: () => boolean): Promise<void> {
  const { game, tweens, gameData } = globalScene;
  gameData.unlocks[Unlockables.ENDLESS_MODE] = true;
  override({ STARTING_LEVEL_OVERRIDE: 100, OPP_LEVEL_OVERRIDE: 5, OPP_HEALTH_SEGMENTS_OVERRIDE: 1 });
  Object.assign(globalScene, { gameSpeed: 5, enableTutorials: false });
  player ??= new SimplePlayer(globalScene, GameMode.getModeName(GameModes.ENDLESS));
  game.loop.sleep();
  tweens.getDelta = () => STEP_MS;
  for (let steps = 0; !done(); steps++) {
    if (steps > MOST_STEPS_A_WAVE) {
      throw new Error(`${globalScene.currentPhase?.phaseName} does not end`);
    }
    if (isAskedForCommand()) {
      evenTheOdds();
    }
    player.act();
    game.headlessStep((game.loop.time += STEP_MS), STEP_MS);
    await (steps > 2000 || globalScene.load.isLoading() ? new Promise((go) => void setTimeout(go, 4)) : nextTask());
  }
  game.step(game.loop.time, 0);
  Reflect.deleteProperty(tweens, "getDelta");
}

function evenTheOdds(): void {
  globalScene.getEnemyParty().forEach((enemy) => (enemy.hp = Math.min(enemy.hp, 1)));
  for (const member of globalScene.getPlayerParty()) {
    member.hp = member.getMaxHp();
    member.resetStatus();
    member.getMoveset().forEach((move) => move && (move.ppUsed = 0));
  }
}

/** Timers wait at least four milliseconds. */
function nextTask(): Promise<unknown> {
  const { port1, port2 } = new MessageChannel();
  port2.postMessage(null);
  return new Promise((resolve) => {
    port1.addEventListener("message", resolve);
    port1.start();
  }).then(() => port1.close());
}

function countHeld(): Record<string, number> {
  const { game, textures, cache, sound, anims, tweens, time, events, input, load, backgroundLoad, sys } = globalScene;
  const pictures = (game.renderer as Phaser.Renderer.WebGL.WebGLRenderer).glTextureWrappers;
  const sounds = cache.audio.getKeys().map((key) => cache.audio.get(key) as AudioBuffer);
  const emitters = [
    game.events,
    game.renderer,
    game.scale,
    textures,
    sound,
    anims,
    events,
    input,
    load,
    backgroundLoad,
  ];
  return {
    textures: pictures.length,
    "their MB": sum(pictures, ({ width, height }) => width * height * 4) / 1e6,
    sounds: sounds.length,
    "sound MB": sum(sounds, ({ length, numberOfChannels }) => length * numberOfChannels * 4) / 1e6,
    animations: (Reflect.get(anims, "anims") as { size: number }).size,
    "move records": moveAnims.size,
    objects: countObjects(globalScene.children.list),
    updated: sys.updateList.length,
    tweens: tweens.getTweens().length,
    timers: (Reflect.get(time, "_active") as unknown[]).length,
    listeners: sum(emitters as Phaser.Events.EventEmitter[], (emitter) =>
      sum(emitter.eventNames(), (name) => emitter.listenerCount(name)),
    ),
  };
}

function countObjects(list: Phaser.GameObjects.GameObject[]): number {
  return sum(list, (object) => 1 + (object instanceof Phaser.GameObjects.Container ? countObjects(object.list) : 0));
}

function sum<T>(values: T[], amount: (value: T) => number): number {
  return values.reduce((total, value) => total + amount(value), 0);
}

declare global {
  interface Window {
    probe: typeof probe;
  }
}
