import { tell } from "../../../battle/moments";
import { AbilityId } from "../../../core/enums/ability-id";
import { BattlerTagType } from "../../../core/enums/battler-tag-type";
import { MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { ModifierTier } from "../../../core/enums/item";
import { SpeciesId } from "../../../core/enums/species-id";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { tween } from "../../../core/rendering/tween";
import { modifierTypes } from "../../../items/modifier-types";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { dismissEnemies, initBattleWithEnemyConfig } from "../../battle/set-up";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { transitionMysteryEncounterIntroVisuals } from "../../intro/appearance";
import { getDunmoreConfigs } from "../../parties/dunmores";
import { registerEncounter } from "../../registry";
import { EncounterTexts, showEncounterLines } from "../../texts";
import { announceItem } from "../../tools/items";
import { generateModifierType, generateSpecialOption, setEncounterRewards } from "../../tools/rewards";

const texts = new EncounterTexts("theDunmoreChallenge");

/** A family of five, one after the other, with no healing in between. */
const theDunmoreChallenge = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.THE_DUNMORE_CHALLENGE)
  .withEncounterTier(MysteryEncounterTier.OUTLAW)
  .withSceneWaveRangeRequirement(100, 180)
  .withAutoHideIntroVisuals(false)
  .withIntroSpriteConfigs([
    { spriteKey: "benno", fileRoot: "trainer", x: 16, y: -4 },
    { spriteKey: "bibi", fileRoot: "trainer", x: -14, y: -4 },
    { spriteKey: "bertram", fileRoot: "trainer", hasShadow: true, x: -32 },
    { spriteKey: "bettina", fileRoot: "trainer", hasShadow: true, x: 40 },
    { spriteKey: "betsy", fileRoot: "trainer", hasShadow: true, x: 3, y: 5, yShadow: 5 },
  ])
  .withOnInit(() => (getEncounter().enemyPartyConfigs = getDunmoreConfigs()))
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro"), texts.said("intro_dialogue")])
  .withSimpleOption(texts.option(1, texts.said("option.1.selected")), async () => {
    getEncounter().doContinueEncounter = endTrainerBattleAndShowDialogue;
    await transitionMysteryEncounterIntroVisuals({ destroy: false });
    await spawnNextTrainerOrEndEncounter();
  })
  .withSimpleOption(texts.option(2, texts.said("option.2.selected")), () => {
    globalScene.unshiftPhase(phases.create("PartyHealPhase", true));
    setEncounterRewards({ guaranteedModifierTypeFuncs: [modifierTypes.RARER_CANDY], fillRemaining: false });
    leaveEncounterWithoutBattle();
  })
  .build();
registerEncounter(theDunmoreChallenge);

function spawnNextTrainerOrEndEncounter(): Promise<void> {
  const next = getEncounter().enemyPartyConfigs.shift();
  return next ? initBattleWithEnemyConfig(next) : congratulate();
}

async function endTrainerBattleAndShowDialogue(): Promise<void> {
  const battle = globalScene.currentBattle!;
  const beaten = battle.trainer!;
  battle.trainer = null;
  if (getEncounter().enemyPartyConfigs.length > 0) {
    resetField();
  }
  const leaving = tween({ targets: beaten, x: "+=16", y: "-=16", alpha: 0, ease: "Sine.easeInOut", duration: 750 });
  await Promise.all([leaving.then(() => beaten.destroy()), spawnNextTrainerOrEndEncounter()]);
}

/** Each battle begins like a new one, but for the wounds. */
function resetField(): void {
  globalScene.arena.resetArenaEffects();
  globalScene.getPlayerField().forEach((critter, slot) => {
    critter.lapseTag(BattlerTagType.COMMANDED);
    if (critter.isOnField()) {
      globalScene.unshiftPhase(phases.create("ReturnPhase", slot));
    }
  });
  for (const member of globalScene.party) {
    if (member.hasSpecies(SpeciesId.CUBBICK) && member.hasAbility(AbilityId.ICE_FACE) && member.formIndex === 1) {
      globalScene.triggerCritterFormChange(member, "SpeciesFormChangeAbilityTrigger");
    }
    member.resetBattleData();
    tell("battleForgotten", { critter: member });
  }
  globalScene.unshiftPhase(phases.create("ShowTrainerPhase"));
}

async function congratulate(): Promise<void> {
  dismissEnemies();
  await transitionMysteryEncounterIntroVisuals({ hide: false, destroy: false });
  await showEncounterLines([texts.said("victory")]);
  const voucher = generateModifierType(modifierTypes.VOUCHER_PREMIUM)!;
  globalScene.addModifier(voucher.newModifier());
  await announceItem(voucher.name);
  await showEncounterLines([texts.said("victory_2")]);
  globalScene.ui.clearText();
  const brace = generateSpecialOption(modifierTypes.MYSTERY_ENCOUNTER_MACHO_BRACE, ModifierTier.MASTER);
  setEncounterRewards({ guaranteedModifierTypeOptions: [brace], fillRemaining: false });
  getEncounter().doContinueEncounter = undefined;
  leaveEncounterWithoutBattle();
}
