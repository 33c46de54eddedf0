/*
 * Pins down the abyss: what a week draws for its floors, when first clears are wiped, and what
 * buffs and mechanisms do once a fight is on. The clock is held still in one known week, since the
 * expected draws are literal values that belong to that week. The fight tests start a battle
 * without a session and set the session afterwards, so they can compare plain stats with buffed
 * ones. Which buffs they meet follows from floor, wave and slot, as listed in the test of the
 * line-up.
 */
import { passesStatus } from "../../src/battle/phases/moves/pre-move-status";
import { CritterType, Stat, StatusEffect } from "../../src/core/enums/creature";
import { MoveId } from "../../src/core/enums/move-id";
import { GameModes } from "../../src/core/enums/run";
import { globalScene } from "../../src/core/global-scene";
import { ask } from "../../src/battle/moments";
import { getQorvaCustomStatusIndicators } from "../../src/constellations/status-icons";
import { rollAbyssBuffs } from "../../src/eryou/abyss/buffs";
import { drawAbyssSpecies, rollAbyssLevels } from "../../src/eryou/abyss/line-up";
import { abyssMechanismsOf, getEryouAbyssMechanismMultiplier } from "../../src/eryou/abyss/mechanisms";
import * as progress from "../../src/eryou/abyss/progress";
import { abyssRoll, hashString, mulberry32, weeklyRandomFloat } from "../../src/eryou/abyss/weekly-draws";
import { applyEryouAbyssBuffs } from "../../src/eryou/battle/abyss-effects";
import { applyEryouDungeonPanelBuffs } from "../../src/eryou/battle/enemy-stats";
import { isRestrictedSpecies } from "../../src/eryou/dungeons/species";
import { getEryouRunSeed } from "../../src/eryou/run/requests";
import type { EryouData } from "../../src/eryou/save/eryou-data";
import { allMoves } from "../../src/moves/all-moves";
import type { EryouSession } from "../../src/run/eryou-run";
import { type Fight, fight, foe, mine } from "../headless/fight";
import { getEffectEntries } from "../../src/ui/battle/info/marks/badges";
import { newAccount } from "./fixtures";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { hasQorvaEffect } from "../../src/constellations/qorva-effects";

/**
 * Date.UTC counts months from 0, so this is in February. The day is a Wednesday: four days on is
 * the Sunday of the same week, five days on the Monday of the next.
 */
const IN_WEEK_2025_07 = Date.UTC(2025, 1, 12);
const DAY = 24 * 60 * 60 * 1000;
const SLOTS = [0, 1, 2, 3, 4, 5];

let data: EryouData;
// The void matters: Vitest takes a function returned from beforeEach for a cleanup, and a mock is
// a function. The clock is set before newAccount is registered, so that it comes first.
beforeEach(() => void vi.spyOn(Date, "now").mockReturnValue(IN_WEEK_2025_07));
newAccount((record) => (data = record));
// The session sits on the shared scene and would otherwise reach into the next test.
afterEach(() => {
  vi.restoreAllMocks();
  globalScene.eryouSession = null;
});

