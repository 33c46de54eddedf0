import Phaser from "phaser";
import {
  constellationLevel,
  constellationSeriesStyles,
  constellationSeriesTag,
  type SeriesTag,
} from "../../../constellations/nodes";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { fixedInt } from "../../../core/fixed-int";
import { t } from "../../../core/text/i18n";
import type { CritterSpecies } from "../../../data/species/critter-species";
import { ERYOU_JIEMING_ICON } from "../../../eryou/roster/team-rules";
import { addZone } from "../../battle/pointing";
import { formatPoints } from "../../species-grid/point-cost";
import { drawSpeciesIcon } from "../../species-grid/species-icon";
import { squeezeToFit } from "../../text/fit";
import { addTextObject, colorAs, colorInWindow } from "../../text/text";
import { addWindow } from "../../window";
import { Area, calcStarterIconY, SLOT_HEIGHT } from "./layout";
import { PARTY_SLOTS } from "./party";
import type { StarterSelectUiHandler as Screen } from "./starter-select-ui-handler";

const LEFT = 285;
const WIDTH = 34;
const MIDDLE = LEFT + WIDTH / 2;
const LABEL_WIDTH = 23;
const OVER_BUDGET_MS = 500;
/** A preset team has four who fight and, apart from them, one supporter. */
const ERYOU_GAP_SLOT = 4;
export const READY_COLOR = 0x287838;

/** The top and the height of the cursor on each button. */
const BUTTONS: Partial<Record<Area, [y: number, height: number]>> = {
  [Area.RANDOM]: [20, 16],
  [Area.START]: [160, 16],
};
/** A preset team's save button shares its window with the way out. */
const ERYOU_BUTTONS: typeof BUTTONS = { ...BUTTONS, [Area.START]: [157, 12], [Area.EXIT]: [166, 10] };

const addLabel = (y: number, fontSize = "64px"): Phaser.GameObjects.Text =>
  addTextObject(MIDDLE, y, "", TextStyle.WINDOW, { fontSize }).setOrigin(0.5, 0);

function litSeriesOf(species: CritterSpecies | undefined): SeriesTag | undefined {
  const root = species?.getRootSpeciesId();
  const isLit = root && constellationLevel(globalScene.gameData.ptSoudacheData, root) > 0;
  return isLit ? constellationSeriesTag(root) : undefined;
}

