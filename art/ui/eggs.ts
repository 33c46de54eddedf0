import { ramp } from "../color";
import { Rng } from "../random";
import { Ink } from "../sculpt";
import { Picture } from "./picture";
import type { Frames } from "./sheet";
import { solid } from "./solid";

/** Shell and spots of an egg by its key: the four tiers, and the one egg that stands apart. */
const EGGS = {
  "0": [0xf0ecdc, 0x78b868],
  "1": [0xc8e0f8, 0x4888d8],
  "2": [0xf8e8a0, 0xe88830],
  "3": [0xf0c8f0, 0xc838a8],
  tullow: [0xf0c8a8, 0x705040],
} as const satisfies Readonly<Record<string, readonly [number, number]>>;

const KEYS = Object.keys(EGGS) as readonly (keyof typeof EGGS)[];

function egg(key: keyof typeof EGGS, size: number, scale: number): Picture {
  const [body, accent] = EGGS[key];
  return solid(
    size,
    { body, accent },
    (s, j) =>
      s.ball(j, [0, -1, 0], [8, 10.5, 8], {
        paint: (u, v) => {
          if (key === "3") return Math.abs(Math.sin(u * 3.2 + Math.sin(v * 5))) < 0.26 ? Ink.ACCENT : undefined;
          if (key === "tullow") return Math.abs(v - 0.1 - Math.sin(u * 9) * 0.14) < 0.16 ? Ink.ACCENT : undefined;
          return Math.sin(u * 5 + 2) * Math.cos(v * 5.2) > 0.5 ? Ink.ACCENT : undefined;
        },
      }),
    scale,
    4,
  );
}

export const eggs = (): Frames => Object.fromEntries(KEYS.map((key) => [`egg_${key}`, egg(key, 56, 2.3)]));
export const eggIcons = (): Frames => Object.fromEntries(KEYS.map((key) => [key, egg(key, 32, 1.3)]));

/** Cracks that grow over the egg, from a first line to a broken shell. */
export function cracks(): Frames {
  const rng = new Rng("cracks");
  const lines: [number, number][][] = Array.from({ length: 7 }, (_, i) => {
    let [x, y] = i === 0 ? [28, 6] : [12 + rng.int(32), 12 + rng.int(24)];
    return Array.from({ length: 6 }, (__, n): [number, number] => {
      const here: [number, number] = [x, y];
      x += (n % 2 ? -1 : 1) * (3 + rng.int(5));
      y += 2 + rng.int(4);
      return here;
    });
  });
  return Object.fromEntries(
    [1, 2, 4, 5, 7].map((count, frame) => {
      const out = new Picture(56, 56);
      for (const line of lines.slice(0, count)) {
        for (let i = 1; i < line.length; i++) {
          const [[x0, y0], [x1, y1]] = [line[i - 1]!, line[i]!];
          if (Math.hypot((x1 - 28) / 18, (y1 - 30) / 23) > 0.95) break;
          out.line(x0, y0 + 1, x1, y1 + 1, 0xfffcf0).line(x0, y0, x1, y1, 0x504048);
          if (frame > 2) out.line(x0 + 1, y0, x1 + 1, y1, 0x504048);
        }
      }
      return [String(frame), out];
    }),
  );
}

export function shards(): Frames {
  const shapes = [
    [".kkk..", "kllbk.", "klbbsk", ".kbssk", "..kkk."],
    ["..kk..", ".klbk.", "klbbsk", ".kkssk", "...kk."],
    ["kkkk.", "klbbk", ".kbsk", "..kk."],
    [".kk.", "klbk", "kbsk", ".kk."],
  ];
  return Object.fromEntries(
    KEYS.slice(0, 4).flatMap((key) => {
      const [line, , shade, base, light] = ramp(EGGS[key][0]) as [number, number, number, number, number];
      return shapes.map((rows, i) => [`${key}_${i}`, Picture.of(rows, { k: line, l: light, b: base, s: shade })]);
    }),
  );
}

/** Light that breaks out of the egg over the whole screen. */
export function lightRays(): Frames {
  return Object.fromEntries(
    [0, 1, 2, 3].map((frame) => {
      const out = new Picture(320, 180);
      const reach = [60, 120, 190, 240][frame]!;
      out.each(0, 0, 320, 180, (x, y) => {
        const [dx, dy] = [x - 156, y - 90];
        const far = Math.hypot(dx, dy);
        const ray = Math.cos(Math.atan2(dy, dx) * 9 + frame * 0.5);
        if (far < 18 + frame * 6 || (ray > 0.2 && far < reach)) {
          out.dot(
            x,
            y,
            ray > 0.55 || far < 30 ? 0xffffff : 0xfff4b8,
            Math.round(255 * Math.max(0.25, 1 - far / (reach + 30))),
          );
        }
      });
      return [String(frame), out];
    }),
  );
}

const MACHINES = { move: 0x4888d0, legendary: 0xd8a030, shiny: 0xd868a8 } as const;
export const MACHINE_NAMES = Object.keys(MACHINES) as readonly (keyof typeof MACHINES)[];

/** The size that all layers of an egg machine share; it stands around x 160. */
const [W, H] = [320, 162];

