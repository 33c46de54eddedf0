import Phaser from "phaser";
import {
  findQorvaStatusIcon,
  getQorvaCustomStatusIndicators,
  qorvaStatusIconDescription,
} from "../../../../constellations/status-icons";
import { findCritterIcon } from "../../../../battle/scene/sprites";
import { globalScene } from "../../../../core/global-scene";
import type { Critter } from "../../../../field/critter";
import { qorvaEffectsOn } from "../../../../constellations/qorva-effects";

type Image = Phaser.GameObjects.Image;

const SHIELD_COLOR = 0xd977f0;
const FALLBACK_TEXTURE = "qorva_buffs";
const HIT_SQUARE = 16;

/** Something that lies on a creature, as a panel or a squad's card shows it. */
export interface StatusEntry {
  key: string;
  title: string;
  describe(): string;
  texture?: string;
  frame?: string;
  /** The creature's own icon is drawn in place of the texture. */
  critterIcon?: boolean;
}

/** Its timed effects that have a badge, then what the series count on it. */
export function getEffectEntries(critter: Critter): StatusEntry[] {
  const effects = Object.keys(qorvaEffectsOn(critter)).map((key) => ({ key, icon: findQorvaStatusIcon(key) }));
  const counts = getQorvaCustomStatusIndicators(critter).map((icon) => ({ key: icon.key, icon }));
  return [...effects, ...counts].flatMap(({ key, icon }) => {
    if (!icon) {
      return [];
    }
    const describe = (): string => qorvaStatusIconDescription(icon, qorvaEffectsOn(critter)[key]);
    return { key, title: icon.title, texture: icon.texture, critterIcon: icon.critterIcon, describe };
  });
}

/** Centred, and `size` on its longer side. */
export function createStatusIcon(entry: StatusEntry, critter: Critter, size: number): Image {
  const icon = (entry.critterIcon && createCritterIcon(critter)) || createTextureIcon(entry.texture!);
  return icon.setScale(size / Math.max(icon.frame.cutWidth, icon.frame.cutHeight, 1));
}

function createTextureIcon(key: string): Image {
  const exists = globalScene.textures.exists(key);
  if (!exists) {
    console.warn(`[Qorva 状态标] 纹理缺失：${key}（请在 loading-scene 注册），已退回 ${FALLBACK_TEXTURE}`);
  }
  return globalScene.add.image(0, 0, exists ? key : FALLBACK_TEXTURE);
}

function createCritterIcon(critter: Critter): Image | undefined {
  const { textures } = globalScene;
  const [atlas, name] = findCritterIcon(globalScene, critter);
  if (!textures.exists(atlas)) {
    console.warn(`[Qorva 状态标] 找不到图标图集 ${atlas}，退回纹理图标`);
    return undefined;
  }
  if (!textures.get(atlas).has(name)) {
    console.warn(`[Qorva 状态标] 图集 ${atlas} 里没有帧 ${name}，退回纹理图标`);
    return undefined;
  }
  const icon = globalScene.add.image(0, 0, atlas, name);
  const { x, y, cutWidth, cutHeight } = icon.frame;
  // The middle of what is drawn, not of the room around it.
  return icon.setDisplayOrigin(x + cutWidth / 2, y + cutHeight / 2);
}

/** A square around the icon's middle that is as large whatever the icon's scale. */
export function makeBadgeInteractive(icon: Image, tip: Tip, side = HIT_SQUARE): Image {
  const size = side / (icon.scaleX || 1);
  const area = new Phaser.Geom.Rectangle(icon.displayOriginX - size / 2, icon.displayOriginY - size / 2, size, size);
  return explainOnPointer(icon.setInteractive(area, Phaser.Geom.Rectangle.Contains), tip);
}

type Tip = () => Pick<StatusEntry, "title" | "describe"> | undefined;

let explained: Phaser.GameObjects.GameObject | undefined;

/** A press opens the tooltip too: fingers don't hover. */
export function explainOnPointer<T extends Phaser.GameObjects.GameObject>(object: T, tip: Tip): T {
  const show = (): void => {
    const entry = tip();
    if (entry) {
      explained = object;
      globalScene.ui.showTooltip(entry.title, entry.describe(), true);
    }
  };
  const hide = (): void => {
    if (explained === object) {
      stopExplaining();
    }
  };
  return object.on("pointerover", show).on("pointerdown", show).on("pointerout", hide).once("destroy", hide);
}

/** What is hidden or destroyed under the pointer is never told that it has left. */
export function stopExplaining(): void {
  if (explained) {
    explained = undefined;
    globalScene.ui.hideTooltip();
  }
}

/** Dashes along a bar's middle, over so much of its length. Even the least shield shows one. */
export function drawShield(
  graphics: Phaser.GameObjects.Graphics,
  share: number,
  { x, y, width, height }: Phaser.Types.Math.RectangleLike,
): void {
  const unit = height / 2;
  const length = share > 0 ? Math.max(3 * unit, width * share) : 0;
  graphics.fillStyle(SHIELD_COLOR);
  for (let start = 0; start < length; start += 5 * unit) {
    graphics.fillRect(x + start, y, Math.min(3 * unit, length - start), height);
  }
}
