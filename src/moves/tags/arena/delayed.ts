import type { BattlerIndex } from "../../../core/enums/battle";
import { globalScene } from "../../../core/global-scene";
import { toDamageValue } from "../../../core/numbers";
import { phases } from "../../../core/phase";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Arena } from "../../../field/arena";
import { CritterMove } from "../../../field/critter-move";
import { queueHeal } from "../../effects";
import { ArenaTag, arenaTags } from "../arena-tag";
import { readNumber } from "../records";
import { MoveUse } from "../../move-use";

// Moves keep their delayed effects elsewhere now; these still come back from older saves.

/** Strikes a slot when its time is up. */
export class DelayedAttackTag extends ArenaTag {
  targetIndex?: BattlerIndex;

  override lapse(arena: Arena): boolean {
    if (super.lapse(arena)) {
      return true;
    }
    const source = this.getSourceCritter();
    if (source && this.sourceMove && this.targetIndex !== undefined) {
      const use = new MoveUse(source, new CritterMove(this.sourceMove), [this.targetIndex], "landing");
      globalScene.unshiftPhase(phases.create("MoveEffectPhase", use));
    }
    return false;
  }

  override onRemove(): void {}

  override loadTag(record: this): void {
    super.loadTag(record);
    this.targetIndex = readNumber(record.targetIndex, undefined);
  }
}

export class ravapp1 extends DelayedAttackTag {}

/** Heals whoever stands in its source's slot when its time is up. */
export class WishTag extends ArenaTag {
  battlerIndex?: BattlerIndex;
  triggerMessage = "";
  healHp = 0;

  override onAdd(): void {
    const source = this.getSourceCritter();
    if (source) {
      this.battlerIndex = source.getBattlerIndex();
      this.triggerMessage = t("arenaTag:wishTagOnAdd", { critterNameWithAffix: getCritterNameWithAffix(source) });
      this.healHp = toDamageValue(source.getMaxHp() / 2);
    } else if (this.sourceId) {
      console.warn("Failed to get source for WishTag onAdd");
    }
  }

  override onRemove(): void {
    const critter = this.battlerIndex === undefined ? undefined : globalScene.getField()[this.battlerIndex];
    if (critter?.isActive(true)) {
      globalScene.queueMessage(this.triggerMessage);
      queueHeal(critter, this.healHp, null);
    }
  }
}

arenaTags.register("DelayedAttackTag", DelayedAttackTag);
arenaTags.register("ravapp1", ravapp1);
arenaTags.register("WishTag", WishTag);

declare module "../arena-tag" {
  interface ArenaTagClasses {
    DelayedAttackTag: typeof DelayedAttackTag;
    ravapp1: typeof ravapp1;
    WishTag: typeof WishTag;
  }
}
