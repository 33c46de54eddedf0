/*
 * Feeds damaged and outdated stored data to the repair functions and checks what remains. Tables
 * cover single fields, sessions and week keys; separate tests cover cards and form items of older
 * saves. The broadest test puts junk in every place of a filled record in turn, repairs it,
 * repairs it again and then plays on. Repair has to settle at once, keep what is sound and leave
 * references held by screens intact.
 */
import type { EryouSession } from "../../src/run/eryou-run";
import { expect, test, vi } from "vitest";
import { CritterType } from "../../src/core/enums/creature";
import { RevelationSlot } from "../../src/core/enums/eryou";
import { FormChangeItem } from "../../src/core/enums/form-change-item";
import { SpeciesId } from "../../src/core/enums/species-id";
import { assignHeldItem } from "../../src/eryou/items/held-items";
import { revelationBonusOf } from "../../src/eryou/revelations/bonus";
import { assignRevelation } from "../../src/eryou/revelations/equip";
import { normalizeRevelationCards } from "../../src/eryou/revelations/repair";
import { upgradeRevelationCardBy } from "../../src/eryou/revelations/upgrade";
import { levelUpAndBreakthroughAll } from "../../src/eryou/roster/breakthroughs";
import { evolutionOptions } from "../../src/eryou/roster/evolutions";
import { getEryouMoveset, setEryouMoveset } from "../../src/eryou/roster/movesets";
import { reset } from "../../src/eryou/roster/reset";
import { eryouTeamAt } from "../../src/eryou/roster/teams";
import { cloneEryouData, createDefaultEryouData, type EryouData } from "../../src/eryou/save/eryou-data";
import { normalizeEryouData, repairEryouData } from "../../src/eryou/save/repair";
import { normalizeEryouSession } from "../../src/eryou/save/session";
import { getEryouWeekAnchor, getEryouWeekKey, parseEryouWeekKeyAnchor } from "../../src/eryou/save/week";
import type { GameData } from "../../src/save/game-data";
import { newAccount, subs, wear } from "./fixtures";

const { SHELLIP } = SpeciesId;
let data: EryouData;
let gameData: GameData;
newAccount((...account) => ([data, gameData] = account));

/**
 * The least that a set card needs besides its uid, which the rows add. Rarity, level, set and
 * sub-stats are filled in by the repair.
 */
const sun = { slot: "sun", main: "hpFlat" };

// oxfmt-ignore
test.each<[stored: object, repaired: object]>([
  [{ presetTeamIndex: 7.9 }, { presetTeamIndex: 2 }],
  [{ presetTeamIndex: "1" }, { presetTeamIndex: 0 }],
  [{ extraPresetTeams: [[1], [4], [7]] }, { extraPresetTeams: [[1], [4]] }],
  [{ extraPresetTeams: [5], presetTeam: [1, null] }, { extraPresetTeams: [[], []], presetTeam: [1] }],
  [{ revelationCards: [{ ...sun, uid: 10 }], revelationNextUid: 3 }, { revelationNextUid: 11 }],
  [{ revelationNextUid: 0 }, { revelationNextUid: 1 }],
  [{ revelationCards: [{ ...sun, uid: 1 }], revelationEquip: { 1: { sun: 1, moon: 2, hat: 1 }, 4: { sun: "1" }, 7: 1 } },
   { revelationEquip: { 1: { sun: 1 } } }],
  [{ critter: { 1: { level: 2, breakthroughs: 9.6, nature: 3 }, 4: 5 } },
   { critter: { 1: { level: 5, breakthroughs: 7, nature: 3, unlockedForms: [1], selectedForm: 1 } } }],
  [{ ownedSkins: ["a", "", 5] }, { ownedSkins: ["a"] }],
  [{ evolutionGenes: [0, "3"] }, { evolutionGenes: { 0: 0, 1: 3 } }],
  [{ heldItems: { "BERRY:[1]": 2, "BERRY:1": 4, "eryou-item:BERRY:%5B1%5D": 1, "eryou-item:eryou_form_x": 1, "BERRY:": 1 } },
   { heldItems: { "eryou-item:BERRY:%5B1%5D": 7, eryou_form_x: 1, "BERRY:": 1 } }],
  [{ heldItemAssignments: { 1: "BERRY:1" } }, { heldItemAssignments: { 1: "eryou-item:BERRY:%5B1%5D" } }],
  [{ abyssFirstClearWeek: "2025-W01" }, { abyssFirstClearAnchor: 1735502400000 }],
  [{ fromANewerGame: [1] }, { fromANewerGame: [1], version: 1, abyssUnlocked: 1 }],
])("%j is repaired", (stored, repaired) => {
  // Looks just at the fields a row names. Numbers are cut to whole ones and kept in range: index
  // 7.9 becomes 2, the last of three teams. The three spellings of one berry are added up under
  // one id, 2 + 4 + 1 = 7. The next uid ends above the highest in use, so 10 makes it 11. The week
  // 2025-W01 becomes its starting moment, Monday 30 December 2024, 04:00 at UTC+8. Unknown fields
  // stay as they are.
  expect(normalizeEryouData(stored as EryouData)).toEqual(expect.objectContaining(repaired));
});

