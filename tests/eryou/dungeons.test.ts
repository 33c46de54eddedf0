/*
 * Drives Eryou dungeon and abyss runs through the real game modules: enemies are drawn for a
 * session, rewards are rolled for it, and the grant books them on the account. The helpers build
 * sessions, and clear joins roll and grant. Each test starts from a fresh data, gameData and save
 * stub, so it may change them at will. The last tests turn to what creatures carry between runs:
 * their mended identity and the skins they wear.
 */
import type { EryouSession } from "../../src/run/eryou-run";
import { afterEach, describe, expect, test, vi } from "vitest";
import { ask, tell } from "../../src/battle/moments";
import { CritterType, Gender } from "../../src/core/enums/creature";
import { EryouDungeonKind as Kind, EryouMaterialRarity } from "../../src/core/enums/eryou";
import { GameModes } from "../../src/core/enums/run";
import { SpeciesId } from "../../src/core/enums/species-id";
import { globalScene } from "../../src/core/global-scene";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { drawDungeonSpecies, getDungeonSpeciesPool, isRestrictedSpecies } from "../../src/eryou/dungeons/species";
import { materialBestDifficulty } from "../../src/eryou/dungeons/unlocks";
import { dungeonWaveTable } from "../../src/eryou/dungeons/waves";
import { resolveEryouHeldItem } from "../../src/eryou/items/held-items";
import { grantEryouRewards } from "../../src/eryou/rewards/grant";
import { eryouHeldItemPoolForTierLevel, eryouHeldTierKeys } from "../../src/eryou/rewards/held-pools";
import { candyLine, ptLine, stoneLine, takeEryouRewardWarnings } from "../../src/eryou/rewards/items";
import { rollEryouRewards } from "../../src/eryou/rewards/roll";
import { allMaterialTypes } from "../../src/eryou/roster/materials";
import { getOrCreateProgress } from "../../src/eryou/roster/progress";
import { eryouFighterOf, resolveEryouIdentity } from "../../src/eryou/run/identity";
import { eryouSessionLabel } from "../../src/eryou/run/labels";
import { eryouRepeatRun } from "../../src/eryou/run/requests";
import { cloneEryouData, type EryouData } from "../../src/eryou/save/eryou-data";
import { equipEryouSkin, eryouEquippedSkinId } from "../../src/eryou/skins/skins";
import { getGameMode } from "../../src/run/game-mode/modes";
import { Run } from "../../src/run/run";
import type { GameData } from "../../src/save/game-data";
import { addCard, newAccount } from "./fixtures";

const { FIRE, WATER, ICE, ELECTRIC } = CritterType;

let data: EryouData;
let gameData: GameData;
let save: ReturnType<typeof vi.fn<() => Promise<boolean>>>;
// The callback runs before each test, so these variables point to the new account by the time a
// test body reads them. They are unset while tests are being declared.
newAccount((...account) => {
  [data, gameData] = account;
  // The stub answers true without writing anything. Tests count its calls to see whether something
  // was saved, and one of them makes the next call fail.
  gameData.saveSystem = save = vi.fn<() => Promise<boolean>>().mockResolvedValue(true);
});
// Puts console.warn and Math.random back even after a test that failed halfway; a fixed
// Math.random would otherwise make the rolls of later tests constant.
afterEach(() => void vi.restoreAllMocks());

/**
 * Runs on across tests and is not reset, so two sessions never share a rewardId. The grant
 * recognises a run it has booked by that id, so tests that want a repeat must pass the same
 * session object again.
 */
let runs = 0;
const dungeon = (dungeonType: Kind | undefined, level: number, attribute?: CritterType): EryouSession => ({
  kind: "dungeon",
  level,
  dungeonType,
  attribute,
  rewardId: `run ${runs++}`,
});
const abyss = (level: number): EryouSession => ({ kind: "abyss", level, rewardId: `run ${runs++}` });
/**
 * Deliberately not async: it hands on the very promise of the grant, and a test below compares two
 * of them by identity. An async function would wrap each in a new promise.
 */
const clear = (run: EryouSession): Promise<boolean> => grantEryouRewards(run, rollEryouRewards(run));
/**
 * Flattens 200 rolls into one list of items, enough for the rarer outcomes to turn up in practice.
 * Rolling changes nothing on the account; that is left to the grant.
 */
const manyRolls = (run: EryouSession) => Array.from({ length: 200 }, () => rollEryouRewards(run)).flat();

test("every difficulty has enemies of every type, and only the last two have restricted ones", () => {
  // The spy lets warnings through and records them. The species drawn in the loop are not looked
  // at one by one, so a warning is what would reveal a type that has trouble at some difficulty.
  const warn = vi.spyOn(console, "warn");
  for (const level of [1, 2, 3, 4, 5, 6]) {
    allMaterialTypes().forEach((type) => drawDungeonSpecies(dungeon(Kind.MATERIAL, level, type), 1));
    expect(drawDungeonSpecies(dungeon(Kind.MATERIAL, level, FIRE), 3)!.isOfType(FIRE)).toBe(true);
  }
  expect(warn.mock.calls).toEqual([]);
  // Looks at the first wave of each row in the table. Seven rows give five times false and twice
  // true, so restricted species begin at difficulty 6.
  const hasRestricted = dungeonWaveTable.map(({ waves }) => getDungeonSpeciesPool(waves[0]!).some(isRestrictedSpecies));
  expect(hasRestricted).toEqual([false, false, false, false, false, true, true]);
});

