import type Phaser from "phaser";

/**
 * Takes the clear margins off a texture's frames. They keep their place in the layout but are no longer drawn: without a
 * graphics card, a clear pixel costs as much as any other.
 */
export function trimFrames(texture: Phaser.Textures.Texture, pixels: ArrayLike<number>): void {
  const frames = texture.getFramesFromTextureSource(0);
  for (const frame of frames.length > 0 ? frames : [texture.get()]) {
    trim(frame, pixels, texture.source[0].width);
  }
}

function trim(frame: Phaser.Textures.Frame, pixels: ArrayLike<number>, rowLength: number): void {
  const { cutX, cutY, width, height } = frame;
  let [left, top, right, bottom] = [width, height, 0, 0];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (pixels[((cutY + y) * rowLength + cutX + x) * 4 + 3] > 0) {
        left = Math.min(left, x);
        right = Math.max(right, x + 1);
        top = Math.min(top, y);
        bottom = y + 1;
      }
    }
  }
  if (right > left) {
    const size = [right - left, bottom - top] as const;
    frame.setSize(...size, cutX + left, cutY + top).setTrim(width, height, left, top, ...size);
  }
}
