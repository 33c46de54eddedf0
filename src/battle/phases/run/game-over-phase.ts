import { UiMode } from "../../../core/enums/ui-mode";
import { Unlockables } from "../../../core/enums/save";
import { TrainerType } from "../../../core/enums/trainer-type";
import { PlayerGender } from "../../../core/enums/settings";
import { globalScene } from "../../../core/global-scene";
import { isLocal, isLocalServerConnected } from "../../../core/server";
import { bypassLogin } from "../../../core/standalone";
import { t } from "../../../core/text/i18n";
import { critterEvolutions } from "../../../data/evolutions/critter-evolutions";
import type { SpeciesId } from "../../../core/enums/species-id";
import type { PlayerCritter } from "../../../field/player-critter";
import type { GameMode } from "../../../run/game-mode";
import { achvs } from "../../../save/achvs";
import { clientSessionId } from "../../../save/account";
import { vantrelApi } from "../../../save/api/vantrel-api";
import type { GameStats } from "../../../save/game-stats";
import { addPtRewardsForRun } from "../../../save/pt/shop";
import { getCharVariantFromDialogue } from "../../../trainers/dialogue";
import { trainerConfigs } from "../../../trainers/trainer-configs";
import { type Phase, type PhaseOf, phases } from "../../phase";
import { wait } from "../animations/tween";
import { BattlePhase } from "../bases/battle-phase";
import { sendOutLoadedParty } from "./title-phase";

const RETRY_FADE_MS = 1250;
const FADE_MS = { victory: 10_000, defeat: 5000 };
const ENDLESS_GOAL = 500;

/** What a won run adds to and achieves; the first that holds. */
const VICTORIES: [flag: keyof GameMode, stat: keyof GameStats, first?: string, further?: string][] = [
  ["isClassic", "sessionsWon", "CLASSIC_VICTORY", "UNEVOLVED_CLASSIC_VICTORY"],
  ["isDaily", "dailyRunSessionsWon"],
  ["ishuizhi", "huizhiSessionsWon", "HUIZHI_VICTORY"],
  ["isShuangda", "shuangdaSessionsWon", "SHUANGDA_VICTORY"],
  ["isTovik", "tovikSessionsWon", "TOVIK_VICTORY"],
  ["isKewa", "kewaSessionsWon", "KEWA_VICTORY"],
];

/** A run is over, won or lost. What outlives it is settled here. */
export class GameOverPhase extends BattlePhase {
  #isVictory: boolean;
  readonly #nextPhase?: Phase;
  readonly #firstRibbons: SpeciesId[] = [];

  /** `nextPhase` runs in place of the title. */
  constructor(isVictory = false, nextPhase?: Phase) {
    super();
    this.#isVictory = isVictory;
    this.#nextPhase = nextPhase;
  }

  override start(): void {
    const { gameMode, ui } = globalScene;
    const battle = globalScene.currentBattle!;
    this.#isVictory ||= !!gameMode.daoguan && battle.waveIndex > 500;
    const settle = (): void => void this.handleGameOver();
    if (this.#isVictory && gameMode.isEndless) {
      ui.showDialogue("miscDialogue:ending_endless", t("miscDialogue:ending_name"), 0, settle);
    } else if (this.#isVictory || !globalScene.enableRetries || gameMode.isPtSoudache) {
      settle();
    } else {
      ui.showText(t("battle:retryBattle"), null, () => {
        const retry = (): void => void ui.setMode(UiMode.MESSAGE).then(() => this.#retry());
        void ui.setMode(UiMode.CONFIRM, retry, () => void ui.setMode(UiMode.MESSAGE).then(settle), false, 0, 0, 1000);
      });
    }
  }

  /** Plays the wave again from where it was saved. */
  async #retry(): Promise<void> {
    const { ui } = globalScene;
    await ui.fadeOut(RETRY_FADE_MS);
    globalScene.reset();
    globalScene.clearPhaseQueue();
    try {
      await globalScene.gameData.loadSession(globalScene.sessionSlotId);
    } catch (error) {
      console.error("The wave can't be played again:", error);
      globalScene.reset(true);
      return;
    }
    globalScene.pushPhase(phases.create("EncounterPhase", true));
    sendOutLoadedParty(true);
    await ui.fadeIn(RETRY_FADE_MS);
    this.end();
  }

  async handleGameOver(): Promise<void> {
    const isNewClear = await this.#isNewClear();
    let isFirstClear = false;
    if (this.#isVictory) {
      globalScene.disableMenu = true;
      await wait(1000);
      isFirstClear = countVictory();
    }
    await this.#finish(isNewClear, isFirstClear);
  }

