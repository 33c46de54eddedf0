import { BattlerIndex, BattleSpec, BattleType, FieldPosition } from "../../../core/enums/battle";
import { EncounterPhaseEvent } from "../../../core/scene-events";
import { ModifierPoolType } from "../../../core/enums/item";
import { SpeciesId } from "../../../core/enums/species-id";
import { Tutorial } from "../../../core/enums/ui";
import { TrainerType } from "../../../core/enums/trainer-type";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { guarded } from "../../../core/guarded";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import { getDefaultFieldPosition } from "../../../field/field-positions";
import { playEncounterIntro, slideIntroVisuals } from "../../../encounters/encounter-intro";
import type { EnemyCritter } from "../../../field/enemy-critter";
import { regenerateModifierPoolThresholds } from "../../../items/pools";
import { overrideHeldItems, overrideModifiers } from "../../../items/overrides";
import { achvs } from "../../../save/achvs";
import { resetUndyingBodyFlags } from "../../../talents/battle-effects";
import { copyPlayerItems } from "../../../trainers/config/copied-party";
import { giveTrainerIntro } from "../../../trainers/trainer-intro";
import { handleTutorial } from "../../../ui/tutorial";
import { getRandomWeatherType } from "../../random-weather";
import { phases } from "../../phase";
import { tween } from "../animations/tween";
import { BattlePhase } from "../bases/battle-phase";
import { generateEnemy, shareBossSegments } from "./wild-enemies";

