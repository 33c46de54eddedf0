import { ask, tell } from "../battle/moments";
import { sendOutLoadedParty } from "../battle/phases/wave/sending-out";
import { SaveSlotUiMode } from "../core/enums/menus";
import { GameModes } from "../core/enums/run";
import { UiMode } from "../core/enums/ui-mode";
import { Unlockables } from "../core/enums/save";
import type { BiomeId } from "../core/enums/world";
import { globalScene } from "../core/global-scene";
import { guarded } from "../core/guarded";
import { Phase, phases } from "../core/phase";
import { isPlayProgramHere } from "../core/play-program";
import { enterEryouSpeedCap, exitEryouSpeedCap, isEryouContext } from "../core/settings/eryou-speed";
import { t } from "../core/text/i18n";
import { getBiomeKey } from "../field/arena-base";
import { whenPainted } from "../loading/offered-pictures";
import type { EryouRun } from "../run/eryou-run";
import { GameMode } from "../run/game-mode";
import { getGameMode } from "../run/game-mode/modes";
import { initDailyRun } from "../run/phases/daily-run";
import { vouchers } from "../save/vouchers";
import { tellSaveNotices } from "../save/notices";
import { mayPlayOn } from "../save/out-of-date";
import type { SessionSaveData } from "../save/records/session-save-data";
import { phoneApp } from "../shell/load";
import type { OptionSelectItem } from "../ui/options/option-select-item";
import { waitForPlayProgram } from "../ui/root/program-wait";
import { eryouLobbyController } from "./eryou-lobby";

const INCOMING_SAVE_MS = 800;

/** New modes in the order of their list; each needs the screen that prepares its runs. */
const MODES = [
  GameModes.CHALLENGE,
  GameModes.TOVIK,
  GameModes.PT_SOUDACHE,
  GameModes.SHUANGDA,
  GameModes.ENDLESS,
  GameModes.KEWA,
  GameModes.HARD,
  GameModes.HUIZHI,
];

/** The phase in which a run of this mode is prepared. */
function preparationOf({ isChallenge, earnsPt }: GameMode): string {
  if (isChallenge) {
    return "SelectChallengePhase";
  }
  return earnsPt ? "PtSoudacheStartPhase" : "SelectStarterPhase";
}

/** The title and its menu, until a run is chosen or taken up again. */
export class TitlePhase extends Phase {
  #loaded = false;
  #gameMode = GameModes.CLASSIC;
  #lastSession?: SessionSaveData;
  /** Where it was read: a late answer of the server may make the account name another slot. */
  #lastSlot = -1;

  override start(): void {
    exitEryouSpeedCap();
    const { ui } = globalScene;
    ui.clearText();
    this.#playMusic();
    void this.#open();
  }

