import { beforeEach, expect, test } from "vitest";
import type { BattleScene } from "../../src/battle/battle-scene";
import { CritterType } from "../../src/core/enums/creature";
import { FormChangeItem } from "../../src/core/enums/form-change-item";
import { getEnumValues } from "../../src/core/enumerations";
import { BerryType } from "../../src/core/enums/item";
import { MoveId } from "../../src/core/enums/move-id";
import { GameModes } from "../../src/core/enums/run";
import { SpeciesId } from "../../src/core/enums/species-id";
import { initCritterForms } from "../../src/data/forms/critter-form-changes";
import type { PlayerCritter } from "../../src/field/player-critter";
import { addHeldItem, makeModifierType } from "../../src/items/give";
import type { FormChangeItemModifierType } from "../../src/items/kinds/forms";
import type { PersistentModifier } from "../../src/items/modifier";
import type { ModifierTypeId } from "../../src/items/modifier-types";
import { addToSide } from "../../src/items/sides";
import { getGameMode } from "../../src/run/game-mode/modes";
import { ModifierData } from "../../src/save/records/modifier-data";
import { queuedPhases, sendOut, setUpBattle } from "../field/stage";

let scene: BattleScene;

beforeEach(async () => {
  scene = await setUpBattle();
});

const join = (species: SpeciesId, ...moves: MoveId[]): PlayerCritter =>
  sendOut(scene, species, 20, ...(moves.length > 0 ? moves : [MoveId.TACKLE]));

/** How often each icon comes up in a thousand draws; "none" where there is nothing for the party. */
function draw(id: ModifierTypeId): Record<string, number> {
  const counts: Record<string, number> = {};
  for (let i = 0; i < 1000; i++) {
    const icon = makeModifierType(id, scene.party)?.iconImage ?? "none";
    counts[icon] = (counts[icon] ?? 0) + 1;
  }
  return counts;
}

const own = (id: ModifierTypeId): unknown =>
  addToSide(true, makeModifierType(id, [])!.newModifier() as PersistentModifier);

test("boosters follow the types that the party attacks with", () => {
  join(SpeciesId.WIMBLE, MoveId.GROWL);
  expect(draw("ATTACK_TYPE_BOOSTER")).toEqual({ none: 1000 });
  // A fourth attack of one type doesn't count.
  join(SpeciesId.WIMBLE, MoveId.SURF, MoveId.SURF, MoveId.SURF, MoveId.SURF);
  join(SpeciesId.WIMBLE, MoveId.FLAMETHROWER);
  const { mystic_water, charcoal } = draw("ATTACK_TYPE_BOOSTER");
  expect(mystic_water! / charcoal!).toBeGreaterThan(2.3);
  expect(mystic_water! / charcoal!).toBeLessThan(3.9);
});

test("powders are for Plimm, until it has one", () => {
  const plimm = join(SpeciesId.PLIMM);
  expect(Object.keys(draw("SPECIES_STAT_BOOSTER")).toSorted()).toEqual(["metal_powder", "quick_powder"]);
  addHeldItem(plimm, "SPECIES_STAT_BOOSTER", ["METAL_POWDER"]);
  expect(draw("SPECIES_STAT_BOOSTER")).toEqual({ quick_powder: 1000 });
});

test("a sixth of the berries is of each of three kinds", () => {
  const berries = draw("BERRY");
  expect(Object.keys(berries)).toHaveLength(getEnumValues(BerryType).length);
  for (const name of ["sitrus_berry", "lum_berry", "leppa_berry"]) {
    expect(berries[name]! / 1000).toBeCloseTo(1 / 6, 1);
  }
  expect(makeModifierType("BERRY", [], [BerryType.LEPPA])!.iconImage).toBe("leppa_berry");
});

test("machines teach what is new to somebody", () => {
  const critter = join(SpeciesId.WIMBLE);
  critter.compatibleTms = [MoveId.TACKLE, MoveId.SURF, MoveId.TOXIC];
  critter.getLearnableLevelMoves = () => [MoveId.TOXIC];
  const offered = (["TM_COMMON", "TM_GREAT", "TM_ULTRA", "TM_OUTLAW"] as const).flatMap((id) => Object.keys(draw(id)));
  expect(offered.filter((icon) => icon !== "none")).toEqual(["tm_water"]);
});

test.each<[ModifierTypeId, string]>([
  ["TM_GREAT", "tm_water"],
  ["ATTACK_TYPE_BOOSTER", "mystic_water"],
])("no %s is for a squad's supporter alone, who never uses a move", (id, icon) => {
  join(SpeciesId.OLKA, MoveId.HYDRO_PUMP).compatibleTms = [MoveId.SURF];
  const offers = [GameModes.CLASSIC, GameModes.QORVA].map((mode) => {
    scene.gameMode = getGameMode(mode);
    return Object.keys(draw(id));
  });
  expect(offers).toEqual([[icon], ["none"]]);
});

test("shards need the orb and bring another type", () => {
  const critter = join(SpeciesId.WIMBLE);
  critter.lucaraType = CritterType.FIRE;
  expect(draw("LUCARA_SHARD")).toEqual({ none: 1000 });
  own("LUCARA_ORB");
  const shards = draw("LUCARA_SHARD");
  expect([shards.fire_lucara_shard, Object.keys(shards).length]).toEqual([undefined, 18]);
});

test("stones of evolution are for those who can use them now", () => {
  const evolving = join(SpeciesId.DIBBERIN);
  expect(draw("EVOLUTION_ITEM")).toEqual({ leaf_shard: 1000 });
  evolving.pauseEvolutions = true;
  expect(draw("EVOLUTION_ITEM")).toEqual({ none: 1000 });
});

test("mega stones need the bracelet", () => {
  join(SpeciesId.LIMNARETH);
  expect(draw("RARE_FORM_CHANGE_ITEM")).toEqual({ none: 1000 });
  own("MEGA_BRACELET");
  expect(draw("RARE_FORM_CHANGE_ITEM")).toEqual({ ocean_orb: 1000 });
});

test("the shifting stone becomes the item that was chosen, and stays it", () => {
  const critter = join(SpeciesId.SPATHEON);
  const stone = makeModifierType("SMART_FORM_CHANGE_ITEM", [])!;
  const item = stone.newModifier(critter) as PersistentModifier;
  const saved = JSON.parse(JSON.stringify(new ModifierData(item, true)));
  const type = new ModifierData(saved, true).toModifier()!.type as FormChangeItemModifierType;
  expect([type.formChangeItem, type.id]).toEqual([FormChangeItem.RIFT_CRYSTAL, "RARE_FORM_CHANGE_ITEM"]);

  scene.playSound = (() => undefined) as never;
  scene.addModifier(item);
  expect(queuedPhases(scene)).toContain("FormChangePhase");
});

test("a creature leaves its form with the item", () => {
  initCritterForms();
  const critter = join(SpeciesId.SPATHEON);
  critter.formIndex = critter.species.forms.findIndex(({ formKey }) => formKey === "origin");
  addHeldItem(critter, "FORM_CHANGE_ITEM", [FormChangeItem.RIFT_CRYSTAL]);
  scene.removeModifier(scene.modifiers[0]!);
  expect(queuedPhases(scene)).toContain("FormChangePhase");
});
