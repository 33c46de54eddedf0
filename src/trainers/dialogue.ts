import { BattleSpec } from "../core/enums/battle";
import type { TrainerType } from "../core/enums/trainer-type";
import { globalScene } from "../core/global-scene";
import { randSeedItem } from "../core/random";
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

interface Said {
  wave: number;
  line: string;
  /** What was said from the list in an earlier wave. */
  before?: string;
}
const lastSaid = new WeakMap<string[], Said>();

/** One of the lines: the same whenever a wave is begun again, and not the one that an earlier wave has heard last. */
export function pickLine(lines: string[]): string {
  const wave = globalScene.currentBattle!.waveIndex;
  const last = lastSaid.get(lines);
  const before = last && (last.wave < wave ? last.line : last.wave === wave ? last.before : undefined);
  const others = lines.filter((other) => other !== before);
  let line = "";
  globalScene.executeWithSeedOffset(() => (line = randSeedItem(others.length > 0 ? others : lines)), wave);
  lastSaid.set(lines, { wave, line, before });
  return line;
}
