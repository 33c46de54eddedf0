import Phaser from "phaser";
import { BattleSceneEventType } from "../../../core/enums/battle";
import { EaseType } from "../../../core/enums/ui";
import { TimeOfDay } from "../../../core/enums/world";
import { globalScene } from "../../../core/global-scene";
import { fixedInt } from "../../../core/fixed-int";

/** From back to front. The new sky lies behind the old one, which fades before it. */
const LAYERS = [
  ["current", "bg"],
  ["current", "mg"],
  ["previous", "bg"],
  ["previous", "mg"],
  ["current", "fg"],
  ["previous", "fg"],
] as const;

const CYCLE = [TimeOfDay.DAWN, TimeOfDay.DAY, TimeOfDay.DUSK, TimeOfDay.NIGHT];

/** How long the sun or moon turns, and how long the old picture fades, in milliseconds. */
const STYLES = {
  bounce: { turn: 2000, fade: 800, ease: "Bounce.easeOut" },
  back: { turn: 1500, fade: 500, ease: "Back.easeOut" },
};

/** A picture of the time of day. Sun and moon turn to their new place, while the old picture fades. */
export class TimeOfDayWidget extends Phaser.GameObjects.Container {
  currentTime = TimeOfDay.ALL;
  previousTime = TimeOfDay.ALL;
  readonly #icons: Phaser.GameObjects.Image[] = [];
  #parentVisible = false;

  constructor(x = 0, y = 0) {
    super(globalScene, x, y);
    if (globalScene.showTimeOfDayWidget) {
      this.#icons = LAYERS.map(([, layer]) => globalScene.add.image(0, 0, `dawn_icon_${layer}`));
      this.add(this.#icons);
      globalScene.eventTarget.addEventListener(BattleSceneEventType.ENCOUNTER_PHASE, this.#onEncounterPhase);
    }
  }

  get parentVisible(): boolean {
    return this.#parentVisible;
  }

  /** A change that nobody could see begins when it can be seen. */
  set parentVisible(visible: boolean) {
    if (visible && !this.#parentVisible) {
      globalScene.tweens.getTweensOf(this.#icons).forEach((tween) => tween.resume());
    }
    this.#parentVisible = visible;
  }

  override destroy(fromScene?: boolean): void {
    globalScene.eventTarget.removeEventListener(BattleSceneEventType.ENCOUNTER_PHASE, this.#onEncounterPhase);
    super.destroy(fromScene);
  }

  readonly #onEncounterPhase = (): void => {
    const time = globalScene.arena.getTimeOfDay();
    if (time !== this.currentTime) {
      this.currentTime = time;
      this.previousTime = CYCLE.at(CYCLE.indexOf(time) - 1)!;
      this.#turn();
    }
  };

  #turn(): void {
    const { tweens, timeOfDayAnimation } = globalScene;
    tweens.killTweensOf(this.#icons);
    const times = { current: this.currentTime, previous: this.previousTime };
    this.#icons.forEach((icon, i) => {
      const [time, layer] = LAYERS[i]!;
      icon.setTexture(`${TimeOfDay[times[time]].toLowerCase()}_icon_${layer}`).setAlpha(1);
      icon.setAngle(time === "current" && layer === "mg" ? -90 : 0);
    });
    const { turn, fade, ease } = STYLES[timeOfDayAnimation === EaseType.BACK ? "back" : "bounce"];
    const paused = !this.#parentVisible;
    const turning = this.#icons.filter((_, i) => LAYERS[i]![1] === "mg");
    const fading = this.#icons.filter((_, i) => LAYERS[i]![0] === "previous");
    tweens.add({ targets: turning, angle: "+=90", duration: fixedInt(turn), ease, paused });
    tweens.add({ targets: fading, alpha: 0, duration: fixedInt(fade), paused });
  }
}
