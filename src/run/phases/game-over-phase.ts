import { tell } from "../../battle/moments";
import { BattlePhase } from "../../battle/phases/bases/battle-phase";
import { sendOutLoadedParty } from "../../battle/phases/wave/sending-out";
import { UiMode } from "../../core/enums/ui-mode";
import { TrainerType } from "../../core/enums/trainer-type";
import { PlayerGender } from "../../core/enums/settings";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";
import { type Phase, type PhaseOf, phases } from "../../core/phase";
import { isLocal, isLocalServerConnected } from "../../core/platform/server";
import { bypassLogin } from "../../core/platform/standalone";
import { beforeTimeout } from "../../core/platform/timeout";
import { wait } from "../../core/rendering/tween";
import { t } from "../../core/text/i18n";
import { clientSessionId } from "../../save/account";
import { returnToSaved } from "../../save/game-data/system";
import { mayPlayOn } from "../../save/out-of-date";
import { getCharVariantFromDialogue } from "../../trainers/dialogue";
import { trainerConfigs } from "../../trainers/trainer-configs";
import { endRun } from "../settlement/run-end";
import { bookVictory, type Prizes } from "../settlement/victory";

type EndCard = PhaseOf<"EndCardPhase"> | null;

const RETRY_FADE_MS = 1250;
export const PAUSE_MS = 1000;
/** Before the picture fades over the last words. */
const READING_MS = 1500;
/** A cleared Eryou run has had its screen, on which the player may have asked for the next. */
export const FADE_MS = { victory: 10_000, defeat: 5000, eryouClear: 1000 };
/** For the server's word on whether this end counts for a voucher. */
const SERVER_PATIENCE_MS = 10_000;

/** A run is over, won or lost. What outlives it is settled here. */
export class GameOverPhase extends BattlePhase {
  #isVictory: boolean;
  readonly #nextPhase?: Phase;
  #flowStarted = false;

  /** `nextPhase` runs in place of the title. */
  constructor(isVictory = false, nextPhase?: Phase) {
    super();
    this.#isVictory = isVictory;
    this.#nextPhase = nextPhase;
  }

  override start(): void {
    // Nothing is celebrated or noted of a run that has gone on elsewhere.
    void mayPlayOn().then((isOurs) => (isOurs ? this.#begin() : this.end()));
  }

  #begin(): void {
    const { gameMode, ui } = globalScene;
    const battle = globalScene.currentBattle!;
    this.#isVictory ||= !!gameMode.daoguan && battle.waveIndex > 500;
    if (!this.#isVictory && battle.isBattleMysteryEncounter() && battle.mysteryEncounter?.onGameOver?.() === false) {
      this.end();
      return;
    }
    const settle = (): void => this.#settle();
    if (this.#isVictory && gameMode.isEndless) {
      ui.showDialogue("miscDialogue:ending_endless", t("miscDialogue:ending_name"), { delay: 0, callback: settle });
    } else if (this.#isVictory || !globalScene.enableRetries || gameMode.earnsPt) {
      settle();
    } else {
      ui.showText(t("battle:retryBattle"), {
        callback: () => {
          const yes = (): void => void ui.setMode(UiMode.MESSAGE).then(() => this.#retry());
          const no = (): void => void ui.setMode(UiMode.MESSAGE).then(settle);
          void ui.setMode(UiMode.CONFIRM, { yes, no, delay: 1000, noCancel: true, isNoFinal: true });
        },
      });
    }
  }

  /** Plays the wave again from where run and progress were saved. */
  async #retry(): Promise<void> {
    const { ui } = globalScene;
    await ui.fadeOut(RETRY_FADE_MS);
    ui.clearText();
    const { sessionSlotId } = globalScene;
    globalScene.reset();
    globalScene.clearPhaseQueue();
    try {
      globalScene.sessionSlotId = sessionSlotId;
      returnToSaved(globalScene.gameData);
      await globalScene.gameData.loadSession(sessionSlotId);
    } catch (error) {
      console.error("The wave can't be played again:", error);
      globalScene.reset({ rebuildDisplay: true });
      return;
    }
    globalScene.pushPhase(phases.create("EncounterPhase", true));
    sendOutLoadedParty(true);
    await ui.fadeIn(RETRY_FADE_MS);
    this.end();
  }

  /** At most once, however often an answer is given. */
  #settle(): void {
    if (this.#flowStarted) {
      return;
    }
    this.#flowStarted = true;
    this.handleGameOver().catch((error: unknown) => {
      console.error("The run can't be settled:", error);
      globalScene.reset({ rebuildDisplay: true });
    });
  }

