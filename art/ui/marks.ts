import { ramp } from "../color";
import { Picture } from "./picture";
import type { Theme } from "./theme";
import { TINY } from "./tiny";

const INK = 0x282030;

/** Greys that a tint turns into any colour. */
const WHITE = { w: 0xffffff, g: 0xd8d8d8, d: 0xa0a0a0, k: 0x484848 };

/** A drawing in one colour's tones: l light, b base, s shade, k outline, w white. */
function toned(color: number, rows: readonly string[], more: Readonly<Record<string, number>> = {}): Picture {
  const [line, , shade, base, light] = ramp(color) as [number, number, number, number, number];
  return Picture.of(rows, { k: line, s: shade, b: base, l: light, w: 0xfffcf4, ...more });
}

const CANDY = [
  "................",
  "................",
  "..k..........k..",
  ".kwk..kkkk..kgk.",
  "kwwgkkwwwgkkggdk",
  "kwwggkwwwggkggdk",
  ".kwgkwwwwgggkdk.",
  ".kwgkwwwggggkdk.",
  ".kwgkwwggggdkdk.",
  ".kwgkwgggddgkdk.",
  "kwwggkgggddkggdk",
  "kwwgkkggdddkkgdk",
  ".kwk..kkkk..kgk.",
  "..k..........k..",
  "................",
  "................",
];

export const candy = (): Picture => Picture.of(CANDY, WHITE);

/** The stripes on the candy; tinted apart from it. */
export const candyOverlay = (): Picture => {
  const out = candy();
  out.each(0, 0, 16, 16, (x, y) => {
    if (x < 5 || x > 10 || out.color(x, y) === WHITE.k || (x + y) % 5 > 1) out.clear(x, y);
  });
  return out;
};

const HEART = [
  "................",
  "..kkkk....kkkk..",
  ".kllllk..kbbbbk.",
  "kllwwllkkbbbbbsk",
  "klwwlllbbbbbbbsk",
  "klwllllbbbbbbbsk",
  "kllllbbbbbbbbssk",
  "klllbbbbbbbbbssk",
  ".kllbbbbbbbbssk.",
  "..klbbbbbbbssk..",
  "...kbbbbbbssk...",
  "....kbbbbssk....",
  ".....kbbssk.....",
  "......kbsk......",
  ".......kk.......",
  "................",
];

export const heart = (): Picture => toned(0xe85878, HEART);

/** What shines on the heart. */
export const heartShine = (): Picture => {
  const out = new Picture(16, 16);
  for (const [x, y] of [
    [11, 3],
    [12, 4],
    [11, 4],
  ] as const)
    out.dot(x, y, 0xffc8d0);
  return out;
};

const ARROW = ["kk.....", "kwkk...", "kwbbkk.", "kwbbbbk", "kwbbbbk", "kwbbkk.", "kwkk...", "kk....."];

export const cursor = (theme: Theme): Picture => toned(theme.legacy ? 0xe86040 : 0xf0a040, ARROW);
export const lucaraCursor = (): Picture =>
  toned(0x70d0d8, [
    "kk........",
    "kwkk......",
    "kwbbkk....",
    "kwbblbkk..",
    "kwbblwlbkk",
    "kwbblwlbkk",
    "kwbblbkk..",
    "kwbbkk....",
    "kwkk......",
    "kk........",
  ]);

const STAR = [
  "......k......",
  ".....kwk.....",
  ".....kwk.....",
  "....kwwgk....",
  ".kkkkwwgkkkk.",
  "kwwwwwwggggdk",
  ".kwwwwwgggdk.",
  "..kwwwwggdk..",
  "..kwwwwggdk..",
  ".kwwwgkgggdk.",
  ".kwwkk.kkgdk.",
  ".kkk.....kkk.",
];

/** Stars of rare creatures, all to be tinted: a whole one, and the two halves of a fusion's. */
export const star = (): Picture => Picture.of(STAR, WHITE);
export const starBack = (): Picture => star().crop(0, 0, 13, 12);
export const starFront = (): Picture => {
  const out = star();
  out.each(0, 0, 13, 12, (x, y) => {
    if (x + y < 12) out.clear(x, y);
  });
  return out;
};

