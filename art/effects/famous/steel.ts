import { hit, tap } from "../hit";
import { ease } from "../score";
import { GROUND, SLOPE, spread, white, windUp } from "../strokes";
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
  SHADOW,
  show,
  soon,
  suffer,
  track,
  way,
} from "./staging";

export const STEEL: Plays = {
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
};
