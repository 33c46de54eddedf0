import Phaser from "phaser";

// Where an enemy's badge hangs: just above what is drawn of it.

export const HEAD_BADGE = { width: 22, height: 10 };

/** Clear of the turn order, the boss's panel and the message, and below any of the `obstacles` that it would touch. */
export function squadEnemyHeadRect(
  centreX: number,
  spriteTop: number,
  obstacles: Phaser.Types.Math.RectangleLike[],
): [x: number, y: number] {
  const { width, height } = HEAD_BADGE;
  const x = Phaser.Math.Clamp(centreX - width / 2, 28, 296);
  let y = Phaser.Math.Clamp(spriteTop - 16, 19, 102);
  for (const other of obstacles) {
    const bottom = other.y + other.height;
    if (x < other.x + other.width + 1 && x + width > other.x - 1 && y < bottom + 1 && y + height > other.y - 1) {
      y = Math.max(y, bottom + 2);
    }
  }
  return [x, y];
}

/** In units of the layout. */
export function visibleSpriteTop(sprite: Phaser.GameObjects.Sprite): number {
  const { frame } = sprite;
  const { top, height } = sprite.getBounds();
  if (!firstRows.has(frame)) {
    firstRows.set(frame, findFirstRow(frame));
  }
  return (top + ((frame.y + firstRows.get(frame)!) * height) / frame.realHeight) / 6;
}

const firstRows = new WeakMap<Phaser.Textures.Frame, number>();

function findFirstRow({ source, cutX, cutY, cutWidth: width, cutHeight: height }: Phaser.Textures.Frame): number {
  try {
    const canvas = Object.assign(document.createElement("canvas"), { width, height });
    const context = canvas.getContext("2d", { willReadFrequently: true })!;
    context.drawImage(source.image as CanvasImageSource, cutX, cutY, width, height, 0, 0, width, height);
    const firstAlpha = context.getImageData(0, 0, width, height).data.findIndex((value, i) => i % 4 === 3 && value > 0);
    return Math.max(Math.floor(firstAlpha / (4 * width)), 0);
  } catch {
    return 0;
  }
}
