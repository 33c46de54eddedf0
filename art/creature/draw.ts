import { Pixels } from "../pixels";
import { cameraAxes, render } from "../render";
import { Sculpt, seenBounds } from "../sculpt";
import { palette } from "./colors";
import { finish } from "./finish";
import type { Build, Pose } from "./parts";
import { PLANS } from "./plans/index";
import { addHalo, addSign } from "./signs";
import type { Species } from "./species";
import { traitsOf } from "./traits";

export type View = "front" | "back" | "icon";

/** The sprite's largest side. */
export const SPRITE = 96;
export const ICON = { w: 40, h: 30 };
/** Height or width a creature fills, by size class. One's own stands nearer, half behind the message window. */
const FILL = { front: [46, 58, 74, 92], back: [66, 74, 84, 92], icon: [22, 24, 26, 28] };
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
  const pose: Pose = { phase, breath: Math.sin(phase * Math.PI * 2), look, facing: -yaw };
  // A lone species is drawn half grown, the second of two as a last stage.
  const stage = sp.legend || sp.form ? 3 : sp.stages === 1 ? 2 : sp.stages === 2 && sp.stage === 2 ? 3 : sp.stage;
  const age = sp.stages === 1 && !sp.legend ? 0.35 : 1 - (stage - 1) / 2;
  const b: Build = { s, t: traitsOf(sp), pose, stage, youth: view === "icon" ? 0.55 + age * 0.4 : age };
  const places = PLANS[sp.plan](b);
  addSign(b, places);
  if (sp.legend) {
    addHalo(b, places);
  }
  return s;
}

/** Draws the idle frames of one view. All frames share one size and one palette. */
export function drawCreature(sp: Species, view: View, frames = 1, variant = 0): Pixels[] {
  const { yaw, pitch } = VIEWS[view];
  const axes = cameraAxes(yaw, pitch);
  const poses = Array.from({ length: frames }, (_, i) => sculpt(sp, view, i / frames));
  const box = seenBounds(poses[0].parts, axes.right, axes.up);
  const w = box.x1 - box.x0;
  const h = box.y1 - box.y0;
  const [width, height] = view === "icon" ? [ICON.w, ICON.h] : [SPRITE, SPRITE];
  const edge = view === "icon" ? 4 : 6;
  const fill = FILL[view][sp.size] / Math.max(h, w * (view === "icon" ? 0.7 : 0.94));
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
