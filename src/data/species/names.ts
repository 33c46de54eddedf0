/*
 * Builds the names and descriptions shown for a species and its forms from translated texts. The
 * plain name is looked up once and kept on the record; the functions here wrap it in a form,
 * region or epithet. The text keys come from enum names and form keys, so renaming either breaks
 * the lookup.
 */
import { Region, SpeciesFormKey } from "../../core/enums/creature";
import { SpeciesId } from "../../core/enums/species-id";
import { capitalizeParts, toCamelCaseString } from "../../core/format";
import { i18n, t } from "../../core/text/i18n";
import { IDS_PER_REGION } from "./regions";
import type { CritterSpecies } from "./critter-species";

export function localizeSpecies(species: SpeciesId): string {
  return t(`critter:${SpeciesId[species].toLowerCase()}`);
}

/** All stages of a line share one. */
export function getDescription(species: CritterSpecies): string {
  return t(`critter:description.${SpeciesId[species.getRootSpeciesId()].toLowerCase()}`);
}

/** Forms whose name stands before or behind that of their species. */
const NAMED_FORMS: string[] = [
  SpeciesFormKey.MEGA,
  SpeciesFormKey.PRIMAL,
  SpeciesFormKey.AEONIZE,
  SpeciesFormKey.MEGA_X,
  SpeciesFormKey.MEGA_Y,
  SpeciesFormKey.MOJING,
];

export function getName(species: CritterSpecies, formIndex?: number): string {
  // A missing index, or one beyond the list, counts as an empty key and leads to the plain name.
  const formKey = formIndex === undefined ? "" : (species.forms[formIndex]?.formKey ?? "");
  const nameKey = getNameKey(formKey);
  return nameKey ? t(`battleCritterForm:${nameKey}`, { critterName: species.name }) : species.name;
}

function getNameKey(formKey: string): string | undefined {
  // Matches any key that contains this word, so the special versions share one text with the
  // ordinary one.
  if (formKey.includes(SpeciesFormKey.COLOSSIZE)) {
    return SpeciesFormKey.COLOSSIZE;
  }
  // Both forms share a single text.
  if (formKey === SpeciesFormKey.JIAN || formKey === SpeciesFormKey.DUN) {
    return "jiandun";
  }
  return NAMED_FORMS.includes(formKey) ? formKey : undefined;
}

/** The name with its region or its epithet. */
export function getExpandedSpeciesName({ speciesId, name }: CritterSpecies): string {
  if (speciesId < IDS_PER_REGION) {
    return name;
  }
  // The part before the first underscore picks the text: `SARQUESA_RUVVICK` would give `SARQUESA`.
  // Enum names of such species must therefore start with their region or epithet.
  const [epithet] = SpeciesId[speciesId].split("_");
  return t(`critterForm:appendForm.${epithet}`, { critterName: name });
}

const BATTLE_FORMS: string[] = [
  SpeciesFormKey.MEGA,
  SpeciesFormKey.MEGA_X,
  SpeciesFormKey.MEGA_Y,
  SpeciesFormKey.PRIMAL,
  SpeciesFormKey.COLOSSIZE,
  SpeciesFormKey.COLOSSIZE_RAPID,
  SpeciesFormKey.COLOSSIZE_SINGLE,
  SpeciesFormKey.AEONIZE,
  SpeciesFormKey.GY,
  SpeciesFormKey.KJY,
  SpeciesFormKey.KJ,
  SpeciesFormKey.SJ,
  SpeciesFormKey.LX,
  SpeciesFormKey.XS,
];

/** The form's name; with `append` together with that of the species. */
export function getFormNameToDisplay(species: CritterSpecies, formIndex: number, append: boolean): string {
  const { speciesId, name } = species;
  const formKey = species.forms[formIndex]?.formKey ?? "";
  let formName: string;
  // The forms of these two are named after types, so the key is turned into the upper-case name of
  // a type text.
  if (speciesId === SpeciesId.VEYRITH || speciesId === SpeciesId.OSTRUGAN) {
    formName = t(`critterInfo:Type.${getFormText(formKey).toUpperCase()}`);
  } else if (BATTLE_FORMS.includes(formKey)) {
    // Returns at once because this text already has the species name in it; the closing line would
    // add it a second time. Battle forms are tested before regions, so a regional species in such
    // a form is named by the form.
    return append ? t(`battleCritterForm:${formKey}`, { critterName: name }) : t(`critterForm:battleForm.${formKey}`);
  } else if (isNamedByForm(species, formIndex)) {
    formName = getOwnFormName(species, getFormText(formKey));
  } else {
    return append ? species.getExpandedSpeciesName() : getRegionalFormName(species);
  }
  return append ? t("critterForm:appendForm.GENERIC", { critterName: name, formName }) : formName;
}

/** The others are told apart by their region or epithet. */
function isNamedByForm(species: CritterSpecies, formIndex: number): boolean {
  // One regional species is named by form throughout, the other from its second form on; its first
  // form goes by region.
  return (
    !species.isRegional() ||
    species.speciesId === SpeciesId.SARQUESA_RUVVICK ||
    (species.speciesId === SpeciesId.WENDMOOR_RUDDOCH && formIndex > 0)
  );
}

function getOwnFormName(species: CritterSpecies, formText: string): string {
  // The species' own text is tried first, then that of the first stage of its line, so stages can
  // share a form name. If neither exists, the form key itself is shown, untranslated.
  const key = [species.speciesId, species.getRootSpeciesId()]
    .map((id) => `critterForm:${toCamelCaseString(SpeciesId[id])}${formText}`)
    .find((candidate) => i18n.exists(candidate));
  return key ? t(key) : formText;
}

function getRegionalFormName(species: CritterSpecies): string {
  // These two carry an epithet instead of a region name, so they need texts of their own.
  switch (species.speciesId) {
    case SpeciesId.ETERNAL_LISETTE:
      return t("critterForm:lisetteEternalFlower");
    case SpeciesId.BLOODMOON_GORVATH:
      return t("critterForm:gorvathBloodmoon");
    default:
      return t(`critterForm:regionalForm.${Region[species.getRegion()]}`);
  }
}

/** "10-complete" becomes "10Complete". */
function getFormText(formKey: string): string {
  return capitalizeParts(formKey, "-", false) ?? "";
}
