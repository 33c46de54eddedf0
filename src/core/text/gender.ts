import { PlayerGender } from "../enums/settings";
import { globalScene } from "../global-scene";

/** Picks the form of a text that addresses the player. The tables ask before there is a player. */
export function genderContext(gender = globalScene?.gameData?.gender ?? PlayerGender.UNSET): { context: string } {
  return { context: PlayerGender[gender].toLowerCase() };
}
