import { beforeEach, expect, test } from "vitest";
import { CritterType, Nature } from "../../src/core/enums/creature";
import { allSpecies } from "../../src/data/species/all-species";
import { TrainerVariant } from "../../src/core/enums/trainer";
import { WeatherType } from "../../src/core/enums/world";
import { ModifierData } from "../../src/save/records/modifier-data";
import type { SessionSaveData } from "../../src/save/records/session-save-data";
import { Page } from "./page";

/** A save as text gives it, to be damaged at will. */
type Parsed = ReturnType<typeof JSON.parse>;

const page = new Page();
beforeEach(() => page.begin(1));

/** The save of the first wave, read after these changes. */
function parsed(change: (session: Parsed) => void): SessionSaveData {
  const session = JSON.parse(page.server.sessions[0]!);
  change(session);
  return page.scene.gameData.parseSessionData(JSON.stringify(session));
}

test("a run of the first version is brought up to date", () => {
  const { speciesId, forms } = allSpecies.find(({ type1, forms: [, other] }) => other && other.type1 !== type1)!;
  const { party, modifiers, money, trainer, arena } = parsed((session) => {
    const [first] = session.party;
    const { lucaraType: _, ...changed } = { ...first, id: 1, species: speciesId, formIndex: 1 };
    session.party.push(changed);
    Object.assign(session, { gameVersion: "1.0.5", money: 10.9, trainer: { trainerType: 1, female: true } });
    Object.assign(first, { natureOverride: Nature.BOLD, mysteryEncounterCritterData: { spriteScale: 2 } });
    session.arena.weather = { weatherType: WeatherType.HARSH_SUN, turnsLeft: 3 };
    session.modifiers = [
      { className: "LucaralizeModifier", args: [first.id, CritterType.GHOST] },
      { className: "TempBattleStatBoosterModifier", typePregenArgs: [1], args: [1, 9] },
      { className: "DoubleBattleChanceBoosterModifier", typeId: "SUPER_LURE", args: [20] },
      { className: "ExpBalanceModifier", stackCount: 7 },
    ];
  });
  expect(party[0]).toMatchObject({
    lucaraType: CritterType.GHOST,
    customCritterData: { nature: Nature.BOLD, spriteScale: 2 },
  });
  expect(party.at(-1)!.lucaraType).toBe(forms[1]!.type1);
  expect(modifiers).toMatchObject([
    { className: "TempStatStageBoosterModifier", args: [2, 5, 5] },
    { args: [15, 15] },
    { stackCount: 4 },
  ]);
  expect([money, trainer!.variant, arena.weather!.turnsLeft]).toEqual([10, TrainerVariant.FEMALE, 0]);
});

test("a stored item is repaired where it can be, and names nothing but an item that stays", () => {
  const args = [page.scene.getPlayerParty()[0]!.id];
  const rebuilt = (className: string, typeId: string): unknown => {
    const item = new ModifierData({ className, typeId, args, stackCount: 99 }, true).toModifier();
    return item && [item.type.id, item.stackCount];
  };
  expect(rebuilt("TurnHealModifier", "")).toEqual(["LEFTOVERS", 4]);
  for (const [className, typeId] of [
    ["BerryModifier", ""],
    ["constructor", "LEFTOVERS"],
    ["TurnHealModifier", "constructor"],
    ["CritterHpRestoreModifier", "POTION"],
  ]) {
    expect(rebuilt(className!, typeId!)).toBeNull();
  }
});

test("what happens once in a run is remembered by its save, and by no other run", async () => {
  const flags = { "ling:alloutFree": true } as const;
  page.scene.onceFlags = { ...flags };
  let isSaved = false;
  void page.scene.gameData.saveAll({ skipAccountCheck: true, sync: true }).then((ok) => (isSaved = ok));
  await page.until(() => isSaved);
  await page.open();
  page.choose("menu:continue");
  await page.playUntil(() => page.shows("COMMAND"));
  expect(page.scene.onceFlags).toEqual(flags);
  page.scene.reset();
  expect(page.scene.onceFlags).toEqual({});
});
