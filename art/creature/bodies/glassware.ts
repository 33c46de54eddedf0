import { Ink, Skin } from "../../sculpt";
import { Joint, lerp } from "../../vec";
import { addFace } from "../heads";
import { type Build, type Places, sideOf, toViewer, wave } from "../kit";
import { around } from "./crafted";

const { BODY, PALE, ACCENT, TRIM, ICE } = Ink;

interface Glass {
  /** From the foot up: a height, the radius there, and the ink of what lies below it. */
  outline: readonly (readonly [y: number, r: number, ink?: Ink])[];
  /** Height of the face, and the radius there. */
  face: readonly [y: number, r: number];
  /** Degrees that it leans back. */
  lean?: number;
  /** Depth as a share of the width, of one that is flat. */
  flat?: number;
  handle?: boolean;
}

const GLASSES = {
  jar: {
    outline: [
      [0, 9],
      [16, 9],
      [20, 8.6, ICE],
      [23, 9, ACCENT],
    ],
    face: [11, 9],
  },
  bottle: {
    outline: [
      [0, 7.4],
      [15, 7.4],
      [21, 3, ICE],
      [29, 2.8, ICE],
      [33, 3.2, TRIM],
    ],
    face: [9, 7.4],
  },
  drifter: {
    outline: [
      [0, 7.4],
      [16, 7.4],
      [21, 3, ICE],
      [28, 2.8, ICE],
      [32, 3.2, ACCENT],
    ],
    face: [10, 7.4],
    lean: 58,
  },
  flask: {
    outline: [
      [0, 13],
      [3, 13],
      [14, 7],
      [20, 3, ICE],
      [26, 3, ICE],
      [29, 4.4, TRIM],
    ],
    face: [8, 10.4],
  },
  lavalamp: {
    outline: [
      [0, 9],
      [6, 4.4, TRIM],
      [11, 8.6, TRIM],
      [20, 7.4],
      [29, 4.4, ACCENT],
      [34, 3, TRIM],
    ],
    face: [16, 8],
  },
  crock: {
    outline: [
      [0, 5],
      [8, 10],
      [14, 10],
      [19, 5.4],
      [22, 8, PALE],
    ],
    face: [11, 10],
    handle: true,
  },
  warmer: {
    outline: [
      [0, 11],
      [21, 11],
      [25, 3],
      [31, 6, PALE],
    ],
    face: [12, 9],
    flat: 0.5,
  },
} satisfies Record<string, Glass>;

export type GlassName = keyof typeof GLASSES;
export const GLASS_NAMES = Object.keys(GLASSES) as GlassName[];

/** A vessel with something alive in it. */
export function glass(b: Build, name: GlassName): Places {
  const { s, d, now, youth } = b;
  const { outline, face, lean = 0, flat, handle }: Glass = GLASSES[name];
  const [wide, tall] = [d.girth, lerp(1.1, 0.86, youth)];
  const [level, r] = [face[0] * tall, face[1] * wide];
  const behind = sideOf(b, [0, 0, -1]);
  const at = [0, level + (d.feet === "none" ? 7 + now.breath : 0), 0] as const;
  const root = toViewer(b, at, behind * lean + wave(b) * 3);
  const group = s.newGroup();
  outline.slice(1).forEach(([y, high, ink = BODY], i) => {
    const [from, low] = outline[i];
    const [middle, half] = [((from + y) / 2) * tall - level, ((y - from) / 2) * tall + 0.3];
    const look = { ink, skin: Skin.GLOSS, group };
    if (flat && low === high) {
      s.block(root, [0, middle + 1, 0], [low * wide, half + 1, low * wide * flat], 4, { ink });
    } else {
      s.drum(root, [0, middle, 0], low * wide, half, high * wide, 0.2, look);
    }
  });
  if (handle) {
    s.ring(root.move([behind * r * 1.15, 1, 0]).turn(0, 90), [0, 0, 0], 4.6, 1.3, { ink: ACCENT });
  }
  const head = flat ? toViewer(b, at).turn(-behind * 10) : new Joint(at).turn(now.look);
  addFace(b, head, [Math.min(r, 10), 9, r * (flat ?? 1) * 1.04 + (flat ? 1.4 : 0)], 0.1, 4.8);
  const top = outline.at(-1)![0] * tall - level;
  return around(head, r, 9, { crown: { j: root.move([0, top, 0]), r: 6 }, shell: { j: head, r: [r, level, r] } });
}
