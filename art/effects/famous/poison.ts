import { hit } from "../hit";
import { ease } from "../score";
import { fading, glow, GROUND, shake, SLOPE, spread, windUp } from "../strokes";
import {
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
  rise,
  run,
  show,
  soon,
  way,
} from "./staging";

export const POISON: Plays = {
  /** One gob, which sticks, runs down and fizzes. */
  SOUR_SPIT(s, cast) {
    windUp(s.sound(4, "Venom Drench", 80, 130), 4, 0.07);
    fly(s, 4, 6, { drawing: "piece", turn: 110, fromFoe: "turned round" }, { lift: 12, side: 10 });
    hit(s, cast, 10, 0.7);
    for (const x of [-9, 2, 10])
      s.draw(11, 12, (k) => [on(x, -12 + (26 + x) * ease.in(k)), { drawing: "piece", size: 0.5, cover: fading(k) }]);
    show(s, 14, 11, on(0, GROUND), { drawing: "orb", size: 0.25, wide: 5, behind: true });
  },
  /** Smoke rings roll over and pile up into a low, dirty cloud. */
  SMOG(s, cast) {
    for (let i = 0; i < 3; i++) {
      crouch(s.sound(i * 4, "Powder", 60, 70), i * 4, 4, 0.1);
      fly(s, 2 + i * 4, 8, { drawing: "ring", frame: 2, size: 0.7, wide: 0.6 }, { lift: 8 });
    }
    circle(s, 9, 17, on, 6, { drawing: "puff", frame: 0, size: 0.55 }, { reach: [8, 32], turns: 0.5, flat: 0.4, y: 6 });
    hit(s, cast, 18, 0.6);
  },
  /** Two cuts hang in the air as a cross, and drip. */
  CROSS_POISON(s, cast) {
    windUp(s.sound(4, "Slash").sound(8, "Slash", 100, 85), 4);
    for (const [i, turn] of [45, -45].entries())
      show(s, 4 + i * 4, 8 - i * 4, way(0.25), { drawing: "streak", size: 1.6, wide: 0.5, turn });
    for (const turn of [45, -45]) {
      fly(s, 11, 5, { drawing: "streak", size: 1.8, wide: 0.5, turn }, { start: 0.25 });
      show(s, 17, 11, on(), { drawing: "streak", size: 2, wide: 0.5, turn });
    }
    rise(s, 18, on, 4, { drawing: "piece", size: 0.45 }, -40);
    hit(s, cast, 16);
  },
  /** A drop gathers on the sting; in it goes, and the colour spreads in throbs. */
  POISON_JAB(s, cast) {
    windUp(s.sound(9, "Horn").sound(14, "Poison Aura"), 7);
    show(s, 0, 8, way(0.14), { drawing: "horn", size: 0.35, wide: 1.8, turn: SLOPE });
    s.draw(2, 6, (k) => [way(0.32, -2 - 14 * ease.in(k)), { drawing: "piece", size: 0.4 }]);
    run(s, 7, 3, (k) => ({ along: 0.6 * k }));
    escort(s, 7, 4, { drawing: "horn", size: 0.35, wide: 1.8 }, 0.14);
    hit(s, cast, 10).target(13, 12, (_k, i) => ({
      wide: i & 2 ? 1.14 : 1,
      tall: i & 2 ? 1.1 : 1,
      tone: glow(cast, i & 2 ? 1.5 : 0.6),
    }));
    home(s, 10, 0.6);
  },
  /** Swallows an apple, rumbles, swells, and lets it all out. */
  BELCH(s, cast) {
    s.sound(3, "Bite", 70).sound(5, "Poison Charge").sound(13, "Roar", 100, 55);
    s.draw(0, 5, (k) => [by(12, -44 + 36 * ease.in(k)), { drawing: "apple" }]);
    s.actor(5, 8, (k, i) => ({ wide: 1 + 0.4 * k + 0.05 * shake(i), tall: 1 + 0.15 * k, tone: glow(cast, k) })).hold(
      12,
      2,
    );
    for (let i = 0; i < 9; i++)
      fly(
        s,
        13 + i * 0.7,
        7,
        { drawing: i % 4 ? "puff" : "arc", frame: 0, size: 0.7 + i * 0.06 },
        { side: spread(i) * 26, end: 1.15 },
      );
    brace(s, 13, 10, 0.16);
    hit(s, cast, 20, 1.3);
  },
  /** Swings a sack of rubbish round its head and lets go. */
  GUNK_SHOT(s, cast) {
    circle(
      s.sound(0, "Spin", 70, 80).sound(15, "Sludge Bomb2"),
      0,
      10,
      by,
      1,
      { drawing: "sack", size: 0.8 },
      { reach: [24, 30], turns: 2, flat: 0.35, y: -26, pointing: true },
    );
    s.actor(0, 9, (k) => ({ turn: 10 * Math.sin(k * 12.6) }));
    fly(s, 9, 7, { drawing: "sack" }, { lift: 26, spin: -300 });
    for (const [i, drawing] of (["apple", "kettle", "urn", "piece"] as const).entries()) {
      s.draw(17, 12, (k) => [
        on(spread(i + 1) * 64 * k, GROUND * k - 40 * ease.there(k)),
        { drawing, size: 0.7, turn: 300 * k, cover: fading(k) },
      ]);
    }
    hit(s, cast, 16, 1.3);
  },
  /** A wobbling ball of sludge, which bursts in the air and rains down. */
  SLUDGE_BOMB(s, cast) {
    crouch(s.sound(4, "Poison Charge").sound(12, "Sludge Bomb2"), 0, 4);
    s.draw(4, 9, (k, i) => [
      way(0.1 + 0.9 * k, 24 * ease.there(k) + 34 * k),
      { drawing: "orb", size: 0.85, wide: 1 + 0.3 * shake(i) },
    ]);
    flare(s, 12, 6, on(0, -34), { drawing: "burst", size: 1.1 });
    for (let i = 0; i < 7; i++)
      s.draw(13 + (i % 3), 6, (k) => [
        on(spread(i) * 40 * soon(k, 2), -34 + 56 * ease.in(k)),
        { drawing: "piece", size: 0.8 },
      ]);
    show(s, 18, 12, on(0, GROUND), { drawing: "puff", frame: 0, size: 0.3, wide: 4.5, behind: true });
    hit(s, cast, 18, 1.05);
  },
};
