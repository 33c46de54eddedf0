import Phaser from "phaser";
import { PartyUiMode } from "../../../core/enums/menus";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import type { TextFlow } from "../../message/message-ui-handler";
import { addTextObject } from "../../text/text";
import { addChoiceZone, type Choice } from "../pointing";
import { isSquadGrid } from "./slot-positions";

/** Leads out of the party screen. */
export class PartyCancelButton extends Phaser.GameObjects.Container {
  selected = false;
  readonly #bg: Phaser.GameObjects.Image;
  readonly #ball: Phaser.GameObjects.Image;

  constructor(x: number, y: number, choice: Choice) {
    super(globalScene, x, y);
    this.#bg = globalScene.add.image(0, 0, "party_cancel", "party_cancel");
    this.#ball = globalScene.add.image(-18, 0, "party_snb", "party_snb").setScale(0.5);
    const text = addTextObject(7, 0, t("partyUiHandler:cancel"), TextStyle.PARTY).setOrigin(0.5);
    const zone = addChoiceZone([0, 0, this.#bg.width, this.#bg.height], choice).setOrigin(0.5);
    this.add([this.#bg, this.#ball, text, zone]);
  }

  select(): void {
    this.#setSelected(true);
  }

  deselect(): void {
    this.#setSelected(false);
  }

  #setSelected(selected: boolean): void {
    this.selected = selected;
    this.#bg.setFrame(selected ? "party_cancel_sel" : "party_cancel");
    this.#ball.setFrame(selected ? "party_snb_sel" : "party_snb");
  }
}

interface Prompter {
  showText(text: string, flow?: TextFlow): void;
  showPartyText(): void;
}

/** Switches between handing items over and throwing them away. */
export class PartyDiscardModeButton extends Phaser.GameObjects.Container {
  selected = false;
  readonly #screen: Prompter;
  readonly #icons: Record<"transfer" | "discard", Phaser.GameObjects.Image>;
  readonly #text: Phaser.GameObjects.Text;

  constructor(x: number, y: number, screen: Prompter, choice: Choice) {
    super(globalScene, x, y);
    this.#screen = screen;
    this.#icons = {
      transfer: globalScene.add.image(0, 0, "party_transfer", "normal"),
      discard: globalScene.add.image(0, 0, "party_discard", "normal"),
    };
    this.#text = addTextObject(0, 0, "", TextStyle.PARTY).setOrigin(0.5);
    const zone = addChoiceZone([0, 0, 74, 17], choice).setOrigin(0.5);
    this.add([this.#icons.transfer, this.#icons.discard, this.#text, zone]);
    this.clear();
  }

  toggleIcon(mode: PartyUiMode): void {
    const shown = mode === PartyUiMode.DISCARD ? "discard" : "transfer";
    const label = t(`partyUiHandler:${shown}`);
    this.setActive(true).setVisible(true);
    this.#text.setText(label);
    for (const [name, icon] of Object.entries(this.#icons)) {
      icon.setVisible(name === shown);
    }
    // A squad's cards leave only the corner beside the reserve, and a pair's the gap between them, right of the lower icon.
    const isDouble = !!globalScene.currentBattle?.double;
    const isNarrow = isSquadGrid() || isDouble;
    const place = isSquadGrid() ? [284, -46] : isDouble ? [76, -100] : [60, -73];
    this.#icons[shown].displayWidth = Math.max(isNarrow ? 0 : label.length * 9 + 3, this.#text.displayWidth + 16);
    this.setPosition(...place);
  }

  select(): void {
    if (!this.selected) {
      this.#setSelected(true);
      this.#screen.showText(t("partyUiHandler:changeMode"), { delay: 0 });
    }
  }

  deselect(): void {
    if (this.selected) {
      this.#setSelected(false);
      this.#screen.showPartyText();
    }
  }

  #setSelected(selected: boolean): void {
    this.selected = selected;
    Object.values(this.#icons).forEach((icon) => icon.setFrame(selected ? "selected" : "normal"));
  }

  clear(): void {
    this.setActive(false).setVisible(false);
  }
}
