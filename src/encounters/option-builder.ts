import type { CritterType } from "../core/enums/creature";
import type { MysteryEncounterOptionMode } from "../core/enums/encounter";
import type { MoveId } from "../core/enums/move-id";
import { MysteryEncounterOption, type OptionDialogueSet, type OptionHook } from "./option";
import {
  type CanLearnMoveOptions,
  CanLearnMoveRequirement,
  type EncounterCritterRequirement,
  TypeRequirement,
} from "./requirements/critter";
import { type EncounterSceneRequirement, MoneyRequirement } from "./requirements/scene";

/** Writes an option as one chain. `MysteryEncounterOption` tells what each field means. */
// oxfmt-ignore
export class MysteryEncounterOptionBuilder {
  readonly #draft = new MysteryEncounterOption({});

  static newOptionWithMode(optionMode: MysteryEncounterOptionMode): MysteryEncounterOptionBuilder { return new MysteryEncounterOptionBuilder().#set({ optionMode }); }
  build(): MysteryEncounterOption { return new MysteryEncounterOption(this.#draft); }

  withDialogue(dialogue: OptionDialogueSet): this { return this.#set({ dialogue }); }
  withHasBestiaryProgress(hasBestiaryProgress: boolean): this { return this.#set({ hasBestiaryProgress }); }

  withSceneRequirement(requirement: EncounterSceneRequirement): this { this.#draft.requirements.push(requirement); return this; }
  withSceneMoneyRequirement(requiredMoney?: number, scalingMultiplier?: number): this { return this.withSceneRequirement(new MoneyRequirement(requiredMoney, scalingMultiplier)); }
  withPrimaryCritterRequirement(requirement: EncounterCritterRequirement): this { this.#draft.primaryCritterRequirements.push(requirement); return this; }
  withCritterTypeRequirement(types: CritterType | CritterType[], excludeFainted?: boolean, minNumberOfCritter?: number, invertQuery?: boolean): this { return this.withPrimaryCritterRequirement(new TypeRequirement(types, { excludeFainted, minNumberOfCritter, invertQuery })); }
  withCritterCanLearnMoveRequirement(moves: MoveId | MoveId[], options?: CanLearnMoveOptions): this { return this.withPrimaryCritterRequirement(new CanLearnMoveRequirement(moves, options)); }
  withSecondaryCritterRequirement(requirement: EncounterCritterRequirement, excludePrimary = true): this { this.#draft.secondaryCritterRequirements.push(requirement); return this.#set({ excludePrimaryFromSecondaryRequirements: excludePrimary }); }

  withPreOptionPhase(onPreOptionPhase: OptionHook): this { return this.#set({ onPreOptionPhase }); }
  withOptionPhase(onOptionPhase: OptionHook): this { return this.#set({ onOptionPhase }); }
  withPostOptionPhase(onPostOptionPhase: OptionHook): this { return this.#set({ onPostOptionPhase }); }

  #set(fields: Partial<MysteryEncounterOption>): this { Object.assign(this.#draft, fields); return this; }
}
