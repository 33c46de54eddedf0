import { allAbilities } from "../../../abilities/ability";
import { EncounterBattleAnim } from "../../../anims/battle-anim";
import { BattlerIndex } from "../../../core/enums/battle";
import { EncounterAnim } from "../../../core/enums/battle-anim";
import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { MoveId } from "../../../core/enums/move-id";
import { ChallengeId } from "../../../core/enums/run";
import { SpeciesId } from "../../../core/enums/species-id";
import { TrainerType } from "../../../core/enums/trainer-type";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { randSeedInt } from "../../../core/random";
import { tween } from "../../../core/rendering/tween";
import { t } from "../../../core/text/i18n";
import { getCritterSpecies } from "../../../data/species/all-species";
import { applyAbilityOverrideToCritter } from "../../../field/critter/abilities";
import { CustomCritterData } from "../../../field/custom-critter-data";
import type { PlayerCritter } from "../../../field/player-critter";
import { onlyIf } from "../../../items/kinds/bases";
import { TrainerPartyCompoundTemplate, trainerPartyTemplates } from "../../../trainers/party-templates";
import { trainerConfigs } from "../../../trainers/trainer-configs";
import type { EnemyCritterConfig } from "../../battle/enemy-config";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { addOpeningMove } from "../../battle/opening";
import { initBattleWithEnemyConfig, loadCustomMovesForEncounter } from "../../battle/set-up";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { transitionMysteryEncounterIntroVisuals } from "../../intro/appearance";
import type { MysteryEncounterOption, OptionHook } from "../../option";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { EncounterTexts, showEncounterLines, showEncounterText } from "../../texts";
import { countStacks } from "../../tools/items";
import { getLeadingPlayerCritter } from "../../tools/party";
import { setEncounterRewards } from "../../tools/rewards";
import { getGear, scrambleItems, scrambleSecondType, STANDARD_TYPE_COUNT } from "../../tools/scrambling";
import { selectCritterForOption } from "../../tools/selection";
import { AbilityId as A } from "../../../core/enums/ability-id";

const texts = new EncounterTexts("clowningAround");

interface Notes {
  ability: A;
}

// oxfmt-ignore
const ABILITIES = [
  A.STURDY, A.PICKUP, A.INTIMIDATE, A.GUTS, A.DROUGHT, A.DRIZZLE, A.SNOW_WARNING, A.SAND_STREAM, A.ELECTRIC_SURGE,
  A.PSYCHIC_SURGE, A.GRASSY_SURGE, A.MISTY_SURGE, A.MAGICIAN, A.SHEER_FORCE, A.PRANKSTER,
];

const ASSISTANT = { hasShadow: true, repeat: true, tint: 0.3, y: -3, yShadow: -3 };

/** A clown offers an ability for a won battle, or scrambles one member's items, or everybody's second type. */
const clowningAround = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.CLOWNING_AROUND)
  .withEncounterTier(MysteryEncounterTier.ULTRA)
  .withSceneWaveRangeRequirement(80, 180)
  .withDisallowedChallenges(ChallengeId.SINGLE_TYPE)
  .withAnimations(EncounterAnim.SMOKESCREEN)
  .withAutoHideIntroVisuals(false)
  .withIntroSpriteConfigs([
    { ...ASSISTANT, species: SpeciesId.VELLIMAR, x: -25 },
    { ...ASSISTANT, species: SpeciesId.QUINDLE, x: 25 },
    { spriteKey: "harlequin", fileRoot: "trainer", hasShadow: true, x: 0, y: 2, yShadow: 2 },
  ])
  .withOnInit(setStage)
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro"), texts.said("intro_dialogue")])
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DEFAULT)
      .withDialogue(texts.option(1, texts.said("option.1.selected")))
      .withOptionPhase(fight)
      .withPostOptionPhase(takeBow)
      .build(),
  )
  .withOption(trickOption(2, juggleItems))
  .withOption(trickOption(3, () => globalScene.party.forEach(scrambleSecondType)))
  .withOutroDialogue([texts.told("outro")])
  .build();
registerEncounter(clowningAround);

function trickOption(number: number, trick: OptionHook): MysteryEncounterOption {
  const line = `option.${number}.selected`;
  return MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DEFAULT)
    .withDialogue(texts.option(number, texts.said(line), texts.told(`${line}_2`), texts.said(`${line}_3`)))
    .withPreOptionPhase(trick)
    .withOptionPhase(() => leaveEncounterWithoutBattle(true))
    .withPostOptionPhase(async () => {
      puffSmoke();
      await transitionMysteryEncounterIntroVisuals({ duration: 200 });
    })
    .build();
}

