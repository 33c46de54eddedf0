import { writeFileSync } from "node:fs";
import { drawCreature } from "../creature/draw";
import { roster } from "../creature/roster";
import { BIOMES, drawBackground, drawPlatform } from "../scenery/arena";
import { Canvas } from "./canvas";

const names = Object.keys(BIOMES);
const scale = 2;
const canvas = new Canvas(3 * 324 * scale, Math.ceil(names.length / 3) * 136 * scale, 0x202028);
const cast = roster(400);
const t = performance.now();
names.forEach((name, i) => {
  const x = (i % 3) * 324 * scale;
  const y = Math.floor(i / 3) * 136 * scale;
  for (const img of [drawBackground(name), drawPlatform(name, false), drawPlatform(name, true)]) {
    canvas.draw(img, x, y, scale);
  }
  const [foe] = drawCreature(cast[i * 17 + 7], "front");
  const [own] = drawCreature(cast[i * 23 + 4], "back");
  canvas.draw(foe, x + (236 - 48) * scale, y + (84 - 92) * scale, scale);
  canvas.draw(own.crop(0, 0, 96, 76), x + (106 - 48) * scale, y + (148 - 92) * scale, scale);
});
console.log(`${names.length} arenas: ${(performance.now() - t).toFixed(0)} ms`);
writeFileSync("out/arenas.png", canvas.png());
