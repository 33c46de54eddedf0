import type { CritterType } from "../../core/enums/creature";
import type { PlayerCritter } from "../../field/player-critter";
import type { CritterHeldItemModifier } from "../../items/held-item";
import { modifierClasses, type ModifierName } from "../../items/modifier";
import { EncounterCritterRequirement } from "./critter";
import type { DialogueToken } from "./scene";

/** Inverted, it asks for those who hold something else, whether or not they hold this as well. */
abstract class HoldingRequirement extends EncounterCritterRequirement {
  constructor(
    minNumberOfCritter: number,
    invertQuery: boolean,
    readonly requireTransferable: boolean,
  ) {
    super(minNumberOfCritter, invertQuery);
  }

  protected abstract matches(item: CritterHeldItemModifier): boolean;

  queryParty(party: PlayerCritter[]): PlayerCritter[] {
    return party.filter((member) => this.getFittingItems(member).length > 0);
  }

  getFittingItems(critter: PlayerCritter): CritterHeldItemModifier[] {
    return this.#itemsOf(critter).filter((item) => this.matches(item) !== this.invertQuery);
  }

  getDialogueToken(critter: PlayerCritter): DialogueToken {
    return ["heldItem", this.#itemsOf(critter).find((item) => this.matches(item))?.type.name ?? ""];
  }

  #itemsOf(critter: PlayerCritter): CritterHeldItemModifier[] {
    return critter.getHeldItems().filter((item) => item.isTransferable || !this.requireTransferable);
  }
}

/** An item of these very classes. */
export class HeldItemRequirement extends HoldingRequirement {
  readonly requiredHeldItemModifiers: ModifierName[];

  constructor(
    classNames: ModifierName | ModifierName[],
    minNumberOfCritter = 1,
    invertQuery = false,
    requireTransferable = true,
  ) {
    super(minNumberOfCritter, invertQuery, requireTransferable);
    this.requiredHeldItemModifiers = [classNames].flat();
  }

  protected matches(item: CritterHeldItemModifier): boolean {
    return this.requiredHeldItemModifiers.includes(modifierClasses.nameOf(item));
  }
}

/** An item that strengthens moves of these types. */
export class AttackTypeBoosterHeldItemTypeRequirement extends HoldingRequirement {
  readonly requiredHeldItemTypes: CritterType[];

  constructor(
    types: CritterType | CritterType[],
    minNumberOfCritter = 1,
    invertQuery = false,
    requireTransferable = true,
  ) {
    super(minNumberOfCritter, invertQuery, requireTransferable);
    this.requiredHeldItemTypes = [types].flat();
  }

  protected matches(item: CritterHeldItemModifier): boolean {
    return modifierClasses.is(item, "AttackTypeBoosterModifier") && this.requiredHeldItemTypes.includes(item.moveType);
  }
}
