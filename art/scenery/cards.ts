import { Rng } from "../random";
import { enlarged } from "../ui/marks";
import { Picture, weave } from "../ui/picture";
import { clouds, hills, mountains, palm, sea, stars } from "./open-air";
import { roll, tones } from "./paint";
import { sky } from "./scene";

/** Evening over the hills, quiet enough for letters to stand on it. */
export function loadingScene(): Picture {
  const rng = new Rng("loading");
  const out = new Picture(320, 180);
  sky(out, 0x181838, 0xb86880, 132);
  stars(out, 80, 0xc8b8e8, rng);
  out.oval(246, 40, 13, 13, 0xf8e8c8).oval(251, 36, 11, 11, 0x2c2850);
  mountains(out, 128, 0x584878, rng);
  out.rect(0, 128, 320, 52, 0x34345c);
  hills(out, 138, 0x40406c, rng);
  const edge = roll(rng, 5);
  for (let x = 0; x < 320; x++) {
    const top = Math.round(144 + edge(x));
    out.rect(x, top, 1, 180 - top, 0x242044).rect(x, top, 1, 1, 0x484078);
    if (x % 3 === 0) out.rect(x, top - 2 - rng.int(3), 1, 4, 0x2c284c);
  }
  for (let n = 0; n < 26; n++) {
    const [x, y] = [rng.int(320), 136 + rng.int(40)];
    out.rect(x, y, 1, 1, 0xf8f098).rect(x + 1, y, 1, 1, 0x98a868);
  }
  return out;
}

/** A dim room with light in its middle, for what is about to change. */
export function quietRoom(): Picture {
  const out = new Picture(320, 180);
  const [line, deep, shade, base, light] = tones(0x685890, 0.8);
  const steps = [light, base, shade, deep, line];
  out.each(0, 0, 320, 180, (x, y) => {
    const far = Math.hypot((x - 160) / 150, (y - 92) / 90) * 3.2 + 0.3;
    const ring = Math.abs((far * 2.2) % 1) < 0.06 ? -0.3 : 0;
    const at = Math.max(0, Math.min(3.99, far + ring));
    out.dot(x, y, steps[Math.floor(at) + (weave(x, y, at % 1) ? 1 : 0)]!);
  });
  out.oval(160, 116, 58, 13, deep).oval(160, 115, 55, 11, shade).oval(160, 114, 45, 8, base);
  return out;
}

const HERO = {
  m: [
    "...kkkkk....",
    "..kkkkkkk...",
    ".kkkkkkkkkk.",
    "..kkkkkkk...",
    "..kkkkkkk...",
    "...kkkkk....",
    "....kkk.....",
    "..kkkkkkk...",
    ".kkkkkkkkk..",
    ".kkkkkkkkk..",
    ".kkkkkkkkkk.",
    ".kkkkkkk.kk.",
    ".kkkkkkk..k.",
    ".kkkkkkk....",
    "..kkkkk.....",
    "..kkkkk.....",
    "..kk.kk.....",
    "..kk.kk.....",
    "..kk.kk.....",
    "..kk.kkk....",
    ".kkk.kkk....",
  ],
  f: [
    "...kkkkk....",
    "..kkkkkkk...",
    "..kkkkkkkk..",
    ".kkkkkkkkkk.",
    ".kkkkkkk.kk.",
    "..kkkkk..kkk",
    "...kkk....kk",
    "..kkkkkk..kk",
    ".kkkkkkkk.k.",
    ".kkkkkkkkk..",
    ".kkkkkkk.kk.",
    ".k.kkkkk..k.",
    "...kkkkk....",
    "..kkkkkkk...",
    ".kkkkkkkkk..",
    ".kkkkkkkkk..",
    "...kk.kk....",
    "...kk.kk....",
    "...kk.kk....",
    "...kk.kk....",
    "..kkk.kkk...",
  ],
} as const;

const FRIEND = [
  "..k...k.....",
  "..kk.kk.....",
  "..kkkkk.....",
  ".kkkkkkk....",
  ".kkkkkkk...k",
  "..kkkkkkk.kk",
  "..kkkkkkkkkk",
  ".kkkkkkkkkk.",
  ".kkkkkkkkk..",
  ".kk.kk.kkk..",
  ".kk.kk.kkk..",
];

/** The last picture of a run that was won: two friends before the rising sun. Shown at half size. */
export function ending(hero: keyof typeof HERO): Picture {
  const rng = new Rng("ending");
  const out = new Picture(320, 180);
  sky(out, hero === "f" ? 0x7868b8 : 0x4870b8, 0xffd8a0, 112);
  clouds(out, 100, hero === "f" ? 0xf8c0c8 : 0xf8d0b0, rng);
  out.oval(168, 104, 46, 46, 0xffe098).oval(168, 104, 39, 39, 0xfff0b8).oval(168, 104, 31, 31, 0xfffce0);
  sea(out, 122, 0x5888b8, rng);
  for (let n = 0; n < 46; n++)
    out.rect(168 - rng.int(34) + rng.int(30), 109 + rng.int(13), 3 + rng.int(12), 1, 0xfff0c0);
  out.rect(0, 122, 320, 58, 0x4878a8);
  const edge = roll(rng, 3);
  const [, deep, shade] = tones(0x405878);
  for (let x = 0; x < 320; x++) {
    const top = Math.round(129 + (x - 168) ** 2 * 0.0009 + edge(x) * 0.6);
    out.rect(x, top, 1, 180 - top, deep).rect(x, top, 1, 2, shade);
    if (rng.chance(0.6)) out.rect(x, top - rng.int(4), 1, 4, deep);
  }
  palm(out, 40, 150, 62, 0x305068);
  const dark = { k: 0x282c48 };
  out.draw(enlarged(Picture.of(HERO[hero], dark), 2), 140, 90).draw(enlarged(Picture.of(FRIEND, dark), 2), 170, 110);
  return enlarged(out, 2);
}
