import { hit, tap } from "../hit";
import { ease } from "../score";
import { around, fading, glow, GROUND, shake, SLOPE, spread, white, windUp } from "../strokes";
import {
  aglow,
  brace,
  by,
  circle,
  crouch,
  escort,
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
  sprout,
  suffer,
  track,
  underTarget,
  way,
} from "./staging";

export const WATERS: Plays = {
  water: {
    /** Cheeks fill, and out it comes in a string of drops. */
    SPLUTTER(s, cast) {
      s.sound(4, "Water Charge", 80, 130)
        .actor(0, 5, (k) => ({ wide: 1 + 0.22 * k }))
        .hold(4, 2);
      for (let i = 0; i < 7; i++)
        fly(
          s,
          5 + i,
          7,
          { drawing: "piece", size: 0.75 - 0.05 * i, turn: 110, fromFoe: "turned round" },
          { lift: 16 + spread(i) * 8, end: 1 - i * 0.03 },
        );
      brace(s, 5, 8);
      hit(s, cast, 12, 0.8);
    },
    /** Shoots over inside a jet of water. */
    QUICK_CURRENT(s, cast) {
      flare(s.sound(2, "Liquidation1"), 0, 7, by(0, 14), { drawing: "burst", size: 0.8 });
      crouch(s, 0, 3);
      run(s, 3, 5, () => ({ wide: 1.3, tall: 0.7, turn: SLOPE, tone: glow(cast, 1.2) }));
      ray(s, 4, 9, 0.5, { cover: 0.7 });
      track(s, 5, 4, { drawing: "bubble", size: 0.3 });
      hit(s, cast, 8, 0.85);
      home(s, 8, 0.76, 4);
    },
    /** The water draws back, and returns as a breaker with the actor on its crest. */
    RIPTIDE_RUSH(s, cast) {
      windUp(s.sound(0, "Water Charge", 100, 80).sound(14, "Liquidation4"), 7, 0.2);
      for (let i = 0; i < 5; i++)
        fly(s, i, 5, { drawing: "streak", size: 0.7 }, { start: 0.9, end: -0.1, side: spread(i) * 20 - 14 });
      s.actor(7, 10, (k) => ({ along: -0.2 + ease.in(k), y: -32 * soon(k) * fading(k), turn: -14 }));
      s.draw(7, 13, (k, i) => [
        way(-0.3 + 1.3 * ease.in(Math.min(1, k * 1.3)), -2),
        { drawing: "wave", frame: i, size: 0.7 + 0.6 * k, cover: fading(k) },
      ]);
      circle(s, 18, 10, on, 9, { drawing: "piece", size: 0.7, turn: 90 }, { reach: [14, 62], pointing: true });
      hit(s, cast, 17, 1.3);
      home(s, 17, 0.8, 24);
    },
    /** A stream coils into a lance, which goes in at the front and out at the back. */
    RIVER_LANCE(s, cast) {
      circle(
        s.sound(0, "Water Charge").sound(10, "Horn"),
        0,
        8,
        by,
        7,
        { drawing: "piece", size: 0.6 },
        { reach: [44, 8], turns: 1, y: -22, flat: 0.6 },
      );
      windUp(s, 9);
      show(s, 4, 7, by(4, -22), { drawing: "horn", size: 0.55, wide: 2.2, turn: 14 });
      fly(s, 9, 9, { drawing: "horn", size: 0.55, wide: 2.2 }, { end: 1.8 });
      for (const [i, share] of [0.45, 0.7, 1.3].entries())
        flare(s, 11 + i * 2, 8, way(share), { drawing: "ring", size: 0.7, wide: 0.4, turn: SLOPE });
      hit(s, cast, 13, 1.1);
    },
    /** A fall comes down on the target, and the actor swims up it. */
    WATERFALL(s, cast) {
      windUp(s.sound(2, "Rain").sound(11, "Liquidation1"), 4);
      for (const x of [-16, 16, 0])
        show(s, 2, 21, on(x, -22), { drawing: "beam", size: 0.8, wide: 1.35, turn: 90, cover: 0.75 });
      circle(s, 5, 18, on, 5, { drawing: "puff", size: 0.4 }, { reach: [20, 34], flat: 0.15, y: GROUND, turns: 0.6 });
      run(s, 5, 6, (k) => ({ y: 16 * k }));
      s.actor(11, 7, (k) => ({ along: 0.9, y: 16 - 64 * k, turn: 60 }));
      hit(s, cast, 13, 1.05).target(14, 9, (k) => ({ y: -26 * ease.there(k) }));
      s.actor(18, 8, (k) => ({ along: 0.9 * (1 - k), y: -48 * (1 - k * k), turn: 60 + 300 * k }));
    },
    /** Two jets twist into one rope of water that pushes the target away. */
    HYDRO_PUMP(s, cast) {
      crouch(s.sound(0, "Water Charge").sound(6, "Liquidation4"), 0, 6);
      rise(s, 0, by, 3, { drawing: "bubble", size: 0.3 });
      ray(s, 6, 18, 0.55);
      for (let i = 0; i < 20; i++) {
        s.draw(6 + i * 0.6, 7, (k) => [
          way(0.12 + 0.88 * k, (i % 2 ? 16 : -16) * Math.sin(k * 7)),
          { drawing: "orb", size: 0.45 },
        ]);
      }
      for (const at of [10, 14, 18]) flare(s, at, 6, on(8, -4), { drawing: "burst", size: 1.1, turn: at * 20 });
      brace(s, 6, 18, 0.1);
      s.target(10, 13, (k) => ({ along: -0.2 * k, turn: -20 * k }));
      hit(s, cast, 23, 1.3);
    },
    /** One ball of water as large as itself; the shot throws it back, and it rains afterwards. */
    HYDRO_CANNON(s, cast) {
      s.dusk(0, 22, 0.75).sound(0, "Water Charge", 100, 70).sound(12, "Explosion", 80, 120);
      s.draw(0, 12, (k, i) => [way(0.2), { drawing: "orb", frame: i, size: 0.2 + 1.4 * k }]).hold(11, 3);
      circle(
        s,
        0,
        11,
        (x, y) => by(x + 26, y - 13),
        8,
        { drawing: "piece", size: 0.5 },
        { reach: [60, 20], turns: 0.4 },
      );
      flare(s, 12, 7, way(0.25), { drawing: "ring", size: 1.5, wide: 0.4, turn: SLOPE });
      s.actor(12, 14, (k) => ({ along: -0.4 * soon(k, 5) * (1 - k), turn: 25 * (1 - k) }));
      fly(s, 12, 5, { drawing: "orb", size: 1.6 }, { start: 0.2 });
      sprout(s, 18, 11, underTarget(0), { drawing: "pillar", size: 1.3, wide: 1.5 });
      rise(s, 22, on, 6, { drawing: "piece", size: 0.5 }, -70);
      hit(s, cast, 17, 1.6);
    },
    /** A wheel of pearls opens behind it, and each one becomes a ray. */
    ORIGIN_PULSE(s, cast) {
      aglow(s.dusk(0, 28, 0.85).sound(0, "Water Charge", 100, 70).sound(12, "Beam"), cast, 0, 24);
      circle(s, 0, 24, by, 10, { drawing: "orb", size: 0.32 }, { reach: [10, 52], turns: 0.3, y: -14 });
      show(s, 2, 22, by(0, -14), { drawing: "seal", size: 0.9, behind: true }, 90);
      for (let i = 0; i < 12; i++) {
        s.draw(11 + i, 5, (k) => [
          way(0.1 + 0.9 * k, spread(i) * 56 * (1 - k)),
          { drawing: "streak", size: 1.2, wide: 0.6, turn: SLOPE - spread(i) * 22 },
        ]);
        if (i % 4 === 0) tap(s, cast, 15 + i, around(i, 14));
      }
      hit(s, cast, 27, 1.4);
    },
  },
  ice: {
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
  },
  flying: {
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
  },
};
