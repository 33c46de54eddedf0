import { hit, tap } from "../hit";
import { ease } from "../score";
import { fading, gather, glow, shake, SLOPE, spread, windUp } from "../strokes";
import {
  aglow,
  brace,
  by,
  circle,
  fall,
  flare,
  fly,
  on,
  type Plays,
  ray,
  rise,
  show,
  soon,
  suffer,
  way,
} from "./staging";

export const DRAGON: Plays = {
  /** A dragon rears out of it, and bites from the left, from the right, and from above. */
  OUTRAGE(s, cast) {
    s.dusk(0, 24, 0.55)
      .sound(0, "Roar")
      .actor(0, 22, (_k, i) => ({ x: 2 * shake(i), tone: [150, -30, -30, 0] }));
    show(s, 0, 8, by(6, -38), { drawing: "wyrm", turn: 30 });
    for (const [i, side] of [-1, 1].entries()) {
      s.draw(7 + i * 6, 6, (k) => [
        on(side * (64 - 52 * soon(k, 1.6)), 0),
        { drawing: "wyrm", size: 0.85, mirror: side > 0 },
      ]);
      tap(s, cast, 10 + i * 6, [side * 10, 0]);
    }
    fall(s, 18, 6, 0, { drawing: "wyrm", size: 1.2, turn: -90 });
    hit(s, cast, 23, 1.3);
  },
  /** One light goes up and bursts, and its pieces come down as meteors. */
  DRACO_METEOR(s, cast) {
    gather(s.dusk(0, 32, 0.85).sound(0, "Dragon Charge", 100, 80), cast, 7);
    s.draw(7, 5, (k) => [by(20 * k, -80 * ease.out(k)), { drawing: "orb", size: 0.6 }]);
    circle(s, 11, 6, (x, y) => by(x + 20, y - 80), 8, { drawing: "spark", size: 0.5 }, { reach: [4, 50] });
    for (let i = 0; i < 5; i++) {
      const [x, size] = i === 4 ? [0, 1.3] : [spread(i + 1) * 50, 0.7];
      fall(s, 14 + i * 3, 7, x - 10 * size, { drawing: "torch", size, turn: 35 }, -70);
      fall(s, 13 + i * 3, 7, x, { drawing: "boulder", size: size * 0.5, turn: i * 70 }, -70);
      if (i < 4) flare(s.sound(20 + i * 3, "Ground Hit", 70), 20 + i * 3, 6, on(x, 12), { drawing: "burst", size });
    }
    suffer(s, cast, 20, 12);
    hit(s, cast, 32, 1.5);
  },
  /** Grows to a tower, and shoots down from up there. */
  TOWERIZE_CANNON(s, cast) {
    s.dusk(0, 24, 0.7).sound(0, "Dragon Charge", 100, 70).sound(13, "Beam", 100, 75);
    s.actor(0, 28, (k) => ({
      tall: 1 + soon(k) * fading(k),
      wide: 1 + 0.3 * soon(k) * fading(k),
      y: -24 * soon(k) * fading(k),
      tone: glow(cast, 0.6),
    }));
    circle(s, 4, 9, (x, y) => by(x + 16, y - 58), 6, { drawing: "orb", size: 0.3 }, { reach: [40, 2], turns: 0.5 });
    for (let i = 0; i < 3; i++) {
      s.draw(13 + i * 3, 5, (k) => [way(0.12 + 0.88 * k, 52 * (1 - k)), { drawing: "comet", size: 0.7 + 0.3 * i }]);
      if (i < 2) tap(s, cast, 17 + i * 3);
    }
    hit(s, cast, 24, 1.3);
  },
  /** Winds across the field as a long serpent, and clean through the target. */
  RECKLESS_WYRM(s, cast) {
    windUp(s.sound(0, "Dragon Charge").sound(6, "Roar", 70, 130), 5);
    s.actor(5, 22, (k) => ({ cover: k > 0.85 ? k : 0 }));
    for (let i = 7; i >= 0; i--) {
      const ink = i ? ({ drawing: "orb", size: 0.85 - i * 0.07 } as const) : ({ drawing: "wyrm", size: 0.85 } as const);
      s.draw(5 + i, 18, (k) => [way(1.6 * k, 26 * Math.sin(k * 10)), { ...ink, turn: SLOPE + 40 * Math.cos(k * 10) }]);
    }
    hit(s, cast, 16, 1.3);
  },
  /** Burns a Z into the target, stroke by stroke, and the letter goes up. */
  CORE_ENFORCER(s, cast) {
    gather(s.dusk(0, 26, 0.75).sound(0, "Dragon Charge"), cast, 7);
    for (const [i, [y, turn, wide]] of (
      [
        [-22, 0, 2],
        [0, 38, 2.5],
        [22, 0, 2],
      ] as const
    ).entries()) {
      ray(s.sound(7 + i * 5, "Beam", 60, 100 + i * 15), 7 + i * 5, 6, 0.12, {}, -y * 0.6);
      show(s, 9 + i * 5, 19 - i * 5, on(0, y), { drawing: "beam", size: 0.3, wide, turn });
    }
    suffer(s.hold(23, 3), cast, 9, 15, 1);
    hit(s, cast, 25, 1.4);
  },
  /** A hole opens in the sky, and what pours from it has no end. */
  ETERNABEAM(s, cast) {
    aglow(s.dusk(0, 34, 0.95).sound(0, "Curse").sound(16, "Beam", 100, 60), cast, 0, 16);
    for (let i = 0; i < 4; i++) fly(s, i * 2, 8, { drawing: "orb", size: 0.35 }, { start: 0, side: 44, lift: 30 });
    show(s, 6, 28, on(0, -44), { drawing: "hole", size: 0.4, wide: 3.6 });
    show(s, 16, 16, on(0, -6), { drawing: "beam", size: 1.7, wide: 0.5, turn: 90 });
    rise(s, 17, on, 10, { drawing: "ring", frame: 4, size: 0.3, wide: 3.5 }, -60);
    suffer(s, cast, 16, 15, 5);
    hit(s, cast, 31, 1.7);
  },
  /** The hand of a clock races and stops; all turns grey; then the roar arrives at once. */
  ROAR_OF_TIME(s, cast) {
    show(s.dusk(0, 26, 0.85).sound(0, "Steel Charge").sound(17, "Roar", 100, 60), 0, 19, way(0.5, 6), {
      drawing: "dial",
      size: 1.3,
    });
    for (const [size, turns] of [
      [0.55, 900],
      [0.38, 150],
    ] as const) {
      s.draw(1, 16, (k) => {
        const a = 90 - turns * soon(k, 1.3);
        const [x, y] = [Math.cos(a / 57.3), Math.sin(a / 57.3)];
        return [way(0.5 + x * size * 0.3, 6 + (y - x * 0.5) * size * 40), { drawing: "horn", size, turn: a }];
      });
    }
    const stopped = () => ({ tone: [0, 0, 20, 1] as const });
    s.actor(11, 6, stopped).target(11, 12, stopped).hold(15, 6);
    for (let i = 0; i < 4; i++) fly(s, 17 + i * 2, 6, { drawing: "dial", size: 0.7 + i * 0.25, wide: 0.45 });
    brace(s, 17, 10, 0.12);
    hit(s, cast, 25, 1.7);
  },
};
