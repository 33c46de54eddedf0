import { BattlerIndex } from "../../../core/enums/battle";
import { Nature, Stat } from "../../../core/enums/creature";
import { MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { BerryType } from "../../../core/enums/item";
import { MoveId } from "../../../core/enums/move-id";
import { SpeciesId } from "../../../core/enums/species-id";
import { globalScene } from "../../../core/global-scene";
import { getCritterSpecies } from "../../../data/species/all-species";
import { CustomCritterData } from "../../../field/custom-critter-data";
import { modifierTypes } from "../../../items/modifier-types";
import type { EnemyCritterConfig } from "../../battle/enemy-config";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { addOpeningMove, raisesStatsOnEntry } from "../../battle/opening";
import { initBattleWithEnemyConfig, loadCustomMovesForEncounter } from "../../battle/set-up";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { transitionMysteryEncounterIntroVisuals } from "../../intro/appearance";
import { registerEncounter } from "../../registry";
import { EncounterTexts, showEncounterText } from "../../texts";
import { heldBerries } from "../../tools/items";
import { modifyPlayerCritterBST } from "../../tools/party";
import { setEncounterRewards } from "../../tools/rewards";

const texts = new EncounterTexts("theStrongStuff");

const SCALE = 1.25;
/** So many members, those with the highest base stats, lose by the juice; the others gain. */
const LOSERS = 2;
const LOSS = 15;
const GAIN = 10;

/** A Fennock's juice evens out the party's base stats; to refuse it is to fight the brewer. */
const theStrongStuff = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.THE_STRONG_STUFF)
  .withEncounterTier(MysteryEncounterTier.COMMON)
  .withSceneWaveRangeRequirement(1, 180)
  .withScenePartySizeRequirement(3, 6)
  .withMaxAllowedEncounters(1)
  .withFleeAllowed(false)
  .withHideWildIntroMessage(true)
  .withAutoHideIntroVisuals(false)
  .withIntroSpriteConfigs([
    { spriteKey: "berry_juice", fileRoot: "items", isItem: true, hasShadow: true, scale: SCALE, x: -15, y: 3 },
    { species: SpeciesId.FENNOCK, hasShadow: true, repeat: true, scale: SCALE, x: 20, y: 10, yShadow: 7 },
  ])
  .withOnInit(brew)
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro")])
  .withSimpleOption(texts.option(1, texts.told("option.1.selected")), drink)
  .withSimpleOption(texts.option(2, texts.told("option.2.selected")), fight)
  .build();
registerEncounter(theStrongStuff);

function brew(): void {
  const encounter = getEncounter();
  const { SITRUS, ENIGMA, APICOT, GANLON, LUM } = BerryType;
  const fennock: EnemyCritterConfig = {
    species: getCritterSpecies(SpeciesId.FENNOCK)!,
    isBoss: true,
    bossSegments: 5,
    shiny: false,
    customCritterData: new CustomCritterData({ spriteScale: SCALE }),
    nature: Nature.BOLD,
    moveSet: [MoveId.INFESTATION, MoveId.SALT_CURE, MoveId.GASTRO_ACID, MoveId.HEAL_ORDER],
    modifierConfigs: [...[SITRUS, ENIGMA, APICOT, GANLON].map((berry) => heldBerries(berry)), heldBerries(LUM, 2)],
    ...raisesStatsOnEntry([Stat.DEF, Stat.SPDEF], 2, texts.key("option.2.stat_boost")),
  };
  encounter.enemyPartyConfigs = [{ levelAdditiveModifier: 1, disableSwitch: true, critterConfigs: [fennock] }];
  encounter.loadAssets.push(loadCustomMovesForEncounter([MoveId.GASTRO_ACID, MoveId.STEALTH_ROCK]));
  encounter.setDialogueToken("fennockName", fennock.species.getName());
  encounter.setDialogueToken("reductionValue", String(LOSS));
  encounter.setDialogueToken("increaseValue", String(GAIN));
}

async function drink(): Promise<void> {
  const encounter = getEncounter();
  globalScene.time.delayedCall(750, () => void transitionMysteryEncounterIntroVisuals({ duration: 50 }));
  const ranked = globalScene.party.toSorted((a, b) => b.getSpeciesForm().baseTotal - a.getSpeciesForm().baseTotal);
  ranked.forEach((member, rank) => {
    modifyPlayerCritterBST(member, rank < LOSERS ? -LOSS : GAIN);
    if (rank < LOSERS) {
      encounter.setDialogueToken(`highBstCritter${rank + 1}`, member.getNameToRender());
    }
  });
  await showEncounterText(texts.key("option.1.selected_2"));
  encounter.dialogue.outro = [texts.told("outro")];
  setEncounterRewards({ fillRemaining: true });
  leaveEncounterWithoutBattle(true);
}

async function fight(): Promise<void> {
  const encounter = getEncounter();
  encounter.dialogue.outro = [];
  setEncounterRewards({ guaranteedModifierTypeFuncs: [modifierTypes.SOUL_DEW], fillRemaining: true });
  addOpeningMove(BattlerIndex.ENEMY, MoveId.GASTRO_ACID, BattlerIndex.PLAYER);
  addOpeningMove(BattlerIndex.ENEMY, MoveId.STEALTH_ROCK, BattlerIndex.PLAYER);
  void transitionMysteryEncounterIntroVisuals({ duration: 500 });
  await initBattleWithEnemyConfig(encounter.enemyPartyConfigs[0]!);
}
