/*
 * Places the groups of touch buttons and runs the editor in which they are dragged. Positions live
 * as inline styles on the page's elements; saving reads them back from there and stores them under
 * a separate key for landscape and portrait. Opening the editor disables the touch controls,
 * shades the canvas and, after a delay, starts listening for drags. Closing undoes this through
 * one abort signal, and both saving and cancelling end there.
 */
import { globalScene } from "../../core/global-scene";
import { readStored } from "../../core/platform/stored";
import { t } from "../../core/text/i18n";
import type { TouchControl } from "./touch-control";

/** Where a group was put: pixels from the bottom, and from the edge of its own side. */
interface GroupPosition {
  id: string;
  x: number;
  y: number;
}

/** The tap that opens the editor must not drag anything. */
const DRAG_DELAY_MS = 500;

const layer = (): HTMLElement | null => document.getElementById("touchControls");

const isLeft = (group: HTMLElement): boolean => group.closest(".left") !== null;

/** Some phones report the size of their upright screen however they are held. */
function screenSize(): { width: number; height: number } {
  const { width, height, orientation } = window.screen;
  // A screen reported as 400 by 800 while the orientation is landscape and the window is 800 wide
  // counts as 800 by 400. The window must really be wider than the reported width, or nothing is
  // exchanged.
  const isTurned = width < height && orientation?.type.startsWith("landscape") && window.innerWidth > width;
  return isTurned ? { width: height, height: width } : { width, height };
}

const isLying = (): boolean => screenSize().width > screenSize().height;

/** Lets the player move the groups of touch buttons, for each way of holding the device. */
export class MoveTouchControlsHandler {
  readonly touchControls: TouchControl;
  inConfigurationMode = false;
  /**
   * Also picks the storage key, so it must be current before positions are read or saved.
   */
  isLandscapeMode = isLying();
  #dragged?: HTMLElement;
  #overlay?: Phaser.GameObjects.Container;
  #listeners?: AbortController;

  constructor(touchControls: TouchControl) {
    this.touchControls = touchControls;
    this.setPositions(this.getSavedPositionsOfCurrentOrientation());
    window.addEventListener("resize", () => {
      // Most changes of size are no turn, and applying the saved positions again would discard
      // unsaved moves in the editor.
      if (isLying() !== this.isLandscapeMode) {
        this.changeOrientation(isLying());
      }
    });
  }

  changeOrientation(isLandscape: boolean): void {
    // Set first, because the label and the storage key below both depend on it. Moves not yet
    // saved are lost here.
    this.isLandscapeMode = isLandscape;
    const label = document.getElementById("orientation");
    if (label) {
      label.textContent = this.#orientation();
    }
    this.setPositions(this.getSavedPositionsOfCurrentOrientation());
  }