const SMALL_STAR = ["...w...", "...w...", ".wwwgg.", "wwwwggd", ".wwggd.", ".ww.gd.", "ww...dd"];
export const smallStar = (): Picture => Picture.of(SMALL_STAR, WHITE).outlined(WHITE.k).crop(0, 0, 7, 7);
export const smallStarFront = (): Picture => {
  const out = Picture.of(SMALL_STAR, WHITE);
  out.each(0, 0, 7, 7, (x, y) => {
    if (x + y < 6) out.clear(x, y);
  });
  return out;
};

export const owned = (): Picture =>
  Picture.of([".kkkk..", "krwrrk.", "kwrrsk.", "kyyyyk.", "krrssk.", "krssrk.", ".kkkk.."], {
    k: INK,
    r: 0xe05048,
    s: 0xa83038,
    w: 0xffd8c8,
    y: 0xf0c858,
  });

export const eggMove = (): Picture =>
  Picture.of(
    [
      "...kkkk...",
      "..kwwwwk..",
      ".kwwwgwwk.",
      ".kwwggwwk.",
      "kwwgggggwk",
      "kwwwggwwwk",
      "kwwwgwwwdk",
      "kwwwwwwddk",
      ".kwwwdddk.",
      "..kkkkkk..",
    ],
    { k: INK, w: 0xfff4dc, d: 0xd8c0a0, g: 0xe87838 },
  );

export const favorite = (): Picture =>
  toned(0xf06080, [
    ".kkk.kkk..",
    "klwlkbbbk.",
    "klwllbbsk.",
    "kllllbbsk.",
    ".kllbbsk..",
    "..kbbsk...",
    "...ksk....",
    "....k.....",
  ]);

export const passiveGlow = (): Picture => {
  const out = new Picture(18, 14);
  out.each(0, 0, 18, 14, (x, y) => {
    const far = Math.abs(x - 8.5) / 9 + Math.abs(y - 6.5) / 7;
    if (far < 1) out.dot(x, y, far < 0.5 ? 0xb890f0 : 0x8860c8, far < 0.5 ? 200 : 130);
  });
  return out;
};

export const capsule = (): Picture =>
  Picture.of(["....kkk.", "...kwrrk", "..kwrrrk", ".kggrrsk", "kwgggsk.", "kgggdk..", "kggdk...", ".kkk...."], {
    k: INK,
    w: 0xffffff,
    r: 0xe85878,
    s: 0xa83858,
    g: 0xf0ecf4,
    d: 0xb0a8c0,
  });

export const ribbon = (color: number): Picture =>
  toned(color, [
    ".kkkkkk.",
    "klwbbbsk",
    "klbwwbsk",
    "kbwwwwsk",
    "kbbwwssk",
    ".kkkkkk.",
    ".kbkksk.",
    ".kbk.ksk",
    ".kk...kk",
  ]);

/** Two halves of one. */
export const spliced = (): Picture => {
  const out = new Picture(14, 14).oval(7, 7, 7, 7, INK).oval(7, 7, 6, 6, 0xf08858).oval(6, 6, 4.5, 4.5, 0xf8a878);
  const seam = [7, 7, 8, 8, 7, 6, 6, 5, 6, 7, 8, 8, 7, 7];
  out.each(0, 0, 14, 14, (x, y) => {
    if (out.color(x, y) !== INK && out.has(x, y) && x <= seam[y]!) {
      out.dot(x, y, x === seam[y] ? 0xffffff : x + y < 10 ? 0x98e0f8 : 0x58b8e0);
    }
  });
  return out;
};

