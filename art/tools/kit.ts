import { writeFileSync } from "node:fs";
import { TYPE_COLOR } from "../creature/colors";
import type { TypeName } from "../creature/species";
import { drawBall, drawTypeIcon, drawWindow, stretch } from "../ui/kit";
import { BURSTS, drawBurst } from "../ui/bursts";
import { drawItem, KINDS } from "../ui/items";
import { Canvas } from "./canvas";

const canvas = new Canvas(1200, 1000, 0x88b8a0);
const frames = [
  [0xdd5748, 0x7e4955],
  [0x48ddaa, 0x4d7574],
  [0xc5c5c5, 0x766d7e],
  [0xebc07c, 0x836c66],
  [0xe8e8e8, 0x919191],
];
frames.forEach(([light, dark], i) => canvas.draw(stretch(drawWindow(light, dark), 72, 40), 12 + i * 236, 12, 3));
[
  [0xd52929, 0xf0c858],
  [0x3878c8, 0xe8e8f0],
  [0x303038, 0xf0c030],
  [0x7848b0, 0xf08098],
  [0x389868, 0xf0f0d0],
].forEach(([c, band], i) =>
  (["shut", "opening", "open"] as const).forEach((state, k) =>
    canvas.draw(drawBall(c, band, state), 12 + i * 236 + k * 74, 160, 3),
  ),
);
(Object.keys(TYPE_COLOR) as TypeName[]).forEach((t, i) =>
  canvas.draw(drawTypeIcon(t), 12 + (i % 9) * 130, 270 + Math.floor(i / 9) * 60, 4),
);
(Object.keys(KINDS) as (keyof typeof KINDS)[]).forEach((kind, i) => {
  const [a, b] = [
    [0xd85070, 0xf0c050],
    [0x5088e0, 0x50a058],
    [0x9060d0, 0x50d0c0],
    [0x40b8a8, 0xe0b040],
    [0xf088b0, 0x60b0e0],
    [0xe07040, 0xf8d878],
    [0xf0c848, 0xc88828],
    [0xf0ecd8, 0x70b868],
  ][i];
  canvas.draw(drawItem(kind, a, b), 12 + i * 148, 396, 3);
});
(Object.keys(BURSTS) as (keyof typeof BURSTS)[]).forEach((name, i) =>
  canvas.draw(drawBurst(name, [0xe86830, 0x4890e0, 0xf0c030, 0xc0c8d8, 0x70c8d8][i]), 12, 505 + i * 98, 1),
);
writeFileSync("out/kit.png", canvas.png());
