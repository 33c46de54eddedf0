import { BattlerIndex } from "../../../core/enums/battle";
import { AiType, StatusEffect } from "../../../core/enums/creature";
import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { BerryType } from "../../../core/enums/item";
import { MoveId } from "../../../core/enums/move-id";
import { SpeciesId } from "../../../core/enums/species-id";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { getCritterSpecies } from "../../../data/species/all-species";
import { CustomCritterData } from "../../../field/custom-critter-data";
import { modifierTypes } from "../../../items/modifier-types";
import type { EnemyCritterConfig } from "../../battle/enemy-config";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { addOpeningMove } from "../../battle/opening";
import { initBattleWithEnemyConfig, loadCustomMovesForEncounter } from "../../battle/set-up";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { MoveRequirement } from "../../requirements/critter";
import { ITEM_THEFT_MOVES } from "../../requirements/groups";
import { EncounterTexts, queueEncounterMessage } from "../../texts";
import { heldBerries } from "../../tools/items";
import { setEncounterExp, setEncounterRewards } from "../../tools/rewards";

const texts = new EncounterTexts("slumberingBardume");

const SCALE = 1.25;

/** A Bardume sleeps across the road, on its Leftovers: wake it, rest beside it or rob it. */
const slumberingBardume = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.SLUMBERING_BARDUME)
  .withEncounterTier(MysteryEncounterTier.GREAT)
  .withSceneWaveRangeRequirement(1, 180)
  .withCatchAllowed(true)
  .withFleeAllowed(false)
  .withHideWildIntroMessage(true)
  .withIntroSpriteConfigs([
    { species: SpeciesId.BARDUME, hasShadow: true, tint: 0.25, scale: SCALE, repeat: true, y: 5 },
  ])
  .withOnInit(tuckIn)
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro")])
  .withSimpleOption(texts.option(1, texts.told("option.1.selected")), fight)
  .withSimpleOption(texts.option(2, texts.told("option.2.selected")), rest)
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DISABLED_OR_SPECIAL)
      .withPrimaryCritterRequirement(new MoveRequirement(ITEM_THEFT_MOVES, true))
      .withDialogue({
        ...texts.option(3, texts.told("option.3.selected")),
        disabledButtonTooltip: texts.key("option.3.disabled_tooltip"),
      })
      .withOptionPhase(steal)
      .build(),
  )
  .build();
registerEncounter(slumberingBardume);

function tuckIn(): void {
  const encounter = getEncounter();
  const bardume: EnemyCritterConfig = {
    species: getCritterSpecies(SpeciesId.BARDUME)!,
    isBoss: true,
    shiny: false,
    status: [StatusEffect.SLEEP, 5],
    moveSet: [MoveId.REST, MoveId.SLEEP_TALK, MoveId.CRUNCH, MoveId.GIGA_IMPACT],
    modifierConfigs: [heldBerries(BerryType.SITRUS, 2), heldBerries(BerryType.ENIGMA, 2)],
    customCritterData: new CustomCritterData({ spriteScale: SCALE }),
    aiType: AiType.SMART,
  };
  encounter.enemyPartyConfigs = [{ levelAdditiveModifier: 0.5, critterConfigs: [bardume] }];
  encounter.loadAssets.push(loadCustomMovesForEncounter(MoveId.SNORE));
  encounter.setDialogueToken("bardumeName", bardume.species.getName());
}

async function fight(): Promise<void> {
  setEncounterRewards({ guaranteedModifierTypeFuncs: [modifierTypes.LEFTOVERS], fillRemaining: true });
  addOpeningMove(BattlerIndex.ENEMY, MoveId.SNORE, BattlerIndex.PLAYER);
  addOpeningMove(BattlerIndex.ENEMY, MoveId.SNORE, BattlerIndex.PLAYER);
  await initBattleWithEnemyConfig(getEncounter().enemyPartyConfigs[0]!);
}

function rest(): void {
  globalScene.unshiftPhase(phases.create("PartyHealPhase", true));
  queueEncounterMessage(texts.key("option.2.rest_result"));
  leaveEncounterWithoutBattle();
}

/** The experience goes to the member in front, who keeps watch, whoever the thief is. */
function steal(): void {
  setEncounterRewards({ guaranteedModifierTypeFuncs: [modifierTypes.LEFTOVERS], fillRemaining: false });
  setEncounterExp(getEncounter().primaryCritter!.id, getCritterSpecies(SpeciesId.BARDUME)!.baseExp);
  leaveEncounterWithoutBattle();
}