describe("the week's line-up", () => {
  const kindsOf = (floor: number, wave: number, slot: number): string =>
    rollAbyssBuffs(floor, wave, slot)
      .map(({ kind }) => kind)
      .join(" ");

  test("comes from the same numbers for everybody", () => {
    // These are literal numbers because a change to the hash or the generator would alter what
    // players meet in a week, even if the draws still looked random.
    expect([hashString("a"), mulberry32(0)()]).toEqual([3_826_002_220, 0.26642920868471265]);
    expect(weeklyRandomFloat(["2025-W07", 8, 2, "level", 3])).toBe(0.9059681356884539);
    expect(SLOTS.map((slot) => abyssRoll([6, 1, "species", slot], 0, 999))).toEqual([87, 378, 500, 760, 111, 638]);
    // Floor 6 gets a seed made of the week and the floor, the same on each call. Floor 5 gets a
    // different one each time.
    expect(getEryouRunSeed({ kind: "abyss", level: 6 })).toBe("eryou-abyss-weekly-2025-W07-L6");
    expect(getEryouRunSeed({ kind: "abyss", level: 5 })).not.toBe(getEryouRunSeed({ kind: "abyss", level: 5 }));
  });

  test("has its buffs and mechanisms", () => {
    // Six words for six slots mean one buff each on floor 6. Floor 5 has none, floor 7 two in the
    // slot checked, and floor 11 three, of which percentGuard comes first.
    expect(SLOTS.map((slot) => kindsOf(6, 1, slot)).join(" ")).toBe("defense evasion evasion crit defense defense");
    expect([kindsOf(5, 1, 0), kindsOf(7, 2, 5)]).toEqual(["", "attack attack"]);
    expect([0, 1, 2].map((slot) => kindsOf(11, 3, slot))).toEqual([
      "percentGuard defense attack",
      "percentGuard attack evasion",
      "percentGuard crit defense",
    ]);
    // From floor 8 to floor 11 the number of mechanisms grows from none to three.
    expect([8, 9, 10, 11].map(abyssMechanismsOf)).toEqual([
      [],
      [{ id: "typeDown", type: CritterType.GROUND }],
      [{ id: "specialDown" }, { id: "aoeDown" }],
      [{ id: "aoeDown" }, { id: "typeDown", type: CritterType.PSYCHIC }, { id: "specialDown" }],
    ]);
  });

  test("keeps to the floor's levels and species", () => {
    // A floor that is not a number falls back to level 30 for six enemies instead of spreading NaN
    // into their levels.
    expect([rollAbyssLevels(11, 2), rollAbyssLevels(Number.NaN, 1)]).toEqual([[120, 150, 120], SLOTS.map(() => 30)]);
    const levels = Array.from({ length: 200 }, () => rollAbyssLevels(1, 1)).flat();
    expect([Math.min(...levels), Math.max(...levels)]).toEqual([30, 50]);
    // Floor, wave and slot settle a weekly draw, so repeating one slot would give one species
    // again and again. Running the slot up to 99 gives a wide sample.
    const drawn = (floor: number) => Array.from({ length: 100 }, (_, slot) => drawAbyssSpecies(floor, 1, slot)!);
    expect([5, 6].map((floor) => drawn(floor).some(isRestrictedSpecies))).toEqual([false, true]);
    expect(drawn(10).every(({ baseTotal }) => baseTotal >= 550)).toBe(true);
  });
});

test("first clears are wiped by a new week, and not by a clock that is set back", () => {
  progress.markAbyssFloorCleared(data, 1);
  // The days are counted from the fixed Wednesday, and a negative number is a clock that was set
  // back.
  const refresh = (days: number): boolean => progress.refreshAbyssWeeklyFirstClear(data, IN_WEEK_2025_07 + days * DAY);
  expect([refresh(-7), refresh(4), progress.abyssWeeklyClaimed(data)]).toEqual([false, false, 1]);
  // The order within the array counts: the refresh has to run before the claims are read. Claims
  // go back to 0, but floor 2, unlocked by clearing floor 1, stays open.
  expect([refresh(5), progress.abyssWeeklyClaimed(data), data.abyssUnlocked]).toEqual([true, 0, 2]);
  // Counted from the anchor of the new week, a full week remains. Seconds are dropped rather than
  // rounded, so 59 of them read as 0 minutes.
  const times = [progress.msUntilWeeklyRefresh(data.abyssFirstClearAnchor), 61 * 60_000, 59_000];
  expect(times.map(progress.formatRemaining)).toEqual(["7 天 0 小时", "1 小时 1 分", "0 分"]);
});

