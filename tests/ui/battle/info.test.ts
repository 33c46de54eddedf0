import Phaser from "phaser";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { AbilityId } from "../../../src/core/enums/ability-id";
import { BattlerIndex } from "../../../src/core/enums/battle";
import { Gender } from "../../../src/core/enums/creature";
import type { Critter } from "../../../src/field/critter";
import { getExpAnimationDuration, getHpAnimationDuration } from "../../../src/ui/battle/info/durations";
import { PlayerBattleInfo } from "../../../src/ui/battle/info/player-battle-info";
import { type Fight, fight, type Fighter, foe, mine, squad, use } from "../../headless/fight";

describe("how long bars take", () => {
  test.each([
    [10, 0, 250],
    [100, 0, 500],
    [100, 2, 125],
    [2000, 0, 5000],
    [2000, 3, 0],
  ])("%i HP at setting %i: %i ms", (difference, setting, duration) => {
    expect(getHpAnimationDuration(difference, setting)).toBe(duration);
  });

  test.each([
    [1, 1203],
    [100, 1203],
    [150, 601],
    [200, 161],
    [250, 0],
  ])("a whole level from %i on: %i ms", (level, duration) => {
    expect(Math.round(getExpAnimationDuration(1, level, 1650 * 0.729, 0))).toBe(duration);
  });
});

describe("the player's panel", () => {
  let battle: Fight;
  let critter: Critter;
  let panel: PlayerBattleInfo;

  beforeEach(async () => {
    battle = await fight({ mine: [["SHELLIP", 5]], foes: [["WIMBLE", 5]], wave: 31 });
    critter = battle.critter(mine(0));
    panel = new PlayerBattleInfo();
    panel.initInfo(critter);
    panel.setVisible(true);
  });
  afterEach(() => panel.destroy());

  async function settle(...refreshes: Promise<void>[]): Promise<void> {
    let isDone = false;
    void Promise.all(refreshes).then(() => (isDone = true));
    await battle.scene.clock.until(() => isDone);
  }

  test("ends on the exact HP, also when they fall again meanwhile", async () => {
    vi.spyOn(critter, "getMaxHp").mockReturnValue(25);
    const digits = vi.spyOn(panel, "setHpNumbers");
    critter.hp = 25;
    await settle(panel.updateInfo(critter, true));
    critter.hp = 15;
    const first = panel.updateInfo(critter);
    battle.scene.clock.step(100);
    critter.hp = 7;
    await settle(first, panel.updateInfo(critter));
    // The bar's last step stands on 7 / 25, which times 25 is a little more than 7.
    expect(digits.mock.calls.slice(-2)).toEqual([
      [7, 25],
      [7, 25],
    ]);

    digits.mockClear();
    await settle(panel.updateInfo(critter));
    expect(digits).not.toHaveBeenCalled();
  });

  test.each([5, 100])("keeps a long name, its signs and the passives clear of the level %i", (level) => {
    vi.spyOn(critter, "getNameToRender").mockReturnValue("Wolpertingerling");
    critter.gender = Gender.FEMALE;
    critter.level = level;
    critter.customCritterData.triplePassives = [AbilityId.LEVITATE, AbilityId.INTIMIDATE, AbilityId.STURDY];
    battle.scene.ui.showTriplePassives = true;
    panel.initInfo(critter);
    void panel.updateInfo(critter, true);

    const boxes = (parts: unknown[]): Phaser.Geom.Rectangle[] =>
      parts.map((part) => (part as Phaser.GameObjects.Image).getBounds());
    const signs = boxes([panel.getByName("text_name"), panel.getByName("text_gender")]);
    const levels = boxes([(panel.getByName("container_level") as Phaser.GameObjects.Container).list[0]]);
    const passives = boxes(panel.getByName<Phaser.GameObjects.Container>("passives").list);
    expect(passives).toHaveLength(4);
    const { Overlaps } = Phaser.Geom.Rectangle;
    expect(signs.filter((sign) => levels.some((part) => sign.right > part.left))).toEqual([]);
    expect(passives.filter((label) => levels.some((part) => Overlaps(label, part)))).toEqual([]);
  });

  test("listens for the passives no longer than it lives", () => {
    const count = (): number => battle.scene.events.listenerCount("toggleTriplePassives");
    const before = count();
    panel.destroy();
    expect(count()).toBe(before - 1);
  });

  test("counts each level that is gained, once", async () => {
    const digits = vi.spyOn(panel, "setLevel");
    critter.addExp(600);
    expect(critter.level).toBeGreaterThan(6);
    await settle(panel.updateInfo(critter), panel.updateInfo(critter));
    const gained = Array.from({ length: critter.level - 5 }, (_, i) => 6 + i);
    expect(digits.mock.calls.flat()).toEqual(gained);
  });
});

test("of a squad those show their panels who act next, and who are struck or healed", async () => {
  const withSpeed = (SPD: number, hp?: number): Fighter => ["WIMBLE", 50, { stats: { SPD, HP: 400 }, hp }];
  const battle = await squad({ mine: [withSpeed(90), withSpeed(80, 100)], foes: [withSpeed(20), withSpeed(10)] });
  const { scene } = battle;
  const shown = scene.getField().map(() => false);
  for (const critter of scene.getField(true)) {
    critter.setBattleInfoVisible = (isVisible) => void (shown[critter.getBattlerIndex()] = isVisible);
  }
  const seen: number[][] = [];
  const shiftPhase = scene.shiftPhase.bind(scene);
  const spy = vi.spyOn(scene, "shiftPhase").mockImplementation(() => {
    if (["DamageAnimPhase", "CritterHealPhase"].includes(scene.currentPhase!.phaseName)) {
      seen.push([...shown.keys()].filter((slot) => shown[slot]));
    }
    shiftPhase();
  });
  await battle.turn(use("TACKLE", foe(1)), use("RECOVER"));
  spy.mockRestore();
  expect(seen).toEqual([
    [BattlerIndex.PLAYER_2, BattlerIndex.ENEMY_2],
    [BattlerIndex.PLAYER_2, BattlerIndex.ENEMY],
  ]);
});
