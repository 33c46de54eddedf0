import type Phaser from "phaser";
import { TextStyle } from "../core/enums/text-style";
import { globalScene } from "../core/global-scene";
import type { Critter } from "../field/critter";
import { addTextObject } from "../ui/text/text";
import type { PersistentModifier } from "./modifier";

type Container = Phaser.GameObjects.Container;

const FULL_TINT = 0xf89890;

/** An item as bars and summaries show it: its picture and how many there are. */
export function modifierIcon(modifier: PersistentModifier): Container {
  return addStackText(globalScene.add.container(0, 0, addPicture(modifier, 0, 12)), modifier);
}

/** A held item in a bar, and in its corner a small picture of its holder. Rows lie close: nothing reaches out of its own. */
export function heldItemIcon(modifier: PersistentModifier, holder: Critter): Container {
  const icon = globalScene.add.container(0, 0).setName(holder.id.toString());
  icon.add([
    addPicture(modifier, 6, 12).setScale(5 / 6),
    globalScene.addCritterIcon(holder, 8, -1, { originY: 0 }).setScale(0.5),
  ]);
  return addStackText(icon, modifier);
}

function addPicture(modifier: PersistentModifier, x: number, y: number): Phaser.GameObjects.Image {
  return globalScene.add.image(x, y, "items", modifier.type.iconImage).setOrigin(0, 0.5);
}

function addStackText(icon: Container, modifier: PersistentModifier): Container {
  const text = modifier.getIconStackText();
  return text ? icon.add(text) : icon;
}

/** The number in an icon, pink once it is complete. */
export function modifierStackText(
  modifier: PersistentModifier,
  isComplete = modifier.getStackCount() >= modifier.getMaxStackCount(),
  count = modifier.stackCount,
): Phaser.GameObjects.BitmapText {
  const text = globalScene.add.bitmapText(7, 15, "item-count", count.toString(), 11).setLetterSpacing(-0.5);
  return isComplete ? text.setTint(FULL_TINT) : text;
}

/** Puts the number of battles that are left into the icon's corner. */
export function addBattlesLeft(icon: Container, battles: number, fill: string, stroke: string): Container {
  const text = addTextObject(27, 0, battles.toString(), TextStyle.PARTY, { fontSize: "66px", color: fill });
  return icon.add(text.setShadow(0, 0).setStroke(stroke, 16).setOrigin(1, 0));
}
