import { DIM, Ink, type Look, type Paint } from "../../sculpt";
import { Joint, lerp, type V3 } from "../../vec";
import { type Build, flatPart, type Places, ring, toViewer } from "../parts";
import { addWings } from "../signs";

/** Feathers, beak and two thin legs. Grown birds open their wings. */
export function bird(b: Build): Places {
  const { s, t, pose, youth, stage } = b;
  // A hooked hunter, a long-legged wader, or a round one that is mostly head.
  const [legs, girth, skullSize, neck] = [
    [0.8, 1, 1, 0.95],
    [1.9, 0.92, 0.84, 2.1],
    [0.45, 1.16, 1.34, 0.55],
  ][t.kind];
  const leg = lerp(8.5 * legs, 3.6, youth);
  const fat = lerp(8.6 * girth, 8.4, youth) * t.bulk;
  const tall = lerp(11.5, 8.6, youth);
  const headR = lerp(7.6 * skullSize, 8.6, youth) * t.headSize;
  const rise = pose.breath * 0.5;
  const root = new Joint([0, leg + tall * 0.8 + rise, 0]).turn(0, t.kind === 1 ? 12 : 28);
  const trunk = s.newGroup();
  const chest: Paint = (u, v, w) =>
    v < 0.25 && w > -0.1 && Math.abs(u) < 0.75
      ? Ink.PALE
      : t.coat === "spots" && Math.sin(u * 7) * Math.sin(w * 7) > 0.5
        ? Ink.ACCENT
        : undefined;
  s.ball(root, [0, 0, 0], [fat, tall * 0.78, tall], { group: trunk, melt: 5, paint: chest });
  s.limb(root, [0, 0, -tall * 0.4], [0, tall * 0.05, -tall * 1.15], fat * 0.7, fat * 0.25, { group: trunk, melt: 4 });

  const level = new Joint();
  const shin = t.coat === "plain" || t.coat === "mask" ? Ink.ACCENT : Ink.BONE;
  for (const x of [-1, 1]) {
    const hip: V3 = [x * fat * 0.45, leg + 1.5, -0.5];
    const foot: V3 = [x * fat * 0.52, 0.9, 0.4];
    const g = s.newGroup();
    s.limb(level, [hip[0], hip[1] + 2, hip[2]], [hip[0], hip[1] - leg * 0.25, hip[2]], 2.6, 1.3, { ink: Ink.BODY });
    s.limb(level, hip, foot, 1.2, 1.05, { ink: shin, group: g });
    for (const d of [-2.2, 0, 2.2]) {
      s.limb(level, foot, [foot[0] + d, 0.7, foot[2] + 3.6], 0.95, 0.7, { ink: shin, group: g });
    }
  }

  // Some keep their wings folded and show off their tail instead.
  const peacock = t.stance === "plain" && stage > 1;
  if (peacock) {
    const from = level.at([0, leg + tall * 0.9, -tall * 0.95]);
    const eye: Paint = (u, v) =>
      v > 0.62 && Math.hypot(u, (v - 0.78) * 1.2) < 0.07
        ? Ink.DARK
        : v > 0.58
          ? Ink.ACCENT
          : Math.abs(u) < 0.03
            ? Ink.BODY + DIM
            : undefined;
    for (let i = 0; i < 9; i++) {
      flatPart(
        b,
        toViewer(b, from, (i - 4) * 21 + pose.breath),
        "plume",
        fat * 2.3,
        tall * lerp(2.9, 1.5, youth),
        { paint: eye },
        1,
        0.9,
      );
    }
  }
  const fan = peacock ? 0 : stage === 1 ? 3 : 5;
  for (let i = 0; i < fan; i++) {
    const a = (i - (fan - 1) / 2) * (62 / fan);
    flatPart(
      b,
      root
        .move([0, tall * 0.08, -tall])
        .turn(a, 0)
        .turn(0, -90 - 6)
        .turn(0, 0, 0),
      "plume",
      fat * 1.1,
      tall * lerp(1.5, 0.7, youth),
      { ink: i % 2 ? Ink.BODY : Ink.ACCENT },
      1,
      0.9,
    );
  }

  const headAt: V3 = [0, leg + tall * 1.55 + headR * lerp(neck, 0.3, youth) + rise * 1.5, tall * 0.62];
  s.limb(level, [0, leg + tall * 1.1, tall * 0.3], headAt, fat * (t.kind === 1 ? 0.5 : 0.68), headR * 0.6, {
    group: trunk,
    melt: 4,
    paint: (_u, _v, _w, front) => (front > 0.5 ? Ink.PALE : undefined),
  });
  const head = level.move(headAt).turn(pose.look, -3);
  const skull = s.newGroup();
  const faceMask: Paint = (u, v, w) =>
    t.coat === "mask" && w > 0.2 && v > -0.1 && v < 0.5
      ? Ink.ACCENT
      : v < -0.25 && w > -0.1
        ? Ink.PALE
        : t.coat === "saddle" && v > 0.45
          ? Ink.ACCENT
          : undefined;
  s.ball(head, [0, 0, 0], [headR, headR * 0.95, headR], { group: skull, paint: faceMask });
  const beak = headR * [0.75, 1.05, 0.6][t.kind] * lerp(1.2, 0.85, youth);
  const bg = s.newGroup();
  const hook: V3 = t.kind === 0 ? [0, -headR * 0.5, headR * 0.9 + beak * 0.9] : [0, -headR * 0.26, headR * 0.85 + beak];
  s.limb(head, [0, -headR * 0.1, headR * 0.72], hook, headR * 0.36, headR * 0.07, {
    ink: Ink.BONE,
    group: bg,
    melt: 1,
  });
  s.limb(
    head,
    [0, -headR * 0.32, headR * 0.7],
    [0, -headR * 0.4, headR * 0.75 + beak * 0.6],
    headR * 0.24,
    headR * 0.1,
    { ink: Ink.BONE },
  );
  for (const x of [-1, 1]) {
    s.eye(
      head,
      [x * headR * 0.56, headR * 0.2, headR * 0.8],
      [x * 0.5, 0.05, 0.86],
      x,
      headR * lerp(0.5, 0.62, youth) * t.eyeSize,
      t.eyes[stage - 1],
      skull,
    );
  }
  const crest = stage === 1 ? 2 : 3;
  for (let i = 0; i < crest; i++) {
    s.tube(
      head,
      [
        [0, headR * 0.8, headR * (0.3 - i * 0.3)],
        [0, headR * (1.3 + 0.1 * i), -headR * (0.05 + i * 0.35)],
        [0, headR * lerp(1.7, 1.35, youth), -headR * (0.5 + i * 0.5) * lerp(1.3, 0.8, youth)],
      ],
      headR * 0.22,
      0.4,
      { ink: Ink.ACCENT },
    );
  }
  const places: Places = {
    head,
    crown: head.move([0, headR * 0.92, 0]),
    headSize: headR,
    spine: [0.6, 0.25, -0.15, -0.55].map((k) => root.move([0, tall * 0.74, tall * k])),
    shoulders: [root.move([fat * 0.75, tall * 0.35, tall * 0.3]), root.move([-fat * 0.75, tall * 0.35, tall * 0.3])],
    neck: level.move([0, leg + tall * 1.4, tall * 0.45]),
    neckSize: fat * 0.9,
    tail: null,
    bulk: fat,
  };
  if (stage === 1 || peacock) {
    for (const x of [-1, 1]) {
      s.ball(
        root.turn(0, 0, x * -14),
        [x * fat * 0.98, pose.breath * 0.6, -tall * 0.1],
        [fat * 0.24, tall * 0.45, tall * 0.66],
        { ink: Ink.BODY, paint: (_u, _v, w) => (w < -0.35 ? Ink.ACCENT : undefined) },
      );
    }
  } else {
    places.shoulders = places.shoulders!.map((j, i) =>
      new Joint(j.o).turn(0, 0, (i ? -1 : 1) * (stage === 2 ? 30 : 4)),
    ) as [Joint, Joint];
    addWings(b, places, "birdWing", stage === 2 ? 1.7 : 2.5);
  }
  return places;
}

