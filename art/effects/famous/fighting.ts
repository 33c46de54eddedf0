import { hit } from "../hit";
import { ease } from "../score";
import { GROUND, shake, windUp } from "../strokes";
import {
  aglow,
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
  ray,
  run,
  show,
  soon,
  way,
} from "./staging";

export const FIGHTING: Plays = {
  /** The fist sticks, pumps, and comes back full. */
  DRAIN_PUNCH(s, cast) {
    windUp(s.sound(6, "Punch").sound(18, "Heal", 70), 4);
    fly(s, 4, 4, { drawing: "fist", turn: 0, size: 0.8 }, { end: 0.85 });
    hit(s, cast, 8);
    s.draw(8, 10, (_k, i) => [way(0.85), { drawing: "fist", size: 0.9 + 0.12 * shake(i) }]);
    circle(s, 10, 8, on, 6, { drawing: "orb", size: 0.25 }, { reach: [40, 6] });
    fly(s, 18, 6, { drawing: "orb", size: 0.9 }, { start: 0.85, end: 0 });
    s.actor(23, 7, (k) => ({ tone: [30, 130 * (1 - k), 40, 0], tall: 1.14 - 0.14 * k }));
  },
  /** Rears up twice as broad, and tips over on the target like a wall. */
  BODY_PRESS(s, cast) {
    run(s.sound(5, "Block").sound(15, "Heavy Slam2"), 0, 5, (k) => ({ along: 0.62 * k }));
    s.actor(5, 6, (k) => ({ along: 0.62, wide: 1 + 0.4 * k, tall: 1 + 0.5 * k, y: -14 * k, turn: 8 * k })).hold(10, 3);
    s.actor(11, 9, (k) => ({
      along: 0.62 + 0.3 * soon(k, 2),
      wide: 1.4,
      tall: 1.5,
      y: -12,
      turn: -80 * ease.in(Math.min(1, k * 2)),
    }));
    hit(s, cast, 15, 1.1).target(15, 10, (k) => ({
      tall: 0.35 + 0.65 * k ** 4,
      wide: 1.4 - 0.4 * k,
      y: 16 * (1 - k ** 4),
    }));
    home(s, 20, 0.9);
  },
  /** Slides in flat, and the target's legs go up. */
  LOW_SWEEP(s, cast) {
    crouch(s.sound(7, "Kick"), 0, 4, 0.3);
    run(s, 4, 5, () => ({ tall: 0.7, y: 10, turn: 20 }));
    s.draw(6, 7, (k) => [on(-40 + 70 * k, GROUND - 4), { drawing: "foot", size: 0.7, turn: -90 }]);
    show(s, 7, 8, on(0, GROUND - 2), { drawing: "swirl", size: 0.5, wide: 2.2 });
    hit(s, cast, 10, 0.8).target(11, 12, (k) => ({ turn: 360 * ease.out(k), y: -24 * ease.there(k) }));
    home(s, 9);
  },
  /** A long stillness in which all draws into the fist; then it is there. */
  FOCUS_PUNCH(s, cast) {
    aglow(s.dusk(0, 20, 0.9).sound(0, "Focus").sound(16, "Punch", 100, 70), cast, 0, 15, 0.5);
    circle(s, 0, 12, by, 10, { drawing: "streak", size: 0.45 }, { reach: [80, 14], pointing: true });
    show(s, 5, 10, way(0.16), { drawing: "fist", size: 0.6 });
    show(s.hold(13, 4), 11, 4, way(0.2, 8), { drawing: "spark", size: 1.2 });
    ray(s, 14, 8, 0.25);
    home(s, 15, 0.7, 0);
    hit(s, cast, 17, 1.6);
    show(s, 15, 9, on(), { drawing: "fist", size: 1.9 });
  },
  /** Out over the top of the picture, and down heel first. */
  HIGH_JUMP_KICK(s, cast) {
    crouch(s.sound(5, "Wing").sound(17, "Kick", 100, 80), 0, 5, 0.3);
    s.actor(5, 5, (k) => ({ along: 0.3 * k, y: -170 * ease.out(k), tall: 1.3, wide: 0.8 }));
    flare(s, 5, 8, by(0, GROUND), { drawing: "ring", size: 0.4, wide: 3 });
    show(
      s.actor(10, 4, () => GONE),
      10,
      5,
      on(-56, -44),
      { drawing: "spark", size: 0.8 },
      90,
    );
    s.actor(14, 5, (k) => ({ along: 0.4 + 0.42 * k, y: -90 * (1 - k) - 10, turn: 50 }));
    fall(s, 14, 6, 0, { drawing: "foot", size: 1.1, turn: -140 }, -60);
    hit(s, cast, 19, 1.4);
    home(s, 19, 0.82, 36);
  },
  /** Becomes a wheel, bounces once, and comes down like a comet. */
  COLLISION_COURSE(s, cast) {
    const arc = (k: number) => 56 * Math.abs(Math.sin(k * 6.28)) * (0.4 + 0.6 * k);
    s.dusk(0, 24, 0.6).sound(0, "Spin").sound(14, "Stomp");
    s.actor(0, 23, (k, i) => ({
      turn: -i * 60,
      along: Math.max(0, i - 6) * 0.055,
      y: i > 6 ? -arc((i - 6) / 16) : 0,
      wide: 1 - 0.2 * k,
      tall: 1 - 0.2 * k,
    }));
    show(s, 0, 7, by(), { drawing: "gear", size: 0.8, cover: 0.8 }, -300);
    s.draw(7, 16, (k, i) => [way((i + 1) * 0.055, arc(k)), { drawing: "gear", size: 0.8, turn: -i * 50, cover: 0.8 }]);
    show(s, 14, 10, way(0.45, -24), { drawing: "crack", size: 0.8 });
    hit(s, cast, 23, 1.5);
    home(s, 23, 0.88);
  },
};
