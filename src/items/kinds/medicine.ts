/*
 * Defines the items that are used on one critter or on one of its moves to restore HP, status or
 * PP, to revive, or to raise a move's PP. Beside the factory, each class gives its base options
 * with filters that decide whether a target may be chosen: null lets it through and a text refuses
 * it. The filters run on the critter's present state, while amounts are fixed when the type is
 * made. Those that restore something also mark themselves with isRemedy.
 */
import { ask } from "../../battle/moments";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import type { CritterMove } from "../../field/critter-move";
import { getAllMoves } from "../../field/critter/moveset/moves";
import { modifierClasses } from "../modifier";
import type { MakeModifier } from "../modifier-type";
import { takesField } from "../pools/weights";
import { CritterModifierType, CritterMoveModifierType, noEffectText, onlyIf, type SelectFilter } from "./bases";

const texts = "modifierType:ModifierType.";

/**
 * Confusion is kept as a battler tag and not as a status, so both places have to be looked at.
 */
const isUnwell = (critter: Critter): boolean => !!critter.status || !!critter.getTag(BattlerTagType.CONFUSED);
/**
 * An empty slot counts as not worn, which lets callers pass slots without checking them first.
 */
const isWorn = (slot: CritterMove | null): boolean => !!slot && slot.ppUsed > 0;

/**
 * Only the percentage is required. A given newModifierFunc or selectFilter replaces the default
 * one completely and is not combined with it.
 */
interface Remedy {
  restorePoints?: number;
  restorePercent: number;
  healStatus?: boolean;
  newModifierFunc?: MakeModifier;
  selectFilter?: SelectFilter;
  group?: string;
}

export class CritterHpRestoreModifierType extends CritterModifierType {
  override readonly isRemedy = true;
  readonly restorePoints: number;
  readonly restorePercent: number;
  readonly healStatus: boolean;

  /**
   * By default a target must be standing and either be healable or, if the item heals status too,
   * be unwell. A confused critter that has no HP to regain is therefore accepted by an item with
   * healStatus and refused by one without it.
   */
  constructor(
    localeKey: string,
    iconImage: string,
    { restorePoints = 0, restorePercent, healStatus = false, newModifierFunc, selectFilter, group = "potion" }: Remedy,
  ) {
    super(
      localeKey,
      iconImage,
      newModifierFunc ??
        ((type, critter) =>
          modifierClasses.create("CritterHpRestoreModifier", type, critter.id, {
            restorePoints,
            restorePercent,
            healStatus,
          })),
      {
        selectFilter:
          selectFilter ??
          onlyIf((critter) => critter.hp > 0 && (critter.isHealable() || (healStatus && isUnwell(critter)))),
        group,
      },
    );
    this.restorePoints = restorePoints;
    this.restorePercent = restorePercent;
    this.healStatus = healStatus;
  }

  override getDescription(): string {
    const { restorePoints, restorePercent } = this;
    const key = `${texts}CritterHpRestoreModifierType`;
    // Zero points means that the item works by percentage alone. The text is then chosen by
    // healStatus, and the percentage does not appear in it.
    if (restorePoints) {
      return t(`${key}.description`, { restorePoints, restorePercent });
    }
    return t(`${key}.extra.${this.healStatus ? "fullyWithStatus" : "fully"}`);
  }
}

/**
 * Shares the fields and the remedy mark of the HP items but replaces both their filter and their
 * factory. The inherited filter asks for more than 0 HP, so it would refuse every critter this
 * item is meant for.
 */
export class CritterReviveModifierType extends CritterHpRestoreModifierType {
  constructor(localeKey: string, iconImage: string, restorePercent: number) {
    super(localeKey, iconImage, {
      restorePercent,
      // The fainted flag is what sets this apart from ordinary healing, which uses the same
      // modifier class.
      newModifierFunc: (type, critter) =>
        modifierClasses.create("CritterHpRestoreModifier", type, critter.id, { restorePercent, fainted: true }),
      selectFilter: onlyIf((critter) => critter.hp <= 0 && !ask("barsRevival", {})),
      group: "revive",
    });
  }

