import type { Samples } from "../synth";
import { again, glide, later, type Layer, mixed, notes, rush, thud } from "./layers";

/** The game plays these at half strength, so they are made louder than others. */
const LOUD = -14;

const blow = (weight: number): Layer[] => [
  thud(300 - weight * 40, 95 - weight * 16, 0.14 + weight * 0.09),
  thud(800 - weight * 120, 230, 0.07 + weight * 0.03, 0.7),
  rush([3200, 700], 0.07 + weight * 0.06, 0.9, { sharp: 0.8 }),
];

/** What a type is made of: how it gathers, how it strikes (twice as hard for a strong one), and what stays in the air. */
interface Material {
  gather: () => Layer[];
  strike: (weight: number) => Layer[];
  stay: () => Layer[];
}

const swell = [0, 0.5, 1, 0.2];
const drift = [0, 1, 0.7, 0];

const MATERIALS: Readonly<Record<string, Material>> = {
  Normal: {
    gather: () => [
      rush([500, 2200], 0.5, 0.8, { shape: swell }),
      glide("triangle", [220, 440], 0.5, 0.5, { shape: swell }),
    ],
    strike: (w) => [...blow(w), rush([1800, 3600], 0.1, 0.4, { shape: [1, 0] })],
    stay: () => [rush([1600, 600], 0.5, 0.7, { shape: drift })],
  },
  Fighting: {
    gather: () => [...again(3, 0.13, 1.15, (k) => [rush(900 + k * 300, 0.08, 0.7), thud(210, 130, 0.08, 0.5)])],
    strike: (w) => [...blow(w + 0.5), ...later(0.03, rush([1300, 400], 0.12, 0.9)), thud(420, 170, 0.12, 0.9)],
    stay: () => [rush([900, 300], 0.4, 0.8, { shape: [0.8, 0.4, 0] }), thud(120, 70, 0.3, 0.5)],
  },
  Flying: {
    gather: () => [rush([700, 2800, 1500], 0.6, 1, { sharp: 2.2, shape: swell, grain: [9, 16] })],
    strike: (w) => [
      rush([900, 5200, 1200], 0.26 + w * 0.12, 1.1, { sharp: 1.8, shape: [0.4, 1, 0] }),
      ...later(0.07, ...blow(w * 0.6)),
    ],
    stay: () => [rush([2600, 1100, 1900], 0.7, 0.8, { sharp: 3, shape: drift })],
  },
  Poison: {
    gather: () => bubbles(9, 0.06, 190, 0.9),
    strike: (w) => [
      rush([1500, 350], 0.16 + w * 0.1, 1, { sharp: 1.6 }),
      glide("sine", [620, 150], 0.14 + w * 0.05, 0.8),
      ...later(0.08, ...bubbles(5, 0.05, 260, 0.8)),
    ],
    stay: () => bubbles(8, 0.085, 150, 0.85),
  },
  Ground: {
    gather: () => [
      rush([160, 420], 0.6, 1.2, { shape: swell, grain: [28, 60] }),
      rush([500, 1500], 0.6, 0.9, { shape: swell, grain: [36, 80] }),
      thud(70, 60, 0.5, 0.5),
    ],
    strike: (w) => [
      thud(190, 48, 0.3 + w * 0.15, 1.2),
      thud(520, 150, 0.14),
      rush([1100, 220], 0.3 + w * 0.16, 1.2, { grain: [70, 24] }),
    ],
    stay: () => [rush([520, 180], 0.7, 1, { shape: [1, 0.5, 0], grain: [55, 18] })],
  },
  Rock: {
    gather: () => again(5, 0.1, 1.08, (k) => [thud(380 + k * 40, 200, 0.06), rush(1700, 0.03, 0.7)]),
    strike: (w) => [
      thud(420, 110, 0.16 + w * 0.08, 1.1),
      rush([2600, 700], 0.08, 1.1, { sharp: 1.6 }),
      ...later(
        0.06,
        ...again(4, 0.055, 0.75, (k) => [thud(520 - k * 60, 230, 0.05, 0.8), rush(2200 - k * 300, 0.03, 0.6)]),
      ),
    ],
    stay: () => again(7, 0.08, 0.78, (k) => [thud(560 - k * 45, 260, 0.045, 0.7), rush(2500 - k * 220, 0.02, 0.6)]),
  },
  Bug: {
    gather: () => [
      glide("pulse", [190, 260], 0.5, 0.6, { shape: swell, beat: [46, 0.85] }),
      rush(4600, 0.5, 0.5, { shape: swell, grain: [46, 60] }),
    ],
    strike: (w) => [
      ...again(2 + Math.round(w), 0.06, 0.9, () => [
        rush([4200, 1900], 0.04, 1, { sharp: 2 }),
        thud(620, 320, 0.05, 0.7),
      ]),
    ],
    stay: () => [glide("pulse", [260, 200], 0.6, 0.5, { shape: drift, beat: [38, 0.9] })],
  },
  Ghost: {
    gather: () => [
      glide("sine", [180, 330, 240], 0.7, 0.8, { shape: swell, shake: [5, 0.06] }),
      glide("voice", [270, 490, 360], 0.7, 0.4, { shape: swell, shake: [6, 0.05] }),
    ],
    strike: (w) => [
      glide("voice", [720, 170], 0.3 + w * 0.15, 0.9, { shake: [13, 0.08] }),
      rush([2200, 300], 0.25 + w * 0.1, 0.7, { shape: [0.3, 1, 0] }),
      thud(180, 70, 0.2, 0.7),
    ],
    stay: () => [glide("voice", [330, 250, 280], 0.8, 0.7, { shape: drift, shake: [4.4, 0.07] })],
  },
  Steel: {
    gather: () => [glide("glass", [620, 1240], 0.55, 0.7, { shape: swell, bend: [2.76, 0.9] })],
    strike: (w) => [
      glide("glass", 940 - w * 180, 0.34 + w * 0.2, 0.8, { bend: [1.41, 2.2] }),
      glide("sine", 2480, 0.2, 0.3),
      rush(3800, 0.03, 1),
      thud(420, 150, 0.1),
    ],
    stay: () => [glide("glass", 1480, 0.7, 0.6, { bend: [2.76, 0.7], beat: [7, 0.4] })],
  },
  Fire: {
    gather: () => [
      rush([260, 900, 1700], 0.6, 1, { shape: swell }),
      rush(3000, 0.6, 0.5, { shape: swell, grain: [24, 60] }),
    ],
    strike: (w) => [
      rush([3400, 500], 0.34 + w * 0.2, 1.2, { sharp: 0.6 }),
      thud(230, 62, 0.24 + w * 0.1),
      rush(2800, 0.4, 0.5, { grain: [50, 18] }),
    ],
    stay: () => [
      rush([900, 600], 0.7, 0.7, { shape: drift }),
      rush(2700, 0.7, 0.8, { shape: drift, grain: [30, 14], sharp: 2 }),
    ],
  },
  Water: {
    gather: () => [...bubbles(8, 0.06, 320, 1.04), rush([500, 1500], 0.5, 0.5, { shape: swell })],
    strike: (w) => [
      rush([1300, 3800, 900], 0.34 + w * 0.16, 1.1, { sharp: 0.8, shape: [0.8, 1, 0.4, 0] }),
      thud(260, 90, 0.16),
      ...later(0.1, ...bubbles(5, 0.055, 420, 0.85)),
    ],
    stay: () => bubbles(7, 0.09, 520, 0.86),
  },
  Grass: {
    gather: () => [
      rush([2400, 4400], 0.55, 0.8, { sharp: 1.6, shape: swell, grain: [18, 40] }),
      ...later(0.1, notes("kalimba", "58a", 0.1, 0.6, 0, 0.2)),
    ],
    strike: (w) => [
      ...again(2 + Math.round(w * 2), 0.05, 0.88, (k) => rush([5200 - k * 500, 1600], 0.08, 1, { sharp: 1.4 })),
      thud(360, 150, 0.1, 0.8),
    ],
    stay: () => [rush([3800, 2300], 0.7, 0.7, { sharp: 1.8, shape: drift, grain: [26, 12] })],
  },
  Electric: {
    gather: () => [
      glide("thin", [90, 190], 0.55, 0.5, { shape: swell, beat: [50, 0.8] }),
      rush(4200, 0.55, 0.7, { shape: swell, grain: [40, 110] }),
    ],
    strike: (w) => [
      rush([6500, 1800], 0.06, 1.2),
      glide("thin", [1900, 120], 0.2 + w * 0.1, 0.7, { bend: [0.37, 3], beat: [70, 0.7] }),
      rush(4200, 0.24 + w * 0.2, 0.9, { grain: [120, 40] }),
      thud(280, 80, 0.14, 0.8),
    ],
    stay: () => again(4, 0.13, 0.8, () => [rush(4600, 0.06, 1, { grain: 130 }), glide("thin", [700, 160], 0.06, 0.4)]),
  },
  Psychic: {
    gather: () => [
      glide("sine", [330, 660], 0.65, 0.7, { shape: swell, shake: [9, 0.05] }),
      glide("sine", [495, 990], 0.65, 0.4, { shape: swell, shake: [7, 0.05] }),
    ],
    strike: (w) => [
      glide("sine", [1400, 340], 0.3 + w * 0.16, 0.9, { shake: [22, 0.1] }),
      glide("organ", [930, 225], 0.3 + w * 0.16, 0.4, { shake: [17, 0.1] }),
      thud(210, 80, 0.2, 0.7),
    ],
    stay: () => [glide("sine", [660, 520, 700], 0.75, 0.7, { shape: drift, shake: [6, 0.05], beat: [6, 0.5] })],
  },
  Ice: {
    gather: () => [notes("celesta", "5(78)ac", 0.11, 0.8, 12, 0.2), rush([3500, 6500], 0.5, 0.4, { shape: swell })],
    strike: (w) => [
      rush([6500, 2600], 0.06 + w * 0.1, 1, { sharp: 2 }),
      ...again(2 + Math.round(w * 2), 0.045, 0.85, (k) =>
        glide("glass", 2900 - k * 380, 0.1 + w * 0.09, 0.6, { bend: [2.4, 1] }),
      ),
      thud(400 - w * 80, 150 - w * 40, 0.08 + w * 0.1, 0.8),
    ],
    stay: () => [notes("musicbox", "f.c.a.7", 0.07, 0.8, 12, 0.4), rush([6800, 4200], 0.6, 0.3, { shape: drift })],
  },
  Dragon: {
    gather: () => [
      glide("saw", [70, 130], 0.65, 0.9, { shape: swell, beat: [27, 0.5] }),
      rush([300, 1100], 0.65, 0.8, { shape: swell }),
    ],
    strike: (w) => [
      glide("saw", [320, 75], 0.36 + w * 0.2, 0.9, { beat: [31, 0.5], shake: [23, 0.06] }),
      rush([2600, 400], 0.3 + w * 0.16, 1),
      thud(240, 55, 0.3, 1.1),
    ],
    stay: () => [glide("saw", [95, 72], 0.7, 0.8, { shape: drift, beat: [24, 0.6] })],
  },
  Dark: {
    gather: () => [
      glide("dark", [240, 150], 0.6, 0.9, { shape: swell, shake: [6, 0.04] }),
      rush([1500, 300], 0.6, 0.7, { shape: swell }),
    ],
    strike: (w) => [
      rush([700, 4600, 500], 0.16, 1, { sharp: 1.6, shape: [0.2, 1, 0] }),
      ...later(0.07, thud(230, 58, 0.26 + w * 0.1, 1.1), glide("saw", [180, 60], 0.22 + w * 0.14, 0.6)),
    ],
    stay: () => [
      glide("dark", [150, 110], 0.75, 0.9, { shape: drift, beat: [5, 0.5] }),
      rush([420, 260], 0.75, 0.5, { shape: drift }),
    ],
  },
  Fairy: {
    gather: () => [notes("celesta", "1358ac", 0.07, 0.8, 12, 0.25)],
    strike: (w) => [
      notes("musicbox", w > 1 ? "(8ac)(9be)" : "(8ac)", 0.1, 0.9, 12, 0.3),
      rush([4200, 7800], 0.2, 0.5, { shape: [1, 0] }),
      thud(420, 190, 0.1, 0.8),
    ],
    stay: () => [notes("musicbox", "e.c.f.a.c", 0.06, 0.8, 12, 0.3)],
  },
};

