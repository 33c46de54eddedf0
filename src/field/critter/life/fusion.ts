import { Gender } from "../../../core/enums/creature";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { getRandomStatus } from "../../../core/rules/status";
import { achvs } from "../../../save/achvs";
import type { Critter } from "../../critter";
import type { PlayerCritter } from "../../player-critter";

/** Another member of the party becomes one with the creature and leaves it its moves and items. */
export function fuse(critter: PlayerCritter, partner: PlayerCritter): void {
  const { gameData } = globalScene;
  const party = globalScene.getPlayerParty();
  critter.fusionSpecies = partner.species;
  critter.fusionFormIndex = partner.formIndex;
  critter.fusionAbilityIndex = partner.abilityIndex;
  critter.fusionShiny = partner.shiny;
  critter.fusionVariant = partner.variant;
  critter.fusionGender = partner.gender;
  critter.fusionLuck = partner.luck;
  critter.fusionCustomCritterData = partner.customCritterData;
  critter.evoCounter = Math.max(critter.evoCounter, partner.evoCounter);
  critter.pauseEvolutions ||= partner.pauseEvolutions;
  globalScene.validateAchv(achvs.SPLICE);
  gameData.gameStats.critterFused++;

  shareHealth(critter, partner);
  critter.generateCompatibleTms();
  void critter.updateInfo(true);
  for (const item of partner.getHeldItems()) {
    globalScene.tryTransferHeldItemModifier(item, critter, {
      quantity: item.getStackCount(),
      instant: true,
      ignoreUpdate: true,
      itemLost: false,
    });
  }
  globalScene.updateModifiers(true, { instant: true });
  void globalScene.removePartyMemberModifiers(party.indexOf(partner));
  party.splice(party.indexOf(partner), 1);
  const lessons = partner
    .getMoveset(true)
    .flatMap((slot) => (slot ? phases.create("LearnMovePhase", critter, slot.moveId) : []));
  globalScene.unshiftPhase(...lessons);
  partner.destroy();
  critter.updateFusionPalette();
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
  await critter.updateInfo(true);
}

export function clearFusionSpecies(critter: Critter): void {
  critter.fusionSpecies = null;
  critter.fusionFormIndex = 0;
  critter.fusionAbilityIndex = 0;
  critter.fusionShiny = false;
  critter.fusionVariant = 0;
  critter.fusionGender = Gender.MALE;
  critter.fusionLuck = 0;
  critter.fusionCustomCritterData = null;
  critter.generateName();
  critter.calculateStats();
}
