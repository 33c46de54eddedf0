import { drawPeople } from "../people/draw";
import { LOOKS } from "../people/looks";
import { Canvas } from "./canvas";
import { keepPicture } from "./sheet";

// people.ts [first name or number] [how many] [scale] [across] [view] [name]: people side by side.
const [from = "0", count = "24", scale = "2", across = "6", view = "front", name = "people"] = process.argv.slice(2);
const names = [...LOOKS.keys()];
const first = Number.isNaN(Number(from)) ? names.indexOf(from) : Number(from);
const shown = names.slice(first, first + Number(count));
const k = Number(scale);
const n = Number(across);
const t0 = performance.now();
const canvas = new Canvas(96 * n * k, 96 * Math.ceil(shown.length / n) * k);
shown.forEach((name, i) => {
  try {
    const [img] = drawPeople(LOOKS.get(name)!, view as "front" | "back");
    canvas.draw(img!, (i % n) * 96 * k, Math.floor(i / n) * 96 * k, k);
  } catch (error) {
    console.log(name, String(error));
  }
});
console.log(shown.join(" "), ((performance.now() - t0) / shown.length).toFixed(1), "ms a drawing");
keepPicture(name, canvas.png());
