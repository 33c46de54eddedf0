import { DIM, Ink, type Look, Skin } from "../../sculpt";
import { round } from "../kit";
import type { Thing } from "./grown";

const { ACCENT, BONE, TRIM, GOLD } = Ink;
const felt: Look = { ink: ACCENT, skin: Skin.SOFT };

/** Headwear that tells a trade. */
export const HATS = {
  bowler: ({ s }, { j, r }) => {
    s.ring(j, [0, 0, 0], r * 0.74, r * 0.13, felt);
    s.ball(j, [0, r * 0.1, 0], [r * 0.66, r * 0.68, r * 0.66], {
      ...felt,
      cut: -0.2,
      paint: (_u, v) => (v < 0.26 ? TRIM : undefined),
    });
  },
  fedora: ({ s }, { j, r }) => {
    const tipped = j.turn(0, 6, -10);
    s.ball(tipped, [0, 0, 0], [r * 1.15, r * 0.11, r * 1.25], felt);
    s.drum(tipped, [0, r * 0.3, 0], r * 0.68, r * 0.34, r * 0.5, r * 0.12, {
      ...felt,
      paint: (_u, v) => (v < -0.1 ? TRIM : undefined),
    });
  },
  toque: ({ s }, { j, r }) => {
    const linen: Look = { ink: BONE, skin: Skin.SOFT, light: 0.2 };
    s.drum(j, [0, r * 0.15, 0], r * 0.5, r * 0.3, r * 0.52, 0.3, {
      ...linen,
      paint: (u) => (Math.sin(u * 9) > 0.6 ? BONE + DIM : undefined),
    });
    const group = s.newGroup();
    round(5, (a) => s.ball(j, [Math.cos(a) * r * 0.4, r * 0.66, Math.sin(a) * r * 0.4], r * 0.36, { ...linen, group }));
  },
  partyhat: ({ s }, { j, r }) => {
    const askew = j.turn(0, 0, 14);
    s.drum(askew, [0, r * 0.5, 0], r * 0.52, r * 0.62, r * 0.04, 0.2, {
      ...felt,
      paint: (u, v) => (Math.sin(v * 8 + u * 3) > 0.2 ? TRIM : undefined),
    });
    s.ball(askew, [0, r * 1.15, 0], r * 0.17, { ink: BONE });
  },
  mortarboard: ({ s }, { j, r }) => {
    s.drum(j, [0, r * 0.05, 0], r * 0.56, r * 0.22, r * 0.56, 0.2, felt);
    s.block(j.turn(0, -10).turn(45), [0, r * 0.32, 0], [r * 0.72, r * 0.07, r * 0.72], 0.2, felt);
    s.limb(j, [r * 0.95, r * 0.3, 0], [r * 1.0, -r * 0.3, 0], r * 0.05, r * 0.12, { ink: GOLD });
  },
  beret: ({ s }, { j, r }) => {
    const askew = j.turn(0, 0, 16);
    s.ball(askew, [r * 0.1, r * 0.08, 0], [r * 0.92, r * 0.32, r * 0.88], felt);
    s.ball(askew, [r * 0.1, r * 0.45, 0], r * 0.16, { ink: TRIM });
  },
} satisfies Record<string, Thing>;
