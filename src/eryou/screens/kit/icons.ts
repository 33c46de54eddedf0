/*
 * Makes small pictures for screens: atlas icons, badges, species and skin sprites, tray pips and
 * numbers drawn from glyph images. Several helpers check that a texture is loaded and answer null
 * when it is not, so their callers have to handle a missing picture. Apart from the tray pips,
 * which go straight into the container they are given, the caller has to put the result into its
 * own container.
 */
import Phaser from "phaser";
import { CritterType } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import { getLocalizedAtlasKey } from "../../../core/text/localized-sprites";
import type { CritterSpecies } from "../../../data/species/critter-species";

type Container = Phaser.GameObjects.Container;
type Image = Phaser.GameObjects.Image;

/** Centred; nothing when the atlas is not loaded or lacks the frame. */
export function addAtlasIcon(x: number, y: number, key: string, frame: string | null | undefined): Image | null {
  const { textures } = globalScene;
  return frame && textures.exists(key) && textures.get(key).has(frame) ? globalScene.add.image(x, y, key, frame) : null;
}

export function addTypeBadge(x: number, y: number, type: CritterType, scale = 0.5): Image | null {
  // The enum's reverse lookup gives the frame name; a value without a name gives undefined, and so
  // no badge.
  const badge = addAtlasIcon(x, y, getLocalizedAtlasKey("types"), CritterType[type]?.toLowerCase());
  return badge && badge.setOrigin(0).setScale(scale);
}

export function addItemIcon(x: number, y: number, frame: string | null | undefined, scale = 0.5): Image | null {
  return addAtlasIcon(x, y, "items", frame)?.setOrigin(0).setScale(scale) ?? null;
}

/**
 * Shared by both card faces, so a screen that is redrawn often warns once and not at every
 * drawing.
 */
let hasMissedCardFace = false;

/** Centred. */
export function addRevelationCardIcon(x: number, y: number, isSpace: boolean, scale = 1): Image | null {
  const key = isSpace ? "eryou_card_space" : "eryou_card_normal";
  if (globalScene.textures.exists(key)) {
    return globalScene.add.image(x, y, key).setScale(scale);
  }
  if (!hasMissedCardFace) {
    hasMissedCardFace = true;
    console.warn(
      `[ERYOU] 启示卡卡面贴图 "${key}" 未加载：图标将不显示。\n` +
        "卡面在 src/loading/shared-assets.ts 里登记。\n" +
        "新增图片后，正在运行的开发服务器需要重启。",
    );
  }
  return null;
}

/** Centred; a form index below 0 is the species' own form. */
export function addSpeciesIcon(x: number, y: number, species: CritterSpecies, formIndex = -1, scale = 1): Image {
  const form = formIndex >= 0 ? formIndex : undefined;
  return globalScene.add
    .image(x, y, species.getIconAtlasKey({ formIndex: form }), species.getIconId({ formIndex: form }))
    .setScale(scale);
}

/**
 * Sorts by number, as text order would put "10.png" before "2.png". Without numbered frames the
 * first name is taken, and without any names the result is undefined, which leaves the choice to
 * the texture's default frame.
 */
export function skinFirstFrame(key: string): string | undefined {
  if (!globalScene.textures.exists(key)) {
    return undefined;
  }
  const names = globalScene.textures.get(key).getFrameNames();
  const numbered = names.filter((name) => /^\d+\.png$/.test(name));
  return numbered.sort((a, b) => Number.parseInt(a) - Number.parseInt(b))[0] ?? names[0];
}

/** Centred, and as large as the box allows. */
export function addSkinSprite(x: number, y: number, key: string, boxWidth: number, boxHeight: number): Image | null {
  if (!globalScene.textures.exists(key)) {
    return null;
  }
  const sprite = globalScene.add.image(x, y, key, skinFirstFrame(key));
  // The smaller ratio keeps the whole sprite inside: 80 by 50 in a box of 40 by 40 gives 0.5, so
  // 40 by 25. A box without size would give 0, which falls back to 1.
  const scale = Math.min(boxWidth / sprite.width, boxHeight / sprite.height);
  return sprite.setScale(Number.isFinite(scale) && scale > 0 ? scale : 1);
}

export function addTrayPips(
  container: Container,
  count: number,
  filled: number,
  spacing = 8,
): Phaser.GameObjects.Image[] {
  // A filled count above the total fills every pip, and one below 0 fills none.
  const pips = Array.from({ length: count }, (_, i) =>
    globalScene.add.image(i * spacing, 0, "snb_tray_ball", i < filled ? "ball" : "empty").setOrigin(0),
  );
  container.add(pips);
  return pips;
}

const GLYPH_WIDTH = 8;

/** Past the factory, which would take the legacy theme's picture for light windows. */
const addForDarkCard = (x: number, key: string, frame?: string): Image =>
  new Phaser.GameObjects.Image(globalScene, x, 0, key, frame);

/** Only digits and slashes are drawn. The width they take is the data value "pixelWidth". */
export function addPixelNumbers(
  x: number,
  y: number,
  text: string,
  { scale = 0.5, align = "left", red = false }: { scale?: number; align?: "left" | "right"; red?: boolean } = {},
): Container {
  // Other characters are dropped without leaving a space, so "-5" is drawn as "5".
  const glyphs = text.match(/[\d/]/g) ?? [];
  const advance = GLYPH_WIDTH * scale;
  const width = glyphs.length * advance;
  // For right alignment the glyphs run up to x: "12/30" at scale 0.5 is 5 glyphs of 4, so it
  // starts at -20.
  const left = align === "right" ? -width : 0;
  const images = glyphs.map((glyph, i) =>
    addForDarkCard(left + i * advance, red ? "numbers_red" : "numbers", glyph)
      .setOrigin(0)
      .setScale(scale),
  );
  return globalScene.add.container(x, y, images).setData("pixelWidth", width);
}

export function addLevelBadge(x: number, y: number, level: number, scale = 0.5, red = false): Container {
  // The origin is the label's right edge. A label 16 wide at scale 0.5 ends at 6.5 and so begins
  // at -1.5; a longer word pushes the digits right and still begins there.
  const label = addForDarkCard(0, "overlay_lv").setOrigin(1, 0).setScale(scale);
  // Some languages have a longer word, which would run over what lies at the left.
  label.x = Math.max(GLYPH_WIDTH - 1, label.width - 3) * scale;
  return globalScene.add.container(x, y, [
    label,
    addPixelNumbers(label.x + scale, -0.5 * scale, String(level), { scale, red }),
  ]);
}
