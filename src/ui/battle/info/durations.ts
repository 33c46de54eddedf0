/** The option of the speed settings that leaves an animation out; those between halve it once each. */
const SKIP = 3;

const bySetting = (duration: number, setting: number): number => (setting === SKIP ? 0 : duration / 2 ** setting);

export function getHpAnimationDuration(difference: number, speedSetting: number): number {
  return bySetting(Math.min(Math.max(difference * 5, 250), 5000), speedSetting);
}

/** How long so much of a level's experience takes to fill the bar, `base` being a whole level. */
export function getExpAnimationDuration(share: number, level: number, base: number, speedSetting: number): number {
  // High levels come quickly, or nobody would see the end of them.
  const haste = 1 - Math.cos((Math.PI / 2) * (1 - Math.min(Math.max(level - 100, 0), 150) / 150));
  return bySetting(share * base * haste, speedSetting);
}

/** The more levels come at once, the faster each is filled. */
export function getLevelsGainedFactor(levels: number): number {
  return Math.max((1 - Math.min(levels, 10) / 10) ** 3, 0.1);
}
