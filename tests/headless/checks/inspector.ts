import type { BattleScene } from "../../../src/battle/battle-scene";
import { phases } from "../../../src/core/phase";
import { Growth } from "./growth";
import { inspectParties } from "./parties";
import { inspectPictures } from "./pictures";
import { Saves } from "./saves";
import { Turns } from "./turns";

/** What is wrong, in a few words. Anything else means that a rule holds. */
export type Complaint = string | false | null | undefined;

/** An HP bar that is always a turn late shows something else each time. */
const withoutFigures = (complaint: string): string => complaint.replace(/-?\d+(\.\d+)?/g, "");

/**
 * Looks over the game's shoulder: after each phase at what waits and what is saved, between two turns at the parties, and
 * when the player is asked at what there is to see. Complaints go to the log, where the watch reads them.
 */
export class Inspector {
  readonly #scene: BattleScene;
  readonly #turns: Turns;
  readonly #saves = new Saves();
  readonly #growth = new Growth();
  /** What has looked wrong when the last turn began. */
  #doubts = new Set<string>();
  #wave = 0;

  constructor(scene: BattleScene) {
    this.#scene = scene;
    this.#turns = new Turns(scene);
    const shiftPhase = scene.shiftPhase.bind(scene);
    scene.shiftPhase = () => {
      const ended = scene.currentPhase;
      if (ended && scene.currentBattle) {
        const isBetweenTurns = phases.is(ended, "TurnInitPhase") || phases.is(ended, "TurnEndPhase");
        const complaints = isBetweenTurns ? inspectParties(scene) : [];
        this.#complain(`after ${ended.phaseName}`, [
          ...complaints,
          ...this.#turns.follow(ended),
          this.#saves.follow(ended),
        ]);
      }
      shiftPhase();
    };
  }

  stop(): void {
    Reflect.deleteProperty(this.#scene, "shiftPhase");
  }

  /** For the first command of each turn. What is still on its way then is right at the next one. */
  look(): void {
    const { waveIndex } = this.#scene.currentBattle!;
    const doubts = inspectPictures(this.#scene).filter((doubt) => typeof doubt === "string");
    this.#complain(
      "at rest",
      doubts.filter((doubt) => this.#doubts.has(withoutFigures(doubt))),
    );
    this.#doubts = new Set(doubts.map(withoutFigures));
    if (waveIndex !== this.#wave) {
      this.#wave = waveIndex;
      this.#complain("at rest", this.#growth.note(this.#scene));
    }
  }

  #complain(when: string, complaints: Complaint[]): void {
    for (const complaint of complaints) {
      if (complaint) {
        console.error(`${complaint} (${when})`);
      }
    }
  }
}
