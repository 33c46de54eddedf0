import { FIGURES } from "./figures";
import { hit } from "./hit";
import { ease, Score } from "./score";
import type { Drawing, Element } from "./sheet";
import { around, type Cast, gather, glow, matter, shake } from "./strokes";

/** Animations that belong to no move: states, weather, the field, charging, and encounters. */
type Common = readonly [Element, (cast: Cast) => Score];

/** What rises from the body of one who suffers, while it shudders in that colour. */
function ails(sound: string, drawing: Drawing, size: number, shudder = 3) {
  return (cast: Cast): Score => {
    const s = new Score("self").sound(1, sound);
    s.actor(1, 18, (k, i) => ({
      x: shudder * shake(i) * ease.there(k),
      tone: glow(cast, (i % 6 < 3 ? 0.9 : 0.4) * ease.there(k)),
    }));
    for (let i = 0; i < 7; i++)
      s.draw(i * 1.6, 9, (k) => [
        { actor: [((i * 23) % 54) - 27, 24 - 44 * k] },
        {
          drawing,
          frame: i,
          size: size * (0.6 + 0.5 * k),
          turn: 12 * Math.sin(k * 7 + i),
          cover: k > 0.7 ? (1 - k) * 3 : 0.95,
        },
      ]);
    return s;
  };
}

/** Something turns about the head. */
function dizzy(): Score {
  const s = new Score("self").sound(1, "Confuse");
  s.actor(0, 22, (k) => ({ turn: 7 * Math.sin(k * 12.6), x: 4 * Math.sin(k * 12.6) }));
  for (let i = 0; i < 5; i++) {
    s.draw(0, 22, (k) => {
      const a = k * 9.4 + i * 1.2566;
      return [
        { actor: [Math.cos(a) * 26, -24 + Math.sin(a) * 7] },
        {
          drawing: "piece",
          frame: 0,
          size: 0.8,
          turn: a * 40,
          behind: Math.sin(a) < 0,
          cover: Math.min(1, 6 * ease.there(k)),
        },
      ];
    });
  }
  return s;
}

/** Ice closes about the body and holds it. */
function frozen(cast: Cast): Score {
  const s = new Score("self").sound(1, "Ice Hit");
  s.actor(0, 20, (k) => ({ tone: glow(cast, 1.3 * Math.min(1, 5 * ease.there(k))) }));
  for (let i = 0; i < 6; i++) {
    const [x, y] = around(i, 16 + i * 2, 0.9);
    s.draw(i, 19 - i, (k) => [
      { actor: [x, y + 4] },
      {
        drawing: "piece",
        frame: 1,
        size: 0.4 + 0.6 * Math.min(1, k * 4),
        turn: i * 50,
        cover: k > 0.85 ? (1 - k) * 5 : 0.72,
      },
    ]);
  }
  s.draw(16, 6, (k) => [{ actor: [0, 0] }, { drawing: "burst", k, size: 1 }]);
  return s;
}

/** Bands that hold the target draw tight. */
function squeeze(cast: Cast): Score {
  const s = new Score("self").sound(1, "Bind");
  for (let i = 0; i < 3; i++)
    s.draw(i, 18 - i, (k, n) => [
      { actor: [0, i * 14 - 14] },
      { drawing: "swirl", frame: n + i, size: 1.05 - 0.35 * ease.both(k), cover: k > 0.85 ? (1 - k) * 6 : 0.95 },
    ]);
  s.actor(5, 13, (k, i) => ({
    wide: 1 - 0.16 * ease.there(k),
    tall: 1 + 0.07 * ease.there(k),
    x: 2 * shake(i),
    tone: glow(cast, 0.6 * ease.there(k)),
  }));
  for (let i = 0; i < 5; i++) {
    s.draw(10 + i, 7, (k) => {
      const [x, y] = around(i, 12 + 24 * k);
      return [
        { actor: [x, y + 12 * k] },
        { drawing: "piece", frame: i & 1, size: 0.55, turn: i * 70 + 90 * k, cover: 1 - k * 0.6 },
      ];
    });
  }
  return s;
}

/** Jaws or bars that close from both sides. */
function snap(cast: Cast): Score {
  const s = new Score("self").sound(4, "Bite");
  const gap = (i: number) => (i < 4 ? 32 - i * 7 : 4 + (i % 2));
  s.draw(0, 15, (_k, i) => [{ actor: [0, -gap(i) - 10] }, { drawing: "upperJaw", size: 0.9 }]);
  s.draw(0, 15, (_k, i) => [{ actor: [0, gap(i) + 10] }, { drawing: "lowerJaw", size: 0.9 }]);
  s.actor(4, 11, (k, i) => ({ x: 2 * shake(i), tall: 0.9, tone: glow(cast, 0.7 * (1 - k)) }));
  return s;
}

