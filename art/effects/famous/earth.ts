import { hit, tap } from "../hit";
import { ease } from "../score";
import { GROUND, shake, SLOPE, spread, white, windUp } from "../strokes";
import {
  aglow,
  brace,
  by,
  circle,
  crouch,
  escort,
  fall,
  flare,
  fly,
  GONE,
  home,
  on,
  type Plays,
  ray,
  run,
  SHADOW,
  show,
  soon,
  sprout,
  suffer,
  track,
  underTarget,
  underWay,
  way,
} from "./staging";

export const EARTH: Plays = {
  ground: {
    /** The whole ground heaves in waves, and slabs of it stand up. */
    EARTHQUAKE(s, cast) {
      s.sound(6, "Stomp")
        .sound(8, "Ground Charge", 100, 70)
        .actor(0, 6, (k) => ({ y: -26 * ease.there(k * 0.95) }))
        .hold(3, 2);
      s.actor(6, 18, (k, i) => ({ y: 3 * shake(i) * (1 - k) })).target(9, 14, (_k, i) => ({
        y: -16 * Math.abs(Math.sin(i * 0.7)),
        turn: 14 * shake(i),
      }));
      for (const at of [6, 11, 16])
        flare(s, at, 9, way(0.3, -22), { drawing: "ring", size: 1.1, wide: 4, behind: true });
      for (let i = 0; i < 6; i++) {
        show(s, 7 + i, 22 - i, way(i * 0.27 - 0.1, -26), { drawing: "crack", size: 0.9, behind: true });
        sprout(s, 8 + i * 2, 9, underWay(0.25 + i * 0.2), {
          drawing: "boulder",
          size: 0.4 + (i % 2) * 0.15,
          turn: i * 70,
        });
      }
      hit(s, cast, 23, 1.25);
    },
    /** Dives under; a molehill runs across; up it comes. */
    BURROW_STRIKE(s, cast) {
      s.sound(0, "Dig2")
        .sound(12, "Emerge")
        .actor(0, 4, (k) => ({ tall: 1 - 0.9 * k, y: 22 * k }))
        .actor(4, 9, () => GONE);
      flare(s, 1, 7, by(0, 16), { drawing: "burst", size: 0.7 });
      track(s, 4, 8, { drawing: "piece", size: 0.6 });
      fly(s, 4, 9, { drawing: "puff", frame: 0, size: 0.45, turn: 0 }, { lift: -14, side: -18 });
      s.actor(13, 4, (k) => ({ along: 0.88, y: 20 - 40 * k, tall: 0.5 + 0.7 * k }));
      hit(s, cast, 14, 0.9).target(15, 8, (k) => ({ y: -18 * ease.there(k) }));
      home(s, 17, 0.88, 24);
    },
    /** Stamps left, right, left, in a temper, and the target hops with every stamp. */
    STOMPING_TANTRUM(s, cast) {
      s.draw(0, 18, (_k, i) => [by(16, -26), { drawing: "vein", size: i & 2 ? 0.7 : 0.5 }]);
      for (let i = 0; i < 4; i++) {
        const side = i % 2 ? 1 : -1;
        s.sound(3 + i * 4, "Stomp", 60, 130 - i * 12).actor(i * 4, 4, (k) => ({
          y: -12 * ease.there(k),
          turn: 14 * side,
          tone: [30 * i, 0, 0, 0],
        }));
        flare(s, 3 + i * 4, 6, by(side * 24, GROUND - 4), { drawing: "burst", size: 0.5 });
        s.target(4 + i * 4, 4, (k) => ({ y: -(5 + i * 5) * ease.there(k) }));
      }
      show(s, 15, 12, on(0, GROUND), { drawing: "crack", behind: true });
      hit(s, cast, 19);
    },
    /** Rears up, and one great hoof comes down and leaves its print. */
    HOOF_STAMP(s, cast) {
      run(s.sound(0, "Accelerock1").sound(15, "Stomp"), 0, 7, (k, i) => ({ along: 0.55 * k, y: -6 * (i & 1) }));
      s.actor(7, 8, (k) => ({ along: 0.55, turn: 40 * ease.there(k * 0.9), y: -12 * ease.there(k) })).hold(11, 2);
      fall(s, 9, 7, 0, { drawing: "horseshoe", size: 0.9 });
      hit(s, cast, 15, 1.25).target(15, 7, (k) => ({ tall: 0.6 + 0.4 * k, y: 10 * (1 - k) }));
      show(s, 17, 12, on(0, GROUND), { drawing: "horseshoe", size: 0.36, wide: 3, behind: true });
      home(s, 15, 0.55);
    },
    /** Wave upon small wave creeps over the ground and closes round the target. */
    THOUSAND_WAVES(s, cast) {
      crouch(s.sound(0, "Ground Charge").sound(10, "Sand"), 0, 6);
      for (let i = 0; i < 14; i++)
        s.draw(3 + i * 0.8, 9, (k) => [
          way(0.1 + 0.85 * k, spread(i) * 20 * (1 - k) - 14),
          { drawing: "wave", frame: i, size: 0.34 },
        ]);
      circle(s, 13, 13, on, 8, { drawing: "wave", size: 0.36 }, { reach: [46, 18], turns: 1, flat: 0.35, y: 14 });
      s.target(14, 10, (k) => ({ y: 8 * k, tall: 1 - 0.25 * k }));
      hit(s, cast, 24, 1.2);
    },
    /** A sheaf goes up, and comes down as a forest of arrows. */
    THOUSAND_ARROWS(s, cast) {
      crouch(s.dusk(0, 24, 0.5).sound(4, "Whip").sound(12, "Hail"), 0, 4);
      for (let i = 0; i < 14; i++) {
        const [x, arrow] = [spread(i) * 46, { drawing: "arrow", size: 0.8, wide: 0.35 }] as const;
        s.draw(4 + i / 4, 5, (k) => [by(x * k, -20 - 110 * k), { ...arrow, turn: -x / 3 }]);
        fall(s, 10 + i * 0.8, 5, x, { ...arrow, turn: 195 }, -26);
        show(s, 15 + i * 0.8, 15 - Math.round(i * 0.8), on(x, 12 + (i % 3) * 5), { ...arrow, turn: 195 });
      }
      suffer(s, cast, 14, 11);
      hit(s, cast, 25, 1.2);
    },
    /** The ground splits over fire, and blades of cliff cross through the target. */
    PRECIPICE_BLADES(s, cast) {
      s.dusk(0, 26, 0.75)
        .sound(0, "Roar", 100, 70)
        .sound(15, "Guillotine2")
        .actor(0, 8, (k) => ({ tall: 1 + 0.2 * ease.there(k), tone: [120 * k, 20, 0, 0] }));
      track(s, 5, 8, { drawing: "torch", size: 0.3 });
      show(s, 10, 20, on(0, GROUND), { drawing: "crack", size: 1.4, behind: true });
      for (const [i, x] of [-26, 26, 0].entries()) {
        sprout(s, 14 + i * 4, 18 - i * 4, underTarget(x), {
          drawing: "crag",
          size: x ? 1.05 : 1.3,
          wide: 0.8,
          turn: x * 1.2,
        });
        if (x) tap(s, cast, 15 + i * 4);
      }
      hit(s, cast, 23, 1.5).target(24, 9, (k) => ({ y: -26 * ease.there(k) }));
    },
  },
  rock: {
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
        fly(
          s,
          10 + i * 2,
          6,
          { drawing: "boulder", size: 0.25 + i * i * 0.04 },
          { spin: 260, side: spread(i + 4) * 12 },
        );
      brace(s, 9, 16, 0.1);
      suffer(s, cast, 13, 11);
      hit(s, cast, 24, 1.4);
    },
  },
  steel: {
    /** A cogwheel as tall as a house rolls over the target and leaves it flat. */
    STEEL_ROLLER(s, cast) {
      show(s.sound(0, "Drill", 80, 70).sound(15, "Heavy Slam2"), 0, 7, by(), { drawing: "gear", size: 0.95 }, -90);
      s.actor(3, 24, (k) => ({ cover: k > 0.8 ? k : 0 }));
      fly(s, 6, 17, { drawing: "gear", size: 0.95 }, { start: 0, end: 1.7, spin: -520, side: -14 });
      track(s, 7, 9, { drawing: "crack", size: 0.4, behind: true });
      hit(s, cast, 15, 1.3).target(16, 13, (k) => ({
        tall: 0.25 + 0.75 * k ** 6,
        wide: 1.5 - 0.5 * k ** 6,
        y: 18 * (1 - k ** 6),
      }));
    },
    /** Spikes stand about the target, catch the light, and close. */
    SHINING_SPIKES(s, cast) {
      const spike = { drawing: "horn", size: 0.32, turn: 180 } as const;
      circle(s.sound(0, "Steel Charge"), 0, 8, by, 8, { ...spike, turn: 0 }, { reach: [8, 44], pointing: true });
      aglow(s, cast, 0, 8);
      circle(s.sound(12, "Steel Aura"), 8, 13, on, 8, spike, { reach: [52, 14], pointing: true });
      circle(s.hold(11, 3), 9, 5, on, 8, { drawing: "spark", size: 0.5 }, { reach: [50, 46] });
      hit(s, cast, 19, 1.1);
    },
    /** Four rivets in a square, each driven home with a clang. */
    HEAVY_RIVETS(s, cast) {
      windUp(s, 3, 0.05);
      for (let i = 0; i < 4; i++) {
        const [x, y] = [i % 2 ? 13 : -13, i < 2 ? -12 : 12];
        brace(s, 3 + i * 4, 4, 0.08);
        fly(s, 3 + i * 4, 4, { drawing: "rivet" }, { side: -y });
        tap(s, cast, 7 + i * 4, [x, y]);
        show(s, 7 + i * 4, 22 - i * 4, on(x, y), { drawing: "rivet", size: 0.8, turn: SLOPE });
      }
      hit(s, cast, 23, 1.05);
    },
    /** Its own plates fly off, melt into one light, and leave it grey. */
    STEEL_BEAM(s, cast) {
      circle(
        s.dusk(0, 26, 0.7).sound(0, "Steel Charge").sound(13, "Beam", 100, 80),
        0,
        6,
        by,
        8,
        { drawing: "piece" },
        { reach: [6, 46] },
      );
      circle(s, 6, 7, by, 8, { drawing: "piece" }, { reach: [46, 4], turns: 0.5 });
      s.actor(0, 32, (k) => ({ tone: [-50 * soon(k), -50 * soon(k), -40 * soon(k), soon(k)] }));
      ray(s, 13, 13, 0.9);
      for (let i = 0; i < 6; i++)
        fly(s, 13 + i * 1.5, 5, { drawing: "gear", size: 0.3 }, { spin: 300, side: spread(i) * 20 });
      brace(s, 13, 13, 0.14);
      suffer(s, cast, 16, 9);
      hit(s, cast, 25, 1.4);
    },
    /** The wished-for star has come: it hangs, cracks, and pours down. */
    DOOM_DESIRE(s, cast) {
      show(
        s.dusk(0, 24, 0.9).sound(0, "Wish", 100, 70).sound(12, "Beam"),
        0,
        24,
        on(0, -40),
        { drawing: "star", size: 0.6 },
        144,
      );
      for (const [i, x] of [-30, 30, -15, 15, 0].entries()) {
        show(s, 9 + i * 2, 16 - i * 2, on(x, -8), {
          drawing: "beam",
          size: x ? 0.2 : 0.7,
          wide: x ? 4 : 1.2,
          turn: 90,
        });
      }
      show(s, 5, 22, on(0, GROUND), { drawing: "seal", size: 0.3, wide: 3.6, behind: true });
      suffer(s, cast, 11, 12);
      hit(s, cast, 23, 1.5);
    },
    /** A shield as large as a gate ploughs across the field. */
    BEHEMOTH_BASH(s, cast) {
      show(s.dusk(0, 22, 0.6).sound(0, "Barrier").sound(19, "Heavy Slam2"), 0, 11, way(0.16), {
        drawing: "buckler",
        size: 1.2,
      });
      flare(s.hold(7, 3), 5, 5, way(0.2, 20), { drawing: "burst", size: 0.6 });
      run(s, 9, 10);
      escort(s, 9, 10, { drawing: "buckler", size: 1.2, turn: -10 }, 0.16);
      track(s, 12, 7, { drawing: "puff", size: 0.5 });
      hit(s, cast, 19, 1.5);
      show(s, 19, 5, way(0.9), { drawing: "buckler", size: 1.3, turn: -10 });
      home(s, 19);
    },
    /** A sword grows to the sky, and falls the whole way across. */
    BEHEMOTH_BLADE(s, cast) {
      aglow(s.dusk(0, 24, 0.8).sound(0, "Steel Charge").sound(14, "Guillotine2"), cast, 0, 18);
      s.draw(0, 11, (k) => [by(0, -20 - 36 * k), { drawing: "sword", size: 0.6 + 1.8 * k, turn: -45 }]).hold(10, 4);
      s.draw(11, 9, (k) => {
        const swing = ease.in(Math.min(1, k * 1.5));
        return [
          way(0.62 * swing, 56 * (1 - swing * swing)),
          { drawing: "sword", size: 2.4, turn: -45 - 70 * swing, fromFoe: "mirrored" },
        ];
      });
      show(s, 17, 12, on(), { drawing: "streak", size: 2.4, turn: 80 });
      hit(s, cast, 17, 1.5);
    },
    /** Leaps into the sun, and falls with it. */
    SUNSTEEL_STRIKE(s, cast) {
      crouch(s.dusk(0, 24, 0.8).sound(0, "Sun").sound(16, "Fire Charge"), 0, 4);
      s.actor(4, 12, (k) => ({ along: 0.2 * soon(k), y: -52 * soon(k), ...SHADOW }));
      show(s, 4, 14, by(28, -62), { drawing: "sun", size: 1.2, behind: true }, 90);
      s.actor(16, 5, (k) => ({ along: 0.2 + 0.6 * k, y: -52 * (1 - k), tone: white(0.9) }));
      s.draw(16, 6, (k) => [way(0.2 + 0.75 * k, 52 * (1 - k)), { drawing: "sun", size: 1.1, turn: 200 * k }]);
      circle(s, 22, 10, on, 8, { drawing: "torch", size: 0.4, turn: -90 }, { reach: [14, 58], pointing: true });
      hit(s, cast, 21, 1.5);
      home(s, 21, 0.8);
    },
  },
};
