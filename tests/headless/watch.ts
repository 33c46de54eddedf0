import Phaser from "phaser";
import { questionWatch } from "../../src/abilities/apply";
import { BattleScene } from "../../src/battle/battle-scene";
import { EnemyCommandPhase } from "../../src/battle/phases/commands/enemy-command-phase";
import type { Phase } from "../../src/core/phase";
import { Critter } from "../../src/field/critter";
import { i18n } from "../../src/core/text/i18n";
import { findChange, readRun } from "./run-state";

const PHASE_STARTS = "%cStart Phase ";
/** What a missing value, a missing text of an encounter or markup that was not understood leaves in a text. */
const GARBLED = /\bundefined\b|\bNaN\b|\{\{|@\[|\[object |mysteryEncounters\//;
/** Without a screen nothing is loaded. */
const NO_FILES = /^(Could not load|No texture found|No animation for|Failed to play animation)/;

/** All kinds of draws come down to this one. */
const generator = Phaser.Math.RandomDataGenerator.prototype as unknown as { rnd(): number };

/**
 * The game logs what fails and goes on; a test must not. Until `stop` this reads the log in place of the console, and
 * every text that is looked up or written on the screen.
 */
export class Watch {
  /** Which questions are watched for what they write. All take their time, and whoever measures has none for any. */
  static compares: "nothing" | "choices" | "everything" = "choices";
  /** The names of those that have begun, in order. */
  readonly phases: string[] = [];
  #faults: Error[] = [];
  readonly #console = { ...console };
  readonly #setText = Phaser.GameObjects.Text.prototype.setText;
  /** How many questions are being answered, one within another. Meanwhile nothing may be queued or written. */
  #questions = 0;
  /** How many of them must not draw numbers either. An enemy that makes up its mind may. */
  #withoutDraws = 0;
  readonly #queue = (({ pushPhase, unshiftPhase, executeWithSeedOffset }) => ({
    pushPhase,
    unshiftPhase,
    executeWithSeedOffset,
  }))(BattleScene.prototype);
  readonly #estimate = Critter.prototype.getAttackDamage;
  readonly #decide = EnemyCommandPhase.prototype.decide;
  readonly #draw = generator.rnd;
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
    const refuse = (what: string): void => this.#note(new Error(`${what} while something is only asked`));
    let before: unknown[] | null = null;
    const begin = (isCompared: boolean): void => {
      if (this.#questions++ === 0 && isCompared) {
        before = readRun();
      }
    };
    const end = (): void => {
      if (--this.#questions === 0 && before) {
        const change = findChange(before);
        before = null;
        if (change) {
          refuse(change);
        }
      }
    };
    const ask = (hasBegun: boolean): void => {
      this.#withoutDraws += hasBegun ? 1 : -1;
      if (hasBegun) {
        begin(Watch.compares === "everything");
      } else {
        end();
      }
    };
    questionWatch.hear = ask;
    const estimate = this.#estimate;
    Critter.prototype.getAttackDamage = function (...args) {
      // With a witness it is a real hit.
      if (args[2]?.witness) {
        return estimate.apply(this, args);
      }
      ask(true);
      const damage = estimate.apply(this, args);
      ask(false);
      return damage;
    };
    const decide = this.#decide;
    EnemyCommandPhase.prototype.decide = function (enemy) {
      begin(Watch.compares !== "nothing");
      const choice = decide.call(this, enemy);
      end();
      return choice;
    };

    const { pushPhase, unshiftPhase, executeWithSeedOffset } = this.#queue;
    const refuseToQueue = (phase?: Phase): void => {
      if (this.#questions > 0) {
        refuse(`${phase?.phaseName} queued`);
      }
    };
    const aside = (run: () => void): void => {
      const withoutDraws = this.#withoutDraws;
      this.#withoutDraws = 0;
      run();
      this.#withoutDraws = withoutDraws;
    };
    Object.assign(BattleScene.prototype, {
      // Draws with a seed of their own leave no trace.
      executeWithSeedOffset(this: BattleScene, ...args: Parameters<typeof executeWithSeedOffset>) {
        aside(() => executeWithSeedOffset.apply(this, args));
      },
      pushPhase(this: BattleScene, ...args: Parameters<typeof pushPhase>) {
        refuseToQueue(args[0]);
        pushPhase.apply(this, args);
      },
      unshiftPhase(this: BattleScene, ...args: Parameters<typeof unshiftPhase>) {
        refuseToQueue(args[0]);
        unshiftPhase.apply(this, args);
      },
    });
    const draw = this.#draw;
    const noteDraw = (): void => {
      if (this.#withoutDraws > 0) {
        refuse("a number drawn");
      }
    };
    generator.rnd = function () {
      noteDraw();
      return draw.call(this);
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
    EnemyCommandPhase.prototype.decide = this.#decide;
    generator.rnd = this.#draw;
    i18n.options.saveMissing = false;
    Phaser.GameObjects.Text.prototype.setText = this.#setText;
  }
}
