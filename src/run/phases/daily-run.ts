import { SaveSlotUiMode } from "../../core/enums/menus";
import { GameModes } from "../../core/enums/run";
import { ModifierPoolType } from "../../core/enums/item";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { randomString } from "../../core/random";
import { getDailyRunStarterModifiers, regenerateModifierPoolThresholds } from "../../items/rolls/pools";
import type { Modifier } from "../../items/modifier";
import { getModifierType, modifierTypes } from "../../items/modifier-types";
import type { TitlePhase } from "../../title/title-phase";
import { getDailyRunStarters } from "../game-mode/daily-starters";
import { getGameMode } from "../game-mode/modes";
import { beginFirstWave, createStarter } from "./player-creatures";

const STARTING_ITEMS: [id: keyof typeof modifierTypes, count: number][] = [
  ["EXP_SHARE", 3],
  ["GOLDEN_EXP_CHARM", 4],
  ["MAP", 1],
  ["MEGA_BRACELET", 1],
  ["TOWERIZE_BAND", 1],
  ["LUCARA_ORB", 1],
  ["LOCK_CAPSULE", 1],
];

/** A run whose party and items come from its seed. */
export function initDailyRun(title: TitlePhase): void {
  globalScene.ui.clearText();
  globalScene.ui.resetModeChain();
  const choose = (slot: number): void => {
    globalScene.clearPhaseQueue();
    if (slot === -1) {
      title.backToTitle();
      return;
    }
    globalScene.sessionSlotId = slot;
    prepare().then(
      () => title.end(),
      (error: unknown) => {
        console.error("The daily run can't be prepared:", error);
        globalScene.reset({ rebuildDisplay: true });
      },
    );
  };
  void globalScene.ui.setMode(UiMode.SAVE_SLOT, { purpose: SaveSlotUiMode.SAVE, choose });
}

async function prepare(): Promise<void> {
  globalScene.gameMode = getGameMode(GameModes.DAILY);
  globalScene.setSeed(`${Date.now()}${randomString(12)}`);
  globalScene.resetSeed(0);
  globalScene.money = globalScene.gameMode.getStartingMoney();

  const party = globalScene.getPlayerParty();
  const loading = getDailyRunStarters(globalScene.seed).map((starter) => {
    const critter = createStarter(starter);
    critter.setVisible(false);
    party.push(critter);
    return critter.loadAssets();
  });
  regenerateModifierPoolThresholds(party, ModifierPoolType.DAILY_STARTER);
  const items: (Modifier | null)[] = STARTING_ITEMS.flatMap(([id, count]) =>
    Array.from({ length: count }, () => getModifierType(modifierTypes[id]).newModifier()),
  );
  for (const item of [...items, ...getDailyRunStarterModifiers(party)]) {
    globalScene.addModifier(item, { ignoreUpdate: true, instant: true, quiet: true });
  }
  globalScene.updateModifiers(true, { instant: true });

  await Promise.all(loading);
  globalScene.time.delayedCall(500, () => globalScene.playBgm());
  globalScene.gameData.gameStats.dailyRunSessionsPlayed++;
  globalScene.newArena(globalScene.gameMode.getStartingBiome());
  globalScene.arena.resetUltraRareTrainerStatus();
  beginFirstWave();
}
