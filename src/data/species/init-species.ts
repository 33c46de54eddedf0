/*
 * Joins the compact tables of species and forms into full records at startup and hands them over
 * in one go. Form rows are first grouped by species number, then each species row is widened into
 * the positional battle data that the constructors expect. Forms are created before the species
 * that owns them and borrow from its row whatever they leave out.
 */
import type { AbilityId } from "../../core/enums/ability-id";
import type { CritterType, GrowthRate } from "../../core/enums/creature";
import type { SpeciesId } from "../../core/enums/species-id";
import { critterFormChanges } from "../forms/critter-form-changes";
import { setSpecies } from "./all-species";
import { type BattleData, CritterForm, CritterSpecies } from "./critter-species";
import { CHOICE, type FormRow, HIDDEN, LEGEND, MYTH, type SpeciesRow, SUB } from "./row";
import { forms1, species1 } from "./table/generation-1";
import { forms2, species2 } from "./table/generation-2";
import { forms3, species3 } from "./table/generation-3";
import { forms4, species4 } from "./table/generation-4";
import { forms5, species5 } from "./table/generation-5";
import { forms6, species6 } from "./table/generation-6";
import { forms7, species7 } from "./table/generation-7";
import { forms8, species8 } from "./table/generation-8";
import { forms9, species9 } from "./table/generation-9";

/**
 * The place in this list gives the generation, counted from 1, so the order matters here.
 */
const species = [species1, species2, species3, species4, species5, species6, species7, species8, species9];
const forms = [forms1, forms2, forms3, forms4, forms5, forms6, forms7, forms8, forms9];

/** Builds every species from its row. The texts must be there, as each record holds its name. */
export function initSpecies(): void {
  const formRows = new Map<SpeciesId, FormRow[]>();
  for (const row of forms.flat()) {
    // Rows keep their table order within a species, and that order becomes the form index.
    formRows.set(row[0], [...(formRows.get(row[0]) ?? []), row]);
  }
  const records = species.flatMap((rows, i) =>
    rows.map((row) => createSpecies(row, i + 1, formRows.get(row[0]) ?? [])),
  );
  setSpecies(records);
}

function createSpecies(row: SpeciesRow, generation: number, formRows: FormRow[]): CritterSpecies {
  const [id, rank, category] = row;
  // In a row, 0 to 2 hold number, rank and category, 3 to 15 the types, measures, abilities and
  // stats, 16 to 18 the yields, and the rest starts at 19. A new column in `SpeciesRow` shifts all
  // these cuts.
  const [growthRate, malePercent, genderDiffs = false] = row.slice(19) as [GrowthRate, number | null, boolean?];
  const yields = row.slice(16, 19) as Yields;
  const own = toBattleData(row.slice(3, 16) as Build, yields);
  const createForm = ([, name, key, flag, ...data]: FormRow): CritterForm => {
    // A form with data brings its own 13 values but still takes the species' yields; one without
    // data shares the species' battle data entirely. The optional sprite key follows at 13.
    const battleData = data.length > 0 ? toBattleData(data.slice(0, 13) as Build, yields) : own;
    return new CritterForm(name, key, ...battleData, genderDiffs, data[13], flag === CHOICE, flag === HIDDEN);
  };
  return new CritterSpecies(
    id,
    generation,
    rank === SUB,
    rank === LEGEND,
    rank === MYTH,
    `${category} Critter`,
    ...own,
    growthRate,
    malePercent,
    genderDiffs,
    id in critterFormChanges,
    ...formRows.map(createForm),
  );
}

/** Types to hidden ability, then the six stats. */
type Build = [CritterType, CritterType | null, number, number, AbilityId, AbilityId, AbilityId, ...number[]];
type Yields = [catchRate: number, baseFriendship: number, baseExp: number];

function toBattleData(build: Build, yields: Yields): BattleData {
  const stats = build.slice(7) as number[];
  // Stats of 45, 49, 49, 65, 65 and 45 give 318. The total goes between the seven leading values
  // and the stats, which makes 7 + 1 + 6 + 3 = 17 entries, as the constructors count on.
  const total = stats.reduce((sum, stat) => sum + stat, 0);
  return [...build.slice(0, 7), total, ...stats, ...yields] as BattleData;
}
