import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import type { BattleStat } from "../../../core/rules/stats";
import type { Critter } from "../../../field/critter";
import { tell } from "../../moments";

// Gathers what a mirror herb will copy: all of a turn's waiting raises at once.

export function offerRaises(raised: Critter, stats: BattleStat[], changes: number[]): void {
  const holders = raised.getOpponents().filter((opponent) => opponent.hasActiveMirrorHerb());
  for (const holder of holders) {
    accumulateMirrorHerbCopies(holder, stats, changes);
  }
  if (!hasPendingMirrorHerbRelevantPhase(raised.isPlayer())) {
    holders.forEach((critter) => tell("raisesSettled", { critter }));
  }
}

function accumulateMirrorHerbCopies(holder: Critter, stats: BattleStat[], changes: number[]): void {
  const copies = (holder.turnData.mirrorHerbCopiedStages ??= {});
  stats.forEach((stat, i) => {
    if (changes[i]! > 0) {
      copies[stat] = (copies[stat] ?? 0) + changes[i]!;
    }
  });
}

function hasPendingMirrorHerbRelevantPhase(isPlayer: boolean): boolean {
  return (
    globalScene.findPhase((phase) => phases.is(phase, "StatStageChangePhase") && phase.isOriginalRaise(isPlayer)) !==
    undefined
  );
}
