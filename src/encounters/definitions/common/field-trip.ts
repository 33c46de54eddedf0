import { Stat } from "../../../core/enums/creature";
import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { MoveCategory } from "../../../core/enums/move";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import type { CritterMove } from "../../../field/critter-move";
import type { PlayerCritter } from "../../../field/player-critter";
import { type ModifierTypeId, modifierTypes } from "../../../items/modifier-types";
import type { OptionSelectItem } from "../../../ui/options/option-select-item";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import type { MysteryEncounterOption } from "../../option";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { EncounterTexts } from "../../texts";
import { generateModifierTypeOption, setEncounterExp, setEncounterRewards } from "../../tools/rewards";
import { selectCritterForOption } from "../../tools/selection";

const texts = new EncounterTexts("fieldTrip");

interface Notes {
  correctMove: boolean;
}

interface Lesson {
  category: MoveCategory;
  /** The key of the category's name. */
  name: string;
  boosters: Stat[];
  otherPrizes: ModifierTypeId[];
}

// oxfmt-ignore
const LESSONS: Lesson[] = [
  { category: MoveCategory.PHYSICAL, name: "physical", boosters: [Stat.ATK, Stat.DEF, Stat.SPD],     otherPrizes: ["DIRE_HIT", "RARER_CANDY"] },
  { category: MoveCategory.SPECIAL,  name: "special",  boosters: [Stat.SPATK, Stat.SPDEF, Stat.SPD], otherPrizes: ["DIRE_HIT", "RARER_CANDY"] },
  { category: MoveCategory.STATUS,   name: "status",   boosters: [Stat.ACC, Stat.SPD],               otherPrizes: ["GREAT_BALL", "IV_SCANNER", "RARER_CANDY"] },
];

/** A class wants to see a move of a category. No biome lists it: it comes only where a wave asks for it. */
const fieldTrip = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.FIELD_TRIP)
  .withEncounterTier(MysteryEncounterTier.COMMON)
  .withSceneWaveRangeRequirement(1, 100)
  .withAutoHideIntroVisuals(false)
  .withIntroSpriteConfigs([
    { spriteKey: "preschooler_m", fileRoot: "trainer", hasShadow: true },
    { spriteKey: "field_trip_teacher", fileRoot: "mystery-encounters", hasShadow: true },
    { spriteKey: "preschooler_f", fileRoot: "trainer", hasShadow: true },
  ])
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro"), texts.said("intro_dialogue")])
  .withOption(lessonOption(1))
  .withOption(lessonOption(2))
  .withOption(lessonOption(3))
  .build();
registerEncounter(fieldTrip);

function lessonOption(number: number): MysteryEncounterOption {
  const lesson = LESSONS[number - 1]!;
  return MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DEFAULT)
    .withDialogue({ ...texts.option(number), secondOptionPrompt: texts.key("second_option_prompt") })
    .withPreOptionPhase(() => selectCritterForOption((critter) => listMoves(critter, lesson)))
    .withOptionPhase(() => dismissClass(lesson))
    .build();
}

function listMoves(critter: PlayerCritter, { category, name }: Lesson): OptionSelectItem[] {
  return critter.moveset
    .filter((move) => !!move)
    .map((move) => ({
      label: move.getName(),
      handler: () => {
        getEncounter().setDialogueToken("moveCategory", t(texts.key(name)));
        critterAndMoveChosen(critter, move, category);
        return true;
      },
    }));
}

function critterAndMoveChosen(critter: PlayerCritter, move: CritterMove, category: MoveCategory): void {
  const encounter = getEncounter<Notes>();
  const correctMove = move.getMove().category === category;
  const verdict = correctMove ? "correct" : "incorrect";
  encounter.misc = { correctMove };
  encounter.setDialogueToken("critterName", critter.getNameToRender());
  encounter.setDialogueToken("move", move.getName());
  encounter.selectedOption!.dialogue!.selected = [
    texts.told("option.selected"),
    texts.said(verdict),
    texts.told(`${verdict}_exp`),
  ];
  if (correctMove) {
    setEncounterExp(critter.id, 100);
  } else {
    setEncounterExp(
      globalScene.party.map(({ id }) => id),
      50,
    );
  }
}

function dismissClass({ boosters, otherPrizes }: Lesson): void {
  const { correctMove } = getEncounter<Notes>().misc;
  if (correctMove) {
    const guaranteedModifierTypeOptions = [
      ...boosters.map((stat) => generateModifierTypeOption(modifierTypes.TEMP_STAT_STAGE_BOOSTER, [stat])!),
      ...otherPrizes.map((id) => generateModifierTypeOption(modifierTypes[id])!),
    ];
    setEncounterRewards({ guaranteedModifierTypeOptions, fillRemaining: false });
  }
  leaveEncounterWithoutBattle(!correctMove);
}
