/*
 * Decides switches for two particular trainers whose teams are built around a field effect: a veil
 * for one, snow for the other. applySpecialTrainerAI asks both plans in turn, and each gives up at
 * once with -1 unless the trainer's type is its own. What a plan must remember between turns lives
 * on globalScene, in taviAI and dorrinAI, and is created on first use. The functions write to
 * these records while deciding, so calling them is not a mere query: one extra call can use up a
 * pending return.
 */
import { debugLog } from "../../core/debug-log";
import { AbilityId } from "../../core/enums/ability-id";
import { ArenaTagSide, ArenaTagType } from "../../core/enums/arena-tag-type";
import { MoveCategory } from "../../core/enums/move";
import { MoveId } from "../../core/enums/move-id";
import { SpeciesId } from "../../core/enums/species-id";
import { TrainerType } from "../../core/enums/trainer-type";
import { WeatherType } from "../../core/enums/world";
import { globalScene } from "../../core/global-scene";
import type { EnemyCritter } from "../../field/enemy-critter";
import type { Trainer } from "../trainer";
import { calculateMoveEffectiveness, estimateAttacks } from "./estimates";
import { getFreeReserves } from "./reserves";

// Two trainers follow a plan of their own. Each answers with the party index of whoever comes in, or -1.

export interface TaviPlan {
  /**
   * The battle turn on which Vexmoor was last told to leave; undefined until then.
   */
  vexmoorSwitchedOutTurn?: number;
  /**
   * Set when Vexmoor is due to leave and cleared when it is called back, so one departure forces
   * at most one return.
   */
  needBringBackVexmoor?: boolean;
}

export interface DorrinPlan {
  /**
   * Set when a snow bringer is sent in, and cleared once somebody from AT_HOME_IN_SNOW is found to
   * replace it.
   */
  needSwitchBack?: boolean;
}

/**
 * The order of the two plans doesn't affect the result, because a trainer has one type and so at
 * most one plan gets past its first check.
 */
export function applySpecialTrainerAI(critter: EnemyCritter, trainer: Trainer): number {
  debugLog("ai", `[特殊训练家AI] 被调用，当前灵兽: ${critter.name}, 训练家: ${trainer.name}`);
  const ofTavi = applyTaviTrainerAI(critter, trainer);
  if (ofTavi !== -1) {
    debugLog("ai", `[特殊训练家AI] Tavi的AI返回换灵兽索引: ${ofTavi}`);
    return ofTavi;
  }
  const ofDorrin = applyDorrinTrainerAI(critter, trainer);
  if (ofDorrin !== -1) {
    debugLog("ai", `[特殊训练家AI] 多琳的AI返回换灵兽索引: ${ofDorrin}`);
    return ofDorrin;
  }
  debugLog("ai", "[特殊训练家AI] 没有特殊AI需要执行");
  return -1;
}

const getTurn = (): number => globalScene.currentBattle?.turn ?? 0;
const indexOf = (member: EnemyCritter): number => globalScene.getEnemyParty().indexOf(member);
const namesOnField = (): string =>
  globalScene
    .getEnemyField()
    .map(({ name }) => name)
    .join(", ");

/** Vexmoor lays the veil, leaves after its second turn, and comes back when the veil is gone. */
export function applyTaviTrainerAI(critter: EnemyCritter, trainer?: Trainer | null): number {
  const trace = (text: string): void => debugLog("ai", `[Tavi的AI] ${text}`);
  const type = trainer?.config.trainerType;
  trace(`开始检查，训练家类型: ${type}, TrainerType.TAVI: ${TrainerType.TAVI}`);
  // A missing trainer leaves the type undefined and ends here as well.
  if (type !== TrainerType.TAVI) {
    trace("不是Tavi训练家，跳过");
    return -1;
  }
  trace("确认是Tavi训练家，开始执行AI逻辑");
  const hasVeil = !!globalScene.arena.getTagOnSide(ArenaTagType.AURORA_VEIL, ArenaTagSide.ENEMY);
  traceTaviField(trace, hasVeil);

  const field = globalScene.getEnemyField();
  const party = globalScene.getEnemyParty();
  // A fainted Vexmoor counts as absent, which ends the plan for good unless it is revived.
  const vexmoor = party.find((member) => !member.isFainted() && member.species.speciesId === SpeciesId.VEXMOOR);
  if (!vexmoor) {
    trace("队伍中没有找到维克斯莫，跳过AI逻辑");
    return -1;
  }
  const place = field.indexOf(vexmoor);
  debugLog("ai", `  ★ 找到维克斯莫！索引:${indexOf(vexmoor)}, 真实在场:${place !== -1}, 场上位置:${place}`);
  if (hasVeil) {
    // The plan speaks of Vexmoor alone; whoever stands beside it decides for itself.
    return critter === vexmoor ? leaveBehindVeil(vexmoor, trace) : -1;
  }
  trace("没有极光幕，检查是否需要换上维克斯莫");
  // Vexmoor must be among the free reserves, so nothing happens while it is already on the field.
  return getFreeReserves(critter).includes(vexmoor) ? bringInVexmoor(vexmoor, trace) : -1;
}

