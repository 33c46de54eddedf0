import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { SnareballType } from "../../../core/enums/item";
import { SpeciesId } from "../../../core/enums/species-id";
import { globalScene } from "../../../core/global-scene";
import { randSeedInt } from "../../../core/random";
import { getCritterSpecies } from "../../../data/species/all-species";
import { speciesStarterCosts } from "../../../data/starters/starter-costs";
import type { EnemyCritter } from "../../../field/enemy-critter";
import { PlayerCritter } from "../../../field/player-critter";
import { CritterData } from "../../../save/critter-data";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { transitionMysteryEncounterIntroVisuals } from "../../intro/appearance";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { MoneyRequirement } from "../../requirements/scene";
import { EncounterTexts, showEncounterDialogue } from "../../texts";
import { catchCritter } from "../../tools/catching";
import { getIntroSpriteOf } from "../../tools/guard";
import { getRandomOrdinaryStarter } from "../../tools/rare-species";
import { updatePlayerMoney } from "../../tools/rewards";

const texts = new EncounterTexts("theCritterSalesman");

interface Notes {
  price: number;
  critter: CritterData;
}

/** As a multiple of the wave's money: for a shiny creature, or one of starter cost 5. */
const TOP_PRICE = 4;
const LEVEL = 5;
const HIDDEN_ABILITY_INDEX = 2;
/** How often a species without a hidden ability is drawn again. */
const REDRAWS = 5;
const FLAPSY_ODDS = 100;

/** He sells a young creature with its hidden ability or, now and then, a shiny one. */
const theCritterSalesman = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.THE_CRITTER_SALESMAN)
  .withEncounterTier(MysteryEncounterTier.ULTRA)
  .withSceneWaveRangeRequirement(1, 180)
  .withSceneRequirement(new MoneyRequirement(0, TOP_PRICE))
  .withAutoHideIntroVisuals(false)
  .withIntroSpriteConfigs([{ spriteKey: "critter_salesman", fileRoot: "mystery-encounters", hasShadow: true }])
  .withOnInit(setOutWares)
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro"), texts.said("intro_dialogue")])
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DISABLED_OR_DEFAULT)
      .withHasBestiaryProgress(true)
      .withSceneMoneyRequirement(0, TOP_PRICE)
      .withDialogue(texts.option(1, texts.told("option.1.selected_message")))
      .withOptionPhase(buy)
      .build(),
  )
  .withSimpleOption(texts.option(2, texts.told("option.2.selected")), () => leaveEncounterWithoutBattle(true))
  .build();
registerEncounter(theCritterSalesman);

function setOutWares(): void {
  const encounter = getEncounter<Notes>();
  const offer = rollOffer();
  const cost = speciesStarterCosts[offer.species.speciesId]!;
  const price = globalScene.getWaveMoneyAmount(offer.shiny ? TOP_PRICE : (TOP_PRICE * Math.max(cost, 2.5)) / 5);
  const suffix = offer.shiny ? "_shiny" : "";
  encounter.dialogue.encounterOptionsDialogue!.description = texts.key(`description${suffix}`);
  encounter.options[0]!.dialogue!.buttonTooltip = texts.key(`option.1.tooltip${suffix}`);
  encounter.spriteConfigs.push(getIntroSpriteOf(offer));
  encounter.setDialogueToken("purchaseCritter", offer.getNameToRender());
  encounter.setDialogueToken("price", String(price));
  encounter.misc = { price, critter: Object.assign(new CritterData(offer), { player: false }) };
  offer.destroy();
}

function rollOffer(): PlayerCritter {
  let species = getRandomOrdinaryStarter();
  for (let i = 0; i < REDRAWS && !species.abilityHidden; i++) {
    species = getRandomOrdinaryStarter();
  }
  const offer =
    randSeedInt(FLAPSY_ODDS) === 0 || !species.abilityHidden
      ? new PlayerCritter(getCritterSpecies(SpeciesId.FLAPSY)!, LEVEL, {
          abilityIndex: HIDDEN_ABILITY_INDEX,
          formIndex: 0,
          shiny: true,
        })
      : new PlayerCritter(species, LEVEL, { abilityIndex: HIDDEN_ABILITY_INDEX });
  offer.generateAndPopulateMoveset();
  if (offer.shiny) {
    offer.abilityIndex = 0;
  }
  // In a run where all are born fused, the ability is the second half's.
  offer.fusionAbilityIndex = offer.abilityIndex;
  offer.calculateStats();
  return offer;
}

async function buy(): Promise<void> {
  const { price, critter } = getEncounter<Notes>().misc;
  updatePlayerMoney(-price, { showMessage: false });
  await showEncounterDialogue(texts.key("option.1.selected_dialogue"), texts.key("speaker"));
  await transitionMysteryEncounterIntroVisuals();
  await catchCritter(critter.toCritter() as EnemyCritter, null, SnareballType.SNAREBALL, { isObtain: true });
  leaveEncounterWithoutBattle(true);
}
