import { hit, linger, tap } from "./hit";
import { ease, Score } from "./score";
import type { Drawing } from "./sheet";
import {
  around,
  type Cast,
  fading,
  type Figure,
  gather,
  glow,
  GROUND,
  matter,
  recoil,
  shake,
  SLOPE,
  spread,
  standing,
  stretch,
  white,
  windUp,
} from "./strokes";

const BURNING = new Set(["fire", "dragon", "ghost"]);

/** A little of the element on its way: a flame of those that burn, a gush or a cloud of the others. */
function stuff({ element }: Cast, frame: number, size: number): { drawing: Drawing; frame: number; size: number } {
  if (BURNING.has(element)) return { drawing: "comet", frame, size: 0.34 * size };
  return element === "water"
    ? { drawing: "orb", frame, size: 0.4 * size }
    : { drawing: "puff", frame: 0, size: 0.3 * size };
}

function swarm(cast: Cast, drawing: Drawing, size: number): Score {
  const s = new Score().sound(2, `${matter(cast)} Charge`);
  const count = Math.round(7 * cast.might);
  windUp(s, 4, 0.06);
  recoil(s, 4, 12);
  for (let i = 0; i < count; i++) {
    s.draw(4 + i * 1.5, 8, (k) => [
      { way: 0.1 + 0.9 * k, side: spread(i) * 24 * ease.there(k * 0.8) },
      { drawing, size: size * cast.might, turn: drawing === "horn" ? SLOPE : i * 40 + k * 160 },
    ]);
    s.draw(12 + i * 1.5, 2, (k) => [{ target: around(i, 14) }, { drawing: "impact", k, size: 0.3 }]);
  }
  const end = Math.round(10 + count * 1.5);
  s.target(12, end - 12, (_k, i) => ({ x: 2 * shake(i) }));
  return hit(s, cast, end, 0.9);
}

function cloud(cast: Cast): Score {
  const s = new Score().sound(3, `${matter(cast)} Aura`);
  windUp(s, 4, 0.04);
  recoil(s, 4, 10);
  for (let i = 0; i < 8; i++)
    s.draw(4 + i, 16, (k) => [
      { way: 0.12 + ease.out(k) * (0.9 + spread(i + 3) * 0.16), side: spread(i) * 18 * k },
      { drawing: "puff", k: k * k, size: 0.25 + 0.5 * k, cover: 0.9 * fading(k) },
    ]);
  return s.target(12, 7, (k, i) => ({ x: shake(i), tone: glow(cast, k) }));
}

function current(cast: Cast): Score {
  const s = new Score().sound(0, `${matter(cast)} Charge`).sound(7, `${matter(cast)} Aura`);
  s.actor(0, 14, (_k, i) => ({ x: shake(i), tone: glow(cast, i & 2 ? 1 : 0.4) }));
  for (let i = 0; i < 3; i++)
    s.draw(i, 6, (_k, n) => [
      { actor: around(i + (n >> 1) * 3, 24) },
      { drawing: "lightning", frame: n >> 1, size: 0.3, turn: i * 60 + (n >> 1) * 50 },
    ]);
  stretch(s, 7, 9, (_k, i) => ({ drawing: "lightning", frame: i >> 1, size: 0.6 * cast.might }));
  return s.target(10, 6, (_k, i) => ({ x: 2 * shake(i), tone: i & 2 ? [-120, -120, -120, 0] : glow(cast, 1.4) }));
}

function voice(cast: Cast): Score {
  const s = new Score().sound(5, "Roar", 100, 190 - 80 * cast.might);
  s.actor(0, 5, (k) => ({ along: -0.04 * k, wide: 1 - 0.08 * k, tall: 1 + 0.12 * k })).hold(4, 2);
  s.actor(5, 12, (_k, i) => ({ along: 0.05, wide: 1.1, tall: 0.94, x: shake(i) }));
  for (let i = 0; i < 4; i++)
    s.draw(5 + i * 3, 9, (k) => [
      { way: 0.15 + 0.85 * k },
      { drawing: "arc", size: (0.35 + 0.7 * k) * cast.might, turn: SLOPE, cover: fading(k) },
    ]);
  return s.target(11, 7, (k, i) => ({ along: -0.06 * k - 0.001, x: 2 * shake(i) }));
}

