/** Part of the picture, in its pixels. As for the graphics card, y grows upwards. */
export interface Area {
  left: number;
  bottom: number;
  right: number;
  top: number;
}

/** What beginning an area anew costs, in pixels drawn. */
const COST_OF_ONE = 15_000;

export const sizeOf = ({ left, bottom, right, top }: Area): number =>
  Math.max(right - left, 0) * Math.max(top - bottom, 0);

export const overlap = (one: Area, other: Area): Area => ({
  left: Math.max(one.left, other.left),
  bottom: Math.max(one.bottom, other.bottom),
  right: Math.min(one.right, other.right),
  top: Math.min(one.top, other.top),
});

const unite = (one: Area, other: Area): Area => ({
  left: Math.min(one.left, other.left),
  bottom: Math.min(one.bottom, other.bottom),
  right: Math.max(one.right, other.right),
  top: Math.max(one.top, other.top),
});

/** Makes one of any two areas that are drawn more cheaply together. */
export function joinAreas(areas: readonly Area[]): Area[] {
  const joined: Area[] = [];
  for (let area of areas.filter((one) => sizeOf(one) > 0)) {
    for (let i = joined.length - 1; i >= 0; i--) {
      const both = unite(area, joined[i]!);
      if (sizeOf(both) <= sizeOf(area) + sizeOf(joined[i]!) + COST_OF_ONE) {
        joined.splice(i, 1);
        area = both;
        // What was too far from the smaller one may be near now.
        i = joined.length;
      }
    }
    joined.push(area);
  }
  return joined;
}
