import { MysteryEncounterType } from "../../src/core/enums/encounter";
import { leaveEncounterWithoutBattle } from "../../src/encounters/battle/flow";
import { MysteryEncounter } from "../../src/encounters/mystery-encounter";
import { MysteryEncounterOption } from "../../src/encounters/option";

/** One that leaves, unless it is told otherwise. */
export const option = (fields: Partial<MysteryEncounterOption> = {}): MysteryEncounterOption =>
  new MysteryEncounterOption({ onOptionPhase: () => leaveEncounterWithoutBattle(), ...fields });

/** An encounter whose first option is the one given. */
export const madeUp = (
  first: Partial<MysteryEncounterOption> = {},
  rest: Partial<MysteryEncounter> = {},
): MysteryEncounter =>
  new MysteryEncounter({
    encounterType: MysteryEncounterType.FIGHT_OR_FLIGHT,
    options: [option(first), option()],
    ...rest,
  });