export const lock = (): Picture =>
  toned(
    0xe0a838,
    [
      ".......kkkkkkkkkk.......",
      "......kggggggggggk......",
      ".....kgggwwwwggggdk.....",
      "....kgggkkkkkkkkggdk....",
      "....kggk........kgdk....",
      "....kggk........kgdk....",
      "....kggk........kgdk....",
      "....kggk........kgdk....",
      "....kggk........kgdk....",
      "..kkkkkkkkkkkkkkkkkkkk..",
      ".kllllllllllllllllllllk.",
      ".klwwbbbbbbbbbbbbbbbbsk.",
      ".klwbbbbbbbbbbbbbbbbbsk.",
      ".klbbbbbbbkkkkbbbbbbbsk.",
      ".klbbbbbbkkkkkkbbbbbbsk.",
      ".klbbbbbbkkkkkkbbbbbbsk.",
      ".klbbbbbbbkkkkbbbbbbbsk.",
      ".klbbbbbbbbkkbbbbbbbbsk.",
      ".klbbbbbbbbkkbbbbbbbbsk.",
      ".klbbbbbbbbkkbbbbbbbbsk.",
      ".klbbbbbbbbbbbbbbbbbbsk.",
      ".kbssssssssssssssssssk..",
      "..kkkkkkkkkkkkkkkkkkkk..",
    ],
    { g: 0xc8c8d8, d: 0x888898 },
  );

export const stop = (): Picture => {
  const out = new Picture(28, 28)
    .oval(14, 14, 14, 14, INK)
    .oval(14, 14, 13, 13, 0xe05048)
    .oval(14, 14, 8.5, 8.5, 0xfff0e4);
  out.each(4, 4, 20, 20, (x, y) => {
    if (Math.abs(x - y) < 3 && Math.hypot(x - 13.5, y - 13.5) < 12) out.dot(x, y, 0xe05048);
  });
  return out;
};

/** The other type's gem, to be tinted. */
export const lucaraMark = (): Picture =>
  Picture.of(
    [
      ".....k.....",
      "....kwk....",
      "...kwwgk...",
      "..kwwwggk..",
      ".kwwwwgggk.",
      "kwwwwwggggk",
      "kwwwwwggggk",
      "kgggggddddk",
      ".kggggdddk.",
      "..kgggddk..",
      "..kgggddk..",
      "...kggdk...",
      "....kgk....",
      ".....k.....",
    ],
    WHITE,
  );

export const orb = (): Picture => {
  const out = new Picture(16, 16).oval(8, 8, 8, 8, 0x184878).oval(8, 8, 7, 7, 0x3888d0).oval(7.5, 7, 5.5, 5, 0x68b8f0);
  out.oval(5.5, 5, 2, 1.6, 0xe8faff).rect(4, 10, 8, 1, 0xb8ecff).rect(6, 12, 5, 1, 0x98d8f8);
  return out;
};

export const saving = (theme: Theme): Picture => {
  const rows = [
    "................",
    ".kkkkkkkkkkkkk..",
    "kbbwwwwwwwbbbbk.",
    "kblwwwwkkwblllbk",
    "kblwwwwkkwblllbk",
    "kblwwwwkkwblllbk",
    "kblwwwwwwwbllsbk",
    "kblllllllllllsbk",
    "kblkkkkkkkkklsbk",
    "kblkwwwwwwwklsbk",
    "kblkwggggggklsbk",
    "kblkwwwwwwwklsbk",
    "kblkwggggggklsbk",
    "kblkwwwwwwwklsbk",
    "kssssssssssssssk",
    ".kkkkkkkkkkkkkk.",
  ];
  return toned(theme.legacy ? 0x5878b8 : 0x48a8a0, rows, { g: 0xa8a0b0 });
};

export const gear = (): Picture => {
  const out = new Picture(32, 32);
  const at = (grow: number, color: number) =>
    out.each(0, 0, 32, 32, (x, y) => {
      const [dx, dy] = [x - 15.5, y - 15.5];
      const r = Math.hypot(dx, dy);
      const tooth = Math.cos(Math.atan2(dy, dx) * 8) > -0.1 ? 14.5 : 11.5;
      if (r < tooth - grow && r > 4 + grow)
        out.dot(x, y, r < 8 ? (dy < 0 ? 0x787888 : 0xd8d8e4) : dx + dy < -4 ? 0xe4e4f0 : color);
    });
  at(0, 0xb0b0c0);
  return out.outlined(INK);
};

