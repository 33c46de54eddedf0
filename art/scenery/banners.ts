import { languageCodes } from "../../src/core/text/languages";
import type { Face } from "../fonts/glyphs";
import { VIRELLE } from "../fonts/virelle";
import { WideLetters } from "../fonts/wide";
import { labelsOf } from "../ui/labels";
import { enlarged } from "../ui/marks";
import { Picture, textWidth } from "../ui/picture";
import { tones } from "./paint";

interface Festival {
  color: number;
  /** Stands at both ends of the ribbon: `#` in white, `o` in gold. */
  emblem: string;
}

const FESTIVALS: Readonly<Record<string, Festival>> = {
  "winter_holidays2024-event-": {
    color: 0x4888d0,
    emblem: `
      ....#.#.#....
      .....###.....
      ..#...#...#..
      ...#..#..#...
      #...#.#.#...#
      .#...###...#.
      ######o######
      .#...###...#.
      #...#.#.#...#
      ...#..#..#...
      ..#...#...#..
      .....###.....
      ....#.#.#....`,
  },
  "yearofthesnakeevent-": {
    color: 0xc83838,
    emblem: `
      ....ooooo....
      ...oooo.oo...
      ..ooooooooo##
      ..ooo..oo...#
      ..ooo........
      ...oooooo....
      ....ooooooo..
      ........oooo.
      o........ooo.
      oo......oooo.
      .oooooooooo..
      ...oooooo....`,
  },
  "valentines2025event-": {
    color: 0xe06098,
    emblem: `
      ..###...###..
      .#####.#####.
      ##oo#########
      ##o##########
      #############
      .###########.
      ..#########..
      ...#######...
      ....#####....
      .....###.....
      ......#......`,
  },
  "critterday2025event-": {
    color: 0x38a068,
    emblem: `
      ...##...##...
      ..###...###..
      ..###...###..
      ##.##...##.##
      ##.........##
      ##..ooooo..##
      ...ooooooo...
      ..ooooooooo..
      ..ooooooooo..
      ...ooo.ooo...`,
  },
};

/** Each event's ribbon in each language, by its path. */
export const BANNERS: Readonly<Record<string, () => Picture>> = Object.fromEntries(
  Object.entries(FESTIVALS).flatMap(([key, festival]) =>
    languageCodes.map((language) => [
      `events/${key}${language}`,
      () => banner(festival, labelsOf(language).event[key.replace(/-?event-$/, "")]!),
    ]),
  ),
);

/** The title shows it at about a fifth of its size. */
function banner({ color, emblem }: Festival, name: string): Picture {
  const out = new Picture(180, 28);
  const [line, deep, shade, base, light] = tones(color);
  const tail = new Picture(24, 20).rect(0, 0, 24, 20, line).rect(0, 1, 23, 18, shade).rect(12, 1, 11, 18, deep);
  for (let y = 0; y < tail.h; y++) {
    const notch = Math.round(6 - Math.abs(y - 9.5) * 0.6);
    tail.clear(0, y, notch);
    tail.dot(notch, y, line);
  }
  out.draw(tail, 0, 8).draw(tail, 156, 8, true);
  out
    .plate(14, 0, 152, 24, 2, line)
    .plate(15, 1, 150, 22, 1, base)
    .rect(17, 1, 146, 1, light)
    .rect(16, 21, 148, 2, shade);
  const sign = Picture.of(emblem.trim().split(/\s+/), { "#": 0xffffff, o: 0xf8d860 }).outlined(deep);
  const top = Math.floor((23 - sign.h) / 2);
  out.draw(sign, 19, top).draw(sign, 161 - sign.w, top, true);
  const face = faceFor(name);
  out.write(face, Math.round(90 - textWidth(face, name) / 2), face === VIRELLE ? 16 : 17, name, 0xffffff, deep);
  return enlarged(out, 4);
}

/** Our own letters, or the wide ones for a script that they lack. */
function faceFor(text: string): Face {
  const letters = Array.from(text);
  if (letters.every((letter) => VIRELLE.glyphs.has(letter))) {
    return VIRELLE;
  }
  const wide = new WideLetters();
  return { ...VIRELLE, glyphs: new Map(letters.map((letter) => [letter, wide.glyph(letter.codePointAt(0)!)!])) };
}
