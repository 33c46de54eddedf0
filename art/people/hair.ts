import type { Build } from "../creature/kit";
import { Ink, type Look } from "../sculpt";
import { addHat, covers } from "./hats";
import type { Joint } from "../vec";

interface Head {
  b: Build;
  j: Joint;
  r: number;
  look: Look;
  /** Locks that fall or stand: points in radii of the head, each with its thickness. */
  lock(...points: readonly (readonly [number, number, number, number])[]): unknown;
  ball(x: number, y: number, z: number, rx: number, ry?: number, rz?: number): unknown;
}

const both = (f: (x: number) => void): void => {
  f(-1);
  f(1);
};

/** A fringe parted to one side, or straight. */
const fringe = (h: Head, kind: "side" | "full" | "swept" | "open"): void => {
  const ends =
    kind === "side"
      ? [
          [-0.75, 0.62, -0.62, 0.02],
          [-0.35, 0.74, -0.2, 0.16],
          [0.1, 0.76, 0.4, 0.22],
          [0.5, 0.66, 0.78, 0.06],
        ]
      : kind === "full"
        ? [
            [-0.66, 0.6, -0.72, 0.12],
            [-0.3, 0.7, -0.32, 0.16],
            [0.04, 0.74, 0.04, 0.18],
            [0.36, 0.7, 0.4, 0.16],
            [0.68, 0.6, 0.76, 0.1],
          ]
        : kind === "swept"
          ? [
              [0.5, 0.7, -0.1, 0.3],
              [0.2, 0.78, -0.5, 0.2],
              [-0.1, 0.74, -0.82, 0.02],
            ]
          : [
              [-0.66, 0.56, -0.86, -0.04],
              [0.66, 0.56, 0.86, -0.04],
            ];
  for (const [x, y, tx, ty] of ends as number[][]) {
    h.lock(
      [x! * 0.8, y! + 0.14, 0.42, 0.28],
      [(x! + tx!) / 2, (y! + ty!) / 2 + 0.12, 0.84, 0.22],
      [tx!, ty!, 0.86, 0.07],
    );
  }
};

