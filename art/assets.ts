import { type Atlas, creatureAtlas } from "./creature/export";
import type { Species } from "./creature/species";
import { toPng } from "./pixels";
import { BIOMES, drawBackground, drawPlatform } from "./scenery/arena";
import { cry, CRY_RATE } from "./sound/cry";
import { effect, EFFECT_RATE, EFFECTS } from "./sound/effects";
import { cutFrames, encode } from "./sound/encode";
import { compose, MOODS, MUSIC_RATE } from "./sound/music";
import { toWav } from "./sound/synth";
import { drawWindow } from "./ui/kit";

type Made = Buffer | string | undefined;
type Route = readonly [RegExp, (cast: ReadonlyMap<number, Species>, ...parts: string[]) => Made | Promise<Made>];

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

const ROUTES: readonly Route[] = [
  [
    /^images\/critter\/(back\/)?(\d+)\.(png|json)$/,
    (cast, back, id, kind) => {
      const sp = cast.get(Number(id));
      return sp && atlasOf(sp, back ? "back" : "front")[kind as "png" | "json"];
    },
  ],
  [
    /^images\/critter\/variant\/(back\/)?(\d+)\.json$/,
    (cast, back, id) => {
      const sp = cast.get(Number(id));
      return sp && atlasOf(sp, back ? "back" : "front").rare;
    },
  ],
  [
    /^images\/arenas\/(\w+)_(bg|a|b)\.png$/,
    (_cast, biome, part) =>
      biome in BIOMES ? toPng(part === "bg" ? drawBackground(biome) : drawPlatform(biome, part === "a")) : undefined,
  ],
  [
    /^images\/ui\/windows\/window_([1-5])\.png$/,
    (_cast, n) => toPng(drawWindow(WINDOWS[Number(n) - 1][0], WINDOWS[Number(n) - 1][1])),
  ],
  [
    /^audio\/cry\/(\d+)\.m4a$/,
    (cast, id) => {
      const sp = cast.get(Number(id));
      return sp && encode("mp3", [cry(sp)], CRY_RATE, 5);
    },
  ],
  [/^audio\/((?:se|ui)\/\w+)\.wav$/, (_cast, key) => (key in EFFECTS ? toWav([effect(key)], EFFECT_RATE) : undefined)],
  [
    /^audio\/bgm\/(\w+)\.mp3$/,
    async (_cast, name) => {
      const mood = MOODS[name as keyof typeof MOODS];
      const tune = mood && compose(mood);
      return tune && cutFrames(await encode("mp3", [tune.left, tune.right], MUSIC_RATE, 5), tune.frames);
    },
  ],
];

/**
 * Makes the file the game asks for, or nothing when there is no such file. The build writes what
 * this gives to disk; a development server can answer requests with it directly.
 */
export async function makeAsset(path: string, cast: ReadonlyMap<number, Species>): Promise<Buffer | undefined> {
  for (const [pattern, make] of ROUTES) {
    const found = pattern.exec(path);
    if (found) {
      const made = await make(cast, ...found.slice(1));
      return made === undefined ? undefined : Buffer.from(made as string);
    }
  }
  return undefined;
}
