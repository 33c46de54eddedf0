import Phaser from "phaser";
import { AnimFrameTarget } from "../core/enums/battle-anim";
import { AnimBlendType, AnimFocus, type AnimFrame } from "./anim-config";

export interface Point {
  x: number;
  y: number;
}

/** Where a creature stands, and how high it is. */
export interface Stand {
  feet: Point;
  height: number;
}

export interface Placement extends Point {
  /** The picture was made for the other direction. */
  isReversed?: boolean;
}

/** From the user's centre to the target's in an animation's own measures. */
const TARGET: Point = { x: 128, y: -64 };
/** The user's centre where an animation keeps to the screen. */
const SCREEN: Point = { x: 106, y: 116 };

/** `line` runs from the user's feet to the target's as they stood when the animation began. */
export function placeCell(cell: AnimFrame, user: Stand, target: Stand, line: { from: Point; to: Point }): Placement {
  switch (cell.focus) {
    case AnimFocus.TARGET:
      return { x: target.feet.x + cell.x - TARGET.x, y: getCenterY(target) + cell.y - TARGET.y };
    case AnimFocus.USER:
      return { x: user.feet.x + cell.x, y: getCenterY(user) + cell.y };
    case AnimFocus.USER_TARGET: {
      const { from, to } = line;
      const top = from.y - user.height / 2;
      const bottom = to.y - target.height / 2;
      return {
        x: from.x + (cell.x / TARGET.x) * (to.x - from.x),
        y: top + (cell.y / TARGET.y) * (bottom - top),
        isReversed: cell.target === AnimFrameTarget.GRAPHIC && from.x > to.x,
      };
    }
    default:
      return { x: SCREEN.x + cell.x, y: SCREEN.y + cell.y };
  }
}

const getCenterY = ({ feet, height }: Stand): number => feet.y - height / 2;

const BLEND_MODES: Partial<Record<AnimBlendType, Phaser.BlendModes>> = {
  [AnimBlendType.NORMAL]: Phaser.BlendModes.NORMAL,
  [AnimBlendType.ADD]: Phaser.BlendModes.ADD,
};

/** Gives a sprite what its cell says of it. `size` is that of the creature it stands for. */
export function dress(sprite: Phaser.GameObjects.Sprite, cell: AnimFrame, placement: Placement, size = 1): void {
  const mirrored = cell.mirror !== !!placement.isReversed ? -1 : 1;
  sprite
    .setPosition(placement.x, placement.y)
    .setScale((cell.zoomX / 100) * mirrored * size, (cell.zoomY / 100) * size)
    .setAngle(-cell.angle)
    .setAlpha(cell.opacity / 255)
    .setVisible(cell.visible)
    .setBlendMode(BLEND_MODES[cell.blendType] ?? Phaser.BlendModes.DIFFERENCE);
}
