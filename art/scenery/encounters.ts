import { SpeciesId } from "../../src/core/enums/species-id";
import { CAST } from "../creature/cast/index";
import { creatureAtlas, strip } from "../creature/export";
import { drawPeople, type Look } from "../people/draw";
import { LOOKS } from "../people/looks";
import { toPng } from "../pixels";
import { Ink } from "../sculpt";
import type { Picture } from "../ui/picture";
import { type Atlas, type Frames, toAtlas } from "../ui/sheet";
import { type Build, solid, type Stuff } from "../ui/solid";
import { THINGS } from "../ui/things";

/** Built with its foot at y -20; `k` runs from 0 to 1 over its frames. */
type Moving = (k: number) => Build;

const still =
  (build: Build): Moving =>
  () =>
    build;

const BUILDS = {
  /** Leaves on a low round bush, heavy with berries. */
  bush: still((s, j) => {
    for (const [x, y, z, r] of [
      [-13, -10, 0, 11],
      [12, -11, 0, 10],
      [0, -3, -3, 13],
      [-4, -12, 7, 9],
      [9, -6, 6, 8],
    ] as const) {
      s.ball(j, [x, y, z], [r, r * 0.86, r * 0.8], {
        paint: (u, v) => (Math.sin(u * 9 + x) * Math.sin(v * 9 + y) > 0.62 ? Ink.PALE : undefined),
      });
    }
    for (let i = 0; i < 11; i++) {
      const a = i * 2.4;
      s.ball(j, [Math.cos(a) * (6 + i * 1.2), -5 + Math.sin(a) * 8, 11 - i * 0.3], 2.6, { ink: Ink.ACCENT });
    }
  }),
  /** A lidded chest that opens on a light. */
  chest: (k) => (s, j) => {
    const group = s.newGroup();
    s.block(j, [0, -13, 0], [14, 7, 9], 1.6, {
      group,
      paint: (u) => (Math.abs(Math.abs(u) - 0.7) < 0.1 ? Ink.ACCENT : undefined),
    });
    if (k > 0.2) s.ball(j, [0, -5, 0], [11, 3 + k * 5, 6], { ink: Ink.GLOW });
    const lid = j.move([0, -5, -8]).turn(0, 78 * k, 0);
    s.block(lid, [0, 3, 8], [14.4, 4.4, 9], 3.4, {
      paint: (u) => (Math.abs(Math.abs(u) - 0.7) < 0.1 ? Ink.ACCENT : undefined),
    });
    s.block(k > 0.2 ? j : lid, k > 0.2 ? [0, -8, 9.4] : [0, -1, 17.4], [2.4, 3, 1], 1, { ink: Ink.ACCENT });
  },
  /** Rides on the swell, its lamp blinking. */
  buoy: (k) => (s, j) => {
    const sway = Math.sin(k * Math.PI * 2);
    const floats = j.move([0, sway * 1.6, 0]).turn(0, 0, sway * 7);
    s.ball(floats, [0, -16, 0], [13, 5, 11], { ink: Ink.ACCENT });
    s.limb(floats, [0, -13, 0], [0, 10, 0], 9, 3.4, {
      paint: (_u, _v, w) => (Math.floor((w + 1) * 2.2) % 2 ? Ink.BONE : undefined),
    });
    s.ball(floats, [0, 16, 0], 3.4, { ink: k < 0.5 ? Ink.GLOW : Ink.DARK });
    s.ring(j, [0, -18, 0], 15 + sway, 1.2, { ink: Ink.PALE });
  },
  crates: still((s, j) => {
    for (const [x, y, z, size, turn] of [
      [-9, -11, 0, 9, 12],
      [10, -12, -2, 8, -16],
      [0, 5, -1, 7.4, 22],
    ] as const) {
      s.block(j.move([x, y, z]).turn(turn, 0, 0), [0, 0, 0], [size, size, size], 1, {
        paint: (u, v) => (Math.max(Math.abs(u), Math.abs(v)) > 0.78 || Math.abs(u - v) < 0.16 ? Ink.ACCENT : undefined),
      });
    }
  }),
  /** A gate of logs under a carved name board. */
  gate: still((s, j) => {
    for (const x of [-22, 22]) {
      s.limb(j, [x, -20, 0], [x, 14, 0], 3.4, 3, {
        paint: (_u, _v, w) => (Math.sin(w * 13) > 0.86 ? Ink.DARK : undefined),
      });
      s.ball(j, [x, 16, 0], 4, { ink: Ink.ACCENT });
      for (const side of [-1, 1]) s.ball(j, [x + side * 4, -18, 4], [5, 3, 4], { ink: Ink.PALE });
    }
    s.block(j, [0, 8, 1], [21, 5, 2], 1.4, { ink: Ink.BONE });
    for (let i = 0; i < 3; i++) s.ball(j, [-9 + i * 9, 8, 3.4], [2, 2.4, 0.8], { ink: Ink.DARK });
    for (let i = 0; i < 3; i++) s.ball(j, [-11.4 + i * 9, 10.6, 3.4], [0.9, 1.1, 0.6], { ink: Ink.DARK });
    for (const side of [-1, 1]) {
      for (const y of [-14, -8]) s.limb(j, [side * 22, y, 0], [side * 34, y, 0], 1.8, 1.8, {});
    }
  }),
  /** A tower to strike: who hits hard enough rings the bell. */
  striker: still((s, j) => {
    s.block(j, [0, 8, -3], [6, 27, 2], 1.4, {
      paint: (u, v) => (Math.abs(u) > 0.66 ? Ink.ACCENT : Math.floor((v + 1) * 5) % 2 ? Ink.BONE : undefined),
    });
    s.ball(j, [0, 38, 0], [7, 5.6, 5], { ink: Ink.GLOW });
    s.ball(j, [0, 33, 3], 1.8, { ink: Ink.DARK });
    s.block(j, [0, 2, 0], [3, 2, 2], 1, { ink: Ink.DARK });
    s.block(j, [0, -17, 4], [13, 3, 8], 1.6, { ink: Ink.ACCENT });
    s.ball(j, [0, -13, 6], [6, 2.4, 5], { ink: Ink.DARK });
    for (let i = 0; i < 6; i++) s.ball(j, [i % 2 ? 7.4 : -7.4, -6 + (i >> 1) * 13, 0], 1.8, { ink: Ink.GLOW });
  }),
  /** A booth with a globe of light through which creatures change hands. */
  exchange: still((s, j) => {
    s.block(j, [0, -12, 0], [17, 8, 10], 2.4, {
      paint: (u, v) => (v < -0.72 ? Ink.DARK : Math.abs(u) > 0.86 ? Ink.ACCENT : undefined),
    });
    s.block(j.turn(0, -24, 0), [0, -8, 8], [11, 4, 1.4], 1, { ink: Ink.DARK });
    for (let i = 0; i < 4; i++) s.ball(j, [-7 + i * 4.7, -5.4, 11.6], 1.3, { ink: i % 2 ? Ink.GLOW : Ink.ACCENT });
    s.ball(j, [0, 9, 0], 11, {
      ink: Ink.PALE,
      paint: (u, v) => (Math.sin(u * 5 + 1) * Math.sin(v * 4 + u * 2) > 0.25 ? Ink.ACCENT : undefined),
    });
    s.ring(j.move([0, 9, 0]).turn(0, 18, 14), [0, 0, 0], 14, 1.3, {});
    for (const x of [-17, 17]) {
      s.limb(j, [x, -6, -2], [x, 12, -2], 1.6, 1.2, {});
      s.ball(j, [x, 14, -2], 2.4, { ink: Ink.GLOW });
    }
  }),
  /** Weights, a heavy ball and a mat. */
  gear: still((s, j) => {
    s.block(j, [0, -18, 0], [28, 1.6, 12], 1.2, { ink: Ink.ACCENT });
    s.limb(j, [-20, -10, 6], [4, -10, 6], 1.4, 1.4, { ink: Ink.BONE });
    for (const x of [-21, -17, 1, 5]) {
      const wide = Math.abs(x + 8) > 10 ? 5 : 7;
      s.drum(j.move([x, -9, 6]).turn(20, 0, 90), [0, 0, 0], wide, 1.5, wide, 0.8, { ink: Ink.DARK });
    }
    s.ball(j, [17, -9, 0], 8, { paint: (u, v) => (Math.abs(u) < 0.16 || Math.abs(v) < 0.12 ? Ink.PALE : undefined) });
    s.limb(j, [-4, 4, -8], [-4, 18, -8], 6, 6.6, { paint: (_u, _v, w) => (Math.abs(w) > 0.8 ? Ink.DARK : undefined) });
    s.limb(j, [-4, -18, -8], [-4, 2, -8], 1.6, 1.6, { ink: Ink.BONE });
  }),
  /** Two horns of a machine with rings of light running up between them. */
  teleporter: (k) => (s, j) => {
    s.block(j, [0, -17, 0], [22, 3, 12], 2.4, {
      paint: (u, v) => (v > 0.6 && Math.abs(u) < 0.7 ? Ink.DARK : undefined),
    });
    for (const x of [-1, 1]) {
      s.tube(
        j,
        [
          [x * 17, -14, -2],
          [x * 21, 0, -2],
          [x * 19, 14, -2],
          [x * 11, 24, -2],
        ],
        4.4,
        2,
        {
          paint: (_u, _v, w) => (Math.sin(w * 22) > 0.6 ? Ink.ACCENT : undefined),
        },
      );
      s.ball(j, [x * 10, 25, -2], 3.4, { ink: Ink.GLOW });
    }
    for (let i = 0; i < 3; i++) {
      const up = (i + k) / 3;
      s.ring(j, [0, -12 + up * 34, 0], 12 - up * 5, 1.1, { ink: Ink.GLOW });
    }
  },
  /** What is left of it after each bite. */
  bait: (k) => (s, j) => {
    if (k < 0.9) THINGS.apple(s, j.move([0, -12, 0]));
    if (k > 0.3 && k < 0.9) s.ball(j, [8, -10, 6], 5, { ink: Ink.BONE });
    if (k >= 0.9) {
      s.limb(j, [0, -18, 0], [0, -8, 0], 2, 1.6, { ink: Ink.BONE });
      for (const y of [-18, -7]) s.ball(j, [0, y, 0], [4.4, 2.2, 4], {});
    }
  },
  /** A clod in flight, then a splash that runs down. */
  mud: (k) => (s, j) => {
    const group = s.newGroup();
    s.ball(j, [0, -13 - 3 * k, 0], [7 + 8 * k, 7 - 3.4 * k, 6], { group, melt: 3 });
    const drops = k === 0 ? 3 : 8;
    for (let i = 0; i < drops; i++) {
      const a = i * 2.4;
      const far = 6 + 12 * k;
      s.ball(j, [Math.cos(a) * far, -13 + Math.sin(a) * far * 0.5 - 4 * k, 3], 2.6 - k, { group, melt: 2 });
    }
  },
} as const satisfies Readonly<Record<string, Moving>>;

