import { afterEach, expect, test, vi } from "vitest";
import { BattleType } from "../../../src/core/enums/battle";
import { MysteryEncounterMode } from "../../../src/core/enums/encounter";
import { GameModes } from "../../../src/core/enums/run";
import { SpeciesId } from "../../../src/core/enums/species-id";
import { phases } from "../../../src/core/phase";
import { MysteryEncounter } from "../../../src/encounters/mystery-encounter";
import type { Modifier } from "../../../src/items/modifier";
import { getModifierType, type ModifierTypeId, modifierTypes } from "../../../src/items/modifier-types";
import { sendOut, setUpBattle } from "../../field/stage";
import { fight } from "../../headless/fight";

afterEach(() => vi.restoreAllMocks());

interface Victory {
  /** The first so many of the party. */
  fought: number;
  levels?: number[];
  items?: ModifierTypeId[];
  battleType?: BattleType;
  /** He belongs to an encounter that leaves so much of his worth. */
  ofTrainer?: number;
  infected?: number;
}

// oxfmt-ignore
test.each<[string, Victory, number[]]>([
  ["those who fought share",               { fought: 2 },                                              [500, 500, 0]],
  ["a trainer's creature is worth more",   { fought: 1, battleType: BattleType.TRAINER },              [1500, 0, 0]],
  ["unless an encounter belittles him",    { fought: 1, ofTrainer: 0.9 },                              [1350, 0, 0]],
  ["the others get a fifth for each item", { fought: 1, items: ["EXP_SHARE", "EXP_SHARE"] },           [1000, 400, 400]],
  ["a charm rewards taking turns",         { fought: 2, items: ["OVAL_CHARM"] },                       [700, 700, 0]],
  ["the infected get half as much again",  { fought: 2, infected: 1 },                                 [500, 750, 0]],
  ["nothing at the cap, nor for it",       { fought: 2, levels: [16, 15, 10] },                        [0, 500, 0]],
  ["a balance favours the young",          { fought: 1, levels: [15, 5, 5], items: ["EXP_BALANCE"] },  [800, 100, 100]],
  ["nothing when nobody fought",           { fought: 0, items: ["EXP_SHARE"] },                        [0, 0, 0]],
])("1000 experience: %s", async (_, { fought, levels = [10, 10, 10], items = [], battleType, ofTrainer, infected }, expected) => {
  const scene = await setUpBattle(11);
  scene.currentBattle!.battleType = battleType ?? BattleType.WILD;
  if (ofTrainer) {
    const encounter = Object.assign(new MysteryEncounter(), {
      encounterMode: MysteryEncounterMode.TRAINER_BATTLE,
      expMultiplier: ofTrainer,
    });
    Object.assign(scene.currentBattle!, { battleType: BattleType.MYSTERY_ENCOUNTER, mysteryEncounter: encounter });
  }
  const party = levels.map((level, i) => Object.assign(sendOut(scene, SpeciesId.HEDLIN, level), { mirevax: i === infected }));
  items.forEach((id) => scene.addModifier(getModifierType(modifierTypes[id]).newModifier() as Modifier));
  party.slice(0, fought).forEach((critter) => scene.currentBattle!.addParticipant(critter));
  const { friendship } = party[0]!;
  const created = vi.spyOn(phases, "create");
  scene.applyPartyExp(1000, true, scene.currentBattle!.playerParticipantIds);
  const gained = party.map((_, slot) => (created.mock.calls as unknown[][]).find((call) => call[1] === slot)?.[2] ?? 0);
  expect(gained).toEqual(expected);
  expect(party.map((critter) => critter.friendship - friendship)).toEqual(party.map((_, i) => (i < fought ? 3 : 0)));
});

test.each([
  [GameModes.CLASSIC, 1, 10, 180],
  [GameModes.CLASSIC, 11, 16, 290],
  [GameModes.CLASSIC, 200, 200, 4510],
  [GameModes.QORVA, 1, 100, 180],
])("in mode %i wave %i caps the level at %i and is worth %i in money", async (mode, wave, cap, money) => {
  const scene = await setUpBattle(wave, mode);
  expect([scene.getMaxExpLevel(), scene.getWaveMoneyAmount(1)]).toEqual([cap, money]);
});

test("the most money that a player ever had is remembered, wherever it comes from", async () => {
  const { scene } = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50]] });
  const getHighest = (): number => scene.gameData.gameStats.highestMoney;
  scene.money = 500;
  expect(getHighest()).toBe(500);
  scene.addMoney(300);
  scene.addMoney(-700);
  expect([scene.money, getHighest()]).toEqual([100, 800]);
});
