import { describe, expect, onTestFinished, test, vi } from "vitest";
import type { GuardianBossConfig } from "../../src/battle/battle";
import { eryouFocusScore, type Snapshot } from "../../src/eryou/ai/focus";
import type { Probe } from "../../src/eryou/ai/probes";
import { refineEryouEnemyMove } from "../../src/eryou/ai/refine";
import { chooseEryouRefinement } from "../../src/eryou/ai/tactics";
import { EryouAiTier } from "../../src/eryou/ai/tiers";
import { getGuardianSpecialMove } from "../../src/pt-mode/guardian-moves";
import { BattlerIndex } from "../../src/core/enums/battle";
import { Command } from "../../src/core/enums/command";
import { AiType, StatusEffect } from "../../src/core/enums/creature";
import { MoveId } from "../../src/core/enums/move-id";
import { GameModes } from "../../src/core/enums/run";
import { SpeciesId } from "../../src/core/enums/species-id";
import { WeatherType } from "../../src/core/enums/world";
import { getCritterSpecies } from "../../src/data/species/all-species";
import type { EnemyCritter } from "../../src/field/enemy-critter";
import { allMoves } from "../../src/moves/all-moves";
import { selectMoveWithDecisionTree } from "../../src/trainers/ai/decision-tree";
import { isStatusMove, mayWork } from "../../src/trainers/ai/reckoning";
import { scoreMoves } from "../../src/trainers/ai/scoring/best-move";
import { fixDraws } from "../field/stage";
import { type Fight, fight, type Fighter, foe, mine, squad, type Traits, use } from "../headless/fight";

type MoveName = keyof typeof MoveId;

const STATS = { HP: 200, ATK: 100, DEF: 100, SPATK: 100, SPDEF: 100, SPD: 100 };
const average = (traits: Traits, species: Fighter[0] = "WIMBLE"): Fighter => [
  species,
  50,
  { types: ["NORMAL"], stats: STATS, ...traits },
];
const enemyOf = (battle: Fight): EnemyCritter => battle.critter(foe(0)) as EnemyCritter;

test("a boss opens with the strongest attack of its own type, and covers other types before it repeats one", async () => {
  const { scene } = await fight({ mine: [average({})], foes: [average({})] });
  for (const id of [SpeciesId.HEDLIN, SpeciesId.SHELLIP, SpeciesId.ZARRIK, SpeciesId.RAVELLO]) {
    const boss = scene.addEnemyCritter(getCritterSpecies(id)!, 80, 0, { isBoss: true });
    const learned = boss
      .getLevelMoves(1, { includeEvolutionMoves: true, simulateEvolutionChain: true })
      .map(([, move]) => allMoves[move]);
    const own = learned.filter((move) => !isStatusMove(move) && boss.isOfType(move.type));
    const [first, second] = boss.getMoveset().map((slot) => slot!.getMove());
    expect(first!.power).toBe(Math.max(...own.map(({ power }) => power)));
    expect(second!.type).not.toBe(first!.type);
    expect(new Set(boss.getMoveset().map((slot) => slot!.moveId)).size).toBe(4);
    boss.destroy();
  }
});

test.each<MoveName>(["HEAL_PULSE", "AFTER_YOU", "CLEANSING_BILE"])(
  "%s helps no opponent, however hurt",
  async (move) => {
    const [hurt, ill]: Traits[] = [{ hp: 50, status: "POISON" }, { status: "POISON" }];
    const battle = await fight({ mine: [average(hurt), average({})], foes: [average({}), average(ill)] });
    const targets = Array.from({ length: 20 }, () => enemyOf(battle).getNextTargets(MoveId[move])).flat();
    expect(new Set(targets)).toEqual(new Set([BattlerIndex.ENEMY_2]));
  },
);

test("a healthy side heals nobody", async () => {
  const healer = average({ moves: ["LIFE_DEW", "SPLASH"] });
  const battle = await fight({ mine: [average({})], foes: [healer, average({})] });
  enemyOf(battle).aiType = AiType.SMART;
  expect(enemyOf(battle).getNextMove().move).toBe(MoveId.SPLASH);
});

test("an enemy that has yet to choose may draw the attacks of others", async () => {
  const decoy = average({ moves: ["FOLLOW_ME", "SPLASH"] });
  const battle = await fight({ mine: [average({}), average({})], foes: [decoy, average({})] });
  enemyOf(battle).aiType = AiType.SMART;
  expect(enemyOf(battle).getNextMove().move).toBe(MoveId.FOLLOW_ME);
});