/** Picture by picture: how it is built, its colours, its size and how many frames it has. */
const THINGS_MET: Readonly<Record<string, readonly [keyof typeof BUILDS, Stuff, scale: number, frames: number]>> = {
  berries_abound_bush: ["bush", { body: 0x4c9c50, accent: 0xe85070 }, 1.35, 1],
  fun_and_games_game: ["striker", { body: 0xe85850, accent: 0x4878c8, glow: 0xf8c838 }, 1.25, 1],
  global_trade_system: ["exchange", { body: 0xd8dce8, accent: 0x48a878, pale: 0x68a8e8, glow: 0xf8d860 }, 1.4, 1],
  lost_at_sea_buoy: ["buoy", { body: 0xe05048, accent: 0x485878, pale: 0xc8f0ff, glow: 0xf8e068 }, 1.2, 14],
  mysterious_chest_blue: ["chest", { body: 0x4878c0, accent: 0xe8b840, glow: 0xf8e880 }, 1.4, 5],
  mysterious_chest_red: ["chest", { body: 0xb84048, accent: 0xe8b840, glow: 0xd060e0 }, 1.4, 5],
  part_timer_crate: ["crates", { body: 0xc89860, accent: 0x986838 }, 1.3, 1],
  safari_zone: ["gate", { body: 0xa87848, accent: 0xe0a040, bone: 0xf0dcb0, dark: 0x785030, pale: 0x68b058 }, 1.5, 1],
  safari_zone_bait: ["bait", { body: 0xe85048, accent: 0x68a850 }, 1, 3],
  safari_zone_mud: ["mud", { body: 0x8c6440, accent: 0x8c6440 }, 1, 4],
  teleporting_hijinks_teleporter: ["teleporter", { body: 0x8890a8, accent: 0xd070a0, glow: 0x70d8f0 }, 1.5, 6],
  training_session_gear: ["gear", { body: 0xd06048, accent: 0x5880b8 }, 1.2, 1],
};

