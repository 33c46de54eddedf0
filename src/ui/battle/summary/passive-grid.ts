import Phaser from "phaser";
import type { Ability } from "../../../abilities/ability";
import { SummaryUiPage } from "../../../core/enums/menus";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import type { PlayerCritter } from "../../../field/player-critter";
import { addTextObject } from "../../text/text";
import { PAGE_X } from "./page";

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
      addTextObject(7, 17, "特性和被动", TextStyle.SUMMARY),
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
  readonly #label: Phaser.GameObjects.Image;
  readonly #name = addTextObject(18, 2, "", TextStyle.SUMMARY_ALT, { fontSize: "70px", color: "#ffffff" });
  readonly #description = addTextObject(4, 15, "", TextStyle.WINDOW_ALT, {
    fontSize: "50px",
    color: "#ffffff",
    wordWrap: { width: 110 * 6, useAdvancedWrap: true },
  });

  constructor(x: number, y: number, kind: string) {
    super(globalScene, x, y);
    this.setScale(SCALE);
    this.#label = globalScene.add.image(3, 7, `summary_profile_${kind}`).setOrigin(0).setScale(0.3);
    const frame = globalScene.add.rectangle(0, 0, WIDTH, HEIGHT, 0, 0.5).setOrigin(0).setStrokeStyle(2, 0xffffff, 0.8);
    this.add([frame, this.#label, this.#name, this.#description]);
  }

  show(ability: Ability | undefined): void {
    this.#name.setText(ability?.name ?? "");
    this.#description.setText(ability?.description ?? "");
    this.#label.setVisible(!!ability);
  }
}
