import Phaser from "phaser";
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { StatusEffect } from "../../../core/enums/creature";
import { PartyUiMode } from "../../../core/enums/menus";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { getGenderColor, getGenderSymbol } from "../../../core/rules/gender";
import { getVariantTint } from "../../../core/rules/variants";
import { i18n, t } from "../../../core/text/i18n";
import { getLocalizedAtlasKey } from "../../../core/text/localized-sprites";
import type { PlayerCritter } from "../../../field/player-critter";
import { type CritterIconAnimHandler, CritterIconAnimMode } from "../../critter-icons";
import { shortenToFit } from "../../text/fit";
import { addTextObject } from "../../text/text";
import { addZone } from "../pointing";
import type { PartyUiHandler } from "./party-ui-handler";
import { getPartySlotPosition } from "./slot-positions";

interface Layout {
  texture: string;
  icon: [x: number, y: number];
  name: [x: number, y: number];
  nameWidth: number;
  level: [x: number, y: number];
  status: number;
  hpBar: [x: number, y: number];
  description: [x: number, y: number];
}

const FIELD: Layout = {
  texture: "party_slot_main",
  icon: [-46, -20.5],
  name: [29, 7],
  nameWidth: 71,
  level: [32, 21],
  status: 55,
  hpBar: [8, 30],
  description: [32, 46],
};
const BENCH: Layout = {
  texture: "party_slot",
  icon: [-85.5, 0],
  name: [21, 2],
  nameWidth: 52,
  level: [29, 14],
  status: 43,
  hpBar: [72, 6],
  description: [108, 19],
};

/** The cards of a squad begin right below the screen's edge, which would cut off whoever looks out of them. */
const ICON_REACH = 15 + CritterIconAnimMode.ACTIVE;

const VERDICT_COLORS = { able: "#a8f890", notAble: "#a8b0b8", learned: "#f8f8f8" };
type Verdict = keyof typeof VERDICT_COLORS;

/** A member's card. It shows the member as it was when the card was made. */
export class PartySlot extends Phaser.GameObjects.Container {
  readonly slotIndex: number;
  readonly critter: PlayerCritter;
  readonly zone: Phaser.GameObjects.Zone;
  selected = false;
  /** What is to be handed over comes from here. */
  transfer = false;
  readonly #layout: Layout;
  readonly #isOnField: boolean;
  readonly #iconAnimHandler: CritterIconAnimHandler;
  readonly #bg: Phaser.GameObjects.Image;
  readonly #ball: Phaser.GameObjects.Image;
  readonly #icon: Phaser.GameObjects.Container;
  #hpParts: (Phaser.GameObjects.Components.Visible & Phaser.GameObjects.GameObject)[] = [];
  readonly #description: Phaser.GameObjects.Text;

