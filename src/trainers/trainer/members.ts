import { SpeciesId } from "../../core/enums/species-id";
import { TrainerSlot } from "../../core/enums/trainer";
import { TrainerType } from "../../core/enums/trainer-type";
import { globalScene } from "../../core/global-scene";
import { randSeedInt } from "../../core/random";
import { getCritterSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import type { EnemyCritter } from "../../field/enemy-critter";
import { grow } from "../config/party-members";
import type { Trainer } from "../trainer";
import { getPartySize } from "./levels";
import { findSignatureSpecies, getPartyRoots, rootOf } from "./new-species";

/** Makes the creature of a place in the party; those before it and all levels are there already. */
export function genPartyMember(trainer: Trainer, index: number): EnemyCritter {
  let member: EnemyCritter | undefined;
  globalScene.executeWithSeedOffset(
    () => {
      member = createMember(trainer, index);
      // Members of one seed are born with one id, by which items and effects know whose they are. The player may have
      // caught one of them when its trainer came before.
      const others = [...globalScene.getPlayerParty(), ...globalScene.getEnemyParty().slice(0, index)];
      while (others.some(({ id }) => id === member!.id)) {
        member.id = randSeedInt(2 ** 32);
      }
    },
    getSeedOffset(trainer, index),
  );
  return member!;
}

function getSeedOffset({ config }: Trainer, index: number): number {
  const type = config.getDerivedType();
  if (config.hasStaticParty) {
    return type + ((index + 1) << 8);
  }
  const place = config.useSameSeedForAllMembers ? 0 : index;
  return globalScene.currentBattle!.waveIndex + (type << 10) + ((place + 1) << 8);
}

function createMember(trainer: Trainer, index: number): EnemyCritter {
  const { config } = trainer;
  const template = trainer.getPartyTemplate();
  const level = globalScene.currentBattle!.enemyLevels![index]!;
  const strength = template.getStrength(index);
  const isPair = config.trainerTypeDouble !== undefined && trainer.isDouble() && !config.doubleOnly;
  const make = config.partyMemberFuncs[index] ?? config.partyMemberFuncs[index - getPartySize(trainer, template)];
  if (make && !isPair) {
    return make(level, strength);
  }
  const species = (isPair && drawOfPair(trainer, index)) || drawAlone(trainer, index, level);
  return globalScene.addEnemyCritter(grow(species, level, strength), level, getOwner(trainer, index));
}

/** The creatures of two trainers take turns; in squad battles one of them leads all. */
function getOwner(trainer: Trainer, index: number): TrainerSlot {
  const isFirst = !trainer.isDouble() || index % 2 === 0 || globalScene.gameMode.fightsInSquads;
  return isFirst ? TrainerSlot.TRAINER : TrainerSlot.TRAINER_PARTNER;
}

function drawAlone(trainer: Trainer, index: number, level: number): CritterSpecies {
  const template = trainer.getPartyTemplate();
  const start = template.getGroupStart(index);
  if (!template.isSameSpecies(index) || index === start) {
    return trainer.genNewPartyMemberSpecies(level, template.getStrength(index));
  }
  const { species } = globalScene.getEnemyParty()[start]!;
  const { waveIndex } = globalScene.currentBattle!;
  return getCritterSpecies(species.getTrainerSpeciesForLevel(level, false, template.getStrength(start), waveIndex))!;
}

/** The twins send these out first, each one's own. */
const TWIN_LEADS: Partial<Record<TrainerType, SpeciesId>> = {
  [TrainerType.HELION]: SpeciesId.HELIDISC,
  [TrainerType.SELINE]: SpeciesId.CRESCET,
};

/** Both bring what they are known for, as long as there is something new. */
function drawOfPair({ config }: Trainer, index: number): CritterSpecies | undefined {
  const isFirst = index % 2 === 0 || globalScene.gameMode.fightsInSquads;
  const type = isFirst ? config.trainerType : config.trainerTypeDouble!;
  const lead = index < 2 ? TWIN_LEADS[index === 0 ? config.trainerType : config.trainerTypeDouble!] : undefined;
  const present = getPartyRoots();
  const candidates = lead
    ? [lead]
    : findSignatureSpecies(type)
        .map((entry) => [entry].flat())
        .filter((entry) => !entry.some((species) => present.has(rootOf(species))))
        .flat();
  return candidates.length > 0 ? getCritterSpecies(candidates[randSeedInt(candidates.length)]!) : undefined;
}
