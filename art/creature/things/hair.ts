import { DIM, Ink, type Look, Skin } from "../../sculpt";
import type { V4 } from "../../vec";
import { both } from "../kit";
import type { TemperName } from "../tempers";
import type { Garment } from "./garments";

/** A lock on the left side, in radii of the skull: points and how thick it is there. */
type Lock = readonly V4[];

const LONG: Lock[] = [
  [
    [0.75, 0.3, -0.2, 0.38],
    [1.0, -0.6, -0.3, 0.36],
    [1.05, -1.4, -0.45, 0.36],
    [1.55, -2.1, -0.5, 0.04],
  ],
  [
    [0.3, 0.2, -0.65, 0.5],
    [0.4, -0.9, -0.9, 0.45],
    [0.5, -2.2, -1.1, 0.05],
  ],
];
const BOB: Lock[] = [
  [
    [0.7, 0.3, -0.2, 0.42],
    [0.92, -0.45, -0.2, 0.42],
    [1.4, -0.8, -0.2, 0.04],
  ],
];
const PLAITS: Lock[] = [
  [
    [0.8, 0.65, -0.3, 0.2],
    [1.45, 0.6, -0.35, 0.4],
    [1.7, -0.4, -0.35, 0.36],
    [1.45, -1.4, -0.3, 0.04],
  ],
];
const BUNS: Lock[] = [
  [
    [0.8, 0.85, -0.2, 0.42],
    [0.86, 0.92, -0.2, 0.42],
  ],
  [
    [0.85, 0.1, 0.2, 0.2],
    [0.9, -1.1, 0.25, 0.04],
  ],
];
const WILD: Lock[] = [
  [
    [0.4, 0.6, -0.3, 0.42],
    [1.0, 1.0, -0.7, 0.28],
    [1.2, 1.6, -1.0, 0.03],
  ],
  [
    [0.6, 0.1, -0.4, 0.42],
    [1.25, 0, -0.7, 0.28],
    [1.85, 0.35, -0.9, 0.03],
  ],
  [
    [0.4, -0.3, -0.5, 0.42],
    [0.9, -0.9, -0.9, 0.28],
    [1.5, -1.1, -1.1, 0.03],
  ],
];

const STYLES: Readonly<Record<TemperName, readonly Lock[]>> = {
  plain: BOB,
  bold: WILD,
  curious: BUNS,
  jolly: PLAITS,
  sly: LONG,
  grim: WILD,
  gentle: LONG,
};

/** A head of hair with a fringe, worn as the creature's temper has it. */
export const hair: Garment = (b, { head: { j, r } }, k) => {
  const look: Look = { ink: Ink.ACCENT, skin: Skin.SOFT, group: b.s.newGroup() };
  b.s.ball(j, [0, r * 0.2, -r * 0.24], [r * 1.12, r * 0.98, r * 1.02], {
    ...look,
    paint: (u, v) => (v < 0.6 && Math.abs(Math.sin(u * 5)) < 0.14 ? Ink.ACCENT + DIM : undefined),
  });
  for (const x of [-0.6, 0, 0.6]) {
    b.s.limb(
      j,
      [x * r * 0.6, r * 0.8, r * 0.42],
      [x * r * 1.3, r * 0.36, r * (1.02 - Math.abs(x) * 0.5)],
      r * 0.34,
      r * 0.08,
      look,
    );
  }
  both((side) => {
    for (const lock of STYLES[b.d.temper]) {
      const points = lock.map(([x, y, z, thick], i): V4 => [
        side * x * r + b.now.breath * i * 0.14,
        y * r * (y < 0 ? k : 1),
        z * r,
        thick * r,
      ]);
      b.s.flow(j, points, look, 2);
    }
  });
};
