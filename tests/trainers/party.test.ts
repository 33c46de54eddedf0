import Phaser from "phaser";
import { afterEach, beforeAll, expect, test, vi } from "vitest";
import type { BattleScene } from "../../src/battle/battle-scene";
import { BattleType } from "../../src/core/enums/battle";
import { CritterType } from "../../src/core/enums/creature";
import { GameModes } from "../../src/core/enums/run";
import { MoveId } from "../../src/core/enums/move-id";
import { SpeciesId } from "../../src/core/enums/species-id";
import { PartyMemberStrength, TrainerPoolTier, TrainerSlot } from "../../src/core/enums/trainer";
import { TrainerType } from "../../src/core/enums/trainer-type";
import { getRootSpeciesId } from "../../src/data/species/lineage";
import {
  getEvilGruntPartyTemplate,
  getWavePartyTemplate,
  TrainerPartyTemplate,
  trainerPartyTemplates as P,
} from "../../src/trainers/party-templates";
import { addHeldItem } from "../../src/items/give";
import { copyPlayerItems } from "../../src/trainers/config/copied-party";
import { signatureSpecies } from "../../src/trainers/table/signature-species";
import { trainerConfigs } from "../../src/trainers/trainer-configs";
import { TrainerConfig } from "../../src/trainers/trainer-config";
import { sendOut } from "../field/stage";
import { meetTrainer, openRoad, speciesOf } from "./stage";

let scene: BattleScene;
beforeAll(async () => {
  scene = await openRoad();
});
afterEach(() => {
  vi.restoreAllMocks();
  scene.party = [];
});

const party = () => scene.getEnemyParty();

test("parties grow with the waves", () => {
  const grunts = [39, 40, 62, 63, 64, 65, 111, 112].map((wave) => getEvilGruntPartyTemplate(wave).size);
  expect(grunts).toEqual([2, 3, 3, 3, 3, 5, 5, 6]);
  const templates = [P.ONE_AVG, P.TWO_AVG, P.THREE_AVG, P.FOUR_WEAK, P.FIVE_WEAK];
  const sizes = [1, 20, 21, 50, 51, 110, 111, 200].map((wave) => getWavePartyTemplate(wave, ...templates).size);
  expect(sizes).toEqual([1, 1, 2, 2, 3, 4, 5, 5]);
});

test.each([
  [1, [2, 2, 2, 2, 2]],
  [50, [27, 30, 34, 36, 38]],
  [200, [178, 190, 194, 198, 207]],
])("on wave %i the levels from weaker to stronger are %j", (wave, levels) => {
  const trainer = meetTrainer(scene, "YOUNGSTER", 5);
  const strengths = [1, 2, 3, 4, 5] as PartyMemberStrength[];
  const found = strengths.map((strength) => {
    vi.spyOn(trainer, "getPartyTemplate").mockReturnValue(new TrainerPartyTemplate(1, strength));
    return trainer.getPartyLevels(wave)[0];
  });
  expect(found).toEqual(levels);
});

test("a grunt of wave 112 already brings six while the wave before is still the present one", () => {
  meetTrainer(scene, "YOUNGSTER", 111);
  const type = vi.spyOn(scene.arena, "randomTrainerType").mockReturnValue(TrainerType.CORVAX_GRUNT);
  vi.spyOn(scene.gameMode, "isFixedBattle").mockReturnValue(false);
  const battle = scene.newBattle(112, { battleType: BattleType.TRAINER });
  expect(type).toHaveBeenCalled();
  expect(battle.enemyLevels).toEqual([91, 91, 91, 93, 93, 97]);
});

test("everybody's party can be made on every stretch of the road, of members with items of their own", () => {
  sendOut(scene, SpeciesId.EBBIN, 50);
  for (const type of Object.values(trainerConfigs)) {
    for (const wave of [20, 130]) {
      const trainer = meetTrainer(scene, TrainerType[type.trainerType] as never, wave);
      const ids = new Set(party().map(({ id }) => id));
      expect([type.name, ids.size]).toEqual([type.name, trainer.getPartyLevels(wave).length]);
    }
  }
});