const LINK = [
  "..kkkkk..........",
  ".kwwwwwk.........",
  "kwkkkkkwk........",
  "kwk...kwk........",
  "kwk.kkkkkkkk.....",
  "kwkkwwwwwwwwk....",
  ".kwkwkkkkkkkwk...",
  "..kkwk....kkwk...",
  "...kwkk..kwkwk...",
  "....kwwwwwkwwk...",
  ".....kkkkkkkk....",
];
export const link = (): Picture => Picture.of(LINK, { k: INK, w: 0x78d8a0 });
export const unlink = (): Picture => {
  const out = Picture.of(LINK, { k: INK, w: 0xf08870 });
  return out.line(1, 10, 13, 0, 0xffffff).line(2, 10, 14, 0, INK);
};

/** Large signs for ways to sign in, drawn coarse as all else. */
export function provider(name: "google" | "discord"): Picture {
  const rows =
    name === "google"
      ? [
          "....rrrrrr......",
          "..rrrrrrrrrr....",
          ".rrrrr...rrrr...",
          ".rrr......rr....",
          "yyr.............",
          "yyy.............",
          "yyy.....bbbbbbb.",
          "yyy.....bbbbbbb.",
          "yyg.........bbb.",
          ".ggg.......bbb..",
          ".gggg.....gbbb..",
          "..ggggggggggg...",
          "....ggggggg.....",
        ]
      : [
          ".bbbbbbbbbbbbb..",
          "bbbbbbbbbbbbbbb.",
          "bbbbbbbbbbbbbbb.",
          "bbwwbbbbbbbwwbb.",
          "bbwwwbbbbbwwwbb.",
          "bbwwwbbbbbwwwbb.",
          "bbbbbbbbbbbbbbb.",
          "bbbbwbbbbbwbbbb.",
          "bbbbbwwwwwbbbbb.",
          "bbbbbbbbbbbbbbb.",
          ".bbbbbbbbbbbbb..",
          "...bbbb.........",
          "...bb...........",
        ];
  const small = Picture.of(rows, {
    r: 0xe85848,
    y: 0xf0c038,
    g: 0x48b060,
    b: name === "google" ? 0x4888e0 : 0x6870d8,
    w: 0xffffff,
  });
  return enlarged(small, 16);
}

export function enlarged(picture: Picture, by: number): Picture {
  const out = new Picture(picture.w * by, picture.h * by);
  picture.each(0, 0, picture.w, picture.h, (x, y) => {
    if (picture.has(x, y)) out.rect(x * by, y * by, by, by, picture.color(x, y), picture.get(x, y) & 255);
  });
  return out;
}

/** Blinks where the player should go on. */
export function prompt(theme: Theme): Readonly<Record<string, Picture>> {
  const rows = ["kkkkkkkkk", "klwbbbbsk", ".klbbbsk.", "..klbsk..", "...kbk...", "....k...."];
  return Object.fromEntries(
    [0, 1, 2, 1].map((down, i) => [
      String(i + 1),
      new Picture(9, 9).draw(toned(theme.legacy ? 0xd05848 : 0xf0a040, rows), 0, down),
    ]),
  );
}

/** Rare creatures of the three grades, to be tinted: one star, two, three. */
export const rareIcons = (): Readonly<Record<string, Picture>> =>
  Object.fromEntries(
    [0, 1, 2].map((grade) => {
      const out = new Picture(15, 14);
      out.draw(star(), 1, 1);
      if (grade > 0) out.draw(smallStar(), 0, 7);
      if (grade > 1) out.draw(smallStar(), 8, 7);
      return [String(grade), out];
    }),
  );

/** A key to press, for the summary's pages. */
export const keyPrompt = (letter: string): Picture => {
  const out = new Picture(11, 11).plate(0, 0, 11, 11, 2, INK).plate(1, 1, 9, 8, 1, 0xf8f4ec).rect(1, 8, 9, 1, 0xb0a8b8);
  out.write(TINY, 4, 7, letter, 0x484058);
  return out;
};
