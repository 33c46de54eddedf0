/*
 * Turns a wave and the strengths of a party template into levels, one for each member, and into
 * the multipliers for their chance of items. Both go by the template the trainer answers with and
 * keep nothing between calls.
 */
import { PartyMemberStrength } from "../../core/enums/trainer";
import { globalScene } from "../../core/global-scene";
import type { TrainerPartyTemplate } from "../party-templates";
import type { Trainer } from "../trainer";

const MULTIPLIERS: Partial<Record<PartyMemberStrength, number>> = {
  [PartyMemberStrength.WEAKER]: 0.95,
  [PartyMemberStrength.WEAK]: 1,
  [PartyMemberStrength.AVERAGE]: 1.1,
  [PartyMemberStrength.STRONG]: 1.2,
  [PartyMemberStrength.STRONGER]: 1.25,
};

/** Two trainers bring a creature each at least. */
export function getPartySize(trainer: Trainer, template: TrainerPartyTemplate): number {
  return trainer.isDouble() ? Math.max(template.size, 2) : template.size;
}

export function getPartyLevels(trainer: Trainer, waveIndex: number): number[] {
  const wave = globalScene.gameMode.getWaveForDifficulty(waveIndex);
  // Grows faster the longer the run lasts: wave 50 gives 1 + 25 + 4 = 30, wave 100 gives 1 + 50 +
  // 16 = 67.
  const base = 1 + wave / 2 + (wave / 25) ** 2;
  // The template goes by the real wave, the levels by the one adjusted for difficulty.
  const template = trainer.getPartyTemplate(waveIndex);
  return Array.from({ length: getPartySize(trainer, template) }, (_, index) =>
    scale(base, wave, template.getStrength(index)),
  );
}

/** The weaker ones fall further behind with every fifty waves. */
function scale(base: number, wave: number, strength: PartyMemberStrength): number {
  const multiplier = MULTIPLIERS[strength] ?? 1;
  if (strength >= PartyMemberStrength.STRONG) {
    return Math.ceil(base * multiplier);
  }
  // The cap is the multiplier of STRONG, so those below it draw level at best: AVERAGE has 1.15 at
  // wave 50 and reaches 1.2 at wave 100.
  const caughtUp = Math.min(multiplier + 0.025 * Math.floor(wave / 25), 1.2);
  return Math.ceil(base * caughtUp) - Math.floor((wave / 50) * (PartyMemberStrength.STRONG - strength));
}

/**
 * Runs against the levels: the weaker the member, the higher its multiplier.
 */
const ITEM_CHANCES: Partial<Record<PartyMemberStrength, number>> = {
  [PartyMemberStrength.WEAKER]: 0.75,
  [PartyMemberStrength.WEAK]: 0.675,
  [PartyMemberStrength.AVERAGE]: 0.5625,
  [PartyMemberStrength.STRONG]: 0.45,
  [PartyMemberStrength.STRONGER]: 0.375,
};

export function getPartyMemberModifierChanceMultiplier(trainer: Trainer, index: number): number {
  const chance = ITEM_CHANCES[trainer.getPartyTemplate().getStrength(index)];
  if (chance === undefined) {
    console.warn("getPartyMemberModifierChanceMultiplier not defined. Using default 0");
  }
  return chance ?? 0;
}
