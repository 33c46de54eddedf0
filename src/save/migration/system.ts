import { AbilityAttr } from "../../core/enums/creature";
import type { SystemSaveData } from "../records/system-save-data";
import { BestiaryAttr } from "../../core/bestiary-attr";
import { allSpecies, getCritterSpecies } from "../../data/species/all-species";
import type { SpeciesId } from "../../core/enums/species-id";
import { defaultStarterSpecies } from "../../data/evolutions/default-starters";
import { VersionConverter } from "./version-converter";

class SystemVersionConverter extends VersionConverter<SystemSaveData> {
  protected override readonly steps = [
    {
      applies: (minor: number, patch: number) => minor === 0 && patch <= 4,
      migrators: [migrateAbilityData, fixLegendaryStats, fixStarterData],
    },
    { applies: (minor: number) => minor < 7, migrators: [migrateUnselectableForms] },
  ];
}

/** Abilities were not unlocked one by one. */
function migrateAbilityData({ starterData, bestiaryData }: SystemSaveData): void {
  for (const [species, starter] of Object.entries(starterData ?? {})) {
    if (bestiaryData[Number(species)]?.caughtAttr && !starter.abilityAttr) {
      starter.abilityAttr = AbilityAttr.ABILITY_1;
    }
  }
}

/** Sub-legendary creatures were counted among the legendary ones. */
function fixLegendaryStats({ gameStats: stats, bestiaryData }: SystemSaveData): void {
  const kinds = ["Seen", "Caught", "Hatched"] as const;
  // Counters that the save lacked stand at 0 by now.
  if (!stats || kinds.some((kind) => stats[`subLegendaryCritter${kind}`])) {
    return;
  }
  for (const { speciesId } of allSpecies.filter(({ subLegendary }) => subLegendary)) {
    const entry = bestiaryData[speciesId];
    for (const kind of kinds) {
      const count = entry?.[`${kind.toLowerCase() as Lowercase<typeof kind>}Count`] ?? 0;
      stats[`subLegendaryCritter${kind}`] += count;
      stats[`legendaryCritter${kind}`] = Math.max(stats[`legendaryCritter${kind}`] - count, 0);
    }
  }
  for (const rank of ["subLegendary", "legendary", "mythical"] as const) {
    stats[`${rank}CritterSeen`] = Math.max(stats[`${rank}CritterSeen`], stats[`${rank}CritterCaught`]);
  }
}

function fixStarterData({ starterData, bestiaryData }: SystemSaveData): void {
  if (!starterData) {
    return;
  }
  for (const species of defaultStarterSpecies) {
    if (starterData[species]?.abilityAttr) {
      starterData[species].abilityAttr |= AbilityAttr.ABILITY_1;
    }
    if (bestiaryData[species]?.caughtAttr) {
      bestiaryData[species].caughtAttr |= BestiaryAttr.FEMALE;
    }
  }
}

/** A species of which only forms were caught that no run may start with could not be picked at all. */
function migrateUnselectableForms({ starterData, bestiaryData }: SystemSaveData): void {
  for (const id of Object.keys(starterData ?? {}).map(Number)) {
    const entry = bestiaryData[id];
    if (!entry?.caughtAttr) {
      continue;
    }
    const forms = getCritterSpecies(id as SpeciesId)?.forms ?? [];
    const caught = (formIndex: number): boolean =>
      (entry.caughtAttr & (BestiaryAttr.DEFAULT_FORM << BigInt(formIndex))) !== 0n;
    if (forms.length > 1 && !forms.some((form, i) => form.isStarterSelectable && caught(i))) {
      entry.caughtAttr += BestiaryAttr.DEFAULT_FORM;
    }
  }
}

export function applySystemVersionMigration(data: SystemSaveData): void {
  new SystemVersionConverter().convert(data, data.gameVersion);
}