/**
 * Writes to the log and decides nothing.
 */
function traceTaviField(trace: (text: string) => void, hasVeil: boolean): void {
  const { arena } = globalScene;
  const tagsOn = (side: ArenaTagSide): string =>
    arena
      .findTagsOnSide(() => true, side)
      .map(({ tagType }) => tagType)
      .join(", ");
  trace(`敌方场地: ${tagsOn(ArenaTagSide.ENEMY)}; 我方场地: ${tagsOn(ArenaTagSide.PLAYER)}`);
  trace(`极光幕状态（敌方）: ${hasVeil ? "存在" : "不存在"}`);
  trace("队伍灵兽列表:");
  const field = globalScene.getEnemyField();
  for (const [index, member] of globalScene.getEnemyParty().entries()) {
    const { speciesId } = member.species;
    const state = `存活:${!member.isFainted()}, 在场:${field.includes(member)}`;
    debugLog("ai", `  [${index}] ${member.name} (${speciesId}), ${state}`);
  }
  trace(`当前场上灵兽: ${namesOnField()}`);
}

/**
 * Tells Vexmoor to go once it has been out for two turns. The answer -1 has three meanings here:
 * it may stay longer, it should leave by its own move, or nobody can replace it.
 */
function leaveBehindVeil(vexmoor: EnemyCritter, trace: (text: string) => void): number {
  const turns = vexmoor.battleSummonData?.turnCount ?? 0;
  trace(`极光幕存在，维克斯莫在场，已待${turns}回合`);
  if (turns < 2) {
    trace(`维克斯莫还可以待${2 - turns}回合`);
    return -1;
  }
  trace(`维克斯莫已待${turns}回合，需要换下`);
  // Recorded before the way of leaving is settled, because a retreat through Parting Shot is
  // carried out elsewhere and would otherwise leave no trace for bringInVexmoor.
  Object.assign((globalScene.taviAI ??= {}), { vexmoorSwitchedOutTurn: getTurn(), needBringBackVexmoor: true });
  const opponent = globalScene.getPlayerField().find((player) => !player.isFainted());
  // One estimated attack that reaches its remaining HP is enough. It then switches directly, since
  // it might not live to use the move.
  const isThreatened = !!opponent && estimateAttacks(opponent, vexmoor).some((damage) => damage >= vexmoor.hp);
  const canPart = vexmoor.getMoveset().some((slot) => slot?.moveId === MoveId.PARTING_SHOT && slot.getPpRatio() > 0);
  if (canPart && !isThreatened) {
    trace("优先抛下狠话撤退（避免硬换），交由选招执行");
    return -1;
  }
  // The first free reserve is taken without comparing the others.
  const [next] = getFreeReserves(vexmoor);
  if (!next) {
    return -1;
  }
  trace(`换上${next.name}`);
  return indexOf(next);
}

/**
 * Calls Vexmoor back while there is no veil, either because a return is pending or because it has
 * an attack that hits an opponent at least twice as hard.
 */
