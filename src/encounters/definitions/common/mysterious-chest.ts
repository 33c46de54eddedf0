import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { ModifierTier } from "../../../core/enums/item";
import { MoveId } from "../../../core/enums/move-id";
import { SpeciesId } from "../../../core/enums/species-id";
import { randSeedInt } from "../../../core/random";
import { getCritterSpecies } from "../../../data/species/all-species";
import { endRunIfWipedOut, leaveEncounterWithoutBattle } from "../../battle/flow";
import { initBattleWithEnemyConfig } from "../../battle/set-up";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { transitionMysteryEncounterIntroVisuals } from "../../intro/appearance";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { EncounterTexts, queueEncounterMessage, showEncounterText } from "../../texts";
import { getHighestLevelPlayerCritter, koPlayerCritter } from "../../tools/party";
import { setEncounterRewards } from "../../tools/rewards";

const texts = new EncounterTexts("mysteriousChest");
const { COMMON, GREAT, ULTRA, OUTLAW, MASTER } = ModifierTier;

interface Notes {
  /** 0 to 99. */
  roll: number;
}

/** The first row whose number the roll reaches. Below them all lies the trap. */
// oxfmt-ignore
const HAULS: [fromRoll: number, text: string, tiers: ModifierTier[]][] = [
  [80, "normal",  [COMMON, COMMON, GREAT, GREAT]],
  [50, "good",    [ULTRA, ULTRA, ULTRA]],
  [40, "great",   [OUTLAW, OUTLAW]],
  [35, "amazing", [MASTER]],
];
const CHANCES = { trapPercent: "35", commonPercent: "20", ultraPercent: "30", outlawPercent: "10", masterPercent: "5" };

const CHEST = { fileRoot: "mystery-encounters", y: 8, yShadow: 6, disableAnimation: true };

/** Treasure, or a Coffrey that knocks out the party's best member before the battle begins. */
const mysteriousChest = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.MYSTERIOUS_CHEST)
  .withEncounterTier(MysteryEncounterTier.COMMON)
  .withSceneWaveRangeRequirement(1, 180)
  .withScenePartySizeRequirement(2, 6, true)
  .withAutoHideIntroVisuals(false)
  .withCatchAllowed(true)
  .withIntroSpriteConfigs([
    { ...CHEST, spriteKey: "mysterious_chest_blue", hasShadow: true },
    { ...CHEST, spriteKey: "mysterious_chest_red", alpha: 0 },
  ])
  .withOnInit(setTrap)
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro")])
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DEFAULT)
      .withDialogue(texts.option(1, texts.told("option.1.selected")))
      .withPreOptionPhase(liftLid)
      .withOptionPhase(lookInside)
      .build(),
  )
  .withSimpleOption(texts.option(2, texts.told("option.2.selected")), () => leaveEncounterWithoutBattle(true))
  .build();
registerEncounter(mysteriousChest);

function setTrap(): void {
  const encounter = getEncounter();
  const species = getCritterSpecies(SpeciesId.COFFREY)!;
  const moveSet = [MoveId.NASTY_PLOT, MoveId.SHADOW_BALL, MoveId.POWER_GEM, MoveId.THIEF];
  const critterConfigs = [{ species, formIndex: 0, isBoss: true, moveSet }];
  encounter.enemyPartyConfigs = [{ levelAdditiveModifier: 0.5, disableSwitch: true, critterConfigs }];
  Object.assign(encounter.dialogueTokens, CHANCES, { coffreyName: species.getName() });
}

function findHaul(): (typeof HAULS)[number] | undefined {
  return HAULS.find(([fromRoll]) => getEncounter<Notes>().misc.roll >= fromRoll);
}

function liftLid(): void {
  const encounter = getEncounter<Notes>();
  const visuals = encounter.introVisuals!;
  encounter.misc = { roll: randSeedInt(100) };
  if (!findHaul()) {
    const [blue, red] = visuals.getSprites();
    // Not quite 0: the blue one casts the shadow.
    blue!.setAlpha(0.001);
    red!.setAlpha(1);
  }
  visuals.spriteConfigs.forEach((chest) => (chest.disableAnimation = false));
  visuals.playAnim();
}

async function lookInside(): Promise<void> {
  const haul = findHaul();
  if (!haul) {
    return springTrap();
  }
  const [, text, guaranteedModifierTiers] = haul;
  setEncounterRewards({ guaranteedModifierTiers, fillRemaining: false });
  queueEncounterMessage(texts.key(`option.1.${text}`));
  leaveEncounterWithoutBattle();
}

async function springTrap(): Promise<void> {
  const encounter = getEncounter();
  const victim = getHighestLevelPlayerCritter({ isAllowed: true })!;
  koPlayerCritter(victim);
  encounter.setDialogueToken("critterName", victim.getNameToRender());
  await showEncounterText(texts.key("option.1.bad"));
  if (endRunIfWipedOut()) {
    return;
  }
  void transitionMysteryEncounterIntroVisuals({ duration: 500 });
  setEncounterRewards({ fillRemaining: true });
  await initBattleWithEnemyConfig(encounter.enemyPartyConfigs[0]!);
}
