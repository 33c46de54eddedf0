import { MoveId } from "../../core/enums/move-id";
import { AT_TARGET, between, graphic, ON_SCREEN, ON_THE_WAY, type Point, Reel, SHINING } from "./reel";

// The records of the skills that sing and dance.

/** After the first: each note's frame of the sheet, its first and last frame, where it appears and where it arrives. */
const NOTES: readonly (readonly [number, number, number, Point, Point])[] = [
  [31, 2, 17, [52, 10.5], [143, -48]],
  [33, 5, 20, [47.5, 17], [143, -48]],
  [32, 8, 23, [44, 18], [143, -48]],
  [34, 11, 25, [40, 21.5], [143, -48]],
  [30, 14, 28, [44, 21.5], [143, -48]],
  [35, 17, 31, [44, 19], [143, -48]],
  [31, 20, 35, [44, 21], [143, -48]],
  [32, 23, 38, [44, 20], [143, -48]],
  [34, 26, 41, [40, 21.5], [143, -48]],
  [30, 29, 44, [44, 22.5], [143, -50]],
  [35, 32, 47, [44, 20], [143, -50]],
];
const FAINT = 150;

/** Twelve notes stream to the target. The move Sing shows the same. */
export function melody(): Reel {
  const reel = new Reel(MoveId.SING, "VNAS- Sound", 54, 3, 275).sound(0, "VNSFX- Sing.wav");
  reel.draw(0, 14, (age) =>
    graphic(30, ...between([60, 6.5], [140.5, -41.5], age, 13), { ...ON_THE_WAY, opacity: age < 14 ? 255 : FAINT }),
  );
  for (const [i, [look, first, last, from, to]] of NOTES.entries()) {
    // One swells on its way, and one does not linger where it arrives.
    const swells = i === 0;
    const arrival = i === 3 ? last : last - 1;
    reel.draw(first, last, (age, frame) => {
      const full = swells && age > 1 ? Math.floor(FAINT + 7.5 * age) : 255;
      return graphic(look, ...between(from, to, age - 1, arrival - first - 1), {
        ...ON_THE_WAY,
        opacity: age === 0 || frame > arrival ? FAINT : full,
        priority: age === 0 && !swells ? 0 : 1,
      });
    });
  }
  return reel;
}

type Stop = readonly [frame: number, x: number, y: number];

/** Ribbons and sweets that are tossed about the user, left and right: frame of the sheet, and the points they pass. */
// prettier-ignore
const TOSSED: readonly (readonly [number, ...Stop[]])[] = [
  [0, [0, -18, 18.5], [2, -40, -12], [5, -65, 26.5], [6, 0, 30], [7, -18, 18.5], [9, -40, -12], [12, -65, 26.5]],
  [0, [0, 15, 18.5], [2, 40.5, -10.5], [5, 69, 24], [6, 0.5, 30.5], [7, 15, 18.5], [9, 40.5, -10.5], [12, 69, 24]],
  [1, [2, 0.5, 32.5], [5, -46, -18], [8, -63, 36]],
  [1, [2, 0.5, 32], [5, 42.5, -18], [8, 74.5, 36.5]],
  [1, [8, 5.5, 32.5], [11, -40, -20], [13, -60, 7.5], [14, -63, 28], [15, -61.5, 40.5]],
  [1, [8, 5.5, 32], [11, 35.5, -19.5], [13, 63.5, 6], [14, 73, 27.5], [15, 73, 38]],
  [3, [0, -28.5, 23.5], [13, 21, -32]],
  [3, [0, 28, 23.5], [13, -19, -32]],
];
const MIDDLE_SWING = [350, 340, 330, 350, 350, 0, 10, 20, 30, 20, 10, 0, 350, 0, 10];

function passing(stops: readonly Stop[], frame: number): Point {
  const next = Math.max(
    1,
    stops.findIndex(([at]) => at >= frame),
  );
  const [[left, ...from], [reached, ...to]] = [stops[next - 1]!, stops[next]!];
  return between(from, to, frame - left, reached - left);
}

