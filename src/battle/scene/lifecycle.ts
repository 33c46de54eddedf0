import Phaser from "phaser";
import { allAbilities } from "../../abilities/ability";
import { BiomeId } from "../../core/enums/world";
import { fixedInt } from "../../core/fixed-int";
import { look } from "../../core/look";
import { Overrides } from "../../core/overrides";
import { phases } from "../../core/phase";
import { randomString } from "../../core/random";
import { madeRows } from "../../core/tables";
import { allSpecies } from "../../data/species/all-species";
import { loadInBackground } from "../../loading/background";
import { LOADING_SCENE } from "../../loading/scene-keys";
import { buildScreensAhead } from "../../loading/screens-ahead";
import { allMoves } from "../../moves/all-moves";
import { Run } from "../../run/run";
import { startingWave } from "../../run/starting-wave";
import { loadPreferences } from "../../save/preferences";
import { changePlayer, Player } from "../../save/player";
import { ensureQorvaTurnOrderBar } from "../../ui/battle/squad/turn-order-bar";
import { InputsController } from "../../ui/input/inputs-controller";
import { UiInputs } from "../../ui/input/ui-inputs";
import { addUiThemeOverrides } from "../../ui/legacy-theme";
import { showTurnOrder } from "../../ui/battle/info/turn-order";
import { UI } from "../../ui/ui";
import type { BattleScene } from "../battle-scene";
import { tell } from "../moments";
import { createDisplayTree, removeDisplayTree } from "./display-tree";
import { surviveFailingCallbacks } from "./failing-callbacks";
import { rescueStrandedPhases } from "./stranded-phases";
import { initGameSpeed } from "./game-speed";
import { emptyAllQueues } from "./phase-queue";
import { forgetShortLivedTargets } from "./pointer-targets";
import { trainerBackKey } from "./sprites";

export function preload(scene: BattleScene): void {
  void scene.initVariantData();
}

export function create(scene: BattleScene): void {
  scene.scene.remove(LOADING_SCENE);
  initGameSpeed(scene);
  surviveFailingCallbacks(scene);
  rescueStrandedPhases(scene);
  forgetShortLivedTargets(scene);
  scene.inputController = new InputsController();
  scene.uiInputs = new UiInputs(scene.inputController);
  // Before there is progress: the setting for the gender is no answer to who has yet to be asked.
  loadPreferences();
  changePlayer(new Player());
  addUiThemeOverrides(scene);
  scene.load.setBaseURL();
  void scene.launchBattle();
  void loadInBackground(scene);
  scene.input.keyboard?.on("keydown-Y", () => {
    // Old bindings may give the key no button; otherwise the router does it.
    if (!scene.inputController.hasButtonForKey("KEY_Y")) {
      scene.ui?.toggleTriplePassives();
    }
  });
}

export function update(scene: BattleScene): void {
  if (scene.sys.renderer) {
    ensureQorvaTurnOrderBar();
    showTurnOrder(scene);
  }
  scene.ui?.update();
}

export async function launchBattle(scene: BattleScene): Promise<void> {
  scene.uiTheme = scene.chosenUiTheme;
  // The page's own colours are the theme's too.
  look.updateWindowType(scene.windowType);
  createDisplayTree(scene);
  scene.reset({ relocalize: true });
  scene.ui = new UI();
  scene.uiContainer.add(scene.ui);
  scene.ui.setup();
  await scene.initStarterColors();
  scene.pushPhase(phases.create("LoginPhase"));
  scene.pushPhase(phases.create("TitlePhase"));
  scene.shiftPhase();
  void buildScreensAhead(scene);
}

export interface Renewal {
  rebuildDisplay?: boolean;
  newGameData?: boolean;
  relocalize?: boolean;
}

/**
 * Back to how things stand before a run; `rebuildDisplay` also draws everything anew and asks for the login again. With
 * `newGameData` whoever has played is gone.
 */
