import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import { type BattleStat, getStatKey, getStatStageChangeDescriptionKey, MOST_STAGES } from "../../../core/rules/stats";
import type { Critter } from "../../../field/critter";

/** One text for all stats that changed by the same number: the limits first, then upwards; drops as they come. */
export function getStatStageChangeMessages(
  critter: Critter,
  stats: BattleStat[],
  stages: number,
  changes: number[],
): string[] {
  const groups = new Map<number, BattleStat[]>();
  stats.forEach((stat, i) => groups.set(changes[i]!, [...(groups.get(changes[i]!) ?? []), stat]));
  const rank = (change: number): number => (change < 0 ? Infinity : change);
  return [...groups]
    .toSorted(([a], [b]) => (rank(a) === rank(b) ? 0 : rank(a) - rank(b)))
    .map(([change, group]) =>
      // From one limit to the other a stat can go twice as far as there are words for.
      t(getStatStageChangeDescriptionKey(Math.min(Math.abs(change), MOST_STAGES), stages >= 1), {
        critterNameWithAffix: getCritterNameWithAffix(critter),
        stats: group.map((stat) => t(getStatKey(stat))).join("/"),
        count: group.length,
      }),
    );
}
