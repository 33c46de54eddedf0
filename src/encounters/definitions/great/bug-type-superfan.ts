import { CritterType } from "../../../core/enums/creature";
import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { ModifierTier } from "../../../core/enums/item";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { randSeedItem } from "../../../core/random";
import { PLAYER_PARTY_MAX_SIZE } from "../../../core/rules/party-sizes";
import { t } from "../../../core/text/i18n";
import type { ModifierName } from "../../../items/modifier";
import { type ModifierTypeId, modifierTypes } from "../../../items/modifier-types";
import type { ModifierTypeOption } from "../../../items/rolls/pools";
import { allMoves } from "../../../moves/all-moves";
import type { CritterSelectFilter } from "../../../ui/battle/party/filters";
import { MoveInfoOverlay } from "../../../ui/battle/screens/move-info-overlay";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { initBattleWithEnemyConfig } from "../../battle/set-up";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { transitionMysteryEncounterIntroVisuals } from "../../intro/appearance";
import { getSpriteKeysFromSpecies } from "../../intro/sprite-keys";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { FAVOURITES, getSuperfanConfig, MEGA_WAVE } from "../../parties/superfan";
import { registerEncounter } from "../../registry";
import { CombinationCritterRequirement, TypeRequirement } from "../../requirements/critter";
import { AttackTypeBoosterHeldItemTypeRequirement, HeldItemRequirement } from "../../requirements/held-items";
import { EncounterTexts, showEncounterLines } from "../../texts";
import { selectHeldItem, takeChosenItem } from "../../tools/items";
import {
  generateModifierType,
  generateModifierTypeOption,
  generateSpecialOption,
  setEncounterRewards,
} from "../../tools/rewards";
import { selectOptionThenCritter } from "../../tools/selection";
import { refuseWhoKnows } from "../../tools/teaching";
import { MoveId as M } from "../../../core/enums/move-id";

const texts = new EncounterTexts("bugTypeSuperfan");

/** She offers to teach one of each list. */
const TUTOR_MOVES = [
  [M.MEGAHORN, M.X_SCISSOR, M.ATTACK_ORDER, M.PIN_MISSILE, M.FIRST_IMPRESSION],
  [M.SILVER_WIND, M.BUG_BUZZ, M.SIGNAL_BEAM, M.POLLEN_PUFF],
  [M.STRING_SHOT, M.STICKY_WEB, M.SILK_TRAP, M.RAGE_POWDER, M.HEAL_ORDER],
  [M.BUG_BITE, M.LEECH_LIFE, M.DEFEND_ORDER, M.QUIVER_DANCE, M.TAIL_GLOW, M.INFESTATION, M.U_TURN],
];

// oxfmt-ignore
const PRESENTS: [fromBugs: number, text: string, items: ModifierTypeId[]][] = [
  [0, "selected_0_to_1", ["SUPER_LURE", "GREAT_BALL"]],
  [2, "selected_2_to_3", ["QUICK_CLAW", "MAX_LURE", "ULTRA_BALL"]],
  [4, "selected_4_to_5", ["GRIP_CLAW", "MAX_LURE", "OUTLAW_BALL"]],
  [6, "selected_6",      ["MASTER_BALL"]],
];

const hasBug = new TypeRequirement(CritterType.BUG, { excludeFainted: false });
const holdsKeepsake = [
  new HeldItemRequirement(["BypassSpeedChanceModifier", "ContactHeldItemTransferChanceModifier"]),
  new AttackTypeBoosterHeldItemTypeRequirement(CritterType.BUG),
];

/** She loves bugs: battle hers, show her yours, or give her something that reminds her of one. */
const bugTypeSuperfan = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.BUG_TYPE_SUPERFAN)
  .withEncounterTier(MysteryEncounterTier.GREAT)
  .withSceneWaveRangeRequirement(1, 180)
  .withPrimaryCritterRequirement(CombinationCritterRequirement.Some(...holdsKeepsake, hasBug))
  .withMaxAllowedEncounters(1)
  .withAutoHideIntroVisuals(false)
  .withOnInit(lineUp)
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro"), texts.said("intro_dialogue")])
  .withSimpleOption(texts.option(1, texts.said("option.1.selected")), fight)
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DISABLED_OR_DEFAULT)
      .withPrimaryCritterRequirement(hasBug)
      .withDialogue({ ...texts.option(2), disabledButtonTooltip: texts.key("option.2.disabled_tooltip") })
      .withPreOptionPhase(showBugs)
      .withOptionPhase(() => leaveEncounterWithoutBattle())
      .build(),
  )
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DISABLED_OR_DEFAULT)
      .withPrimaryCritterRequirement(CombinationCritterRequirement.Some(...holdsKeepsake))
      .withDialogue({
        ...texts.option(3, texts.told("option.3.selected"), texts.said("option.3.selected_dialogue")),
        disabledButtonTooltip: texts.key("option.3.disabled_tooltip"),
        secondOptionPrompt: texts.key("option.3.select_prompt"),
      })
      .withPreOptionPhase(() =>
        selectHeldItem(
          (critter) => holdsKeepsake.flatMap((wanted) => wanted.getFittingItems(critter)),
          "selectedItem",
          texts.key("option.3.invalid_selection"),
        ),
      )
      .withOptionPhase(giveKeepsake)
      .build(),
  )
  .withOutroDialogue([texts.told("outro")])
  .build();
