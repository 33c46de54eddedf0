import type Phaser from "phaser";
import { usesSquadHud } from "../../squad/squad-view";
import { getResourceOf } from "../../../../constellations/resources";
import { seaGuard } from "../../../../constellations/series/sea-guard/layers";
import { TextStyle } from "../../../../core/enums/text-style";
import { globalScene } from "../../../../core/global-scene";
import { t } from "../../../../core/text/i18n";
import type { Critter } from "../../../../field/critter";
import { controlBlocks } from "../../../../field/critter/control-blocks";
import { addTextObject } from "../../../text/text";
import { createStatusIcon, drawShield, explainOnPointer, getEffectEntries, makeBadgeInteractive } from "./badges";
import { CallingCardGauge, GAUGE_STYLES } from "./calling-card-gauge";

type Container = Phaser.GameObjects.Container;

const MOST_ICONS = 6;
const ICON_SIZE = 12;
const SCREEN_MARGIN = 2;

/** Where a panel comes to rest, and what lies around it. */
interface Surroundings {
  x: number;
  hasRoomBelow: boolean;
  hasPanelAbove: boolean;
}

/** The first icon stands on the box's left edge, unless that is too near the screen's. */
function computeStatusRowLeft(boxWidth: number, panelX: number, panelScale: number): number {
  return Math.max(-boxWidth, (SCREEN_MARGIN - panelX) / (panelScale || 1) + ICON_SIZE / 2);
}

function computeStatusRowY(boxHeight: number, player: boolean): number {
  return boxHeight / 2 - (player ? 0 : 6) + 1 + ICON_SIZE / 2;
}

/** What constellations hang on a creature's panel. Most panels never show any, so each part is made when it is needed. */
export class PanelMarks {
  readonly #panel: Container;
  readonly #box: Phaser.GameObjects.Image;
  readonly #hpBar: Phaser.GameObjects.Image;
  readonly #typeTabs: Phaser.GameObjects.Image[];
  #gauge?: CallingCardGauge;
  #shield?: Phaser.GameObjects.Graphics;
  #badges?: Container;
  #shownCounts = "0 0";
  #row?: Container;

  constructor(
    panel: Container,
    box: Phaser.GameObjects.Image,
    hpBar: Phaser.GameObjects.Image,
    typeTabs: Phaser.GameObjects.Image[],
  ) {
    this.#panel = panel;
    this.#box = box;
    this.#hpBar = hpBar;
    this.#typeTabs = typeTabs;
  }

  update(critter: Critter, around: Surroundings): void {
    if (usesSquadHud(globalScene.gameMode)) {
      return;
    }
    if (critter.isPlayer()) {
      // The gauge stands above the panel, and the badges beside it; between two panels there is less room.
      const [y, size] = around.hasPanelAbove ? [-19.25, 0.8] : [-22, 1];
      this.#updateGauge(critter, size);
      this.#gauge?.setY(y);
      this.#updateJiemingBadges(critter);
      this.#badges?.setPosition(around.hasRoomBelow ? 0 : -70, around.hasRoomBelow ? 28 : y);
    }
    this.#updateShieldBar(critter);
    this.#updateStatusIcons(critter, around);
  }

