/*
 * Stages grass, bug, poison and fairy moves as timed scenes. Each method receives the scene `s`
 * and the `cast`, queues sounds, drawings and movements on `s`, and returns nothing; no state is
 * shared between methods. The methods are tied together by frame numbers: most calls take a start
 * and a length, and one phase tends to begin where the one before it ends, so moving one number
 * means moving its neighbours. Inside the callbacks `k` is the progress of that one step and `i`
 * its count. Each method calls `hit` once, at the frame where the approach lands.
 */
import { hit, tap } from "../hit";
import { ease } from "../score";
import { around, dust, fading, glow, GROUND, shake, SLOPE, spread, white, windUp } from "../strokes";
import {
  aglow,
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
  ray,
  rise,
  run,
  show,
  soon,
  sprout,
  suffer,
  track,
  underTarget,
  underWay,
  way,
} from "./staging";

export const WILDS: Plays = {
  grass: {
    /** A stem grows, bends far back, and cracks down. */
    LASHING_STEM(s, cast) {
      // 6.3 is about one full turn in radians, so the actor sways once each way and is back within
      // a fraction of a degree at `k` = 1.
      s.sound(9, "Whip").actor(0, 14, (k) => ({ turn: 12 * Math.sin(k * 6.3) }));
      // The nine links start a third of a frame apart, root first, so the stem seems to grow.
      // Every third link is a large "piece", the rest are small orbs.
      for (let i = 1; i < 10; i++) {
        s.draw(i / 3, 15, (k) => {
          // The swing is over at two thirds of each link's life, and the stem then lies still
          // while it fades. The clamp also keeps the square root below from being given a negative
          // number.
          const swing = ease.in(Math.min(1, k * 1.5));
          const link = {
            drawing: i % 3 ? "orb" : "piece",
            size: i % 3 ? 0.3 : 0.7,
            turn: i * 40,
            cover: fading(k),
          } as const;
          // `i / 9` is a link's place along the stem. For the tip, a swing of 0 gives -0.2 along
          // the way and 72 to the side, which is behind the actor; a swing of 1 gives 1.0 and 0,
          // which is on the target.
          return [way((i / 9) * (1.2 * swing - 0.2), i * 8 * Math.sqrt(1 - swing) + 8 * ease.there(i / 9)), link];
        });
      }
      flare(s, 9, 5, way(0.6), { drawing: "lash", size: 0.7, wide: 1.8, turn: SLOPE });
      hit(s, cast, 12, 0.85);
    },
    /** Prods from a safe distance: gently, gently, and hard. */
    BRANCH_POKE(s, cast) {
      // One reach for each count, so that the pokes can be timed by hand. The peaks of 0.76 are at
      // 4 and 8, where the taps are, and from 14 on the fallback of 0.86 serves the hit.
      const reach = (i: number) =>
        [0.2, 0.35, 0.5, 0.65, 0.76, 0.68, 0.62, 0.68, 0.76, 0.62, 0.5, 0.42, 0.4, 0.65][i] ?? 0.86;
      // The actor stays 0.2 behind the branch, which uses the same table. Change the table and
      // both move together.
      s.actor(0, 15, (_k, i) => ({ along: reach(i) - 0.2 })).hold(12, 2);
      s.draw(0, 18, (_k, i) => [way(reach(i)), { drawing: "branch", turn: -100, fromFoe: "turned round" }]);
      tap(tap(s, cast, 4, [-10, 4]), cast, 8, [-10, 4]);
      hit(s, cast, 14, 0.85);
      // 0.66 is the last reach less the gap, 0.86 - 0.2, so the way home starts where the actor
      // stands.
      home(s, 15, 0.66);
    },
    /** A whole tree shoots up, creaks, and falls on the target. */
    TIMBER_CRASH(s, cast) {
      crouch(s.sound(0, "Grass Charge").sound(7, "Bind", 80, 70).sound(16, "Heavy Slam2"), 0, 6);
      s.draw(0, 24, (k, i) => {
        const size = 1.15 * soon(k, 4);
        // Up to count 9 the tree only creaks by 0.06 radians. From 10 on it falls, and `(i - 9) /
        // 7` is 1 at 16, the frame of the dust, the heavy sound and the hit. The position is
        // worked out from a fixed foot at (-62, 38), so the trunk pivots there; the -57 turns
        // radians into degrees, 1.35 being about 77.
        const tilt = i < 10 ? 0.06 * Math.sin(i * 1.5) : 1.35 * ease.in(Math.min(1, (i - 9) / 7));
        return [
          on(-62 + 44 * size * Math.sin(tilt), 38 - 44 * size * Math.cos(tilt)),
          { drawing: "tree", size, turn: -57 * tilt, cover: fading(k) },
        ];
      });
      s.actor(6, 10, (k) => ({ along: 0.4 * ease.there(k) }));
      dust(s, 16, 1.3);
      // The cube keeps the target flat for long and lets it spring up late: at `k` = 0.5 it is
      // still only 0.56 tall. `y` sinks by 12 at first, in step with the height, and both are back
      // to normal at the end.
      hit(s, cast, 16, 1.3).target(16, 10, (k) => ({ tall: 0.5 + 0.5 * k ** 3, y: 12 * (1 - k ** 3) }));
    },
    /** A seed bounces to the target's feet, swells, and goes off. */
    SEED_BOMB(s, cast) {
      windUp(s.sound(3, "Worry Seed1").sound(19, "Explosion", 60, 130), 3);
      // The seed passes through three steps that must join: the flight ends at 0.7 along and -16
      // to the side, where the bounce begins at frame 10, and the bounce ends at 0.95, where the
      // swelling begins at 14. The swelling ends at 19, the frame of the explosion.
      fly(s, 3, 7, { drawing: "seed", size: 0.7 }, { lift: 36, end: 0.7, side: -16, spin: 360 });
      s.draw(10, 4, (k) => [
        way(0.7 + 0.25 * k, -16 + 14 * ease.there(k)),
        { drawing: "seed", size: 0.7, turn: 360 * k },
      ]);
      s.draw(14, 5, (k, i) => [way(0.95, -16), { drawing: "seed", size: 0.7 + 0.6 * k, turn: 10 * shake(i) }]).hold(
        18,
        2,
      );
      circle(s, 20, 9, on, 8, { drawing: "seed", size: 0.3 }, { reach: [10, 58], pointing: true });
      hit(s, cast, 19, 1.15);
    },
    /** A lawn unrolls, and it slides down it on its belly. */
    GRASSY_GLIDE(s, cast) {
      // Pieces appear two to a frame, from 0 to 0.9 of the way, so the lawn is nearly laid when
      // the slide starts at frame 5. Each lasts 15 frames, long enough to lie under the whole
      // slide.
      for (let i = 0; i < 10; i++)
        show(s, i / 2, 15, way(i / 10, -22), { drawing: "piece", size: 0.7, turn: 45 + spread(i) * 25 });
      s.sound(0, "Grass Aura").actor(0, 5, (k) => ({ y: -10 * ease.there(k), turn: -30 * k }));
      run(s, 5, 6, () => ({ tall: 0.7, wide: 1.2, y: 6, turn: SLOPE }));
      escort(s, 6, 6, { drawing: "swirl", size: 0.6 }, -0.25, -8);
      hit(s, cast, 11, 0.9);
      home(s, 11);
    },
    /** Roots plough towards the target, and rear over it as a cage of thorns. */
    FRENZY_PLANT(s, cast) {
      crouch(s.dusk(0, 28, 0.7).sound(0, "Grass Charge", 100, 70).sound(7, "Dig2").sound(18, "Bind"), 0, 7, 0.25);
      aglow(s, cast, 0, 16);
      // The roots come up two frames apart, at 0.2, 0.36, 0.52 and 0.68 of the way, and each is
      // larger than the last, which makes them seem to approach.
      for (let i = 0; i < 4; i++)
        sprout(s, 5 + i * 2, 12, underWay(0.2 + i * 0.16), { drawing: "thorn", size: 0.4 + i * 0.1, turn: -20 });
      // The outer pair comes first and the inner pair closes the cage. Each start is two frames
      // later and each length two shorter, so all four go at frame 33. `x / 2` leans thorns on
      // opposite sides in opposite directions.
      for (const [i, x] of [-36, 36, -16, 16].entries()) {
        sprout(s, 14 + i * 2, 19 - i * 2, underTarget(x), { drawing: "thorn", size: 1, turn: x / 2, mirror: x > 0 });
      }
      // The lift runs from 16 to 26, so the target is at its highest and narrowest just as the hit
      // comes.
      s.target(16, 10, (k, i) => ({ y: -20 * k, x: 2 * shake(i), wide: 1 - 0.2 * k }));
      hit(s, cast, 26, 1.6);
    },
    /** A funnel of leaves lies down along the way and bores into the target. */
    LEAF_STORM(s, cast) {
      circle(
        s.dusk(0, 24, 0.5).sound(0, "Grass Charge").sound(8, "Wind"),
        0,
        10,
        by,
        8,
        { drawing: "piece", size: 0.7 },
        { reach: [14, 40], turns: 1.5, flat: 0.4 },
      );
      // Twenty-two leaves follow each other at half a frame. Their sideways swing widens from 8 to
      // 38 as they travel, which gives the funnel its shape, and `i * 2.1` puts each at another
      // point of the spiral.
      for (let i = 0; i < 22; i++) {
        s.draw(7 + i / 2, 9, (k) => [
          way(0.1 + 1.1 * k, (8 + 30 * k) * Math.sin(k * 9 + i * 2.1)),
          { drawing: "piece", size: 0.5 + 0.4 * k, turn: i * 50 + k * 300 },
        ]);
      }
      for (let i = 1; i < 4; i++)
        show(s, 8 + i, 15, way(i * 0.28), { drawing: "swirl", size: 0.3 + i * 0.22, turn: SLOPE + 90, cover: 0.7 });
      brace(s, 8, 16);
      // One whole turn, so the target is upright again at frame 24 when the hit takes over.
      s.target(13, 11, (k) => ({ turn: -360 * k, y: -10 * ease.there(k) }));
      hit(s, cast, 24, 1.35);
    },
  },
  bug: {
    /** A crown, a wave of the hand, and the swarm flies in formation. */
    ATTACK_ORDER(s, cast) {
      show(s.sound(0, "Follow Me", 60, 130).sound(6, "Bug Charge"), 0, 12, by(0, -32), { drawing: "crown", size: 0.8 });
      circle(s, 0, 8, by, 7, { drawing: "bee" }, { reach: [14, 38], turns: 0.7, flat: 0.5 });
      // Seven bees fly as a wedge. The leader goes from 0.2 to 0.95 of the way, and the outermost,
      // 30 to the side, trail it by 0.3 throughout. They arrive at 14, when the ring round the
      // target takes their place.
      for (let i = -3; i < 4; i++)
        s.draw(7, 7, (k) => [way(0.2 + 0.75 * k - Math.abs(i) * 0.1, i * 10), { drawing: "bee", turn: SLOPE }]);
      circle(s, 14, 10, on, 7, { drawing: "bee", turn: 180 }, { reach: [40, 10], turns: 0.6, pointing: true });
      tap(tap(s, cast, 15, [-12, 6]), cast, 18, [12, -8]);
      hit(s, cast, 22, 1.1);
    },
    /** Wings blur, and the air saws. */
    BUG_BUZZ(s, cast) {
      // `i & 1` flips at every count. Body, wings and target all use it, so they tremble at the
      // same rate.
      s.sound(0, "Bug Charge")
        .sound(8, "Bug Aura", 100, 130)
        .actor(0, 19, (_k, i) => ({ y: -6 + 2 * (i & 1) }));
      s.draw(0, 19, (_k, i) => [
        by(0, -14),
        { drawing: "wings", size: i & 1 ? 0.8 : 0.5, wide: i & 1 ? 1 : 1.8, cover: 0.7, behind: true },
      ]);
      for (const side of [-14, 0, 14]) ray(s, 6, 13, 0.2, { drawing: "lightning" }, side);
      for (const at of [4, 9, 14]) flare(s, at, 8, by(0, -6), { drawing: "ring", size: 1.8, cover: 0.6 });
      s.target(9, 10, (_k, i) => ({ wide: i & 1 ? 1.2 : 0.85, cover: 0.8 }));
      hit(s, cast, 19, 1.05);
    },
    /** Lies flat, wiggles, and springs. */
    POUNCE(s, cast) {
      s.actor(0, 9, (k) => ({ tall: 1 - 0.3 * soon(k), y: 7 * soon(k), turn: 7 * Math.sin(k * 19) }));
      show(s, 4, 5, by(12, -2), { drawing: "spark", size: 0.4 });
      // The leap starts when the crouch ends, at 9, and lands at 15 with the hit. It ends 0.9
      // along, which is the place `home` is given to start from.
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
      // While winding up, the horn grows from 0.3 to full size and lowers from 70 to 20 degrees.
      // From frame 9 `escort` carries it with the run at 16 degrees, and the toss at 14 picks it
      // up at that same angle.
      s.draw(0, 9, (k) => [way(0.1 + 0.08 * k), { drawing: "horn", size: 0.3 + 0.7 * k, turn: 70 - 50 * k }]);
      run(s, 9, 5, (k) => ({ along: 0.6 * ease.in(k), turn: -14 }));
      escort(s, 9, 5, { drawing: "horn", turn: 16 }, 0.15, -6);
      s.draw(14, 6, (k) => [way(0.85, 16 * k), { drawing: "horn", turn: 16 + 60 * soon(k), cover: fading(k) }]);
      hit(s, cast, 14, 1.35).target(15, 13, (k) => ({ y: -44 * ease.there(k), turn: -360 * k }));
      home(s, 14, 0.6);
    },
  },
  poison: {
    /** One gob, which sticks, runs down and fizzes. */
    SOUR_SPIT(s, cast) {
      windUp(s.sound(4, "Venom Drench", 80, 130), 4, 0.07);
      fly(s, 4, 6, { drawing: "piece", turn: 110, fromFoe: "turned round" }, { lift: 12, side: 10 });
      hit(s, cast, 10, 0.7);
      // The fall is `26 + x`, so the three drips run down by 17, 28 and 36 and do not end in a
      // row.
      for (const x of [-9, 2, 10])
        s.draw(11, 12, (k) => [on(x, -12 + (26 + x) * ease.in(k)), { drawing: "piece", size: 0.5, cover: fading(k) }]);
      show(s, 14, 11, on(0, GROUND), { drawing: "orb", size: 0.25, wide: 5, behind: true });
    },
    /** Smoke rings roll over and pile up into a low, dirty cloud. */
    SMOG(s, cast) {
      // A ring leaves every four frames and flies for eight. The last one, started at 10, arrives
      // at 18, and the hit waits for it.
      for (let i = 0; i < 3; i++) {
        crouch(s.sound(i * 4, "Powder", 60, 70), i * 4, 4, 0.1);
        fly(s, 2 + i * 4, 8, { drawing: "ring", frame: 2, size: 0.7, wide: 0.6 }, { lift: 8 });
      }
      circle(
        s,
        9,
        17,
        on,
        6,
        { drawing: "puff", frame: 0, size: 0.55 },
        { reach: [8, 32], turns: 0.5, flat: 0.4, y: 6 },
      );
      hit(s, cast, 18, 0.6);
    },
    /** Two cuts hang in the air as a cross, and drip. */
    CROSS_POISON(s, cast) {
      windUp(s.sound(4, "Slash").sound(8, "Slash", 100, 85), 4);
      // The second cut starts four frames later and lasts four shorter, so both go at 12, just
      // after the flying cross sets out from the same 0.25.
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
      // `i & 2` changes every second count: two normal, two swollen. The throb is therefore half
      // as fast as a flicker on `i & 1`, and the glow rises with the swelling.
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
      // The swelling ends at 13, where the roar and the first cloud begin. `shake` adds a small
      // tremble to the width only.
      s.actor(5, 8, (k, i) => ({ wide: 1 + 0.4 * k + 0.05 * shake(i), tall: 1 + 0.15 * k, tone: glow(cast, k) })).hold(
        12,
        2,
      );
      // Nine clouds leave between 13 and 18.6, each larger than the one before. Counts 0, 4 and 8
      // are arcs, the others puffs. `end: 1.15` carries them a little past the target.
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
      // 12.6 is about two full turns in radians, so the body sways twice, once for each round of
      // the sack.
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
  },
  fairy: {
    /** The moon rises, and sends a piece of its light. */
    MOONBLAST(s, cast) {
      s.dusk(0, 22, 0.85).sound(0, "Fairy Charge").sound(13, "Ball");
      s.draw(0, 22, (k) => [
        by(10, -30 - 34 * soon(k, 2)),
        { drawing: "moon", size: 0.75, behind: true, cover: soon(k) * fading(k) },
      ]);
      aglow(s, cast, 3, 14);
      circle(s, 5, 8, (x, y) => by(x + 10, y - 62), 6, { drawing: "spark", size: 0.4 }, { reach: [46, 8] });
      // The orb and its two sparks take the same path, one frame apart. Each later start has a
      // shorter length, so all end at 20 with the hit. The orb's counts run from 0 to 6, which
      // brings it from 0.1 along and 56 aside to 1.0 and almost 0.
      for (let i = 2; i >= 0; i--)
        s.draw(13 + i, 7 - i, (_k, n) => [
          way(0.1 + n * 0.15, 56 - n * 9.3),
          { drawing: i ? "spark" : "orb", size: 1 - i * 0.2 },
        ]);
      hit(s, cast, 20, 1.15);
    },
    /** Turns like a mirror ball, and rays of all colours sweep the field. */
    DAZZLING_GLEAM(s, cast) {
      // The cosine makes the actor narrow, pass through zero and turn negative, which reads as
      // spinning; one turn takes about 8.5 counts.
      s.dusk(0, 16, 0.6)
        .sound(0, "Fairy Charge")
        .sound(6, "Spotlight2")
        .actor(0, 18, (k, i) => ({ tone: white(soon(k) * fading(k)), wide: Math.cos(i * 0.74) }));
      circle(
        s,
        4,
        14,
        by,
        7,
        { drawing: "rainbow", size: 0.22, wide: 5 },
        { reach: [60, 84], turns: 0.25, pointing: true },
      );
      for (let i = 0; i < 6; i++) show(s, 9 + i, 7, on(...around(i, 30)), { drawing: "spark", size: 0.7 }, 90);
      s.target(10, 7, (k) => ({ tone: white(k), turn: -14 * k }));
      hit(s, cast, 17);
    },
    /** A flower opens as wide as a cannon's mouth, and fires. */
    FLEUR_CANNON(s, cast) {
      s.dusk(0, 24, 0.7).sound(0, "Fairy Charge").sound(11, "Beam", 100, 115);
      // The beam and the brace share start and length, 11 and 13. The target suffers from 14 to
      // 23, when the hit takes over.
      ray(s, 11, 13, 0.8);
      s.draw(0, 24, (k) => [
        way(0.16),
        { drawing: "blossom", size: 1.7 * soon(k, 2.4), wide: 0.7, turn: SLOPE, cover: fading(k) },
      ]);
      for (let i = 0; i < 6; i++)
        fly(s, 11 + i * 1.5, 6, { drawing: "blossom", size: 0.45 }, { spin: 200, side: spread(i) * 26 });
      brace(s, 11, 13, 0.12);
      suffer(s, cast, 14, 9);
      circle(s, 24, 10, on, 6, { drawing: "blossom", size: 0.5 }, { reach: [10, 48], turns: 0.2 });
      hit(s, cast, 23, 1.35);
    },
    /** Spring comes all at once: blossoms open under the target and whirl it up. */
    BLOSSOM_TEMPEST(s, cast) {
      aglow(s.sound(0, "Fairy Aura").sound(9, "Wind"), cast, 0, 10);
      track(s, 0, 7, { drawing: "blossom", size: 0.4 });
      // Four rings are stacked upwards, `y` going from 20 to -31, and widen with height like a
      // whirlwind. They start two frames apart and all end at 25.
      for (let i = 0; i < 4; i++) {
        circle(
          s,
          7 + i * 2,
          18 - i * 2,
          on,
          4,
          { drawing: "blossom", size: 0.42 },
          { reach: [14 + i * 8, 18 + i * 9], turns: 2, flat: 0.25, y: 20 - i * 17 },
        );
      }
      // 1.05 is about a sixth of a turn, so the target spins round once in six counts while it is
      // lifted.
      s.target(10, 13, (k, i) => ({ y: -24 * ease.there(k * 0.9), wide: Math.cos(i * 1.05) }));
      hit(s, cast, 23, 1.25);
    },
    /** Thorn, crag, fire and storm rise against the target together. */
    NATURES_MADNESS(s, cast) {
      s.dusk(0, 24, 0.7)
        .sound(0, "Terrain")
        .sound(10, "Roar", 70, 140)
        .actor(0, 12, (k) => ({ y: -12 * ease.there(k), tone: glow(cast, 1) }));
      show(s, 2, 22, on(0, GROUND), { drawing: "seal", size: 0.36, wide: 3.4, behind: true });
      // The places in the inner list belong to the drawings by position, so both lists must keep
      // the same length. Thorn, crag and torch start at 7, 10 and 13 and all go at 25.
      for (const [i, drawing] of (["thorn", "crag", "torch"] as const).entries())
        sprout(s, 7 + i * 3, 18 - i * 3, underTarget([-32, 32, 0][i]!), { drawing, size: 0.75 });
      show(s, 17, 6, on(0, -30), { drawing: "lightning", turn: 90, size: 0.9 });
      suffer(s, cast, 8, 12);
      hit(s, cast, 20, 1.3);
    },
  },
};