/** Crawlers that come out of their shells: larva, nymph, and the winged or armoured adult. */
export function insect(b: Build): Places {
  return b.stage === 1 ? larva(b) : b.t.kind === 0 && b.stage === 3 ? moth(b) : beetle(b);
}

function bugFace(b: Build, j: Joint, r: number): void {
  const { s, t, stage, youth, pose } = b;
  const skull = s.newGroup();
  s.ball(j, [0, 0, 0], [r * 1.05, r * 0.95, r], {
    group: skull,
    paint: (_u, v, w) => (v < -0.3 && w > 0 ? Ink.PALE : t.coat === "mask" && v > 0.3 ? Ink.ACCENT : undefined),
  });
  const style = stage === 1 ? "round" : t.eyes[stage - 1];
  for (const x of [-1, 1]) {
    s.eye(
      j,
      [x * r * 0.55, r * 0.08, r * 0.8],
      [x * 0.5, 0.05, 0.86],
      x,
      r * lerp(0.62, 0.66, youth) * t.eyeSize,
      style,
      skull,
    );
    const k = r * lerp(1.5, 0.9, youth);
    const g = s.newGroup();
    s.tube(
      j,
      [
        [x * r * 0.3, r * 0.8, r * 0.3],
        [x * (r * 0.5 + k * 0.2), r * 0.8 + k * 0.5, r * 0.4 + k * 0.3],
        [x * (r * 0.5 + k * 0.5), r * 0.8 + k * 0.75 + pose.breath * 0.6, r * 0.4 + k * 0.5],
      ],
      r * 0.11,
      r * 0.09,
      { ink: Ink.DARK, group: g },
    );
    s.ball(j, [x * (r * 0.5 + k * 0.5), r * 0.8 + k * 0.8 + pose.breath * 0.6, r * 0.4 + k * 0.5], r * 0.2, {
      ink: Ink.ACCENT,
    });
    if (stage > 1 && t.kind === 2) {
      s.tube(
        j,
        [
          [x * r * 0.4, -r * 0.4, r * 0.7],
          [x * r * 0.85, -r * 0.5, r * 1.35],
          [x * r * 0.3, -r * 0.55, r * 1.9],
        ],
        r * 0.2,
        0.4,
        { ink: Ink.BONE },
      );
    }
  }
  s.mark(j, [0, -r * 0.42, r * 0.92], [0, 0, 1], stage === 1 ? "smile" : "tiny", skull);
}