test("classes keep to their taste, and leaders to their type", () => {
  for (const seed of ["a", "b", "c", "d"]) {
    meetTrainer(scene, "ARTIST", 60, { seed });
    expect(new Set(speciesOf(scene))).toEqual(new Set(["BRUSHET"]));
    meetTrainer(scene, "SWIMMER", 60, { seed });
    expect(party().every(({ species }) => species.isOfType(CritterType.WATER))).toBe(true);
    meetTrainer(scene, "ROSTAN", 140, { seed });
    const roots = party().map(({ species }) => species.getRootSpeciesId());
    expect(new Set(roots).size).toBe(roots.length);
    expect(roots.slice(-2)).toEqual([SpeciesId.OSSICLE, SpeciesId.COBBLIN]);
    expect(party().every(({ species }) => species.isOfType(CritterType.ROCK))).toBe(true);
  }
});

test("a group of the same species repeats its own first member", () => {
  const hiker = meetTrainer(scene, "HIKER", 60);
  vi.spyOn(hiker, "getPartyTemplate").mockReturnValue(P.TWO_WEAK_SAME_TWO_WEAK_SAME);
  scene.currentBattle!.enemyLevels = [33, 33, 33, 33];
  scene.currentBattle!.enemyParty = [];
  for (let slot = 0; slot < 4; slot++) {
    party().push(hiker.genPartyMember(slot));
  }
  const [a, b, c, d] = party().map(({ species }) => species.getRootSpeciesId());
  expect([a, c]).toEqual([b, d]);
  expect(a).not.toBe(c);
});

test("twins bring two that belong together, each her own", () => {
  for (const seed of ["a", "b", "c"]) {
    const twins = meetTrainer(scene, "TWINS", 12, { variant: "DOUBLE", seed });
    const lists = [TrainerType.TWINS].flatMap((type) => Object.values(trainerConfigs[type]!.partyMemberFuncs));
    expect(lists).toHaveLength(2);
    expect(party().map(({ trainerSlot }) => trainerSlot)).toEqual([TrainerSlot.TRAINER, TrainerSlot.TRAINER_PARTNER]);
    expect(twins.partnerName).toBeTruthy();
    expect(scene.currentBattle!.double).toBe(true);
  }
});

test("two trainers take turns in their party, and send two out at least", () => {
  meetTrainer(scene, "CYCLIST", 60, { variant: "DOUBLE", seed: "b" });
  expect(party().length).toBeGreaterThanOrEqual(2);
  expect(party().map(({ trainerSlot }) => trainerSlot)).toEqual(party().map((_, i) => (i % 2 ? 2 : 1)));
});

test("the twin leaders begin with sun and moon, whoever is asked first", () => {
  meetTrainer(scene, "HELION", 120, { variant: "DOUBLE" });
  expect(speciesOf(scene).slice(0, 2)).toEqual(["HELIDISC", "CRESCET"]);
  const roots = party().map(({ species }) => species.getRootSpeciesId());
  expect(new Set(roots).size).toBe(roots.length);
  meetTrainer(scene, "SELINE", 120, { variant: "DOUBLE" });
  expect(speciesOf(scene).slice(0, 2)).toEqual(["CRESCET", "HELIDISC"]);
});

test("the rival keeps to the companions of the first day", () => {
  const stages = (["RIVAL", "RIVAL_2", "RIVAL_4", "RIVAL_6"] as const).map((type, i) => {
    meetTrainer(scene, type, [8, 25, 95, 195][i]!, { seed: "friends" });
    return party().map(({ species }) => getRootSpeciesId(species.speciesId, false));
  });
  const last = stages.at(-1)!;
  for (const stage of stages) {
    expect(stage.slice(0, 3)).toEqual(last.slice(0, Math.min(stage.length, 3)));
  }
  expect(party().map((critter) => critter.isBoss())).toEqual([true, true, false, false, false, true]);
});

test("the rival's next creature is not taken for one that was caught before", () => {
  meetTrainer(scene, "RIVAL", 8, { seed: "friends" });
  const caught = party().map(({ id }) => Object.assign(sendOut(scene, SpeciesId.EBBIN, 8), { id }));
  meetTrainer(scene, "RIVAL_2", 25, { seed: "friends" });
  const ids = [...caught, ...party()].map(({ id }) => id);
  expect(new Set(ids).size).toBe(ids.length);
});

