import Phaser from "phaser";

/** Whatever has a place, a size and an origin. */
export interface Guide {
  x: number;
  y: number;
  width: number;
  height: number;
  originX: number;
  originY: number;
}

/** Places an object by the guide's top left corner, wherever the guide's origin lies. */
function setPositionRelative<T extends Phaser.GameObjects.Components.Transform>(
  this: T,
  guide: Guide,
  x: number,
  y: number,
): T {
  return this.setPosition(guide.x - guide.width * guide.originX + x, guide.y - guide.height * guide.originY + y);
}

const { Container, Sprite, Image, NineSlice, Text, Rectangle } = Phaser.GameObjects;
for (const type of [Container, Sprite, Image, NineSlice, Text, Rectangle]) {
  Object.assign(type.prototype, { setPositionRelative });
}

interface RelativePosition {
  setPositionRelative(guide: Guide, x: number, y: number): this;
}

declare module "phaser" {
  namespace GameObjects {
    interface Container extends RelativePosition {}
    interface Sprite extends RelativePosition {}
    interface Image extends RelativePosition {}
    interface NineSlice extends RelativePosition {}
    interface Text extends RelativePosition {}
    interface Rectangle extends RelativePosition {}
  }
}
