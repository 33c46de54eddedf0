import type { Places } from "../creature/kit";
import { DIM, Ink, type Look, type Sculpt, Skin } from "../sculpt";
import { Joint } from "../vec";
import { CLOTH, LEGS, SECOND, THIRD } from "./clothes";

type Prop = (
  s: Sculpt,
  at: { left: Joint; right: Joint; ground: Joint; head: Joint; back: Joint },
  taken: number,
) => void;

const WHITE: Look = { ink: Ink.BONE };
const STEEL: Look = { ink: Ink.BONE, skin: Skin.METAL, light: -0.25 };

/** Upright at a place, however the hand is tipped. */
const level = ({ o }: Joint): Joint => new Joint(o).turn(-24);

function cloud(s: Sculpt, j: Joint, balls: readonly (readonly [number, number, number])[], ink: Ink): void {
  const group = s.newGroup();
  for (const [x, y, r] of balls) s.ball(j, [x, y, 0], r, { ink, group, melt: 1 });
}

/** What only people have, each in its own place. `taken` is how far they are into their pose, for what bobs with it. */
const PROPS: Readonly<Record<string, Prop>> = {
  /** Twice the size of its bearer, with a bedroll on top and a pan at its side. */
  rucksack(s, { back }) {
    s.block(back, [2, 7, -6], [12, 17, 6], 4, {
      ink: THIRD,
      paint: (u, v) => (Math.abs(v - 0.35) < 0.05 || Math.abs(Math.abs(u) - 0.6) < 0.07 ? THIRD + DIM : undefined),
    });
    s.limb(back, [-10, 28, -6], [14, 28, -6], 4.4, 4.4, {
      ink: SECOND,
      paint: (_u, _v, w) => (Math.abs(Math.abs(w) - 0.5) < 0.08 ? LEGS : undefined),
    });
    s.limb(back, [16, 12, -2], [17, 3, -2], 0.8, 0.8, STEEL);
    s.ball(back, [17.4, -1, -2], [4, 4, 1.2], STEEL);
  },
  daypack(s, { back }) {
    s.block(back, [0, 1.5, -2.6], [5.4, 6.4, 3], 2.4, {
      ink: THIRD,
      paint: (_u, v) => (v > 0.35 ? SECOND : undefined),
    });
    s.block(back, [0, -1.4, -5.6], [3.2, 2.2, 1], 0.8, { ink: THIRD });
  },
  /** Today's catch. */
  bootcatch(s, { right }, taken) {
    const j = level(right);
    s.tube(
      j,
      [
        [3, -6, 0],
        [-5, 16, 0],
        [-12, 28, 0],
        [-20, 31, 0],
      ],
      1.1,
      0.6,
      { ink: THIRD },
    );
    const boot = j.move([-20, 12, 0]).turn(0, 0, 60 * taken - 45);
    s.limb(j, [-20, 31, 0], [-20, 12, 0], 0.4, 0.4, WHITE);
    s.limb(boot, [0, -1, 0], [0, -8, 0], 2.6, 2.4, { ink: LEGS, group: 970, melt: 1 });
    s.limb(boot, [0, -9, 0], [-5, -9.5, 0], 2.4, 2, { ink: LEGS, group: 970, melt: 1 });
  },
  bicycle(s, { ground }) {
    const j = ground.move([0, 0, -5]);
    for (const x of [-17, 17]) s.ring(j.move([x, 10, 0]).turn(0, 90), [0, 0, 0], 9, 1.2, { ink: LEGS });
    s.tube(
      j,
      [
        [17, 10, 0],
        [8, 24, 0],
        [2, 10, 0],
        [17, 10, 0],
      ],
      1,
      1,
      { ink: CLOTH },
    );
    s.tube(
      j,
      [
        [2, 10, 0],
        [-13, 24, 0],
        [8, 22, 0],
      ],
      1.1,
      1.1,
      { ink: CLOTH },
    );
    s.tube(
      j,
      [
        [-17, 10, 0],
        [-12, 31, 0],
        [-17, 32, 0],
        [-18, 28, 0],
      ],
      0.9,
      0.9,
      STEEL,
    );
    s.ball(j, [9, 26, 0], [3.6, 1.2, 2], { ink: LEGS });
  },
  /** Slung low, its neck in the right hand. */
  axe(s, { back, right }) {
    const body = back.move([4, -5, 15]);
    s.limb(new Joint(), body.o, right.at([-3, 3, 1]), 1.3, 1.1, WHITE);
    s.block(right, [-4, 4, 1], [2.6, 1.8, 1], 0.5, { ink: SECOND });
    for (const [x, y, r] of [
      [3, -2, 6],
      [-3, 1, 4.4],
    ] as const)
      s.ball(body, [x, y, 0], [r, r, 1.8], { ink: SECOND, skin: Skin.GLOSS, group: 973, melt: 2 });
    s.block(body.turn(0, 0, -26), [2, 0, 2], [0.8, 2.4, 0.5], 0.2, { ink: LEGS });
  },
  bat(s, { right }) {
    s.limb(right, [0, -3, 0], [0, 24, 0], 0.9, 2.7, {
      ink: Ink.HAIR,
      light: 0.25,
      paint: (_u, _v, w) => (w < -0.55 ? Ink.BONE : undefined),
    });
  },
  /** Spins on a fingertip. */
  hoopball(s, { right }, taken) {
    s.ball(level(right).turn(taken * 200), [0, 9.5, 0], 5.6, {
      ink: CLOTH,
      paint: (u, v, w) => (Math.min(Math.abs(u), Math.abs(v), Math.abs(w)) < 0.09 ? CLOTH + DIM : undefined),
    });
  },
  kickball(s, { ground }, taken) {
    s.ball(ground.move([-25, 30 + taken * 12, 0]).turn(taken * 90), [0, 0, 0], 5.2, {
      ...WHITE,
      paint: (u, v, w) => (Math.sin(u * 4.4) * Math.sin(v * 4.4 + 1) * Math.cos(w * 3) > 0.25 ? CLOTH : undefined),
    });
  },
  racket(s, { right }) {
    s.limb(right, [0, -2, 0], [0, 8, 0], 1, 0.8, { ink: SECOND });
    s.ring(right.move([0, 13, 0]).turn(0, 90), [0, 0, 0], 5.4, 0.9, { ink: SECOND });
    for (const at of [-2.4, 0, 2.4]) {
      s.limb(right, [at, 8.4, 0], [at, 17.6, 0], 0.35, 0.35, WHITE);
      s.limb(right, [-4.6, 13 + at, 0], [4.6, 13 + at, 0], 0.35, 0.35, WHITE);
    }
  },
  /** A champion swimmer, and still. */
  duckring(s, { back }) {
    const j = back.move([0, -6, 5]);
    s.ring(j, [0, 0, 0], 10, 3.4, { ink: SECOND, skin: Skin.GLOSS });
    s.limb(j, [-10, 1, 7], [-12, 8, 8], 2.4, 2, { ink: SECOND, group: 971, melt: 1 });
    s.ball(j, [-12.5, 10, 8], 3.8, {
      ink: SECOND,
      group: 971,
      melt: 1,
      paint: (u, v, w) => (Math.hypot(u + 0.45, v - 0.25) < 0.22 && w > 0 ? LEGS : undefined),
    });
    s.ball(j, [-17, 9, 9], [2.8, 1.1, 2], { ink: Ink.GLOW, light: -0.4 });
  },
  firebreath(s, { head }, taken) {
    const group = s.newGroup();
    const j = level(head).move([0, -4, 9]);
    s.limb(j, [-4, 0, 0], [-20, 8, 0], 0.8, 4 + taken * 2, { ink: Ink.GLOW, group, melt: 2 });
    for (const [x, y] of [
      [-32, 12],
      [-27, 22],
      [-18, 19],
    ] as const)
      s.spike(j, [-20, 8, 0], [x * taken, y, 0], 4.4, { ink: Ink.GLOW, group, melt: 2 });
  },
  /** It has not come down yet. */
  pancake(s, { right }, taken) {
    const j = level(right);
    s.limb(j, [2, 0, 0], [-6, 1, 0], 0.9, 0.9, { ink: THIRD });
    s.drum(j.turn(0, -14), [-11, 1.6, 0], 5, 1.1, 6.4, 0.4, STEEL);
    s.ball(j.move([-11, 4 + 15 * taken, 0]).turn(0, -30, taken * 150), [0, 0, 0], [5, 1.2, 5], {
      ink: Ink.GLOW,
      light: -0.3,
    });
  },
  /** More than anybody should carry. */
  dishes(s, { right }, taken) {
    const j = level(right);
    for (let i = 0; i < 7; i++)
      s.drum(
        j.turn(0, -8, -i * (5 * taken - 2)),
        [-1, 3 + i * 2.6, 0],
        3.4,
        0.8,
        5.8,
        0.3,
        i % 3 === 1 ? { ink: SECOND } : WHITE,
      );
  },
  /** The morning's work, lost on the way. */
  papers(s, { ground }, taken) {
    for (const [x, y, turn] of [
      [20, 50, 20],
      [27, 36, -40],
      [17, 62, 70],
    ] as const)
      s.block(ground.move([x + taken * 3, y, -4]).turn(0, 0, turn * taken), [0, 0, 0], [2.8, 3.6, 0.4], 0.1, {
        ...WHITE,
        paint: (u, v) => (Math.abs(u) < 0.6 && Math.sin(v * 8) > 0.6 ? Ink.BONE + DIM : undefined),
      });
  },
  /** It will hardly hurt. */
  syringe(s, { right }) {
    s.drum(right, [0, 8, 0], 3.2, 8, 3.2, 0.5, { ...WHITE, paint: (_u, v) => (v > -0.2 ? SECOND : undefined) });
    s.spike(right, [0, 16, 0], [0, 28, 0], 0.9, STEEL);
    s.limb(right, [0, 0, 0], [0, -6, 0], 0.9, 0.9, WHITE);
    s.drum(right, [0, -6.5, 0], 3.4, 0.6, 3.4, 0.2, WHITE);
  },
  /** That was not meant to happen. */
  flask(s, { right }, taken) {
    const j = level(right);
    s.drum(j, [0, 4, 1], 4.6, 3.4, 1.4, 0.6, { ink: SECOND, skin: Skin.GLOSS });
    s.limb(j, [0, 7, 1], [0, 10, 1], 1.3, 1.5, WHITE);
    cloud(
      s,
      j,
      [
        [-1, 13, 1.6],
        [-3, 17, 2.6 * taken],
        [-1, 23, 4.6 * taken],
        [-7, 22, 3.4 * taken],
      ],
      SECOND,
    );
  },
  pompoms(s, { left, right }) {
    for (const j of [left, right]) {
      const group = s.newGroup();
      for (let i = 0; i < 9; i++)
        s.spike(j.move([0, 2, 1]).turn(0, 0, i * 40), [0, 0, 0], [0, 6, 0], 2.6, { ink: Ink.GLOW, group });
    }
  },
  palette(s, { left }) {
    const j = level(left).move([2, 1, 4]).turn(0, -50);
    s.ball(j, [0, 0, 0], [7, 0.9, 5.4], { ink: THIRD });
    for (const [i, ink] of [SECOND, LEGS, Ink.BONE].entries())
      s.ball(j, [i * 3.6 - 3.6, 0.9, i === 1 ? -2.4 : 0.4], [1.5, 0.8, 1.5], { ink });
  },
  juggling(s, { head }, taken) {
    for (const [i, ink] of [SECOND, THIRD, CLOTH, Ink.BONE].entries()) {
      const a = 0.1 + i * 0.85 + (taken - 0.6) * 0.8;
      s.ball(level(head), [Math.cos(a) * 29, Math.sin(a) * 24 - 6, 12], 2.8, { ink, skin: Skin.GLOSS });
    }
  },
  bucket(s, { ground }) {
    s.drum(ground, [19, 4.5, 4], 4, 4.5, 5.4, 0.4, STEEL);
    cloud(
      s,
      ground.move([19, 10, 5]),
      [
        [-2.4, 0, 2.6],
        [2, 0.6, 3],
        [5, 6, 1.4],
      ],
      Ink.BONE,
    );
  },
  stopsign(s, { right }) {
    s.limb(right, [0, -3, 0], [0, 7, 0], 0.8, 0.8, WHITE);
    s.ball(right, [0, 12, 0], [6.4, 6.4, 1], {
      ink: SECOND,
      paint: (u, v) => (Math.abs(v) < 0.2 && Math.abs(u) < 0.7 ? Ink.BONE : undefined),
    });
  },
  /** As tall as its owner, and nothing in it. */
  bugnet(s, { right }, taken) {
    s.limb(right, [0, -5, 0], [0, 16, 0], 0.8, 0.8, { ink: Ink.HAIR });
    s.ring(right.move([0, 21, 0]).turn(40, 90), [0, 0, 0], 5.4, 0.8, { ink: SECOND });
    s.limb(right, [0, 21, -2], [-8, 17, -4], 4.4, 1.6, WHITE);
    for (const side of [-1, 1])
      s.ball(
        level(right)
          .move([16, 27 + taken * 2, 0])
          .turn(0, 0, side * (80 - 45 * taken)),
        [0, 2.4, 0],
        [1.8, 2.6, 0.6],
        { ink: Ink.GLOW },
      );
  },
  moneybag(s, { left }) {
    const j = level(left);
    s.ball(j, [1, -8, 1], [6, 6.4, 5], {
      ...WHITE,
      group: 972,
      melt: 2,
      paint: (u, v, w) => (w > 0 && Math.hypot(u, v) < 0.42 ? Ink.GLOW : undefined),
    });
    s.limb(j, [0, -2, 1], [0, 3, 1], 1.2, 2.6, { ...WHITE, group: 972, melt: 2 });
  },
  /** Three scoops, of which one is on its way down. */
  icecream(s, { right }, taken) {
    const j = level(right);
    s.spike(j, [0, 4, 2], [0, -4, 2], 2.6, { ink: Ink.GLOW, light: -0.4 });
    for (const [i, ink] of [Ink.BONE, SECOND, CLOTH].entries())
      s.ball(j, [-i * i * 1.3 * taken, 6 + i * 4, 2], 3, { ink });
  },
  plane(s, { right }, taken) {
    const j = level(right)
      .move([-2, 5, 0])
      .turn(0, -25, 10 - taken * 30);
    s.limb(j, [-6, 0, 0], [7, 0.6, 0], 2, 0.8, WHITE);
    s.ball(j, [-1.5, 0.6, 0], [2.2, 0.5, 9], { ink: Ink.GLOW, light: -0.8 });
    s.ball(j, [6.6, 2.4, 0], [1.3, 2.6, 0.5], { ink: Ink.GLOW, light: -0.8 });
  },
};

export const isProp = (word: string): boolean => Object.hasOwn(PROPS, word);

export function addProp(s: Sculpt, places: Places, name: string, taken: number): void {
  const [left, right] = places.hands!.map(({ j }) => j) as [Joint, Joint];
  const back = places.shell!.j.turn(0, -84);
  PROPS[name]!(s, { left, right, ground: level(new Joint()), head: places.head.j, back }, taken);
}
