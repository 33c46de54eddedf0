import { deltaRgb } from "../../core/colors";

const OPAQUE = 255;

/** Up to two colours of a picture: the most frequent one, and the one that is both frequent and unlike it. Black is left out. */
export function getMainColors(pixels: Uint8ClampedArray): number[][] {
  const counts = new Map<string, number>();
  for (let i = 0; i < pixels.length; i += 4) {
    const color = pixels.subarray(i, i + 3);
    if (color.some((channel) => channel > 0)) {
      const key = color.join();
      counts.set(key, (counts.get(key) ?? 0) + 1);
    }
  }
  const colors = [...counts].map(([key, count]) => ({ rgb: key.split(",").map(Number), count }));
  const first = pick(colors, ({ count }) => count);
  const second = first && pick(colors, ({ rgb, count }) => count * deltaRgb(first.rgb, rgb));
  return [...new Set([first, second])].flatMap((color) => (color ? [[...color.rgb, OPAQUE]] : []));
}

function pick<T>(items: T[], value: (item: T) => number): T | undefined {
  return items.reduce<T | undefined>((best, item) => (!best || value(item) > value(best) ? item : best), undefined);
}