/** Trinkets fly about the user, then swing and twinkle over the target. */
export function sparkle(): Reel {
  const reel = new Reel(MoveId.DECORATE, "GEN8- Decorate", 29, 1)
    .sound([0, 7], "Saint3.m4a", { volume: 80 })
    .sound(14, "Saint7.m4a", { volume: 80 })
    .user((frame) => ({
      zoomX: (frame < 13 && [103, 107, 110, 114, 117, 121][frame % 7]) || 100,
      zoomY: (frame < 13 && [108, 116, 124, 132, 140, 149][frame % 7]) || 100,
    }));
  for (const [look, ...stops] of TOSSED) {
    reel.draw(stops[0]![0], stops.at(-1)![0], (_age, frame) => graphic(look, ...passing(stops, frame)));
  }
  return reel.draw(13, 27, (age, frame) => {
    const twinkle = (x: number, y: number) => graphic(5 + (age % 5), x, y, AT_TARGET);
    const focus = frame === 14 || frame === 15 ? ON_SCREEN : AT_TARGET;
    const swinging = (look: number, x: number, angle: number) =>
      graphic(look, x, -87, { ...focus, angle: (angle + 360) % 360 });
    const swing = 50 - 10 * Math.abs(frame - 17);
    return [
      twinkle(96, -62),
      twinkle(160, -62),
      twinkle(128, -57),
      swinging(0, 128, MIDDLE_SWING[age]!),
      swinging(1, 86, swing),
      swinging(2, 170, -swing),
    ];
  });
}

/** Each mote's frame of the sheet, first point and last point: in the first burst, and in the second. */
const MOTES: readonly (readonly [number, Point, Point, number, Point, Point])[] = [
  [0, [4, 1.5], [40, -10.5], 1, [8, -17.5], [24, -49.5]],
  [1, [-4, -5.5], [-36, -41.5], 3, [-12, 2.5], [-24, 26.5]],
  [2, [-4, 5.5], [-32, 21.5], 2, [8, 6], [32, 30]],
  [3, [4, -10], [32, -50], 0, [-16, -9], [-36, -29]],
  [2, [8, -4], [48, -24], 1, [-4, 6.5], [8, 39.5]],
  [3, [0, 5.5], [0, 37.5], 3, [12, -6], [52, -17]],
  [0, [-2, -11.5], [-16, -55.5], 0, [-4, -22.5], [-4, -71.5]],
  [1, [-8, 3.5], [-56, -12.5], 2, [-16, -18], [-36, -56]],
];
// prettier-ignore
const HOPS: Readonly<Record<number, Point>> = {
  0: [130, -68], 1: [128, -72], 2: [126, -80], 3: [128, -84], 4: [130, -72],
  10: [130, -72], 11: [128, -80], 12: [126, -72],
};

/** The anchor hops twice, each time in a burst of motes. */
export function dance(): Reel {
  const reel = new Reel(MoveId.QUIVER_DANCE, "VNAS- Quiver Dance", 20, 2)
    .sound(0, "VNSFX- Quiver Dance.wav")
    .user((frame) => ({ locked: frame === 0 || frame === 6 || frame >= 14 }))
    .target((frame) => {
      const hop = HOPS[frame];
      return hop ? { x: hop[0], y: hop[1], locked: false } : {};
    });
  for (const [i, [look, from, to, nextLook, nextFrom, nextTo]] of MOTES.entries()) {
    reel.draw(0, 5, (age) => graphic(look, ...between(from, to, age, 5), { opacity: age === 5 ? 100 : 200 }));
    reel.draw(9, 13, (age) => {
      const isFaint = age === 4 || (age === 0 && i >= 4);
      return graphic(nextLook, ...between(nextFrom, nextTo, age, 4), { opacity: isFaint ? 100 : 200 });
    });
  }
  return reel;
}

/** Faint at both ends of a row that counts from 0 to `last`. */
const softEnds = (i: number, last: number): number => [86, 186][Math.min(i, last - i)] ?? 255;

/** Rings pile up about the anchor, and three lights rise from them. */
export function danceHeal(): Reel {
  const reel = new Reel(MoveId.HEALING_WISH, "VNAS- Healing Wish", 22, 4)
    .sound(0, "VNSFX- Healing Wish.wav", { pitch: 125 })
    .user((frame) => {
      const gold = Math.max(0, Math.min(30 * (frame + 1), 90, 10 * (19 - frame)));
      return { tone: [gold, gold, 0, 0] };
    });
  for (let layer = 0; layer < 8; layer++) {
    reel.draw(Math.max(0, layer - 1), layer + 3, () => graphic(12 + layer, 0, 0, { opacity: softEnds(layer, 7) }));
  }
  for (const [i, x] of [0, -24, 24].entries()) {
    reel.draw(6 + 2 * i, 16 + 2 * i, (age) =>
      graphic(age % 6, x, -4 * age, { ...SHINING, opacity: softEnds(age, 10) }),
    );
  }
  return reel;
}
