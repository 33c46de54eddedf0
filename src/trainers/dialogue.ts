/** Would give each trainer what he says. */
export function initTrainerTypeDialogue(): void {}
