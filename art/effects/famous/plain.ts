import { hit, tap } from "../hit";
import { ease } from "../score";
import { around, GROUND, shake, SLOPE, spread, white, windUp } from "../strokes";
import {
  aglow,
  brace,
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
  rise,
  run,
  show,
  soon,
  suffer,
  way,
} from "./staging";

export const PLAIN: Plays = {
  normal: {
    /** Two bounds, shoulder first, and a bump that sends both back. */
    TACKLE(s, cast) {
      windUp(s, 4);
      run(s.sound(4, "Agility", 70), 4, 6, (k) => ({ y: -9 * Math.abs(Math.sin(k * 6.3)), turn: -14 * k }));
      flare(s, 4, 7, by(-14, GROUND - 4), { drawing: "puff", size: 0.4 });
      hit(s, cast, 10, 0.85);
      home(s, 10);
    },
    /** A zigzag too quick for the eye, which sees only its corners. */
    QUICK_ATTACK(s, cast) {
      crouch(s.sound(2, "Extremespeed1"), 0, 3);
      for (const [i, side] of [28, -22, 20].entries()) {
        s.actor(3 + i * 3, 3, () => ({ along: 0.2 + i * 0.22, y: -side, wide: 1.3, tall: 0.8, cover: 0.6 }));
        show(s, 3 + i * 3, 8, way(0.1 + i * 0.22, i ? 0 : 12), {
          drawing: "streak",
          size: 0.8,
          turn: side > 0 ? 68 : -35,
        });
      }
      hit(s, cast, 12, 0.85);
      home(s, 12, 0.76, 0);
    },
    /** Left paw, right paw, and sparks from the claws. */
    SCRAPE(s, cast) {
      run(s.sound(4, "Scratch").sound(9, "Scratch", 100, 120), 0, 4, (k) => ({ along: 0.55 * k }));
      s.actor(4, 9, (k) => ({ along: 0.55, turn: 16 * Math.cos(k * 6.3) }));
      flare(s, 4, 7, on(-5, -3), { drawing: "claw", size: 0.6 });
      flare(s, 9, 7, on(5, 3), { drawing: "claw", size: 0.6, mirror: true });
      hit(s, cast, 13, 0.7);
      home(s, 13, 0.55);
    },
    /** A brawl in a cloud of dust, from which only fists and feet stick out. */
    THRASH(s, cast) {
      run(s.sound(0, "Roar", 70, 150), 0, 5, (_k, i) => ({ turn: 14 * shake(i) }));
      s.actor(5, 17, (_k, i) => ({ along: 0.86, turn: i * 50 }));
      circle(s, 5, 19, on, 6, { drawing: "puff", frame: 0, size: 0.7 }, { reach: [16, 22], turns: 1.5, flat: 0.7 });
      for (let i = 0; i < 4; i++) {
        show(s, 6 + i * 4, 5, on(...around(i, 40)), { drawing: i % 2 ? "foot" : "fist", size: 0.55, turn: i * 80 });
        tap(s, cast, 6 + i * 4, around(i + 5, 30));
      }
      hit(s, cast, 22, 1.2);
      home(s, 22, 0.86, 26);
    },
    /** Swells, blinks faster and faster, and is a column of smoke. */
    SELF_DESTRUCT(s, cast) {
      s.dusk(0, 20, 0.7).sound(16, "Explosion", 100, 75);
      s.actor(0, 16, (k) => ({
        wide: 1 + 0.4 * k,
        tall: 1 + 0.3 * k,
        tone: Math.sin(k * k * 26) > 0 ? [220, 20, 0, 0] : white(0.2),
      }));
      for (const at of [0, 7, 11, 14]) s.sound(at, "Trap", 50, 150 + at * 4);
      flare(s.hold(16, 3), 16, 8, by(), { drawing: "impact", size: 2.2 });
      flare(s, 17, 9, by(), { drawing: "ring", size: 4.5 });
      s.actor(16, 16, (k) => ({ tone: [-160, -160, -160, 1], tall: 0.8 + 0.2 * k }));
      rise(s, 19, by, 7, { drawing: "puff", size: 0.9 }, 90);
      hit(s, cast, 21, 1.5);
    },
    /** Rings line up like a barrel; a thread of light, then the whole flood through them. */
    HYPER_BEAM(s, cast) {
      aglow(s.dusk(0, 32, 0.85).sound(0, "Normal Charge").sound(15, "Beam", 100, 70), cast, 0, 15);
      for (let i = 0; i < 6; i++) {
        fly(s, i, 7, { drawing: "streak", size: 0.6 }, { start: 0.9, end: 0.12, lift: spread(i) * 36 });
      }
      s.draw(4, 12, (k, i) => [way(0.14), { drawing: "orb", frame: i, size: 0.9 * ease.there(0.9 * k) }]);
      for (let i = 0; i < 3; i++) {
        show(s, 5 + i * 2, 24, way(0.22 + i * 0.16), {
          drawing: "ring",
          frame: 4,
          size: 1.1 - i * 0.15,
          wide: 0.35,
          turn: SLOPE,
        });
      }
      ray(s, 10, 7, 0.08);
      ray(s, 15, 16, 1.35);
      brace(s, 15, 16, 0.2);
      suffer(s, cast, 18, 11, 5);
      hit(s, cast, 29, 1.6);
    },
    /** A crown of stars goes up, and comes down as a shower. */
    LUCARA_STARSTORM(s, cast) {
      aglow(s.dusk(0, 32, 0.85).sound(0, "Wish"), cast, 0, 14);
      circle(s, 0, 14, by, 5, { drawing: "star", size: 0.26 }, { reach: [10, 44], turns: 1, flat: 0.3, y: -34 });
      for (let i = 0; i < 8; i++) {
        fall(s, 11 + i * 2, 7, spread(i) * 44, { drawing: "rainbow", size: 0.3, wide: 2, turn: -50, cover: 0.7 }, -80);
        fall(s, 10 + i * 2, 7, spread(i) * 44, { drawing: "star", size: 0.3, turn: i * 30 }, -80);
        if (i % 2) tap(s, cast, 15 + i * 2, [spread(i) * 30, 6]);
      }
      fall(s, 26, 7, 0, { drawing: "star", size: 0.9 }, -60);
      hit(s, cast, 33, 1.4);
    },
  },
  fighting: {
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
      s.actor(5, 6, (k) => ({ along: 0.62, wide: 1 + 0.4 * k, tall: 1 + 0.5 * k, y: -14 * k, turn: 8 * k })).hold(
        10,
        3,
      );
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
      s.draw(7, 16, (k, i) => [
        way((i + 1) * 0.055, arc(k)),
        { drawing: "gear", size: 0.8, turn: -i * 50, cover: 0.8 },
      ]);
      show(s, 14, 10, way(0.45, -24), { drawing: "crack", size: 0.8 });
      hit(s, cast, 23, 1.5);
      home(s, 23, 0.88);
    },
  },
};
