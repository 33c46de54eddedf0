import { SaveSlotUiMode } from "../../../core/enums/menus";
import { BattleType } from "../../../core/enums/battle";
import { GameModes } from "../../../core/enums/run";
import { UiMode } from "../../../core/enums/ui-mode";
import { Unlockables } from "../../../core/enums/save";
import { globalScene } from "../../../core/global-scene";
import { exitEryouSpeedCap } from "../../../core/settings/eryou-speed";
import { t } from "../../../core/text/i18n";
import { getBiomeKey } from "../../../field/arena-base";
import { GameMode } from "../../../run/game-mode";
import { getGameMode } from "../../../run/game-mode/modes";
import { loggedInUser } from "../../../save/account";
import { vouchers } from "../../../save/achvs";
import type { SessionSaveData } from "../../../save/records/session-save-data";
import { hasScreen } from "../../../ui/screens";
import type { OptionSelectItem } from "../../../ui/options/option-select-item";
import { Phase, phases } from "../../phase";
import { startDailyRun } from "./daily-run";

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
function preparationOf({ isChallenge, isTovik, isKewa, isShuangda, isPtSoudache }: GameMode): string {
  if (isChallenge || isTovik || isKewa || isShuangda) {
    return "SelectChallengePhase";
  }
  return isPtSoudache ? "PtSoudacheStartPhase" : "SelectStarterPhase";
}

/** The title and its menu, until a run is chosen or taken up again. */
export class TitlePhase extends Phase {
  #loaded = false;
  #gameMode = GameModes.CLASSIC;
  #lastSession?: SessionSaveData;

  override start(): void {
    exitEryouSpeedCap();
    const { ui } = globalScene;
    ui.clearText();
    void ui.fadeIn(250);
    this.#playMusic();
    void this.#readLastSession().then(() => this.showOptions());
  }

