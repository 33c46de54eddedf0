import { roster } from "./creature/roster";
import { cry, CRY_RATE } from "./sound/cry";
import { effect, EFFECT_RATE, EFFECTS } from "./sound/effects";
import { cutFrames, encode } from "./sound/encode";
import { compose, MOODS, MUSIC_RATE } from "./sound/music";
import { toWav } from "./sound/synth";

/** A file's content, or nothing when there is no such file after all. */
export type Made = Uint8Array | string | undefined;

/**
 * Which paths (without a leading slash) a function makes; it gets what the expression's groups found. Each folder here
 * has a `routes.ts` that exports `routes: readonly Route[]` and `paths(): string[]`, the list of all files that exist.
 */
export type Route = readonly [RegExp, (...parts: string[]) => Made | Promise<Made>];

// What follows makes way for the routes of sound/.
const cast = new Map(roster(1087).map((sp) => [sp.id, sp]));

export const routes: readonly Route[] = [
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
    ...[...cast.keys()].map((id) => `audio/cry/${id}.m4a`),
    ...Object.keys(EFFECTS).map((key) => `audio/${key}.wav`),
    ...Object.keys(MOODS).map((name) => `audio/bgm/${name}.mp3`),
  ];
}