/** What lay on the body catches fire. */
function flare(cast: Cast): Score {
  const s = new Score().sound(0, "Explosion", 80);
  return hit(s, cast, 2, 1.2);
}

/** Strength that runs from the target to the one who takes it. */
function sap(cast: Cast): Score {
  const s = new Score().sound(1, "Grass Aura");
  s.target(0, 14, (k, i) => ({ x: (i % 2 ? 2 : -2) * ease.there(k), tone: glow(cast, 0.8 * ease.there(k)) }));
  for (let i = 0; i < 7; i++)
    s.draw(2 + i, 9, (k) => [
      { way: 1 - ease.both(k), side: 15 * Math.sin(i * 2 + k * 5) },
      { drawing: "orb", frame: i, size: 0.3 },
    ]);
  s.actor(10, 9, (k) => ({ tone: [40 * ease.there(k), 100 * ease.there(k), 50 * ease.there(k), 0] }));
  return s;
}

/** Light in the element's colour runs up the body. */
function gleam(sound: string) {
  return (cast: Cast): Score => {
    const s = new Score("self").sound(1, sound);
    for (let i = 0; i < 3; i++)
      s.draw(i * 4, 9, (k) => [
        { actor: [0, 28 - 56 * k] },
        { drawing: "ring", frame: 3, size: 0.34, wide: 2.6, cover: ease.there(k) },
      ]);
    for (let i = 0; i < 6; i++)
      s.draw(1 + i * 1.7, 8, (k) => [
        { actor: [((i * 29) % 56) - 28, 26 - 52 * k] },
        { drawing: "piece", frame: i & 1, size: 0.65 * ease.there(k), turn: 60 * k },
      ]);
    s.actor(1, 18, (k) => ({ tone: glow(cast, 1.1 * ease.there(k)) }));
    return s;
  };
}

/** The power that a creature keeps within breaks out. */
function awaken(cast: Cast): Score {
  const s = new Score("self").dusk(0, 30, 0.7).sound(0, "Focus").sound(20, "Fairy Blast");
  gather(s, cast, 18);
  for (let i = 0; i < 5; i++)
    s.draw(2 + i * 3, 10, (k) => [
      { actor: [0, 28 - 54 * k] },
      { drawing: "swirl", frame: i, size: 1.3 - 0.3 * k, cover: ease.there(k) },
    ]);
  s.actor(14, 8, (k) => ({ tone: [230 * k, 230 * k, 230 * k, 0], tall: 1 + 0.06 * k }));
  for (const [at, size] of [
    [20, 1.5],
    [22, 2],
  ] as const)
    s.draw(at, 8, (k) => [{ actor: [0, 0] }, { drawing: "burst", k, size }]);
  for (let i = 0; i < 3; i++)
    s.draw(21 + i * 2, 7, (k) => [{ actor: [0, 0] }, { drawing: "ring", k, size: 1.4 + i * 0.5 }]);
  s.actor(22, 12, (k) => ({ tone: [230 * (1 - k), 230 * (1 - k), 230 * (1 - k), 0] }));
  return s;
}

/** Something passes over: an item, or the use of one. */
function item(cast: Cast): Score {
  const s = new Score("self").sound(1, "Item");
  s.draw(0, 12, (k, i) => [
    { actor: [0, -46 + 34 * ease.in(k)] },
    { drawing: "orb", frame: i, size: 0.5 * (1 - 0.4 * k) },
  ]);
  for (let i = 0; i < 8; i++) {
    s.draw(10, 9, (k) => {
      const [x, y] = around(i, 36 * ease.out(k), 0.9);
      return [
        { actor: [x, y - 4] },
        { drawing: "piece", frame: 0, size: 0.7 * (1 - k * 0.5), turn: 120 * k, cover: 1 - k * 0.5 },
      ];
    });
  }
  s.actor(10, 9, (k) => ({ tone: glow(cast, 1.3 * ease.there(k)) }));
  return s;
}

/** Places on the whole field, spread evenly but not in order. */
const spot = (i: number): [number, number] => [((i * 89) % 330) - 110, ((i * 47) % 116) - 104];

