/*
 * Turns positional rows of values into records for a species and its forms, then answers questions
 * about them, mostly by handing the record or its number to helper modules. Forms are built first
 * and stay incomplete until the species that receives them stamps them with its number, their
 * place in the list and its generation. The base class serves both kinds of record, which part
 * ways at `getFormSpriteKey`: a species looks the key up by form index, a form gives its own. A
 * species also holds its localised name, which `localize` can look up again.
 */
import type { AnySound } from "../../battle/scene/sounds";
import type { AbilityId } from "../../core/enums/ability-id";
import type { CritterType, GrowthRate, Region, Stat } from "../../core/enums/creature";
import type { MoveId } from "../../core/enums/move-id";
import type { SpeciesId } from "../../core/enums/species-id";
import type { PartyMemberStrength } from "../../core/enums/trainer";
import { uncatchableSpecies } from "../biomes/uncatchable-species";
import * as abilities from "./abilities";
import * as assets from "./assets";
import * as forms from "./forms";
import * as lineage from "./lineage";
import * as moves from "./moves";
import * as names from "./names";
import * as regions from "./regions";
import * as stages from "./stages";

/** Types to base experience, in the order in which all constructors here take them. */
export type BattleData = [
  type1: CritterType,
  type2: CritterType | null,
  height: number,
  weight: number,
  ability1: AbilityId,
  ability2: AbilityId,
  abilityHidden: AbilityId,
  baseTotal: number,
  baseHp: number,
  baseAtk: number,
  baseDef: number,
  baseSpatk: number,
  baseSpdef: number,
  baseSpd: number,
  catchRate: number,
  baseFriendship: number,
  baseExp: number,
];

/** What a species and each of its forms have in common. Records are shared and never change. */
// oxfmt-ignore
export abstract class CritterSpeciesForm {
  /**
   * Still unset when this constructor ends. A species fills it in right after `super`, but a form
   * gets it from the species that takes it in, so lineage, region and move lookups on a form must
   * wait until then.
   */
  speciesId!: SpeciesId;
  /**
   * The species constructor leaves its own at 0 and numbers its forms, so a method that defaults
   * to this value means the first form when called on a species.
   */
  formIndex = 0;
  generation = 0;

  readonly type1: CritterType;
  readonly type2: CritterType | null;
  /** In metres. */
  readonly height: number;
  /** In kilograms. */
  readonly weight: number;
  readonly ability1: AbilityId;
  readonly ability2: AbilityId;
  readonly abilityHidden: AbilityId;
  /**
   * Taken from the data as given; it is not checked against the six stats here.
   */
  readonly baseTotal: number;
  /** By `Stat`, from HP to speed. */
  readonly baseStats: number[];
  readonly catchRate: number;
  readonly baseFriendship: number;
  readonly baseExp: number;
  /** Females have pictures of their own. */
  readonly genderDiffs: boolean;
  /**
   * False on a species' own record; the choice is stored on its forms.
   */
  readonly isStarterSelectable: boolean;

  constructor(data: BattleData, genderDiffs: boolean, isStarterSelectable: boolean) {
    // Eight values are named, so `rest` keeps the last nine: the six stats at 0 to 5, then catch
    // rate, friendship and experience at 6 to 8.
    const [type1, type2, height, weight, ability1, ability2, abilityHidden, baseTotal, ...rest] = data;
    this.type1 = type1;
    this.type2 = type2;
    this.height = height;
    this.weight = weight;
    this.ability1 = ability1;
    // A species without a second ability repeats its first, so slot 1 can be rolled or shown
    // without a check for none.
    this.ability2 = ability2 || ability1;
    this.abilityHidden = abilityHidden;
    this.baseTotal = baseTotal;
    // The order must match the numbers of `Stat`, because `getBaseStat` uses the stat directly as
    // an index.
    this.baseStats = rest.slice(0, 6);
    [this.catchRate, this.baseFriendship, this.baseExp] = rest.slice(6) as [number, number, number];
    this.genderDiffs = genderDiffs;
    this.isStarterSelectable = isStarterSelectable;
  }

  /**
   * Called without an index, a species answers for its first form and a form for itself;
   * `getBaseExp` relies on this.
   */
  abstract getFormSpriteKey(formIndex?: number): string;

  // Lineage
  getRootSpeciesId(forStarter = false): SpeciesId { return lineage.getRootSpeciesId(this.speciesId, forStarter); }
  getRegion(): Region { return regions.getRegion(this.speciesId); }
  isRegional(): boolean { return regions.isRegional(this.speciesId); }
  isRareRegional(): boolean { return regions.isRareRegional(this.speciesId); }
  /**
   * A generation above 9 counts only where the species evolves from another one.
   */
  isObtainable(): boolean { return this.generation <= 9 || lineage.hasPrevolution(this.speciesId); }
  isCatchable(): boolean { return this.isObtainable() && !uncatchableSpecies.includes(this.speciesId); }
  isTrainerForbidden(): boolean { return regions.isTrainerForbidden(this.speciesId); }

