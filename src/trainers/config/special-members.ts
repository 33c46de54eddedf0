import type { CritterType } from "../../core/enums/creature";
import { Gender } from "../../core/enums/creature";
import { SnareballType } from "../../core/enums/item";
import type { MoveId } from "../../core/enums/move-id";
import type { SpeciesId } from "../../core/enums/species-id";
import { TrainerSlot } from "../../core/enums/trainer";
import { randSeedInt } from "../../core/random";
import type { Variant } from "../../core/rules/variants";
import { CritterMove } from "../../field/critter-move";
import type { EnemyCritter } from "../../field/enemy-critter";
import type { PartyMemberFunc, TrainerConfig } from "../trainer-config";
import { getRandomPartyMemberFunc, type PostProcess } from "./party-members";

// Words for the parties of those who are known by name.

export function setParty(config: TrainerConfig, members: PartyMemberFunc[]): TrainerConfig {
  members.forEach((member, slot) => config.setPartyMemberFunc(slot, member));
  return config;
}

/** One of the lines, at the stage that suits its level. */
export const grows = (...species: SpeciesId[]): PartyMemberFunc => getRandomPartyMemberFunc(species);

/** One of the species as it stands here, changed step by step. */
export const stays = (species: SpeciesId | SpeciesId[], ...steps: PostProcess[]): PartyMemberFunc =>
  getRandomPartyMemberFunc([species].flat(), TrainerSlot.TRAINER, true, (critter) =>
    steps.forEach((step) => step(critter)),
  );

/** A step for one of several species. */
export const only =
  (species: SpeciesId, step: PostProcess): PostProcess =>
  (critter) => {
    if (critter.species.speciesId === species) {
      step(critter);
    }
  };

/** A species without such a form stays as it is. */
export const form =
  (index: number): PostProcess =>
  (critter) => {
    if (critter.species.forms[index]) {
      critter.setForm(index);
    }
  };

export const anyForm =
  (count: number, first = 0): PostProcess =>
  (critter) =>
    form(randSeedInt(count, first))(critter);

/** The first form whose key has the word in it. */
export const formCalled =
  (word: string): PostProcess =>
  (critter) =>
    form(critter.species.forms.findIndex(({ formKey }) => formKey.includes(word)))(critter);

/** Moves that suit what the creature has become. */
export const moves: PostProcess = (critter) => critter.generateAndPopulateMoveset();

/** Takes the place of the first move unless the creature knows it. */
export const knows =
  (move: MoveId): PostProcess =>
  (critter) => {
    if (!critter.moveset.some((slot) => slot?.moveId === move)) {
      critter.moveset[0] = new CritterMove(move);
    }
  };

const set =
  <K extends keyof EnemyCritter>(field: K, value: EnemyCritter[K]): PostProcess =>
  (critter) => {
    critter[field] = value;
  };

export const ability = (index: number): PostProcess => set("abilityIndex", index);
export const male = set("gender", Gender.MALE);
export const female = set("gender", Gender.FEMALE);
export const genderless = set("gender", Gender.GENDERLESS);
export const greatBall = set("snareball", SnareballType.GREAT_BALL);
export const ultraBall = set("snareball", SnareballType.ULTRA_BALL);
export const outlawBall = set("snareball", SnareballType.OUTLAW_BALL);
export const masterBall = set("snareball", SnareballType.MASTER_BALL);
export const passive = set("passive", true);
export const friendly = set("friendship", 255);
export const shiny = set("shiny", true);
export const variant = (value: Variant): PostProcess => set("variant", value);

export const lucara = (type: CritterType): PostProcess => set("lucaraType", type);
export const lucaraOfFirstType: PostProcess = (critter) => (critter.lucaraType = critter.species.type1);
export const lucaraOfSecondType: PostProcess = (critter) =>
  (critter.lucaraType = critter.species.type2 ?? critter.species.type1);

/** A boss with so many bars. */
export const boss =
  (segments: number): PostProcess =>
  (critter) =>
    critter.setBoss(true, segments);
