import type { Pixels } from "../pixels";
import { cameraAxes, render } from "../render";
import { Sculpt, seenBounds } from "../sculpt";
import { BODIES } from "./bodies/index";
import { palette } from "./colors";
import { finish } from "./finish";
import type { Build, Moment } from "./kit";
import type { Species } from "./species";
import { wear } from "./things/index";

export type View = "front" | "back" | "icon";

/** The sprite's largest side. */
export const SPRITE = 96;
export const ICON = { w: 40, h: 30 };
/** Height or width a full-grown creature fills, by size class. One's own stands nearer, half behind the message window. */
const FILL = { front: [54, 68, 80, 92], back: [68, 78, 86, 92], icon: [25, 26, 27, 28] };
/** How much of that a cub fills. */
const CUB = { front: 0.78, back: 0.84, icon: 0.9 };
/** Foes look out to the left, one's own creatures away to the right. */
const VIEWS = {
  front: { yaw: -36, pitch: 10, look: 14 },
  back: { yaw: 146, pitch: 12, look: -26 },
  icon: { yaw: -30, pitch: 8, look: 14 },
};

/** Builds the creature in one moment of its idle movement (`phase` 0 to 1). */
export function sculpt(sp: Species, view: View, phase: number): Sculpt {
  const { yaw, look } = VIEWS[view];
  const s = new Sculpt();
  s.skin = sp.design.skin;
  const now: Moment = { phase, breath: Math.sin(phase * Math.PI * 2), look, facing: -yaw };
  const b: Build = { s, d: sp.design, now, youth: view === "icon" ? 0.5 + sp.youth * 0.4 : sp.youth };
  const places = BODIES[sp.design.body](b);
  for (const worn of sp.design.wear) {
    wear(b, places, worn);
  }
  return s;
}

/** Draws the idle frames of one view, `zoom` times the usual size. All frames share one size and one palette. */
export function drawCreature(sp: Species, view: View, frames = 1, variant = 0, zoom = 1): Pixels[] {
  const { yaw, pitch } = VIEWS[view];
  const axes = cameraAxes(yaw, pitch);
  const poses = Array.from({ length: frames }, (_, i) => sculpt(sp, view, i / frames));
  const box = seenBounds(poses[0].parts, axes.right, axes.up);
  const w = box.x1 - box.x0;
  const h = box.y1 - box.y0;
  const [width, height] = (view === "icon" ? [ICON.w, ICON.h] : [SPRITE, SPRITE]).map((side) =>
    Math.round(side * zoom),
  );
  const edge = view === "icon" ? 4 : 6;
  const grown = 1 - sp.youth * (1 - CUB[view]);
  const fill = (FILL[view][sp.size] * grown * zoom) / Math.max(h, w * (view === "icon" ? 0.7 : 0.94));
  const scale = Math.min(fill, (width - edge) / w, (height - edge) / h);
  const cam = {
    yaw,
    pitch,
    scale,
    x: width / 2 - ((box.x0 + box.x1) / 2) * scale,
    y: height - (view === "icon" ? 2 : 4) + box.y0 * scale,
  };
  const colors = palette(sp, variant);
  return poses.map((p) => finish(render(p, cam, width, height), p, cam, colors));
}
