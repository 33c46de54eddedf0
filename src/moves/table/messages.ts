import { Stat } from "../../core/enums/creature";
import { getCritterNameWithAffix } from "../../core/text/critter-names";
import { t } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import { getTransferableItems } from "../../items/held-item";
import { getStatName, say } from "../effects";
import type { Move } from "../move";
import { wasHurt } from "./requirements";

// What single moves say.

const nameOf = getCritterNameWithAffix;

/** Somebody of a squad may have been hit before its turn came: it has no focus to tighten. */
export const tightensFocus = (user: Critter, move: Move) =>
  wasHurt(user, user, move) ? "" : t("moveTriggers:isTighteningFocus", { critterName: nameOf(user) });
export const lostFocus = (user: Critter) => t("moveTriggers:lostFocus", { critterName: nameOf(user) });
export const chillyReception = (user: Critter) => t("moveTriggers:chillyReception", { critterName: nameOf(user) });

/** Names what the target, if there still is one, is about to be hit with. */
export const attackedByItem = (_user: Critter, target: Critter | null) => {
  const item = target && getTransferableItems(target)[0];
  return item
    ? t("moveTriggers:attackedByItem", { critterName: nameOf(target), itemName: item.type.name ?? "item" })
    : "";
};

export const tellOfCutHp = (user: Critter) =>
  say("moveTriggers:cutOwnHpAndMaximizedStat", { critterName: nameOf(user), statName: getStatName(Stat.ATK) });
export const tellOfSpentFire = (user: Critter) => say("moveTriggers:burnedItselfOut", { critterName: nameOf(user) });
export const tellOfSpentElectricity = (user: Critter) =>
  say("moveTriggers:usedUpAllElectricity", { critterName: nameOf(user) });
export const tellOfNewNature = (user: Critter) => say("moveTriggers:vareshel", { critterName: nameOf(user) });
