import { EncounterBattleAnim } from "../../../anims/battle-anim";
import { BattlerIndex } from "../../../core/enums/battle";
import { EncounterAnim } from "../../../core/enums/battle-anim";
import { Stat } from "../../../core/enums/creature";
import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { SnareballType } from "../../../core/enums/item";
import { MoveId } from "../../../core/enums/move-id";
import { SpeciesId } from "../../../core/enums/species-id";
import { TrainerSlot } from "../../../core/enums/trainer";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { getCritterSpecies } from "../../../data/species/all-species";
import { EnemyCritter } from "../../../field/enemy-critter";
import type { PlayerCritter } from "../../../field/player-critter";
import { modifierTypes } from "../../../items/modifier-types";
import { CritterData } from "../../../save/critter-data";
import { filterChallengeLegal, filterNonFainted } from "../../../ui/battle/party/filters";
import type { OptionSelectItem } from "../../../ui/options/option-select-item";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { addOpeningMove, raisesStatsOnEntry } from "../../battle/opening";
import { dismissEnemies, initBattleWithEnemyConfig, SLIDE } from "../../battle/set-up";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { transitionMysteryEncounterIntroVisuals } from "../../intro/appearance";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { MoveRequirement } from "../../requirements/critter";
import { DANCE_MOVES } from "../../requirements/groups";
import { EncounterTexts, getEncounterText } from "../../texts";
import { catchCritter } from "../../tools/catching";
import { getLeadingPlayerCritter } from "../../tools/party";
import { setEncounterRewards } from "../../tools/rewards";
import { selectCritterForOption } from "../../tools/selection";
import { BOOSTED_LEVEL_MODIFIER, getEncounterCritterLevelForWave } from "../../tools/species";
import { refuseWhoKnows, teachMove } from "../../tools/teaching";
import { BiomeId as B } from "../../../core/enums/world";

const texts = new EncounterTexts("dancingLessons");

interface Notes {
  /** The dancer on the field is only for show: the one that is fought or joins is made from this. */
  selvaneData: CritterData;
  selectedMove?: MoveId;
  /** Until its steps are done. */
  dance: Promise<void>;
}

/** Where it has its forms 1, 2 and 3. */
const HOMES_OF_FORMS = [
  [B.CONSTRUCTION_SITE, B.POWER_PLANT, B.FACTORY, B.LABORATORY, B.SLUM, B.METROPOLIS, B.DOJO],
  [B.JUNGLE, B.FAIRY_CAVE, B.MEADOW, B.PLAINS, B.GRASS, B.TALL_GRASS, B.FOREST],
  [B.RUINS, B.SWAMP, B.CAVE, B.ABYSS, B.GRAVEYARD, B.LAKE, B.TEMPLE],
];

/** A Selvane dances alone: fight it, learn its dance, or win it over with one of your own. */
const dancingLessons = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.DANCING_LESSONS)
  .withEncounterTier(MysteryEncounterTier.GREAT)
  .withSceneWaveRangeRequirement(1, 180)
  .withCatchAllowed(true)
  .withFleeAllowed(false)
  .withHideWildIntroMessage(true)
  .withAutoHideIntroVisuals(false)
  .withAnimations(EncounterAnim.DANCE)
  .withOnInit(placeDancer)
  .withOnVisualsStart(() => dance((dancer) => dancer.isShiny() && dancer.sparkle()))
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro")])
  .withSimpleOption(texts.option(1, texts.told("option.1.selected")), fight)
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DEFAULT)
      .withDialogue(texts.option(2, texts.told("option.2.selected")))
      .withPreOptionPhase(() => selectCritterForOption(takeLesson, undefined, refuseWhoKnows(MoveId.REVELATION_DANCE)))
      .withOptionPhase(async () => {
        await hideSelvaneCritter();
        leaveEncounterWithoutBattle(true);
      })
      .build(),
  )
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DISABLED_OR_SPECIAL)
      .withPrimaryCritterRequirement(new MoveRequirement(DANCE_MOVES, true))
      .withDialogue({
        ...texts.option(3, texts.told("option.3.selected")),
        disabledButtonTooltip: texts.key("option.3.disabled_tooltip"),
        secondOptionPrompt: texts.key("option.3.select_prompt"),
      })
      .withPreOptionPhase(() => selectCritterForOption(listDances, undefined, refuseNonDancers))
      .withOptionPhase(winItOver)
      .build(),
  )
  .build();
