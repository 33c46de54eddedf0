import Phaser from "phaser";
import { constellationResetPtCost } from "../../../constellations/awakening";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { WindowVariant } from "../../../core/enums/ui";
import { globalScene } from "../../../core/global-scene";
import { addZone, onTap } from "../../battle/pointing";
import { addTextObject, colorInWindow } from "../../text/text";
import { addWindow } from "../../window";
import { Description, VIEW } from "./description";
import { branchLineOf, COLORS, hintOf, type Page, panelOf, rowsOf, say, type TopButton, topButtonsOf } from "./page";
import { Pieces } from "./pieces";
import { StarMap, STARS } from "./star-map";

export interface Taps {
  back(): void;
  button(button: TopButton): void;
  star(star: number): void;
  branch(step: number): void;
  row(row: number): void;
  elsewhere(): void;
}

const ROW_HEIGHT = 8;

/** On the night sky, which is dark in both themes. */
const text = (x: number, y: number, size: number, anchor = 0, style = TextStyle.MESSAGE): Phaser.GameObjects.Text =>
  addTextObject(x, y, "", style, { fontSize: `${size}px` })
    .setOrigin(anchor, 0)
    .setShadowOffset(size / 24, size / 24);

const panelText = (x: number, y: number, size: number, anchor = 0): Phaser.GameObjects.Text =>
  text(x, y, size, anchor, TextStyle.WINDOW);

function tapZone(area: Parameters<typeof addZone>, action: () => void): Phaser.GameObjects.Zone {
  const zone = addZone(...area);
  onTap(zone, UiMode.PT_CONSTELLATION, action);
  return zone;
}

/** Everything that the star map draws. */
export class ConstellationView extends Phaser.GameObjects.Container {
  readonly pieces = new Pieces();
  readonly map = new StarMap(this.pieces);
  readonly description = new Description();
  readonly #title = text(6, 2, 60);
  readonly #stones = text(284, 2, 60, 1, TextStyle.MONEY);
  readonly #back = text(314, 3, 54, 1).setAlpha(0.8);
  readonly #buttons = { reset: text(6, 15, 48).setAlpha(0.75), skills: text(100, 15, 48).setAlpha(0.75) };
  readonly #frame = globalScene.add.graphics();
  readonly #branch = text(160, 102, 48, 0.5);
  readonly #node = colorInWindow(text(10, 131, 48, 0, TextStyle.SUMMARY_GOLD));
  readonly #state = panelText(310, 132, 42, 1);
  readonly #rows = globalScene.add.container();
  readonly #hint = panelText(310, 167, 42, 1).setAlpha(0.85);
  readonly #skipsDetail: Phaser.GameObjects.Zone;
  readonly #taps: Taps;

  constructor(taps: Taps) {
    super(globalScene, 0, -180);
    this.#taps = taps;
    this.#skipsDetail = tapZone([0, 28, 320, 152], taps.elsewhere);
    this.add([
      globalScene.add.rectangle(0, 0, 320, 180, 0x0b0f1e, 0.98).setOrigin(0).setInteractive(),
      this.map,
      // Its texts reach up to the usual frame.
      addWindow(4, 128, 312, 50, { variant: WindowVariant.XTHIN }),
      this.description,
      this.#frame,
      this.#rows,
    ]);
    this.add([this.#title, this.#stones, this.#back, ...Object.values(this.#buttons), this.#branch]);
    this.add([this.#node, this.#state, this.#hint]);
    this.add([
      tapZone([288, 0, 32, 14], taps.back),
      tapZone([4, 14, 80, 12], () => taps.button("reset")),
      tapZone([97, 13, 52, 14], () => taps.button("skills")),
      tapZone([100, 100, 60, 14], () => taps.branch(-1)),
      tapZone([160, 100, 60, 14], () => taps.branch(1)),
      ...STARS.map(({ x, y }, i) => tapZone([x - 10, y - 10, 20, 20], () => taps.star(i))),
      this.#skipsDetail,
    ]).setVisible(false);
  }

  draw(page: Page): void {
    const { controller } = page;
    const buttons = topButtonsOf(page);
    const fee = constellationResetPtCost;
    this.#title.setText(say("title", { name: controller.species.name }));
    this.#stones.setText(say("stones", { stones: controller.stones() }));
    this.#back.setText(say("back"));
    this.#buttons.reset.setColor(controller.pt() >= fee ? COLORS.gold : COLORS.short);
    for (const button of ["reset", "skills"] as const) {
      this.#buttons[button].setText(buttons.includes(button) ? say(button, { fee }) : "");
    }
    this.#frame.clear();
    if (page.top) {
      const { x, y, displayWidth } = this.#buttons[page.top];
      this.#frame.lineStyle(0.7, 0xffffff).strokeRect(x - 3, y - 3, displayWidth + 6, 14);
    }
    this.map.draw(controller.level(), page.star);
    this.#branch.setText(branchLineOf(page));
    const { title, state, color, description } = panelOf(page);
    this.#node.setText(title);
    colorInWindow(this.#state.setText(state), color);
    this.description.write(description);
    this.#hint.setText(hintOf(page));
    this.#skipsDetail.setVisible(page.step === "skill");
    this.#drawRows(page);
  }

  /** Choices run on in lines; a skill has a line to itself. */
  #drawRows(page: Page): void {
    this.#rows.removeAll(true);
    let { x, y } = VIEW;
    rowsOf(page).forEach((label, i) => {
      const row = panelText(0, 0, 40).setText(`${i === page.row ? "▸" : "\u3000"}${label}`);
      const width = page.step === "skills" ? VIEW.width : Math.ceil(row.displayWidth) + 6;
      if (x + width > VIEW.x + VIEW.width) {
        [x, y] = [VIEW.x, y + ROW_HEIGHT];
      }
      if (i === page.row) {
        colorInWindow(row, COLORS.gold);
      }
      this.#rows.add([row.setPosition(x, y + 1), tapZone([x, y, width, ROW_HEIGHT], () => this.#taps.row(i))]);
      x += width;
    });
  }
}
