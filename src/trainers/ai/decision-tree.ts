import { debugLog } from "../../core/debug-log";
import { Command } from "../../core/enums/command";
import { Stat } from "../../core/enums/creature";
import { MoveId } from "../../core/enums/move-id";
import { globalScene } from "../../core/global-scene";
import { randSeedInt } from "../../core/random";
import { getTypeDamageMultiplier } from "../../core/rules/type-chart";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import { allMoves } from "../../moves/all-moves";
import type { Move } from "../../moves/move";
import { calculateAccurateDamage } from "./estimates";
import {
  BOOSTS,
  HAZARDS,
  joined,
  type MoveList,
  moveList,
  PLAIN_SHIELDS,
  RECOVERIES,
  SCREENS,
  SHIELDS,
} from "./move-lists";
import { isStatusMove, OFFENSIVE_STATS, sumOfStages } from "./reckoning";

const PHAZING = moveList("ROAR", "WHIRLWIND", "DRAGON_TAIL");
const DEFENCES = joined(SCREENS, PLAIN_SHIELDS);
const COUNTERS = joined(PHAZING, moveList("TAUNT", "HAZE", "CLEAR_SMOG"));
const PURSUITS = joined(PHAZING, moveList("PURSUIT", "CIRCLE_THROW"));
const PROTECTIONS = joined(SHIELDS, moveList("OBSTRUCT"));
const SETUPS = joined(BOOSTS, moveList("ROCK_POLISH", "AUTOTOMIZE", "SHELL_SMASH", "SHIFT_GEAR", "WORK_UP"));

const READ_TINT = "ff00ff";
const DECISION_TINT = "00ffff";

/** What the player has chosen for this turn. */
interface Reading {
  isSwitch?: boolean;
  move?: Move;
}

interface DamageEntry {
  moveIndex: number;
  moveName: string;
  maxDamage: number;
  canKill: boolean;
  damagePercent: number;
}

interface Position {
  self: Critter;
  target: Critter;
  reading: Reading;
  /** The strongest first. */
  damages: DamageEntry[];
  hpPercent: number;
}

/** Answers with a place in the move set, or leaves it to the next. */
type Rule = (position: Position) => number | undefined;

const RULES: Rule[] = [punishSwitch, answerChosenMove, kill, survive, recover, braceForThreat, stopSetup, attack];

/** The enemy of the last floor reads the player's command, says so, and follows the most urgent rule that fits. */
export function selectMoveWithDecisionTree(self: Critter, target: Critter): number {
  const reading = readPlayerCommand(target);
  const position = { self, target, reading, damages: calculateAllDamages(self, target), hpPercent: hpPercentOf(self) };
  trace(`[战况分析] 我方HP: ${position.hpPercent.toFixed(1)}%, 对方HP: ${hpPercentOf(target).toFixed(1)}%`);
  for (const rule of RULES) {
    const index = rule(position);
    if (index !== undefined) {
      return index;
    }
  }
  trace("[决策] 😅 无可用攻击招式，使用变化招式");
  return 0;
}

function punishSwitch({ self, reading, damages }: Position): number | undefined {
  if (!reading.isSwitch) {
    return undefined;
  }
  trace("[决策] 🎯 玩家准备换人！");
  return (
    decide(findMove(self, HAZARDS), "💎 设置钉子惩罚换人", "hazardOnSwitch") ??
    decide(findMove(self, PURSUITS), "🏃 使用追击招式") ??
    decide(damages[0]?.moveIndex, "⚔️ 无钉子/追击，使用最强攻击打换人", "attackOnSwitch")
  );
}

function answerChosenMove({ self, reading: { move }, damages, hpPercent }: Position): number | undefined {
  if (!move) {
    return undefined;
  }
  trace(`[决策] 🎯 玩家将使用: ${move.name}`);
  if (isSetupMove(move)) {
    trace("[决策] 🚫 对手要强化，阻止！");
    return (
      decide(findMove(self, COUNTERS), undefined, "counterOnSetup") ??
      decide(damages[0]?.moveIndex, "⚔️ 无counter招式，用最强攻击压制强化", "attackOnSetup")
    );
  }
  const protection = findMove(self, PROTECTIONS);
  const protects = move.power >= 80 && hpPercent < 50 && protection !== undefined && randSeedInt(100) < 60;
  return protects ? decide(protection, "🛡️ 对手要用高威力招式，守住！", "protectOnAttack") : undefined;
}

function kill({ damages }: Position): number | undefined {
  const deadly = damages.find(({ canKill }) => canKill);
  return deadly && decide(deadly.moveIndex, `⚡⚡⚡ 斩杀优先！${deadly.moveName}可击杀`, "kill", deadly.moveName);
}

function survive({ self, target, reading, damages, hpPercent }: Position): number | undefined {
  const reasoning = checkIfOpponentCanKill(self, target, reading);
  if (!reasoning) {
    return undefined;
  }
  trace(`[决策] ⚠️⚠️⚠️ 对手可能击杀我！${reasoning}`);
  if (checkSpeed(self, target)) {
    trace("[决策] 🏃 我比对手快，但对手可能反击杀我");
    return hpPercent < 40 ? decide(findMove(self, DEFENCES), "🛡️ 设置防御防止反击") : undefined;
  }
  trace("[决策] ⚡ 对手比我快，会被先手击杀！");
  return (
    decide(findMove(self, PROTECTIONS), "🛡️ 使用保护续命！", "protectToLive") ??
    decide(damages[0]?.moveIndex, "⚔️ 无防御手段，背水一战！")
  );
}

