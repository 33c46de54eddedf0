import { getEnumKeys } from "../core/enumerations";
import { TrainerType } from "../core/enums/trainer-type";
import { i18n, t } from "../core/text/i18n";

/**
 * What the people of a class may be called in the player's language: one list, or one for men and one for women. Two who
 * always go together share a name, joined by " & ".
 */
export const trainerNameLists: Partial<Record<TrainerType, string[] | [male: string[], female: string[]]>> = {};

export function fillNameLists(): void {
  for (const type of getEnumKeys(TrainerType)) {
    const key = `trainerNameLists:${type}`;
    if (i18n.exists(key)) {
      const names = t(key).split(", ");
      trainerNameLists[TrainerType[type]] = i18n.exists(`${key}_female`)
        ? [names, t(`${key}_female`).split(", ")]
        : names;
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
