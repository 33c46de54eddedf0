/*
 * Checks what a hit is reckoned at and what it does to the one who is struck. getAttackDamage and
 * estimate must merely reckon, while apply, damage and damageAndUpdate change HP, records and tags
 * and queue phases. Most tests place creatures with setUpBattle, sendOut and meet, call these
 * methods directly and look at the waiting phases through queuedPhases. Those that need an enemy's
 * choice or several fighters use a headless fight instead.
 */
import Phaser from "phaser";
import { expect, test } from "vitest";
import { BattlerTagType } from "../../src/core/enums/battler-tag-type";
import { AiType, CritterType, Gender, Stat, StatusEffect } from "../../src/core/enums/creature";
import { HitResult, MoveCategory } from "../../src/core/enums/move";
import { MoveId } from "../../src/core/enums/move-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import type { EnemyCritter } from "../../src/field/enemy-critter";
import { addHeldItem } from "../../src/items/give";
import { allMoves } from "../../src/moves/all-moves";
import { fight, type Fighter, foe, mine } from "../headless/fight";
import { meet, queuedPhases, sendOut, setUpBattle } from "./stage";
import type { Critter } from "../../src/field/critter";
import { CritterMove } from "../../src/field/critter-move";
import { MoveUse } from "../../src/moves/move-use";
import { controlBlocks } from "../../src/field/critter/control-blocks";

test("damage is floored once, and reckoning with it leaves no trace", async () => {
  const scene = await setUpBattle();
  const [critter, enemy] = [sendOut(scene, SpeciesId.HEDLIN, 50), meet(scene, SpeciesId.SHELLIP, 50)];
  // With attack and defence both at 100 their ratio is 1 and drops out of the expected damage.
  for (const stat of [Stat.SPATK, Stat.SPDEF]) {
    critter.setStat(stat, 100, false);
    enemy.setStat(stat, 100, false);
  }
  const move = allMoves[MoveId.SONG_OF_HEIGHTS];
  // Reckoning must draw from neither source of chance, so the state of Phaser's generator and the
  // battle's own counter are both kept for comparison.
  const randomState = Phaser.Math.RND.state();
  const battleState = scene.currentBattle!.rngCounter;
  expect(enemy.getBaseDamage(critter, move, MoveCategory.SPECIAL)).toBeCloseTo(37.2);
  expect(enemy.getAttackDamage(critter, move)).toEqual({ cancelled: false, result: HitResult.EFFECTIVE, damage: 37 });
  critter.summonData!.types = [CritterType.FLYING];
  enemy.summonData!.types = [CritterType.GRASS];
  // The factors make 3 together, and 37.2 * 3 = 111.6 is floored to 111. Flooring after each step
  // would give 37, then 55 after the factor 1.5, then 110.
  expect(enemy.getAttackDamage(critter, move)).toMatchObject({ result: HitResult.SUPER_EFFECTIVE, damage: 111 });
  expect([Phaser.Math.RND.state(), scene.currentBattle!.rngCounter]).toEqual([randomState, battleState]);
  expect(queuedPhases(scene)).toEqual([]);
});

test("an enemy weighs its moves without showing what would stop them", async () => {
  const battle = await fight({
    mine: [["SHELLIP", 50, { ability: "STURDY" }]],
    foes: [["SHELLIP", 50, { moves: ["TACKLE", "SHEER_COLD"] }]],
  });
  (battle.critter(foe(0)) as EnemyCritter).aiType = AiType.SMART;
  await battle.turnAgainstWill();
  // Shows that the enemy really struck; without this, the missing ability phase could simply mean
  // that nothing happened.
  expect(battle.damageTaken(mine(0))).toBeGreaterThan(0);
  expect(battle.phases).not.toContain("ShowAbilityPhase");
});

test("reckoning with a move that picks its own target picks none", async () => {
  // Two on each side, so that a move which picks its own target has a choice that could cost a
  // draw.
  const pair: Fighter[] = [
    ["SHELLIP", 50],
    ["SHELLIP", 50],
  ];
  const battle = await fight({ mine: pair, foes: pair });
  const state = battle.battle.rngCounter;
  battle.estimate(mine(0), "OUTRAGE", [foe(0)]);
  expect(battle.battle.rngCounter).toBe(state);
});

