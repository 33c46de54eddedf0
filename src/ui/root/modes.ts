import { updateSquadBattleHud } from "../battle/squad/squad-battle-hud";
import { Button, InputDevice } from "../../core/enums/button";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { wait } from "../../core/rendering/tween";
import { AwaitableUiHandler } from "../awaitable-ui-handler";
import { AchvBar } from "../run/records/achv-bar";
import { SavingIconHandler } from "../saving-icon-handler";
import { hasScreen, traitsOf } from "../screens";
import { clearTabBars } from "../settings/tab-bars";
import type { UI } from "../ui";
import { buildHandler } from "./handlers";
import { createPointerShield } from "./pointer-shield";
import { waitForPlayProgram } from "./program-wait";
import { createTooltip, placeTooltip } from "./tooltip";
import { createTriplePassiveButton } from "./triple-passives";

const FADE_MS = 250;
const BLACK_MS = 100;

export function setup(ui: UI): void {
  ui.setName(`ui-${UiMode[ui.mode]}`);
  buildHandler(ui, UiMode.MESSAGE);
  const { uiContainer } = globalScene;
  ui.overlay = globalScene.add.rectangle(0, 0, 320, 180, 0).setName("rect-ui-overlay").setOrigin(0).setVisible(false);
  uiContainer.add(ui.overlay);
  createTooltip(ui);
  ui.achvBar = new AchvBar();
  ui.achvBar.setup();
  uiContainer.add(ui.achvBar);
  ui.savingIcon = new SavingIconHandler();
  ui.savingIcon.setup();
  uiContainer.add(ui.savingIcon);
  createTriplePassiveButton(ui);
  uiContainer.add(createPointerShield(ui));
}

export function update(ui: UI): void {
  if (globalScene.sys.renderer) {
    updateSquadBattleHud(ui);
  }
  placeTooltip(ui);
}

export function freeUIData(ui: UI): void {
  for (const handler of ui.builtHandlers.values()) {
    handler.destroy();
  }
  ui.handlers = [];
  globalScene.infoToggles = [];
  clearTabBars();
}

interface Switch {
  clear?: boolean;
  force?: boolean;
  chain?: boolean;
}

export async function switchMode(ui: UI, mode: UiMode, how: Switch, request: unknown): Promise<void> {
  if (mode === ui.mode && !how.force) {
    return;
  }
  if (!hasScreen(mode) && !(await waitForPlayProgram())) {
    return;
  }
  const fades = how.chain ? mayFade(mode) : fadesBetween(ui.mode, mode);
  await behindFade(ui, fades, () => change(ui, mode, how, request));
}

const mayFade = (mode: UiMode): boolean => traitsOf(mode).fade !== undefined;

const fadesBetween = (from: UiMode, to: UiMode): boolean =>
  mayFade(from) && mayFade(to) && [from, to].some((mode) => traitsOf(mode).fade === "own");

function change(ui: UI, mode: UiMode, { clear, chain }: Switch, request: unknown): void {
  if (ui.mode === mode) {
    return;
  }
  if (clear) {
    ui.getHandler().clear();
  }
  // The message box is where everything ends anyway: it is never a way back.
  if (chain && ui.mode !== UiMode.MESSAGE) {
    ui.modeChain.push(ui.mode);
    globalScene.updateGameInfo();
  }
  enter(ui, mode);
  const handler = ui.getHandler();
  handler.shownWith = request;
  handler.show(request);
}

export async function returnTo(ui: UI, mode: UiMode): Promise<void> {
  if (mode !== ui.mode) {
    await behindFade(ui, fadesBetween(ui.mode, mode), () => {
      if (mode !== ui.mode) {
        ui.getHandler().clear();
        enter(ui, mode);
      }
    });
  }
}

export async function revertMode(ui: UI): Promise<boolean> {
  if (ui.modeChain.length === 0) {
    return false;
  }
  let reverted = false;
  await behindFade(ui, mayFade(ui.mode), () => {
    const covered = ui.modeChain.pop();
    if (covered === undefined) {
      return;
    }
    ui.getHandler().clear();
    enter(ui, covered);
    ui.getHandler().onUncovered();
    globalScene.updateGameInfo();
    reverted = true;
  });
  return reverted;
}

function enter(ui: UI, mode: UiMode): void {
  ui.mode = mode;
  ui.gate.turnPage();
  const touchControls = document.getElementById("touchControls");
  if (touchControls) {
    touchControls.dataset.uiMode = UiMode[mode];
  }
}

/** Settles when the change is done, while the picture still fades in. */
async function behindFade(ui: UI, fades: boolean, action: () => void): Promise<void> {
  if (!fades) {
    action();
    return;
  }
  await ui.fadeOut(FADE_MS);
  await wait(BLACK_MS);
  try {
    action();
  } finally {
    void ui.fadeIn(FADE_MS);
  }
}

const DIRECTIONS = [Button.UP, Button.DOWN, Button.LEFT, Button.RIGHT];

export function processInput(ui: UI, button: Button): boolean {
  const handler = ui.getHandler();
  const isWaiting = handler instanceof AwaitableUiHandler && handler.isWaitingForAction;
  const isText = ui.mode === UiMode.MESSAGE || ui.mode === UiMode.EVOLUTION_SCENE;
  const isAsking = !ui.overlayActive && handler.isReady && !isText && !isWaiting;
  if (!ui.gate.lets(button, isAsking ? handler : undefined) || ui.overlayActive) {
    return false;
  }
  const press = (given: Button): boolean =>
    handler instanceof AwaitableUiHandler && handler.tutorialActive
      ? handler.processTutorialInput(given)
      : handler.processInput(given);
  // Most screens know no submit button: there it confirms.
  const isUsed = press(button) || (button === Button.SUBMIT && press(Button.ACTION));
  if (isUsed && DIRECTIONS.includes(button)) {
    ui.gate.look();
  }
  return isUsed;
}

export function processInfoButton(ui: UI, pressed: boolean): boolean {
  if (ui.overlayActive) {
    return false;
  }
  globalScene.processInfoButton(pressed && !!traitsOf(ui.mode).showsArenaFlyout);
  return true;
}

export function setCursor(ui: UI, cursor: number): boolean {
  const changed = ui.getHandler().setCursor(cursor);
  if (changed) {
    ui.gate.look();
    ui.playSelect();
  }
  return changed;
}

export function getGamepadType(): string {
  const { inputMethod, inputController } = globalScene;
  return inputMethod === "gamepad"
    ? inputController.getConfig(inputController.selectedDevice[InputDevice.GAMEPAD] ?? "").padType
    : inputMethod;
}
