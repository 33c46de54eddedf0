import { DIM, Ink, type Look, type Paint, Skin } from "../../sculpt";
import { Joint, lerp, type V3 } from "../../vec";
import { addEars, addHorns } from "../ears";
import { addFace, addHead } from "../heads";
import { addFlame, both, type Build, fromBehind, type Places, round, type Spot, toViewer, wave } from "../kit";
import { coat, type MarksName } from "../marks";

const { PALE, ACCENT, BONE, DARK, GLOW, TRIM } = Ink;

function topped(b: Build, root: Joint, at: V3, r: number, pitch = -3) {
  const head = addHead(b, root.move(at).turn(b.now.look, pitch), r);
  addEars(b, head.j, head.r);
  addHorns(b, head.j, head.r, head.skull[1]);
  return head;
}

/** Two hands that float before the body. */
function floatingHands(b: Build, root: Joint, out: number, y: number, z: number, r: number): Spot[] {
  const hands: Spot[] = [];
  both((x) => {
    const up = b.d.pose === "cheer" ? 7 : b.d.pose === "claws" ? 4 : b.d.pose === "wave" && x > 0 ? DIM : 0;
    const at: V3 = [x * out, y + up + x * wave(b) * 0.8, z];
    b.s.ball(root, at, r, { ink: ACCENT });
    if (b.d.feet === "claw") {
      for (const q of [-0.7, 0, 0.7]) {
        b.s.spike(
          root,
          [at[0] + q * r, at[1], at[2] + r * 0.6],
          [at[0] + q * r * 1.6, at[1] - r * 0.4, at[2] + r * 2],
          r * 0.35,
          { ink: BONE },
        );
      }
    }
    hands.push({ j: root.move(at).turn(x * 20), r: r * 1.8 });
  });
  return hands;
}

/** A cloak in rounds that widen downwards, ragged at its hem; `gown` lets it reach the ground in folds. */
export function cloak(b: Build, gown = false): Places {
  const { s, d, now, youth } = b;
  const r = lerp(9.4, 9, youth) * d.girth;
  const long = lerp(gown ? 30 : 25, 14, youth);
  const root = new Joint([0, gown ? 0 : 4 + now.breath * 1.1, 0]);
  const g = s.newGroup();
  const hem = r * lerp(gown ? 1.45 : 1.6, 1.25, youth);
  const slim = gown ? r * 0.42 : r * 0.74;
  const ink = d.marks === "cape" ? ACCENT : Ink.BODY;
  for (let i = 0; i <= 8; i++) {
    const q = i / 8;
    const wide = lerp(hem, slim, q ** (gown ? 0.62 : 0.78));
    s.ball(root, [0, lerp(gown ? 1.6 : 5, long - r * 0.1, q), 0], [wide, 2.4 + q * 2.6, wide * 0.92], {
      group: g,
      melt: 3,
      ink,
      paint: (u, _v, w) =>
        Math.abs(Math.sin(Math.atan2(u, w) * 4.5)) < 0.12
          ? ink + DIM
          : i < 2 && gown
            ? TRIM
            : d.marks === "ridge" && w > 0.5 && Math.abs(u) < 0.2
              ? ACCENT
              : undefined,
    });
  }
  if (!gown) {
    round(11, (a, i) =>
      s.limb(
        root,
        [Math.cos(a) * hem * 0.86, 5.5, Math.sin(a) * hem * 0.8],
        [Math.cos(a) * hem * 1.08 + wave(b) * 0.8, (i % 2) * 2.5 - 1.5, Math.sin(a) * hem * 1.02],
        hem * 0.22,
        0.4,
        { group: g, melt: 1.5, ink: ACCENT },
      ),
    );
  }
  const hands: Spot[] = [];
  if (youth < 0.8) {
    both((x) => {
      const up = d.pose === "cheer" ? 0.36 : d.pose === "wave" && x > 0 ? 0.4 : d.pose === "hold" ? 0.06 : -0.04;
      const out = d.pose === "hold" && !d.wear.some(({ where }) => where === "left" || where === "right") ? 0.35 : 1.65;
      const hand: V3 = [x * r * out, long * (0.66 + up) + now.breath * 0.4, r * (d.pose === "hold" ? 1.15 : 0.7)];
      s.flow(
        root,
        [
          [x * slim * 0.8, long * 0.84, 0, r * 0.24],
          [x * r * 1.15, long * (0.7 + up * 0.4), r * 0.3, r * 0.3],
          [...hand, r * 0.36],
        ],
        { ink },
      );
      s.ball(root, [hand[0], hand[1], hand[2] + r * 0.2], r * 0.24, { ink: gown ? PALE : DARK });
      hands.push({ j: root.move(hand).turn(x * 20, 0, x * 12), r: r * 0.6 });
    });
  }
  const headR = gown ? lerp(7, 9, youth) : r * 0.9;
  const head = topped(b, root, [0, long + headR * 0.72, 0.6], headR);
  return {
    head: { j: head.j, r: head.r },
    crown: { j: head.crown, r: head.r },
    neck: { j: root.move([0, long * 0.93, 0]), r: slim * 1.1 },
    back: [0.95, 0.75, 0.52, 0.3].map((q) => ({
      j: root.move([0, long * q, -lerp(hem, slim, q) * 0.9]).turn(0, 75),
      r: r * 0.7,
    })),
    chest: { j: root.move([0, long * 0.72, slim * 1.1]).turn(0, -90), r: r * 0.5 },
    shoulders: [1, -1].map((x) => ({ j: root.move([x * slim * 0.5, long * 0.86, -slim * 0.6]), r: r * 0.9 })),
    ...(hands.length > 0 ? { hands } : {}),
    bulk: r * 0.7,
  };
}

