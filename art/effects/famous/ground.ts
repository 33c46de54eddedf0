import { hit, tap } from "../hit";
import { ease } from "../score";
import { fading, GROUND, shake, spread } from "../strokes";
import {
  by,
  circle,
  crouch,
  fall,
  flare,
  fly,
  GONE,
  home,
  on,
  type Plays,
  run,
  show,
  sprout,
  suffer,
  track,
  underTarget,
  underWay,
  way,
} from "./staging";

export const EARTH: Plays = {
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
    for (const at of [6, 11, 16]) flare(s, at, 9, way(0.3, -22), { drawing: "ring", size: 1.1, wide: 4, behind: true });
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
  /** Kicks backwards like a dog, and the mud sticks in the target's face. */
  MUD_FLICK(s, cast) {
    s.sound(3, "Sand", 70, 140).actor(0, 10, (_k, i) => ({ wide: -1, turn: 12 * shake(i) }));
    for (let i = 0; i < 3; i++) {
      fly(s, 2 + i * 2, 7, { drawing: "puff", frame: 0, size: 0.22 }, { lift: 20 + i * 6, side: 8 });
      s.draw(9 + i * 2, 14 - i * 2, (k) => [
        on(i * 9 - 14, spread(i) * 6 - 8 + 8 * k * k),
        { drawing: "puff", size: 0.26, cover: fading(k) },
      ]);
    }
    hit(s, cast, 11, 0.55);
  },
};
