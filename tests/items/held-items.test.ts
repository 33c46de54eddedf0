import { expect, test } from "vitest";
import { ask, tell } from "../../src/battle/moments";
import { ArenaTagType } from "../../src/core/enums/arena-tag-type";
import { BattlerIndex } from "../../src/core/enums/battle";
import { BattlerTagType } from "../../src/core/enums/battler-tag-type";
import { Stat, StatusEffect } from "../../src/core/enums/creature";
import { FormChangeItem } from "../../src/core/enums/form-change-item";
import { MoveId } from "../../src/core/enums/move-id";
import { GameModes } from "../../src/core/enums/run";
import { phases } from "../../src/core/phase";
import type { Critter } from "../../src/field/critter";
import { makeHeldItem } from "../../src/items/give";
import type { ModifierTypeId } from "../../src/items/modifier-types";
import { allMoves } from "../../src/moves/all-moves";
import {
  type Fight,
  fight,
  type Fighter,
  type FightOptions,
  foe,
  mine,
  squad,
  switchTo,
  type Traits,
  use,
  wait,
} from "../headless/fight";

const FIRE = 9;
type MoveName = Parameters<typeof use>[0];

/** One creature with 100 HP against another. */
const duel = (traits: Traits, foeTraits: Traits = {}, mode?: GameModes): Promise<Fight> =>
  fight({
    mine: [["WIMBLE", 50, { ...traits, stats: { HP: 100, ...traits.stats } }]],
    foes: [["WIMBLE", 50, { ...foeTraits, stats: { HP: 100, ...foeTraits.stats } }]],
    mode,
  });

const itemsOf = (battle: Fight, place = mine(0)): string[] =>
  battle
    .critter(place)
    .getHeldItems()
    .map(({ type, stackCount }) => `${type.id} ${stackCount}`);

test.each<[ModifierTypeId, stacks: number, healed: number, Traits?]>([
  ["LEFTOVERS", 1, 6],
  // Each of them is rounded by itself.
  ["LEFTOVERS", 4, 24],
  ["BLACK_SLUDGE", 1, 6, { types: ["POISON"] }],
  ["BLACK_SLUDGE", 1, -12],
  ["BLACK_SLUDGE", 1, 0, { ability: "MAGIC_GUARD" }],
])("%s x%i brings %i of 100 HP", async (id, stacks, healed, traits) => {
  const battle = await duel({ hp: 50, items: [id], ...traits });
  battle.critter(mine(0)).getHeldItems()[0]!.stackCount = stacks;
  await battle.turn();
  expect(battle.critter(mine(0)).hp).toBe(50 + healed);
});

test.each<[MoveName, cost: number]>([
  ["TACKLE", 10],
  ["HOARSE_PITCH", 0],
  ["SPLASH", 0],
])("with a life orb %s costs %i of 100 HP", async (move, cost) => {
  const battle = await duel({ items: ["LIFE_ORB"] }, { stats: { HP: 999 }, hp: 999 });
  await battle.turn(use(move));
  expect(battle.damageTaken(mine(0))).toBe(cost);
});

test.each<[ModifierTypeId, MoveName, turns: number]>([
  ["MYSTICAL_ROCK", "SUNNY_DAY", 7],
  ["HEAT_ROCK", "SUNNY_DAY", 8],
  ["HEAT_ROCK", "RAIN_DANCE", 5],
  ["TERRAIN_EXTENDER", "RAIN_DANCE", 5],
  ["TERRAIN_EXTENDER", "MISTY_TERRAIN", 8],
  ["HEAT_ROCK", "MISTY_TERRAIN", 5],
])("%s lets %s last %i turns, whoever holds it", async (id, move, turns) => {
  const battle = await duel({}, { items: [id] });
  await battle.turn(use(move));
  const { weather, terrain } = battle.scene.arena;
  // One has passed.
  expect((weather ?? terrain)!.turnsLeft).toBe(turns - 1);
});

test("an eighth of the damage comes back", async () => {
  const battle = await duel({ hp: 20, items: ["SHELL_BELL"] });
  await battle.turn(use("TACKLE"));
  expect(battle.damageTaken(mine(0))).toBe(-Math.max(Math.floor(battle.damageTaken(foe(0)) / 8), 1));
});