test("nobody confuses a partner to make it stronger", async () => {
  const battle = await fight({ mine: [average({}), average({})], foes: [average({ moves: ["TACKLE"] }), average({})] });
  expect(enemyOf(battle).getNextTargets(MoveId.GOADING_CHEER)[0]).toBeLessThan(BattlerIndex.ENEMY);
});

test("the last of a squad's round sees that no shield will work any more", async () => {
  const battle = await squad({ mine: [average({})], foes: [average({}), average({})] });
  const works = (): boolean => mayWork(enemyOf(battle), enemyOf(battle), allMoves[MoveId.DETECT]);
  expect(works()).toBe(true);
  battle.battle.qorvaActedOrder.push(BattlerIndex.PLAYER, BattlerIndex.ENEMY_2);
  expect(works()).toBe(false);
});

test("whoever has been hit in a squad's round knows that its focus is gone", async () => {
  const slow = average({ moves: ["FOCUS_PUNCH", "TACKLE"], stats: { ...STATS, HP: 900, SPD: 10 } });
  const battle = await squad({ mine: [average({}), average({})], foes: [slow] });
  enemyOf(battle).aiType = AiType.SMART;
  for (let round = 0; round < 4; round++) {
    await battle.turnAgainstWill(use("TACKLE"));
    expect(battle.texts.join()).not.toContain("lost its focus");
  }
});

describe("in the PT mode", () => {
  async function stage(traits: Traits, target: Traits = {}): Promise<Fight> {
    const battle = await fight({
      mine: [average({ types: ["FIRE"], moves: ["GROWL"], ...target })],
      foes: [average({ types: ["WATER"], ...traits })],
      mode: GameModes.PT_SOUDACHE,
    });
    const clock = vi.spyOn(Date, "now").mockReturnValue(0);
    onTestFinished(() => clock.mockRestore());
    return battle;
  }
  const scores = (battle: Fight): number[] => (
    fixDraws({ 1000: [0] }),
    scoreMoves(enemyOf(battle), battle.critter(mine(0)))
  );

  test("moves are scored by what they would do", async () => {
    const battle = await stage({ moves: ["SURF", "SWORDS_DANCE", "WILL_O_WISP"] });
    const strayPower = 2 * (allMoves[MoveId.SURF].power - 90);
    expect(scores(battle)).toEqual([847 + strayPower, 358, -999_999]);
    battle.scene.arena.trySetWeather(WeatherType.HARSH_SUN, false);
    expect(scores(battle)[0]).toBe(-999_999);
  });

  test.each([
    [79, "SURF"],
    [80, "TACKLE"],
  ])("with a draw of %i the enemy uses %s", async (draw, move) => {
    const battle = await stage({ moves: ["WILL_O_WISP", "TACKLE", "SURF"] });
    fixDraws({ 100: [draw] });
    expect(MoveId[enemyOf(battle).getNextMove().move]).toBe(move);
  });

  test.each<[string, MoveName | "switch", MoveName, Traits, Traits?]>([
    ["lays a trap for a switch", "switch", "SPIKES", { moves: ["SURF", "ROAR", "SPIKES"] }],
    ["spoils a boost before it kills", "SWORDS_DANCE", "TAUNT", { moves: ["SURF", "TAUNT"] }, { hp: 1 }],
    ["kills before it heals", "GROWL", "SURF", { moves: ["RECOVER", "TACKLE", "SURF"], hp: 10 }, { hp: 1 }],
    [
      "guards when it is slower",
      "TACKLE",
      "DETECT",
      { moves: ["SURF", "DETECT"], hp: 2, stats: { ...STATS, SPD: 99 } },
    ],
    ["heals below a quarter", "GROWL", "RECOVER", { moves: ["SURF", "RECOVER"], hp: 49 }],
    ["attacks from a quarter on", "GROWL", "SURF", { moves: ["TACKLE", "RECOVER", "SURF"], hp: 50 }],
  ])("the enemy of the last floor %s", async (_, chosen, answer, traits, target) => {
    const battle = await stage(traits, target);
    battle.battle.turnCommands[BattlerIndex.PLAYER] =
      chosen === "switch"
        ? { command: Command.CRITTER }
        : { command: Command.FIGHT, move: { move: MoveId[chosen], targets: [] } };
    expect(traits.moves![selectMoveWithDecisionTree(enemyOf(battle), battle.critter(mine(0)))]).toBe(answer);
  });

  test("Amorel rests when first hurt, then every third turn, and eats the dreams of a sleeper", async () => {
    const battle = await fight({
      mine: [average({})],
      foes: [average({ moves: ["DREAM_EATER", "REST", "TACKLE"] }, "AMOREL")],
    });
    const amorel = enemyOf(battle);
    const onTurn = (turn: number): string => (
      (battle.battle.turn = turn),
      MoveId[getGuardianSpecialMove(amorel)!.move]
    );
    expect(getGuardianSpecialMove(amorel)).toBeNull();
    battle.battle.guardianBoss = {} as GuardianBossConfig;
    expect(onTurn(3)).toBe("TACKLE");
    amorel.hp--;
    expect([4, 5, 6].map(onTurn)).toEqual(["REST", "TACKLE", "REST"]);
    battle.critter(mine(0)).trySetStatus(StatusEffect.SLEEP);
    expect(onTurn(9)).toBe("DREAM_EATER");
  });
});

