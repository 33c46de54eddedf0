import { Picture } from "./picture";

/** Named pictures that share one file. */
export type Frames = Readonly<Record<string, Picture>>;

export interface Atlas {
  readonly png: Buffer;
  /** The frame list that lies beside the picture. */
  readonly json: string;
}

/** Lays frames out in rows, a clear pixel apart so that none bleeds into the next. */
export function toAtlas(frames: Frames): Atlas {
  const entries = Object.entries(frames);
  const area = entries.reduce((sum, [, { w, h }]) => sum + (w + 1) * (h + 1), 0);
  const width = Math.max(...entries.map(([, { w }]) => w), Math.ceil(Math.sqrt(area) * 1.1));
  const places: Record<string, { frame: { x: number; y: number; w: number; h: number } }> = {};
  let [x, y, tall] = [0, 0, 0];
  for (const [name, { w, h }] of entries) {
    if (x + w > width) {
      [x, y, tall] = [0, y + tall + 1, 0];
    }
    places[name] = { frame: { x, y, w, h } };
    x += w + 1;
    tall = Math.max(tall, h);
  }
  const sheet = new Picture(width, y + tall);
  for (const [name, picture] of entries) {
    sheet.draw(picture, places[name]!.frame.x, places[name]!.frame.y);
  }
  return { png: sheet.png(), json: JSON.stringify({ frames: places }) };
}
