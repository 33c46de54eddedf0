import Phaser from "phaser";
import { EggSourceType, EggTier } from "../../../core/enums/egg";
import { MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { globalScene } from "../../../core/global-scene";
import { tween } from "../../../core/rendering/tween";
import { getSnareballTintColor } from "../../../core/rules/snareballs";
import { t } from "../../../core/text/i18n";
import { speciesStarterCosts } from "../../../data/starters/starter-costs";
import type { PlayerCritter } from "../../../field/player-critter";
import { modifierTypes } from "../../../items/modifier-types";
import type { EggCreateOptions } from "../../../eggs/egg";
import { handleMysteryEncounterBattleFailed } from "../../battle/flow";
import { initBattleWithEnemyConfig } from "../../battle/set-up";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import type { OptionDialogueSet } from "../../option";
import { getBreederConfig } from "../../parties/breeder";
import { registerEncounter } from "../../registry";
import { type DialogueLine, EncounterTexts } from "../../texts";
import { moveToFront } from "../../tools/party";
import { setEncounterRewards } from "../../tools/rewards";
import { returnSetAsideMembers, setAsideMembers } from "../../tools/set-aside-members";

const texts = new EncounterTexts("theExpertCritterBreeder");

type Clutch = [common: number, rare: number];

interface Notes {
  /** The three least friendly members, with the eggs that each could win. */
  candidates: { critter: PlayerCritter; clutch: Clutch }[];
}

const BREEDER = "trainerNames:expert_critter_breeder";
const FRIENDSHIP = 20;

const said = (text: string): DialogueLine => ({ text: texts.key(text), speaker: BREEDER });

/** A neglected member fights her three alone. It wins eggs, the more the weaker it is; to lose does not end the run. */
const theExpertCritterBreeder = MysteryEncounterBuilder.withEncounterType(
  MysteryEncounterType.THE_EXPERT_CRITTER_BREEDER,
)
  .withEncounterTier(MysteryEncounterTier.ULTRA)
  .withSceneWaveRangeRequirement(1, 180)
  .withScenePartySizeRequirement(4, 6, true)
  .withOnInit(lineUp)
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro"), said("intro_dialogue")])
  .withSimpleOption(getOptionTexts(1), () => takeLesson(0))
  .withSimpleOption(getOptionTexts(2), () => takeLesson(1))
  .withSimpleOption(getOptionTexts(3), () => takeLesson(2))
  .withOutroDialogue([said("outro")])
  .build();
registerEncounter(theExpertCritterBreeder);

function getOptionTexts(number: number): OptionDialogueSet {
  return {
    ...texts.option(number, said("option.selected")),
    buttonTooltip: texts.key(`option.${number}.tooltip_base`),
  };
}

function lineUp(): void {
  const encounter = getEncounter<Notes>();
  const config = getBreederConfig(texts);
  encounter.enemyPartyConfigs = [config];
  encounter.spriteConfigs = [
    { species: config.critterConfigs[0]!.species.speciesId, hasShadow: true, repeat: true, x: 14, y: -2, yShadow: -2 },
    { spriteKey: "expert_critter_breeder", fileRoot: "trainer", hasShadow: true, x: -14, y: 4, yShadow: 2 },
  ];
  const neglected = globalScene.getCritterAllowedInBattle().toSorted((a, b) => a.friendship - b.friendship);
  const candidates = neglected.slice(0, encounter.options.length).map((critter) => {
    const cost = speciesStarterCosts[critter.species.getRootSpeciesId()];
    return { critter, clutch: calculateEggRewards(critter.getSpeciesForm().baseTotal, cost) };
  });
  candidates.forEach(({ critter, clutch }, i) => {
    encounter.setDialogueToken(`critter${i + 1}Name`, critter.getNameToRender());
    const lines = describeEggs(clutch).map((eggs) => t(texts.key("eggs_tooltip"), { eggs }));
    const base = t(texts.key(`option.${i + 1}.tooltip_base`));
    encounter.options[i]!.dialogue!.buttonTooltip = base + lines.toReversed().join("");
  });
  encounter.misc = { candidates };
}

/** The first five points are common eggs; of the others every four make a rare one. */
export function calculateEggRewards(baseTotal: number, starterCost?: number): Clutch {
  const forStats = Phaser.Math.Clamp(Math.floor((680 - baseTotal) / 20), 1, 18);
  const forCost = starterCost === undefined ? 0 : Phaser.Math.Clamp(Math.floor(7 - starterCost) * 2, 0, 12);
  const points = forStats + forCost;
  const rare = Math.floor(Math.max(points - 5, 0) / 4);
  return [points - 4 * rare, rare];
}

/** The common ones first; nothing for a kind of which there are none. */
function describeEggs(clutch: Clutch): string[] {
  return ["egg:defaultTier", "egg:greatTier"].flatMap((tier, i) =>
    clutch[i] ? t(texts.key("numEggs"), { count: clutch[i], rarity: t(tier) }) : [],
  );
}

function getEggOptions(clutch: Clutch): EggCreateOptions[] {
  const eggDescriptor = `${t(texts.key("title"))}:\n${t(BREEDER)}`;
  return [EggTier.COMMON, EggTier.RARE].flatMap((tier, i) =>
    Array.from({ length: clutch[i]! }, () => ({ pulled: false, sourceType: EggSourceType.EVENT, tier, eggDescriptor })),
  );
}

function takeLesson(place: number): Promise<void> {
  const encounter = getEncounter<Notes>();
  const { critter, clutch } = encounter.misc.candidates[place]!;
  encounter.setDialogueToken("chosenCritter", critter.getNameToRender());
  const prizes = { guaranteedModifierTypeFuncs: [modifierTypes.SOOTHE_BELL], fillRemaining: true };
  setEncounterRewards(prizes, getEggOptions(clutch), () => {
    critter.addFriendship(FRIENDSHIP);
    returnSetAsideMembers();
  });
  moveToFront(critter);
  setAsideMembers(globalScene.party.slice(1));
  setOutro(
    said("outro"),
    ...describeEggs(clutch).map((numEggs) => ({ text: t(texts.key("gained_eggs"), { numEggs }) })),
  );
  encounter.onGameOver = () => failLesson(critter);
  return initBattleWithEnemyConfig(encounter.enemyPartyConfigs[0]!);
}

/** For this meeting only: the definition keeps its own. */
function setOutro(...outro: DialogueLine[]): void {
  const encounter = getEncounter();
  encounter.dialogue = { ...encounter.dialogue, outro };
}

function failLesson(pupil: PlayerCritter): false {
  setOutro(said("outro_failed"));
  returnSetAsideMembers();
  pupil.friendship = 0;
  getEncounter().doEncounterRewards = undefined;
  globalScene.playBgm(globalScene.arena.bgm);
  globalScene.clearPhaseQueue();
  globalScene.clearPhaseQueueSplice();
  void stepForward();
  handleMysteryEncounterBattleFailed(true);
  return false;
}

/** She calls her creature back and takes its place. */
async function stepForward(): Promise<void> {
  const trainer = globalScene.currentBattle!.trainer!;
  const winner = globalScene.getEnemyField().find((enemy) => enemy.isOnField());
  if (winner) {
    globalScene.playSound("se/snb_rel");
    void winner.hideInfo();
    winner.tint(getSnareballTintColor(winner.snareball), 1, 250, "Sine.easeIn");
    await tween({ targets: winner, scale: 0.5, duration: 250, ease: "Sine.easeIn" });
    winner.leaveField();
  }
  [...trainer.getSprites(), ...trainer.getTintSprites()].forEach((sprite) => sprite.setVisible(true).clearTint());
  await tween({ targets: trainer, x: "-=16", y: "+=16", alpha: 1, duration: 750, ease: "Sine.easeInOut" });
}
