import { AbilityId } from "../../core/enums/ability-id";
import { ArenaTagSide, ArenaTagType } from "../../core/enums/arena-tag-type";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { CritterType, Stat, StatusEffect } from "../../core/enums/creature";
import { MoveFlags } from "../../core/enums/move";
import { debugLog } from "../../core/debug-log";
import { globalScene } from "../../core/global-scene";
import { type BattleStat, isAttackingStat, isDefendingStat, MOST_STAGES } from "../../core/rules/stats";
import { ask } from "../../battle/moments";
import type { Move } from "../../moves/move";
import { battlerTags } from "../../moves/tags/battler-tag";
import type { Critter } from "../critter";
import { getLentStat } from "./stats";

// What the stats come to in battle: stages, items, abilities, and what lies on the creature and the field.

export function getStatStages(critter: Critter): number[] {
  return critter.summonData?.statStages ?? [0, 0, 0, 0, 0, 0, 0];
}

export function getStatStage(critter: Critter, stat: Stat): number {
  return critter.summonData?.statStages[stat - 1] ?? 0;
}

export function setStatStage(critter: Critter, stat: Stat, value: number): void {
  if (critter.summonData) {
    critter.summonData.statStages[stat - 1] = Math.min(Math.max(value, -MOST_STAGES), MOST_STAGES);
  }
}

export interface StatView {
  /** What the stat is for. */
  move?: Move;
  ignoreAbility?: boolean;
  ignoreOppAbility?: boolean;
  ignoreAllyAbility?: boolean;
  isCritical?: boolean;
  ignoreHeldItems?: boolean;
}

export function getEffectiveStat(
  critter: Critter,
  stat: Stat,
  opponent: Critter | undefined,
  { move, ignoreAbility, ignoreOppAbility, ignoreAllyAbility, isCritical, ignoreHeldItems }: StatView = {},
): number {
  const battleStat = stat as BattleStat;
  let value = critter.getStat(stat, false);
  if (!ignoreHeldItems) {
    value = ask("itemStat", { critter, stat }, value);
  }
  value = applyFieldPresence(critter, battleStat, value);
  if (!ignoreAbility) {
    value = ask("stat", { critter, stat: battleStat }, value);
  }
  const ignoresAllies = ignoreAllyAbility || !!move?.hasFlag(MoveFlags.IGNORE_ABILITIES);
  for (const ally of critter.getAllies()) {
    value = ask("allyStat", { critter: ally, stat: battleStat, ignoreAbility: ignoresAllies }, value);
  }
  value += getLentStat(critter, stat);
  const factor = ask("statFactor", { critter, stat }) * getConditionMultiplier(critter, stat);
  value += Math.max(ask("statBonus", { critter, stat }), 0);
  const stages = critter.getStatStageMultiplier(stat, opponent, {
    move,
    ignoreOppAbility,
    isCritical,
    ignoreHeldItems,
  });
  return value * factor * stages;
}

type Condition = [stats: Stat[], factor: number, holds: (critter: Critter) => boolean];

/** What the creature's health, its tags and those on its side make of its stats. */
const conditions: Condition[] = [
  [[Stat.SPD], 0.5, (critter) => critter.status?.effect === StatusEffect.PARALYSIS],
  [[Stat.SPD], 2, (critter) => !!critter.getTag(BattlerTagType.UNBURDEN)],
  [[Stat.SPD], 2, (critter) => liesOnSideOf(critter, ArenaTagType.TAILWIND)],
  [[Stat.SPD], 0.25, (critter) => liesOnSideOf(critter, ArenaTagType.GRASS_WATER_PLEDGE)],
  [[Stat.ATK, Stat.SPD], 0.5, (critter) => startsSlowly(critter) && !startsQuickly(critter)],
  [[Stat.ATK, Stat.SPD], 1.5, (critter) => startsSlowly(critter) && startsQuickly(critter)],
  [[Stat.ATK, Stat.SPD], 1.5, (critter) => !!critter.getTag(BattlerTagType.SJZQ)],
];

const startsSlowly = (critter: Critter): boolean => !!critter.getTag(BattlerTagType.SLOW_START);

const liesOnSideOf = (critter: Critter, tagType: ArenaTagType): boolean =>
  !!globalScene.arena.getTagOnSide(tagType, critter.isPlayer() ? ArenaTagSide.PLAYER : ArenaTagSide.ENEMY);

