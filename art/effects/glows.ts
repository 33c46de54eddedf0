import { lerp } from "../vec";

/** How much light there is at a place in its frame (-1 to 1 across) at time k (0 to 1); dark below 0. */
export type Glow = (x: number, y: number, k: number) => number;

const TURN = Math.PI * 2;
const spokes = (n: number, turn: number, x: number, y: number) =>
  Math.abs(Math.cos((Math.atan2(y, x) + turn) * (n / 2)));

const BILLOWS = [
  [-0.3, 0.14, 0.26],
  [0.3, 0.16, 0.24],
  [0, 0.2, 0.28],
  [0.18, -0.14, 0.28],
  [-0.16, -0.16, 0.32],
] as const;

/** Ways in which an element bursts. */
export const BURSTS = {
  /** Swells, tears and rises. */
  blaze: (x, y, k) => {
    const r = Math.hypot(x * 1.2, y + 0.35 * k);
    const lick = 0.16 * Math.sin(x * 13 + k * 9) * Math.sin(y * 9 - k * 14);
    return (
      1.15 - (r + lick) / (0.25 + 0.6 * Math.sqrt(k)) - Math.max(0, k - 0.45) * 1.8 + (r < k * 0.55 - 0.12 ? -k : 0)
    );
  },
  /** Drops thrown apart around a ring that spreads. */
  splash: (x, y, k) => {
    const r = Math.hypot(x, y * 1.1);
    const n = 11;
    const i = Math.round((Math.atan2(y, x) / TURN) * n);
    const off = Math.atan2(y, x) - (i / n) * TURN;
    const far = (0.3 + 0.6 * Math.sqrt(k)) * (0.74 + 0.13 * (((i + n) * 5) % 3));
    const drop = 1 - Math.hypot((r - far) * (r < far ? 3.4 : 7), off * r * 8) / (1.15 - k * 0.55);
    const ring = 1 - Math.abs(r - 0.5 * Math.sqrt(k)) / (0.17 * (1 - k) + 0.001) - k * 0.3;
    return Math.max(drop, ring, 1 - r / Math.max(0.001, 0.42 - k));
  },
  /** Flares and shrinks to a cross. */
  star: (x, y, k) => {
    const size = Math.sin(Math.PI * Math.min(1, k * 1.05));
    return (
      1 -
      Math.hypot(x, y) /
        (size * (0.2 + 0.74 * spokes(4, k * 0.8, x, y) ** 9 + 0.36 * spokes(4, k * 0.8 + Math.PI / 4, x, y) ** 12))
    );
  },
  /** Splinters that fly apart. */
  shards: (x, y, k) => {
    const n = 9;
    const a = Math.atan2(y, x);
    const i = Math.round((a / TURN) * n);
    const off = a - (i / n) * TURN;
    const r = Math.hypot(x, y);
    const far = (0.2 + 0.68 * Math.sqrt(k)) * (1 - 0.12 * ((i + n) % 3));
    return Math.max(
      1 - Math.abs(off) * r * 9 - Math.abs(r - far) * (3.4 + k * 3),
      1 - r / Math.max(0.001, 0.55 * (1 - k * 1.3)),
    );
  },
  /** Opens like a flower and drifts apart. */
  bloom: (x, y, k) => {
    const r = Math.hypot(x, y);
    const petal = 0.62 + 0.38 * Math.cos((Math.atan2(y, x) + k * 1.2) * 6);
    const size = 0.3 + 0.66 * Math.sqrt(k);
    return 1 - r / (size * petal) - Math.max(0, k - 0.5) * 1.5 - (r < k * 0.5 - 0.1 ? 1 : 0);
  },
} as const satisfies Readonly<Record<string, Glow>>;

const flame: Glow = (x, y, k) => {
  const up = Math.max(0, 0.3 - y);
  const bent = x + up * 0.2 * Math.sin(up * 5 - k * TURN);
  const licks = 0.17 * up * Math.cos(bent * 17 + k * TURN);
  return (1 - Math.hypot(bent / (0.46 * (1 - up * 0.5)), up ? up / 1.1 : (y - 0.3) / 0.42) + licks) * 1.15;
};