test("cards keep what can be kept, and get a set where they have lost theirs", () => {
  // The first has no value but a tier, from which 10 is worked out again. hpFlat goes because it
  // is the main stat already. 1.26 is rounded to 1.3, and its first value of 9 comes down to that,
  // since it can't exceed the present one.
  const damaged = [
    { k: "atkFlat", t: 0 },
    null,
    { k: "hpFlat", v: 1 },
    { k: "critRate", v: 1.26, v0: 9 },
    { k: "defFlat" },
  ];
  // A second card with the same uid is dropped, as are uid 0 and a main stat that is merely an
  // inherited property name. Level 99 falls to 10, the cap of a white card, and rarity 9 to 3.
  // Where both a special set and a type are given, the set wins. A space card gets a kind instead
  // of a type and loses its sub-stats.
  expect(
    normalizeRevelationCards([
      { ...sun, uid: 20, level: 99, locked: 1, extra: 1, subs: damaged },
      { ...sun, uid: 20 },
      { ...sun, uid: 0 },
      { ...sun, uid: 3, main: "toString" },
      { ...sun, uid: 4, rarity: 9, set: "edge", attr: 1, locked: false },
      { ...sun, uid: 6, slot: "space", subs: damaged },
    ]),
  ).toEqual([
    {
      ...sun,
      uid: 20,
      rarity: 0,
      level: 10,
      locked: true,
      attr: CritterType.BUG,
      subs: subs({ atkFlat: 10, critRate: 1.3 }),
    },
    { ...sun, uid: 4, rarity: 3, level: 1, set: "edge", subs: [] },
    { ...sun, uid: 6, slot: "space", rarity: 0, level: 1, kind: "spd", subs: [] },
  ]);
});

test("form items of older saves join those under their own id, and still back a form", () => {
  vi.spyOn(console, "log").mockImplementation(() => {});
  // Older saves named a form item by a general key and its enum number; it has to end up under the
  // same id as the glasses below.
  const old = `RARE_FORM_CHANGE_ITEM:${FormChangeItem.BLACK_GLASSES}`;
  const line = {
    level: 5,
    breakthroughs: 0,
    unlockedForms: [SHELLIP],
    selectedForm: SHELLIP,
    selectedFormKey: "mojing",
  };
  Object.assign(data, {
    heldItems: { [old]: 2, eryou_form_black_glasses: 1, "FORM_CHANGE_ITEM:0": 1 },
    heldItemAssignments: { [SHELLIP]: old },
    critter: { [SHELLIP]: { ...line }, [SpeciesId.TOVEL]: { ...line } },
  });
  // Repairs in place. The 2 under the old id join the 1 under the new, giving 3. Shellip's
  // assignment is translated too, before or with the check of its form, so the form keeps its
  // backing; Tovel carries nothing and loses it.
  repairEryouData(data);
  expect(data.heldItems).toEqual({ eryou_form_black_glasses: 3, "eryou-item:FORM_CHANGE_ITEM:%5B0%5D": 1 });
  expect(data.critter[SHELLIP]!.selectedFormKey).toBe("mojing");
  expect(data.critter[SpeciesId.TOVEL]!.selectedFormKey).toBeUndefined();
});

