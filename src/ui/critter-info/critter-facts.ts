import Phaser from "phaser";
import { Gender } from "../../core/enums/creature";
import { TextStyle } from "../../core/enums/text-style";
import { UiTheme } from "../../core/enums/ui";
import { globalScene } from "../../core/global-scene";
import { getGenderColor, getGenderSymbol } from "../../core/rules/gender";
import { getNatureName } from "../../core/rules/natures";
import { i18n, t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import { explain } from "../battle/summary/page";
import { ShinyStars } from "../battle/summary/shiny-stars";
import { StatsContainer } from "../species-grid/stats-container";
import { squeezeToFit } from "../text/fit";
import { markupInWindow } from "../text/markup";
import { getTextColor } from "../text/styles";
import { addBBCodeTextObject, addTextObject, colorInWindow, setTextColors } from "../text/text";
import { HIDDEN_ABILITY_INDEX } from "../../eggs/egg";
import type { BestiaryEntry, StarterDataEntry } from "../../save/records/system-save-data";
import { findNovelties } from "./novelties";

type Text = Phaser.GameObjects.Text;
type Place = [x: number, y: number];

export interface FactsLayout {
  /** Otherwise the rows' ground is dark in both themes. */
  isInWindow: boolean;
  chart: [x: number, y: number, scale: number];
  gender: Place;
  genderMark: Place;
  stars: Place;
  starsMark: Place;
  /** How far the rows stand to the right. */
  rowShift: number;
  formY: number;
  abilityY: number;
  natureY: number;
}

const LONGEST_FORM_NAME = 16;
const VALUE_WIDTH = 61;
/** Within the window's frame. */
const LEFTMOST = -47;
const NEW_MARK = "(+)";

const USUAL_ROWS = { fontSize: "64px", labelX: -18, valueX: -14 };
const ROWS_BY_LANGUAGE = { pt: { fontSize: "60px", labelX: -15, valueX: -12 } };

const markStyle = (isNew: boolean): TextStyle => (isNew ? TextStyle.SUMMARY_BLUE : TextStyle.WINDOW);

/** A creature's gender, form, ability, nature, coat and IVs; what the player has not recorded yet is blue. */
export class CritterFacts extends Phaser.GameObjects.Container {
  readonly chart: StatsContainer;
  readonly gender: Text;
  readonly genderMark: Text;
  readonly stars = new ShinyStars();
  readonly starsMark: Text;
  readonly form: Record<"label" | "value", Text>;
  readonly ability: Record<"label" | "value", Text>;
  readonly nature: Record<"label" | "value", Text>;
  readonly #isInWindow: boolean;

  constructor(layout: FactsLayout) {
    super(globalScene, 0, 0);
    this.#isInWindow = layout.isInWindow;
    const language = i18n.resolvedLanguage ?? "en";
    const { fontSize, labelX, valueX } =
      Object.entries(ROWS_BY_LANGUAGE).find(([code]) => language.includes(code))?.[1] ?? USUAL_ROWS;
    const row = (name: string, y: number, value: Text): Record<"label" | "value", Text> => {
      const label = addTextObject(0, 0, t(`critterInfoContainer:${name}`), TextStyle.WINDOW, { fontSize });
      this.add([squeezeToFit(label.setOrigin(1, 0), labelX - LEFTMOST), value]);
      return {
        label: label.setPosition(labelX + layout.rowShift, y),
        value: value.setPosition(valueX + layout.rowShift, y),
      };
    };
    const text = ([x, y]: Place = [0, 0]): Text => addTextObject(x, y, "", TextStyle.WINDOW, { fontSize });
    const mark = (place: Place): Text => this.#color(text(place), TextStyle.SUMMARY_BLUE).setText(NEW_MARK);

    const [chartX, chartY, chartScale] = layout.chart;
    const { isInWindow } = layout;
    this.chart = new StatsContainer(chartX, chartY, { showDiff: true, isInWindow }).setScale(chartScale);
    this.gender = text(layout.gender);
    this.genderMark = mark(layout.genderMark);
    this.starsMark = mark(layout.starsMark);
    this.add([this.chart, this.gender, this.genderMark, this.stars.setPosition(...layout.stars), this.starsMark]);
    this.form = row("form", layout.formY, text());
    this.ability = row("ability", layout.abilityY, text());
    const natureOptions = { fontSize, lineSpacing: 3, maxLines: 2 };
    this.nature = row("nature", layout.natureY, addBBCodeTextObject(0, 0, "", TextStyle.WINDOW, natureOptions));
  }

  /** `bestIvs` are those to compare with, if there are any. */
  describe(critter: Critter, entry: BestiaryEntry, starter: StarterDataEntry | undefined, bestIvs?: number[]): void {
    const isNew = findNovelties(critter, entry);
    const { gender } = critter;
    this.gender.setText(getGenderSymbol(gender)).setVisible(gender !== Gender.GENDERLESS);
    this.#paint(this.gender, getGenderColor(gender), getGenderColor(gender, true));
    this.genderMark.setVisible(isNew.gender);

    this.#describeForm(critter.species.getFormNameToDisplay(critter.formIndex));
    this.#color(this.form.label, markStyle(isNew.form));

    squeezeToFit(this.ability.value.setText(critter.getAbility(true).name), VALUE_WIDTH);
    this.#color(this.ability.value, critter.abilityIndex === HIDDEN_ABILITY_INDEX ? TextStyle.MONEY : TextStyle.WINDOW);
    this.#color(this.ability.label, markStyle(!critter.checkIfPlayerHasAbilityOfStarter(starter?.abilityAttr ?? 0)));

    const nature = getNatureName(critter.nature, { includeStatEffects: true, uiTheme: this.#theme });
    this.nature.value.setText(this.#isInWindow ? markupInWindow(nature) : nature);
    this.#color(this.nature.label, markStyle(isNew.nature));

    this.stars.show(critter);
    this.starsMark.setVisible(critter.isShiny() ? isNew.coat : isNew.plainCoat);
    this.chart.updateIvs(critter.ivs, bestIvs);
  }

  /** The default theme's colours are those for dark grounds. */
  get #theme(): UiTheme {
    return this.#isInWindow ? globalScene.uiTheme : UiTheme.DEFAULT;
  }

  #color(text: Text, style: TextStyle): Text {
    return this.#paint(text, getTextColor(style, false, this.#theme), getTextColor(style, true, this.#theme));
  }

  #paint(text: Text, color: string, shadow: string): Text {
    return this.#isInWindow ? colorInWindow(text, color, shadow) : setTextColors(text, color, shadow);
  }

  #describeForm(name: string): void {
    const { label, value } = this.form;
    const isCut = name.length > LONGEST_FORM_NAME;
    label.setVisible(!!name);
    value.setVisible(!!name).setText(isCut ? `${name.slice(0, LONGEST_FORM_NAME - 3)}...` : name);
    squeezeToFit(this.#color(value, TextStyle.WINDOW), VALUE_WIDTH);
    if (isCut) {
      explain(value.setInteractive(), "", name);
    } else {
      value.disableInteractive();
    }
  }
}
