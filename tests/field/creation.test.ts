/*
 * Checks that creatures come into being as they should, whether made directly, met as enemies,
 * read back from a record, evolved or fused. Most tests first await setUpBattle and then place
 * creatures with sendOut or meet, or build them with create. The save tests send a creature
 * through toJson and bring it back with CritterData and toCritter, comparing what survives with
 * the creature it came from. A recurring concern is sharing: copies, mirrors and second creatures
 * left by an evolution must not hold the same arrays or slots as their source.
 */
import Phaser from "phaser";
import { expect, test, vi } from "vitest";
import { CustomCritterData } from "../../src/field/custom-critter-data";
import type { Modifier } from "../../src/items/modifier";
import { getModifierType, modifierTypes } from "../../src/items/modifier-types";
import { AbilityId } from "../../src/core/enums/ability-id";
import { CritterType, Gender, Nature, Stat, StatusEffect } from "../../src/core/enums/creature";
import { GameModes } from "../../src/core/enums/run";
import { MoveId } from "../../src/core/enums/move-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import { TrainerSlot } from "../../src/core/enums/trainer";
import { critterEvolutions } from "../../src/data/evolutions/critter-evolutions";
import { FusionSpeciesFormEvolution, SpeciesFormEvolution } from "../../src/data/evolutions/evolution";
import { allSpecies, getCritterSpecies } from "../../src/data/species/all-species";
import type { CritterSpecies } from "../../src/data/species/critter-species";
import type { Critter } from "../../src/field/critter";
import { PlayerCritter } from "../../src/field/player-critter";
import { CritterData, type SavedCritter } from "../../src/save/critter-data";
import { fixDraws, meet, sendOut, setUpBattle } from "./stage";

/**
 * Species and level are the sole inputs, so ability, id, nature and the rest are left to the
 * constructor, which the test of the draws relies on.
 */
const create = (species: SpeciesId, level: number): PlayerCritter =>
  new PlayerCritter(getCritterSpecies(species)!, level);

/**
 * Going through text leaves what a stored save would hold: class instances become plain objects,
 * undefined properties vanish, and nothing is shared with the living creature. The cast is not
 * checked at run time.
 */
const toJson = (critter: ConstructorParameters<typeof CritterData>[0]): SavedCritter =>
  JSON.parse(JSON.stringify(new CritterData(critter))) as SavedCritter;

test("a new creature draws its ability, its id and its nature, in this order", async () => {
  const scene = await setUpBattle();
  // The metBiome and metWave of -1 expected below belong to a creature that is made while no
  // battle is under way.
  scene.currentBattle = null;
  const ranges: number[] = [];
  // The second value of each range: neither hidden ability nor anything else special.
  const draw = vi.spyOn(Phaser.Math.RND, "integerInRange").mockImplementation((min, max) => {
    // Both ends can be drawn, so the number of possible values is max - min + 1: a draw from 0 to
    // 255 is noted as 256.
    ranges.push(max - min + 1);
    return min + 1;
  });
  const critter = create(SpeciesId.HEDLIN, 5);
  // Restored before the expectations, so the list holds the constructor's draws and nothing later
  // is drawn from the mock.
  draw.mockRestore();
  // The order is part of the contract, as another order would give other creatures from the same
  // seed. These four are the whole list, so ivs and gender have no integerInRange draw of their
  // own. The id is drawn from 2 ** 32 values starting at 0, so the mock's min + 1 makes it 1.
  expect(ranges).toEqual([256, 2, 2 ** 32, 25]);
  expect(critter).toMatchObject({
    id: 1,
    ivs: [0, 0, 0, 0, 0, 1],
    abilityIndex: 0,
    nature: Nature.LONELY,
    gender: Gender.MALE,
    lucaraType: CritterType.GRASS,
    metBiome: -1,
    metWave: -1,
  });
});

test("where everybody is spliced, only a newborn has no partner", async () => {
  await setUpBattle(11, GameModes.SPLICED_ENDLESS);
  // Levels 1 and 2 sit on either side of the border: the first counts as newborn, the second
  // already gets a partner.
  const [newborn, grown] = [create(SpeciesId.HEDLIN, 1), create(SpeciesId.HEDLIN, 2)];
  expect([newborn.isFusion(), grown.isFusion()]).toEqual([false, true]);
  expect(grown.name).not.toBe(newborn.name);
  // The same species and level in a battle without that mode stays whole, which shows that the
  // mode does the splicing and not the level.
  await setUpBattle();
  expect(create(SpeciesId.HEDLIN, 2).isFusion()).toBe(false);
});

