import { expect, test } from "vitest";
import { AbilityId } from "../../../src/core/enums/ability-id";
import { ArenaTagSide, ArenaTagType } from "../../../src/core/enums/arena-tag-type";
import { BattlerIndex } from "../../../src/core/enums/battle";
import { BattlerTagType } from "../../../src/core/enums/battler-tag-type";
import { BerryType } from "../../../src/core/enums/item";
import { MoveId } from "../../../src/core/enums/move-id";
import { GameModes } from "../../../src/core/enums/run";
import { TerrainType, WeatherType } from "../../../src/core/enums/world";
import { phases } from "../../../src/core/phase";
import { fight, type Fighter, foe, mine, squad, type Traits, use, wait } from "../../headless/fight";

const { SANDSTORM, HAIL } = WeatherType;
const SITRUS: Traits["items"] = [["BERRY", BerryType.SITRUS]];

test.each<[string, Traits, lost: number[], weather?: WeatherType, terrain?: TerrainType]>([
  ["poison", { status: "POISON" }, [20, 20]],
  ["toxin", { status: "TOXIC" }, [10, 20, 30]],
  ["a burn", { status: "BURN" }, [10]],
  ["a burn for the heatproof", { status: "BURN", ability: "HEATPROOF" }, [5]],
  ["poison with one HP left", { status: "POISON", hp: 1 }, [1]],
  ["poison for the untouchable", { status: "POISON", ability: "MAGIC_GUARD" }, [0]],
  ["a sandstorm", {}, [10], SANDSTORM],
  ["a sandstorm for a rock", { types: ["ROCK"] }, [0], SANDSTORM],
  ["a sandstorm behind goggles", { items: ["SAFETY_GOGGLES"] }, [0], SANDSTORM],
  ["hail for a rock", { types: ["ROCK"] }, [10], HAIL],
  ["hail and poison", { status: "POISON", hp: 10 }, [10], HAIL],
  ["grass underfoot", { hp: 50 }, [-10], undefined, TerrainType.GRASSY],
  ["a berry", { hp: 79, items: SITRUS }, [-40, 0]],
  ["a berry not needed yet", { hp: 80, items: SITRUS }, [0]],
  ["a berry before the poison acts", { hp: 79, status: "POISON", items: SITRUS }, [-20, 20]],
])("what %s takes of 160 HP", async (_what, traits, lost, weather, terrain) => {
  const battle = await fight({ mine: [["SHELLIP", 50, { stats: { HP: 160 }, ...traits }]], foes: [["SHELLIP", 50]] });
  const { arena } = battle.scene;
  if (weather) {
    arena.trySetWeather(weather, false);
  }
  if (terrain) {
    arena.trySetTerrain(terrain, false);
  }
  const losses: number[] = [];
  for (const _turn of lost) {
    await battle.turn();
    losses.push(battle.damageTaken(mine(0)));
  }
  expect(losses).toEqual(lost);
});

test("help that comes by itself is told of for those who are hurt, not for everybody in a squad", async () => {
  const healthy: Fighter = ["EBBIN", 50];
  const battle = await squad({ mine: [healthy, healthy, ["SHELLIP", 50, { hp: 50 }]], foes: [healthy, healthy] });
  battle.scene.arena.trySetTerrain(TerrainType.GRASSY, false);
  await battle.turn();
  battle.critter(mine(0)).customCritterData.ability = AbilityId.HERB_BRINGER;
  battle.scene.unshiftPhase(phases.create("PostSummonPhase", BattlerIndex.PLAYER));
  await battle.turn();
  expect(battle.texts).toEqual(["Shellip drank\nwhat Ebbin brought!", "Shellip's HP was restored."]);
});

test("a nurse has nothing to do for the fallen", async () => {
  const party: Fighter[] = [
    ["EBBIN", 50, { ability: "KIND_NURSE" }],
    ["EBBIN", 50, { hp: 1 }],
    ["EBBIN", 50],
  ];
  const battle = await squad({ mine: party, foes: [["SHELLIP", 50]] });
  await battle.turn(wait(), wait(), wait(), use("TACKLE", mine(1)));
  for (let round = 0; round < 6; round++) {
    await battle.turn();
    expect(battle.phases).not.toContain("ShowAbilityPhase");
  }
});

