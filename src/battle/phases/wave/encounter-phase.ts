import { BattlerIndex, BattleSpec, BattleType, FieldPosition } from "../../../core/enums/battle";
import { EncounterPhaseEvent } from "../../../core/scene-events";
import { PlayerGender } from "../../../core/enums/settings";
import { SpeciesId } from "../../../core/enums/species-id";
import { TrainerSlot } from "../../../core/enums/trainer";
import { Tutorial } from "../../../core/enums/ui";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { type Phase, phases } from "../../../core/phase";
import { beforeTimeout } from "../../../core/platform/timeout";
import { tween } from "../../../core/rendering/tween";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { i18n, t } from "../../../core/text/i18n";
import { groupDigits } from "../../../core/text/numbers";
import { playEncounterIntro, prepareMysteryEncounter, slideIntroVisuals } from "../../../encounters/intro/appearance";
import { raiseEncounterChance } from "../../../encounters/spawn";
import { getRandomWeatherType } from "../../../field/arena/random-weather";
import { getDefaultFieldPosition } from "../../../field/field-positions";
import type { EnemyCritter } from "../../../field/enemy-critter";
import { modifierClasses } from "../../../items/modifier";
import { achvs } from "../../../save/achvs";
import { leaveAfterFailedSave } from "../../../save/notices";
import { SYNC_WAVES } from "../../../save/server-copies";
import { giveTrainerIntro } from "../../../trainers/trainer-intro";
import { handleTutorial } from "../../../ui/tutorial";
import { isLinedUp, isNeededGuest, lineUp } from "../../line-up";
import { tell } from "../../moments";
import { BattlePhase } from "../bases/battle-phase";
import { takeBackItems } from "../field/guests";
import { offerScans, sendOutEnemyParty, sendOutParty } from "./sending-out";
import { equipEnemies, prepareEnemy, shareBossSegments } from "./wave-enemies";

const SLIDE_MS = 2000;
const READING_MS = 1500;
const FULL_PARTY = 6;
/** The most play time from one synchronisation with the server to the next. */
const SYNC_SECONDS = 300;
const SERVER_PATIENCE_MS = 100;

/** Opens a wave: its enemies are made, the run is saved, the field slides in and everybody appears. */
export class EncounterPhase extends BattlePhase {
  /** The wave comes from a save: its enemies stand, and its summons are queued by whoever loaded it. */
  readonly #loaded: boolean;

  constructor(loaded = false) {
    super();
    this.#loaded = loaded;
  }

  override start(): void {
    globalScene.updateGameInfo();
    globalScene.initSession();
    globalScene.eventTarget.dispatchEvent(new EncounterPhaseEvent());
    tell("waveOpened");
    if (globalScene.gameMode.daoguan && globalScene.currentBattle!.waveIndex > 500) {
      globalScene.unshiftPhase(phases.create("GameOverPhase"));
    }
    void this.#prepare().catch((error: unknown) => {
      console.error("The wave can't be prepared:", error);
      const { gameData, sessionSlotId } = globalScene;
      gameData.notices.add(t(this.#loaded ? "menu:failedToLoadSession" : "menu:waveFailed"));
      if (this.#loaded) {
        gameData.passOverRun(sessionSlotId);
      }
      globalScene.reset({ rebuildDisplay: true });
    });
  }

