import { decide } from "../../battle/moments";
import { HitResult, MoveFlags } from "../../core/enums/move";
import { globalScene } from "../../core/global-scene";
import { abAttrs, type AbilityUse } from "../ab-attr";
import { hurtAttacker, isBlockingIndirectDamage } from "../effects";
import { type Faint, PostFaintAbAttr } from "../hooks";

/** Whoever knocks the owner out by touch loses a share of its HP. */
export class PostFaintContactDamageAbAttr extends PostFaintAbAttr {
  readonly #damageRatio: number;

  /** Below 1 the attacker loses a multiple of its HP. */
  constructor(damageRatio: number) {
    super();
    this.#damageRatio = damageRatio;
  }

  override canApply({ critter, attacker, move }: Faint): boolean {
    if (!attacker || !move?.checkFlag(MoveFlags.MAKES_CONTACT, attacker, critter)) {
      return false;
    }
    const isPrevented = globalScene.getField(true).some((other) => decide("blocksExplosions", { critter: other }));
    return !isPrevented && !isBlockingIndirectDamage(attacker);
  }

  override apply({ attacker }: Faint): void {
    hurtAttacker(attacker!, attacker!.getMaxHp() * (1 / this.#damageRatio));
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.text("postFaintContactDamage", critter);
  }
}
abAttrs.register("PostFaintContactDamageAbAttr", PostFaintContactDamageAbAttr);

/** Whoever knocks the owner out suffers as much as its last hit dealt. */
export class PostFaintHPDamageAbAttr extends PostFaintAbAttr {
  override apply({ critter, attacker, move }: Faint): void {
    if (attacker && move) {
      const damage = critter.turnData.attacksReceived[0]!.damage;
      attacker.damageAndUpdate(damage, { result: HitResult.OTHER });
      attacker.turnData.damageTaken += damage;
    }
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.text("postFaintHpDamage", critter);
  }
}
abAttrs.register("PostFaintHPDamageAbAttr", PostFaintHPDamageAbAttr);

declare module "../ab-attr" {
  interface AbAttrClasses {
    PostFaintContactDamageAbAttr: typeof PostFaintContactDamageAbAttr;
    PostFaintHPDamageAbAttr: typeof PostFaintHPDamageAbAttr;
  }
}