function setStage(): void {
  const encounter = getEncounter<Notes>();
  const party = new TrainerPartyCompoundTemplate(trainerPartyTemplates.ONE_STRONG, trainerPartyTemplates.ONE_STRONGER);
  const trainerConfig = trainerConfigs[TrainerType.HARLEQUIN]!.clone();
  trainerConfig.setPartyTemplates(party).setPartyTemplateFunc(undefined).setDoubleOnly();

  const ability = ABILITIES[randSeedInt(ABILITIES.length)]!;
  const [first, other] = [randSeedInt(STANDARD_TYPE_COUNT), randSeedInt(STANDARD_TYPE_COUNT - 1)];
  const vellimar: EnemyCritterConfig = {
    species: getCritterSpecies(SpeciesId.VELLIMAR)!,
    isBoss: true,
    moveSet: [MoveId.TEETER_DANCE, MoveId.ALLY_SWITCH, MoveId.DAZZLING_GLEAM, MoveId.PSYCHIC],
  };
  const quindle: EnemyCritterConfig = {
    species: getCritterSpecies(SpeciesId.QUINDLE)!,
    isBoss: true,
    moveSet: [MoveId.TRICK, MoveId.HYPNOSIS, MoveId.SHADOW_BALL, MoveId.MIND_BLOWN],
    customCritterData: new CustomCritterData({ ability, types: [first, other >= first ? other + 1 : other] }),
  };
  encounter.misc = { ability };
  encounter.enemyPartyConfigs = [{ trainerConfig, doubleBattle: true, critterConfigs: [vellimar, quindle] }];
  encounter.loadAssets.push(loadCustomMovesForEncounter([MoveId.ROLE_PLAY, MoveId.TAUNT]));
  encounter.setDialogueToken("ability", allAbilities[ability]!.name);
  encounter.setDialogueToken("quindleName", quindle.species.getName());
}

async function fight(): Promise<void> {
  setEncounterRewards({ fillRemaining: true });
  addOpeningMove(BattlerIndex.ENEMY, MoveId.ROLE_PLAY, BattlerIndex.ENEMY_2);
  addOpeningMove(BattlerIndex.ENEMY_2, MoveId.TAUNT, BattlerIndex.PLAYER);
  addOpeningMove(BattlerIndex.ENEMY_2, MoveId.TAUNT, BattlerIndex.PLAYER_2);
  await transitionMysteryEncounterIntroVisuals();
  await initBattleWithEnemyConfig(getEncounter().enemyPartyConfigs[0]!);
}

async function takeBow(): Promise<void> {
  if (await handleSwapAbility()) {
    await showEncounterText(texts.key("option.1.ability_gained"));
  }
  const clown = globalScene.currentBattle!.trainer!;
  void tween({ targets: clown, x: "+=16", y: "-=16", alpha: 0, ease: "Sine.easeInOut", duration: 250 });
  puffSmoke();
}

/** Answers whether somebody took the ability. Backing out of the party brings the question back. */
async function handleSwapAbility(): Promise<boolean> {
  await showEncounterLines([
    texts.said("option.1.apply_ability_dialogue"),
    texts.told("option.1.apply_ability_message"),
  ]);
  while (await displayYesNoOptions()) {
    if (await selectCritterForOption(teachAbility, undefined, onlyIf(lacksAbility))) {
      return true;
    }
  }
  return false;
}

async function displayYesNoOptions(): Promise<boolean> {
  const { ui } = globalScene;
  await showEncounterText(texts.key("option.1.ability_prompt"), { callbackDelay: 500, prompt: false });
  const isYes = await new Promise<boolean>((resolve) => {
    const options = [true, false].map((answer) => ({
      label: t(answer ? "menu:yes" : "menu:no"),
      isFinal: !answer,
      handler: (): boolean => {
        resolve(answer);
        return true;
      },
    }));
    void ui.setModeWithoutClear(UiMode.OPTION_SELECT, { options });
  });
  await ui.setMode(UiMode.MESSAGE);
  return isYes;
}

const lacksAbility = (critter: PlayerCritter): boolean =>
  critter.getAbility(true).id !== getEncounter<Notes>().misc.ability;

function teachAbility(critter: PlayerCritter): void {
  const encounter = getEncounter<Notes>();
  applyAbilityOverrideToCritter(critter, encounter.misc.ability);
  encounter.setDialogueToken("chosenCritter", critter.getNameToRender());
}

/** Those of the member who carries the most. */
function juggleItems(): void {
  const [porter] = globalScene.party.toSorted((a, b) => countStacks(getGear(b)) - countStacks(getGear(a)));
  getEncounter().setDialogueToken("switchCritter", porter!.getNameToRender());
  scrambleItems(porter!);
}

function puffSmoke(): void {
  new EncounterBattleAnim(EncounterAnim.SMOKESCREEN, getLeadingPlayerCritter()).playWithoutTargets(230, 40, 2);
}
