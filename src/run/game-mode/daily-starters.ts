import type { SpeciesId } from "../../core/enums/species-id";
import { PartyMemberStrength } from "../../core/enums/trainer";
import { globalScene } from "../../core/global-scene";
import { randSeedGauss, randSeedInt, randSeedItem } from "../../core/random";
import { getCritterSpecies, getCritterSpeciesForm } from "../../data/species/all-species";
import type { CritterForm, CritterSpecies } from "../../data/species/critter-species";
import { speciesStarterCosts } from "../../data/starters/starter-costs";
import type { StarterRecord } from "../starter-record";

const COSTS_TOGETHER = 10;

/** The party of a daily run: up to six, the same for the same seed. */
export function getDailyRunStarters(seed: string): StarterRecord[] {
  const starters: StarterRecord[] = [];
  globalScene.executeWithSeedOffset(
    () => {
      const level = globalScene.gameMode.getStartingLevel();
      const chosen = /\d{18}$/.test(seed) ? readFromSeed(seed) : drawByCost(level);
      starters.push(...chosen.map((species) => getDailyRunStarter(species, level)));
    },
    0,
    seed,
  );
  return starters;
}

/** Whoever gives out the seed of a day may write the party into it: each time four digits of species and two of form. */
function readFromSeed(seed: string): (CritterSpecies | CritterForm)[] {
  return [0, 1, 2, 3, 4, 5].flatMap((slot) => {
    const digits = seed.slice(6 + 6 * slot, 12 + 6 * slot);
    const speciesId = Number(digits.slice(0, 4)) as SpeciesId;
    if (!getCritterSpecies(speciesId)) {
      console.error("Invalid starter species form from seed:", digits);
      return [];
    }
    return getCritterSpeciesForm(speciesId, Number(digits.slice(4)));
  });
}

function drawCosts(): number[] {
  const costs = [Math.min(Math.round(4 + Math.abs(randSeedGauss(1.5))), 9)];
  const left = (): number => COSTS_TOGETHER - costs.reduce((sum, cost) => sum + cost, 0);
  while (costs.length < 5) {
    costs.push(randSeedInt(left(), 2));
  }
  costs.push(left());
  return costs;
}

function drawByCost(level: number): CritterSpecies[] {
  const groups = new Map<number, SpeciesId[]>();
  for (const [id, cost] of Object.entries(speciesStarterCosts)) {
    groups.set(cost!, [...(groups.get(cost!) ?? []), Number(id) as SpeciesId]);
  }
  const cheapest = groups.get(Math.min(...groups.keys()))!;
  return drawCosts().map((cost) => {
    const species = getCritterSpecies(randSeedItem(groups.get(cost) ?? cheapest))!;
    return getCritterSpecies(species.getTrainerSpeciesForLevel(level, true, PartyMemberStrength.STRONGER))!;
  });
}

function getDailyRunStarter(speciesOrForm: CritterSpecies | CritterForm, level: number): StarterRecord {
  const species = getCritterSpecies(speciesOrForm.speciesId)!;
  const formIndex = "formIndex" in speciesOrForm ? speciesOrForm.formIndex : undefined;
  const critter = globalScene.addPlayerCritter(species, level, { formIndex });
  const starter = {
    species,
    bestiaryAttr: critter.getBestiaryAttr(),
    abilityIndex: critter.abilityIndex,
    passive: false,
    nature: critter.getNature(),
    mirevax: critter.mirevax,
  };
  critter.destroy();
  return starter;
}
