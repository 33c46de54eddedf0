import type { Picture } from "../ui/picture";

/** Marks of the boxes that say when the file was written. */
const DATED = ["mvhd", "tkhd", "mdhd"];

/** A film of pictures at 24 a second, each pixel twice as wide and high. */
export async function film(count: number, draw: (frame: number) => Picture): Promise<Uint8Array> {
  // Large, and needed for few files.
  const { default: encoding } = await import("h264-mp4-encoder");
  const encoder = await encoding.createH264MP4Encoder();
  try {
    for (let i = 0; i < count; i++) {
      const picture = draw(i);
      if (i === 0) {
        encoder.width = picture.w * 2;
        encoder.height = picture.h * 2;
        encoder.frameRate = 24;
        encoder.quantizationParameter = 32;
        encoder.groupOfPictures = 48;
        encoder.speed = 4;
        encoder.initialize();
      }
      encoder.addFrameRgba(doubled(picture));
    }
    encoder.finalize();
    return undated(Buffer.from(encoder.FS.readFile(encoder.outputFilename)));
  } finally {
    encoder.delete();
  }
}

function doubled({ w, h, data }: Picture): Uint8Array {
  const out = new Uint8Array(w * h * 16);
  const view = new DataView(out.buffer);
  for (let y = 0; y < h * 2; y++) {
    for (let x = 0; x < w * 2; x++) {
      view.setUint32((y * w * 2 + x) * 4, data[(y >> 1) * w + (x >> 1)]!);
    }
  }
  return out;
}

/** The same pictures shall give the same file on any day. */
function undated(file: Buffer): Buffer {
  for (const mark of DATED) {
    for (let at = file.indexOf(mark); at >= 0; at = file.indexOf(mark, at + 4)) {
      // A version in one byte, flags in three, then when it was made and changed: in four bytes each, or in eight.
      file.fill(0, at + 8, at + 8 + (file[at + 4] === 1 ? 16 : 8));
    }
  }
  return file;
}
