import { hit } from "../hit";
import { ease } from "../score";
import { fading, gather, glow, GROUND, SLOPE, white } from "../strokes";
import {
  aglow,
  by,
  circle,
  flare,
  fly,
  GONE,
  on,
  type Plays,
  rise,
  show,
  soon,
  sprout,
  suffer,
  underTarget,
  way,
} from "./staging";

export const PSYCHIC: Plays = {
  /** A great hand of thought lifts the target, turns it over, and dashes it down. */
  PSYCHIC(s, cast) {
    aglow(s.dusk(0, 22, 0.55).sound(0, "Psychic Charge").sound(9, "Psychic Aura"), cast, 0, 21);
    for (const at of [0, 4]) flare(s, at, 7, by(0, -12), { drawing: "ring", size: 0.9 });
    const height = (k: number) => -26 * Math.min(soon(k), (1 - k) * 7);
    s.draw(5, 17, (k) => [
      on(0, height(k) + 4),
      { drawing: "palm", size: 1.7, cover: 0.6, turn: 10 * Math.sin(k * 9) },
    ]);
    s.target(5, 17, (k) => ({ y: height(k), turn: 180 * ease.both(k), tone: glow(cast, 1) }));
    hit(s, cast, 22, 1.15);
  },
  /** A thought spirals out of its head, and blows the target's away. */
  MIND_GUST(s, cast) {
    show(s.sound(0, "Psychic Charge", 80, 130).sound(7, "Wind", 70), 0, 9, by(4, -26), {
      drawing: "swirl",
      size: 0.55,
    });
    for (let i = 0; i < 4; i++)
      fly(
        s,
        6 + i * 2,
        9,
        { drawing: "swirl", size: 0.5 + i * 0.12, turn: SLOPE + 90 },
        { lift: i % 2 ? 14 : -8, end: 1.3 },
      );
    s.target(11, 7, (k) => ({ turn: -24 * soon(k), along: -0.1 * k }));
    circle(s, 18, 10, on, 3, { drawing: "star", size: 0.14 }, { reach: [18, 22], turns: 1, flat: 0.3, y: -24 });
    hit(s, cast, 18, 0.9);
  },
  /** An eye opens over the target, which folds in on itself. */
  INWARD_GAZE(s, cast) {
    aglow(s.dusk(0, 22, 0.85).sound(0, "Mind Reader").sound(10, "Psychic Charge", 100, 70), cast, 0, 18, 0.6);
    s.draw(0, 22, (k) => [
      way(0.55, 26),
      { drawing: "eye", size: 0.9 * soon(k + 0.03), wide: 1 / soon(k + 0.03), cover: fading(k) },
    ]).hold(8, 3);
    for (const at of [8, 11, 14]) s.draw(at, 7, (k) => [on(), { drawing: "ring", frame: 4, size: 1.3 - 1.2 * k }]);
    s.target(9, 12, (k) => ({ wide: 1 - 0.8 * k, tall: 1 - 0.8 * k, turn: 180 * k * k }));
    hit(s, cast, 21, 1.3);
  },
  /** The hour that was foreseen strikes: lights that were waiting all round fall in. */
  FUTURE_SIGHT(s, cast) {
    show(s.dusk(0, 20, 0.75).sound(0, "Curse", 80, 150), 0, 18, on(), { drawing: "dial", size: 1.1 }, -30);
    for (let i = 0; i < 12; i++) {
      const [x, y] = [Math.sin(i * 0.524), -Math.cos(i * 0.524)];
      s.draw(i, 19 - i, (_k, n) => [
        on(...([x, y].map((part) => part * Math.min(46, (18 - i - n) * 12)) as [number, number])),
        { drawing: "orb", size: 0.3 },
      ]);
    }
    hit(s, cast, 19, 1.4);
  },
  /** The sleeper's dream floats over in a bubble, and is eaten. */
  DREAM_EATER(s, cast) {
    s.dusk(0, 24, 0.7).sound(0, "Sleep", 70).sound(21, "Bite");
    const dream = (k: number) => way(1 - 0.8 * ease.in(k), 30 * soon(k) * (1 - 0.6 * k));
    s.draw(0, 22, (k) => [dream(k), { drawing: "bubble", size: 1.2 * soon(k) }]);
    s.draw(2, 20, (k) => [dream(0.1 + 0.9 * k), { drawing: "zed", size: 0.6, turn: 14 * Math.sin(k * 9) }]);
    hit(s, cast, 8);
    for (const [drawing, side] of [
      ["upperJaw", 1],
      ["lowerJaw", -1],
    ] as const) {
      s.draw(15, 11, (k, i) => [
        way(0.2, 12 + side * Math.min(30, Math.max(8, 58 - i * 8))),
        { drawing, size: 0.7, cover: fading(k) },
      ]);
    }
    s.actor(22, 7, (k) => ({ wide: 1.2 - 0.2 * k, tone: glow(cast, 1 - k) }));
  },
  /** A drop of light sinks into the ground, and comes up as a geyser. */
  PHOTON_GEYSER(s, cast) {
    gather(s.dusk(0, 26, 0.9).sound(0, "Psychic Charge").sound(15, "Beam", 100, 120), cast, 6);
    fly(s, 6, 7, { drawing: "spark", size: 0.7 }, { lift: 30, side: -GROUND, spin: 180 });
    flare(s, 12, 6, on(0, GROUND), { drawing: "ring", size: 0.4, wide: 3.4 });
    show(s, 15, 13, on(0, -26), { drawing: "rainbow", size: 1.5, wide: 0.75, turn: 90, cover: 0.7 });
    sprout(s, 15, 13, underTarget(0), { drawing: "pillar", size: 1.3, wide: 0.7 });
    rise(s, 16, on, 8, { drawing: "spark", size: 0.5 }, 90);
    s.target(15, 10, (k) => ({ y: -28 * soon(k), tone: white(1) }));
    hit(s, cast, 25, 1.35);
  },
  /** Steps into one hole, and out of another behind the target. */
  HYPERSPACE_HOLE(s, cast) {
    show(s.sound(2, "Teleport").sound(11, "Emerge"), 0, 26, by(34, -4), { drawing: "hole", size: 0.75, wide: 0.45 });
    s.actor(2, 6, (k) => ({ x: 34 * k, wide: 1 - k })).actor(8, 4, () => GONE);
    show(s, 7, 15, on(50, -4), { drawing: "hole", size: 0.75, wide: 0.45 });
    s.actor(12, 9, (k) => ({ along: 1, x: 50 - 32 * ease.there(k), wide: -ease.there(k) }));
    s.actor(21, 5, (k) => ({ x: 34 * (1 - k), wide: k }));
    hit(s, cast, 15, 1.1);
  },
  /** One white ray goes into a prism, and all the colours come out. */
  PRISMATIC_LASER(s, cast) {
    s.dusk(0, 28, 0.95).sound(0, "Psychic Charge").sound(12, "Beam", 100, 90);
    s.actor(0, 27, (k) => ({ tone: white(soon(k) * fading(k)) }));
    circle(s, 0, 9, by, 6, { drawing: "prism", size: 0.35 }, { reach: [48, 10], turns: 0.5 });
    show(s, 8, 19, way(0.2), { drawing: "streak", size: 1.2, wide: 0.5, turn: SLOPE });
    for (const fan of [-1, 1, 0]) {
      s.draw(12, 15, (k) => {
        const open = fan * (1 - ease.in(k));
        return [
          way(0.74, open * 18),
          { drawing: "rainbow", size: 0.5, wide: 2.1, turn: SLOPE + open * 18, cover: 0.85 },
        ];
      });
    }
    show(s, 3, 25, way(0.4), { drawing: "prism" });
    suffer(s, cast, 14, 13);
    hit(s, cast, 27, 1.6);
  },
  /** A small hand of thought floats over, and flicks the target's brow. */
  MIND_NUDGE(s, cast) {
    aglow(s.sound(0, "Psychic Charge", 70, 140), cast, 0, 9);
    fly(s, 1, 8, { drawing: "palm", size: 0.5, turn: 0, cover: 0.8 }, { lift: 14, side: 12, end: 0.8 });
    s.draw(9, 6, (k) => [on(-28 + 18 * ease.in(k), -18), { drawing: "palm", size: 0.5, turn: 30 - 110 * ease.in(k) }]);
    hit(s, cast, 14, 0.75).target(15, 11, (k) => ({ turn: -24 * Math.cos(k * 9) * (1 - k) }));
  },
};
