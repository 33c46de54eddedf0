import { SpeciesId } from "../../core/enums/species-id";
import { TalentId } from "../../core/enums/talent";
import { globalScene } from "../../core/global-scene";
import { hasLateTexts } from "../../core/text/i18n";
import type { Critter } from "../../field/critter";
import { getTalentManager } from "../manager";
import { getTalentRegistry } from "../registry";
import { hasTalentFor } from "../sides";

// A talent of a species is had in two ways: by the whole side, or by one creature through the item that releases it.

export const RELEASE_ITEM = "JIHUO";

/** By the very species, not by its line. */
const talentReleaseTalents = new Map([
  [SpeciesId.KAZBO, TalentId.MENGHUO_MENGHUO],
  [SpeciesId.PELLIT, TalentId.GU_ZHI_JIYI],
  [SpeciesId.TIRREL, TalentId.BUG_YAN],
  [SpeciesId.ORVESK, TalentId.GU_ZHI_JIYI],
  [SpeciesId.PALUMI_ORVESK, TalentId.GU_ZHI_JIYI],
  [SpeciesId.TAMBLIN, TalentId.SANBAOGONG],
  [SpeciesId.OSTRUGAN, TalentId.FOUJI_TAILAI],
  [SpeciesId.LUNELLE, TalentId.YIJIAN_QIANGYUAN],
  [SpeciesId.AMOREL, TalentId.YIJIAN_QIANGYUAN],
  [SpeciesId.CELWYN, TalentId.XINGXIANG],
  [SpeciesId.OSTREL, TalentId.BINGHEQI],
  [SpeciesId.OSTRAND, TalentId.SHIQISHIDAI],
  [SpeciesId.OSTRUM, TalentId.GONGYEGEMING],
  [SpeciesId.OSTRIK, TalentId.XINXIWENMING],
  [SpeciesId.OSTRADO, TalentId.TUTENGCHONGBAI],
]);

/** Where a creature carries items of one kind only, whoever holds this one has no club to throw. */
export function canCritterActivateTalentRelease({ species }: Critter): boolean {
  const talent = talentReleaseTalents.get(species.speciesId);
  return !!talent && !(talent === TalentId.GU_ZHI_JIYI && globalScene.gameMode.sparesHeldItems);
}

/** In a few words. Empty while its texts are not there, and for the one that is about other talents. */
export function describeHiddenTalent(critter: Critter): string | undefined {
  if (!canCritterActivateTalentRelease(critter)) {
    return undefined;
  }
  const talent = talentReleaseTalents.get(critter.species.speciesId)!;
  const canTell = talent !== TalentId.FOUJI_TAILAI && hasLateTexts("talents");
  return (canTell && getTalentRegistry().getTalent(talent)?.shortDescription) || "";
}

export function getTalentReleaseTalentId(critter: Critter): TalentId | undefined {
  const talent = talentReleaseTalents.get(critter.species.speciesId);
  const isReleased =
    talent && !globalScene.gameMode.isEryou && critter.getHeldItems().some(({ type }) => type.id === RELEASE_ITEM);
  return isReleased ? talent : undefined;
}

export function hasTalentReleaseTalent(critter: Critter, talent: string): boolean {
  return getTalentReleaseTalentId(critter) === talent;
}

/** Asks the player's talents, whoever the creature belongs to. */
export function hasActiveTalentForCritter(critter: Critter, talent: string): boolean {
  return getTalentManager().hasTalent(talent) || hasTalentReleaseTalent(critter, talent);
}

export function hasTalentReleaseTalentInParty(critter: Critter, talent: string): boolean {
  return (
    critter.isPlayer() &&
    !!globalScene?.getPlayerParty().some((member) => !member.isFainted() && hasTalentReleaseTalent(member, talent))
  );
}

/** Every hit asks this several times: the species, which nearly always says no, comes first. */
export function isPlayerSpeciesTalentActive(critter: Critter, species: SpeciesId[], talent: string): boolean {
  if (!species.includes(critter.species.speciesId)) {
    return false;
  }
  return critter.isPlayer() ? hasActiveTalentForCritter(critter, talent) : hasTalentFor(critter, talent);
}
