import Phaser from "phaser";

const NEW_YEAR = Date.UTC(2026, 0, 1);

/** What a page finds in its surroundings, made to repeat itself: the clock and chance. */
export class Surroundings {
  #random = new Phaser.Math.RandomDataGenerator();
  /** Apart from the other, which pictures draw from too: more of them after a reload. */
  #secret = new Phaser.Math.RandomDataGenerator();
  readonly #real = { Date, random: Math.random };

  constructor() {
    Math.random = (): number => this.#random.frac();
    const fill = Crypto.prototype.getRandomValues.bind(crypto) as (array: unknown) => unknown;
    crypto.getRandomValues = ((array: unknown) =>
      array instanceof Uint32Array ? array.fill(this.#secret.integer()) : fill(array)) as Crypto["getRandomValues"];
    // Of two saves the later one holds: whoever looks at the clock again finds another time. It goes by whole seconds, as
    // enemies let their choice hang on the milliseconds.
    let time = NEW_YEAR;
    const look = (): number => (time += 1000);
    globalThis.Date = class extends Date {
      constructor(...given: unknown[]) {
        super(...((given.length > 0 ? given : [look()]) as [number]));
      }
      static override now = look;
    } as DateConstructor;
  }

  /** What comes by chance from now on depends on the seed only. */
  sow(seed: string): void {
    this.#random = new Phaser.Math.RandomDataGenerator([seed]);
    this.#secret = new Phaser.Math.RandomDataGenerator([seed]);
  }

  /** The work draws by itself, however much pictures have drawn before. */
  apart<T>(seed: string, work: () => T): T {
    const shared = this.#random;
    this.#random = new Phaser.Math.RandomDataGenerator([seed]);
    try {
      return work();
    } finally {
      this.#random = shared;
    }
  }

  leave(): void {
    Math.random = this.#real.random;
    Reflect.deleteProperty(crypto, "getRandomValues");
    globalThis.Date = this.#real.Date;
  }
}