function recover({ self, damages: [best], hpPercent }: Position): number | undefined {
  if (hpPercent >= 25) {
    return undefined;
  }
  return (
    decide(findMove(self, RECOVERIES), "💊 残血回血优先", "heal") ??
    decide(best && best.damagePercent > 60 ? best.moveIndex : undefined, "⚔️ 无回血招式，背水一战！")
  );
}

function braceForThreat({ self, target, hpPercent }: Position): number | undefined {
  const level = assessThreat(self, target);
  trace(`[威胁评估] 对手威胁等级: ${level}/10`);
  return level >= 8 && hpPercent < 60 ? decide(findMove(self, DEFENCES), "🛡️ 高威胁，设置防御") : undefined;
}

function stopSetup({ self, target, damages }: Position): number | undefined {
  const last = allMoves[target.getLastXMoves()[0]?.move ?? MoveId.NONE];
  if (!isSetupMove(last)) {
    return undefined;
  }
  trace(`[决策] 🎯 对手强化: ${last.name}`);
  return (
    decide(findMove(self, COUNTERS), "🚫 使用counter招式阻止强化", "stopSetup") ??
    decide(damages[0]?.moveIndex, "⚔️ 无counter招式，使用最强攻击")
  );
}

function attack({ damages: [best] }: Position): number | undefined {
  return best && decide(best.moveIndex, `⚔️ 使用最优攻击: ${best.moveName} (${best.damagePercent.toFixed(1)}%)`);
}

function readPlayerCommand(target: Critter): Reading {
  const command = globalScene.currentBattle?.turnCommands[target.getBattlerIndex()];
  if (command?.command === Command.CRITTER) {
    notify(READ_TINT, "readSwitch");
    return { isSwitch: true };
  }
  if (command?.command === Command.FIGHT && command.move?.move) {
    const move = allMoves[command.move.move];
    notify(READ_TINT, "readMove", move?.name ?? "???");
    return { move };
  }
  return {};
}

/** PP play no part. */
function calculateAllDamages(self: Critter, target: Critter): DamageEntry[] {
  const entries = self.getMoveset().flatMap((slot, moveIndex) => {
    const move = slot?.getMove();
    if (!move || isStatusMove(move) || move.power === 0) {
      return [];
    }
    const { min, max } = calculateAccurateDamage(self, target, move);
    const canKill = min >= target.hp;
    const damagePercent = (max / target.getMaxHp()) * 100;
    trace(`[伤害计算] ${move.name}: ${min}-${max} (${damagePercent.toFixed(1)}%) ${canKill ? "⚡斩杀" : ""}`);
    return { moveIndex, moveName: move.name, maxDamage: max, canKill, damagePercent };
  });
  return entries.toSorted((a, b) => b.maxDamage - a.maxDamage);
}

/** With what, for the log. It reckons with the opponent's highest roll, and with its own lowest. */
function checkIfOpponentCanKill(self: Critter, target: Critter, { move: chosen }: Reading): string | undefined {
  const threatOf = (move: Move | undefined, owner: string): string | undefined => {
    const hit = move && !isStatusMove(move) ? calculateAccurateDamage(target, self, move) : undefined;
    return hit && hit.max >= self.hp ? `${owner}${move!.name}可能击杀(${hit.min}-${hit.max})` : undefined;
  };
  const known = target.getMoveset().map((slot) => threatOf(slot?.getMove(), "对手"));
  return (chosen && chosen.power > 0 ? threatOf(chosen, "") : undefined) ?? known.find(Boolean);
}

function checkSpeed(self: Critter, target: Critter): boolean {
  const [own, theirs] = [self.getStat(Stat.SPD), target.getStat(Stat.SPD)];
  trace(`[速度对比] 我:${own} vs 对手:${theirs}`);
  return own >= theirs;
}

/** From 0 to 10. */
function assessThreat(self: Critter, target: Critter): number {
  const byType = self
    .getTypes()
    .flatMap((own) => target.getTypes().map((theirs) => getTypeDamageMultiplier(theirs, own)))
    .reduce<number>((sum, multiplier) => sum + (multiplier > 1 ? multiplier : 0), 0);
  const bySpeed = target.getStat(Stat.SPD) > self.getStat(Stat.SPD) ? 2 : 0;
  return Math.min(3 * target.getHpRatio() + Math.max(sumOfStages(target, OFFENSIVE_STATS), 0) + bySpeed + byType, 10);
}

const isSetupMove = (move: Move): boolean => isStatusMove(move) && SETUPS.has(move.id);

const hpPercentOf = (critter: Critter): number => (critter.hp / critter.getMaxHp()) * 100;

function findMove(self: Critter, list: MoveList): number | undefined {
  const index = self.getMoveset().findIndex((slot) => slot && list.has(slot.moveId) && slot.isUsable(self));
  return index === -1 ? undefined : index;
}

/** Passes the place on; where there is one, it tells the log why, and the player if a notice is named. */
function decide(index: number | undefined, reason?: string, notice?: string, moveName?: string): number | undefined {
  if (index !== undefined && notice) {
    notify(DECISION_TINT, notice, moveName);
  }
  if (index !== undefined && reason) {
    trace(`[决策] ${reason}`);
  }
  return index;
}

/** Nobody waits for it, and the next text takes its place. */
function notify(tint: string, key: string, moveName?: string): void {
  globalScene.ui?.showText(`@t{${tint}}${t(`battle:mindReader.${key}`, { moveName })}`, {
    callback: () => {},
    callbackDelay: 1,
  });
}

const trace = (line: string): void => debugLog("ai", line);
