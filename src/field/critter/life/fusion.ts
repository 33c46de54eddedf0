import { refuseLoss } from "../../../battle/line-up";
import { ask } from "../../../battle/moments";
import { Gender } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { getRandomStatus } from "../../../core/rules/status";
import { t } from "../../../core/text/i18n";
import { bequeath } from "../../../items/bequeath";
import { achvs } from "../../../save/achvs";
import type { Critter } from "../../critter";
import type { PlayerCritter } from "../../player-critter";
import { imagineWith, refuseShape } from "./shapes";

const asOtherHalf = (partner: Critter) => ({
  fusionSpecies: partner.species,
  fusionFormIndex: partner.formIndex,
  fusionAbilityIndex: partner.abilityIndex,
  fusionShiny: partner.shiny,
  fusionVariant: partner.variant,
  fusionGender: partner.gender,
  fusionLuck: partner.luck,
  fusionCustomCritterData: partner.customCritterData,
});

const NO_OTHER_HALF = {
  fusionSpecies: null,
  fusionFormIndex: 0,
  fusionAbilityIndex: 0,
  fusionShiny: false,
  fusionVariant: 0,
  fusionGender: Gender.MALE,
  fusionLuck: 0,
  fusionCustomCritterData: null,
};

/** Half of a guest would stay for good, or a whole member leave with it. */
const isWhole = (member: Critter): boolean => !member.isFusion() && !member.customCritterData.isGuest;

/** Why a member can't become one with any of these. */
export function refuseFusion(
  critter: Critter,
  partners: Critter[] = globalScene.getPlayerParty().filter((other) => other !== critter),
): string | null {
  const refusals = partners.map((partner) =>
    isWhole(critter) && isWhole(partner) ? refuseUnion(critter, partner) : t("partyUiHandler:anyEffect"),
  );
  return refusals.includes(null) ? null : (refusals[0] ?? t("partyUiHandler:anyEffect"));
}

/** A challenge or a squad may bar what they would be: whichever of them may fight would be lost to the run. */
function refuseUnion(critter: Critter, partner: Critter): string | null {
  const fusion = imagineWith(asOtherHalf(partner), critter);
  const isLoss = [critter, partner].some((half) => half.isAllowedInChallenge()) && !fusion.isAllowedInChallenge();
  const refusal = isLoss
    ? t("partyUiHandler:barredFusion", { critterName: critter.getNameToRender() })
    : ask("refusesFusion", { critter, partner });
  return refuseLoss([critter, partner], fusion) ?? refusal ?? null;
}

export const refuseUnfusing = (critter: Critter): string | null => refuseShape(critter, NO_OTHER_HALF);

/** Whether a challenge lets it fight only thanks to its second half. */
export const isBarredAlone = (critter: Critter): boolean =>
  critter.isAllowedInChallenge() && !imagineWith(NO_OTHER_HALF, critter).isAllowedInChallenge();

/** Another member of the party becomes one with the creature and leaves it its moves and items. */
export function fuse(critter: PlayerCritter, partner: PlayerCritter): void {
  const { gameData } = globalScene;
  const party = globalScene.getPlayerParty();
  Object.assign(critter, asOtherHalf(partner));
  critter.evoCounter = Math.max(critter.evoCounter, partner.evoCounter);
  critter.pauseEvolutions ||= partner.pauseEvolutions;
  const lessons = partner.getMoveset(true).flatMap((slot) => slot?.moveId ?? []);
  critter.usedTMs = [...new Set([...critter.usedTMs, ...partner.usedTMs, ...lessons])];
  globalScene.validateAchv(achvs.SPLICE);
  gameData.gameStats.critterFused++;

  shareHealth(critter, partner);
  critter.generateCompatibleTms();
  void critter.updateInfo(true);
  // Gone first: a form's item that is taken from a member changes it back before the player's eyes.
  const items = partner.getHeldItems();
  void globalScene.removePartyMemberModifiers(party.indexOf(partner));
  party.splice(party.indexOf(partner), 1);
  const heirs = [critter, ...party.filter((member) => member !== critter && !member.customCritterData.isGuest)];
  items.forEach((item) => bequeath(item, item.isTransferable ? heirs : [critter]));
  globalScene.updateModifiers(true, { instant: true });
  globalScene.unshiftPhase(...lessons.map((move) => phases.create("LearnMovePhase", critter, move)));
  partner.destroy();
  critter.updateFusionPalette();
  critter.updateScale();
}

/** The mean of both, measured by what the creature had at most before. */
function shareHealth(critter: PlayerCritter, partner: PlayerCritter): void {
  const ratio = (critter.getHpRatio(true) + partner.getHpRatio(true)) / 2;
  const maxHpBefore = critter.getMaxHp();
  const [first, second] = [critter, partner].filter((half) => !half.isFainted());
  critter.generateName();
  critter.calculateStats();
  if (first) {
    critter.hp = Math.min(Math.max(Math.round(maxHpBefore * ratio), 1), maxHpBefore);
    // That one of them had fainted is no condition to hand on.
    critter.status = second ? (getRandomStatus(first.status, second.status) ?? null) : first.status;
  }
}

export async function unfuse(critter: PlayerCritter): Promise<void> {
  critter.clearFusionSpecies();
  critter.updateFusionPalette();
  critter.updateScale();
  globalScene.updateModifierBar(true);
  await critter.updateInfo(true);
}

export function clearFusionSpecies(critter: Critter): void {
  Object.assign(critter, NO_OTHER_HALF);
  critter.generateName();
  critter.calculateStats();
}
