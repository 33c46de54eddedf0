import { type Atlas, creatureAtlas } from "./creature/export";
import { roster } from "./creature/roster";
import type { Species } from "./creature/species";
import { toPng } from "./pixels";
import { BIOMES, drawBackground, drawPlatform } from "./scenery/arena";
import { cry, CRY_RATE } from "./sound/cry";
import { effect, EFFECT_RATE, EFFECTS } from "./sound/effects";
import { cutFrames, encode } from "./sound/encode";
import { compose, MOODS, MUSIC_RATE } from "./sound/music";
import { toWav } from "./sound/synth";
import { drawWindow } from "./ui/kit";

/** A file's content, or nothing when there is no such file after all. */
export type Made = Uint8Array | string | undefined;

/**
 * Which paths (without a leading slash) a function makes; it gets what the expression's groups found. Each folder here
 * has a `routes.ts` that exports `routes: readonly Route[]` and `paths(): string[]`, the list of all files that exist.
 */
export type Route = readonly [RegExp, (...parts: string[]) => Made | Promise<Made>];

const cast = new Map(roster(1087).map((sp) => [sp.id, sp]));

/** Window colours by type: light edge, dark edge. */
const WINDOWS = [
  [0xdd5748, 0x7e4955],
  [0x48ddaa, 0x4d7574],
  [0xc5c5c5, 0x766d7e],
  [0xebc07c, 0x836c66],
  [0xe8e8e8, 0x919191],
] as const;

/** A sprite's picture and its frame list are asked for one after the other but drawn once. */
const recent = new Map<string, Atlas>();

function atlasOf(sp: Species, view: "front" | "back"): Atlas {
  const key = `${sp.id}/${view}`;
  let atlas = recent.get(key);
  if (!atlas) {
    atlas = creatureAtlas(sp, view);
    recent.set(key, atlas);
    if (recent.size > 32) {
      recent.delete(recent.keys().next().value!);
    }
  }
  return atlas;
}

export const routes: readonly Route[] = [
  [/^images\/(critter|pattern)\.png$/, () => atlasOf(cast.get(1)!, "front").png],
  [/^images\/window\.png$/, () => toPng(drawWindow(WINDOWS[0][0], WINDOWS[0][1]))],
  [
    /^images\/critter\/(back\/)?(\d+)\.(png|json)$/,
    (back, id, kind) => {
      const sp = cast.get(Number(id));
      return sp && atlasOf(sp, back ? "back" : "front")[kind as "png" | "json"];
    },
  ],
  [
    /^images\/critter\/variant\/(back\/)?(\d+)\.json$/,
    (back, id) => {
      const sp = cast.get(Number(id));
      return sp && atlasOf(sp, back ? "back" : "front").rare;
    },
  ],
  [
    /^images\/arenas\/(\w+)_(bg|a|b)\.png$/,
    (biome, part) =>
      biome in BIOMES ? toPng(part === "bg" ? drawBackground(biome) : drawPlatform(biome, part === "a")) : undefined,
  ],
  [
    /^images\/ui\/windows\/window_([1-5])\.png$/,
    (n) => toPng(drawWindow(WINDOWS[Number(n) - 1][0], WINDOWS[Number(n) - 1][1])),
  ],
  [
    /^audio\/cry\/(\d+)\.m4a$/,
    (id) => {
      const sp = cast.get(Number(id));
      return sp && encode("mp3", [cry(sp)], CRY_RATE, 5);
    },
  ],
  [/^audio\/((?:se|ui)\/\w+)\.wav$/, (key) => (key in EFFECTS ? toWav([effect(key)], EFFECT_RATE) : undefined)],
  [
    /^audio\/bgm\/(\w+)\.mp3$/,
    async (name) => {
      const mood = MOODS[name as keyof typeof MOODS];
      const tune = mood && compose(mood);
      return tune && cutFrames(await encode("mp3", [tune.left, tune.right], MUSIC_RATE, 5), tune.frames);
    },
  ],
];

export function paths(): string[] {
  return [
    ...[...cast.keys()].flatMap((id) => [
      ...["", "back/"].flatMap((view) => [
        `images/critter/${view}${id}.png`,
        `images/critter/${view}${id}.json`,
        `images/critter/variant/${view}${id}.json`,
      ]),
      `audio/cry/${id}.m4a`,
    ]),
    ...Object.keys(BIOMES).flatMap((biome) => ["bg", "a", "b"].map((part) => `images/arenas/${biome}_${part}.png`)),
    ...[1, 2, 3, 4, 5].map((n) => `images/ui/windows/window_${n}.png`),
    ...Object.keys(EFFECTS).map((key) => `audio/${key}.wav`),
    ...Object.keys(MOODS).map((name) => `audio/bgm/${name}.mp3`),
  ];
}
