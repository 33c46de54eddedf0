import type { EryouRewardItem } from "./items";

/** What the reward phase hands to its screen. The first action that is called counts. */
export interface EryouRewardScreenConfig {
  title: string;
  items: EryouRewardItem[];
  /** Of an abyss floor, this week. */
  firstClear: boolean;
  /** When the clear has opened something. */
  unlockText?: string;
  warnings: string[];
  onClose(): void;
  /** Absent, like `onNext`, when that run may not be entered. */
  onRetry?(): void;
  onNext?(): void;
  nextLabel: string;
}
