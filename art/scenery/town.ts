import { Picture } from "../ui/picture";
import { fence, windmill } from "./landmarks";
import { foliage, type Painter, shadow, tones, tree, W } from "./paint";

interface House {
  x: number;
  w: number;
  h: number;
  wall: number;
  roof: number;
  /** Which way its roof runs, and what else tells it from its neighbours. */
  has: string;
}

const HOUSES: readonly House[] = [
  { x: -6, w: 28, h: 22, wall: 0xf0d8a8, roof: 0x5880b0, has: "gable beams" },
  { x: 22, w: 36, h: 15, wall: 0xf0b8a8, roof: 0x986058, has: "chimney awning" },
  { x: 74, w: 24, h: 25, wall: 0xb8d8d8, roof: 0xd86848, has: "gable" },
  { x: 98, w: 34, h: 16, wall: 0xf8ecd0, roof: 0x589878, has: "beams chimney cat" },
  { x: 178, w: 26, h: 21, wall: 0xf8e0a0, roof: 0xc85848, has: "gable beams" },
  { x: 204, w: 30, h: 14, wall: 0xe8e8e0, roof: 0x6878b0, has: "awning" },
  { x: 282, w: 42, h: 16, wall: 0xe0a888, roof: 0xd8a850, has: "chimney" },
];

const TIMBER = 0x80583c;
const CAT = ["#.#...", "###..#", "###..#", ".####.", ".####."];

/** Where every run begins: a row of crooked houses about a clock tower, dressed for the day. */
export const town: Painter = (out, y, color, rng) => {
  windmill(out, 262, y - 12, 0.8);
  for (let x = 4; x < W; x += 22 + rng.int(14)) foliage(out, x, y - 9 - rng.int(6), 13, 10, 0x589868, rng);
  tower(out, 146, y);
  for (const one of HOUSES) house(out, one, y);
  tree(out, 66, y + 2, 11, color, rng);
  tree(out, 243, y + 1, 9, 0xe898b0, rng);
  bunting(out, 96, y - 27, 146, y - 30);
  bunting(out, 162, y - 30, 181, y - 24);
};

/** Hedges and fences before the houses. */
export const gardens: Painter = (out, y, color, rng) => {
  for (const x of [4, 16, 78, 90, 126, 136, 176, 280, 292, 312]) {
    shadow(out, x + 2, y + 4, 8, 2);
    foliage(out, x, y + 1, 7, 4, color, rng);
    for (let n = 0; n < 4; n++) out.dot(x - 5 + rng.int(10), y - 2 + rng.int(4), rng.pick([0xf87888, 0xfff0a0]));
  }
  fence(out, -2, y + 24, 62, y + 13, 0xf4f0e4, 5);
};

