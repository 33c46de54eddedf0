import { ModifierPoolType, ModifierTier } from "../../../core/enums/item";
import { globalScene } from "../../../core/global-scene";
import { Phase, phases } from "../../../core/phase";
import { t } from "../../../core/text/i18n";
import { getEnemyBuffModifierForWave, regenerateModifierPoolThresholds } from "../../../items/rolls/pools";
import { modifierClasses } from "../../../items/modifier";
import { awardPtForMilestone, onBattleWonUpdateDaily } from "../../../pt/quests";
import { LAST_ENDLESS_WAVE } from "../../../run/game-mode/rules";
import { tell } from "../../moments";
import { createMessage } from "../../scene/phase-queue";
import { BattlePhase } from "../bases/battle-phase";

/** Clears up after a battle that was won, fled or broken off. */
export class BattleEndPhase extends BattlePhase {
  readonly #isVictory: boolean;

  constructor(isVictory: boolean) {
    super();
    this.#isVictory = isVictory;
  }

  override start(): void {
    tell("battleLeft");
    const battle = globalScene.currentBattle!;
    this.#count();
    if (globalScene.gameMode.isEndless && battle.waveIndex >= LAST_ENDLESS_WAVE) {
      globalScene.clearPhaseQueue();
      globalScene.pushPhase(phases.create("GameOverPhase", true));
    }
    for (const critter of globalScene.getField(true)) {
      critter.findAndRemoveTags((tag) => tag.endsWithBattle);
      if (critter.battleSummonData) {
        critter.battleSummonData.waveTurnCount = 1;
        // The next battle counts its turns anew: what was done in this one is of none of them.
        critter.battleSummonData.moveHistory.forEach((use) => (use.turn = 0));
      }
    }
    for (const critter of globalScene.getCritterAllowedInBattle()) {
      tell("battleEnded", { critter, victory: this.#isVictory });
    }
    if (this.#isVictory) {
      awardPt(battle.waveIndex);
    }
    battle.pickUpScatteredMoney();
    globalScene.clearEnemyHeldItemModifiers();
    lapseItems();
    globalScene.updateModifiers();
    this.end();
  }

  #count(): void {
    const { gameStats } = globalScene.gameData;
    const battle = globalScene.currentBattle!;
    gameStats.battles++;
    if (globalScene.gameMode.isEndless) {
      gameStats.highestEndlessWave = Math.max(gameStats.highestEndlessWave, battle.waveIndex + 1);
    }
    if (this.#isVictory) {
      battle.addBattleScore();
      gameStats.trainersDefeated += battle.trainer ? 1 : 0;
    }
  }
}
phases.register("BattleEndPhase", BattleEndPhase);

function awardPt(wave: number): void {
  const { gameData } = globalScene;
  const count = awardPtForMilestone(gameData, wave) + onBattleWonUpdateDaily(gameData, wave);
  if (count > 0) {
    globalScene.updatePtText();
    globalScene.animatePtChanged(true);
    // A beaten trainer speaks and pays first.
    const text = createMessage(t("battle:ptMilestone", { count, wave }), { prompt: true });
    globalScene.appendToPhase(text, "TrainerVictoryPhase");
  }
}

/** Some items last for a number of battles. */
function lapseItems(): void {
  for (const item of globalScene.findModifiers((modifier) => isLapsing(modifier))) {
    const holder = modifierClasses.is(item, "CritterHeldItemModifier") ? [item.getCritter()] : [];
    if (!(item as unknown as { lapse(...args: unknown[]): boolean }).lapse(...holder)) {
      globalScene.removeModifier(item);
    }
  }
}

const isLapsing = (modifier: object): boolean =>
  modifierClasses.is(modifier, "LapsingPersistentModifier") ||
  modifierClasses.is(modifier, "LapsingCritterHeldItemModifier");

/** In endless runs the enemies grow stronger for good. */
export class AddEnemyBuffModifierPhase extends Phase {
  override start(): void {
    const { waveIndex } = globalScene.currentBattle!;
    const tier =
      waveIndex % 1000 === 0 ? ModifierTier.ULTRA : waveIndex % 250 === 0 ? ModifierTier.GREAT : ModifierTier.COMMON;
    regenerateModifierPoolThresholds(globalScene.getEnemyParty(), ModifierPoolType.ENEMY_BUFF);
    for (let i = 0; i < Math.ceil(waveIndex / 250); i++) {
      const buffs = globalScene.findModifiers(
        (modifier) => modifierClasses.is(modifier, "EnemyPersistentModifier"),
        false,
      );
      void globalScene.addEnemyModifier(getEnemyBuffModifierForWave(tier, buffs), {
        ignoreUpdate: true,
        instant: true,
      });
    }
    globalScene.updateModifiers(false, { instant: true });
    this.end();
  }
}
phases.register("AddEnemyBuffModifierPhase", AddEnemyBuffModifierPhase);

export class NewBattlePhase extends BattlePhase {
  override start(): void {
    // What the last battle had to say has been read.
    globalScene.ui.clearText();
    globalScene.newBattle();
    this.end();
  }
}
phases.register("NewBattlePhase", NewBattlePhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    BattleEndPhase: typeof BattleEndPhase;
    AddEnemyBuffModifierPhase: typeof AddEnemyBuffModifierPhase;
    NewBattlePhase: typeof NewBattlePhase;
  }
}
