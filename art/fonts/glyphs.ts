/** A letter of pixels: rows from the top, `top` rows of which stand above the baseline. */
export interface Glyph {
  readonly rows: readonly string[];
  readonly top: number;
  readonly advance: number;
}

/** Measures count dots; a text of size `em` times n shows each dot n pixels wide. */
export interface Face {
  readonly name: string;
  readonly em: number;
  readonly ascent: number;
  readonly descent: number;
  readonly capHeight: number;
  readonly xHeight: number;
  readonly glyphs: ReadonlyMap<string, Glyph>;
}

/** Marks above a letter, standing on the row right above its gap; below it, hanging from the baseline. */
const MARKS: Readonly<Record<string, readonly string[]>> = {
  "\u0300": ["#.", ".#"],
  "\u0301": [".#", "#."],
  "\u0302": [".#.", "#.#"],
  "\u0303": [".#.#", "#.#."],
  "\u0304": ["...", "###"],
  "\u0306": ["#.#", ".#."],
  "\u0307": [".", "#"],
  "\u0308": ["...", "#.#"],
  "\u030a": [".#.", "#.#", ".#."],
  "\u030b": [".#.#", "#.#."],
  "\u030c": ["#.#", ".#."],
};
const BELOW: Readonly<Record<string, readonly string[]>> = {
  "\u0327": [".#", "#."],
  "\u0328": ["#.", ".#"],
};

/**
 * Reads letters drawn side by side: blocks of a line that names them and the rows below it, cells apart by blanks.
 * Letters with an accent are put together from these.
 */
export function readSheet(top: number, sheet: string): Map<string, Glyph> {
  const glyphs = new Map<string, Glyph>([
    [" ", { rows: [], top: 0, advance: 4 }],
    ["\u00a0", { rows: [], top: 0, advance: 4 }],
  ]);
  for (const block of sheet.trim().split(/\n\s*\n/)) {
    const [names, ...rows] = block.split("\n").map((line) => line.trim().split(/ +/));
    if (rows.some((row) => row.length !== names!.length)) {
      throw new Error(`A row under ${names!.join(" ")} lacks a cell or has one too many`);
    }
    names!.forEach((name, i) => {
      const cells = rows.map((row) => row[i]!);
      if (cells.some((cell) => cell.length !== cells[0]!.length || /[^.#]/.test(cell))) {
        throw new Error(`The rows of ${name} do not fit together`);
      }
      glyphs.set(name, { rows: cells, top, advance: cells[0]!.length + 1 });
    });
  }
  for (let code = 0xc0; code < 0x180; code++) {
    const letter = String.fromCodePoint(code);
    const [base, mark, ...rest] = letter.normalize("NFD");
    if (mark && rest.length === 0 && !glyphs.has(letter)) {
      const under = glyphs.get({ i: "ı", j: "ȷ" }[base!] ?? base!);
      const made = under && (MARKS[mark] ? above(under, MARKS[mark]) : BELOW[mark] && below(under, BELOW[mark]));
      if (made) {
        glyphs.set(letter, made);
      }
    }
  }
  // The engine takes the height of every line from a text with this sign in it.
  if (glyphs.has("%")) {
    glyphs.set("‰", perMille(glyphs.get("%")!));
  }
  return glyphs;
}

/** The ring of the per cent sign once more, on the baseline. */
function perMille({ rows, top, advance }: Glyph): Glyph {
  const ring = rows[0]!.indexOf(".");
  const longer = rows.map((row, i) => `${row}.${(i >= top - ring && i < top ? "#" : ".").repeat(ring)}`);
  return { rows: longer, top, advance: advance + ring + 1 };
}

function above(base: Glyph, mark: readonly string[]): Glyph {
  const first = base.rows.findIndex((row) => row.includes("#"));
  const gap = mark.length > 2 ? [] : ["."];
  return stack([...mark, ...gap], base.rows.slice(first), base.top - first);
}

/** The letter with something standing on it, both in the middle. */
function stack(mark: readonly string[], letter: readonly string[], top: number): Glyph {
  const width = Math.max(letter[0]!.length, mark[0]!.length);
  return { rows: [...mark, ...letter].map((row) => centre(row, width)), top: top + mark.length, advance: width + 1 };
}

function below(base: Glyph, mark: readonly string[]): Glyph {
  const width = Math.max(base.rows[0]!.length, mark[0]!.length);
  const rows = base.rows.map((row, i) => {
    const hook = centre(mark[i - base.top] ?? "", width);
    return centre(row, width).replace(/./g, (dot, x: number) => (hook[x] === "#" ? "#" : dot));
  });
  return { rows, top: base.top, advance: width + 1 };
}

function centre(row: string, width: number): string {
  const left = Math.floor((width - row.length) / 2);
  return ".".repeat(left) + row + ".".repeat(width - row.length - left);
}
