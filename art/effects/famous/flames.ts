import { hit, tap } from "../hit";
import { ease } from "../score";
import { fading, gather, glow, shake, SLOPE, spread, white, windUp } from "../strokes";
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
  SHADOW,
  show,
  soon,
  sprout,
  suffer,
  track,
  underTarget,
  underWay,
  way,
} from "./staging";

export const FLAMES: Plays = {
  fire: {
    /** Three sparks hop over, and small flames stay where they land. */
    CINDER(s, cast) {
      windUp(s.sound(2, "Fire Charge", 80, 140), 3, 0.05);
      for (let i = 0; i < 3; i++) {
        fly(s, 3 + i * 2, 8, { drawing: "comet", size: 0.26 }, { lift: 14 + i * 9, end: 0.88 + i * 0.1, side: -14 });
        show(s, 11 + i * 2, 12, on(i * 15 - 15, 14), { drawing: "flame", size: 0.34 });
      }
      hit(s, cast, 14, 0.8);
    },
    /** Stamps on the spot like an engine, and leaves a line of fire. */
    STOKED_SPRINT(s, cast) {
      s.sound(0, "Fire Charge").actor(0, 9, (k, i) => ({ y: -3 * (i & 1), turn: 6 * shake(i), tone: glow(cast, k) }));
      for (const at of [0, 3, 6])
        s.draw(at, 7, (k) => [by(-16 - 24 * k, -10 - 20 * k), { drawing: "puff", k, size: 0.35 }]);
      run(s, 9, 6, () => ({ turn: -12, tone: glow(cast, 1) }));
      track(s, 10, 5, { drawing: "flame", size: 0.34 });
      hit(s, cast, 15, 0.9);
      home(s, 15);
    },
    /** A pyre closes over it, flies, and bursts on both. */
    FLARE_BLITZ(s, cast) {
      crouch(s.dusk(0, 22, 0.6).sound(0, "Fire Charge").sound(15, "Explosion", 70), 0, 10);
      circle(s, 0, 9, by, 7, { drawing: "flame", size: 0.45 }, { reach: [48, 10], turns: 0.8, flat: 0.35, y: 10 });
      show(s, 5, 7, by(0, -12), { drawing: "flame", size: 1.3, wide: 1.3 });
      run(s.hold(9, 2), 10, 6, () => SHADOW);
      escort(s, 10, 6, { drawing: "comet", size: 1.7, cover: 0.85 }, -0.1);
      circle(s, 17, 9, on, 9, { drawing: "flame", size: 0.5, turn: -90 }, { reach: [12, 56], pointing: true });
      hit(s, cast, 16, 1.35);
      home(s, 16, 0.76, 30);
      rise(s, 23, by, 2, { drawing: "puff", size: 0.3 });
    },
    /** Stamps across in a rage, and fire answers every step. */
    RAGING_FURY(s, cast) {
      show(s.sound(0, "Roar", 80), 0, 7, by(16, -24), { drawing: "vein", size: 0.7 });
      s.actor(0, 5, (k, i) => ({ x: 2 * shake(i), tone: glow(cast, k) }));
      s.actor(5, 15, (k) => ({ along: 0.76 * k, y: -22 * Math.abs(Math.sin(k * 9.42)), tone: glow(cast, 1) }));
      for (let i = 1; i < 4; i++) {
        sprout(s.sound(4 + i * 5, "Stomp", 60, 80 + i * 15), 4 + i * 5, 10, underWay(i * 0.33), {
          drawing: "pillar",
          size: 0.45 + i * 0.2,
        });
      }
      hit(s, cast, 20, 1.3);
      home(s, 20);
    },
    /** Glows red, then yellow, then white; the heat rolls over, and it is spent. */
    WHITE_HEAT(s, cast) {
      s.dusk(0, 22, 0.75).sound(0, "Fire Charge", 100, 80).sound(12, "Fire Aura");
      s.actor(0, 20, (k) => ({
        tone: [255 * soon(k, 5), 255 * Math.min(1, k * 2) ** 2, 255 * Math.min(1, k * 1.7) ** 5, 0],
      }));
      show(s, 4, 16, by(), { drawing: "sun", size: 1.1, behind: true }, 60);
      for (let i = 0; i < 4; i++)
        fly(s, 12 + i * 2, 7, { drawing: "arc", size: 1.2 + i * 0.2, light: true }, { end: 1.15 });
      s.target(16, 7, (k, i) => ({ tone: white(k), wide: 1 + 0.1 * shake(i) }));
      hit(s, cast, 23, 1.4).actor(20, 14, (k) => ({ tone: [-60, -60, -60, 1 - k], tall: 0.88 + 0.12 * k }));
      rise(s, 22, by, 3, { drawing: "puff", size: 0.3 });
    },
    /** A fist to the ground; the crack runs over, and a ring of volcanoes opens. */
    BLAST_BURN(s, cast) {
      s.dusk(0, 30, 0.85).sound(6, "Stomp").sound(17, "Explosion", 100, 80);
      s.actor(0, 7, (k) => ({ y: -26 * ease.there(k), tone: glow(cast, k) })).hold(3, 2);
      crouch(s, 7, 8);
      track(s, 7, 7, { drawing: "crack", size: 0.5, behind: true });
      for (const [i, x] of [-44, 44, -24, 24].entries())
        sprout(s, 14 + i * 2, 16, underTarget(x), { drawing: "pillar", size: 0.8 });
      sprout(s, 22, 11, underTarget(0), { drawing: "pillar", size: 1.6 });
      suffer(s, cast, 14, 10);
      hit(s, cast, 24, 1.6).target(25, 10, (k) => ({ y: -30 * ease.there(k) }));
    },
    /** Wings of fire open, and their feathers settle in a holy ring. */
    SACRED_FIRE(s, cast) {
      show(s.dusk(0, 28, 0.7).sound(0, "Healing Wish").sound(14, "Fire Charge"), 0, 16, by(0, -18), {
        drawing: "wings",
        size: 1.5,
        behind: true,
      });
      aglow(s, cast, 0, 16);
      ray(s, 8, 9, 0.4, { drawing: "rainbow", cover: 0.7 });
      circle(s, 12, 15, on, 7, { drawing: "flame", size: 0.4 }, { reach: [46, 12], turns: 1, flat: 0.4, y: 12 });
      show(s, 23, 11, on(0, -18), { drawing: "flame", size: 1.4, cover: 0.85 });
      hit(s, cast, 25, 1.3);
    },
    /** Two fires circle each other until they are one sun, which is let fall. */
    FUSION_FLARE(s, cast) {
      aglow(s.dusk(0, 24, 0.7).sound(0, "Fire Charge").sound(11, "Ball"), cast, 0, 15);
      circle(s, 0, 12, by, 2, { drawing: "orb", size: 0.6 }, { reach: [44, 2], turns: 1.5, y: -44, flat: 0.7 });
      show(s, 11, 5, by(0, -44), { drawing: "sun" });
      s.draw(15, 8, (k) => [way(ease.in(k), 44 * (1 - k * k)), { drawing: "sun", turn: 120 * k }]);
      for (const turn of [0, 90]) show(s, 24, 9, on(), { drawing: "streak", size: 2.2, turn });
      hit(s, cast, 23, 1.4);
    },
  },
  dragon: {
    /** A dragon rears out of it, and bites from the left, from the right, and from above. */
    OUTRAGE(s, cast) {
      s.dusk(0, 24, 0.55)
        .sound(0, "Roar")
        .actor(0, 22, (_k, i) => ({ x: 2 * shake(i), tone: [150, -30, -30, 0] }));
      show(s, 0, 8, by(6, -38), { drawing: "wyrm", turn: 30 });
      for (const [i, side] of [-1, 1].entries()) {
        s.draw(7 + i * 6, 6, (k) => [
          on(side * (64 - 52 * soon(k, 1.6)), 0),
          { drawing: "wyrm", size: 0.85, mirror: side > 0 },
        ]);
        tap(s, cast, 10 + i * 6, [side * 10, 0]);
      }
      fall(s, 18, 6, 0, { drawing: "wyrm", size: 1.2, turn: -90 });
      hit(s, cast, 23, 1.3);
    },
    /** One light goes up and bursts, and its pieces come down as meteors. */
    DRACO_METEOR(s, cast) {
      gather(s.dusk(0, 32, 0.85).sound(0, "Dragon Charge", 100, 80), cast, 7);
      s.draw(7, 5, (k) => [by(20 * k, -80 * ease.out(k)), { drawing: "orb", size: 0.6 }]);
      circle(s, 11, 6, (x, y) => by(x + 20, y - 80), 8, { drawing: "spark", size: 0.5 }, { reach: [4, 50] });
      for (let i = 0; i < 5; i++) {
        const [x, size] = i === 4 ? [0, 1.3] : [spread(i + 1) * 50, 0.7];
        fall(s, 14 + i * 3, 7, x - 10 * size, { drawing: "torch", size, turn: 35 }, -70);
        fall(s, 13 + i * 3, 7, x, { drawing: "boulder", size: size * 0.5, turn: i * 70 }, -70);
        if (i < 4) flare(s.sound(20 + i * 3, "Ground Hit", 70), 20 + i * 3, 6, on(x, 12), { drawing: "burst", size });
      }
      suffer(s, cast, 20, 12);
      hit(s, cast, 32, 1.5);
    },
    /** Grows to a tower, and shoots down from up there. */
    TOWERIZE_CANNON(s, cast) {
      s.dusk(0, 24, 0.7).sound(0, "Dragon Charge", 100, 70).sound(13, "Beam", 100, 75);
      s.actor(0, 28, (k) => ({
        tall: 1 + soon(k) * fading(k),
        wide: 1 + 0.3 * soon(k) * fading(k),
        y: -24 * soon(k) * fading(k),
        tone: glow(cast, 0.6),
      }));
      circle(s, 4, 9, (x, y) => by(x + 16, y - 58), 6, { drawing: "orb", size: 0.3 }, { reach: [40, 2], turns: 0.5 });
      for (let i = 0; i < 3; i++) {
        s.draw(13 + i * 3, 5, (k) => [way(0.12 + 0.88 * k, 52 * (1 - k)), { drawing: "comet", size: 0.7 + 0.3 * i }]);
        if (i < 2) tap(s, cast, 17 + i * 3);
      }
      hit(s, cast, 24, 1.3);
    },
    /** Winds across the field as a long serpent, and clean through the target. */
    RECKLESS_WYRM(s, cast) {
      windUp(s.sound(0, "Dragon Charge").sound(6, "Roar", 70, 130), 5);
      s.actor(5, 22, (k) => ({ cover: k > 0.85 ? k : 0 }));
      for (let i = 7; i >= 0; i--) {
        const ink = i
          ? ({ drawing: "orb", size: 0.85 - i * 0.07 } as const)
          : ({ drawing: "wyrm", size: 0.85 } as const);
        s.draw(5 + i, 18, (k) => [
          way(1.6 * k, 26 * Math.sin(k * 10)),
          { ...ink, turn: SLOPE + 40 * Math.cos(k * 10) },
        ]);
      }
      hit(s, cast, 16, 1.3);
    },
    /** Burns a Z into the target, stroke by stroke, and the letter goes up. */
    CORE_ENFORCER(s, cast) {
      gather(s.dusk(0, 26, 0.75).sound(0, "Dragon Charge"), cast, 7);
      for (const [i, [y, turn, wide]] of (
        [
          [-22, 0, 2],
          [0, 38, 2.5],
          [22, 0, 2],
        ] as const
      ).entries()) {
        ray(s.sound(7 + i * 5, "Beam", 60, 100 + i * 15), 7 + i * 5, 6, 0.12, {}, -y * 0.6);
        show(s, 9 + i * 5, 19 - i * 5, on(0, y), { drawing: "beam", size: 0.3, wide, turn });
      }
      suffer(s.hold(23, 3), cast, 9, 15, 1);
      hit(s, cast, 25, 1.4);
    },
    /** A hole opens in the sky, and what pours from it has no end. */
    ETERNABEAM(s, cast) {
      aglow(s.dusk(0, 34, 0.95).sound(0, "Curse").sound(16, "Beam", 100, 60), cast, 0, 16);
      for (let i = 0; i < 4; i++) fly(s, i * 2, 8, { drawing: "orb", size: 0.35 }, { start: 0, side: 44, lift: 30 });
      show(s, 6, 28, on(0, -44), { drawing: "hole", size: 0.4, wide: 3.6 });
      show(s, 16, 16, on(0, -6), { drawing: "beam", size: 1.7, wide: 0.5, turn: 90 });
      rise(s, 17, on, 10, { drawing: "ring", frame: 4, size: 0.3, wide: 3.5 }, -60);
      suffer(s, cast, 16, 15, 5);
      hit(s, cast, 31, 1.7);
    },
    /** The hand of a clock races and stops; all turns grey; then the roar arrives at once. */
    ROAR_OF_TIME(s, cast) {
      show(s.dusk(0, 26, 0.85).sound(0, "Steel Charge").sound(17, "Roar", 100, 60), 0, 19, way(0.5, 6), {
        drawing: "dial",
        size: 1.3,
      });
      for (const [size, turns] of [
        [0.55, 900],
        [0.38, 150],
      ] as const) {
        s.draw(1, 16, (k) => {
          const a = 90 - turns * soon(k, 1.3);
          const [x, y] = [Math.cos(a / 57.3), Math.sin(a / 57.3)];
          return [way(0.5 + x * size * 0.3, 6 + (y - x * 0.5) * size * 40), { drawing: "horn", size, turn: a }];
        });
      }
      const stopped = () => ({ tone: [0, 0, 20, 1] as const });
      s.actor(11, 6, stopped).target(11, 12, stopped).hold(15, 6);
      for (let i = 0; i < 4; i++) fly(s, 17 + i * 2, 6, { drawing: "dial", size: 0.7 + i * 0.25, wide: 0.45 });
      brace(s, 17, 10, 0.12);
      hit(s, cast, 25, 1.7);
    },
  },
  electric: {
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
  },
};
