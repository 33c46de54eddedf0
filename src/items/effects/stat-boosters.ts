import { Stat } from "../../core/enums/creature";
import type { SpeciesId } from "../../core/enums/species-id";
import { globalScene } from "../../core/global-scene";
import { critterEvolutions } from "../../data/evolutions/critter-evolutions";
import type { Critter } from "../../field/critter";
import { CritterHeldItemModifier, type HolderQuestion } from "../held-item";
import { getSpeciesIds, isOfSpecies } from "../species/holder-species";
import { modifierClasses, type PersistentModifier } from "../modifier";
import type { ModifierType } from "../modifier-type";
import { speciesBoosters } from "../species/species-boosters";

interface StatQuestion extends HolderQuestion<number> {
  stat: Stat;
}

/** Multiplies some of the holder's stats in battle. */
export class StatBoosterModifier extends CritterHeldItemModifier {
  readonly stats: Stat[];
  readonly multiplier: number;

  constructor(type: ModifierType, critterId: number, stats: Stat[], multiplier: number, stackCount?: number) {
    super(type, critterId, stackCount);
    this.stats = stats;
    this.multiplier = multiplier;
  }

  override getArgs(): unknown[] {
    return [this.critterId, this.stats, this.multiplier];
  }

  override shouldApply(question: StatQuestion): boolean {
    return this.stats.includes(question.stat) && super.shouldApply(question);
  }

  override answer(stat: StatQuestion): void {
    stat.value *= this.multiplier;
  }

  override getMaxHeldItemCount(): number {
    return 1;
  }
}
modifierClasses.register("StatBoosterModifier", StatBoosterModifier);

const canEvolve = (species: SpeciesId): boolean => species in critterEvolutions;

/** Helps creatures that aren't fully grown; one half of a fusion brings half of the help. */
export class EvolutionStatBoosterModifier extends StatBoosterModifier {
  override shouldApply(question: StatQuestion): boolean {
    return super.shouldApply(question) && !question.critter.isMax();
  }

  override answer(stat: StatQuestion): void {
    const halves = getSpeciesIds(stat.critter);
    const share = halves.filter(canEvolve).length / halves.length;
    stat.value *= 1 + (this.multiplier - 1) * share;
  }
}
modifierClasses.register("EvolutionStatBoosterModifier", EvolutionStatBoosterModifier);

/** Works for a few species only. */
export class SpeciesStatBoosterModifier extends StatBoosterModifier {
  readonly species: SpeciesId[];

  // oxlint-disable-next-line max-params -- the order of the saved arguments
  constructor(
    type: ModifierType,
    critterId: number,
    stats: Stat[],
    multiplier: number,
    species: SpeciesId[],
    stackCount?: number,
  ) {
    super(type, critterId, stats, multiplier, stackCount);
    this.species = species;
  }

  override getArgs(): unknown[] {
    return [...super.getArgs(), this.species];
  }

  override shouldApply(question: StatQuestion): boolean {
    return super.shouldApply(question) && isOfSpecies(question.critter, this.species);
  }

  contains(species: SpeciesId, stat: Stat): boolean {
    return this.species.includes(species) && this.stats.includes(stat);
  }
}
modifierClasses.register("SpeciesStatBoosterModifier", SpeciesStatBoosterModifier);

/** A club that can be held with others of its kind, though only one of them is swung. */
export class StackableThickClubModifier extends SpeciesStatBoosterModifier {
  constructor(type: ModifierType, critterId: number, stackCount?: number) {
    const { stats, multiplier, species } = speciesBoosters.THICK_CLUB;
    super(type, critterId, stats, multiplier, species, stackCount);
  }

  override getArgs(): unknown[] {
    return [this.critterId];
  }

  override getMaxHeldItemCount(): number {
    return 14;
  }
}
modifierClasses.register("StackableThickClubModifier", StackableThickClubModifier);

/** A boost of half a stat that has its price. */
abstract class RestrictingBoosterModifier extends StatBoosterModifier {
  override readonly isHandled = true;

  constructor(type: ModifierType, critterId: number, stat: Stat, stackCount?: number) {
    super(type, critterId, [stat], 1.5, stackCount);
  }

  override getArgs(): unknown[] {
    return [this.critterId];
  }
}

/** Strengthens one stat and holds its holder to one move. */
export abstract class ChoiceItemModifier extends RestrictingBoosterModifier {}
modifierClasses.register("ChoiceItemModifier", ChoiceItemModifier);

export class ChoiceBandModifier extends ChoiceItemModifier {
  constructor(type: ModifierType, critterId: number, stackCount?: number) {
    super(type, critterId, Stat.ATK, stackCount);
  }
}
modifierClasses.register("ChoiceBandModifier", ChoiceBandModifier);

export class ChoiceScarfModifier extends ChoiceItemModifier {
  constructor(type: ModifierType, critterId: number, stackCount?: number) {
    super(type, critterId, Stat.SPD, stackCount);
  }
}
modifierClasses.register("ChoiceScarfModifier", ChoiceScarfModifier);

export class ChoiceSpecsModifier extends ChoiceItemModifier {
  constructor(type: ModifierType, critterId: number, stackCount?: number) {
    super(type, critterId, Stat.SPATK, stackCount);
  }
}
modifierClasses.register("ChoiceSpecsModifier", ChoiceSpecsModifier);

/** Protects its holder and keeps it from moves that don't attack. */
export class AssaultVestModifier extends RestrictingBoosterModifier {
  constructor(type: ModifierType, critterId: number, stackCount?: number) {
    super(type, critterId, Stat.SPDEF, stackCount);
  }

  override add(modifiers: PersistentModifier[], virtual: boolean): boolean {
    const isAdded = super.add(modifiers, virtual);
    const holder = this.getCritter();
    if (isAdded && !virtual && holder) {
      allowChosenMove(holder);
    }
    return isAdded;
  }
}
modifierClasses.register("AssaultVestModifier", AssaultVestModifier);

/** What the holder was told before the vest came, it may still do. */
function allowChosenMove(holder: Critter): void {
  const command = globalScene.currentBattle?.turnCommands[holder.getBattlerIndex()];
  if (!command || holder.turnData.acted) {
    return;
  }
  const move = holder.getMoveset()[command.cursor ?? -1]?.moveId ?? command.move?.move;
  if (command.move && move) {
    command.move.ignoreAssaultVest = true;
    holder.turnData.selectedMoveIgnoresAssaultVest = move;
  }
}

declare module "../modifier" {
  interface ModifierClasses {
    StatBoosterModifier: typeof StatBoosterModifier;
    EvolutionStatBoosterModifier: typeof EvolutionStatBoosterModifier;
    SpeciesStatBoosterModifier: typeof SpeciesStatBoosterModifier;
    StackableThickClubModifier: typeof StackableThickClubModifier;
    ChoiceItemModifier: typeof ChoiceItemModifier;
    ChoiceBandModifier: typeof ChoiceBandModifier;
    ChoiceScarfModifier: typeof ChoiceScarfModifier;
    ChoiceSpecsModifier: typeof ChoiceSpecsModifier;
    AssaultVestModifier: typeof AssaultVestModifier;
  }
}