  /** Whether this end counts for a voucher; without an answer it does not. */
  #isNewClear(): Promise<boolean> {
    const hasServer = !bypassLogin && (!isLocal || isLocalServerConnected);
    const { sessionSlotId: slot, gameData } = globalScene;
    if (hasServer) {
      return vantrelApi.savedata.session.newclear({ slot, isVictory: this.#isVictory, clientSessionId });
    }
    return this.#isVictory ? gameData.offlineNewClear() : Promise.resolve(false);
  }

  async #finish(isNewClear: boolean, isFirstClear: boolean): Promise<void> {
    const { ui, gameMode, gameData } = globalScene;
    if (this.#isVictory && !gameMode.isEryou) {
      const count = addPtRewardsForRun(gameData, true);
      if (count > 0) {
        ui.showText(t("battle:ptRunClear", { count }), null, () => ui.clearText(), null, true);
        void gameData.saveSystem();
      }
    }
    dismissGuests();
    const duration = this.#isVictory ? FADE_MS.victory : FADE_MS.defeat;
    globalScene.fadeOutBgm(duration, true);
    const active = globalScene.getField(true);
    active.forEach((critter) => void critter.hideInfo());
    await ui.fadeOut(duration);
    active.forEach((critter) => critter.setVisible(false));
    void globalScene.setFieldScale(1, true);
    globalScene.clearPhaseQueue();
    ui.clearText();

    let endCard: PhaseOf<"EndCardPhase"> | null = null;
    if (this.#isVictory && gameMode.isClassic) {
      await playEnding();
      endCard = phases.create("EndCardPhase");
      globalScene.unshiftPhase(endCard);
    }
    if (this.#isVictory) {
      this.#queueVictoryRewards(isNewClear && !isFirstClear);
    }
    await gameData
      .saveRunHistory(gameData.getSessionSaveData(), this.#isVictory)
      .catch((error: unknown) => console.error("The run can't be kept in the history:", error));
    globalScene.pushPhase(phases.create("PostGameOverPhase", endCard, this.#nextPhase));
    this.end();
  }

  #queueVictoryRewards(hasPremiumVoucher: boolean): void {
    if (globalScene.gameMode.isClassic) {
      this.awardPartyRibbons();
      queueUnlocks();
    }
    for (const species of this.#firstRibbons) {
      globalScene.unshiftPhase(phases.create("RibbonModifierRewardPhase", "VOUCHER_PLUS", species));
    }
    if (hasPremiumVoucher) {
      globalScene.unshiftPhase(phases.create("RunEndRewardPhase", "VOUCHER_PREMIUM"));
    }
  }

  awardPartyRibbons(): void {
    for (const critter of globalScene.getPlayerParty()) {
      this.#awardRibbon(critter, false);
      if (critter.species.getRootSpeciesId() !== critter.species.getRootSpeciesId(true)) {
        this.#awardRibbon(critter, true);
      }
    }
  }

  #awardRibbon(critter: PlayerCritter, forStarter: boolean): void {
    if (globalScene.gameData.incrementRibbonCount(critter, forStarter) === 1) {
      this.#firstRibbons.push(critter.species.getRootSpeciesId(forStarter));
    }
  }
}
phases.register("GameOverPhase", GameOverPhase);

/** Answers whether the mode was won for the first time ever. */
function countVictory(): boolean {
  const { gameMode, gameData, currentBattle } = globalScene;
  const stats = gameData.gameStats;
  const row = VICTORIES.find(([flag]) => gameMode[flag]);
  if (row) {
    const [, stat, first, further] = row;
    (stats[stat] as number)++;
    const isFirst = first ? globalScene.validateAchv(achvs[first]!) : false;
    if (further) {
      globalScene.validateAchv(achvs[further]!);
    }
    return isFirst;
  }
  if (gameMode.isEndless && currentBattle!.waveIndex >= ENDLESS_GOAL) {
    stats.endlessSessionsWon = currentBattle!.waveIndex;
  }
  return false;
}

/** Creatures that were only called in for a battle don't end the run with the party. */
function dismissGuests(): void {
  const guests = globalScene.getPlayerParty().filter((critter) => critter.customCritterData.isGuest);
  guests.toReversed().forEach((guest) => globalScene.removeCritterFromPlayerParty(guest));
}

/** The rival has the last word. */
async function playEnding(): Promise<void> {
  const { ui, gameData, charSprite } = globalScene;
  const key = "miscDialogue:ending";
  if (ui.shouldSkipDialogue(key)) {
    return;
  }
  const isFemale = gameData.gender === PlayerGender.FEMALE;
  const rival = trainerConfigs[TrainerType.RIVAL];
  const name = (isFemale ? rival?.name : rival?.nameFemale) ?? "";
  await ui.fadeIn(500);
  await charSprite.showCharacter(`rival_${isFemale ? "m" : "f"}`, getCharVariantFromDialogue(t(key)));
  await new Promise<void>((resolve) => ui.showDialogue(key, name, null, resolve));
  await ui.fadeOut(500);
  await charSprite.hide();
}

function queueUnlocks(): void {
  const party = globalScene.getPlayerParty();
  const { unlocks } = globalScene.gameData;
  const earned: [Unlockables, boolean][] = [
    [Unlockables.ENDLESS_MODE, true],
    [Unlockables.SPLICED_ENDLESS_MODE, party.some((critter) => critter.isFusion())],
    [Unlockables.MINI_BLACK_HOLE, true],
    [Unlockables.EVIOLITE, party.some((critter) => critter.getSpeciesForm(true).speciesId in critterEvolutions)],
  ];
  for (const [unlockable] of earned.filter(([unlockable, isEarned]) => isEarned && !unlocks[unlockable])) {
    globalScene.unshiftPhase(phases.create("UnlockPhase", unlockable));
  }
}

declare module "../../phase" {
  interface PhaseClasses {
    GameOverPhase: typeof GameOverPhase;
  }
}
