import { getEnumKeys } from "../core/enumerations";
import { TrainerType } from "../core/enums/trainer-type";
import { i18n } from "../core/text/i18n";

/**
 * What the people of a class may be called in the player's language: one list, or one for men and one for women. Two who
 * always go together share a name, joined by " & ".
 */
export const trainerNameLists: Partial<Record<TrainerType, string[] | [male: string[], female: string[]]>> = {};

type NameTexts = Record<string, string | undefined>;

export function fillNameLists(): void {
  // The player's language comes first, and English last.
  const bundles = i18n.languages.map((language) => i18n.getResourceBundle(language, "trainerNameLists") as NameTexts);
  const texts: NameTexts = Object.assign({}, ...bundles.reverse());
  for (const type of getEnumKeys(TrainerType)) {
    const [names, female] = [texts[type], texts[`${type}_female`]].map((list) => list?.split(", "));
    if (names) {
      trainerNameLists[TrainerType[type]] = female ? [names, female] : names;
    }
  }
}

export function getNameList(type: TrainerType): { male: string[]; female: string[] } | undefined {
  const list = trainerNameLists[type];
  if (!list) {
    return undefined;
  }
  const [male, female] = isSplit(list) ? list : [list, list];
  return { male, female };
}

const isSplit = (list: string[] | [string[], string[]]): list is [string[], string[]] => Array.isArray(list[0]);
