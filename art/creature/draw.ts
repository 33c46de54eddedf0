import type { Pixels } from "../pixels";
import { type Camera, cameraAxes, type Layers, render } from "../render";
import { DIM, Ink, Kind, Sculpt, seenBounds, Skin } from "../sculpt";
import { clamp, type V3 } from "../vec";
import { foreshorten } from "./behind";
import { asideOf, BODIES } from "./bodies/index";
import { ICON_WORDS } from "./cast/icon-words";
import { iconPalette, palette } from "./colors";
import { describe, type Design } from "./design";
import { faceOf, putFace } from "./face";
import { YAWS } from "./figures/carve";
import { FIGURES } from "./figures/index";
import { inked } from "./finish";
import { isFurry } from "./heads";
import { gaitOf, steadied, stir } from "./idle";
import type { Build, Moment } from "./kit";
import { clearSight, type Outfit, shift } from "./sight";
import type { Species } from "./species";
import { completed } from "./places";
import { TEMPERS } from "./tempers";
import { wear } from "./things/index";
import { MATERIALS } from "./things/materials";

export type View = "front" | "back" | "icon";

/** The sprite's largest side. */
export const SPRITE = 96;
export const ICON = { w: 40, h: 30 };

interface Framing {
  yaw: number;
  pitch: number;
  /** Degrees the head is turned to the creature's left. */
  look: number;
  /** The side of the square that a full-grown creature would fill if it were kneaded into one, by size class. */
  bulk: readonly number[];
  /** How much of that a cub has. */
  cub: number;
  /** The most room there is. */
  w: number;
  h: number;
}

/**
 * Foes look out to the left, and have the top of the screen above them. One's own stand nearer, their feet behind the
 * message window, and look up at the foe: of their face only the cheek and one eye are seen.
 */
const VIEWS: Record<View, Framing> = {
  front: { yaw: -38, pitch: 10, look: 14, bulk: [44, 49, 56, 68, 84], cub: 0.78, w: 88, h: 78 },
  back: { yaw: 134, pitch: 15, look: -42, bulk: [48, 54, 60, 68, 76], cub: 0.8, w: 88, h: 86 },
  icon: { yaw: -36, pitch: 8, look: 14, bulk: [21, 22, 23, 24, 25], cub: 0.86, w: 36, h: 27 },
};

/** The size class that spreads beyond a foe's usual room, and by how many pixels: as far as a portrait's frame allows. */
const VAST = { size: 4, wider: 8 };

/** The game shows these forms half as large again: any higher, and a foe's head would be above the screen. */
const GIANT = { forms: /^colossize/, h: 59 };

/** The last foe's last form is enlarged too, but the field draws back from it, which gives it more room. */
const LAST = { form: "aeonize", h: 72 };

/** Eyes that an icon keeps; all others are lost in their own lids. */
const ICON_EYES = new Set(["glow", "merry"]);
/** What lies about a creature would leave no room for it in an icon. */
const SCENERY = new Set([
  "around",
  "above",
  "under",
  "pool",
  "surf",
  "ribbons",
  "fog",
  "hamlet",
  "satellites",
  "wisps",
]);

/** Degrees that a body is turned further from the viewer than is usual; the head stays as it is. */
function turnOf({ design }: Species, view: View): number {
  const stance = FIGURES.get(design.body)?.stance;
  const yaws = stance && YAWS[stance];
  if (yaws) {
    return VIEWS[view].yaw - yaws[view === "back" ? 1 : 0];
  }
  if (view === "back") {
    // What shows both its arms from the front shows both its shoulders from behind.
    return asideOf({ ...design, pose: "stand" }) < 0 ? -12 : -2;
  }
  return asideOf(design) + TEMPERS[design.temper].turn;
}

/** Megas and giants have bodies of their own, which the words for the plain icon would undo. */
const iconWords = ({ id, form = "" }: Species): string =>
  /^(mega|colossize)/.test(form) ? "" : (ICON_WORDS[id] ?? "");

/** An icon spends its few pixels on the head, not on legs and neck. */
const stocky = ({ design, youth }: Species): Design => ({
  ...design,
  headSize: design.headSize * (1.45 - youth * 0.25),
  legs: Math.min(design.legs, 0.85),
  neck: Math.min(design.neck, 1.1),
});

/** Worn before the eyes, or made to be seen through. */
export const ON_EYES = new Set(["glasses", "mask", "veil"]);

/** A creature in one moment, and how far each thing that it wears was moved out of its eyes. */
export interface Pose extends Sculpt {
  cleared: readonly V3[];
}

/**
 * Builds the creature in one moment of its idle movement (`phase` 0 to 1). The first drawing tells the others where its
 * things are, or they would tremble.
 */
export function sculpt(sp: Species, view: View, phase: number, first?: Pose): Pose {
  const s = new Sculpt();
  const icon = view === "icon";
  const d = icon ? stocky({ ...sp, design: describe(iconWords(sp), sp.design) }) : sp.design;
  const breath = Math.sin(phase * Math.PI * 2) * 1.4;
  const turn = turnOf(sp, view);
  const gait = gaitOf(sp);
  const now: Moment = { phase, breath, beat: gait.beat, look: VIEWS[view].look + turn, facing: turn - VIEWS[view].yaw };
  const b: Build = { s, d, now, icon, youth: icon ? 0.3 + sp.youth * 0.7 : sp.youth };
  s.skin = d.skin === Skin.SOFT && isFurry(d.head) ? Skin.FUR : d.skin;
  const places = completed(b, BODIES[d.body](b));
  s.skin = d.skin;
  const eyes = [...s.eyes];
  const outfits: Outfit[] = [];
  for (const worn of d.wear) {
    if (!icon || !SCENERY.has(worn.where || worn.what)) {
      const size = icon && worn.where === "crown" ? Math.min(worn.size, 0.8) : worn.size;
      const [before, own] = [s.parts.length, s.eyes.length];
      wear(b, places, { ...worn, size, ink: worn.ink ?? MATERIALS.get(worn.what) });
      if (!ON_EYES.has(worn.what)) {
        outfits.push({ parts: s.parts.slice(before), eyes: s.eyes.slice(own), whole: !worn.where });
      }
    }
  }
  const cleared = first?.cleared ?? clearSight(s, eyes, outfits, VIEWS[view].yaw - turn, VIEWS[view].pitch);
  if (first) {
    outfits.forEach((outfit, i) => shift(outfit, cleared[i]));
  }
  stir(b, gait);
  if (view === "back") {
    foreshorten(b);
  }
  return Object.assign(s, { cleared });
}

