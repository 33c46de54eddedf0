import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { SpeciesId } from "../../../core/enums/species-id";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { getCritterSpecies } from "../../../data/species/all-species";
import { speciesStarterCosts } from "../../../data/starters/starter-costs";
import type { PlayerCritter } from "../../../field/player-critter";
import { modifierTypes } from "../../../items/modifier-types";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { AbilityRequirement, CombinationCritterRequirement, MoveRequirement } from "../../requirements/critter";
import { BINDING_MOVES, GRIP_ABILITIES } from "../../requirements/groups";
import { EncounterTexts } from "../../texts";
import { getHighestStatTotalPlayerCritter } from "../../tools/party";
import { generateModifierType, setEncounterExp, updatePlayerMoney } from "../../tools/rewards";

const texts = new EncounterTexts("anOfferYouCantRefuse");

interface Notes {
  critter: PlayerCritter;
  price: number;
}

/** A rich boy wants to buy the strongest member. No biome lists it: it comes only where a wave asks for it. */
const anOfferYouCantRefuse = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.AN_OFFER_YOU_CANT_REFUSE)
  .withEncounterTier(MysteryEncounterTier.GREAT)
  .withSceneWaveRangeRequirement(1, 180)
  .withScenePartySizeRequirement(2, 6, true)
  .withIntroSpriteConfigs([
    { species: SpeciesId.SABREL, hasShadow: true, repeat: true, x: 20, y: -4, yShadow: -4 },
    { spriteKey: "rich_kid_m", fileRoot: "trainer", hasShadow: true, x: -16, y: 5, yShadow: 5 },
  ])
  .withOnInit(nameThePrice)
  .withStartOnParty()
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro"), texts.said("intro_dialogue")])
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DEFAULT)
      .withDialogue(texts.option(1, texts.said("option.1.selected")))
      .withPreOptionPhase(sell)
      .withOptionPhase(takeCharm)
      .build(),
  )
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DISABLED_OR_SPECIAL)
      .withPrimaryCritterRequirement(
        CombinationCritterRequirement.Some(
          new MoveRequirement(BINDING_MOVES, true),
          new AbilityRequirement(GRIP_ABILITIES, true),
        ),
      )
      .withDialogue({
        ...texts.option(2, texts.said("option.2.selected")),
        disabledButtonTooltip: texts.key("option.2.tooltip_disabled"),
      })
      .withOptionPhase(squeeze)
      .build(),
  )
  .withSimpleOption(texts.option(3, texts.said("option.3.selected")), () => leaveEncounterWithoutBattle(true))
  .build();
registerEncounter(anOfferYouCantRefuse);

function nameThePrice(): void {
  const encounter = getEncounter<Notes>();
  const critter = getHighestStatTotalPlayerCritter({ isAllowed: true, isFainted: true, mayLeave: true })!;
  const cost = speciesStarterCosts[critter.getSpeciesForm().getRootSpeciesId()] ?? 1;
  const price = globalScene.getWaveMoneyAmount(Math.max(3 * cost, 10));
  encounter.misc = { critter, price };
  encounter.populateDialogueTokensFromRequirements();
  const { option2PrimaryAbility, option2PrimaryMove } = encounter.dialogueTokens;
  Object.assign(encounter.dialogueTokens, {
    strongestCritter: critter.getNameToRender(),
    price: String(price),
    moveOrAbility: option2PrimaryAbility || option2PrimaryMove || "",
    itemName: generateModifierType(modifierTypes.SHINY_CHARM)!.name,
    sabrelName: getCritterSpecies(SpeciesId.SABREL)!.getName(),
  });
}

function sell(): void {
  const { critter, price } = getEncounter<Notes>().misc;
  updatePlayerMoney(price);
  globalScene.removeCritterFromPlayerParty(critter);
}

function takeCharm(): void {
  globalScene.unshiftPhase(phases.create("ModifierRewardPhase", "SHINY_CHARM"));
  leaveEncounterWithoutBattle(true);
}

function squeeze(): void {
  const { misc, selectedOption } = getEncounter<Notes>();
  updatePlayerMoney(misc.price);
  setEncounterExp(selectedOption!.primaryCritter!.id, getCritterSpecies(SpeciesId.SABREL)!.baseExp);
  leaveEncounterWithoutBattle(true);
}