const STYLES: Record<string, (h: Head) => void> = {
  short: (h) => fringe(h, "side"),
  crop: () => undefined,
  neat(h) {
    fringe(h, "swept");
  },
  messy(h) {
    fringe(h, "side");
    for (const [x, y, z] of [
      [-0.8, 0.9, -0.1],
      [-0.25, 1.3, -0.15],
      [0.4, 1.26, -0.2],
      [0.9, 0.86, -0.3],
      [0.8, 0.2, -0.9],
      [-0.8, 0.2, -0.9],
    ]) {
      h.lock([x! * 0.6, y! * 0.66, z! * 0.6, 0.36], [x!, y!, z!, 0.05]);
    }
  },
  spiky(h) {
    fringe(h, "side");
    for (const [x, y, z] of [
      [-0.95, 1.2, 0.1],
      [-0.34, 1.7, 0],
      [0.4, 1.62, -0.1],
      [1.0, 1.12, -0.2],
      [0, 1.3, -1.1],
      [-0.9, 0.5, -1.1],
      [0.9, 0.4, -1.15],
    ]) {
      h.lock([x! * 0.5, y! * 0.5, z! * 0.5, 0.42], [x!, y!, z!, 0.04]);
    }
  },
  mane(h) {
    fringe(h, "swept");
    for (let i = 0; i < 9; i++) {
      const a = (i / 8) * Math.PI * 1.24 - 0.38;
      h.lock(
        [Math.cos(a) * 0.6, Math.sin(a) * 0.6 + 0.1, -0.4, 0.42],
        [Math.cos(a) * 1.24, Math.sin(a) * 1.2 + 0.1, -0.5, 0.3],
        [Math.cos(a) * 1.74, Math.sin(a) * 1.5 - 0.1, -0.7, 0.04],
      );
    }
  },
  pompadour(h) {
    h.lock([0, 0.7, 0.4, 0.5], [0, 1.2, 0.6, 0.46], [0, 1.1, 1.15, 0.3], [0, 0.8, 1.3, 0.12]);
  },
  mohawk(h) {
    for (const [z, y] of [
      [0.6, 1.3],
      [0.2, 1.62],
      [-0.2, 1.66],
      [-0.6, 1.4],
      [-0.95, 0.95],
    ]) {
      h.lock([0, 0.8, z! * 0.7, 0.26], [0, y!, z!, 0.08]);
    }
  },
  bowl(h) {
    h.ball(0, 0.26, -0.2, 1.14, 0.94, 1.04);
    fringe(h, "full");
  },
  bob(h) {
    fringe(h, "full");
    both((x) => h.ball(x * 0.86, -0.24, -0.1, 0.34, 0.74, 0.6));
    h.ball(0, -0.2, -0.62, 0.86, 0.78, 0.44);
  },
  wave(h) {
    fringe(h, "side");
    both((x) =>
      h.lock(
        [x * 0.8, 0.3, -0.1, 0.36],
        [x * 1.04, -0.3, 0, 0.34],
        [x * 0.86, -0.9, 0.1, 0.3],
        [x * 1.1, -1.3, 0.05, 0.08],
      ),
    );
    h.lock([0, 0, -0.6, 0.82], [0, -0.9, -0.8, 0.72], [0, -1.4, -0.8, 0.36]);
  },
  long(h) {
    fringe(h, "open");
    h.lock([0, 0, -0.6, 0.85], [0, -1.2, -0.9, 0.78], [0, -2.4, -0.95, 0.5]);
    both((x) => h.lock([x * 0.86, 0.1, 0, 0.3], [x * 0.96, -0.7, 0.12, 0.26], [x * 0.9, -1.4, 0.16, 0.08]));
  },
  straight(h) {
    fringe(h, "full");
    h.lock([0, 0, -0.6, 0.88], [0, -1.4, -0.85, 0.84], [0, -2.6, -0.9, 0.74]);
    both((x) => h.lock([x * 0.88, 0.1, 0.05, 0.28], [x * 0.92, -1.2, 0.2, 0.24]));
  },
  tail(h) {
    fringe(h, "side");
    h.lock([0, 0.62, -0.9, 0.3], [0.3, 0.5, -1.6, 0.4], [0.62, -0.5, -1.9, 0.36], [0.5, -1.5, -1.6, 0.06]);
  },
  sidetail(h) {
    fringe(h, "side");
    h.lock([0.8, 0.5, -0.3, 0.28], [1.4, 0.3, -0.2, 0.36], [1.5, -0.6, 0, 0.34], [1.25, -1.4, 0.1, 0.06]);
  },
  twintails(h) {
    fringe(h, "full");
    both((x) =>
      h.lock(
        [x * 0.8, 0.62, -0.4, 0.26],
        [x * 1.4, 0.6, -0.4, 0.36],
        [x * 1.55, -0.5, -0.2, 0.34],
        [x * 1.3, -1.5, -0.1, 0.06],
      ),
    );
  },
  buns(h) {
    fringe(h, "full");
    both((x) => h.ball(x * 0.82, 0.95, -0.2, 0.46));
  },
  bun(h) {
    fringe(h, "swept");
    h.ball(0, 0.95, -0.72, 0.48);
  },
  topknot(h) {
    h.lock([0, 0.9, -0.1, 0.2], [0, 1.3, -0.1, 0.26], [0, 1.5, -0.3, 0.16]);
  },
  braid(h) {
    fringe(h, "side");
    for (let i = 0; i < 5; i++) {
      h.ball(0.5 + i * 0.06, -0.4 - i * 0.42, -0.5 + i * 0.26, 0.34 - i * 0.035);
    }
  },
  braids(h) {
    fringe(h, "full");
    both((x) => {
      for (let i = 0; i < 5; i++) {
        h.ball(x * (0.92 + i * 0.03), -0.3 - i * 0.4, 0.1 + i * 0.05, 0.29 - i * 0.03);
      }
    });
  },
  curls(h) {
    for (let i = 0; i < 14; i++) {
      const a = (i / 14) * Math.PI * 2;
      h.ball(Math.cos(a) * 0.95, 0.3 + Math.sin(a * 2) * 0.32, -0.28 + Math.sin(a) * 0.74, 0.42);
    }
    h.ball(-0.3, 0.94, 0.3, 0.42);
    h.ball(0.4, 0.96, 0.2, 0.42);
  },
  afro(h) {
    h.ball(0, 0.66, -0.5, 1.42, 1.16, 1.2);
  },
  drills(h) {
    fringe(h, "full");
    both((x) => {
      for (let i = 0; i < 5; i++) {
        h.ball(x * 1.08, 0.1 - i * 0.42, -0.05, 0.4 - i * 0.06, 0.26);
      }
    });
  },
  fringe(h) {
    // Falls over one eye.
    h.lock([0.2, 0.84, 0.4, 0.4], [-0.4, 0.5, 0.86, 0.34], [-0.62, -0.2, 0.86, 0.22], [-0.66, -0.62, 0.74, 0.05]);
    fringe(h, "swept");
  },
  balding(h) {
    both((x) => h.ball(x * 0.84, -0.02, -0.3, 0.3, 0.42, 0.5));
    h.ball(0, -0.06, -0.72, 0.8, 0.42, 0.36);
  },
  bald: () => undefined,
};

const CAPLESS = new Set(["bald", "balding", "mohawk", "topknot"]);
export const HAIR_NAMES = Object.keys(STYLES);

/** Hair, and after each `+` a hat, an ornament or a beard. */
export function addHair(b: Build, j: Joint, r: number, words: string): void {
  const [name = "", ...hats] = words.split("+");
  const covered = hats.some(covers);
  const look: Look = { ink: Ink.HAIR, group: b.s.newGroup(), melt: 1.4 };
  const h: Head = {
    b,
    j,
    r,
    look,
    lock: (...points) =>
      (covered && points.at(-1)![1] > 0.85) ||
      b.s.flow(
        j,
        points.map(([x, y, z, k]) => [x * r, (covered ? Math.min(y, 0.42) : y) * r, z * r, k * r] as const),
        look,
        2,
      ),
    ball: (x, y, z, rx, ry = rx, rz = rx) =>
      (covered && y > 0.8) || b.s.ball(j, [x * r, y * r, z * r], [rx * r, ry * r, rz * r], look),
  };
  if (!CAPLESS.has(name)) {
    // A cap of hair set back from the face.
    b.s.ball(j, [0, r * 0.2, -r * 0.22], [r * 1.05, r * 0.98, r * 0.98], look);
  }
  STYLES[name]!(h);
  hats.forEach((hat) => addHat(b, j, r, hat));
}
