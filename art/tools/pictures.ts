import { BIOMES } from "../scenery/biomes";
import { prop, PROPS } from "../scenery/props";
import { background, stand } from "../scenery/scene";
import { OTHER_PICTURES, OTHER_SHEETS, PICTURES, SHEETS } from "../ui/list";
import { Picture } from "../ui/picture";
import { EVENING, PAPER } from "../ui/theme";
import { keepPicture } from "./sheet";

// Lays pictures side by side to be looked at: pictures.ts <ui|legacy|other|arenas> [words in the name] [scale] [name]
const [group = "ui", word = "", scale = "3", name = "pictures"] = process.argv.slice(2);
const named = (name: string) => name.includes(word);

function collect(): Picture[] {
  if (group === "arenas") {
    return Object.keys(BIOMES)
      .filter(named)
      .map((name) => {
        const out = background(name).draw(stand(name, false), 0, 0);
        for (const i of PROPS[name] ? ([2, 0, 1] as const) : []) out.draw(prop(name, i), 0, 0);
        return out.draw(stand(name, true), 0, 0).crop(0, 0, 320, 132);
      });
  }
  const theme = group === "legacy" ? PAPER : EVENING;
  const [pictures, sheets] = group === "other" ? [OTHER_PICTURES, OTHER_SHEETS] : [PICTURES, SHEETS];
  return [
    ...Object.entries(pictures).flatMap(([name, draw]) => (named(name) ? [draw(theme)] : [])),
    ...Object.entries(sheets).flatMap(([name, draw]) => (named(name) ? Object.values(draw(theme)) : [])),
  ];
}

const size = Number(scale);
const places: { picture: Picture; x: number; y: number }[] = [];
let [x, y, tall] = [6, 6, 0];
for (const picture of collect()) {
  if (x > 6 && x + picture.w * size > 1440) {
    [x, y, tall] = [6, y + tall + 6, 0];
  }
  places.push({ picture, x, y });
  x += picture.w * size + 6;
  tall = Math.max(tall, picture.h * size);
}
const sheet = new Picture(1446, y + tall + 6).rect(0, 0, 1446, y + tall + 6, 0x88b8a0);
for (const { picture, x: left, y: top } of places) {
  picture.each(0, 0, picture.w, picture.h, (i, j) => {
    if (picture.has(i, j)) sheet.rect(left + i * size, top + j * size, size, size, picture.color(i, j));
  });
}
keepPicture(name, sheet.png());