/** The glass dome on the case: the middle of its foot, and how far it reaches. */
const DOME = { x: 160, y: 37, width: 54, height: 30 };

/** What can be seen through the dome. */
export function machineEggs(): Picture {
  const out = new Picture(W, H);
  const rng = new Rng("machine");
  out.oval(DOME.x, DOME.y, DOME.width + 1, DOME.height + 1, 0x383050);
  for (let row = 0; row < 3; row++) {
    for (let i = 0; i < 10; i++) {
      const [x, y] = [108 + i * 11 + (row % 2) * 5 + rng.int(3), 19 + row * 8 + rng.int(3)];
      if (Math.hypot((x - DOME.x) / (DOME.width - 6), (y - DOME.y) / (DOME.height - 7)) < 1)
        out.draw(egg(rng.pick(KEYS.slice(0, 4)), 18, 0.62), x - 9, y - 9);
    }
  }
  return out;
}

/** The dome's rim, a sign for its name at y 46, and the case with an opening at (115, 73) and a place for the knob at (191, 89). */
export function machine(name: keyof typeof MACHINES): Picture {
  const [line, deep, shade, base, light, shine] = ramp(MACHINES[name]) as [
    number,
    number,
    number,
    number,
    number,
    number,
  ];
  const out = new Picture(W, H);
  [line, light, light, line].forEach((color, i) =>
    out.oval(DOME.x, DOME.y, DOME.width + 4 - i, DOME.height + 4 - i, color),
  );
  out.each(100, 0, 120, DOME.y, (x, y) => {
    if (Math.hypot((x + 0.5 - DOME.x) / DOME.width, (y + 0.5 - DOME.y) / DOME.height) <= 1) out.clear(x, y);
  });
  out
    .plate(94, 36, 132, 112, 4, line)
    .plate(95, 37, 130, 110, 3, light)
    .plate(96, 38, 129, 109, 3, shade)
    .rect(97, 39, 126, 106, base);
  out.plate(100, 38, 120, 17, 3, line).plate(101, 39, 118, 15, 2, 0xf8f4e4).rect(103, 51, 114, 2, 0xdcd0b8);
  out.rect(97, 58, 126, 2, shade).rect(97, 60, 126, 1, light);
  // The opening is cut out, so that what lies behind shows.
  out.plate(111, 69, 34, 36, 3, line).plate(112, 70, 32, 34, 2, shine).rect(115, 73, 26, 28, deep);
  out.clear(115, 73, 26, 28);
  out.oval(191, 89, 18, 18, line).oval(191, 89, 17, 17, shade).oval(190, 88, 14, 14, deep);
  for (let i = 0; i < 5; i++)
    out.plate(108 + i * 22, 122, 16, 12, 2, line).plate(109 + i * 22, 123, 14, 10, 1, i % 2 ? light : shine);
  return out.rect(97, 141, 126, 4, shade).rect(90, 146, 140, 4, line).rect(91, 147, 138, 3, deep);
}

/** Shine on the dome, drawn half clear by the game. */
export function glass(): Picture {
  const out = new Picture(W, H);
  out.each(100, 0, 120, DOME.y - 1, (x, y) => {
    const [u, v] = [(x - DOME.x) / DOME.width, (y - DOME.y) / DOME.height];
    if (u * u + v * v > 1) return;
    const stripe = (x + y) % 46;
    out.dot(
      x,
      y,
      u + v < -1.2 ? 0xffffff : stripe < 7 ? 0xe8f8ff : 0xa8d0e8,
      u + v < -1.2 ? 255 : stripe < 7 ? 200 : 90,
    );
  });
  return out;
}

export const knob = (): Picture => {
  const out = new Picture(27, 27)
    .oval(13.5, 13.5, 13, 13, 0x383048)
    .oval(13.5, 13.5, 12, 12, 0xe8e0f0)
    .oval(13.5, 14.5, 11, 11, 0xb8acc8);
  return out.plate(9, 2, 9, 23, 2, 0x383048).plate(10, 3, 7, 21, 1, 0xe85858).rect(11, 4, 2, 18, 0xf8a090);
};

/** A lid that slides up into the case. */
export const hatch = (): Frames =>
  Object.fromEntries(
    [0, 9, 19, 28].map((up, i) => {
      const out = new Picture(26, 28);
      out.draw(
        new Picture(26, 28)
          .rect(0, 0, 26, 28, 0xc8d8e8)
          .rect(0, 0, 26, 2, 0xf4fcff)
          .rect(2, 6, 22, 1, 0x98a8c0)
          .rect(2, 14, 22, 1, 0x98a8c0)
          .rect(9, 22, 8, 3, 0x586080),
        0,
        -up,
      );
      return [`${i + 1}.png`, out];
    }),
  );

export const underlay = (name: keyof typeof MACHINES): Frames => {
  const [, deep, shade] = ramp(MACHINES[name]) as [number, number, number];
  const draw = (open: boolean): Picture => {
    const out = new Picture(26, 28).rect(0, 0, 26, 28, 0x201828);
    return open ? out.rect(0, 20, 26, 8, deep).rect(0, 20, 26, 1, shade) : out.rect(0, 24, 26, 4, deep);
  };
  return { default: draw(false), open_hatch: draw(true) };
};
