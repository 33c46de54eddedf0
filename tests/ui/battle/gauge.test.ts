import type Phaser from "phaser";
import { expect, test } from "vitest";
import { CallingCardGauge, GAUGE_STYLES } from "../../../src/ui/battle/info/marks/calling-card-gauge";
import { getBattlefield } from "../../headless/battlefield";

test("a gauge flashes only what is gained, and leaves nothing running behind", async () => {
  const scene = await getBattlefield();
  const gauge = new CallingCardGauge(0, 0, GAUGE_STYLES.callingCard!).setMax(4.9);
  const flashes = (): number => gauge.getAt<Phaser.GameObjects.Container>(3).length;
  gauge.setValue(1);
  expect(flashes()).toBe(0);
  gauge.setValue(3);
  expect(flashes()).toBe(2);
  gauge.setValue(7).setWindowActive(true);
  expect(gauge.value).toBe(4);
  const parts = [gauge, ...gauge.list];
  expect(scene.tweens.getTweensOf(parts)).toHaveLength(2);
  gauge.destroy();
  expect(scene.tweens.getTweensOf(parts)).toEqual([]);
});
