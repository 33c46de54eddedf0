import { ramp } from "../color";
import { Pixels } from "../pixels";
import { Rng } from "../random";
import { LAYERS, type LayerName, sky } from "./layers";

type Cover = "grass" | "stones" | "snow" | "waves" | "tiles" | "cracks" | "flowers";

export interface Biome {
  sky: readonly [number, number];
  /** From far to near, each with its colour. */
  layers: readonly (readonly [LayerName, number])[];
  ground: number;
  cover: Cover;
  /** Colour of what grows or lies on the ground. */
  detail: number;
}

/** Every biome's look, by the name its pictures carry. */
export const BIOMES: Record<string, Biome> = {
  plains: {
    sky: [0x58a8e8, 0xc8ecf8],
    layers: [
      ["clouds", 0xf0f6fa],
      ["mountains", 0x88a8c0],
      ["hills", 0x70b868],
    ],
    ground: 0x88c860,
    cover: "grass",
    detail: 0x58a048,
  },
  forest: {
    sky: [0x3c8c78, 0xa8d8a0],
    layers: [
      ["canopy", 0x3c7858],
      ["canopy", 0x4c9848],
    ],
    ground: 0x68984c,
    cover: "grass",
    detail: 0x3c7038,
  },
  beach: {
    sky: [0x48a0e8, 0xd8f4f8],
    layers: [
      ["clouds", 0xfafafa],
      ["sea", 0x3c98d0],
    ],
    ground: 0xf0d898,
    cover: "stones",
    detail: 0xd0a868,
  },
  mountain: {
    sky: [0x6890c8, 0xe0e4f0],
    layers: [
      ["clouds", 0xf4f4f8],
      ["mountains", 0x8888a8],
      ["hills", 0x988870],
    ],
    ground: 0xa89478,
    cover: "stones",
    detail: 0x786858,
  },
  cave: {
    sky: [0x282030, 0x403448],
    layers: [["cave", 0x786070]],
    ground: 0x6c5868,
    cover: "cracks",
    detail: 0x483848,
  },
  desert: {
    sky: [0x68b0d8, 0xf8e4b8],
    layers: [["dunes", 0xe0b068]],
    ground: 0xe8c078,
    cover: "waves",
    detail: 0xc89050,
  },
  snowy_forest: {
    sky: [0x7898c8, 0xe4ecf8],
    layers: [
      ["mountains", 0xa8b8d8],
      ["pines", 0x487890],
    ],
    ground: 0xe0ecf8,
    cover: "snow",
    detail: 0xa8c0e0,
  },
  meadow: {
    sky: [0xf0a0b0, 0xfff0d0],
    layers: [
      ["clouds", 0xfff0f0],
      ["hills", 0x98c070],
      ["canopy", 0xe890a8],
    ],
    ground: 0xa0d068,
    cover: "flowers",
    detail: 0xf078a0,
  },
  volcano: {
    sky: [0x401828, 0xe06838],
    layers: [["mountains", 0x683840]],
    ground: 0x785050,
    cover: "cracks",
    detail: 0xf07030,
  },
  metropolis: {
    sky: [0x4878b8, 0xf0d0b8],
    layers: [
      ["clouds", 0xf8e8e0],
      ["city", 0x7888a8],
    ],
    ground: 0xa8a8b0,
    cover: "tiles",
    detail: 0x808090,
  },
  laboratory: {
    sky: [0x405060, 0x607080],
    layers: [["hall", 0x7898a8]],
    ground: 0x98a8b0,
    cover: "tiles",
    detail: 0x68808c,
  },
  space: {
    sky: [0x100c28, 0x382860],
    layers: [["stars", 0xa888d8]],
    ground: 0x584878,
    cover: "cracks",
    detail: 0xb088f0,
  },
};

const W = 320;
const H = 132;
const HORIZON = 56;