  #orientation(): string {
    return t(`settings:${this.isLandscapeMode ? "landscape" : "portrait"}`);
  }

  getControlGroupElements(): HTMLElement[] {
    return [...(layer()?.querySelectorAll<HTMLElement>(".control-group") ?? [])];
  }

  getLocalStorageKey(): string {
    return `touchControlPositions${this.isLandscapeMode ? "Landscape" : "Portrait"}`;
  }

  getSavedPositionsOfCurrentOrientation(): GroupPosition[] {
    return readStored<GroupPosition[]>(this.getLocalStorageKey(), []);
  }

  getModifiedCurrentPositions(): GroupPosition[] {
    return this.getControlGroupElements()
      .filter(({ style }) => style.left || style.right)
      .map(({ id, style }) => ({
        id,
        x: Number.parseInt(style.left || style.right),
        y: Number.parseInt(style.bottom),
      }));
  }

  saveCurrentPositions(): void {
    // After a reset this stores an empty list, which means the original places.
    localStorage.setItem(this.getLocalStorageKey(), JSON.stringify(this.getModifiedCurrentPositions()));
  }

  setPositions(positions: GroupPosition[]): void {
    // Clears groups that the new list does not mention, which would otherwise keep their former
    // places.
    this.resetPositions();
    for (const { id, x, y } of positions) {
      const group = this.getControlGroupElements().find((element) => element.id === id);
      if (group) {
        this.setPosition(group, x, y);
      }
    }
  }

  /** Keeps the group on the screen. */
  setPosition(group: HTMLElement, x: number, y: number): void {
    // On a screen 800 wide, a group of 200 has a limit of 600: 700 becomes "600px" and -30 becomes
    // "0px". The lower bound is applied last, so a group larger than the screen ends at 0.
    const within = (value: number, limit: number): string => `${Math.max(0, Math.min(value, limit))}px`;
    group.style[isLeft(group) ? "left" : "right"] = within(x, screenSize().width - group.offsetWidth);
    group.style.bottom = within(y, screenSize().height - group.offsetHeight);
  }

  resetPositions(): void {
    for (const { style } of this.getControlGroupElements()) {
      style.removeProperty("left");
      style.removeProperty("right");
      style.removeProperty("bottom");
    }
  }

  enableConfigurationMode(uiRoot: Phaser.GameObjects.Container): void {
    // A second call would add another shade and toolbar and lose track of the first listeners.
    if (this.inConfigurationMode) {
      return;
    }
    this.inConfigurationMode = true;
    this.touchControls.disable();
    const { width, height } = globalScene.scaledCanvas;
    const shade = globalScene.add.rectangle(0, -height, width, height, 0x000000, 0.5).setOrigin(0).setInteractive();
    this.#overlay = globalScene.add.container(0, 0, [shade]);
    uiRoot.add(this.#overlay);
    layer()?.classList.add("config-mode");
    layer()?.prepend(this.#createToolbar());
    this.#listeners = new AbortController();
    const { signal } = this.#listeners;
    // If the editor is closed within the delay, the signal is already aborted and no listeners are
    // added.
    setTimeout(() => signal.aborted || this.#startDragging(signal), DRAG_DELAY_MS);
  }

  disableConfigurationMode(): void {
    this.inConfigurationMode = false;
    this.#dragged = undefined;
    // Removes the listeners of #startDragging together and stops a start that is still waiting.
    this.#listeners?.abort();
    document.getElementById("configToolbar")?.remove();
    this.#overlay?.destroy();
    layer()?.classList.remove("config-mode");
    this.touchControls.enable();
  }

  /** Closes the editor and forgets what was moved. */
  cancel(): void {
    // Reads the positions saved last, so a reset made in the editor is undone as well.
    this.setPositions(this.getSavedPositionsOfCurrentOrientation());
    this.disableConfigurationMode();
  }

  #createToolbar(): HTMLElement {
    const element = (tag: string, id: string, text = ""): HTMLElement =>
      Object.assign(document.createElement(tag), { id, textContent: text });
    const button = (id: string, label: string, act: () => void): HTMLElement => {
      const created = element("button", id, t(`settings:${label}`));
      created.addEventListener("click", act);
      return created;
    };
    const buttons = element("div", "configButtons");
    buttons.append(
      button("resetButton", "touchReset", () => this.resetPositions()),
      button("saveButton", "touchSaveClose", () => {
        this.saveCurrentPositions();
        this.disableConfigurationMode();
      }),
      button("cancelButton", "touchCancel", () => this.cancel()),
    );
    const orientation = element("div", "orientationRow", `${t("settings:orientation")} `);
    // changeOrientation finds this element by its id and rewrites it when the device is turned.
    orientation.append(element("span", "orientation", this.#orientation()));
    const toolbar = element("div", "configToolbar");
    toolbar.append(buttons, orientation);
    return toolbar;
  }

  #startDragging(signal: AbortSignal): void {
    for (const group of this.getControlGroupElements()) {
      group.addEventListener("pointerdown", () => (this.#dragged = group), { signal, passive: true });
    }
    // Heard on the window, so a drag goes on when the pointer leaves the group.
    window.addEventListener("pointermove", (event) => this.#drag(event), { signal, passive: true });
    window.addEventListener("pointerup", () => (this.#dragged = undefined), { signal, passive: true });
  }

  #drag(touch: PointerEvent): void {
    const group = this.#dragged;
    // Further fingers are not primary and must not pull the group to themselves.
    if (group && touch.isPrimary) {
      // Positions count from the group's own side. In a window 800 wide, a touch at 700 is 100
      // from the right; a group 120 wide gets x = 40, which puts its middle under the finger.
      const fromEdge = isLeft(group) ? touch.clientX : window.innerWidth - touch.clientX;
      this.setPosition(
        group,
        fromEdge - group.offsetWidth / 2,
        window.innerHeight - touch.clientY - group.offsetHeight / 2,
      );
    }
  }
}
