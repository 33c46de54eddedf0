import type { Route } from "../assets";
import { Pixels, toPng } from "../pixels";
import { FEMALES } from "./cast/females";
import { formsOf, withForm } from "./cast/forms";
import { CAST } from "./cast/index";
import { describe, PLAIN } from "./design";
import { drawCreature } from "./draw";
import { type Atlas, creatureAtlas } from "./export";
import { HUES } from "./hues";
import { icons } from "./icons";
import type { Species } from "./species";

/** Clothes for one creature, larger than its own picture and shown at this share of its size. */
const SKIN_SCALE = 0.62;
const SKINS: Readonly<Record<string, { species: number; words: string }>> = {
  "summer-amorel": { species: 251, words: "umbrella@right daisy@crown skirt~pale hues:lavender+white+lilac+rose" },
};

/** What stands in for a creature on the field. */
const STAND_IN: Species = {
  id: 0,
  types: ["normal"],
  line: "stand-in",
  stage: 1,
  size: 0,
  youth: 0.5,
  design: describe("cub/ready head:doll ears:round marks:patches", {
    ...PLAIN,
    hues: ["straw", "cream", "brick", "moss"],
  }),
};

/** A sprite's picture, frame list and rare colours are asked for one after the other but drawn once. */
const recent = new Map<string, Atlas>();

function remembered(key: string, draw: () => Atlas): Atlas {
  let atlas = recent.get(key);
  if (!atlas) {
    atlas = draw();
    recent.set(key, atlas);
    if (recent.size > 16) {
      recent.delete(recent.keys().next().value!);
    }
  }
  return atlas;
}

function sprite(back: string | undefined, female: string | undefined, id: string, form = ""): Atlas | undefined {
  const sp = CAST.get(Number(id));
  const view = back ? "back" : "front";
  return sp && remembered([view, female, id, form].join(), () => creatureAtlas(withForm(sp, form, !!female), view));
}

const hex = (name: string): string => HUES[name as keyof typeof HUES].toString(16).padStart(6, "0");

/** Which sprites have rare colours: all of them, each in three coats made by recolouring. */
function rareList(): string {
  const names = [...CAST.keys()].flatMap((id) => [`${id}`, ...formsOf(id).map((form) => `${id}-${form}`)]);
  const all = Object.fromEntries(names.map((name) => [name, [1, 1, 1]]));
  const both = { ...all, female: all };
  return JSON.stringify({ ...both, back: both, exp: {} });
}

/** The game halves the player's doll, and stands it below the edge of the message box. */
function standIn(isBack: boolean): Pixels {
  const [whole] = drawCreature(STAND_IN, isBack ? "back" : "front");
  const { x, y, w, h } = whole.bounds();
  const [scale, lift] = isBack ? [2, 8] : [1, 0];
  const out = new Pixels(w * scale, h * scale + lift);
  out.draw(whole.crop(x, y, w, h), 0, 0, scale);
  return out;
}

export const routes: readonly Route[] = [
  [
    /^images\/critter\/(?:exp\/)?(back\/)?(female\/)?(\d+)(?:-([\w-]+))?\.(png|json)$/,
    (back, female, id, form, kind) => sprite(back, female, id, form)?.[kind as "png" | "json"],
  ],
  [
    /^images\/critter\/variant\/(back\/)?(female\/)?(\d+)(?:-([\w-]+))?\.json$/,
    (back, female, id, form) => sprite(back, female, id, form)?.rare,
  ],
  [/^images\/critter\/variant\/_masterlist\.json$/, rareList],
  [/^images\/critter\/(back\/)?sub\.png$/, (back) => toPng(standIn(!!back))],
  [
    /^images\/critter\/skin\/([\w-]+)\/(back\/)?\d+(?:-([\w-]+))?\.(png|json)$/,
    (name, back, form, kind) => {
      const skin = SKINS[name];
      const sp = skin && CAST.get(skin.species);
      const view = back ? "back" : "front";
      return (
        sp &&
        remembered([name, view, form].join(), () => {
          const own = withForm(sp, form ?? "");
          return creatureAtlas({ ...own, design: describe(skin.words, own.design) }, view, 1 / SKIN_SCALE, 4 / 3);
        })[kind as "png" | "json"]
      );
    },
  ],
  [
    /^images\/critter\/skin\/([\w-]+)\/icon\.png$/,
    (name) => {
      const skin = SKINS[name];
      const sp = skin && CAST.get(skin.species);
      return sp && toPng(drawCreature({ ...sp, design: describe(skin.words, sp.design) }, "icon")[0]);
    },
  ],
  [
    /^images\/critter_icons_(\d)(v?)\.(png|json)$/,
    (generation, rare, kind) =>
      remembered(`icons${generation}${rare}`, () => ({ ...icons(Number(generation), rare !== ""), rare: "" }))[
        kind as "png" | "json"
      ],
  ],
  [
    /^starter-colors\.json$/,
    () =>
      JSON.stringify(
        Object.fromEntries(
          [...CAST.values()]
            .filter((sp) => sp.stage === 1)
            .map((sp) => [sp.id, [hex(sp.design.hues[0]), hex(sp.design.hues[2])]]),
        ),
      ),
  ],
  [/^exp-sprites\.json$/, () => "[]"],
];

/** Forms in which females look like males. */
const ALIKE = new Set(["mega", "colossize"]);

export function paths(): string[] {
  const sprites = [...CAST.keys()].flatMap((id) => {
    const forms = ["", ...formsOf(id)];
    const name = (form: string): string => (form ? `${id}-${form}` : `${id}`);
    return [
      ...forms.map(name),
      ...(FEMALES.has(id) ? forms.filter((form) => !ALIKE.has(form)).map((form) => `female/${name(form)}`) : []),
    ];
  });
  return [
    ...["", "back/"].flatMap((view) => [
      ...sprites.flatMap((name) => [
        `images/critter/${view}${name}.png`,
        `images/critter/${view}${name}.json`,
        `images/critter/variant/${view}${name}.json`,
      ]),
      `images/critter/${view}sub.png`,
    ]),
    "images/critter/variant/_masterlist.json",
    // The clown's second creature is asked for from a folder of its own.
    "images/critter/exp/778.png",
    "images/critter/exp/778.json",
    ...[
      "critter_icons_0",
      ...[1, 2, 3, 4, 5, 6, 7, 8, 9].flatMap((n) => [`critter_icons_${n}`, `critter_icons_${n}v`]),
    ].flatMap((name) => [`images/${name}.png`, `images/${name}.json`]),
    ...Object.entries(SKINS).flatMap(([name, { species }]) => [
      `images/critter/skin/${name}/icon.png`,
      ...["", "back/"].flatMap((view) =>
        [`${view}${species}`, `${view}${species}-mega`].flatMap((file) => [
          `images/critter/skin/${name}/${file}.png`,
          `images/critter/skin/${name}/${file}.json`,
        ]),
      ),
    ]),
    "starter-colors.json",
    "exp-sprites.json",
  ];
}
