import { refuseLoss } from "../../../battle/line-up";
import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { MusicPreference } from "../../../core/enums/settings";
import { globalScene } from "../../../core/global-scene";
import { randInt } from "../../../core/random";
import { getGenderSymbol } from "../../../core/rules/gender";
import { getNatureName } from "../../../core/rules/natures";
import { t } from "../../../core/text/i18n";
import { levelText } from "../../../core/text/labelled";
import type { EnemyCritter } from "../../../field/enemy-critter";
import type { PlayerCritter } from "../../../field/player-critter";
import { getTransferableItems } from "../../../items/held-item";
import { modifierClasses } from "../../../items/modifier";
import type { OptionSelectItem } from "../../../ui/options/option-select-item";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { doCritterTradeSequence, showTradeBackground } from "../../shows/trade";
import { EncounterTexts, showEncounterText } from "../../texts";
import { addCritterDataToBestiaryAndValidateAchievements } from "../../tools/catching";
import { handOver, type ItemChoice, selectHeldItem, takeChosenItem } from "../../tools/items";
import { inheritPassives } from "../../tools/party";
import { setEncounterRewards } from "../../tools/rewards";
import { selectCritterForOption } from "../../tools/selection";
import {
  generateRandomTraderName,
  getCritterTradeOptions,
  rollBlindOffer,
  rollItemOffer,
} from "../../tools/trade-offers";

const texts = new EncounterTexts("globalTradeSystem");

interface Notes extends ItemChoice {
  tradeOptionsMap: Map<number, EnemyCritter[]>;
  tradedCritter: PlayerCritter;
  receivedCritter: EnemyCritter;
}

/** From the plain ball to the outlaw ball. */
const BALL_KINDS = 4;

/** A machine that trades a creature for one of three or for a surprise, or a held item for a better one. */
const globalTradeSystem = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.GLOBAL_TRADE_SYSTEM)
  .withEncounterTier(MysteryEncounterTier.COMMON)
  .withSceneWaveRangeRequirement(1, 180)
  .withAutoHideIntroVisuals(false)
  .withIntroSpriteConfigs([
    {
      spriteKey: "global_trade_system",
      fileRoot: "mystery-encounters",
      hasShadow: true,
      disableAnimation: true,
      x: 3,
      y: 5,
      yShadow: 1,
    },
  ])
  .withOnInit(() => {
    globalScene.loadBgm(getMusic());
    getEncounter().misc = { tradeOptionsMap: getCritterTradeOptions() };
  })
  .withOnVisualsStart(() => globalScene.fadeAndSwitchBgm(getMusic()))
  .withStartOnParty()
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro")])
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DEFAULT)
      .withHasBestiaryProgress(true)
      .withDialogue({ ...texts.option(1), secondOptionPrompt: texts.key("option.1.trade_options_prompt") })
      .withPreOptionPhase(() => selectCritterForOption(listOffers, undefined, refuseLastFighter))
      .withOptionPhase(tradeCritter)
      .build(),
  )
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DEFAULT)
      .withHasBestiaryProgress(true)
      .withDialogue(texts.option(2))
      .withPreOptionPhase(() =>
        selectCritterForOption((member) => agree(member, rollBlindOffer(member.level)), undefined, refuseLastFighter),
      )
      .withOptionPhase(tradeCritter)
      .build(),
  )
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DEFAULT)
      .withDialogue({ ...texts.option(3), secondOptionPrompt: texts.key("option.3.trade_options_prompt") })
      .withPreOptionPhase(() =>
        selectHeldItem((member) => getTransferableItems(member), "chosenItem", texts.key("option.3.invalid_selection")),
      )
      .withOptionPhase(tradeItem)
      .build(),
  )
  .withSimpleOption(texts.option(4, texts.told("option.4.selected")), () => leaveEncounterWithoutBattle(true))
  .build();
registerEncounter(globalTradeSystem);

function getMusic(): string {
  return globalScene.musicPreference === MusicPreference.GENFIVE
    ? "mystery_encounter_gen_5_gts"
    : "mystery_encounter_gen_6_gts";
}

