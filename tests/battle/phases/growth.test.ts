import { expect, test, vi } from "vitest";
import "../../../src/battle/phases/growth/learn-move-phase";
import { MoveId } from "../../../src/core/enums/move-id";
import { ExpNotification } from "../../../src/core/enums/settings";
import { SpeciesId } from "../../../src/core/enums/species-id";
import { UiMode } from "../../../src/core/enums/ui-mode";
import { phases } from "../../../src/core/phase";
import { getLevelTotalExp } from "../../../src/core/rules/growth";
import { SpeciesFormEvolution } from "../../../src/data/evolutions/evolution";
import { critterFormChanges } from "../../../src/data/forms/critter-form-changes";
import { type Fight, fight, mine } from "../../headless/fight";

const GROWTH = /^(Exp|ShowPartyExpBar|HidePartyExpBar|LevelUp|LearnMove|Evolution|EndEvolution)Phase$/;

async function grow(
  place: 0 | 1,
  from: number,
  to: number,
  expParty: ExpNotification,
  isPaused = false,
): Promise<Fight> {
  const battle = await fight({
    mine: [
      ["SHELLIP", from],
      ["SHELLIP", from],
    ],
    foes: [["WIMBLE", 5]],
    double: false,
    wave: 31,
  });
  const { growthRate } = battle.critter(mine(place)).species;
  const exp = getLevelTotalExp(to, growthRate) - getLevelTotalExp(from, growthRate);
  battle.scene.expParty = expParty;
  battle.critter(mine(place)).pauseEvolutions = isPaused;
  battle.scene.unshiftPhase(phases.create(place === 0 ? "ExpPhase" : "ShowPartyExpBarPhase", place, exp));
  await battle.turn();
  return battle;
}

test.each([
  [0, ExpNotification.DEFAULT],
  [1, ExpNotification.DEFAULT],
  [1, ExpNotification.SKIP],
] as const)("member %i learns what its new levels bring, then evolves", async (place, expParty) => {
  const battle = await grow(place, 13, 16, expParty);
  const critter = battle.critter(mine(place));
  expect([critter.level, critter.species.speciesId]).toEqual([16, SpeciesId.SKIFFEL]);
  expect(battle.phases.filter((name) => GROWTH.test(name))).toEqual([
    ...(place === 0 ? ["ExpPhase"] : ["ShowPartyExpBarPhase"]),
    "LevelUpPhase",
    "LearnMovePhase",
    "EvolutionPhase",
    "LearnMovePhase",
    "EndEvolutionPhase",
    ...(place === 0 ? [] : ["HidePartyExpBarPhase"]),
  ]);
  expect(critter.moveset.map((slot) => MoveId[slot!.moveId])).toEqual(["TACKLE", "GIDDY_SWING", "WIDE_GUARD"]);
});

test("a fused creature whose second half evolves has become what it is called then", async () => {
  const battle = await fight({
    mine: [
      ["TAMBLIN", 16],
      ["SHELLIP", 16],
    ],
    foes: [["WIMBLE", 5]],
    double: false,
  });
  const [critter, partner] = battle.scene.party;
  critter!.fuse(partner!);
  battle.scene.unshiftPhase(phases.create("EvolutionPhase", critter!, critter!.getEvolution(), 15));
  await battle.turn();
  expect(critter!.fusionSpecies!.speciesId).toBe(SpeciesId.SKIFFEL);
  expect(battle.texts.join()).toContain(`has become ${critter!.name}!`);
});

test("who is not to evolve does not", async () => {
  const battle = await grow(0, 15, 16, ExpNotification.DEFAULT, true);
  expect(battle.critter(mine(0)).species.speciesId).toBe(SpeciesId.SHELLIP);
});

test.each([
  ["in a run can be stopped, and paused", true, null, SpeciesId.SHELLIP, true],
  ["by a rule of the run can be stopped, but not paused", true, SpeciesId.WIMBLE, SpeciesId.SHELLIP, false],
  ["outside of runs is paid for, and cannot", false, null, SpeciesId.SKIFFEL, false],
])("an evolution %s", async (_where, isInRun, other, species, isPauseOffered) => {
  const battle = await fight({ mine: [["SHELLIP", 16]], foes: [["WIMBLE", 5]] });
  const { scene } = battle;
  const critter = scene.party[0]!;
  // A player who holds the cancel button.
  const screen = {
    evolutionContainer: scene.add.container(),
    canCancel: false,
    get cancelled() {
      return this.canCancel;
    },
  };
  const getHandler = vi.spyOn(scene.screen, "getHandler").mockReturnValue(screen as never);
  const evolution = phases.create(
    "EvolutionPhase",
    critter,
    other ? new SpeciesFormEvolution(other, 16) : critter.getEvolution(),
    15,
  );
  const end = vi.spyOn(evolution, "end").mockImplementation(() => {});
  scene.currentBattle = isInRun ? scene.currentBattle : null;
  scene.currentPhase = evolution;
  evolution.start();
  await scene.clock.until(() => end.mock.calls.length > 0 || scene.screen.mode === UiMode.CONFIRM);
  getHandler.mockRestore();
  expect(critter.species.speciesId).toBe(species);
  expect(scene.screen.mode === UiMode.CONFIRM).toBe(isPauseOffered);
});

test("a creature on the field takes the size of its new form", async () => {
  const battle = await fight({ mine: [["TAMBLIN", 50]], foes: [["WIMBLE", 5]] });
  const [critter] = battle.scene.party;
  const growing = critterFormChanges[SpeciesId.TAMBLIN]!.find(({ formKey }) => formKey === "colossize")!;
  await critter!.changeForm(growing);
  expect(critter!.scale).toBe(1.5);
});