/** Nothing but a ball of fire, cold light or smoke with a face. */
export function blaze(b: Build): Places {
  const { s, d, now, youth } = b;
  const r = lerp(10, 8, youth) * d.girth;
  const root = new Joint([0, r + 4 + now.breath, 0]);
  const face = root.turn(now.look);
  for (const [a, k, q] of [
    [-52, 1.1, 0.1],
    [48, 1.15, 0.4],
    [-24, 1.5, 0.7],
    [20, 1.7, 0.2],
  ]) {
    addFlame(b, root.at([0, -r * 0.35, -r * 0.4]), r * 1.9 * k * 0.7, r * 1.75 * k, q, a);
  }
  const core = d.marks === "plain" ? GLOW : Ink.BODY;
  s.ball(face, [0, 0, 0], [r, r * 0.94, r], { ink: core === GLOW ? PALE : core, light: 0.2 });
  addFace(b, face, [r, r * 0.94, r], 0.06, r * 0.56);
  return {
    head: { j: face, r: r * 0.9 },
    crown: { j: root.move([0, r * 0.9, 0]), r: r * 0.7 },
    back: [0.8, 0.4, 0, -0.4].map((q) => ({ j: root.move([0, r * q, -r * 0.8]).turn(0, 70), r: r * 0.6 })),
    hands: youth > 0.8 ? undefined : floatingHands(b, root, r * 1.6, -r * 0.2, r * 0.5, r * 0.24),
    bulk: r * 0.6,
  };
}

