import type Phaser from "phaser";
import { Button } from "../../core/enums/button";
import type { Stat } from "../../core/enums/creature";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { BEST_IV, PERMANENT_STATS } from "../../core/rules/stats";
import { t } from "../../core/text/i18n";
import { registerScreen } from "../screens";
import { getBBCodeFrag, markupInWindow } from "../text/markup";
import { addTextObject } from "../text/text";
import { addWindow } from "../window";
import { MessageUiHandler } from "./message-ui-handler";
import { NameBox } from "./name-box";
import { SquadMessageLayout } from "./squad-layout";
import { StatWindow } from "./stat-window";

/** Text units: the message is drawn at a sixth of its size. */
const WRAP_WIDTH = 1780;
const HOME = { x: 12, y: -39 };
const ERYOU = { x: 31, y: -31.7, width: 808, fontSize: "58px" };

/** The message box at the foot of the battle, with the frames that the command and fight screens show around it. */
export class BattleMessageUiHandler extends MessageUiHandler {
  readonly wordWrapWidth = WRAP_WIDTH;
  bg!: Phaser.GameObjects.Image;
  commandWindow!: Phaser.GameObjects.NineSlice;
  movesWindowContainer!: Phaser.GameObjects.Container;
  messageContainer!: Phaser.GameObjects.Container;
  originalMessageFontSize = "";
  eryouMessageSuppressed = false;
  readonly squadLayout = new SquadMessageLayout(this);
  #nameBox!: NameBox;
  #stats!: StatWindow;

  constructor() {
    super(UiMode.MESSAGE);
  }

  /** It stands there written out, with its arrow. Closing the menu leads back to it only if no mode is covered. */
  override get isReady(): boolean {
    return this.isWaitingForAction && this.getUi().getModeChain().length === 0;
  }

  get text(): Phaser.GameObjects.Text {
    return this.message;
  }

  override setup(): void {
    const ui = this.getUi();
    this.bg = globalScene.add
      .image(0, 0, "bg", String(globalScene.windowType))
      .setName("sprite-battle-msg-bg")
      .setOrigin(0, 1);
    ui.add(this.bg);
    this.commandWindow = addWindow(202, 0, 118, 48).setName("window-command").setOrigin(0, 1).setVisible(false);
    ui.add(this.commandWindow);
    this.movesWindowContainer = globalScene.add.container(0, 0).setName("moves-bg").setVisible(false);
    this.movesWindowContainer.add([
      addWindow(0, 0, 243, 48).setName("moves-window").setOrigin(0, 1),
      addWindow(240, 0, 80, 48, { maskOffsetX: -1, maskOffsetY: 132 }).setName("move-details-window").setOrigin(0, 1),
    ]);
    ui.add(this.movesWindowContainer);

    this.messageContainer = globalScene.add.container(HOME.x, HOME.y);
    ui.add(this.messageContainer);
    this.message = addTextObject(0, 0, "", TextStyle.MESSAGE, {
      maxLines: 2,
      wordWrap: { width: WRAP_WIDTH },
    });
    this.messageContainer.add(this.message);
    this.originalMessageFontSize = String(this.message.style.fontSize);
    this.#nameBox = new NameBox(this.messageContainer);
    this.initPromptSprite(this.messageContainer);
    this.#stats = new StatWindow(ui);
  }

  override show(): boolean {
    super.show();
    // A squad's battle, which hides it, may have ended under another screen.
    this.bg.setVisible(true);
    this.commandWindow.setVisible(false);
    this.movesWindowContainer.setVisible(false);
    this.useWholeWidth();
    this.syncEryouMessageLayout();
    // Before a text is broken into lines.
    this.applySquadBattleLayout();
    return true;
  }

  override processInput(button: Button): boolean {
    return this.awaitingActionInput && (button === Button.ACTION || button === Button.CANCEL) && this.answerWait();
  }

  override showText(...args: Parameters<MessageUiHandler["showText"]>): void {
    this.hideNameText();
    super.showText(...args);
  }

