/** Would give each trainer what he says. */
export function initTrainerTypeDialogue(): void {}

/** The face that a text asks its speaker to make, as "@c{…}". */
export function getCharVariantFromDialogue(message: string): string {
  return /@c\{(.*?)\}/.exec(message)?.[1] ?? "neutral";
}
