import { debugLog } from "../../../core/debug-log";
import { type BattlerIndex, BattleType, SwitchType } from "../../../core/enums/battle";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import type { EnemyCritter } from "../../../field/enemy-critter";
import { getPartyIndex, getReserves, getStandIn, isWipedOut, pickReserves } from "../../line-up";
import { endWipedOutWave } from "../wave/wiped-out";

// What a side needs when one of its creatures has fallen.

/** The player picks a replacement, or the run is over. The last one standing keeps its place until the turn is. */
export function queuePlayerReplacement(fieldIndex: number): void {
  const { gameMode } = globalScene;
  const field = globalScene.getPlayerField();
  const fallen = field[fieldIndex]!;
  if (isWipedOut()) {
    // Whoever has fallen at the same time is seen to fall first.
    if (!globalScene.findPhase((phase) => phases.is(phase, "FaintPhase") && !!phase.getCritter()?.isPlayer())) {
      endWipedOutWave();
    }
  } else if (gameMode.fightsInSquads) {
    // A squad's reserve waits until nobody stands.
    if (!field.some((member) => member.isActive(true))) {
      const slotIndex = getPartyIndex(getStandIn(fallen)!);
      const phase = phases.create("SwitchSummonPhase", SwitchType.SWITCH, fieldIndex, slotIndex);
      globalScene.prependToPhase(phase, "MoveEndPhase");
    }
  } else if (getReserves(fallen).length > 0) {
    const phase = phases.create("SwitchPhase", SwitchType.SWITCH, fieldIndex, { isModal: true });
    globalScene.prependToPhase(phase, "MoveEndPhase");
  }
}

/** The victory is settled, and the trainer sends the next creature. */
export function queueEnemyReplacement(fainted: EnemyCritter, battlerIndex: BattlerIndex): void {
  const { battleType } = globalScene.currentBattle!;
  if (!globalScene.gameMode.settlesAtEnd || battleType !== BattleType.CLEAR) {
    // Behind the falls of those whom it has taken along: they have no part in the victory.
    globalScene.unshiftPhase(phases.create("DefeatPhase", { battlerIndex }));
  }
  if (battleType !== BattleType.TRAINER && battleType !== BattleType.MYSTERY_ENCOUNTER) {
    return;
  }
  const party = globalScene.getEnemyParty();
  const reserves = pickReserves(party);
  const others = globalScene.getEnemyField().filter((enemy) => enemy !== fainted && enemy.hp > 0);
  let slotIndex = -1;
  if (!reserves.some((member) => member.trainerSlot === fainted.trainerSlot)) {
    // With nobody of theirs left to fight, a trainer's partner steps in: otherwise the battle could not end.
    if (others.length > 0 || reserves.length === 0) {
      return;
    }
    slotIndex = party.indexOf(reserves[0]!);
  } else if (isLastReserveOnItsWay(others, reserves)) {
    debugLog("pt", "[FaintPhase] 双打中检测到红牌正在处理换人");
    debugLog("pt", "[FaintPhase] 由于红牌正在处理换人，跳过自动换人");
    return;
  }
  const fieldIndex = fainted.getFieldIndex();
  globalScene.pushPhase(
    phases.create("SwitchSummonPhase", SwitchType.SWITCH, fieldIndex, slotIndex, { player: false }),
  );
}

/** The other enemy was made to leave, and the only reserve comes in for it. */
function isLastReserveOnItsWay(others: EnemyCritter[], reserves: EnemyCritter[]): boolean {
  return (
    globalScene.currentBattle!.double &&
    others.some((enemy) => !enemy.isOnField()) &&
    reserves.every((member) => member.switchOutStatus)
  );
}
