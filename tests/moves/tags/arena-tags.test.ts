/*
 * Tests what lies on the field: how it survives a save and what it does to creatures while it is
 * there. The save tests build tags through the factory alone. The others start a fight of their
 * own, lay tags either directly with arena.addTag or by having a move used, play turns, and then
 * read HP, stats, status or the list of tags. The headless battlefield is made ready once before
 * all of them.
 */
import { beforeAll, expect, test, vi } from "vitest";
import { ArenaTagSide, ArenaTagType } from "../../../src/core/enums/arena-tag-type";
import { Stat, StatusEffect } from "../../../src/core/enums/creature";
import { MoveId } from "../../../src/core/enums/move-id";
import type { CritterSpeciesForm } from "../../../src/data/species/critter-species";
import { allMoves } from "../../../src/moves/all-moves";
import type { ArenaTag } from "../../../src/moves/tags/arena-tag";
import { getArenaTag, loadArenaTag } from "../../../src/moves/tags/arena-tag-factory";
import { getBattlefield } from "../../headless/battlefield";
import { fight, foe, mine, switchTo, type Traits, use, wait } from "../../headless/fight";

const { PLAYER, ENEMY, BOTH } = ArenaTagSide;

beforeAll(() => getBattlefield());

/**
 * Going through JSON leaves plain data without class or methods, so loadArenaTag has to build a
 * real tag again from the fields alone.
 */
const throughASave = (tag: object): ArenaTag => loadArenaTag(JSON.parse(JSON.stringify(tag)) as ArenaTag);

test("every kind comes back from a save as what it was", () => {
  // NONE is taken out because the factory answers it with null, as the last line of the test
  // checks.
  const { NONE, ...kinds } = ArenaTagType;
  for (const kind of Object.values(kinds)) {
    const tag = getArenaTag(kind, 3, { sourceMove: MoveId.TACKLE, sourceId: 7, targetIndex: 2, side: ENEMY })!;
    expect(throughASave(tag)).toEqual(tag);
  }
  expect(getArenaTag(NONE, 3, { sourceMove: MoveId.TACKLE, sourceId: 7, targetIndex: 2, side: ENEMY })).toBeNull();
});

test("a save that makes no sense does no harm", () => {
  // Each field is wrong in its own way: null for a number, a huge move number, text for an id, the
  // name of a side instead of its value, and more layers than allowed.
  const nonsense = { turnCount: null, sourceMove: 99_999, sourceId: "x", side: "PLAYER", layers: 5, maxLayers: 50 };
  // "toString" is a name that plain objects inherit, so a careless lookup by kind would find a
  // function there. NONE is in this list too, and even for it the loader has to return a tag with
  // a valid side.
  for (const tagType of [...Object.values(ArenaTagType), "toString", "MADE_UP"]) {
    const tag = throughASave({ tagType, ...nonsense });
    expect(tag).toMatchObject({ turnCount: expect.any(Number), sourceId: undefined });
    expect([BOTH, PLAYER, ENEMY]).toContain(tag.side);
  }
  // The saved maximum of 50 isn't believed: the kind's own limit of 3 wins, and the 5 layers are
  // cut down to it.
  expect(throughASave({ tagType: ArenaTagType.SPIKES, ...nonsense })).toMatchObject({ layers: 3, maxLayers: 3 });
});

