import { Button } from "../../core/enums/button";
import { SettingKeys } from "../../core/enums/setting-keys";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { getChosenSpeed } from "../../core/settings/cut-in-speed";
import { ERYOU_MAX_GAME_SPEED, isEryouContext } from "../../core/settings/eryou-speed";
import { settingIndex, settingsList } from "../../core/settings/table";
import { setSquadInfoView, usesSquadHud } from "../battle/squad/squad-view";
import { type ScreenTraits, traitsOf } from "../screens";
import type { SettingsUiHandler } from "../settings/settings-ui-handler";
import type { InputEvent, InputsController } from "./inputs-controller";

const VIBRATION_MS = 5;
const MAX_GAME_SPEED = 50;
/** Their next press undoes the last. Held a moment too long, they would close at once what they have opened. */
const SWITCHES = [Button.MENU, Button.TRIPLE_PASSIVE];

/** Decides what each button does: most go to the screen, a few act on the game itself. */
export class UiInputs {
  readonly inputsController: InputsController;
  readonly events: Phaser.Events.EventEmitter;
  /** The buttons that are down, each with the press that brought it down: its repeats don't replace that. */
  readonly held = new Map<Button, InputEvent>();
  /** Of the switches. One that comes too early goes on asking. */
  readonly #answered = new WeakSet<InputEvent>();

  constructor(inputsController: InputsController) {
    this.inputsController = inputsController;
    this.events = inputsController.events;
    this.events.on("input_down", (event: InputEvent) => {
      const press = this.held.get(event.button) ?? { ...event };
      this.held.set(event.button, press);
      this.detectInputMethod(event);
      if (
        !this.#answered.has(press) &&
        this.#pressed[event.button]?.(event.button) &&
        SWITCHES.includes(event.button)
      ) {
        this.#answered.add(press);
      }
    });
    this.events.on("input_up", (event: InputEvent) => {
      this.held.delete(event.button);
      this.#released[event.button]?.();
    });
    globalScene.game.events.on("blur", () => this.held.clear());
  }

  readonly #pressed: Partial<Record<Button, (button: Button) => unknown>> = {
    [Button.UP]: (button) => this.buttonDirection(button),
    [Button.DOWN]: (button) => this.buttonDirection(button),
    [Button.LEFT]: (button) => this.buttonDirection(button),
    [Button.RIGHT]: (button) => this.buttonDirection(button),
    [Button.SUBMIT]: () => this.buttonTouch(),
    [Button.ACTION]: (button) => this.buttonAb(button),
    [Button.CANCEL]: (button) => this.buttonAb(button),
    [Button.MENU]: () => this.buttonMenu(),
    [Button.STATS]: (button) => this.buttonGoToFilter(button),
    [Button.CYCLE_SHINY]: (button) => this.buttonCycleOption(button),
    [Button.CYCLE_FORM]: (button) => this.buttonCycleOption(button),
    [Button.CYCLE_GENDER]: (button) => this.buttonCycleOption(button),
    [Button.CYCLE_ABILITY]: (button) => this.buttonCycleOption(button),
    [Button.CYCLE_NATURE]: (button) => this.buttonCycleOption(button),
    [Button.CYCLE_LUCARA]: (button) => this.buttonCycleOption(button),
    [Button.SPEED_UP]: () => scrollsPage(Button.SPEED_UP) || this.buttonSpeedChange(),
    [Button.SLOW_DOWN]: () => scrollsPage(Button.SLOW_DOWN) || this.buttonSpeedChange(false),
    [Button.TRIPLE_PASSIVE]: () => this.buttonTriplePassive(),
  };

  readonly #released: Partial<Record<Button, () => unknown>> = {
    [Button.STATS]: () => this.buttonStats(false),
    [Button.CYCLE_LUCARA]: () => this.buttonInfo(false),
  };

  detectInputMethod({ controller_type, isTouch }: InputEvent): void {
    globalScene.inputMethod = isTouch ? "touch" : controller_type;
  }

  doVibration(handled: boolean, duration: number): void {
    if (handled && globalScene.enableVibration) {
      window.navigator.vibrate?.(duration);
    }
  }

  buttonDirection(button: Button): void {
    this.doVibration(globalScene.ui.processInput(button), VIBRATION_MS);
  }

  buttonAb(button: Button): void {
    globalScene.ui.processInput(button);
  }

  buttonTouch(): void {
    globalScene.ui.processInput(Button.SUBMIT);
  }

  buttonStats(pressed = true): void {
    if (usesSquadHud(globalScene.gameMode)) {
      setSquadInfoView(pressed ? "player" : "none");
    }
    globalScene.getInfoToggles(true).forEach((toggle) => toggle.toggleInfo(pressed));
    globalScene.getField(true).forEach((critter) => critter.toggleStats(pressed));
  }

  buttonGoToFilter(button: Button): void {
    if (isForScreen("stats")) {
      globalScene.ui.processInput(button);
    } else {
      this.buttonStats();
    }
  }

  buttonInfo(pressed = true): void {
    if (usesSquadHud(globalScene.gameMode)) {
      setSquadInfoView(pressed ? "field" : "none");
    }
    if (globalScene.showMovesetFlyout) {
      globalScene.getField(true).forEach((critter) => critter.toggleFlyout(pressed));
    }
    if (globalScene.showArenaFlyout) {
      globalScene.ui.processInfoButton(pressed);
    }
  }

  /** Answers whether the screen could be asked. */
  buttonMenu(): boolean {
    const { ui } = globalScene;
    const { menuButton } = traitsOf(ui.getMode());
    if (globalScene.disableMenu || ui.overlayActive || (menuButton === "covers" && !ui.getHandler().isReady)) {
      return false;
    }
    if (menuButton === "covers") {
      void ui.setOverlayMode(UiMode.MENU, {});
    } else if (menuButton === "submits") {
      this.buttonTouch();
    } else if (menuButton === "leaves") {
      ui.processInput(Button.CANCEL);
    }
    return true;
  }

  buttonCycleOption(button: Button): void {
    if (isForScreen("cycle")) {
      globalScene.ui.processInput(button);
    } else if (button === Button.CYCLE_LUCARA) {
      this.buttonInfo();
    }
  }

  buttonTriplePassive(): boolean {
    globalScene.ui.toggleTriplePassives();
    return true;
  }

  buttonSpeedChange(up = true): void {
    const speed = getChosenSpeed();
    const setting = settingsList[settingIndex(SettingKeys.Game_Speed)]!;
    const index = setting.options.findIndex(({ label }) => label === `${speed}x`);
    if (up ? speed < (isEryouContext() ? ERYOU_MAX_GAME_SPEED : MAX_GAME_SPEED) : speed > 1) {
      globalScene.gameData.saveSetting(SettingKeys.Game_Speed, up ? index + 1 : Math.max(index - 1, 0));
      if (globalScene.ui.getMode() === UiMode.SETTINGS) {
        globalScene.ui.getHandler<SettingsUiHandler>().show();
      }
    }
  }
}

/** Whether the screen that is open uses such buttons itself. */
const isForScreen = (buttons: NonNullable<ScreenTraits["uses"]>[number]): boolean =>
  !!globalScene.ui && !!traitsOf(globalScene.ui.getMode()).uses?.includes(buttons);

/** The keys for the game's speed turn the pages of a text where there are any. */
const scrollsPage = (button: Button): boolean => isForScreen("speed") && globalScene.ui.processInput(button);