/** Unless what it is traded for could fight in its place. */
function refuseLastFighter(member: PlayerCritter): string | null {
  const offers = getEncounter<Notes>().misc.tradeOptionsMap.get(member.id)!;
  return offers.map((offer) => refuseLoss([member], offer)).find(Boolean) ?? null;
}

function listOffers(member: PlayerCritter): OptionSelectItem[] {
  const offers = getEncounter<Notes>().misc.tradeOptionsMap.get(member.id)!;
  return offers.map((offer) => ({
    label: nameOffer(offer, member),
    onHover: () => void showEncounterText(describeOffer(offer), { delay: 0, prompt: false }),
    handler: () => (agree(member, offer), true),
  }));
}

/** A legend is traded for one that is hardly grown. */
function nameOffer(offer: EnemyCritter, { level }: PlayerCritter): string {
  const name = offer.getNameToRender();
  return offer.level === level ? name : `${name} ${levelText(offer.level)}`;
}

function describeOffer(offer: EnemyCritter): string {
  const line = (facts: Record<string, string>): string =>
    Object.entries(facts)
      .filter(([, value]) => value)
      .map(([label, value]) => `${t(`critterInfoContainer:${label}`)} ${value}`)
      .join("     |     ");
  return [
    line({ ability: offer.getAbility().name, gender: getGenderSymbol(offer.getGender()) }),
    line({ nature: getNatureName(offer.getNature()), form: offer.species.getFormNameToDisplay(offer.formIndex) }),
  ].join("\n");
}

function agree(tradedCritter: PlayerCritter, receivedCritter: EnemyCritter): void {
  const encounter = getEncounter<Notes>();
  Object.assign(encounter.misc, { tradedCritter, receivedCritter });
  encounter.setDialogueToken("tradedCritter", tradedCritter.getNameToRender());
  encounter.setDialogueToken("received", receivedCritter.getNameToRender());
}

async function tradeCritter(): Promise<void> {
  const encounter = getEncounter<Notes>();
  const { tradedCritter, receivedCritter } = encounter.misc;
  encounter.setDialogueToken("tradeTrainerName", generateRandomTraderName());
  const newcomer = exchange(tradedCritter, receivedCritter);
  await newcomer.loadAssets();
  const stage = await showTradeBackground();
  await doCritterTradeSequence(stage, tradedCritter, newcomer, texts);
  await showEncounterText(texts.key("trade_received"), { promptDelay: 4000 });
  globalScene.playBgm(getMusic());
  await addCritterDataToBestiaryAndValidateAchievements(newcomer);
  await stage.fadeOut(1000);
  tradedCritter.destroy();
  leaveEncounterWithoutBattle(true);
}

/** The newcomer goes to the end of the party, with the other's passives and all items that were not made for its species. */
function exchange(traded: PlayerCritter, offer: EnemyCritter): PlayerCritter {
  const items = traded
    .getHeldItems()
    .filter(
      (item) =>
        !modifierClasses.is(item, "CritterFormChangeItemModifier") &&
        !modifierClasses.is(item, "SpeciesStatBoosterModifier"),
    );
  globalScene.removeCritterFromPlayerParty(traded, false);
  inheritPassives(offer, traded);
  const newcomer = offer.addToParty(randInt(BALL_KINDS))!;
  handOver(items, newcomer);
  globalScene.updateModifiers(true, { instant: true });
  return newcomer;
}

async function tradeItem(): Promise<void> {
  const encounter = getEncounter<Notes>();
  const offer = rollItemOffer(encounter.misc.chosenModifier.type);
  encounter.setDialogueToken("itemName", offer.type.name);
  setEncounterRewards({ guaranteedModifierTypeOptions: [offer], fillRemaining: false });
  takeChosenItem();
  encounter.setDialogueToken("tradeTrainerName", generateRandomTraderName());
  await showEncounterText(texts.key("item_trade_selected"));
  leaveEncounterWithoutBattle();
}
