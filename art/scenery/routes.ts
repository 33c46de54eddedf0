import type { Route } from "../assets";
import { type Frames, toAtlas } from "../ui/sheet";
import type { Picture } from "../ui/picture";
import { BANNERS } from "./banners";
import { BIOMES } from "./biomes";
import { ending, loadingScene, quietRoom } from "./cards";
import { ENCOUNTERS } from "./encounters";
import { prop, PROPS } from "./props";
import { background, stand } from "./scene";

const moving = (count: number, draw: (frame: number) => Picture): Frames =>
  Object.fromEntries(Array.from({ length: count }, (_, i) => [`${String(i + 1).padStart(4, "0")}.png`, draw(i)]));

/** Pictures of the arenas that move. */
const SHEETS: Readonly<Record<string, () => Frames>> = {
  end_a: () => moving(8, (frame) => stand("end", true, (frame + 1) / 8)),
  end_b: () => moving(8, (frame) => stand("end", false, (frame + 1) / 8)),
  end_b_3: () => moving(6, (frame) => prop("end", 2, frame)),
  power_plant_b_3: () => moving(6, (frame) => prop("power_plant", 2, frame)),
};

const PICTURES: Readonly<Record<string, () => Picture>> = {
  "arenas/loading_bg": loadingScene,
  "arenas/default_bg": quietRoom,
  ...Object.fromEntries(
    Object.keys(BIOMES).flatMap((name) => [
      [`arenas/${name}_bg`, () => background(name)],
      [`arenas/${name}_a`, () => stand(name, true)],
      [`arenas/${name}_b`, () => stand(name, false)],
      ...(PROPS[name] ? ([0, 1, 2] as const).map((i) => [`arenas/${name}_b_${i + 1}`, () => prop(name, i)]) : []),
    ]),
  ),
  "cg/end_m": () => ending("m"),
  "cg/end_f": () => ending("f"),
  ...BANNERS,
};

export const routes: readonly Route[] = [
  [
    /^images\/arenas\/(\w+)\.(png|json)$/,
    (name, kind) => (SHEETS[name!] ? toAtlas(SHEETS[name!]!())[kind as "png" | "json"] : undefined),
  ],
  [/^images\/mystery-encounters\/(\w+)\.(png|json)$/, (name, kind) => ENCOUNTERS[name!]?.()[kind as "png" | "json"]],
  [/^images\/((?:arenas|cg|events)\/[\w-]+)\.png$/, (path) => PICTURES[path!]?.().png()],
];

export function paths(): string[] {
  return [
    ...Object.keys(PICTURES).map((path) => `images/${path}.png`),
    ...Object.keys(SHEETS).map((name) => `images/arenas/${name}.json`),
    ...Object.keys(ENCOUNTERS).flatMap((name) =>
      ["png", "json"].map((kind) => `images/mystery-encounters/${name}.${kind}`),
    ),
  ];
}
