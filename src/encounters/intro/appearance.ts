import { loadEncounterAnimAssets } from "../../anims/anim-assets";
import { initEncounterAnims } from "../../anims/anim-records";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import { tween, wait } from "../../core/rendering/tween";
import { loadLateTexts, t } from "../../core/text/i18n";
import { untilLoaded } from "../../core/rendering/late-atlases";
import { getEncounter } from "../current";
import { showEncounterLines } from "../texts";
import { GROUND_Y } from "./visuals";

// How an encounter comes on screen, and how its cast leaves.

const FIRST_LINE_DELAY_MS = 750;

/** Picks and sets up the wave's encounter. Resolves when all that it shows is there. */
export async function prepareMysteryEncounter(): Promise<void> {
  const battle = globalScene.currentBattle!;
  globalScene.executeWithSeedOffset(() => {
    battle.mysteryEncounter ??= globalScene.getMysteryEncounter(battle.mysteryEncounterType);
  }, battle.waveIndex * 16);
  await loadLateTexts("mystery-encounters");
  const encounter = getEncounter();
  globalScene.executeWithSeedOffset(() => {
    encounter.onInit?.();
    encounter.populateDialogueTokensFromRequirements();
  }, battle.waveIndex);
  const loading = [...encounter.loadAssets, loadTrainerExclamation()];
  if (encounter.encounterAnimations.length > 0) {
    loading.push(initEncounterAnims(encounter.encounterAnimations).then(() => loadEncounterAnimAssets(true)));
  }
  encounter.initIntroVisuals();
  const visuals = encounter.introVisuals!;
  globalScene.field.add(visuals);
  await Promise.all([...loading, visuals.loadAssets().then(() => visuals.initSprite())]);
}

export function slideIntroVisuals(duration: number): void {
  const visuals = globalScene.currentBattle!.mysteryEncounter?.introVisuals;
  if (visuals) {
    visuals.x += visuals.enterFromRight ? 500 : 0;
    globalScene.tweens.add({ targets: visuals, x: visuals.enterFromRight ? "-=200" : "+=300", duration });
  }
}

/** The encounter comes to life, says how it begins, and queues its choices. */
export async function playEncounterIntro(showMessage: boolean): Promise<void> {
  const { ui } = globalScene;
  const encounter = getEncounter();
  encounter.introVisuals?.playAnim();
  void globalScene.updateFieldScale();
  if (encounter.onVisualsStart) {
    encounter.onVisualsStart();
  } else {
    encounter.introVisuals?.playShinySparkles();
  }
  doTrainerExclamation();
  await new Promise<void>((resolve) =>
    ui.showDialogue(t("battle:mysteryEncounterAppeared"), "???", { callback: resolve }),
  );
  await showEncounterLines(showMessage ? encounter.dialogue.intro : [], FIRST_LINE_DELAY_MS);
  ui.clearText();
  ui.getMessageHandler().hideNameText();
  globalScene.unshiftPhase(phases.create("MysteryEncounterPhase"));
}

export function loadTrainerExclamation(): Promise<void> {
  globalScene.loadImage("encounter_exclaim", "mystery-encounters");
  globalScene.loadSe("GEN8- Exclaim", "battle_anims");
  return untilLoaded();
}

/** A mark jumps up over the player's head. */
export function doTrainerExclamation(): void {
  const mark = globalScene.add.image(110, 68, "encounter_exclaim").setName("exclamation");
  globalScene.field.add(mark);
  void tween({ targets: mark, y: "-=25", duration: 300, yoyo: true, ease: "Cubic.easeOut" })
    .then(() => wait(800))
    .then(() => mark.destroy());
  globalScene.playSound("battle_anims/GEN8- Exclaim", { volume: 0.7 });
}

interface Transition {
  hide?: boolean;
  destroy?: boolean;
  duration?: number;
}

/** The cast fades out, or in, together with the enemies on the field. Either way the enemy party is emptied. */
export async function transitionMysteryEncounterIntroVisuals({
  hide = true,
  destroy = true,
  duration = 750,
}: Transition = {}): Promise<true> {
  const encounter = getEncounter();
  const visuals = encounter.introVisuals;
  const enemies = globalScene.getEnemyField();
  globalScene.currentBattle!.enemyParty = [];
  if (!visuals) {
    return true;
  }
  if (!hide) {
    visuals
      .setVisible(true)
      .setPosition(244, GROUND_Y - 16)
      .setAlpha(0);
  }
  const goal = hide ? { x: "+=16", y: "-=16", alpha: 0 } : { x: "-=16", y: "+=16", alpha: 1 };
  await tween({ targets: [visuals, ...enemies], ...goal, ease: "Sine.easeInOut", duration });
  if (hide && destroy) {
    globalScene.field.remove(visuals, true);
    enemies.filter((enemy) => enemy.active).forEach((enemy) => enemy.leaveField({ destroy: true }));
    encounter.introVisuals = undefined;
  }
  return true;
}