function bringInVexmoor(vexmoor: EnemyCritter, trace: (text: string) => void): number {
  const plan = (globalScene.taviAI ??= {});
  // Having left on turn 4, it can be forced back from turn 5 on, when since is 1. In the same turn
  // since is 0, and just the check of its attacks remains. The 999 stands for no recorded
  // departure.
  const since = plan.vexmoorSwitchedOutTurn === undefined ? 999 : getTurn() - plan.vexmoorSwitchedOutTurn;
  if (plan.needBringBackVexmoor && since >= 1) {
    trace(`需要换回维克斯莫（无幕），距离上次换下${since}回合，强制换上`);
    plan.needBringBackVexmoor = false;
    return indexOf(vexmoor);
  }
  trace("维克斯莫不在场上，检查是否有克制招式");
  const attacks = vexmoor
    .getMoveset()
    .flatMap((slot) => slot?.getMove() ?? [])
    .filter(({ category }) => category !== MoveCategory.STATUS);
  // In a double battle one vulnerable opponent is enough.
  for (const opponent of globalScene.getPlayerField().filter((player) => !player.isFainted())) {
    const move = attacks.find((attack) => calculateMoveEffectiveness(opponent, attack) >= 2);
    if (move) {
      const multiplier = calculateMoveEffectiveness(opponent, move);
      trace(`维克斯莫的${move.name}克制${opponent.name}（${multiplier}倍）`);
      trace("维克斯莫有克制招式，强制换上");
      return indexOf(vexmoor);
    }
  }
  trace("维克斯莫没有克制招式，不换上");
  return -1;
}

const SNOW_ABILITIES = [AbilityId.SNOW_WARNING, AbilityId.SNOW_CLOAK, AbilityId.SLUSH_RUSH];
const AT_HOME_IN_SNOW = [SpeciesId.PRUNK, SpeciesId.RAVELLO];
/**
 * Under these the plan stops before it reads or changes its record, so a pending switch back
 * survives them.
 */
const LASTING_WEATHER = [WeatherType.HARSH_SUN, WeatherType.HEAVY_RAIN, WeatherType.STRONG_WINDS];

/** Whoever brings snow comes in when it has stopped, and leaves again to those who like it. */
export function applyDorrinTrainerAI(critter: EnemyCritter, trainer?: Trainer | null): number {
  const trace = (text: string): void => debugLog("ai", `[多琳的AI] ${text}`);
  const type = trainer?.config.trainerType;
  trace(`开始检查，训练家类型: ${type}, TrainerType.DORRIN: ${TrainerType.DORRIN}`);
  if (type !== TrainerType.DORRIN) {
    trace("不是多琳训练家，跳过");
    return -1;
  }
  trace("确认是多琳训练家，开始执行AI逻辑");
  const weather = globalScene.arena.getWeatherType();
  const weatherName = weather === WeatherType.NONE ? "无" : WeatherType[weather];
  trace(`当前天气: ${weatherName}`);
  trace(`当前场上灵兽: ${namesOnField()}`);
  if (LASTING_WEATHER.includes(weather)) {
    trace(`存在无法消除的天气: ${weatherName}`);
    return -1;
  }
  const snows = weather === WeatherType.SNOW || weather === WeatherType.HAIL;
  trace(`是否雪天: ${snows}`);
  const plan = (globalScene.dorrinAI ??= {});
  if (!snows) {
    return bringSnow(critter, plan, trace);
  }
  // Without the flag nobody is moved while it snows, so a team that started in snow stays as it
  // is.
  return plan.needSwitchBack ? returnToSnow(critter, plan, trace) : -1;
}

function bringSnow(critter: EnemyCritter, plan: DorrinPlan, trace: (text: string) => void): number {
  trace("雪天消失，寻找降雪特性灵兽");
  // This loop just logs who is passed over; the search below looks at the free reserves.
  for (const member of globalScene.getEnemyField()) {
    debugLog("ai", `  [${indexOf(member)}] ${member.name} - 在场上，跳过`);
  }
  const bringer = getFreeReserves(critter).find((member) => SNOW_ABILITIES.includes(member.getAbility().id));
  if (!bringer) {
    trace("没有找到可用的雪天特性灵兽");
    return -1;
  }
  trace(`找到雪天特性灵兽: ${bringer.name} (${AbilityId[bringer.getAbility().id]})`);
  // Set together with the answer, so that the next call that finds snow goes to returnToSnow.
  plan.needSwitchBack = true;
  trace(`换上${bringer.name}恢复雪天`);
  return indexOf(bringer);
}

function returnToSnow(critter: EnemyCritter, plan: DorrinPlan, trace: (text: string) => void): number {
  trace("雪天已恢复，准备换回普伦克或拉维洛");
  const next = getFreeReserves(critter).find(({ species }) => AT_HOME_IN_SNOW.includes(species.speciesId));
  // The flag stays set when nobody suitable is free, so the search is repeated on later calls as
  // long as it snows.
  if (!next) {
    trace("普伦克或拉维洛不在后台，无法换回");
    return -1;
  }
  trace(`换回${next.name}`);
  plan.needSwitchBack = false;
  return indexOf(next);
}
