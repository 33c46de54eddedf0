import Phaser from "phaser";
import type { BattleScene } from "../../src/battle/battle-scene";
import { sessionIdKey, setCookie } from "../../src/core/platform/cookies";
import { SnareballType } from "../../src/core/enums/item";
import { UiMode } from "../../src/core/enums/ui-mode";
import { loadTexts } from "../core/texts";
import { AccountServer } from "../headless/account-server";
import { pressAnything } from "../headless/any-press";
import { HeadlessGame } from "../headless/game";
import { Surroundings } from "../headless/surroundings";
import { FRAME } from "../headless/virtual-clock";
import { Watch } from "../headless/watch";

/** Between two presses: some come in the same frame, some after everything has come to rest. */
const PAUSES_MS = [0, FRAME, FRAME, 50, 100, 300, 1000];

/** So many presses lead out of any screen, and out of any phase, unless these are stuck. */
const PATIENCE = { mode: 1000, phase: 2500 };

/** Presses and taps by chance, from the first visit on. A lucky monkey wins its battles and gets far. Answers the modes seen. */
export async function releaseMonkey(seed: string, presses: number, isLucky: boolean): Promise<Set<UiMode>> {
  localStorage.clear();
  await loadTexts("en");
  const surroundings = new Surroundings();
  surroundings.sow(seed);
  const watch = new Watch();
  const monkey = new Monkey(seed);
  try {
    await monkey.openPage();
    for (let i = 0; i < presses; i++) {
      if (isLucky) {
        monkey.beLucky();
      }
      await monkey.act();
      watch.check();
    }
    return monkey.seen;
  } catch (error) {
    const what = error instanceof Error ? error.stack : error;
    throw new Error(`${monkey.trail.slice(-25).join("\n")}\n${what}`, { cause: error });
  } finally {
    await monkey.closePage();
    watch.stop();
    surroundings.leave();
  }
}

class Monkey {
  readonly seen = new Set<UiMode>();
  /** What it did, and where. */
  readonly trail: string[] = [];
  readonly #random: Phaser.Math.RandomDataGenerator;
  readonly #server = new AccountServer();
  #game?: HeadlessGame;
  #wantsReload = false;
  /** With the progress as it was when the player came. */
  #player?: object;
  #progress?: object;
  #since = { mode: new Unchanged(), phase: new Unchanged() };

  constructor(seed: string) {
    this.#random = new Phaser.Math.RandomDataGenerator([seed]);
  }

  get #scene(): BattleScene {
    return this.#game!.scene;
  }

  async openPage(): Promise<void> {
    this.#server.signIn("Player");
    setCookie(sessionIdKey, "player");
    this.#wantsReload = false;
    Object.assign(location, { reload: () => (this.#wantsReload = true) });
    this.#game = await HeadlessGame.start({ plays: true, server: this.#server });
    await this.#game.until(() => !!this.#scene.currentPhase);
  }

  async closePage(): Promise<void> {
    await this.#game?.stop();
  }

  async act(): Promise<void> {
    const { ui, currentPhase, player } = this.#scene;
    if (this.#player !== player) {
      this.#player = player;
      this.#progress = player.progress;
    }
    // Who has erased everything is asked to reload, and does.
    this.#wantsReload ||= ui.getMode() === UiMode.MENU && player.progress !== this.#progress;
    // It knows no password: who is logged out comes back as after a night's sleep.
    if (this.#wantsReload || ui.getMode() === UiMode.LOGIN_FORM) {
      await this.closePage();
      return this.openPage();
    }
    this.seen.add(ui.getMode());
    const where = `${currentPhase?.phaseName} ${[...ui.getModeChain(), ui.getMode()].map((mode) => UiMode[mode]).join(">")}`;
    this.trail.push(`${where}: ${pressAnything(this.#scene, this.#random)}`);
    await this.#pause(this.#random.pick(PAUSES_MS));
    this.#checkProgress();
  }

  beLucky(): void {
    const scene = this.#scene;
    if (scene.ui.getMode() !== UiMode.COMMAND) {
      return;
    }
    scene.money = 100_000;
    scene.snareballCounts[SnareballType.SNAREBALL] = 9;
    scene.getEnemyParty().forEach((enemy) => (enemy.hp = Math.min(enemy.hp, 1)));
    scene
      .getPlayerParty()
      .filter(({ hp }) => hp > 0)
      .forEach((member) => (member.hp = member.getMaxHp()));
  }

  async #pause(milliseconds: number): Promise<void> {
    await new Promise(setImmediate);
    let isOver = milliseconds === 0;
    setTimeout(() => (isOver = true), milliseconds);
    await this.#game!.until(() => isOver);
  }

  #checkProgress(): void {
    const { ui, currentPhase } = this.#scene;
    const phase = this.#since.phase.count(currentPhase);
    const mode = this.#since.mode.count(ui.getMode());
    if (Math.min(mode, phase) > PATIENCE.mode || phase > PATIENCE.phase) {
      throw new Error("Nothing leads on from here");
    }
    // A mode that is left on the chain would be returned to one day, long after its screen has gone.
    if (ui.getMode() === UiMode.COMMAND && ui.getModeChain().length > 0) {
      throw new Error("A mode is left on the chain");
    }
  }
}

/** Counts how often in a row it is given the same. */
class Unchanged {
  #last: unknown;
  #times = 0;

  count(value: unknown): number {
    this.#times = value === this.#last ? this.#times + 1 : 0;
    this.#last = value;
    return this.#times;
  }
}
