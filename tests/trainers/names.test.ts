import { beforeAll, expect, test } from "vitest";
import type { BattleScene } from "../../src/battle/battle-scene";
import { TrainerSlot, TrainerVariant } from "../../src/core/enums/trainer";
import { TrainerType } from "../../src/core/enums/trainer-type";
import { TrainerData } from "../../src/save/records/trainer-data";
import { Trainer } from "../../src/trainers/trainer";
import { trainerConfigs } from "../../src/trainers/trainer-configs";
import { makeParty, openRoad, speciesOf, type TypeName } from "./stage";

let scene: BattleScene;

beforeAll(async () => {
  scene = await openRoad();
});

test.each<[TypeName, keyof typeof TrainerVariant, name: string | undefined, called: string]>([
  ["YOUNGSTER", "DEFAULT", "Otto", "Youngster Otto"],
  ["YOUNGSTER", "FEMALE", "Ida", "Lass Ida"],
  ["ACE_TRAINER", "DOUBLE", "Otto", "Hotshot Duo Otto & Ida"],
  ["TWINS", "DOUBLE", "Lil", "Twins Lil & Ida"],
  ["ROSTAN", "DEFAULT", undefined, "Gym Leader Rostan"],
  ["CORVAX_GRUNT", "DEFAULT", undefined, "Corvax Grunt"],
  ["AURELIO", "DEFAULT", undefined, "Champion Aurelio"],
  ["RIVAL", "FEMALE", undefined, "Rival Maren"],
])("how people are announced: %s (%s)", (type, variant, name, called) => {
  const partner = variant === "DOUBLE" ? "Ida" : undefined;
  const trainer = new Trainer(TrainerType[type], TrainerVariant[variant], {
    partyTemplateIndex: 0,
    name,
    partnerName: partner,
  });
  expect(trainer.getName(TrainerSlot.NONE, true)).toBe(called);
});

test("each of a pair is called by their own name", () => {
  const pair = new Trainer(TrainerType.ACE_TRAINER, TrainerVariant.DOUBLE, {
    partyTemplateIndex: 0,
    name: "Otto",
    partnerName: "Ida",
  });
  expect(pair.getName(TrainerSlot.TRAINER)).toBe("Otto");
  expect(pair.getName(TrainerSlot.TRAINER_PARTNER)).toBe("Ida");
});

test("a saved trainer comes back as the same person with the same party", () => {
  scene.resetSeed(60);
  const trainer = makeParty(scene, new Trainer(TrainerType.ACE_TRAINER, TrainerVariant.FEMALE), 60);
  const party = speciesOf(scene);
  const stored = JSON.parse(JSON.stringify(new TrainerData(trainer))) as TrainerData;
  expect(stored).toEqual({
    trainerType: TrainerType.ACE_TRAINER,
    variant: TrainerVariant.FEMALE,
    partyTemplateIndex: trainer.partyTemplateIndex,
    name: trainer.name,
  });
  const restored = new TrainerData(stored).toTrainer();
  expect(restored.getName(TrainerSlot.NONE, true)).toBe(trainer.getName(TrainerSlot.NONE, true));
  scene.resetSeed(60);
  expect(restored.getPartyLevels(60)).toEqual(trainer.getPartyLevels(60));
  expect(party).toHaveLength(restored.getPartyTemplate(60).size);
});

test("a save that was tampered with does no harm", () => {
  const trainer = new TrainerData({
    trainerType: TrainerType.BREEDER,
    variant: TrainerVariant.DEFAULT,
    partyTemplateIndex: 99,
    name: "@c{angry}$[color=red]Max[/color]",
  }).toTrainer();
  expect(trainer.partyTemplateIndex).toBe(trainer.config.partyTemplates.length - 1);
  expect(trainer.name).not.toMatch(/[@$[\]{}]/);
  const stranger = new Trainer(31_337 as TrainerType, TrainerVariant.DEFAULT);
  expect(stranger.config).toBe(trainerConfigs[TrainerType.ACE_TRAINER]);
});
