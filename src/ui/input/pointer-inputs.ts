import type Phaser from "phaser";
import { Button } from "../../core/enums/button";
import { globalScene } from "../../core/global-scene";
import { usesSquadHud } from "../battle/squad/squad-view";
import { getLastTap, isNear } from "../gate";
import { traitsOf } from "../screens";
import type { InputEvent } from "./inputs-controller";

const RIGHT_BUTTON = 2;
/** Pixels of scrolling for one row; a notch of a wheel is a little more. */
const WHEEL_STEP = 40;
/** In pixels of the canvas. Whoever taps further down has missed a row. */
const MESSAGE_TOP = 132 * 6;

/**
 * A second tap in the same place, so soon, is for what the first was for: some targets need two, and whoever gives one too
 * many has not taken back the order.
 */
const REPEAT_MS = 1000;

/** Screens take taps and clicks themselves. This is the rest of a mouse: the right button cancels, the wheel moves. */
export function listenToPointer(events: Phaser.Events.EventEmitter): void {
  const press = (button: Button): void => {
    for (const name of ["input_down", "input_up"]) {
      events.emit(name, { controller_type: "keyboard", button } satisfies InputEvent);
    }
  };
  // On the way down to the picture, before the engine hears of it.
  const on = <K extends keyof WindowEventMap>(type: K, act: (event: WindowEventMap[K]) => void): void =>
    window.addEventListener(type, (event) => event.target === globalScene.game.canvas && act(event), true);

  on("touchstart", () => (globalScene.inputMethod = "touch"));
  on("contextmenu", (event) => event.preventDefault());
  on("mousedown", (event) => {
    globalScene.inputMethod = "keyboard";
    if (event.button !== 0) {
      event.stopPropagation();
    }
    if (event.button === RIGHT_BUTTON) {
      press(Button.CANCEL);
    }
  });
  /** The last tap that was on something, such as a text that waits. */
  let hit = { x: 0, y: 0, at: -REPEAT_MS };
  globalScene.input.on("pointerdown", ({ y }: Phaser.Input.Pointer, under: Phaser.GameObjects.GameObject[]) => {
    const { ui, gameMode, time } = globalScene;
    const isRepeated = time.now < hit.at + REPEAT_MS && isNear(hit);
    const isOnField = !isRepeated && under.length === 0 && y < MESSAGE_TOP;
    if (under.length > 0) {
      hit = { ...getLastTap(), at: time.now };
    }
    // Squads have a button for it, and their rows stand on the field.
    if (isOnField && ui && traitsOf(ui.getMode()).tapBesideLeaves && !usesSquadHud(gameMode)) {
      ui.processInput(Button.CANCEL);
    }
  });
  // The engine turns to the finger that moved last, and one that rests on the picture trembles. The last to come down taps.
  globalScene.input.on("pointermove", ({ wasTouch }: Phaser.Input.Pointer) => {
    if (wasTouch) {
      const { manager } = globalScene.input;
      manager.activePointer = manager.pointers.reduce((a, b) => (b.downTime > a.downTime ? b : a));
    }
  });
  let scrolled = 0;
  on("wheel", ({ deltaY }) => {
    const { input } = globalScene;
    // Some lists scroll by themselves, and leave their cursor where it is.
    if (input.hitTestPointer(input.activePointer).some((object) => object.listenerCount("wheel") > 0)) {
      return;
    }
    scrolled += deltaY;
    if (Math.abs(scrolled) >= WHEEL_STEP) {
      press(scrolled < 0 ? Button.UP : Button.DOWN);
      scrolled = 0;
    }
  });
}
