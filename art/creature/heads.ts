import { Ink, type Look, Skin } from "../sculpt";
import type { Joint, V3 } from "../vec";
import { addGlance } from "./behind";
import { FOLK } from "./folk";
import { FURRY } from "./furry";
import { age, both, type Build, fromBehind, wave } from "./kit";
import { coat, type MarksName } from "./marks";
import { type Face, type Head, type HeadName, HEADS } from "./muzzles";
import { TEMPERS } from "./tempers";

const { PALE } = Ink;

/** Heads that one family has to itself. */
const OWN = { ...FURRY, ...FOLK };

export const HEAD_NAMES = [...Object.keys(HEADS), ...Object.keys(OWN)];

/** Skulls that are no plain round: width, height, depth. */
const SKULLS: Partial<Record<HeadName, V3>> = {
  croc: [0.98, 0.74, 0.9],
  snake: [1.0, 0.74, 0.95],
  lizard: [1.04, 0.86, 0.98],
  horse: [0.88, 0.92, 0.92],
  deer: [0.92, 0.92, 0.92],
  goat: [0.9, 0.92, 0.92],
  frog: [1.06, 0.72, 0.9],
  owl: [1.08, 0.96, 0.9],
  mantis: [1.0, 0.72, 0.8],
  ape: [0.96, 1.04, 0.92],
  saur: [0.9, 0.8, 0.92],
  drake: [0.92, 0.82, 0.9],
  wyrm: [0.94, 0.84, 0.92],
  visor: [0.9, 0.9, 0.9],
  hood: [1.08, 1.12, 1.02],
  bulldog: [1.14, 0.88, 0.92],
  sighthound: [0.84, 0.86, 0.95],
  turtle: [0.94, 0.86, 0.95],
};

const words = (text: string): ReadonlySet<string> => new Set(text.split(" "));
const FEATHERED = words("finch hawk crow heron duck parrot toucan pelican owl vulture");
const WHISKERED = words("cat bear mouse rabbit otter beaver koala monkey ape");
const MUZZLED = words(
  "fox wolf hound horse deer goat boar bull anteater mole bulldog terrier sighthound mastiff badger hamster shrew whiskers loris polar ferret meerkat sleek rat hedgehog hare gourmet poacher rooter mandrill",
);
const SNOUTED = words("croc drake wyrm saur trunk shark lizard snake turtle frill hippo pig");
/** Heads whose eyes sit in a patch, a bulge or a slit, and cannot be moved. */
const SET_EYES = words(
  "frog hippo owl mask hood visor fly mantis loris mastiff monkey ape orb painted meerkat count rouged sloth loaf domino pitman macaque cracker skier shaggy flanged hewn",
);

export const isFurry = (head: string): boolean =>
  head in OWN || FEATHERED.has(head) || WHISKERED.has(head) || MUZZLED.has(head);

/** Holds the head as the creature's temper has it; a beak or a snout is turned aside, or it would be a mere spot. */
function carried(b: Build, j: Joint): Joint {
  const { head, temper } = b.d;
  const { tilt, chin } = TEMPERS[temper];
  const aside = head === "owl" ? 0 : FEATHERED.has(head) ? 16 : SNOUTED.has(head) ? 12 : MUZZLED.has(head) ? 5 : 0;
  const nod = wave(b, 0.15) * 2.5;
  return fromBehind(b) ? j.turn(SET_EYES.has(head) ? -14 : 2, 10 + nod) : j.turn(-aside, chin + nod, tilt);
}

/** A head without a muzzle has a pale face, as in a hood; stone and spirits are all of one piece. */
function plainFace({ d }: Build, u: number, v: number, w: number): Ink | undefined {
  const whole = d.skin === Skin.STONE || d.skin === Skin.METAL;
  return !whole && w > 0.3 && v < 0.3 + Math.sin(Math.abs(u) * 3.4) * 0.28 ? PALE : undefined;
}

/** Locks of fur or feathers that break the round of the skull. */
function addLocks(h: Head): void {
  const { head, wear, horns } = h.b.d;
  const lock: Look = { melt: h.r * 0.08 };
  if (WHISKERED.has(head) || head === "owl") {
    both((x) => {
      h.limb([x * 0.7, -0.2, 0.05], [x * 1.24, -0.24, -0.05], 0.26, 0.03, lock);
      h.limb([x * 0.62, -0.42, 0.05], [x * 1.1, -0.62, 0], 0.24, 0.03, lock);
    });
  }
  if (isFurry(head) && fromBehind(h.b)) {
    h.limb([0, -0.05, -0.7], [-0.1, -0.3, -1.3], 0.3, 0.03, lock);
    h.limb([0, -0.4, -0.6], [-0.25, -0.8, -1.1], 0.3, 0.03, lock);
  }
  if (isFurry(head) && !(head in OWN) && horns === "none" && !wear.some(({ where }) => where === "crown")) {
    h.limb([0, 0.7, 0.2], [0.06, 1.24, 0.12], 0.24, 0.03, lock);
    h.limb([0, 0.7, -0.05], [0.2, 1.14, -0.42], 0.24, 0.03, lock);
  }
}