  // Battle data
  isOfType(type: CritterType): boolean { return this.type1 === type || this.type2 === type; }
  /**
   * Holds for the six stats from HP to speed. Any other stat yields undefined, which the assertion
   * hides from the compiler.
   */
  getBaseStat(stat: Stat): number { return this.baseStats[stat]!; }
  /**
   * The result is not rounded: a base of 200 becomes 300 for a form that gains, but 175 becomes
   * 262.5.
   */
  getBaseExp(): number { return this.baseExp * (forms.gainsExp(this.getFormSpriteKey()) ? 1.5 : 1); }

  // Abilities and moves
  getAbilityCount(): number { return this.abilityHidden ? 3 : 2; }
  /**
   * 0 and 1 pick the ordinary abilities, and 2 or any other index falls through to the hidden one,
   * even where there is none. Keep the index below `getAbilityCount` to avoid that.
   */
  getAbility(index: number): AbilityId { return [this.ability1, this.ability2][index] ?? this.abilityHidden; }
  getPassiveAbility(formIndex = this.formIndex): AbilityId { return abilities.getPassiveAbility(this.speciesId, formIndex); }
  /** Pairs of level and move, as a copy that the caller may change. */
  getLevelMoves(): [number, MoveId][] { return [...moves.getLevelMoves(this)]; }
  validateStarterMoveset(moveset: MoveId[], eggMoveBits: number, eggMoveOverride?: MoveId[]): boolean { return moves.validateStarterMoveset(this, moveset, eggMoveBits, eggMoveOverride); }

  // Pictures and sounds
  getSpriteId(look?: assets.SpeciesLook): string { return assets.getSpriteId(this, look); }
  /**
   * The atlas path is built from the id without this prefix, so key and id are not
   * interchangeable.
   */
  getSpriteKey(look?: assets.SpeciesLook): string { return `critter__${this.getSpriteId(look)}`; }
  getSpriteAtlasPath(look?: assets.SpeciesLook): string { return assets.getSpriteAtlasPath(this.getSpriteId(look)); }
  getVariantDataIndex(formIndex?: number): string | number { return assets.getVariantDataIndex(this, formIndex); }
  getIconAtlasKey(look?: assets.SpeciesLook): string { return assets.getIconAtlasKey(this, look); }
  getIconId(look?: assets.SpeciesLook): string { return assets.getIconId(this, look); }
  getCryKey(formIndex?: number): string { return assets.getCryKey(this.speciesId, formIndex); }
  /** Settles when pictures, animation and colours are ready; without `startLoad` at once, and they come with the next load. */
  loadAssets(look?: assets.SpeciesLook & { startLoad?: boolean }): Promise<void> { return assets.loadAssets(this, look); }
  cry(soundConfig?: Phaser.Types.Sound.SoundConfig, ignorePlay?: boolean): AnySound { return assets.cry(this, soundConfig, ignorePlay); }
  generateCandyColors(): number[][] { return assets.generateCandyColors(this); }
}

/** A species, with the battle data of its default form. */
// oxfmt-ignore
export class CritterSpecies extends CritterSpeciesForm {
  readonly subLegendary: boolean;
  readonly legendary: boolean;
  readonly mythical: boolean;
  /** The category in English, such as "Paradox Critter". */
  readonly species: string;
  readonly growthRate: GrowthRate;
  /** None for a genderless species. */
  readonly malePercent: number | null;
  readonly canChangeForm: boolean;
  /**
   * A form's position here is its `formIndex`. The list may be empty, and then the sprite key of
   * the species is an empty string.
   */
  readonly forms: CritterForm[];
  /** In the player's language. */
  name!: string;

  // oxlint-disable-next-line max-params -- a row of the table
  constructor(
    speciesId: SpeciesId,
    generation: number,
    subLegendary: boolean,
    legendary: boolean,
    mythical: boolean,
    species: string,
    ...rest: [
      ...data: BattleData,
      growthRate: GrowthRate,
      malePercent: number | null,
      genderDiffs: boolean,
      canChangeForm?: boolean,
      ...forms: CritterForm[],
    ]
  ) {
    // Behind the 17 battle values stand growth rate at 17, male percentage at 18, gender
    // differences at 19, the form change flag at 20 and the forms from 21 on. The flag must be
    // passed whenever forms follow, or the first form would be taken for it.
    const [growthRate, malePercent, genderDiffs, canChangeForm = false, ...formList] = rest.slice(17) as [
      GrowthRate,
      number | null,
      boolean,
      boolean?,
      ...CritterForm[],
    ];
    super(rest.slice(0, 17) as BattleData, genderDiffs, false);
    this.speciesId = speciesId;
    this.generation = generation;
    this.subLegendary = subLegendary;
    this.legendary = legendary;
    this.mythical = mythical;
    this.species = species;
    this.growthRate = growthRate;
    this.malePercent = malePercent;
    this.canChangeForm = canChangeForm;
    this.forms = formList;
    // Needs `speciesId`, so it comes after that assignment. The text is looked up during
    // construction, which is why the language must be loaded first.
    this.localize();
    // Completes the forms in place. A form object must therefore belong to one species: passing it
    // to a second would overwrite its number and index.
    formList.forEach((form, index) => {
      form.speciesId = speciesId;
      form.formIndex = index;
      form.generation = generation;
    });
  }

