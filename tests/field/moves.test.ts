/*
 * Checks which moves creatures remember, forget, learn and choose, and how this ties in with
 * catching, fusing and evolving. The first tests work on single creatures placed by sendOut and
 * meet, setting up history, queue and commands by hand. The last ones play in a mode where
 * METRONOME is used by both sides, and check that its rules hold for PP, learning and evolution.
 * There a headless fight is driven turn by turn, with the moves given or left to the enemy.
 */
import { expect, test } from "vitest";
import { allSpecies } from "../../src/data/species/all-species";
import { speciesTmMoves } from "../../src/data/learnsets/machine-moves";
import { BattlerTagType } from "../../src/core/enums/battler-tag-type";
import { Command } from "../../src/core/enums/command";
import { AiType } from "../../src/core/enums/creature";
import { SnareballType } from "../../src/core/enums/item";
import { MoveResult } from "../../src/core/enums/move";
import { MoveId } from "../../src/core/enums/move-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import { GameModes } from "../../src/core/enums/run";
import { phases } from "../../src/core/phase";
import type { PlayerCritter } from "../../src/field/player-critter";
import { makeModifierType } from "../../src/items/give";
import { fight, foe, mine, use } from "../headless/fight";
import { meet, sendOut, setUpBattle } from "./stage";
import type { UseCause } from "../../src/moves/move-use";

const { GROWL, SURF, TACKLE } = MoveId;

test("the run of equal moves that an item counts", async () => {
  const scene = await setUpBattle();
  const critter = sendOut(scene, SpeciesId.HEDLIN, 20);
  // Writes straight to the history without playing the move. Inside this test it hides the
  // imported function of the same name.
  const use = (move: MoveId, cause: UseCause, result = MoveResult.SUCCESS): void =>
    critter.pushMoveHistory({ move, targets: [], result, cause });
  const moves: [MoveId, MoveResult?][] = [[TACKLE], [SURF, MoveResult.MISS], [SURF], [MoveId.STRUGGLE], [SURF]];
  for (const [move, result] of moves) {
    // Each use gets a turn of its own, as the count leaves out what happens in the present turn.
    scene.currentBattle!.turn++;
    use(move, "commanded", result);
  }
  const count = (move: MoveId): number => critter.getMetronomeConsecutiveUseCount(move);
  // The present turn doesn't count yet.
  expect([count(SURF), count(TACKLE)]).toEqual([1, 0]);
  // What another move calls stands in its place, and what others set off is no use of its own.
  use(TACKLE, "called");
  // Pushed last, yet it does not count as a use, so the called TACKLE becomes the end of the run
  // once the turn moves on.
  use(SURF, "reflected");
  scene.currentBattle!.turn++;
  expect([count(SURF), count(TACKLE)]).toEqual([0, 1]);
  // The latest entry comes first, and here the reflected SURF is listed although the count above
  // ignores it.
  expect(critter.getLastXMoves(2).map(({ move }) => move)).toEqual([SURF, TACKLE]);
  // -1 asks for the whole history, five commanded uses and two others, while 0 gives an empty
  // list.
  expect([critter.getLastXMoves(-1).length, critter.getLastXMoves(0).length]).toEqual([7, 0]);
});

test("a creature gives up its plans with the move that it forgets", async () => {
  const scene = await setUpBattle();
  const critter = sendOut(scene, SpeciesId.HEDLIN, 20, SURF, TACKLE);
  critter.getMoveQueue().push({ move: SURF, targets: [] }, { move: TACKLE, targets: [] });
  critter.addTag(BattlerTagType.CHARGING, 1, { sourceMove: SURF, sourceId: critter.id });
  const { turnCommands, preTurnCommands } = scene.currentBattle!;
  // Both kinds of command are filled, because one given before the turn would otherwise survive
  // the loss of the move it was meant for.
  preTurnCommands[0] = { command: Command.LUCARA };
  turnCommands[0] = { command: Command.FIGHT, cursor: 0, move: { move: SURF, targets: [] } };
  critter.setMove(0, MoveId.NONE);
  expect(critter.moveset[0]).toBeNull();
  // Just the plans with the forgotten move go; the queued TACKLE stays.
  expect(critter.getMoveQueue().map(({ move }) => move)).toEqual([TACKLE]);
  expect([turnCommands[0], preTurnCommands[0]]).toEqual([null, null]);
});

test("what a creature could learn and remember", async () => {
  const critter = sendOut(await setUpBattle(), SpeciesId.BRIARROW, 20, TACKLE);
  const levels = critter
    .getLevelMoves(1, { includeEvolutionMoves: true, simulateEvolutionChain: true })
    .map(([level]) => level);
  // toSorted returns a new array. Sorting in place would compare the list with itself and pass in
  // any order.
  expect(levels).toEqual(levels.toSorted((a, b) => a - b));
  expect(levels.at(-1)).toBeLessThanOrEqual(20);
  const moves = critter
    .getLevelMoves(1, { includeEvolutionMoves: true, simulateEvolutionChain: true })
    .map(([, move]) => move);
  expect(new Set(moves).size).toBe(moves.length);
  critter.usedTMs = [SURF];
  const learnable = critter.getLearnableLevelMoves();
  // A machine move used before can be remembered and leads the list, while TACKLE is left out
  // because the creature knows it already.
  expect(learnable[0]).toBe(SURF);
  expect(learnable).not.toContain(TACKLE);
});

