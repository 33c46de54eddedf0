type Range = readonly [first: number, last: number];

const PER_FILE = 0x800;

const SCRIPTS: Range[] = [
  [0x0100, 0x052f], // more Latin, Greek, Cyrillic
  [0x1e00, 0x1eff], // Vietnamese
  [0x2000, 0x27bf], // signs
  [0x3000, 0x33ff], // kana
  [0x4e00, 0x9fff], // Chinese
  [0xac00, 0xd7a3], // Korean
  [0xff00, 0xffef], // full and half widths
];

/** Whatever a player may call a creature. A file is fetched only when a text shows a letter that no other one has. */
export const rareLetterFiles: ReadonlyMap<string, Range> = new Map(
  SCRIPTS.flatMap(([first, last]) =>
    Array.from({ length: Math.ceil((last + 1 - first) / PER_FILE) }, (_, i): [string, Range] => {
      const from = first + i * PER_FILE;
      return [`letters-${from.toString(16)}`, [from, Math.min(from + PER_FILE - 1, last)]];
    }),
  ),
);
