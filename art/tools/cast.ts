import { parseArgs } from "node:util";
import { formsOf, withForm } from "../creature/cast/forms";
import { CAST, numbers } from "../creature/cast/index";
import { describe } from "../creature/design";
import { drawCreature, type View } from "../creature/draw";
import { silhouette } from "./outline";
import { writeSheet } from "./sheet";

// cast.ts 1-60+151 [--views front,back,icon] [--coats 0,1,2,3] [--frames 4] [--forms] [--try "words|other words"]
// A contact sheet of these creatures in scratch/. `cub+imp` in place of numbers stands for all who have these bodies,
// and --silhouettes leaves only their outlines.
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    views: { type: "string", default: "front" },
    coats: { type: "string", default: "0" },
    frames: { type: "string", default: "1" },
    forms: { type: "boolean", default: false },
    silhouettes: { type: "boolean", default: false },
    try: { type: "string", default: "" },
    scale: { type: "string", default: "2" },
    across: { type: "string", default: "10" },
    name: { type: "string", default: "cast" },
  },
});

const chosen = (word: string) =>
  /^\d/.test(word)
    ? [...numbers(word)].flatMap((id) => CAST.get(id) ?? [])
    : [...CAST.values()].filter((sp) => sp.design.body === word);

const cells = positionals[0]
  .split("+")
  .flatMap(chosen)
  .flatMap((sp) => (values.forms ? formsOf(sp.id).map((form) => withForm(sp, form)) : sp))
  .flatMap((sp) => values.try.split("|").map((words) => ({ ...sp, design: describe(words, sp.design) })))
  .flatMap((sp) =>
    values.views.split(",").flatMap((view) =>
      values.coats
        .split(",")
        .flatMap((coat) => drawCreature(sp, view as View, Number(values.frames), Number(coat)))
        .map((picture) => [sp.id, values.silhouettes ? silhouette(picture) : picture] as const),
    ),
  );
writeSheet(values.name, cells, Number(values.scale), Number(values.across));