  constructor(
    slotIndex: number,
    critter: PlayerCritter,
    iconAnimHandler: CritterIconAnimHandler,
    screen: PartyUiHandler,
  ) {
    super(globalScene, ...getPartySlotPosition(slotIndex));
    this.slotIndex = slotIndex;
    this.critter = critter;
    this.#iconAnimHandler = iconAnimHandler;
    this.#isOnField = slotIndex < globalScene.currentBattle!.getBattlerCount();
    this.#layout = this.#isOnField ? FIELD : BENCH;
    const { icon, description } = this.#layout;
    const place = [icon[0], Math.max(icon[1], ICON_REACH - globalScene.scaledCanvas.height - this.y)] as const;

    this.#bg = globalScene.add.image(0, 0, this.#layout.texture);
    this.zone = addZone(0, 0, this.#bg.width, this.#bg.height).setOrigin(0.5);
    this.#ball = globalScene.add.image(...place, "party_snb", "party_snb");
    this.#icon = globalScene.addCritterIcon(critter, ...place, { ignoreOverride: true });
    this.add([this.#bg, this.zone, this.#ball, this.#icon]);
    iconAnimHandler.addOrUpdate(this.#icon, CritterIconAnimMode.PASSIVE);

    this.#addIdentity();
    this.#addHp();
    this.#description = addTextObject(0, 0, "", TextStyle.MESSAGE)
      .setPositionRelative(this.#bg, ...description)
      .setOrigin(0, 1);
    this.add(this.#description);
    this.showDescription(getTeachability(critter, screen));
    this.updateSlotTexture();
  }

  getCritter(): PlayerCritter {
    return this.critter;
  }

  #addIdentity(): void {
    const { critter } = this;
    const { name: namePlace, level: levelPlace, status } = this.#layout;
    const japanese = i18n.resolvedLanguage === "ja" ? 1 : 0;
    const symbol = getGenderSymbol(critter.getGender(true));
    const marksX = this.#getNameWidth();

    const name = shortenToFit(addTextObject(0, 0, "", TextStyle.PARTY), critter.getNameToRender(), marksX);
    name.setPositionRelative(this.#bg, namePlace[0], namePlace[1] + 2 * japanese);
    const level = globalScene.add.image(0, 0, "party_slot_overlay_lv").setOrigin(0);
    level.setPositionRelative(this.#bg, ...levelPlace);
    const isCapped = critter.level >= globalScene.getMaxExpLevel();
    const levelText = addTextObject(0, 0, String(critter.level), isCapped ? TextStyle.PARTY_RED : TextStyle.PARTY)
      .setPositionRelative(level, level.width + 1, 1.5 * japanese)
      .setOrigin(0, 0.25);
    if (isCapped) {
      // Pink alone is hard to read on the chosen card.
      levelText.setShadow(0, 0).setStroke("#424242", 12);
    }
    this.add([name, level, levelText]);

    if (symbol) {
      const gender = critter.getGender(true);
      const text = addTextObject(0, 0, symbol, TextStyle.PARTY)
        .setColor(getGenderColor(gender))
        .setShadowColor(getGenderColor(gender, true))
        .setOrigin(0, 0.25);
      this.add(this.#isOnField ? text.setPositionRelative(name, marksX, 3) : text.setPositionRelative(level, 36, 0));
    }
    if (critter.isFusion()) {
      const icon = globalScene.add.image(0, 0, "icon_spliced").setScale(0.5).setOrigin(0);
      this.add(
        this.#isOnField
          ? icon.setPositionRelative(name, FIELD.nameWidth, 3.5)
          : icon.setPositionRelative(level, symbol ? 44 : 36, 0.5),
      );
    }
    const frame = getStatusFrame(critter);
    if (frame) {
      const icon = globalScene.add.image(0, 0, getLocalizedAtlasKey("statuses"), frame).setOrigin(0);
      const isBehindFusion = !this.#isOnField && critter.isFusion();
      this.add(icon.setPositionRelative(level, status + (isBehindFusion ? 10 : 0), 0));
    }
    this.#addStars(name);
  }

  #addStars(name: Phaser.GameObjects.Text): void {
    const { critter } = this;
    if (!critter.isShiny()) {
      return;
    }
    const areBothShiny = critter.isFusion() && critter.shiny && critter.fusionShiny;
    const addStar = (texture: string, tint?: number): void => {
      const star = globalScene.add.image(0, 0, texture).setOrigin(0).setPositionRelative(name, -9, 3);
      this.add(star.setTint(tint));
    };
    if (areBothShiny) {
      addStar("shiny_star_small_1", getVariantTint(critter.variant));
      addStar("shiny_star_small_2", getVariantTint(critter.fusionVariant));
    } else {
      addStar("shiny_star_small", getVariantTint(critter.getVariant()));
    }
  }

  #getNameWidth(): number {
    return this.#layout.nameWidth - (this.#isOnField && this.critter.isFusion() ? 8 : 0);
  }

  #addHp(): void {
    const { critter } = this;
    const ratio = critter.getHpRatio();
    const bar = globalScene.add.image(0, 0, "party_slot_hp_bar").setOrigin(0);
    bar.setPositionRelative(this.#bg, ...this.#layout.hpBar);
    const frame = ratio > 0.5 ? "high" : ratio > 0.25 ? "medium" : "low";
    const fill = globalScene.add.image(0, 0, "party_slot_hp_overlay", frame).setOrigin(0).setScale(ratio, 1);
    fill.setPositionRelative(bar, 16, 2);
    const numbers = addTextObject(0, 0, `${critter.hp}/${critter.getMaxHp()}`, TextStyle.PARTY).setOrigin(1, 0);
    numbers.setPositionRelative(bar, bar.width - 3, bar.height - 2 + (i18n.resolvedLanguage === "ja" ? 2 : 0));
    this.#hpParts = [bar, fill, numbers];
    this.add(this.#hpParts);
  }

  /** Whether the member can take what is offered stands in place of the HP; null brings them back. */
  showDescription(verdict: Verdict | "" | null): void {
    this.#hpParts.forEach((part) => part.setVisible(verdict === null));
    this.#description.setVisible(!!verdict);
    if (verdict) {
      this.#description.setText(t(`partyUiHandler:${verdict}`)).setColor(VERDICT_COLORS[verdict]);
    }
  }

  select(): void {
    this.#setSelected(true);
  }

  deselect(): void {
    this.#setSelected(false);
  }

  #setSelected(selected: boolean): void {
    if (this.selected === selected) {
      return;
    }
    this.selected = selected;
    const mode = selected ? CritterIconAnimMode.ACTIVE : CritterIconAnimMode.PASSIVE;
    this.#iconAnimHandler.addOrUpdate(this.#icon, mode);
    this.updateSlotTexture();
    this.#ball.setFrame(selected ? "party_snb_sel" : "party_snb");
  }

  setTransfer(transfer: boolean): void {
    if (this.transfer !== transfer) {
      this.transfer = transfer;
      this.updateSlotTexture();
    }
  }

  updateSlotTexture(): void {
    const { texture } = this.#layout;
    const state = this.transfer ? "_swap" : this.critter.hp === 0 ? "_fnt" : "";
    this.#bg.setTexture(texture, `${texture}${state}${this.selected ? "_sel" : ""}`);
  }
}

function getStatusFrame(critter: PlayerCritter): string {
  const effect = critter.status?.effect;
  return effect ? StatusEffect[effect].toLowerCase() : critter.getTag(BattlerTagType.RAV_REVIVED_MARK) ? "faint" : "";
}

/** Whether there is something for the member to learn; null where no lesson is given. */
function getTeachability(
  critter: PlayerCritter,
  { partyUiMode, tmMoveId, selectFilter }: PartyUiHandler,
): Verdict | null {
  if (partyUiMode !== PartyUiMode.REMEMBER_MOVE_MODIFIER && partyUiMode !== PartyUiMode.TM_MODIFIER) {
    return null;
  }
  const isKnown = critter.getMoveset(true).some((slot) => slot?.moveId === tmMoveId);
  return isKnown ? "learned" : selectFilter(critter) ? "notAble" : "able";
}
