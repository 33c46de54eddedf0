import { hit, tap } from "../hit";
import { ease } from "../score";
import { around, GROUND, shake, SLOPE, spread } from "../strokes";
import { aglow, by, circle, flare, GONE, home, on, type Plays, rise, SHADOW, show, soon, suffer, way } from "./staging";

export const GHOST: Plays = {
  /** Shades are sucked into a ball of dark, which wobbles over and swallows the light. */
  SHADOW_BALL(s, cast) {
    s.dusk(0, 20, 0.4)
      .sound(0, "Ghost Charge")
      .sound(11, "Ball", 80, 70)
      .actor(0, 11, () => ({ tone: [-50, -60, -20, 0] }));
    circle(
      s,
      0,
      10,
      (x, y) => by(x + 24, y - 12),
      5,
      { drawing: "wraith", size: 0.5, turn: 180 },
      { reach: [52, 6], turns: 0.5, pointing: true },
    );
    s.draw(2, 9, (k) => [way(0.18), { drawing: "hole", size: 0.1 + 0.4 * k, turn: k * 300 }]).hold(10, 2);
    s.draw(11, 8, (k) => [way(0.18 + 0.82 * k, 9 * Math.sin(k * 9.4)), { drawing: "hole", size: 0.5, turn: k * 400 }]);
    show(s, 20, 7, on(), { drawing: "hole", size: 0.95, behind: true }, 200);
    hit(s, cast, 19, 1.05);
  },
  /** A huge tongue, from toe to top, and a shiver after it. */
  LICK(s, cast) {
    s.sound(4, "Venom Drench", 80).actor(0, 14, (k) => ({ along: 0.5 * ease.there(k) }));
    s.draw(3, 10, (k) => [
      on(-14 + 14 * k, 30 - 46 * ease.both(k)),
      { drawing: "tongue", size: 0.7, turn: -30 + 40 * k },
    ]);
    s.target(5, 8, (k) => ({ tall: 1 + 0.3 * k, wide: 1 - 0.15 * k, y: -8 * k }));
    hit(s, cast, 13, 0.65).target(15, 10, (_k, i) => ({ x: i & 1 ? 2 : -2 }));
  },
  /** A sign is drawn about the target, candles light at its corners, and an eye looks out. */
  HEX(s, cast) {
    s.dusk(0, 20, 0.7)
      .sound(0, "Curse")
      .actor(0, 16, (k) => ({ turn: 7 * Math.sin(k * 12.6) }));
    show(s, 0, 21, on(), { drawing: "seal", size: 0.9 }, 135);
    for (let i = 0; i < 6; i++)
      show(s, 3 + i * 2, 18 - i * 2, on(42 * Math.cos(i * 1.047), 42 * Math.sin(i * 1.047) - 4), {
        drawing: "flame",
        size: 0.26,
      });
    show(s.hold(17, 3), 14, 7, on(), { drawing: "eye", size: 0.6 });
    s.target(6, 13, (k) => ({ tone: [-100 * k, -120 * k, -40 * k, k] }));
    hit(s, cast, 19);
  },
  /** The crockery floats up, trembles, and is thrown piece by piece. */
  POLTERGEIST(s, cast) {
    s.dusk(0, 24, 0.6)
      .sound(0, "Ghost Aura")
      .actor(0, 24, (k) => ({ cover: 1 - 0.7 * ease.there(k) }));
    for (const [i, drawing] of (["kettle", "urn", "mirror"] as const).entries()) {
      const [x, y] = (
        [
          [-50, -8],
          [48, -16],
          [-6, -42],
        ] as const
      )[i]!;
      s.draw(i, 12 + i * 3, (k, n) => [
        on(x + shake(n), GROUND + (y - GROUND) * soon(k, 2)),
        { drawing, turn: 12 * shake(n + i) },
      ]);
      s.draw(12 + i * 4, 3, (k) => [on(x * (0.8 - 0.8 * k), y * (0.8 - 0.8 * k)), { drawing, turn: 120 * k }]);
      if (i < 2) tap(s, cast, 14 + i * 4).sound(14 + i * 4, "Ice Hit", 50);
    }
    hit(s, cast, 23, 1.3);
  },
  /** Rises out of a pool of dark at the target's feet. */
  PHANTOM_FORCE(s, cast) {
    s.dusk(0, 16, 0.5)
      .sound(0, "Ghost Charge")
      .sound(8, "Emerge")
      .actor(0, 8, () => GONE);
    show(s, 0, 20, on(0, GROUND), { drawing: "hole", size: 0.3, wide: 3.6, behind: true });
    rise(s, 3, on, 5, { drawing: "wraith", size: 0.6, turn: 70 }, 60);
    s.target(3, 9, (k) => ({ y: 8 * k, tall: 1 - 0.2 * k }));
    s.actor(8, 5, (k) => ({ along: 0.9, y: 22 - 40 * k, tall: 0.2 + k, ...SHADOW }));
    hit(s, cast, 12, 1.2);
    home(s, 13, 0.9, 20);
  },
  /** Eyes and wings open in the dark behind the target, and the dark tears. */
  SHADOW_FORCE(s, cast) {
    s.dusk(0, 20, 0.95)
      .sound(2, "Glare")
      .sound(12, "Claw", 100, 70)
      .actor(0, 24, (k) => ({ cover: k > 0.8 ? k : 0 }));
    show(s, 3, 15, on(0, -14), { drawing: "wings", size: 1.7, behind: true });
    show(s.hold(8, 3), 0, 14, on(0, -34), { drawing: "eyes", size: 0.6 });
    for (const mirror of [false, true]) flare(s, mirror ? 14 : 11, 9, on(), { drawing: "claw", size: 1.4, mirror });
    hit(s, cast, 17, 1.45);
  },
  /** A host of the dead lines up, and rides through the target. */
  ASTRAL_BARRAGE(s, cast) {
    aglow(s.dusk(0, 26, 0.85).sound(0, "Curse").sound(10, "Ghost Charge"), cast, 0, 14);
    for (let i = 0; i < 10; i++) {
      const [start, side] = [(i % 3) * 0.14 - 0.2, spread(i) * 36 + 14];
      show(s, i / 2, 12 + Math.round(i / 2), way(start, side), { drawing: "wraith", size: 0.75 });
      s.draw(10 + i, 8, (k) => [
        way(start + 1.7 * k, side * (1 - 1.4 * k)),
        { drawing: "wraith", size: 0.75, wide: 1.4, turn: SLOPE },
      ]);
      if (i % 3 === 0) tap(s, cast, 15 + i, around(i, 14));
    }
    hit(s, cast, 27, 1.4);
  },
  /** The moon is eaten to a ring, and what is left of its light comes down. */
  MOONGEIST_BEAM(s, cast) {
    s.dusk(0, 26, 0.95)
      .sound(0, "Ghost Aura")
      .sound(13, "Beam", 100, 80)
      .actor(0, 26, (k) => ({ y: -14 * ease.there(k), ...SHADOW }));
    show(s, 0, 26, way(0.22, 52), { drawing: "moon", size: 0.8 });
    s.draw(3, 22, (k) => [
      way(0.22 - 0.25 * (1 - soon(k, 2.2)), 52),
      { drawing: "hole", size: 0.66, cover: soon(k) },
    ]).hold(12, 3);
    for (let i = 0; i < 3; i++)
      show(s, 13 + i, 12 - i, way(0.45 + i * 0.22, 37 - i * 15), {
        drawing: "beam",
        size: 0.5 + i * 0.2,
        wide: 0.7 - i * 0.12,
      });
    suffer(s, cast, 15, 10);
    hit(s, cast, 25, 1.4);
  },
};