const SIZE = 112;

/** Frames as the game's animations count them. */
const numbered = (pictures: readonly Picture[]): Frames =>
  Object.fromEntries(pictures.map((picture, i) => [`${String(i + 1).padStart(4, "0")}.png`, picture]));

function thing([kind, stuff, scale, count]: (typeof THINGS_MET)[string]): Atlas {
  const pictures = Array.from({ length: count }, (_, i) => {
    // What happens once reaches its end; what goes on returns to its start.
    const k = count > 5 ? i / count : count > 1 ? i / (count - 1) : 0;
    const whole = solid(SIZE, stuff, BUILDS[kind](k), scale, 8);
    return kind === "bait" || kind === "mud"
      ? whole.crop(SIZE / 2 - 20, SIZE / 2 - 13, 40, 40)
      : whole.crop(0, 0, SIZE, Math.round(SIZE / 2 + 21 * scale));
  });
  return toAtlas(numbered(pictures));
}

/** Somebody like one of the trainers, but dressed for another life. */
const PEOPLE_MET: Readonly<Record<string, readonly [like: string, Partial<Look>]>> = {
  critter_salesman: [
    "clerk_m",
    {
      pose: "welcome",
      hair: "neat+wide+moustache",
      eyes: "merry",
      mouth: "grin",
      colors: "fair bark amber crimson night bark bark".split(" "),
    },
  ],
  dark_deal_scientist: [
    "scientist_m",
    { pose: "crossed", eyes: "glow", mouth: "grin", colors: "pale silver slate violet night night violet".split(" ") },
  ],
  department_store_sale_lady: [
    "clerk_f",
    {
      pose: "welcome",
      eyes: "merry",
      things: "scarf",
      colors: "fair chestnut crimson white gold night teal".split(" "),
    },
  ],
  field_trip_teacher: [
    "school_kid_f",
    {
      tall: 0.98,
      pose: "wave",
      hair: "bun",
      legs: "skirt",
      colors: "warm wine moss white amber bark leaf".split(" "),
      things: "glasses book@right",
    },
  ],
  fun_and_games_man: [
    "rich_m",
    {
      pose: "show",
      eyes: "merry",
      mouth: "open",
      top: "stripes",
      colors: "fair orange crimson white gold night leaf".split(" "),
    },
  ],
  shady_vitamin_dealer: [
    "scientist_m",
    {
      pose: "show",
      hair: "short+hood",
      eyes: "calm",
      mouth: "cat",
      colors: "pale night moss bark night slate amber".split(" "),
      things: "bottle@right*0.7",
    },
  ],
  weird_dream_woman: [
    "hex_maniac",
    {
      pose: "welcome",
      hair: "long",
      eyes: "glow",
      mouth: "smile",
      colors: "pale white indigo orchid white indigo orchid".split(" "),
      things: "satellites",
    },
  ],
};

function person([like, other]: (typeof PEOPLE_MET)[string]): Atlas {
  const look = { ...LOOKS.get(like)![0]!, ...other };
  const { sheet, json } = strip(drawPeople([look], "front", [0, 0.3, 0.72, 1.1, 1]), [7, 1, 1, 2, 9], 4);
  return { png: toPng(sheet), json };
}

const CREATURES_MET = { dark_deal_quillum: SpeciesId.QUILLUM, fun_and_games_drunvel: SpeciesId.DRUNVEL };

/** What the player meets on the way besides creatures and trainers, each standing on its frames' lower edge. */
export const ENCOUNTERS: Readonly<Record<string, () => Atlas>> = {
  ...Object.fromEntries(Object.entries(THINGS_MET).map(([name, met]) => [name, () => thing(met)])),
  ...Object.fromEntries(Object.entries(PEOPLE_MET).map(([name, met]) => [name, () => person(met)])),
  ...Object.fromEntries(
    Object.entries(CREATURES_MET).map(([name, id]) => [name, () => creatureAtlas(CAST.get(id)!, "front")]),
  ),
};
