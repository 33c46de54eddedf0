import type { SeriesCommand } from "../battle/phases/commands/command-phase";
import type { Command } from "../core/enums/command";
import type { Phase } from "../core/phase";
import type { Critter } from "../field/critter";

// The four commands that series give. A series says when its command is offered and what it does; command-handling.ts
// does what lies around that: the cut-in, the party screen, asking again.

interface Offer {
  isReady(critter: Critter): boolean;
  /** What stands below its emblem. */
  label(critter: Critter): string;
}

interface Price {
  /** Answers the stacks spent. */
  consume(critter: Critter): number;
}

interface AllyChoice {
  /** The slot may hold nobody, where the player can back out. */
  openAllySelect(critter: Critter, onChosen: (partySlot: number) => void): void;
  reopenCommand(): void;
}

export interface WishHooks extends AllyChoice {
  sendOutRevivedAlly(ally: Critter): void;
}

export interface SweetHooks extends AllyChoice {
  onApplied(target: Critter): void;
}

interface SeriesCommands {
  [Command.CALLING_CARD]: Offer & Price;
  [Command.WISH]: Offer &
    Price & {
      createPhase(healer: Critter, hooks: WishHooks): Phase;
    };
  [Command.ALL_OUT]: Offer & { use(critter: Critter): { used: boolean; stacks: number } };
  [Command.SWEET]: Offer & { createPhase(user: Critter, hooks: SweetHooks): Phase };
}

const commands: Partial<SeriesCommands> = {};

export function registerSeriesCommand<C extends SeriesCommand>(command: C, rules: SeriesCommands[C]): void {
  commands[command] = rules;
}

/** The command's rules, if the creature can give it now. */
export function readySeriesCommand<C extends SeriesCommand>(
  command: C,
  critter: Critter | undefined,
): SeriesCommands[C] | undefined {
  const rules: SeriesCommands[C] | undefined = commands[command];
  return critter && rules?.isReady(critter) ? rules : undefined;
}
