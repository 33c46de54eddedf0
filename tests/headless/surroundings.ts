import Phaser from "phaser";

const PHASE_STARTS = "%cStart Phase ";
const NEW_YEAR = Date.UTC(2026, 0, 1);

/** What a page finds in its surroundings, made to repeat itself: the clock, chance, and a log that is read. */
export class Surroundings {
  /** How many phases have begun. */
  phases = 0;
  #errors: unknown[] = [];
  #random = new Phaser.Math.RandomDataGenerator();
  readonly #real = { Date, random: Math.random, console: { ...console } };
  readonly #note = (error: unknown): void => void this.#errors.push(error);

  constructor() {
    const chance = (): number => this.#random.frac();
    Math.random = chance;
    globalThis.Date = class extends Date {
      constructor(...given: unknown[]) {
        super(...((given.length > 0 ? given : [NEW_YEAR]) as [number]));
      }
      static override now = (): number => NEW_YEAR;
    } as DateConstructor;
    const silent = (): void => {};
    Object.assign(console, {
      log: (text: unknown) => {
        if (typeof text === "string" && text.startsWith(PHASE_STARTS)) {
          this.phases++;
        }
      },
      info: silent,
      debug: silent,
      warn: silent,
      error: (...values: unknown[]) => {
        // Rules that fail say so and let the game go on.
        this.#errors.push(...values.filter((value) => value instanceof Error));
      },
    });
    process.on("unhandledRejection", this.#note);
  }

  /** What comes by chance from now on depends on the seed only. */
  sow(seed: string): void {
    this.#random = new Phaser.Math.RandomDataGenerator([seed]);
  }

  /** Fails when anything has gone wrong. */
  check(): void {
    const [error] = this.#errors;
    if (error) {
      this.#errors = [];
      throw error;
    }
  }

  leave(): void {
    Math.random = this.#real.random;
    globalThis.Date = this.#real.Date;
    Object.assign(console, this.#real.console);
    process.off("unhandledRejection", this.#note);
  }
}
