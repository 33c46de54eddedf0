import { BattlerIndex } from "../../../core/enums/battle";
import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { ModifierTier } from "../../../core/enums/item";
import { MoveId } from "../../../core/enums/move-id";
import { SpeciesId } from "../../../core/enums/species-id";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { groupDigits } from "../../../core/text/numbers";
import { untilLoaded } from "../../../core/rendering/late-atlases";
import { getCritterSpecies } from "../../../data/species/all-species";
import { modifierTypes } from "../../../items/modifier-types";
import type { EnemyCritterConfig } from "../../battle/enemy-config";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { addOpeningMove } from "../../battle/opening";
import { initBattleWithEnemyConfig, loadCustomMovesForEncounter } from "../../battle/set-up";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { transitionMysteryEncounterIntroVisuals } from "../../intro/appearance";
import { getSpriteKeysFromSpecies } from "../../intro/sprite-keys";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { EncounterTexts, showEncounterText } from "../../texts";
import { announceItem, giveToFirstWithRoom } from "../../tools/items";
import { generateModifierType, setEncounterRewards } from "../../tools/rewards";

const texts = new EncounterTexts("trashToTreasure");

const COLOSSIZED = 1;
const SHOP_COST_MULTIPLIER = 2.5;
const DIG_INTERVAL_MS = 700;
/** Of each item that digging turns up. */
const FINDS = 2;

/** A rubbish heap holds good items, at the price of a smell that makes shops dearer. It is also a colossal Muckram. */
const trashToTreasure = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.TRASH_TO_TREASURE)
  .withEncounterTier(MysteryEncounterTier.ULTRA)
  .withSceneWaveRangeRequirement(60, 180)
  .withMaxAllowedEncounters(1)
  .withFleeAllowed(false)
  .withAutoHideIntroVisuals(false)
  .withOnInit(pileUp)
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro")])
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DEFAULT)
      .withDialogue(texts.option(1, texts.told("option.1.selected")))
      .withPreOptionPhase(doGarbageDig)
      .withOptionPhase(dig)
      .build(),
  )
  .withSimpleOption(texts.option(2, texts.told("option.2.selected")), fight)
  .build();
registerEncounter(trashToTreasure);

function pileUp(): void {
  const encounter = getEncounter();
  const muckram: EnemyCritterConfig = {
    species: getCritterSpecies(SpeciesId.MUCKRAM)!,
    formIndex: COLOSSIZED,
    isBoss: true,
    bossSegmentModifier: 1,
    shiny: false,
    moveSet: [MoveId.PAYBACK, MoveId.GUNK_SHOT, MoveId.STOMPING_TANTRUM, MoveId.DRAIN_PUNCH],
  };
  const keys = getSpriteKeysFromSpecies(SpeciesId.MUCKRAM, false, COLOSSIZED);
  encounter.spriteConfigs = [{ ...keys, isCritter: true, disableAnimation: true, scale: 1.5, y: 8, tint: 0.4 }];
  encounter.enemyPartyConfigs = [{ levelAdditiveModifier: 0.5, disableSwitch: true, critterConfigs: [muckram] }];
  encounter.loadAssets.push(loadCustomMovesForEncounter([MoveId.TOXIC, MoveId.AMNESIA]), loadDigSounds());
  encounter.setDialogueToken("costMultiplier", groupDigits(SHOP_COST_MULTIPLIER));
}

export function loadDigSounds(): Promise<void> {
  globalScene.loadSe("VNSFX- Dig2", "battle_anims");
  globalScene.loadSe("VNSFX- Venom Drench", "battle_anims");
  return untilLoaded();
}

function squelch(): void {
  globalScene.playSound("battle_anims/VNSFX- Venom Drench", { volume: 2 });
}

function doGarbageDig(): void {
  const shovel = (): void => void globalScene.playSound("battle_anims/VNSFX- Dig2");
  shovel();
  globalScene.time.delayedCall(DIG_INTERVAL_MS, shovel);
  globalScene.time.delayedCall(DIG_INTERVAL_MS, squelch);
  globalScene.time.delayedCall(2 * DIG_INTERVAL_MS, shovel);
}

async function dig(): Promise<void> {
  await transitionMysteryEncounterIntroVisuals();
  await tryApplyDigRewardItems();
  const sludge = generateModifierType(modifierTypes.MYSTERY_ENCOUNTER_BLACK_SLUDGE, [SHOP_COST_MULTIPLIER]);
  if (sludge) {
    globalScene.addModifier(sludge.newModifier(), { instant: true });
    squelch();
    await showEncounterText(t("battle:rewardGain", { modifierName: sludge.name }));
  }
  leaveEncounterWithoutBattle(true);
}

/** The message names the full count even when nobody had room. */
async function tryApplyDigRewardItems(): Promise<void> {
  for (const kind of [modifierTypes.LEFTOVERS, modifierTypes.SHELL_BELL]) {
    const item = generateModifierType(kind)!;
    for (let i = 0; i < FINDS; i++) {
      giveToFirstWithRoom(item);
    }
    await announceItem(item.name, FINDS);
  }
}

async function fight(): Promise<void> {
  const { OUTLAW, ULTRA, GREAT } = ModifierTier;
  await globalScene.setFieldScale(0.75);
  await showEncounterText(texts.key("option.2.selected_2"));
  await transitionMysteryEncounterIntroVisuals();
  setEncounterRewards({ guaranteedModifierTiers: [OUTLAW, OUTLAW, ULTRA, GREAT], fillRemaining: true });
  addOpeningMove(BattlerIndex.ENEMY, MoveId.TOXIC, BattlerIndex.PLAYER);
  addOpeningMove(BattlerIndex.ENEMY, MoveId.AMNESIA, BattlerIndex.ENEMY);
  await initBattleWithEnemyConfig(getEncounter().enemyPartyConfigs[0]!);
}