// Loss is a fraction of maximum HP. A fourth layer of spikes adds nothing to the third. Boots
// spare their holder, but not one of type Poison. The rocks go by type: an eighth doubled twice is
// 1/2 for Flying and Fire, and halved twice is 1/32 for Steel and Ground.
test.each<[kind: ArenaTagType, layers: number, newcomer: Traits, loss: number]>([
  [ArenaTagType.SPIKES, 1, {}, 1 / 8],
  [ArenaTagType.SPIKES, 2, {}, 1 / 6],
  [ArenaTagType.SPIKES, 3, {}, 1 / 4],
  [ArenaTagType.SPIKES, 4, {}, 1 / 4],
  [ArenaTagType.SPIKES, 3, { types: ["FLYING"] }, 0],
  [ArenaTagType.SPIKES, 1, { ability: "MAGIC_GUARD" }, 0],
  [ArenaTagType.SPIKES, 1, { items: ["HEAVY_DUTY_BOOTS"] }, 0],
  [ArenaTagType.SPIKES, 1, { items: ["HEAVY_DUTY_BOOTS"], types: ["POISON"] }, 1 / 8],
  [ArenaTagType.STEALTH_ROCK, 1, { types: ["FLYING", "FIRE"] }, 1 / 2],
  [ArenaTagType.STEALTH_ROCK, 1, { types: ["STEEL", "GROUND"] }, 1 / 32],
  [ArenaTagType.QINGYUE_GANG, 1, { types: ["ROCK"] }, 1 / 4],
])("%s laid %i times take from %o who comes in", async (kind, times, newcomer, loss) => {
  const battle = await fight({
    mine: [
      ["SHELLIP", 50],
      ["SHELLIP", 50, { types: ["NORMAL"], ...newcomer }],
    ],
    foes: [["WIMBLE", 50]],
    double: false,
  });
  for (let i = 0; i < times; i++) {
    // The foe is the source, but the side is the player's, since the tag must lie where the
    // newcomer steps in.
    battle.scene.arena.addTag(kind, 0, { sourceId: battle.critter(foe(0)).id, side: PLAYER });
  }
  await battle.turn(switchTo(mine(1)));
  // mine(0) names a place and not a creature, so after the switch this is the newcomer.
  const critter = battle.critter(mine(0));
  // Losses are rounded down: of 115 HP an eighth is 14.375, and 14 are taken.
  expect(critter.getInverseHp()).toBe(Math.floor(critter.getMaxHp() * loss));
});

// A newcomer of type Poison that stands on the ground clears the layers away, hence false in the
// last row. One that also flies is neither poisoned nor does it clear them.
test.each<[layers: number, newcomer: Traits, status: StatusEffect | undefined, isLeft: boolean]>([
  [1, {}, StatusEffect.POISON, true],
  [2, {}, StatusEffect.TOXIC, true],
  [2, { types: ["FLYING", "POISON"] }, undefined, true],
  [2, { types: ["POISON"] }, undefined, false],
])("%i layers of poisonous spikes and %o", async (times, newcomer, status, isLeft) => {
  const battle = await fight({
    mine: [
      ["SHELLIP", 50],
      ["SHELLIP", 50, { types: ["NORMAL"], ...newcomer }],
    ],
    foes: [["WIMBLE", 50]],
    double: false,
  });
  for (let i = 0; i < times; i++) {
    await battle.turn(wait(), use("TOXIC_SPIKES"));
  }
  await battle.turn(switchTo(mine(1)));
  expect(battle.critter(mine(0)).status?.effect).toBe(status);
  expect(battle.scene.arena.hasTag(ArenaTagType.TOXIC_SPIKES)).toBe(isLeft);
});

test.each<[user: Traits, stage: number]>([
  [{}, 0],
  [{ ability: "INFILTRATOR" }, -1],
])("in the mist the growl of %o leaves the attack at %i", async (user, stage) => {
  const battle = await fight({ mine: [["SHELLIP", 50, user]], foes: [["WIMBLE", 50]] });
  // The mist lies on the side of the target, and INFILTRATOR on the attacker's side gets through
  // it.
  battle.scene.arena.addTag(ArenaTagType.MIST, 5, { side: ENEMY });
  await battle.turn(use("GROWL"));
  expect(battle.critter(foe(0)).getStatStage(Stat.ATK)).toBe(stage);
});

test("a room lies once, on everybody, and five turns long", async () => {
  const battle = await fight({
    mine: [
      ["SHELLIP", 50],
      ["SHELLIP", 50],
    ],
    foes: [
      ["WIMBLE", 50],
      ["WIMBLE", 50],
    ],
  });
  const { arena } = battle.scene;
  await battle.turn(use("TRICK_ROOM"), use("TRICK_ROOM"), use("REFLECT"), wait());
  await battle.turn(wait(), use("REFLECT"));
  // Sorted, so that the order in which the tags were laid plays no part.
  const lying = (): string[] =>
    arena.tags.map((tag) => `${tag.tagType} ${ArenaTagSide[tag.side]} ${tag.turnCount}`).toSorted();
  // Two turns have ended for the room and the enemy's screen, 5 - 2 = 3, and one for the player's
  // screen, 5 - 1 = 4. Three more turns use up the first two and leave the last at 1.
  expect(lying()).toEqual(["REFLECT ENEMY 3", "REFLECT PLAYER 4", "TRICK_ROOM BOTH 3"]);
  for (let turn = 0; turn < 3; turn++) {
    await battle.turn();
  }
  expect(lying()).toEqual(["REFLECT PLAYER 1"]);
});

