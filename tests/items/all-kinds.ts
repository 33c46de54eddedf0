import { getEnumValues } from "../../src/core/enumerations";
import { CritterType, Nature } from "../../src/core/enums/creature";
import { EvolutionItem } from "../../src/core/enums/evolution-item";
import { FormChangeItem } from "../../src/core/enums/form-change-item";
import { BerryType } from "../../src/core/enums/item";
import { EFFECTIVE_STATS, PERMANENT_STATS, TEMP_BATTLE_STATS } from "../../src/core/rules/stats";
import { tmSpecies } from "../../src/data/learnsets/machine-moves";
import { makeModifierType } from "../../src/items/give";
import type { ModifierType } from "../../src/items/modifier-type";
import { modifierTypes, type ModifierTypeId } from "../../src/items/modifier-types";
import { speciesBoosters } from "../../src/items/species/species-boosters";

const types = getEnumValues(CritterType).filter((type) => type >= CritterType.NORMAL && type < CritterType.STELLAR);
const machines = Object.keys(tmSpecies).map(Number);

/** The members of the families that an id can stand for. */
const families: Partial<Record<ModifierTypeId, unknown[]>> = {
  EVOLUTION_ITEM: getEnumValues(EvolutionItem).filter((item) => item !== EvolutionItem.NONE),
  FORM_CHANGE_ITEM: getEnumValues(FormChangeItem).filter((item) => item !== FormChangeItem.NONE),
  SPECIES_STAT_BOOSTER: Object.keys(speciesBoosters),
  TEMP_STAT_STAGE_BOOSTER: [...TEMP_BATTLE_STATS],
  BASE_STAT_BOOSTER: [...PERMANENT_STATS],
  ATTACK_TYPE_BOOSTER: types,
  MINT: getEnumValues(Nature),
  LUCARA_SHARD: [...types, CritterType.STELLAR],
  BERRY: getEnumValues(BerryType),
  TM_COMMON: machines,
  MYSTERY_ENCOUNTER_FENNOCK_JUICE: [7, -3],
  MYSTERY_ENCOUNTER_OLD_GATEAU: [],
};

/** Every item that there can be, in the order of the registry. */
export function makeAllKinds(): ModifierType[] {
  const ids = Object.keys(modifierTypes) as ModifierTypeId[];
  const kinds = ids.flatMap(
    (id) => families[id]?.map((member) => makeModifierType(id, [], [member])) ?? makeModifierType(id, []),
  );
  return [...kinds, makeModifierType("MYSTERY_ENCOUNTER_OLD_GATEAU", [], [5, EFFECTIVE_STATS.slice(0, 2)])].flatMap(
    (kind) => kind ?? [],
  );
}