function larva(b: Build): Places {
  const { s, t, pose } = b;
  const root = new Joint();
  const n = 5;
  const r = 5.4 * t.bulk;
  const spine: Joint[] = [];
  for (let i = n - 1; i >= 1; i--) {
    const z = 5 - i * r * 1.12;
    const y = r * (0.95 + (i === 2 ? 0.3 + pose.breath * 0.12 : 0) + (i === n - 1 ? 0.15 : 0));
    const k = r * (i === n - 1 ? 0.8 : 1.02);
    s.ball(root, [0, y, z], [k, k * 0.98, k * 0.82], {
      paint: (u, v) =>
        v < -0.35 ? Ink.PALE : t.coat !== "plain" && v > 0.4 && Math.abs(u) < 0.4 ? Ink.ACCENT : undefined,
    });
    for (const x of [-1, 1]) {
      s.ball(root, [x * k * 0.62, 1.1, z], [1.5, 1.2, 1.5], { ink: Ink.DARK });
    }
    spine.unshift(root.move([0, y + k * 0.9, z]));
  }
  const head = root.move([0, r * 1.45 + pose.breath * 0.4, 8.4]).turn(pose.look, -4);
  bugFace(b, head, r * 1.32);
  return {
    head,
    crown: head.move([0, r * 1.2, 0]),
    headSize: r * 1.25,
    spine,
    shoulders: null,
    neck: root.move([0, r * 1.1, 4]).turn(0, -70),
    neckSize: r,
    tail: null,
    bulk: r * 0.95,
    back: { at: root.move([0, r * 1.3, -r * 1.4]), r: [r * 1.1, r, r * 1.9] },
  };
}

