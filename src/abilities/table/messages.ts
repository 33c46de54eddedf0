/*
 * Makes the functions that word an ability's message. The table fixes the text key first and gets
 * back a function that takes the creature later, so the name and the translation are looked up
 * when the message is needed and not when the table is built.
 */
import type { Stat } from "../../core/enums/creature";
import { getStatKey } from "../../core/rules/stats";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";

/** What a creature says about itself on entering. */
export const announces =
  (key: string, more?: () => Record<string, string>) =>
  (critter: Critter): string =>
    t(`abilityTriggers:${key}`, { critterNameWithAffix: getCritterNameWithAffix(critter), ...more?.() });

/**
 * The stat's name is given as a function so that it is translated together with the message. For
 * Stat.ATK, the returned function looks up that stat's key, then fills statName beside
 * critterNameWithAffix. Additional values are spread last in announces, so one called
 * critterNameWithAffix would replace the creature's name.
 */
export const weakensOthers = (stat: Stat): ((critter: Critter) => string) =>
  announces("postSummonVessearzs", () => ({ statName: t(getStatKey(stat)) }));