  async handleGameOver(): Promise<void> {
    globalScene.disableMenu = true;
    const isNewClear = this.#isNewClear();
    const closing = tell("runClosing", { isVictory: this.#isVictory, isNewClear });
    const endCard = await (closing?.then(() => null) ?? (this.#isVictory ? closeVictory(isNewClear) : closeDefeat()));
    globalScene.pushPhase(phases.create("PostGameOverPhase", endCard, this.#nextPhase));
    this.end();
  }

  /** Whether this end counts for a voucher; without an answer in time it does not. */
  async #isNewClear(): Promise<boolean> {
    const hasServer = !bypassLogin && (!isLocal || isLocalServerConnected);
    const { sessionSlotId: slot, gameData, player } = globalScene;
    if (!hasServer) {
      return this.#isVictory && gameData.offlineNewClear();
    }
    const answer = player.api.savedata.session.newclear({ slot, isVictory: this.#isVictory, clientSessionId });
    return !!(await beforeTimeout(answer, SERVER_PATIENCE_MS));
  }
}
phases.register("GameOverPhase", GameOverPhase);

async function closeDefeat(): Promise<null> {
  await tellOutcome(false);
  await wait(PAUSE_MS);
  await fadeAway(FADE_MS.defeat);
  await endRun(false, () => {});
  return null;
}

/** All that the victory brings is the player's before it is celebrated. Answers the end card, where one is queued. */
async function closeVictory(isNewClear: Promise<boolean>): Promise<EndCard> {
  const { ui, gameMode } = globalScene;
  // A cleared Eryou run has had its screen. What is told holds up no booking.
  const told = gameMode.settlesAtEnd ? undefined : tellOutcome(true);
  const isCounted = await isNewClear;
  dismissGuests();
  const prizes = await endRun(true, () => bookVictory(isCounted));
  await told;
  await wait(PAUSE_MS);
  if (prizes.pt > 0) {
    await ui.showTextPromise(t("battle:ptRunClear", { count: prizes.pt }), fixedInt(READING_MS), false);
  }
  await fadeAway(gameMode.settlesAtEnd ? FADE_MS.eryouClear : FADE_MS.victory);
  return celebrate(prizes);
}

async function celebrate({ unlocks, firstRibbons, hasPremiumVoucher }: Prizes): Promise<EndCard> {
  let endCard: EndCard = null;
  if (globalScene.gameMode.isClassic) {
    await playEnding();
    endCard = phases.create("EndCardPhase");
    globalScene.unshiftPhase(endCard);
  }
  for (const unlockable of unlocks) {
    globalScene.unshiftPhase(phases.create("UnlockPhase", unlockable));
  }
  for (const species of firstRibbons) {
    globalScene.unshiftPhase(phases.create("RibbonModifierRewardPhase", "VOUCHER_PLUS", species));
  }
  if (hasPremiumVoucher) {
    globalScene.unshiftPhase(phases.create("RunEndRewardPhase", "VOUCHER_PREMIUM"));
  }
  return endCard;
}

/** How far the run has come, and that a lost one leaves something behind. */
export async function tellOutcome(isVictory: boolean): Promise<void> {
  const { ui, gameMode, currentBattle } = globalScene;
  const wave = currentBattle!.waveIndex;
  await ui.showTextPromise(t(isVictory ? "battle:runWon" : getDefeat(), { wave }), fixedInt(READING_MS), false);
  // In an Eryou run there was nothing to discover.
  if (!isVictory && !gameMode.settlesAtEnd) {
    await ui.showTextPromise(t("battle:runOverKept"), fixedInt(READING_MS), false);
  }
}

/** A challenge may forbid what the last ones standing have become. */
function getDefeat(): string {
  const isBarred = globalScene
    .getPlayerParty()
    .some((critter) => !critter.isFainted() && !critter.isAllowedInChallenge());
  return isBarred ? "battle:runOverBarred" : "battle:runOver";
}

/** The run's picture and music go, and with them whatever was still to come. */
export async function fadeAway(duration: number): Promise<void> {
  const { ui } = globalScene;
  dismissGuests();
  globalScene.fadeOutBgm(duration);
  const active = globalScene.getField(true);
  active.forEach((critter) => void critter.hideInfo());
  await ui.fadeOut(duration);
  active.forEach((critter) => critter.setVisible(false));
  void globalScene.setFieldScale(1, true);
  globalScene.clearPhaseQueue();
  ui.clearText();
}

/** Creatures that were only called in for a battle don't end the run with the party. */
export function dismissGuests(): void {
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
  await new Promise<void>((resolve) => ui.showDialogue(key, name, { callback: resolve }));
  await ui.fadeOut(500);
  await charSprite.hide();
}

declare module "../../core/phase" {
  interface PhaseClasses {
    GameOverPhase: typeof GameOverPhase;
  }
}
