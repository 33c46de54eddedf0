import { SpeciesId } from "../../src/core/enums/species-id";
import { Picture } from "../ui/picture";
import { type Atlas, toAtlas } from "../ui/sheet";
import { formsOf, withForm } from "./cast/forms";
import { CAST, generationOf } from "./cast/index";
import { iconPalette } from "./colors";
import { drawCreature, ICON } from "./draw";
import type { Species } from "./species";

/** Species whose females have an icon of their own. */
const HERS: ReadonlySet<number> = new Set([
  SpeciesId.DUVVET,
  SpeciesId.TRISK,
  SpeciesId.FLORAVEL,
  SpeciesId.EMBRIT,
  SpeciesId.KORRICK,
  SpeciesId.KESTARO,
  SpeciesId.SANDLOW,
  SpeciesId.BRACKHORN,
  SpeciesId.PHESKEL,
  SpeciesId.JELLIN,
  SpeciesId.MORVESSA,
  SpeciesId.FLAMANE,
]);

/** Who has an icon in the atlas of a generation, by frame name. */
export function iconsOf(generation: number): Map<string, Species> {
  const all = new Map<string, Species>();
  for (const sp of CAST.values()) {
    for (const form of generationOf(sp.id) === generation ? ["", ...formsOf(sp.id)] : []) {
      const suffix = form && `-${form}`;
      all.set(`${sp.id}${suffix}`, withForm(sp, form));
      if (HERS.has(sp.id)) {
        all.set(`${sp.id}-f${suffix}`, withForm(sp, form, true));
      }
    }
  }
  return all;
}

/** The coats in an atlas, each with the ending of its frame names. */
export const coatsOf = (rare: boolean): [variant: number, ending: string][] =>
  rare ? [1, 2, 3].map((variant) => [variant, `_${variant}`]) : [[0, ""]];

/** All icons of a generation, or of its rare coats; generation 0 has only the one for nobody. */
export function icons(generation: number, rare: boolean): Atlas {
  const frames: Record<string, Picture> = generation === 0 ? { unknown: unknown() } : {};
  for (const [name, sp] of iconsOf(generation)) {
    const [icon] = drawCreature(sp, "icon");
    for (const [variant, ending] of coatsOf(rare)) {
      icon.colors = iconPalette(sp, variant);
      frames[name + ending] = new Picture(ICON.w, ICON.h).draw(icon, 0, 0);
    }
  }
  return toAtlas(frames);
}

/** A face in the dark with a question on it. */
function unknown(): Picture {
  const mark = ["..####..", ".##..##.", ".....##.", "....##..", "...##...", "........", "...##..."];
  const [x, y] = [ICON.w / 2, ICON.h / 2];
  return new Picture(ICON.w, ICON.h)
    .oval(x, y + 1, 12, 12, 0x484858)
    .oval(x, y, 11, 11, 0x707088)
    .draw(Picture.of(mark, { "#": 0xf0f0f8 }), x - 4, y - 3);
}
