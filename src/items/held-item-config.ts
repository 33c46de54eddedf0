import type { CritterHeldItemModifier } from "./held-item";
import type { CritterHeldItemModifierType } from "./kinds/bases";

/** An item that a prepared enemy holds. */
export interface HeldModifierConfig {
  /** A kind, or an item that is there already and changes hands. */
  modifier: CritterHeldItemModifierType | CritterHeldItemModifier;
  /** 1 when not given. */
  stackCount?: number;
  /** The item's own way when not given. */
  isTransferable?: boolean;
}
