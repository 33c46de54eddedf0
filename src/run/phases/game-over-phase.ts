import { tell } from "../../battle/moments";
import { BattlePhase } from "../../battle/phases/bases/battle-phase";
import { sendOutLoadedParty } from "../../battle/phases/wave/sending-out";
import { UiMode } from "../../core/enums/ui-mode";
import { VoucherType } from "../../core/enums/item";
import { Unlockables } from "../../core/enums/save";
import { TrainerType } from "../../core/enums/trainer-type";
import { PlayerGender } from "../../core/enums/settings";
import { globalScene } from "../../core/global-scene";
import { guarded } from "../../core/guarded";
import { fixedInt } from "../../core/fixed-int";
import { type Phase, type PhaseOf, phases } from "../../core/phase";
import { isLocal, isLocalServerConnected } from "../../core/platform/server";
import { bypassLogin } from "../../core/platform/standalone";
import { beforeTimeout } from "../../core/platform/timeout";
import { wait } from "../../core/rendering/tween";
import { t } from "../../core/text/i18n";
import type { SpeciesId } from "../../core/enums/species-id";
import { critterEvolutions } from "../../data/evolutions/critter-evolutions";
import type { PlayerCritter } from "../../field/player-critter";
import { addPtRewardsForRun } from "../../pt/quests";
import { carryOutAwakeningStones } from "../../pt/settlement";
import { type AchvId, achvs } from "../../save/achvs";
import { clientSessionId } from "../../save/account";
import type { GameStats } from "../../save/game-stats";
import { mayPlayOn } from "../../save/out-of-date";
import { getCharVariantFromDialogue } from "../../trainers/dialogue";
import { trainerConfigs } from "../../trainers/trainer-configs";
import type { GameMode } from "../game-mode";
import { endRun } from "../settlement/run-end";

type EndCard = PhaseOf<"EndCardPhase"> | null;

/** What is told of when the screen has faded. */
interface Prizes {
  pt: number;
  unlocks: Unlockables[];
  hasVoucher: boolean;
}

const RETRY_FADE_MS = 1250;
export const PAUSE_MS = 1000;
/** Before the picture fades over the last words. */
const READING_MS = 1500;
/** A cleared Eryou run has had its screen, on which the player may have asked for the next. */
export const FADE_MS = { victory: 10_000, defeat: 5000, eryouClear: 1000 };
/** For the server's word on whether this end brings a voucher. */
export const VOUCHER_PATIENCE_MS = 10_000;
const ENDLESS_GOAL = 500;

