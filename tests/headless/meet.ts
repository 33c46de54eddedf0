import { onTestFinished } from "vitest";
import type { BattleScene } from "../../src/battle/battle-scene";
import { tell } from "../../src/battle/moments";
import { emptyAllQueues } from "../../src/battle/scene/phase-queue";
import { BattleType } from "../../src/core/enums/battle";
import { Button } from "../../src/core/enums/button";
import { MysteryEncounterType } from "../../src/core/enums/encounter";
import { GameModes } from "../../src/core/enums/run";
import { SettingKeys } from "../../src/core/enums/setting-keys";
import { SpeciesId } from "../../src/core/enums/species-id";
import { UiMode } from "../../src/core/enums/ui-mode";
import { BiomeId } from "../../src/core/enums/world";
import { phases } from "../../src/core/phase";
import { sessionIdKey, setCookie } from "../../src/core/platform/cookies";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { MysteryEncounter } from "../../src/encounters/mystery-encounter";
import type { PlayerCritter } from "../../src/field/player-critter";
import { getGameMode } from "../../src/run/game-mode/modes";
import type { PartyUiHandler } from "../../src/ui/battle/party/party-ui-handler";
import type { MysteryEncounterUiHandler } from "../../src/ui/encounters/mystery-encounter-ui-handler";
import type { ModifierSelectUiHandler } from "../../src/ui/rewards/modifier-select-ui-handler";
import { type Fighter, shape } from "./fight";
import { HeadlessGame } from "./game";
import { SimplePlayer } from "./simple-player";
import { Watch } from "./watch";

type ModeName = keyof typeof UiMode;

export interface MeetOptions {
  party?: Fighter[];
  wave?: number;
  money?: number;
  seed?: string;
  mode?: GameModes;
  biome?: BiomeId;
  /** Last touches to the run, before the encounter is set up. */
  before?: (scene: BattleScene) => void;
}

const PARTY: Fighter[] = [
  ["SHELLIP", 30],
  ["SOOTKIN", 30],
];
const QUESTIONS: ModeName[] = [
  "MYSTERY_ENCOUNTER",
  "FIGHT",
  "SUMMARY",
  "CONFIRM",
  "OPTION_SELECT",
  "PARTY",
  "MODIFIER_SELECT",
];
const SETTINGS = { [SettingKeys.Game_Speed]: 7, [SettingKeys.Move_Animations]: 0, [SettingKeys.Tutorials]: 0 };

/** Starts a run on the wave of an encounter, whatever its requirements, and reads on until its options are offered. */
export async function meet(
  what: keyof typeof MysteryEncounterType | MysteryEncounter,
  options: MeetOptions = {},
): Promise<Meeting> {
  const {
    party = PARTY,
    wave = 33,
    money = 10_000,
    seed = "meet",
    mode = GameModes.CLASSIC,
    biome = BiomeId.PLAINS,
  } = options;
  localStorage.clear();
  localStorage.setItem("settings", JSON.stringify(SETTINGS));
  setCookie(sessionIdKey, "player");
  const game = await HeadlessGame.start({ plays: true });
  const { scene } = game;
  const meeting = new Meeting(game, wave);
  await meeting.playUntil("TITLE");

  emptyAllQueues(scene);
  await scene.ui.setMode(UiMode.MESSAGE);
  Object.assign(scene, { gameMode: getGameMode(mode), money, sessionSlotId: 0 });
  scene.setSeed(seed);
  scene.newArena(biome);
  const type = typeof what === "string" ? MysteryEncounterType[what] : undefined;
  const battle = scene.newBattle(wave, {
    battleType: BattleType.MYSTERY_ENCOUNTER,
    double: false,
    mysteryEncounterType: type,
  });
  battle.mysteryEncounter = typeof what === "string" ? undefined : new MysteryEncounter(what);
  scene.arena.init();
  for (const [species, level, traits] of party) {
    scene.party.push(shape(scene.addPlayerCritter(getCritterSpecies(SpeciesId[species])!, level), traits));
  }
  options.before?.(scene);
  tell("partyFormed", scene);
  scene.pushPhase(phases.create("EncounterPhase"));
  scene.shiftPhase();
  await meeting.readOn();
  return meeting;
}

/** An encounter in the real game, played with the buttons. Whatever the game logs as a failure fails the test. */
export class Meeting {
  readonly scene: BattleScene;
  /** Everything that was said, in order. */
  readonly texts: string[] = [];
  readonly #game: HeadlessGame;
  #wave: number;
  readonly #watch = new Watch();
  readonly #player: SimplePlayer;
  #phasesBefore = 0;

  constructor(game: HeadlessGame, wave: number) {
    this.#game = game;
    this.#wave = wave;
    this.scene = game.scene;
    this.#player = new SimplePlayer(game.scene, "");
    onTestFinished(() => {
      this.#watch.stop();
      return game.stop();
    });
  }

  get encounter(): MysteryEncounter {
    return (this.isOver ? this.scene.lastMysteryEncounter : this.scene.currentBattle!.mysteryEncounter)!;
  }

  get party(): PlayerCritter[] {
    return this.scene.party;
  }

  /** The next wave has begun, or the run has ended. */
  get isOver(): boolean {
    return this.scene.currentBattle?.waveIndex !== this.#wave;
  }

  /** The screen that waits for the player. */
  get mode(): ModeName {
    return UiMode[this.scene.ui.getMode()] as ModeName;
  }

  /** Those that have begun since the last option was chosen. */
  get phases(): string[] {
    return this.#watch.phases.slice(this.#phasesBefore);
  }