registerEncounter(dancingLessons);

function placeDancer(): void {
  const encounter = getEncounter<Notes>();
  const species = getCritterSpecies(SpeciesId.SELVANE)!;
  const level = getEncounterCritterLevelForWave(BOOSTED_LEVEL_MODIFIER);
  const model = new EnemyCritter(species, level, TrainerSlot.NONE);
  teachMove(model, MoveId.REVELATION_DANCE, 0);
  model.setForm(HOMES_OF_FORMS.findIndex((homes) => homes.includes(globalScene.arena.biomeType)) + 1);
  const selvaneData = new CritterData(model);
  model.destroy();

  // A loaded wave brings the dancer that was saved with it.
  dismissEnemies();
  const dancer = createDancer(selvaneData);
  globalScene.currentBattle!.enemyParty = [dancer];
  globalScene.field.add(dancer.setX(dancer.x - SLIDE));
  encounter.loadAssets.push(dancer.loadAssets());

  const rage = raisesStatsOnEntry([Stat.ATK, Stat.DEF, Stat.SPATK, Stat.SPDEF], 1, texts.key("option.1.boss_enraged"));
  encounter.enemyPartyConfigs = [{ critterConfigs: [{ species, dataSource: selvaneData, isBoss: true, ...rage }] }];
  encounter.misc = { selvaneData, dance: Promise.resolve() };
  encounter.setDialogueToken("selvaneName", species.getName());
}

function createDancer(data: CritterData): EnemyCritter {
  const species = getCritterSpecies(data.species)!;
  return globalScene.addEnemyCritter(species, data.level, TrainerSlot.NONE, { dataSource: data });
}

/** It begins when the last dance is over. */
function dance(afterwards?: (dancer: EnemyCritter) => unknown): void {
  const notes = getEncounter<Notes>().misc;
  const dancer = globalScene.getEnemyParty()[0]!;
  const steps = new EncounterBattleAnim(EncounterAnim.DANCE, dancer, getLeadingPlayerCritter());
  notes.dance = notes.dance
    .then(() => new Promise<void>((resolve) => steps.play(false, resolve)))
    .then(() => void afterwards?.(dancer));
}

async function hideSelvaneCritter(): Promise<void> {
  await getEncounter<Notes>().misc.dance;
  await transitionMysteryEncounterIntroVisuals();
}

async function fight(): Promise<void> {
  addOpeningMove(BattlerIndex.ENEMY, MoveId.REVELATION_DANCE, BattlerIndex.PLAYER);
  await hideSelvaneCritter();
  setEncounterRewards({ guaranteedModifierTypeFuncs: [modifierTypes.BATON], fillRemaining: true });
  await initBattleWithEnemyConfig(getEncounter().enemyPartyConfigs[0]!);
}

function takeLesson(pupil: PlayerCritter): void {
  globalScene.unshiftPhase(phases.create("LearnMovePhase", pupil, MoveId.REVELATION_DANCE));
  dance();
}

function refuseNonDancers(critter: PlayerCritter): string | null {
  const canDance = getEncounter().selectedOption!.critterMeetsPrimaryRequirements(critter);
  const refusal = canDance ? null : getEncounterText(texts.key("invalid_selection"));
  return filterChallengeLegal(critter) ?? filterNonFainted(critter) ?? refusal;
}

function listDances(partner: PlayerCritter): OptionSelectItem[] {
  const encounter = getEncounter<Notes>();
  const dances = partner.moveset.filter((slot) => slot !== null).filter(({ moveId }) => DANCE_MOVES.includes(moveId));
  return dances.map((move) => ({
    label: move.getName(),
    handler: () => {
      encounter.misc.selectedMove = move.moveId;
      encounter.setDialogueToken("selectedMove", move.getName());
      return true;
    },
  }));
}

async function winItOver(): Promise<void> {
  const { selvaneData, selectedMove } = getEncounter<Notes>().misc;
  const selvane = createDancer(selvaneData);
  selvane.passive = true;
  teachMove(selvane, selectedMove!, 3);
  await hideSelvaneCritter();
  await catchCritter(selvane, null, SnareballType.SNAREBALL, { showCatchObtainMessage: false });
  leaveEncounterWithoutBattle(true);
}
