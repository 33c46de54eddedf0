import { hit, tap } from "../hit";
import { ease } from "../score";
import { fading, glow, GROUND, SLOPE, white } from "../strokes";
import { aglow, by, crouch, fall, flare, fly, GONE, home, on, type Plays, rise, run, show, soon, way } from "./staging";

export const FLYING: Plays = {
  /** Spreads wings of light, folds them, and skims through the target. */
  BRAVE_BIRD(s, cast) {
    s.dusk(0, 20, 0.55).sound(0, "Wing").sound(10, "Flying Charge", 100, 130);
    s.actor(0, 10, (k) => ({ y: -30 * soon(k, 2), along: -0.1 * k, tone: glow(cast, k) })).hold(8, 2);
    show(s, 2, 9, by(-8, -40), { drawing: "wings", size: 1.3, behind: true });
    s.actor(10, 9, (k) => ({
      along: 1.7 * k,
      y: -30 * (1 - k) ** 3,
      turn: SLOPE,
      tall: 0.7,
      wide: 1.3,
      tone: white(0.7),
    }));
    fly(s, 10, 9, { drawing: "comet", size: 1.3, cover: 0.8 }, { start: -0.1, end: 1.6 });
    hit(s, cast, 15, 1.35).actor(19, 9, (k) => ({
      along: -0.6 * (1 - soon(k, 1.4)),
      cover: soon(k),
      turn: 12 * (1 - k),
    }));
  },
  /** A somersault onto the target's head, a second one, and a neat landing. */
  ACROBATICS(s, cast) {
    crouch(s.sound(3, "Wing"), 0, 3);
    s.actor(3, 8, (k) => ({ along: k, y: -30 * ease.there(k) - 26 * k, turn: -360 * k }));
    s.actor(11, 7, (k) => ({
      along: 1,
      x: 12 * ease.there(k),
      y: -26 - 18 * ease.there(k),
      wide: Math.cos(k * 6.28),
    }));
    s.actor(18, 10, (k) => ({ along: 1 - k, y: -26 * (1 - k) - 30 * ease.there(k), turn: 720 * k }));
    tap(s, cast, 11, [0, -14]);
    hit(s, cast, 18, 1.2);
    show(s, 26, 6, by(18, -22), { drawing: "spark", size: 0.6 });
  },
  /** Peck, peck, a tug, and off with the fruit. */
  PLUCK(s, cast) {
    run(s, 0, 4, (k) => ({ along: 0.6 * k }));
    s.actor(4, 11, (_k, i) => ({ along: i % 4 < 2 ? 0.68 : 0.56, turn: i % 4 < 2 ? -22 : 6 }));
    s.draw(4, 10, (_k, i) => [way(i % 4 < 2 ? 0.88 : 0.76), { drawing: "horn", size: 0.3, turn: 10 }]);
    tap(tap(s, cast, 4, [-8, -6]), cast, 8, [-6, 6]);
    hit(s, cast, 12, 0.85).sound(23, "Bite", 60, 130);
    home(s, 15, 0.6);
    fly(s, 14, 12, { drawing: "apple" }, { start: 1, end: 0.05, lift: 34, spin: 360 });
  },
  /** Climbs out of sight; its shadow grows on the target; then it is there. */
  SKY_ATTACK(s, cast) {
    s.dusk(0, 22, 0.7).sound(0, "Wing").sound(11, "Screech", 60);
    s.actor(0, 5, (k) => ({ y: -170 * ease.in(k), tone: white(k), tall: 1.2 })).actor(5, 13, () => GONE);
    s.draw(5, 13, (k) => [
      on(0, GROUND),
      { drawing: "wings", size: 0.15 + 0.3 * k, wide: 3, cover: 0.5, behind: true },
    ]);
    rise(s, 3, by, 4, { drawing: "piece", size: 0.6 }, -60);
    fall(s, 11, 8, 0, { drawing: "wings", size: 1.7 });
    flare(s, 19, 8, on(0, GROUND), { drawing: "ring", size: 0.7, wide: 3 });
    hit(s, cast, 18, 1.5);
    home(s, 18, 0.9, 30);
  },
  /** Each note stands a step higher than the last, and the highest breaks over the target. */
  SONG_OF_HEIGHTS(s, cast) {
    s.actor(0, 18, (k) => ({ y: -14 * k * fading(k), tall: 1 + 0.12 * k }));
    for (let i = 0; i < 6; i++) {
      show(s.sound(i * 3, "Worry Seed2", 80, 80 + i * 16), i * 3, 21 - i * 3, way(0.15 + i * 0.16, 10 + i * 5), {
        drawing: "note",
        size: 0.6 + i * 0.12,
      });
    }
    for (let i = 0; i < 3; i++) fall(s, 14 + i * 2, 6, 0, { drawing: "arc", size: 0.8 + i * 0.2, turn: -90 });
    hit(s, cast, 21, 1.1);
  },
  /** Three beats of its wings, and each sends a curl of air. */
  GUSTY_BREEZE(s, cast) {
    s.sound(0, "Wing")
      .sound(6, "Wind", 70, 130)
      .actor(0, 12, (k) => ({ y: -8 * Math.abs(Math.sin(k * 9.4)) }));
    s.draw(0, 12, (_k, i) => [
      by(0, -12),
      { drawing: "wings", size: i & 2 ? 0.5 : 0.8, wide: i & 2 ? 1.7 : 1, behind: true },
    ]);
    for (let i = 0; i < 3; i++) fly(s, 2 + i * 3, 8, { drawing: "lash", size: 0.6 }, { side: i * 12 - 12, end: 1.2 });
    s.target(8, 6, (k) => ({ turn: -16 * k }));
    hit(s, cast, 14, 0.8);
  },
  /** A sickle of air whirls over, and the cut is seen only afterwards. */
  AIR_SLASH(s, cast) {
    s.sound(3, "Slash", 100, 120).actor(0, 7, (k) => ({ turn: 24 * Math.sin(k * 6.3) }));
    for (const late of [1, 0])
      fly(s, 4 + late, 8, { drawing: "arc", size: 0.8, cover: 1 - late / 2 }, { spin: -720, end: 1.5 });
    show(s.hold(13, 3), 11, 7, on(), { drawing: "streak", size: 1.2, turn: 14 });
    hit(s, cast, 15);
  },
  /** A funnel from the ground to the sky takes the target up, and drops it. */
  HURRICANE(s, cast) {
    aglow(s.dusk(0, 24, 0.6).sound(0, "Wind", 100, 70).sound(10, "Spin", 70, 70), cast, 0, 8);
    for (let i = 0; i < 6; i++) {
      s.draw(i / 2, 22, (k, n) => [
        way(0.3 + 0.7 * soon(k, 2.5) + 0.06 * Math.sin(n * 0.8 + i), i * 15 - 20),
        { drawing: "swirl", frame: n + i, size: 0.5 + i * 0.22, cover: fading(k) },
      ]);
    }
    s.target(7, 16, (k) => ({
      x: 20 * Math.sin(k * 15.7),
      y: -44 * Math.min(soon(k, 1.5), (1 - k) * 7),
      turn: 720 * k,
    }));
    hit(s, cast, 23, 1.3);
  },
};
