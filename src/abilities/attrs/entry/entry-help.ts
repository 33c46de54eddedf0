import { getRound } from "../../../battle/round/round";
import { CritterAnimType } from "../../../core/enums/battle-anim";
import { BattlerTagLapseType, BattlerTagType } from "../../../core/enums/battler-tag-type";
import type { StatusEffect } from "../../../core/enums/creature";
import { MoveId } from "../../../core/enums/move-id";
import { SpeciesId } from "../../../core/enums/species-id";
import { globalScene } from "../../../core/global-scene";
import { toDamageValue } from "../../../core/numbers";
import { BATTLE_STATS } from "../../../core/rules/stats";
import { getStatusEffectHealText } from "../../../core/rules/status";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import { queueGift } from "../../../moves/effects";
import { AbAttr, abAttrs, type AbilityUse } from "../../ab-attr";
import { PostSummonAbAttr } from "../../hooks";

/** Heals the allies by a share of the owner's HP. */
export class PostSummonAllyHealAbAttr extends PostSummonAbAttr {
  readonly #healRatio: number;
  readonly #showAnim: boolean;

  constructor(healRatio: number, showAnim = false) {
    super();
    this.#healRatio = healRatio || 4;
    this.#showAnim = showAnim;
  }

  override canApply({ critter }: AbilityUse): boolean {
    return getActiveAllies(critter).length > 0;
  }

  override apply({ critter }: AbilityUse): void {
    for (const ally of getActiveAllies(critter)) {
      const message = this.text("postSummonAllyHeal", ally, { critterName: critter.name });
      queueGift(ally, toDamageValue(critter.getMaxHp() / this.#healRatio), message, !this.#showAnim);
    }
  }
}
abAttrs.register("PostSummonAllyHealAbAttr", PostSummonAllyHealAbAttr);

function getActiveAllies(critter: Critter): Critter[] {
  return critter.getAllies().filter((ally) => ally.isActive(true));
}

export class PostSummonClearAllyStatStagesAbAttr extends PostSummonAbAttr {
  #getChangedAllies(critter: Critter): Critter[] {
    return getActiveAllies(critter).filter((ally) => ally.getStatStages().some((stage) => stage !== 0));
  }

  override canApply({ critter }: AbilityUse): boolean {
    return this.#getChangedAllies(critter).length > 0;
  }

  override apply({ critter }: AbilityUse): void {
    for (const ally of this.#getChangedAllies(critter)) {
      for (const stat of BATTLE_STATS) {
        ally.setStatStage(stat, 0);
      }
      globalScene.queueMessage(this.text("postSummonClearAllyStats", ally));
    }
  }
}
abAttrs.register("PostSummonClearAllyStatStagesAbAttr", PostSummonClearAllyStatStagesAbAttr);

/** Cures some status conditions on the owner's side. */
export class PostSummonUserFieldRemoveStatusEffectAbAttr extends PostSummonAbAttr {
  readonly #effects: StatusEffect[];

  constructor(...effects: StatusEffect[]) {
    super(false);
    this.#effects = effects;
  }

  override canApply({ critter }: AbilityUse): boolean {
    return getBattlersBeside(critter).length > 0;
  }

  override apply({ critter }: AbilityUse): void {
    for (const member of getBattlersBeside(critter)) {
      if (member.status && this.#effects.includes(member.status.effect)) {
        globalScene.queueMessage(getStatusEffectHealText(member.status.effect, getCritterNameWithAffix(member)));
        member.resetStatus({ revive: false });
        void member.updateInfo();
      }
    }
  }
}
abAttrs.register("PostSummonUserFieldRemoveStatusEffectAbAttr", PostSummonUserFieldRemoveStatusEffectAbAttr);

function getBattlersBeside(critter: Critter): Critter[] {
  const field: Critter[] = critter.isPlayer() ? globalScene.getPlayerField() : globalScene.getEnemyField();
  return field.filter((member) => member.isAllowedInBattle());
}

/** Takes over the allies' stat stages. */
export class PostSummonCopyAllyStatsAbAttr extends PostSummonAbAttr {
  override canApply({ critter }: AbilityUse): boolean {
    return globalScene.currentBattle!.double && this.#findModel(critter) !== undefined;
  }

  override apply({ critter }: AbilityUse): void {
    for (const stat of BATTLE_STATS) {
      critter.setStatStage(stat, Math.max(...critter.getAllies().map((ally) => ally.getStatStage(stat))));
    }
    void critter.updateInfo();
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.text("costar", critter, {
      critterName: getCritterNameWithAffix(critter),
      allyName: getCritterNameWithAffix(this.#findModel(critter)!),
    });
  }

  #findModel(critter: Critter): Critter | undefined {
    return critter.getAllies().find((ally) => ally.getStatStages().some((stage) => stage !== 0));
  }
}
abAttrs.register("PostSummonCopyAllyStatsAbAttr", PostSummonCopyAllyStatsAbAttr);

/** Climbs into a fitting ally and commands it. */
export class CommanderAbAttr extends AbAttr {
  override canApply({ critter }: AbilityUse): boolean {
    const ally = critter.getAllyOfSpecies(SpeciesId.MAWLEN);
    return (
      globalScene.currentBattle!.double &&
      ally !== undefined &&
      !ally.isFainted() &&
      !ally.getTag(BattlerTagType.COMMANDED)
    );
  }

  override apply({ critter }: AbilityUse): void {
    const ally = critter.getAllyOfSpecies(SpeciesId.MAWLEN)!;
    critter.lapseTags(BattlerTagLapseType.MOVE_EFFECT);
    globalScene.triggerCritterBattleAnim(critter, CritterAnimType.COMMANDER_APPLY, { fieldAssets: [ally.getSprite()] });
    ally.addTag(BattlerTagType.COMMANDED, 0, { sourceMove: MoveId.NONE, sourceId: critter.id });
    getRound().skip(critter);
  }
}
abAttrs.register("CommanderAbAttr", CommanderAbAttr);

declare module "../../ab-attr" {
  interface AbAttrClasses {
    PostSummonAllyHealAbAttr: typeof PostSummonAllyHealAbAttr;
    PostSummonClearAllyStatStagesAbAttr: typeof PostSummonClearAllyStatStagesAbAttr;
    PostSummonUserFieldRemoveStatusEffectAbAttr: typeof PostSummonUserFieldRemoveStatusEffectAbAttr;
    PostSummonCopyAllyStatsAbAttr: typeof PostSummonCopyAllyStatsAbAttr;
    CommanderAbAttr: typeof CommanderAbAttr;
  }
}
