import { hit, tap } from "../hit";
import { ease } from "../score";
import { around, fading, glow, GROUND, SLOPE, spread, windUp } from "../strokes";
import {
  aglow,
  brace,
  by,
  circle,
  crouch,
  flare,
  fly,
  home,
  on,
  type Plays,
  ray,
  rise,
  run,
  show,
  soon,
  sprout,
  track,
  underTarget,
  way,
} from "./staging";

export const WATER: Plays = {
  /** Cheeks fill, and out it comes in a string of drops. */
  SPLUTTER(s, cast) {
    s.sound(4, "Water Charge", 80, 130)
      .actor(0, 5, (k) => ({ wide: 1 + 0.22 * k }))
      .hold(4, 2);
    for (let i = 0; i < 7; i++)
      fly(
        s,
        5 + i,
        7,
        { drawing: "piece", size: 0.75 - 0.05 * i, turn: 110, fromFoe: "turned round" },
        { lift: 16 + spread(i) * 8, end: 1 - i * 0.03 },
      );
    brace(s, 5, 8);
    hit(s, cast, 12, 0.8);
  },
  /** Shoots over inside a jet of water. */
  QUICK_CURRENT(s, cast) {
    flare(s.sound(2, "Liquidation1"), 0, 7, by(0, 14), { drawing: "burst", size: 0.8 });
    crouch(s, 0, 3);
    run(s, 3, 5, () => ({ wide: 1.3, tall: 0.7, turn: SLOPE, tone: glow(cast, 1.2) }));
    ray(s, 4, 9, 0.5, { cover: 0.7 });
    track(s, 5, 4, { drawing: "bubble", size: 0.3 });
    hit(s, cast, 8, 0.85);
    home(s, 8, 0.76, 4);
  },
  /** The water draws back, and returns as a breaker with the actor on its crest. */
  RIPTIDE_RUSH(s, cast) {
    windUp(s.sound(0, "Water Charge", 100, 80).sound(14, "Liquidation4"), 7, 0.2);
    for (let i = 0; i < 5; i++)
      fly(s, i, 5, { drawing: "streak", size: 0.7 }, { start: 0.9, end: -0.1, side: spread(i) * 20 - 14 });
    s.actor(7, 10, (k) => ({ along: -0.2 + ease.in(k), y: -32 * soon(k) * fading(k), turn: -14 }));
    s.draw(7, 13, (k, i) => [
      way(-0.3 + 1.3 * ease.in(Math.min(1, k * 1.3)), -2),
      { drawing: "wave", frame: i, size: 0.7 + 0.6 * k, cover: fading(k) },
    ]);
    circle(s, 18, 10, on, 9, { drawing: "piece", size: 0.7, turn: 90 }, { reach: [14, 62], pointing: true });
    hit(s, cast, 17, 1.3);
    home(s, 17, 0.8, 24);
  },
  /** A stream coils into a lance, which goes in at the front and out at the back. */
  RIVER_LANCE(s, cast) {
    circle(
      s.sound(0, "Water Charge").sound(10, "Horn"),
      0,
      8,
      by,
      7,
      { drawing: "piece", size: 0.6 },
      { reach: [44, 8], turns: 1, y: -22, flat: 0.6 },
    );
    windUp(s, 9);
    show(s, 4, 7, by(4, -22), { drawing: "horn", size: 0.55, wide: 2.2, turn: 14 });
    fly(s, 9, 9, { drawing: "horn", size: 0.55, wide: 2.2 }, { end: 1.8 });
    for (const [i, share] of [0.45, 0.7, 1.3].entries())
      flare(s, 11 + i * 2, 8, way(share), { drawing: "ring", size: 0.7, wide: 0.4, turn: SLOPE });
    hit(s, cast, 13, 1.1);
  },
  /** A fall comes down on the target, and the actor swims up it. */
  WATERFALL(s, cast) {
    windUp(s.sound(2, "Rain").sound(11, "Liquidation1"), 4);
    for (const x of [-16, 16, 0])
      show(s, 2, 21, on(x, -22), { drawing: "beam", size: 0.8, wide: 1.35, turn: 90, cover: 0.75 });
    circle(s, 5, 18, on, 5, { drawing: "puff", size: 0.4 }, { reach: [20, 34], flat: 0.15, y: GROUND, turns: 0.6 });
    run(s, 5, 6, (k) => ({ y: 16 * k }));
    s.actor(11, 7, (k) => ({ along: 0.9, y: 16 - 64 * k, turn: 60 }));
    hit(s, cast, 13, 1.05).target(14, 9, (k) => ({ y: -26 * ease.there(k) }));
    s.actor(18, 8, (k) => ({ along: 0.9 * (1 - k), y: -48 * (1 - k * k), turn: 60 + 300 * k }));
  },
  /** Two jets twist into one rope of water that pushes the target away. */
  HYDRO_PUMP(s, cast) {
    crouch(s.sound(0, "Water Charge").sound(6, "Liquidation4"), 0, 6);
    rise(s, 0, by, 3, { drawing: "bubble", size: 0.3 });
    ray(s, 6, 18, 0.55);
    for (let i = 0; i < 20; i++) {
      s.draw(6 + i * 0.6, 7, (k) => [
        way(0.12 + 0.88 * k, (i % 2 ? 16 : -16) * Math.sin(k * 7)),
        { drawing: "orb", size: 0.45 },
      ]);
    }
    for (const at of [10, 14, 18]) flare(s, at, 6, on(8, -4), { drawing: "burst", size: 1.1, turn: at * 20 });
    brace(s, 6, 18, 0.1);
    s.target(10, 13, (k) => ({ along: -0.2 * k, turn: -20 * k }));
    hit(s, cast, 23, 1.3);
  },
  /** One ball of water as large as itself; the shot throws it back, and it rains afterwards. */
  HYDRO_CANNON(s, cast) {
    s.dusk(0, 22, 0.75).sound(0, "Water Charge", 100, 70).sound(12, "Explosion", 80, 120);
    s.draw(0, 12, (k, i) => [way(0.2), { drawing: "orb", frame: i, size: 0.2 + 1.4 * k }]).hold(11, 3);
    circle(s, 0, 11, (x, y) => by(x + 26, y - 13), 8, { drawing: "piece", size: 0.5 }, { reach: [60, 20], turns: 0.4 });
    flare(s, 12, 7, way(0.25), { drawing: "ring", size: 1.5, wide: 0.4, turn: SLOPE });
    s.actor(12, 14, (k) => ({ along: -0.4 * soon(k, 5) * (1 - k), turn: 25 * (1 - k) }));
    fly(s, 12, 5, { drawing: "orb", size: 1.6 }, { start: 0.2 });
    sprout(s, 18, 11, underTarget(0), { drawing: "pillar", size: 1.3, wide: 1.5 });
    rise(s, 22, on, 6, { drawing: "piece", size: 0.5 }, -70);
    hit(s, cast, 17, 1.6);
  },
  /** A wheel of pearls opens behind it, and each one becomes a ray. */
  ORIGIN_PULSE(s, cast) {
    aglow(s.dusk(0, 28, 0.85).sound(0, "Water Charge", 100, 70).sound(12, "Beam"), cast, 0, 24);
    circle(s, 0, 24, by, 10, { drawing: "orb", size: 0.32 }, { reach: [10, 52], turns: 0.3, y: -14 });
    show(s, 2, 22, by(0, -14), { drawing: "seal", size: 0.9, behind: true }, 90);
    for (let i = 0; i < 12; i++) {
      s.draw(11 + i, 5, (k) => [
        way(0.1 + 0.9 * k, spread(i) * 56 * (1 - k)),
        { drawing: "streak", size: 1.2, wide: 0.6, turn: SLOPE - spread(i) * 22 },
      ]);
      if (i % 4 === 0) tap(s, cast, 15 + i, around(i, 14));
    }
    hit(s, cast, 27, 1.4);
  },
  /** The sea rises over the whole field, and one long wave runs across it. */
  SURF(s, cast) {
    s.sound(0, "Water Charge", 100, 70)
      .sound(9, "Rain", 100, 70)
      .actor(0, 22, (k) => ({ y: -26 * ease.there(k), turn: 10 * Math.sin(k * 9) }));
    for (let i = 0; i < 7; i++) {
      s.draw(0, 24, (k, n) => {
        const swell = Math.max(0, 1 - Math.abs(k * 8 - i - 0.5) / 2);
        return [
          way(i * 0.26 - 0.2, 22 * swell - 26),
          { drawing: "wave", frame: n + i, size: (0.6 + 0.7 * swell) * soon(k, 5), cover: fading(k) },
        ];
      });
    }
    hit(s, cast, 16, 1.15);
  },
};
