import { flee } from "../battle/flight";
import { canMakeWay, getPartyIndex, getReserves } from "../battle/line-up";
import { decide } from "../battle/moments";
import { BattleType, SwitchType } from "../core/enums/battle";
import { globalScene } from "../core/global-scene";
import { toDamageValue } from "../core/numbers";
import { phases } from "../core/phase";
import type { Critter } from "../field/critter";
import type { EnemyCritter } from "../field/enemy-critter";

/** What a shell bell gives back for this turn's damage. */
export function calculateShellBellRecovery(critter: Critter): number {
  const shellBell = critter.getActiveItem("HitHealModifier");
  return shellBell ? toDamageValue(critter.turnData.damageDealt / 8) * shellBell.stackCount : 0;
}

/** Takes a creature out of the battle: for another of its party, or, for a wild one, by flight. */
export class ForceSwitchOutHelper {
  readonly switchType: SwitchType;

  constructor(switchType: SwitchType) {
    this.switchType = switchType;
  }

  /** Whether the creature may go, judged against one opponent. */
  getSwitchOutCondition(critter: Critter, opponent: Critter): boolean {
    const battle = globalScene.currentBattle!;
    if (critter.isPlayer()) {
      return !decide("blocksForcedSwitch", { critter: opponent });
    }
    if (battle.battleType === BattleType.WILD) {
      return mayFlee();
    }
    if (battle.isBattleMysteryEncounter() && !battle.mysteryEncounter?.fleeAllowed) {
      return false;
    }
    return canMakeWay(critter);
  }

  /** Answers whether somebody comes in for the creature. */
  switchOutLogic(critter: Critter): boolean {
    if (critter.isPlayer()) {
      return this.#switchPlayer(critter);
    }
    if (globalScene.currentBattle!.battleType !== BattleType.WILD) {
      return this.#switchEnemy(critter as EnemyCritter);
    }
    if (mayFlee()) {
      flee(critter);
    }
    return false;
  }

  #switchPlayer(critter: Critter): boolean {
    const hasReserve = getReserves(critter).length > 0;
    if (hasReserve && critter.hp > 0) {
      const fieldIndex = critter.getFieldIndex();
      critter.leaveField({ clearEffects: this.switchType === SwitchType.SWITCH });
      globalScene.prependToPhase(
        phases.create("SwitchPhase", this.switchType, fieldIndex, { isModal: true, doReturn: true }),
        "MoveEndPhase",
      );
    }
    return hasReserve;
  }

  #switchEnemy(critter: EnemyCritter): boolean {
    const [reserve] = getReserves(critter);
    if (reserve && critter.hp > 0) {
      const fieldIndex = critter.getFieldIndex();
      critter.leaveField({ clearEffects: this.switchType === SwitchType.SWITCH });
      const summonIndex =
        globalScene.currentBattle!.trainer?.getNextSummonIndex(critter.trainerSlot) ?? getPartyIndex(reserve);
      globalScene.prependToPhase(
        phases.create("SwitchSummonPhase", this.switchType, fieldIndex, summonIndex, { player: false }),
        "MoveEndPhase",
      );
    }
    return !!reserve;
  }
}

/** Nobody wild flees from a boss wave or from the end of the run. */
function mayFlee(): boolean {
  const { waveIndex } = globalScene.currentBattle!;
  return waveIndex > 0 && waveIndex % 10 !== 0 && !globalScene.gameMode.isWaveFinal(waveIndex);
}
