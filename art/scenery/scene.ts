import { Rng } from "../random";
import { Picture, weave } from "../ui/picture";
import { BIOMES } from "./biomes";
import { ground, H, HORIZON } from "./ground";
import { blend, W } from "./paint";
import { platform } from "./platforms";

export function sky(out: Picture, top: number, bottom: number, down: number): void {
  const steps = 7;
  const bands = Array.from({ length: steps + 1 }, (_, i) => blend(top, bottom, Math.min(1, i / (steps - 1))));
  for (let y = 0; y < down; y++) {
    const at = (y / down) * (steps - 1);
    for (let x = 0; x < out.w; x++) out.dot(x, y, bands[Math.floor(at) + (weave(x, y, (at % 1) * 3 - 1) ? 1 : 0)]!);
  }
}

export function background(name: string): Picture {
  const biome = BIOMES[name]!;
  const rng = new Rng(`arena/${name}`);
  const out = new Picture(W, H);
  sky(out, biome.sky[0], biome.sky[1], HORIZON + 4);
  for (const [paint, color] of biome.far) paint(out, HORIZON, color, rng);
  ground(out, biome, biome.sky[1], rng);
  for (const [paint, color] of biome.near ?? []) paint(out, HORIZON, color, rng);
  return out;
}

export const stand = (name: string, player: boolean, glow = 0): Picture =>
  platform(name, BIOMES[name]!, BIOMES[name]!.stand, player, glow);