/** Right of the grid: the random pick, the chosen party, its cost, and the button that sets out. */
export class PartyColumn extends Phaser.GameObjects.Container {
  readonly icons = Array.from({ length: PARTY_SLOTS }, (_, slot) =>
    globalScene.add.image(292, calcStarterIconY(slot), "critter_icons_0", "unknown").setOrigin(0).setScale(0.5),
  );
  readonly valueLimitLabel = addLabel(149);
  readonly #screen: Screen;
  readonly #randomLabel = addLabel(23);
  readonly #startLabel = addLabel(162);
  /** Lights up once there is somebody to start with. */
  readonly #startLight = globalScene.add.rectangle(LEFT + 4, 162, WIDTH - 8, 12, READY_COLOR).setOrigin(0);
  readonly #exitLabel = addLabel(167, "44px").setAlpha(0.85);
  readonly #exitZone = addZone(LEFT, 167, WIDTH, 13);
  readonly #buttonCursor = globalScene.add.nineslice(
    LEFT + 2,
    0,
    "select_cursor",
    undefined,
    WIDTH - 4,
    16,
    4,
    4,
    4,
    4,
  );
  readonly #memberCursor = globalScene.add.image(293, 0, "select_gen_cursor").setOrigin(0);
  /** By slot, each made when a preset team first needs it. */
  readonly #seriesLabels: (Phaser.GameObjects.Text | undefined)[] = [];
  #overBudget?: Phaser.Time.TimerEvent;

  constructor(screen: Screen, onPress: (area: Area, slot?: number) => void) {
    super(globalScene, 0, 0);
    this.#screen = screen;
    this.add([
      addWindow(LEFT, 18, WIDTH, 20),
      addWindow(LEFT, 38, WIDTH, 107),
      addWindow(LEFT, 145, WIDTH, 34),
      this.#startLight,
      this.#memberCursor,
      this.#buttonCursor.setOrigin(0),
      ...this.icons,
      this.#randomLabel,
      this.valueLimitLabel,
      this.#startLabel,
      this.#exitLabel,
      addZone(LEFT, 18, WIDTH, 20).on("pointerdown", () => onPress(Area.RANDOM)),
      ...this.icons.map(({ y }, slot) =>
        addZone(LEFT, y + 1, WIDTH, SLOT_HEIGHT).on("pointerdown", () => onPress(Area.PARTY, slot)),
      ),
      addZone(LEFT, 145, WIDTH, 34).on("pointerdown", () => onPress(Area.START)),
      this.#exitZone.on("pointerdown", () => onPress(Area.EXIT)),
    ]);
    this.once("destroy", () => this.#overBudget?.remove());
  }

  draw(): void {
    const screen = this.#screen;
    const { party, area } = screen;
    const { isEryouTeam, members } = party;
    const write = (label: Phaser.GameObjects.Text, key: string) => squeezeToFit(label.setText(t(key)), LABEL_WIDTH);
    write(this.#randomLabel, `starterSelectUiHandler:${isEryouTeam ? "search" : "randomize"}`);
    write(this.#startLabel, isEryouTeam ? "starterSelectUiHandler:saveTeam" : "common:start");
    write(this.#exitLabel, "starterSelectUiHandler:exit").setVisible(isEryouTeam);
    this.#exitZone.setVisible(isEryouTeam);
    this.valueLimitLabel.y = isEryouTeam ? 148 : 149;
    this.#startLabel.y = isEryouTeam ? 157 : 162;
    this.#startLight.setVisible(members.length > 0 && !isEryouTeam);
    colorAs(this.#startLabel, this.#startLight.visible ? TextStyle.SUMMARY : TextStyle.WINDOW).setAlpha(
      members.length > 0 ? 1 : 0.5,
    );

    this.icons.forEach((icon, slot) => {
      const member = members.find((_, i) => party.slotOf(i) === slot);
      if (member) {
        const fielded = screen.fieldedOf(member);
        drawSpeciesIcon(icon, fielded.species, fielded);
      } else {
        icon.setTexture("critter_icons_0", "unknown");
      }
      const isPlace = isEryouTeam ? slot !== ERYOU_GAP_SLOT : slot < globalScene.getPartyMaxSize();
      icon.setAlpha(member ? 1 : 0.5).setVisible(!!member || isPlace);
      const series = slot === ERYOU_JIEMING_ICON ? "jieming" : litSeriesOf(member?.species);
      this.#drawSeries(slot, isEryouTeam ? series : undefined);
    });
    this.#memberCursor.setVisible(area === Area.PARTY).setY(calcStarterIconY(party.slotOf(screen.memberCursor)) + 1);
    const button = (isEryouTeam ? ERYOU_BUTTONS : BUTTONS)[area];
    const [y, height] = button ?? [0, this.#buttonCursor.height];
    this.#buttonCursor.setVisible(!!button).setY(y).height = height;
    this.#writeBudget(0);
  }

  #drawSeries(slot: number, series: SeriesTag | undefined): void {
    this.#seriesLabels[slot]?.setVisible(!!series);
    if (series) {
      const { label, color } = constellationSeriesStyles[series];
      const text = (this.#seriesLabels[slot] ??= addLabel(calcStarterIconY(slot) + 12, "32px"));
      this.add(text.setText(label).setColor(color).setShadow().setStroke("#0a0a12", 8));
    }
  }

  /** Shows for a moment what the party would cost with a species that it can't afford. */
  flashBudget(addedValue: number): void {
    this.#writeBudget(addedValue);
    this.#overBudget?.remove();
    this.#overBudget = globalScene.time.delayedCall(fixedInt(OVER_BUDGET_MS), () => this.#writeBudget(0));
  }

  #writeBudget(addedValue: number): void {
    const { party } = this.#screen;
    const total = party.value + addedValue;
    const limit = party.getValueLimit();
    const text = this.#screen.offersUncaught
      ? t(`starterSelectUiHandler:${party.isEryouTeam ? "teamCount" : "squadCount"}`, { n: party.members.length })
      : `${formatPoints(total)}/${limit}`;
    colorInWindow(colorAs(this.valueLimitLabel, total > limit ? TextStyle.SUMMARY_PINK : TextStyle.TOOLTIP_CONTENT));
    squeezeToFit(this.valueLimitLabel.setText(text), LABEL_WIDTH);
  }
}