function rings(cast: Cast): Score {
  const s = new Score().sound(2, `${matter(cast)} Charge`);
  gather(s, cast, 6);
  for (let i = 0; i < 5; i++)
    s.draw(6 + i * 2, 8, (k) => [
      { way: 0.1 + 0.9 * k },
      { drawing: "ring", frame: 2 + (i & 1), size: (0.5 + 0.6 * k) * cast.might, wide: 0.55, turn: SLOPE },
    ]);
  return s.target(13, 7, (_k, i) => ({ wide: 1 + 0.08 * shake(i), tone: glow(cast, 0.7) }));
}

/** The ways in which a creature sends something across the field. */
export const SHOTS = {
  /** One ball of power, thrown straight. */
  ball(cast) {
    const s = new Score().sound(0, `${matter(cast)} Charge`);
    gather(s, cast, 9);
    recoil(s, 9, 8);
    for (let i = 3; i >= 0; i--)
      s.draw(9 + i, 8 - i, (_k, n) => [
        { way: 0.1 + 0.88 * (n / 7) ** 1.4 },
        { drawing: "orb", frame: n, size: (0.9 - i * 0.2) * cast.might, turn: n * 40 },
      ]);
    return hit(s, cast, 17, 1.1);
  },
  /** A mouthful, in three spurts. */
  spit(cast) {
    const s = new Score().sound(3, `${matter(cast)} Charge`, 80, 130);
    windUp(s, 4, 0.06);
    recoil(s, 4, 10);
    for (let i = 0; i < 3; i++)
      for (const late of [1, 0])
        s.draw(4 + i * 2 + late, 8 - late, (_k, n) => [
          { way: 0.14 + n * 0.12, side: spread(i) * n * 1.6 },
          { ...stuff(cast, n + i, late ? 0.55 : 1), turn: SLOPE },
        ]);
    return hit(s, cast, 13);
  },
  /** One shot of a move that strikes several times. */
  dart(cast) {
    const s = new Score();
    recoil(s, 0, 6);
    s.draw(0, 6, (k) => [{ way: 0.05 + 0.72 * k }, { drawing: "streak", size: 0.5, turn: SLOPE }]);
    s.draw(0, 6, (k) => [{ way: 0.15 + 0.8 * k }, { drawing: "piece", size: 0.8, turn: 200 * k }]);
    tap(s, cast, 6);
    return linger(s, { ...cast, might: 0.5 }, 7);
  },
  /** A bomb in a high arc. */
  lob(cast) {
    const s = new Score().sound(4, "Throw");
    s.sided = true;
    windUp(s, 4, 0.05);
    recoil(s, 4, 6);
    s.draw(4, 11, (k, i) => [
      { way: 0.08 + 0.92 * k, side: 40 * ease.there(k) },
      { drawing: "piece", frame: 1, size: cast.might, turn: i * 35 },
    ]);
    return hit(s, cast, 15);
  },
  /** A swarm of pieces. */
  volley: (cast) => swarm(cast, "piece", 0.9),
  stars: (cast) => swarm(cast, "spark", 0.7),
  needles: (cast) => swarm(cast, "horn", 0.3),
  bubbles: (cast) => swarm(cast, "bubble", 0.6),
  /** One unbroken ray; a mighty one takes the light from all else. */
  beam(cast) {
    const s = new Score().sound(0, `${matter(cast)} Charge`).sound(10, "Beam", 100, cast.might > 1 ? 85 : 100);
    const lasts = cast.might > 1 ? 20 : 13;
    if (cast.might > 1) s.dusk(0, 10 + lasts, 0.7);
    gather(s, cast, 10);
    s.actor(10, lasts, (_k, i) => ({ along: -0.05, x: shake(i), tone: glow(cast, 0.5) }));
    stretch(s, 10, lasts, (k, i) => ({
      drawing: "beam",
      frame: i >> 1,
      size: 0.55 * cast.might ** 2 * (1 + 0.12 * shake(i)) * fading(k),
    }));
    s.draw(10, lasts, (k, i) => [{ way: 0.1 }, { drawing: "orb", frame: i, size: 0.7 * cast.might * fading(k) }]);
    s.target(13, lasts - 3, (k, i) => ({ along: -0.08 * k - 0.001, x: 2 * shake(i), tone: glow(cast, 0.9) }));
    s.draw(13, lasts - 3, (_k, i) => [
      { way: 0.97 },
      { drawing: "burst", frame: 1 + (i % 3), size: 0.7 * cast.might, turn: i * 50 },
    ]);
    return hit(s, cast, 10 + lasts);
  },
  /** Breath or water that pours out and spreads. */
  spray(cast) {
    const s = new Score().sound(3, `${matter(cast)} Charge`).sound(8, `${matter(cast)} Aura`);
    s.actor(0, 6, (k) => ({ along: -0.07 * k, tall: 1 + 0.12 * k, tone: glow(cast, 0.5 * k) })).hold(5, 2);
    s.actor(6, 14, (_k, i) => ({ along: 0.04, x: shake(i), tone: glow(cast, 0.4) }));
    for (let i = 0; i < 13; i++) {
      s.draw(6 + i, 8, (k, n) => [
        { way: 0.14 + 0.9 * k, side: spread(i) * 13 * k },
        { ...stuff(cast, i + n, (0.7 + 1.3 * k) * cast.might), turn: SLOPE, mirror: true },
      ]);
    }
    s.target(12, 11, (_k, i) => ({ x: 2 * shake(i), tone: glow(cast, 0.8) }));
    return hit(s, cast, 23);
  },
  /** A cloud that creeps over and closes about the target. */
  fumes(cast) {
    const s = cloud(cast);
    return hit(s, cast, 19, 0.75);
  },
  /** The same cloud, for a move that does no damage. */
  whiff: (cast) => linger(cloud(cast), cast, 17),
  /** Leaps across from the body. */
  zap: (cast) => hit(current(cast), cast, 16),
  /** The same current, for a move that does no damage. */
  numb: (cast) => linger(current(cast), cast, 14),
  /** Strikes down from the sky. */
  bolt(cast) {
    const strikes = cast.might > 1 ? [-26, 24, -10, 0] : [-16, 0];
    const end = 7 + strikes.length * 4;
    const s = new Score().dusk(0, end + 2, 0.7).sound(0, `${matter(cast)} Charge`);
    s.actor(0, 9, (k, i) => ({ tone: glow(cast, i & 2 ? k : 0.3), tall: 1 + 0.08 * k }));
    for (const [n, x] of strikes.entries()) {
      s.sound(9 + n * 4, "Electric Hit", 80, 80 + n * 10).hold(9 + n * 4, 2);
      s.target(9 + n * 4, 4, (k) => ({ tone: k < 0.5 ? white(0.9) : [-120, -120, -120, 0] }));
      for (const y of [-24, -120])
        s.draw(9 + n * 4, 3, (k) => [
          { target: [x, y] },
          {
            drawing: "lightning",
            frame: n,
            size: cast.might * (1.2 - 0.5 * k),
            wide: 1 / (cast.might * (1.2 - 0.5 * k)),
            turn: 90,
          },
        ]);
      s.draw(9 + n * 4, 4, (k) => [{ target: [x, GROUND] }, { drawing: "burst", k, size: 0.4, wide: 1.8 }]);
    }
    return hit(s, cast, end, 1.15);
  },
  /** The whole field shakes, and the ground splits. */
  quake(cast) {
    const s = new Score().sound(6, "Stomp").sound(8, "Ground Charge", 100, 80);
    s.actor(0, 6, (k) => ({ y: -22 * ease.there(k * 0.95) })).hold(3, 2);
    s.actor(6, 18, (k, i) => ({ x: 4 * shake(i) * (1 - k), tall: i < 2 ? 0.85 : 1 }));
    s.target(8, 14, (_k, i) => ({ x: 5 * shake(i) * cast.might, y: i % 4 ? 0 : -5 }));
    s.draw(9, 24, (k) => [
      { target: [0, GROUND + 2] },
      { drawing: "crack", size: Math.min(1.4, 0.4 + 5 * k) * cast.might, cover: fading(k), behind: true },
    ]);
    for (let i = 0; i < 9; i++) {
      s.draw(7 + i, 10, (k) => [
        { screen: [spread(i) * 140 + 54, (i % 3) * 16 - 34 - 8 * k] },
        { drawing: "puff", k, size: 0.5, cover: fading(k) },
      ]);
      s.draw(10 + i, 9, (k) => [
        { target: [spread(i) * 48, GROUND - 44 * ease.there(k)] },
        { drawing: "piece", frame: i & 1, size: 0.7 * cast.might, turn: i * 50 + k * 130 },
      ]);
    }
    return hit(s, cast, 22);
  },
  /** A cry that is seen as well as heard. */
  shout: (cast) => hit(voice(cast), cast, 18, 0.8),
  /** The same cry, for a move that does no damage: the target shrinks from it. */
  growl: (cast) =>
    voice(cast).target(18, 8, (k) => ({ along: -0.06 * (1 - k), tall: 0.88 + 0.12 * k, y: 3 * (1 - k) })),
  /** Rings of will that run to the target. */
  pulse: (cast) => hit(rings(cast), cast, 20),
  /** The same rings, for a move that does no damage: the target sways. */
  daze: (cast) =>
    rings(cast).target(14, 16, (k) => ({ turn: 12 * Math.sin(k * 12.6), tone: glow(cast, ease.there(k)) })),
  /** Takes hold of the target from afar, lifts it, wrings it and lets it drop. */
  grip(cast) {
    const s = new Score().dusk(0, 20, 0.35 * cast.might).sound(0, `${matter(cast)} Charge`);
    s.actor(0, 20, (k) => ({ tone: glow(cast, Math.min(1, 3 * k)) }));
    s.draw(1, 6, (k) => [{ actor: [0, -10] }, { drawing: "spark", size: ease.there(k), turn: 90 * k }]);
    s.target(6, 15, (k) => ({
      y: -16 * cast.might * Math.min(1, k * 2, (1 - k) * 8),
      wide: 1 + 0.25 * k * Math.sin(k * 17),
      tall: 1 - 0.25 * k * Math.sin(k * 17),
      tone: glow(cast, 1),
    }));
    for (const at of [5, 9, 13])
      s.draw(at, 8, (k) => [{ target: [0, -10] }, { drawing: "ring", frame: 4, size: 1.3 - k, cover: 0.4 + k }]);
    return hit(s, cast, 21);
  },
  /** Takes strength from the target and brings it home. */
  drain(cast) {
    const s = new Score().sound(0, `${matter(cast)} Charge`, 80).sound(17, "Heal", 70);
    windUp(s, 5, 0.04);
    s.draw(1, 6, (k) => [{ target: [0, 0] }, { drawing: "ring", frame: 4, size: 1.2 - 0.8 * k }]);
    hit(s, cast, 7, 0.8);
    for (let i = 0; i < 7; i++)
      s.draw(10 + i, 11, (k) => [
        { way: 1 - ease.both(k), side: spread(i) * 26 * ease.there(k) },
        { drawing: "orb", frame: i, size: 0.28 + 0.12 * (i % 2) },
      ]);
    return s.actor(19, 10, (k) => ({ tone: [30 * ease.there(k), 110 * ease.there(k), 40 * ease.there(k), 0] }));
  },
  /** Pieces fall from above. */
  rain(cast) {
    const s = new Score().sound(2, `${matter(cast)} Charge`).sound(10, "Ground Blast", 80);
    s.actor(0, 5, (k) => ({ y: -6 * ease.there(k), tone: glow(cast, 0.5 * k) }));
    for (let i = 0; i < 9; i++) {
      const x = ((i * 37) % 84) - 42;
      s.draw(4 + i * 1.6, 6, (k) => [
        { target: [x - 16 * (1 - k), -110 + 126 * ease.in(k)] },
        { drawing: "piece", frame: 1, size: (0.75 + (i % 3) * 0.22) * cast.might, turn: i * 40 + k * 60 },
      ]);
      s.draw(9 + i * 1.6, 4, (k) => [
        { target: [x, 16] },
        { drawing: "burst", k: 0.1 + 0.7 * k, size: 0.5 * cast.might },
      ]);
    }
    s.target(9, 13, (_k, i) => ({ x: 4 * shake(i) }));
    return hit(s, cast, 21, 0.95);
  },
  /** Breaks out of the ground under the target. */
  pillar(cast) {
    const s = new Score().sound(0, `${matter(cast)} Charge`, 80).sound(9, `${matter(cast)} Charge`);
    s.actor(0, 6, (k) => ({ tall: 1 - 0.12 * k, wide: 1 + 0.08 * k }));
    s.target(3, 6, (_k, i) => ({ x: 2 * shake(i) }));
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
        },
      ]);
    s.target(10, 8, (k) => ({ y: -18 * cast.might * ease.there(k), tone: glow(cast, 0.8) }));
    return hit(s, cast, 18);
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
      const size = (k: number) => (0.8 + 0.6 * k) * cast.might;
      s.draw(5 + late, 13, (k, i) => [
        { way: -0.15 + 1.2 * ease.both(k) + row * 0.002, side: row - 8 },
        { drawing: "wave", frame: i + late, size: size(k), cover: fading(k) },
      ]);
      for (let i = 0; i < 3; i++)
        s.draw(7 + late + i * 3, 6, (k) => [
          { way: 0.15 + i * 0.3, side: row + 14 + 26 * ease.there(k) },
          { drawing: "piece", frame: i & 1, size: 0.6, turn: i * 60, cover: 1 - 0.6 * k },
        ]);
    }
    s.target(13, 6, (k) => ({ along: -0.12 * ease.there(k), tone: glow(cast, 0.8) }));
    return hit(s, cast, 17, 1.1);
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
    return hit(s, cast, 18, 0.85);
  },
  /** Petals or leaves, danced into a storm about the target. */
  petals(cast) {
    const s = new Score().sound(0, "Quiver Dance").sound(8, "Wind", 80);
    s.actor(0, 10, (k) => ({ x: 10 * Math.sin(k * 12.6), turn: 10 * Math.sin(k * 12.6) }));
    for (let i = 0; i < 12; i++) {
      s.draw(1 + i * 0.6, 19, (k) => {
        const a = k * 10 + i * 0.9;
        const way = ease.both(Math.min(1, k * 1.6)) + Math.cos(a) * 0.26 * k;
        return [
          { way, side: Math.sin(a) * (14 + 14 * k) - (i % 4) * 5 },
          { drawing: "piece", frame: i % 3 ? 0 : 1, size: 0.65, turn: a * 40, cover: k > 0.9 ? 0.5 : 1 },
        ];
      });
    }
    s.target(12, 9, (_k, i) => ({ x: 4 * shake(i) }));
    return hit(s, cast, 20);
  },
  /** Goes off with a great light, taking everyone about with it. */
  nova(cast) {
    const s = new Score()
      .dusk(0, 16, 0.7)
      .sound(0, `${matter(cast)} Charge`)
      .sound(11, "Explosion", 100, cast.might > 1.4 ? 75 : 95);
    gather(s, cast, 11);
    s.actor(8, 4, (_k, i) => ({ x: 4 * shake(i), tone: [140, 140, 140, 0] }));
    for (const size of [1.6, 2.4])
      s.draw(11 + size, 8, (k) => [{ way: 0.35 + 0.5 * k }, { drawing: "burst", k, size: size * cast.might }]);
    for (let i = 0; i < 3; i++)
      s.draw(12 + i * 2, 6, (k) => [{ way: 0.5 }, { drawing: "ring", k, size: (2 + i) * cast.might * 0.8 }]);
    s.target(13, 7, (_k, i) => ({ x: 9 * shake(i), tone: [180, 180, 180, 0] }));
    return hit(s, cast, 19, 1.3);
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
        { drawing: "swirl", frame: i, size: 1.5, cover: 1 - 0.6 * k },
      ]);
    s.actor(14, 14, (_k, i) => ({ along: 0.1, x: 2 * shake(i), tone: glow(cast, 1) }));
    for (let part = 0; part < 3; part++)
      s.draw(14 + part, 15 - part, (_k, i) => [
        { way: 0.2 + part * 0.28 },
        { drawing: "beam", frame: i, size: 1.15 + 0.15 * Math.sin(i * 1.7), wide: 0.6, turn: SLOPE },
      ]);
    for (const [x, at] of [
      [0, 20],
      [-28, 23],
      [28, 25],
    ] as const)
      s.draw(at, 11, (k) => [
        standing(x, x ? 1.3 : 1.8),
        { drawing: "pillar", frame: Math.min(3, Math.floor(Math.min(k, 1 - k) * 9)), size: x ? 1.3 : 1.8 },
      ]);
    for (let i = 0; i < 8; i++)
      s.draw(18 + i, 7, (k) => [
        { target: [((i * 37) % 90) - 45, -110 + 122 * ease.in(k)] },
        { drawing: "piece", frame: 1, size: 1.6, turn: i * 40 + k * 80 },
      ]);
    s.target(17, 14, (_k, i) => ({ x: 7 * shake(i), tone: glow(cast, 1.1) }));
    for (let i = 0; i < 3; i++)
      s.draw(31 + i * 2, 6, (k) => [{ target: [0, 0] }, { drawing: "ring", k, size: 1.8 + i }]);
    return hit(s, cast, 31, 1.7);
  },
} as const satisfies Readonly<Record<string, Figure>>;