  // Names
  localize(): void { this.name = names.localizeSpecies(this.speciesId); }
  /**
   * Without an index this is the bare species name, whatever forms exist.
   */
  getName(formIndex?: number): string { return names.getName(this, formIndex); }
  getDescription(): string { return names.getDescription(this); }
  getExpandedSpeciesName(): string { return names.getExpandedSpeciesName(this); }
  getFormNameToDisplay(formIndex = 0, append = false): string { return names.getFormNameToDisplay(this, formIndex, append); }

  isLegend(): boolean { return this.subLegendary || this.legendary || this.mythical; }

  // Forms and variants
  override getFormSpriteKey(formIndex?: number): string { return forms.getSpeciesFormSpriteKey(this, formIndex); }
  hasVariants(): boolean { return forms.hasVariants(this); }
  getFullUnlocksData(): bigint { return forms.getFullUnlocksData(this); }
  getCompatibleFusionSpeciesFilter(): (species: CritterSpecies) => boolean { return lineage.getCompatibleFusionSpeciesFilter(this); }

  // The stage that suits a level
  getSpeciesForLevel(level: number, choice?: stages.StageChoice): SpeciesId { return stages.getSpeciesForLevel(this, level, choice); }
  getWildSpeciesForLevel(level: number, choice: stages.WildStageChoice): SpeciesId { return stages.getWildSpeciesForLevel(this, level, choice); }
  /**
   * The same choice as `getSpeciesForLevel`, with the trainer rules switched on and the wave taken
   * as 0 if the caller gives none.
   */
  getTrainerSpeciesForLevel(level: number, allowEvolving: boolean | undefined, strength: PartyMemberStrength, currentWave = 0): SpeciesId { return this.getSpeciesForLevel(level, { allowEvolving, forTrainer: true, strength, currentWave }); }
  /**
   * Depends on the strength alone; the species plays no part.
   */
  getStrengthLevelDiff(strength: PartyMemberStrength): number { return stages.getStrengthLevelDiff(strength); }
  getEvolutionLevels(): [SpeciesId, number][] { return stages.getEvolutionLevels(this.speciesId); }
  getPrevolutionLevels(): [SpeciesId, number][] { return stages.getPrevolutionLevels(this); }
  getSimulatedEvolutionChain(currentLevel: number, isTrainer = false, isBoss = false, isPlayer = false): [SpeciesId, number][] { return stages.getSimulatedEvolutionChain(this, currentLevel, isTrainer, isBoss, isPlayer); }
}

/** One of the forms of a species; its index is its place in the species' list. */
export class CritterForm extends CritterSpeciesForm {
  /** In English. */
  readonly formName: string;
  /** Empty for the plain form. */
  readonly formKey: string;
  /** Where the pictures are shared with another form. */
  readonly formSpriteKey: string | null;
  /** Never counts as unlocked. */
  readonly isUnobtainable: boolean;

  constructor(
    formName: string,
    formKey: string,
    ...rest: [
      ...data: BattleData,
      genderDiffs?: boolean,
      formSpriteKey?: string | null,
      isStarterSelectable?: boolean,
      isUnobtainable?: boolean,
    ]
  ) {
    // Defaults stand in for undefined only, so trailing values may be left off. They sit at 17 to
    // 20, straight after the battle data.
    const [genderDiffs = false, formSpriteKey = null, isStarterSelectable = false, isUnobtainable = false] = rest.slice(
      17,
    ) as [boolean?, (string | null)?, boolean?, boolean?];
    // A form with an empty key can be chosen for a starter whatever the flag says; one with a key
    // needs the flag.
    super(rest.slice(0, 17) as BattleData, genderDiffs, isStarterSelectable || !formKey);
    this.formName = formName;
    this.formKey = formKey;
    this.formSpriteKey = formSpriteKey;
    this.isUnobtainable = isUnobtainable;
  }

  override getFormSpriteKey(_formIndex?: number): string {
    // `gainsExp` is asked about this same key, so a form that borrows pictures is also judged by
    // the borrowed key when experience is worked out.
    return this.formSpriteKey ?? this.formKey;
  }
}