test("orbs give their holder a status", async () => {
  const battle = await duel({ items: ["TOXIC_ORB"] }, { items: ["FLAME_ORB"] });
  await battle.turn();
  const effects = [mine(0), foe(0)].map((place) => battle.critter(place).status?.effect);
  expect(effects).toEqual([StatusEffect.TOXIC, StatusEffect.BURN]);
});

test.each<[what: string, stat: keyof typeof Stat, value: number, Traits["items"], species?: Fighter[0]]>([
  ["a child's stone", "DEF", 150, ["EVIOLITE"]],
  ["a child's stone on attack", "ATK", 100, ["EVIOLITE"]],
  ["a stone that comes too late", "DEF", 100, ["EVIOLITE"], "OROGATH"],
  ["a band", "ATK", 150, ["CHOICE_BAND"]],
  ["a vest", "SPDEF", 150, ["ASSAULT_VEST"]],
  ["a club", "ATK", 200, ["STACKABLE_THICK_CLUB"], "ORVESK"],
  ["somebody else's club", "ATK", 100, ["STACKABLE_THICK_CLUB"]],
  ["powder", "DEF", 200, [["SPECIES_STAT_BOOSTER", "METAL_POWDER"]], "PLIMM"],
])("%s turns 100 %s into %i", async (_what, stat, value, items, species = "WIMBLE") => {
  const battle = await fight({ mine: [[species, 50, { items, stats: { [stat]: 100 } }]], foes: [["WIMBLE", 50]] });
  expect(battle.critter(mine(0)).getEffectiveStat(Stat[stat])).toBe(value);
});

test("a booster strengthens moves of its type", async () => {
  const battle = await duel({ items: [["ATTACK_TYPE_BOOSTER", FIRE]] });
  const estimate = (): number[] =>
    (["FLAMETHROWER", "SURF"] as const).map((move) => battle.estimate(mine(0), move, [foe(0)]));
  const [fire, water] = estimate();
  battle.scene.modifiers = [];
  const [plainFire, plainWater] = estimate();
  expect([fire! / plainFire!, water! / plainWater!]).toEqual([expect.closeTo(1.2, 1), 1]);
});

test("a second strike shares the power of the first", async () => {
  const battle = await duel({ items: ["MULTI_LENS"], stats: { ATK: 200 } }, { stats: { HP: 999 } });
  const alone = battle.estimate(mine(0), "TACKLE", [foe(0)]);
  await battle.turn(use("TACKLE"));
  expect(battle.phases.filter((name) => name === "MoveEffectPhase")).toHaveLength(2);
  expect(battle.damageTaken(foe(0)) / alone).toBeGreaterThan(0.8);
});

test("a sash saves whoever was unhurt, once; in squad battles once a wave", async () => {
  for (const [mode, left] of [
    [GameModes.CLASSIC, []],
    [GameModes.QORVA, ["FOCUS_SASH 1"]],
  ] as const) {
    const battle = await duel({ items: ["FOCUS_SASH"] }, {}, mode);
    const critter = battle.critter(mine(0));
    const strike = (): number => {
      critter.hp = critter.getMaxHp();
      critter.damage(999);
      return critter.hp;
    };
    expect([strike(), itemsOf(battle), strike()]).toEqual([1, left, 0]);
    critter.resetBattleData();
    expect(strike()).toBe(left.length);
  }
});

test("an item works for whoever holds it, can use it, and has not spent it for the wave", async () => {
  const items: Traits["items"] = ["LIFE_ORB", "CHOICE_BAND", "FOCUS_SASH", "BERRY", "LEFTOVERS", "EVIOLITE", "BATON"];
  const battle = await duel({ items }, { ability: "KLUTZ", items }, GameModes.QORVA);
  const [skilled, clumsy] = [battle.critter(mine(0)), battle.critter(foe(0))];
  const working = (holder: Critter, user = holder): string[] =>
    holder.getHeldItems().flatMap((item) => (item.worksFor(user) ? item.type.id : []));
  expect(working(clumsy)).toEqual(["BERRY", "LEFTOVERS", "EVIOLITE", "BATON"]);
  expect(working(skilled, clumsy)).toEqual([]);
  skilled.damage(999);
  expect(working(skilled)).toEqual(["LIFE_ORB", "CHOICE_BAND", "BERRY", "LEFTOVERS", "EVIOLITE", "BATON"]);
});

