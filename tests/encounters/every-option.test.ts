import { expect, onTestFinished, test } from "vitest";
import type { BattleScene } from "../../src/battle/battle-scene";
import { MysteryEncounterType } from "../../src/core/enums/encounter";
import { BerryType } from "../../src/core/enums/item";
import { MoveId } from "../../src/core/enums/move-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import { Overrides } from "../../src/core/overrides";
import { getCritterSpecies } from "../../src/data/species/all-species";
import { mysteryEncounterRegistry } from "../../src/encounters/registry";
import { addHeldItem } from "../../src/items/give";
import { type Fighter, shape } from "../headless/fight";
import { meet } from "../headless/meet";

/** Between them they open every option. */
const PARTY: Fighter[] = [
  ["SHELLIP", 100, { moves: ["DAZZLING_GLEAM", "THIEF", "BIND"], types: ["BUG", "STEEL"], items: ["QUICK_CLAW"] }],
  ["SOOTKIN", 100, { moves: ["DAZZLING_GLEAM", "CHARM", "SWORDS_DANCE"], types: ["FIRE"] }],
  ["FENNOCK", 100, { moves: ["DAZZLING_GLEAM"] }],
];
/** The run goes to and fro between this wave and the next, on which no trainer is due. */
const WAVE = 83;
const COST_A_MEMBER = ["DARK_DEAL 1", "AN_OFFER_YOU_CANT_REFUSE 1"];
/** In the message box. The watch reads the option screen. */
const RAW_MARKUP = /@\[|[{}]|\[\/?(color|shadow)/;

function restock(scene: BattleScene): void {
  [...scene.party].forEach((member) => scene.removeCritterFromPlayerParty(member));
  for (const [species, level, traits] of PARTY) {
    const member = scene.addPlayerCritter(getCritterSpecies(SpeciesId[species])!, level);
    scene.party.push(member);
    shape(member, traits).compatibleTms.push(MoveId.SURF, MoveId.FLY);
    [BerryType.LUM, BerryType.SITRUS].forEach((berry) => addHeldItem(member, "BERRY", [berry]));
  }
  scene.money = 1_000_000;
}

test("every option of every encounter leads to the next wave, loses nobody unasked and shows no raw markup", async () => {
  const meeting = await meet("DEPARTMENT_STORE_SALE", { wave: WAVE });
  const { scene } = meeting;
  const stops = [...mysteryEncounterRegistry].flatMap(([type, { options }]) =>
    options.map((_, i) => ({ type, option: i + 1 })),
  );

  // One game for all of them: starting it takes longer than most options do.
  const newBattle = scene.newBattle.bind(scene);
  let survivors = 0;
  scene.isWaveMysteryEncounter = () => true;
  scene.newBattle = () => {
    const last = scene.currentBattle!;
    Object.assign(last, { waveIndex: last.waveIndex === WAVE ? WAVE : WAVE - 1 });
    survivors = scene.party.length;
    const battle = newBattle();
    restock(scene);
    return battle;
  };
  onTestFinished(() => force(null));
  force(stops[0]!.type);
  await meeting.finish();

  for (const [i, { type, option }] of stops.entries()) {
    const where = `${MysteryEncounterType[type]} ${option}`;
    await meeting.meetNext();
    expect(meeting.encounter.encounterType).toBe(type);
    force(stops[i + 1]?.type ?? type);
    try {
      await meeting.choose(option);
      await meeting.win();
      await meeting.finish();
      expect(meeting.phases.filter((phase) => phase === "NewBattlePhase")).toHaveLength(1);
      expect(survivors).toBeGreaterThanOrEqual(PARTY.length - (COST_A_MEMBER.includes(where) ? 1 : 0));
      expect(meeting.texts.splice(0).join("\n")).not.toMatch(RAW_MARKUP);
    } catch (cause) {
      throw new Error(`${where} failed`, { cause });
    }
  }
});

function force(type: MysteryEncounterType | null): void {
  Object.assign(Overrides, { MYSTERY_ENCOUNTER_OVERRIDE: type });
}
