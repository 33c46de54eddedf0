import { ChargeAnim } from "../core/enums/battle-anim";
import { MoveId } from "../core/enums/move-id";
import { globalScene } from "../core/global-scene";
import { getCritterNameWithAffix } from "../core/text/critter-names";
import type { Critter } from "../field/critter";
import { AttackMove, type Move, SelfStatusMove } from "./move";
import { type MoveAttr, type MoveAttrArgs, type MoveAttrName, type MoveAttrOf, moveAttrs } from "./move-attr";

// oxlint-disable-next-line typescript/no-explicit-any -- what the compiler asks of the base of a mixin
type MoveClass = new (...args: any[]) => Move;

/** Adds the turn of charging that comes before the move. */
function ChargeMove<Base extends MoveClass>(base: Base) {
  return class extends base {
    /** None when the move has no picture of its own for it. */
    readonly chargeAnim: ChargeAnim | null =
      ChargeAnim[`${MoveId[this.id]}_CHARGING` as keyof typeof ChargeAnim] ?? null;
    readonly chargeAttrs: MoveAttr[] = [];
    #chargeText = "";

    /** `text` names the two creatures as {USER} and {TARGET}. */
    chargeText(text: string): this {
      this.#chargeText = text;
      return this;
    }

    chargeAttr<K extends MoveAttrName>(name: K, ...args: MoveAttrArgs<K>): this {
      this.chargeAttrs.push(moveAttrs.create(name, ...args) as MoveAttr);
      return this;
    }

    showChargeText(user: Critter, target: Critter | null): void {
      globalScene.queueMessage(
        this.#chargeText
          .replace("{USER}", () => getCritterNameWithAffix(user))
          .replace("{TARGET}", () => getCritterNameWithAffix(target)),
      );
    }

    getChargeAttrs<K extends MoveAttrName>(name: K): MoveAttrOf<K>[] {
      return this.chargeAttrs.filter((attr) => moveAttrs.is(attr, name)) as MoveAttrOf<K>[];
    }

    hasChargeAttr(name: MoveAttrName): boolean {
      return this.chargeAttrs.some((attr) => moveAttrs.is(attr, name));
    }

    override isChargingMove(): this is ChargingMove {
      return true;
    }
  };
}

export class ChargingAttackMove extends ChargeMove(AttackMove) {}

export class ChargingSelfStatusMove extends ChargeMove(SelfStatusMove) {}

export type ChargingMove = ChargingAttackMove | ChargingSelfStatusMove;
