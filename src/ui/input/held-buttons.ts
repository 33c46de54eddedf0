/** A held button repeats its press after each of these, whatever the game's speed. In real milliseconds. */
const REPEAT_MS = 250;

/** The buttons that are held down, in the order in which they were pressed. */
export class HeldButtons<B> {
  readonly #repeats = new Map<B, ReturnType<typeof setInterval> | undefined>();

  get list(): B[] {
    return [...this.#repeats.keys()];
  }

  has(button: B): boolean {
    return this.#repeats.has(button);
  }

  /** `press` runs now and until the release, which may come from the first press itself. The button must be free. */
  hold(button: B, press: () => void): void {
    this.#repeats.set(button, undefined);
    press();
    // Counted from here: a press that takes long to answer must not repeat before its release is heard.
    if (this.has(button)) {
      this.#repeats.set(button, setInterval(press, REPEAT_MS));
    }
  }

  release(button: B): void {
    clearInterval(this.#repeats.get(button));
    this.#repeats.delete(button);
  }
}
