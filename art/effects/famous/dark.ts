import { hit, tap } from "../hit";
import { ease } from "../score";
import { around, fading, GROUND, shake, spread, windUp } from "../strokes";
import {
  by,
  circle,
  flare,
  home,
  on,
  type Plays,
  run,
  SHADOW,
  show,
  soon,
  sprout,
  suffer,
  underTarget,
} from "./staging";

export const DARK: Plays = {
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
    for (const x of [-22, 22, 0]) sprout(s, 16, 11, underTarget(x), { drawing: "crag", size: 0.8, wide: 0.6, turn: x });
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
  /** Jaws as wide as a gate chew twice, and crumbs fly. */
  CRUNCH(s, cast) {
    windUp(s.dusk(0, 18, 0.4).sound(7, "Bite", 100, 80).sound(13, "Bite", 100, 65), 5);
    const gap = (i: number) => [30, 36, 40, 42, 42, 36, 22, 10, 12, 26, 32, 30, 18][i] ?? 6;
    s.target(7, 3, () => ({ tall: 0.6, wide: 1.2 }));
    tap(s, cast, 7);
    hit(s, cast, 13, 1.05);
    s.draw(0, 19, (k, i) => [on(0, -gap(i)), { drawing: "upperJaw", size: 1.15, cover: fading(k) }]);
    s.draw(0, 19, (k, i) => [on(0, gap(i)), { drawing: "lowerJaw", size: 1.15, cover: fading(k) }]);
    circle(s, 14, 9, on, 8, { drawing: "piece", size: 0.5 }, { reach: [24, 62], flat: 0.6, pointing: true });
  },
  /** A black heart beats three times, and each beat spreads as a ring of sickles. */
  DARK_PULSE(s, cast) {
    s.dusk(0, 20, 0.35).actor(0, 18, (_k, i) => ({
      ...SHADOW,
      wide: i % 5 < 2 ? 1.15 : 1,
      tall: i % 5 < 2 ? 1.15 : 1,
    }));
    for (const at of [0, 5, 10]) {
      circle(
        s.sound(at, "Dark Aura", 60, 130),
        at,
        12,
        by,
        12,
        { drawing: "piece", size: 0.9 },
        { reach: [14, 160], flat: 0.62, turns: 0.06, pointing: true },
      );
    }
    suffer(s, cast, 8, 11);
    hit(s, cast, 19, 1.05);
  },
};
