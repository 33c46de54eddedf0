import { ramp } from "../color";
import { finish } from "../creature/finish";
import { SLOT } from "../creature/slots";
import { render } from "../render";
import { Ink, Sculpt } from "../sculpt";
import { Joint } from "../vec";
import { Picture } from "./picture";

export interface Stuff {
  readonly body: number;
  readonly accent: number;
  readonly pale?: number;
  readonly bone?: number;
  readonly dark?: number;
  /** What shines by itself, brightest at heart. */
  readonly glow?: number;
}

export type Build = (sculpt: Sculpt, joint: Joint) => void;

/** Draws a thing built from solid parts, seen from the front, in the middle of a square picture. */
export function solid(size: number, stuff: Stuff, build: Build, scale = 1, pitch = 6): Picture {
  const sculpt = new Sculpt();
  build(sculpt, new Joint());
  const colors: number[] = Array.from({ length: SLOT.count }, () => 0);
  const inks: readonly (readonly [Ink, number])[] = [
    [Ink.BODY, stuff.body],
    [Ink.ACCENT, stuff.accent],
    [Ink.PALE, stuff.pale ?? ramp(stuff.body)[5]!],
    [Ink.BONE, stuff.bone ?? 0xf0f0ec],
    [Ink.DARK, stuff.dark ?? 0x484458],
  ];
  for (const [ink, color] of inks) {
    ramp(color).forEach((tone, i) => (colors[SLOT.ink(ink, i)] = tone));
  }
  const [, , shade, base, light, shine] = ramp(stuff.glow ?? 0xf0c840) as [
    number,
    number,
    number,
    number,
    number,
    number,
  ];
  [shade, base, light, shine, 0xfffae0, 0xffffff].forEach((tone, i) => (colors[SLOT.ink(Ink.GLOW, i)] = tone));
  colors[SLOT.black] = 0x1c1824;
  colors[SLOT.white] = 0xffffff;
  const cam = { yaw: 0, pitch, scale, x: size / 2, y: size / 2 };
  return new Picture(size, size).draw(finish(render(sculpt, cam, size, size), sculpt, cam, colors), 0, 0);
}
