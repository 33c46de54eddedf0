import Phaser from "phaser";
import { getEnumValues } from "../../core/enumerations";
import { VoucherType } from "../../core/enums/item";
import { TextStyle } from "../../core/enums/text-style";
import { globalScene } from "../../core/global-scene";
import { getVoucherTypeIcon, getVoucherTypeName } from "../../core/rules/vouchers";
import { t } from "../../core/text/i18n";
import { findRefusal, type Pull, PULLS } from "../../eggs/pulls";
import { addChoiceZone, type Choice } from "../battle/pointing";
import { explain } from "../battle/summary/page";
import { squeezeToFit } from "../text/fit";
import { addTextObject } from "../text/text";
import { addWindow } from "../window";

const [WIDTH, HEIGHT] = [96, 112];
const PITCH = 16;
const COUNT_WIDTH = 56;

const middleOf = (row: number): number => 16 + PITCH * row;

const addVoucher = (x: number, y: number, type: VoucherType): Phaser.GameObjects.Image =>
  globalScene.add.image(x, y, "items", getVoucherTypeIcon(type)).setScale(0.5);

const addWord = (x: number, word: string, originX = 0): Phaser.GameObjects.Text =>
  addTextObject(x, 0, word, TextStyle.WINDOW).setOrigin(originX, 0.5);

/** What can be pulled for what, and the way out. */
export class GachaOptions extends Phaser.GameObjects.Container {
  readonly #arrow = globalScene.add.image(9, 0, "cursor");
  readonly #pulls = PULLS.map(addRow);

  constructor(choiceOf: (row: number) => Choice) {
    super(globalScene, 320 - WIDTH, 148 - HEIGHT);
    const rows = [...this.#pulls, globalScene.add.container(0, 0, [addWord(15, t("menu:cancel"))])];
    this.add([addWindow(0, 0, WIDTH, HEIGHT), this.#arrow]);
    rows.forEach((line, row) =>
      this.add([line.setY(middleOf(row)), addChoiceZone([0, middleOf(row) - PITCH / 2, WIDTH, PITCH], choiceOf(row))]),
    );
  }

  pointAt(row: number): void {
    this.#arrow.y = middleOf(row);
  }

  /** Those that can't be made are pale. */
  refresh(): void {
    PULLS.forEach((pull, row) => this.#pulls[row]!.setAlpha(findRefusal(pull) ? 0.45 : 1));
  }
}

function addRow({ voucher, cost, eggs }: Pull): Phaser.GameObjects.Container {
  return globalScene.add.container(0, 0, [
    addVoucher(21, 0, voucher),
    squeezeToFit(addWord(30, `x${cost}`), 15),
    addWord(61, String(eggs), 1),
    squeezeToFit(addWord(65, t(eggs === 1 ? "egg:pull" : "egg:pulls")), 25),
  ]);
}

/** How many vouchers of each kind the player has, from the right edge. */
export class VoucherCounts extends Phaser.GameObjects.Container {
  readonly #counts = getEnumValues(VoucherType).map((type) => {
    const left = 320 - COUNT_WIDTH * (type + 1);
    const window = addWindow(left, 0, COUNT_WIDTH, 22).setInteractive();
    explain(window, "", getVoucherTypeName(type));
    const count = addWord(left + COUNT_WIDTH - 8, "", 1).setY(11);
    this.add([window, addVoucher(left + 14, 11, type), count]);
    return count;
  });

  constructor() {
    super(globalScene, 0, 0);
  }

  refresh(): void {
    this.#counts.forEach((count, type) => count.setText(String(globalScene.gameData.voucherCounts[type])));
  }
}
