import { FANFARES } from "../../../src/data/music/jingles";
import { BIOME_LOOP_POINTS, THEME_LOOP_POINTS } from "../../../src/data/music/loop-points";
import { toMp3 } from "../mp3";
import { perform, type Tune } from "./perform";
import type { Piece } from "./piece";
import { readSongs } from "./songbook";
import { BATTLES } from "./songs/battles";
import { BIOMES } from "./songs/biomes";
import { GAME } from "./songs/game";
import { LEGENDS } from "./songs/legends";
import { MEETINGS } from "./songs/meetings";
import { TEAMS } from "./songs/teams";

export const PIECES: Readonly<Record<string, Piece>> = readSongs(BIOMES + GAME + BATTLES + TEAMS + LEGENDS + MEETINGS);

/**
 * What every run plays for hours gets the better sound. The others have to be small: there are so many, and a new player
 * fetches the title's and the menu's before his first battle.
 */
const EVERYDAY = /^(town|plains|grass|battle_(wild|trainer|rival).*)$/;

/** Seconds at which a piece goes on after its end; nothing when it is played once. */
export const loopOf = (name: string): number | undefined =>
  FANFARES.has(name) ? undefined : (BIOME_LOOP_POINTS[name] ?? THEME_LOOP_POINTS[name] ?? 0);

export const play = (name: string): Tune => perform(PIECES[name], name, loopOf(name));

export async function track(name: string): Promise<Buffer> {
  const { samples, before, after } = play(name);
  return toMp3(samples, EVERYDAY.test(name) ? 40 : 32, before, after);
}
