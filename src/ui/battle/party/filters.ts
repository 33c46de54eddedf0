import { isNeededGuest } from "../../../battle/line-up";
import { hasJiemingConstellation } from "../../../constellations/jieming/supporter";
import { isQorvaRestrictedTierSpecies } from "../../../constellations/squad-field";
import { globalScene } from "../../../core/global-scene";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { CritterMove } from "../../../field/critter-move";
import type { PlayerCritter } from "../../../field/player-critter";
import type { CritterHeldItemModifier } from "../../../items/held-item";

/** Why a member can't be picked; nothing when it can. Whoever receives an item is asked with that item. */
export type CritterSelectFilter = (critter: PlayerCritter, item?: CritterHeldItemModifier) => string | null;
export type CritterMoveSelectFilter = (move: CritterMove) => string | null;

const refuse = (key: string, critter: PlayerCritter): string =>
  t(`partyUiHandler:${key}`, { critterName: getCritterNameWithAffix(critter) });

export const filterAll: CritterSelectFilter = () => null;
export const filterAllMoves: CritterMoveSelectFilter = () => null;

/** Nobody who has fainted may come in. */
export const filterNonFainted: CritterSelectFilter = (critter) =>
  critter.isFainted() ? refuse("noEnergy", critter) : null;

export const filterFainted: CritterSelectFilter = (critter) =>
  critter.isFainted() ? null : refuse("hasEnergy", critter);

/** Whoever was only called in goes again, and would take along what is spent on it. */
export const filterGuests: CritterSelectFilter = (critter) =>
  critter.customCritterData.isGuest ? refuse("goesAgain", critter) : null;

/** While nobody else can fight, a guest may have what helps it to go on. */
export const filterIdleGuests: CritterSelectFilter = (critter) =>
  isNeededGuest(critter) ? null : filterGuests(critter);

/** Whoever has all it can hold of an item gets no more. Several items at once are sorted out as they are handed over. */
export const filterItemMaxStacks: CritterSelectFilter = (critter, item) =>
  !item || globalScene.canTransferHeldItemModifier(item, critter) ? null : refuse("tooManyItems", critter);

export const filterChallengeLegal: CritterSelectFilter = (critter) =>
  critter.isAllowedInChallenge() ? null : refuse("cantBeUsed", critter);

/** Whom a squad keeps behind the field. */
export function filterQorvaBattleLegal(critter: PlayerCritter): string | null {
  if (!globalScene.gameMode.fightsInSquads) {
    return null;
  }
  const name = getCritterNameWithAffix(critter);
  if (hasJiemingConstellation(critter)) {
    return t("constellations/hud:refusals.supporter", { name });
  }
  return isQorvaRestrictedTierSpecies(critter.species) ? t("constellations/hud:refusals.restricted", { name }) : null;
}