registerEncounter(bugTypeSuperfan);

function lineUp(): void {
  const encounter = getEncounter();
  const { waveIndex } = globalScene.currentBattle!;
  const trainerConfig = getSuperfanConfig(waveIndex);
  encounter.enemyPartyConfigs = [{ trainerConfig, female: true }];
  const pet = { isCritter: true, hasShadow: true, repeat: true, tint: 0.15, y: -4, yShadow: -4 };
  encounter.spriteConfigs = [
    ...FAVOURITES.map((species, i) => ({
      ...getSpriteKeysFromSpecies(species, false, waveIndex < MEGA_WAVE ? 0 : 1),
      ...pet,
      x: i === 0 ? -30 : 30,
    })),
    { spriteKey: trainerConfig.getSpriteKey(false), fileRoot: "trainer", hasShadow: true, x: 4, y: 7, yShadow: 7 },
  ];
  const wanted = [
    generateModifierType(modifierTypes.QUICK_CLAW),
    generateModifierType(modifierTypes.GRIP_CLAW),
    generateModifierType(modifierTypes.ATTACK_TYPE_BOOSTER, [CritterType.BUG]),
  ];
  encounter.setDialogueToken("requiredBugItems", wanted.map((item) => item?.name ?? "unknown").join(" / "));
}

async function fight(): Promise<void> {
  const encounter = getEncounter();
  const lessons = TUTOR_MOVES.map((list) => randSeedItem(list));
  encounter.onRewards = () => doBugTypeMoveTutor(lessons);
  setEncounterRewards({ fillRemaining: true });
  await transitionMysteryEncounterIntroVisuals();
  await initBattleWithEnemyConfig(encounter.enemyPartyConfigs[0]!);
}

async function doBugTypeMoveTutor(lessons: M[]): Promise<void> {
  await showEncounterLines([texts.said("battle_won")]);
  const y = -MoveInfoOverlay.getHeight(1, true) - 1;
  const overlay = new MoveInfoOverlay({ onSide: true, right: true, x: 1, y, width: 318 }).setVisible(false);
  globalScene.ui.add(overlay);
  const hide = (): true => (overlay.clear(), true);
  const rows = lessons
    .map((id) => allMoves[id]!)
    .map((move) => ({ label: move.name, onHover: () => void overlay.show(move), handler: hide }));
  const refuse = (row: number): CritterSelectFilter => refuseWhoKnows(lessons[row]!);
  const choice = await selectOptionThenCritter(rows, texts.key("teach_move_prompt"), refuse, hide);
  hide();
  overlay.destroy();
  if (choice) {
    const { selectedCritterIndex, selectedOptionIndex } = choice;
    globalScene.unshiftPhase(
      phases.create("LearnMovePhase", globalScene.party[selectedCritterIndex]!, lessons[selectedOptionIndex]!),
    );
  }
}

function showBugs(): void {
  const encounter = getEncounter();
  const count = globalScene.party.filter((member) => member.isOfType(CritterType.BUG)).length;
  const [, text, items] = PRESENTS.findLast(([fromBugs]) => count >= fromBugs)!;
  const options = items.map((id) => generateModifierTypeOption(modifierTypes[id])!);
  encounter.setDialogueToken("numBugTypes", t(texts.key("numBugTypes"), { count }));
  encounter.selectedOption!.dialogue!.selected = [texts.said(`option.2.${text}`)];
  const guaranteedModifierTypeOptions = count < PLAYER_PARTY_MAX_SIZE ? options : [...options, ...getTreasures()];
  setEncounterRewards({ guaranteedModifierTypeOptions, fillRemaining: false });
}

/** For a party of nothing but bugs. */
function getTreasures(): ModifierTypeOption[] {
  const generate = (...ids: ModifierTypeId[]): ModifierTypeOption[] =>
    ids.flatMap((id) => generateModifierTypeOption(modifierTypes[id]) ?? []);
  const lacks = (item: ModifierName): boolean => globalScene.getModifiers(item).length === 0;
  const changes = generate("EVOLUTION_ITEM", "RARE_EVOLUTION_ITEM", "FORM_CHANGE_ITEM", "RARE_FORM_CHANGE_ITEM");
  return [
    ...(lacks("MegaEvolutionAccessModifier") ? generate("MEGA_BRACELET") : []),
    ...(lacks("ColossizeAccessModifier") ? generate("TOWERIZE_BAND") : []),
    ...(changes.length > 0 ? [randSeedItem(changes)] : []),
  ];
}

function giveKeepsake(): void {
  takeChosenItem();
  setEncounterRewards({
    guaranteedModifierTypeOptions: [
      generateSpecialOption(modifierTypes.MYSTERY_ENCOUNTER_GOLDEN_BUG_NET, ModifierTier.OUTLAW),
    ],
    guaranteedModifierTypeFuncs: [modifierTypes.REVIVER_SEED],
    fillRemaining: false,
  });
  leaveEncounterWithoutBattle(true);
}