test("runs have their labels", () => {
  // The odd ones matter here: level 0 is shown as difficulty 1, a dungeon without a type gets the
  // general word, and no session gives null instead of a text.
  const all = [abyss(3), dungeon(Kind.MATERIAL, 2, FIRE), dungeon(Kind.EXP, 0), dungeon(undefined, 1), null];
  expect(all.map(eryouSessionLabel)).toEqual(["深渊 第3层", "火·材料本·难度2", "经验本·难度1", "副本·难度1", null]);
});

describe("the roll", () => {
  test("keeps to the tables", () => {
    const { WHITE, BLUE, PURPLE, GOLD } = EryouMaterialRarity;
    // Items without a rarity yield an empty array, which flatMap drops, so the set holds just the
    // rarities that occurred. White must be gone at difficulty 7, not merely rarer.
    const raritiesAt = (level: number) =>
      new Set(manyRolls(dungeon(Kind.MATERIAL, level)).flatMap((item) => ("rarity" in item ? item.rarity : [])));
    expect([raritiesAt(1), raritiesAt(7)]).toEqual([new Set([WHITE]), new Set([BLUE, PURPLE, GOLD])]);
    // The bounds are 37,500 less and plus a tenth. Comparing the offenders with an empty list
    // makes a failure print the amounts that were out of range.
    expect(manyRolls(dungeon(Kind.PT, 7)).filter(({ count }) => count < 33_750 || count > 41_250)).toEqual([]);
    expect(rollEryouRewards(dungeon(Kind.EXP, 1))).toMatchObject([{ kind: "candy", count: 8 }]);
    expect(rollEryouRewards(dungeon(Kind.HELD_ITEM, 3))).toMatchObject([{ kind: "heldItem", count: 1 }]);
    const cards = manyRolls(dungeon(Kind.REVELATION, 7, WATER)).flatMap((item) => ("card" in item ? item.card : []));
    // A dungeon for Water pays cards of a whole group of three types, not of Water alone.
    expect(new Set(cards.map(({ attr }) => attr))).toEqual(new Set([WATER, ICE, ELECTRIC]));
    // Each roll numbers its four cards from 1, so the fifth card, the first of the second roll, is
    // 1 again. These uids are therefore not unique in a warehouse.
    expect(cards.slice(0, 5).map(({ uid }) => uid)).toEqual([1, 2, 3, 4, 1]);
  });

  test.each(eryouHeldTierKeys)("every %s item can be made again from its id", (key) => {
    const pool = eryouHeldItemPoolForTierLevel(key);
    // Without this check an empty pool would pass the next line with nothing tested.
    expect(pool.length).toBeGreaterThan(0);
    expect(pool.filter(({ id }) => !resolveEryouHeldItem(id))).toEqual([]);
  });
});

