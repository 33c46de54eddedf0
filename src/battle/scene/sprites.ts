import { Gender } from "../../core/enums/creature";
import { PlayerGender } from "../../core/enums/settings";
import { useCritterPipeline, useFieldPipeline } from "../../core/rendering/sprite-fx";
import { getTypeRgb } from "../../core/rules/type-chart";
import type { Critter } from "../../field/critter";
import type { BattleScene } from "../battle-scene";

export interface FieldLook {
  frame?: string | number;
  terrainColorRatio?: number;
}

export function addFieldSprite(
  scene: BattleScene,
  x: number,
  y: number,
  texture: string,
  { frame, terrainColorRatio = 0 }: FieldLook,
): Phaser.GameObjects.Sprite {
  const sprite = scene.add.sprite(x, y, texture, frame);
  useFieldPipeline(sprite, terrainColorRatio);
  return sprite;
}

export interface CritterLook {
  critter?: Critter | null;
  hasShadow?: boolean;
  ignoreOverride?: boolean;
}

export function initCritterSprite(
  scene: BattleScene,
  sprite: Phaser.GameObjects.Sprite,
  { critter, hasShadow = false, ignoreOverride = false }: CritterLook = {},
): Phaser.GameObjects.Sprite {
  useCritterPipeline(sprite, {
    tone: [0, 0, 0, 0],
    hasShadow,
    ignoreOverride,
    lucaraColor: critter ? getTypeRgb(critter.getLucaraType()) : null,
    isLucaralized: critter?.isLucaralized ?? false,
  });
  scene.sparkleHandler?.add(sprite);
  return sprite;
}

export interface IconPlace {
  originX?: number;
  originY?: number;
  ignoreOverride?: boolean;
}

/** A rare coat without an icon of its own is shown in the ordinary one. */
export function findCritterIcon(
  { textures }: BattleScene,
  critter: Critter,
  ignoreOverride?: boolean,
): [atlas: string, frame: string] {
  const [atlas, frame] = [critter.getIconAtlasKey(ignoreOverride), critter.getIconId(true)];
  if (textures.get(atlas).has(frame)) {
    return [atlas, frame];
  }
  console.log(`${critter.name}'s variant icon does not exist. Replacing with default.`);
  const { gender, formIndex, variant } = critter;
  const species = critter.getSpeciesForm(true);
  return [
    species.getIconAtlasKey({ formIndex, variant }),
    species.getIconId({ female: gender === Gender.FEMALE, formIndex, variant }),
  ];
}

/** A small picture for lists; of a fusion, the upper half of one parent on the lower half of the other. */
export function addCritterIcon(
  scene: BattleScene,
  critter: Critter,
  x: number,
  y: number,
  { originX = 0.5, originY = 0.5, ignoreOverride }: IconPlace = {},
): Phaser.GameObjects.Container {
  const container = scene.add.container(x, y).setName(`${critter.name}-icon`);
  const icon = scene.add
    .image(0, 0, ...findCritterIcon(scene, critter, ignoreOverride))
    .setName(`sprite-${critter.name}-icon`)
    .setOrigin(0.5, 0);
  container.add(icon);
  const { width, height } = icon;
  if (critter.isFusion()) {
    splitIcon(scene, container, icon, critter);
  }
  if (originX !== 0.5) {
    container.x -= width * (originX - 0.5);
  }
  if (originY !== 0) {
    container.y -= height * originY;
  }
  return container;
}

function splitIcon(
  scene: BattleScene,
  container: Phaser.GameObjects.Container,
  icon: Phaser.GameObjects.Image,
  critter: Critter,
): void {
  // Its own partner: what it has transformed into may have none.
  const partner = scene.add
    .image(0, 0, critter.getFusionIconAtlasKey(true), critter.getFusionIconId(true))
    .setName("sprite-fusion-icon")
    .setOrigin(0.5, 0);
  const top = icon.frame;
  const bottom = partner.frame;
  const quarter = (top.cutHeight + bottom.cutHeight) / 4;
  const split = top.cutHeight <= bottom.cutHeight ? Math.ceil(quarter) : Math.floor(quarter);
  const offset = (top.y + bottom.y) / 2;
  icon.setFrame(cutFrame(top, bottom, 0, split, offset));
  partner.setFrame(cutFrame(bottom, top, split, bottom.cutHeight - split, offset));
  partner.y = split;
  container.add(partner);
}

/** Made once for each pair of icons and kept with the texture. */
function cutFrame(
  frame: Phaser.Textures.Frame,
  other: Phaser.Textures.Frame,
  from: number,
  rows: number,
  y: number,
): string {
  const { texture } = frame;
  const name = `${frame.name}/${other.name}/${from}`;
  if (!texture.has(name)) {
    const cut = texture.add(name, frame.sourceIndex, frame.cutX, frame.cutY + from, frame.cutWidth, rows);
    cut?.setTrim(frame.realWidth, frame.realHeight, frame.x, y, frame.cutWidth, rows);
  }
  return name;
}

/** The player's trainer as seen from behind. */
export function trainerBackKey(scene: BattleScene): string {
  return `trainer_${scene.gameData.gender === PlayerGender.FEMALE ? "f" : "m"}_back`;
}
