import { BattlePhase } from "../battle/phases/bases/battle-phase";
import { UiMode } from "../core/enums/ui-mode";
import { globalScene } from "../core/global-scene";
import { phases } from "../core/phase";
import { t } from "../core/text/i18n";
import { getModifierTypeFuncById } from "../items/modifier-types";
import { claimGain } from "../run/settlement/lasting-gains";

/** Gives the player one item. */
export class ModifierRewardPhase extends BattlePhase {
  readonly #itemId: string;
  readonly #isGiven: boolean;

  /** `itemId`: the item's key in the registry. `isGiven`: the player has it already, and is only told. */
  constructor(itemId: string, isGiven = false) {
    super();
    this.#itemId = itemId;
    this.#isGiven = isGiven;
  }

  override start(): void {
    this.endAfter(this.doReward());
  }

  protected async doReward(): Promise<void> {
    const isDue = !this.#itemId.startsWith("VOUCHER") || claimGain("voucher");
    const message = isDue && this.giveItem();
    if (message) {
      globalScene.playSound("item_fanfare");
      await globalScene.ui.showTextPromise(message);
    }
  }

  /** Answers what is said about it. */
  protected giveItem(): string | undefined {
    const type = getModifierTypeFuncById(this.#itemId)?.();
    if (!type) {
      console.warn(`There is no item ${this.#itemId} to give`);
      return undefined;
    }
    type.id ||= this.#itemId;
    if (!this.#isGiven) {
      globalScene.addModifier(type.newModifier());
    }
    return this.getMessage(type.name);
  }

  protected getMessage(modifierName: string): string {
    return t("battle:rewardGain", { modifierName });
  }
}
phases.register("ModifierRewardPhase", ModifierRewardPhase);

/** The prize for a run that was won: the picture comes back for it. */
export class RunEndRewardPhase extends ModifierRewardPhase {
  protected override async doReward(): Promise<void> {
    const message = this.giveItem();
    if (!message) {
      return;
    }
    const { ui } = globalScene;
    globalScene.playSound("level_up_fanfare");
    await ui.setMode(UiMode.MESSAGE);
    await ui.fadeIn(250);
    await ui.showTextPromise(message, 0, true, 1500);
    globalScene.time.delayedCall(1500, () => globalScene.arenaBg.setVisible(true));
  }
}
phases.register("RunEndRewardPhase", RunEndRewardPhase);

declare module "../core/phase" {
  interface PhaseClasses {
    ModifierRewardPhase: typeof ModifierRewardPhase;
    RunEndRewardPhase: typeof RunEndRewardPhase;
  }
}
