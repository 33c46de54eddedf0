import { hit, tap } from "../hit";
import { ease } from "../score";
import { fading, GROUND, spread, windUp } from "../strokes";
import {
  aglow,
  brace,
  by,
  circle,
  crouch,
  escort,
  flare,
  fly,
  home,
  on,
  type Plays,
  ray,
  run,
  show,
  soon,
  sprout,
  suffer,
  underWay,
  way,
} from "./staging";

export const ROCK: Plays = {
  /** Stones close into a helmet, which does not outlast the blow. */
  HEAD_OF_GRANITE(s, cast) {
    circle(
      s.sound(0, "Rock Charge").sound(15, "Headbutt", 100, 70),
      0,
      7,
      (x, y) => by(x + 12, y - 10),
      7,
      { drawing: "piece" },
      { reach: [50, 8] },
    );
    windUp(s, 10, 0.12);
    show(s, 5, 7, way(0.06, 4), { drawing: "boulder", size: 0.75 });
    run(s, 10, 6, () => ({ turn: -26 }));
    escort(s, 10, 6, { drawing: "boulder", size: 0.75 }, 0.12);
    circle(s, 17, 9, on, 7, { drawing: "boulder", size: 0.25 }, { reach: [12, 60], pointing: true });
    hit(s, cast, 16, 1.45);
    home(s, 16, 0.76, 26);
    circle(s, 24, 9, by, 3, { drawing: "spark", size: 0.4 }, { reach: [18, 20], turns: 1, flat: 0.3, y: -26 });
  },
  /** Three jewels line up, and each shoots its ray. */
  POWER_GEM(s, cast) {
    circle(s.sound(0, "Ice Charge"), 0, 8, by, 3, { drawing: "gem" }, { reach: [8, 32], turns: 1 });
    aglow(s, cast, 0, 8);
    for (const [i, side] of [20, -20, 0].entries()) {
      show(s, 7, 15, way(0.12, side), { drawing: "gem" });
      flare(s.sound(9 + i * 3, "Beam", 50, 140 + i * 15), 8 + i * 3, 5, way(0.12, side), {
        drawing: "burst",
        size: 0.5,
      });
      ray(s, 9 + i * 3, 8, 0.2, { drawing: "rainbow" }, side * 0.8);
    }
    suffer(s, cast, 12, 7);
    hit(s, cast, 19, 1.1);
  },
  /** Ledges break out of the ground one after another, each higher, and the last under the target. */
  SHARP_LEDGE(s, cast) {
    s.actor(0, 5, (k) => ({ y: -14 * ease.there(k) }));
    for (let i = 0; i < 5; i++) {
      sprout(s.sound(5 + i * 2, "Rock Hit", 40 + i * 8, 130 - i * 10), 5 + i * 2, 14, underWay(0.28 + i * 0.18), {
        drawing: "crag",
        size: 0.35 + i * 0.15,
        turn: -16,
      });
    }
    hit(s, cast, 14, 1.3).target(15, 11, (k) => ({ y: -30 * ease.there(k), turn: -30 * ease.there(k) }));
  },
  /** Rocks from beyond the sky ride a ray, the largest last. */
  METEOR_BEAM(s, cast) {
    circle(
      s.dusk(0, 26, 0.9).sound(0, "Rock Charge").sound(9, "Beam", 100, 75),
      0,
      10,
      by,
      5,
      { drawing: "boulder", size: 0.25 },
      { reach: [60, 24], turns: 1, flat: 0.5 },
    );
    for (let i = 0; i < 8; i++)
      show(s, i, 22 - i, way(i * 0.18 - 0.3, 50 + spread(i) * 20 - i * 4), { drawing: "spark", size: 0.25 });
    ray(s, 9, 16, 0.75);
    for (let i = 0; i < 5; i++)
      fly(s, 10 + i * 2, 6, { drawing: "boulder", size: 0.25 + i * i * 0.04 }, { spin: 260, side: spread(i + 4) * 12 });
    brace(s, 9, 16, 0.1);
    suffer(s, cast, 13, 11);
    hit(s, cast, 24, 1.4);
  },
  /** Becomes a boulder, and bumps across the field. */
  ROLLOUT(s, cast) {
    s.sound(0, "Rock Charge").actor(0, 20, (k) => ({ cover: k > 0.9 ? 1 : 1 - soon(k, 6) }));
    s.draw(0, 20, (_k, i) => {
      const there = i < 12 ? ease.in(i / 11) : (19 - i) / 8;
      return [
        way(0.82 * there, 9 * Math.abs(Math.sin(i * 0.8)) - 4),
        { drawing: "boulder", size: 0.75, turn: -500 * there },
      ];
    });
    hit(s, cast, 11, 0.85);
  },
  /** Old stones wake in a ring, with a sign between them, and fly. */
  ANCIENT_POWER(s, cast) {
    show(
      s.dusk(0, 18, 0.4).sound(0, "Curse", 70, 80),
      0,
      14,
      by(0, -14),
      { drawing: "seal", size: 0.8, behind: true },
      45,
    );
    aglow(s, cast, 2, 14);
    for (let i = 0; i < 4; i++) {
      const [x, y] = [i * 24 - 36, i % 3 ? -40 : -18];
      s.draw(0, 11 + i * 2, (k) => [by(x, GROUND + (y - GROUND) * soon(k, 2)), { drawing: "boulder", size: 0.3 }]);
      fly(s, 11 + i * 2, 4, { drawing: "boulder", size: 0.3 }, { start: 0.3, lift: 14, spin: 120 });
    }
    hit(tap(s, cast, 15), cast, 20, 0.9);
  },
  /** A slope gives way, and rolls down over the target from behind. */
  ROCK_SLIDE(s, cast) {
    crouch(s.sound(2, "Ground Charge").sound(12, "Rock Aura"), 0, 5);
    for (let i = 0; i < 8; i++) {
      s.draw(2 + i * 1.4, 11, (k) => {
        const place = on(80 - 130 * k + spread(i) * 16, 22 - 90 * (1 - k) ** 2 - 10 * Math.abs(Math.sin(k * 9)));
        return [place, { drawing: "boulder", size: 0.3 + (i % 3) * 0.12, turn: 400 * k + i * 50, cover: fading(k) }];
      });
    }
    suffer(s, cast, 8, 11);
    hit(s, cast, 19, 1.05);
  },
};
