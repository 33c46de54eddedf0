import { tell } from "../../../battle/moments";
import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { ModifierTier } from "../../../core/enums/item";
import { ChallengeId } from "../../../core/enums/run";
import { PlayerGender } from "../../../core/enums/settings";
import { PartyMemberStrength } from "../../../core/enums/trainer";
import { TrainerType } from "../../../core/enums/trainer-type";
import { globalScene } from "../../../core/global-scene";
import { randSeedItem } from "../../../core/random";
import { getLevelTotalExp } from "../../../core/rules/growth";
import type { CritterHeldItemModifier } from "../../../items/held-item";
import type { HeldModifierConfig } from "../../../items/held-item-config";
import { modifierTypes } from "../../../items/modifier-types";
import { CritterData } from "../../../save/critter-data";
import { TrainerPartyTemplate } from "../../../trainers/party-templates";
import { trainerConfigs } from "../../../trainers/trainer-configs";
import type { EnemyCritterConfig } from "../../battle/enemy-config";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { initBattleWithEnemyConfig } from "../../battle/set-up";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { doShowDreamBackground, DREAM_FADE_MS, playTransformations } from "../../shows/dream";
import type { Stage } from "../../shows/stage";
import { EncounterTexts, showEncounterText } from "../../texts";
import {
  generateOldGateau,
  getTeamTransformations,
  postProcessTransformedCritter,
  STRONG_TOTAL,
  type Transformation,
} from "../../tools/dream-team";
import { handOver } from "../../tools/items";
import { applyModifierTypeToPlayerCritter } from "../../tools/party";
import { setEncounterRewards } from "../../tools/rewards";

const texts = new EncounterTexts("weirdDream");

interface Notes {
  teamTransformations: Transformation[];
  /** These two from the moment the player lies down. */
  stage: Stage;
  loadAssets: Promise<void>[];
}

const MUSIC = "mystery_encounter_weird_dream";
const LEVEL_PERCENT_KEPT = 90;

/** The whole party turns into other, stronger species; or the player fights that party; or all lose levels. */
const weirdDream = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.WEIRD_DREAM)
  .withEncounterTier(MysteryEncounterTier.OUTLAW)
  .withSceneWaveRangeRequirement(30, 140)
  .withDisallowedChallenges(ChallengeId.SINGLE_TYPE, ChallengeId.SINGLE_GENERATION, ChallengeId.SAME_CRITTER)
  .withIntroSpriteConfigs([
    { spriteKey: "weird_dream_woman", fileRoot: "mystery-encounters", hasShadow: true, x: 4, y: 11, yShadow: 6 },
  ])
  .withOnInit(() => {
    globalScene.loadBgm(MUSIC);
    getEncounter().misc = { teamTransformations: getTeamTransformations() };
  })
  .withOnVisualsStart(() => globalScene.fadeAndSwitchBgm(MUSIC))
  .withStartOnParty()
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro"), texts.said("intro_dialogue")])
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DEFAULT)
      .withHasBestiaryProgress(true)
      .withDialogue(texts.option(1, texts.told("option.1.selected")))
      .withPreOptionPhase(fallAsleep)
      .withOptionPhase(dream)
      .build(),
  )
  .withSimpleOption(texts.option(2, texts.told("option.2.selected")), fightFutureSelf)
  .withSimpleOption(texts.option(3, texts.told("option.3.selected")), walkAway)
  .build();
registerEncounter(weirdDream);

function fallAsleep(): void {
  const notes = getEncounter<Notes>().misc;
  notes.stage = doShowDreamBackground(1000);
  notes.loadAssets = notes.teamTransformations.map(({ previousCritter, newCritter }) => {
    tell("creatureMade", { critter: newCritter });
    newCritter.init();
    globalScene.removeCritterFromPlayerParty(previousCritter, false);
    globalScene.party.push(newCritter.setVisible(false));
    return newCritter.loadAssets();
  });
}

