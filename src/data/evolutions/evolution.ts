import { type Gender, SpeciesWildEvolutionDelay } from "../../core/enums/creature";
import { EvolutionItem } from "../../core/enums/evolution-item";
import type { SpeciesId } from "../../core/enums/species-id";
import { t } from "../../core/text/i18n";
import type { SpeciesEvolutionCondition } from "./conditions";

/** From here on evolution items are rare. */
const FIRST_RARE_ITEM = 51;

interface EvolutionTerms {
  preFormKey?: string | null;
  evoFormKey?: string | null;
  item?: EvolutionItem | null;
  condition?: SpeciesEvolutionCondition | null;
  wildDelay?: SpeciesWildEvolutionDelay | null;
  gender?: Gender;
}

/** All that a change asks for, in one line. */
export function joinTerms(terms: string[]): string {
  return terms
    .filter(Boolean)
    .map((term, i) => (i === 0 ? term : term.slice(0, 1).toLowerCase() + term.slice(1)))
    .join(t("critterEvolutions:connector"));
}

/** How one species becomes another. The source is the key under which the record stands in the table. */
export class SpeciesFormEvolution {
  readonly speciesId: SpeciesId;
  /** The form it must have; none for any form. Either both form keys are none or neither. */
  readonly preFormKey: string | null;
  /** The form it takes; none keeps the form's index. */
  readonly evoFormKey: string | null;
  /** 1 asks for no level. */
  readonly level: number;
  readonly item: EvolutionItem;
  readonly condition: SpeciesEvolutionCondition | null;
  readonly wildDelay: SpeciesWildEvolutionDelay;
  /** The one it takes; within a line it keeps its own. */
  readonly gender?: Gender;
  #description?: string;

  constructor(speciesId: SpeciesId, level: number, terms: EvolutionTerms = {}) {
    const { preFormKey, evoFormKey, item, condition, wildDelay, gender } = terms;
    this.speciesId = speciesId;
    this.preFormKey = preFormKey ?? null;
    this.evoFormKey = evoFormKey ?? null;
    this.level = level;
    this.item = item ?? EvolutionItem.NONE;
    this.condition = condition ?? null;
    this.wildDelay = wildDelay ?? SpeciesWildEvolutionDelay.NONE;
    this.gender = gender;
  }

  /** What the player has to do, composed once. */
  get description(): string {
    return (this.#description ??= this.#describe());
  }

  #describe(): string {
    return joinTerms([
      this.level > 1 ? `${t("critterEvolutions:level")} ${this.level}` : "",
      this.item === EvolutionItem.NONE ? "" : this.#describeItem(),
      this.condition?.description ?? "",
    ]);
  }

  #describeItem(): string {
    const name = t(`modifierType:EvolutionItem.${EvolutionItem[this.item]}`);
    const tier = t(this.item >= FIRST_RARE_ITEM ? "critterEvolutions:ULTRA" : "critterEvolutions:GREAT");
    return t("common:withNote", { text: t("critterEvolutions:using") + name, note: tier });
  }
}

/** An evolution of the other half of a fused creature, whose own species stays. */
export class FusionSpeciesFormEvolution extends SpeciesFormEvolution {
  readonly primarySpeciesId: SpeciesId;

  constructor(primarySpeciesId: SpeciesId, evolution: SpeciesFormEvolution) {
    super(evolution.speciesId, evolution.level, evolution);
    this.primarySpeciesId = primarySpeciesId;
  }
}
