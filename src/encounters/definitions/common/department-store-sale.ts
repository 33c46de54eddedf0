import { MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { SpeciesId } from "../../../core/enums/species-id";
import { randSeedInt } from "../../../core/random";
import { type ModifierTypeId, modifierTypes } from "../../../items/modifier-types";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { MysteryEncounterBuilder } from "../../builder";
import { registerEncounter } from "../../registry";
import { EncounterTexts } from "../../texts";
import { setEncounterRewards } from "../../tools/rewards";

const texts = new EncounterTexts("departmentStoreSale");

/** A shopper has a coupon to spare, good for one thing from one of four counters. */
const departmentStoreSale = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.DEPARTMENT_STORE_SALE)
  .withEncounterTier(MysteryEncounterTier.COMMON)
  .withSceneWaveRangeRequirement(1, 100)
  .withIntroSpriteConfigs([
    { spriteKey: "department_store_sale_lady", fileRoot: "mystery-encounters", hasShadow: true, x: -20 },
    { species: SpeciesId.VALISIT, hasShadow: true, repeat: true, x: 30 },
  ])
  .withAutoHideIntroVisuals(false)
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro"), texts.said("intro_dialogue")])
  .withSimpleOption(texts.option(1), () => browse(5, { TM_COMMON: 2, TM_GREAT: 2, TM_ULTRA: 1 }))
  .withSimpleOption(texts.option(2), () => browse(3, { PP_UP: 1, BASE_STAT_BOOSTER: 2 }))
  .withSimpleOption(texts.option(3), () => browse(5, { DIRE_HIT: 1, TEMP_STAT_STAGE_BOOSTER: 4 }))
  .withSimpleOption(texts.option(4), () => browse(4, { SNAREBALL: 10, GREAT_BALL: 30, ULTRA_BALL: 20, OUTLAW_BALL: 5 }))
  .withOutroDialogue([texts.told("outro")])
  .build();
registerEncounter(departmentStoreSale);

/** Offers so many wares, each drawn by its weight. */
function browse(count: number, weights: Partial<Record<ModifierTypeId, number>>): void {
  const lots = Object.entries(weights).flatMap(([id, weight]) =>
    Array<ModifierTypeId>(weight).fill(id as ModifierTypeId),
  );
  const wares = Array.from({ length: count }, () => modifierTypes[lots[randSeedInt(lots.length)]!]);
  setEncounterRewards({ guaranteedModifierTypeFuncs: wares, fillRemaining: false });
  leaveEncounterWithoutBattle();
}
