import Phaser from "phaser";
import { questionWatch } from "../../src/abilities/apply";
import { BattleScene } from "../../src/battle/battle-scene";
import { Critter } from "../../src/field/critter";
import { i18n } from "../../src/core/text/i18n";

const PHASE_STARTS = "%cStart Phase ";
/** What a missing value, a missing text of an encounter or markup that was not understood leaves in a text. */
const GARBLED = /\bundefined\b|\bNaN\b|\{\{|@\[|\[object |mysteryEncounters\//;
/** Without a screen nothing is loaded. */
const NO_FILES = /^(Could not load|No texture found|No animation for|Failed to play animation)/;

/**
 * The game logs what fails and goes on; a test must not. Until `stop` this reads the log in place of the console, and
 * every text that is looked up or written on the screen.
 */
export class Watch {
  /** The names of those that have begun, in order. */
  readonly phases: string[] = [];
  #faults: Error[] = [];
  readonly #console = { ...console };
  readonly #setText = Phaser.GameObjects.Text.prototype.setText;
  /** How many questions are being answered, one within another. Meanwhile nothing may be queued or drawn. */
  #questions = 0;
  readonly #queue = (({ pushPhase, unshiftPhase, executeWithSeedOffset }) => ({
    pushPhase,
    unshiftPhase,
    executeWithSeedOffset,
  }))(BattleScene.prototype);
  readonly #estimate = Critter.prototype.getAttackDamage;
  readonly #rnd = Phaser.Math.RandomDataGenerator.prototype.integerInRange;
  readonly #note = (fault: unknown): void => {
    this.#faults.push(fault instanceof Error ? fault : new Error(String(fault)));
  };

  constructor() {
    const silent = (): void => {};
    const isError = (value: unknown): boolean => value instanceof Error;
    const complain = (values: unknown[]): void => {
      if (!NO_FILES.test(String(values[0]))) {
        this.#note(values.find(isError) ?? values.join(" "));
      }
    };
    Object.assign(console, {
      log: (text: unknown) => {
        if (typeof text === "string" && text.startsWith(PHASE_STARTS)) {
          this.phases.push(text.slice(PHASE_STARTS.length));
        }
      },
      info: silent,
      debug: silent,
      warn: (...values: unknown[]) => values.some(isError) && complain(values),
      error: (...values: unknown[]) => complain(values),
    });
    process.on("unhandledRejection", this.#note);

    this.#guardQuestions();
    i18n.options.saveMissing = true;
    i18n.options.missingKeyHandler = (_languages, namespace, key) => this.#note(`no text for ${namespace}:${key}`);
    const setText = this.#setText;
    const read = this.read;
    Phaser.GameObjects.Text.prototype.setText = function (text) {
      read(String(text ?? ""));
      return setText.call(this, text);
    };
  }

  #guardQuestions(): void {
    this.#questions = 0;
    questionWatch.hear = (hasBegun) => {
      this.#questions += hasBegun ? 1 : -1;
    };
    const refuse = (what: string): void => {
      if (this.#questions > 0) {
        this.#note(new Error(`${what} while something is only asked`));
      }
    };
    const ask = questionWatch.hear;
    const estimate = this.#estimate;
    Critter.prototype.getAttackDamage = function (...args) {
      // With a witness it is a real hit.
      if (args[7]) {
        return estimate.apply(this, args);
      }
      ask(true);
      const damage = estimate.apply(this, args);
      ask(false);
      return damage;
    };
    const { pushPhase, unshiftPhase, executeWithSeedOffset } = this.#queue;
    const aside = (run: () => void): void => {
      const questions = this.#questions;
      this.#questions = 0;
      run();
      this.#questions = questions;
    };
    Object.assign(BattleScene.prototype, {
      // Draws with a seed of their own leave no trace.
      executeWithSeedOffset(this: BattleScene, ...args: Parameters<typeof executeWithSeedOffset>) {
        aside(() => executeWithSeedOffset.apply(this, args));
      },
      pushPhase(this: BattleScene, ...args: Parameters<typeof pushPhase>) {
        refuse(`${args[0].phaseName} queued`);
        pushPhase.apply(this, args);
      },
      unshiftPhase(this: BattleScene, ...args: Parameters<typeof unshiftPhase>) {
        refuse(`${args[0]?.phaseName} queued`);
        unshiftPhase.apply(this, args);
      },
    });
    const draw = this.#rnd;
    Phaser.Math.RandomDataGenerator.prototype.integerInRange = function (...args) {
      refuse("a number drawn");
      return draw.apply(this, args);
    };
  }

  /** For a text that the player is shown. */
  readonly read = (text: string): void => {
    if (GARBLED.test(text)) {
      this.#note(`garbled text "${text}"`);
    }
  };

  /** Fails when anything has gone wrong since it was last asked. */
  check(): void {
    const [fault] = this.#faults;
    if (fault) {
      this.#faults = [];
      throw fault;
    }
  }

  stop(): void {
    Object.assign(console, this.#console);
    process.off("unhandledRejection", this.#note);
    questionWatch.hear = null;
    Object.assign(BattleScene.prototype, this.#queue);
    Critter.prototype.getAttackDamage = this.#estimate;
    Phaser.Math.RandomDataGenerator.prototype.integerInRange = this.#rnd;
    i18n.options.saveMissing = false;
    Phaser.GameObjects.Text.prototype.setText = this.#setText;
  }
}
