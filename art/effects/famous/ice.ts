import { hit, tap } from "../hit";
import { ease } from "../score";
import { fading, glow, GROUND, shake, spread, white } from "../strokes";
import {
  aglow,
  by,
  circle,
  crouch,
  escort,
  home,
  on,
  type Plays,
  ray,
  run,
  show,
  soon,
  sprout,
  suffer,
  track,
  underTarget,
  way,
} from "./staging";

export const ICE: Plays = {
  /** A thin ray leaves snowflakes in the air, and crystals grow where it ends. */
  ICE_BEAM(s, cast) {
    show(
      s.sound(0, "Ice Charge").sound(7, "Beam", 80, 140),
      0,
      18,
      way(0.14),
      { drawing: "snowflake", size: 0.42 },
      240,
    );
    aglow(s, cast, 0, 18, 0.6);
    ray(s, 6, 12, 0.3);
    for (let i = 0; i < 4; i++)
      show(s, 8 + i, 12, way(0.3 + i * 0.16, spread(i + 1) * 16), { drawing: "snowflake", size: 0.17 }, 90);
    for (const [i, x] of [-20, 20, 0].entries())
      sprout(s, 11 + i * 2, 13 - i * 2, underTarget(x), { drawing: "crag", size: x ? 0.5 : 0.75, turn: -x });
    suffer(s, cast, 10, 12, 0);
    hit(s, cast, 22, 1.1);
  },
  /** A curtain of all colours ripples along the sky and sinks on the target. */
  NORTHERN_GLOW(s, cast) {
    aglow(s.dusk(0, 20, 0.8).sound(0, "Aurora Veil2"), cast, 0, 12);
    for (let i = 0; i < 14; i++) {
      s.draw(i * 0.7, 16, (k) => [
        way(0.05 + i * 0.085, 34 - i * 2.6 * k + 8 * Math.sin(i * 0.8 - k * 9)),
        { drawing: "rainbow", size: 0.9, wide: 0.135, cover: 0.75 * soon(k) * fading(k) },
      ]);
    }
    hit(s, cast, 19, 0.85);
  },
  /** Pirouettes over on a sheet of ice. */
  ICE_SPINNER(s, cast) {
    s.sound(0, "Spin").actor(0, 15, (k, i) => ({
      along: 0.76 * ease.in(k),
      wide: Math.cos(i * 1.1),
      tall: 1.1,
      tone: glow(cast, k),
    }));
    escort(s, 0, 15, { drawing: "swirl", size: 0.8, turn: 0 }, 0, -8);
    track(s, 7, 8, { drawing: "snowflake", size: 0.14, wide: 2.4, behind: true });
    tap(s, cast, 14);
    hit(s, cast, 17);
    home(s, 15);
  },
  /** Snow drives over the whole field, until the target stands in a drift. */
  BLIZZARD(s, cast) {
    aglow(s.dusk(0, 26, 0.6).sound(0, "Wind").sound(8, "Hail"), cast, 0, 10);
    for (let i = 0; i < 26; i++) {
      const ink =
        i % 3 ? ({ drawing: "snowflake", size: 0.14 + (i % 4) * 0.07 } as const) : ({ drawing: "streak" } as const);
      s.draw(2 + i * 0.65, 8, (k) => [
        way(-0.6 + 2.2 * k, spread(i) * 56 + 40 - 60 * k),
        { ...ink, turn: i % 3 ? k * 200 : 0 },
      ]);
    }
    for (let i = 0; i < 5; i++)
      show(s, 11 + i * 2, 17 - i * 2, on([-18, 18, 0, -9, 9][i], i < 3 ? 20 : 6), {
        drawing: "puff",
        frame: 0,
        size: 0.55,
      });
    s.target(8, 18, (k, i) => ({ x: shake(i), turn: -12 * k, tone: white(0.7 * k) }));
    hit(s, cast, 26, 1.3);
  },
  /** Hops on a sledge, and cannot brake. */
  SLEDGE_RIDE(s, cast) {
    show(s.sound(0, "Ice Charge").sound(8, "Wind", 80, 130), 0, 9, by(0, GROUND), { drawing: "sledge" });
    s.actor(0, 7, (k) => ({ y: -18 * ease.there(k) - 4 * k }));
    run(s, 7, 10, () => ({ y: -4, turn: 16 }));
    escort(s, 7, 10, { drawing: "sledge", turn: 16 }, 0, -GROUND);
    track(s, 11, 6, { drawing: "puff", size: 0.45 });
    s.draw(17, 10, (k) => [
      on(-24 + 70 * k, 20 - 70 * ease.there(k * 0.7)),
      { drawing: "sledge", turn: 400 * k, cover: fading(k) },
    ]);
    hit(s, cast, 17, 1.3);
    home(s, 17, 0.76, 34);
  },
  /** One great snowflake closes; all is still in the ice; then it shatters. */
  SHEER_COLD(s, cast) {
    aglow(s.dusk(0, 26, 0.9).sound(0, "Ice Aura", 100, 70).sound(12, "Ice Charge"), cast, 0, 12);
    s.draw(0, 13, (k) => [
      on(),
      { drawing: "snowflake", size: 3 - 2.3 * ease.in(k), turn: 90 * k, cover: 0.2 + 0.7 * k },
    ]);
    for (const x of [-34, 34, -17, 17, 0])
      sprout(s, 12, 15, underTarget(x), { drawing: "crag", size: 1.05 - Math.abs(x) / 70, turn: -x / 2 });
    show(s.hold(20, 6), 18, 5, on(-6, -30), { drawing: "spark" });
    circle(s, 25, 10, on, 12, { drawing: "piece", size: 0.8 }, { reach: [14, 76], pointing: true });
    hit(s, cast, 24, 1.6);
  },
  /** A block of ice with lightning caught in it is heaved over. */
  FREEZE_SHOCK(s, cast) {
    crouch(s.dusk(0, 20, 0.6).sound(0, "Electric Charge").sound(9, "Throw"), 0, 9);
    show(s, 0, 11, by(0, -42), { drawing: "boulder" });
    circle(
      s,
      1,
      9,
      by,
      4,
      { drawing: "lightning", size: 0.4, turn: 90 },
      { reach: [28, 32], y: -42, turns: 0.7, pointing: true },
    );
    for (const drawing of ["boulder", "lightning"] as const)
      s.draw(9, 8, (k, i) => [way(k, 42 * (1 - k * k)), { drawing, frame: i, turn: k * 200 }]);
    circle(s, 18, 10, on, 6, { drawing: "lightning", size: 0.5 }, { reach: [16, 50], pointing: true });
    hit(s, cast, 17, 1.45);
  },
  /** Couches an icicle like a knight, and rides the target down. */
  GLACIAL_LANCE(s, cast) {
    const lance = { drawing: "crag", size: 1.3, wide: 0.55, fromFoe: "turned round" } as const;
    s.dusk(0, 22, 0.7).sound(0, "Ice Charge").sound(14, "Horn Drill1");
    s.draw(0, 11, (k) => [by(26 * k, -30 + 16 * k), { ...lance, size: 1.3 * soon(k), turn: -63 * ease.in(k) }]).hold(
      10,
      2,
    );
    show(s, 1, 10, by(0, -34), { drawing: "crown", size: 0.7 });
    run(s, 11, 7, (k, i) => ({ along: 0.6 * ease.in(k), y: -4 * (i & 1) }));
    escort(s, 11, 7, { ...lance, turn: -63 }, 0.2);
    for (const [i, x] of [16, 34, 52].entries())
      sprout(s, 18 + i, 12, underTarget(x), { drawing: "crag", size: 0.8 - i * 0.15, turn: -30 });
    hit(s, cast, 18, 1.45);
    home(s, 18, 0.6);
  },
};
