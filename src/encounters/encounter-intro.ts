import { loadEncounterAnimAssets } from "../anims/anim-assets";
import { initEncounterAnims } from "../anims/anim-records";
import { phases } from "../battle/phase";
import { globalScene } from "../core/global-scene";
import { t } from "../core/text/i18n";
import {
  doTrainerExclamation,
  type EncounterLine,
  getEncounterText,
  loadTrainerExclamation,
} from "./mystery-encounter";

/** In 256ths, for each wave that could have been an encounter and was not. */
const CHANCE_PER_MISS = 3;
const FIRST_LINE_DELAY_MS = 750;

/** Picks and sets up the wave's encounter, where it has one. Answers the loading of what it shows. */
export function prepareMysteryEncounter(): Promise<unknown>[] {
  const battle = globalScene.currentBattle!;
  if (battle.isBattleMysteryEncounter() && !battle.mysteryEncounter) {
    globalScene.executeWithSeedOffset(() => {
      battle.mysteryEncounter = globalScene.getMysteryEncounter(battle.mysteryEncounterType);
    }, battle.waveIndex * 16);
  }
  const encounter = battle.mysteryEncounter;
  if (!encounter) {
    return [];
  }
  globalScene.executeWithSeedOffset(() => {
    encounter.onInit?.();
    encounter.populateDialogueTokensFromRequirements();
  }, battle.waveIndex);
  const loading = [...encounter.loadAssets, loadTrainerExclamation()];
  if (encounter.encounterAnimations.length > 0) {
    loading.push(initEncounterAnims(encounter.encounterAnimations).then(() => loadEncounterAnimAssets(true)));
  }
  encounter.initIntroVisuals();
  const visuals = encounter.introVisuals;
  if (visuals) {
    globalScene.field.add(visuals);
    loading.push(visuals.loadAssets().then(() => visuals.initSprite()));
  }
  return loading;
}

/** After the wave's save, and again when it is loaded: so each wave counts once. */
export function raiseEncounterChance(): void {
  const battle = globalScene.currentBattle!;
  const wasPossible = globalScene.isMysteryEncounterValidForWave(battle.battleType, battle.waveIndex);
  if (wasPossible && !battle.isBattleMysteryEncounter()) {
    globalScene.mysteryEncounterSaveData.encounterSpawnChance += CHANCE_PER_MISS;
  }
}

export function slideIntroVisuals(duration: number): void {
  const visuals = globalScene.currentBattle!.mysteryEncounter?.introVisuals;
  if (visuals) {
    visuals.x += visuals.enterFromRight ? 500 : 0;
    globalScene.tweens.add({ targets: visuals, x: visuals.enterFromRight ? "-=200" : "+=300", duration });
  }
}

/** The encounter comes to life, says how it begins, and offers its choices. */
export function playEncounterIntro(showMessage: boolean, end: () => void): void {
  const { ui, currentBattle } = globalScene;
  const encounter = currentBattle!.mysteryEncounter;
  encounter?.introVisuals?.playAnim();
  if (encounter?.onVisualsStart) {
    encounter.onVisualsStart();
  } else if (encounter?.spriteConfigs.length) {
    encounter.introVisuals?.playShinySparkles();
  }
  void exclaim()
    .then(() => tell((showMessage && encounter?.dialogue.intro) || []))
    .then(() => {
      ui.clearText();
      ui.getMessageHandler().hideNameText();
      globalScene.unshiftPhase(phases.create("MysteryEncounterPhase"));
      end();
    });
}

async function exclaim(): Promise<void> {
  const text = t("battle:mysteryEncounterAppeared");
  if (text) {
    doTrainerExclamation();
    await new Promise<void>((resolve) => globalScene.ui.showDialogue(text, "???", null, resolve));
    await globalScene.charSprite.hide();
    await globalScene.hideFieldOverlay(250);
  }
}

async function tell(lines: EncounterLine[]): Promise<void> {
  const { ui } = globalScene;
  for (const [i, { speaker, text }] of lines.entries()) {
    const delay = i === 0 ? FIRST_LINE_DELAY_MS : 0;
    await new Promise<void>((resolve) =>
      speaker
        ? ui.showDialogue(getEncounterText(text), getEncounterText(speaker), null, resolve, 0, delay)
        : ui.showText(getEncounterText(text), null, resolve, delay, true),
    );
  }
}
