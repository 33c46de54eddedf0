import { Nature } from "../../../core/enums/creature";
import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { SpeciesId } from "../../../core/enums/species-id";
import { TrainerSlot } from "../../../core/enums/trainer";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { tween } from "../../../core/rendering/tween";
import { t } from "../../../core/text/i18n";
import { getCritterSpecies } from "../../../data/species/all-species";
import type { EnemyCritter } from "../../../field/enemy-critter";
import type { PlayerCritter } from "../../../field/player-critter";
import { type ModifierTypeId, modifierTypes } from "../../../items/modifier-types";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { dismissEnemies } from "../../battle/set-up";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { transitionMysteryEncounterIntroVisuals } from "../../intro/appearance";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { MoneyRequirement } from "../../requirements/scene";
import { EncounterTexts, queueEncounterMessage, showEncounterText } from "../../texts";
import { moveToFront } from "../../tools/party";
import { setEncounterRewards, updatePlayerMoney } from "../../tools/rewards";
import { isCritterValidForEncounterOptionSelection, selectCritterForOption } from "../../tools/selection";

const texts = new EncounterTexts("funAndGames");

interface Notes {
  playerCritter: PlayerCritter;
  turnsRemaining: number;
}

/** As a multiple of the wave's money. */
const FEE = 1.5;
const TURNS = 3;
const MUSIC = "mystery_encounter_fun_and_games";

// oxfmt-ignore
const PRIZES: [belowHpRatio: number, text: string, prize?: ModifierTypeId][] = [
  [0.03,     "best_result",  "MULTI_LENS"],
  [0.15,     "great_result", "SCOPE_LENS"],
  [0.33,     "good_result",  "WIDE_LENS"],
  [Infinity, "bad_result"],
];

/** Three turns against a Drunvel that never hits back: the less HP it has left, the better, as long as it has any. */
const funAndGames = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.FUN_AND_GAMES)
  .withEncounterTier(MysteryEncounterTier.GREAT)
  .withSceneWaveRangeRequirement(1, 180)
  .withSceneRequirement(new MoneyRequirement(0, FEE))
  .withAutoHideIntroVisuals(false)
  .withSkipEnemyBattleTurns(true)
  .withSkipToFightInput(true)
  .withFleeAllowed(false)
  .withIntroSpriteConfigs([
    { spriteKey: "fun_and_games_game", fileRoot: "mystery-encounters", disableAnimation: true, x: 0, y: 6 },
    { spriteKey: "fun_and_games_drunvel", fileRoot: "mystery-encounters", hasShadow: true, x: -28, y: 6, yShadow: 6 },
    { spriteKey: "fun_and_games_man", fileRoot: "mystery-encounters", hasShadow: true, x: 40, y: 6, yShadow: 6 },
  ])
  .withOnInit(() => {
    globalScene.loadBgm(MUSIC);
    getEncounter().setDialogueToken("drunvelName", getCritterSpecies(SpeciesId.DRUNVEL)!.getName());
  })
  .withOnVisualsStart(() => globalScene.fadeAndSwitchBgm(MUSIC))
  .withTexts(texts)
  .withIntroDialogue([texts.said("intro_dialogue")])
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DISABLED_OR_DEFAULT)
      .withSceneMoneyRequirement(0, FEE)
      .withDialogue(texts.option(1, texts.told("option.1.selected")))
      .withPreOptionPhase(() =>
        selectCritterForOption(
          (playerCritter) => void (getEncounter<Notes>().misc = { playerCritter, turnsRemaining: TURNS }),
          undefined,
          (critter) => isCritterValidForEncounterOptionSelection(critter, texts.key("invalid_selection")),
        ),
      )
      .withOptionPhase(play)
      .build(),
  )
  .withSimpleOption(texts.option(2, texts.told("option.2.selected")), async () => {
    await transitionMysteryEncounterIntroVisuals();
    leaveEncounterWithoutBattle(true);
  })
  .build();
registerEncounter(funAndGames);

function payFee(): number {
  const amount = globalScene.getWaveMoneyAmount(FEE);
  updatePlayerMoney(-amount, { showMessage: false });
  return amount;
}

/** Once the player's creature is out nothing more is queued, and so the turns begin. */
async function play(): Promise<void> {
  const encounter = getEncounter<Notes>();
  const { playerCritter } = encounter.misc;
  const target = createTarget(playerCritter.level);
  await showEncounterText(t("mysteryEncounterMessages:paid_money", { amount: payFee() }));
  encounter.onTurnStart = handleNextTurn;
  encounter.doContinueEncounter = handleLoseMinigame;
  await Promise.all([hideShowmanIntroSprite(), target.loadAssets()]);
  showDrunvelHealthBar(target);
  moveToFront(playerCritter);
  globalScene.pushPhase(phases.create("SummonPhase", 0));
}

/** It takes the hits unseen, behind the Drunvel of the cast. */
function createTarget(level: number): EnemyCritter {
  dismissEnemies();
  const species = getCritterSpecies(SpeciesId.DRUNVEL)!;
  const target = globalScene.addEnemyCritter(species, level, TrainerSlot.NONE, {
    shinyLock: true,
    postProcess: (critter) => {
      critter.ivs.fill(0);
      critter.nature = Nature.MILD;
    },
  });
  globalScene.currentBattle!.enemyParty = [target.setAlpha(0).setVisible(false)];
  globalScene.gameData.setCritterSeen(target, true);
  return target;
}

function hideShowmanIntroSprite(): Promise<void> {
  const [game, drunvel, showman] = getEncounter().introVisuals!.getSprites();
  const stepAside = { x: "+=16", ease: "Sine.easeInOut", duration: 750 };
  void tween({ targets: [game, drunvel], ...stepAside });
  return tween({ targets: showman, ...stepAside, y: "-=16", alpha: 0 });
}

function showDrunvelHealthBar(target: EnemyCritter): void {
  globalScene.add.existing(target);
  globalScene.field.add(target);
  target.resetSummonData();
  target.showInfo();
  target.cry();
}

function handleNextTurn(): boolean {
  const notes = getEncounter<Notes>().misc;
  const target = globalScene.getEnemyCritter();
  if (!target) {
    // It leads to the hook for a lost game.
    globalScene.pushPhase(phases.create("MysteryEncounterRewardsPhase", true));
    return true;
  }
  if (notes.turnsRemaining === 0) {
    awardPrize(target.getHpRatio(true));
    return true;
  }
  if (notes.turnsRemaining < TURNS) {
    queueEncounterMessage(texts.key("charging_continue"));
  }
  queueEncounterMessage(texts.key(`turn_remaining_${notes.turnsRemaining--}`));
  return false;
}

function awardPrize(hpRatio: number): void {
  const [, text, prize] = PRIZES.find(([below]) => hpRatio < below)!;
  if (prize) {
    setEncounterRewards({ guaranteedModifierTypeFuncs: [modifierTypes[prize]], fillRemaining: false });
  }
  endGame(!prize);
  queueEncounterMessage(texts.key("end_game"));
  queueEncounterMessage(texts.key(text));
}

async function handleLoseMinigame(): Promise<void> {
  endGame(true);
  await Promise.all([transitionMysteryEncounterIntroVisuals(), showEncounterText(texts.key("ko"))]);
  payFee();
}

function endGame(opensShop: boolean): void {
  dismissEnemies();
  getEncounter().doContinueEncounter = undefined;
  leaveEncounterWithoutBattle(opensShop);
}
