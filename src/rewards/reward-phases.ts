import { BattlePhase } from "../battle/phases/bases/battle-phase";
import { UiMode } from "../core/enums/ui-mode";
import { globalScene } from "../core/global-scene";
import { phases } from "../core/phase";
import { t } from "../core/text/i18n";
import type { ModifierType } from "../items/modifier-type";
import { getModifierTypeFuncById } from "../items/modifier-types";

/** Gives the player one item. */
export class ModifierRewardPhase extends BattlePhase {
  readonly #itemId: string;

  /** `itemId`: the item's key in the registry. */
  constructor(itemId: string) {
    super();
    this.#itemId = itemId;
  }

  override start(): void {
    this.endAfter(this.doReward());
  }

  protected async doReward(): Promise<void> {
    const type = this.findItem();
    if (type) {
      globalScene.addModifier(type.newModifier());
      globalScene.playSound("item_fanfare");
      await globalScene.ui.showTextPromise(this.getMessage(type.name));
    }
  }

  protected findItem(): ModifierType | undefined {
    const type = getModifierTypeFuncById(this.#itemId)?.();
    if (!type) {
      console.warn(`There is no item ${this.#itemId} to give`);
      return undefined;
    }
    type.id ||= this.#itemId;
    return type;
  }

  protected getMessage(modifierName: string): string {
    return t("battle:rewardGain", { modifierName });
  }
}
phases.register("ModifierRewardPhase", ModifierRewardPhase);

/** Tells of a prize for a run that was won, which the player has already. The picture comes back for it. */
export class RunEndRewardPhase extends ModifierRewardPhase {
  protected override async doReward(): Promise<void> {
    const type = this.findItem();
    if (!type) {
      return;
    }
    const { ui } = globalScene;
    globalScene.playSound("level_up_fanfare");
    await ui.setMode(UiMode.MESSAGE);
    await ui.fadeIn(250);
    ui.getMessageHandler().setBackgroundVisible(true);
    await ui.showTextPromise(this.getMessage(type.name), 0, true, 1500);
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