/** A cloud that came down. */
export function nimbus(b: Build): Places {
  const { s, d, now, youth } = b;
  const r = lerp(12, 9, youth) * d.girth;
  const root = new Joint([0, r + 5 + now.breath, 0]);
  const face = root.turn(now.look);
  const g = s.newGroup();
  const look: Look = { group: g, melt: 1.4, paint: (_u, v) => (v < -0.45 ? ACCENT : undefined) };
  s.ball(face, [0, 0, 0], [r * 0.98, r * 0.8, r * 0.86], { group: g, melt: 1.4 });
  const puffs = [
    [-1.0, -0.1, 0.5],
    [1.05, -0.05, 0.52],
    [-0.6, 0.55, 0.5],
    [0.55, 0.62, 0.56],
    [0, 0.86, 0.5],
    [-1.45, -0.28, 0.3],
    [1.5, -0.3, 0.34],
    [0.5, -0.5, 0.5],
    [-0.5, -0.5, 0.5],
  ] as const;
  // From behind, a small one beside the eye would be a snout.
  const shown = puffs.filter(([x], i) => (youth > 0.8 ? i < 5 : x < 1 || !fromBehind(b)));
  for (const [x, y, k] of shown) {
    s.ball(toViewer(b, root.o), [x * r, y * r, -r * 0.3], r * k, look);
  }
  addFace(b, face, [r * 0.98, r * 0.8, r * 0.88], 0.02, r * 0.46);
  return {
    head: { j: face, r: r * 0.8 },
    crown: { j: root.move([0, r * 1.2, -r * 0.1]), r: r * 0.6 },
    back: [0.9, 0.4, -0.1, -0.4].map((q) => ({ j: root.move([0, r * q, -r * 0.9]).turn(0, 60), r: r * 0.6 })),
    shell: { j: root, r: [r * 1.2, r * 0.9, r * 0.9] },
    bulk: r * 0.6,
  };
}

/** Soft, simple and sagging. */
export function heap(b: Build): Places {
  const { s, d, now, youth } = b;
  const r = lerp(15, 10, youth) * d.girth;
  const squash = 1 + now.breath * 0.035;
  const tall = r * 0.88 * squash;
  const wide = r / squash;
  const root = new Joint([0, tall * 0.82, 0]);
  const face = root.turn(now.look + 6);
  const g = s.newGroup();
  const fur = coat(d.marks as MarksName, "trunk", "none");
  const skin: Paint = (u, v, w, f) => (v < -0.5 ? PALE : fur(u, v, w, f));
  const look: Look = { group: g, melt: r * 0.35, paint: skin, skin: Skin.GLOSS };
  s.ball(face, [0, 0, 0], [wide, tall, wide * 0.94], look);
  round(7, (a, i) => {
    const k = r * (0.36 + (i % 3) * 0.08);
    s.ball(
      root,
      [Math.cos(a) * wide * 0.9, -tall * 0.82 + k * 0.8, Math.sin(a) * wide * 0.85],
      [k * 1.2, k * 0.85, k * 1.2],
      { group: g, melt: r * 0.3, skin: Skin.GLOSS },
    );
  });
  const hands: Spot[] = [];
  both((x) => {
    const hand: V3 = [x * wide * 1.3, tall * ((d.pose === "cheer" ? 0.7 : 0.25) + 0.06 * now.breath), -r * 0.1];
    s.limb(face, [x * wide * 0.84, -tall * 0.12, -r * 0.1], hand, r * 0.23, r * 0.17, {
      group: g,
      melt: r * 0.25,
      skin: Skin.GLOSS,
    });
    hands.push({ j: face.move(hand), r: r * 0.4 });
  });
  // The bulges at its foot stand out before the face.
  addFace(b, face, [wide * 0.92, tall, wide * 1.2], 0.24, r * lerp(0.48, 0.56, youth));
  return {
    head: { j: root, r: r * 0.72 },
    crown: { j: root.move([0, tall * 0.96, 0]), r: r * 0.66 },
    back: [0.75, 0.4, 0.05, -0.3].map((k, i) => ({
      j: root
        .move([0, tall * Math.sqrt(1 - Math.min(0.9, (1 - k) ** 2 * 0.5)), -r * (0.1 + i * 0.25)])
        .turn(0, 15 + i * 18),
      r: r * 0.6,
    })),
    hands,
    shell: { j: root.move([0, tall * 0.2, -r * 0.15]), r: [wide * 0.98, tall * 0.86, wide * 0.9] },
    bulk: r * 0.62,
  };
}
