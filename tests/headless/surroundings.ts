import Phaser from "phaser";

const NEW_YEAR = Date.UTC(2026, 0, 1);

/** What a page finds in its surroundings, made to repeat itself: the clock and chance. */
export class Surroundings {
  #random = new Phaser.Math.RandomDataGenerator();
  readonly #real = { Date, random: Math.random };

  constructor() {
    Math.random = (): number => this.#random.frac();
    globalThis.Date = class extends Date {
      constructor(...given: unknown[]) {
        super(...((given.length > 0 ? given : [NEW_YEAR]) as [number]));
      }
      static override now = (): number => NEW_YEAR;
    } as DateConstructor;
  }

  /** What comes by chance from now on depends on the seed only. */
  sow(seed: string): void {
    this.#random = new Phaser.Math.RandomDataGenerator([seed]);
  }

  leave(): void {
    Math.random = this.#real.random;
    globalThis.Date = this.#real.Date;
  }
}
