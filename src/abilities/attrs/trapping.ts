import { AbilityId } from "../../core/enums/ability-id";
import { CritterType } from "../../core/enums/creature";
import type { Critter } from "../../field/critter";
import { abAttrs, type AbilityUse } from "../ab-attr";
import { CheckTrappedAbAttr, type TrapCheck } from "../hooks";

/** Keeps opponents from leaving, except ghosts and those that always get away. */
export class ArenaTrapAbAttr extends CheckTrappedAbAttr {
  override canApply({ critter, other }: TrapCheck): boolean {
    return (
      this.arenaTrapCondition(critter, other) &&
      !isOfDeepType(other, CritterType.GHOST) &&
      !other.hasAbility(AbilityId.RUN_AWAY)
    );
  }

  override answer(use: TrapCheck): void {
    use.value = true;
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.text("arenaTrap", critter);
  }
}
abAttrs.register("ArenaTrapAbAttr", ArenaTrapAbAttr);

/** A creature lucaralized into the stellar type still counts as its own types. */
export function isOfDeepType(critter: Critter, type: CritterType): boolean {
  return (
    critter.getTypes({ includeLucaraType: true }).includes(type) ||
    (critter.getTypes({ includeLucaraType: true }).includes(CritterType.STELLAR) && critter.getTypes().includes(type))
  );
}

declare module "../ab-attr" {
  interface AbAttrClasses {
    ArenaTrapAbAttr: typeof ArenaTrapAbAttr;
  }
}