/** Drops and bubbles, each a short tone that jumps up. */
function bubbles(count: number, gap: number, hertz: number, fade: number): Layer[] {
  return again(count, gap, fade, (k) => {
    const f = hertz * [1, 1.5, 1.2, 1.9, 1.1, 1.6, 1.35, 2.1, 1.25][k % 9];
    return glide("sine", [f, f * 1.25, f * 2.1], 0.07, 0.9, { shape: [0.6, 1, 0] });
  });
}

const BLOWS: Readonly<Record<string, () => Layer[]>> = {
  Punch: () => [rush([700, 1900], 0.07, 0.5, { shape: [0, 1] }), ...later(0.07, ...blow(1))],
  Kick: () => [rush([500, 1500], 0.1, 0.6, { shape: [0, 1] }), ...later(0.1, ...blow(1.3), rush(4200, 0.02, 0.8))],
  Slash: () => [
    rush([1600, 6400, 2600], 0.16, 1.1, { sharp: 2.4, shape: [0.2, 1, 0] }),
    ...later(0.06, glide("glass", 2300, 0.16, 0.3, { bend: [2.1, 1] })),
  ],
  Claw: () =>
    again(3, 0.045, 0.92, (k) => rush([2200 + k * 400, 5600, 2000], 0.1, 1, { sharp: 2, shape: [0.2, 1, 0] })),
  Bite: () => [
    rush([900, 300], 0.05, 0.6),
    ...later(0.06, rush([3600, 1500], 0.05, 1.1, { sharp: 1.8 }), thud(520, 200, 0.08)),
    ...later(0.11, rush(2400, 0.08, 0.8, { grain: [90, 40] })),
  ],
  Tail: () => [rush([400, 2400], 0.16, 0.9, { sharp: 1.6, shape: [0, 1] }), ...later(0.15, ...blow(0.8))],
  Wing: () =>
    again(2, 0.13, 1.1, () => [
      rush([500, 1900, 700], 0.13, 1, { sharp: 1.4, shape: [0, 1, 0] }),
      thud(190, 110, 0.09, 0.5),
    ]),
  Headbutt: () => [
    rush([300, 900], 0.1, 0.6, { shape: [0, 1] }),
    ...later(0.1, ...blow(1.8), thud(640, 310, 0.1, 0.9)),
  ],
  Horn: () => [
    rush([800, 3200], 0.1, 0.8, { sharp: 2, shape: [0, 1] }),
    ...later(0.09, thud(620, 190, 0.12), rush([3000, 1100], 0.06, 1.1, { sharp: 2 })),
  ],
  Whip: () => [
    rush([500, 5200], 0.15, 0.9, { sharp: 2.2, shape: [0, 0.3, 1] }),
    ...later(0.145, rush(4600, 0.03, 1.4), thud(700, 300, 0.05, 0.7)),
  ],
  Throw: () => [rush([500, 1700, 800], 0.26, 0.9, { sharp: 1.5, shape: [0, 1, 0] }), ...later(0.27, ...blow(1.5))],
  Spin: () =>
    again(4, 0.085, 1.05, (k) => rush([900 + k * 200, 2800 + k * 350, 900], 0.09, 1, { sharp: 1.6, shape: [0, 1, 0] })),
  Stomp: () => [...blow(2.2), ...later(0.05, rush([900, 200], 0.26, 0.9, { grain: [60, 20] }))],
  Scratch: () => [rush([4200, 2100], 0.12, 1, { sharp: 1.8, grain: [130, 90] })],
  Drill: () => [
    glide("saw", [120, 190], 0.5, 0.8, { shape: [0.5, 1, 0.9, 0], beat: [33, 0.7] }),
    rush([1500, 3400], 0.5, 0.9, { sharp: 1.6, shape: [0.5, 1, 0], grain: 33 }),
  ],
  Beam: () => [
    glide("saw", [1250, 700, 640], 0.6, 0.5, { shape: [1, 0.8, 0.6, 0], shake: [19, 0.03] }),
    rush([5200, 1900], 0.55, 0.8, { shape: [1, 0.6, 0] }),
    thud(260, 80, 0.2, 0.8),
  ],
  Ball: () => [
    glide("sine", [300, 700], 0.22, 0.6, { shape: [0, 1], shake: [19, 0.05] }),
    ...later(0.22, thud(340, 70, 0.26, 1.1), rush([3200, 500], 0.24, 1)),
  ],
  Explosion: () => [
    rush(5200, 0.03, 1.2),
    thud(300, 42, 0.6, 1.3),
    thud(760, 160, 0.2, 0.8),
    rush([3200, 240], 0.75, 1.3, { sharp: 0.6 }),
    ...later(0.14, rush([1200, 250], 0.6, 0.9, { grain: [55, 14] })),
  ],
};

