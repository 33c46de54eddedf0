import { AbilityId } from "../../core/enums/ability-id";
import { ArenaTagSide, ArenaTagType } from "../../core/enums/arena-tag-type";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import { CritterType, Stat, StatusEffect } from "../../core/enums/creature";
import { MoveFlags } from "../../core/enums/move";
import { debugLog } from "../../core/debug-log";
import { globalScene } from "../../core/global-scene";
import { BooleanHolder, NumberHolder } from "../../core/holders";
import type { BattleStat } from "../../core/rules/stats";
import { ask } from "../../abilities/apply";
import { systems } from "../../battle/moments";
import { askItems } from "../../items/apply";
import { applyMoveAttrs } from "../../moves/apply";
import type { Move } from "../../moves/move";
import { battlerTags } from "../../moves/tags/battler-tag";
import type { Critter } from "../critter";

// What the stats come to in battle: stages, items, abilities, and what lies on the creature and the field.

const MOST_STAGES = 6;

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

export function getEffectiveStat(
  critter: Critter,
  stat: Stat,
  opponent: Critter | undefined,
  move: Move | undefined,
  ignoreAbility: boolean,
  ignoreOppAbility: boolean,
  ignoreAllyAbility: boolean,
  isCritical: boolean,
  ignoreHeldItems: boolean,
): number {
  const battleStat = stat as BattleStat;
  const value = new NumberHolder(critter.getStat(stat, false));
  if (!ignoreHeldItems) {
    value.value = askItems("stat", { critter, stat }, value.value);
  }
  applyFieldPresence(critter, battleStat, value);
  if (!ignoreAbility) {
    value.value = ask(critter, "stat", { stat: battleStat }, value.value);
  }
  const ignoresAllies = ignoreAllyAbility || !!move?.hasFlag(MoveFlags.IGNORE_ABILITIES);
  for (const ally of critter.getAllies()) {
    value.value = ask(ally, "allyStat", { stat: battleStat, ignoreAbility: ignoresAllies }, value.value);
  }
  value.value += Math.max(critter.jiemingShareBonus[stat] ?? 0, 0);
  const factor = systems.product("statFactor", { critter, stat }) * getConditionMultiplier(critter, stat);
  value.value += Math.max(systems.sum("statBonus", { critter, stat }), 0);
  const stages = critter.getStatStageMultiplier(stat, opponent, move, ignoreOppAbility, isCritical, ignoreHeldItems);
  return value.value * factor * stages;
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
  return critter.hasAbility(AbilityId.SLOW_START, false, true) && !!systems.ask("startsQuickly", { critter });
}

export function getStatStageMultiplier(
  critter: Critter,
  stat: Stat,
  opponent: Critter | undefined,
  move: Move | undefined,
  ignoreOppAbility: boolean,
  isCritical: boolean,
  ignoreHeldItems: boolean,
): number {
  let stage = critter.getStatStage(stat);
  if (opponent) {
    if (isCritical) {
      stage = isAttackingStat(stat) ? Math.max(stage, 0) : isDefendingStat(stat) ? Math.min(stage, 0) : stage;
    }
    const ignored = new BooleanHolder(false);
    if (!ignoreOppAbility) {
      ignored.value = ask(opponent, "ignoresStages", { stat: stat as BattleStat }, false);
    }
    if (move) {
      applyMoveAttrs("IgnoreOpponentStatStagesAttr", critter, opponent, move, ignored);
    }
    if (ignored.value) {
      return 1;
    }
  }
  const multiplier = Math.max(2, 2 + stage) / Math.max(2, 2 - stage);
  return Math.min(ignoreHeldItems ? multiplier : askItems("statStage", { critter, stat }, multiplier), 4);
}

const isAttackingStat = (stat: Stat): boolean => stat === Stat.ATK || stat === Stat.SPATK;
const isDefendingStat = (stat: Stat): boolean => stat === Stat.DEF || stat === Stat.SPDEF;

export function getAccuracyMultiplier(user: Critter, target: Critter, move: Move): number {
  if (move.hasAttr("OneHitKOAccuracyAttr")) {
    return 1;
  }
  const isAccuracyIgnored = ask(target, "ignoresStages", { stat: Stat.ACC }, false);
  const evasionIgnored = new BooleanHolder(ask(user, "ignoresStages", { stat: Stat.EVA }, false));
  applyMoveAttrs("IgnoreOpponentStatStagesAttr", user, target, move, evasionIgnored);
  const accuracyStage = askItems("statStage", { critter: user, stat: Stat.ACC }, user.getStatStage(Stat.ACC));
  const raised = isAccuracyIgnored ? 0 : Math.min(accuracyStage, MOST_STAGES);
  const evasionStage = evasionIgnored.value ? 0 : target.getStatStage(Stat.EVA);
  const evaded = target.getTag("ExposedTag") ? Math.min(evasionStage, 0) : evasionStage;

  const lead = Math.min(Math.abs(raised - evaded), MOST_STAGES);
  const accuracy = new NumberHolder(raised >= evaded ? (3 + lead) / 3 : 3 / (3 + lead));
  const evasion = new NumberHolder(1);
  applyFieldPresence(user, Stat.ACC, accuracy);
  applyFieldPresence(target, Stat.EVA, evasion);
  accuracy.value = ask(user, "stat", { stat: Stat.ACC, move }, accuracy.value);
  evasion.value = ask(target, "stat", { stat: Stat.EVA, move }, evasion.value);
  const ignoresAbilities =
    user.hasAbilityWithAttr("MoveAbilityBypassAbAttr") || move.hasFlag(MoveFlags.IGNORE_ABILITIES);
  for (const ally of user.getAllies()) {
    accuracy.value = ask(ally, "allyStat", { stat: Stat.ACC, ignoreAbility: ignoresAbilities }, accuracy.value);
    evasion.value = ask(ally, "allyStat", { stat: Stat.EVA, ignoreAbility: ignoresAbilities }, evasion.value);
  }
  return accuracy.value / evasion.value;
}

/** At most one creature on the field weighs on the others. */
function applyFieldPresence(critter: Critter, stat: BattleStat, value: NumberHolder): void {
  const unchanged = value.value;
  for (const side of [globalScene.getPlayerField(), globalScene.getEnemyField()]) {
    for (const other of side) {
      if (value.value === unchanged && other.isActive()) {
        value.value = ask(other, "fieldStat", { stat, checkedCritter: critter }, value.value);
      }
    }
  }
}

export function getCritStage(target: Critter, source: Critter, move: Move): number {
  const stage = new NumberHolder(0);
  applyMoveAttrs("HighCritAttr", source, target, move, stage);
  stage.value = askItems("critStage", { critter: source }, stage.value);
  if (ask(source, "raisesCritStage", {}, false)) {
    stage.value++;
  }
  const boost = source.getTag("CritBoostTag");
  if (boost) {
    const isWeakCheer = battlerTags.is(boost, "DragonCheerTag") && !boost.typesOnAdd.includes(CritterType.DRAGON);
    stage.value += isWeakCheer ? 1 : 2;
  }
  stage.value += systems.sum("critStages", { attacker: source });
  debugLog("battle", `crit stage: +${stage.value}`);
  return stage.value;
}
