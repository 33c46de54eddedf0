import { deltaRgb, rgbToHsv } from "../../../core/colors";

/** Red, green, blue and alpha. */
export type Color = readonly number[];

interface Counted {
  color: Color;
  count: number;
}

const MAX_COLORS = 4;
const HUE_RANGE = 30;

/** Up to four colours that stand for all of these, with how many each stands for: the widest group is split in two. */
export function quantize(colors: readonly Color[]): Counted[] {
  let groups: Color[][] = [[...colors]];
  while (groups.length < MAX_COLORS) {
    const widest = groups
      .map((group) => ({ group, ...widestChannel(group) }))
      .reduce((best, other) => (other.width * other.group.length > best.width * best.group.length ? other : best));
    if (widest.width === 0) {
      break;
    }
    const { group, channel, middle } = widest;
    groups = [
      ...groups.filter((other) => other !== group),
      group.filter((color) => color[channel]! <= middle),
      group.filter((color) => color[channel]! > middle),
    ];
  }
  return groups.map((group) => ({ color: mean(group.map((color) => ({ color, count: 1 }))), count: group.length }));
}

function widestChannel(group: Color[]): { channel: number; width: number; middle: number } {
  const channels = [0, 1, 2].map((channel) => {
    let low = 255;
    let high = 0;
    let sum = 0;
    for (const color of group) {
      low = Math.min(low, color[channel]!);
      high = Math.max(high, color[channel]!);
      sum += color[channel]!;
    }
    // Never the highest, so that both halves get some.
    return { channel, width: high - low, middle: Math.min(Math.floor(sum / group.length), high - 1) };
  });
  return channels.reduce((best, other) => (other.width > best.width ? other : best));
}

function mean(colors: Counted[]): Color {
  const total = colors.reduce((sum, { count }) => sum + count, 0);
  const channels = [0, 1, 2].map((channel) =>
    Math.round(colors.reduce((sum, { color, count }) => sum + color[channel]! * count, 0) / total),
  );
  return [...channels, colors.at(-1)!.color[3] ?? 255];
}

/** Colours of one hue become one; the most frequent come first. */
export function mergeByHue(palette: Counted[]): Color[] {
  const byCount = (a: Counted, b: Counted): number => b.count - a.count;
  let colors = palette.toSorted(byCount);
  for (;;) {
    const leaders = new Map<Counted, Counted>();
    colors.forEach((color, i) => {
      const leader = colors.slice(0, i).find((other) => hasSameHue(other.color, color.color));
      if (leader) {
        leaders.set(color, leader);
      }
    });
    if (leaders.size === 0) {
      return colors.map(({ color }) => color);
    }
    const left = new Set(colors);
    for (const follower of [...leaders.keys()].toReversed()) {
      const leader = leaders.get(follower)!;
      if (left.has(leader) && left.has(follower)) {
        left.delete(leader);
        left.delete(follower);
        left.add({ color: mean([leader, follower]), count: leader.count + follower.count });
      }
    }
    colors = [...left].toSorted(byCount);
  }
}

function hasSameHue(a: Color, b: Color): boolean {
  const hue = ([red, green, blue]: Color): number => rgbToHsv(red!, green!, blue!)[0];
  const difference = Math.abs(hue(a) - hue(b));
  return difference < HUE_RANGE || difference >= 360 - HUE_RANGE;
}

/** Each colour of the base leans towards the partner's colour of the same rank, the more the purer it is. */
export function blendPalette(colors: readonly Color[], base: Color[], partner: Color[]): Color[] {
  return colors.map((color) => {
    const distances = base.map((other) => deltaRgb(color, other));
    const distance = Math.min(...distances);
    const rank = Math.min(distances.indexOf(distance), partner.length - 1);
    if (distance >= 255) {
      return color;
    }
    const share = (distance / 255) ** 3;
    const mixed = [0, 1, 2].map((i) => Math.round(color[i]! * share + partner[rank]![i]! * (1 - share)));
    return [...mixed, color[3]!];
  });
}
