import Phaser from "phaser";
import type { TextFlow } from "./message/message-ui-handler";
import type { Button } from "../core/enums/button";
import { UiMode } from "../core/enums/ui-mode";
import { globalScene } from "../core/global-scene";
import type { BgmBar } from "./bgm-bar";
import { Gate } from "./gate";
import type { BattleMessageUiHandler } from "./message/battle-message-ui-handler";
import * as dialogue from "./root/dialogue";
import * as fade from "./root/fade";
import { createHandlers } from "./root/handlers";
import * as modes from "./root/modes";
import * as tooltip from "./root/tooltip";
import * as passives from "./root/triple-passives";
import type { AchvBar } from "./run/records/achv-bar";
import type { SavingIconHandler } from "./saving-icon-handler";
import type { Opening } from "./screens";
import type { UiHandler } from "./ui-handler";

/** The root of all screens: one handler a mode, one mode current, the covered ones on a chain. */
export class UI extends Phaser.GameObjects.Container {
  mode = UiMode.MESSAGE;
  /** Covered modes, oldest first; never MESSAGE. */
  modeChain: UiMode[] = [];
  /** Looking one up builds its screen. */
  handlers = createHandlers(this);
  readonly builtHandlers = new Map<UiMode, UiHandler<unknown>>();
  overlay!: Phaser.GameObjects.Rectangle;
  /** From the start of a fade-out to the start of the next fade-in; presses are dropped meanwhile. */
  overlayActive = false;
  readonly gate = new Gate();
  tooltipContainer!: Phaser.GameObjects.Container;
  tooltipBg!: Phaser.GameObjects.NineSlice;
  tooltipTitle!: Phaser.GameObjects.Text;
  tooltipContent!: Phaser.GameObjects.Text;
  achvBar!: AchvBar;
  savingIcon!: SavingIconHandler;
  bgmBar?: BgmBar;
  showTriplePassives = false;
  triplePassiveButton: Phaser.GameObjects.Container | null = null;

  constructor() {
    super(globalScene, 0, 180);
  }

  setup(): void { modes.setup(this); }
  override update(): void { modes.update(this); }
  freeUIData(): void { modes.freeUIData(this); }

  // Modes
  getMode(): UiMode { return this.mode; }
  getHandler<H extends UiHandler<unknown> = UiHandler<unknown>>(): H { return this.handlers[this.mode] as H; }
  getMessageHandler(): BattleMessageUiHandler { return this.handlers[UiMode.MESSAGE] as BattleMessageUiHandler; }
  getModeChain(): UiMode[] { return this.modeChain; }
  setMode<M extends UiMode>(mode: M, ...request: Opening<M>): Promise<void> { return modes.switchMode(this, mode, { clear: true }, request[0]); }
  /** Fades and goes on even when the mode is current already. */
  setModeForceTransition<M extends UiMode>(mode: M, ...request: Opening<M>): Promise<void> { return modes.switchMode(this, mode, { clear: true, force: true }, request[0]); }
  /** The old screen's objects stay. */
  setModeWithoutClear<M extends UiMode>(mode: M, ...request: Opening<M>): Promise<void> { return modes.switchMode(this, mode, {}, request[0]); }
  /** Opens a screen on top; `revertMode` leads back. */
  setOverlayMode<M extends UiMode>(mode: M, ...request: Opening<M>): Promise<void> { return modes.switchMode(this, mode, { chain: true }, request[0]); }
  /** Closes what `setModeWithoutClear` has opened: the screen below goes on as it stands. */
  returnTo(mode: UiMode): Promise<void> { return modes.returnTo(this, mode); }
  /** False when no covered mode waits. */
  revertMode(): Promise<boolean> { return modes.revertMode(this); }
  resetModeChain(): void { this.modeChain = []; globalScene.updateGameInfo(); }
  fadeOut(duration: number): Promise<void> { return fade.fadeOut(this, duration); }
  fadeIn(duration: number): Promise<void> { return fade.fadeIn(this, duration); }

  // Input
  processInput(button: Button): boolean { return modes.processInput(this, button); }
  processInfoButton(pressed: boolean): boolean { return modes.processInfoButton(this, pressed); }
  setCursor(cursor: number): boolean { return modes.setCursor(this, cursor); }
  playSelect(): void { globalScene.playSound("ui/select"); }
  playError(): void { globalScene.playSound("ui/error"); }
  getGamepadType(): string { return modes.getGamepadType(); }

  // Texts
  showText(text: string, flow: TextFlow = {}): void { dialogue.showText(this, text, flow); }
  showTextPromise(text: string, callbackDelay = 0, prompt = true, promptDelay?: number | null): Promise<void> { return new Promise((callback) => this.showText(text ?? "", { callback, callbackDelay, prompt, promptDelay })); }
  /** `text` may be a key of the catalogue: then it counts as seen, and a seen one may be skipped. */
  showDialogue(text: string, name: string | undefined, flow: dialogue.DialogueFlow): void { dialogue.showDialogue(this, text, name, flow); }
  shouldSkipDialogue(key: string): boolean { return dialogue.shouldSkipDialogue(key); }
  clearText(): void { dialogue.clearText(this); }

  // Tooltip
  /** It goes with its subject. */
  showTooltip(title: string, content: string, overlap = false, subject?: Phaser.GameObjects.GameObject): void { tooltip.showTooltip(this, title, content, overlap, subject); }
  editTooltip(title: string, content: string): void { tooltip.editTooltip(this, title, content); }
  hideTooltip(): void { tooltip.hideTooltip(this); }

  toggleTriplePassives(): void { passives.toggleTriplePassives(this); }
}
