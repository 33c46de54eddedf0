import { allAbilities } from "../../../abilities/ability";
import { refuseLoss } from "../../../battle/line-up";
import { getEnumValues } from "../../../core/enumerations";
import { AbilityAttr, Nature } from "../../../core/enums/creature";
import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { globalScene } from "../../../core/global-scene";
import { randSeedShuffle } from "../../../core/random";
import { getNatureName } from "../../../core/rules/natures";
import { BEST_IV, getStatKey, PERMANENT_STATS } from "../../../core/rules/stats";
import { t } from "../../../core/text/i18n";
import type { CritterSpecies } from "../../../data/species/critter-species";
import { speciesStarterCosts } from "../../../data/starters/starter-costs";
import { applyAbilityOverrideToCritter } from "../../../field/critter/abilities";
import type { PlayerCritter } from "../../../field/player-critter";
import { bequeath } from "../../../items/bequeath";
import type { CritterHeldItemModifier } from "../../../items/held-item";
import { onlyIf } from "../../../items/kinds/bases";
import { CritterData } from "../../../save/critter-data";
import type { OptionSelectItem } from "../../../ui/options/option-select-item";
import type { EnemyPartyConfig } from "../../battle/enemy-config";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { initBattleWithEnemyConfig } from "../../battle/set-up";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import type { MysteryEncounterOption } from "../../option";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { EncounterTexts, queueEncounterMessage, showEncounterText } from "../../texts";
import { setEncounterRewards } from "../../tools/rewards";
import { isCritterValidForEncounterOptionSelection, selectCritterForOption } from "../../tools/selection";
import { returnSetAsideMembers, setAsideMembers } from "../../tools/set-aside-members";

const texts = new EncounterTexts("trainingSession");

interface Notes {
  playerCritter: PlayerCritter;
  chosenNature?: Nature;
  abilityIndex?: number;
}

interface Course {
  /** The trainee has 2 boss segments, and one more for every so many waves. */
  wavesPerSegment: number;
  maxSegments: number;
  /** What there is to choose from, once the trainee is known. */
  listGoals?: (trainee: PlayerCritter) => OptionSelectItem[];
  /** Whom it would do no good is refused. */
  isUseful?: (trainee: PlayerCritter) => boolean;
  train: (notes: Notes) => void;
}

/** A member fights the rest of the party, and comes back with better IVs, another nature or another ability. */
const trainingSession = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.TRAINING_SESSION)
  .withEncounterTier(MysteryEncounterTier.ULTRA)
  .withSceneWaveRangeRequirement(1, 180)
  .withScenePartySizeRequirement(2, 6, true)
  .withFleeAllowed(false)
  .withHideWildIntroMessage(true)
  .withPreventGameStatsUpdates(true)
  .withIntroSpriteConfigs([
    {
      spriteKey: "training_session_gear",
      fileRoot: "mystery-encounters",
      hasShadow: true,
      x: 5,
      y: 6,
      yShadow: -2,
      disableAnimation: true,
    },
  ])
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro")])
  .withOption(courseOption(1, { wavesPerSegment: 50, maxSegments: 5, train: trainIvs }))
  .withOption(courseOption(2, { wavesPerSegment: 40, maxSegments: 6, listGoals: listNatures, train: trainNature }))
  .withOption(
    courseOption(3, {
      wavesPerSegment: 30,
      maxSegments: 6,
      listGoals: listAbilities,
      isUseful: hasOtherAbility,
      train: trainAbility,
    }),
  )
  .withSimpleOption(texts.option(4, texts.told("option.4.selected")), () => leaveEncounterWithoutBattle(true))
  .build();
registerEncounter(trainingSession);

function courseOption(number: number, course: Course): MysteryEncounterOption {
  return MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DEFAULT)
    .withHasBestiaryProgress(true)
    .withDialogue({
      ...texts.option(number, texts.told("option.selected")),
      secondOptionPrompt: course.listGoals && texts.key(`option.${number}.select_prompt`),
    })
    .withPreOptionPhase(() => enrol(course))
    .withOptionPhase(() => spar(course, texts.key(`option.${number}.finished`)))
    .build();
}

function enrol({ listGoals, isUseful = () => true }: Course): Promise<boolean> {
  return selectCritterForOption(
    (playerCritter) => {
      getEncounter<Notes>().misc = { playerCritter };
      return listGoals?.(playerCritter);
    },
    undefined,
    (critter) =>
      isCritterValidForEncounterOptionSelection(critter, texts.key("invalid_selection")) ??
      onlyIf(isUseful)(critter) ??
      refuseLoss([critter]),
  );
}

