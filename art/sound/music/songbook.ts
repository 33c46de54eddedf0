import type { GrooveName } from "./drums";
import type { BassName, FigureName } from "./figures";
import type { Band, Piece } from "./piece";
import type { VoiceName } from "./voices";

/**
 * Reads a songbook. A song is a block:
 *
 *     name 132 +5 beats=3 swing=0.1 hall=1.4      quarter notes a minute, half steps above C major or A minor
 *       flute clarinet nylon.pick musicbox.sparkle warm upright.steady walk stroll
 *       I2 | A2 B3 A4                             what comes before the loop, and the loop, each part with its fullness
 *       A: C Am F G / 5-358-75|6---|4-64|5-2-     chords and melody, see notation.ts
 *       B.roll: F G / 4-6-|5--- / 4---|5-4-        what the keys play here, and the bass, two octaves up
 *
 * The band: lead, second, keys, spice, pad, bass, light drums, full drums; `none` leaves the spice out.
 */
export function readSongs(text: string): Record<string, Piece> {
  const songs: Record<string, Piece> = {};
  for (const block of text.split(/\n(?=\w)/)) {
    const [head, players, form, ...parts] = block
      .split("\n")
      .map((line) => line.trim())
      .filter(Boolean);
    if (!form) {
      continue;
    }
    const [name, bpm, ...settings] = head.split(/\s+/);
    const [lead, second, keys, spice, pad, bass, light, full] = players.split(/\s+/);
    const pair = <T>(word: string): T => word.split(".") as T;
    const band: Band = {
      lead: lead as VoiceName,
      second: second as VoiceName,
      keys: pair<[VoiceName, FigureName]>(keys),
      spice: spice === "none" ? undefined : pair<[VoiceName, FigureName]>(spice),
      pad: pad as VoiceName,
      bass: pair<[VoiceName, BassName]>(bass),
      drums: [light as GrooveName, full as GrooveName],
    };
    const [intro, loop] = form.includes("|") ? form.split("|").map((s) => s.trim()) : [undefined, form];
    const given = Object.fromEntries(
      settings.map((word) =>
        /^[+-]/.test(word) ? ["up", Number(word)] : [word.split("=")[0], Number(word.split("=")[1])],
      ),
    );
    songs[name] = {
      bpm: Number(bpm),
      ...given,
      band,
      form: loop,
      intro,
      parts: Object.fromEntries(
        parts.map((line) => {
          const [, letter, keys, lines] = /^(\w)(?:\.(\w+))?: (.*)/.exec(line)!;
          const [chords, melody, bass] = lines.split(" / ");
          return [letter, { chords, melody, bass, keys: keys as FigureName | undefined }];
        }),
      ),
    };
  }
  return songs;
}