test("an enemy finishes what it began, strikes when that is enough, and struggles without moves", async () => {
  const scene = await setUpBattle();
  const critter = sendOut(scene, SpeciesId.SOOTKIN, 20);
  const enemy = meet(scene, SpeciesId.SHELLIP, 50, GROWL, SURF);
  enemy.aiType = AiType.SMART_RANDOM;
  // Asked twenty times, since a choice that involves chance could be right once by luck.
  const moves = Array.from({ length: 20 }, () => enemy.getNextMove());
  expect(moves).toEqual(moves.map(() => ({ move: SURF, targets: [critter.getBattlerIndex()] })));

  const [growl, surf] = enemy.moveset;
  // Queued before the PP are used up, to show that a move already begun is returned even when its
  // slot is empty.
  enemy.getMoveQueue().push({ move: GROWL, targets: [] });
  [growl, surf].forEach((slot) => slot!.usePp(99));
  expect(enemy.getNextMove()).toEqual({ move: GROWL, targets: [] });
  // getNextMove leaves the entry in the queue, so it is taken out by hand before the enemy has to
  // choose with nothing left.
  enemy.getMoveQueue().pop();
  expect(enemy.getNextMove().move).toBe(MoveId.STRUGGLE);
});

test("a caught enemy joins the party as it is, while there is room", async () => {
  const scene = await setUpBattle();
  const enemy = meet(scene, SpeciesId.SHELLIP, 20, SURF);
  enemy.hp = 10;
  const caught = enemy.addToParty(SnareballType.GREAT_BALL)!;
  expect(caught).toMatchObject({
    id: enemy.id,
    hp: 10,
    snareball: SnareballType.GREAT_BALL,
    metLevel: 20,
    metWave: 11,
  });
  expect(caught.moveset).toEqual(enemy.moveset);
  // Equal but not the same object, so PP used by the caught creature do not touch the enemy's
  // slots.
  expect(caught.moveset[0]).not.toBe(enemy.moveset[0]);
  // Fills the party, so that the next catch finds no room and gives null; the caught creature
  // already takes one place.
  while (scene.party.length < scene.getPartyMaxSize()) {
    sendOut(scene, SpeciesId.HEDLIN, 5);
  }
  expect(enemy.addToParty(SnareballType.GREAT_BALL)).toBeNull();
});

test("a machine move of one form goes by the form of that half of a fusion which learns it", async () => {
  const critter = sendOut(await setUpBattle(), SpeciesId.HEDLIN, 20);
  // Finds the first machine move that is tied to a form and that the creature cannot learn itself.
  // If its own half could learn it, every form of the partner would seem to do so.
  const [partner, formKey, move] = allSpecies.flatMap((species) =>
    (speciesTmMoves[species.speciesId] ?? []).flatMap((entry) =>
      Array.isArray(entry) && entry[0] && !critter.compatibleTms.includes(entry[1])
        ? [[species, ...entry] as const]
        : [],
    ),
  )[0]!;
  critter.fusionSpecies = partner;
  const learns = partner.forms.map((_, formIndex) => {
    critter.fusionFormIndex = formIndex;
    // The list of machines is not renewed by setting the form, so it has to be generated again for
    // each one.
    critter.generateCompatibleTms();
    return critter.compatibleTms.includes(move);
  });
  expect(learns).toEqual(partner.forms.map((form) => form.formKey === formKey));
});

test("where everybody knows one move, enemies never run out of it, and think without changing it", async () => {
  const { HUIZHI } = GameModes;
  const battle = await fight({ mode: HUIZHI, mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50]], seed: "a" });
  await battle.turn(use("METRONOME"), use("METRONOME"));
  // Here the enemy chooses for itself, so its weighing of the move must leave the PP as they were
  // too.
  await battle.turnAgainstWill(use("METRONOME"));
  const [own, foes] = [mine(0), foe(0)].map((place) =>
    battle
      .critter(place)
      .getMoveset()
      .map((slot) => slot!.ppUsed),
  );
  // Two turns cost the player's creature 2 PP in its first slot, while the enemy's slots stay at
  // 0.
  expect([own, foes]).toEqual([
    [2, 0, 0, 0],
    [0, 0, 0, 0],
  ]);
});

test("where everybody knows one move, nobody learns another", async () => {
  const battle = await fight({ mode: GameModes.HUIZHI, mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50]], seed: "a" });
  const learner = battle.critter(mine(0)) as PlayerCritter;
  const machines = ["TM_COMMON", "TM_GREAT", "TM_ULTRA"] as const;
  expect([learner.getLearnableLevelMoves(), ...machines.map((id) => makeModifierType(id, [learner]))]).toEqual([
    [],
    null,
    null,
    null,
  ]);
  // The phase is put in directly, past all the ways that offer a move, to show that it too teaches
  // nothing here.
  battle.scene.unshiftPhase(phases.create("LearnMovePhase", learner, MoveId.SURF));
  await battle.turn(use("METRONOME"));
  expect(battle.texts.join()).not.toContain("learn");
});

test("where everybody knows one move, who needs another to evolve has it by its level", async () => {
  const battle = await fight({
    mode: GameModes.HUIZHI,
    mine: [
      ["TATTLET", 13],
      ["TATTLET", 20],
      ["HOMEWOOF", 30],
      ["MARMALET", 20],
    ],
    foes: [["WIMBLE", 5]],
  });
  const party = battle.scene.getPlayerParty();
  // The fourth member evolves by friendship as well, so the value is raised to leave no doubt
  // about that condition.
  party[3]!.friendship = 255;
  const evolutions = party.map((member) => member.getEvolution()?.speciesId);
  // The same species at 13 and at 20 shows the level at work: the first has no evolution yet, the
  // second has one.
  expect(evolutions).toEqual([undefined, SpeciesId.RUMOREL, SpeciesId.DOGTORATE, SpeciesId.VINEGRETTE]);
});
