import { writeFileSync } from "node:fs";
import { drawCreature } from "../creature/draw";
import { roster } from "../creature/roster";
import { Canvas } from "./canvas";

// zoom.ts <number in the cast>…: front and back, large.
const picks = process.argv.slice(2).map(Number);
const cast = roster(1087);
const canvas = new Canvas(picks.length * 96 * 4, 96 * 4 * 2);
picks.forEach((p, i) => {
  canvas.draw(drawCreature(cast[p], "front")[0], i * 96 * 4, 0, 4);
  canvas.draw(drawCreature(cast[p], "back")[0], i * 96 * 4, 96 * 4, 4);
});
writeFileSync("out/zoom.png", canvas.png());