  /** The options that can be chosen, counted from 1. */
  get openOptions(): number[] {
    const screen = this.#expect<MysteryEncounterUiHandler>("MYSTERY_ENCOUNTER");
    return screen.encounterOptions.flatMap((_, i) => (screen.isDisabled(i) ? [] : [i + 1]));
  }

  /** The ids of the free items on the reward screen. */
  get offers(): string[] {
    return this.#expect<ModifierSelectUiHandler>("MODIFIER_SELECT").options.map(({ option }) => option!.type.id);
  }

  /** An option, counted from 1 as in the texts. Like all that follow, it reads on until the next question. */
  async choose(option: number): Promise<void> {
    if (!this.openOptions.includes(option)) {
      throw new Error(`Option ${option} can't be chosen`);
    }
    this.#phasesBefore = this.#watch.phases.length;
    await this.#take(option - 1);
  }

  /** A member on the party screen, by its slot. Fails when it is refused, with the reason. */
  async pick(slot: number): Promise<void> {
    const refusal = this.#expect<PartyUiHandler>("PARTY").selectFilter(this.party[slot]!);
    if (refusal) {
      throw new Error(refusal);
    }
    this.scene.ui.setCursor(slot);
    await this.press("ACTION", "ACTION");
  }

  /** A row of a list or of a question, counted from 0. */
  async answer(row: number): Promise<void> {
    this.#expect("OPTION_SELECT", "CONFIRM");
    await this.#take(row);
  }

  async press(...buttons: (keyof typeof Button)[]): Promise<void> {
    if (QUESTIONS.includes(this.mode)) {
      // Whoever is quicker may still be hurrying through the texts.
      const { time } = this.scene;
      const seen = time.now + 650;
      await this.#game.until(() => time.now >= seen);
    }
    buttons.forEach((button) => this.scene.ui.processInput(Button[button]));
    await new Promise(setImmediate);
    await this.readOn();
  }

  /** Fights until the enemies have fallen, which they do at the first touch; then until the rewards or the next wave. */
  async win(): Promise<void> {
    await this.#decideBattle(() => [this.party, this.scene.getEnemyParty()]);
  }

  async lose(): Promise<void> {
    await this.#decideBattle(() => [this.scene.getEnemyParty(), this.party]);
  }

  /** The simple player does the rest of the wave. */
  async finish(): Promise<void> {
    await this.#play(() => this.isOver);
  }

  /** When the wave that has followed is an encounter too: it becomes the one that is played. */
  async meetNext(): Promise<void> {
    this.#wave = this.scene.currentBattle!.waveIndex;
    await this.readOn();
  }

  /** The simple player plays until that screen waits. */
  async playUntil(mode: ModeName): Promise<void> {
    await this.#play(() => this.#isAsked && this.mode === mode);
  }

  /** Dismisses texts until the player is asked something or the wave is over. The offer to switch is declined. */
  async readOn(): Promise<void> {
    await this.#until(() => {
      if (this.#isAsked && phases.is(this.scene.currentPhase, "CheckSwitchPhase")) {
        this.scene.ui.processInput(Button.CANCEL);
        return false;
      }
      if (this.isOver || this.#isAsked) {
        return true;
      }
      if (this.mode === "MESSAGE" || this.mode === "EVOLUTION_SCENE") {
        this.#player.act();
      }
      return false;
    });
  }

  get #isAsked(): boolean {
    const { ui, currentPhase } = this.scene;
    if (!ui || ui.overlayActive || this.mode === "MESSAGE" || this.mode === "EVOLUTION_SCENE") {
      return false;
    }
    const screen = ui.getHandler();
    const isDecided = this.mode === "MYSTERY_ENCOUNTER" && Reflect.get(currentPhase!, "isDecided");
    return screen.isReady && !Reflect.get(screen, "blockInput") && !isDecided;
  }

  #expect<Screen>(...modes: ModeName[]): Screen {
    if (!modes.includes(this.mode)) {
      throw new Error(`${this.mode} is open, not ${modes.join(" or ")}, after "${this.texts.at(-1)}"`);
    }
    return this.scene.ui.getHandler() as Screen;
  }

  async #take(row: number): Promise<void> {
    this.scene.ui.setCursor(row);
    await this.press("ACTION");
  }

  async #decideBattle(getSides: () => { hp: number; stats: number[] }[][]): Promise<void> {
    await this.#play(() => {
      if (this.mode === "COMMAND") {
        const [winners, losers] = getSides();
        losers!.forEach((critter) => Object.assign(critter, { hp: Math.min(critter.hp, 1), bossSegmentIndex: 0 }));
        winners!.filter(({ hp }) => hp > 0).forEach((critter) => (critter.hp = critter.stats.fill(5000, 1)[0]!));
      }
      const hasClosed = this.phases.some((phase) => phase === "MysteryEncounterRewardsPhase");
      return (
        this.isOver || (hasClosed && this.#isAsked && ["MODIFIER_SELECT", "MYSTERY_ENCOUNTER"].includes(this.mode))
      );
    });
  }

  async #play(done: () => boolean): Promise<void> {
    await this.#until(() => done() || (this.#player.act(), false));
  }

  async #until(done: () => boolean): Promise<void> {
    this.#listen();
    await this.#game.until(() => (this.#watch.check(), done()));
  }

  /** To the interface, which is there from the title on. */
  #listen(): void {
    const { ui } = this.scene;
    if (ui && !Object.hasOwn(ui, "showText")) {
      for (const method of ["showText", "showDialogue"] as const) {
        const show = ui[method].bind(ui) as (text: string, ...rest: unknown[]) => void;
        ui[method] = (text: string, ...rest: unknown[]): void => {
          this.texts.push(text);
          this.#watch.read(text);
          show(text, ...rest);
        };
      }
    }
  }
}