describe("in a fight", () => {
  // The session is set only after the fight has been built, so the enemy starts with plain stats
  // and the test itself decides when buffs are applied.
  async function enter(session: EryouSession, wave = 1): Promise<Fight> {
    globalScene.eryouSession = null;
    const battle = await fight({ mode: GameModes.ERYOU, wave, mine: [["SHELLIP", 50]], foes: [["WIMBLE", 100]] });
    globalScene.eryouSession = session;
    return battle;
  }

  test.each([
    [{ kind: "abyss", level: 11 }, [2.4 * 5.3, 1.7, 1.7 * 3, 1.7, 1.7 * 3, 1]],
    [{ kind: "dungeon", level: 7 }, [2, 1, 1, 1, 1, 1]],
    [{ kind: "dungeon", level: 6 }, [1, 1, 1, 1, 1, 1]],
  ] as const)("%o multiplies an enemy's stats once, however often they are reckoned", async (session, factors) => {
    const enemy = (await enter(session, 3)).critter(foe(0));
    // Worked out before the buffs go on, as the enemy's stats change afterwards. Both buff
    // functions are then called for each session, and the one for the other kind of run must add
    // nothing.
    const expected = enemy.stats.map((stat, i) => Math.floor(stat * factors[i]!));
    applyEryouAbyssBuffs(enemy, 0);
    applyEryouDungeonPanelBuffs(enemy);
    expect([enemy.stats, enemy.hp]).toEqual([expected, expected[Stat.HP]]);
    // A value that is neither full nor empty shows whether a recalculation heals. The six updates
    // that follow must neither multiply the stats again nor move these 77 HP.
    enemy.hp = 77;
    SLOTS.forEach(() => globalScene.updateModifiers(false));
    expect([enemy.stats, enemy.hp]).toEqual([expected, 77]);
    expect(getQorvaCustomStatusIndicators(enemy)).toHaveLength(session.level === 7 ? 1 : 0);
  });

  test("the last floor's bosses evade, shrug off poison and wake at once", async () => {
    const enemy = (await enter({ kind: "abyss", level: 11 }, 3)).critter(foe(0));
    applyEryouAbyssBuffs(enemy, 1);
    expect(enemy.getStatStage(Stat.EVA)).toBe(4);
    expect(hasQorvaEffect(enemy, "eryou-abyss:percentGuard:3")).toBe(true);
    // The share is capped at 2% of the maximum, rounded down: at 1000 HP a loss of 9999 would
    // become 20.
    expect(ask("shareTaken", { critter: enemy }, 9999)).toBe(Math.floor(enemy.getMaxHp() * 0.02));
    // A sleep of four turns is cut to two.
    enemy.trySetStatus(StatusEffect.SLEEP, { turnsRemaining: 4 });
    expect(enemy.status?.sleepTurnsRemaining).toBe(2);
  });

  test("two buffs of a kind show two badges, and both act", async () => {
    const enemy = (await enter({ kind: "abyss", level: 7 }, 2)).critter(foe(0));
    const attack = enemy.getStat(Stat.ATK);
    applyEryouAbyssBuffs(enemy, 5);
    const texts = getEffectEntries(enemy).map((entry) => entry.describe());
    // Two entries with one text between them: equal buffs are listed separately and not merged.
    expect([texts.length, new Set(texts).size]).toEqual([2, 1]);
    // Both buffs together give 1.44. The tolerance of 0.05 absorbs rounding but not a single
    // buff's 1.2.
    expect(enemy.getStat(Stat.ATK) / attack).toBeCloseTo(1.2 * 1.2, 1);
  });

  test("frost holds the last floor's enemies for exactly one move, however lucky they are", async () => {
    const enemy = (await enter({ kind: "abyss", level: 11 }, 1)).critter(foe(0));
    // Each of the enemy's own rolls now gives 0, so the result cannot hang on chance: the first
    // attempt fails and the second goes through.
    vi.spyOn(enemy, "randSeedInt").mockReturnValue(0);
    enemy.trySetStatus(StatusEffect.FREEZE);
    const tryToMove = (): boolean => passesStatus(enemy, allMoves[MoveId.TACKLE]!);
    expect([tryToMove(), tryToMove()]).toEqual([false, true]);
  });

  test("mechanisms weaken the player's moves that they name, and nobody else's", async () => {
    // These take the place of the week's own mechanisms for floor 10, specialDown and aoeDown,
    // which is why SURF keeps its factor of 1 below. The id "newer" is unknown and must be passed
    // over, with no effect and no badge.
    const mechanisms = [{ id: "physicalDown" }, { id: "singleDown" }, { id: "typeDown", type: CritterType.FIRE }];
    const battle = await enter({ kind: "abyss", level: 10, mechanisms: [...mechanisms, { id: "newer" }] });
    const { TACKLE, EARTHQUAKE, SURF, LAVA_PLUME } = MoveId;
    const factorsOf = (place = mine(0)): number[] =>
      [TACKLE, EARTHQUAKE, SURF, LAVA_PLUME].map((move) =>
        getEryouAbyssMechanismMultiplier(battle.critter(place), allMoves[move]!),
      );
    // Mechanisms multiply: TACKLE is physical and has a single target, so 0.7 × 0.7 = 0.49.
    // EARTHQUAKE is physical only, and LAVA_PLUME is caught by its type. The same moves used by
    // the foe stay at 1.
    expect([factorsOf(), factorsOf(foe(0))]).toEqual([
      [0.7 * 0.7, 0.7, 1, 0.5],
      [1, 1, 1, 1],
    ]);
    const titles = getQorvaCustomStatusIndicators(battle.critter(mine(0))).map(({ title }) => title);
    expect(titles).toEqual(["深渊机制·物理压制", "深渊机制·单体压制", "深渊机制·属性压制（火）"]);
  });
});
