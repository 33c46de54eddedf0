import Phaser from "phaser";
import { getEnumValues } from "../../core/enumerations";
import { BattlerIndex } from "../../core/enums/battle";
import { shiftCharCodes } from "../../core/random";
import type { Battle, TurnCommand } from "../battle";

const NO_COMMANDS: Record<number, TurnCommand | null> = Object.fromEntries(
  getEnumValues(BattlerIndex).map((slot) => [slot, null]),
);

export function incrementTurn(battle: Battle): void {
  battle.turn++;
  battle.turnCommands = { ...NO_COMMANDS };
  battle.preTurnCommands = { ...NO_COMMANDS };
  battle.qorvaActedOrder = [];
  battle.actedThisTurn.clear();
  battle.battleSeedState = null;
}

/** Each turn has a generator of its own, so that the shared sequence stays where it is. */
export function randSeedInt(battle: Battle, range: number, min: number): number {
  if (range <= 1) {
    return min;
  }
  if (!battle.battleSeedState) {
    battle.battleSeedState = new Phaser.Math.RandomDataGenerator([shiftCharCodes(battle.battleSeed, battle.turn << 6)]);
    console.log("Battle Seed:", battle.battleSeed);
  }
  battle.rngCounter++;
  return battle.battleSeedState.integerInRange(min, min + range - 1);
}