  override showDialogue(...args: Parameters<MessageUiHandler["showDialogue"]>): void {
    if (args[1]) {
      this.showNameText(args[1]);
    }
    super.showDialogue(...args);
  }

  showNameText(name: string): void {
    this.#nameBox.show(name);
  }

  hideNameText(): void {
    this.#nameBox.hide();
  }

  setBackgroundVisible(visible: boolean): void {
    this.bg.setVisible(visible && !this.eryouMessageLayoutActive());
  }

  /** Whether nothing behind the message box can be seen. */
  coversField(): boolean {
    return this.bg.visible && this.bg.alpha === 1;
  }

  useWholeWidth(): void {
    this.message.setWordWrapWidth(WRAP_WIDTH);
  }

  /** The command screen leaves less room, and still less with its further buttons. */
  setMessageWidth(narrow: boolean): void {
    this.message.setWordWrapWidth(this.eryouMessageLayoutActive() ? ERYOU.width : narrow ? 910 : 1110);
  }

  setEryouMessageSuppressed(suppressed: boolean): void {
    this.eryouMessageSuppressed = suppressed;
    this.syncEryouMessageLayout();
  }

  eryouMessageLayoutActive(): boolean {
    return !!globalScene.gameMode?.hasSquadHud && !this.eryouMessageSuppressed;
  }

  syncEryouMessageLayout(): void {
    if (this.eryouMessageLayoutActive()) {
      this.message.setPosition(ERYOU.x, ERYOU.y).setWordWrapWidth(ERYOU.width).setFontSize(ERYOU.fontSize);
    } else {
      this.message.setPosition(0, 0).setFontSize(this.originalMessageFontSize);
    }
  }

  applySquadBattleLayout(): void {
    this.squadLayout.apply();
  }

  /** First what was gained, then what it comes to. */
  async promptLevelUpStats(partyMemberIndex: number, previousStats: number[], showTotals: boolean): Promise<void> {
    if (!globalScene.showLevelUpStats) {
      return;
    }
    const { stats } = globalScene.getPlayerParty()[partyMemberIndex]!;
    const values = PERMANENT_STATS.map((stat) => stats[stat]! - (showTotals ? 0 : previousStats[stat]!));
    this.#stats.show(values.map(String), !showTotals);
    await this.waitForAction();
    if (!showTotals) {
      await this.promptLevelUpStats(partyMemberIndex, previousStats, true);
      return;
    }
    this.#stats.hide();
  }

  async promptIvs(critterId: number, ivs: number[]): Promise<void> {
    this.#stats.show(
      PERMANENT_STATS.map((stat) => this.getIvDescriptor(ivs[stat]!, stat, critterId)),
      false,
    );
    await this.waitForAction();
    this.#stats.hide();
  }

  getIvDescriptor(value: number, stat: Stat, critterId: number): string {
    const root = globalScene.getCritterById(critterId)!.species.getRootSpeciesId();
    const isNewBest = value > globalScene.gameData.bestiaryData[root]!.ivs[stat]!;
    const style = !isNewBest ? TextStyle.WINDOW : value === BEST_IV ? TextStyle.PERFECT_IV : TextStyle.SUMMARY_GREEN;
    const word =
      value > 30
        ? "ivBest"
        : value === 30
          ? "ivFantastic"
          : value > 20
            ? "ivVeryGood"
            : value > 10
              ? "ivPrettyGood"
              : value > 0
                ? "ivDecent"
                : "ivNoGood";
    const text = getBBCodeFrag(t(`battleMessageUiHandler:${word}`), style, globalScene.uiTheme);
    return markupInWindow(`${text}[/color][/shadow]`);
  }

  /** A press that no text and no arrow asks for. */
  waitForAction(): Promise<void> {
    return new Promise((resolve) => {
      this.awaitingActionInput = true;
      this.onActionInput = resolve;
    });
  }
}

registerScreen(UiMode.MESSAGE, () => new BattleMessageUiHandler(), {
  fade: "shared",
  leavesBattleInView: true,
  menuButton: "covers",
  showsArenaFlyout: true,
});
