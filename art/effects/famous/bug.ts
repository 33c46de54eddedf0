/*
 * Schedules four attack animations on a shared score, where steps are placed by a start frame and
 * a length and may overlap. Drawings, poses and sounds lead up to the hit, and moves that carry
 * the attacker forward then bring it home. The frames are plain numbers, so moving one step means
 * moving those that meet it.
 */
import { hit, tap } from "../hit";
import { ease } from "../score";
import { fading, SLOPE, windUp } from "../strokes";
import { by, circle, escort, flare, home, on, type Plays, ray, run, show, soon, way } from "./staging";

export const BUG: Plays = {
  /** A crown, a wave of the hand, and the swarm flies in formation. */
  ATTACK_ORDER(s, cast) {
    show(s.sound(0, "Follow Me", 60, 130).sound(6, "Bug Charge"), 0, 12, by(0, -32), { drawing: "crown", size: 0.8 });
    circle(s, 0, 8, by, 7, { drawing: "bee" }, { reach: [14, 38], turns: 0.7, flat: 0.5 });
    // Seven bees form a wedge: the middle one runs from 0.2 to 0.95 of the way, while the
    // outermost, at i = 3, trail by 0.3 and sit 30 to the side.
    for (let i = -3; i < 4; i++)
      s.draw(7, 7, (k) => [way(0.2 + 0.75 * k - Math.abs(i) * 0.1, i * 10), { drawing: "bee", turn: SLOPE }]);
    circle(s, 14, 10, on, 7, { drawing: "bee", turn: 180 }, { reach: [40, 10], turns: 0.6, pointing: true });
    tap(tap(s, cast, 15, [-12, 6]), cast, 18, [12, -8]);
    hit(s, cast, 22, 1.1);
  },
  /** Wings blur, and the air saws. */
  BUG_BUZZ(s, cast) {
    s.sound(0, "Bug Charge")
      .sound(8, "Bug Aura", 100, 130)
      .actor(0, 19, (_k, i) => ({ y: -6 + 2 * (i & 1) }));
    s.draw(0, 19, (_k, i) => [
      by(0, -14),
      { drawing: "wings", size: i & 1 ? 0.8 : 0.5, wide: i & 1 ? 1 : 1.8, cover: 0.7, behind: true },
    ]);
    for (const side of [-14, 0, 14]) ray(s, 6, 13, 0.2, { drawing: "lightning" }, side);
    for (const at of [4, 9, 14]) flare(s, at, 8, by(0, -6), { drawing: "ring", size: 1.8, cover: 0.6 });
    // The quiver ends at 9 + 10 = 19, together with the wings, just as the hit lands.
    s.target(9, 10, (_k, i) => ({ wide: i & 1 ? 1.2 : 0.85, cover: 0.8 }));
    hit(s, cast, 19, 1.05);
  },
  /** Lies flat, wiggles, and springs. */
  POUNCE(s, cast) {
    s.actor(0, 9, (k) => ({ tall: 1 - 0.3 * soon(k), y: 7 * soon(k), turn: 7 * Math.sin(k * 19) }));
    show(s, 4, 5, by(12, -2), { drawing: "spark", size: 0.4 });
    // The leap ends at frame 15 and 0.9 of the way, which is where the hit and the return pick up.
    s.sound(9, "Wing", 80, 130).actor(9, 6, (k) => ({
      along: 0.9 * k,
      y: -34 * ease.there(k * 0.85),
      turn: 30 - 60 * k,
      wide: 1.15,
    }));
    hit(s, cast, 15, 0.85).target(15, 6, (k) => ({ tall: 0.75 + 0.25 * k, y: 6 * (1 - k) }));
    home(s, 15, 0.9, 20);
  },
  /** The horn grows and grows, goes under the target, and tosses it. */
  MEGAHORN(s, cast) {
    windUp(s.sound(0, "Bug Charge", 100, 70).sound(12, "Horn Drill1"), 9);
    s.draw(0, 9, (k) => [way(0.1 + 0.08 * k), { drawing: "horn", size: 0.3 + 0.7 * k, turn: 70 - 50 * k }]);
    run(s, 9, 5, (k) => ({ along: 0.6 * ease.in(k), turn: -14 }));
    escort(s, 9, 5, { drawing: "horn", turn: 16 }, 0.15, -6);
    // Starts at the same tilt of 16 as the escorted horn, which ends at frame 14, so the toss
    // continues the charge.
    s.draw(14, 6, (k) => [way(0.85, 16 * k), { drawing: "horn", turn: 16 + 60 * soon(k), cover: fading(k) }]);
    hit(s, cast, 14, 1.35).target(15, 13, (k) => ({ y: -44 * ease.there(k), turn: -360 * k }));
    home(s, 14, 0.6);
  },
};
