import { fightsWith } from "../../abilities/attrs/turn-order";
import { Witness } from "../../abilities/apply";
import type { BattlerIndex } from "../../core/enums/battle";
import { Command } from "../../core/enums/command";
import { Stat } from "../../core/enums/creature";
import { MoveCategory } from "../../core/enums/move";
import { globalScene } from "../../core/global-scene";
import { randSeedShuffle } from "../../core/random";
import type { Critter } from "../../field/critter";
import { allMoves } from "../../moves/all-moves";
import { ask, decide, tell } from "../moments";
import { isSpeedReversed } from "./speed";

/** The active creatures from fast to slow, or the other way in a trick room. Equals stand as chance has it this turn. */
export function getSpeedOrder(): BattlerIndex[] {
  let critters: Critter[] = globalScene.getField(true);
  globalScene.executeWithSeedOffset(
    () => (critters = randSeedShuffle(critters)),
    globalScene.currentBattle!.turn,
    globalScene.waveSeed,
  );
  const direction = isSpeedReversed() ? 1 : -1;
  return critters
    .map((critter) => ({ slot: critter.getBattlerIndex(), speed: critter.getEffectiveStat(Stat.SPD) }))
    .toSorted((a, b) => (a.speed - b.speed) * direction)
    .map(({ slot }) => slot);
}

interface Commanded {
  slot: BattlerIndex;
  command?: Command;
  /** Of the move, for this creature and now. */
  priority: number;
  movesFirst: boolean;
}

/** Who comes first: whoever doesn't fight, then the higher priority, then luck, then speed. */
export function getCommandOrder(speedOrder = getSpeedOrder()): BattlerIndex[] {
  const { turnCommands } = globalScene.currentBattle!;
  const field = globalScene.getField();
  const commands = speedOrder.map((slot): Commanded => {
    const command = turnCommands[slot];
    const move = command?.command === Command.FIGHT && command.move && allMoves[command.move.move];
    return {
      slot,
      command: command?.command,
      priority: move ? move.getPriority(field[slot]!) : 0,
      movesFirst: field[slot]!.turnData.toAct === "first",
    };
  });
  return commands.toSorted(compare).map(({ slot }) => slot);
}

function compare(a: Commanded, b: Commanded): number {
  if (a.command !== b.command) {
    if (a.command === Command.FIGHT) {
      return 1;
    }
    if (b.command === Command.FIGHT) {
      return -1;
    }
  }
  const luck = Number(b.movesFirst) - Number(a.movesFirst);
  if (a.priority !== b.priority) {
    const isSameBracket = Math.ceil(a.priority) === Math.ceil(b.priority);
    return (isSameBracket && luck) || b.priority - a.priority;
  }
  // The sort is stable: the faster one stays in front.
  return luck;
}

/** The draw is spent even when the creature does not attack. A squad's members are asked for their moves later. */
function rollsAbility(critter: Critter): boolean {
  const witness = new Witness();
  const chance = ask("chanceToMoveFirst", { critter }, 0, witness);
  const isLucky =
    chance > 0 &&
    critter.randSeedInt(100) < chance &&
    (!!globalScene.gameMode.fightsInSquads || fightsWith(critter, ({ category }) => category !== MoveCategory.STATUS));
  if (isLucky) {
    witness.speak();
  }
  return isLucky;
}

/** Abilities and items may let creatures act before their speed allows. Chances are spent, and shown, here. */
export function rollLuck(): void {
  for (const critter of globalScene.getField(true).filter(({ summonData }) => summonData)) {
    const isLucky = rollsAbility(critter);
    const keepsItsTurn = decide("keepsItsTurn", { critter });
    if (!keepsItsTurn && (isLucky || tell("orderSettled", { critter }))) {
      critter.turnData.toAct = "first";
    }
  }
}
