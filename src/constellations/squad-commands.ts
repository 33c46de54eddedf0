import type { Command } from "../core/enums/command";

// The round and the commands of squad battles, which nobody can play yet.

/** Lets everybody act one after the other, each with a command of its own. */
export function queueSquadRound(): void {}

/** Answers whether the command was given; then the command phase ends. */
export function handleSquadCommand(_command: Command, _fieldIndex: number): boolean {
  return false;
}

export function handleJiemingCommand(_skillId: string, _targetIndex: number, _fieldIndex: number): boolean {
  return false;
}

/**
 * An action bought with calling cards is carried out at once: only for the place that paid, and only once, however often
 * the player backs out of its targets and chooses again.
 */
export function queueCallingCardAction(_fieldIndex: number): void {}

/** The buyer has chosen to do something else than fight. */
export function forfeitCallingCardAction(_fieldIndex: number): void {}