test("whatever stands in any one place of the record, it is repaired for good and can be played on", () => {
  vi.spyOn(console, "log").mockImplementation(() => {});
  // The more the record holds, the more places the loop can damage, so this and the next lines
  // fill in each part that the later calls use.
  Object.assign(data, { candy: 60, heldItems: { LEFTOVERS: 1 }, breakthroughMaterials: { "9:0": 5 } });
  const { uid } = wear(data, SHELLIP, { subs: subs({ critRate: 2 }) });
  setEryouMoveset(data, SHELLIP, [1]);
  data.critter[SHELLIP]!.selectedFormKey = "mojing";
  data.heldItemAssignments[SHELLIP] = "eryou_form_black_glasses";
  eryouTeamAt(data, 1).push(SHELLIP);
  // Lists the path to every node, parents as well as leaves. The record must hold no null when
  // this runs, because typeof calls null an object and Object.entries would throw on it.
  const placesIn = (node: unknown): string[][] =>
    Object.entries(typeof node === "object" ? node! : {}).flatMap(([key, value]) => [
      [key],
      ...placesIn(value).map((rest) => [key, ...rest]),
    ]);

  // The wrapper makes the whole record a place too, so replacing it altogether is among the cases.
  for (const place of placesIn({ eryouData: data })) {
    // The last is the nastiest: turning it into a string throws, because its toString can't be
    // called.
    for (const junk of [null, "x", -1.5, 1e300, [null], { toString: 1 }]) {
      const save = { eryouData: cloneEryouData(data) };
      // Walks to the node above the place. For the one-step path to the record itself, that is the
      // save object.
      const parent = place.slice(0, -1).reduce<object>((node, key) => Reflect.get(node, key), save);
      Reflect.set(parent, place.at(-1)!, junk);
      // Marking the data dirty makes the next getEryouData repair the new record instead of
      // handing out the one it had. Object.assign returns gameData, hence the chained call.
      Object.assign(gameData, save).markEryouDataDirty();
      const repaired = gameData.getEryouData();
      // The trip through JSON imitates a save and a load. A second repair must then find nothing
      // to change; the message names the place and the junk when it does.
      const again = JSON.parse(JSON.stringify(repaired));
      repairEryouData(again);
      expect(again, `${place.join(".")} = ${JSON.stringify(junk)}`).toMatchObject(repaired);

      // Results are ignored up to the last line: these calls must merely not throw on a repaired
      // record, nor leave NaN or a string where a number belongs.
      levelUpAndBreakthroughAll(repaired, SHELLIP);
      evolutionOptions(repaired, SHELLIP);
      getEryouMoveset(repaired, SHELLIP);
      reset(repaired, SHELLIP);
      assignHeldItem(repaired, SHELLIP, "LEFTOVERS");
      upgradeRevelationCardBy(repaired, uid, 1);
      assignRevelation(repaired, SHELLIP, RevelationSlot.SUN, uid);
      expect([repaired.candy, revelationBonusOf(repaired, SHELLIP).critRate].every(Number.isFinite)).toBe(true);
    }
  }
});

test("a sound record loses nothing, and a team that a screen holds stays the stored one", () => {
  // Asking for the third team creates it when needed. The same array must come back after the
  // repair, or a screen that holds it would edit a team nobody saves.
  const team = eryouTeamAt(data, 2);
  expect(normalizeEryouData(data)).toMatchObject(createDefaultEryouData());
  expect(eryouTeamAt(data, 2)).toBe(team);
});

// A level is cut and capped at 11 for the abyss and 7 for a dungeon. Bad mechanisms are dropped
// singly, but a level that isn't a number or an unknown kind costs the whole session.
test.each([
  [
    { kind: "abyss", level: 14.7, onceFlags: [] },
    { kind: "abyss", level: 11, mechanisms: [], onceFlags: {} },
  ],
  [
    { kind: "dungeon", level: 8, mechanisms: [null, { id: 5 }, { id: "aoeDown" }] },
    { kind: "dungeon", level: 7, mechanisms: [{ id: "aoeDown" }], onceFlags: {} },
  ],
  [{ kind: "dungeon", level: "3" }, null],
  [{ kind: "tower", level: 3 }, null],
])("the session %j", (stored, repaired) => {
  expect(normalizeEryouSession(stored as EryouSession)).toEqual(repaired);
});

// The week turns on Monday at 04:00, so the pairs stand a minute before and right on it. The key
// follows the ISO year, which differs from the calendar year around January: 30 December 2024 is
// in 2025-W01.
test.each([
  ["2024-12-30T03:59", "2024-W52", "2024-12-23"],
  ["2024-12-30T04:00", "2025-W01", "2024-12-30"],
  ["2021-01-04T03:59", "2020-W53", "2020-12-28"],
  ["2021-01-04T04:00", "2021-W01", "2021-01-04"],
  ["2026-01-01T12:00", "2026-W01", "2025-12-29"],
])("%s at UTC+8 is in week %s, on a device far to the west too", (time, key, monday) => {
  // Local date methods would now be 18 hours behind UTC+8 and give other days, so a key built with
  // them would fail.
  vi.stubEnv("TZ", "Pacific/Honolulu");
  const [moment, anchor] = [new Date(`${time}+08:00`), Date.parse(`${monday}T04:00+08:00`)];
  expect([getEryouWeekKey(moment), getEryouWeekAnchor(moment)]).toEqual([key, anchor]);
  // Surplus digits are refused, not cut off, and so is a week that the year doesn't have.
  expect([key, `${key}0`, "2025-W54"].map(parseEryouWeekKeyAnchor)).toEqual([anchor, null, null]);
  vi.unstubAllEnvs();
});
