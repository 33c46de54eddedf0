import Phaser from "phaser";
import type { BattleScene } from "../../src/battle/battle-scene";
import { sessionIdKey, setCookie } from "../../src/core/platform/cookies";
import { getEnumValues } from "../../src/core/enumerations";
import { Button } from "../../src/core/enums/button";
import { SnareballType } from "../../src/core/enums/item";
import { UiMode } from "../../src/core/enums/ui-mode";
import { loadTexts } from "../core/texts";
import { AccountServer } from "../headless/account-server";
import { HeadlessGame } from "../headless/game";
import { Surroundings } from "../headless/surroundings";
import { FRAME } from "../headless/virtual-clock";
import { Watch } from "../headless/watch";

const { UP, DOWN, LEFT, RIGHT, ACTION, CANCEL, MENU } = Button;

/** Every button, and those that lead somewhere more often. */
const BUTTONS = [
  ...getEnumValues(Button),
  ...[UP, DOWN, LEFT, RIGHT, CANCEL].flatMap((button) => [button, button, button]),
  ...Array<Button>(14).fill(ACTION),
  MENU,
];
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
    const { ui, currentPhase, game, player } = this.#scene;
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
    if (this.#random.frac() < 0.15) {
      const [x, y] = [this.#random.between(0, 319), this.#random.between(0, 179)];
      this.trail.push(`${where}: tap ${x}, ${y}`);
      tap(this.#scene, x * 6, y * 6);
    } else {
      const button = this.#random.pick(BUTTONS);
      this.trail.push(`${where}: ${Button[button]}`);
      game.events.emit("input_down", { controller_type: "keyboard", button });
      game.events.emit("input_up", { controller_type: "keyboard", button });
    }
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

type Shown = Phaser.GameObjects.Container;

/** The engine finds what lies under a pointer only where it draws. */
function tap(scene: BattleScene, x: number, y: number): void {
  const shown = (objects: Phaser.GameObjects.GameObject[]): Shown[] =>
    (objects as Shown[])
      .filter(({ visible, alpha }) => visible && alpha !== 0)
      .flatMap((object) => [object, ...shown(object.list ?? [])]);
  for (const object of shown(scene.children.list).toReversed()) {
    // What takes its size from a picture has none here.
    if (object.input?.enabled && object.input.hitArea) {
      const point = object.getWorldTransformMatrix().applyInverse(x, y);
      const local = [point.x + object.displayOriginX, point.y + object.displayOriginY] as const;
      if (object.input.hitAreaCallback(object.input.hitArea, ...local, object)) {
        const pointer = { x, y, worldX: x, worldY: y, button: 0, wasTouch: true };
        for (const event of ["pointerdown", "pointerup"]) {
          object.emit(event, pointer, ...local, { stopPropagation() {} });
        }
        return;
      }
    }
  }
}