/** A flash with so many points: the higher `edge`, the thinner they are. Those of a leaning one bend as they rise. */
const flash =
  (points: number, edge: number, reaches: readonly number[], lean = 0): Glow =>
  (x, y, k) => {
    const far = Math.hypot(x, y);
    const turn = ((Math.atan2(y, x) / TURN + 1 + k * 0.1 + lean * far) * points) % points;
    const point = 1 - Math.abs((turn % 1) * 2 - 1);
    const r = far / (0.38 + point ** edge * reaches[Math.floor(turn) % reaches.length]!);
    return k > 0.5 && r < 0.62 ? -1 : (1 - r) * 2.1;
  };

/** The instant in which a blow lands, by what bursts then. */
export const IMPACTS = {
  star: flash(9, 1.6, [0.58, 0.3, 0.48]),
  shards: flash(6, 3.2, [0.62, 0.34]),
  bloom: flash(6, 0.45, [0.4]),
  splash: flash(11, 0.7, [0.34, 0.2, 0.42], 0.12),
  blaze: flash(7, 1.1, [0.56, 0.36, 0.5], 0.34),
};

/** Shapes that every element has, in its own colours. */
export const SHAPES = {
  ring: (x, y, k) => 1 - Math.abs(Math.hypot(x, y) - (0.15 + k * 0.78)) / (0.17 * (1.15 - k)),
  orb: (x, y, k) =>
    1.05 - Math.hypot(x, y) / (0.42 + 0.04 * Math.sin(k * TURN) + 0.015 * Math.cos(Math.atan2(y, x) * 7 + k * TURN)),
  beam: (x, y, k) =>
    1 - Math.abs(y + 0.05 * Math.sin(x * 6.283 + k * 3.14)) / (0.3 + 0.04 * Math.sin(x * 12.566 + k * 6.28)),
  pillar: (x, y, k) => {
    const top = 1 - k * 1.9;
    const wide = 0.34 + 0.09 * Math.sin(y * 9 + k * 12) + Math.max(0, y) * 0.25;
    return y < top || y > 0.97 - x * x * 0.3
      ? -1
      : Math.min(1, (y - top) * 4) - Math.abs(x + 0.05 * Math.sin(y * 7 + k * 9)) / wide;
  },
  slash: (x, y, k) => {
    const a = (Math.atan2(y - 0.16, x + 0.2) + Math.PI) / TURN;
    const at = Math.max(0, Math.min(1, k * 1.5 - (a - 0.42) * 2.6));
    const thick = 0.2 * Math.sin(Math.PI * at);
    return thick <= 0.005 ? -1 : 1 - Math.abs(Math.hypot(x + 0.2, y - 0.16) - 0.68) / thick;
  },
  claw: (x, y, k) => {
    const along = (x + y) * 0.7;
    const across = (x - y) * 0.7;
    const line = Math.min(...[-0.34, 0, 0.34].map((at) => Math.abs(across - at)));
    const end = -0.75 + k * 1.7;
    return along > end || along < -0.78 ? -1 : 1 - line / (0.085 * (1 - ((along + end * -0.2) / 1) ** 2 * 0.8));
  },
  shield: (x, y) => {
    const hex = Math.max(Math.abs(x), Math.abs(x) * 0.5 + Math.abs(y) * 0.87);
    const cell = Math.abs(Math.sin(x * 11) * Math.sin(y * 9.5 + Math.floor(x * 3.5) * 1.57));
    return hex > 0.86 ? -1 : hex > 0.76 ? 0.95 : cell > 0.92 ? 0.6 : x + y < -0.4 ? 0.34 : 0.16;
  },
  /** A breaker that curls to the right, with foam along its edge. */
  wave: (x, y, k) => {
    const [dx, dy] = [x - 0.22, y - 0.06 - 0.04 * Math.sin(k * TURN)];
    const hollow = Math.hypot(dx, dy) - 0.34;
    // How far round it has come, from the left (0) over the top (1) to the tip that falls.
    const round = (Math.atan2(dy, dx) / Math.PI + 1) * 2;
    const crest = round < 2.5 && (dy < 0 || dx > 0) ? 0.46 * (1 - round / 2.5) ** 0.7 - hollow : -1;
    const slope = x < -0.58 ? dy - 0.9 * ((-0.58 - x) / 0.42) ** 0.8 : 1;
    const foot = dx > 0 ? dy - 0.3 - dx * 0.42 : 1;
    const edge = Math.min(Math.max(crest, dy < 0 ? -1 : Math.min(slope, foot)), hollow, 0.9 - dy - x * x * 0.2);
    return edge <= 0
      ? -1
      : edge < 0.07 + 0.03 * Math.sin(x * 31 + k * 19)
        ? 0.97
        : 0.34 + 0.22 * Math.sin(hollow * 17 - k * TURN);
  },
  swirl: (x, y, k) => {
    const r = Math.hypot(x, y * 1.8);
    return r > 0.95 || r < 0.22
      ? -1
      : 0.9 - Math.abs(Math.sin((Math.atan2(y * 1.8, x) - r * 3.4 + k * TURN * 0.5) * 1.5)) * 2.1;
  },
  /** Smoke, dust or mist, lit from above, that comes apart. */
  puff: (x, y, k) => {
    for (const [cx, cy, r] of BILLOWS) {
      const [dx, dy] = [x - cx * (0.9 + k * 0.7), y - cy * (0.9 + k * 0.7)];
      const far = Math.hypot(dx, dy) / (r * (1.2 - k * 0.62));
      if (far < 1)
        return far > 0.88 && dy > 0 ? 0.2 : dx + dy * 1.6 < -r * 0.4 ? 0.7 : dx + dy * 1.6 < r * 0.8 ? 0.5 : 0.35;
    }
    return -1;
  },
  flame,
  /** A flame that flies to the right. The game turns it round for the foe, which it cannot do for an upright one. */
  comet: (x, y, k) => flame(y, x, k),
  /** Runs from left to right and joins the next one. */
  lightning: (x, y, k) => {
    const bends = k < 0.5 ? [0, 0.3, -0.22, 0.14, -0.34, 0.2, 0] : [0, -0.26, 0.1, -0.18, 0.36, -0.12, 0];
    const at = (x + 1) * 3;
    const line = lerp(bends[Math.floor(at)]!, bends[Math.floor(at) + 1]!, at % 1);
    const fork =
      x > 0 && x < 0.7 ? 1 - Math.abs(y - bends[3]! * (1 + x * 5) - 0.05 * Math.sin(x * 22)) / 0.06 - x * 0.6 : -1;
    return Math.max((1 - Math.abs(y - line) / 0.15) * 1.3, fork);
  },
  /** A wave of sound on its way to the right. */
  arc: (x, y) => (Math.abs(y) > 0.76 ? -1 : 1.1 - Math.abs(Math.hypot(x + 0.8, y) - 1) / (0.11 * (1 - y * y * 1.6))),
  bubble: (x, y) => {
    const r = Math.hypot(x, y);
    if (Math.hypot(x + 0.14, y + 0.15) < 0.09) return 1;
    return r > 0.4 ? -1 : r > 0.36 ? 0.2 : r > 0.31 ? 0.65 : Math.hypot(x + 0.06, y + 0.07) > 0.34 ? 0.5 : -1;
  },
  spark: (x, y) => (1 - (Math.abs(x) ** 0.6 + Math.abs(y) ** 0.6) / 0.62) * 2.6,
  streak: (x, y) => (1 - Math.abs(y) / (0.07 * (1 - x * x) + 1e-6)) * 0.9,
  /** A whip that comes from the left: raised, stretched, curled under. */
  lash: (x, y, k) => {
    const out = (x + 1) / 1.9;
    const line = out * (k * 1.3 - 0.8) + Math.sin(out * 5.5 + k * 5) * 0.3 * out;
    return out > 1 ? -1 : (1 - Math.abs(y - line) / (0.13 - out * 0.06)) * 0.75;
  },
  web: (x, y) => {
    const off = ((((Math.atan2(y, x) / TURN + 1) * 8) % 1) - 0.5) * (TURN / 8);
    const r = Math.hypot(x, y);
    const sag = r * (1 + 0.14 * Math.cos(off * 4));
    const thread = Math.min((TURN / 16 - Math.abs(off)) * r, ...[0.3, 0.58, 0.86].map((at) => Math.abs(sag - at)));
    return r > 0.95 || thread > 0.034 ? -1 : thread > 0.02 ? 0.2 : 1;
  },
  eyes: (x, y) => {
    const out = Math.abs(x) - 0.46;
    const edge = Math.min(y + 0.06 + out * 0.5, (1 - Math.hypot(out / 0.4, (y + 0.14) / 0.4)) * 0.4);
    return edge < -0.05 || Math.abs(x) < 0.07
      ? -1
      : edge < 0 || Math.hypot(out * 2.6 + 0.08, y - 0.06) < 0.16
        ? 0.05
        : 0.55 + edge * 4;
  },
  /** Points up. */
  arrow: (x, y) => {
    const edge = Math.max(
      Math.min((y + 0.4 - Math.abs(x) * 1.2) * 0.7, 0.02 - y),
      Math.min(0.14 - Math.abs(x), 0.4 - y, y + 0.2),
    );
    return edge <= 0 ? -1 : edge < 0.035 ? 0.05 : x < 0 ? 0.8 : 0.5;
  },
  /** What throbs on an angry brow. */
  vein: (x, y) => {
    const [ax, ay] = [Math.abs(x), Math.abs(y)];
    return Math.max(ax, ay) > 0.4 ? -1 : 0.85 - Math.abs(Math.hypot(ax - 0.36, ay - 0.36) - 0.23) / 0.085;
  },
  /** A horn, beak or lance that points right. */
  horn: (x, y) => {
    const half = Math.min((0.9 - x) * 0.2, Math.sqrt(Math.max(0, x + 0.8)) * 0.6);
    return Math.abs(y) >= half
      ? -1
      : half - Math.abs(y) < 0.03
        ? 0.05
        : Math.sin(x * 15 + y * 12) > 0.7
          ? 0.4
          : y < 0
            ? 0.95
            : 0.6;
  },
  /** The ground split from one point. */
  crack: (x, y) => {
    const r = Math.hypot(x, y * 3);
    const off = Math.abs(Math.sin(Math.atan2(y * 3, x) * 3.5 + Math.abs(((r * 5) % 1) - 0.5) * 1.3 + 0.5));
    return r < 1 && off * r < 0.2 * (1.05 - r) + 0.02 ? 0.05 : -1;
  },
} as const satisfies Readonly<Record<string, Glow>>;

