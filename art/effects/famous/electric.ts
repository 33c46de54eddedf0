import { hit, tap } from "../hit";
import { gather, glow, GROUND, SLOPE, white } from "../strokes";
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
  run,
  SHADOW,
  show,
  soon,
  way,
} from "./staging";

export const ELECTRIC: Plays = {
  /** Charges until it crackles; three forks leap over and show the target's bones. */
  THUNDERBOLT(s, cast) {
    crouch(s.dusk(0, 20, 0.6).sound(0, "Electric Charge").sound(8, "Electric Aura"), 0, 7);
    circle(s, 0, 9, by, 6, { drawing: "lightning", size: 0.35 }, { reach: [18, 34], pointing: true });
    aglow(s, cast, 0, 18, 1.3);
    for (const [i, side] of [18, -18, 0].entries())
      ray(s, 7 + i * 2, 13 - i * 2, side ? 0.4 : 0.8, { drawing: "lightning" }, side);
    show(s, 10, 10, on(), { drawing: "impact", frame: 1, behind: true });
    s.target(10, 10, (_k, i) => (i & 2 ? { tone: white(1), wide: 1.15 } : SHADOW));
    hit(s, cast, 20, 1.1);
  },
  /** Goes over as a spark on one wire, and comes back on another. */
  VOLT_SWITCH(s, cast) {
    s.sound(0, "Electric Charge").actor(0, 22, (k) => ({
      wide: Math.abs(1 - 2 * k) ** 3,
      tall: Math.abs(1 - 2 * k) ** 3,
      tone: glow(cast, 1.4),
    }));
    for (let i = 0; i < 4; i++) {
      const spark = { drawing: i ? "lightning" : "orb", size: i ? 0.3 : 0.6 } as const;
      fly(s, 3 + i, 8, spark, { lift: 30, start: 0 });
      fly(s, 12 + i, 8, spark, { lift: -26, start: 1, end: 0 });
    }
    hit(s, cast, 11);
  },
  /** Two poles take their places, and all its charge goes through what stands between. */
  DOUBLE_SHOCK(s, cast) {
    gather(s.dusk(0, 22, 0.7).sound(0, "Electric Charge"), cast, 6);
    for (const side of [-1, 1]) {
      fly(s, 6, 5, { drawing: "orb", size: 0.6 }, { end: 1 + side * 0.3, side: -side * 20, lift: side * 20 });
      show(s, 11, 12, on(side * 42, 0), { drawing: "orb", size: 0.6 });
      show(s, side < 0 ? 12 : 18, 5, on(), { drawing: "lightning", size: 0.9, turn: side * 12 });
    }
    tap(s, cast, 13).actor(8, 20, (k) => ({ tone: [-30, -30, -30, 1 - k * k] }));
    hit(s, cast, 19, 1.35);
  },
  /** The stored charge runs down a rail of two wires as one slug. */
  ELECTRO_SHOT(s, cast) {
    aglow(s.dusk(0, 20, 0.7).sound(0, "Electric Charge").sound(12, "Beam", 100, 130), cast, 0, 13, 1.3);
    for (const side of [-13, 13]) ray(s, 0, 18, 0.16, { drawing: "lightning" }, side);
    s.draw(3, 9, (k, i) => [way(0.15), { drawing: "orb", frame: i, size: 0.2 + 0.6 * k }]).hold(11, 3);
    fly(s, 12, 4, { drawing: "comet", size: 1.1 });
    for (let i = 1; i < 4; i++) flare(s, 12 + i, 8, way(i / 4), { drawing: "ring", wide: 0.4, turn: SLOPE });
    brace(s, 12, 10, 0.2);
    hit(s, cast, 16, 1.4);
  },
  /** Runs the path of a lightning bolt, which stays in the air behind it. */
  VOLT_DASH(s, cast) {
    crouch(s.dusk(0, 20, 0.7).sound(0, "Electric Charge").sound(7, "Extremespeed1"), 0, 7);
    circle(s, 0, 7, by, 4, { drawing: "piece", size: 0.7 }, { reach: [40, 10], turns: 1 });
    s.actor(7, 9, (k) => ({ along: 0.76 * k, y: 22 * Math.sin(k * 12.6), tone: white(0.9), wide: 0.8, tall: 0.8 }));
    for (let i = 0; i < 4; i++)
      show(s, 8 + i * 2, 14, way(0.1 + i * 0.2), {
        drawing: "lightning",
        frame: 0,
        size: 0.55,
        turn: i % 2 ? 80 : -30,
      });
    hit(s, cast, 16, 1.35);
    home(s, 16, 0.76, 26);
  },
  /** Rises in a ball of current, and falls as the bolt itself. */
  FUSION_BOLT(s, cast) {
    s.dusk(0, 24, 0.8)
      .sound(0, "Electric Charge", 100, 80)
      .actor(0, 14, (k) => ({ y: -44 * soon(k, 2), ...SHADOW }));
    s.draw(2, 12, (k) => [by(0, -44 * soon(k + 0.15, 2)), { drawing: "bubble", size: 1.2 + k }]);
    circle(
      s,
      5,
      9,
      by,
      5,
      { drawing: "lightning", size: 0.35, turn: 90 },
      { reach: [36, 40], turns: 1, y: -44, pointing: true },
    );
    s.actor(14, 5, () => GONE);
    fall(s, 14, 6, 0, { drawing: "orb", size: 1.5 });
    for (const x of [-22, 0, 22]) show(s, 17, 9, on(x, -22), { drawing: "lightning", turn: 90 + x / 2 });
    hit(s, cast, 19, 1.4);
    home(s, 19, 0.85, 30);
  },
  /** Skids round the target on a ring of sparks, and cuts in. */
  ELECTRO_DRIFT(s, cast) {
    run(s.dusk(0, 22, 0.6).sound(0, "Spin").sound(7, "Screech", 50), 0, 6, (k) => ({
      turn: 20 * k,
      along: 0.65 * k,
    }));
    s.actor(6, 14, (k) => ({
      along: 1,
      x: -46 * Math.cos(k * 6.28),
      y: 20 * Math.sin(k * 6.28),
      turn: 24,
      wide: Math.cos(k * 6.28) < 0 ? -0.8 : 0.8,
      tall: 0.8,
      tone: glow(cast, 1),
    }));
    for (let i = 0; i < 12; i++) {
      show(s, 6 + i, 17 - i, on(-46 * Math.cos(i * 0.52), 16 + 18 * Math.sin(i * 0.52)), {
        drawing: "spark",
        size: 0.45,
        turn: i * 20,
      });
    }
    hit(s, cast, 20, 1.35);
    home(s, 20);
  },
  /** A cloud piles up and mutters; then one bolt, as thick as a tree. */
  THUNDER(s, cast) {
    aglow(s.dusk(0, 24, 0.9).sound(0, "Ground Charge", 80, 70).sound(14, "Explosion", 80, 140), cast, 0, 10);
    for (const at of [5, 10]) show(s, at, 3, on(at * 6 - 45, -38), { drawing: "lightning", size: 0.4 });
    show(s.hold(15, 3), 13, 8, on(0, -12), { drawing: "lightning", size: 1.9, wide: 0.45, turn: 90 });
    for (const x of [-34, 34, -14, 14]) show(s, Math.abs(x) / 10, 24, on(x, -46), { drawing: "cloud", size: 0.7 });
    flare(s, 15, 9, on(0, GROUND), { drawing: "ring", size: 0.45, wide: 3.6 });
    s.target(14, 5, () => SHADOW);
    hit(s, cast, 19, 1.35);
  },
};
