/*
 * Defines the items that change a critter lastingly: levels, passive, nature, moves, fusion and
 * type. As a rule a class pairs a factory, which names the modifier to make, with a filter that
 * keeps the item from being used on a critter it would do nothing for or that may not take it. Two
 * helpers are exported because candy is also handled elsewhere: getCandyLevels reads the current
 * worth from the scene, and canGrow checks the level cap.
 */
import { CritterType, type Nature, Stat } from "../../core/enums/creature";
import type { MoveId } from "../../core/enums/move-id";
import { globalScene } from "../../core/global-scene";
import { padInt } from "../../core/numbers";
import { getNatureName, getNatureStatMultiplier } from "../../core/rules/natures";
import { EFFECTIVE_STATS } from "../../core/rules/stats";
import { getTypeName } from "../../core/rules/type-chart";
import { t } from "../../core/text/i18n";
import { tmSpecies } from "../../data/learnsets/machine-moves";
import type { Critter } from "../../field/critter";
import { refuseFusion } from "../../field/critter/life/fusion";
import { allMoves } from "../../moves/all-moves";
import { takesField } from "../pools/weights";
import { canChangeLucaraType } from "../species/lucara-types";
import { modifierClasses } from "../modifier";
import { CritterModifierType, onlyIf } from "./bases";

const texts = "modifierType:ModifierType.";

/** Levels that one candy is worth at present. */
export function getCandyLevels(): number {
  // Only the first such modifier is looked at, and its stack gives the extra levels. Without one a
  // candy is worth 1 level; with a stack of 3 it is worth 4.
  const jar = globalScene.getModifiers("LevelIncrementBoosterModifier")[0];
  return 1 + (jar?.getStackCount() ?? 0);
}

/** Where squads fight, there is a highest level for candy too. */
export function canGrow({ level }: Critter): boolean {
  // The comparison is strict: with a cap of 50, level 49 may still grow and level 50 may not. A
  // mode without caps falls back to Infinity, so every level passes.
  return level < (globalScene.gameMode.levelCaps?.party ?? Infinity);
}

export class CritterLevelIncrementModifierType extends CritterModifierType {
  /**
   * Only the level before use is checked by the filter, not where the candy's levels would lead.
   */
  constructor(localeKey: string, iconImage: string) {
    super(
      localeKey,
      iconImage,
      (type, critter) => modifierClasses.create("CritterLevelIncrementModifier", type, critter.id),
      { selectFilter: onlyIf(canGrow) },
    );
  }

  override getDescription(): string {
    return t(`${texts}CritterLevelIncrementModifierType.description`, { levels: getCandyLevels() });
  }
}

export class PassiveCapsuleModifierType extends CritterModifierType {
  /**
   * Refuses a critter that has its passive already, and one that takesField turns down.
   */
  constructor(localeKey: string, iconImage: string) {
    super(localeKey, iconImage, (type, critter) => modifierClasses.create("PassiveCapsuleModifier", type, critter.id), {
      selectFilter: onlyIf((critter) => !critter.hasPassive() && takesField(critter)),
      group: "potion",
    });
  }

  override getDescription(): string {
    return t(`${texts}PassiveCapsuleModifierType.description`);
  }
}

function getMintIcon(nature: Nature): string {
  // Finds the stat that the nature multiplies by more than 1. One that raises Stat.ATK gives
  // "mint_atk"; one that raises nothing gives "mint_neutral". The comparison with undefined
  // matters, as a stat whose enum value is 0 would otherwise count as missing.
  const raised = EFFECTIVE_STATS.find((stat) => getNatureStatMultiplier(nature, stat) > 1);
  return `mint_${raised === undefined ? "neutral" : Stat[raised].toLowerCase()}`;
}

export class CritterNatureChangeModifierType extends CritterModifierType {
  readonly nature: Nature;

  /**
   * A critter that already has this nature is refused, since the mint would change nothing.
   */
  constructor(nature: Nature) {
    super(
      "",
      getMintIcon(nature),
      (type, critter) => modifierClasses.create("CritterNatureChangeModifier", type, critter.id, nature),
      { selectFilter: onlyIf((critter) => critter.getNature() !== nature), group: "mint" },
    );
    this.nature = nature;
  }

  override get name(): string {
    return t(`${texts}CritterNatureChangeModifierType.name`, { natureName: getNatureName(this.nature) });
  }

  /**
   * Unlike the name, this asks for the nature's effects on stats as well, and without BBCode
   * marks.
   */
  override getDescription(): string {
    const natureName = getNatureName(this.nature, {
      includeStatEffects: true,
      forStarterSelect: true,
      ignoreBBCode: true,
    });
    return t(`${texts}CritterNatureChangeModifierType.description`, { natureName });
  }
}

