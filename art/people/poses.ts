import { lerp, mix, type V3 } from "../vec";

export type Grip = "fist" | "open" | "point" | "flat";
/** Elbow and hand from the shoulder, in arm lengths: out, up, forward; then what the hand does, and how far it tips what it holds. */
type Arm = readonly [elbow: V3, hand: V3, grip: Grip, tip?: number];
const REST: Arm = [[0.2, -0.48, -0.06], [0.24, -0.94, 0.16], "flat"];
const LOOSE: Arm = [[0.3, -0.42, 0.02], [0.36, -0.78, 0.38], "open"];
const HIP: Arm = [[0.56, -0.36, -0.16], [0.12, -0.66, 0.12], "fist"];
const UP: Arm = [[0.5, 0.06, 0.1], [0.72, 0.6, 0.2], "open"];
const RAISED: Arm = [[0.46, -0.06, 0.16], [0.5, 0.42, 0.34], "fist"];
const FORTH: Arm = [[0.34, -0.2, 0.3], [0.42, 0.02, 0.82], "point"];
const OUT: Arm = [[0.46, -0.16, 0.1], [0.92, -0.02, 0.26], "open"];
const CHIN: Arm = [[0.26, -0.5, 0.28], [-0.16, 0.1, 0.52], "fist"];
const FOLD: Arm = [[0.34, -0.42, 0.22], [-0.4, -0.3, 0.5], "flat"];
const UNDER: Arm = [[0.34, -0.44, 0.18], [-0.36, -0.42, 0.42], "flat"];
const HOLD: Arm = [[0.3, -0.46, 0.14], [0.04, -0.36, 0.66], "fist"];
const GUARD: Arm = [[0.32, -0.4, 0.26], [0.1, 0.02, 0.6], "fist"];
const BEHIND: Arm = [[0.3, -0.46, -0.24], [0.0, -0.72, -0.4], "fist"];
const POCKET: Arm = [[0.4, -0.44, -0.1], [0.12, -0.84, 0.14], "fist"];
const TIP: Arm = [[0.52, 0.06, 0.14], [0.06, 0.52, 0.3], "flat"];

const HIGH: Arm = [[0.34, 0.38, 0.1], [0.56, 0.9, 0.16], "fist", 12];
const SKY: Arm = [[0.38, 0.34, 0.1], [0.72, 0.82, 0.2], "point"];
const THRUST: Arm = [[0.42, 0.02, 0.26], [0.84, 0.14, 0.5], "fist", 25];
const ACCUSE: Arm = [[0.42, 0.02, 0.26], [0.84, 0.14, 0.5], "point"];
const FLEX: Arm = [[0.56, 0.02, 0.06], [0.46, 0.5, 0.12], "fist"];
const TRAY: Arm = [[0.46, -0.24, 0.1], [0.8, 0.16, 0.2], "flat"];
const SHOULDER: Arm = [[0.44, -0.36, 0.16], [0.34, 0.02, 0.44], "fist", 38];
const NAPE: Arm = [[0.5, 0.3, 0.06], [0.08, 0.5, -0.2], "flat"];
const FLUNG: Arm = [[0.4, -0.26, -0.16], [0.82, -0.46, -0.26], "open", 30];
const LOW: Arm = [[0.3, -0.42, 0.12], [0.58, -0.7, 0.36], "fist", 14];
const STRAP: Arm = [[0.34, -0.44, 0.04], [0.02, -0.2, 0.4], "fist"];
const NECK: Arm = [[0.42, -0.32, 0.18], [0.7, -0.04, 0.46], "fist"];

/** Feet from below the middle of the body, in leg lengths: out, up, forward. Angles are those of the trunk. */
export interface Stance {
  left: V3;
  right: V3;
  /** To the left and upwards from where they are at rest. */
  hips: V3;
  /** Turned to the left, bowed, and leaning to the right. */
  trunk: V3;
}

const stance = (left: V3, right: V3, hips: V3, trunk: V3): Stance => ({ left, right, hips, trunk });