function beetle(b: Build): Places {
  const { s, t, pose, youth, stage } = b;
  const limbs = t.coat === "socks" || t.coat === "saddle" ? Ink.ACCENT : Ink.DARK;
  const root = new Joint();
  const fat = lerp(10.5, 8, youth) * t.bulk;
  const y = lerp(9, 6, youth) + pose.breath * 0.4;
  const shell: Look = {
    ink: Ink.BODY,
    paint: (u, v, w) =>
      Math.abs(u) < 0.045
        ? Ink.DARK
        : v < -0.1
          ? Ink.DARK
          : t.coat === "spots" && Math.sin(Math.abs(u) * 6 + 0.6) * Math.sin(w * 5 + 1) > 0.5
            ? Ink.ACCENT
            : t.coat === "stripes" && Math.sin(w * 9) > 0.4
              ? Ink.ACCENT
              : undefined,
  };
  s.ball(root, [0, y + fat * 0.3, -fat * 0.62], [fat * 1.0, fat * 0.82, fat * 1.2], shell);
  s.ball(root, [0, y + fat * 0.24, fat * 0.52], [fat * 0.78, fat * 0.64, fat * 0.55], { ink: Ink.ACCENT });
  for (const x of [-1, 1]) {
    [0.75, 0, -0.85].forEach((z, i) => {
      const g = s.newGroup();
      const knee: V3 = [x * fat * 1.45, y * 0.95 + 2.5, fat * (z * 1.25)];
      s.limb(root, [x * fat * 0.5, y, fat * z * 0.7], knee, 1.6, 1.25, { ink: limbs, group: g });
      s.limb(root, knee, [x * fat * 1.72, 0.8, fat * z * 1.5 + (i === 0 ? 2 : 0)], 1.25, 0.5, { ink: limbs, group: g });
    });
  }
  if (t.stance === "proud" && t.kind !== 1) {
    // Raised forelegs like scythes.
    for (const x of [-1, 1]) {
      const elbow: V3 = [x * fat * 1.5, y + fat * 0.95, fat * 1.1];
      const wrist: V3 = [x * fat * 1.75, y + fat * (1.85 + 0.05 * pose.breath), fat * 1.5];
      s.limb(root, [x * fat * 0.5, y + fat * 0.2, fat * 0.8], elbow, fat * 0.2, fat * 0.17, { ink: Ink.BODY });
      s.limb(root, elbow, wrist, fat * 0.17, fat * 0.15, { ink: Ink.BODY });
      s.tube(
        root,
        [wrist, [x * fat * 1.7, y + fat * 1.75, fat * 2.1], [x * fat * 1.5, y + fat * 0.95, fat * 2.4]],
        fat * 0.17,
        fat * 0.02,
        { ink: Ink.ACCENT },
      );
    }
  }
  const r = fat * lerp(0.56, 0.76, youth);
  const head = root.move([0, y + fat * 0.32 + r * 0.2, fat * 1.12]).turn(pose.look, 0);
  bugFace(b, head, r);
  if (t.kind === 1 && stage > 1) {
    s.tube(
      head,
      [
        [0, r * 0.6, r * 0.6],
        [0, r * 1.7, r * 1.3],
        [0, r * lerp(2.9, 2, youth), r * 1],
      ],
      r * 0.32,
      r * 0.16,
      { ink: Ink.BONE },
    );
    for (const x of [-1, 1]) {
      s.spike(head, [0, r * lerp(2.8, 1.9, youth), r * 1], [x * r * 0.7, r * lerp(3.5, 2.4, youth), r * 1.1], r * 0.2, {
        ink: Ink.BONE,
      });
    }
  }
  const places: Places = {
    head,
    crown: head.move([0, r * 0.9, 0]),
    headSize: r,
    spine: [0.35, -0.2, -0.75, -1.3].map((k) => root.move([0, y + fat * (1.08 - Math.abs(k + 0.5) * 0.3), fat * k])),
    shoulders: [
      root.move([fat * 0.3, y + fat * 0.95, -fat * 0.1]),
      root.move([-fat * 0.3, y + fat * 0.95, -fat * 0.1]),
    ],
    neck: root.move([0, y + fat * 0.3, fat * 0.75]).turn(0, -80),
    neckSize: fat * 0.62,
    tail: null,
    bulk: fat * 0.8,
  };
  if (stage === 3 && t.kind === 2) {
    addWings(b, places, "glassWing", 2.4);
  }
  return places;
}