describe("the grant", () => {
  test("books a run once, also when it is asked twice at a time, and remembers 128", async () => {
    const run = dungeon(Kind.EXP, 1);
    // Both calls start before either is awaited, so the second must join the grant under way. The
    // third comes after it has settled and must find the run booked. Candy stays at 8, the pay of
    // one clear.
    const [first, second] = [clear(run), clear(run)];
    expect(first).toBe(second);
    await first.then(() => clear(run));
    expect(data.candy).toBe(8);
    // The run above and these 127 make 128. Booking one more pushes out the oldest, so the list
    // begins with "old 0" and keeps its length.
    data.rewardedRuns!.push(...Array.from({ length: 127 }, (_, i) => `old ${i}`));
    await clear(abyss(1));
    expect([data.rewardedRuns!.length, data.rewardedRuns![0]]).toEqual([128, "old 0"]);
  });

  test("opens the next difficulty of that dungeon alone", async () => {
    // The order counts: clearing 3 opens 4, and clearing 1 afterwards must not lower it. PT stops
    // at 7, the top, and its key carries no type although the session has one. The 9 in the
    // material key is Fire.
    for (const run of [dungeon(Kind.MATERIAL, 3, FIRE), dungeon(Kind.MATERIAL, 1, FIRE), dungeon(Kind.PT, 7, FIRE)]) {
      await clear(run);
    }
    expect(data.dungeonUnlocks).toEqual({ "material:9": 4, pt: 7 });
    expect(materialBestDifficulty(data, allMaterialTypes())).toEqual({ type: FIRE, difficulty: 4 });
    // The last argument asks for the next difficulty instead of the same one. Water has not been
    // cleared, PT is at its top and the abyss floor gives none, so Fire alone gets an answer.
    const nextOf = (run: EryouSession): number | undefined => eryouRepeatRun(data, run, true)?.level;
    const asked = [dungeon(Kind.MATERIAL, 3, FIRE), dungeon(Kind.MATERIAL, 1, WATER), dungeon(Kind.PT, 7), abyss(1)];
    expect(asked.map(nextOf)).toEqual([4, undefined, undefined, undefined]);
  });

  test("pays a floor's first clear once a week, also to an account without the PT block", async () => {
    gameData.ptSoudacheData = undefined;
    // The two sessions have different ids, so the false comes from the weekly rule and not from
    // the booking of runs. Floor 11 suits the sum because its repeat drop is a certain 2 stones,
    // where lower floors leave it to chance.
    expect([await clear(abyss(11)), await clear(abyss(11))]).toEqual([true, false]);
    expect([gameData.initPtSoudacheData().juexingStoneCount, data.abyssUnlocked]).toEqual([7 + 2, 11]);
  });

  test.each([
    ["is refused", () => Promise.resolve(false)],
    ["throws", () => Promise.reject(new Error("unwritable"))],
  ])("takes everything back when the save %s", async (_, fail) => {
    // The record needs a deep copy because the grant changes it in place; pt is a number, so
    // taking it out is enough.
    const [before, { pt }] = [cloneEryouData(data), gameData];
    // The mixture touches the record, the PT and the stones, which are kept in different places
    // and must all be taken back.
    const items = [candyLine(3), ptLine(5), stoneLine(2), ...rollEryouRewards(dungeon(Kind.REVELATION, 7))];
    // Fails the first save alone. The second call, expected below, falls back to the stub's true
    // and comes after the failed one.
    save.mockImplementationOnce(fail);
    await expect(grantEryouRewards(abyss(1), items)).rejects.toThrow("奖励保存失败，已撤回，可重试。");
    // The same object must still be there, not an equal one, since others may hold a reference to
    // it.
    expect(gameData.getEryouData()).toBe(data);
    expect([data, gameData.pt, gameData.ptSoudacheData!.juexingStoneCount]).toEqual([before, pt, 0]);
    expect(save).toHaveBeenCalledTimes(2);
  });

  test("drops the cards for which there is no room, and says so", async () => {
    vi.spyOn(console, "warn").mockReturnValue();
    Array.from({ length: 499 }, () => addCard(data));
    // This roll holds 4 cards and there is room for 1: 499 + 4 = 503, so the warehouse ends at 500
    // and three warnings wait to be taken.
    await clear(dungeon(Kind.REVELATION, 7));
    expect([data.revelationCards.length, takeEryouRewardWarnings().length]).toEqual([500, 3]);
  });
});

test("a member's identity is mended, and its gender drawn only once", () => {
  const species = getCritterSpecies(SpeciesId.SHELLIP)!;
  const progress = getOrCreateProgress(data, species.speciesId);
  // Neither the ability nor the nature exists, so both fall back to 0, and Fire gives way to the
  // species' first type. The cast gets the bad nature past the type check.
  const fighter = eryouFighterOf(species, { ability: 7, nature: 25 as never, lucara: FIRE });
  expect(fighter).toMatchObject({ abilityIndex: 0, nature: 0, lucaraType: species.type1 });
  const gender = resolveEryouIdentity(progress, {}, fighter);
  // Moves the random source to the end opposite to the first result, so that a second draw would
  // give the other gender. The same answer then shows that the first was kept.
  vi.spyOn(Math, "random").mockReturnValue(gender === Gender.MALE ? 0.999 : 0);
  expect(resolveEryouIdentity(progress, {}, fighter)).toBe(gender);
});

test("a skin is worn by its own species, for as long as it is owned", () => {
  const { AMOREL, SHELLIP } = SpeciesId;
  expect(equipEryouSkin(AMOREL, "summer-amorel")).toBe(false);
  data.ownedSkins = ["summer-amorel"];
  expect([SHELLIP, AMOREL].map((species) => equipEryouSkin(species, "summer-amorel"))).toEqual([false, true]);
  // One save for three attempts: the two refusals leave the store alone.
  expect([eryouEquippedSkinId(data, AMOREL), save.mock.calls.length]).toEqual(["summer-amorel", 1]);
  // The choice itself is still stored; ownership is looked up again on reading, so a lost skin
  // simply stops showing.
  data.ownedSkins = [];
  expect(eryouEquippedSkinId(data, AMOREL)).toBeNull();
});

test("creatures wear their skins in Eryou runs, and in all others once there has been one", () => {
  const species = SpeciesId.AMOREL;
  data.ownedSkins = ["summer-amorel"];
  equipEryouSkin(species, "summer-amorel");
  // The order is the test: the same classic mode answers false before the Eryou run and true after
  // it. It needs a process in which no Eryou wave has begun yet, so an earlier test that starts
  // one would break the first value.
  const isWorn = [GameModes.CLASSIC, GameModes.ERYOU, GameModes.CLASSIC].map((mode) => {
    globalScene.player.run = new Run();
    globalScene.gameMode = getGameMode(mode);
    tell("waveBegun", { wave: 1 });
    return !!ask("skin", { species });
  });
  expect(isWorn).toEqual([false, true, true]);
});
