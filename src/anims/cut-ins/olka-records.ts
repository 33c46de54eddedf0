import { AnimFrameTarget } from "../../core/enums/battle-anim";
import { MoveId } from "../../core/enums/move-id";
import { AT_TARGET, between, type Cell, graphic, type Point, Reel, toHalf, zoom } from "./reel";

// The records of the skills that see into others.

/** An eye opens above the anchor. */
export function awareness(): Reel {
  return new Reel(MoveId.MIND_READER, "VNAS- Miracle Eye", 20, 1)
    .sound(0, "VNSFX- Mind Reader.wav")
    .draw(0, 19, (age) => {
      const glare = [20, 40, 20][age - 6] ?? 0;
      const opacity = [220, 190, 160, 110, 65][age - 15] ?? 255;
      return graphic(Math.min(age, 5), 128, -90.5, { ...AT_TARGET, opacity, tone: [glare, glare, glare, 0] });
    });
}

// prettier-ignore
const SEED_PATH: readonly Point[] = [
  [18, -9.5], [36.5, -18.5], [54.5, -27.5], [73, -37], [91, -46], [109.5, -55], [128, -64],
];

/** A seed flies in, and three shoots rise from it. */
export function implant(): Reel {
  const reel = new Reel(MoveId.WORRY_SEED, "VNAS- Worry Seed", 35, 4)
    .sound(0, "VNSFX- Worry Seed1.wav")
    .sound([8, 10, 12], "VNSFX- Worry Seed2.wav")
    .draw(0, 6, (age) => graphic(0, ...SEED_PATH[age]!, { ...AT_TARGET, priority: age < 3 ? 0 : 1 }));
  for (const [i, x] of [128, 136, 120].entries()) {
    reel.draw(7 + 3 * i, 19 + 3 * i, (age) => {
      const y = -64 - 4 * age - (i === 0 && age > 0 ? 1 : 0);
      const opacity = [60, 160][age] ?? [120, 60][age - 11] ?? 180;
      const stage = age < 6 ? 1 : age === 6 ? 2 : 3;
      return graphic(stage, x, y, { ...AT_TARGET, ...zoom([120, 140][age - 4]), opacity });
    });
  }
  return reel;
}

const SEAL = 7;

/** A seal comes down on the anchor, and flares as it lands. */
export function insight(): Reel {
  // The hidden cells draw nothing.
  const hidden: Cell = { ...AT_TARGET, target: AnimFrameTarget.GRAPHIC, graphicFrame: 0, x: -64, y: -112 };
  const stretched: Cell = { ...hidden, graphicFrame: 1, y: -48, zoomX: 224, angle: 100, opacity: -1 };
  const wide: Cell = { ...stretched, color: [100, 0, 0, 0], flash: [1, 0, 0, 0] };
  const echo = (size: number): Cell => graphic(SEAL, 0, 1, zoom(size));
  return new Reel(MoveId.IMPRISON, "VNAS- Recovery", 15, 2)
    .sound(0, "VNSFX- Imprison1.wav")
    .sound(15, "VNSFX- Imprison2.wav")
    .draw(0, 9, (age) => graphic(SEAL, 0, toHalf(-76.5 + 7.75 * age), zoom(age === 9 ? 110 : 100)))
    .draw(9, 9, () => [wide, echo(130), hidden, echo(150), hidden, echo(130), hidden, echo(110), wide, hidden, hidden])
    .draw(10, 14, (age) => graphic(SEAL, 0, 1, { opacity: [218, 200, 181, 163, 145][age] }));
}

type Tear = readonly [look: number, x: number, y: number, opacity?: number];

// prettier-ignore
const UNSEEN: readonly Tear[] = [
  [3, -21.5, -10.5, 0], [3, -21.5, -16.5, 0], [3, -17.5, -17.5, 0], [3, 16, -18, 0], [3, 20, -17, 0], [3, 20, -11, 0],
];
/** The first five frames of a sob. */
// prettier-ignore
const WELLING: readonly (readonly Tear[])[] = [
  UNSEEN,
  [],
  UNSEEN,
  [[3, -23.5, -11, 85], [3, -28, -14, 85], [3, -20, -18, 85], [3, 23.5, -11, 85], [3, 28, -14, 85], [3, 20, -18, 85]],
  [[2, -26, -14.5, 141], [2, -30, -19, 141], [3, -23.5, -22, 141], [2, 26, -14.5, 170], [2, 30, -19, 141], [3, 23.5, -22, 141]],
];
/** Where the ten tears land. */
// prettier-ignore
const FALLEN: readonly Tear[] = [
  [2, -31, 29.5], [2, -28, 35.5], [3, -44, 30], [3, -30, 36], [2, -40, 29.5],
  [2, 20, 35.5], [2, 32, 29.5], [2, 24, 29.5], [3, 28, 36], [3, 20, 30],
];
const SOB = 21;

/** Tears spring out to both sides and fall, twice over. */
export function insightTears(): Reel {
  const reel = new Reel(MoveId.FAKE_TEARS, "VNAS- FAKE TEARS", 44, 4)
    .sound([0, SOB], "VNSFX- Fake Tears.wav", { pitch: 85 })
    .user((frame) => {
      const age = frame < 2 * SOB ? frame % SOB : SOB - 1;
      const y = [4, 8, 4, 0, -4, -8, -4][age] ?? 0;
      const zoomY = [90, 80, 85, 90, 95][age] ?? 100;
      return { y, zoomY, locked: age === 3 || age >= 14 };
    });
  const tear = ([look, x, y, opacity = 255]: Tear): Cell => graphic(look, x, y, { opacity });
  const springing = FALLEN.map(([look, x, y], i): Tear => [look, Math.max(-40, x + 4), y - 53, i % 2 ? 255 : 198]);
  const falling = (age: number): Tear[] =>
    FALLEN.map(([look, x, y]) => [look, ...between([x + 4, y - 50], [x, y], age, 8), Math.min(255, 51 * (13 - age))]);
  for (const start of [0, SOB]) {
    reel
      .draw(start, start + 4, (age) => WELLING[age]!.map(tear))
      .draw(start + 5, start + 5, () => [...springing, [3, -4, -11] as const].map(tear))
      .draw(start + 6, start + 19, (age) => falling(age).map(tear));
  }
  return reel;
}
