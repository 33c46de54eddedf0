import type { SpeciesId } from "../../core/enums/species-id";
import type { Critter } from "../../field/critter";
import { CaughtEvolutionCondition } from "../evolutions/conditions";
import { joinTerms } from "../evolutions/evolution";
import type { FormChangeTrigger, FormChangeTriggerName, FormChangeTriggers } from "./triggers";

/** What a form change asks for beside its trigger. */
export class SpeciesFormChangeCondition {
  readonly predicate: (critter: Critter) => boolean;
  readonly enforceFunc: ((critter: Critter) => void) | null;

  constructor(predicate: (critter: Critter) => boolean, enforceFunc: ((critter: Critter) => void) | null = null) {
    this.predicate = predicate;
    this.enforceFunc = enforceFunc;
  }

  /** Empty where the bestiary has nothing to tell. */
  get description(): string {
    return "";
  }
}

class CaughtFormChangeCondition extends SpeciesFormChangeCondition {
  readonly #caught: CaughtEvolutionCondition;

  constructor(species: SpeciesId) {
    const caught = new CaughtEvolutionCondition(species);
    super(caught.predicate);
    this.#caught = caught;
  }

  override get description(): string {
    return this.#caught.description;
  }
}

/** Holds once the player has caught the species. */
export function getSpeciesDependentFormChangeCondition(species: SpeciesId): SpeciesFormChangeCondition {
  return new CaughtFormChangeCondition(species);
}

/** One way from one form of a species to another. */
export class SpeciesFormChange {
  readonly speciesId: SpeciesId;
  readonly preFormKey: string;
  readonly formKey: string;
  readonly trigger: FormChangeTrigger;
  /** Without the scene that shows it. */
  readonly quiet: boolean;
  readonly conditions: SpeciesFormChangeCondition[];

  constructor(
    speciesId: SpeciesId,
    preFormKey: string,
    formKey: string,
    trigger: FormChangeTrigger,
    { quiet = false, conditions = [] }: { quiet?: boolean; conditions?: SpeciesFormChangeCondition[] } = {},
  ) {
    this.speciesId = speciesId;
    this.preFormKey = preFormKey;
    this.formKey = formKey;
    this.trigger = trigger;
    this.quiet = quiet;
    this.conditions = conditions;
  }

  /** What the player has to do. */
  get description(): string {
    return joinTerms([this.trigger.description, ...this.conditions.map(({ description }) => description)]);
  }

  canChange(critter: Critter): boolean {
    return (
      critter.species.speciesId === this.speciesId &&
      critter.species.forms[critter.formIndex]?.formKey === this.preFormKey &&
      this.conditions.every(({ predicate }) => predicate(critter)) &&
      this.trigger.canChange(critter)
    );
  }

  /** The trigger if it is of the named kind; of a compound one the part that is. */
  findTrigger<K extends FormChangeTriggerName>(name: K): FormChangeTriggers[K] | undefined {
    return this.trigger.find(name) as FormChangeTriggers[K] | undefined;
  }
}
