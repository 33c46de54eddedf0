import type { Battle } from "../../battle/battle";
import { healerLevelOf } from "../../constellations/series/healer/nodes";
import { debugLog } from "../../core/debug-log";
import { BattlerIndex } from "../../core/enums/battle";
import { globalScene } from "../../core/global-scene";
import type { Critter } from "../../field/critter";
import type { Move } from "../../moves/move";
import { aliveOpponentsOf, foreseeDamage, highest, isStatusMove, usableSlotsOf } from "../../trainers/ai/reckoning";

/** An opponent as the enemies see it. */
export interface Snapshot {
  battlerIndex: BattlerIndex;
  hp: number;
  maxHp: number;
  shield: number;
  actedThisRound: boolean;
  isSupport: boolean;
  /** The share of HP that its best attack would take from the enemy who first looked this turn. */
  threat: number;
}

/** Whom all enemies go for in one turn. */
interface Focus {
  turn: number;
  target?: BattlerIndex;
  threats: Map<BattlerIndex, number>;
}

const focuses = new WeakMap<Battle, Focus>();

/** The first enemy to ask in a turn chooses for all; it is chosen anew only when its target is gone. */
export function resolveFocusTarget(critter: Critter): { focusTarget?: BattlerIndex; snapshots: Snapshot[] } {
  const battle = globalScene.currentBattle!;
  const opponents = aliveOpponentsOf(critter);
  const known = focuses.get(battle);
  const focus: Focus =
    known?.turn === battle.turn
      ? known
      : {
          turn: battle.turn,
          threats: new Map(opponents.map((one) => [one.getBattlerIndex(), threatOf(one, critter)])),
        };
  focuses.set(battle, focus);
  const snapshots = opponents.map((opponent) => snapshotOf(opponent, focus.threats, battle.qorvaActedOrder));
  if (!snapshots.some(({ battlerIndex }) => battlerIndex === focus.target)) {
    focus.target = pickEryouFocusTarget(snapshots);
  }
  if (focus !== known && focus.target !== undefined) {
    debugLog("ai", `[二游战术AI] 本轮集火目标：${BattlerIndex[focus.target]}`);
  }
  return { focusTarget: focus.target, snapshots };
}

/** They come in the order of their places, so the foremost of equals is chosen. */
function pickEryouFocusTarget(snapshots: Snapshot[]): BattlerIndex | undefined {
  return highest(snapshots, eryouFocusScore)?.battlerIndex;
}

export function eryouFocusScore(snapshot: Snapshot): number {
  const { isSupport, threat, actedThisRound, maxHp } = snapshot;
  const hpRatio = shareOf(effectiveHpOf(snapshot), maxHp);
  return (
    (isSupport ? 60 : 0) + 40 * threat + 30 * (1 - hpRatio) + (hpRatio <= 0.3 ? 25 : 0) + (actedThisRound ? -12 : 12)
  );
}

export const effectiveHpOf = ({ hp, shield }: Snapshot): number => hp + Math.max(shield, 0);

function snapshotOf(critter: Critter, threats: Focus["threats"], actedOrder: BattlerIndex[]): Snapshot {
  const battlerIndex = critter.getBattlerIndex();
  return {
    battlerIndex,
    hp: critter.hp,
    maxHp: critter.getMaxHp(),
    shield: critter.getJiemingShield(),
    actedThisRound: actedOrder.includes(battlerIndex),
    isSupport: healerLevelOf(critter) > 0,
    threat: threats.get(battlerIndex) ?? 0,
  };
}

function threatOf(attacker: Critter, target: Critter): number {
  const damageOf = (move: Move): number => {
    try {
      return isStatusMove(move) ? 0 : foreseeDamage(attacker, target, move);
    } catch {
      return 0;
    }
  };
  return shareOf(Math.max(0, ...usableSlotsOf(attacker).map((slot) => damageOf(slot.getMove()))), target.getMaxHp());
}

const shareOf = (amount: number, maxHp: number): number => (maxHp > 0 ? Math.min(amount / maxHp, 1) : 0);
