/*
 * Edits the individual values of the selected species on the panel's stats chart. While it is open
 * the screen holds it as ivEditor, and buttons reach it through processInput(): up and down choose
 * the stat, left and right change it. Nothing is stored until the player confirms, when the
 * lowered values go to the screen as a preference change. Both ways out pass through close(),
 * which takes down the key listeners and brings the picture back.
 */
import Phaser from "phaser";
import { Button } from "../../../core/enums/button";
import { Stat } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import { BEST_IV } from "../../../core/rules/stats";
import { t } from "../../../core/text/i18n";
import { getStarterIvs } from "../../../save/starter-preferences";
import type { StarterSelectUiHandler as Screen } from "./starter-select-ui-handler";

const BIG_STEP = 10;
/** So many presses of one button, each so soon after the last, are a held button. */
const HELD = { presses: 5, withinMs: 300 };

/** Lets the player lower a species' individual values, and raise them again up to the best ones caught. */
export class IvEditor {
  readonly values: number[];
  readonly #screen: Screen;
  readonly #limits: number[];
  #stat = Stat.HP;
  #run = { button: Button.ACTION, time: 0, presses: 0 };
  #isShiftHeld = false;
  /**
   * Button events carry no modifier, so Shift is watched on the window, in the capture phase,
   * before other handlers can stop the event.
   */
  readonly #watchShift = ({ shiftKey }: KeyboardEvent): void => void (this.#isShiftHeld = shiftKey);

  constructor(screen: Screen) {
    const { species } = screen.selected!;
    this.#screen = screen;
    // The species must have a bestiary entry, and its values are the upper bounds for editing.
    this.#limits = globalScene.gameData.bestiaryData[species.speciesId]!.ivs;
    this.values = getStarterIvs(this.#limits, screen.preferencesOf(species));
    screen.panel.showStats(this.values);
    screen.panel.stats.markStat(this.#stat);
    screen.showText(t(`starterSelectUiHandler:${globalScene.enableTouchControls ? "ivHelpTouch" : "ivHelp"}`), {
      delay: 0,
    });
    window.addEventListener("keydown", this.#watchShift, true);
    window.addEventListener("keyup", this.#watchShift, true);
  }

  processInput(button: Button): boolean {
    switch (button) {
      case Button.UP:
      case Button.DOWN:
        // Another stat starts with single steps again, even if left or right follows at once.
        this.#run.presses = 0;
        this.#select(Phaser.Math.Clamp(this.#stat + (button === Button.UP ? -1 : 1), Stat.HP, Stat.SPD));
        return true;
      case Button.LEFT:
      case Button.RIGHT:
        // isHeld() stands first because it also counts the press; behind Shift it would be skipped
        // and the run would break off.
        this.#change((this.#isHeld(button) || this.#isShiftHeld ? BIG_STEP : 1) * (button === Button.LEFT ? -1 : 1));
        return true;
      case Button.ACTION:
      case Button.SUBMIT:
      case Button.CANCEL:
        // Closed before the screen is told, so that it redraws without an editor.
        this.close();
        if (button === Button.CANCEL) {
          // Redraws from the stored preferences, which drops the edited values.
          this.#screen.refresh();
        } else {
          this.#screen.change({ customIvs: this.#getLowered() });
        }
        globalScene.ui.playSelect();
        return true;
      default:
        return false;
    }
  }

  close(): void {
    this.destroy();
    this.#screen.ivEditor = null;
    this.#screen.panel.showStats(null);
    this.#screen.clearText();
  }

  /**
   * Removes just the listeners, with no call to the screen. The same function and capture flag as
   * in the constructor are needed, or they would stay.
   */
  destroy(): void {
    window.removeEventListener("keydown", this.#watchShift, true);
    window.removeEventListener("keyup", this.#watchShift, true);
  }

  /** What stands at its best follows when a better one is caught. */
  #getLowered(): number[] | undefined {
    // With a limit of 20, a value of 20 is stored as BEST_IV and 15 stays 15. If all stand at
    // their best, undefined is stored instead of a list.
    const lowered = this.values.map((iv, stat) => (iv === this.#limits[stat] ? BEST_IV : iv));
    return lowered.every((iv) => iv === BEST_IV) ? undefined : lowered;
  }

  #isHeld(button: Button): boolean {
    const time = Date.now();
    // Five presses of one button 100 ms apart make the fifth a step of 10; a pause of 300 ms or
    // another button starts again at 1.
    const goesOn = button === this.#run.button && time - this.#run.time < HELD.withinMs;
    this.#run = { button, time, presses: goesOn ? this.#run.presses + 1 : 1 };
    return this.#run.presses >= HELD.presses;
  }

  #select(stat: Stat): void {
    if (stat !== this.#stat) {
      this.#stat = stat;
      this.#screen.panel.stats.markStat(stat);
      globalScene.ui.playSelect();
    }
  }

  #change(step: number): void {
    // Big steps stop at the bounds: 8 less 10 gives 0. Where nothing changes there is neither a
    // redraw nor a sound.
    const value = Phaser.Math.Clamp(this.values[this.#stat]! + step, 0, this.#limits[this.#stat]!);
    if (value !== this.values[this.#stat]) {
      this.values[this.#stat] = value;
      this.#screen.panel.showStats(this.values);
      globalScene.ui.playSelect();
    }
  }
}