function house(out: Picture, { x, w, h, wall, roof, has }: House, foot: number): void {
  const [, deep, shade, base, light] = tones(wall, 0.7);
  const tiles = tones(roof);
  const top = foot - h;
  out
    .rect(x, top, w, h + 1, base)
    .rect(x, top, 1, h, light)
    .rect(x + w - 3, top, 3, h + 1, shade)
    .rect(x, foot - 1, w, 2, deep);
  if (has.includes("chimney")) {
    out.rect(x + w - 11, top - 15, 4, 8, 0xb07058).rect(x + w - 12, top - 16, 6, 2, 0x785048);
    for (let n = 0; n < 3; n++) out.oval(x + w - 8 + n * 4, top - 19 - n * 3, 1.6 + n * 0.7, 1.2 + n * 0.4, 0xf4f4f4);
  }
  if (has.includes("gable")) {
    for (let i = -2; i <= w / 2; i++) {
      out.rect(x + i, top - i, w - i * 2, 1, base);
      out.rect(x + i - 1, top - i - 2, 2, 3, tiles[3]).dot(x + i - 1, top - i - 2, tiles[4]);
      out.rect(x + w - i - 1, top - i - 2, 2, 3, tiles[1]);
    }
    out.oval(x + w / 2, top - 4, 2.5, 2.5, TIMBER).oval(x + w / 2, top - 4, 1.5, 1.5, 0xa8d8f0);
  } else {
    out.each(x - 2, top - 11, w + 4, 11, (px, py) => {
      const up = top - 1 - py;
      const seam = up % 3 === 0 || (px + Math.floor(up / 3) * 2) % 4 === 0;
      if (Math.min(px - x + 2, x + w + 1 - px) >= up * 0.45)
        out.dot(px, py, tiles[up === 10 ? 4 : up === 0 ? 1 : seam ? 2 : 3]);
    });
    out.rect(x, top, w, 1, deep);
  }
  if (has.includes("beams")) {
    for (const at of [0, w - 1]) out.rect(x + at, top, 1, h, TIMBER);
    out.rect(x, top + 1, w, 1, TIMBER).rect(x, foot - 11, w, 1, TIMBER);
  }
  for (let row = foot - 9; row > top + 1; row -= 9) {
    for (let at = x + 4; at < x + w - 6; at += 8) {
      out
        .rect(at - 1, row, 6, 5, tiles[2])
        .rect(at, row, 4, 5, 0x486890)
        .rect(at, row, 2, 2, 0xc8ecf8);
      out.rect(at - 1, row + 5, 6, 1, light);
    }
  }
  out
    .plate(x + 11, foot - 9, 6, 11, 1, TIMBER)
    .rect(x + 12, foot - 8, 3, 9, 0xa87850)
    .dot(x + 15, foot - 4, 0xf8d870);
  if (has.includes("awning")) {
    out.each(x + 1, foot - 12, w - 3, 5, (px, py) => {
      if (py < foot - 8 || px % 3 === 1) out.dot(px, py, Math.floor(px / 3) % 2 ? 0xfff8f0 : 0xe05858);
    });
  }
  if (has.includes("cat")) out.draw(Picture.of(CAT, { "#": 0x383048 }), x + 8, top - 16);
}

function tower(out: Picture, x: number, foot: number): void {
  const [, deep, shade, base, light] = tones(0xe0d0b0, 0.7);
  const copper = tones(0x58a898);
  out
    .rect(x, foot - 42, 17, 43, base)
    .rect(x, foot - 42, 1, 43, light)
    .rect(x + 13, foot - 42, 4, 43, shade);
  for (let i = 0; i < 12; i++) out.rect(x + 1 + ((i * 7) % 11), foot - 3 - i * 2, 3, 1, shade);
  out.rect(x - 1, foot - 27, 19, 1, light).rect(x - 1, foot - 26, 19, 1, deep);
  for (let i = 0; i < 15; i++) {
    const half = Math.round(10 * (1 - i / 15) ** 1.5);
    out
      .rect(x + 8 - half, foot - 42 - i, half + 1, 1, copper[i ? 3 : 1])
      .rect(x + 9, foot - 42 - i, half, 1, copper[1]);
  }
  out.rect(x + 8, foot - 61, 1, 5, TIMBER).rect(x + 9, foot - 61, 4, 2, 0xf0c040);
  out.oval(x + 7.5, foot - 33.5, 5.5, 5.5, TIMBER).oval(x + 7.5, foot - 33.5, 4.5, 4.5, 0xfffcf0);
  out.rect(x + 7, foot - 37, 1, 4, 0x383048).rect(x + 7, foot - 34, 3, 1, 0x383048);
  out.plate(x + 3, foot - 13, 10, 17, 3, deep).plate(x + 4, foot - 12, 8, 16, 2, 0x484058);
}

function bunting(out: Picture, x0: number, y0: number, x1: number, y1: number): void {
  for (let x = x0; x < x1; x++) {
    const k = (x - x0) / (x1 - x0);
    const y = Math.round(y0 + (y1 - y0) * k + Math.sin(k * Math.PI) * 4);
    out.dot(x, y, TIMBER);
    const color = [0xe85858, 0xf8d048, 0x4888e0, 0xffffff][(x / 5) % 4];
    if (color) out.rect(x - 1, y + 1, 3, 2, color).dot(x, y + 3, color);
  }
}
