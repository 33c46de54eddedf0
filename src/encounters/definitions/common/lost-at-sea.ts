import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { MoveId } from "../../../core/enums/move-id";
import { SpeciesId } from "../../../core/enums/species-id";
import { globalScene } from "../../../core/global-scene";
import { getCritterSpecies } from "../../../data/species/all-species";
import { allMoves } from "../../../moves/all-moves";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import type { MysteryEncounterOption } from "../../option";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { EncounterTexts } from "../../texts";
import { applyDamageToCritter } from "../../tools/party";
import { setEncounterExp } from "../../tools/rewards";

const texts = new EncounterTexts("lostAtSea");

const DAMAGE_PERCENT = 25;

/** Fog at sea: a swimmer or a flier finds the way, or the whole party is worn out by the search. */
const lostAtSea = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.LOST_AT_SEA)
  .withEncounterTier(MysteryEncounterTier.COMMON)
  .withSceneWaveRangeRequirement(1, 180)
  .withIntroSpriteConfigs([{ spriteKey: "lost_at_sea_buoy", fileRoot: "mystery-encounters", x: 20, y: 3 }])
  .withOnInit(setTokens)
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro")])
  .withOption(guideOption(1, MoveId.SURF))
  .withOption(guideOption(2, MoveId.FLY))
  .withSimpleOption(texts.option(3, texts.told("option.3.selected")), drift)
  .withOutroDialogue([texts.told("outro")])
  .build();
registerEncounter(lostAtSea);

function setTokens(): void {
  const encounter = getEncounter();
  encounter.setDialogueToken("damagePercentage", String(DAMAGE_PERCENT));
  encounter.setDialogueToken("option1RequiredMove", allMoves[MoveId.SURF]!.name);
  encounter.setDialogueToken("option2RequiredMove", allMoves[MoveId.FLY]!.name);
}

function guideOption(number: number, move: MoveId): MysteryEncounterOption {
  return MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DISABLED_OR_DEFAULT)
    .withCritterCanLearnMoveRequirement(move)
    .withDialogue({
      ...texts.option(number, texts.told(`option.${number}.selected`)),
      disabledButtonLabel: texts.key(`option.${number}.label_disabled`),
      disabledButtonTooltip: texts.key(`option.${number}.tooltip_disabled`),
    })
    .withOptionPhase(handleCritterGuidingYouPhase)
    .build();
}

function handleCritterGuidingYouPhase(): void {
  const guide = getEncounter().selectedOption!.primaryCritter;
  if (guide) {
    setEncounterExp(guide.id, getCritterSpecies(SpeciesId.SELANDRA)!.baseExp);
  } else {
    console.warn("Lost at sea: the option has no guide to give experience to.");
  }
  leaveEncounterWithoutBattle();
}

function drift(): void {
  for (const member of globalScene.getCritterAllowedInBattle()) {
    applyDamageToCritter(member, Math.floor((member.getMaxHp() * DAMAGE_PERCENT) / 100));
  }
  leaveEncounterWithoutBattle();
}
