import { globalScene } from "../../../core/global-scene";
import type { BattleStat } from "../../../core/rules/stats";
import type { Critter } from "../../../field/critter";
import { abAttrs, type AbilityUse } from "../../ab-attr";
import { queueStatChange } from "../../effects";
import { type KnockOut, PostKnockOutAbAttr, PostVictoryAbAttr } from "../../hooks";

type StatChoice = BattleStat | ((critter: Critter) => BattleStat);

function choose(stat: StatChoice, critter: Critter): BattleStat {
  return typeof stat === "function" ? stat(critter) : stat;
}

/** Knocking a creature out changes one of the owner's stats. */
export class PostVictoryStatStageChangeAbAttr extends PostVictoryAbAttr {
  readonly #stat: StatChoice;
  readonly #stages: number;

  constructor(stat: StatChoice, stages: number) {
    super();
    this.#stat = stat;
    this.#stages = stages;
  }

  override apply({ critter }: AbilityUse): void {
    queueStatChange(critter, [choose(this.#stat, critter)], this.#stages);
  }
}
abAttrs.register("PostVictoryStatStageChangeAbAttr", PostVictoryStatStageChangeAbAttr);

/** Any knock-out on the field changes one of the owner's stats. */
export class PostKnockOutStatStageChangeAbAttr extends PostKnockOutAbAttr {
  readonly #stat: StatChoice;
  readonly #stages: number;

  constructor(stat: StatChoice, stages: number) {
    super();
    this.#stat = stat;
    this.#stages = stages;
  }

  override apply({ critter }: KnockOut): void {
    queueStatChange(critter, [choose(this.#stat, critter)], this.#stages);
  }
}
abAttrs.register("PostKnockOutStatStageChangeAbAttr", PostKnockOutStatStageChangeAbAttr);

/** The owner takes over the ability of an ally that faints. */
export class CopyFaintedAllyAbilityAbAttr extends PostKnockOutAbAttr {
  override canApply({ critter, knockedOut }: KnockOut): boolean {
    return critter.isPlayer() === knockedOut.isPlayer() && !knockedOut.getAbility().hasAttr("UncopiableAbilityAbAttr");
  }

  override apply({ critter, knockedOut }: KnockOut): void {
    const ability = knockedOut.getAbility();
    critter.setTempAbility(ability);
    globalScene.queueMessage(this.text("copyFaintedAllyAbility", knockedOut, { abilityName: ability.name }));
  }
}
abAttrs.register("CopyFaintedAllyAbilityAbAttr", CopyFaintedAllyAbilityAbAttr);

declare module "../../ab-attr" {
  interface AbAttrClasses {
    PostVictoryStatStageChangeAbAttr: typeof PostVictoryStatStageChangeAbAttr;
    PostKnockOutStatStageChangeAbAttr: typeof PostKnockOutStatStageChangeAbAttr;
    CopyFaintedAllyAbilityAbAttr: typeof CopyFaintedAllyAbilityAbAttr;
  }
}