const SLIDE_MS = 2000;
const READING_MS = 1500;
const FULL_PARTY = 6;
/** Waves from one synchronisation with the server to the next, and the most time between two. */
const SYNC_WAVES = 5;
const SYNC_SECONDS = 300;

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
    guarded("[不死之身]", () => resetUndyingBodyFlags(globalScene.getPlayerParty()), undefined);
    if (globalScene.gameMode.daoguan && globalScene.currentBattle!.waveIndex > 500) {
      globalScene.unshiftPhase(phases.create("GameOverPhase"));
    }
    void this.#prepare().catch((error: unknown) => {
      console.error("The wave can't be prepared:", error);
      globalScene.reset(true);
    });
  }

  async #prepare(): Promise<void> {
    const battle = globalScene.currentBattle!;
    const isEncounter = battle.isBattleMysteryEncounter();
    const levels = isEncounter ? [] : (battle.enemyLevels ?? []);
    levels.forEach((level, slot) => {
      if (!this.#loaded) {
        battle.enemyParty[slot] = generateEnemy(level, slot);
      }
      this.#settle(battle.enemyParty[slot]!, slot);
    });
    if (globalScene.getPlayerParty().filter((critter) => critter.isShiny()).length === FULL_PARTY) {
      globalScene.validateAchv(achvs.SHINY_PARTY!);
    }
    if (battle.battleType === BattleType.WILD && !this.#loaded) {
      shareBossSegments();
    }
    const loading = battle.enemyParty.map((enemy) => enemy.loadAssets());
    if (battle.trainer) {
      loading.push(battle.trainer.loadAssets().then(() => battle.trainer!.initSprite()));
    }
    await Promise.all(loading);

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
    }
    this.doEncounter();
    globalScene.resetSeed();
  }

  #settle(enemy: EnemyCritter, slot: number): void {
    const battle = globalScene.currentBattle!;
    if (slot < battle.getEnemyBattlerCount()) {
      enemy.setPosition(-66 + enemy.getFieldPositionOffset()[0], enemy.y);
      enemy.resetSummonData();
    }
    if (!this.#loaded) {
      globalScene.gameData.setCritterSeen(enemy, true, battle.battleType === BattleType.TRAINER);
    }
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
    globalScene.playBgm(undefined, true);
    globalScene.updateModifiers(false);
    void globalScene.setFieldScale(1);
    const battle = globalScene.currentBattle!;
    const { arenaEnemy, arenaPlayer, trainer } = globalScene;
    const enemyField = globalScene.getEnemyField();
    const fromLeft = [arenaEnemy, ...(battle.trainer ? [battle.trainer] : []), ...enemyField];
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
    const [first, second] = globalScene.getEnemyField();
    if (battle.battleSpec === BattleSpec.FINAL_BOSS) {
      return t("battle:bossAppeared", { bossName: getCritterNameWithAffix(first!) });
    }
    if (battle.battleType === BattleType.TRAINER) {
      const key = battle.double ? "battle:trainerAppearedDouble" : "battle:trainerAppeared";
      return t(key, { trainerName: battle.trainer!.getName(undefined, true) });
    }
    return second
      ? t("battle:multiWildAppeared", {
          critterName1: first!.getNameToRender(),
          critterName2: second.getNameToRender(),
        })
      : t("battle:singleWildAppeared", { critterName: first!.getNameToRender() });
  }

  /** Everybody shows himself. */
  doEncounterCommon(showEncounterMessage = true): void {
    const battle = globalScene.currentBattle!;
    const end = (): void => this.end();
    if (battle.isBattleMysteryEncounter()) {
      playEncounterIntro(showEncounterMessage, end);
      return;
    }
    if (battle.battleType === BattleType.TRAINER) {
      const message = showEncounterMessage ? this.getEncounterMessage() : null;
      giveTrainerIntro(battle.trainer!, message, () => {
        this.hideEnemyTrainer();
        sendOutTrainerParty();
        end();
      });
      return;
    }
    for (const enemy of globalScene.getEnemyField()) {
      enemy.untint(100, "Sine.easeOut");
      enemy.cry();
      enemy.showInfo();
      if (enemy.isShiny()) {
        globalScene.validateAchv(achvs.SEE_SHINY!);
      }
    }
    void globalScene.updateFieldScale();
    if (showEncounterMessage) {
      globalScene.ui.showText(this.getEncounterMessage(), null, end, READING_MS);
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
    if (battle.battleType === BattleType.WILD) {
      const scans = globalScene.findModifier((modifier) => modifier.type.id === "IV_SCANNER");
      for (const enemy of enemyField) {
        const phase = phases.create("PostSummonPhase", enemy.getBattlerIndex());
        globalScene.pushConditionalPhase(phase, isPlayerSideInPlace);
        if (scans) {
          globalScene.pushPhase(phases.create("ScanIvsPhase", enemy.getBattlerIndex()));
        }
      }
    }
    if (!this.#loaded) {
      sendOutParty();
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
    ui.showText(
      this.getEncounterMessage(),
      null,
      () => {
        if (ui.shouldSkipDialogue(key)) {
          console.log(`Dialogue ${key} skipped`);
          goOn();
          return;
        }
        const cycleCount = 5643853 + gameData.gameStats.classicSessionsPlayed;
        if (!gameData.getSeenDialogues()[key]) {
          gameData.saveSeenDialogue(key);
        }
        const count = cycleCount.toLocaleString() + t("battleSpecDialogue:key", { count: cycleCount, ordinal: true });
        ui.showDialogue(t(key, { cycleCount: count }), boss.species.name, null, goOn);
      },
      READING_MS,
      true,
    );
    return true;
  }

  trySetWeatherIfNewBiome(): void {
    globalScene.arena.trySetWeather(getRandomWeatherType(globalScene.arena), false);
  }
}
phases.register("EncounterPhase", EncounterPhase);

/** The wave's enemies get what they hold. */
async function equipEnemies(): Promise<void> {
  const isTrainer = globalScene.currentBattle!.battleType === BattleType.TRAINER;
  const pool = isTrainer ? ModifierPoolType.TRAINER : ModifierPoolType.WILD;
  regenerateModifierPoolThresholds(globalScene.getEnemyField(), pool);
  await globalScene.generateEnemyModifiers();
  overrideModifiers(false);
  globalScene.getEnemyField().forEach((enemy) => overrideHeldItems(enemy, false));
  if (globalScene.currentBattle!.trainer?.config.trainerType === TrainerType.KESTREL_SHADOW) {
    await copyPlayerItems();
  }
}

/** Answers whether the wave goes on. A full storage is told before the title comes back. */
async function save(): Promise<boolean> {
  const { gameData, currentBattle, lastSavePlayTime } = globalScene;
  globalScene.getPlayerParty().forEach((critter) => critter.resetBattleData());
  const isDue = currentBattle!.waveIndex % SYNC_WAVES === 1 || (lastSavePlayTime ?? 0) >= SYNC_SECONDS;
  const isSaved = await gameData.saveAll(true, isDue);
  globalScene.disableMenu = false;
  if (!isSaved) {
    if (gameData.lastSaveError) {
      await globalScene.ui.showTextPromise(gameData.lastSaveError);
    }
    globalScene.reset(true);
  }
  return isSaved;
}

/** The boss's items can't be taken from it. */
function keepBossItem(enemy: EnemyCritter): void {
  const { gameMode, currentBattle } = globalScene;
  const { waveIndex } = currentBattle!;
  if (!gameMode.isBattleClassicFinalBoss(waveIndex) && !gameMode.isEndlessMajorBoss(waveIndex)) {
    return;
  }
  const item = enemy.getHeldItems().find((held) => held.type.id === "MINI_BLACK_HOLE");
  if (item) {
    globalScene.removeModifier(item, true);
    item.isTransferable = false;
    void globalScene.addEnemyModifier(item);
  }
}

function isPlayerSideInPlace(): boolean {
  const party = globalScene.getPlayerParty();
  if (!party.length) {
    return false;
  }
  const battle = globalScene.currentBattle!;
  const onField = globalScene.getPlayerField().filter((critter) => critter.isOnField()).length;
  const standing = party.filter((critter) => !critter.isFainted()).length;
  return onField === (battle.double ? Math.min(standing, battle.getBattlerCount()) : 1);
}

function sendOutTrainerParty(): void {
  const party = globalScene.getEnemyParty();
  const standing = party.filter((enemy) => !enemy.isFainted()).length;
  const count = Math.min(globalScene.currentBattle!.getEnemyBattlerCount(), standing);
  for (let slot = 0; slot < count; slot++) {
    globalScene.unshiftPhase(phases.create("SummonPhase", slot, false));
  }
}

/** Brings the player's side to the size of this battle. */
function sendOutParty(): void {
  const battle = globalScene.currentBattle!;
  const available = globalScene.getCritterAllowedInBattle();
  const count = battle.getBattlerCount();
  const summon = (slot: number): void => {
    if (available[slot] && !available[slot].isOnField()) {
      globalScene.pushPhase(phases.create("SummonPhase", slot));
    }
  };
  if (count > 2) {
    for (let slot = 0; slot < count; slot++) {
      summon(slot);
    }
  } else {
    summon(0);
    if (!battle.double) {
      if (available[1]?.isOnField()) {
        globalScene.pushPhase(phases.create("ReturnPhase", 1));
      }
      globalScene.pushPhase(phases.create("ToggleDoublePositionPhase", false));
    } else if (available.length > 1) {
      globalScene.pushPhase(phases.create("ToggleDoublePositionPhase", true));
      summon(1);
    }
  }
  const mayChoose = battle.battleType !== BattleType.TRAINER && (battle.waveIndex > 1 || !globalScene.gameMode.isDaily);
  for (let slot = 0; mayChoose && available.length > count && slot < count; slot++) {
    globalScene.pushPhase(phases.create("CheckSwitchPhase", slot, count > 1));
  }
}

declare module "../../phase" {
  interface PhaseClasses {
    EncounterPhase: typeof EncounterPhase;
  }
}