test("every species can be met, and had if it can be obtained", async () => {
  const scene = await setUpBattle(60);
  const isHelpless = ({ speciesId }: CritterSpecies): boolean => {
    const enemy = meet(scene, speciesId, 70);
    // Destroyed at once, so that going through all species does not pile up enemies; the moveset
    // and the ability are still read from the object afterwards.
    enemy.destroy();
    return enemy.moveset.length === 0 || enemy.getAbility().id === AbilityId.NONE;
  };
  const isOutOfReach = ({ speciesId }: CritterSpecies): boolean => {
    try {
      // A species counts as out of reach in two ways: making it throws, or the record that comes
      // out names another species.
      return toJson(create(speciesId, 70)).species !== speciesId;
    } catch {
      return true;
    }
  };
  expect(allSpecies.filter(isHelpless)).toEqual([]);
  // Equality works in both directions: an obtainable species must survive the trip, and one that
  // is not obtainable must fail it. Comparing lists rather than counts makes a failure name the
  // species.
  expect(allSpecies.filter(isOutOfReach)).toEqual(allSpecies.filter((species) => !species.isObtainable()));
});

test("a saved creature takes up its stay on the field where it left it, an enemy starts afresh", async () => {
  const scene = await setUpBattle();
  const critter = sendOut(scene, SpeciesId.SHELLIP, 40, MoveId.SURF, MoveId.TACKLE);
  const enemy = meet(scene, SpeciesId.SHELLIP, 40);
  // Both sides get the same changes, so a difference after loading can come from nothing but the
  // side they are on.
  for (const each of [critter, enemy]) {
    each.setStatStage(Stat.ATK, 2);
    each.summonData!.ability = AbilityId.LEVITATE;
  }
  // btoa throws on characters beyond Latin-1, so the name is percent-encoded first.
  // getNameToRender has to undo both steps.
  critter.nickname = btoa(encodeURIComponent("小明"));
  critter.moveset[0]!.usePp(3);
  critter.hp = 17;
  critter.pushMoveHistory({ move: MoveId.SURF, targets: [] });
  // A form of another species, which must come back usable and not as mere data: the weights are
  // compared after loading for this.
  critter.summonData!.speciesForm = getCritterSpecies(SpeciesId.MASKELLE)!.forms[1];

  const saved = toJson(critter);
  const loaded = new CritterData(saved).toCritter();
  // Loading alone does not restore the stay on the field. summonData stays undefined until
  // resetSummonData, which here takes up the stored values instead of blank ones.
  expect(loaded.summonData).toBeUndefined();
  scene.field.add(loaded);
  loaded.resetSummonData();
  expect(loaded).toMatchObject({ id: critter.id, hp: 17, stats: critter.stats, summonData: critter.summonData });
  expect([loaded.getNameToRender(), loaded.getAbility().id]).toEqual(["小明", AbilityId.LEVITATE]);
  expect(loaded.getWeight()).toBe(critter.getWeight());
  // Saving the loaded creature again must give the same record, otherwise something would be lost
  // or shifted with each save and load.
  expect(toJson(loaded)).toEqual(saved);

  const loadedEnemy = new CritterData(toJson(enemy)).toCritter();
  loadedEnemy.resetSummonData();
  // The stage of 2 is back at 0. The old enemy still carries LEVITATE as its override, so the
  // comparison asks it with getAbility(true).
  expect([loadedEnemy.getStatStage(Stat.ATK), loadedEnemy.getAbility().id]).toEqual([0, enemy.getAbility(true).id]);
});

test("squads are born alike, but who has been given more keeps it in a save", async () => {
  const scene = await setUpBattle(11, GameModes.QORVA);
  const enemy = meet(scene, SpeciesId.SHELLIP, 40);
  // A set drops duplicates, so one remaining value means that all ivs are 15.
  expect(new Set(enemy.ivs)).toEqual(new Set([15]));
  // 62 differs from the 15 that this mode hands out, so a load that gave the birth values again
  // would be noticed.
  enemy.ivs.fill(62);
  expect(new CritterData(toJson(enemy)).toCritter().ivs).toEqual(enemy.ivs);
});

