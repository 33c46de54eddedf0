import { CritterHeldItemModifier } from "./held-item";

/** An item that its holder has to handle. It finds use for one of them. */
export class ToolModifier extends CritterHeldItemModifier {
  override readonly isHandled: boolean = true;

  override getMaxHeldItemCount(): number {
    return 1;
  }
}
