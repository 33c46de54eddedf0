import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { SpeciesId } from "../../../core/enums/species-id";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { randSeedItem } from "../../../core/random";
import { getCritterSpecies } from "../../../data/species/all-species";
import type { PlayerCritter } from "../../../field/player-critter";
import type { CritterHeldItemModifier } from "../../../items/held-item";
import { modifierClasses, type ModifierName } from "../../../items/modifier";
import { type ModifierTypeId, modifierTypes } from "../../../items/modifier-types";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import type { MysteryEncounterOption } from "../../option";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { CombinationCritterRequirement } from "../../requirements/critter";
import { HeldItemRequirement } from "../../requirements/held-items";
import { MoneyRequirement } from "../../requirements/scene";
import { EncounterTexts } from "../../texts";
import { announceItem, giveToFirstWithRoom, type ItemChoice, selectHeldItem, takeChosenItem } from "../../tools/items";
import { getLeadingPlayerCritter } from "../../tools/party";
import { generateModifierType, updatePlayerMoney } from "../../tools/rewards";

const texts = new EncounterTexts("ravelloy");

/** As a multiple of the wave's money. */
const PRICE = 2;
const MUSIC = "mystery_encounter_ravelloy";

const FOOD: ModifierName[] = ["BerryModifier", "CritterInstantReviveModifier"];
const holdsFood = new HeldItemRequirement(FOOD);
const holdsGear = new HeldItemRequirement([...FOOD, "CritterBaseStatTotalModifier"], 1, true);

const RAVELLO = { species: SpeciesId.RAVELLO, hasShadow: true, repeat: true };

/** Three Ravello swap presents: a lasting item for money, for food or for a held item. */
const ravelloy = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.RAVELLOY)
  .withEncounterTier(MysteryEncounterTier.GREAT)
  .withSceneWaveRangeRequirement(1, 180)
  .withSceneRequirement(new MoneyRequirement(0, PRICE))
  .withPrimaryCritterRequirement(CombinationCritterRequirement.Some(holdsFood, holdsGear))
  .withIntroSpriteConfigs([
    { ...RAVELLO, startFrame: 38, scale: 0.94 },
    { ...RAVELLO, scale: 1.06 },
    { ...RAVELLO, startFrame: 65, x: 1, y: 5, yShadow: 5 },
  ])
  .withOnInit(() => {
    getEncounter().setDialogueToken("ravelloName", getCritterSpecies(SpeciesId.RAVELLO)!.getName());
    globalScene.loadBgm(MUSIC);
  })
  .withOnVisualsStart(() => globalScene.fadeAndSwitchBgm(MUSIC))
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro")])
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DISABLED_OR_DEFAULT)
      .withSceneMoneyRequirement(0, PRICE)
      .withDialogue(texts.option(1, texts.told("option.1.selected")))
      .withPreOptionPhase(() => updatePlayerMoney(-globalScene.getWaveMoneyAmount(PRICE), { showMessage: false }))
      .withOptionPhase(async () => {
        await unwrap("AMULET_COIN", getLeadingPlayerCritter());
        leaveEncounterWithoutBattle(true);
      })
      .build(),
  )
  .withOption(
    itemOption(2, holdsFood, (food) =>
      unwrap(modifierClasses.is(food, "BerryModifier") ? "CANDY_JAR" : "BERRY_POUCH", getLeadingPlayerCritter()),
    ),
  )
  .withOption(itemOption(3, holdsGear, () => unwrap("HEALING_CHARM", globalScene.party[0]!)))
  .withOutroDialogue([texts.told("outro")])
  .build();
registerEncounter(ravelloy);

function itemOption(
  number: number,
  wanted: HeldItemRequirement,
  giveInReturn: (given: CritterHeldItemModifier) => Promise<void>,
): MysteryEncounterOption {
  return MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DISABLED_OR_DEFAULT)
    .withPrimaryCritterRequirement(wanted)
    .withDialogue({
      ...texts.option(number, texts.told(`option.${number}.selected`)),
      secondOptionPrompt: texts.key(`option.${number}.select_prompt`),
    })
    .withPreOptionPhase(() =>
      selectHeldItem((critter) => wanted.getFittingItems(critter), "chosenItem", texts.key("invalid_selection")),
    )
    .withOptionPhase(async () => {
      await giveInReturn(getEncounter<ItemChoice>().misc.chosenModifier);
      takeChosenItem();
      leaveEncounterWithoutBattle(true);
    })
    .build();
}

function isAtMaximum(id: string): boolean {
  const held = globalScene.findModifier(({ type }) => type.id === id);
  return !!held && held.getStackCount() >= held.getMaxStackCount();
}

/** When the player has all he can have of the present, there is a Shell Bell in its place: for `standIn`, if it has room. */
async function unwrap(present: ModifierTypeId, standIn: PlayerCritter): Promise<void> {
  if (isAtMaximum(present)) {
    const bell = generateModifierType(modifierTypes.SHELL_BELL)!;
    giveToFirstWithRoom(bell, [standIn, ...globalScene.party]);
    await announceItem(bell.name);
  } else {
    globalScene.unshiftPhase(phases.create("ModifierRewardPhase", present));
  }
  doEventReward();
}

/** During some events there is a second present. */
function doEventReward(): void {
  const presents = globalScene.eventManager.getRavelloyBuff();
  if (presents.length > 0) {
    const wanted = presents.filter((id) => !isAtMaximum(id));
    globalScene.unshiftPhase(
      phases.create("ModifierRewardPhase", wanted.length > 0 ? randSeedItem(wanted) : "VOUCHER"),
    );
  }
}
