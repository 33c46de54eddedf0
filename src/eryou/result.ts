/**
 * What an operation that the player asks for answers. A refusal has changed nothing; after any other the screen saves.
 * The message is shown either way.
 */
export interface EryouActionResult {
  ok: boolean;
  message: string;
}

export const done = (message: string): EryouActionResult => ({ ok: true, message });
export const refused = (message: string): EryouActionResult => ({ ok: false, message });
