import { afterEach, beforeEach, vi } from "vitest";
import type { BattleScene } from "../../src/battle/battle-scene";
import { sessionIdKey, setCookie } from "../../src/core/platform/cookies";
import { Button } from "../../src/core/enums/button";
import { SettingKeys } from "../../src/core/enums/setting-keys";
import { UiMode } from "../../src/core/enums/ui-mode";
import { t } from "../../src/core/text/i18n";
import type { OptionSelectItem } from "../../src/ui/options/option-select-item";
import { UI } from "../../src/ui/ui";
import { AccountServer } from "../headless/account-server";
import { HeadlessGame } from "../headless/game";
import { SimplePlayer } from "../headless/simple-player";
import { Surroundings } from "../headless/surroundings";

export const SYSTEM_KEY = "data_Player";
export const SESSION_KEY = "sessionData_Player";

interface Screen {
  blockInput?: boolean;
  pendingPrompt?: boolean;
  awaitingActionInput?: boolean;
  config?: { options: OptionSelectItem[] } | null;
}

/** A player's browser and account, from the first visit on. What is stored outlives the open page. */
export class Page {
  server!: AccountServer;
  /** Every text that the player has been shown. */
  told: string[] = [];
  #game?: HeadlessGame;
  #player!: SimplePlayer;

  /** Begins anew for each test of the file. */
  constructor() {
    let realFetch: typeof fetch;
    let surroundings: Surroundings;
    const { log } = console;
    beforeEach(() => {
      realFetch = globalThis.fetch;
      // The game tells of every seed and phase, and each line would go to another process.
      console.log = () => {};
      surroundings = new Surroundings();
      surroundings.sow("page");
      this.#moveIn();
    });
    afterEach(async () => {
      await this.close();
      vi.restoreAllMocks();
      localStorage.clear();
      globalThis.fetch = realFetch;
      console.log = log;
      surroundings.leave();
    });
  }

  #moveIn(): void {
    const told: string[] = (this.told = []);
    this.server = new AccountServer();
    localStorage.clear();
    localStorage.setItem("settings", JSON.stringify({ [SettingKeys.Move_Animations]: 0, [SettingKeys.Tutorials]: 0 }));
    setCookie(sessionIdKey, "player");
    const { showText } = UI.prototype;
    vi.spyOn(UI.prototype, "showText").mockImplementation(function (this: UI, ...args) {
      told.push(args[0]);
      showText.apply(this, args);
    });
  }

  get scene(): BattleScene {
    return this.#game!.scene;
  }

  /** In virtual milliseconds since the page was opened. */
  get now(): number {
    return this.#game!.clock.now;
  }

  get wave(): number | undefined {
    return this.scene.currentBattle?.waveIndex;
  }

  /** Of the run in the first slot. */
  get waveOnServer(): number | undefined {
    return JSON.parse(this.server.sessions[0] ?? "{}").waveIndex;
  }

  get battles(): number {
    return this.scene.gameData.gameStats.battles;
  }

  get mode(): string {
    return this.scene.ui ? UiMode[this.scene.ui.getMode()] : "";
  }

  /** The rows of the open list. */
  get options(): string[] {
    return this.#screen.config?.options.map(({ label }) => label) ?? [];
  }

  get #screen(): Screen {
    return this.scene.ui.getHandler() as Screen;
  }

  /** Loads the page, and reads on until the title stands or whatever else is expected. */
  async open(isThere = (): boolean => this.shows("TITLE")): Promise<void> {
    await this.close();
    this.#game = await HeadlessGame.start({ plays: true, server: this.server });
    this.#player = new SimplePlayer(this.scene, t("gameMode:classic"));
    await this.playUntil(isThere);
  }

  /** Without warning: what was under way never ends. */
  async close(): Promise<void> {
    await this.#game?.stop();
    this.#game = undefined;
  }

  /** Whether that screen stands and takes presses. */
  shows(mode: keyof typeof UiMode): boolean {
    const { ui } = this.scene;
    return this.mode === mode && !ui.overlayActive && ui.getHandler().active && !this.#screen.blockInput;
  }

  async waitFor(mode: keyof typeof UiMode): Promise<void> {
    await this.until(() => this.shows(mode));
  }

  async until(done: () => boolean): Promise<void> {
    await this.#game!.until(done, 180_000);
  }

  async wait(milliseconds: number): Promise<void> {
    let isOver = false;
    setTimeout(() => (isOver = true), milliseconds);
    await this.until(() => isOver);
  }

  press(...buttons: (keyof typeof Button)[]): void {
    buttons.forEach((button) => this.scene.ui.processInput(Button[button]));
  }

  /** Picks a row of the open list by the key of its text. */
  choose(key: string): void {
    const row = this.options.indexOf(t(key));
    if (row === -1) {
      throw new Error(`${key} is not among ${this.options.join(", ")}`);
    }
    this.scene.ui.setCursor(row);
    this.press("ACTION");
  }

  /** Plays on, and wins whatever is fought unless `loses` is set. */
  async playUntil(done: () => boolean, loses = false): Promise<void> {
    await this.until(() => {
      if (done()) {
        return true;
      }
      if (this.mode === "COMMAND") {
        const [mine, theirs] = [this.scene.getPlayerParty(), this.scene.getEnemyParty()];
        const [winners, losers] = loses ? [theirs, mine] : [mine, theirs];
        losers.forEach((critter) => (critter.hp = Math.min(critter.hp, 1)));
        for (const critter of winners.filter(({ hp }) => hp > 0)) {
          critter.stats = critter.stats.map(() => 5000);
          critter.hp = critter.getMaxHp();
        }
      }
      this.#player.act();
      return false;
    });
  }

  /** From wherever the game is, the title included, to the first command of that wave. */
  async playToWave(wave: number): Promise<void> {
    await this.playUntil(() => this.shows("COMMAND") && this.wave! >= wave);
  }

  /** Plays on until the game leads to the title by itself. */
  async playToTitle(loses = false): Promise<void> {
    await this.playUntil(() => this.shows("TITLE"), loses);
  }

  /** From the title; answers the wave with which the run goes on. */
  async continue(): Promise<number> {
    this.choose("menu:continue");
    await this.playToWave(1);
    return this.wave!;
  }

  /** A new player plays as far as that wave. */
  async begin(wave: number): Promise<void> {
    await this.open();
    await this.playToWave(wave);
  }
}

/** All that the browser keeps. */
export function stored(): Record<string, string> {
  const keys = Array.from({ length: localStorage.length }, (_, i) => localStorage.key(i)!);
  return Object.fromEntries(keys.map((key) => [key, localStorage.getItem(key)!]));
}

export function restore(items: Record<string, string>): void {
  localStorage.clear();
  Object.entries(items).forEach(([key, value]) => localStorage.setItem(key, value));
}

/** From now on a write fails when `isTooMuch` says so. Answers how to make room again. */
export function fillStorage(isTooMuch: (key: string) => boolean): () => void {
  const setItem = localStorage.setItem.bind(localStorage);
  const spy = vi.spyOn(localStorage, "setItem").mockImplementation((key, value) => {
    if (isTooMuch(key)) {
      throw new DOMException("The quota has been exceeded", "QuotaExceededError");
    }
    setItem(key, value);
  });
  return () => spy.mockRestore();
}
