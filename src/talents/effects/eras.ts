import { Stat } from "../../core/enums/creature";
import { getCritterSpecies } from "../../data/species/all-species";
import type { Critter } from "../../field/critter";
import type { Move } from "../../moves/move";
import { recalcStatsPreservingHp } from "../recalculate";
import { hasTalentFor } from "../sides";
import { getLivingParty } from "./battle";
import { type Era, grownIn, ICE_AGE, INDUSTRIAL_AGE, INFO_AGE, STONE_AGE, TOTEM_AGE } from "./era-table";
import { hasTalentReleaseTalentInParty } from "./release";
import { announce, logTalent } from "./texts";

// An era's moves sap a stat of all opponents. Once one of them can sink no further, the era's species blasts them
// from wherever it is in the party, and the party grows for good.

const LOWEST_STAGE = -6;

// Both sides share these, and no save holds them.
const waveTriggers = new Map<Era, number>();
const turnTriggers = new Map<Era, number>();

export const getWaveTriggersCount = (era: Era): number => waveTriggers.get(era) ?? 0;

export function resetEraTurnData(): void {
  turnTriggers.clear();
}

/** The turn's too: the last turn of a wave may never have come to its end. */
export function resetEraWaveData(): void {
  waveTriggers.clear();
  resetEraTurnData();
}

export const livesInEra = (critter: Critter, { talent }: Era): boolean =>
  hasTalentFor(critter, talent) || hasTalentReleaseTalentInParty(critter, talent);

/** Of both sides, each after every strike. */
export const STRIKE_EFFECTS = [ICE_AGE, STONE_AGE, INDUSTRIAL_AGE, INFO_AGE, TOTEM_AGE].map(afterStrikeIn);

function afterStrikeIn(era: Era): (user: Critter, move: Move) => void {
  return (user, move) => {
    if (livesInEra(user, era) && user.getMoveType(move) === era.type && tryTrigger(era)) {
      logTalent(era.logTag, `${user.name}: ${move.name}`);
      trigger(era, user);
    }
  };
}

function tryTrigger(era: Era): boolean {
  const { maxTriggersPerTurn, maxTriggersPerWave } = era.limits;
  const [inTurn, inWave] = [turnTriggers.get(era) ?? 0, getWaveTriggersCount(era)];
  if (inTurn >= maxTriggersPerTurn || inWave >= maxTriggersPerWave) {
    logTalent(
      era.logTag,
      inTurn >= maxTriggersPerTurn ? "本回合已触发，跳过" : `本波次已触发${maxTriggersPerWave}次，跳过`,
    );
    return false;
  }
  turnTriggers.set(era, inTurn + 1);
  waveTriggers.set(era, inWave + 1);
  return true;
}

function trigger(era: Era, user: Critter): void {
  const opponents = user.getOpponents().filter((opponent) => opponent.summonData && opponent.isOnField());
  opponents.forEach((opponent) => sap(era, opponent));
  if (!opponents.some((opponent) => opponent.getStatStage(era.saps[0]) <= LOWEST_STAGE)) {
    return;
  }
  const party = getLivingParty(user);
  const elder = party.find(({ species }) => species.speciesId === era.species);
  if (!elder) {
    logTalent(era.logTag, `队伍中没有${getCritterSpecies(era.species)!.name}，跳过AOE伤害`);
    return;
  }
  blast(era, elder, opponents);
  party.forEach((member) => applyPermanentStatBoosts(era, member, member === elder));
}

/** Past whatever guards a creature's stats. */
function sap({ saps: [stat, stages], logTag }: Era, target: Critter): void {
  const stage = target.getStatStage(stat);
  target.setStatStage(stat, stage + stages);
  logTalent(logTag, `${target.name} ${Stat[stat]}: ${stage} -> ${target.getStatStage(stat)}`);
  announce(`sapped.${Stat[stat]}`, { name: target.getNameToRender() });
  void target.updateInfo();
}

/** Without a source. The phase that shows the damage shows its number and lowers the bar. */
function blast({ blast: [factor, ...stats], logTag }: Era, elder: Critter, targets: Critter[]): void {
  const read = (stat: Stat): number => (stat === Stat.HP ? elder.getMaxHp() : elder.getStat(stat, false));
  const damage = Math.floor(factor * stats.reduce((sum, stat) => sum + read(stat), 0));
  for (const target of targets) {
    const dealt = target.damageAndUpdate(damage);
    logTalent(logTag, `${target.name} -${dealt}`);
  }
}

function applyPermanentStatBoosts(era: Era, member: Critter, isElder: boolean): void {
  const grown = grownIn(era, member);
  const growths = [
    ...(isElder ? era.own : []),
    ...(member.isOfType(era.type) ? era.ofType : []),
    ...(member.isOfType(era.secondType) ? era.ofSecondType : []),
  ];
  for (const [field, , step] of growths) {
    grown[field]! += Math.abs(step);
    logTalent(era.logTag, `${member.name} ${field}: ${grown[field]}`);
  }
  recalcStatsPreservingHp(member);
}