/** Five points, one of them up. */
export const star: Glow = (x, y) => {
  const off = Math.abs((((Math.atan2(x, -y) / TURN) * 5 + 5.5) % 1) - 0.5) * (TURN / 5);
  const far = (Math.hypot(x, y) * (Math.cos(off) + 2.3 * Math.sin(off))) / 0.95;
  return far > 1 ? -1 : far > 0.78 ? 0.5 : x + y < 0 ? 1 : 0.7;
};

export const sweetheart: Glow = (x, y) => {
  const far = Math.hypot(x, (y - 0.2 + Math.abs(x) ** 0.7 * 0.62) * 1.15) / 0.8;
  return far > 1 ? -1 : Math.hypot(x + 0.36, y + 0.36) < 0.17 ? 1 : far > 0.8 ? 0.5 : 0.7;
};

/** One eye, which opens. */
export const eye: Glow = (x, y, k) => {
  const lid = (0.04 + 0.5 * k) * (1 - (x / 0.92) ** 2) - Math.abs(y);
  const r = Math.hypot(x, y);
  if (lid < -0.06 || Math.abs(x) > 0.94) return -1;
  return lid < 0.03 ? 0.05 : Math.hypot(x + 0.1, y + 0.1) < 0.07 ? 1 : r < 0.15 ? 0.05 : r < 0.34 ? 0.4 : 1;
};

/** A ring with a cross of bars in it. */
export const seal: Glow = (x, y) => {
  const r = Math.hypot(x, y);
  const bars = r < 0.8 ? Math.abs(Math.abs(x) + Math.abs(y) - 0.74) * 0.7 : 1;
  return 1 - Math.min(Math.abs(r - 0.84), Math.abs(r - 0.26), bars) / 0.08;
};
