import { Stat } from "../../core/enums/creature";
import { TalentConditionType } from "../../core/enums/talent";
import type { Critter } from "../../field/critter";
import { getTrainerScaling } from "../../pt-mode/balance";
import type { TalentDefinition } from "../definition";
import { ensureTalents } from "../initialize";
import { getTalentManager } from "../manager";
import { getTalentRegistry } from "../registry";
import { getEnemyTalentManager } from "../sides";
import { getStatBoostMultiplier, STAT_KEYS, summarizeBoosts, type TalentBoostSummary } from "./boosts";
import { getClubStatMultiplier } from "./clubs";
import { getEraStatMultipliers } from "./era-table";
import { getDengjijiaohuanStatMultiplier } from "./kazbo";
import { getYijianQingyuanStatMultiplier } from "./love";
import { getMoneyStatMultiplier } from "./money";
import { getXingxiangCycleStatMultiplier } from "./star-signs";
import { getBugYanPermanentStatMultiplier } from "./tirrel";

/** What talents and the PT mode make of a creature's stats: for each stat, all factors together. */
export function getTalentStatMultipliers(critter: Critter): number[] {
  const summary = summarizeBoostsFor(critter);
  const ofAll =
    getYijianQingyuanStatMultiplier(critter) *
    getXingxiangCycleStatMultiplier(critter) *
    getMoneyStatMultiplier(critter) *
    getClubStatMultiplier(critter) *
    getEnemyStatMultiplier(critter);
  const ofEras = getEraStatMultipliers(critter);
  return STAT_KEYS.map(
    (key, stat: Stat) =>
      ofAll *
      (summary ? getStatBoostMultiplier(summary, key) : 1) *
      ofEras[stat]! *
      getDengjijiaohuanStatMultiplier(critter, stat === Stat.HP) *
      (stat === Stat.ATK || stat === Stat.SPD ? getBugYanPermanentStatMultiplier(critter) : 1),
  );
}

function summarizeBoostsFor(critter: Critter): TalentBoostSummary | undefined {
  const acquired = (critter.isPlayer() ? getTalentManager() : getEnemyTalentManager()).getAcquiredTalents();
  if (acquired.size === 0) {
    return undefined;
  }
  ensureTalents();
  const lookup = (id: string): TalentDefinition | undefined => getTalentRegistry().getTalent(id);
  return summarizeBoosts(new Map([...acquired].filter(([id]) => suitsTypesOf(critter, lookup(id)))), lookup);
}

/** By the types that it has outside a battle: its stats must not depend on when they were last worked out. */
function suitsTypesOf(critter: Critter, talent: TalentDefinition | undefined): boolean {
  return (talent?.conditions ?? []).every(
    ({ type, value }) =>
      type !== TalentConditionType.CRITTER_TYPE ||
      critter.isOfType(value, { includeLucaraType: false, ignoreOverride: true }),
  );
}

/** Late trainers of the PT mode bring stronger creatures. */
function getEnemyStatMultiplier(critter: Critter): number {
  const scaling = getTrainerScaling();
  return scaling && critter.hasTrainer() && !critter.isPlayer() ? Math.max(scaling.statsMultiplier, 1) : 1;
}
