import { hit, tap } from "../hit";
import { ease } from "../score";
import { dust, fading, shake, SLOPE, spread, windUp } from "../strokes";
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
  underTarget,
  underWay,
  way,
} from "./staging";

export const GRASS: Plays = {
  /** A stem grows, bends far back, and cracks down. */
  LASHING_STEM(s, cast) {
    s.sound(9, "Whip").actor(0, 14, (k) => ({ turn: 12 * Math.sin(k * 6.3) }));
    for (let i = 1; i < 10; i++) {
      s.draw(i / 3, 15, (k) => {
        const swing = ease.in(Math.min(1, k * 1.5));
        const link = {
          drawing: i % 3 ? "orb" : "piece",
          size: i % 3 ? 0.3 : 0.7,
          turn: i * 40,
          cover: fading(k),
        } as const;
        return [way((i / 9) * (1.2 * swing - 0.2), i * 8 * Math.sqrt(1 - swing) + 8 * ease.there(i / 9)), link];
      });
    }
    flare(s, 9, 5, way(0.6), { drawing: "lash", size: 0.7, wide: 1.8, turn: SLOPE });
    hit(s, cast, 12, 0.85);
  },
  /** Prods from a safe distance: gently, gently, and hard. */
  BRANCH_POKE(s, cast) {
    const reach = (i: number) =>
      [0.2, 0.35, 0.5, 0.65, 0.76, 0.68, 0.62, 0.68, 0.76, 0.62, 0.5, 0.42, 0.4, 0.65][i] ?? 0.86;
    s.actor(0, 15, (_k, i) => ({ along: reach(i) - 0.2 })).hold(12, 2);
    s.draw(0, 18, (_k, i) => [way(reach(i)), { drawing: "branch", turn: -100, fromFoe: "turned round" }]);
    tap(tap(s, cast, 4, [-10, 4]), cast, 8, [-10, 4]);
    hit(s, cast, 14, 0.85);
    home(s, 15, 0.66);
  },
  /** A whole tree shoots up, creaks, and falls on the target. */
  TIMBER_CRASH(s, cast) {
    crouch(s.sound(0, "Grass Charge").sound(7, "Bind", 80, 70).sound(16, "Heavy Slam2"), 0, 6);
    s.draw(0, 24, (k, i) => {
      const size = 1.15 * soon(k, 4);
      const tilt = i < 10 ? 0.06 * Math.sin(i * 1.5) : 1.35 * ease.in(Math.min(1, (i - 9) / 7));
      return [
        on(-62 + 44 * size * Math.sin(tilt), 38 - 44 * size * Math.cos(tilt)),
        { drawing: "tree", size, turn: -57 * tilt, cover: fading(k) },
      ];
    });
    s.actor(6, 10, (k) => ({ along: 0.4 * ease.there(k) }));
    dust(s, 16, 1.3);
    hit(s, cast, 16, 1.3).target(16, 10, (k) => ({ tall: 0.5 + 0.5 * k ** 3, y: 12 * (1 - k ** 3) }));
  },
  /** A seed bounces to the target's feet, swells, and goes off. */
  SEED_BOMB(s, cast) {
    windUp(s.sound(3, "Worry Seed1").sound(19, "Explosion", 60, 130), 3);
    fly(s, 3, 7, { drawing: "seed", size: 0.7 }, { lift: 36, end: 0.7, side: -16, spin: 360 });
    s.draw(10, 4, (k) => [
      way(0.7 + 0.25 * k, -16 + 14 * ease.there(k)),
      { drawing: "seed", size: 0.7, turn: 360 * k },
    ]);
    s.draw(14, 5, (k, i) => [way(0.95, -16), { drawing: "seed", size: 0.7 + 0.6 * k, turn: 10 * shake(i) }]).hold(
      18,
      2,
    );
    circle(s, 20, 9, on, 8, { drawing: "seed", size: 0.3 }, { reach: [10, 58], pointing: true });
    hit(s, cast, 19, 1.15);
  },
  /** A lawn unrolls, and it slides down it on its belly. */
  GRASSY_GLIDE(s, cast) {
    for (let i = 0; i < 10; i++)
      show(s, i / 2, 15, way(i / 10, -22), { drawing: "piece", size: 0.7, turn: 45 + spread(i) * 25 });
    s.sound(0, "Grass Aura").actor(0, 5, (k) => ({ y: -10 * ease.there(k), turn: -30 * k }));
    run(s, 5, 6, () => ({ tall: 0.7, wide: 1.2, y: 6, turn: SLOPE }));
    escort(s, 6, 6, { drawing: "swirl", size: 0.6 }, -0.25, -8);
    hit(s, cast, 11, 0.9);
    home(s, 11);
  },
  /** Roots plough towards the target, and rear over it as a cage of thorns. */
  FRENZY_PLANT(s, cast) {
    crouch(s.dusk(0, 28, 0.7).sound(0, "Grass Charge", 100, 70).sound(7, "Dig2").sound(18, "Bind"), 0, 7, 0.25);
    aglow(s, cast, 0, 16);
    for (let i = 0; i < 4; i++)
      sprout(s, 5 + i * 2, 12, underWay(0.2 + i * 0.16), { drawing: "thorn", size: 0.4 + i * 0.1, turn: -20 });
    for (const [i, x] of [-36, 36, -16, 16].entries()) {
      sprout(s, 14 + i * 2, 19 - i * 2, underTarget(x), { drawing: "thorn", size: 1, turn: x / 2, mirror: x > 0 });
    }
    s.target(16, 10, (k, i) => ({ y: -20 * k, x: 2 * shake(i), wide: 1 - 0.2 * k }));
    hit(s, cast, 26, 1.6);
  },
  /** A funnel of leaves lies down along the way and bores into the target. */
  LEAF_STORM(s, cast) {
    circle(
      s.dusk(0, 24, 0.5).sound(0, "Grass Charge").sound(8, "Wind"),
      0,
      10,
      by,
      8,
      { drawing: "piece", size: 0.7 },
      { reach: [14, 40], turns: 1.5, flat: 0.4 },
    );
    for (let i = 0; i < 22; i++) {
      s.draw(7 + i / 2, 9, (k) => [
        way(0.1 + 1.1 * k, (8 + 30 * k) * Math.sin(k * 9 + i * 2.1)),
        { drawing: "piece", size: 0.5 + 0.4 * k, turn: i * 50 + k * 300 },
      ]);
    }
    for (let i = 1; i < 4; i++)
      show(s, 8 + i, 15, way(i * 0.28), { drawing: "swirl", size: 0.3 + i * 0.22, turn: SLOPE + 90, cover: 0.7 });
    brace(s, 8, 16);
    s.target(13, 11, (k) => ({ turn: -360 * k, y: -10 * ease.there(k) }));
    hit(s, cast, 24, 1.35);
  },
  /** Leaves hold the sun like a mirror, and let it go. */
  SOLAR_BEAM(s, cast) {
    aglow(s.dusk(0, 24, 0.6).sound(0, "Sun").sound(8, "Beam", 100, 95), cast, 0, 22);
    ray(s, 8, 15, 1);
    circle(
      s,
      0,
      23,
      (x, y) => by(x * 0.6 + 18, y - 9),
      10,
      { drawing: "piece", size: 0.8, turn: -45 },
      { reach: [12, 34], turns: 0.6, pointing: true },
    );
    show(s, 0, 22, way(0.14), { drawing: "sun", size: 0.6 }, 200);
    suffer(s, cast, 11, 11);
    hit(s, cast, 22, 1.35);
  },
};
