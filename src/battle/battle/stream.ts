import Phaser from "phaser";
import { getEnumValues } from "../../core/enumerations";
import { BattlerIndex } from "../../core/enums/battle";
import { globalScene } from "../../core/global-scene";
import { randSeedInt as drawSeeded, shiftCharCodes } from "../../core/random";
import type { Battle, TurnCommand } from "../battle";
import { withOwnSequence } from "../scene/seeds";

const noCommands = (): Record<number, TurnCommand | null> =>
  Object.fromEntries(getEnumValues(BattlerIndex).map((slot) => [slot, null]));

export function incrementTurn(battle: Battle): void {
  battle.turn++;
  battle.turnCommands = noCommands();
  battle.preTurnCommands = noCommands();
  battle.qorvaActedOrder = [];
  battle.battleSeedState = null;
}

export function randSeedInt(battle: Battle, range: number, min: number): number {
  if (range <= 1) {
    return min;
  }
  let drawn = min;
  withOwnSequence(globalScene, () => {
    if (battle.battleSeedState) {
      Phaser.Math.RND.state(battle.battleSeedState);
    } else {
      Phaser.Math.RND.sow([shiftCharCodes(battle.battleSeed, battle.turn << 6)]);
      console.log("Battle Seed:", battle.battleSeed);
    }
    globalScene.rngCounter = battle.rngCounter++;
    globalScene.rngSeedOverride = battle.battleSeed;
    drawn = drawSeeded(range, min);
    battle.battleSeedState = Phaser.Math.RND.state();
  });
  return drawn;
}
