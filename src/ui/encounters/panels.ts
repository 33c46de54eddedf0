import Phaser from "phaser";
import { MysteryEncounterTier } from "../../core/enums/encounter";
import { SnareballType } from "../../core/enums/item";
import { TextStyle } from "../../core/enums/text-style";
import { WindowVariant } from "../../core/enums/ui";
import { globalScene } from "../../core/global-scene";
import { getSnareballAtlasKey } from "../../core/rules/snareballs";
import { t } from "../../core/text/i18n";
import type { MysteryEncounter } from "../../encounters/mystery-encounter";
import { getEncounterText } from "../../encounters/texts";
import { addZone } from "../battle/pointing";
import { squeezeToFit } from "../text/fit";
import { getBBCodeFrag, markupInWindow } from "../text/markup";
import { ScrollingText } from "../text/scrolling-text";
import { closeLines } from "../text/styles";
import { addBBCodeTextObject } from "../text/text";
import { addWindow } from "../window";

const { TOOLTIP_TITLE, TOOLTIP_CONTENT } = TextStyle;

/** A thin window, hidden at first. */
class Panel extends Phaser.GameObjects.Container {
  constructor(x: number, y: number, width: number, height: number) {
    super(globalScene, x, y, [addWindow(0, 0, width, height, { variant: WindowVariant.THIN })]);
    this.setVisible(false);
  }
}

const BALL_OF_TIER: Record<MysteryEncounterTier, SnareballType> = {
  [MysteryEncounterTier.COMMON]: SnareballType.SNAREBALL,
  [MysteryEncounterTier.GREAT]: SnareballType.GREAT_BALL,
  [MysteryEncounterTier.ULTRA]: SnareballType.ULTRA_BALL,
  [MysteryEncounterTier.OUTLAW]: SnareballType.OUTLAW_BALL,
  [MysteryEncounterTier.MASTER]: SnareballType.MASTER_BALL,
};

/** What the encounter is called, how rare it is, what is going on, and what it asks. */
export class DescriptionPanel extends Panel {
  readonly #ball = globalScene.add.sprite(141, 9, "snb").setScale(0.75);
  readonly #title = addBBCodeTextObject(72, 5.5, "", TOOLTIP_TITLE).setOrigin(0.5, 0);
  readonly #body = new ScrollingText(
    addBBCodeTextObject(6, 21, "", TOOLTIP_CONTENT, { wordWrap: { width: 830 }, ...closeLines(23) }),
    6,
  );
  readonly #query = addBBCodeTextObject(75, 90, "", TOOLTIP_CONTENT).setOrigin(0.5, 0);

  constructor() {
    super(0, -152, 150, 105);
    this.add([this.#ball, this.#title, this.#body.text, this.#query]);
  }

  show({ dialogue, encounterTier }: MysteryEncounter, slideIn: boolean): void {
    const { title, description, query } = dialogue.encounterOptionsDialogue ?? {};
    this.#ball.setFrame(getSnareballAtlasKey(BALL_OF_TIER[encounterTier]));
    squeezeToFit(this.#title.setText(getEncounterText(title, TOOLTIP_TITLE)), 124);
    this.#body.show(markupInWindow(getEncounterText(description, TOOLTIP_CONTENT)));
    squeezeToFit(this.#query.setText(getEncounterText(query, TOOLTIP_CONTENT)), 138);
    this.setVisible(true).setX(slideIn ? -150 : 0);
    if (slideIn) {
      globalScene.tweens.add({ targets: this, x: 0, duration: 1000, ease: "Sine.easeInOut" });
    }
  }

  hide(): void {
    globalScene.tweens.killTweensOf(this);
    this.#body.stop();
    this.setVisible(false);
  }
}

/** What may come of the option under the cursor. */
export class TooltipPanel extends Panel {
  readonly #body = new ScrollingText(
    addBBCodeTextObject(6, 5, "", TOOLTIP_CONTENT, {
      wordWrap: { width: 600 },
      fontSize: "72px",
      ...closeLines(23),
    }),
    3,
    1200,
  );

  constructor() {
    super(210, -48, 110, 48);
    this.add(this.#body.text);
  }

  show(key: string | undefined): void {
    this.#body.show(markupInWindow(colorProspects(getEncounterText(key, TOOLTIP_CONTENT))));
    this.setVisible(true);
  }

  hide(): void {
    this.#body.stop();
    this.setVisible(false);
  }
}

/** What follows "(+)" is good and what follows "(-)" is bad, up to the next such mark. */
export function colorProspects(text: string): string {
  const { uiTheme } = globalScene;
  const plain = getBBCodeFrag("", TOOLTIP_CONTENT, uiTheme);
  return text.replace(/\(([+-])\)(?:\[[^\]]*\]|\((?![+?-]\))|[^([])*/g, (run, sign: string) => {
    const own = getBBCodeFrag("", sign === "+" ? TextStyle.SUMMARY_GREEN : TextStyle.SUMMARY_BLUE, uiTheme);
    // A price has the colours of money, and what follows it those of the line.
    return `${own}${run.replaceAll(plain, own)}[/color][/shadow]`;
  });
}

const [BADGE_IN_Y, BADGE_OUT_Y] = [-43, -63];

/** Rises from behind the tooltip for an option that may add to the bestiary. */
export class BestiaryBadge extends Panel {
  #isOut = false;

  constructor() {
    super(214, BADGE_IN_Y, 24, 28);
    const { ui } = globalScene;
    const zone = addZone(0, 0, 24, 28)
      .on("pointerover", () => this.#isOut && ui.showTooltip("", t("mysteryEncounterMessages:affects_bestiary"), true))
      .on("pointerout", () => ui.hideTooltip());
    this.add([globalScene.add.sprite(12, 10, "encounter_radar").setScale(0.8), zone]);
  }

  slide(isOut: boolean): void {
    if (isOut !== this.#isOut) {
      this.#isOut = isOut;
      globalScene.tweens.killTweensOf(this);
      globalScene.tweens.add({
        targets: this,
        y: isOut ? BADGE_OUT_Y : BADGE_IN_Y,
        duration: 750,
        ease: "Sine.easeInOut",
      });
    }
  }

  hide(): void {
    globalScene.tweens.killTweensOf(this);
    globalScene.ui.hideTooltip();
    this.#isOut = false;
    this.setVisible(false).setY(BADGE_IN_Y);
  }
}
