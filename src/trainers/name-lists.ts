import type { TrainerType } from "../core/enums/trainer-type";
import { i18n } from "../core/text/i18n";
import { chineseNames } from "./table/names-chinese";
import { englishNames } from "./table/names-english";

/**
 * What the people of a class may be called in the player's language: one list, or one for men and one for women. Two who
 * always go together share a name, joined by " & ".
 */
export const trainerNameLists: Partial<Record<TrainerType, string[] | [male: string[], female: string[]]>> = {};

export function fillNameLists(): void {
  const rows = i18n.resolvedLanguage?.startsWith("zh") ? chineseNames : englishNames;
  for (const [type, ...lists] of rows) {
    const [names, femaleNames] = lists.map((list) => list!.split(", "));
    trainerNameLists[type] = femaleNames ? [names!, femaleNames] : names;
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