test("the hole draws in the most precious item, and nothing that may not go", async () => {
  const battle = await duel(
    { items: ["MINI_BLACK_HOLE"] },
    { items: ["STACKABLE_THICK_CLUB", "BERRY", "LEFTOVERS", "FOCUS_SASH", ["BASE_STAT_BOOSTER", Stat.ATK]] },
  );
  const taken: string[] = [];
  for (let turn = 0; turn < 5; turn++) {
    await battle.turn();
    taken.push(itemsOf(battle).at(-1)!);
  }
  expect(taken).toEqual(["LEFTOVERS 1", "FOCUS_SASH 1", "BERRY 1", "STACKABLE_THICK_CLUB 1", "STACKABLE_THICK_CLUB 1"]);
  expect(itemsOf(battle, foe(0))).toEqual(["BASE_STAT_BOOSTER 1"]);
});

test("what the hole has no room for doesn't keep it from the rest", async () => {
  const battle = await duel({ items: ["MINI_BLACK_HOLE", "SCOPE_LENS"] }, { items: ["SCOPE_LENS", "BERRY"] });
  await battle.turn();
  expect(itemsOf(battle, foe(0))).toEqual(["SCOPE_LENS 1"]);
});

test("nobody steals from the bench", async () => {
  const battle = await fight({
    mine: [
      ["WIMBLE", 50, { items: ["GRIP_CLAW"] }],
      ["WIMBLE", 50],
    ],
    foes: [["WIMBLE", 50, { items: ["LEFTOVERS"], stats: { HP: 9999 }, hp: 9999 }]],
    double: false,
  });
  const thief = battle.critter(mine(0));
  thief.getHeldItems()[0]!.stackCount = 10;
  await battle.turn(use("FUTURE_SIGHT"));
  await battle.turn(switchTo(mine(1)));
  await battle.turn();
  expect(battle.damageTaken(foe(0))).toBeGreaterThan(0);
  expect(itemsOf(battle, foe(0))).toEqual(["LEFTOVERS 1"]);
});

test("chances grow with the number of items", async () => {
  const battle = await duel({ items: ["FOCUS_BAND", "KINGS_ROCK", "QUICK_CLAW"] });
  const critter = battle.critter(mine(0));
  const facts = { critter, target: battle.critter(foe(0)), move: allMoves[MoveId.TACKLE]! };
  critter.getHeldItems().forEach((item) => (item.stackCount = 3));
  for (const moment of ["lethalDamage", "damagingHitLanded", "orderSettled"] as const) {
    const isActing = (): boolean => [tell(moment, facts) ?? []].flat().length > 0;
    const count = Array.from({ length: 1000 }, isActing).filter(Boolean).length;
    expect(count / 1000).toBeCloseTo(0.3, 1);
  }
});

test("vitamins raise a base stat as far as its holder's talent goes", async () => {
  const battle = await duel({ items: [["BASE_STAT_BOOSTER", Stat.SPD]] });
  const critter = battle.critter(mine(0));
  const [vitamin] = critter.getHeldItems();
  const before = critter.getSpeciesForm().baseStats[Stat.SPD]!;
  vitamin!.stackCount = 10;
  expect(critter.calculateBaseStats()[Stat.SPD]).toBe(before * 2);
  expect(vitamin!.getMaxStackCount()).toBe(15);
});

test("a dew makes nature count more", async () => {
  const battle = await duel({ items: ["SOUL_DEW"] });
  const critter = battle.critter(mine(0));
  const weigh = (factor: number): number => ask("natureFactor", { critter }, factor);
  critter.getHeldItems()[0]!.stackCount = 2;
  expect([1.1, 1, 0.9].map(weigh)).toEqual([expect.closeTo(1.3), 1, expect.closeTo(0.7)]);
});