/** Falls or blows over the whole field: by how much a piece moves during its time, and how it is drawn. */
function weather(
  sound: string,
  drawing: Drawing,
  count: number,
  [dx, dy]: readonly [number, number],
  ink: { size: number; wide?: number; turn?: number; cover?: number; spin?: number },
  depth = 0,
) {
  return (cast: Cast): Score => {
    const s = new Score("self").sound(0, sound);
    if (depth) s.dusk(0, 18, depth);
    for (let i = 0; i < count; i++) {
      const [x, y] = spot(i);
      const near = 0.75 + (i % 3) * 0.25;
      s.draw((i * 15) / count, 7, (k) => [
        { screen: [x + dx * (k - 0.5) * near, y + dy * (k - 0.5) * near] },
        {
          drawing,
          frame: i,
          size: ink.size * near,
          wide: ink.wide,
          turn: (ink.turn ?? 0) + (ink.spin ?? 0) * (i + k),
          cover: (ink.cover ?? 0.9) * Math.min(1, 2.5 * ease.there(k)),
        },
      ]);
    }
    s.actor(4, 14, (k) => ({ tone: glow(cast, 0.3 * ease.there(k)) }));
    return s;
  };
}

/** Rays fall from a great light above. */
function sun(strength: number) {
  return (cast: Cast): Score => {
    const s = new Score("self").sound(0, "Sun", 100, strength > 1 ? 80 : 100);
    s.draw(0, 22, (k, i) => [
      { screen: [150, -112] },
      { drawing: "orb", frame: i >> 1, size: 1.7 * strength * ease.there(k) },
    ]);
    for (let i = 0; i < 5; i++)
      s.draw(1 + i, 19 - i, (k) => [
        { screen: [132 - i * 46, -64 + (i % 2) * 8] },
        {
          drawing: "streak",
          size: (1.4 + (i % 3) * 0.6) * strength,
          wide: 1.1,
          light: true,
          turn: 28 + i * 7,
          cover: 0.4 * strength * ease.there(k),
        },
      ]);
    s.actor(2, 18, (k) => ({ tone: glow(cast, 0.4 * strength * ease.there(k)) }));
    return s;
  };
}

/** Spreads over the ground, and rises from it. */
function terrain(cast: Cast): Score {
  const s = new Score("self").sound(0, "Terrain").sound(3, `${matter(cast)} Aura`, 80);
  for (const at of [0, 5])
    s.draw(at, 11, (k) => [
      { screen: [54, -18] },
      { drawing: "ring", k, size: 1.1, wide: 3.2, cover: 0.85 * (1 - k * 0.6) },
    ]);
  for (let i = 0; i < 16; i++)
    s.draw(2 + i * 0.6, 10, (k) => [
      { screen: [spot(i)[0], 10 - ((i * 13) % 46) - 26 * k] },
      { drawing: "piece", frame: i & 1, size: 0.55, turn: 10 * Math.sin(k * 6 + i), cover: ease.there(k) },
    ]);
  return s;
}