  #updateGauge(critter: Critter, size: number): void {
    const resource = getResourceOf(critter);
    const style = resource && GAUGE_STYLES[resource.id];
    if (style !== this.#gauge?.style) {
      this.#gauge?.destroy();
      this.#gauge = style && this.#attach(new CallingCardGauge(-37, 0, style));
    }
    if (resource) {
      this.#gauge?.setMax(resource.max).setValue(resource.value).setWindowActive(!!resource.isOpen, size);
    }
  }

  #updateShieldBar(critter: Critter): void {
    const share = critter.getJiemingShieldRatio();
    this.#shield?.clear();
    if (share > 0) {
      if (!this.#shield) {
        this.#shield = globalScene.add.graphics().setName("shield_bar");
        this.#panel.addAt(this.#shield, this.#panel.getIndex(this.#hpBar) + 1);
      }
      const { x, y, width, height } = this.#hpBar;
      drawShield(this.#shield, share, { x, y: y + height / 2 - 1, width, height: 2 });
    }
  }

  #updateJiemingBadges(critter: Critter): void {
    const { layers } = seaGuard(critter);
    const { charges } = controlBlocks(critter);
    const counts = `${layers} ${charges}`;
    if (counts !== this.#shownCounts) {
      this.#shownCounts = counts;
      this.#badges ??= this.#attach(globalScene.add.container());
      this.#badges.removeAll(true);
      this.#badges.add([...(layers > 0 ? seaGuardBadge(layers) : []), ...(charges > 0 ? blockBadge(charges) : [])]);
    }
  }

  #updateStatusIcons(critter: Critter, around: Surroundings): void {
    const entries = getEffectEntries(critter).sort((a, b) => a.key.localeCompare(b.key));
    this.#row?.destroy();
    this.#row = undefined;
    if (entries.length === 0) {
      return;
    }
    const { x, y, size, pitch } = this.#placeRow(critter.isPlayer(), around);
    const icons = entries.slice(0, MOST_ICONS).map((entry, i) => {
      const icon = createStatusIcon(entry, critter, size).setName(`icon_status_${entry.key}`);
      return makeBadgeInteractive(icon.setX(pitch * i), () => entry, Math.abs(pitch) + 1);
    });
    this.#row = globalScene.add.container(x, y, icons).setName("container_status_icons");
    // The moves that an enemy has shown slide over a row beside its panel.
    this.#panel.addAt(this.#row, around.hasRoomBelow ? this.#panel.length : 0);
  }

  /** Below the panel if it can be seen there, else from the type tabs on towards the field, above the turn's number. */
  #placeRow(player: boolean, { x, hasRoomBelow }: Surroundings): { x: number; y: number; size: number; pitch: number } {
    if (hasRoomBelow) {
      const { width, height } = this.#box;
      const left = computeStatusRowLeft(width, x, this.#panel.scaleX);
      return { x: left, y: computeStatusRowY(height, player), size: ICON_SIZE, pitch: 15 };
    }
    const [first, , third] = this.#typeTabs;
    const tab = third!.visible ? third! : first!;
    const side = player ? { x: tab.x - 4.5, pitch: -7.5 } : { x: tab.x + tab.width + 4.5, pitch: 7.5 };
    return { ...side, y: tab.y + 11, size: 7 };
  }

  #attach<T extends Container>(part: T): T {
    this.#panel.add(part);
    return part;
  }
}

const tipOf = (badge: string) => () => ({
  title: t(`constellations/hud:${badge}.title`),
  describe: () => t(`constellations/hud:${badge}.tip`),
});

function seaGuardBadge(layers: number): Phaser.GameObjects.GameObject[] {
  const orb = globalScene.add.image(-40, 0, "seaguard_orb").setName("icon_seaguard");
  // On the field, which is no window: there the older theme's ink can't be read.
  const count = addTextObject(-34, 0, String(layers), TextStyle.SUMMARY, { fontSize: "48px" }).setStroke("#2a2434", 12);
  return [
    makeBadgeInteractive(orb.setScale(8 / orb.width), tipOf("seaGuard")),
    count.setOrigin(0, 0.5).setName("text_seaguard_layers"),
  ];
}

function blockBadge(charges: number): Phaser.GameObjects.GameObject[] {
  const disc = globalScene.add.circle(-20, 0, 4, 0xf8d038).setStrokeStyle(1, 0x8a6d1a).setName("icon_control_block");
  const font = { fontSize: charges >= 10 ? "34px" : "44px", color: "#e13d3d" };
  const count = addTextObject(-20, 0, String(charges), TextStyle.BATTLE_INFO, font).setShadow(0, 0);
  const zone = globalScene.add.zone(-20, 0, 16, 16).setInteractive();
  return [disc, count.setOrigin(0.5).setName("text_control_block"), explainOnPointer(zone, tipOf("controlBlock"))];
}