test("damage pays", async () => {
  const battle = await duel({ items: ["GOLDEN_PUNCH"] });
  Object.assign(battle.scene, { money: 0, updateMoneyText: () => {}, animateMoneyChanged: () => {} });
  await battle.turn(use("TACKLE"));
  expect(battle.scene.money).toBe(Math.floor(battle.damageTaken(foe(0)) / 2));
});

test.each<[what: string, Omit<FightOptions, "mine" | "foes">]>([
  ["single", {}],
  ["double", { double: true }],
  ["squad", { mode: GameModes.QORVA }],
  ["Eryou", { mode: GameModes.ERYOU }],
])("in a %s battle a metronome counts the turns before this one", async (_what, options) => {
  const play = async (items: Traits["items"]): Promise<number[]> => {
    const wall: Fighter = ["WIMBLE", 50, { stats: { HP: 99999 }, hp: 99999 }];
    const battle = await fight({
      mine: [
        ["WIMBLE", 50, { items, stats: { SPATK: 9999 } }],
        ["WIMBLE", 50],
      ],
      foes: [wall, wall],
      double: false,
      ...options,
    });
    const damages: number[] = [];
    for (let turn = 0; turn < 3; turn++) {
      await battle.turn(use("TWIN_BEAM", foe(0)));
      damages.push(battle.damageTaken(foe(0)));
    }
    return damages;
  };
  // The same draws decide both times.
  const [withIt, without] = [await play(["METRONOME"]), await play([])];
  expect(withIt.map((damage, turn) => (damage / without[turn]!).toFixed(1))).toEqual(["1.0", "1.2", "1.4"]);
});

test("a herb clears the mind once a wave", async () => {
  const battle = await duel({ items: ["MENTAL_HERB"], stats: { SPD: 1 } }, { stats: { SPD: 99 } });
  const critter = battle.critter(mine(0));
  const isTaunted = async (): Promise<boolean> => {
    await battle.turn(use("TACKLE"), use("TAUNT"));
    return !!critter.getTag(BattlerTagType.TAUNT);
  };
  expect([await isTaunted(), await isTaunted()]).toEqual([false, true]);
  expect(itemsOf(battle)).toEqual(["MENTAL_HERB 1"]);
});

test("energy wakes its holder's ability as it comes out", async () => {
  const battle = await fight({
    mine: [
      ["WIMBLE", 50],
      ["WIMBLE", 50, { ability: "PROTOSYNTHESIS", items: ["BOOSTER_ENERGY"] }],
    ],
    foes: [["WIMBLE", 50]],
    double: false,
  });
  const newcomer = battle.critter(mine(1));
  await battle.turn(switchTo(mine(1)));
  expect(newcomer.getTag(BattlerTagType.PROTOSYNTHESIS)).toBeDefined();
});

test.each<[Traits["items"], turns: number]>([
  [[], 5],
  [["LIGHT_CLAY"], 8],
])("with %j a screen stands for %i turns", async (items, turns) => {
  const battle = await duel({ items });
  await battle.turn(use("REFLECT"));
  // One has passed.
  expect(battle.scene.arena.getTag(ArenaTagType.REFLECT)?.turnCount).toBe(turns - 1);
});

test("dice let a volley strike four or five times", async () => {
  const battle = await duel({ items: ["LOADED_DICE"] }, { stats: { HP: 9999 }, hp: 9999 });
  const strikes = new Set<number>();
  for (let turn = 0; turn < 12; turn++) {
    await battle.turn(use("SNOWBALL_FLURRY"));
    strikes.add(battle.phases.filter((name) => name === "MoveEffectPhase").length);
  }
  expect(strikes).toEqual(new Set([4, 5]));
});

/** What each side's bar showed when it was last drawn. */
function watchBars({ scene }: Fight): Record<"modifierBar" | "enemyModifierBar", string[]> {
  const shown = { modifierBar: [] as string[], enemyModifierBar: [] as string[] };
  for (const name of ["modifierBar", "enemyModifierBar"] as const) {
    scene[name].updateModifiers = (items) =>
      void (shown[name] = items.filter((item) => item.isIconVisible()).map(({ type }) => type.id));
    scene.updateModifiers(name === "modifierBar");
  }
  return shown;
}

