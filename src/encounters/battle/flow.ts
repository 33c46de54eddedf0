import { isWipedOut } from "../../battle/line-up";
import { skipActions } from "../../battle/phases/turn/queueing";
import { endWipedOutWave } from "../../battle/phases/wave/wiped-out";
import { BattlerIndex } from "../../core/enums/battle";
import { MysteryEncounterMode } from "../../core/enums/encounter";
import { globalScene } from "../../core/global-scene";
import { phases } from "../../core/phase";
import type { Critter } from "../../field/critter";
import { MoveUse } from "../../moves/move-use";
import { getEncounter } from "../current";
import type { OptionSelectSettings } from "../option";

// How an encounter goes on, and how it is closed.

/** Queues a further choice. */
export function initSubsequentOptionSelect(settings: OptionSelectSettings): void {
  globalScene.pushPhase(phases.create("MysteryEncounterPhase", settings));
}

/** `addHealPhase`: where the encounter has no rewards, the shop opens by itself. */
export function leaveEncounterWithoutBattle(addHealPhase = false, mode = MysteryEncounterMode.NO_BATTLE): void {
  getEncounter().encounterMode = mode;
  globalScene.clearPhaseQueue();
  globalScene.clearPhaseQueueSplice();
  handleMysteryEncounterVictory(addHealPhase);
}

/** Called for every enemy that is defeated; the last one closes the encounter. */
export function handleMysteryEncounterVictory(addHealPhase = false, doNotContinue = false): void {
  const { encounterMode, continuousEncounter } = getEncounter();
  if (endRunIfWipedOut() || continuousEncounter || doNotContinue) {
    return;
  }
  if (encounterMode === MysteryEncounterMode.NO_BATTLE) {
    globalScene.pushPhase(phases.create("MysteryEncounterRewardsPhase", addHealPhase));
    globalScene.pushPhase(phases.create("EggLapsePhase"));
    return;
  }
  const isTrainer = encounterMode === MysteryEncounterMode.TRAINER_BATTLE;
  const isStanding = globalScene
    .getEnemyParty()
    .some((enemy) => (isTrainer ? !enemy.isFainted(true) : enemy.isOnField()));
  if (isStanding || globalScene.findPhase((phase) => phases.is(phase, "VictoryPhase"))) {
    return;
  }
  getEncounter().onVictory?.();
  skipActions();
  globalScene.pushPhase(phases.create("BattleEndPhase", true));
  if (isTrainer) {
    globalScene.pushPhase(phases.create("TrainerVictoryPhase"));
  }
  const { gameMode, currentBattle } = globalScene;
  if (gameMode.isEndless || !gameMode.isWaveFinal(currentBattle!.waveIndex)) {
    queueRewards(addHealPhase);
  }
}

/** For a battle that the encounter declares lost although the party stands. */
export function handleMysteryEncounterBattleFailed(addHealPhase = false, doNotContinue = false): void {
  const { encounterMode, continuousEncounter } = getEncounter();
  if (endRunIfWipedOut() || continuousEncounter || doNotContinue) {
    return;
  }
  if (encounterMode !== MysteryEncounterMode.NO_BATTLE) {
    globalScene.pushPhase(phases.create("BattleEndPhase", false));
  }
  queueRewards(addHealPhase);
}

export function endRunIfWipedOut(): boolean {
  if (!isWipedOut()) {
    return false;
  }
  globalScene.clearPhaseQueue();
  endWipedOutWave();
  return true;
}

function queueRewards(addHealPhase: boolean): void {
  globalScene.pushPhase(phases.create("MysteryEncounterRewardsPhase", addHealPhase));
  if (!getEncounter().doContinueEncounter) {
    globalScene.pushPhase(phases.create("EggLapsePhase"));
  }
}

/** Once an encounter, before its first turn. Answers whether that has to begin anew, as somebody has moved. */
export function handleMysteryEncounterBattleStartEffects(): boolean {
  const encounter = globalScene.currentBattle!.mysteryEncounter;
  if (
    !encounter ||
    encounter.encounterMode === MysteryEncounterMode.NO_BATTLE ||
    encounter.startOfBattleEffectsComplete
  ) {
    return false;
  }
  for (const { sourceCritter, sourceBattlerIndex, targets, move } of encounter.startOfBattleEffects) {
    const user = sourceCritter ?? battlerAt(sourceBattlerIndex);
    if (user) {
      globalScene.pushPhase(phases.create("MovePhase", new MoveUse(user, move, targets, "prompted")));
    }
  }
  globalScene.pushPhase(phases.create("MysteryEncounterBattleStartCleanupPhase"));
  encounter.startOfBattleEffectsComplete = true;
  return true;
}

function battlerAt(index = BattlerIndex.ATTACKER): Critter | undefined {
  return globalScene.getField()[index === BattlerIndex.ATTACKER ? BattlerIndex.ENEMY : index];
}

/** Whether the encounter takes the turn into its own hands. */
export function handleMysteryEncounterTurnStartEffects(): boolean {
  return globalScene.currentBattle!.mysteryEncounter?.onTurnStart?.() ?? false;
}
