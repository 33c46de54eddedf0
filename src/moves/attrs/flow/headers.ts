import { ChargeAnim } from "../../../core/enums/battle-anim";
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";
import type { Move } from "../../move";
import { type Intent, MoveAttr, moveAttrs } from "../../move-attr";

/** Acts before the moves of the turn begin. */
export class MoveHeaderAttr extends MoveAttr {
  constructor() {
    super(true);
  }
}

/** Says something before the moves of the turn begin. */
export class MessageHeaderAttr extends MoveHeaderAttr {
  readonly #message: string | ((user: Critter, move: Move) => string);

  constructor(message: string | ((user: Critter, move: Move) => string)) {
    super();
    this.#message = message;
  }

  override apply({ user, move }: Intent): void {
    const message = typeof this.#message === "string" ? this.#message : this.#message(user, move);
    if (message) {
      globalScene.queueMessage(message);
    }
  }
}

/** Puts a tag on the user before the moves of the turn begin. */
export class AddBattlerTagHeaderAttr extends MoveHeaderAttr {
  readonly #tagType: BattlerTagType;

  constructor(tagType: BattlerTagType) {
    super();
    this.#tagType = tagType;
  }

  override apply({ user }: Intent): void {
    user.addTag(this.#tagType);
  }
}

/** Heats the user's beak up, and burns whoever touches it before the blow. */
export class BeakBlastHeaderAttr extends AddBattlerTagHeaderAttr {
  /** Loaded with the move's own pictures. */
  readonly chargeAnim = ChargeAnim.BEAK_BLAST_CHARGING;

  constructor() {
    super(BattlerTagType.BEAK_BLAST_CHARGING);
  }
}

moveAttrs.register("MoveHeaderAttr", MoveHeaderAttr);
moveAttrs.register("MessageHeaderAttr", MessageHeaderAttr);
moveAttrs.register("AddBattlerTagHeaderAttr", AddBattlerTagHeaderAttr);
moveAttrs.register("BeakBlastHeaderAttr", BeakBlastHeaderAttr);

declare module "../../move-attr" {
  interface MoveAttrClasses {
    MoveHeaderAttr: typeof MoveHeaderAttr;
    MessageHeaderAttr: typeof MessageHeaderAttr;
    AddBattlerTagHeaderAttr: typeof AddBattlerTagHeaderAttr;
    BeakBlastHeaderAttr: typeof BeakBlastHeaderAttr;
  }
}