  async #prepare(): Promise<void> {
    const battle = globalScene.currentBattle!;
    if (!this.#loaded) {
      // A save holds the party as it is to stand, and what waits for a place. The field is empty when it is loaded.
      lineUp();
      dismissIdleGuests();
    }
    const isEncounter = battle.isBattleMysteryEncounter();
    const loading = isEncounter ? [prepareMysteryEncounter()] : [];
    const levels = isEncounter ? [] : (battle.enemyLevels ?? []);
    levels.forEach((level, slot) => prepareEnemy(level, slot, this.#loaded));
    if (globalScene.getPlayerParty().filter((critter) => critter.isShiny()).length === FULL_PARTY) {
      globalScene.validateAchv(achvs.SHINY_PARTY);
    }
    if (battle.battleType === BattleType.WILD && !this.#loaded) {
      shareBossSegments();
    }
    loading.push(...battle.enemyParty.map((enemy) => enemy.loadAssets()));
    if (battle.trainer) {
      loading.push(battle.trainer.loadAssets().then(() => battle.trainer!.initSprite()));
    }
    await Promise.all([...loading, tell("waveLoading")]);

    if (!isEncounter) {
      this.#placeEnemies();
      if (!this.#loaded) {
        await equipEnemies();
      }
    }
    // With draws of its own: a loaded wave comes here another way, and must choose the same.
    globalScene.executeWithSeedOffset(() => battle.trainer?.genAI(battle.enemyParty), battle.waveIndex);
    await globalScene.ui.setMode(UiMode.MESSAGE);
    if (!this.#loaded) {
      this.trySetWeatherIfNewBiome();
      if (!(await save())) {
        return;
      }
      // What was said while it was being made.
      globalScene.ui.clearText();
    }
    raiseEncounterChance(globalScene);
    // Beside a boss there may be less room for it than in the wave before.
    globalScene.updateModifierBar(true);
    this.doEncounter();
    globalScene.resetSeed();
  }

  #placeEnemies(): void {
    const battle = globalScene.currentBattle!;
    const count = battle.getEnemyBattlerCount();
    battle.enemyParty.slice(0, count).forEach((enemy, slot) => {
      if (battle.battleType === BattleType.WILD) {
        globalScene.field.add(enemy);
        battle.seenEnemyPartyMemberIds.add(enemy.id);
        const player = globalScene.getPlayerCritter();
        if (player?.isOnField()) {
          globalScene.field.moveBelow(enemy as Phaser.GameObjects.GameObject, player);
        }
        enemy.tint(0, 0.5);
      } else if (battle.trainer) {
        enemy.setVisible(false);
        battle.trainer.tint(0, 0.5);
      }
      if (count > 2) {
        void enemy.setFieldPosition(getDefaultFieldPosition(false, slot, count));
      } else if (battle.double) {
        void enemy.setFieldPosition(slot ? FieldPosition.RIGHT : FieldPosition.LEFT);
      }
    });
  }

  /** The wave slides into view. */
  doEncounter(): void {
    globalScene.playBgm(undefined, { fadeOut: true });
    globalScene.updateModifiers(false);
    void globalScene.setFieldScale(1);
    const battle = globalScene.currentBattle!;
    const { arenaEnemy, arenaPlayer, trainer } = globalScene;
    const enemyField = globalScene.getEnemyField();
    const fromLeft = [arenaEnemy.setVisible(true), ...(battle.trainer ? [battle.trainer] : []), ...enemyField];
    void tween({ targets: fromLeft, x: "+=300", duration: SLIDE_MS }).then(() => this.revealEncounter());
    globalScene.tweens.add({ targets: [arenaPlayer, trainer], x: "-=300", duration: SLIDE_MS });
    slideIntroVisuals(SLIDE_MS);
  }

  protected revealEncounter(): void {
    if (!this.tryOverrideForBattleSpec()) {
      this.doEncounterCommon();
    }
  }

  getEncounterMessage(): string {
    const battle = globalScene.currentBattle!;
    const enemies = globalScene.getEnemyField();
    const [first, second] = enemies;
    if (battle.battleSpec === BattleSpec.FINAL_BOSS) {
      return t("battle:bossAppeared", { bossName: getCritterNameWithAffix(first!) });
    }
    if (battle.battleType === BattleType.TRAINER) {
      const key = battle.trainer!.isDouble() ? "battle:trainerAppearedDouble" : "battle:trainerAppeared";
      return t(key, { trainerName: battle.trainer!.getName(TrainerSlot.NONE, true) });
    }
    if (enemies.length > 2) {
      return t("battle:squadAppeared", { number: enemies.length });
    }
    return second
      ? t("battle:multiWildAppeared", {
          critterName1: first!.getNameToRender(),
          critterName2: second.getNameToRender(),
        })
      : t("battle:singleWildAppeared", { critterName: first!.getNameToRender() });
  }

  /** Everybody is shown. */
  doEncounterCommon(showEncounterMessage = true): void {
    const battle = globalScene.currentBattle!;
    const end = (): void => this.end();
    if (battle.isBattleMysteryEncounter()) {
      this.endAfter(playEncounterIntro(showEncounterMessage));
      return;
    }
    if (battle.battleType === BattleType.TRAINER) {
      const message = showEncounterMessage ? this.getEncounterMessage() : null;
      giveTrainerIntro(battle.trainer!, message, () => {
        this.hideEnemyTrainer();
        sendOutEnemyParty();
        end();
      });
      return;
    }
    for (const enemy of globalScene.getEnemyField()) {
      enemy.untint(100, "Sine.easeOut");
      enemy.cry();
      enemy.showInfo();
      if (enemy.isShiny()) {
        globalScene.validateAchv(achvs.SEE_SHINY);
      }
    }
    void globalScene.updateFieldScale();
    if (showEncounterMessage) {
      globalScene.ui.showText(this.getEncounterMessage(), { callback: end, callbackDelay: READING_MS });
    } else {
      end();
    }
  }