/** By the names of the game's enumeration, in lower case with dashes. */
export const COMMON: Readonly<Record<string, Common>> = {
  "use-item": ["normal", item],
  "health-up": ["grass", FIGURES.heal],
  lucaralize: ["fairy", awaken],

  poison: ["poison", ails("Poison Aura", "bubble", 0.5)],
  toxic: ["poison", ails("Poison Hit", "bubble", 0.7, 4)],
  paralysis: ["electric", ails("Electric Aura", "lightning", 0.4, 4)],
  sleep: ["psychic", FIGURES.slumber],
  frozen: ["ice", frozen],
  burn: ["fire", ails("Fire Aura", "flame", 0.42)],
  confusion: ["normal", dizzy],
  attract: ["fairy", ails("Attract2", "heart", 0.7, 1)],

  bind: ["normal", squeeze],
  wrap: ["normal", squeeze],
  "fire-spin": ["fire", squeeze],
  whirlpool: ["water", squeeze],
  "sand-tomb": ["ground", squeeze],
  "magma-storm": ["fire", squeeze],
  clamp: ["water", snap],
  "snap-trap": ["steel", snap],
  "thunder-cage": ["electric", squeeze],
  infestation: ["bug", ails("Bug Aura", "piece", 0.7)],
  "leech-seed": ["grass", sap],
  "salt-cure": ["rock", ails("Rock Hit", "piece", 0.5)],
  powder: ["fire", flare],

  curse: ["ghost", ails("Curse", "flame", 0.42, 4)],
  "curse-no-ghost": ["ghost", gleam("Curse")],
  bide: ["fighting", gleam("Focus")],
  covet: ["normal", sap],
  "lock-on": ["steel", FIGURES.aim],
  protect: ["psychic", FIGURES.guard],
  "quick-guard": ["fighting", FIGURES.guard],
  "wide-guard": ["rock", FIGURES.guard],
  "order-up-curly": ["dragon", gleam("Buff")],
  "order-up-droopy": ["water", gleam("Buff")],
  "order-up-stretchy": ["electric", gleam("Buff")],
  "raging-bull-fire": ["fire", gleam("Fire Charge")],
  "raging-bull-water": ["water", gleam("Water Charge")],

  sunny: ["electric", sun(1)],
  "harsh-sun": ["fire", sun(1.5)],
  rain: ["water", weather("Rain", "streak", 50, [-30, 90], { size: 0.55, wide: 0.7, turn: 72 }, 0.25)],
  "heavy-rain": ["water", weather("Rain", "streak", 80, [-40, 110], { size: 0.6, wide: 0.9, turn: 70 }, 0.5)],
  sandstorm: ["ground", weather("Sand", "puff", 40, [150, 14], { size: 0.4, wide: 2.4, cover: 0.7 })],
  hail: ["ice", weather("Hail", "piece", 36, [-20, 90], { size: 0.36, spin: 70 }, 0.2)],
  snow: ["ice", weather("Hail", "spark", 56, [-26, 30], { size: 0.26, spin: 40 }, 0.2)],
  wind: ["flying", weather("Wind", "streak", 20, [170, -6], { size: 0.6, wide: 1.6 })],
  "strong-winds": ["flying", weather("Wind", "streak", 36, [220, -10], { size: 0.8, wide: 1.8 }, 0.3)],
  "misty-terrain": ["fairy", terrain],
  "electric-terrain": ["electric", terrain],
  "grassy-terrain": ["grass", terrain],
  "psychic-terrain": ["psychic", terrain],
};

/** Leaves the field upwards. */
function takeOff(): Score {
  const s = new Score("charge").sound(3, "Wing");
  s.actor(0, 4, (k) => ({ tall: 1 - 0.2 * k, wide: 1 + 0.12 * k, y: 6 * k }));
  s.actor(4, 8, (k) => ({ y: -190 * ease.in(k), tall: 1.1 }));
  for (let i = 0; i < 6; i++)
    s.draw(4 + i * 0.7, 8, (k) => [
      { actor: [i * 14 - 35, 26 - 16 * k] },
      { drawing: "piece", frame: i & 1, size: 0.65, turn: i * 60 + 80 * k, cover: 1 - k * 0.8 },
    ]);
  return s.actor(12, 4, () => ({ cover: 0 }));
}

/** Sinks into the ground, the water or a shadow. */
function sink(cast: Cast): Score {
  const s = new Score("charge").sound(2, cast.element === "ground" ? "Dig2" : "Vanish");
  s.actor(0, 14, (k, i) => ({
    y: 40 * ease.in(k),
    tall: 1 - 0.85 * ease.in(k),
    x: 2 * shake(i),
    tone: glow(cast, 0.6 * k),
    cover: 1 - 0.4 * k,
  }));
  for (let i = 0; i < 9; i++)
    s.draw(1 + i, 7, (k) => [
      { actor: [((i * 31) % 70) - 35, 30 - 24 * ease.there(k)] },
      { drawing: "piece", frame: i & 1, size: 0.6, turn: i * 60 + 90 * k },
    ]);
  return s.actor(14, 3, () => ({ cover: 0 }));
}

/** Gathers light of its element and trembles with it. */
function gatherIn(cast: Cast): Score {
  const s = new Score("charge").sound(0, `${matter(cast)} Charge`).sound(12, "Focus", 80);
  gather(s, cast, 14);
  for (let i = 0; i < 3; i++)
    s.draw(8 + i * 4, 8, (k) => [
      { actor: [0, 26 - 50 * k] },
      { drawing: "swirl", frame: i, size: 1.1, cover: ease.there(k) },
    ]);
  s.actor(14, 10, (k, i) => ({ x: 2 * shake(i), tone: glow(cast, 0.9 * (1 - k)) }));
  return s;
}