test("an enemy that mirrors the player's creature shares nothing with it", async () => {
  const scene = await setUpBattle();
  const critter = sendOut(scene, SpeciesId.SHELLIP, 40, MoveId.SURF);
  const { species, level } = critter;
  // Taken as JSON and thus a deep copy, which the changes to the mirror below cannot reach.
  const before = toJson(critter);
  // This record is built from the living creature without the detour through JSON, so any array
  // that is passed on by reference would still be the creature's own.
  const mirror = scene.addEnemyCritter(species, level, TrainerSlot.TRAINER, { dataSource: new CritterData(critter) });
  expect(mirror.id).not.toBe(critter.id);
  expect(mirror.moveset).toEqual(critter.moveset);
  // A slot, an array and a nested list of the custom data are changed in place, as replacing them
  // would not reveal sharing.
  mirror.moveset[0]!.usePp();
  mirror.ivs.fill(99);
  mirror.customCritterData.types.push(CritterType.FIRE);
  expect(toJson(critter)).toEqual(before);
});

test("gaps and odd values of an old record", async () => {
  await setUpBattle();
  const { forms } = getCritterSpecies(SpeciesId.MASKELLE)!;
  // Moveset, ivs and metWave are absent, while formIndex and metLevel hold values that cannot
  // stand.
  const old = { id: 7, player: true, species: SpeciesId.MASKELLE, level: 20, formIndex: 99, metLevel: 0, metBiome: -1 };
  const status = { effect: StatusEffect.BURN, toxicTurnCount: 0, burnStacks: 3 } as CritterData["status"];
  const record = new CritterData({ ...old, status } as SavedCritter);
  // The metLevel of 0 becomes 5, the missing metWave becomes -1, and formIndex 99 is brought down
  // to the last form.
  expect(record).toMatchObject({ metLevel: 5, metBiome: -1, metWave: -1, formIndex: forms.length - 1 });
  // The three stacks of the record are not taken over; the status comes out with one.
  expect(record.status!.burnStacks).toBe(1);
  expect(record.moveset.map((slot) => slot!.moveId)).toEqual([MoveId.TACKLE, MoveId.GROWL]);
});

test("whoever becomes a species of another size on the field is drawn at it", async () => {
  const scene = await setUpBattle();
  const critter = sendOut(scene, SpeciesId.SHELLIP, 30, MoveId.TACKLE);
  // The target has another size than SHELLIP, so the scale must be set anew while the creature
  // stands on the field.
  await critter.evolve(new SpeciesFormEvolution(SpeciesId.RURUVAZED, 30), critter.getSpeciesForm());
  expect(critter.scale).toBe(0.6);
});

test.each([
  ["a creature", false],
  ["its other half", true],
])("%s that evolves to a species without its form takes the first, as is shown before", async (_name, isPartner) => {
  const scene = await setUpBattle();
  const [critter, partner] = [sendOut(scene, SpeciesId.JUMPERLUMP, 30), sendOut(scene, SpeciesId.JUMPERLUMP, 30)];
  critter.fuse(partner);
  // Both halves get form 2, so that the half which does not evolve can be seen to keep it.
  critter.formIndex = critter.fusionFormIndex = 2;
  const [own] = critterEvolutions[SpeciesId.JUMPERLUMP]!;
  const evolution = isPartner ? new FusionSpeciesFormEvolution(SpeciesId.JUMPERLUMP, own!) : own!;
  // Asked for before evolving, because evolve changes the creature itself and the preview has to
  // start from the same state.
  const shown = await critter.getPossibleEvolution(evolution);
  await critter.evolve(evolution, critter.species);
  const getShape = ({ name, species, formIndex, fusionSpecies, fusionFormIndex }: Critter): unknown[] => [
    [species.speciesId, formIndex],
    [fusionSpecies!.speciesId, fusionFormIndex],
    name,
  ];
  // For a creature itself the halves end as its new species with form 0 and JUMPERLUMP with form
  // 2; for its other half the two pairs swap places.
  const [before, after] = [
    [SpeciesId.JUMPERLUMP, 2],
    [own!.speciesId, 0],
  ];
  // The name is filled in from the creature here, so it gains its weight in the next line, where
  // the preview must bear the same one.
  expect(getShape(critter)).toEqual([...(isPartner ? [before, after] : [after, before]), critter.name]);
  expect(getShape(shown)).toEqual(getShape(critter));
});

test("whoever becomes one with a giant is drawn as large, and stands there as before without it", async () => {
  const scene = await setUpBattle();
  const [critter, giant] = [sendOut(scene, SpeciesId.SHELLIP, 30), sendOut(scene, SpeciesId.TOVEL, 30)];
  giant.formIndex = giant.species.forms.findIndex(({ formKey }) => formKey === "colossize");
  // Read before the fusion, as the number that unfuse has to bring back.
  const { scale } = critter;
  critter.fuse(giant);
  expect(critter.scale).toBe(1.5);
  await critter.unfuse();
  expect(critter.scale).toBe(scale);
});

