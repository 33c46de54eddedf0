import { ease, Score } from "./score";
import { around, dash, type Figure, gather, glow, hit, limb, matter, rest, SLOPE, standing, windUp } from "./strokes";

/** The usual ways in which moves are shown. */
export const USUAL = {
  /** Runs into the target with the whole body. */
  strike(cast) {
    const s = new Score().sound(0, "Agility");
    windUp(s, 5);
    dash(s, 5, 4);
    hit(s, cast, 9);
    return rest(s, 2);
  },
  /** So fast that only its trail is seen. */
  rush(cast) {
    const s = new Score().sound(0, "Extremespeed1");
    s.actor(0, 3, (k) => ({ along: -0.06 * k, wide: 1 + 0.1 * k }));
    s.actor(3, 4, (k) => ({ along: 0.9 * ease.in(k), wide: 1.3, tall: 0.85, cover: 0.35 }));
    for (let i = 0; i < 4; i++)
      s.draw(3 + i, 5, (k) => [
        { way: 0.15 + i * 0.2 },
        { drawing: "beam", size: 0.28, wide: 1.6, turn: SLOPE, cover: 0.7 * (1 - k), light: true },
      ]);
    hit(s, cast, 7, 0.9);
    s.actor(7, 6, () => ({ along: 0.78 }));
    s.actor(13, 5, (k) => ({ along: 0.78 * (1 - ease.both(k)) }));
    return rest(s, 1);
  },
  punch: (cast) => limb(cast, "fist"),
  kick: (cast) => limb(cast, "foot"),
  /** A wide cut, and another across it when the move is mighty. */
  slash(cast) {
    const s = new Score().sound(4, "Slash");
    windUp(s, 4, 0.06);
    s.actor(4, 4, (k) => ({ along: 0.45 * ease.in(k) }));
    s.actor(8, 4, () => ({ along: 0.42 }));
    s.actor(12, 6, (k) => ({ along: 0.42 * (1 - ease.both(k)) }));
    s.draw(7, 5, (k) => [
      { target: [0, -4] },
      { drawing: "slash", k: Math.min(0.99, k), size: 1.2 * cast.might, light: true },
    ]);
    if (cast.might > 1)
      s.draw(10, 5, (k) => [
        { target: [0, 2] },
        { drawing: "slash", k: Math.min(0.99, k), size: 1.25 * cast.might, mirror: true, light: true },
      ]);
    hit(s, cast, cast.might > 1 ? 12 : 10, 0.85);
    return rest(s, 2);
  },
  claw(cast) {
    const s = new Score().sound(5, "Claw");
    windUp(s, 4, 0.06);
    dash(s, 4, 3, 0.5);
    for (const [at, mirror] of [
      [7, false],
      [10, true],
    ] as const)
      s.draw(at, 4, (k) => [
        { target: [0, 0] },
        { drawing: "claw", k: Math.min(0.99, k * 1.3), size: 1.1 * cast.might, mirror, cover: 1 - 0.4 * k },
      ]);
    hit(s, cast, 11, 0.75);
    return rest(s, 2);
  },
  bite(cast) {
    const s = new Score().sound(8, "Bite");
    windUp(s, 5, 0.05);
    s.actor(5, 4, (k) => ({ along: 0.3 * k }));
    s.actor(9, 6, () => ({ along: 0.3 }));
    s.actor(15, 5, (k) => ({ along: 0.3 * (1 - k) }));
    const gap = (i: number) => (i < 4 ? 30 : i < 7 ? 30 - (i - 3) * 9 : 3);
    s.draw(4, 10, (_k, i) => [
      { target: [0, -gap(i) - 9] },
      { drawing: "upperJaw", size: 0.95 * cast.might, cover: i < 8 ? 1 : 0.5 },
    ]);
    s.draw(4, 10, (_k, i) => [
      { target: [0, gap(i) + 9] },
      { drawing: "lowerJaw", size: 0.95 * cast.might, cover: i < 8 ? 1 : 0.5 },
    ]);
    hit(s, cast, 11, 0.8);
    return rest(s, 2);
  },
  /** Leaps high and comes down with all its weight. */
  slam(cast) {
    const s = new Score().sound(4, "Wing");
    s.sided = true;
    s.actor(0, 4, (k) => ({ wide: 1 + 0.16 * k, tall: 1 - 0.2 * k, y: 6 * k }));
    s.actor(4, 6, (k) => ({ along: 0.8 * k + 0.001, y: -66 * ease.out(k) }));
    s.actor(10, 3, () => ({ along: 0.86, y: -70 }));
    s.actor(13, 3, (k) => ({ along: 0.9, y: -70 + 66 * ease.in(k), tall: 1.08 }));
    s.actor(16, 3, () => ({ along: 0.86, wide: 1.1, tall: 0.9 }));
    s.actor(19, 7, (k) => ({ along: 0.86 * (1 - ease.both(k)) + 0.001, y: -30 * ease.there(k) }));
    hit(s, cast, 15, 1.15);
    s.target(15, 4, (k) => ({ tall: 0.7 + 0.3 * k, y: 10 * (1 - k) }));
    return rest(s, 2);
  },
  /** Blow upon blow. */
  flurry(cast) {
    const s = new Score().sound(3, "Agility", 100, 120);
    windUp(s, 3, 0.05);
    s.actor(3, 14, (_k, i) => ({ along: i % 3 === 0 ? 0.62 : 0.42 }));
    s.actor(17, 5, (k) => ({ along: 0.42 * (1 - k) }));
    for (let i = 0; i < 4; i++) {
      const [x, y] = around(i * 2, 20);
      s.draw(4 + i * 3, 4, (k) => [
        { target: [x, y] },
        { drawing: "burst", k: Math.min(0.8, 0.1 + k), size: 0.6 * cast.might, light: true },
      ]);
      s.target(4 + i * 3, 2, (k) => ({ x: (i % 2 ? -5 : 5) * (1 - k) }));
    }
    hit(s, cast, 15, 0.8);
    return rest(s, 2);
  },
  /** Winds about the target and draws tight. */
  wrap(cast) {
    const s = new Score().sound(2, "Bind");
    s.draw(0, 20, (k, i) => [
      { target: [0, 8 - 4 * Math.sin(k * 9)] },
      { drawing: "swirl", frame: i >> 1, size: 1.5 - 0.6 * ease.both(k), cover: Math.min(1, k * 4) },
    ]);
    s.draw(2, 18, (k, i) => [
      { target: [0, -8 + 4 * Math.sin(k * 9)] },
      { drawing: "swirl", frame: (i >> 1) + 1, size: 1.4 - 0.6 * ease.both(k), cover: Math.min(1, k * 4) },
    ]);
    s.target(6, 14, (k, i) => ({
      wide: 1 - 0.14 * ease.there(k) * (i % 4 < 2 ? 1 : 0.6),
      tone: glow(cast, 0.5 * ease.there(k)),
    }));
    hit(s, cast, 19, 0.6);
    return rest(s, 1);
  },

  /** One ball of power, thrown straight. */
  ball(cast) {
    const s = new Score().sound(0, `${matter(cast)} Charge`);
    gather(s, cast, 8);
    s.actor(8, 3, (k) => ({ along: 0.06 * (1 - k) }));
    s.draw(8, 7, (k, i) => [
      { way: 0.1 + 0.88 * ease.in(k) },
      { drawing: "orb", frame: i, size: 0.75 * cast.might, turn: i * 40 },
    ]);
    for (let i = 0; i < 3; i++)
      s.draw(10 + i, 6, (k) => [
        { way: 0.1 + 0.88 * ease.in(k) - 0.07 * (i + 1) },
        { drawing: "orb", size: (0.5 - i * 0.12) * cast.might, cover: 0.5, light: true },
      ]);
    hit(s, cast, 14, 1.1);
    return rest(s, 2);
  },
  /** A bomb in a high arc. */
  lob(cast) {
    const s = new Score().sound(2, "Vanish");
    s.sided = true;
    windUp(s, 4, 0.05);
    s.actor(4, 4, (k) => ({ along: 0.08 * (1 - k) + 0.001 }));
    s.draw(4, 10, (k, i) => [
      { way: 0.08 + 0.92 * k, side: 46 * ease.there(k) },
      { drawing: cast.might > 1 ? "orb" : "piece", frame: i % 3, size: cast.might > 1 ? 0.7 : 1.3, turn: i * 45 },
    ]);
    hit(s, cast, 13);
    return rest(s, 2);
  },
  /** A swarm of pieces. */
  volley(cast) {
    const s = new Score().sound(2, `${matter(cast)} Charge`);
    windUp(s, 4, 0.06);
    s.actor(4, 12, (_k, i) => ({ along: i % 2 ? 0.02 : -0.04 }));
    for (let i = 0; i < 8; i++) {
      s.draw(3 + i * 1.5, 6, (k) => [
        { way: 0.08 + 0.92 * k, side: Math.sin(i * 2.1) * 20 * (0.3 + 0.7 * k) },
        { drawing: "piece", frame: i & 1, size: 1.05 * cast.might, turn: -SLOPE + 30 * Math.sin(i * 3) },
      ]);
      if (i % 2)
        s.draw(9 + i * 1.5, 4, (k) => [
          { target: around(i, 18) },
          { drawing: "burst", k: 0.1 + 0.7 * k, size: 0.45 * cast.might, light: true },
        ]);
    }
    hit(s, cast, 18, 0.8);
    return rest(s, 2);
  },
  /** One unbroken ray. */
  beam(cast) {
    const s = new Score().sound(0, `${matter(cast)} Charge`).sound(9, "Beam", 100, cast.might > 1 ? 85 : 100);
    const size = 0.62 * cast.might;
    gather(s, cast, 9);
    s.actor(9, 13, (_k, i) => ({ along: -0.04, x: i % 2 ? 1 : 0, tone: glow(cast, 0.4) }));
    for (let part = 0; part < 3; part++) {
      s.draw(9 + part, 13 - part, (k, i) => [
        { way: 0.2 + part * 0.28 },
        {
          drawing: part === 2 && i < 1 ? "tip" : "beam",
          frame: i,
          size: size * (0.85 + 0.2 * Math.sin(i * 1.9)) * (k > 0.8 ? (1 - k) * 5 : 1),
          wide: 0.62 / size,
          turn: SLOPE,
          light: true,
        },
      ]);
    }
    s.target(12, 9, (_k, i) => ({ x: i % 2 ? -4 : 4, tone: glow(cast, 0.9) }));
    s.draw(12, 9, (_k, i) => [{ target: [0, 0] }, { drawing: "orb", frame: i, size: 0.8 * cast.might, light: true }]);
    hit(s, cast, 20);
    return rest(s, 2);
  },
  /** Breath or water that pours out and spreads. */
  spray(cast) {
    const s = new Score().sound(3, `${matter(cast)} Charge`);
    s.actor(0, 5, (k) => ({ along: -0.07 * k, tall: 1 + 0.06 * k }));
    s.actor(5, 13, (_k, i) => ({ along: 0.03, x: i % 2 ? 1 : -1 }));
    for (let i = 0; i < 14; i++) {
      s.draw(5 + i, 7, (k) => [
        { way: 0.1 + 0.92 * k, side: Math.sin(i * 2.7) * 16 * k },
        {
          drawing: k > 0.75 ? "burst" : i % 3 ? "orb" : "piece",
          k: k > 0.75 ? 0.35 : undefined,
          frame: i,
          size: (0.3 + 0.55 * k) * cast.might,
          turn: i * 70,
          cover: 1 - 0.3 * k,
          light: i % 3 > 0,
        },
      ]);
    }
    s.target(11, 10, (_k, i) => ({ x: i % 2 ? -3 : 3, tone: glow(cast, 0.8) }));
    hit(s, cast, 20, 0.9);
    return rest(s, 2);
  },
  /** Strikes down from the sky. */
  bolt(cast) {
    const s = new Score()
      .dusk(0, 14, 0.5)
      .sound(1, `${matter(cast)} Charge`)
      .sound(8, "Electric Blast", 100, cast.might > 1 ? 85 : 110);
    s.actor(0, 8, (k) => ({ tone: glow(cast, 0.7 * k), tall: 1 + 0.05 * k }));
    for (let strike = 0; strike < (cast.might > 1 ? 3 : 2); strike++) {
      const x = [0, -16, 14][strike]!;
      for (let part = 0; part < 3; part++) {
        s.draw(8 + strike * 3, 3, (k, i) => [
          { target: [x + (part % 2 ? 5 : -5), -92 + part * 36] },
          {
            drawing: "beam",
            frame: i + part,
            size: 0.42 * cast.might,
            wide: 1.1,
            turn: part % 2 ? 72 : 108,
            cover: 1 - 0.5 * k,
            light: true,
          },
        ]);
      }
      s.target(8 + strike * 3, 2, () => ({ tone: [170, 170, 120, 0] }));
    }
    hit(s, cast, 15, 1.15);
    return rest(s, 3);
  },
  /** Pieces fall from above. */
  rain(cast) {
    const s = new Score().sound(2, `${matter(cast)} Charge`).sound(10, "Ground Blast", 80);
    s.actor(0, 5, (k) => ({ y: -6 * ease.there(k), tone: glow(cast, 0.5 * k) }));
    for (let i = 0; i < 9; i++) {
      const x = ((i * 37) % 84) - 42;
      s.draw(4 + i * 1.6, 6, (k) => [
        { target: [x - 16 * (1 - k), -110 + 126 * ease.in(k)] },
        { drawing: "piece", frame: 1, size: (1.2 + (i % 3) * 0.35) * cast.might, turn: i * 40 + k * 60 },
      ]);
      s.draw(9 + i * 1.6, 4, (k) => [
        { target: [x, 16] },
        { drawing: "burst", k: 0.1 + 0.7 * k, size: 0.5 * cast.might },
      ]);
    }
    s.target(9, 13, (_k, i) => ({ x: i % 2 ? -4 : 4 }));
    hit(s, cast, 21, 0.95);
    return rest(s, 2);
  },
  /** Breaks out of the ground under the target. */
  pillar(cast) {
    const s = new Score().sound(0, `${matter(cast)} Charge`, 80).sound(9, `${matter(cast)} Charge`);
    s.actor(0, 6, (k) => ({ tall: 1 - 0.12 * k, wide: 1 + 0.08 * k }));
    s.target(3, 6, (_k, i) => ({ x: i % 2 ? -2 : 2 }));
    for (const [x, at] of [
      [0, 9],
      [-24, 11],
      [24, 12],
    ] as const)
      s.draw(at, 10, (k) => [
        standing(x, (x ? 0.85 : 1.2) * cast.might),
        {
          drawing: "pillar",
          frame: Math.min(3, Math.floor(Math.min(k, 1 - k) * 9)),
          size: (x ? 0.85 : 1.2) * cast.might,
          light: x === 0,
        },
      ]);
    s.target(10, 8, (k) => ({ y: -18 * cast.might * ease.there(k), tone: glow(cast, 0.8) }));
    hit(s, cast, 18);
    return rest(s, 2);
  },
  /** A wall that rolls over all that stands there. */
  wave(cast) {
    const s = new Score().sound(2, `${matter(cast)} Charge`, 100, 85);
    s.actor(0, 5, (k) => ({ y: 4 * k, tall: 1 - 0.1 * k }));
    for (const [row, late] of [
      [26, 1],
      [0, 0],
      [-26, 2],
    ] as const) {
      const size = (k: number) => (0.7 + 0.5 * k) * cast.might;
      s.draw(5 + late, 13, (k, i) => [
        { way: -0.15 + 1.2 * ease.both(k) + row * 0.002, side: row - 8 },
        { drawing: "wave", frame: i + late, size: size(k), cover: k > 0.8 ? (1 - k) * 5 : 1 },
      ]);
      for (let i = 0; i < 3; i++)
        s.draw(7 + late + i * 3, 6, (k) => [
          { way: 0.15 + i * 0.3, side: row + 14 + 26 * ease.there(k) },
          { drawing: "piece", frame: i & 1, size: 0.6, turn: i * 60, cover: 1 - 0.6 * k },
        ]);
    }
    s.target(13, 6, (k) => ({ along: -0.12 * ease.there(k), tone: glow(cast, 0.8) }));
    hit(s, cast, 17, 1.1);
    return rest(s, 2);
  },
  /** A whirlwind takes hold of the target. */
  gust(cast) {
    const s = new Score().sound(1, "Wind");
    s.actor(0, 6, (k) => ({ turn: 8 * Math.sin(k * 9) }));
    for (let i = 0; i < 4; i++)
      s.draw(3 + i, 16 - i, (k, n) => [
        { way: Math.min(1, 0.2 + k * 1.6), side: i * 13 - 16 },
        { drawing: "swirl", frame: n + i, size: (0.7 + i * 0.16) * cast.might, cover: 0.9 },
      ]);
    for (let i = 0; i < 6; i++) {
      s.draw(9, 10, (k) => {
        const a = k * 11 + i;
        return [
          { target: [Math.cos(a) * 34, 20 - 54 * k + i * 4] },
          { drawing: "piece", frame: i & 1, size: 0.75, turn: a * 50 },
        ];
      });
    }
    s.target(9, 10, (k) => ({ turn: 14 * Math.sin(k * 12), y: -10 * ease.there(k) }));
    hit(s, cast, 18, 0.85);
    return rest(s, 2);
  },
  /** Rings of will or sound that run to the target. */
  pulse(cast) {
    const s = new Score().sound(2, `${matter(cast)} Charge`);
    gather(s, cast, 6);
    for (let i = 0; i < 5; i++)
      s.draw(6 + i * 2, 7, (k) => [
        { way: 0.08 + 0.92 * k },
        {
          drawing: "ring",
          frame: Math.min(4, 1 + Math.floor(k * 3)),
          size: (0.5 + 0.5 * k) * cast.might,
          wide: 0.55,
          turn: SLOPE,
        },
      ]);
    s.target(12, 8, (k, i) => ({ wide: 1 + (i % 2 ? 0.08 : -0.06), tone: glow(cast, 0.7 * (1 - k)) }));
    hit(s, cast, 18);
    return rest(s, 2);
  },
  /** A cry that is seen as well as heard. */
  shout(cast) {
    const s = new Score();
    s.sound(4, "Roar", 100, cast.might > 1 ? 85 : 105);
    s.actor(0, 4, (k) => ({ wide: 1 - 0.08 * k, tall: 1 + 0.1 * k }));
    s.actor(4, 12, (_k, i) => ({ wide: 1.08, tall: 0.95, x: i % 2 ? 2 : -2 }));
    for (let i = 0; i < 5; i++)
      s.draw(4 + i * 2, 6, (k) => [
        { actor: [10 + 20 * k, -10 - 8 * k] },
        { drawing: "ring", k: Math.min(0.99, k), size: 0.8 + 0.8 * k, cover: 0.9 - 0.6 * k, light: true },
      ]);
    s.target(9, 10, (_k, i) => ({ x: i % 2 ? -5 * cast.might : 5 * cast.might }));
    hit(s, cast, 17, 0.75);
    return rest(s, 2);
  },
  /** The whole field shakes. */
  quake(cast) {
    const s = new Score().sound(4, "Ground Blast", 100, 80);
    s.actor(0, 4, (k) => ({ y: -16 * ease.there(k) }));
    s.actor(4, 18, (k, i) => ({ x: (i % 2 ? -5 : 5) * (1 - k) }));
    s.target(4, 18, (k, i) => ({ x: (i % 2 ? 7 : -7) * cast.might * (1 - k * 0.6), y: i % 3 ? 0 : -5 }));
    for (let i = 0; i < 8; i++)
      s.draw(5 + i * 1.5, 8, (k) => [
        { target: [i * 13 - 46, 26 - 46 * ease.there(k)] },
        { drawing: "piece", frame: i & 1, size: 0.8 * cast.might, turn: i * 50 + k * 130 },
      ]);
    for (const x of [-30, 0, 30])
      s.draw(8 + Math.abs(x) / 10, 9, (k) => [
        standing(x, 0.75 * cast.might),
        { drawing: "pillar", frame: Math.min(3, Math.floor(Math.min(k, 1 - k) * 8)), size: 0.75 * cast.might },
      ]);
    hit(s, cast, 19);
    return rest(s, 2);
  },
  /** Goes off with a great light, taking everyone about with it. */
  nova(cast) {
    const s = new Score()
      .dusk(0, 16, 0.7)
      .sound(0, `${matter(cast)} Charge`)
      .sound(11, "Explosion", 100, cast.might > 1.4 ? 75 : 95);
    gather(s, cast, 11);
    s.actor(8, 4, (_k, i) => ({ x: i % 2 ? 4 : -4, tone: [140, 140, 140, 0] }));
    for (const size of [1.6, 2.4])
      s.draw(11 + size, 8, (k) => [
        { way: 0.35 + 0.5 * k },
        { drawing: "burst", k: Math.min(0.99, k), size: size * cast.might, light: true },
      ]);
    for (let i = 0; i < 3; i++)
      s.draw(12 + i * 2, 6, (k) => [
        { way: 0.5 },
        { drawing: "ring", k: Math.min(0.99, k), size: (2 + i) * cast.might * 0.8, light: true },
      ]);
    s.target(13, 7, (_k, i) => ({ x: i % 2 ? -9 : 9, tone: [180, 180, 180, 0] }));
    hit(s, cast, 19, 1.3);
    return rest(s, 3);
  },
  /** Takes strength from the target and brings it home. */
  drain(cast) {
    const s = new Score().sound(2, `${matter(cast)} Charge`).sound(13, "Heal", 80);
    s.draw(0, 9, (k, i) => [{ target: [0, 0] }, { drawing: "swirl", frame: i, size: 1.2 - 0.3 * k, cover: 0.9 }]);
    hit(s, cast, 5, 0.8);
    for (let i = 0; i < 8; i++)
      s.draw(9 + i, 8, (k) => [
        { way: 1 - ease.both(k), side: Math.sin(i * 2 + k * 4) * 16 },
        { drawing: "orb", frame: i, size: 0.26 + 0.1 * (i % 2), light: true },
      ]);
    s.actor(16, 8, (k) => ({ tone: [30 * ease.there(k), 90 * ease.there(k), 40 * ease.there(k), 0] }));
    return rest(s, 2);
  },

  /** Grows stronger: light rises about the body. */
  boost(cast) {
    const s = new Score("self").sound(2, "Buff");
    for (let i = 0; i < 4; i++)
      s.draw(i * 3, 9, (k) => [
        { actor: [0, 30 - 58 * k] },
        { drawing: "swirl", frame: i, size: 1.05 - 0.15 * k, cover: 1 - 0.8 * k, light: true },
      ]);
    for (let i = 0; i < 7; i++)
      s.draw(2 + i * 1.6, 8, (k) => [
        { actor: [((i * 29) % 60) - 30, 30 - 70 * k] },
        { drawing: "piece", frame: i & 1, size: 0.65, cover: 1 - k * 0.8 },
      ]);
    s.actor(2, 18, (k, i) => ({
      tone: glow(cast, 0.9 * ease.there(k)),
      tall: 1 + 0.08 * ease.there(k),
      wide: 1 + (i % 4 < 2 ? 0.03 : 0),
    }));
    return rest(s, 2);
  },
  /** Closes its wounds. */
  heal() {
    const s = new Score("self").sound(2, "Heal");
    for (let i = 0; i < 10; i++)
      s.draw(i * 1.5, 9, (k) => [
        { actor: [Math.cos(i * 2.4) * 32, 30 - 62 * k] },
        { drawing: "piece", frame: i & 1, size: 0.75 * ease.there(k), turn: k * 60, light: true },
      ]);
    for (const at of [3, 9])
      s.draw(at, 9, (k) => [
        { actor: [0, 28 - 50 * k] },
        { drawing: "ring", frame: 3, size: 0.34, wide: 2.6, cover: 0.9 * ease.there(k) },
      ]);
    s.actor(3, 18, (k) => ({ tone: [40 * ease.there(k), 110 * ease.there(k), 60 * ease.there(k), 0] }));
    return rest(s, 2);
  },
  /** Puts up a wall of light before itself. */
  guard() {
    const s = new Score("self").sound(1, "Barrier");
    s.draw(0, 20, (k, i) => [
      { actor: [0, -4] },
      {
        drawing: "shield",
        size: i < 4 ? 0.3 + 0.25 * i : 1.05 + 0.04 * Math.sin(i),
        cover: k < 0.8 ? 0.5 : (1 - k) * 2.5,
      },
    ]);
    s.draw(5, 6, (k) => [
      { actor: [0, -4] },
      { drawing: "ring", frame: 1 + Math.floor(k * 3.9), size: 1.3, cover: 0.8 },
    ]);
    s.actor(2, 16, (k) => ({
      tone: [60 * ease.there(k), 70 * ease.there(k), 90 * ease.there(k), 0],
      wide: 1 - 0.05 * ease.there(k),
    }));
    return rest(s, 1);
  },
  dance(cast) {
    const s = new Score("self").sound(0, "Quiver Dance");
    s.actor(0, 24, (k) => ({
      x: 12 * Math.sin(k * 12.6),
      y: -7 * Math.abs(Math.sin(k * 12.6)),
      turn: 9 * Math.sin(k * 12.6),
      tone: glow(cast, 0.6 * ease.there(k)),
    }));
    for (let i = 0; i < 8; i++) {
      s.draw(1, 22, (k) => {
        const a = k * 9 + i * 0.785;
        return [
          { actor: [Math.cos(a) * 42, Math.sin(a) * 17] },
          { drawing: "piece", frame: i & 1, size: 0.9, turn: a * 57, behind: Math.sin(a) < 0 },
        ];
      });
    }
    return rest(s, 2);
  },
  /** Weakens the target: rings close about it and its colours fade. */
  weaken(cast) {
    const s = new Score().sound(3, "Debuff");
    s.actor(0, 8, (k) => ({ along: 0.06 * ease.there(k), tone: glow(cast, 0.3 * k) }));
    for (const at of [4, 8, 12])
      s.draw(at, 9, (k) => [
        { target: [0, -26 + 56 * k] },
        { drawing: "ring", frame: 3, size: 0.34 - 0.08 * k, wide: 2.6, cover: k > 0.7 ? (1 - k) * 3 : 0.95 },
      ]);
    s.target(5, 17, (k, i) => ({
      y: 5 * ease.there(k),
      x: i % 2 ? 1.5 : -1.5,
      tone: [-40 * ease.there(k), -40 * ease.there(k), -20 * ease.there(k), 0.5 * ease.there(k)],
    }));
    return rest(s, 2);
  },
  /** Dust or spores that settle on the target. */
  powder(cast) {
    const s = new Score().sound(2, "Powder");
    s.actor(0, 8, (k) => ({ turn: 7 * Math.sin(k * 12) }));
    for (let i = 0; i < 16; i++)
      s.draw(3 + i * 0.7, 13, (k) => [
        { target: [((i * 23) % 78) - 39 + 7 * Math.sin(k * 7 + i), -56 + 84 * k] },
        {
          drawing: "piece",
          frame: 0,
          size: 0.6 + (i % 3) * 0.16,
          cover: k > 0.8 ? (1 - k) * 5 : 0.95,
          turn: i * 40 + k * 80,
        },
      ]);
    s.target(12, 11, (k) => ({ tone: glow(cast, 0.6 * ease.there(k)) }));
    return rest(s, 2);
  },
  /** Something passes from one mind to the other. */
  charm(cast) {
    const s = new Score().sound(2, "Charm");
    s.actor(0, 14, (k) => ({ y: -6 * Math.abs(Math.sin(k * 9.4)), turn: 6 * Math.sin(k * 9.4) }));
    for (let i = 0; i < 6; i++)
      s.draw(3 + i * 2, 9, (k) => [
        { way: 0.1 + 0.9 * k, side: 18 * Math.sin(k * 6 + i) },
        { drawing: "piece", frame: 1, size: 0.8 + 0.2 * Math.sin(k * 12), cover: k > 0.85 ? 0.5 : 1 },
      ]);
    s.target(12, 12, (k) => ({ tone: glow(cast, 0.7 * ease.there(k)), y: -4 * Math.abs(Math.sin(k * 6.3)) }));
    return rest(s, 2);
  },
  /** Lays something over the whole field. */
  field(cast) {
    const s = new Score("self").sound(1, `${matter(cast)} Charge`, 90, 80);
    s.actor(0, 8, (k) => ({ tone: glow(cast, 0.7 * ease.there(k)), y: -5 * ease.there(k) }));
    for (let i = 0; i < 18; i++)
      s.draw(3 + i * 0.6, 13, (k) => [
        { screen: [((i * 53) % 250) - 90, 40 - ((i * 31) % 120) * k - 20 * (i % 2)] },
        { drawing: "piece", frame: i & 1, size: 0.9, cover: ease.there(k), turn: i * 30 + k * 120 },
      ]);
    for (const at of [5, 9])
      s.draw(at, 9, (k) => [
        { screen: [54, -20] },
        { drawing: "ring", k: Math.min(0.99, k), size: 1.2, wide: 3, cover: 0.75 * (1 - k * 0.6) },
      ]);
    return rest(s, 2);
  },
  /** Strews traps before the other side's feet. */
  hazard() {
    const s = new Score().sound(2, "Vanish");
    s.sided = true;
    windUp(s, 4, 0.05);
    s.actor(4, 4, (k) => ({ along: 0.06 * (1 - k) + 0.001 }));
    for (let i = 0; i < 6; i++) {
      const lies = [i * 19 - 48, 26 + (i % 3) * 6] as const;
      const falls = { drawing: "piece", frame: i & 1, size: 0.55 } as const;
      s.draw(4 + i, 7, (k) => [
        { way: 0.1 + 0.8 * k, side: 48 * ease.there(k * 0.8) },
        { ...falls, turn: i * 60 + k * 200 },
      ]);
      s.draw(11 + i, 3, (k) => [{ target: [lies[0] * k, lies[1] - 40 * (1 - k)] }, { ...falls, turn: i * 60 + 200 }]);
      s.draw(14 + i, 14 - i, (k) => [{ target: lies }, { ...falls, turn: i * 60, cover: k > 0.8 ? (1 - k) * 5 : 1 }]);
    }
    return rest(s, 2);
  },
  /** Thinks, calls or changes: light turns about the head. */
  focus(cast) {
    const s = new Score("self").sound(1, "Focus");
    for (let i = 0; i < 3; i++)
      s.draw(i * 4, 9, (k) => [
        { actor: [0, -6] },
        {
          drawing: "ring",
          frame: Math.max(0, 4 - Math.floor(k * 5)),
          size: 1.3 - 0.8 * k,
          cover: 0.5 + 0.5 * k,
          light: true,
        },
      ]);
    s.draw(10, 9, (k) => [{ actor: [0, -30] }, { drawing: "burst", k: Math.min(0.99, k), size: 0.55, light: true }]);
    s.actor(2, 18, (k) => ({ tone: glow(cast, 0.7 * ease.there(k)) }));
    return rest(s, 2);
  },
  /** The two change something with each other. */
  trade(cast) {
    const s = new Score().sound(2, "Teleport");
    for (let i = 0; i < 5; i++) {
      s.draw(3 + i, 12, (k) => [
        { way: ease.both(k), side: 22 * ease.there(k) },
        { drawing: "orb", frame: i, size: 0.46 - i * 0.06, cover: 1 - i * 0.16, light: true },
      ]);
      s.draw(3 + i, 12, (k) => [
        { way: 1 - ease.both(k), side: -22 * ease.there(k) },
        { drawing: "orb", frame: i, size: 0.46 - i * 0.06, cover: 1 - i * 0.16, light: true },
      ]);
    }
    s.actor(0, 22, (k) => ({ tone: glow(cast, 0.6 * ease.there(k)) }));
    s.target(0, 22, (k) => ({ tone: glow(cast, 0.6 * ease.there(k)) }));
    return rest(s, 1);
  },
  /** Ends what stood in its way: darkness, a long gathering, and all of the element's ways to strike at once. */
  finale(cast) {
    const s = new Score()
      .dusk(0, 34, 0.8)
      .sound(0, `${matter(cast)} Charge`, 100, 80)
      .sound(14, `${matter(cast)} Charge`, 100, 75)
      .sound(30, "Explosion", 100, 80);
    gather(s, cast, 14);
    for (let i = 0; i < 4; i++)
      s.draw(i * 3, 9, (k) => [
        { actor: [0, 26 - 40 * k] },
        { drawing: "swirl", frame: i, size: 1.5, cover: 1 - 0.6 * k, light: true },
      ]);
    s.actor(14, 14, (_k, i) => ({ along: 0.1, x: i % 2 ? 2 : -2, tone: glow(cast, 1) }));
    for (let part = 0; part < 3; part++)
      s.draw(14 + part, 15 - part, (_k, i) => [
        { way: 0.2 + part * 0.28 },
        { drawing: "beam", frame: i, size: 1.15 + 0.15 * Math.sin(i * 1.7), wide: 0.6, turn: SLOPE, light: true },
      ]);
    for (const [x, at] of [
      [0, 20],
      [-28, 23],
      [28, 25],
    ] as const)
      s.draw(at, 11, (k) => [
        standing(x, x ? 1.3 : 1.8),
        { drawing: "pillar", frame: Math.min(3, Math.floor(Math.min(k, 1 - k) * 9)), size: x ? 1.3 : 1.8, light: true },
      ]);
    for (let i = 0; i < 8; i++)
      s.draw(18 + i, 7, (k) => [
        { target: [((i * 37) % 90) - 45, -110 + 122 * ease.in(k)] },
        { drawing: "piece", frame: 1, size: 1.6, turn: i * 40 + k * 80 },
      ]);
    s.target(17, 14, (_k, i) => ({ x: i % 2 ? -7 : 7, tone: glow(cast, 1.1) }));
    for (let i = 0; i < 3; i++)
      s.draw(31 + i * 2, 6, (k) => [
        { target: [0, 0] },
        { drawing: "ring", k: Math.min(0.99, k), size: 1.8 + i, light: true },
      ]);
    hit(s, cast, 31, 1.7);
    return rest(s, 4);
  },
} as const satisfies Readonly<Record<string, Figure>>;
