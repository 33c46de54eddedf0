import { hit, tap } from "../hit";
import { ease } from "../score";
import { around, fading, gather, glow, GROUND, shake, SLOPE, spread, white, windUp } from "../strokes";
import {
  aglow,
  by,
  circle,
  flare,
  fly,
  GONE,
  home,
  on,
  type Plays,
  rise,
  run,
  SHADOW,
  show,
  soon,
  sprout,
  suffer,
  underTarget,
  way,
} from "./staging";

export const MINDS: Plays = {
  psychic: {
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
  },
  ghost: {
    /** Shades are sucked into a ball of dark, which wobbles over and swallows the light. */
    SHADOW_BALL(s, cast) {
      s.dusk(0, 20, 0.4)
        .sound(0, "Ghost Charge")
        .sound(11, "Ball", 80, 70)
        .actor(0, 11, () => ({ tone: [-50, -60, -20, 0] }));
      circle(
        s,
        0,
        10,
        (x, y) => by(x + 24, y - 12),
        5,
        { drawing: "wraith", size: 0.5, turn: 180 },
        { reach: [52, 6], turns: 0.5, pointing: true },
      );
      s.draw(2, 9, (k) => [way(0.18), { drawing: "hole", size: 0.1 + 0.4 * k, turn: k * 300 }]).hold(10, 2);
      s.draw(11, 8, (k) => [
        way(0.18 + 0.82 * k, 9 * Math.sin(k * 9.4)),
        { drawing: "hole", size: 0.5, turn: k * 400 },
      ]);
      show(s, 20, 7, on(), { drawing: "hole", size: 0.95, behind: true }, 200);
      hit(s, cast, 19, 1.05);
    },
    /** A huge tongue, from toe to top, and a shiver after it. */
    LICK(s, cast) {
      s.sound(4, "Venom Drench", 80).actor(0, 14, (k) => ({ along: 0.5 * ease.there(k) }));
      s.draw(3, 10, (k) => [
        on(-14 + 14 * k, 30 - 46 * ease.both(k)),
        { drawing: "tongue", size: 0.7, turn: -30 + 40 * k },
      ]);
      s.target(5, 8, (k) => ({ tall: 1 + 0.3 * k, wide: 1 - 0.15 * k, y: -8 * k }));
      hit(s, cast, 13, 0.65).target(15, 10, (_k, i) => ({ x: i & 1 ? 2 : -2 }));
    },
    /** A sign is drawn about the target, candles light at its corners, and an eye looks out. */
    HEX(s, cast) {
      s.dusk(0, 20, 0.7)
        .sound(0, "Curse")
        .actor(0, 16, (k) => ({ turn: 7 * Math.sin(k * 12.6) }));
      show(s, 0, 21, on(), { drawing: "seal", size: 0.9 }, 135);
      for (let i = 0; i < 6; i++)
        show(s, 3 + i * 2, 18 - i * 2, on(42 * Math.cos(i * 1.047), 42 * Math.sin(i * 1.047) - 4), {
          drawing: "flame",
          size: 0.26,
        });
      show(s.hold(17, 3), 14, 7, on(), { drawing: "eye", size: 0.6 });
      s.target(6, 13, (k) => ({ tone: [-100 * k, -120 * k, -40 * k, k] }));
      hit(s, cast, 19);
    },
    /** The crockery floats up, trembles, and is thrown piece by piece. */
    POLTERGEIST(s, cast) {
      s.dusk(0, 24, 0.6)
        .sound(0, "Ghost Aura")
        .actor(0, 24, (k) => ({ cover: 1 - 0.7 * ease.there(k) }));
      for (const [i, drawing] of (["kettle", "urn", "mirror"] as const).entries()) {
        const [x, y] = (
          [
            [-50, -8],
            [48, -16],
            [-6, -42],
          ] as const
        )[i]!;
        s.draw(i, 12 + i * 3, (k, n) => [
          on(x + shake(n), GROUND + (y - GROUND) * soon(k, 2)),
          { drawing, turn: 12 * shake(n + i) },
        ]);
        s.draw(12 + i * 4, 3, (k) => [on(x * (0.8 - 0.8 * k), y * (0.8 - 0.8 * k)), { drawing, turn: 120 * k }]);
        if (i < 2) tap(s, cast, 14 + i * 4).sound(14 + i * 4, "Ice Hit", 50);
      }
      hit(s, cast, 23, 1.3);
    },
    /** Rises out of a pool of dark at the target's feet. */
    PHANTOM_FORCE(s, cast) {
      s.dusk(0, 16, 0.5)
        .sound(0, "Ghost Charge")
        .sound(8, "Emerge")
        .actor(0, 8, () => GONE);
      show(s, 0, 20, on(0, GROUND), { drawing: "hole", size: 0.3, wide: 3.6, behind: true });
      rise(s, 3, on, 5, { drawing: "wraith", size: 0.6, turn: 70 }, 60);
      s.target(3, 9, (k) => ({ y: 8 * k, tall: 1 - 0.2 * k }));
      s.actor(8, 5, (k) => ({ along: 0.9, y: 22 - 40 * k, tall: 0.2 + k, ...SHADOW }));
      hit(s, cast, 12, 1.2);
      home(s, 13, 0.9, 20);
    },
    /** Eyes and wings open in the dark behind the target, and the dark tears. */
    SHADOW_FORCE(s, cast) {
      s.dusk(0, 20, 0.95)
        .sound(2, "Glare")
        .sound(12, "Claw", 100, 70)
        .actor(0, 24, (k) => ({ cover: k > 0.8 ? k : 0 }));
      show(s, 3, 15, on(0, -14), { drawing: "wings", size: 1.7, behind: true });
      show(s.hold(8, 3), 0, 14, on(0, -34), { drawing: "eyes", size: 0.6 });
      for (const mirror of [false, true]) flare(s, mirror ? 14 : 11, 9, on(), { drawing: "claw", size: 1.4, mirror });
      hit(s, cast, 17, 1.45);
    },
    /** A host of the dead lines up, and rides through the target. */
    ASTRAL_BARRAGE(s, cast) {
      aglow(s.dusk(0, 26, 0.85).sound(0, "Curse").sound(10, "Ghost Charge"), cast, 0, 14);
      for (let i = 0; i < 10; i++) {
        const [start, side] = [(i % 3) * 0.14 - 0.2, spread(i) * 36 + 14];
        show(s, i / 2, 12 + Math.round(i / 2), way(start, side), { drawing: "wraith", size: 0.75 });
        s.draw(10 + i, 8, (k) => [
          way(start + 1.7 * k, side * (1 - 1.4 * k)),
          { drawing: "wraith", size: 0.75, wide: 1.4, turn: SLOPE },
        ]);
        if (i % 3 === 0) tap(s, cast, 15 + i, around(i, 14));
      }
      hit(s, cast, 27, 1.4);
    },
    /** The moon is eaten to a ring, and what is left of its light comes down. */
    MOONGEIST_BEAM(s, cast) {
      s.dusk(0, 26, 0.95)
        .sound(0, "Ghost Aura")
        .sound(13, "Beam", 100, 80)
        .actor(0, 26, (k) => ({ y: -14 * ease.there(k), ...SHADOW }));
      show(s, 0, 26, way(0.22, 52), { drawing: "moon", size: 0.8 });
      s.draw(3, 22, (k) => [
        way(0.22 - 0.25 * (1 - soon(k, 2.2)), 52),
        { drawing: "hole", size: 0.66, cover: soon(k) },
      ]).hold(12, 3);
      for (let i = 0; i < 3; i++)
        show(s, 13 + i, 12 - i, way(0.45 + i * 0.22, 37 - i * 15), {
          drawing: "beam",
          size: 0.5 + i * 0.2,
          wide: 0.7 - i * 0.12,
        });
      suffer(s, cast, 15, 10);
      hit(s, cast, 25, 1.4);
    },
  },
  dark: {
    /** Points behind the target, which looks; and is felled with its own fist. */
    FOUL_PLAY(s, cast) {
      s.sound(0, "Taunt2", 70).actor(0, 9, (k) => ({ y: -6 * Math.abs(Math.sin(k * 6.3)) }));
      s.draw(1, 10, (_k, i) => [on(40 + 3 * shake(i), -20), { drawing: "arrow", turn: -90, size: 0.6 }]);
      s.target(6, 12, (k) => ({ wide: 1 - 2 * soon(k, 4) }));
      s.draw(11, 9, (k) => [
        on(44 * Math.cos(k * 4.4) * (1 - k * k), -40 * ease.there(k)),
        { drawing: "fist", turn: 200 * k },
      ]);
      hit(s, cast, 19, 1.1);
    },
    /** Bows under a white flag, and the spikes come from below. */
    FALSE_SURRENDER(s, cast) {
      s.sound(0, "Fake Tears", 70).actor(0, 15, (k) => ({ turn: -24 * soon(k), tall: 0.88 }));
      s.draw(0, 15, (k) => [by(22, -24), { drawing: "flag", turn: 20 * Math.sin(k * 12) }]);
      s.dusk(13, 24, 0.7)
        .sound(16, "Slash")
        .actor(15, 9, () => SHADOW);
      show(s, 15, 9, by(4, -8), { drawing: "eyes", size: 0.35 });
      for (const x of [-22, 22, 0])
        sprout(s, 16, 11, underTarget(x), { drawing: "crag", size: 0.8, wide: 0.6, turn: x });
      hit(s, cast, 19, 1.05);
    },
    /** Jaws close, worry their catch, and a lock snaps on them. */
    JAW_LOCK(s, cast) {
      windUp(s.sound(6, "Bite").sound(18, "Trap"), 4);
      run(s, 4, 3, (k) => ({ along: 0.5 * k }));
      home(s, 7, 0.5, 0);
      hit(s, cast, 8).target(10, 8, (_k, i) => ({ x: 6 * shake(i) }));
      for (const [drawing, side] of [
        ["upperJaw", -1],
        ["lowerJaw", 1],
      ] as const) {
        s.draw(2, 26, (k, i) => [
          on(i > 7 && i < 16 ? 6 * shake(i) : 0, side * Math.max(10, 40 - i * i)),
          { drawing, size: 0.85, cover: fading(k) },
        ]);
      }
      show(s.hold(20, 4), 17, 11, on(0, 4), { drawing: "padlock" });
    },
    /** Cut after cut from all sides, whose splinters stay on the ground. */
    CEASELESS_EDGE(s, cast) {
      s.dusk(0, 22, 0.7).actor(0, 22, (k) => ({ cover: 1 - soon(k, 5) }));
      for (let i = 0; i < 7; i++) {
        show(s.sound(4 + i * 2, "Slash", 50, 100 + i * 8), 4 + i * 2, 18 - i * 2, on(...around(i, 8)), {
          drawing: "streak",
          size: 1.3,
          turn: i * 77,
          light: true,
        });
        flare(s, 4 + i * 2, 4, on(), { drawing: "slash", turn: i * 77 });
        show(s, 23, 12, on(spread(i) * 44, GROUND), { drawing: "piece", size: 0.5, turn: i * 50 });
      }
      suffer(s, cast, 4, 17, 2);
      hit(s, cast, 21, 1.1);
    },
  },
};
