import Phaser from "phaser";
import type { Ability } from "../../../abilities/ability";
import { SummaryUiPage } from "../../../core/enums/menus";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import type { PlayerCritter } from "../../../field/player-critter";
import { squeezeToFit } from "../../text/fit";
import { addTextObject } from "../../text/text";
import { createAbilityLabel, PAGE_X } from "./page";

const [WIDTH, HEIGHT] = [120, 80];
/** Two by two of them fill a page. */
const SCALE = 0.86;

/** The ability and three passive ones side by side, in place of a page. */
export class PassiveGrid extends Phaser.GameObjects.Container {
  readonly #slots: PassiveGridSlot[];

  constructor() {
    super(globalScene, PAGE_X, 0);
    this.#slots = [0, 1, 2, 3].map(
      (i) => new PassiveGridSlot(3 + 105 * (i % 2), 34 + 72 * Math.floor(i / 2), i === 0 ? "ability" : "passive"),
    );
    this.add([
      globalScene.add.image(0, 0, `summary_${SummaryUiPage[SummaryUiPage.PROFILE].toLowerCase()}`).setOrigin(0),
      addTextObject(7, 18, t("critterSummary:abilitiesAndPassives"), TextStyle.SUMMARY_ALT),
      ...this.#slots,
    ]);
    this.setVisible(false);
  }

  fill(critter: PlayerCritter): void {
    const abilities = [critter.getAbility(), ...critter.getAllPassiveAbilities()];
    this.#slots.forEach((slot, i) => slot.show(abilities[i]));
  }
}

class PassiveGridSlot extends Phaser.GameObjects.Container {
  readonly #label: Phaser.GameObjects.Container;
  readonly #name = addTextObject(37, 3, "", TextStyle.SUMMARY, { fontSize: "70px" });
  readonly #description = addTextObject(4, 17, "", TextStyle.SUMMARY, {
    fontSize: "50px",
    wordWrap: { width: 110 * 6, useAdvancedWrap: true },
  });

  constructor(x: number, y: number, kind: "ability" | "passive") {
    super(globalScene, x, y);
    this.setScale(SCALE);
    this.#label = createAbilityLabel(3, 4, kind).setScale(0.7);
    const frame = globalScene.add
      .rectangle(0, 0, WIDTH, HEIGHT, 0x2a2434)
      .setOrigin(0)
      .setStrokeStyle(2, 0xffffff, 0.8);
    this.add([frame, this.#label, this.#name, this.#description]);
  }

  show(ability: Ability | undefined): void {
    squeezeToFit(this.#name.setText(ability?.name ?? ""), WIDTH - 40);
    this.#description.setText(ability?.description ?? "");
    this.#label.setVisible(!!ability);
  }
}
