import { BattlerIndex } from "../../../core/enums/battle";
import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { SnareballType } from "../../../core/enums/item";
import { TrainerSlot } from "../../../core/enums/trainer";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { randSeedInt } from "../../../core/random";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { getCritterSpecies } from "../../../data/species/all-species";
import type { EnemyCritter } from "../../../field/enemy-critter";
import { initSubsequentOptionSelect, leaveEncounterWithoutBattle } from "../../battle/flow";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { transitionMysteryEncounterIntroVisuals } from "../../intro/appearance";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { MoneyRequirement } from "../../requirements/scene";
import { loadSafariThrows, throwBait, throwMud } from "../../shows/safari-throws";
import { EncounterTexts, getEncounterText, queueEncounterMessage, showEncounterText } from "../../texts";
import { doCritterFlee, doPlayerFlee, trainerThrowSnareball } from "../../tools/catching";
import { getRandomOrdinaryStarter } from "../../tools/rare-species";
import { updatePlayerMoney } from "../../tools/rewards";
import { rollHiddenAbility } from "../../tools/species";

const texts = new EncounterTexts("safariZone");

interface Notes {
  /** Those that are still to come. */
  safariCritterRemaining: number;
  critter: EnemyCritter;
  catchStage: number;
  fleeStage: number;
}

/** As a multiple of the wave's money. */
const PRICE = 2;
const CREATURES = 3;
const MAX_STAGE = 6;
/** Out of 10: how often bait and mud have their drawback. */
const DRAWBACK_CHANCE = 8;
const HIDDEN_ABILITY_ODDS = 256;
const READING_MS = 1000;

/** For a fee, three wild creatures in a row, to be caught with balls, bait and mud and without a battle. */
const safariZone = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.SAFARI_ZONE)
  .withEncounterTier(MysteryEncounterTier.GREAT)
  .withSceneWaveRangeRequirement(1, 180)
  .withSceneRequirement(new MoneyRequirement(0, PRICE))
  .withAutoHideIntroVisuals(false)
  .withIntroSpriteConfigs([
    { spriteKey: "safari_zone", fileRoot: "mystery-encounters", x: 4, y: 6, disableAnimation: true },
  ])
  .withOnInit(() => getEncounter().setDialogueToken("numEncounters", String(CREATURES)))
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro")])
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DISABLED_OR_DEFAULT)
      .withSceneMoneyRequirement(0, PRICE)
      .withDialogue(texts.option(1, texts.told("option.1.selected")))
      .withOptionPhase(enter)
      .build(),
  )
  .withSimpleOption(texts.option(2, texts.told("option.2.selected")), () => leaveEncounterWithoutBattle(true))
  .build();
registerEncounter(safariZone);

const SAFARI_OPTIONS = [tryBall, tryBait, tryMud, moveOn].map((act, cursor) =>
  MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DEFAULT)
    .withDialogue({
      buttonLabel: texts.key(`safari.${cursor + 1}.label`),
      buttonTooltip: texts.key(`safari.${cursor + 1}.tooltip`),
      selected: act === moveOn ? [] : [texts.told(`safari.${cursor + 1}.selected`)],
    })
    .withOptionPhase(() => act(getEncounter<Notes>().misc, cursor))
    .build(),
);

async function enter(): Promise<void> {
  const encounter = getEncounter();
  encounter.continuousEncounter = true;
  encounter.misc = { safariCritterRemaining: CREATURES };
  updatePlayerMoney(-globalScene.getWaveMoneyAmount(PRICE));
  await Promise.all([loadSafariThrows(), transitionMysteryEncounterIntroVisuals()]);
  await meetNext(0);
}

async function tryBall({ critter, catchStage }: Notes, cursor: number): Promise<void> {
  await ((await throwSnareball(critter, catchStage)) ? meetNext(cursor) : doEndTurn(cursor));
}

async function tryBait({ critter }: Notes, cursor: number): Promise<void> {
  tryChangeStage("catchStage", 2);
  const isWarier = tryChangeStage("fleeStage", 1, DRAWBACK_CHANCE);
  await throwBait(critter);
  await showEncounterText(texts.key(isWarier ? "safari.eating" : "safari.busy_eating"), {
    callbackDelay: READING_MS,
    prompt: false,
  });
  await doEndTurn(cursor);
}

