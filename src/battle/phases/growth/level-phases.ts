import { ExpNotification } from "../../../core/enums/settings";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { PlayerCritter } from "../../../field/player-critter";
import { tell } from "../../moments";
import { FieldPhase } from "../bases/field-phase";
import { PlayerPartyMemberCritterPhase } from "../bases/party-member-phases";

/** From here on creatures know all they learn by level. */
const LAST_LEARNING_LEVEL = 100;

/** Shows what a member has gained with one or more levels, and brings what follows from them. */
export class LevelUpPhase extends PlayerPartyMemberCritterPhase {
  readonly #critter: PlayerCritter;
  readonly #lastLevel: number;
  readonly #level: number;

  constructor(partyMemberIndex: number, lastLevel: number, level: number) {
    super(partyMemberIndex);
    this.#critter = this.getPlayerCritter();
    this.#lastLevel = lastLevel;
    this.#level = level;
  }

  override start(): void {
    const critter = this.#critter;
    const { gameStats } = globalScene.gameData;
    gameStats.highestLevel = Math.max(this.#level, gameStats.highestLevel);
    globalScene.validateAchvs("LevelAchv", this.#level);
    const previousStats = [...critter.stats];
    critter.calculateStats();
    void critter.updateInfo();
    this.endAfter(this.#show(previousStats));
  }

  async #show(previousStats: number[]): Promise<void> {
    const { expParty, ui } = globalScene;
    if (expParty === ExpNotification.SKIP) {
      return;
    }
    if (expParty === ExpNotification.DEFAULT) {
      globalScene.playSound("level_up_fanfare");
      const values = { critterName: getCritterNameWithAffix(this.#critter), level: this.#level };
      await ui.showTextPromise(t("battle:levelUp", values));
    }
    await ui.getMessageHandler().promptLevelUpStats(this.partyMemberIndex, previousStats, false);
  }

  /** What it learns comes before what it becomes. */
  override end(): void {
    const critter = this.#critter;
    if (this.#lastLevel < LAST_LEARNING_LEVEL) {
      for (const [, move] of critter.getLevelMoves(this.#lastLevel + 1)) {
        globalScene.unshiftPhase(phases.create("LearnMovePhase", critter, move));
      }
    }
    const becomesElse = tell("levelsGained", { critter, level: this.#level, lastLevel: this.#lastLevel });
    if (!becomesElse && !critter.pauseEvolutions) {
      const evolution = critter.getEvolution();
      if (evolution) {
        globalScene.unshiftPhase(phases.create("EvolutionPhase", critter, evolution, this.#lastLevel));
      }
    }
    super.end();
  }
}
phases.register("LevelUpPhase", LevelUpPhase);

/** With a new biome the party can grow further. */
export class LevelCapPhase extends FieldPhase {
  override start(): void {
    this.executeForAll((critter) => void critter.updateInfo(true));
    this.endAfter(this.#tell());
  }

  async #tell(): Promise<void> {
    const { ui } = globalScene;
    await ui.setMode(UiMode.MESSAGE);
    globalScene.playSound("level_up_fanfare");
    await ui.showTextPromise(t("battle:levelCapUp", { levelCap: globalScene.getMaxExpLevel() }));
  }
}
phases.register("LevelCapPhase", LevelCapPhase);

declare module "../../../core/phase" {
  interface PhaseClasses {
    LevelUpPhase: typeof LevelUpPhase;
    LevelCapPhase: typeof LevelCapPhase;
  }
}