async function dream(): Promise<void> {
  const { teamTransformations, stage, loadAssets } = getEncounter<Notes>().misc;
  const reading = showEncounterText(texts.key("option.1.cutscene"));
  await Promise.all(loadAssets);
  await playTransformations(stage, teamTransformations);
  await reading;
  await Promise.all([stage.fadeOut(DREAM_FADE_MS), showEncounterText(texts.key("option.1.dream_complete"))]);
  await doNewTeamPostProcess(teamTransformations);
  const { MEMORY_MUSHROOM, OUTLAW_BALL, MINT } = modifierTypes;
  setEncounterRewards({
    guaranteedModifierTypeFuncs: [MEMORY_MUSHROOM, OUTLAW_BALL, MINT, MINT, MINT],
    fillRemaining: false,
  });
  leaveEncounterWithoutBattle(true);
}

async function doNewTeamPostProcess(transformations: Transformation[]): Promise<void> {
  let hasNewStarter = false;
  for (const transformation of transformations) {
    const { previousCritter, newCritter, heldItems } = transformation;
    hasNewStarter = (await postProcessTransformedCritter(transformation)) || hasNewStarter;
    previousCritter.destroy();
    handOver(heldItems, newCritter);
    const gateau = generateOldGateau(newCritter);
    if (gateau) {
      applyModifierTypeToPlayerCritter(newCritter, gateau);
    }
  }
  // It works out everybody's stats and refreshes their panels.
  globalScene.updateModifiers(true, { instant: true });
  unlockSomePassive();
  if (hasNewStarter) {
    globalScene.playSound("level_up_fanfare");
  }
  // For the moves that they have now.
  await Promise.all(globalScene.party.map((member) => member.loadAssets()));
}

function unlockSomePassive(): void {
  const locked = globalScene.party.filter((member) => !member.hasPassive() && !member.customCritterData.isGuest);
  if (locked.length > 0) {
    const lucky = randSeedItem(locked);
    lucky.passive = true;
    void lucky.updateInfo(true);
  }
}

async function fightFutureSelf(): Promise<void> {
  const { teamTransformations } = getEncounter<Notes>().misc;
  const critterConfigs = await Promise.all(teamTransformations.map(getFutureMember));
  const female = globalScene.gameData.gender === PlayerGender.FEMALE;
  const trainerConfig = trainerConfigs[female ? TrainerType.FUTURE_SELF_F : TrainerType.FUTURE_SELF_M]!.clone();
  trainerConfig.setPartyTemplates(new TrainerPartyTemplate(critterConfigs.length, PartyMemberStrength.STRONG));
  const { OUTLAW, ULTRA, GREAT } = ModifierTier;
  const guaranteedModifierTiers = [OUTLAW, OUTLAW, ULTRA, ULTRA, GREAT, GREAT];
  setEncounterRewards({ guaranteedModifierTiers, fillRemaining: false }, [], unlockSomePassive);
  await showEncounterText(texts.key("option.2.selected_2"));
  await initBattleWithEnemyConfig({ trainerConfig, critterConfigs, female });
}

async function getFutureMember(transformation: Transformation): Promise<EnemyCritterConfig> {
  await postProcessTransformedCritter(transformation, true);
  const { newCritter, heldItems } = transformation;
  const gateau = generateOldGateau(newCritter);
  const items: HeldModifierConfig[] = [
    ...heldItems.map((item) => ({ modifier: item.clone() as CritterHeldItemModifier, stackCount: item.stackCount })),
    ...(gateau ? [{ modifier: gateau }] : []),
  ];
  return {
    species: newCritter.species,
    level: newCritter.level,
    isBoss: newCritter.getSpeciesForm().baseTotal > STRONG_TOTAL,
    dataSource: Object.assign(new CritterData(newCritter), { player: false }),
    modifierConfigs: items.map((item) => ({ ...item, isTransferable: false })),
  };
}

function walkAway(): void {
  for (const member of globalScene.party) {
    member.level = Math.max(Math.ceil((member.level * LEVEL_PERCENT_KEPT) / 100), 1);
    member.exp = getLevelTotalExp(member.level, member.species.growthRate);
    member.levelExp = 0;
    member.calculateStats();
    // Merely updated, the panel would count up to a level that is lower than its own.
    member.getBattleInfo()?.initInfo(member);
  }
  leaveEncounterWithoutBattle(true);
}
