import { MysteryEncounterOptionMode } from "../core/enums/encounter";
import type { TextStyle } from "../core/enums/text-style";
import type { Critter } from "../field/critter";
import type { PlayerCritter } from "../field/player-critter";
import { choosePrimary, chooseSecondaries, qualifiesForAll } from "./requirements/choice";
import type { EncounterCritterRequirement } from "./requirements/critter";
import type { EncounterSceneRequirement } from "./requirements/scene";
import type { DialogueLine } from "./texts";

/** Keys of the texts. */
export interface OptionDialogueSet {
  buttonLabel?: string;
  buttonTooltip?: string;
  /** While the requirements are not met. */
  disabledButtonLabel?: string;
  /** While the option can't be chosen. */
  disabledButtonTooltip?: string;
  /** Before the list that follows the choice of a creature. */
  secondOptionPrompt?: string;
  selected?: DialogueLine[];
  style?: TextStyle;
}

/** Its draws are seeded only until it first waits. */
export type OptionHook = () => boolean | void | Promise<boolean | void>;

/** How a further choice within an encounter differs from the first. */
export interface OptionSelectSettings {
  overrideOptions?: MysteryEncounterOption[];
  hideDescription?: boolean;
  /** It does, unless this is false. */
  slideInDescription?: boolean;
  startingCursorIndex?: number;
}

/** One of the two to four things a player can do about an encounter. */
export class MysteryEncounterOption {
  optionMode = MysteryEncounterOptionMode.DEFAULT;
  requirements: EncounterSceneRequirement[] = [];
  primaryCritterRequirements: EncounterCritterRequirement[] = [];
  secondaryCritterRequirements: EncounterCritterRequirement[] = [];
  excludePrimaryFromSecondaryRequirements = false;
  /** It may add to the bestiary. */
  hasBestiaryProgress = false;
  dialogue?: OptionDialogueSet;
  /** Before the `selected` lines. False takes the choice back, and the hook leaves the player on the option screen. */
  onPreOptionPhase?: OptionHook;
  /** Starts a battle, leaves the encounter or offers a further choice. */
  onOptionPhase?: OptionHook;
  /** After the rewards. False holds the outro back. */
  onPostOptionPhase?: OptionHook;
  primaryCritter?: PlayerCritter;
  secondaryCritter: PlayerCritter[] = [];

  constructor(source: Partial<MysteryEncounterOption>) {
    Object.assign(this, source);
  }

  /** It can't be chosen while its requirements are not met. */
  get canBeDisabled(): boolean {
    const { DISABLED_OR_DEFAULT, DISABLED_OR_SPECIAL } = MysteryEncounterOptionMode;
    return this.optionMode === DISABLED_OR_DEFAULT || this.optionMode === DISABLED_OR_SPECIAL;
  }

  /** It stands out while its requirements are met. */
  get canBeSpecial(): boolean {
    const { DEFAULT_OR_SPECIAL, DISABLED_OR_SPECIAL } = MysteryEncounterOptionMode;
    return (
      this.hasRequirements() && (this.optionMode === DEFAULT_OR_SPECIAL || this.optionMode === DISABLED_OR_SPECIAL)
    );
  }

  hasRequirements(): boolean {
    return [this.requirements, this.primaryCritterRequirements, this.secondaryCritterRequirements].flat().length > 0;
  }

  meetsRequirements(): boolean {
    return (
      this.requirements.every((requirement) => requirement.meetsRequirement()) &&
      this.meetsSupportingRequirementAndSupportingCritterSelected() &&
      this.meetsPrimaryRequirementAndPrimaryCritterSelected()
    );
  }

  critterMeetsPrimaryRequirements(critter: Critter): boolean {
    return qualifiesForAll(critter, this.primaryCritterRequirements);
  }

  /** Of those who qualify it takes the first. */
  meetsPrimaryRequirementAndPrimaryCritterSelected(): boolean {
    return (
      this.primaryCritterRequirements.length === 0 ||
      choosePrimary(this, this.excludePrimaryFromSecondaryRequirements, () => 0)
    );
  }

  meetsSupportingRequirementAndSupportingCritterSelected(): boolean {
    return chooseSecondaries(this);
  }
}
