import { BattlerIndex } from "../../core/enums/battle";
import { resolveFocusTarget } from "./focus";
import { buildProbe } from "./probes";
import type { TurnMove } from "../../field/critter/records";
import type { EnemyCritter } from "../../field/enemy-critter";
import { aliveOpponentsOf, usableSlotsOf } from "../../trainers/ai/reckoning";
import { selectEryouStatusDecision } from "./status-stage";
import { chooseEryouRefinement } from "./tactics";
import { getEryouAiTier } from "./tiers";

/** A second thought about what an enemy has chosen in an Eryou battle; null keeps its choice. */
export function refineEryouEnemyMove(critter: EnemyCritter, baseline: TurnMove): TurnMove | null {
  const opponents = aliveOpponentsOf(critter);
  const usable = usableSlotsOf(critter);
  const isFreeChoice =
    usable.some(({ moveId }) => moveId === baseline.move) && !baseline.targets.includes(BattlerIndex.ATTACKER);
  if (opponents.length === 0 || !isFreeChoice) {
    return null;
  }
  const probes = usable.map((slot) => buildProbe(critter, slot.getMove(), opponents));
  const survey = { probes, ...resolveFocusTarget(critter) };
  const ifNew = (choice: TurnMove | undefined): TurnMove | null => {
    if (choice?.move !== baseline.move) {
      return choice ?? null;
    }
    return sameTargets(choice.targets, baseline.targets) ? null : { ...baseline, ...choice };
  };
  return (
    ifNew(selectEryouStatusDecision(critter, survey)) ??
    ifNew(chooseEryouRefinement(getEryouAiTier(), baseline, survey))
  );
}

const sameTargets = (a: BattlerIndex[], b: BattlerIndex[]): boolean =>
  a.length === b.length && a.every((index) => b.includes(index));
