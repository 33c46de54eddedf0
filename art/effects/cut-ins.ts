import { Picture } from "../ui/picture";
import { FRAME, toSheet } from "./frames";
import { type Glow, SHAPES, star, sweetheart } from "./glows";

/** From the dark of the banner to the white of its lights; the emblem; and what flies past behind it. */
type Banner = readonly [colors: readonly number[], emblem: Glow, confetti: Glow];

const card: Glow = (x, y) => {
  const [u, v] = [x * 0.97 + y * 0.24, y * 0.97 - x * 0.24];
  const edge = Math.min(0.66 - Math.abs(u), 0.86 - Math.abs(v));
  const crown = Math.abs(u) < 0.3 && v > -0.5 && v < 0.3;
  const brim = Math.abs(u) < 0.52 && v >= 0.3 && v < 0.46;
  return edge < 0 ? -1 : crown && v > 0.08 ? 0.5 : crown || brim ? 0.05 : 1;
};
const chevrons: Glow = (x, y) => {
  const row = (y + 0.92 - Math.abs(x) * 0.65) / 0.46;
  return Math.abs(x) > 0.8 || row < 0 || row > 3 || row % 1 > 0.7 ? -1 : row % 1 < 0.4 ? 1 : 0.8;
};
const diamond: Glow = (x, y) => 1 - Math.abs(x) * 1.4 - Math.abs(y);

const BANNERS: Readonly<Record<string, Banner>> = {
  "Qorvac-CallingCard": [[0x180810, 0x580818, 0xa81028, 0xe82838, 0xff7068, 0xfff8f0], card, diamond],
  "Qorvac-Wish": [[0x101038, 0x282878, 0x4850b8, 0xe8a830, 0xffe070, 0xfffce8], star, SHAPES.spark],
  "Qorvac-AllOut": [[0x081828, 0x104070, 0x1878c0, 0x38b8f0, 0xa0ecff, 0xf8ffff], chevrons, SHAPES.arrow],
  "Qorvac-Sweet": [[0x481038, 0xa03070, 0xe868a0, 0xff90b8, 0xffc8dc, 0xfffafc], sweetheart, sweetheart],
};

/** For each frame: how high the banner stands, how large its emblem is, and how far it has slid off to the right. */
// prettier-ignore
const STAGES = [
  [0.06, 0, 0], [0.45, 0, 0], [1.12, 0.4, 0], [1, 0.9, 0], [1, 1.2, 0],
  [1, 1.06, 0], [1, 1, 0], [1, 0.95, 0],
  [1, 1, 58], [1, 1, 136], [1, 1, 232], [0.3, 0, 270], [0.06, 0, 295],
] as const;
/** The face shows from this frame on, in the window that the game keeps it in. */
const FIRST_OPEN = 3;
const WINDOW = { left: 14, top: 30, right: 152, bottom: 108 };
const EMBLEM = { x: 238, y: 54, radius: 31 };

/** Which of the banner's colours a point of the field has; nothing where the field shows. */
function paint([, emblem, confetti]: Banner, frame: number, fieldX: number, y: number): number | undefined {
  const [height, size, slid] = STAGES[frame]!;
  const x = fieldX - slid;
  const fromMiddle = y - 72 + x * 0.05;
  const edge = 56 * height - Math.abs(fromMiddle);
  if (x < (slid ? -y * 0.1 : 0) || edge < 0) return undefined;

  const inside = Math.min(x - WINDOW.left, WINDOW.right - x, y - WINDOW.top, WINDOW.bottom - y);
  if (frame >= FIRST_OPEN && size > 0 && inside >= -3) return inside > 0 ? undefined : 5;
  if (edge < 4) return edge < 2 || height < 0.1 ? 5 : 3;

  const [u, v] = [(x - EMBLEM.x) / EMBLEM.radius, (y - EMBLEM.y) / EMBLEM.radius];
  if (size > 0) {
    const light = emblem(u / size, v / size, 0);
    if (light > 0) return Math.min(5, Math.floor(light * 6.6));
    if (emblem(u / size / 1.2, v / size / 1.2, 0) > 0) return 0;
  }
  for (let i = 0; i < 7; i++) {
    const [cx, cy] = [168 + ((i * 67 + frame * 5) % 150), 20 + ((i * 41) % 88)];
    if (confetti((x - cx) / 9, (y - cy) / 9, 0) > 0) return 4;
  }
  const ray = Math.sin(Math.atan2(v, u) * 9 + frame * 0.7) > 0;
  return (ray ? 2 : 1) + (Math.hypot(u, v) < 1.5 * size ? 1 : 0);
}

/** Each frame is stretched over the whole field, so it is drawn in the field's own measures. */
function cutInSheet(banner: Banner): Picture {
  const [colors] = banner;
  return toSheet(
    STAGES.map(([height, , slid], frame) => {
      const out = new Picture(FRAME, FRAME);
      out.each(0, 0, FRAME, FRAME, (i, j) => {
        const [x, y] = [((i + 0.5) * 320) / FRAME, ((j + 0.5) * 180) / FRAME];
        const color = paint(banner, frame, x, y);
        const isWindow = x - slid > WINDOW.left && x - slid < WINDOW.right && y > WINDOW.top && y < WINDOW.bottom;
        if (color !== undefined) out.dot(i, j, colors[color]!);
        else if (!isWindow || height !== 1)
          out.dot(i, j, colors[0]!, Math.round(150 * Math.min(1, height) * (1 - slid / 320)));
      });
      return out;
    }),
  );
}

/** The banners that announce the commands of constellations. */
export const CUT_IN_SHEETS: Readonly<Record<string, () => Picture>> = Object.fromEntries(
  Object.entries(BANNERS).map(([name, banner]) => [name, () => cutInSheet(banner)]),
);
