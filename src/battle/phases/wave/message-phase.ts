import { globalScene } from "../../../core/global-scene";
import { Phase, phases } from "../../../core/phase";
import { getPlayerNamePlaceholders, maskPlayerNames, unmaskPlayerNames } from "../../../core/text/name-masks";

/** How long a text stands that nobody has to confirm. */
export const READING_MS = 1500;

/** Shows a text, or the first page of one: a "$" begins the next. */
export class MessagePhase extends Phase {
  readonly #text: string;
  readonly #callbackDelay?: number | null;
  readonly #prompt?: boolean | null;
  readonly #promptDelay?: number | null;
  readonly #speaker?: string;

  constructor(
    text: string,
    callbackDelay?: number | null,
    prompt?: boolean | null,
    promptDelay?: number | null,
    speaker?: string,
  ) {
    super();
    this.#text = text;
    this.#callbackDelay = callbackDelay;
    this.#prompt = prompt;
    this.#promptDelay = promptDelay;
    this.#speaker = speaker;
  }

  override start(): void {
    const [page, rest] = splitFirstPage(this.#text);
    if (rest !== undefined) {
      globalScene.unshiftPhase(
        new MessagePhase(rest, this.#callbackDelay, this.#prompt, this.#promptDelay, this.#speaker),
      );
    }
    const end = (): void => this.end();
    const callbackDelay = this.#callbackDelay || (this.#prompt ? 0 : READING_MS);
    if (this.#speaker) {
      globalScene.ui.showDialogue(page, this.#speaker, {
        callback: end,
        callbackDelay,
        promptDelay: this.#promptDelay ?? 0,
      });
    } else {
      globalScene.ui.showText(page, {
        callback: end,
        callbackDelay,
        prompt: this.#prompt,
        promptDelay: this.#promptDelay,
      });
    }
  }
}
phases.register("MessagePhase", MessagePhase);

/** A "$" in a creature's name begins nothing. */
function splitFirstPage(text: string): [page: string, rest?: string] {
  if (!text.includes("$")) {
    return [text];
  }
  const names = getPlayerNamePlaceholders(globalScene.getPlayerParty());
  const masked = maskPlayerNames(text, names);
  const end = masked.indexOf("$");
  return end === -1
    ? [text]
    : [unmaskPlayerNames(masked.slice(0, end).trim(), names), unmaskPlayerNames(masked.slice(end + 1), names)];
}

declare module "../../../core/phase" {
  interface PhaseClasses {
    MessagePhase: typeof MessagePhase;
  }
}