test("what heals at each turn's end says so while there is something to heal, and then no more", async () => {
  const battle = await fight({
    mine: [["SHELLIP", 50, { stats: { HP: 160 }, hp: 155, items: ["LEFTOVERS"] }]],
    foes: [["WIMBLE", 50]],
  });
  battle.scene.arena.trySetTerrain(TerrainType.GRASSY, false);
  battle.critter(mine(0)).addTag(BattlerTagType.AQUA_RING);
  await battle.turn();
  await battle.turn();
  expect(battle.hp(mine(0))).toBe(160);
  expect(battle.texts).toEqual([]);
});

test("a berry is kept while somebody stares", async () => {
  const battle = await fight({
    mine: [["SHELLIP", 50, { hp: 10, items: SITRUS }]],
    foes: [["SHELLIP", 50, { ability: "UNEASY_STARE" }]],
  });
  await battle.turn();
  expect([battle.damageTaken(mine(0)), battle.critter(mine(0)).getHeldItems().length]).toEqual([0, 1]);
  battle.critter(foe(0)).customCritterData.ability = 0;
  await battle.turn();
  expect([battle.damageTaken(mine(0)) < 0, battle.critter(mine(0)).getHeldItems().length]).toEqual([true, 0]);
});

test("in Eryou, where berries are eaten after each action, the hungry are told of once a round", async () => {
  const battle = await fight({
    mode: GameModes.ERYOU,
    mine: [
      ["SHELLIP", 50, { hp: 10, items: SITRUS }],
      ["EBBIN", 50],
    ],
    foes: [
      ["SHELLIP", 50, { ability: "UNEASY_STARE" }],
      ["EBBIN", 50],
    ],
  });
  for (let round = 0; round < 2; round++) {
    await battle.turn(...[0, 1, 2, 3].map(() => use("SPLASH")));
    expect(battle.texts.filter((text) => text.includes("uneasy"))).toHaveLength(1);
  }
});

test("what a turn's end still held for one that falls to a curse does not come to its successor", async () => {
  const worn: Traits = { stats: { HP: 160 }, hp: 10, items: ["LEFTOVERS"] };
  const battle = await fight({
    mine: [
      ["SHELLIP", 50, worn],
      ["EBBIN", 50, { hp: 20 }],
    ],
    foes: [["SHELLIP", 50]],
    double: false,
  });
  battle.scene.arena.trySetTerrain(TerrainType.GRASSY, false);
  const critter = battle.critter(mine(0));
  critter.addTag(BattlerTagType.CURSED);
  critter.addTag(BattlerTagType.AQUA_RING);
  await battle.turn();
  expect([battle.critter(mine(0)).name, battle.hp(mine(0))]).toEqual(["Ebbin", 20]);
});

test("a turn ends with what binds a creature, what it holds, the ground, its ability, and last the field", async () => {
  const battle = await fight({
    mine: [["SHELLIP", 50, { hp: 50, items: ["LEFTOVERS"], ability: "SPEED_BOOST" }]],
    foes: [["SHELLIP", 50]],
  });
  const { arena } = battle.scene;
  const critter = battle.critter(mine(0));
  critter.addTag(BattlerTagType.NIGHTMARE);
  arena.addTag(ArenaTagType.TAILWIND, 2, {
    sourceMove: MoveId.TAILWIND,
    sourceId: critter.id,
    side: ArenaTagSide.PLAYER,
  });
  arena.trySetWeather(WeatherType.RAIN, false);
  arena.trySetTerrain(TerrainType.GRASSY, false);
  arena.weather!.turnsLeft = arena.terrain!.turnsLeft = 2;
  await battle.turn();
  await battle.turn();
  const told = [/nightmare/, /Packed Lunch/, /HP was restored/, /Speed rose/, /tailwind/, /rain stopped/, /withered/];
  expect(battle.texts.flatMap((text) => told.filter((pattern) => pattern.test(text)))).toEqual(told);
});
