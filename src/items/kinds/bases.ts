import { globalScene } from "../../core/global-scene";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import type { CritterMove } from "../../field/critter-move";
import type { PlayerCritter } from "../../field/player-critter";
import type { CritterHeldItemModifier } from "../held-item";
import { modifierClasses } from "../modifier";
import { type MakeModifier, ModifierType } from "../modifier-type";

/** Answers why an item can't be used on a member, or null. The party screen shows the answer. */
export type SelectFilter = (critter: PlayerCritter) => string | null;
export type MoveSelectFilter = (slot: CritterMove) => string | null;

export const noEffectText = (): string => t("partyUiHandler:anyEffect");

/** Refuses whomever it would do no good. */
export function onlyIf(isUseful: (critter: PlayerCritter) => boolean): SelectFilter {
  return (critter) => (isUseful(critter) ? null : noEffectText());
}

interface PartyUse {
  selectFilter?: SelectFilter;
  group?: string;
  soundName?: string;
}

/** Used on one member of the party. */
export class CritterModifierType extends ModifierType {
  readonly selectFilter?: SelectFilter;
  /** Does good at once. Whatever else is spent on a creature is for good. */
  readonly isRemedy: boolean = false;

  constructor(
    localeKey: string,
    iconImage: string,
    newModifierFunc: MakeModifier,
    { selectFilter, group, soundName }: PartyUse = {},
  ) {
    super(localeKey, iconImage, newModifierFunc, group, soundName);
    this.selectFilter = selectFilter;
  }
}

/** Used on one move of a member. */
export class CritterMoveModifierType extends CritterModifierType {
  readonly moveSelectFilter?: MoveSelectFilter;

  constructor(
    localeKey: string,
    iconImage: string,
    newModifierFunc: MakeModifier,
    { moveSelectFilter, ...use }: PartyUse & { moveSelectFilter?: MoveSelectFilter } = {},
  ) {
    super(localeKey, iconImage, newModifierFunc, use);
    this.moveSelectFilter = moveSelectFilter;
  }
}

/** Given to one member, who holds it from then on. */
export class CritterHeldItemModifierType extends CritterModifierType {
  constructor(localeKey: string, iconImage: string, newModifierFunc: MakeModifier, group?: string, soundName?: string) {
    super(localeKey, iconImage, newModifierFunc, { selectFilter: (critter) => this.refuse(critter), group, soundName });
  }

  protected refuse(critter: PlayerCritter): string | null {
    const item = this.newModifier(critter) as CritterHeldItemModifier;
    const otherKind = refuseOtherKind(critter, item);
    if (otherKind) {
      return otherKind;
    }
    // Where none is ever used up, a second one would never have its turn.
    const isSpared = item.isUsedUp && globalScene.gameMode.sparesHeldItems;
    const most = isSpared ? 1 : item.getMaxStackCount();
    const held = critter.getHeldItems().find((other) => other.matchType(item));
    if ((held?.getStackCount() ?? 0) < most) {
      return null;
    }
    const reason = most === 0 ? "inoperable" : "tooMany";
    return t(`modifierType:ModifierType.CritterHeldItemModifierType.extra.${reason}`, {
      critterName: getCritterNameWithAffix(critter),
    });
  }
}

/** Where items are spared, a creature carries those of one kind only. What merely counts its treasure is none. */
export function refuseOtherKind(critter: Critter, item: CritterHeldItemModifier): string | null {
  const carried = critter.getHeldItems().filter((held) => !modifierClasses.is(held, "EvoTrackerModifier"));
  return globalScene.gameMode.sparesHeldItems && carried.some((held) => !held.matchType(item))
    ? t("constellations/hud:refusals.oneItem", { name: getCritterNameWithAffix(critter) })
    : null;
}
