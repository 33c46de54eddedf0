import { Stat } from "../../../core/enums/creature";
import { PERMANENT_STATS } from "../../../core/rules/stats";
import { t } from "../../../core/text/i18n";
import type { StatChange } from "../kit/panel";

/** For a panel's stat table, from two lists in the order of `Stat`. */
export function statChanges(before: readonly number[], after: readonly number[]): StatChange[] {
  return PERMANENT_STATS.map((stat) => ({
    label: t(`eryou/training:stats.${Stat[stat]}`),
    before: before[stat]!,
    after: after[stat]!,
  }));
}
