import type { TypeName } from "../../species";
import { type Figure, front, side, type Stroke } from "../figure";

/** A sign for each type that is known by its outline alone. It grows from 0,0 up to about 0,40. */
const SIGNS: Readonly<Record<TypeName, string>> = {
  normal: `
    flat 0,0 6,10 11,27 0,47 -11,27 -6,10 ~accent tips:trim
    flat 0,14 4,26 0,35 -4,26 ~trim z2`,
  fighting: `
    rod 0,0,3.4 -7,13,4 0,25,3 ~accent
    flat -7,21 7,21 7,26 -7,26 ~pale z5
    flat -7,26 7,26 14,32 13,37 9,35 9,44 4,44 3,41 2,45 -3,45 -4,41 -5,44 -11,43 -11,31 ~accent thick:4`,
  flying: `flat 0,0 8,10 4,12 13,21 7,22 15,33 8,31 11,44 3,38 -4,47 -8,26 -5,8 ~accent tips:pale`,
  poison: `
    flow 0,0,2.4 -3,12,3 0,20,2.4 ~accent
    ball 0,24,7.4 ~accent skin:gloss
    ball 5,36,4.6 ~accent skin:gloss
    ball -3,43,3 ~accent`,
  ground: `
    rod 0,0,2 0,22,2 ~wood
    flat -11,19 11,19 11,32 0,45 -11,32 ~accent thick:2.4 z1`,
  rock: `
    flat -5,2 5,2 8,13 2,21 -7,16 ~accent thick:4
    flat -8,22 6,21 13,31 6,43 -6,42 -12,32 ~accent cracks:dim thick:5`,
  bug: `
    sheet 0,0 9,14 16,38 4,46 0,36,1 -5,44 -14,34 -8,14 ~accent rays:dark
    ball 7,34,3.6 ~pale
    ball -7,31,2.8 ~pale`,
  ghost: `
    sheet 0,0 3,14 12,11,1 9,22 15,24,1 11,42 0,47 -11,42 -15,24,1 -9,22 -11,13,1 -4,16 ~accent
    flat -8,38 -2,34 -6,30 ~pale z2
    flat 8,38 2,34 6,30 ~pale z2`,
  steel: `
    rod 0,0,2.2 0,24,2.2 ~accent skin:metal
    flat -3,20 3,20 4,24 8,22 12,27 8,31 12,35 8,40 4,38 3,43 -3,43 -4,38 -8,40 -12,35 -8,31 -12,27 -8,22 -4,24 ~accent thick:2.4 z2
    ball 0,31,3.2 ~dark z3`,
  fire: `
    flat 0,0 9,12 13,30 7,25 5,36 -1,48 -4,32 -11,38 -10,16 ~accent
    flat 0,6 6,18 1,33 -2,23 -6,26 -5,14 ~glow z2`,
  water: `
    flow 0,0,2.4 -5,16,5 -5,32,5.4 4,40,4 11,34,2.6 6,29,1.2 ~accent
    ball 6,41,3.6 ~pale z3`,
  grass: `
    sheet 0,2 13,16 11,32 0,46,1 -11,32 -13,16 ~accent rays:dim
    rod 0,0,1.4 0,34,0.7 ~pale z2`,
  electric: `flat -2,0 9,19 2,19 11,34 4,34 6,49 -9,28 -2,28 -10,13 -3,13 ~accent`,
  psychic: `
    rod 0,0,1.6 0,22,1.6 ~accent
    ring 0,33,9.5,2 ~accent
    ball 0,33,4 ~glow`,
  ice: `
    flat 0,0 3,12 3,38 0,48 -3,38 -3,12 ~accent tips:pale thick:2.4
    flat 0,24 11,29 14,38 4,33 0,29 -4,33 -14,38 -11,29 ~accent z-1
    flat 0,13 9,16 12,23 0,19 -12,23 -9,16 ~pale z-1`,
  dragon: `
    flat 0,0 15,26 9,27 11,39 3,35 -8,46 -6,20 ~accent rays:dim
    flow 0,0,2.4 -7,22,2.2 -9,48,0.5 ~bone z2`,
  dark: `
    sheet 0,0 12,8 18,26 10,43 -8,48,1 3,36 5,24 -1,14 -13,12,1 -7,3 ~accent thick:2
    flat -6,20 -4,26 1,28 -4,30 -6,36 -8,30 -13,28 -8,26 ~gold`,
  fairy: `
    flow 0,0,1.4 2,9,1.6 0,18,1.4 ~pale
    sheet 0,15 13,30 12,43 4,44 0,37,1 -4,44 -12,43 -13,30 ~accent thick:2.4`,
};

/** Where a sign grows: x, y, depth, degrees clockwise, size; with `both` also on the other side. */
type Root = readonly [x: number, y: number, z: number, roll: number, size: number, both?: "both"];

