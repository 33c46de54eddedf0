import { again, glide, later, type Layer, mixed, notes, rush, thud } from "./layers";
import type { Samples } from "../synth";

/** Menus are soft and short, as they are heard thousands of times; blows carry weight; what is won rings. */
export const GAME_SOUNDS: Readonly<Record<string, () => Samples>> = {
  // Menus
  "ui/select": () => mixed(-31, [notes("marimba", "c", 0.04, 1, 12, 0.05), thud(700, 520, 0.03, 0.25)]),
  "ui/menu_open": () => mixed(-28, [notes("marimba", "8c", 0.05, 1, 12, 0.12)]),
  "ui/error": () => mixed(-27, [notes("marimba", "3_3", 0.075, 1, 0, 0.06), thud(170, 120, 0.08, 0.5)]),

  // Blows
  "se/hit_weak": () => mixed(-22, [thud(270, 120, 0.09, 0.6), thud(980, 520, 0.07, 0.8), rush([1500, 700], 0.05, 1)]),
  "se/hit": () =>
    mixed(-19, [
      thud(300, 92, 0.16, 0.8),
      thud(1050, 430, 0.1, 0.9),
      rush([2900, 800], 0.08, 1.1, { sharp: 0.8 }),
      rush(5200, 0.018, 0.6),
    ]),
  "se/hit_strong": () =>
    mixed(
      -16,
      [
        thud(340, 66, 0.3),
        thud(900, 210, 0.13, 0.9),
        rush([4200, 500], 0.2, 1.2, { sharp: 0.7 }),
        glide("saw", [620, 130], 0.1, 0.6),
        rush(6000, 0.02, 0.9),
        ...later(0.05, rush([1800, 400], 0.3, 0.7, { grain: [60, 22] })),
      ],
      0.16,
    ),
  "se/faint": () =>
    mixed(-18, [
      glide("hollow", [620, 560, 300, 110], 0.6, 0.7, { shape: [0.9, 0.8, 0.6, 0], shake: [17, 0.03] }),
      ...later(0.52, thud(190, 60, 0.24), rush([900, 250], 0.16, 0.5)),
    ]),
  "se/flee": () =>
    mixed(-21, [
      ...again(5, 0.062, 0.86, (k) => [rush([1700 + k * 220, 900], 0.05, 0.9), thud(240 + k * 20, 140, 0.04, 0.5)]),
      ...later(0.26, rush([900, 4200], 0.28, 0.6, { shape: [0, 0.7, 0] })),
    ]),

  // What changes in a creature
  "se/stat_up": () =>
    mixed(-21, [
      notes("chip", "258b", 0.07, 0.5, 0, 0.08),
      notes("celesta", "258b", 0.07, 0.8, 12, 0.3),
      rush([500, 5200], 0.42, 0.3, { shape: [0, 0.8, 0] }),
    ]),
  "se/stat_down": () =>
    mixed(-21, [
      notes("chip", "c_a85_31", 0.056, 0.5, -5, 0.08),
      notes("marimba", "c_a85_31", 0.056, 0.8, -5, 0.2),
      rush([4200, 300], 0.44, 0.3, { shape: [0, 0.8, 0] }),
    ]),
  "se/low_hp": () => mixed(-21, [notes("blip", "a.a", 0.09, 1, 0, 0.06)]),
  "se/exp": () =>
    mixed(-26, [
      glide("triangle", [392, 1175], 1.7, 0.8, { shape: [0.7, 0.8, 0.9, 1], beat: [24, 0.55] }),
      glide("sine", [784, 2350], 1.7, 0.3, { shape: [0.4, 0.7, 1], beat: [24, 0.7] }),
    ]),
  "se/level_up": () =>
    mixed(-19, [notes("chip", "589ac---", 0.06, 0.5, 3, 0.08), notes("celesta", "589ac---", 0.06, 1, 15, 0.3)], 0.12),
  "se/restore": () =>
    mixed(
      -21,
      [notes("harp", "(468b)--(58ac)--", 0.08, 1, 5, 0.4), notes("celesta", "...a--", 0.08, 0.5, 17, 0.3)],
      0.14,
    ),
  "se/sparkle": () =>
    mixed(-22, [
      notes("musicbox", "cebfae", 0.07, 0.9, 12, 0.35),
      notes("celesta", ".f.e.c.f", 0.06, 0.6, 16, 0.3),
      rush([6500, 8500], 0.5, 0.25, { shape: [0, 1, 0.3, 0], grain: [38, 60] }),
    ]),
  "se/shine": () =>
    mixed(
      -20,
      [
        notes("crystal", "(5ac)---", 0.12, 0.8, 12, 0.4),
        notes("bell", "c---", 0.12, 0.3, 12, 0.4),
        rush([1200, 8000], 0.5, 0.5, { shape: [0, 0.3, 1, 0] }),
      ],
      0.2,
    ),
  "se/shing": () =>
    mixed(-23, [
      glide("glass", [2100, 2480], 0.42, 0.6, { bend: [2.76, 0.8] }),
      rush([3500, 9000], 0.16, 0.8, { shape: [0, 1, 0] }),
    ]),

  // Evolution
  "se/charge": () =>
    mixed(-20, [
      glide("pulse", [110, 130, 240, 620], 2, 0.5, { shape: [0, 0.4, 0.7, 1], beat: [13, 0.5] }),
      glide("sine", [220, 260, 480, 1240], 2, 0.6, { shape: [0, 0.5, 0.8, 1], shake: [7, 0.02] }),
      rush([300, 700, 4800], 2, 0.5, { shape: [0, 0.3, 1] }),
    ]),
  "se/beam": () =>
    mixed(-18, [
      glide("saw", [880, 560, 520], 1.3, 0.3, { shape: [1, 0.7, 0.5, 0], beat: [31, 0.4], shake: [9, 0.015] }),
      glide("sine", [1760, 1120, 1040], 1.3, 0.6, { shape: [1, 0.8, 0.5, 0], shake: [11, 0.02] }),
      rush([7000, 2600], 0.7, 0.5, { sharp: 2 }),
      thud(240, 70, 0.3, 0.7),
    ]),

  // Gains
  "se/upgrade": () =>
    mixed(-20, [
      notes("trumpet", "8c", 0.06, 0.35, 0, 0.1),
      notes("vibes", "8c", 0.06, 1, 12, 0.4),
      rush(6400, 0.05, 0.4),
    ]),
  "se/buy": () =>
    mixed(-23, [
      glide("glass", 2640, 0.16, 0.6, { bend: [1.41, 0.9] }),
      ...later(0.07, glide("glass", 3520, 0.3, 0.7, { bend: [1.41, 0.7] })),
      rush([2000, 900], 0.03, 0.6),
    ]),
  "se/achv": () =>
    mixed(-20, [notes("celesta", "c.cd-f--", 0.075, 1, 0, 0.5), notes("strings", "8--b-a--", 0.075, 0.3, 0, 0.3)], 0.2),

  // Balls
  "se/snb_throw": () =>
    mixed(-21, [
      rush([600, 3400, 1100], 0.34, 1, { sharp: 1.6, shape: [0, 1, 0.5, 0] }),
      glide("sine", [280, 640, 420], 0.3, 0.25, { shape: [0, 1, 0], beat: [26, 0.6] }),
    ]),
  "se/crit_throw": () =>
    mixed(-19, [
      rush([700, 5200, 1500], 0.36, 1, { sharp: 1.4, shape: [0, 1, 0.6, 0] }),
      ...later(0.08, notes("celesta", "dedede", 0.032, 0.7, 12, 0.3)),
    ]),
  "se/snb_rel": () =>
    mixed(-19, [
      rush(2600, 0.02, 0.9),
      thud(330, 120, 0.08, 0.8),
      rush([900, 6500], 0.34, 0.8, { shape: [0.3, 1, 0] }),
      ...later(0.03, notes("musicbox", "d9", 0.07, 0.5, 12, 0.25)),
    ]),
  "se/snb_bounce_1": () => mixed(-22, [thud(540, 330, 0.07), rush(3100, 0.012, 0.6), glide("sine", 1330, 0.05, 0.2)]),
  "se/snb_bounce_2": () => mixed(-23, [thud(430, 260, 0.08), rush(2300, 0.012, 0.5)]),
  "se/snb_move": () =>
    mixed(-22, [
      thud(360, 250, 0.07),
      rush(2500, 0.012, 0.5),
      ...later(0.1, thud(420, 300, 0.08, 0.8), rush(2800, 0.012, 0.4)),
    ]),
  "se/snb_catch": () =>
    mixed(-20, [
      rush([6200, 900], 0.2, 0.7, { shape: [0, 0.5, 1, 0] }),
      glide("sine", [1500, 420], 0.2, 0.4, { shape: [0.2, 1, 0.4, 0] }),
      ...later(0.19, thud(520, 240, 0.08), rush(3600, 0.016, 0.9)),
    ]),
  "se/snb_lock": () =>
    mixed(
      -18,
      [
        rush(3800, 0.016, 1),
        thud(620, 300, 0.07, 0.9),
        ...later(0.09, rush(4200, 0.014, 0.7), thud(700, 420, 0.05, 0.6)),
        ...later(
          0.16,
          notes("celesta", "(ab)a9a--f", 0.06, 0.9, 3, 0.5),
          notes("trumpet", "....8--", 0.06, 0.22, 3, 0.14),
        ),
      ],
      0.16,
    ),
  "se/snb_tray_enter": () =>
    mixed(-25, [
      rush([700, 2600, 1300], 0.42, 0.8, { shape: [0, 1, 0.4, 0] }),
      ...again(4, 0.08, 0.85, () => thud(520, 400, 0.03, 0.35)),
    ]),
  "se/snb_tray_ball": () => mixed(-25, [thud(620, 430, 0.05), notes("marimba", "c", 0.05, 0.6, 5, 0.08)]),
  "se/snb_tray_empty": () => mixed(-29, [thud(300, 210, 0.06), rush(1300, 0.012, 0.3)]),

  // Eggs
  "se/egg_crack": () =>
    mixed(-19, [
      rush([4200, 2400], 0.05, 1, { sharp: 2 }),
      ...later(0.04, rush([3400, 1500], 0.2, 0.8, { sharp: 2.2, grain: [75, 28] })),
      thud(420, 200, 0.07, 0.8),
    ]),
  "se/egg_hatch": () =>
    mixed(-18, [
      rush([5200, 1800], 0.24, 0.9, { sharp: 1.6, grain: [90, 30] }),
      thud(380, 130, 0.12),
      ...later(0.04, notes("musicbox", "ca.ca", 0.07, 0.7, 5, 0.3)),
    ]),
  "se/gacha_dial": () =>
    mixed(
      -23,
      ratchet(13, 0.048, (k) => 500 + 90 * Math.sin(k / 2)),
    ),
  "se/gacha_running": () => round(1, -25),
  "se/gacha_dispense": () =>
    mixed(-20, [
      thud(260, 130, 0.1),
      rush(1900, 0.03, 0.7),
      ...later(0.14, ...again(3, 0.1, 0.7, (k) => thud(430 - k * 30, 280, 0.06, 0.7))),
      ...later(0.46, notes("marimba", "8c", 0.06, 0.7, 12, 0.2)),
    ]),
};

function ratchet(clicks: number, gap: number, hertz: (k: number) => number): Layer[] {
  return again(clicks, gap, 0.985, (k) => [
    thud(hertz(k) * 1.4, hertz(k), 0.03, 0.7),
    rush(2600 + hertz(k), 0.01, 0.5),
  ]);
}

/** A drum that rolls on for as long as it is played: what rings over its end sounds at its beginning. */
function round(seconds: number, loudness: number): Samples {
  const turns = 10;
  const once = ratchet(turns, seconds / turns, (k) => [330, 410, 360, 450, 380][k % 5]);
  // Three turns with the middle one cut out are as steady as if it had always run.
  const whole = mixed(
    loudness,
    [0, 1, 2].flatMap((k) => later(k * seconds, ...once)),
  );
  const n = Math.round(seconds * 24000);
  return whole.slice(n, 2 * n);
}