test.each([
  [511, "COMMON"],
  [156, "COMMON"],
  [155, "UNCOMMON"],
  [31, "RARE"],
  [5, "RARE"],
  [0, "ULTRA_RARE"],
])("an officer's draw of %i is %s: the empty tier steps down", (drawn, tier) => {
  const officer = meetTrainer(scene, "OFFICER", 5);
  scene.currentBattle!.enemyParty = [];
  const { integerInRange } = Phaser.Math.RND;
  vi.spyOn(Phaser.Math.RND, "integerInRange").mockImplementation((low, high) =>
    high === 511 ? drawn : integerInRange.call(Phaser.Math.RND, low, high),
  );
  const species = officer.genNewPartyMemberSpecies(50, PartyMemberStrength.STRONG);
  const pool = officer.config.speciesPools![TrainerPoolTier[tier as "COMMON"]]!.flat();
  expect(pool).toContain(species.getRootSpeciesId());
});

test("whose pools or filter hold nobody meets anybody", () => {
  const trainer = meetTrainer(scene, "YOUNGSTER", 30);
  for (const config of [
    new TrainerConfig(TrainerType.YOUNGSTER).setSpeciesPools({}),
    new TrainerConfig(TrainerType.YOUNGSTER).setSpeciesFilter(() => false),
  ]) {
    Object.assign(trainer, { config });
    expect(trainer.genNewPartyMemberSpecies(20, PartyMemberStrength.WEAK).speciesId).toBeGreaterThan(0);
  }
});

test("a leader lucaralizes one member late in a run, and forgets it in the next", () => {
  const marked = (wave: number, type: "ROSTAN" | "MELISSANE" = "ROSTAN"): number[] => {
    const leader = meetTrainer(scene, type, wave);
    leader.genAI(party());
    return party().flatMap((member, i) => (leader.shouldLucara(member) ? [i] : []));
  };
  expect(marked(99)).toEqual([]);
  const [member, ...others] = marked(110);
  expect(others).toEqual([]);
  expect(party()[member!]!.lucaraType).toBe(CritterType.ROCK);
  expect(marked(20)).toEqual([]);
  expect(marked(20, "MELISSANE")).toEqual([party().length - 1]);
});

test("the shadow stands there with the player's own party, rested and a little stronger", async () => {
  const [, second] = [SpeciesId.EBBIN, SpeciesId.TOVEL, SpeciesId.BARDUME].map((species) =>
    sendOut(scene, species, 40, MoveId.TACKLE),
  );
  second!.hp = 0;
  meetTrainer(scene, "KESTREL_SHADOW", 200, { mode: GameModes.TOVIK });
  expect(speciesOf(scene)).toEqual(["EBBIN", "TOVEL", "BARDUME"]);
  expect(party().map(({ level }) => level)).toEqual([45, 45, 45]);
  expect(party().every((copy) => copy.hp === copy.getMaxHp())).toBe(true);
  party()[0]!.moveset[0]!.ppUsed = 3;
  expect(scene.party[0]!.moveset[0]!.ppUsed).toBe(0);

  addHeldItem(scene.party[1]!, "LEFTOVERS");
  await copyPlayerItems();
  expect(party().map((copy) => copy.getHeldItems().map(({ type }) => type.id))).toEqual([[], ["LEFTOVERS"], []]);
  expect(party()[1]!.getHeldItems()[0]!.getCritter()).toBe(party()[1]);
});

test("the table is whole", () => {
  const types = Object.values(TrainerType).filter((type) => typeof type === "number");
  expect(Object.keys(trainerConfigs).map(Number)).toEqual(types.toSorted((a, b) => a - b));
  expect(Object.entries(trainerConfigs).every(([type, config]) => config.trainerType === Number(type))).toBe(true);
  const givers = Object.values(trainerConfigs).filter((config) => config.hasVoucher);
  expect(givers.filter((config) => !config.isBoss || config.moneyMultiplier <= 0)).toEqual([]);
  expect(Object.keys(signatureSpecies).filter((name) => !(name in TrainerType))).toEqual([]);
});