async function spar({ wavesPerSegment, maxSegments, train }: Course, finishedKey: string): Promise<void> {
  const notes = getEncounter<Notes>().misc;
  const segments = Math.min(2 + Math.floor(globalScene.currentBattle!.waveIndex / wavesPerSegment), maxSegments);
  const config = getEnemyConfig(notes.playerCritter, segments);
  setAsideMembers([notes.playerCritter]);
  // If it beats them all, the run is noted with the whole party.
  getEncounter().onGameOver = () => (returnSetAsideMembers(), true);
  let snatched: CritterHeldItemModifier[] = [];
  // Its own items are no loot, so these are all the party's.
  getEncounter().onVictory = () => (snatched = globalScene.currentBattle!.postBattleLoot.splice(0));
  setEncounterRewards({ fillRemaining: true }, [], () => {
    // Back first: its stats are worked out with the items it holds.
    returnSetAsideMembers();
    // With the trainee, who has come back last; what it has no room for goes to the others.
    snatched.forEach((item) => bequeath(item, globalScene.party.toReversed()));
    globalScene.updateModifiers(true);
    train(notes);
    queueEncounterMessage(finishedKey);
  });
  await initBattleWithEnemyConfig(config);
}

function getEnemyConfig(trainee: PlayerCritter, bossSegments: number): EnemyPartyConfig {
  trainee.resetSummonData();
  const { species, formIndex, level } = trainee;
  const modifierConfigs = trainee.getHeldItems().map((item) => ({
    modifier: item.clone() as CritterHeldItemModifier,
    stackCount: item.stackCount,
    isTransferable: false,
  }));
  const dataSource = new CritterData(trainee);
  return { critterConfigs: [{ species, formIndex, level, dataSource, isBoss: true, bossSegments, modifierConfigs }] };
}

/** The lower it is, the more it gains. */
export function getTrainedIv(iv: number): number {
  const nudge = iv <= 21 && iv % 5 === 1 ? 1 : 0;
  const gain = iv <= 10 ? 10 : iv <= 20 ? 5 : 3;
  return Math.min(iv + nudge + gain, BEST_IV);
}

function trainIvs({ playerCritter }: Notes): void {
  const { ivs, species } = playerCritter;
  let open = PERMANENT_STATS.filter((stat) => ivs[stat]! < BEST_IV);
  const canGain = open.length > 0;
  for (const token of ["stat1", "stat2"]) {
    open = randSeedShuffle(open);
    const stat = open.pop();
    getEncounter().setDialogueToken(token, stat === undefined ? "-" : t(getStatKey(stat)));
    if (stat !== undefined) {
      ivs[stat] = getTrainedIv(ivs[stat]!);
    }
  }
  if (canGain) {
    globalScene.gameData.updateSpeciesBestiaryIvs(species.getRootSpeciesId(), ivs);
    recordProgress(playerCritter);
  }
}

function listNatures(): OptionSelectItem[] {
  const encounter = getEncounter<Notes>();
  return getEnumValues(Nature).map((nature) => ({
    label: getNatureName(nature, { includeStatEffects: true, forStarterSelect: true, ignoreBBCode: true }),
    handler: () => {
      encounter.misc.chosenNature = nature;
      encounter.setDialogueToken("nature", getNatureName(nature));
      return true;
    },
  }));
}

function trainNature({ playerCritter, chosenNature }: Notes): void {
  playerCritter.setCustomNature(chosenNature!);
  globalScene.gameData.unlockSpeciesNature(playerCritter.species, chosenNature!);
}

/** Other than the one it has. */
function listAbilities(trainee: PlayerCritter): OptionSelectItem[] {
  const encounter = getEncounter<Notes>();
  const form = trainee.isFusion() ? trainee.getFusionSpeciesForm()! : trainee.getSpeciesForm();
  return Array.from({ length: form.getAbilityCount() }, (_, index) => allAbilities[form.getAbility(index)]!)
    .map(({ name, description }, index) => ({
      label: name,
      onHover: () => void showEncounterText(description, { delay: 0, prompt: false }),
      handler: () => {
        encounter.misc.abilityIndex = index;
        encounter.setDialogueToken("ability", name);
        return true;
      },
    }))
    .filter((row, index, rows) => rows.findIndex(({ label }) => label === row.label) === index)
    .filter(({ label }) => label !== trainee.getAbility(true).name);
}

function hasOtherAbility(trainee: PlayerCritter): boolean {
  return listAbilities(trainee).length > 0;
}

function trainAbility({ playerCritter, abilityIndex }: Notes): void {
  if (playerCritter.isFusion()) {
    playerCritter.fusionAbilityIndex = abilityIndex!;
    unlockAbility(playerCritter.fusionSpecies!, abilityIndex!);
  } else {
    playerCritter.abilityIndex = abilityIndex!;
  }
  // One that it was given would still win over it.
  applyAbilityOverrideToCritter(playerCritter, -1);
  recordProgress(playerCritter);
}

/** For the second half of a fused creature, which the record of a catch passes over. */
function unlockAbility(species: CritterSpecies, index: number): void {
  const { bestiaryData, starterData } = globalScene.gameData;
  const root = species.getRootSpeciesId();
  if (root in speciesStarterCosts && bestiaryData[root]!.caughtAttr) {
    starterData[root]!.abilityAttr |= index === 1 && !species.ability2 ? AbilityAttr.ABILITY_HIDDEN : 1 << index;
  }
}

function recordProgress(trainee: PlayerCritter): void {
  trainee.calculateStats();
  void globalScene.gameData.setCritterCaught(trainee, { incrementCount: false, showMessage: false });
}
