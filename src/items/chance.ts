import Phaser from "phaser";

/** A seeded draw for a chance between 0 and 1. */
export function isDrawnWithin(chance: number): boolean {
  return Phaser.Math.RND.realInRange(0, 1) < chance;
}
