import { hit, linger, tap } from "./hit";
import { ease, Score } from "./score";
import {
  around,
  type Cast,
  dash,
  dust,
  fading,
  type Figure,
  glow,
  matter,
  recoil,
  shake,
  SLOPE,
  spread,
  windUp,
} from "./strokes";

/** A single heavy blow with hand or foot. */
function limb(cast: Cast, drawing: "fist" | "foot", sound: string): Score {
  const s = new Score().sound(7, sound, 70);
  windUp(s, 5);
  dash(s, 5, 4, 0.5);
  hit(s, cast, 9, 1.05);
  return s.draw(5, 8, (k) => {
    const near = ease.in(Math.min(1, k * 1.75));
    return [{ way: 0.4 + 0.58 * near }, { drawing, size: (1.25 - 0.45 * near) * cast.might, cover: fading(k) }];
  });
}

/** The ways in which a creature strikes with its body. */
export const BLOWS = {
  /** Runs into the target with the whole body. */
  strike(cast) {
    const s = new Score().sound(4, "Agility", 70);
    windUp(s, 5);
    dash(s, 5, 4);
    return hit(s, cast, 9);
  },
  /** Wraps itself in its element and runs the target down. */
  ram(cast) {
    const s = new Score().sound(0, `${matter(cast)} Charge`);
    if (cast.might > 1) s.dusk(0, 18, 0.55);
    windUp(s, 10, 0.14);
    s.actor(2, 14, (k) => ({ tone: glow(cast, 0.4 + k) }));
    for (let i = 0; i < 6; i++)
      s.draw(i, 10 - i, (k, n) => [
        { actor: [spread(i) * 30 - 8, 12 - 24 * k] },
        { drawing: "flame", frame: (n >> 1) + i, size: 0.5 * cast.might, cover: 0.85, behind: i % 3 > 0 },
      ]);
    dash(s, 10, 5, 0.76);
    s.draw(10, 5, (k, i) => [
      { way: 0.8 * ease.in(k) - 0.14 },
      { drawing: "comet", frame: i, size: 1.15 * cast.might, turn: SLOPE, cover: 0.8 },
    ]);
    return hit(s, cast, 15, 1.15);
  },
  /** So fast that only its trail is seen. */
  rush(cast) {
    const s = new Score().sound(1, "Extremespeed1");
    windUp(s, 2, 0.06);
    s.actor(2, 2, (k) => ({ along: 0.1 + 0.3 * k, wide: 1.6, tall: 0.7, cover: 0.5 }));
    s.actor(4, 3, () => ({ cover: 0 }));
    for (let i = 0; i < 7; i++)
      s.draw(2 + (i % 3), 6, (k) => [
        { way: 0.25 + 0.5 * k + spread(i + 2) * 0.15, side: spread(i) * 24 },
        { drawing: "streak", size: 1, turn: SLOPE, cover: fading(k) },
      ]);
    s.actor(7, 3, () => ({ along: 0.74 }));
    s.actor(10, 5, (k) => ({ along: 0.74 * (1 - ease.out(k)), cover: 0.5 + 0.5 * k }));
    return hit(s, cast, 7);
  },
  punch: (cast) => limb(cast, "fist", "Punch"),
  kick: (cast) => limb(cast, "foot", "Kick"),
  /** A flat hand, fin or tail that sweeps across. */
  swat(cast) {
    const s = new Score().sound(6, "Tail");
    windUp(s, 4, 0.06);
    dash(s, 5, 3, 0.5);
    s.draw(3, 8, (k) => {
      const swing = ease.in(Math.min(1, k * 1.2));
      return [
        { target: [-40 + 44 * swing, -26 + 24 * swing] },
        { drawing: "palm", size: 0.95 * cast.might, turn: 50 - 110 * swing },
      ];
    });
    return hit(s, cast, 9, 0.95);
  },
  /** A horn, a beak or a sting, point first. */
  stab(cast) {
    const s = new Score().sound(7, cast.might > 1 ? "Drill" : "Horn");
    windUp(s, 6);
    s.draw(2, 4, (k) => [{ way: 0.16 }, { drawing: "spark", size: 0.3 + 0.5 * k, turn: 45 * k }]);
    dash(s, 6, 4, 0.55);
    s.draw(6, 6, (k) => [
      { way: 0.2 + 0.62 * ease.in(Math.min(1, k * 1.4)) },
      { drawing: "horn", size: 0.7 * cast.might, turn: SLOPE },
    ]);
    return hit(s, cast, 10);
  },
  /** Lashes from afar, forth and back. */
  whip(cast) {
    const s = new Score().sound(5, "Whip").sound(11, "Whip", 100, 85);
    windUp(s, 4, 0.05);
    recoil(s, 4, 12);
    for (const at of [4, 10])
      s.draw(at, 6, (k) => [{ way: 0.62 }, { drawing: "lash", k, size: 0.7, wide: 1.9, turn: SLOPE }]);
    tap(s, cast, 7, [-6, -10]);
    return hit(s, cast, 13, 0.95);
  },
  /** A wide cut, and another across it when the move is mighty. */
  slash(cast) {
    const s = new Score().sound(7, "Slash");
    const cuts = cast.might > 1 ? [7, 12] : [7];
    windUp(s, 4, 0.06);
    dash(s, 4, 3, 0.45);
    for (const at of cuts) {
      const mirror = at > 7;
      s.draw(at, 5, (k) => [{ target: [mirror ? 8 : -8, 6] }, { drawing: "slash", k, size: 1.1 * cast.might, mirror }]);
      s.draw(at + 2, 8, (k) => [
        { target: [0, 0] },
        { drawing: "streak", size: 1.8 - 1.4 * k, wide: 1.1 / (1.8 - 1.4 * k), turn: mirror ? 40 : -40 },
      ]);
      s.hold(at + 2, 2);
    }
    return hit(s, cast, cuts.at(-1)! + 5, 0.8);
  },
  claw(cast) {
    const s = new Score().sound(6, "Claw");
    windUp(s, 4, 0.06);
    dash(s, 4, 3, 0.5);
    hit(s, cast, 11, 0.7).hold(9, 2);
    return s.draw(6, 11, (k) => [
      { target: [0, 0] },
      { drawing: "claw", k: k * 3, size: 0.95 * cast.might, cover: fading(k) },
    ]);
  },
  bite(cast) {
    const s = new Score().sound(9, "Bite");
    const gap = (i: number) => (i < 5 ? 22 + i * 2.5 : Math.max(9, 32 - (i - 4) * 8));
    windUp(s, 5, 0.05);
    dash(s, 6, 3, 0.4);
    hit(s, cast, 10, 0.9);
    for (const [drawing, way] of [
      ["upperJaw", -1],
      ["lowerJaw", 1],
    ] as const)
      s.draw(3, 12, (k, i) => [{ target: [0, way * gap(i)] }, { drawing, size: 0.75 * cast.might, cover: fading(k) }]);
    return s;
  },
  /** One blow of a move that strikes several times. */
  jab(cast) {
    const s = new Score();
    s.actor(0, 4, (k) => ({ along: 0.6 * ease.in(k), wide: 1.08 }));
    s.actor(4, 6, (k) => ({ along: 0.6 * (1 - ease.out(k)) }));
    tap(s, cast, 4);
    return linger(s, { ...cast, might: 0.5 }, 5);
  },
  /** Blow upon blow. */
  flurry(cast) {
    const s = new Score().sound(3, "Agility", 100, 120);
    windUp(s, 3, 0.05);
    s.actor(3, 16, (_k, i) => ({ along: i % 4 < 2 ? 0.62 : 0.42 }));
    s.actor(19, 6, (k) => ({ along: 0.62 * (1 - ease.out(k)) }));
    for (let i = 0; i < 4; i++) tap(s, cast, 3 + i * 4, around(i * 2, 18));
    return hit(s, cast, 19);
  },
  /** Tiptoes up, strikes, and makes off with something. */
  steal(cast) {
    const s = new Score().sound(0, "Vanish", 60).sound(13, "Money", 70);
    s.actor(0, 10, (k) => ({ along: 0.7 * k, turn: 6 * Math.sin(k * 16), tall: 0.88, cover: 1 - 0.5 * ease.there(k) }));
    s.actor(10, 3, () => ({ along: 0.72 }));
    s.actor(13, 8, (k) => ({ along: 0.72 * (1 - ease.both(k)) }));
    hit(s, cast, 10, 0.85);
    return s.draw(12, 11, (k) => [{ way: 1 - ease.both(k) }, { drawing: "coin", size: 0.7, wide: Math.cos(k * 12) }]);
  },
  /** Is gone, and then much too near. */
  startle(cast) {
    const s = new Score().dusk(0, 14, 0.6).sound(0, "Vanish").sound(9, "Glare");
    s.actor(0, 9, (k) => ({ cover: Math.max(0, 1 - 2 * k) }));
    s.actor(9, 5, () => ({ along: 0.6, wide: 1.25, tall: 1.25, tone: [-160, -160, -120, 0] }));
    s.draw(8, 6, () => [{ way: 0.6 }, { drawing: "eyes", size: 0.55 }]).hold(9, 4);
    s.actor(14, 6, (k) => ({ along: 0.6 * (1 - ease.out(k)), cover: 0.4 + 0.6 * k }));
    s.target(10, 8, (k) => ({ y: -14 * ease.there(k) }));
    return hit(s, cast, 11, 0.9);
  },
  /** Leaps high and comes down with all its weight. */
  slam(cast) {
    const s = new Score().sound(4, "Wing");
    s.sided = true;
    s.actor(0, 4, (k) => ({ wide: 1 + 0.16 * k, tall: 1 - 0.2 * k, y: 6 * k }));
    s.actor(4, 6, (k) => ({ along: 0.8 * k + 0.001, y: -42 * ease.out(k) }));
    s.actor(10, 3, () => ({ along: 0.86, y: -46 }));
    s.actor(13, 3, (k) => ({ along: 0.9, y: -46 + 42 * ease.in(k), tall: 1.08 }));
    s.actor(16, 3, () => ({ along: 0.86, wide: 1.1, tall: 0.9 }));
    s.actor(19, 7, (k) => ({ along: 0.86 * (1 - ease.both(k)) + 0.001, y: -30 * ease.there(k) }));
    hit(s, cast, 15, 1.15);
    dust(s, 15, 1.2);
    s.target(15, 4, (k) => ({ tall: 0.7 + 0.3 * k, y: 10 * (1 - k) }));
    return s;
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
    return hit(s, cast, 19, 0.6);
  },
  /** Strikes and is gone again with the swing of it. */
  rebound(cast) {
    const s = new Score().sound(0, "Agility");
    windUp(s, 3, 0.06);
    s.actor(3, 4, (k) => ({ along: 0.85 * ease.in(k) }));
    s.draw(3, 5, (k, i) => [
      { way: 0.3 + 0.4 * k },
      { drawing: "beam", frame: i, size: 0.26, wide: 2, turn: SLOPE, cover: 0.8 * (1 - k) },
    ]);
    hit(s, cast, 6, 0.95);
    s.actor(7, 8, (k) => ({ along: 0.85 - 1.25 * ease.both(k), turn: 360 * k, cover: k > 0.6 ? 0.7 : 1 }));
    s.actor(15, 4, (k) => ({ along: -0.4 * (1 - k) - 0.001 }));
    return s;
  },
  /** Curls up and bowls the target over. */
  roll(cast) {
    const s = new Score().sound(0, "Spin");
    s.actor(0, 6, (k) => ({ turn: -360 * ease.in(k), wide: 0.9, tall: 0.9 }));
    s.actor(6, 5, (k) => ({ along: 0.8 * ease.in(k) + 0.001, turn: -540 * k, wide: 0.88, tall: 0.88 }));
    for (let i = 0; i < 6; i++)
      s.draw(5 + i, 6, (k) => [
        { way: 0.05 + i * 0.12, side: -22 + 12 * ease.there(k) },
        { drawing: "piece", frame: i & 1, size: 0.5, turn: i * 70, cover: 1 - k },
      ]);
    hit(s, cast, 11);
    s.actor(11, 8, (k) => ({
      along: 0.8 * (1 - ease.both(k)) + 0.001,
      turn: 360 * k,
      wide: 0.9 + 0.1 * k,
      tall: 0.9 + 0.1 * k,
    }));
    return s;
  },
  /** Comes down out of the sky, where it has been waiting. */
  swoop(cast) {
    const s = new Score().sound(0, "Wind", 80).sound(4, "Wing");
    s.sided = true;
    s.actor(0, 4, () => ({ along: 0.3, y: -130, cover: 0 }));
    s.actor(4, 5, (k) => ({ along: 0.3 + 0.6 * k, y: -120 * (1 - ease.in(k)), turn: -14, tall: 1.06 }));
    for (let i = 0; i < 3; i++)
      s.draw(4 + i, 5, (k, n) => [
        { way: 0.45 + 0.4 * k, side: 92 * (1 - k) - 14 + i * 14 },
        { drawing: "beam", frame: n, size: 0.14, wide: 4, turn: -50, cover: 0.7 * (1 - k) },
      ]);
    hit(s, cast, 9, 1.15);
    s.actor(9, 4, () => ({ along: 0.88 }));
    s.actor(13, 8, (k) => ({ along: 0.88 * (1 - ease.both(k)) + 0.001, y: -30 * ease.there(k) }));
    return s;
  },
  /** Bursts out from under the target, or out of its shadow. */
  emerge(cast) {
    const s = new Score().sound(0, `${matter(cast)} Charge`, 80).sound(8, "Emerge");
    s.sided = true;
    s.actor(0, 8, () => ({ cover: 0 }));
    s.target(2, 6, (_k, i) => ({ x: 2 * shake(i) }));
    for (let i = 0; i < 7; i++)
      s.draw(2 + i, 8, (k) => [
        { target: [i * 13 - 40, 28 - 30 * ease.there(k)] },
        { drawing: "piece", frame: i & 1, size: 0.6, turn: i * 60 + k * 90 },
      ]);
    s.actor(8, 4, (k) => ({ along: 0.9, y: 34 - 60 * k, tall: 0.4 + 0.7 * k }));
    hit(s, cast, 10, 1.15);
    s.target(10, 6, (k) => ({ y: -20 * ease.there(k), turn: 10 * Math.sin(k * 6) }));
    s.actor(12, 8, (k) => ({ along: 0.9 * (1 - ease.both(k)) + 0.001, y: -26 * (1 - k) }));
    return s;
  },
} as const satisfies Readonly<Record<string, Figure>>;