/**
 * Has no description of its own and leaves that to the base class. The critter must have at least
 * one level move to learn; the index falls back to 0 when none is given.
 */
export class RememberMoveModifierType extends CritterModifierType {
  constructor(localeKey: string, iconImage: string, group?: string) {
    super(
      localeKey,
      iconImage,
      (type, critter, { moveIndex = 0 }) => modifierClasses.create("RememberMoveModifier", type, critter.id, moveIndex),
      { selectFilter: onlyIf((critter) => takesField(critter) && critter.getLearnableLevelMoves().length > 0), group },
    );
  }
}

/** The number of a move's machine, by which it is shown; 0 for a move that no machine teaches. */
function getMachineNumber(move: MoveId): string {
  // The number is the place in the key list, counted from 1, so the third key becomes "003".
  // JavaScript lists integer-like keys in ascending order, so a machine added for a lower move id
  // shifts the numbers of all higher ones.
  const number = Object.keys(tmSpecies).indexOf(move.toString()) + 1;
  return padInt(number, 3, "0");
}

export class TmModifierType extends CritterModifierType {
  readonly moveId: MoveId;

  /**
   * The move has to exist in allMoves, because its type names the icon. A critter is accepted if
   * it may take the field, is compatible with the machine and does not have the move yet; slots in
   * the moveset may be empty, hence the optional access.
   */
  constructor(moveId: MoveId) {
    super(
      "",
      `tm_${CritterType[allMoves[moveId]!.type].toLowerCase()}`,
      (type, critter) => modifierClasses.create("TmModifier", type as TmModifierType, critter.id),
      {
        selectFilter: onlyIf(
          (critter) =>
            takesField(critter) &&
            critter.compatibleTms.includes(moveId) &&
            !critter.getMoveset(true).some((slot) => slot?.moveId === moveId),
        ),
        group: "tm",
      },
    );
    this.moveId = moveId;
  }

  override get name(): string {
    const moveName = allMoves[this.moveId]!.name;
    return t(`${texts}TmModifierType.name`, { moveId: getMachineNumber(this.moveId), moveName });
  }

  override getDescription(): string {
    // Read at each call, so switching the setting changes the text of machines that already exist.
    const kind = globalScene.enableMoveInfo ? "TmModifierTypeWithInfo" : "TmModifierType";
    return t(`${texts}${kind}.description`, { moveName: allMoves[this.moveId]!.name });
  }
}

export class FuseCritterModifierType extends CritterModifierType {
  /**
   * Fusion needs a second critter. If no partner is given, the factory returns null and makes no
   * modifier. The filter passes on refuseFusion's own answer, so the reason for a refusal can
   * differ from the usual no-effect text.
   */
  constructor(localeKey: string, iconImage: string) {
    super(
      localeKey,
      iconImage,
      (type, critter, { partner }) =>
        partner ? modifierClasses.create("FuseCritterModifier", type, critter.id, partner.id) : null,
      { selectFilter: (critter) => refuseFusion(critter) },
    );
  }

  override getDescription(): string {
    return t(`${texts}FuseCritterModifierType.description`);
  }
}

export class LucaralizeModifierType extends CritterModifierType {
  readonly lucaraType: CritterType;

  /**
   * The filter asks two things: the critter must be able to change this type at all, and it must
   * not have the shard's type already.
   */
  constructor(lucaraType: CritterType) {
    super(
      "",
      `${CritterType[lucaraType].toLowerCase()}_lucara_shard`,
      (type, critter) => modifierClasses.create("LucaralizeModifier", type, critter.id, lucaraType),
      {
        selectFilter: onlyIf((critter) => canChangeLucaraType(critter) && critter.getLucaraType() !== lucaraType),
        group: "lucara_shard",
      },
    );
    this.lucaraType = lucaraType;
  }

  override get name(): string {
    return this.#text("name");
  }

  override getDescription(): string {
    return this.#text("description");
  }

  /**
   * Both texts need only the type's name, so they share this lookup and differ in the last part of
   * the key.
   */
  #text(part: string): string {
    const lucaraType = getTypeName(this.lucaraType);
    return t(`${texts}LucaralizeModifierType.${part}`, { lucaraType });
  }

  /**
   * The type alone determines icon, texts and effect, so it is all that is needed to build an
   * equal shard.
   */
  getPregenArgs(): unknown[] {
    return [this.lucaraType];
  }
}