/** The whole head with ears, horns and face. `j` sits at its middle, z to the nose. */
export function addHead(b: Build, neck: Joint, size: number): { j: Joint; crown: Joint; r: number; skull: V3 } {
  const { s, d } = b;
  const j = carried(b, neck);
  const name = d.head as HeadName;
  const r = size * d.headSize * age(b, 1.14, 1);
  const group = s.newGroup();
  const skull = OWN[name]?.skull ?? SKULLS[name] ?? [1.04, age(b, 0.9, 0.95), 0.98];
  const at = (x: number, y: number, z: number): V3 => [x * r, y * r, z * r];
  const own = (look: Look): Look => ({
    group,
    melt: r * 0.3,
    ...look,
    ...(look.group === -1 ? { group: undefined } : {}),
  });
  const coated = coat(d.marks as MarksName, "head", "none");
  const h: Head = {
    b,
    j,
    r,
    group,
    long: age(b, 1.25, 0.82),
    at,
    ball: (p, q, look = {}) => void s.ball(j, at(...p), at(...q), own(look)),
    limb: (p, q, r0, r1, look = {}) => void s.limb(j, at(...p), at(...q), r0 * r, r1 * r, own(look)),
    spike: (p, q, k, look = {}) => void s.spike(j, at(...p), at(...q), k * r, look),
  };
  s.ball(j, [0, 0, 0], at(...skull), {
    group,
    melt: r * 0.35,
    paint: (u, v, w, f) =>
      name === "orb"
        ? (plainFace(b, u, v, w) ?? coated(u, v, w, f))
        : (coated(u, v, w, f) ?? (v < -0.3 && w > 0.05 ? PALE : undefined)),
  });
  const face = OWN[name]?.face(h) ?? (HEADS[name] as (h: Head) => Face)(h);
  addLocks(h);
  const behind = fromBehind(b);
  // From behind, eye, nose and mouth are moved round to the near side, or the profile would be blank.
  const near = (degrees: number): Joint => (behind ? j.turn(-degrees) : j);
  const [ex, ey, es] = face.eye;
  if (es > 0) {
    const aside = face.aside ?? 0.42;
    // On the skull's surface, or on top of it for eyes that stand out.
    const inside = 1 - (ex / skull[0]) ** 2 - (ey / skull[1]) ** 2;
    const ez =
      name === "owl" || name === "mask" || name === "hood" || name === "visor"
        ? 0.98
        : name === "frog" || name === "hippo"
          ? 0.74
          : skull[2] * Math.sqrt(Math.max(0.12, inside));
    for (const x of ex === 0 ? [0] : [-1, 1]) {
      s.eye(
        near(x > 0 ? 0 : SET_EYES.has(name) ? 10 : x ? 23 : 50),
        at(x * ex, ey, ez),
        [x * aside, 0.05, 1 - aside * 0.3],
        x,
        r * es * d.eyeSize,
        face.style ?? d.eyes,
        behind && name === "fly" ? -1 : group,
      );
      if (b.youth > 0.8 && d.eyes === "round" && x !== 0) {
        s.mark(j, at(x * 0.7, ey - 0.42, 0.66), [x * 0.8, 0, 0.6], "flush", group);
      }
    }
  }
  const ahead: V3 = behind ? [-1, 0, 1] : [0, 0, 1];
  if (face.nose) {
    s.mark(near(20), at(...face.nose), ahead, r > 9 ? "snout" : "nose", group);
  }
  if (face.mouth) {
    const mouth = b.youth > 0.4 || d.mouth === "laugh" ? d.mouth : (face.bite ?? d.mouth);
    s.mark(near(26), at(...face.mouth), ahead, behind ? "corner" : mouth, group);
  }
  return { j, crown: j.move([0, r * skull[1], 0]), r, skull };
}

/** Eyes and mouth straight on a round body; `up` is where the eyes sit, in its height. */
export function addFace(b: Build, j: Joint, r: V3, up: number, eye: number, style?: string, wide = 0.42): void {
  const { s, d } = b;
  if (fromBehind(b)) {
    return addGlance(b, j.at([0, r[1] * up, 0]), eye * d.eyeSize * 1.15, style ?? d.eyes);
  }
  const z = (x: number, y: number): number => r[2] * Math.sqrt(Math.max(0.05, 1 - x * x - y * y));
  for (const x of d.head === "cyclops" ? [0] : [-1, 1]) {
    s.eye(
      j,
      [x * r[0] * wide, r[1] * up, z(x * wide, up)],
      [x * 0.38, 0.05, 0.92],
      x,
      eye * d.eyeSize * (x ? 1.15 : 1.6),
      style ?? d.eyes,
      -1,
    );
  }
  const low = up - (eye * 0.85) / r[1];
  s.mark(j, [0, r[1] * low, z(0, low)], [0, 0, 1], d.mouth, -1);
}