const WORKINGS: Readonly<Record<string, () => Layer[]>> = {
  Buff: () => [notes("vibes", "58c", 0.07, 0.9, 5, 0.3), rush([700, 4200], 0.4, 0.5, { shape: [0, 1, 0] })],
  Debuff: () => [notes("vibes", "c_a5", 0.08, 0.9, -2, 0.2), rush([3200, 400], 0.4, 0.5, { shape: [0, 1, 0] })],
  Heal: () => [notes("harp", "158ac", 0.06, 1, 7, 0.4), notes("celesta", "..8ac", 0.06, 0.5, 19, 0.3)],
  Barrier: () => [
    glide("glass", [520, 780], 0.5, 0.8, { shape: [0, 1, 0.6, 0], bend: [2.5, 0.8] }),
    ...later(0.12, notes("crystal", "(5c)", 0.2, 0.5, 7, 0.3)),
  ],
  Block: () => [glide("glass", 880, 0.28, 0.8, { bend: [1.5, 1.8] }), thud(460, 200, 0.1), rush(3400, 0.03, 0.9)],
  Sleep: () => [
    glide("sine", [520, 390, 430, 300], 0.85, 0.9, { shape: drift, shake: [3.4, 0.03] }),
    notes("musicbox", "a.8.5", 0.14, 0.4, 0, 0.3),
  ],
  Confuse: () => [glide("triangle", [620, 880, 560, 820, 500], 0.7, 0.8, { shape: drift, shake: [11, 0.07] })],
  Charm: () => [notes("flute", "c(de)c", 0.11, 0.7, 0, 0.12), notes("celesta", "..f", 0.11, 0.6, 0, 0.3)],
  Glare: () => [
    glide("saw", [210, 205], 0.5, 0.5, { shape: [1, 0.5, 0], beat: [19, 0.6] }),
    glide("glass", 1480, 0.4, 0.6, { bend: [1.41, 1.6] }),
  ],
  Powder: () => [rush([5200, 2800], 0.7, 1, { sharp: 1.4, shape: drift, grain: [48, 20] })],
  Song: () => [notes("singer", "5-a-c-", 0.11, 0.9, 0, 0.25), notes("vibes", "..8.a.", 0.11, 0.4, 0, 0.25)],
  Screech: () => [
    glide("thin", [1900, 2400, 1750], 0.55, 0.6, { shape: [0.6, 1, 0], shake: [27, 0.05], bend: [0.51, 1.4] }),
  ],
  Roar: () => [
    glide("saw", [190, 260, 120], 0.7, 1, { shape: [0.4, 1, 0], beat: [33, 0.55], shake: [19, 0.05] }),
    rush([700, 1200, 400], 0.7, 0.9, { shape: [0.4, 1, 0] }),
  ],
  Teleport: () => [
    glide("sine", [260, 2600], 0.3, 0.8, { shape: [0.2, 1, 0], shake: [37, 0.05] }),
    ...later(0.24, rush([6500, 2000], 0.12, 0.7)),
  ],
  Vanish: () => [
    rush([2400, 400], 0.4, 0.9, { shape: [1, 0.4, 0] }),
    glide("sine", [900, 200], 0.35, 0.5, { shape: [1, 0] }),
  ],
  Emerge: () => [rush([400, 2800], 0.22, 0.9, { shape: [0, 1] }), ...later(0.2, ...blow(1))],
  Wish: () => [notes("celesta", "ace(fe)c", 0.1, 0.9, 0, 0.35)],
  Focus: () => [
    glide("sine", [180, 360], 0.7, 0.9, { shape: swell, beat: [8, 0.4] }),
    rush([300, 1900], 0.7, 0.6, { shape: swell }),
  ],
  Trap: () => [
    rush(2700, 0.03, 1),
    glide("glass", 620, 0.2, 0.7, { bend: [1.41, 1.6] }),
    ...later(0.09, thud(420, 180, 0.1), rush(3300, 0.03, 0.9)),
  ],
  Bind: () =>
    again(4, 0.11, 0.95, (k) => [
      rush([900 + k * 120, 1900], 0.09, 0.9, { sharp: 2, grain: 90 }),
      thud(240 + k * 20, 180, 0.07, 0.5),
    ]),
  Curse: () => [
    notes("bell", "3", 0.1, 0.8, -12, 0.7),
    glide("voice", [170, 150], 0.7, 0.6, { shape: drift, shake: [5, 0.06] }),
  ],
  Money: () =>
    again(5, 0.055, 0.93, (k) => glide("glass", [2640, 3120, 2350, 3520, 2790][k], 0.14, 0.8, { bend: [1.41, 0.8] })),
  Rain: () => [
    rush([2600, 3200], 0.9, 0.8, { shape: drift }),
    ...again(9, 0.09, 0.98, (k) => glide("sine", 1500 + ((k * 617) % 900), 0.03, 0.4)),
  ],
  Sun: () => [notes("strings", "(58c)----", 0.12, 0.7, 4, 0.25), notes("celesta", "..c.f", 0.12, 0.6, 4, 0.3)],
  Sand: () => [rush([1700, 2800, 1300], 0.9, 1, { sharp: 1.2, shape: drift, grain: [75, 110] })],
  Hail: () =>
    again(9, 0.085, 0.97, (k) => [
      glide("glass", 1900 + ((k * 733) % 1400), 0.06, 0.7, { bend: [2.4, 1] }),
      thud(700, 400, 0.03, 0.4),
    ]),
  Wind: () => [rush([500, 1700, 900, 1500, 500], 0.95, 1.1, { sharp: 3.2, shape: drift })],
  Terrain: () => [notes("crystal", "5(8c)", 0.14, 0.8, 2, 0.5), rush([300, 1900], 0.6, 0.5, { shape: drift })],
  Item: () => [rush([900, 2600], 0.08, 0.6), notes("marimba", "58", 0.07, 0.9, 12, 0.15)],
};