test("an evolution goes on with the battle, and may leave a second creature behind", async () => {
  const scene = await setUpBattle();
  const critter = sendOut(scene, SpeciesId.BURRLET, 30, MoveId.TACKLE);
  // A fainted creature must still be at 0 HP after its stats have been reckoned anew.
  critter.hp = 0;
  critter.usedTMs = [MoveId.SURF];
  // Copied, because a change of the array in place would otherwise alter both sides of the
  // comparison.
  const stats = [...critter.stats];
  await critter.evolve(critterEvolutions[SpeciesId.BURRLET]![0]!, critter.getSpeciesForm());
  expect(scene.party.map(({ species }) => species.speciesId)).toEqual([SpeciesId.ZIPWING, SpeciesId.NIMBREL]);
  expect(scene.party.map(({ moveset }) => moveset)).toEqual([critter.moveset, critter.moveset]);
  expect([critter.name, critter.hp]).toEqual([critter.species.name, 0]);
  expect(critter.stats).not.toEqual(stats);
  // Pushing to one list must not show in the other, so the second creature needs a copy of its
  // own.
  critter.usedTMs.push(MoveId.PROTECT);
  expect(scene.party[1]!.usedTMs).toEqual([MoveId.SURF]);
});

test.each([
  ["a squad has room for five", GameModes.QORVA, 5, false, 5],
  ["a guest takes nobody's place", GameModes.CLASSIC, 6, true, 7],
])("%s when an evolution would leave a second creature behind", async (_name, mode, size, hasGuest, sizeAfter) => {
  const scene = await setUpBattle(11, mode);
  const critter = sendOut(scene, SpeciesId.BURRLET, 30);
  // Fills the party up to the size of the case; BURRLET is already in it and counts as one.
  while (scene.party.length < size) {
    sendOut(scene, SpeciesId.SHELLIP, 30);
  }
  // The flag marks the last member as a guest. Six with one guest take five places, so the second
  // creature still fits and makes seven; five in the squad without a guest are full and stay five.
  scene.party.at(-1)!.customCritterData.jiehuReleaseOnExit = hasGuest;
  await critter.evolve(critterEvolutions[SpeciesId.BURRLET]![0]!, critter.getSpeciesForm());
  expect(scene.party).toHaveLength(sizeAfter);
});

test.each([
  [0, 255, true],
  [0, 256, false],
  [1, 1023, true],
  [1, 1024, false],
])("with %i charms a second roll of %i finds the hidden ability: %s", async (charms, drawn, isFound) => {
  const scene = await setUpBattle();
  const enemy = meet(scene, allSpecies.find(({ abilityHidden }) => abilityHidden)!.speciesId, 5);
  // Starts from an ordinary ability, so that a hidden one can come from the second roll alone.
  enemy.abilityIndex = 0;
  Array.from({ length: charms }, () =>
    scene.addModifier(getModifierType(modifierTypes.ABILITY_CHARM).newModifier() as Modifier),
  );
  // Each pair of cases straddles a limit: 255 is below 256 and 256 is not, a chance of 256 in
  // 65536. One charm raises the limit to 1024, four times as much.
  fixDraws({ 65536: [drawn] });
  expect(enemy.tryRerollHiddenAbilitySeed()).toBe(isFound);
});

test("a record keeps what it does not know, but nothing that would change what it is", () => {
  // Text is needed here: JSON.parse makes an own property called __proto__, while an object
  // literal would set the prototype instead.
  const stored = JSON.parse(
    '{"__proto__": {"isGuest": true}, "constructor": 1, "prototype": 1, "later": 2, "ability": 0}',
  ) as object;
  const record = new CustomCritterData(stored);
  expect(Object.getPrototypeOf(record)).toBe(CustomCritterData.prototype);
  // Spreading compares own properties alone: the unknown "later" and the 0 of "ability" are kept,
  // and the three special keys are gone.
  expect({ ...record }).toEqual({ ...new CustomCritterData(), later: 2, ability: 0 });
});

test("a nickname that cannot be read gives way to the name", async () => {
  await setUpBattle();
  // The Base64 is sound, but %E4 opens a UTF-8 sequence that never goes on, so decodeURIComponent
  // throws.
  const critter = Object.assign(create(SpeciesId.HEDLIN, 5), { nickname: btoa("%E4") });
  const logged = vi.spyOn(console, "error").mockReturnValue();
  expect(critter.getNameToRender()).toBe(critter.name);
  logged.mockRestore();
});
