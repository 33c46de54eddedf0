/*
 * Damages stored creature records one value at a time and checks that the result is either refused
 * with a known message or is a creature that can fight. A record is taken after a real turn, a
 * walk through it lists the places, and junk goes into each of them in a fresh copy. Whatever is
 * thrown on the way, in reading, building, checking or fighting, becomes a line in a list that has
 * to be empty once the refusals are taken out. The last two tests pin the refusals themselves and
 * the way there and back of a sound record.
 */
import { expect, test } from "vitest";
import { BattlerTagType } from "../../src/core/enums/battler-tag-type";
import { StatusEffect } from "../../src/core/enums/creature";
import { MoveId } from "../../src/core/enums/move-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import { Status } from "../../src/core/rules/status";
import { getCritterSpecies } from "../../src/data/species/all-species";
import type { Critter } from "../../src/field/critter";
import { getBattlerTag } from "../../src/moves/tags/battler-tag-factory";
import { CritterData, type SavedCritter } from "../../src/save/critter-data";
import { type Fight, fight, foe, mine, use } from "../headless/fight";
import { checkLegal } from "../headless/checks/legal";

type Path = (string | number)[];

/**
 * JSON has no undefined: as junk it takes a key out of an object altogether, and in a list it
 * turns into null.
 */
const JUNK = [undefined, null, -7, 0, 0.5, 1e15, "7", true, [], [null], {}];

const setUp = (): Promise<Fight> => fight({ mine: [["SHELLIP", 50]], foes: [["WIMBLE", 50]] });
const store = (critter: Critter): Record<string, unknown> => JSON.parse(JSON.stringify(new CritterData(critter)));

/** A record with something in every part. */
async function storeRichly(isPlayer: boolean): Promise<Record<string, unknown>> {
  const battle = await setUp();
  await battle.turn(use("TACKLE"), use("GROWL"));
  const critter = battle.critter(isPlayer ? mine(0) : foe(0));
  critter.fusionSpecies = getCritterSpecies(SpeciesId.EBBIN)!;
  critter.status = new Status(StatusEffect.TOXIC, 1);
  critter.usedTMs = [MoveId.SURF];
  critter.summonData!.moveQueue = [{ move: MoveId.TACKLE, targets: [] }];
  // Of the many counters, one stands for all.
  const customCritterData = { ability: 1, passive: 1, nature: 1, types: [1], triplePassives: [1], hitsRecCount: 1 };
  return { ...store(critter), customCritterData, fusionCustomCritterData: { ability: 1, types: [1] } };
}

/** To every value in it; of a list, to its first entry only. */
function pathsOf(value: unknown, path: Path = []): Path[] {
  // typeof null is "object" too, hence the second check. Texts give no entries, or every letter
  // would get a path. { a: [5, 6] } gives ["a"] and ["a", "0"].
  const entries = typeof value === "object" && value ? Object.entries(value) : [];
  return (Array.isArray(value) ? entries.slice(0, 1) : entries).flatMap(([key, inner]) => [
    [...path, key],
    ...pathsOf(inner, [...path, key]),
  ]);
}

function damage(record: object, path: Path, junk: unknown): SavedCritter {
  const copy = structuredClone(record);
  // All keys but the last lead to the owner of the value. With a single key there is nothing to
  // walk, and the owner is the copy itself.
  const owner = path.slice(0, -1).reduce((outer, key) => Reflect.get(outer, key) as object, copy);
  Reflect.set(owner, path.at(-1)!, junk);
  return JSON.parse(JSON.stringify(copy));
}

/** Puts the creature of a record in the place of one of the two, and lets them fight. */
async function fightWith(data: CritterData): Promise<void> {
  const battle = await setUp();
  const critter = battle.replace(data.player ? mine(0) : foe(0), () => data.toCritter());
  checkLegal(critter);
  // A fainted creature is a sound result too, but it can't act, so it is checked just once.
  if (!critter.isFainted()) {
    await battle.turnAgainstWill(use("TACKLE"));
    checkLegal(critter);
  }
}

async function findFailures(record: object, paths: Path[], junks: unknown[]): Promise<string[]> {
  const failures: string[] = [];
  const tried = new Set<string>();
  for (const path of paths) {
    for (const junk of junks) {
      try {
        // Most junk comes to the same.
        const data = new CritterData(damage(record, path, junk));
        // The left size is read before add runs: a new text gives 3 < 4, a known one 4 < 4. What
        // counts is the record as the constructor has read it, not the junk.
        if (tried.size < tried.add(JSON.stringify(data)).size) {
          await fightWith(data);
        }
      } catch (error) {
        failures.push(`${path.join(".")} = ${JSON.stringify(junk)}: ${(error as Error).message}`);
      }
    }
  }
  // Only this message counts as a refusal. Another error, such as a TypeError from deep inside the
  // fight, stays in the list.
  return failures.filter((failure) => !failure.includes("A creature's record has no valid"));
}

test("whatever stands in whichever field, a record gives a creature that can fight, or is refused", async () => {
  const [player, enemy] = [await storeRichly(true), await storeRichly(false)];
  expect(await findFailures(player, pathsOf(player), JUNK)).toEqual([]);
  expect(await findFailures({ ...enemy, boss: true }, [["boss"], ["bossSegments"], ["moveset"]], JUNK)).toEqual([]);
});

test("a tag of any kind can have lost its fields, or its source", async () => {
  const player = await storeRichly(true);
  const tags = Object.values(BattlerTagType).flatMap((tagType) => {
    const fields = Object.keys(getBattlerTag(tagType, 2)).map((key) => [key, "junk"]);
    // tagType comes last in the third form, so that it holds even if the junk fields have one of
    // that name.
    return [{ tagType }, { tagType, turnCount: 2, sourceId: 7 }, { ...Object.fromEntries(fields), tagType }];
  });
  // The whole list of tags is replaced, so each tag becomes a piece of junk as a list of one.
  const lists = tags.map((tag) => [tag]);
  expect(await findFailures(player, [["summonData", "tags"]], lists)).toEqual([]);
});

test.each([
  [null, "id, player, species, level"],
  ["a creature", "id, player, species, level"],
  [{ id: 1, player: true, species: 99999, level: 5 }, "species"],
  [{ id: 1, player: true, species: { speciesId: 1 }, level: 5 }, "species"],
  [{ id: 1, player: true, species: 1, level: 0 }, "level"],
])("%j is refused for its %s", async (record, fields) => {
  await setUp();
  expect(() => new CritterData(record as SavedCritter)).toThrow(`A creature's record has no valid ${fields}`);
});

test("a sound record comes back as it was stored", async () => {
  const battle = await setUp();
  await battle.turn(use("SUBSTITUTE"), use("TOXIC"));
  // As those of the last champions.
  battle.critter(mine(0)).ivs = [255, 120, 120, 120, 120, 131];
  const stored = store(battle.critter(mine(0)));
  const read = JSON.parse(JSON.stringify(new CritterData(stored as SavedCritter)));
  // Nobody has a partner's record without a partner.
  expect({ ...read, fusionCustomCritterData: null }).toEqual(stored);
});
