import { MoveCategory } from "../../../core/enums/move";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import type { Critter } from "../../../field/critter";
import { passingState } from "../../../field/system-state";
import { MoveUse } from "../../../moves/move-use";
import { isSpreadMove } from "../../../moves/targets";
import { addHooks } from "../../../battle/moments";
import { drawEnemy, standingEnemies } from "../../sides";
import { DIAN_XIN_NODE as NODE, dianXinNodeActive, isElectrified, logDianXin as log } from "./nodes";

// A move at one electrified enemy is used again: as an echo at any enemy, and as a net at all the others.

interface Net {
  target: Critter;
  hit: Set<Critter>;
}

/** The use that casts a net and those that the net consists of. */
const nets = new WeakMap<MoveUse, Net>();
/** Uses that call for an echo when they are over, by the electrified enemy that they hit. */
const calls = new WeakMap<MoveUse, Critter>();
/** Echoes, by the enemy that was hit when they were called. */
const echoes = new WeakMap<MoveUse, Critter>();

const thisRound = passingState("round", { hasEchoed: false });

addHooks(
  "dianXin",
  {
    moveLaunched: ({ use, firstTarget }) => tryDianXinNetRelease(use, firstTarget),
    useClosed: ({ use }) => tryDianXinEcho(use),
    barsExtraStrikes: ({ use }) => echoes.has(use),
  },
  { moveLaunched: "[感电] 3 命「雷网」追加释放失败:", useClosed: "[感电] 结算失败:" },
);

export const getEchoed = (use: MoveUse): Critter | undefined => echoes.get(use);

/** The first hit on an electrified enemy counts. */
export function callEcho(use: MoveUse, target: Critter): void {
  if (!calls.has(use)) {
    calls.set(use, target);
  }
}

/** Answers whether the net has caught the enemy before. */
export function noteNetHit(use: MoveUse, target: Critter): boolean {
  const net = nets.get(use);
  const isCaughtAgain = !!net && target !== net.target && net.hit.has(target);
  net?.hit.add(target);
  return isCaughtAgain;
}

function tryDianXinEcho(use: MoveUse): void {
  const { user, move } = use;
  const struck = calls.get(use);
  if (!struck || !dianXinNodeActive(user, NODE.ECHO) || thisRound(user).hasEchoed) {
    return;
  }
  const slot = user.getMoveset().find((known) => known?.moveId === move.id);
  const enemy = slot && drawEnemy();
  if (slot && enemy) {
    thisRound(user).hasEchoed = true;
    const net = nets.get(use);
    const echo = new MoveUse(user, slot, [enemy.getBattlerIndex()], "added", { keepsPace: !!net });
    echoes.set(echo, struck);
    if (net) {
      nets.set(echo, net);
    }
    globalScene.unshiftPhase(phases.create("MovePhase", echo));
    log(`${user.name} 回响 → 追加释放「${slot.getName()}」`);
  }
}

/** The move's own strike is queued already, and lands first. */
function tryDianXinNetRelease(use: MoveUse, target: Critter | undefined): void {
  const { user, move, slot } = use;
  if (!target || !isElectrified(target) || !dianXinNodeActive(user, NODE.NET) || use.cause === "added") {
    return;
  }
  const others = standingEnemies().filter((enemy) => enemy !== target);
  if (move.category === MoveCategory.STATUS || isSpreadMove(user, move) || others.length === 0) {
    return;
  }
  const net: Net = { target, hit: new Set() };
  nets.set(use, net);
  for (const other of others) {
    const cast = new MoveUse(user, slot, [other.getBattlerIndex()], "added", { neverMisses: true, keepsPace: true });
    nets.set(cast, net);
    globalScene.unshiftPhase(phases.create("MovePhase", cast));
  }
  log(`3 命「雷网」：把「${move.name}」对其余 ${others.length} 只敌人各释放一次（必定命中）`);
}