  #playMusic(): void {
    globalScene.playBgm("title", { fadeOut: true });
    if (globalScene.isBgmPlaying()) {
      return;
    }
    // A browser plays nothing before the player has touched the page.
    console.log("[Title] BGM未播放，可能需要用户交互解锁AudioContext");
    const retry = new AbortController();
    const play = (): void => {
      retry.abort();
      resumeSound();
      if (globalScene.currentPhase === this) {
        globalScene.playBgm("title", { fadeOut: true });
      }
    };
    for (const gesture of ["click", "touchend"]) {
      window.addEventListener(gesture, play, { signal: retry.signal });
    }
  }

  async #open(marked?: string): Promise<void> {
    const session = await globalScene.gameData.getLastSession();
    // Out of the dark that a run has ended in, the title comes whole.
    void globalScene.ui.fadeIn(250);
    this.#lastSession = session ?? undefined;
    this.#lastSlot = globalScene.player.user?.lastSessionSlot ?? -1;
    if (session) {
      guarded("The last run's place can't be shown:", () => this.#showPlace(session.arena.biome), undefined);
    }
    await tellSaveNotices();
    await tell("titleReached");
    // The save may have been taken over meanwhile.
    if (!phases.is(globalScene.currentPhase, "ReloadSessionPhase")) {
      this.showOptions(marked);
    }
  }

  /** The town stays until the other picture has come. */
  #showPlace(biome: BiomeId): void {
    const { arenaBg, textures } = globalScene;
    const { key } = textures.get(`${getBiomeKey(biome)}_bg`);
    whenPainted(textures, key, () => globalScene.currentPhase === this && arenaBg.setTexture(key));
  }

  /** `marked`: the entry on which the cursor stands, in place of the first. */
  showOptions(marked?: string): void {
    const { ui } = globalScene;
    const options: OptionSelectItem[] = [];
    if (this.#lastSlot > -1) {
      options.push(entry(t("menu:continue"), () => this.loadSaveSlot(this.#lastSlot)));
    }
    options.push(entry(t("menu:newGame"), () => this.#chooseMode()));
    options.push(entry(t("menu:eryouMode"), () => this.#enterEryouMode(), true));
    // The list may delete the run that "continue" names.
    const answerSlot = (slot: number): void =>
      void (slot === -1 ? this.#open(t("menu:loadGame")) : this.loadSaveSlot(slot));
    options.push(
      entry(t("menu:loadGame"), () =>
        ui.setOverlayMode(UiMode.SAVE_SLOT, { purpose: SaveSlotUiMode.LOAD, choose: answerSlot }),
      ),
    );
    options.push(entry(t("menu:runHistory"), () => ui.setOverlayMode(UiMode.RUN_HISTORY), true));
    options.push(entry(t("menu:settings"), () => ui.setOverlayMode(UiMode.SETTINGS), true));
    if (phoneApp) {
      options.push(...phoneApp.getAppTitleEntries());
      setTimeout(phoneApp.handleIncomingSaveFile, INCOMING_SAVE_MS);
    }
    ui.resetModeChain();
    const startCursor = Math.max(
      options.findIndex(({ label }) => label === marked),
      0,
    );
    const party = this.#lastSession?.party;
    void ui.setMode(UiMode.TITLE, { options, noCancel: true, yOffset: 47, startCursor, party });
  }

  async loadSaveSlot(slot: number): Promise<void> {
    const { ui, gameData } = globalScene;
    globalScene.sessionSlotId = slot;
    await ui.setMode(UiMode.MESSAGE);
    ui.resetModeChain();
    if (!(await mayPlayOn())) {
      return;
    }
    try {
      // What the title shows was read before the encounters were there, and without those that the run has had.
      await gameData.loadSession(slot);
      this.#loaded = true;
      ui.showText(t("menu:sessionSuccess"), { callback: () => this.end() });
    } catch (error) {
      console.error(error);
      gameData.passOverRun(globalScene.sessionSlotId);
      // Half of the scene may have changed: only a fresh one is safe to go on with.
      ui.showText(t("menu:failedToLoadSession"), {
        callback: () => globalScene.reset({ rebuildDisplay: true }),
        prompt: true,
      });
    }
  }

  #chooseMode(): void {
    const { ui, gameData } = globalScene;
    resumeSound();
    // Better now than when a party has been chosen.
    void gameData.verify({ plays: false });
    if (!gameData.isUnlocked(Unlockables.ENDLESS_MODE)) {
      this.startSelectedMode(GameModes.CLASSIC);
      return;
    }
    const modeEntry = (mode: GameModes): OptionSelectItem =>
      entry(GameMode.getModeName(mode), () => this.startSelectedMode(mode));
    const spliced = gameData.isUnlocked(Unlockables.SPLICED_ENDLESS_MODE) ? [GameModes.SPLICED_ENDLESS] : [];
    const options = [
      modeEntry(GameModes.CLASSIC),
      entry(t("menu:dailyRun"), () => initDailyRun(this)),
      ...[...MODES, ...spliced].filter((mode) => phases.has(preparationOf(getGameMode(mode)))).map(modeEntry),
      entry(t("menu:cancel"), () => this.backToTitle()),
    ];
    ui.showText(t("menu:selectGameMode"), { delay: 0 });
    void ui.setOverlayMode(UiMode.OPTION_SELECT, { options, maxOptions: 6, supportHover: true });
  }

  startSelectedMode(mode: GameModes): void {
    this.#gameMode = mode;
    void globalScene.ui.setMode(UiMode.MESSAGE);
    clearScreens();
    this.end();
  }

  async #enterEryouMode(): Promise<void> {
    // The menu must not lead anywhere else while the mode is on its way.
    const { ui } = globalScene;
    await ui.setMode(UiMode.MESSAGE);
    try {
      await tell("modeEntered", { mode: GameModes.ERYOU });
    } catch (error) {
      console.error("[ERYOU] 模式加载失败:", error);
      ui.showText(t("menu:failedToLoadMode"), { callback: () => this.backToTitleMenu(), prompt: true });
      return;
    }
    this.openEryouLobby();
  }

  /** `focus`: the entry that is marked. */
  openEryouLobby(focus?: string): void {
    clearScreens();
    void globalScene.ui.setMode(UiMode.ERYOU_LOBBY, { controller: eryouLobbyController(this), focus });
  }

  launchEryouRun(run: EryouRun): void {
    void globalScene.ui.setMode(UiMode.MESSAGE);
    clearScreens();
    globalScene.pushPhase(phases.create("EryouStartPhase", run));
    super.end();
  }

  backToTitleMenu(): void {
    clearScreens();
    this.showOptions();
  }

  /** Begins anew at the title. */
  backToTitle(): void {
    globalScene.clearPhaseQueue();
    globalScene.pushPhase(new TitlePhase());
    super.end();
  }

  override end(): void {
    if (!this.#loaded && !globalScene.gameMode.isDaily) {
      globalScene.arena.preloadBgm();
      globalScene.gameMode = getGameMode(this.#gameMode);
      // The seed was set before the mode was known, which has a say in where the gyms stand.
      globalScene.setSeed(globalScene.seed);
      globalScene.pushPhase(phases.create(preparationOf(globalScene.gameMode) as "SelectStarterPhase"));
      globalScene.newArena(globalScene.gameMode.getStartingBiome());
    } else {
      globalScene.playBgm();
    }
    if (this.#loaded && ask("isOverAlready", {})) {
      globalScene.pushPhase(phases.create("GameOverPhase", true));
      return super.end();
    }
    if (isEryouContext()) {
      enterEryouSpeedCap();
    }
    globalScene.pushPhase(phases.create("EncounterPhase", this.#loaded));
    if (this.#loaded) {
      sendOutLoadedParty();
    }
    for (const id of Object.keys(globalScene.gameData.achvUnlocks)) {
      if (Object.hasOwn(vouchers, id) && id !== "CLASSIC_VICTORY") {
        globalScene.validateVoucher(vouchers[id]!);
      }
    }
    super.end();
  }
}
phases.register("TitlePhase", TitlePhase);

function entry(label: string, act: () => unknown, keepOpen = false): OptionSelectItem {
  const handler = (): boolean => {
    if (isPlayProgramHere()) {
      void act();
    } else {
      void actLater(act, keepOpen);
    }
    return true;
  };
  return { label, handler, keepOpen };
}

async function actLater(act: () => unknown, isMenuOpen: boolean): Promise<void> {
  const { ui } = globalScene;
  if (!isMenuOpen) {
    ui.showText(t("menu:loading"), { delay: 0 });
  }
  try {
    if (!(await waitForPlayProgram())) {
      return;
    }
    ui.clearText();
  } catch (error) {
    await tellMissingProgram(error);
    return;
  }
  act();
}

async function tellMissingProgram(error: unknown): Promise<void> {
  console.error("The program that plays a run has not come:", error);
  const { ui, currentPhase } = globalScene;
  await ui.setMode(UiMode.MESSAGE);
  ui.showText(t("menu:failedToLoadMode"), {
    callback: () => (currentPhase as TitlePhase).backToTitleMenu(),
    prompt: true,
  });
}

function clearScreens(): void {
  const { ui } = globalScene;
  ui.clearText();
  ui.getMessageHandler().clearText();
  ui.resetModeChain();
}

function resumeSound(): void {
  const { context } = globalScene.sound as Partial<Phaser.Sound.WebAudioSoundManager>;
  if (context?.state === "suspended") {
    context.resume().catch((error: unknown) => console.warn("The sound stays locked:", error));
  }
}

declare module "../core/phase" {
  interface PhaseClasses {
    TitlePhase: typeof TitlePhase;
  }
}
