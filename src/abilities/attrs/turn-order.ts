/*
 * Settles whether a creature's ability may let it move ahead of its turn order, and whether
 * something forbids that. Both classes answer a question by writing into its value: one offers a
 * chance, the other says yes to a ban. The ban depends on the move chosen this turn, which
 * fightsWith looks up among the battle's turn commands.
 */
import { Command } from "../../core/enums/command";
import { globalScene } from "../../core/global-scene";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import type { Critter } from "../../field/critter";
import { allMoves } from "../../moves/all-moves";
import type { Move } from "../../moves/move";
import { AbAttr, abAttrs, type AbilityUse, type Question } from "../ab-attr";

/** Whether the owner has chosen a fitting move this turn. */
export function fightsWith(critter: Critter, fits: (move: Move) => boolean): boolean {
  // Commands are stored by battler index. Without a command, or with one other than a fight, the
  // answer is false and the move test is never called.
  const command = globalScene.currentBattle!.turnCommands[critter.getBattlerIndex()];
  return command?.command === Command.FIGHT && command.move !== undefined && fits(allMoves[command.move.move]!);
}

/** The owner's attacks sometimes come first. */
export class BypassSpeedChanceAbAttr extends AbAttr {
  readonly #chance: number;

  constructor(chance: number) {
    super();
    this.#chance = chance;
  }

  override answer(use: Question<number>): void {
    // Chances don't add up, the highest wins: with 30 here, a value of 20 becomes 30 and one of 50
    // stays.
    use.value = Math.max(use.value, this.#chance);
  }

  override getTriggerMessage({ critter }: AbilityUse): string {
    return this.text("quickDraw", critter, { critterName: getCritterNameWithAffix(critter) });
  }
}
abAttrs.register("BypassSpeedChanceAbAttr", BypassSpeedChanceAbAttr);

/** Neither abilities nor items bring some of the owner's moves forward. */
export class PreventBypassSpeedChanceAbAttr extends AbAttr {
  readonly #condition: (critter: Critter, move: Move) => boolean;

  constructor(condition: (critter: Critter, move: Move) => boolean) {
    super();
    this.#condition = condition;
  }

  override canApply({ critter }: AbilityUse): boolean {
    // The condition takes the creature as well as the move, so the owner is bound in here to fit
    // the one-argument test that fightsWith expects.
    return fightsWith(critter, (move) => this.#condition(critter, move));
  }

  override answer(use: Question<boolean>): void {
    use.value = true;
  }
}
abAttrs.register("PreventBypassSpeedChanceAbAttr", PreventBypassSpeedChanceAbAttr);

declare module "../ab-attr" {
  interface AbAttrClasses {
    BypassSpeedChanceAbAttr: typeof BypassSpeedChanceAbAttr;
    PreventBypassSpeedChanceAbAttr: typeof PreventBypassSpeedChanceAbAttr;
  }
}
