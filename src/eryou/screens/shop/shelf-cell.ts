import type Phaser from "phaser";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import type { EryouShopOffer } from "../../shop/offer";
import { groupDigits } from "../../../core/text/numbers";
import { eryouSelectFrame, eryouTapZone, eryouWindow } from "../kit/frames";
import { addItemIcon, addRevelationCardIcon, addTypeBadge } from "../kit/icons";
import { EryouPanel } from "../kit/panel";
import { EryouTextSize, goldIf } from "../kit/text";

export const SHELF_COLUMNS = 3;

const WIDTH = 102;
const HEIGHT = 35;
const GAP = 3;
const ARMED_GLOW = 0xf8d030;

const TIER_STYLES = { gold: TextStyle.SUMMARY_GOLD, purple: TextStyle.SUMMARY_PURPLE, random: TextStyle.SUMMARY_GRAY };

export interface ShelfCellState {
  isSelected: boolean;
  /** The next press buys it. */
  isArmed: boolean;
  isSold: boolean;
}

/** One offer, in its place on the screen. */
export function shelfCell(offer: EryouShopOffer, state: ShelfCellState, onTap: () => void): EryouPanel {
  const { slot, tier, payload } = offer;
  const name = "count" in payload && payload.count > 1 ? `${offer.name} ×${payload.count}` : offer.name;
  const { small, tiny, body } = EryouTextSize;
  const x = 4 + (WIDTH + GAP) * (slot % SHELF_COLUMNS);
  const y = 24 + (HEIGHT + GAP) * Math.floor(slot / SHELF_COLUMNS);
  const cell = new EryouPanel(x, y, WIDTH - 5);
  cell.put(eryouWindow(0, 0, WIDTH, HEIGHT));
  if (state.isSelected && state.isArmed) {
    cell.put(globalScene.add.rectangle(3, 3, WIDTH - 6, HEIGHT - 6, ARMED_GLOW, 0.22).setOrigin(0));
  }
  cell
    .put(iconOf(offer))
    ?.setOrigin(0.5)
    .setPosition(16, HEIGHT / 2);
  cell.paragraph(29, 6, name, { size: small, style: goldIf(state.isSelected), width: WIDTH - 34, maxLines: 2 });
  cell.text(29, 22, t("eryou/training:price", { pt: groupDigits(offer.price) }), {
    style: TextStyle.MONEY,
    size: tiny,
  });
  cell
    .text(WIDTH - 6, 22, t(`eryou/shop:shelf.tier.${tier}`), { style: TIER_STYLES[tier], size: tiny, width: 24 })
    .setOrigin(1, 0);
  if (state.isSold) {
    cell.put(globalScene.add.rectangle(0, 0, WIDTH, HEIGHT, 0x000000, 0.62).setOrigin(0));
    cell
      .text(WIDTH / 2, HEIGHT / 2, t("eryou/shop:shelf.soldOut"), {
        style: TextStyle.SUMMARY_RED,
        size: body,
        width: 0,
      })
      .setOrigin(0.5);
  }
  cell.put(state.isSelected ? eryouSelectFrame(0, 0, WIDTH, HEIGHT, true) : null);
  cell.put(eryouTapZone(0, 0, WIDTH, HEIGHT, onTap));
  return cell;
}

function iconOf({ icon }: EryouShopOffer): Phaser.GameObjects.Image | null {
  switch (icon.type) {
    case "item":
      return addItemIcon(0, 0, icon.frame, 2 / 3);
    case "type":
      return addTypeBadge(0, 0, icon.critterType);
    case "card":
      return addRevelationCardIcon(0, 0, true, 2 / 3);
  }
}