/** How high a foe may be, and how much wider than usual. */
function roomOfFoe({ form = "", size }: Species): { room: number; more: number } {
  const room = form === LAST.form ? LAST.h : GIANT.forms.test(form) ? GIANT.h : VIEWS.front.h;
  return { room, more: size === VAST.size ? VAST.wider : 0 };
}

/** Sizes a creature by the pixels it covers, so that a heron is as much of a sight as a boulder. */
export function frame(sp: Species, view: View, figure: Pose, zoom: number): { cam: Camera; w: number; h: number } {
  const framing = VIEWS[view];
  const { pitch } = framing;
  const yaw = framing.yaw - turnOf(sp, view);
  const { right, up } = cameraAxes(yaw, pitch);
  // Room is left for the whole of its movement.
  const moved = view === "icon" ? [] : [0.25, 0.5, 0.75].flatMap((phase) => sculpt(sp, view, phase, figure).parts);
  const box = seenBounds([...figure.parts, ...moved], right, up);
  const [wide, high] = [box.x1 - box.x0, box.y1 - box.y0];

  const PROBE = 20;
  const small = PROBE / Math.max(wide, high);
  const { ink } = render(figure, { yaw, pitch, scale: small, x: -box.x0 * small, y: box.y1 * small }, PROBE, PROBE);
  const covered = Math.sqrt(ink.filter((i) => i >= 0 && i !== Ink.GLOW && i !== Ink.WATER).length) / small;
  const grown = 1 - sp.youth * (1 - framing.cub);
  const { room, more } = view === "front" ? roomOfFoe(sp) : { room: framing.h, more: 0 };
  const tallest = room * (view === "icon" ? 1 : 1 - sp.youth * 0.2);
  const scale = zoom * Math.min((framing.bulk[sp.size] * grown) / covered, (framing.w + more) / wide, tallest / high);

  const [w, h] = (view === "icon" ? [ICON.w, ICON.h] : [SPRITE + more, SPRITE]).map((side) => Math.round(side * zoom));
  // What flies keeps some air below it, and what is low is raised to be seen over the message window.
  const air = view === "icon" ? 0 : Math.max(Math.min(box.y0 * scale, 7), view === "back" ? DIM : 0);
  const lift = Math.max(0, Math.min(air, room * zoom - high * scale));
  const ground = h - (view === "icon" ? 2 : 4) - lift;
  return { cam: { yaw, pitch, scale, x: w / 2 - ((box.x0 + box.x1) / 2) * scale, y: ground + box.y0 * scale }, w, h };
}

/**
 * Draws the idle frames of one view, `zoom` times the usual size. All frames share one size and one palette. A movement
 * of several frames gets one more: the first again, with the eyes shut.
 */
export function drawCreature(sp: Species, view: View, frames = 1, variant = 0, zoom = 1): Pixels[] {
  const first = sculpt(sp, view, 0);
  const poses = Array.from({ length: frames }, (_, i) => (i ? sculpt(sp, view, i / frames, first) : first));
  const { cam, w, h } = frame(sp, view, poses[0], zoom);
  const coat = view === "icon" ? iconPalette : palette;
  const colors = coat(sp);
  if (view === "icon") {
    embolden(poses[0], cam.scale);
  }
  const cams = poses.map((pose) => steadied(cam, poses[0], pose));
  const layers = poses.map((pose, i) => render(pose, cams[i], w, h));
  if (view === "icon") {
    simplify(layers[0], poses[0]);
  }
  const face = faceOf(layers[0], poses[0], cam, colors);
  const drawn = poses.map((pose, i) => putFace(inked(layers[i], colors), face, layers[i], pose, cams[i]));
  if (frames > 1) {
    drawn.push(
      putFace(inked(layers[0], colors), faceOf(layers[0], poses[0], cam, colors, true), layers[0], poses[0], cam),
    );
  }
  // A rare coat is the same picture in other colours, as it is in the game.
  return variant > 0 ? drawn.map((picture) => Object.assign(picture, { colors: coat(sp, variant) })) : drawn;
}

/** At an icon's size folds, deep shades, a muzzle's marks and the lines between near parts are mere dirt. */
function simplify({ dim, light }: Layers, figure: Sculpt): void {
  dim.fill(0);
  light.forEach((value, i) => (light[i] = clamp(value + 0.12, -0.2, 0.84)));
  figure.marks.splice(0, figure.marks.length > 1 ? figure.marks.length : 0);
  figure.eyes.forEach((eye) => (eye.style = ICON_EYES.has(eye.style) ? eye.style : "speck"));
}

/** A leg or a feeler of less than this radius, in pixels, would be all outline. */
const THINNEST = 0.85;

function embolden({ parts }: Sculpt, scale: number): void {
  const least = THINNEST / scale;
  for (const part of parts.filter(({ kind }) => kind === Kind.LIMB)) {
    part.r = [Math.max(part.r[0], least), Math.max(part.r[1], least * 0.8), 0];
  }
}