/** What lies on the ground: small near the horizon, large in front. */
function strew(
  img: Pixels,
  biome: Biome,
  rng: Rng,
  inside: (x: number, y: number) => boolean,
  top: number,
  bottom: number,
  amount: number,
): void {
  const g = ramp(biome.ground, 0.7).map((c) => img.color(c));
  const d = ramp(biome.detail, 0.8).map((c) => img.color(c));
  const put = (x: number, y: number, c: number) => inside(x, y) && img.set(x, y, c);
  for (let n = 0; n < amount; n++) {
    const far = rng.next() ** 0.7;
    const y = Math.round(top + far * (bottom - top));
    const x = rng.int(W);
    const k = 1 + Math.round(far * 2.4);
    switch (biome.cover) {
      case "grass":
      case "flowers":
        for (let i = 0; i < k + 1; i++) {
          const lean = i - k / 2;
          for (let h = 0; h <= k + (i % 2); h++) {
            put(
              Math.round(x + i * 2 + (lean * h) / 4),
              y - h,
              biome.cover === "grass" ? d[h > k - 1 ? 4 : 3] : g[h > k - 1 ? 4 : 2],
            );
          }
        }
        if (biome.cover === "flowers" && rng.chance(0.5)) {
          for (const [a, b] of [
            [0, -1],
            [1, 0],
            [-1, 0],
            [0, 1],
          ]) {
            put(x + a, y - k - 2 + b, d[4]);
          }
          put(x, y - k - 2, d[5]);
        }
        break;
      case "stones":
        for (let i = 0; i < k * 2 + 1; i++) {
          put(x + i, y, d[2]);
          put(x + i, y - 1, i < k ? d[4] : d[3]);
          if (k > 1 && i > 0 && i < k * 2) {
            put(x + i, y - 2, d[4]);
          }
        }
        break;
      case "snow":
      case "waves":
        for (let i = 0; i < 4 + k * 5; i++) {
          put(
            x + i,
            y + Math.round(Math.sin(i / (k * 2)) * 0.7),
            biome.cover === "snow" ? (i % 7 === 0 ? g[5] : d[4]) : d[3],
          );
        }
        break;
      case "cracks":
        for (let i = 0, cy = y; i < 3 + k * 3; i++) {
          put(x + i, cy, d[3]);
          cy += rng.pick([-1, 0, 0, 1]);
        }
        break;
      default:
    }
  }
  if (biome.cover === "tiles") {
    for (let y = top; y < bottom; y++) {
      const far = (y - top) / 76;
      const row = Math.abs((Math.sqrt(far) * 9) % 1) < 0.05 + 0.02 / (far + 0.1);
      for (let x = 0; x < W; x++) {
        const across = (x - 160) / (22 + far * 40);
        if (row || Math.abs(across - Math.round(across)) < 0.018) {
          put(x, y, d[3]);
        }
      }
    }
  }
}

export function drawBackground(name: string): Pixels {
  const biome = BIOMES[name];
  const rng = new Rng(`arena/${name}`);
  const img = new Pixels(W, H);
  sky(img, biome.sky[0], biome.sky[1], HORIZON + 4);
  for (const [layer, color] of biome.layers) {
    LAYERS[layer](img, HORIZON, color, rng);
  }
  const [, , shade, base, light] = ramp(biome.ground, 0.55).map((c) => img.color(c));
  for (let y = HORIZON; y < H; y++) {
    // Broad bands that widen towards the viewer.
    const band = Math.sin(Math.sqrt(y - HORIZON + 1) * 2.6);
    img.fill(0, y, W, 1, y === HORIZON ? shade : band > 0.55 ? light : base);
  }
  strew(img, biome, rng, (_x, y) => y > HORIZON, HORIZON + 2, H, 210);
  return img;
}

/** The ground a side stands on, drawn where it belongs in the field. */
export function drawPlatform(name: string, player: boolean): Pixels {
  const biome = BIOMES[name];
  const rng = new Rng(`platform/${name}/${player}`);
  const img = new Pixels(W, H);
  const [cx, cy, rx, ry] = player ? [104, 134, 100, 22] : [236, 82, 66, 13];
  const [line, deep, shade, base, light, shine] = ramp(biome.ground, 0.9).map((c) => img.color(c));
  const rough = Array.from({ length: 64 }, () => rng.range(-0.03, 0.03));
  const reach = (x: number, y: number): number => {
    const a = Math.atan2((y - cy) / ry, (x - cx) / rx);
    return Math.hypot((x - cx) / rx, (y - cy) / ry) + rough[Math.floor(((a + Math.PI) / 6.2832) * 63.9)];
  };
  const thick = player ? 7 : 5;
  for (let y = 0; y < H; y++) {
    for (let x = 0; x < W; x++) {
      if (reach(x, y) < 1) {
        const r = reach(x, y);
        img.set(x, y, r > 0.93 ? shine : r > 0.8 ? light : r > 0.5 ? base : r > 0.42 ? light : base);
      } else if (reach(x, y - thick) < 1 && y > cy - 2) {
        img.set(x, y, reach(x, y - thick + 2) >= 1 ? line : (x + y) % 9 < 3 ? deep : shade);
      }
    }
  }
  strew(img, biome, rng, (x, y) => reach(x, y) < 0.97, cy - ry, Math.min(H, cy + ry), biome.cover === "tiles" ? 0 : 70);
  return img;
}
