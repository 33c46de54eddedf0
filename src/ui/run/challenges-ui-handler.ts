import type Phaser from "phaser";
import { Button } from "../../core/enums/button";
import { ChallengeId } from "../../core/enums/run";
import { TextStyle } from "../../core/enums/text-style";
import { UiMode } from "../../core/enums/ui-mode";
import { globalScene } from "../../core/global-scene";
import { fixedInt } from "../../core/fixed-int";
import { phases } from "../../core/phase";
import { t } from "../../core/text/i18n";
import { getLocalizedAtlasKey } from "../../core/text/localized-sprites";
import type { Challenge } from "../../run/challenges/challenge";
import { addZone, onTap, takesPointer } from "../battle/pointing";
import type { RichText } from "../rich-text";
import { registerScreen } from "../screens";
import { ScrollBar } from "../scroll-bar";
import { squeezeToFit } from "../text/fit";
import { markupInWindow } from "../text/markup";
import { addBBCodeTextObject, addTextObject, colorAs } from "../text/text";
import { UiHandler } from "../ui-handler";
import { addWindow } from "../window";
import { addPage, createHeaderHints, HEADER_HEIGHT, PAGE_WIDTH, showPage } from "./records/page";

const MODE = UiMode.CHALLENGE_SELECT;
const ROWS = 9;
const ROW = { top: 28, height: 16 };
const LIST = { width: 192, height: 154 };
const SIDE_WIDTH = PAGE_WIDTH - LIST.width;
const START_TOP = LIST.height;
/** The scroll bar has the rest of the list's width. */
const ROW_WIDTH = LIST.width - 10;
const ARROWS = { left: 98, right: 176 };
const VALUE_X = (ARROWS.left + ARROWS.right) / 2;

type Row = Record<"label" | "value", Phaser.GameObjects.Text> & Record<"less" | "more", Phaser.GameObjects.Image>;

/** The rules of a run, set in place on its game mode. The cursor counts the rows in sight. */
export class GameChallengesUiHandler extends UiHandler {
  #page!: Phaser.GameObjects.Container;
  #hints?: Phaser.GameObjects.Container;
  #rows!: Row[];
  #typeIcon!: Phaser.GameObjects.Image;
  #description!: RichText;
  #startLabel!: Phaser.GameObjects.Text;
  #highlight!: Phaser.GameObjects.NineSlice;
  #scrollBar!: ScrollBar;
  /** On the list's frame: more rows lie that way. */
  #more!: Record<"above" | "below", Phaser.GameObjects.Image>;
  #scrollCursor = 0;
  #isOnStart = false;
  /** The screen stays up until the next one comes, whose phase a second press must not end. */
  #hasLeft = false;

