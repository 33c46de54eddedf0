import type { CustomModifierSettings } from "../../../items/rewards";
import type { ModifierTier } from "../../../core/enums/item";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../phase";
import { BattlePhase } from "../bases/battle-phase";

const SHARE_OF_HP = 0.25;
const PP = 2;

/** Between two waves the party takes a breath; there will be rewards to choose here. */
export class SelectModifierPhase extends BattlePhase {
  constructor(_rerollCount?: number, _tiers?: ModifierTier[], _custom?: CustomModifierSettings, _isCopy?: boolean) {
    super();
  }

  override start(): void {
    for (const critter of globalScene.getPlayerParty().filter((member) => !member.isFainted())) {
      critter.heal(Math.ceil(critter.getMaxHp() * SHARE_OF_HP));
      critter.getMoveset().forEach((move) => move && (move.ppUsed = Math.max(move.ppUsed - PP, 0)));
      void critter.updateInfo();
    }
    this.end();
  }
}
phases.register("SelectModifierPhase", SelectModifierPhase);

declare module "../../phase" {
  interface PhaseClasses {
    SelectModifierPhase: typeof SelectModifierPhase;
  }
}
