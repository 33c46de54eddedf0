import { Stat } from "../../../core/enums/creature";
import { toDamageValue } from "../../../core/numbers";
import type { Critter } from "../../../field/critter";
import { type Aim, moveAttrs, type Question } from "../../move-attr";
import { PowerByRuleAttr, VariablePowerAttr } from "./power-basics";

/** Hits a heavy target harder. */
export class WeightPowerAttr extends PowerByRuleAttr {
  override getPower({ target }: Aim): number {
    return pick(target.getWeight(), [10, 25, 50, 100, 200], [20, 40, 60, 80, 100, 120]);
  }
}

/** Hits harder the more the user outweighs the target. */
export class CompareWeightPowerAttr extends VariablePowerAttr {
  override answer(question: Question<number>): void {
    const userWeight = question.user.getWeight();
    if (userWeight) {
      const share = (question.target.getWeight() / userWeight) * 100;
      question.value = pick(share, [20.01, 25.01, 33.35, 50.01], [120, 100, 80, 60, 40]);
    }
  }
}

/** Hits harder the more the user outruns the target. */
export class ElectroBallPowerAttr extends PowerByRuleAttr {
  override getPower({ user, target }: Aim): number {
    const ratio = target.getEffectiveStat(Stat.SPD) / user.getEffectiveStat(Stat.SPD);
    return ratio <= 1 / 4 ? 150 : ratio <= 1 / 3 ? 120 : ratio <= 1 / 2 ? 80 : ratio <= 1 ? 60 : 40;
  }
}

/** Hits harder the more the target outruns the user. */
export class GyroBallPowerAttr extends PowerByRuleAttr {
  override getPower({ user, target }: Aim): number {
    const userSpeed = user.getEffectiveStat(Stat.SPD);
    return userSpeed < 1 ? 1 : Math.floor(Math.min(150, (25 * target.getEffectiveStat(Stat.SPD)) / userSpeed + 1));
  }
}

/** Hits harder the less HP the user has. */
export class LowHpPowerAttr extends PowerByRuleAttr {
  override getPower({ user }: Aim): number {
    return pick(user.getHpRatio(), [0.0417, 0.1042, 0.2083, 0.3542, 0.6875], [200, 150, 100, 80, 40, 20]);
  }
}

/** Hits harder the more HP the user has. */
export class HpPowerAttr extends PowerByRuleAttr {
  override getPower({ user }: Aim): number {
    return toDamageValue(150 * user.getHpRatio());
  }
}

/** Hits harder the more HP the target has. */
export class OpponentHighHpPowerAttr extends PowerByRuleAttr {
  readonly #maxBasePower: number;

  constructor(maxBasePower: number) {
    super();
    this.#maxBasePower = maxBasePower;
  }

  override getPower({ target }: Aim): number {
    return toDamageValue(this.#maxBasePower * target.getHpRatio());
  }
}

/** Hits harder the more the user likes its trainer, or the less. */
export class FriendshipPowerAttr extends PowerByRuleAttr {
  readonly #invert: boolean;

  constructor(invert = false) {
    super();
    this.#invert = invert;
  }

  override getPower({ user }: Aim): number {
    const friendship = user.isPlayer() ? user.friendship : user.species.baseFriendship;
    const power = Math.floor(Math.min(friendship, 255) / 2.5);
    return Math.max(this.#invert ? 102 - power : power, 1);
  }
}

/** Hits harder for each raised stage of the user. */
export class PositiveStatStagePowerAttr extends VariablePowerAttr {
  override answer(question: Question<number>): void {
    question.value += 20 * countPositiveStatStages(question.user);
  }
}

/** Hits harder for each raised stage of the target. */
export class PunishmentPowerAttr extends PowerByRuleAttr {
  override getPower({ target }: Aim): number {
    return Math.min(60 + 20 * countPositiveStatStages(target), 200);
  }
}

function countPositiveStatStages(critter: Critter): number {
  return critter.getStatStages().reduce((total, stage) => total + Math.max(stage, 0), 0);
}

/** The value for the first limit that the number stays below; the last one when it stays below none. */
function pick(value: number, limits: readonly number[], values: readonly number[]): number {
  const index = limits.findIndex((limit) => value < limit);
  return values[index < 0 ? values.length - 1 : index];
}

moveAttrs.register("WeightPowerAttr", WeightPowerAttr);
moveAttrs.register("CompareWeightPowerAttr", CompareWeightPowerAttr);
moveAttrs.register("ElectroBallPowerAttr", ElectroBallPowerAttr);
moveAttrs.register("GyroBallPowerAttr", GyroBallPowerAttr);
moveAttrs.register("LowHpPowerAttr", LowHpPowerAttr);
moveAttrs.register("HpPowerAttr", HpPowerAttr);
moveAttrs.register("OpponentHighHpPowerAttr", OpponentHighHpPowerAttr);
moveAttrs.register("FriendshipPowerAttr", FriendshipPowerAttr);
moveAttrs.register("PositiveStatStagePowerAttr", PositiveStatStagePowerAttr);
moveAttrs.register("PunishmentPowerAttr", PunishmentPowerAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    WeightPowerAttr: typeof WeightPowerAttr;
    CompareWeightPowerAttr: typeof CompareWeightPowerAttr;
    ElectroBallPowerAttr: typeof ElectroBallPowerAttr;
    GyroBallPowerAttr: typeof GyroBallPowerAttr;
    LowHpPowerAttr: typeof LowHpPowerAttr;
    HpPowerAttr: typeof HpPowerAttr;
    OpponentHighHpPowerAttr: typeof OpponentHighHpPowerAttr;
    FriendshipPowerAttr: typeof FriendshipPowerAttr;
    PositiveStatStagePowerAttr: typeof PositiveStatStagePowerAttr;
    PunishmentPowerAttr: typeof PunishmentPowerAttr;
  }
}
