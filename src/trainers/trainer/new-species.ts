import type { SpeciesId } from "../../core/enums/species-id";
import type { PartyMemberStrength } from "../../core/enums/trainer";
import { TrainerPoolTier } from "../../core/enums/trainer";
import { TrainerType } from "../../core/enums/trainer-type";
import { globalScene } from "../../core/global-scene";
import { randSeedInt, randSeedItem } from "../../core/random";
import { getCritterSpecies } from "../../data/species/all-species";
import type { CritterSpecies } from "../../data/species/critter-species";
import { hasPrevolution } from "../../data/species/lineage";
import { drawSpecies, grow } from "../config/party-members";
import { signatureSpecies } from "../table/signature-species";
import type { Trainer } from "../trainer";
import type { SpeciesList } from "../trainer-config";

const MAX_REROLLS = 10;

/** Somebody new for the party: a few draws are made for one who suits it, then the last stands. */
export function genNewPartyMemberSpecies(
  trainer: Trainer,
  level: number,
  strength: PartyMemberStrength,
  attempt: number,
): CritterSpecies {
  const { config } = trainer;
  const base = drawBase(trainer, level);
  let species = grow(base, level, strength);
  let isUnfit = (hasPrevolution(base.speciesId) && species !== base) || isTypeTaken(trainer, species);
  if (!isUnfit && config.hasSpecialtyType() && !species.isOfType(config.specialtyType!)) {
    console.log("Attempting reroll of species evolution to fit specialty type...");
    for (let i = 0; i < MAX_REROLLS && !species.isOfType(config.specialtyType!); i++) {
      species = grow(base, level, strength);
    }
    isUnfit = !species.isOfType(config.specialtyType!);
  }
  if (trainer.checkDuplicateSpecies(base.speciesId)) {
    console.log("Duplicate species detected, prompting reroll...");
    isUnfit = true;
  }
  if (isUnfit && attempt < MAX_REROLLS) {
    console.log("Rerolling party member...");
    return trainer.genNewPartyMemberSpecies(level, strength, attempt + 1);
  }
  return species;
}

/** The lowest draw of each tier, out of 512. */
const TIER_DRAWS: [lowest: number, tier: TrainerPoolTier][] = [
  [156, TrainerPoolTier.COMMON],
  [32, TrainerPoolTier.UNCOMMON],
  [6, TrainerPoolTier.RARE],
  [1, TrainerPoolTier.SUPER_RARE],
  [0, TrainerPoolTier.ULTRA_RARE],
];

function drawBase({ config }: Trainer, level: number): CritterSpecies {
  if (!config.speciesPools) {
    return drawSpecies(level, config.speciesFilter);
  }
  const drawn = randSeedInt(512);
  let [, tier] = TIER_DRAWS.find(([lowest]) => drawn >= lowest)!;
  while (tier >= TrainerPoolTier.COMMON && !config.speciesPools[tier]?.length) {
    const lower = TrainerPoolTier[tier - 1];
    console.log(`Downgraded trainer Critter rarity tier from ${TrainerPoolTier[tier]} to ${lower}`);
    tier--;
  }
  const pool = config.speciesPools[tier];
  return pool ? getCritterSpecies(randSeedItem([randSeedItem(pool)].flat()))! : drawSpecies(level);
}

function isTypeTaken(trainer: Trainer, { type1, type2 }: CritterSpecies): boolean {
  const party = globalScene.getEnemyParty();
  const taken = party.flatMap((member) => member.getTypes());
  return (
    trainer.getPartyTemplate().isBalanced(party.length) &&
    (taken.includes(type1) || (type2 !== null && taken.includes(type2)))
  );
}

export const rootOf = (species: SpeciesId): SpeciesId => getCritterSpecies(species)!.getRootSpeciesId();

export const getPartyRoots = (): Set<SpeciesId> =>
  new Set(globalScene.getEnemyParty().map(({ species }) => species.getRootSpeciesId()));

export const findSignatureSpecies = (type: TrainerType): SpeciesList => signatureSpecies[TrainerType[type]] ?? [];

/** In the party already, or kept for one of the places to come. */
export function checkDuplicateSpecies({ config }: Trainer, species: SpeciesId): boolean {
  return (
    getPartyRoots().has(species) ||
    findSignatureSpecies(config.trainerType)
      .flat()
      .some((signature) => rootOf(signature) === species)
  );
}
