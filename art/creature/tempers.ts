/** How a line carries itself. */
export interface Temper {
  /** Degrees the head is tilted to the side, and lifted. */
  tilt: number;
  chin: number;
  /** Degrees the body is turned further from the viewer. */
  turn: number;
  /** Degrees the wings are raised. */
  wings: number;
  /** For the young, the half grown and the old, unless a line has its own. */
  eyes: readonly [string, string, string];
  mouths: readonly [string, string, string];
}

// oxfmt-ignore
export const TEMPERS = {
  plain: { tilt: 0, chin: 0, turn: 0, wings: 0, eyes: ["round", "bright", "fierce"], mouths: ["smile", "smile", "smirk"] },
  bold: { tilt: -4, chin: 7, turn: 4, wings: 16, eyes: ["bright", "fierce", "fierce"], mouths: ["laugh", "smirk", "grin"] },
  curious: { tilt: 12, chin: 2, turn: 4, wings: -6, eyes: ["round", "round", "bright"], mouths: ["tiny", "cat", "smile"] },
  jolly: { tilt: -10, chin: 6, turn: -4, wings: 24, eyes: ["round", "bright", "bright"], mouths: ["laugh", "laugh", "laugh"] },
  sly: { tilt: 8, chin: -2, turn: 6, wings: -18, eyes: ["bright", "sly", "sly"], mouths: ["cat", "smirk", "smirk"] },
  grim: { tilt: 3, chin: -5, turn: 6, wings: 8, eyes: ["fierce", "fierce", "fierce"], mouths: ["pout", "pout", "fang"] },
  gentle: { tilt: -7, chin: 0, turn: 0, wings: -12, eyes: ["round", "lashes", "calm"], mouths: ["smile", "smile", "smile"] },
} satisfies Record<string, Temper>;

export type TemperName = keyof typeof TEMPERS;