function moth(b: Build): Places {
  const { s, t, pose } = b;
  const up = 20 + pose.breath * 1.2;
  const root = new Joint([0, up, 0]);
  const r = 6 * t.bulk;
  s.ball(root, [0, 1, 0.5], [r * 0.92, r * 0.9, r * 0.9], { ink: Ink.PALE });
  ring(7, (a, i) =>
    s.spike(
      root,
      [Math.cos(a) * 2, 1.5, Math.sin(a) * 2],
      [Math.cos(a) * r * 1.45, 0 + (i % 2), Math.sin(a) * r * 1.35],
      r * 0.42,
      { ink: Ink.PALE },
    ),
  );
  for (let i = 0; i < 4; i++) {
    s.ball(
      root,
      [0, -r * (0.75 + i * 0.55), -r * (0.2 + i * 0.2)],
      [r * (0.72 - i * 0.12), r * 0.42, r * (0.7 - i * 0.12)],
      { ink: i % 2 ? Ink.ACCENT : Ink.BODY },
    );
  }
  const head = root.move([0, r * 1.35, 2.2]).turn(pose.look, -3);
  bugFace(b, head, r * 0.98);
  const places: Places = {
    head,
    crown: head.move([0, r * 0.9, 0]),
    headSize: r * 0.95,
    spine: [0.5, 0.1, -0.4, -0.9].map((k) => root.move([0, r * k, -r * 0.8]).turn(0, 80)),
    shoulders: [root.move([r * 0.4, r * 0.5, -r * 0.5]), root.move([-r * 0.4, r * 0.5, -r * 0.5])],
    neck: root.move([0, r * 0.6, 0]),
    neckSize: r * 0.9,
    tail: null,
    bulk: r,
  };
  const flap = pose.breath * 10;
  places.shoulders!.forEach((j, i) => {
    const x = i ? -1 : 1;
    flatPart(
      b,
      j.turn(x * (18 + flap)),
      "mothWing",
      r * 3.5,
      r * 3.1,
      {
        ink: Ink.BODY,
        paint: (u, v) => {
          const eye = Math.hypot(Math.abs(u) - 0.5, v - 0.42);
          const low = Math.hypot(Math.abs(u) - 0.38, v + 0.22);
          return eye < 0.09 || low < 0.06
            ? Ink.DARK
            : eye < 0.17 || low < 0.12
              ? Ink.PALE
              : Math.abs(u) + Math.abs(v) * 0.5 > 0.83 || Math.hypot(u, v) < 0.2
                ? Ink.ACCENT
                : undefined;
        },
      },
      x,
      0.8,
    );
  });
  return places;
}