  /**
   * Needed because restorePoints is 0 here, so the inherited description would speak of full
   * healing even for a restorePercent of 50.
   */
  override getDescription(): string {
    return t(`${texts}CritterReviveModifierType.description`, { restorePercent: this.restorePercent });
  }
}

export class CritterStatusHealModifierType extends CritterModifierType {
  override readonly isRemedy = true;

  /**
   * A fainted critter is refused even if it still has a status, as is one that is neither
   * afflicted nor confused.
   */
  constructor(localeKey: string, iconImage: string) {
    super(
      localeKey,
      iconImage,
      (type, critter) => modifierClasses.create("CritterStatusHealModifier", type, critter.id),
      { selectFilter: onlyIf((critter) => critter.hp > 0 && isUnwell(critter)) },
    );
  }

  override getDescription(): string {
    return t(`${texts}CritterStatusHealModifierType.description`);
  }
}

/** Either a number of PP or, with -1, all of them. */
function describePp(kind: string, restorePoints: number): string {
  // With 10 the number is filled into the description; with -1 another text is used that gets no
  // number.
  return restorePoints === -1 ? t(`${texts}${kind}.extra.fully`) : t(`${texts}${kind}.description`, { restorePoints });
}

export class CritterPpRestoreModifierType extends CritterMoveModifierType {
  override readonly isRemedy = true;
  readonly restorePoints: number;

  /**
   * Every critter is let through, because the decision is made on the move: a slot with no PP used
   * is refused. If the factory gets no move index, it takes the first slot.
   */
  constructor(localeKey: string, iconImage: string, restorePoints: number) {
    super(
      localeKey,
      iconImage,
      (type, critter, { moveIndex = 0 }) =>
        modifierClasses.create("CritterPpRestoreModifier", type, critter.id, moveIndex, restorePoints),
      { selectFilter: () => null, moveSelectFilter: (slot) => (isWorn(slot) ? null : noEffectText()), group: "ether" },
    );
    this.restorePoints = restorePoints;
  }

  override getDescription(): string {
    return describePp("CritterPpRestoreModifierType", this.restorePoints);
  }
}

export class CritterAllMovePpRestoreModifierType extends CritterModifierType {
  override readonly isRemedy = true;
  readonly restorePoints: number;

  /**
   * One worn move is enough to accept the critter. The moves are spread into an array so that
   * some() can be used on them.
   */
  constructor(localeKey: string, iconImage: string, restorePoints: number) {
    super(
      localeKey,
      iconImage,
      (type, critter) => modifierClasses.create("CritterAllMovePpRestoreModifier", type, critter.id, restorePoints),
      { selectFilter: onlyIf((critter) => [...getAllMoves(critter)].some(isWorn)), group: "elixir" },
    );
    this.restorePoints = restorePoints;
  }

  override getDescription(): string {
    return describePp("CritterAllMovePpRestoreModifierType", this.restorePoints);
  }
}

/**
 * Carries no remedy mark, as it raises a limit and does not restore what was used.
 */
export class CritterPpUpModifierType extends CritterMoveModifierType {
  readonly upPoints: number;

  constructor(localeKey: string, iconImage: string, upPoints: number) {
    super(
      localeKey,
      iconImage,
      (type, critter, { moveIndex = 0 }) =>
        modifierClasses.create("CritterPpUpModifier", type, critter.id, moveIndex, upPoints),
      {
        selectFilter: onlyIf(takesField),
        // Refuses moves with fewer than 5 base PP, moves already raised three times and moves
        // whose maximum is overridden. A move with 5 PP and two raises still passes, whatever
        // upPoints is.
        moveSelectFilter: (slot) =>
          slot.getMove().pp < 5 || slot.ppUp >= 3 || slot.maxPpOverride ? noEffectText() : null,
        group: "ppUp",
      },
    );
    this.upPoints = upPoints;
  }

  override getDescription(): string {
    return t(`${texts}CritterPpUpModifierType.description`, { upPoints: this.upPoints });
  }
}
