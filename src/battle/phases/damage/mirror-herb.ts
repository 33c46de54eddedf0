import { globalScene } from "../../../core/global-scene";
import type { BattleStat } from "../../../core/rules/stats";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import { phases } from "../../phase";

// A mirror herb copies what the other side has raised: once a wave, and all of a turn's waiting raises at once.

export function offerRaises(raised: Critter, stats: BattleStat[], changes: number[]): void {
  const holders = raised.getOpponents().filter((opponent) => opponent.hasActiveMirrorHerb());
  for (const holder of holders) {
    accumulateMirrorHerbCopies(holder, stats, changes);
  }
  if (!hasPendingMirrorHerbRelevantPhase(raised.isPlayer())) {
    holders.forEach(tryApplyMirrorHerbCopy);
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

function tryApplyMirrorHerbCopy(holder: Critter): void {
  const copies = Object.entries(holder.turnData.mirrorHerbCopiedStages ?? {});
  holder.turnData.mirrorHerbCopiedStages = undefined;
  const { battleData } = holder;
  const herb = holder.getActiveItem("MirrorHerbModifier");
  if (!herb || copies.length === 0 || !battleData || battleData.mirrorHerbUsedThisWave) {
    return;
  }
  battleData.mirrorHerbUsedThisWave = true;
  globalScene.updateModifiers(holder.isPlayer());
  globalScene.queueMessage(
    t("modifier:mirrorHerbApply", {
      critterNameWithAffix: getCritterNameWithAffix(holder),
      typeName: herb.type.name,
    }),
  );
  const slot = holder.getBattlerIndex();
  for (const [stat, stages] of copies.toSorted(([a], [b]) => Number(b) - Number(a))) {
    const stats = [Number(stat) as BattleStat];
    globalScene.unshiftPhase(
      phases.create("StatStageChangePhase", slot, true, stats, stages, { comingFromMirrorHerb: true }),
    );
  }
}
