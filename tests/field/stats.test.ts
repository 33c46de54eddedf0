import { expect, test } from "vitest";
import { AbilityId } from "../../src/core/enums/ability-id";
import { CritterType as T, Nature, Stat, StatusEffect } from "../../src/core/enums/creature";
import { MoveId } from "../../src/core/enums/move-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import { Status } from "../../src/core/rules/status";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { calculateStat } from "../../src/field/critter/stat-formula";
import { allMoves } from "../../src/moves/all-moves";
import { meet, sendOut, setUpBattle } from "./stage";

test.each([
  ["HP", Stat.HP, 100, 1, 167],
  ["any other stat", Stat.ATK, 100, 1, 112],
  ["raised by nature", Stat.ATK, 100, 1.1, 124],
  ["lowered by nature", Stat.ATK, 100, 0.9, 100],
  ["110 raised, which is a hair above 121", Stat.ATK, 98, 1.1, 122],
])("stat of %s", (_, stat, base, nature, expected) => {
  expect(calculateStat(stat, base, 15, 50, nature)).toBe(expected);
});

test("new stats keep the share of HP that is left", async () => {
  const scene = await setUpBattle();
  const critter = sendOut(scene, SpeciesId.HEDLIN, 50);
  critter.hp = Math.round(critter.getMaxHp() / 4);
  critter.level = 100;
  critter.calculateStats();
  expect(critter.getHpRatio()).toBeCloseTo(0.25, 1);
  critter.hp = 0;
  critter.setNature(Nature.BOLD);
  expect(critter.hp).toBe(0);
});

test("a fused creature has the means of both, rounded up, and its partner's ability", async () => {
  const scene = await setUpBattle();
  const critter = sendOut(scene, SpeciesId.HEDLIN, 50);
  const partner = sendOut(scene, SpeciesId.TATTLET, 50, MoveId.TACKLE, MoveId.GROWL);
  const [first, second] = [critter, partner].map(({ species }) => species.baseStats);
  const ability = partner.getAbility();
  critter.fuse(partner);
  expect(critter.calculateBaseStats()).toEqual(first!.map((base, stat) => Math.ceil((base + second![stat]!) / 2)));
  expect(critter.getAbility()).toBe(ability);
  expect(scene.party).toEqual([critter]);
});

test.each([
  [6, false, 4],
  [1, false, 1.5],
  [0, false, 1],
  [-2, false, 0.5],
  [-6, false, 0.25],
  [-2, true, 1],
  [2, true, 2],
])("attack at stage %i, critical: %s", async (stage, isCritical, expected) => {
  const scene = await setUpBattle();
  const [critter, enemy] = [sendOut(scene, SpeciesId.HEDLIN, 50), meet(scene, SpeciesId.HEDLIN, 50)];
  critter.setStatStage(Stat.ATK, stage);
  expect(critter.getStatStageMultiplier(Stat.ATK, enemy, { isCritical })).toBe(expected);
});

test.each([
  [0, 0, 1],
  [9, -9, 3],
  [2, 2, 1],
  [0, 6, 1 / 3],
  [-1, 2, 0.5],
])("accuracy %i against evasion %i", async (accuracy, evasion, expected) => {
  const scene = await setUpBattle();
  const [critter, enemy] = [sendOut(scene, SpeciesId.HEDLIN, 50), meet(scene, SpeciesId.HEDLIN, 50)];
  critter.setStatStage(Stat.ACC, accuracy);
  enemy.setStatStage(Stat.EVA, evasion);
  expect(critter.getAccuracyMultiplier(enemy, allMoves[MoveId.TACKLE])).toBeCloseTo(expected);
});

const { FIRE, FLYING, GRASS, GROUND, NORMAL, STELLAR, WATER } = T;

test.each([
  ["grass with fire", SpeciesId.HEDLIN, SpeciesId.SOOTKIN, [GRASS, FIRE]],
  ["the partner's second type first", SpeciesId.HEDLIN, SpeciesId.TATTLET, [GRASS, FLYING]],
  ["the partner's first type when the second is known", SpeciesId.HISSLE, SpeciesId.TATTLET, [FLYING, NORMAL]],
  ["the own second type when the partner brings nothing new", SpeciesId.TATTLET, SpeciesId.LULLAMB, [NORMAL, FLYING]],
  ["one type of two equal creatures", SpeciesId.WELLIT, SpeciesId.WELLIT, [GROUND]],
])("types of a fusion: %s", async (_, species, partner, expected) => {
  const critter = sendOut(await setUpBattle(), species, 50);
  critter.fusionSpecies = getCritterSpecies(partner)!;
  expect(critter.getTypes()).toEqual(expected);
  for (const type of [NORMAL, FLYING, GRASS, FIRE, GROUND, WATER]) {
    expect(critter.isOfType(type)).toBe(expected.includes(type));
  }
});

test.each([
  ["water", WATER, [WATER, FIRE], [WATER]],
  ["stellar", STELLAR, [STELLAR, FIRE], [GRASS, FIRE]],
])("a lucaralized creature of the %s type attacks and is hit differently", async (_, type, attacking, defending) => {
  const critter = sendOut(await setUpBattle(), SpeciesId.HEDLIN, 50);
  Object.assign(critter, { lucaraType: type, isLucaralized: true });
  critter.summonData!.addedType = FIRE;
  expect([
    critter.getTypes({ includeLucaraType: true }),
    critter.getTypes({ includeLucaraType: true, forDefend: true }),
  ]).toEqual([attacking, defending]);
});

// Nobody is left standing without HP, or fainted with some.
test.each([
  [1, 0, StatusEffect.POISON],
  [0, 1, StatusEffect.POISON],
  [0, 0, StatusEffect.FAINT],
])("creatures with %i and %i HP become one with status %i", async (first, second, effect) => {
  const scene = await setUpBattle();
  const [critter, partner] = [first, second].map((hp, i) => {
    const status = new Status(hp ? StatusEffect.POISON : StatusEffect.FAINT);
    return Object.assign(sendOut(scene, SpeciesId.HEDLIN, i ? 90 : 10), { hp, status });
  });
  critter!.fuse(partner!);
  expect([critter!.hp, critter!.status?.effect]).toEqual([first + second, effect]);
});

test("an ability that this game does not have counts as none given", async () => {
  const critter = sendOut(await setUpBattle(), SpeciesId.HEDLIN, 50);
  const own = [critter.getAbility(), critter.getPassiveAbility()];
  const unknown = 9999 as AbilityId;
  Object.assign(critter.customCritterData, { ability: unknown, passive: unknown });
  critter.summonData!.ability = unknown;
  expect([critter.getAbility(), critter.getPassiveAbility()]).toEqual(own);
});

test("each of three passives works by its own conditions", async () => {
  const critter = sendOut(await setUpBattle(), SpeciesId.HEDLIN, 50);
  const { DRAWN_SWORD, RAISED_SHIELD, RUN_AWAY } = AbilityId;
  // Sword and shield work once a wave.
  critter.customCritterData.passive = DRAWN_SWORD;
  critter.customCritterData.triplePassives = [RUN_AWAY, DRAWN_SWORD, RAISED_SHIELD];
  const working = [[], [DRAWN_SWORD], [DRAWN_SWORD, RAISED_SHIELD]].map((spent) => {
    critter.battleData!.abilitiesApplied = spent;
    return critter.getAbilityAttrs("PostSummonStatStageChangeAbAttr").length;
  });
  expect(working).toEqual([2, 1, 0]);
});
