import type { PlayerCritter } from "../../field/player-critter";
import type { MysteryEncounter } from "../mystery-encounter";
import type { MysteryEncounterOption } from "../option";
import type { EncounterCritterRequirement } from "./critter";
import type { DialogueToken } from "./scene";

/** What the requirements tell the texts, such as "money", "primaryName" or "option2PrimaryMove". Chooses anew. */
export function gatherTokens(encounter: MysteryEncounter): Record<string, string> {
  const own = tokensOf(encounter);
  const ofOptions = encounter.options.flatMap((option, i) => prefixed(`option${i + 1}`, tokensOf(option)));
  return Object.fromEntries([...own, ...ofOptions]);
}

function tokensOf(chooser: MysteryEncounter | MysteryEncounterOption): DialogueToken[] {
  chooser.meetsRequirements();
  return [
    ...chooser.requirements.map((requirement) => requirement.getDialogueToken()),
    ...prefixed("primary", describe(chooser.primaryCritter, chooser.primaryCritterRequirements)),
    ...prefixed("secondary", describe(chooser.secondaryCritter[0], chooser.secondaryCritterRequirements)),
  ];
}

function describe(critter: PlayerCritter | undefined, requirements: EncounterCritterRequirement[]): DialogueToken[] {
  if (!critter) {
    return [];
  }
  const telling = requirements.filter(({ invertQuery }) => !invertQuery);
  return [["name", critter.getNameToRender()], ...telling.map((requirement) => requirement.getDialogueToken(critter))];
}

function prefixed(prefix: string, tokens: DialogueToken[]): DialogueToken[] {
  return tokens.map(([name, text]) => [prefix + name.charAt(0).toUpperCase() + name.slice(1), text]);
}
