/*
 * Checks how items in the backpack interact with orders already given in a double battle, and
 * which machines the backpack may offer. The first two tests start a battle through an encounter
 * option with one item waiting, give the first member its order, then use the item while the
 * second is being asked. The last one skips the menus and draws from the backpack's generator
 * directly.
 */
import { expect, test } from "vitest";
import { MoveId } from "../../src/core/enums/move-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import { UiMode } from "../../src/core/enums/ui-mode";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { initBattleWithEnemyConfig } from "../../src/encounters/battle/set-up";
import { TmModifierType } from "../../src/items/kinds/training";
import { getSuperBackpackManager, type SuperBackpackData } from "../../src/talents/backpack";
import { loadTalents } from "../../src/talents/initialize";
import { restoreSuperBackpack } from "../../src/talents/save-data";
import { madeUp } from "../encounters/made-up";
import { fight, type Fighter } from "../headless/fight";
import { meet, type Meeting } from "../headless/meet";

const WIMBLE = { species: getCritterSpecies(SpeciesId.WIMBLE)! };

/** A double battle in which the backpack holds one item. */
async function fightWith(item: SuperBackpackData["items"][number], fighter: Fighter): Promise<Meeting> {
  const onOptionPhase = () => initBattleWithEnemyConfig({ doubleBattle: true, critterConfigs: [WIMBLE, WIMBLE] });
  const meeting = await meet(madeUp({ onOptionPhase }), { party: [fighter, fighter] });
  await loadTalents();
  // The backpack has to be filled before the option is chosen, because choosing it starts the
  // battle.
  restoreSuperBackpack({ isActive: true, items: [item] });
  await meeting.choose(1);
  return meeting;
}

const useItem = async (meeting: Meeting, slot: number): Promise<void> => {
  await meeting.scene.ui.setMode(UiMode.SUPER_BACKPACK);
  await meeting.press("ACTION");
  await meeting.pick(slot);
};

const attack = (meeting: Meeting): Promise<void> => meeting.press("ACTION").then(() => meeting.press("ACTION"));

test.each([0, 1])("whoever evolves by a candy from the backpack does what it is told then (slot %i)", async (slot) => {
  const candy = { modifierTypeId: "RARE_CANDY", id: "", generatedTurn: 1 };
  const meeting = await fightWith(candy, ["SHELLIP", 40, { moves: ["SPLASH"] }]);
  await attack(meeting);
  await useItem(meeting, slot);
  // With slot 0 both members give their orders from here on, two rounds; with slot 1 just the
  // second does.
  for (let asked = slot; asked < 2; asked++) {
    await attack(meeting);
  }
  // Sorted, since who moves first doesn't matter. An old order that still ran would add a third
  // line.
  const acts = meeting.texts.filter((text) => text.endsWith("Splash!")).sort();
  expect(acts).toEqual(["Shellip used\nSplash!", "Skiffel used\nSplash!"]);
});

test.each([
  ["keeps its order", ["SPLASH"], 2],
  ["is told anew when it has forgotten its move for it", ["SPLASH", "HARDEN", "GROWL", "TACKLE"], 1],
] as [string, (keyof typeof MoveId)[], number][])(
  "a partner that learns from the backpack %s",
  async (_, moves, turn) => {
    const machine = { modifierTypeId: "TM_COMMON", id: "", generatedTurn: 1, pregenArgs: [MoveId.MUD_SPRAY] };
    const meeting = await fightWith(machine, ["SHELLIP", 20, { moves }]);
    await attack(meeting);
    await useItem(meeting, 0);
    // ACTION accepts the machine's move and, with four moves known, gives up the first, Splash,
    // which was the order. That member is asked again within turn 1; otherwise the turn plays out
    // and turn 2 begins.
    while (meeting.mode !== "COMMAND") {
      await meeting.press("ACTION");
    }
    expect(meeting.scene.currentBattle!.turn).toBe(turn);
  },
);

test("no machine comes that only a called legend could use: it would lie there for good", async () => {
  const { scene } = await fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50]] });
  const [member] = scene.party;
  const legend = scene.addPlayerCritter(getCritterSpecies(SpeciesId.AERISSE)!, 50);
  legend.customCritterData.jiehuReleaseOnExit = true;
  scene.party.push(legend);
  const backpack = getSuperBackpackManager();
  const drawn = Array.from({ length: 300 }, () => {
    // Emptied before each draw, so that what was drawn earlier can't influence the next one.
    backpack.reset();
    backpack.generateItem(1);
    return backpack.getItems().map(({ modifierTypeOption }) => modifierTypeOption.type);
  }).flat();
  const machines = drawn.filter((type) => type instanceof TmModifierType);
  expect(machines.length).toBeGreaterThan(0);
  // The filter returns a text when it refuses, so an empty list means Shellip can use every
  // machine drawn. The line before keeps this from passing with no machines at all.
  expect(machines.filter((type) => type.selectFilter!(member!))).toEqual([]);
});
