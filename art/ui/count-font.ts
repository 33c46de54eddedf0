import { numbers } from "./hud";
import { Picture } from "./picture";
import { EVENING } from "./theme";

const SIGNS: Readonly<Record<string, readonly string[]>> = {
  x: ["......", "......", "##.##.", ".###..", "..#...", ".###..", "##.##."],
  "+": ["......", "..#...", "..#...", "#####.", "..#...", "..#...", "......"],
  "-": ["......", "......", "......", "#####.", "......", "......", "......"],
};

/** White digits with a dark rim, for how many of an item there are. */
function glyphs(): [letter: string, picture: Picture][] {
  const digits = Object.entries(numbers(EVENING, false)).map(([letter, picture]): [string, Picture] => {
    const bare = new Picture(8, 9);
    picture.each(0, 0, 8, 8, (x, y) => {
      if (picture.color(x, y) === 0xf8f4ec) bare.dot(x + 1, y + 1, 0xffffff);
    });
    return [letter, bare.outlined(0x282030, true)];
  });
  const signs = Object.entries(SIGNS).map(([letter, rows]): [string, Picture] => [
    letter,
    new Picture(8, 9).draw(Picture.of(rows, { "#": 0xffffff }), 1, 1).outlined(0x282030, true),
  ]);
  return [...digits, ...signs];
}

export function countFontPicture(): Picture {
  const all = glyphs();
  const out = new Picture(all.length * 9, 9);
  all.forEach(([, picture], i) => out.draw(picture, i * 9, 0));
  return out;
}

/** The letters' places, in the form that bitmap letters are described in. */
export function countFontMap(): string {
  const chars = glyphs().map(
    ([letter], i) =>
      `<char id="${letter.codePointAt(0)}" x="${i * 9}" y="0" width="8" height="9" xoffset="0" yoffset="1" xadvance="7" page="0" chnl="15"/>`,
  );
  return [
    `<?xml version="1.0"?>`,
    `<font><info face="item-count" size="11"/><common lineHeight="11" base="9" scaleW="${chars.length * 9}" scaleH="9" pages="1"/>`,
    `<pages><page id="0" file="item-count.png"/></pages>`,
    `<chars count="${chars.length}">${chars.join("")}</chars></font>`,
  ].join("\n");
}