function getConditionMultiplier(critter: Critter, stat: Stat): number {
  let multiplier = 1;
  for (const [stats, factor, holds] of conditions) {
    if (stats.includes(stat) && holds(critter)) {
      multiplier *= factor;
    }
  }
  const boost = critter.getTag("HighestStatBoostTag");
  return boost?.stat === stat ? multiplier * boost.multiplier : multiplier;
}

function startsQuickly(critter: Critter): boolean {
  return (
    critter.hasAbility(AbilityId.SLOW_START, { canApply: false, ignoreOverride: true }) &&
    ask("startsQuickly", { critter })
  );
}

export interface StageView {
  move?: Move;
  ignoreOppAbility?: boolean;
  isCritical?: boolean;
  ignoreHeldItems?: boolean;
}

export function getStatStageMultiplier(
  critter: Critter,
  stat: Stat,
  opponent: Critter | undefined,
  { move, ignoreOppAbility, isCritical, ignoreHeldItems }: StageView = {},
): number {
  let stage = critter.getStatStage(stat);
  if (opponent) {
    if (isCritical) {
      stage = isAttackingStat(stat) ? Math.max(stage, 0) : isDefendingStat(stat) ? Math.min(stage, 0) : stage;
    }
    const areIgnored =
      (!ignoreOppAbility && ask("ignoresStages", { critter: opponent, stat: stat as BattleStat })) ||
      (move && ask("passesStages", { user: critter, target: opponent, move }));
    if (areIgnored) {
      return 1;
    }
  }
  const multiplier = Math.max(2, 2 + stage) / Math.max(2, 2 - stage);
  return Math.min(ignoreHeldItems ? multiplier : ask("statStage", { critter, stat }, multiplier), 4);
}

export function getAccuracyMultiplier(user: Critter, target: Critter, move: Move): number {
  if (move.hasAttr("OneHitKOAccuracyAttr")) {
    return 1;
  }
  const isAccuracyIgnored = ask("ignoresStages", { critter: target, stat: Stat.ACC });
  const isEvasionIgnored =
    ask("ignoresStages", { critter: user, stat: Stat.EVA }) || ask("passesStages", { user, target, move });
  const accuracyStage = ask("statStage", { critter: user, stat: Stat.ACC }, user.getStatStage(Stat.ACC));
  const raised = isAccuracyIgnored ? 0 : Math.min(accuracyStage, MOST_STAGES);
  const evasionStage = isEvasionIgnored ? 0 : target.getStatStage(Stat.EVA);
  const evaded = target.getTag("ExposedTag") ? Math.min(evasionStage, 0) : evasionStage;

  const lead = Math.min(Math.abs(raised - evaded), MOST_STAGES);
  let accuracy = applyFieldPresence(user, Stat.ACC, raised >= evaded ? (3 + lead) / 3 : 3 / (3 + lead));
  let evasion = applyFieldPresence(target, Stat.EVA, 1);
  accuracy = ask("stat", { critter: user, stat: Stat.ACC, move }, accuracy);
  evasion = ask("stat", { critter: target, stat: Stat.EVA, move }, evasion);
  const ignoresAbilities =
    user.hasAbilityWithAttr("MoveAbilityBypassAbAttr") || move.hasFlag(MoveFlags.IGNORE_ABILITIES);
  for (const ally of user.getAllies()) {
    accuracy = ask("allyStat", { critter: ally, stat: Stat.ACC, ignoreAbility: ignoresAbilities }, accuracy);
    evasion = ask("allyStat", { critter: ally, stat: Stat.EVA, ignoreAbility: ignoresAbilities }, evasion);
  }
  return accuracy / evasion;
}

/** At most one creature on the field weighs on the others. */
function applyFieldPresence(critter: Critter, stat: BattleStat, unchanged: number): number {
  let value = unchanged;
  for (const side of [globalScene.getPlayerField(), globalScene.getEnemyField()]) {
    for (const other of side) {
      if (value === unchanged && other !== critter && other.isActive()) {
        value = ask("fieldStat", { critter: other, stat, checkedCritter: critter }, value);
      }
    }
  }
  return value;
}

export function getCritStage(target: Critter, source: Critter, move: Move): number {
  let stage = ask("critStage", { user: source, target, move }) + (ask("raisesCritStage", { critter: source }) ? 1 : 0);
  const boost = source.getTag("CritBoostTag");
  if (boost) {
    const isWeakCheer = battlerTags.is(boost, "DragonCheerTag") && !boost.typesOnAdd.includes(CritterType.DRAGON);
    stage += isWeakCheer ? 1 : 2;
  }
  debugLog("battle", `crit stage: +${stage}`);
  return stage;
}