test("the bars show what is held on the field: not by the fallen, nor what is spent, but by whoever comes back", async () => {
  const battle = await fight({
    mine: [["WIMBLE", 50, { items: ["LEFTOVERS"] }]],
    foes: [
      ["WIMBLE", 50, { hp: 1, items: ["SHELL_BELL"] }],
      ["WIMBLE", 1, { items: ["FOCUS_SASH"] }],
    ],
  });
  const shown = watchBars(battle);
  await battle.turn(use("TACKLE", foe(0)));
  const { enemyModifierBar: first } = shown;
  await battle.turn(use("TACKLE", foe(1)));
  battle.critter(mine(0)).leaveField();
  const { modifierBar: away } = shown;
  battle.scene.unshiftPhase(phases.create("SummonPhase", 0));
  await battle.turn();
  expect([first, shown.enemyModifierBar, away, shown.modifierBar]).toEqual([["FOCUS_SASH"], [], [], ["LEFTOVERS"]]);
});

test.each([
  ["single", fight, ["SHELL_BELL"], "took"],
  ["squad", squad, [], "knocked off"],
] as const)("what is stolen in a %s battle leaves the enemy's bar", async (_name, begin, gained, how) => {
  const battle = await begin({
    mine: [["WIMBLE", 50, { ability: "MAGICIAN" }]],
    foes: [["WIMBLE", 50, { items: ["SHELL_BELL"] }]],
  });
  const shown = watchBars(battle);
  await battle.turn(use("TACKLE", foe(0)));
  expect(shown).toEqual({ modifierBar: gained, enemyModifierBar: [] });
  expect(battle.texts.join()).toContain(`Wimble ${how}`);
});

test("what a squad's thief takes from a comrade is said to be stolen, since it has it then", async () => {
  const battle = await squad({
    mine: [
      ["WIMBLE", 50, { ability: "MAGICIAN" }],
      ["WIMBLE", 50, { items: ["SHELL_BELL"] }],
    ],
    foes: [["WIMBLE", 50]],
  });
  await battle.turn(use("TACKLE", mine(1)));
  expect([itemsOf(battle), battle.texts.join().includes("Wimble took")]).toEqual([["SHELL_BELL 1"], true]);
});

test("a sprig that has copied in a wave leaves none of its later raises for the next one", async () => {
  const battle = await fight({ mine: [["SHELLIP", 50, { items: ["MIRROR_HERB"] }]], foes: [["WIMBLE", 50]] });
  const holder = battle.critter(mine(0));
  await battle.turn(wait(), use("SWORDS_DANCE"));
  await battle.turn(wait(), use("NASTY_PLOT"));
  holder.resetBattleData();
  battle.scene.unshiftPhase(phases.create("StatStageChangePhase", BattlerIndex.ENEMY, true, [Stat.SPD], 1));
  await battle.turn();
  expect([Stat.ATK, Stat.SPATK, Stat.SPD].map((stat) => holder.getStatStage(stat))).toEqual([2, 0, 1]);
});

test.each([
  ["EBBIN", "partner", FormChangeItem.MAX_MUSHROOMS],
  ["EBBIN", "", FormChangeItem.MAX_MUSHROOMS],
  ["ATTENDLE", "female", FormChangeItem.ROSY_HEART],
] as const)(
  "%s that an item has changed from its form '%s' has it again when the item is off",
  async (name, key, item) => {
    const battle = await fight({ mine: [[name, 50]], foes: [["WIMBLE", 50]] });
    const holder = battle.critter(mine(0));
    holder.formIndex = holder.species.forms.findIndex(({ formKey }) => formKey === key);
    battle.scene.addModifier(makeHeldItem(holder, "RARE_FORM_CHANGE_ITEM", [item]));
    await battle.turn();
    const changed = holder.getFormKey();
    battle.scene.removeModifier(holder.getHeldItems()[0]!);
    await battle.turn();
    expect([changed === key, holder.getFormKey()]).toEqual([false, key]);
  },
);
