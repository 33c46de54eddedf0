import { ease, Score } from "./score";
import type { Drawing } from "./sheet";
import { fading, type Figure, glow, GROUND, matter, shake, spread, stretch, white, windUp } from "./strokes";

function sag(s: Score, at: number): Score {
  return s.target(at, 13, (k) => {
    const low = ease.there(k);
    return { y: 3 * low, tall: 1 - 0.12 * low, tone: [-40 * low, -40 * low, -10 * low, 0.6 * low] };
  });
}

function drift(drawing: Drawing, sound: string, far: number): Score {
  const s = new Score("self").sound(0, sound);
  for (let i = 0; i < 16; i++)
    s.draw(i * 0.6, 15, (k) => [
      { screen: [spread(i) * 140 + 54 + far * (k - 0.5), 10 - ((i * 22) % 96)] },
      { drawing, wide: 1.5, cover: 0.6 * ease.there(k) },
    ]);
  return s;
}

/** The ways of moves that do no damage. A change of stats is shown after them, so they are short. */
export const WORKINGS = {
  /** Crouches, and flares up. */
  boost(cast) {
    const s = new Score("self").sound(5, "Buff");
    s.actor(0, 6, (k) => ({ wide: 1 + 0.14 * k, tall: 1 - 0.16 * k, y: 4 * k })).hold(5, 2);
    s.actor(6, 14, (k) => ({ tone: glow(cast, 1.2 * (1 - k)), tall: 1 + 0.16 * (1 - k), y: -4 * (1 - k) }));
    s.draw(6, 12, (k, i) => [
      { actor: [0, -10] },
      { drawing: "flame", frame: i >> 1, size: 1.15, wide: 1.4, cover: 0.8 * fading(k), behind: true },
    ]);
    for (let i = 0; i < 5; i++)
      s.draw(6 + i, 10, (k) => [
        { actor: [spread(i) * 34, 16 - 50 * ease.out(k)] },
        { drawing: "arrow", size: 0.5, cover: fading(k) },
      ]);
    return s;
  },
  /** Draws itself together and takes a polish. */
  harden(cast) {
    const s = new Score("self").sound(0, "Block", 80).sound(9, "Steel Aura", 80, 130);
    s.actor(0, 20, (k) => {
      const set = Math.min(1, k * 4, (1 - k) * 5);
      return { wide: 1 - 0.06 * set, tall: 1 - 0.1 * set, y: 2 * set, tone: [60 * set, 60 * set, 70 * set, 0.8 * set] };
    });
    s.actor(8, 3, () => ({ tone: white(0.8) }));
    s.draw(0, 7, (k) => [{ actor: [0, 0] }, { drawing: "ring", frame: 4, size: 1.3 - 0.7 * k, cover: 0.3 + k }]);
    for (let i = 0; i < 3; i++)
      s.draw(8 + i * 3, 8, (k) => [
        { actor: [i * 16 - 16, i * 11 - 18] },
        { drawing: "spark", size: 0.8 * cast.might * ease.there(0.1 + 0.8 * k), turn: 45 * k },
      ]);
    return s;
  },
  /** Closes its wounds. */
  heal() {
    const s = new Score("self").sound(2, "Heal");
    for (let i = 0; i < 9; i++)
      s.draw(i * 1.5, 10, (k) => [
        { actor: [spread(i) * 32, 20 - 50 * k] },
        { drawing: i % 3 ? "spark" : "piece", size: 0.15 + 0.5 * ease.there(k) },
      ]);
    for (const at of [2, 8])
      s.draw(at, 10, (k) => [
        { actor: [0, GROUND - 46 * k] },
        { drawing: "ring", frame: 3, size: 0.34, wide: 2.6, cover: fading(k) },
      ]);
    return s.actor(3, 18, (k) => ({ tone: [40 * ease.there(k), 110 * ease.there(k), 60 * ease.there(k), 0] }));
  },
  /** Weakens the target: it sags, and its colours fade. */
  weaken(cast) {
    const s = new Score().sound(5, "Debuff");
    s.actor(0, 8, (k) => ({ along: 0.08 * ease.there(k), tone: glow(cast, 0.6 * ease.there(k)) }));
    s.draw(2, 6, (k) => [{ way: 0.15 + 0.8 * k }, { drawing: "spark", size: 0.6, turn: 180 * k }]);
    for (let i = 0; i < 4; i++)
      s.draw(8 + i, 10, (k) => [
        { target: [spread(i) * 30, -30 + 40 * ease.out(k)] },
        { drawing: "arrow", size: 0.5, turn: 180, cover: fading(k) },
      ]);
    return sag(s, 8);
  },
  /** All grows dark but for a pair of eyes. */
  stare() {
    const s = new Score().dusk(0, 16, 0.6).sound(3, "Glare");
    s.actor(0, 18, (k) => ({
      along: 0.08 * ease.there(k),
      tone: [-90 * ease.there(k), -90 * ease.there(k), -70 * ease.there(k), 0],
    }));
    s.draw(3, 15, (k) => {
      const open = Math.min(1, 0.1 + k * 4);
      return [{ way: 0.45 + 0.1 * k }, { drawing: "eyes", size: 0.9 * open, wide: 1 / open, cover: fading(k) }];
    });
    s.target(8, 12, (k, i) => ({ along: -0.06 * ease.there(k) - 0.001, x: shake(i) }));
    return sag(s.hold(8, 3), 9);
  },
  /** A light so bright that the target has to look away. */
  flash() {
    const s = new Score().dusk(0, 7, 0.6).sound(6, "Spotlight2");
    s.draw(1, 6, (k) => [{ actor: [0, -8] }, { drawing: "spark", size: 0.2 + 0.6 * k, turn: 90 * k }]).hold(6, 2);
    s.draw(7, 9, (k) => [
      { actor: [0, -8] },
      { drawing: "spark", size: 5 * (1 - 0.6 * k), turn: 20 * k, cover: fading(k) },
    ]);
    s.draw(7, 8, (k) => [{ way: 0.3 }, { drawing: "orb", size: 8, cover: 0.4 * (1 - k), light: true }]);
    s.actor(6, 10, (k) => ({ tone: white(1 - k) }));
    return s.target(7, 14, (k) => ({ tone: white(1 - k), turn: 8 * Math.sin(k * 9) * (1 - k) }));
  },
  /** Makes faces until the target boils. */
  taunt() {
    const s = new Score().sound(0, "Taunt2");
    s.actor(0, 12, (k) => ({ y: -7 * Math.abs(Math.sin(k * 9.4)), turn: 14 * Math.sin(k * 9.4) }));
    s.target(9, 15, (k, i) => ({
      x: shake(i),
      tone: [120 * ease.there(k), -40 * ease.there(k), -40 * ease.there(k), 0],
    }));
    s.draw(10, 14, (_k, i) => [{ target: [16, -20] }, { drawing: "vein", size: i % 6 < 3 ? 0.7 : 0.5 }]);
    for (const side of [-1, 1])
      s.draw(15, 9, (k) => [{ target: [side * (18 + 16 * k), -12 - 14 * k] }, { drawing: "puff", k, size: 0.26 }]);
    return s;
  },
  /** Claps its hands for the other. */
  clap() {
    const s = new Score();
    for (const at of [3, 9, 15]) {
      s.sound(at, "Scratch", 100, 70 + at * 2).hold(at, 1);
      s.draw(at, 4, (k) => [{ target: [0, -34] }, { drawing: "impact", k, size: 0.4 }]);
    }
    for (const side of [-1, 1])
      s.draw(0, 19, (_k, i) => [
        { target: [side * (6 + 16 * Math.abs(Math.cos((i * Math.PI) / 6))), -20] },
        { drawing: "palm", size: 0.55, turn: side * 14, mirror: side > 0 },
      ]);
    return s.target(9, 12, (k) => ({ y: -6 * Math.abs(Math.sin(k * 6.3)) }));
  },
  /** Two bars slam shut before the target. */
  bar() {
    const s = new Score().sound(7, "Block");
    windUp(s, 4, 0.04);
    for (const turn of [45, -45])
      s.draw(4, 16, (k) => {
        const size = Math.max(0.55, 1.2 - 3.2 * k);
        return [{ target: [0, 0] }, { drawing: "beam", size: size * 0.6, wide: 2, turn, cover: fading(k) }];
      });
    return s.hold(7, 3).target(7, 8, (k, i) => ({ x: 3 * shake(i) * (1 - k) }));
  },
  /** Sights close on the target and hold it in view. */
  aim(cast) {
    const s = new Score().sound(2, "Mind Reader");
    const off = (k: number) => Math.max(0, 1 - k * 1.8);
    const place = (k: number) => [36 * off(k) * Math.cos(k * 12), 24 * off(k) * Math.sin(k * 12)] as const;
    s.draw(0, 22, (k) => [
      { target: place(k) },
      { drawing: "ring", frame: 4, size: 0.6 + off(k) * 0.6, cover: fading(k) },
    ]);
    for (const turn of [0, 90])
      s.draw(0, 22, (k) => [{ target: place(k) }, { drawing: "streak", size: 0.75, turn, cover: fading(k) }]);
    return s.target(13, 8, (_k, i) => ({ tone: glow(cast, i & 2 ? 0 : 1) }));
  },
  /** Spins a thread across and nets the target. */
  silk() {
    const s = new Score().sound(3, "Whip", 70, 70).sound(9, "Bind");
    windUp(s, 3, 0.04);
    stretch(s, 3, 10, (k, i) => ({ drawing: "beam", frame: i >> 1, size: 0.1, cover: fading(k) }));
    s.draw(7, 17, (k) => [
      { target: [0, 0] },
      { drawing: "web", size: Math.min(0.85, 0.2 + 3 * k), turn: 10, cover: fading(k) },
    ]);
    return s.target(10, 13, (k, i) => ({ x: 3 * shake(i) * (1 - k), wide: 0.92 }));
  },
  /** Sows seeds at the target's feet, and they sprout. */
  sow() {
    const s = new Score().sound(3, "Throw").sound(14, "Grass Aura");
    s.sided = true;
    windUp(s, 3, 0.04);
    for (let i = 0; i < 3; i++) {
      s.draw(3 + i, 10, (k) => [
        { way: 0.1 + k * (0.78 + i * 0.12), side: 36 * ease.there(k) - 20 * k },
        { drawing: "orb", size: 0.22 },
      ]);
      for (const turn of [-10, 80])
        s.draw(13 + i, 13, (k) => [
          { target: [i * 18 - 18 + (turn < 0 ? 5 : -5), GROUND - 12 * Math.min(1, k * 2)] },
          { drawing: "piece", size: Math.min(0.7, 0.1 + 2 * k), turn, cover: fading(k) },
        ]);
    }
    return sag(s, 15);
  },
  /** Dust or spores that settle on the target. */
  powder(cast) {
    const s = new Score().sound(2, "Powder");
    s.actor(0, 8, (k) => ({ turn: 9 * Math.sin(k * 12.6) }));
    for (let i = 0; i < 3; i++)
      s.draw(3 + i, 12, (k) => [
        { target: [i * 22 - 22, -36 + 8 * k] },
        { drawing: "puff", k, size: 0.5, cover: fading(k) },
      ]);
    for (let i = 0; i < 14; i++)
      s.draw(5 + i * 0.6, 13, (k) => [
        { target: [spread(i) * 34 + 5 * Math.sin(k * 7 + i), -32 + 54 * k] },
        { drawing: "spark", size: 0.2 + (i % 3) * 0.08 },
      ]);
    return s.target(12, 13, (k) => ({ tone: glow(cast, 0.8 * ease.there(k)) }));
  },
  /** Hearts float over, and the target melts. */
  charm(cast) {
    const s = new Score().sound(2, "Charm");
    s.actor(0, 12, (k) => ({ y: -6 * Math.abs(Math.sin(k * 6.3)), turn: 10 * Math.sin(k * 6.3) }));
    for (let i = 0; i < 3; i++) {
      s.draw(3 + i * 2, 10, (k) => [
        { way: 0.1 + 0.9 * k, side: 14 * Math.sin(k * 6 + i * 2) },
        { drawing: "heart", size: 0.9 - i * 0.2 + 0.12 * Math.sin(k * 14) },
      ]);
      s.draw(14 + i, 9, (k) => [
        { target: [spread(i) * 26, -12 - 20 * k] },
        { drawing: "heart", size: 0.5, cover: fading(k) },
      ]);
    }
    return s.target(12, 13, (k) => ({ tone: glow(cast, 0.7 * ease.there(k)), turn: 7 * Math.sin(k * 6.3) }));
  },
  /** Lays something over the whole field. */
  field(cast) {
    const s = new Score("charge").sound(1, `${matter(cast)} Charge`, 90, 80);
    s.actor(0, 10, (k) => ({ tone: glow(cast, 0.8 * ease.there(k)), y: -10 * ease.there(k) }));
    s.draw(3, 8, (k) => [{ actor: [0, 0] }, { drawing: "ring", k, size: 1 + 2 * k, cover: fading(k) }]);
    for (let i = 0; i < 14; i++)
      s.draw(5 + i * 0.5, 11, (k) => [
        { screen: [spread(i) * 150 + 54, 10 - ((i * 22) % 90) - 24 * k] },
        { drawing: i & 1 ? "spark" : "piece", size: 0.2 + 0.5 * ease.there(k), turn: i * 30 + k * 120 },
      ]);
    return s;
  },
  /** Banks of cloud or wind that pass over the field. */
  mist: () => drift("puff", "Powder", 50),
  wind: () => drift("streak", "Wind", 220),
  /** Puts up a wall of light before itself. */
  guard() {
    const s = new Score("self").sound(1, "Barrier");
    s.draw(0, 20, (k, i) => [
      { actor: [0, -4] },
      {
        drawing: "shield",
        size: i < 4 ? 0.3 + 0.25 * i : 1.05 + 0.04 * Math.sin(i),
        cover: 0.6 * fading(k),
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
    return s;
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
    return s;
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
      s.draw(14 + i, 14 - i, (k) => [{ target: lies }, { ...falls, turn: i * 60, cover: fading(k) }]);
    }
    return s;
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
        },
      ]);
    s.draw(10, 9, (k) => [{ actor: [0, -30] }, { drawing: "burst", k, size: 0.55 }]);
    s.actor(2, 18, (k) => ({ tone: glow(cast, 0.7 * ease.there(k)) }));
    return s;
  },
  /** The two change something with each other. */
  trade(cast) {
    const s = new Score().sound(2, "Teleport");
    for (let i = 0; i < 5; i++) {
      s.draw(3 + i, 12, (k) => [
        { way: ease.both(k), side: 22 * ease.there(k) },
        { drawing: "orb", frame: i, size: 0.46 - i * 0.06, cover: 1 - i * 0.16 },
      ]);
      s.draw(3 + i, 12, (k) => [
        { way: 1 - ease.both(k), side: -22 * ease.there(k) },
        { drawing: "orb", frame: i, size: 0.46 - i * 0.06, cover: 1 - i * 0.16 },
      ]);
    }
    s.actor(0, 22, (k) => ({ tone: glow(cast, 0.6 * ease.there(k)) }));
    s.target(0, 22, (k) => ({ tone: glow(cast, 0.6 * ease.there(k)) }));
    return s;
  },
} as const satisfies Readonly<Record<string, Figure>>;