/**
 * The target list stays empty because the tests call apply on the target themselves.
 */
const useOf = (critter: Critter, move: MoveId): MoveUse => new MoveUse(critter, new CritterMove(move), [], "commanded");

test("a hit is recorded on both sides, and one that does nothing says so", async () => {
  const scene = await setUpBattle();
  const [critter, enemy] = [sendOut(scene, SpeciesId.HEDLIN, 50), meet(scene, SpeciesId.SHELLIP, 50)];
  const before = enemy.hp;
  const tackle = useOf(critter, MoveId.TACKLE);
  expect(enemy.apply(tackle)).toBe(HitResult.EFFECTIVE);
  const damage = before - enemy.hp;
  expect(damage).toBeGreaterThan(0);
  expect(enemy.turnData.attacksReceived).toMatchObject([{ move: MoveId.TACKLE, damage, sourceId: critter.id }]);
  expect([tackle.damageDealt, enemy.turnData.damageTaken]).toEqual([damage, damage]);

  enemy.summonData!.types = [CritterType.GHOST];
  // Both queues are emptied, so that what the first hit queued does not mix with the message of
  // the second.
  scene.phaseQueuePrepend = [];
  scene.phaseQueue = [];
  expect(enemy.apply(tackle)).toBe(HitResult.NO_EFFECT);
  expect(queuedPhases(scene)).toEqual(["MessagePhase"]);
});

// 400 HP in four segments.
test.each([
  [99, 301, 3, 0],
  [100, 300, 2, 1],
  [299, 300, 2, 1],
  [300, 200, 1, 2],
  [499, 200, 1, 2],
  [500, 100, 0, 3],
])("a boss hit for %i keeps %i HP", async (damage, hp, segment, raises) => {
  const scene = await setUpBattle();
  const boss = meet(scene, SpeciesId.SHELLIP, 50);
  boss.setBoss(true, 4);
  // The maximum is set after setBoss and the HP after that, so the boss starts full at exactly 400
  // with borders at 300, 200 and 100.
  boss.setStat(Stat.HP, 400);
  boss.hp = 400;
  // damage returns the HP really lost, not the amount asked for. A hit of 299 stops at the border
  // of 300 and returns 100; it takes 300 to break a second segment and 500 to break a third.
  expect(boss.damage(damage)).toBe(400 - hp);
  expect([boss.hp, boss.bossSegmentIndex]).toEqual([hp, segment]);
  // One phase for each segment broken, so a hit of 500 queues three.
  expect(queuedPhases(scene)).toEqual(Array.from({ length: raises }, () => "StatStageChangePhase"));
});

test("sturdiness saves once, as it needs more than the last point", async () => {
  const scene = await setUpBattle();
  const critter = sendOut(scene, SpeciesId.HEDLIN, 50);
  critter.addTag(BattlerTagType.STURDY, 1);
  critter.damage(9999);
  expect([critter.hp, queuedPhases(scene).includes("FaintPhase")]).toEqual([1, false]);
  // The tag is given again, so the second faint is due to the single HP left and not to a missing
  // tag.
  critter.addTag(BattlerTagType.STURDY, 1);
  critter.damage(9999);
  expect([critter.hp, queuedPhases(scene).includes("FaintPhase")]).toEqual([0, true]);
});

test("a shield stands in front of the HP", async () => {
  const scene = await setUpBattle();
  const [critter, enemy] = [sendOut(scene, SpeciesId.HEDLIN, 50), meet(scene, SpeciesId.SHELLIP, 50)];
  const { hp } = critter;
  // The shield counts as 30: a hit of 20 leaves 10, and the next of 25 lets 15 through. Keeping
  // the fraction would let 14.1 through.
  critter.setJiemingShield(30.9);
  const hit = (amount: number): number => critter.damageAndUpdate(amount, { source: enemy });
  // While the shield takes everything, the HP stays untouched and the striker is not noted as
  // lastAttacker.
  expect([hit(20), !!critter.putOn.jiemingShieldBroken, critter.lastAttacker]).toEqual([0, false, null]);
  expect([hit(25), !!critter.putOn.jiemingShieldBroken, critter.lastAttacker]).toEqual([15, true, enemy]);
  expect(critter.hp).toBe(hp - 15);
});