  get #challenges(): Challenge[] {
    return globalScene.gameMode.challenges;
  }

  get #hasSelectedChallenge(): boolean {
    return this.#challenges.some(({ value }) => value !== 0);
  }

  override setup(): void {
    const { add } = globalScene;
    this.#description = addBBCodeTextObject(LIST.width + 6, ROW.top, "", TextStyle.SETTINGS_LABEL, {
      fontSize: "72px",
    });
    this.#description.setWordWrapWidth((SIDE_WIDTH - 12) * 6);
    this.#startLabel = addTextObject(
      LIST.width + SIDE_WIDTH / 2,
      START_TOP + 4,
      "",
      TextStyle.SETTINGS_LABEL,
    ).setOrigin(0.5, 0);
    this.#typeIcon = add.image(VALUE_X, 0, getLocalizedAtlasKey("types")).setScale(0.86);
    this.#highlight = add.nineslice(0, 0, "summary_moves_cursor", undefined, 16, ROW.height, 1, 1, 1, 1).setOrigin(0);
    this.#page = addPage().add([
      addWindow(0, 0, PAGE_WIDTH, HEADER_HEIGHT),
      addTextObject(8, 4, t("challenges:title"), TextStyle.SETTINGS_LABEL),
      addWindow(0, HEADER_HEIGHT, LIST.width, LIST.height),
      addWindow(LIST.width, HEADER_HEIGHT, SIDE_WIDTH, START_TOP - HEADER_HEIGHT),
      addWindow(LIST.width, START_TOP, SIDE_WIDTH, HEADER_HEIGHT),
      this.#description,
      this.#startLabel,
      this.#typeIcon,
      this.#highlight,
    ]);
    this.#scrollBar = new ScrollBar(ROW_WIDTH + 1, ROW.top + 1, 4, ROWS * ROW.height - 2, ROWS);
    this.#page.add(this.#scrollBar.setDraggable((row) => this.#dragTo(row)));
    const arrow = (y: number, angle: number) => add.image(ROW_WIDTH / 2, y, "cursor").setAngle(angle);
    this.#more = { above: arrow(ROW.top - 2, -90), below: arrow(ROW.top + ROWS * ROW.height + 2, 90) };
    this.#page.add(Object.values(this.#more));
    this.#rows = Array.from({ length: ROWS }, (_, row) => this.#addRow(row));
    this.#addTap([LIST.width, START_TOP, SIDE_WIDTH, HEADER_HEIGHT], () => {
      this.#isOnStart = this.#hasSelectedChallenge;
      this.processInput(Button.ACTION);
    });
  }

  #addRow(index: number): Row {
    const y = ROW.top + index * ROW.height;
    const arrow = (x: number, key: string): Phaser.GameObjects.Image =>
      globalScene.add.image(x, y + 8, key).setScale(0.75);
    const row = {
      label: addTextObject(8, y, "", TextStyle.SETTINGS_LABEL),
      value: addTextObject(VALUE_X, y, "", TextStyle.SETTINGS_LABEL).setOrigin(0.5, 0),
      less: arrow(ARROWS.left, "cursor_reverse"),
      more: arrow(ARROWS.right, "cursor"),
    };
    this.#page.add(Object.values(row));
    const split = ARROWS.left - 6;
    const lessWidth = 26;
    this.#addTap([0, y, split, ROW.height], () => this.#tapRow(index));
    this.#addTap([split, y, lessWidth, ROW.height], () => this.#tapRow(index, Button.LEFT));
    this.#addTap([split + lessWidth, y, ROW_WIDTH - split - lessWidth, ROW.height], () =>
      this.#tapRow(index, Button.RIGHT),
    );
    return row;
  }

  #addTap(area: Parameters<typeof addZone>, act: () => void): void {
    const zone = addZone(...area);
    onTap(zone, MODE, () => this.#hasLeft || act());
    this.#page.add(zone);
  }

  /** A tap on a name brings its neighbours into sight, which is how a finger scrolls. */
  #tapRow(row: number, button?: Button): void {
    const index = this.#scrollCursor + row;
    this.#isOnStart = false;
    this.cursor = row;
    if (button === undefined) {
      this.#select(index, 2);
      this.getUi().playSelect();
    } else {
      this.processInput(button);
    }
    this.updateText();
  }

  #dragTo(row: number): void {
    const top = Math.max(0, Math.min(row, this.#challenges.length - ROWS));
    if (takesPointer(MODE) && !this.#hasLeft && top !== this.#scrollCursor) {
      this.#scrollCursor = top;
      this.updateText();
    }
  }

  override show(): boolean {
    super.show();
    this.#hasLeft = false;
    this.#isOnStart = false;
    this.cursor = 0;
    this.#scrollBar.setTotalRows(this.#challenges.length);
    this.#hints?.destroy();
    this.#hints = createHeaderHints(MODE);
    this.#page.add(this.#hints);
    this.updateText();
    showPage(this.#page);
    return true;
  }

  getActiveChallenge(): Challenge {
    return this.#challenges[this.#scrollCursor + this.cursor]!;
  }

  updateText(): void {
    this.#description.setText(markupInWindow(this.getActiveChallenge().getDescription()));
    this.#scrollBar.setScrollCursor(this.#scrollCursor);
    this.#more.above.setVisible(this.#scrollCursor > 0);
    this.#more.below.setVisible(this.#scrollCursor + ROWS < this.#challenges.length);
    this.#typeIcon.setVisible(false);
    this.#rows.forEach((row, index) => this.#fillRow(row, this.#challenges[this.#scrollCursor + index]!));
    const canStart = this.#hasSelectedChallenge;
    this.#startLabel.setText(t(canStart ? "common:start" : "challenges:noneSelected"));
    colorAs(this.#startLabel, canStart ? TextStyle.SETTINGS_LABEL : TextStyle.SETTINGS_LOCKED);
    squeezeToFit(this.#startLabel, SIDE_WIDTH - 10);
    if (this.#isOnStart) {
      this.#highlight.setPosition(LIST.width + 4, START_TOP + 4).setSize(SIDE_WIDTH - 8, ROW.height);
    } else {
      this.#highlight.setPosition(4, ROW.top + this.cursor * ROW.height).setSize(ROW_WIDTH - 4, ROW.height);
    }
  }

  #fillRow({ label, value, less, more }: Row, challenge: Challenge): void {
    const isType = challenge.id === ChallengeId.SINGLE_TYPE;
    const tint = this.#isOnStart ? 0x808080 : 0xffffff;
    squeezeToFit(label.setText(challenge.getName()), ARROWS.left - 13);
    squeezeToFit(value.setText(isType ? "" : challenge.getValue()), ARROWS.right - ARROWS.left - 10);
    less.setVisible(challenge.value > 0).setTint(tint);
    more.setVisible(challenge.value < challenge.maxValue).setTint(tint);
    if (isType) {
      this.#typeIcon
        .setFrame(challenge.getValue())
        .setY(label.y + 8)
        .setVisible(true);
    }
  }

  override processInput(button: Button): boolean {
    const isUsed = !this.#hasLeft && this.#answer(button);
    if (isUsed && !this.#hasLeft) {
      this.updateText();
    }
    if (isUsed) {
      this.getUi().playSelect();
    }
    return isUsed;
  }

  #answer(button: Button): boolean {
    const confirms = button === Button.ACTION || button === Button.SUBMIT;
    if (confirms && !this.#hasSelectedChallenge) {
      this.#pointOutWhatIsMissing();
      return false;
    }
    if (confirms) {
      if (this.#isOnStart) {
        globalScene.unshiftPhase(phases.create("SelectStarterPhase"));
        this.#leave();
      }
      this.#isOnStart = true;
      return true;
    }
    if (this.#isOnStart) {
      this.#isOnStart = button !== Button.CANCEL;
      return !this.#isOnStart;
    }
    const count = this.#challenges.length;
    switch (button) {
      case Button.CANCEL:
        globalScene.reset();
        globalScene.clearPhaseQueue();
        globalScene.pushPhase(phases.create("TitlePhase"));
        this.#leave();
        return true;
      case Button.UP:
      case Button.DOWN:
        this.#select((this.#scrollCursor + this.cursor + (button === Button.UP ? count - 1 : 1)) % count);
        return true;
      case Button.LEFT:
        return this.getActiveChallenge().decreaseValue();
      case Button.RIGHT:
        return this.getActiveChallenge().increaseValue();
      default:
        return false;
    }
  }

  #pointOutWhatIsMissing(): void {
    globalScene.tweens.killTweensOf(this.#startLabel);
    this.#startLabel.setAlpha(1);
    globalScene.tweens.add({ targets: this.#startLabel, alpha: 0.2, duration: fixedInt(120), yoyo: true, repeat: 2 });
  }

  /** Scrolls as little as shows the challenge and `margin` rows on either side of it. */
  #select(index: number, margin = 0): void {
    const nearest = Math.min(Math.max(this.#scrollCursor, index + margin - ROWS + 1), index - margin);
    this.#scrollCursor = Math.max(0, Math.min(nearest, this.#challenges.length - ROWS));
    this.cursor = index - this.#scrollCursor;
  }

  #leave(): void {
    this.#hasLeft = true;
    globalScene.getCurrentPhase()?.end();
  }

  override clear(): void {
    super.clear();
    this.#page.setVisible(false);
  }
}
registerScreen(MODE, () => new GameChallengesUiHandler(MODE), { fade: "own" });