// oxfmt-ignore
const STANCES: Readonly<Record<string, Stance>> = {
  easy:     stance([0.34, 0, 0.12],     [0.16, 0, -0.03],    [-0.06, -0.02, 0], [0, 0, -5]),
  wide:     stance([0.46, 0, 0],        [0.46, 0, 0],        [0, -0.06, 0.05],  [8, -7, 0]),
  horse:    stance([0.62, 0, 0],        [0.62, 0, 0],        [0, -0.27, 0],     [-10, 8, 4]),
  lunge:    stance([0.64, 0, -0.12],    [0.6, 0, 0.22],      [-0.14, -0.2, 0],  [10, 5, 12]),
  recline:  stance([0.3, 0, -0.1],      [0.54, 0, 0.24],     [0.04, -0.1, 0],   [8, -6, -10]),
  cross:    stance([-0.32, 0.03, 0.24], [0.06, 0, -0.04],    [0.1, -0.03, 0],   [0, 0, 9]),
  slouch:   stance([0.3, 0, 0],         [0.34, 0, 0.1],      [0.04, -0.08, 0.08], [0, 12, 6]),
  pigeon:   stance([0.26, 0, -0.06],    [0.12, 0, 0],        [0.06, -0.03, 0],  [-14, 4, 7]),
  stoop:    stance([0.24, 0, 0],        [0.24, 0, 0.1],      [0.08, -0.1, -0.1], [-8, 20, 8]),
  skip:     stance([0.56, 0.46, -0.4],  [0.06, 0, 0],        [-0.04, -0.02, 0], [0, 0, 11]),
  jump:     stance([0.52, 0.62, -0.34], [0.44, 0.34, 0],     [0, 0.2, 0],       [0, -4, -7]),
  crane:    stance([0.06, 0, 0],        [0.3, 0.52, 0.3],    [0.06, -0.05, 0],  [0, 0, -6]),
  kick:     stance([0.22, 0, 0],        [0.8, 1.1, 0.26],    [0.12, -0.04, 0],  [10, 0, -24]),
  stride:   stance([0.4, 0.06, -0.4],   [0.42, 0, 0.36],     [0, -0.12, 0],     [-14, 10, 8]),
  run:      stance([0.6, 0.44, -0.5],   [0.4, 0.04, 0.3],    [-0.06, -0.1, 0],  [-16, 10, 15]),
  squat:    stance([0.44, 0, 0.12],     [0.44, 0, 0.12],     [0, -0.58, -0.1],  [0, 22, 0]),
  lotus:    stance([-0.14, 0.52, 0.34], [-0.14, 0.46, 0.42], [0, -0.3, 0],      [0, 0, 0]),
  windup:   stance([0.4, 0, 0.3],       [0.36, 0, -0.24],    [0, -0.08, 0],     [10, -10, 12]),
  follow:   stance([0.3, 0, 0.4],       [0.3, 0.1, -0.4],    [0, -0.14, 0.1],   [22, 14, -6]),
};

/** The person's left arm, then the right; how they stand unless their look says otherwise; how far the head is tilted. */
const GESTURES: Readonly<Record<string, readonly [Arm, Arm, stance: string, tilt?: number]>> = {
  stand: [REST, LOOSE, "easy"],
  ready: [FLUNG, RAISED, "lunge", -8],
  hip: [HIP, LOOSE, "cross", -4],
  hips: [HIP, HIP, "wide"],
  point: [HIP, ACCUSE, "lunge", -8],
  wave: [FLUNG, UP, "skip", -6],
  cheer: [UP, HIGH, "jump", 4],
  crossed: [FOLD, UNDER, "wide", -5],
  think: [UNDER, CHIN, "cross", 2],
  hold: [HIP, LOW, "easy", 8],
  both: [HOLD, HOLD, "pigeon"],
  guard: [GUARD, THRUST, "horse"],
  show: [HIP, TRAY, "recline", 4],
  welcome: [OUT, UP, "recline", 8],
  pocket: [POCKET, POCKET, "slouch", 4],
  cool: [POCKET, RAISED, "recline", 10],
  hat: [HIP, TIP, "cross", 2],
  shy: [HOLD, HOLD, "pigeon", 6],
  flex: [FLEX, FLEX, "wide"],
  disco: [HIP, SKY, "recline", 10],
  thrust: [FLUNG, THRUST, "lunge", -8],
  hoist: [HIP, HIGH, "wide", -4],
  shoulder: [HIP, SHOULDER, "recline", 6],
  preen: [NAPE, HIP, "cross", -12],
  laze: [NAPE, NAPE, "cross", -4],
  serve: [BEHIND, TRAY, "skip", -8],
  juggle: [TRAY, TRAY, "crane", 8],
  haul: [STRAP, STRAP, "stride", -6],
  strum: [HOLD, NECK, "lunge", -14],
  ride: [FORTH, THRUST, "run", -10],
  // The throw, seen from behind.
  wait: [REST, [[0.46, -0.3, 0.06], [0.62, 0.16, 0.4], "fist"], "easy"],
  swing: [FORTH, [[0.42, 0.16, -0.42], [0.78, 0.52, -0.62], "fist"], "windup", 6],
  throw: [BEHIND, [[0.3, 0.16, 0.4], [0.34, 0.44, 0.92], "open"], "follow", -6],
  after: [BEHIND, [[0.16, -0.24, 0.42], [-0.24, -0.42, 0.86], "open"], "follow", -8],
};

export interface Pose extends Stance {
  arms: readonly [left: Arm, right: Arm];
  tilt: number;
}

/** A gesture, or a gesture "+" a stance, `taken` of the way from standing at ease. The feet stay where they are. */
export function takePose(name: string, taken: number): Pose {
  const [gesture, own] = name.split("+") as [string, string?];
  const [left, right, usual, tilt = 0] = GESTURES[gesture]!;
  const { hips, trunk, ...feet } = STANCES[own ?? usual]!;
  const reach = ([elbow, hand, ...rest]: Arm): Arm => [
    mix(LOOSE[0], elbow, taken),
    mix(LOOSE[1], hand, lerp(0.3, 1, taken)),
    ...rest,
  ];
  return {
    ...feet,
    hips: [hips[0], hips[1] - (1 - taken) * 0.22, hips[2]],
    trunk: mix([0, 0, 0], trunk, taken),
    arms: [reach(left), reach(right)],
    tilt: tilt * taken,
  };
}