test("a balloon keeps its holder off the ground until something else bursts it", async () => {
  const scene = await setUpBattle();
  const [critter, enemy] = [sendOut(scene, SpeciesId.HEDLIN, 50), meet(scene, SpeciesId.SHELLIP, 90)];
  addHeldItem(enemy, "AIR_BALLOON");
  const hit = (move: MoveId): HitResult => enemy.apply(useOf(critter, move));
  // The order matters: the first EARTHQUAKE finds the balloon whole, TACKLE bursts it, and the
  // same EARTHQUAKE then lands.
  const results = [MoveId.EARTHQUAKE, MoveId.TACKLE, MoveId.EARTHQUAKE].map(hit);
  expect(results).toEqual([HitResult.NO_EFFECT, HitResult.EFFECTIVE, HitResult.EFFECTIVE]);
});

test("who strikes more often does not seem weaker beforehand", async () => {
  const scene = await setUpBattle();
  const [critter, enemy] = [sendOut(scene, SpeciesId.HEDLIN, 50), meet(scene, SpeciesId.SHELLIP, 50)];
  const estimate = (): number => critter.getAttackDamage(enemy, allMoves[MoveId.TACKLE]).damage;
  const before = estimate();
  addHeldItem(enemy, "MULTI_LENS");
  expect(estimate()).toBe(before);
});

test("a charge of control block stops one effect, and one status is enough", async () => {
  const scene = await setUpBattle();
  const [critter, enemy] = [sendOut(scene, SpeciesId.HEDLIN, 50), meet(scene, SpeciesId.SHELLIP, 50)];
  controlBlocks(critter).charges = 1;
  // The one charge is used up on the first try, the second goes through, and the third is refused
  // because a status is already there.
  expect(critter.trySetStatus(StatusEffect.PARALYSIS)).toBe(false);
  expect(critter.trySetStatus(StatusEffect.PARALYSIS)).toBe(true);
  expect(critter.trySetStatus(StatusEffect.BURN)).toBe(false);
  expect(critter.getEffectiveStat(Stat.SPD)).toBe(critter.getStat(Stat.SPD) / 2);

  [critter.gender, enemy.gender] = [Gender.MALE, Gender.FEMALE];
  critter.addTag(BattlerTagType.FLINCHED);
  critter.addTag(BattlerTagType.INFATUATED, 1, { sourceId: enemy.id });
  // Charged after the effects are in place, so that it does not stop them from arising. Two
  // charges against three effects clear the paralysis and the flinch and leave the infatuation.
  controlBlocks(critter).charges = 2;
  expect(critter.clearControlEffects()).toBe(2);
  expect([critter.status, critter.summonData!.tags.map(({ tagType }) => tagType)]).toEqual([
    null,
    [BattlerTagType.INFATUATED],
  ]);
});

test("a boss that cannot grow stronger still loses its segment", async () => {
  const scene = await setUpBattle();
  const boss = meet(scene, SpeciesId.SHELLIP, 50);
  boss.setBoss(true, 2);
  // With all stages at their highest there is nothing to raise, so no phase is queued, yet the
  // index must still fall from 1 to 0.
  boss.summonData!.statStages.fill(6);
  boss.damage(boss.hp);
  expect([boss.isFainted(), boss.bossSegmentIndex, queuedPhases(scene)]).toEqual([false, 0, []]);
});

test("weighing a move against a shell that halves it opens no way for one that cannot strike", async () => {
  const battle = await fight({
    mine: [["SHELLIP", 50]],
    foes: [["SHELLIP", 50, { ability: "FACETED_SHELL", types: ["GHOST"] }]],
  });
  const estimate = (move: "SURF" | "TACKLE"): number => battle.estimate(mine(0), move, [foe(0)]);
  // TACKLE cannot touch a GHOST, and the halving by the ability must not turn its 0 into some
  // damage.
  expect([estimate("SURF") > 0, estimate("TACKLE")]).toEqual([true, 0]);
});
