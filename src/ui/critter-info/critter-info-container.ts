import Phaser from "phaser";
import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";
import { tween } from "../../core/rendering/tween";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import { addTextObject } from "../text/text";
import { addWindow } from "../window";
import type { BestiaryEntry, StarterDataEntry } from "../../save/records/system-save-data";
import { CritterFacts, type FactsLayout } from "./critter-facts";
import { MovePlate } from "./move-plate";

const [WIDTH, HEIGHT] = [104, 132];
const MOVES_X = 6;
const MOVES_SLIDE = 57;
const SLIDE_MS = 750;
const MOVES_MS = 325;
/** The widths of the questions that it makes room for. */
const [CATCH_QUESTION, QUESTION] = [65, 48];

const PANEL: FactsLayout = {
  isInWindow: true,
  chart: [-48, -64, 1],
  gender: [-42, -61],
  genderMark: [-36, -61],
  stars: [-43.5, 48.5],
  starsMark: [-31.5, 48.5],
  rowShift: 0,
  formY: 19,
  abilityY: 29,
  natureY: 39,
};

const EGG_SUMMARY: FactsLayout = {
  isInWindow: false,
  // Between the egg moves and the frame.
  chart: [42, -4.5, 0.53],
  gender: [84, 70],
  genderMark: [70, 70],
  stars: [82, 82],
  starsMark: [70, 82],
  rowShift: 43,
  formY: 152,
  abilityY: 115,
  natureY: 128,
};

interface Showing {
  showMoves?: boolean;
  speedMultiplier?: number;
  bestiaryEntry?: BestiaryEntry;
  starterEntry?: StarterDataEntry;
  eggInfo?: boolean;
}

/** Slides in beside a creature that was just caught or hatched, and tells what it adds to the bestiary. */
export class CritterInfoContainer extends Phaser.GameObjects.Container {
  /** Where it hides. */
  readonly initialX: number;
  shown = false;
  #layout = PANEL;
  #facts?: CritterFacts;
  #movesBox?: Phaser.GameObjects.Container;
  #moves: MovePlate[] = [];

  constructor(x = 372, y = 66) {
    super(globalScene, x, y);
    this.initialX = x;
  }

  setup(): void {
    this.setName("critter-info").setVisible(false);
  }

  /** Its left side as far as it ever comes: whatever lies beyond stays in sight. */
  get leftmost(): number {
    return this.initialX - 1.5 * WIDTH - CATCH_QUESTION;
  }

  /** Built when it is first shown: the title does not wait for its texts. */
  get facts(): CritterFacts {
    if (!this.#facts) {
      if (this.#layout === PANEL) {
        this.#movesBox = this.#createMovesBox();
        this.add([this.#movesBox, addWindow(0, 0, WIDTH, HEIGHT).setOrigin(0.5)]);
      }
      this.#facts = new CritterFacts(this.#layout);
      this.add(this.#facts);
    }
    return this.#facts;
  }

  #createMovesBox(): Phaser.GameObjects.Container {
    const title = addTextObject(-29, 5, t("critterInfoContainer:moveset"), TextStyle.WINDOW, { fontSize: "64px" });
    this.#moves = [0, 1, 2, 3].map((row) => new MovePlate(-52, 18 + 7 * row));
    return globalScene.add.container(MOVES_X, 14, [addWindow(-58, 0, 58, 52), title.setOrigin(0.5, 0), ...this.#moves]);
  }

  /** Before the creature is recorded, or with the entries as they were then. With `eggInfo` it stays where it is. */
  async show(
    critter: Critter,
    {
      showMoves,
      speedMultiplier = 1,
      bestiaryEntry = globalScene.gameData.bestiaryData[critter.species.speciesId]!,
      starterEntry = globalScene.gameData.starterData[critter.species.getRootSpeciesId()],
      eggInfo,
    }: Showing = {},
  ): Promise<void> {
    const best = eggInfo ? bestiaryEntry : globalScene.gameData.bestiaryData[critter.species.getRootSpeciesId()]!;
    this.facts.describe(critter, bestiaryEntry, starterEntry, best.caughtAttr ? best.ivs : undefined);
    this.#moves.forEach((plate, i) => {
      const move = critter.moveset[i]?.getMove();
      plate.write(move?.name ?? "-", move?.type).setVisible(!!move);
    });
    this.setVisible(true);
    this.shown = true;
    globalScene.hideEnemyModifierBar();
    if (eggInfo) {
      return;
    }
    if (showMoves) {
      void slide(this.#movesBox!, MOVES_X - MOVES_SLIDE, MOVES_MS / speedMultiplier, MOVES_MS / speedMultiplier);
    }
    await slide(this, this.initialX - WIDTH, SLIDE_MS / speedMultiplier);
  }

  async hide(speedMultiplier = 1): Promise<void> {
    if (this.shown) {
      this.shown = false;
      void slide(this.#movesBox!, MOVES_X, SLIDE_MS / speedMultiplier);
      await slide(this, this.initialX, SLIDE_MS / speedMultiplier);
      // The next creature may have come meanwhile.
      if (this.shown) {
        return;
      }
      this.setVisible(false);
      globalScene.ui.hideTooltip();
    }
    globalScene.showEnemyModifierBar();
  }

  makeRoomForConfirmUi(speedMultiplier = 1, fromCatch = false): Promise<void> {
    return slide(this, this.initialX - WIDTH - (fromCatch ? CATCH_QUESTION : QUESTION), 150 / speedMultiplier);
  }

  /** For good, and before it is first shown: no window and no moves, and the facts lie around the creature's picture. */
  changeToEggSummaryLayout(): void {
    this.#layout = EGG_SUMMARY;
    this.x = this.initialX - WIDTH;
  }
}

/** It ends a slide that is still going on, and whoever waits for that one goes on. */
function slide(box: Phaser.GameObjects.Container, x: number, milliseconds: number, delay = 0): Promise<void> {
  globalScene.tweens.getTweensOf(box).forEach((earlier) => earlier.complete());
  const [duration, pause] = [milliseconds, delay].map((time) => fixedInt(Math.floor(time)));
  return tween({ targets: box, x, duration, delay: pause, ease: "Cubic.easeInOut" });
}