  override end(): void {
    const battle = globalScene.currentBattle!;
    const enemyField = globalScene.getEnemyField();
    enemyField.forEach((enemy, slot) => {
      if (enemy.isShiny()) {
        globalScene.unshiftPhase(phases.create("ShinySparklePhase", BattlerIndex.ENEMY + slot));
      }
      if (enemy.species.speciesId === SpeciesId.VORLAXIS) {
        keepBossItem(enemy);
      }
    });
    if (!this.#loaded) {
      sendOutParty(battle.battleType !== BattleType.TRAINER && (battle.waveIndex > 1 || !globalScene.gameMode.isDaily));
    }
    if (battle.battleType === BattleType.WILD) {
      for (const enemy of enemyField) {
        if (globalScene.gameMode.fightsInSquads) {
          // Right behind the squad's summons. No count of its members says when it is in place: some may never come out.
          globalScene.pushPhase(entryOf(enemy));
        } else {
          globalScene.pushConditionalPhase(entryOf(enemy), isLinedUp);
        }
      }
      offerScans();
    }
    void handleTutorial(Tutorial.Access_Menu).then(() => super.end());
  }

  /** The last enemy of all has words of its own. */
  tryOverrideForBattleSpec(): boolean {
    if (globalScene.currentBattle!.battleSpec !== BattleSpec.FINAL_BOSS) {
      return false;
    }
    const { ui, gameData } = globalScene;
    const boss = globalScene.getEnemyField()[0]!;
    const key = "battleSpecDialogue:encounter";
    const goOn = (): void => this.doEncounterCommon(false);
    ui.showText(this.getEncounterMessage(), {
      callback: () => {
        if (ui.shouldSkipDialogue(key)) {
          console.log(`Dialogue ${key} skipped`);
          goOn();
          return;
        }
        if (!gameData.getSeenDialogues()[key]) {
          gameData.saveSeenDialogue(key);
        }
        const context = PlayerGender[gameData.gender ?? PlayerGender.UNSET].toLowerCase();
        const cycleCount = writeOrdinal(5643853 + gameData.gameStats.classicSessionsPlayed, key);
        ui.showDialogue(t(key, { context, cycleCount }), boss.species.name, { callback: goOn });
      },
      callbackDelay: READING_MS,
      prompt: true,
    });
    return true;
  }

  trySetWeatherIfNewBiome(): void {
    globalScene.arena.trySetWeather(getRandomWeatherType(globalScene.arena), false);
  }
}
phases.register("EncounterPhase", EncounterPhase);

const entryOf = (enemy: EnemyCritter): Phase => phases.create("PostSummonPhase", enemy.getBattlerIndex());

/** One that fell with nobody to take its place is still in the party, as is one that was needed until others could fight. */
function dismissIdleGuests(): void {
  const idle = globalScene
    .getPlayerParty()
    .filter((critter) => critter.customCritterData.isGuest && !isNeededGuest(critter));
  // No save keeps them, even if they still stand.
  idle.forEach(takeBackItems);
  idle.filter((guest) => !guest.isOnField()).forEach((guest) => globalScene.removeCritterFromPlayerParty(guest));
}

/** Answers whether the wave goes on. */
async function save(): Promise<boolean> {
  const { gameData, currentBattle, run } = globalScene;
  globalScene.getPlayerParty().forEach((critter) => critter.resetBattleData());
  const isDue = currentBattle!.waveIndex % SYNC_WAVES === 1 || run.lastSavePlayTime >= SYNC_SECONDS;
  // The device has the save at once. A slow server is heard out while the wave is being played.
  const isSaved =
    (await beforeTimeout(gameData.saveAll({ skipAccountCheck: true, sync: isDue }), SERVER_PATIENCE_MS)) ?? true;
  globalScene.disableMenu = false;
  if (!isSaved) {
    await leaveAfterFailedSave();
  }
  return isSaved;
}

/** Only the English text leaves the ending to the number, and with it every language that falls back on it. */
function writeOrdinal(count: number, key: string): string {
  const isEnglish = i18n.resolvedLanguage === "en" || !i18n.exists(key, { fallbackLng: [] });
  return groupDigits(count) + (isEnglish ? t("battleSpecDialogue:key", { count, ordinal: true }) : "");
}

/** The boss's items can't be taken from it. */
function keepBossItem(enemy: EnemyCritter): void {
  const { gameMode, currentBattle } = globalScene;
  const { waveIndex } = currentBattle!;
  if (!gameMode.isBattleClassicFinalBoss(waveIndex) && !gameMode.isEndlessMajorBoss(waveIndex)) {
    return;
  }
  const item = enemy.getHeldItems().find((held) => modifierClasses.is(held, "TurnHeldItemTransferModifier"));
  if (item) {
    globalScene.removeModifier(item, true);
    item.isTransferable = false;
    void globalScene.addEnemyModifier(item);
  }
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    EncounterPhase: typeof EncounterPhase;
  }
}