test("in the space room all are alike, and afterwards as before, on the bench too", async () => {
  const battle = await fight({
    mine: [
      ["SHELLIP", 50],
      ["SHELLIP", 50],
    ],
    foes: [["WIMBLE", 50]],
    double: false,
  });
  const [visitor, bench] = [mine(0), mine(1)].map((place) => battle.critter(place));
  // The made-up base stats go on an object that merely inherits from the real form, so the species
  // data that other creatures use stays untouched.
  const form = Object.create(visitor!.getSpeciesForm()) as CritterSpeciesForm;
  Object.assign(form, { baseStats: [80, 120, 70, 60, 90, 100] });
  for (const critter of [visitor!, bench!]) {
    vi.spyOn(critter, "getSpeciesForm").mockReturnValue(form);
  }
  // Copies the arrays; otherwise a recalculation in place would change the remembered values along
  // with the present ones.
  const stats = (): number[][] => [visitor!, bench!].map((critter) => [...critter.stats]);
  visitor!.calculateStats();
  bench!.calculateStats();
  const before = stats();
  battle.scene.arena.addTag(ArenaTagType.KONGJIAN, 3, { sourceId: visitor!.id });
  // Attack and special attack both become 60, the lower of 120 and 60. HP and the two defences
  // become 70, the lowest of 80, 70 and 90. Speed keeps its 100.
  expect(visitor!.calculateBaseStats()).toEqual([70, 60, 70, 60, 70, 100]);
  expect(visitor!.getStat(Stat.ATK)).toBe(visitor!.getStat(Stat.SPATK));
  await battle.turn(switchTo(mine(1)));
  expect(bench!.getStat(Stat.ATK)).toBe(bench!.getStat(Stat.SPATK));
  // By now the two have changed places, so this checks that the removal also restores the one that
  // went to the bench under the room's effect.
  battle.scene.arena.removeTag(ArenaTagType.KONGJIAN);
  expect(stats()).toEqual(before);
});

test.each([
  ["SHELLIP", "TACKLE", 0],
  ["SHELLIP", "GROWL", -6],
  ["SPATHEON", "TACKLE", 6],
] as const)("%s uses %s at priority %i in the space room with the wind behind it", async (species, move, priority) => {
  const battle = await fight({ mine: [[species, 50]], foes: [["WIMBLE", 50]] });
  const critter = battle.critter(mine(0));
  battle.scene.arena.addTag(ArenaTagType.KONGJIAN, 5, { sourceId: critter.id });
  battle.scene.arena.addTag(ArenaTagType.CHENGFENG, 4, { sourceId: critter.id, side: PLAYER });
  // Priority is asked of the move directly and no turn is played. With both tags lying, the same
  // TACKLE gives 0 or 6 depending on the species.
  expect(allMoves[MoveId[move]]!.getPriority(critter)).toBe(priority);
});

test("abilities sleep until the last gives off no more gas", async () => {
  const gas: Traits = { ability: "NEUTRALIZING_GAS", passive: "STURDY" };
  const battle = await fight({
    mine: [
      ["SHELLIP", 50, gas],
      ["SHELLIP", 50, { ability: "STURDY" }],
      ["SHELLIP", 50],
    ],
    foes: [
      ["WIMBLE", 50, gas],
      ["WIMBLE", 50],
      ["WIMBLE", 50],
    ],
    double: true,
  });
  const { arena } = battle.scene;
  const [holder, other, foeHolder] = [mine(0), mine(1), foe(0)].map((place) => battle.critter(place));
  // A function, so that each call asks the creatures anew after the tags have changed.
  const awake = (): boolean[] => [
    holder!.canApplyAbility(true),
    other!.canApplyAbility(),
    foeHolder!.canApplyAbility(true),
  ];
  for (const place of [mine(0), foe(0)]) {
    arena.addTag(ArenaTagType.NEUTRALIZING_GAS, 0, { sourceId: battle.critter(place).id });
  }
  expect(awake()).toEqual([false, false, false]);
  await battle.turn(switchTo(mine(2)));
  // With one source left, everybody but the remaining holder's neighbours is free: the foe that
  // still gives off gas isn't silenced by its own, while the other creature on the field sleeps
  // on.
  expect(awake()).toEqual([true, false, true]);
  // Coming back to life with a save, the gas knows who is left.
  arena.tags = arena.tags.map(throughASave);
  await battle.turn(wait(), wait(), { kind: "switch", partyIndex: 2 });
  expect(arena.tags).toEqual([]);
  expect(awake()).toEqual([true, true, true]);
});
