import { MPEGDecoder } from "mpg123-decoder";
import { expect, test } from "vitest";
import { arrange } from "../../art/sound/music/arrange";
import { chordAt, pitchOf } from "../../art/sound/music/notation";
import { partOf } from "../../art/sound/music/piece";
import { loopOf, PIECES, play, track } from "../../art/sound/music/tracks";
import { RATE } from "../../art/sound/synth";
import { BIOME_LOOP_POINTS, THEME_LOOP_POINTS } from "../../src/data/music/loop-points";
import { BiomeId } from "../../src/core/enums/world";

test.each(["encounter_cyclist", "battle_legendary_wolves"])("%s comes round without a gap", async (name) => {
  const tune = play(name);
  const decoder = new MPEGDecoder();
  await decoder.ready;
  const heard = decoder.decode(await track(name)).channelData[0];
  decoder.free();

  expect(heard.length).toBe(tune.samples.length);
  const point = Math.round(loopOf(name)! * RATE);
  const next = heard.subarray(point, point + tune.after.length);
  const error = next.reduce((sum, v, i) => sum + (v - tune.after[i]) ** 2, 0);
  expect(error / next.reduce((sum, v) => sum + v * v, 0)).toBeLessThan(0.1);

  const around = [...tune.samples.slice(-200), ...tune.after.slice(0, 200)];
  const steps = around.slice(1).map((v, i) => Math.abs(v - around[i]));
  expect(steps[199]).toBeLessThanOrEqual(Math.max(...steps.slice(0, 190), ...steps.slice(210)));
});

// Nobody answers the tune in these, so that its echo has no level but that of the tune to go by.
test.each(["level_up_fanfare", "battle_marivel_champion_g5"])("in %s no player drowns the others", (name) => {
  const { samples } = play(name);
  const peakAt = (second: number): number => Math.max(...samples.subarray(second * RATE, (second + 0.2) * RATE));
  expect(Math.min(peakAt(0), peakAt(0.5), peakAt(1))).toBeGreaterThan(0.05);
});

test("there is music for every biome and every theme with a loop point", () => {
  const biomes = Object.keys(BiomeId).filter((name) => Number.isNaN(Number(name)));
  expect(Object.keys(BIOME_LOOP_POINTS).sort()).toEqual(biomes.map((name) => name.toLowerCase()).sort());
  const missing = [...Object.keys(BIOME_LOOP_POINTS), ...Object.keys(THEME_LOOP_POINTS)].filter((key) => !PIECES[key]);
  expect(missing).toEqual([]);
});

test("every song can be played, and no long note rubs against its chord", () => {
  const wrong: string[] = [];
  for (const [name, piece] of Object.entries(PIECES)) {
    for (const note of [...arrange(piece, piece.form, name), ...arrange(piece, piece.intro ?? "", name)]) {
      if (!(note.long > 0 && (note.role === "drums" || (note.pitch > 24 && note.pitch < 110)))) {
        wrong.push(`${name}: ${JSON.stringify(note)}`);
      }
    }
    for (const letter of Object.keys(piece.parts)) {
      const { chords, tones } = partOf(piece, letter);
      for (const tone of tones.filter(({ long }) => (long * 15) / piece.bpm > 0.8)) {
        const pitch = pitchOf(tone.place) + tone.bend;
        const chord = chordAt(chords, tone.at);
        const above = chord.tones.map((step) => (pitch - chord.root - step + 120) % 12);
        if (above.includes(1) && !above.includes(0)) {
          wrong.push(`${name}, part ${letter}: a half step above a chord tone at ${tone.at}`);
        }
      }
    }
  }
  expect(wrong).toEqual([]);
});

/** Tunes that return on purpose: the title's in the last battle and on the summit, the tragedy's in the comedy. */
const QUOTES = [/^(title|end|end_summit|battle_final)$/, /^battle_legendary_(tragedy|comedy)$/];

test("no part shares half of its notes with a part of another piece", () => {
  const parts = Object.entries(PIECES).flatMap(([name, piece]) =>
    Object.keys(piece.parts)
      .map((letter) => ({ name, letter, beats: piece.beats, ...partOf(piece, letter) }))
      .filter(({ bars }) => bars >= 8)
      .map((part) => ({ ...part, notes: new Set(part.tones.map(({ at, place, bend }) => `${at}/${place}/${bend}`)) })),
  );
  const alike = parts.flatMap((one, i) =>
    parts
      .slice(i + 1)
      .filter(({ name, beats }) => name !== one.name && beats === one.beats)
      .filter(({ name }) => !QUOTES.some((family) => family.test(name) && family.test(one.name)))
      .filter(({ notes }) => {
        const shared = [...notes].filter((note) => one.notes.has(note)).length;
        return shared >= (notes.size + one.notes.size) / 4;
      })
      .map(({ name, letter }) => `${one.name} ${one.letter} and ${name} ${letter}`),
  );
  expect(alike).toEqual([]);
});
