import { BattleSpec } from "../core/enums/battle";
import type { TrainerType } from "../core/enums/trainer-type";
import { trainerTypeDialogue, type Speech } from "./table/dialogue";
import { trainerConfigs } from "./trainer-configs";

/** What the last enemy says, and what is said as each of its forms falls. */
export const battleSpecDialogue = {
  [BattleSpec.FINAL_BOSS]: {
    encounter: "battleSpecDialogue:encounter",
    firstStageWin: "battleSpecDialogue:firstStageWin",
    secondStageWin: "battleSpecDialogue:secondStageWin",
  },
};

/** Gives each type of trainer what it says. */
export function initTrainerTypeDialogue(): void {
  for (const [type, entry] of Object.entries(trainerTypeDialogue)) {
    const config = trainerConfigs[Number(type) as TrainerType];
    if (config) {
      const speeches: Speech[] = Array.isArray(entry) ? entry : [entry];
      const [own, female] = speeches.filter(({ isDouble }) => !isDouble);
      const double = speeches.find(({ isDouble }) => isDouble);
      config.encounterMessages = own?.encounter ?? [];
      config.victoryMessages = own?.victory ?? [];
      config.defeatMessages = own?.defeat ?? [];
      config.femaleEncounterMessages = female?.encounter;
      config.femaleVictoryMessages = female?.victory;
      config.femaleDefeatMessages = female?.defeat;
      config.doubleEncounterMessages = double?.encounter ?? config.doubleEncounterMessages;
      config.doubleVictoryMessages = double?.victory ?? config.doubleVictoryMessages;
      config.doubleDefeatMessages = double?.defeat ?? config.doubleDefeatMessages;
    }
  }
}

/** The face that a text asks its speaker to make, as "@c{…}". */
export function getCharVariantFromDialogue(message: string): string {
  return /@c\{(.*?)\}/.exec(message)?.[1] ?? "neutral";
}
