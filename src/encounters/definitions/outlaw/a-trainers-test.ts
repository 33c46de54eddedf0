import { EggSourceType, EggTier } from "../../../core/enums/egg";
import { MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { ModifierTier } from "../../../core/enums/item";
import { SpeciesId } from "../../../core/enums/species-id";
import { TrainerType } from "../../../core/enums/trainer-type";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { randSeedInt } from "../../../core/random";
import { t } from "../../../core/text/i18n";
import { modifierTypes } from "../../../items/modifier-types";
import type { CustomModifierSettings } from "../../../items/rolls/rewards";
import { trainerConfigs } from "../../../trainers/trainer-configs";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { initBattleWithEnemyConfig } from "../../battle/set-up";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { transitionMysteryEncounterIntroVisuals } from "../../intro/appearance";
import { getSpriteKeysFromSpecies } from "../../intro/sprite-keys";
import { registerEncounter } from "../../registry";
import { type DialogueLine, EncounterTexts } from "../../texts";
import { setEncounterRewards } from "../../tools/rewards";

const texts = new EncounterTexts("aTrainersTest");

interface Notes {
  trainerEggDescription: string;
}

// oxfmt-ignore
const EXAMINERS: [trainer: TrainerType, companion: SpeciesId, formIndex: number][] = [
  [TrainerType.TAMAREK, SpeciesId.OSSIVAR,  0],
  [TrainerType.WARRICK, SpeciesId.AMBERLYN, 0],
  [TrainerType.ALDIS,   SpeciesId.HESTORN,  0],
  [TrainerType.MERRIT,  SpeciesId.ZENNIMAR, 1],
  [TrainerType.QUENNA,  SpeciesId.KAYDREL,  1],
];

/** One of five examiners has an egg to give: an epic one for a won battle, a rare one and a rest for none. */
const aTrainersTest = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.A_TRAINERS_TEST)
  .withEncounterTier(MysteryEncounterTier.OUTLAW)
  .withSceneWaveRangeRequirement(100, 180)
  .withAutoHideIntroVisuals(false)
  .withOnInit(callExaminer)
  .withTexts(texts)
  .withSimpleOption(texts.option(1), accept)
  .withSimpleOption(texts.option(2), decline)
  .withOutroDialogue([texts.told("outro")])
  .build();
registerEncounter(aTrainersTest);

function callExaminer(): void {
  const encounter = getEncounter<Notes>();
  const [type, companion, formIndex] = EXAMINERS[randSeedInt(EXAMINERS.length)]!;
  const nameKey = TrainerType[type].toLowerCase();
  const speaker = `trainerNames:${nameKey}`;
  const says = (line: string): DialogueLine[] => [{ speaker, text: texts.key(`${nameKey}.${line}`) }];
  encounter.dialogue.intro = says("intro_dialogue");
  encounter.options[0]!.dialogue!.selected = says("accept");
  encounter.options[1]!.dialogue!.selected = says("decline");
  encounter.setDialogueToken("statTrainerName", t(speaker));
  encounter.misc = { trainerEggDescription: `${t(texts.key("title"))}:\n${t(speaker)}` };

  const trainerConfig = trainerConfigs[type]!.clone();
  const companionKeys = getSpriteKeysFromSpecies(companion, false, formIndex);
  const trainerKeys = { spriteKey: trainerConfig.getSpriteKey(false), fileRoot: "trainer" };
  encounter.enemyPartyConfigs = [{ levelAdditiveModifier: 1, trainerConfig }];
  encounter.spriteConfigs = [
    { ...companionKeys, isCritter: true, hasShadow: true, repeat: true, x: 22, y: -2, yShadow: -2 },
    { ...trainerKeys, hasShadow: true, disableAnimation: true, x: -24, y: 4, yShadow: 4 },
  ];
}

function promiseEgg(tier: "EPIC" | "RARE", settings: CustomModifierSettings): void {
  const encounter = getEncounter<Notes>();
  const eggDescriptor = encounter.misc.trainerEggDescription;
  encounter.setDialogueToken("eggType", t(texts.key(`eggTypes.${tier.toLowerCase()}`)));
  setEncounterRewards(settings, [
    { pulled: false, sourceType: EggSourceType.EVENT, eggDescriptor, tier: EggTier[tier] },
  ]);
}

async function accept(): Promise<void> {
  await transitionMysteryEncounterIntroVisuals();
  promiseEgg("EPIC", {
    guaranteedModifierTypeFuncs: [modifierTypes.SACRED_ASH],
    guaranteedModifierTiers: [ModifierTier.OUTLAW, ModifierTier.ULTRA],
    fillRemaining: true,
  });
  await initBattleWithEnemyConfig(getEncounter().enemyPartyConfigs[0]!);
}

function decline(): void {
  globalScene.unshiftPhase(phases.create("PartyHealPhase", true));
  promiseEgg("RARE", { fillRemaining: false, rerollMultiplier: -1 });
  leaveEncounterWithoutBattle();
}