/** What a won run adds to and achieves; the first that holds. */
const VICTORIES: [flag: keyof GameMode, stat: keyof GameStats, first?: AchvId, further?: AchvId][] = [
  ["isClassic", "sessionsWon", "CLASSIC_VICTORY", "UNEVOLVED_CLASSIC_VICTORY"],
  ["isPtTalentMode", "ptSoudacheTalentSessionsWon", "CLASSIC_VICTORY", "UNEVOLVED_CLASSIC_VICTORY"],
  ["isPtSoudache", "ptSoudacheSessionsWon", "CLASSIC_VICTORY", "UNEVOLVED_CLASSIC_VICTORY"],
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
          void ui.setMode(UiMode.CONFIRM, { yes, no, delay: 1000 });
        },
      });
    }
  }

  /** Plays the wave again from where it was saved. */
  async #retry(): Promise<void> {
    const { ui } = globalScene;
    await ui.fadeOut(RETRY_FADE_MS);
    const { sessionSlotId } = globalScene;
    globalScene.reset();
    globalScene.clearPhaseQueue();
    try {
      globalScene.sessionSlotId = sessionSlotId;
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
    const closing = tell("runClosing", { phase: this, isVictory: this.#isVictory, isNewClear });
    const endCard = await (closing?.then(() => null) ?? this.#close(isNewClear));
    globalScene.pushPhase(phases.create("PostGameOverPhase", endCard, this.#nextPhase));
    this.end();
  }

  /** Whether this end counts for a voucher; without an answer it does not. */
  #isNewClear(): Promise<boolean> {
    const hasServer = !bypassLogin && (!isLocal || isLocalServerConnected);
    const { sessionSlotId: slot, gameData, player } = globalScene;
    if (hasServer) {
      return player.api.savedata.session.newclear({ slot, isVictory: this.#isVictory, clientSessionId });
    }
    return this.#isVictory ? gameData.offlineNewClear() : Promise.resolve(false);
  }

  /** Answers the end card, where one is queued. */
  async #close(isNewClear: Promise<boolean>): Promise<EndCard> {
    if (!this.#isVictory) {
      await tellOutcome(false);
      await wait(PAUSE_MS);
      await fadeAway(FADE_MS.defeat);
      await endRun(false);
      return null;
    }
    const { ui, gameMode } = globalScene;
    // A cleared Eryou run has had its screen. What is told holds up no booking.
    const told = gameMode.settlesAtEnd ? undefined : tellOutcome(true);
    const prizes = await this.#bookVictory(!!(await beforeTimeout(isNewClear, VOUCHER_PATIENCE_MS)));
    await told;
    await wait(PAUSE_MS);
    if (prizes.pt > 0) {
      await ui.showTextPromise(t("battle:ptRunClear", { count: prizes.pt }), fixedInt(READING_MS), false);
    }
    await fadeAway(gameMode.settlesAtEnd ? FADE_MS.eryouClear : FADE_MS.victory);
    return this.#celebrate(prizes);
  }

  /** All that the victory brings is the player's before it is celebrated. */
  async #bookVictory(isNewClear: boolean): Promise<Prizes> {
    dismissGuests();
    const prizes: Prizes = { pt: 0, unlocks: [], hasVoucher: false };
    await endRun(true, () => {
      const { gameMode, gameData } = globalScene;
      const { voucherCounts, unlocks } = gameData;
      carryOutAwakeningStones(gameData);
      prizes.hasVoucher = !countVictory() && isNewClear;
      prizes.pt = gameMode.settlesAtEnd ? 0 : addPtRewardsForRun(gameData, true);
      for (const challenge of gameMode.challenges.filter(({ value }) => value > 0)) {
        const validate = (): void => globalScene.validateAchvs("ChallengeAchv", challenge);
        guarded("A challenge can't be credited:", validate, undefined);
      }
      if (gameMode.isClassic) {
        this.awardPartyRibbons();
        prizes.unlocks = findUnlocks();
        prizes.unlocks.forEach((unlockable) => (unlocks[unlockable] = true));
      }
      voucherCounts[VoucherType.PLUS]! += this.#firstRibbons.length;
      voucherCounts[VoucherType.PREMIUM]! += prizes.hasVoucher ? 1 : 0;
    });
    return prizes;
  }

  async #celebrate({ unlocks, hasVoucher }: Prizes): Promise<EndCard> {
    let endCard: EndCard = null;
    if (globalScene.gameMode.isClassic) {
      await playEnding();
      endCard = phases.create("EndCardPhase");
      globalScene.unshiftPhase(endCard);
    }
    for (const unlockable of unlocks) {
      globalScene.unshiftPhase(phases.create("UnlockPhase", unlockable));
    }
    for (const species of this.#firstRibbons) {
      globalScene.unshiftPhase(phases.create("RibbonModifierRewardPhase", "VOUCHER_PLUS", species));
    }
    if (hasVoucher) {
      globalScene.unshiftPhase(phases.create("RunEndRewardPhase", "VOUCHER_PREMIUM"));
    }
    return endCard;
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

/** Answers whether the mode was won for the first time ever. */
export function countVictory(): boolean {
  const { gameMode, gameData, currentBattle } = globalScene;
  const stats = gameData.gameStats;
  if (gameMode.earnsPt) {
    stats.highestPtEarned = Math.max(stats.highestPtEarned, globalScene.ptSoudacheEarned);
  }
  const row = VICTORIES.find(([flag]) => gameMode[flag]);
  if (row) {
    const [, stat, first, further] = row;
    const achieve = (): boolean => !!first && globalScene.validateAchv(achvs[first]);
    // The classic one asks that nothing has been won before, the others that this victory is counted.
    let isFirst = achieve();
    (stats[stat] as number)++;
    isFirst ||= achieve();
    if (further) {
      globalScene.validateAchv(achvs[further]);
    }
    return isFirst;
  }
  if (gameMode.isEndless && currentBattle!.waveIndex >= ENDLESS_GOAL) {
    stats.endlessSessionsWon = currentBattle!.waveIndex;
  }
  return false;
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

/** What a classic victory opens that was not open yet. */
function findUnlocks(): Unlockables[] {
  const party = globalScene.getPlayerParty();
  const earned: [Unlockables, boolean][] = [
    [Unlockables.ENDLESS_MODE, true],
    [Unlockables.SPLICED_ENDLESS_MODE, party.some((critter) => critter.isFusion())],
    [Unlockables.MINI_BLACK_HOLE, true],
    [Unlockables.EVIOLITE, party.some((critter) => critter.getSpeciesForm(true).speciesId in critterEvolutions)],
  ];
  return earned
    .filter(([unlockable, isEarned]) => isEarned && !globalScene.gameData.unlocks[unlockable])
    .map(([unlockable]) => unlockable);
}

declare module "../../core/phase" {
  interface PhaseClasses {
    GameOverPhase: typeof GameOverPhase;
  }
}
