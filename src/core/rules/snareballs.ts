import { SnareballType } from "../enums/item";
import { t } from "../text/i18n";

/** How many balls of one kind the player can hold. */
export const MAX_SNAREBALLS_PER_KIND = 99;

interface Snareball {
  name: string;
  /** Where its pictures in the atlas begin. */
  frame: string;
  /** -1 never fails. */
  catchMultiplier: number;
  tint: number;
}

const snareballs: Record<SnareballType, Snareball> = {
  [SnareballType.SNAREBALL]: { name: "snareBall", frame: "snb", catchMultiplier: 1, tint: 0xd52929 },
  [SnareballType.GREAT_BALL]: { name: "greatBall", frame: "gb", catchMultiplier: 1.5, tint: 0x94b4de },
  [SnareballType.ULTRA_BALL]: { name: "ultraBall", frame: "ub", catchMultiplier: 2, tint: 0xe6cd31 },
  [SnareballType.OUTLAW_BALL]: { name: "outlawBall", frame: "ozb", catchMultiplier: 3, tint: 0xd52929 },
  [SnareballType.MASTER_BALL]: { name: "masterBall", frame: "mb", catchMultiplier: -1, tint: 0xa441bd },
  [SnareballType.LUXURY_BALL]: { name: "luxuryBall", frame: "lb", catchMultiplier: 1, tint: 0xffde6a },
};

export function getSnareballName(type: SnareballType): string {
  return snareballs[type] && t(`snareball:${snareballs[type].name}`);
}

export function getSnareballAtlasKey(type: SnareballType): string {
  return snareballs[type]?.frame;
}

export function getSnareballCatchMultiplier(type: SnareballType): number {
  return snareballs[type]?.catchMultiplier;
}

export function getSnareballTintColor(type: SnareballType): number {
  return snareballs[type]?.tint;
}
