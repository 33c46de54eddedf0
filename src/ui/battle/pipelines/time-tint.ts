import type { Rgb } from "../../../core/colors";
import { globalScene } from "../../../core/global-scene";
import { getCurrentTime } from "../../../core/time";

type Stop = [time: number, tint: "getDayTint" | "getDuskTint" | "getNightTint"];

const OUTDOORS: Stop[] = [
  [0.25, "getDayTint"],
  [0.375, "getDuskTint"],
  [0.5, "getNightTint"],
  [0.75, "getNightTint"],
  [0.875, "getDuskTint"],
  [1, "getDayTint"],
];
const INDOORS = OUTDOORS.filter(([, tint]) => tint !== "getDuskTint");

/** Forty waves make a day. Before the first one the field follows the player's own clock. */
export function getFieldTime(): number {
  const waveIndex = globalScene.currentBattle?.waveIndex;
  return waveIndex ? ((waveIndex + globalScene.waveCycleOffset) % 40) / 40 : getCurrentTime();
}

/** The light in which the field lies, each channel from 0 to 1; 0.5 changes nothing. */
export function getTimeTint(): Rgb {
  const { arena } = globalScene;
  if (!arena) {
    return [0.5, 0.5, 0.5];
  }
  const time = getFieldTime();
  const stops = arena.isOutside() ? OUTDOORS : INDOORS;
  const next = stops.findIndex(([end]) => time < end);
  const [end, to] = stops[next]!;
  const [start, from] = stops[next - 1] ?? [0, to];
  const share = (time - start) / (end - start);
  const before = arena[from]();
  const after = arena[to]();
  return before.map((channel, i) => (channel + (after[i]! - channel) * share) / 255) as Rgb;
}