function planted(sign: string, [x0, y0, z, roll, size, both]: Root): Stroke[] {
  const [sin, cos] = [Math.sin, Math.cos].map((of) => of((roll * Math.PI) / 180) * size);
  return front(sign).strokes.map((stroke) => ({
    ...stroke,
    z: z + stroke.z * size,
    flags: new Set(both ? [both] : []),
    points: stroke.points.map(([x, y, ...radii]) => [
      x0 + x * cos + y * sin,
      y0 - x * sin + y * cos,
      ...radii.map((r) => r * size),
    ]),
  }));
}

/** A body with the `plain` sign under its own name, and one with each type's under the name and the type's. */
function signed(name: string, body: Figure, roots: readonly Root[], plain: string): [string, Figure][] {
  return Object.entries({ "": plain, ...SIGNS }).map(([type, sign]) => [
    name + type,
    { ...body, strokes: [...body.strokes, ...roots.flatMap((root) => planted(sign, root))] },
  ]);
}

/** An owl that is a long-case clock, with an old man's beard and a key in its back. Its wings are the clock's hands. */
const GRANDFATHER = front(`
  box 0,24,13,20,9 ~trim
  box 0,5,17,3,11 ~trim
  flow 9,4,3.4 13,2,2.6,12 14,0,0.8,17 ~gold both
  box 0,18,7.4,9,1 ~dark z9
  rod 0,30,0.9 0,15,0.9 0,14,4 ~gold z11 sway
  flow 0,27,1.6,-10 5,32,1.6,-12 10,27,1.6,-12 5,22,1.6,-12 0,27,1.6,-10 ~gold both
  shape:leaf 7,50,22,24,122 tips:pale both fan:2,28 z8
  flow 0,47,7 1,38,5.4 -2,27,0.6 ~pale z14
  flat 0,66 0,79 6,71 21,79 15,63 ~accent both
  head 0,57,12.5 z7
`);

/** A white peacock, whose train is the plates that would break it into colours. */
const WHITELIGHT = front(`
  ball 0,24,10,12,9
  disc 0,30,21 ~glow z-22
  shape:leaf 6,30,20,30,112 ~pale tips:trim both fan:2,24,0.86 z1 sway
  rod 4,14,1.6 4,2,1.3 9,0,1.1 ~gold both
  flow 0,28,7,3 3,39,4.2,4 0,50,3.8,5 join
  gem 0,27,3.4,6,0,2 ~accent z11
  shape:blade 0,58,16,15,-28 ~trim fan:3,28 z4
  head 0,53,8.5,0,10 z6
`);

/** No two of its limbs come from the same animal; its wings are the newest patch. */
const PATCHWORK = side(`
  ball 2,26,20,10,10,8 cracks:dark
  ball -11,29,11,13,11 ~accent
  ball 14,25,9,10,10.5 ~pale stripes:dark
  leg -12,23,4.6 -18,0 z8
  rod -12,23,3 -24,17,1.8 -23,9,1.5 -29,6,1 ~hair z-4
  flow 15,22,6.4 22,12,3.6 18,3,3 8,2,2 ~trim z9
  leg:hind 13,22,3.6 28,0 z-6
  flow 20,26,3.4 30,21,2.8 37,27,2.2 bands:dark sway
  shape:fan 36,26,12,12,34 ~trim sway
  shape:leaf -19,40,16,18,10 ~trim fan:5,38 z7
  rod -12,24,0.8 -7,26,0.8 ~pale z12 rank:3,0,4.5 fine
  head -24,45,11,0,8 z9
`);

const HAND = `
  rod 0,0,2.4 0,26,1.8 ~accent
  ring 0,20,5,1.8 ~accent z1
  flat 0,24 8,31 0,50 -8,31 ~accent thick:2.4`;
const PLATE = `
  flat 0,0 10,33 0,46 -10,33 ~pale tips:accent
  flat 0,24 4.6,32 0,39 -4.6,32 ~trim z2`;

/** The legends that have a form for each type. */
export const TYPED_LEGENDS = Object.fromEntries([
  ...signed(
    "grandfather",
    GRANDFATHER,
    [
      [11, 38, -9, 46, 1.05, "both"],
      [11, 30, -12, 98, 0.82, "both"],
    ],
    HAND,
  ),
  ...signed(
    "whitelight",
    WHITELIGHT,
    [
      [0, 42, -12, 0, 0.95],
      [5, 36, -14, 42, 1, "both"],
      [7, 28, -16, 82, 0.92, "both"],
    ],
    PLATE,
  ),
  ...signed(
    "patchwork",
    PATCHWORK,
    [
      [1, 32, 6, 34, 1.15],
      [-3, 33, -8, -2, 1.05],
    ],
    SIGNS.flying,
  ),
]);