export function reset(scene: BattleScene, { rebuildDisplay, newGameData, relocalize }: Renewal = {}): void {
  if (newGameData) {
    changePlayer(new Player());
  }
  removeCreatures(scene);
  scene.player.run = new Run();
  scene.playTimeTimer?.remove();
  scene.disableMenu = false;
  scene.conditionalQueue = [];
  scene.nextCommandPhaseQueue = [];
  for (const bar of [scene.modifierBar, scene.enemyModifierBar]) {
    bar.removeAll(true);
  }
  tell("battleLeft");

  scene.setSeed(Overrides.SEED_OVERRIDE || randomString(24));
  console.log("Seed:", scene.seed);
  scene.resetSeed();

  hideHud(scene);
  resetField(scene);
  scene.updateGameInfo();
  if (relocalize) {
    relocalizeNames();
  }
  if (rebuildDisplay) {
    rebuild(scene);
  }
}

function removeCreatures(scene: BattleScene): void {
  for (const critter of [...scene.party, ...scene.getEnemyParty()]) {
    critter.destroy();
  }
  for (const trainer of [scene.currentBattle?.trainer, scene.lastEnemyTrainer]) {
    trainer?.destroy();
  }
  for (const encounter of [scene.currentBattle?.mysteryEncounter, scene.lastMysteryEncounter]) {
    encounter?.introVisuals?.destroy();
    encounter?.setAsideMembers.forEach(({ critter }) => critter.destroy());
  }
}

function hideHud(scene: BattleScene): void {
  scene.biomeWaveText.setText(String(startingWave)).setVisible(false);
  scene.updateMoneyText(false);
  scene.updatePtText(false);
  scene.updateScoreText();
  scene.setTalentRuntimeHudText("");
  scene.arenaFlyout.toggleFlyout(false);
  if (scene.abilityBar.isVisible()) {
    // The phase that would have done it went with the run: an ability may have felled the last of the party.
    void scene.abilityBar.hide();
  }
  for (const text of [scene.moneyText, scene.ptText, scene.scoreText, scene.luckLabelText, scene.luckText]) {
    text.setVisible(false);
  }
}

function resetField(scene: BattleScene): void {
  scene.newArena(Overrides.STARTING_BIOME_OVERRIDE || BiomeId.TOWN);
  scene.field.setVisible(true);
  scene.arenaBgTransition.setPosition(0, 0);
  scene.arenaPlayer.setPosition(300, 0);
  scene.arenaPlayerTransition.setPosition(0, 0);
  for (const platform of [scene.arenaEnemy, scene.arenaNextEnemy]) {
    platform.setPosition(-280, 0);
  }
  // The rim of the first platform would reach into the title.
  scene.arenaEnemy.setVisible(false);
  scene.arenaNextEnemy.setVisible(false);
  scene.arena.init();
  scene.trainer.setTexture(trainerBackKey(scene)).setPosition(406, 186).setVisible(true);
}

function relocalizeNames(): void {
  for (const named of [...allSpecies, ...madeRows(allMoves), ...madeRows(allAbilities)]) {
    named?.localize();
  }
}

const REBUILD_MS = 250;

function rebuild(scene: BattleScene): void {
  if (scene.tweens.getTweensOf(scene.uiContainer).length > 0) {
    // Two requests that fail at once both ask for it.
    return;
  }
  void scene.initVariantData();
  scene.fadeOutBgm(REBUILD_MS, { destroy: false });
  // What is pressed until the new screens stand belongs to the old ones, also when one of them fades in meanwhile.
  const dropPresses = (): void => {
    scene.ui.overlayActive = true;
  };
  dropPresses();
  scene.tweens.add({
    targets: scene.uiContainer,
    alpha: 0,
    duration: REBUILD_MS,
    ease: "Sine.easeInOut",
    onUpdate: dropPresses,
    // Not in the middle of the tweens' own step, as they end too.
    onComplete: () =>
      scene.events.once(Phaser.Scenes.Events.POST_UPDATE, () => {
        emptyAllQueues(scene);
        removeDisplayTree(scene);
        void scene.launchBattle();
      }),
  });
}

export function initSession(scene: BattleScene): void {
  scene.playTimeTimer?.remove();
  scene.playTimeTimer = scene.time.addEvent({
    delay: fixedInt(1000),
    repeat: -1,
    callback: () => {
      scene.gameData.gameStats.playTime++;
      scene.run.playTime++;
      scene.run.lastSavePlayTime++;
    },
  });
  scene.updateBiomeWaveText();
  scene.updateMoneyText();
  scene.updateScoreText();
}