async function tryMud({ critter }: Notes, cursor: number): Promise<void> {
  tryChangeStage("fleeStage", -2);
  const isWilder = tryChangeStage("catchStage", -1, DRAWBACK_CHANCE);
  await throwMud(critter);
  await showEncounterText(texts.key(isWilder ? "safari.angry" : "safari.beside_itself_angry"), {
    callbackDelay: READING_MS,
    prompt: false,
  });
  await doEndTurn(cursor);
}

async function moveOn({ critter }: Notes, cursor: number): Promise<void> {
  await doPlayerFlee(critter);
  await meetNext(cursor);
}

/** False when the chance, out of 10, was missed; not when the stage was at its limit. */
function tryChangeStage(stage: "catchStage" | "fleeStage", change: number, chance?: number): boolean {
  if (chance !== undefined && randSeedInt(10) >= chance) {
    return false;
  }
  const notes = getEncounter<Notes>().misc;
  notes[stage] = Math.min(Math.max(notes[stage] + change, -MAX_STAGE), MAX_STAGE);
  return true;
}

function getStageFactor(stage: number): number {
  return (2 + Math.max(stage, 0)) / (2 - Math.min(stage, 0));
}

function throwSnareball(critter: EnemyCritter, catchStage: number): Promise<boolean> {
  const rate = Math.round(critter.species.catchRate * 1.5 * getStageFactor(catchStage));
  return trainerThrowSnareball(critter, SnareballType.SNAREBALL, Math.round(1_048_560 / (16_711_680 / rate) ** 0.25));
}

function isCritterFlee({ species }: EnemyCritter, fleeStage: number): boolean {
  return randSeedInt(256) < ((255 ** 2 - species.catchRate ** 2) / 255 / 2) * getStageFactor(fleeStage);
}

async function doEndTurn(cursor: number): Promise<void> {
  const { critter, fleeStage } = getEncounter<Notes>().misc;
  globalScene.currentBattle!.enemyParty.splice(1).forEach((earlier) => earlier.destroy());
  if (isCritterFlee(critter, fleeStage)) {
    await doCritterFlee(critter);
    await meetNext(cursor);
  } else {
    globalScene.queueMessage(getEncounterText(texts.key("safari.watching")), { callbackDelay: READING_MS });
    offerSafariOptions(cursor);
  }
}

/** After the last one, the safari is over. */
async function meetNext(cursor: number): Promise<void> {
  const encounter = getEncounter<Notes>();
  if (encounter.misc.safariCritterRemaining > 0) {
    await summonSafariCritter();
    offerSafariOptions(cursor);
  } else {
    encounter.continuousEncounter = false;
    leaveEncounterWithoutBattle(true);
  }
}

function offerSafariOptions(startingCursorIndex: number): void {
  initSubsequentOptionSelect({ overrideOptions: SAFARI_OPTIONS, hideDescription: true, startingCursorIndex });
}

async function summonSafariCritter(): Promise<void> {
  const encounter = getEncounter<Notes>();
  const { enemyParty, waveIndex } = globalScene.currentBattle!;
  const remaining = encounter.misc.safariCritterRemaining;
  encounter.setDialogueToken("remainingCount", String(remaining));
  queueEncounterMessage(texts.key("safari.remaining_count"));
  globalScene.executeWithSeedOffset(() => enemyParty.unshift(rollSafariCritter()), waveIndex * 1000 * remaining);
  const critter = enemyParty[0]!;
  globalScene.gameData.setCritterSeen(critter, true);
  await critter.loadAssets();

  encounter.misc = { safariCritterRemaining: remaining - 1, critter, catchStage: 0, fleeStage: 0 };
  encounter.setDialogueToken("critterName", getCritterNameWithAffix(critter));
  globalScene.unshiftPhase(phases.create("SummonPhase", 0, false));
  if (globalScene.getModifiers("IvScannerModifier").length > 0) {
    globalScene.pushPhase(phases.create("ScanIvsPhase", BattlerIndex.ENEMY));
  }
}

/** With a second chance of being shiny, and of having its hidden ability. */
function rollSafariCritter(): EnemyCritter {
  const starter = getRandomOrdinaryStarter();
  const level = globalScene.currentBattle!.getLevelForWave();
  const species = getCritterSpecies(
    starter.getWildSpeciesForLevel(level, { allowEvolving: true, gameMode: globalScene.gameMode }),
  )!;
  const critter = globalScene.addEnemyCritter(species, level, TrainerSlot.NONE);
  if (!critter.shiny) {
    critter.trySetShinySeed();
  }
  rollHiddenAbility(critter, HIDDEN_ABILITY_ODDS);
  critter.calculateStats();
  return critter;
}
