import Phaser from "phaser";
import { Stat } from "../../core/enums/creature";
import { TextStyle } from "../../core/enums/text-style";
import { UiTheme } from "../../core/enums/ui";
import { globalScene } from "../../core/global-scene";
import { BEST_IV, getStatKey } from "../../core/rules/stats";
import { t } from "../../core/text/i18n";
import type { RichText } from "../rich-text";
import { squeezeToFit } from "../text/fit";
import { getBBCodeFrag, markupInWindow } from "../text/markup";
import { getTextColor } from "../text/styles";
import { addBBCodeTextObject, addTextObject, setTextColors } from "../text/text";

const [CENTER_X, CENTER_Y] = [48, 44];
const RADIUS = 24;
const GREEN = 0x98d8a0;
const GROW_MS = 1000;

/** By stat: the way to its corner, and how far its title moves aside where no gains are written. */
const AXES: [x: number, y: number, shiftX: number, shiftY: number][] = [
  [0, -1, 0, 0],
  [0.825, -0.5, 1, 0],
  [0.825, 0.5, -1, 0],
  [-0.825, -0.5, 1, 0],
  [-0.825, 0.5, -1, 0],
  [0, 1, 0, 0],
];
const CLOCKWISE = [Stat.HP, Stat.ATK, Stat.DEF, Stat.SPD, Stat.SPDEF, Stat.SPATK];
const NO_IVS = [0, 0, 0, 0, 0, 0];
/** What fits beside the chart. With gains, a title reaches as far to the side as its value does. */
const [TITLE_WIDTH, TITLE_WIDTH_WITH_GAIN, TITLE_SHIFT] = [27, 25, 2];

function cornersOf(ivs: number[]): Phaser.Math.Vector2[] {
  return CLOCKWISE.map((stat) => {
    const [x, y] = AXES[stat]!;
    return new Phaser.Math.Vector2(x, y).scale((ivs[stat]! / BEST_IV) * RADIUS);
  });
}

/** A creature's six individual values as a hexagon. */
export class StatsContainer extends Phaser.GameObjects.Container {
  readonly ivStatValueTexts: RichText[] = [];
  /** What the chart shows just now, on its way to the values given last. */
  drawn = { ivs: NO_IVS, color: GREEN };
  readonly #showDiff: boolean;
  readonly #isInWindow: boolean;
  readonly #titles: Phaser.GameObjects.Text[] = [];
  readonly #chart = globalScene.add.graphics({ x: CENTER_X, y: CENTER_Y });
  #growth?: Phaser.Tweens.Tween;

  /** With `showDiff` each value is followed by its gain over the best one so far. Outside windows the ground is dark. */
  constructor(x: number, y: number, { showDiff = false, isInWindow = false } = {}) {
    super(globalScene, x, y);
    this.#showDiff = showDiff;
    this.#isInWindow = isInWindow;
    this.setName("stats").add(this.#chart);
    AXES.forEach(([dx, dy, shiftX, shiftY], stat) => {
      const left = CENTER_X + 1.325 * RADIUS * dx + 6 * Math.sign(dx);
      const top = CENTER_Y + 1.325 * RADIUS * dy - 4;
      const title = addTextObject(left, top, t(getStatKey(stat)), TextStyle.TOOLTIP_CONTENT).setOrigin(0.5);
      if (showDiff) {
        squeezeToFit(title, TITLE_WIDTH_WITH_GAIN).setX(left + TITLE_SHIFT * Math.sign(dx));
      } else {
        squeezeToFit(title, TITLE_WIDTH).setPosition(left + shiftX, top + shiftY);
      }
      this.#titles.push(title);
      this.ivStatValueTexts.push(addBBCodeTextObject(left, top + 8, "0", TextStyle.TOOLTIP_CONTENT).setOrigin(0.5));
    });
    this.add([...this.#titles, ...this.ivStatValueTexts]);
    this.markStat(null);
    this.once("destroy", () => this.#growth?.remove());
    this.updateIvs(null);
  }

  updateIvs(ivs: number[] | null, previousIvs?: number[]): void {
    this.#growth?.remove();
    if (!ivs) {
      this.#draw(NO_IVS, GREEN);
      return;
    }
    ivs.forEach((iv, stat) => this.ivStatValueTexts[stat]!.setText(this.#describe(iv, previousIvs?.[stat])));
    const { Color } = Phaser.Display;
    const gold = Color.HexStringToColor(getTextColor(TextStyle.SUMMARY_GOLD, false, globalScene.uiTheme));
    const from = this.drawn;
    const goal = [...ivs];
    const goalColor = ivs.every((iv) => iv === BEST_IV) ? gold : Color.IntegerToColor(GREEN);
    this.#growth = globalScene.tweens.addCounter({
      duration: GROW_MS,
      ease: "Cubic.easeOut",
      onUpdate: (tween) => {
        const share = tween.getValue()!;
        const { r, g, b } = Color.Interpolate.ColorWithColor(Color.IntegerToColor(from.color), goalColor, 1, share);
        this.#draw(
          goal.map((iv, stat) => Phaser.Math.Linear(from.ivs[stat]!, iv, share)),
          Color.GetColor(r, g, b),
        );
      },
    });
  }

  /** Points out the stat that is being changed. */
  markStat(marked: Stat | null): void {
    this.#titles.forEach((title, stat) => {
      const style = stat === marked ? TextStyle.SETTINGS_SELECTED : TextStyle.TOOLTIP_CONTENT;
      setTextColors(title, getTextColor(style, false, this.#theme), getTextColor(style, true, this.#theme));
    });
  }

  /** The default theme's colours are those for dark grounds. */
  get #theme(): UiTheme {
    return this.#isInWindow ? globalScene.uiTheme : UiTheme.DEFAULT;
  }

  #describe(iv: number, previous?: number): string {
    const styled = (text: string, style: TextStyle): string => {
      const markup = getBBCodeFrag(text, style, this.#theme);
      return this.#isInWindow ? markupInWindow(markup) : markup;
    };
    const value = styled(String(iv), iv === BEST_IV ? TextStyle.SUMMARY_GOLD : TextStyle.TOOLTIP_CONTENT);
    if (!this.#showDiff || previous === undefined) {
      return value;
    }
    return iv > previous
      ? value + styled(` (+${iv - previous})`, TextStyle.SUMMARY_BLUE)
      : value + styled(" (-)", TextStyle.TOOLTIP_CONTENT);
  }

  #draw(ivs: number[], color: number): void {
    this.drawn = { ivs, color };
    const rim = cornersOf(NO_IVS.map(() => BEST_IV));
    const chart = this.#chart.clear().fillStyle(0xd8e0f0, 0.625).fillPoints(rim, true).lineStyle(0.5, 0xffffff);
    rim.slice(0, 3).forEach(({ x, y }) => chart.lineBetween(x, y, -x, -y));
    chart.fillStyle(color, 0.75).fillPoints(cornersOf(ivs), true);
    // oxlint-disable-next-line vantrel/named-arguments -- the engine's own order
    chart.lineStyle(1, 0x484050).strokePoints(rim, true, true);
  }
}