  #playMusic(): void {
    globalScene.playBgm("title", true);
    if (globalScene.isBgmPlaying()) {
      return;
    }
    // A browser plays nothing before the player has touched the page.
    console.log("[Title] BGM未播放，可能需要用户交互解锁AudioContext");
    const retry = new AbortController();
    const play = (): void => {
      retry.abort();
      if (globalScene.currentPhase === this) {
        globalScene.playBgm("title", true);
      }
    };
    for (const gesture of ["click", "touchend"]) {
      window.addEventListener(gesture, play, { signal: retry.signal });
    }
  }

  async #readLastSession(): Promise<void> {
    try {
      const session = await globalScene.gameData.getSession(loggedInUser?.lastSessionSlot ?? -1);
      this.#lastSession = session ?? undefined;
      if (session) {
        globalScene.arenaBg.setTexture(`${getBiomeKey(session.arena.biome)}_bg`);
      }
    } catch (error) {
      console.error("The last session can't be read:", error);
    }
  }

  showOptions(): void {
    const { ui } = globalScene;
    const overlay = (mode: UiMode, ...args: unknown[]): OptionSelectItem["handler"] => {
      return () => {
        void ui.setOverlayMode(mode, ...args);
        return true;
      };
    };
    const options: OptionSelectItem[] = [];
    if ((loggedInUser?.lastSessionSlot ?? -1) > -1) {
      const slot = this.#lastSession ? -1 : loggedInUser!.lastSessionSlot;
      options.push({
        label: t("menu:continue"),
        handler: () => {
          void this.loadSaveSlot(slot);
          return true;
        },
      });
    }
    options.push({ label: t("menu:newGame"), handler: () => this.#chooseMode() });
    options.push({
      label: t("menu:loadGame"),
      handler: overlay(UiMode.SAVE_SLOT, SaveSlotUiMode.LOAD, (slot: number) => void this.#answerSlot(slot)),
    });
    if (hasScreen(UiMode.RUN_HISTORY)) {
      options.push({ label: t("menu:runHistory"), handler: overlay(UiMode.RUN_HISTORY), keepOpen: true });
    }
    options.push({ label: t("menu:settings"), handler: overlay(UiMode.SETTINGS), keepOpen: true });
    void ui.setMode(UiMode.TITLE, { options, noCancel: true, yOffset: 47 });
  }

  async #answerSlot(slot: number): Promise<void> {
    if (slot !== -1) {
      return this.loadSaveSlot(slot);
    }
    // The list may have deleted the run that "continue" names.
    this.#lastSession = undefined;
    await this.#readLastSession();
    this.showOptions();
  }

  async loadSaveSlot(slot: number): Promise<void> {
    const { ui, gameData } = globalScene;
    globalScene.sessionSlotId = slot === -1 && loggedInUser ? loggedInUser.lastSessionSlot : slot;
    await ui.setMode(UiMode.MESSAGE);
    ui.resetModeChain();
    try {
      await gameData.loadSession(slot, slot === -1 ? this.#lastSession : undefined);
      this.#loaded = true;
      ui.showText(t("menu:sessionSuccess"), null, () => this.end());
    } catch (error) {
      console.error(error);
      // Half of the scene may have changed: only a fresh one is safe to go on with.
      ui.showText(t("menu:failedToLoadSession"), null, () => globalScene.reset(true), null, true);
    }
  }

  #chooseMode(): boolean {
    const { ui, gameData } = globalScene;
    if (!gameData.isUnlocked(Unlockables.ENDLESS_MODE)) {
      this.startSelectedMode(GameModes.CLASSIC);
      return true;
    }
    const entry = (mode: GameModes): OptionSelectItem => ({
      label: GameMode.getModeName(mode),
      handler: () => {
        this.startSelectedMode(mode);
        return true;
      },
    });
    const spliced = gameData.isUnlocked(Unlockables.SPLICED_ENDLESS_MODE) ? [GameModes.SPLICED_ENDLESS] : [];
    const options = [
      entry(GameModes.CLASSIC),
      {
        label: t("menu:dailyRun"),
        handler: () => {
          startDailyRun(this);
          return true;
        },
      },
      ...[...MODES, ...spliced].filter((mode) => phases.has(preparationOf(getGameMode(mode)))).map(entry),
      {
        label: t("menu:cancel"),
        handler: () => {
          this.backToTitle();
          return true;
        },
      },
    ];
    ui.showText(
      t("menu:selectGameMode"),
      null,
      () => void ui.setOverlayMode(UiMode.OPTION_SELECT, { options, maxOptions: 6, supportHover: true }),
    );
    return true;
  }

  startSelectedMode(mode: GameModes): void {
    this.#gameMode = mode;
    void globalScene.ui.setMode(UiMode.MESSAGE);
    globalScene.ui.clearText();
    globalScene.ui.resetModeChain();
    this.end();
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
      globalScene.pushPhase(phases.create(preparationOf(globalScene.gameMode) as "SelectStarterPhase"));
      globalScene.newArena(globalScene.gameMode.getStartingBiome());
    } else {
      globalScene.playBgm();
    }
    if (this.#loaded && globalScene.gameMode.isEryou && globalScene.currentBattle!.battleType === BattleType.CLEAR) {
      console.log("[ERYOU] 读档时这一波已经结算过（CLEAR），直接收尾回标题，不再进战斗");
      globalScene.pushPhase(phases.create("PostGameOverPhase"));
      return super.end();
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

/** The wave was saved before anybody had come out. */
export function sendOutLoadedParty(isRetry = false): void {
  const battle = globalScene.currentBattle!;
  const available = globalScene.getCritterAllowedInBattle().length;
  const count = battle.getBattlerCount();
  for (let i = 0; i < Math.min(count, available); i++) {
    globalScene.pushPhase(phases.create("SummonPhase", i, true, true));
  }
  // This battle may have fewer places than the one before.
  for (const critter of globalScene.getPlayerParty().slice(count)) {
    if (critter.battleSummonDataPrimer) {
      critter.primeSummonData(null);
      globalScene.triggerCritterFormChange(critter, "SpeciesFormChangeActiveTrigger");
    }
  }
  const mayChoose =
    battle.battleType !== BattleType.TRAINER &&
    (battle.waveIndex > 1 || (!isRetry && !globalScene.gameMode.isDaily)) &&
    available > count;
  for (let i = 0; mayChoose && i < count; i++) {
    globalScene.pushPhase(phases.create("CheckSwitchPhase", i, count > 1));
  }
}

declare module "../../phase" {
  interface PhaseClasses {
    TitlePhase: typeof TitlePhase;
  }
}