describe("in an Eryou battle", () => {
  const { PLAYER, PLAYER_2 } = BattlerIndex;
  const snapshot = (battlerIndex: BattlerIndex, hp: number, more?: Partial<Snapshot>): Snapshot => ({
    battlerIndex,
    hp,
    maxHp: 100,
    shield: 0,
    actedThisRound: false,
    isSupport: false,
    threat: 0,
    ...more,
  });

  test("a hurt healer who has yet to act draws the enemies' eyes", () => {
    expect(eryouFocusScore(snapshot(PLAYER, 25, { isSupport: true, threat: 0.5 }))).toBe(139.5);
  });

  test.each<[string, MoveName[], Traits, MoveName | undefined]>([
    ["an early screen replaces an attack", ["SUBSTITUTE", "REFLECT"], {}, "REFLECT"],
    ["a substitute never does", ["SUBSTITUTE"], {}, undefined],
    ["a knock-out goes before all", ["REFLECT"], { hp: 1 }, undefined],
    ["a status goes before a screen", ["REFLECT", "THUNDER_WAVE"], {}, "THUNDER_WAVE"],
    ["but not where it would fail", ["REFLECT", "THUNDER_WAVE"], { ability: "LOOSE_LIMBS" }, "REFLECT"],
    ["nor without the snow or the berry that it needs", ["AURORA_VEIL", "STUFF_CHEEKS"], {}, undefined],
    ["what strengthens its target is not for an opponent", ["DECORATE"], {}, undefined],
  ])("%s", async (_, moves, target, expected) => {
    const battle = await fight({ mine: [average(target)], foes: [average({ moves: ["TACKLE", ...moves] })] });
    const choice = refineEryouEnemyMove(enemyOf(battle), { move: MoveId.TACKLE, targets: [PLAYER] });
    expect(choice ? MoveId[choice.move] : undefined).toBe(expected);
    expect(battle.critter(mine(0)).battleData?.abilityRevealed).toBeFalsy();
  });

  const probe = (move: MoveName, first: number, second: number, spread = false): Probe => ({
    move: MoveId[move],
    damaging: true,
    spread,
    accuracy: 1,
    hitTargets: [PLAYER, PLAYER_2],
    maxDamage: new Map([
      [PLAYER, first],
      [PLAYER_2, second],
    ]),
  });

  test.each<[string, keyof typeof EryouAiTier, Probe[], [MoveName, ...BattlerIndex[]] | undefined]>([
    ["keeps its choice", "OFF", [probe("TACKLE", 20, 80)], undefined],
    ["turns on whom it can fell", "BASIC", [probe("TACKLE", 20, 80)], ["TACKLE", PLAYER_2]],
    [
      "takes a move that fells",
      "BASIC",
      [probe("TACKLE", 20, 1), probe("EXPLOSION", 200, 200, true), probe("POUND", 1, 80)],
      ["POUND", PLAYER_2],
    ],
    ["leaves an immune target", "BASIC", [probe("TACKLE", 0, 10), probe("POUND", 40, 5)], ["TACKLE", PLAYER_2]],
    ["hits all", "TACTICAL", [probe("TACKLE", 20, 1), probe("SURF", 20, 20, true)], ["SURF", PLAYER, PLAYER_2]],
    ["won't give up a third for the focus", "TACTICAL", [probe("TACKLE", 60, 40)], undefined],
    ["will", "HUNT", [probe("TACKLE", 60, 40)], ["TACKLE", PLAYER_2]],
  ])("an enemy %s at tier %s", (_, tier, probes, expected) => {
    const survey = { probes, snapshots: [snapshot(PLAYER, 100), snapshot(PLAYER_2, 50)], focusTarget: PLAYER_2 };
    const choice = chooseEryouRefinement(EryouAiTier[tier], { move: MoveId.TACKLE, targets: [PLAYER] }, survey);
    expect(choice && [MoveId[choice.move], ...choice.targets]).toEqual(expected);
  });
});
