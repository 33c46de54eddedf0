import { JINGLES } from "../../src/data/music/jingles";
import type { Route } from "../assets";
import { GAME_SOUNDS } from "./effects/game";
import { MOVE_SOUNDS } from "./effects/moves";
import { toMp3 } from "./mp3";
import { PIECES, track } from "./music/tracks";
import { toWav } from "./synth";

/** Sounds of battle animations are WAV files but for these. */
const EXTENSIONS: Readonly<Record<string, string>> = {
  "Follow Me": "mp3",
  Saint3: "m4a",
  Saint6: "m4a",
  Saint7: "m4a",
};

const extensionOf = (name: string): string => EXTENSIONS[name] ?? "wav";

export const routes: readonly Route[] = [
  [
    /^audio\/((?:se|ui)\/\w+)\.wav$/,
    (key) => (Object.hasOwn(GAME_SOUNDS, key) ? toWav(GAME_SOUNDS[key]()) : undefined),
  ],
  [
    /^audio\/battle_anims\/(.+)\.(wav|mp3|m4a)$/,
    (name, extension) => {
      if (!Object.hasOwn(MOVE_SOUNDS, name) || extension !== extensionOf(name)) {
        return undefined;
      }
      const samples = MOVE_SOUNDS[name]();
      // Browsers look at the content, not at the name: MP3 data serves in an .m4a file too.
      return extension === "wav" ? toWav(samples) : toMp3(samples, 40);
    },
  ],
  [
    /^audio\/bgm\/(quor\/)?(\w+)\.mp3$/,
    (jingle, name) => (Object.hasOwn(PIECES, name) && !!jingle === JINGLES.has(name) ? track(name) : undefined),
  ],
];

export function paths(): string[] {
  return [
    ...Object.keys(GAME_SOUNDS).map((key) => `audio/${key}.wav`),
    ...Object.keys(MOVE_SOUNDS).map((name) => `audio/battle_anims/${name}.${extensionOf(name)}`),
    ...Object.keys(PIECES).map((name) => `audio/bgm/${JINGLES.has(name) ? "quor/" : ""}${name}.mp3`),
  ];
}
