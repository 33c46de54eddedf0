/** How much longer an effect of the squad battles lasts; without a number it stays until it is taken away. */
export interface QorvaEffect {
  rounds?: number;
  /** The creature's own turns. */
  turns?: number;
}