/** Sounds of their own, by the names that the game and its animations ask for. */
const OWN: Readonly<Record<string, () => Samples>> = {
  "VNSFX- Transform": () =>
    mixed(LOUD, [
      glide("hollow", [260, 980, 340, 1240], 0.62, 0.7, { shape: drift, shake: [24, 0.05] }),
      ...later(0.5, notes("marimba", "8c", 0.05, 0.8, 0, 0.2)),
    ]),
  "VNSFX- Substitute2": () => mixed(LOUD - 3, [rush([1500, 600], 0.07, 1), thud(420, 190, 0.06, 0.8)]),
  "VNSFX- Liquidation1": () =>
    mixed(LOUD, [
      glide("sine", [820, 240], 0.14, 1),
      rush([1500, 420], 0.18, 0.8),
      ...later(0.09, ...bubbles(4, 0.05, 260, 0.8)),
    ]),
  "VNSFX- Liquidation4": () =>
    mixed(LOUD, [
      glide("sine", [230, 900], 0.13, 0.9),
      rush([700, 3800], 0.26, 1, { shape: [0.2, 1, 0] }),
      ...later(0.14, ...bubbles(4, 0.06, 520, 0.8)),
    ]),
  "GEN8- Exclaim": () =>
    mixed(-17, [
      notes("trumpet", ".c", 0.04, 0.35, 12, 0.07),
      notes("marimba", "8c", 0.05, 1, 12, 0.2),
      rush(4200, 0.02, 0.6),
    ]),

  "VNSFX- Accelerock1": () =>
    mixed(LOUD, [
      rush([500, 3200], 0.2, 1, { shape: [0, 1], sharp: 1.6 }),
      ...later(0.18, ...MATERIALS.Rock.strike(1)),
    ]),
  "VNSFX- Agility": () =>
    mixed(
      LOUD,
      again(3, 0.11, 0.95, (k) => rush([900 + k * 400, 3600 + k * 600, 1200], 0.13, 1, { sharp: 2, shape: [0, 1, 0] })),
    ),
  "VNSFX- Attract2": () =>
    mixed(LOUD, [notes("celesta", "a-c-f", 0.07, 0.9, 5, 0.35), ...again(2, 0.15, 1, () => thud(150, 90, 0.1, 0.6))]),
  "VNSFX- Aurora Veil2": () =>
    mixed(
      LOUD,
      [
        glide("glass", [660, 880, 740], 0.85, 0.7, { shape: drift, shake: [5, 0.02], bend: [2.01, 0.6] }),
        notes("celesta", "5.a.e", 0.13, 0.5, 12, 0.3),
      ],
      0.15,
    ),
  "VNSFX- Bug Bite": () =>
    mixed(
      LOUD,
      again(2, 0.09, 0.9, () => [rush([3400, 1300], 0.05, 1, { sharp: 2 }), thud(560, 260, 0.05, 0.7)]),
    ),
  "VNSFX- Captivate": () =>
    mixed(LOUD, [
      glide("flute", [620, 1240, 930], 0.42, 0.8, { shape: drift, shake: [6, 0.02] }),
      ...later(0.3, notes("celesta", "cf", 0.07, 0.7, 0, 0.3)),
    ]),
  "VNSFX- Dig2": () =>
    mixed(
      LOUD,
      again(3, 0.15, 0.95, (k) => [
        rush([1400, 500], 0.11, 1, { grain: [120, 60] }),
        thud(230 + k * 20, 130, 0.08, 0.6),
      ]),
    ),
  "VNSFX- Extremespeed1": () =>
    mixed(LOUD, [
      rush([600, 6500], 0.13, 1.1, { sharp: 1.8, shape: [0, 1] }),
      ...later(0.12, rush([6000, 900], 0.2, 0.9, { sharp: 1.6 }), thud(420, 160, 0.08, 0.8)),
    ]),
  "VNSFX- Guillotine2": () =>
    mixed(LOUD, [
      glide("glass", [1900, 2600], 0.12, 0.7, { bend: [1.41, 1.2], shape: [0.3, 1] }),
      ...later(
        0.11,
        rush([5200, 2400], 0.06, 1.2, { sharp: 2 }),
        thud(420, 130, 0.16),
        glide("glass", 1700, 0.26, 0.5, { bend: [1.41, 1] }),
      ),
    ]),
  "VNSFX- Heavy Slam2": () =>
    mixed(
      LOUD + 1,
      [
        ...blow(3),
        glide("glass", 320, 0.36, 0.6, { bend: [1.41, 2] }),
        ...later(0.06, rush([900, 200], 0.4, 0.9, { grain: [60, 16] })),
      ],
      0.12,
    ),
  "VNSFX- Horn Drill1": () =>
    mixed(LOUD, [
      ...BLOWS.Horn(),
      ...later(
        0.14,
        glide("saw", [210, 390], 0.42, 0.7, { shape: [0.4, 1, 0], beat: [52, 0.7] }),
        rush([2300, 5400], 0.42, 1, { sharp: 1.8, shape: [0.4, 1, 0], grain: 52 }),
      ),
    ]),
  "VNSFX- Sludge Bomb2": () => mixed(LOUD, MATERIALS.Poison.strike(1.6)),
  "VNSFX- Spotlight2": () =>
    mixed(LOUD, [
      thud(320, 170, 0.07),
      rush(2200, 0.025, 0.9),
      ...later(0.09, notes("vibes", "(58c)", 0.14, 0.8, 7, 0.5)),
    ]),
  "VNSFX- Taunt2": () => mixed(LOUD, [notes("clarinet", "c-ac-a", 0.085, 0.9, -3, 0.05)]),
  "VNSFX- Venom Drench": () =>
    mixed(LOUD, [rush([1700, 700], 0.6, 0.9, { shape: [0.3, 1, 0.5, 0] }), ...bubbles(9, 0.055, 230, 0.95)]),

  "VNSFX- Crafty Shield": () => mixed(LOUD, [...WORKINGS.Barrier(), notes("musicbox", "8.a.c", 0.06, 0.5, 12, 0.25)]),
  "VNSFX- Fake Tears": () =>
    mixed(LOUD, [
      ...again(3, 0.14, 0.9, (k) =>
        glide("ocarina", [880 - k * 60, 700 - k * 50], 0.12, 0.8, { shape: [0.4, 1, 0], shake: [16, 0.04] }),
      ),
      ...later(0.46, ...bubbles(3, 0.08, 720, 0.8)),
    ]),
  "VNSFX- Follow Me": () =>
    mixed(LOUD, [notes("whistle", "5-8-a-", 0.07, 0.8, 12, 0.1), notes("celesta", "....f-", 0.07, 0.5, 0, 0.3)]),
  "VNSFX- Healing Wish": () =>
    mixed(LOUD, [notes("harp", "1358ac", 0.06, 0.9, 3, 0.4), notes("choir", "(58c)-----", 0.06, 0.5, 3, 0.25)]),
  "VNSFX- Heart Stamp1": () =>
    mixed(LOUD, [
      ...again(2, 0.13, 1.1, () => thud(190, 95, 0.11)),
      ...later(0.24, notes("celesta", "ac", 0.06, 0.8, 12, 0.3)),
    ]),
  "VNSFX- Imprison1": () =>
    mixed(LOUD, [
      ...again(3, 0.1, 1, (k) => glide("glass", 520 + k * 90, 0.16, 0.8, { bend: [1.41, 1.8] })),
      ...later(0.3, thud(300, 120, 0.14), rush(2600, 0.03, 0.9)),
    ]),
  "VNSFX- Imprison2": () =>
    mixed(LOUD, [thud(340, 110, 0.18), rush(3000, 0.03, 1), glide("glass", 440, 0.4, 0.7, { bend: [1.41, 2] })]),
  "VNSFX- Mind Reader": () =>
    mixed(LOUD, [
      glide("sine", [440, 660], 0.5, 0.7, { shape: drift, shake: [7, 0.03] }),
      ...later(0.34, notes("crystal", "(ce)", 0.1, 0.8, 0, 0.35)),
    ]),
  "VNSFX- Quiver Dance": () =>
    mixed(LOUD, [
      ...again(6, 0.075, 0.97, (k) => rush([1900 + k * 250, 3600], 0.06, 0.7, { sharp: 2, shape: [0, 1, 0] })),
      notes("musicbox", "8.a.c.f", 0.07, 0.7, 0, 0.3),
    ]),
  "VNSFX- Recover": () =>
    mixed(LOUD, [notes("vibes", "58ac", 0.075, 0.9, 5, 0.4), rush([900, 5200], 0.45, 0.35, { shape: drift })]),
  "VNSFX- Sing": () => mixed(LOUD, [notes("singer", "8-a-c-a-", 0.09, 0.9, 0, 0.12)]),
  "VNSFX- Sparkling Aria1": () =>
    mixed(LOUD, [notes("singer", "5-c---", 0.08, 0.8, 3, 0.15), ...bubbles(6, 0.07, 560, 1)]),
  "VNSFX- Sparkling Aria2": () =>
    mixed(LOUD - 2, [
      glide("sine", [900, 2100], 0.05, 1),
      rush(5200, 0.05, 0.6),
      ...later(0.03, notes("celesta", "f", 0.05, 0.6, 0, 0.16)),
    ]),
  "VNSFX- Worry Seed1": () =>
    mixed(LOUD, [
      rush([700, 2600, 900], 0.2, 0.8, { shape: [0, 1, 0] }),
      ...later(0.16, thud(460, 260, 0.08), notes("kalimba", "5", 0.08, 0.6, 0, 0.15)),
    ]),
  "VNSFX- Worry Seed2": () => mixed(LOUD, [notes("kalimba", "8", 0.05, 1, 0, 0.12), rush([2600, 1300], 0.06, 0.6)]),
  Saint3: () => mixed(-18, [notes("celesta", "ce", 0.05, 1, 12, 0.4)], 0.12),
  Saint6: () =>
    mixed(-18, [notes("crystal", "(8ac)", 0.12, 0.9, 12, 0.5), notes("celesta", ".e", 0.1, 0.5, 12, 0.4)], 0.12),
  Saint7: () =>
    mixed(-18, [notes("bell", "(5c)", 0.12, 0.6, 12, 0.5), notes("celesta", "ceaf", 0.06, 0.8, 12, 0.4)], 0.12),
  "Follow Me": () =>
    mixed(-18, [
      notes("whistle", "5-858-a-c---", 0.075, 0.8, 5, 0.1),
      notes("pizzicato", "1.5.1.5.1.--", 0.075, 0.9, 5, 0.15),
    ]),
};

const table = (prefix: string, rows: Readonly<Record<string, () => Layer[]>>): Record<string, () => Samples> =>
  Object.fromEntries(
    Object.entries(rows).map(([name, layers]) => [`${prefix}${name}`, () => mixed(LOUD, layers(), 0.08)]),
  );

/**
 * All sounds of battle animations by their names without extension. Each type has four (`Fire Charge`, `Fire Hit`,
 * `Fire Blast`, `Fire Aura`), and there are blows and workings for all of them.
 */
export const MOVE_SOUNDS: Readonly<Record<string, () => Samples>> = {
  ...OWN,
  ...Object.fromEntries(
    Object.entries(MATERIALS).flatMap(([type, { gather, strike, stay }]) =>
      Object.entries(
        table(`VNSFX- ${type} `, { Charge: gather, Hit: () => strike(0.6), Blast: () => strike(2), Aura: stay }),
      ),
    ),
  ),
  ...table("VNSFX- ", BLOWS),
  ...table("VNSFX- ", WORKINGS),
};