/** Looks into the time to come: what it sends off is not there yet. */
function foresee(cast: Cast): Score {
  const s = new Score("charge").dusk(0, 20, 0.5).sound(0, `${matter(cast)} Charge`);
  gather(s, cast, 10);
  s.draw(10, 10, (k, i) => [{ actor: [0, -10 - 130 * ease.in(k)] }, { drawing: "orb", frame: i, size: 0.9 }]);
  s.draw(18, 6, (k) => [{ actor: [0, -90] }, { drawing: "burst", k, size: 0.8 }]);
  return s;
}

/** What is seen in the turn before the blow. */
export const CHARGING: Readonly<Record<string, Common>> = {
  fly: ["flying", takeOff],
  bounce: ["flying", takeOff],
  "sky-drop": ["flying", takeOff],
  dig: ["ground", sink],
  dive: ["water", sink],
  "shadow-force": ["ghost", sink],
  "phantom-force": ["ghost", sink],
  "future-sight": ["psychic", foresee],
  "doom-desire": ["steel", foresee],
  "solar-beam": ["grass", gatherIn],
  "solar-blade": ["grass", gatherIn],
  "shadow-blade": ["ghost", gatherIn],
  "skull-bash": ["normal", gatherIn],
  "freeze-shock": ["ice", gatherIn],
  "ice-burn": ["ice", gatherIn],
  "sky-attack": ["flying", gatherIn],
  "razor-wind": ["normal", gatherIn],
  geomancy: ["fairy", gatherIn],
  "beak-blast": ["fire", gatherIn],
  "meteor-beam": ["rock", gatherIn],
  "electro-shot": ["electric", gatherIn],
};

/** These but the last are played at a place of the field, without creatures. */
export const ENCOUNTERS: Readonly<Record<string, Common>> = {
  /** A glow of embers behind everything, laid about the point (200, 70). */
  "magma-bg": [
    "fire",
    () => {
      const s = new Score("nobody").sound(0, "Fire Aura", 80);
      for (let i = 0; i < 14; i++)
        s.draw(i * 2.4, 16, (k) => [
          { screen: [((i * 89) % 310) - 190, 62 - 130 * k + 8 * Math.sin(k * 7 + i)] },
          { drawing: "piece", frame: i & 1, size: 0.5, cover: 0.9 * ease.there(k) },
        ]);
      for (let i = 0; i < 5; i++)
        s.draw(i * 5, 22, (k) => [
          { screen: [i * 72 - 172, 40] },
          { drawing: "orb", frame: i, size: 2.2, cover: 0.3 * ease.there(k), light: true, behind: true },
        ]);
      return s;
    },
  ],
  "magma-spout": [
    "fire",
    () => {
      const s = new Score("nobody").sound(2, "Fire Blast", 80);
      s.draw(0, 20, (k) => [
        { screen: [0, -34] },
        { drawing: "pillar", frame: Math.min(3, Math.floor(ease.there(k) * 4)), size: 1.3 },
      ]);
      for (let i = 0; i < 9; i++)
        s.draw(3 + i, 9, (k) => [
          { screen: [(i * 17 - 68) * k, -70 - 34 * ease.there(k) + 90 * k] },
          { drawing: "piece", frame: 1, size: 0.6, turn: i * 40 + 120 * k },
        ]);
      return s;
    },
  ],
  smokescreen: [
    "normal",
    () => {
      const s = new Score("nobody").sound(0, "Powder");
      for (let i = 0; i < 16; i++) {
        const [x, y] = around(i, 14 + i * 2.6);
        s.draw(i * 0.5, 16, (k) => [
          { screen: [x * (0.5 + k), y * (0.5 + k) - 14 * k] },
          { drawing: "puff", k, size: 0.8 + 0.9 * ease.out(k), cover: k < 0.5 ? 0.95 : 1.9 * (1 - k) },
        ]);
      }
      return s;
    },
  ],
  dance: [
    "fairy",
    (cast) => {
      const s = new Score().sound(0, "Quiver Dance");
      const step = (k: number) => ({
        x: 12 * Math.sin(k * 12.6),
        y: -7 * Math.abs(Math.sin(k * 12.6)),
        turn: 9 * Math.sin(k * 12.6),
        tone: glow(cast, 0.4 * ease.there(k)),
      });
      s.actor(0, 28, step).target(0, 28, step);
      for (let i = 0; i < 8; i++)
        s.draw(i * 2, 12, (k) => [
          i % 2 ? { actor: [30 * Math.cos(i), 10 - 44 * k] } : { target: [30 * Math.cos(i), 10 - 44 * k] },
          { drawing: i % 3 ? "note" : "piece", size: 0.7, cover: ease.there(k) },
        ]);
      return s;
    },
  ],
};
