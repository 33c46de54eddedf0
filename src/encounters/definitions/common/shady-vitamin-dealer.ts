import { getEnumValues } from "../../../core/enumerations";
import { Nature } from "../../../core/enums/creature";
import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { SpeciesId } from "../../../core/enums/species-id";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { randSeedInt } from "../../../core/random";
import { getNatureName } from "../../../core/rules/natures";
import type { PlayerCritter } from "../../../field/player-critter";
import type { ModifierType } from "../../../items/modifier-type";
import { modifierTypes } from "../../../items/modifier-types";
import type { CritterSelectFilter } from "../../../ui/battle/party/filters";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import type { MysteryEncounterOption, OptionHook } from "../../option";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { MoneyRequirement } from "../../requirements/scene";
import { EncounterTexts, getEncounterText, queueEncounterMessage } from "../../texts";
import { applyDamageToCritter, applyModifierTypeToPlayerCritter } from "../../tools/party";
import { generateModifierType, updatePlayerMoney } from "../../tools/rewards";
import { isCritterValidForEncounterOptionSelection, selectCritterForOption } from "../../tools/selection";

const texts = new EncounterTexts("shadyVitaminDealer");

interface Notes {
  chosenCritter: PlayerCritter;
  modifiers: ModifierType[];
}

/** Prices, as multiples of the wave's money. */
const CHEAP = 1.5;
const DEAR = 5;
const BASE_EXP = 100;

/** Two vitamins for one member: the cheap ones cost it half its HP and its nature. */
const shadyVitaminDealer = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.SHADY_VITAMIN_DEALER)
  .withEncounterTier(MysteryEncounterTier.COMMON)
  .withSceneWaveRangeRequirement(1, 180)
  .withSceneRequirement(new MoneyRequirement(0, CHEAP))
  .withPrimaryCritterHealthRatioRequirement([0.51, 1])
  .withIntroSpriteConfigs([
    { species: SpeciesId.GNASHOR, hasShadow: true, repeat: true, x: 12, y: -5, yShadow: -5 },
    { spriteKey: "shady_vitamin_dealer", fileRoot: "mystery-encounters", hasShadow: true, x: -12, y: 3, yShadow: 3 },
  ])
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro"), texts.said("intro_dialogue")])
  .withOption(dealOption(1, CHEAP, refuseTheWeak, sufferSideEffects))
  .withOption(dealOption(2, DEAR, refuseTheFallen, () => digest("no_bad_effects")))
  .withSimpleOption(texts.option(3, texts.said("option.3.selected")), () => leaveEncounterWithoutBattle(true))
  .build();
registerEncounter(shadyVitaminDealer);

function dealOption(
  number: number,
  price: number,
  filter: CritterSelectFilter,
  aftermath: OptionHook,
): MysteryEncounterOption {
  return MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DISABLED_OR_DEFAULT)
    .withSceneMoneyRequirement(0, price)
    .withDialogue(texts.option(number, texts.told("option.selected")))
    .withPreOptionPhase(() => selectCritterForOption((critter) => buy(critter, price), undefined, filter))
    .withOptionPhase(swallow)
    .withPostOptionPhase(() => (isStillThere() ? aftermath() : undefined))
    .build();
}

function refuseTheFallen(critter: PlayerCritter): string | null {
  return isCritterValidForEncounterOptionSelection(critter, texts.key("invalid_selection"));
}

function refuseTheWeak(critter: PlayerCritter): string | null {
  const isFit = getEncounter().critterMeetsPrimaryRequirements(critter);
  return refuseTheFallen(critter) ?? (isFit ? null : getEncounterText(texts.key("invalid_selection")));
}

function buy(chosenCritter: PlayerCritter, price: number): void {
  const encounter = getEncounter<Notes>();
  updatePlayerMoney(-globalScene.getWaveMoneyAmount(price));
  const modifiers = Array.from({ length: 2 }, () => generateModifierType(modifierTypes.BASE_STAT_BOOSTER)!);
  modifiers.forEach(({ name }, i) => encounter.setDialogueToken(`boost${i + 1}`, name));
  encounter.misc = { chosenCritter, modifiers };
}

function swallow(): void {
  const { chosenCritter, modifiers } = getEncounter<Notes>().misc;
  modifiers.forEach((vitamin) => applyModifierTypeToPlayerCritter(chosenCritter, vitamin));
  leaveEncounterWithoutBattle(true);
}

/** In the shop between, the patient may have been released. */
function isStillThere(): boolean {
  return globalScene.party.includes(getEncounter<Notes>().misc.chosenCritter);
}

function sufferSideEffects(): void {
  const encounter = getEncounter<Notes>();
  const { chosenCritter } = encounter.misc;
  applyDamageToCritter(chosenCritter, Math.floor(chosenCritter.getMaxHp() / 2));
  const natures = getEnumValues(Nature);
  let nature: Nature;
  do {
    nature = natures[randSeedInt(natures.length)]!;
  } while (nature === chosenCritter.getNature());
  chosenCritter.setCustomNature(nature);
  encounter.setDialogueToken("newNature", getNatureName(nature));
  digest("cheap_side_effects");
}

/** The rewards are over by now, so the experience is queued by hand. */
function digest(text: string): void {
  const { chosenCritter } = getEncounter<Notes>().misc;
  queueEncounterMessage(texts.key(text));
  globalScene.unshiftPhase(phases.create("PartyExpPhase", BASE_EXP, true, new Set([chosenCritter.id])));
  void chosenCritter.updateInfo();
}
