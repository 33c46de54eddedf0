import type { Route } from "../assets";
import { countFontMap } from "./count-font";
import { OTHER_PICTURES, OTHER_SHEETS, PICTURES, SHEETS } from "./list";
import type { Picture } from "./picture";
import { type Atlas, type Frames, toAtlas } from "./sheet";
import { EVENING, PAPER } from "./theme";

/** A sheet's picture and frame list are asked for one after the other; the last few stay. */
const recent = new Map<string, Atlas>();

function atlas(path: string, draw: () => Frames, kind: string): Buffer | string {
  let made = recent.get(path);
  if (!made) {
    made = toAtlas(draw());
    recent.set(path, made);
    if (recent.size > 8) recent.delete(recent.keys().next().value!);
  }
  return kind === "png" ? made.png : made.json;
}

export const routes: readonly Route[] = [
  [
    /^((?:images|fonts|logo512)[\w/-]*)\.(png|json)$/,
    (path, kind) => {
      const sheet = OTHER_SHEETS[path!];
      return sheet ? atlas(path!, sheet, kind!) : kind === "png" ? OTHER_PICTURES[path!]?.().png() : undefined;
    },
  ],
  [/^fonts\/item-count\.xml$/, countFontMap],
  [
    /^images\/ui\/(legacy\/)?([\w/-]+)\.(png|json)$/,
    (legacy, name, kind) => {
      const theme = legacy ? PAPER : EVENING;
      const sheet = SHEETS[name!];
      const picture: ((of: typeof theme) => Picture) | undefined = PICTURES[name!];
      return sheet
        ? atlas(`ui/${legacy ?? ""}${name}`, () => sheet(theme), kind!)
        : kind === "png" && picture
          ? picture(theme).png()
          : undefined;
    },
  ],
];

export function paths(): string[] {
  const both = (path: string) => [`${path}.png`, `${path}.json`];
  return [
    ...["ui", "ui/legacy"].flatMap((folder) => [
      ...Object.keys(PICTURES).map((name) => `images/${folder}/${name}.png`),
      ...Object.keys(SHEETS).flatMap((name) => both(`images/${folder}/${name}`)),
    ]),
    ...Object.keys(OTHER_PICTURES).map((path) => `${path}.png`),
    ...Object.keys(OTHER_SHEETS).flatMap(both),
    "fonts/item-count.xml",
  ];
}
