import type { Battle } from "../../../battle/battle";
import { phases } from "../../../battle/phase";
import { FieldPhase } from "../../../battle/phases/bases/field-phase";
import type { BattlerIndex } from "../../../core/enums/battle";
import { MoveCategory } from "../../../core/enums/move";
import type { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";
import type { CritterMove } from "../../../field/critter-move";
import { isSpreadMove } from "../../../moves/targets";
import { addSeriesHooks } from "../../hooks";
import { drawEnemy, standingEnemies } from "../../sides";
import { currentRoundKey } from "../../time-keys";
import { DIAN_XIN_NODE as NODE, dianXinNodeActive, isElectrified, logDianXin as log } from "./nodes";

// A move at one electrified enemy is used again: as an echo at any enemy, and as a net at all the others.

interface Echo {
  user: Critter;
  /** Whose hit called it. */
  target: Critter;
  moveId: MoveId;
}

interface Chains {
  /** The strikes of a use share their counters, so an echo waits for the last of them. */
  calledEcho?: Echo;
  echo?: Echo;
  net?: { target: Critter; hit: Set<BattlerIndex> };
}

/** By battle, as one may end before the phases that close them have run. */
const chainsOf = new WeakMap<Battle, Chains>();

addSeriesHooks(
  "dianXin",
  {
    // An encounter may hold several fights in one battle.
    turnStart: () => chainsOf.delete(globalScene.currentBattle!),
    moveLaunched: tryDianXinNetRelease,
    useClosed: tryDianXinEcho,
    isAddedMove: () => !!runningChains().net,
    barsExtraStrikes: () => !!runningChains().echo,
  },
  { moveLaunched: "[感电] 3 命「雷网」追加释放失败:", useClosed: "[感电] 结算失败:" },
);

export function runningChains(): Chains {
  const battle = globalScene.currentBattle!;
  const chains = chainsOf.get(battle) ?? {};
  chainsOf.set(battle, chains);
  return chains;
}

/** Once a round for each holder. */
function tryDianXinEcho(user: Critter): void {
  const chains = runningChains();
  const { calledEcho: echo } = chains;
  const data = user.customCritterData;
  chains.calledEcho = undefined;
  if (echo?.user !== user || !dianXinNodeActive(user, NODE.ECHO) || data.dianXinEchoRound === currentRoundKey()) {
    return;
  }
  const slot = user.getMoveset().find((known) => known?.moveId === echo.moveId);
  const enemy = slot && drawEnemy();
  if (slot && enemy) {
    data.dianXinEchoRound = currentRoundKey();
    chains.echo = echo;
    globalScene.unshiftPhase(
      phases.create("MovePhase", user, [enemy.getBattlerIndex()], slot, false, true),
      new DianXinEchoEndPhase(),
    );
    log(`${user.name} 回响 → 追加释放「${slot.getName()}」`);
  }
}

/** The move's own strike is queued already, and lands first. */
function tryDianXinNetRelease(user: Critter, slot: CritterMove, target: Critter | undefined): void {
  if (!target || !isElectrified(target) || !dianXinNodeActive(user, NODE.NET) || runningChains().net) {
    return;
  }
  const move = slot.getMove();
  const others = standingEnemies().filter((enemy) => enemy !== target);
  if (move.category === MoveCategory.STATUS || isSpreadMove(user, move) || others.length === 0) {
    return;
  }
  runningChains().net = { target, hit: new Set() };
  const casts = others.map((other) =>
    phases.create("MovePhase", user, [other.getBattlerIndex()], slot, true, true, false, false, false, true),
  );
  globalScene.unshiftPhase(...casts, new DianXinNetEndPhase());
  log(`3 命「雷网」：把「${move.name}」对其余 ${others.length} 只敌人各释放一次（必定命中）`);
}

export class DianXinEchoEndPhase extends FieldPhase {
  override start(): void {
    runningChains().echo = undefined;
    this.end();
  }
}
phases.register("DianXinEchoEndPhase", DianXinEchoEndPhase);

export class DianXinNetEndPhase extends FieldPhase {
  override start(): void {
    runningChains().net = undefined;
    this.end();
  }
}
phases.register("DianXinNetEndPhase", DianXinNetEndPhase);

declare module "../../../battle/phase" {
  interface PhaseClasses {
    DianXinEchoEndPhase: typeof DianXinEchoEndPhase;
    DianXinNetEndPhase: typeof DianXinNetEndPhase;
  }
}
