import { expect, test } from "vitest";
import { ArenaTagSide, ArenaTagType } from "../../src/core/enums/arena-tag-type";
import { Gender, Stat, StatusEffect } from "../../src/core/enums/creature";
import { Status } from "../../src/core/rules/status";
import { t } from "../../src/core/text/i18n";
import { type Fight, fight, foe, mine, use } from "../headless/fight";

const meet = (): Promise<Fight> =>
  fight({
    mine: [
      ["SHELLIP", 50],
      ["SOOTKIN", 50],
    ],
    foes: [
      ["TATTLET", 50],
      ["TOVEL", 50],
    ],
  });
const hasTag = (battle: Fight, type: ArenaTagType, side: ArenaTagSide): boolean =>
  !!battle.scene.arena.getTagOnSide(type, side);

test("the two sides change places once, however many creatures stand there", async () => {
  const battle = await meet();
  await battle.turn(use("REFLECT"));
  await battle.turn(use("COURT_CHANGE"));
  expect(hasTag(battle, ArenaTagType.REFLECT, ArenaTagSide.PLAYER)).toBe(false);
  expect(hasTag(battle, ArenaTagType.REFLECT, ArenaTagSide.ENEMY)).toBe(true);
});

test("haze undoes everybody's stat changes and says so once", async () => {
  const battle = await meet();
  await battle.turn(use("SWORDS_DANCE"), use("GROWL"));
  expect([mine(0), foe(0)].map((place) => battle.critter(place).getStatStage(Stat.ATK))).toEqual([2, -1]);
  await battle.turn(use("HAZE"));
  expect([mine(0), foe(0)].map((place) => battle.critter(place).getStatStage(Stat.ATK))).toEqual([0, 0]);
  expect(battle.texts.filter((text) => text === t("moveTriggers:statEliminated"))).toHaveLength(1);
});

test("a frost that meets protection clears nothing", async () => {
  const battle = await meet();
  await battle.turn(use("SWORDS_DANCE"));
  await battle.turn(use("CLEARING_FROST", foe(0)), use("TACKLE", foe(1)), use("PROTECT"));
  expect(battle.critter(mine(0)).getStatStage(Stat.ATK)).toBe(2);
});

test("a sweeping move slows its user for each one it hits", async () => {
  const battle = await meet();
  await battle.turn(use("CCSH"));
  expect(battle.critter(mine(0)).getStatStage(Stat.SPD)).toBe(-4);
});

test("a sweeping move finds those it is meant for, wherever they stand", async () => {
  const battle = await meet();
  const [first, second] = [battle.critter(foe(0)), battle.critter(foe(1))];
  battle.critter(mine(0)).gender = first.gender = Gender.MALE;
  second.gender = Gender.FEMALE;
  second.status = new Status(StatusEffect.POISON);
  await battle.turn(use("CAPTIVATE"), use("VENOM_TOUCH"));
  expect([first, second].map((critter) => critter.getStatStage(Stat.SPATK))).toEqual([0, -3]);
});

test("the user's own doll does not keep its call from it", async () => {
  const battle = await meet();
  await battle.turn(use("SUBSTITUTE"));
  await battle.turn(use("PACK_HOWL"));
  expect(battle.critter(mine(0)).getStatStage(Stat.ATK)).toBe(1);
});

test("the first of two pledges waits and the second strikes for both", async () => {
  const battle = await meet();
  await battle.turn(use("FIRE_PLEDGE", foe(0)), use("WATER_PLEDGE", foe(0)));
  expect(battle.texts).toContain(t("moveTriggers:combiningPledge"));
  expect(battle.texts.filter((text) => text.includes("Vow!"))).toHaveLength(2);
  expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
  expect(hasTag(battle, ArenaTagType.WATER_FIRE_PLEDGE, ArenaTagSide.PLAYER)).toBe(true);
});

test("a pledge does not wait for an ally that has fallen", async () => {
  const battle = await meet();
  battle.critter(mine(0)).hp = 1;
  await battle.turn(use("WATER_PLEDGE", foe(0)), use("FIRE_PLEDGE", foe(0)), use("QUICK_ATTACK", mine(0)));
  expect([battle.hp(mine(0)), battle.damageTaken(foe(0)) > 0]).toEqual([0, true]);
});

test("where its terrain lies already a move fails, unless it is an attack", async () => {
  const battle = await meet();
  await battle.turn(use("PSYCHIC_TERRAIN"));
  await battle.turn(use("GENESIS_SUPERNOVA", foe(0)), use("PSYCHIC_TERRAIN"));
  expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
  expect(battle.texts.filter((text) => text === t("battle:attackFailed"))).toHaveLength(1);
});
