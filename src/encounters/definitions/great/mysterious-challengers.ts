import { MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { ModifierTier } from "../../../core/enums/item";
import { PartyMemberStrength } from "../../../core/enums/trainer";
import type { TrainerType } from "../../../core/enums/trainer-type";
import { globalScene } from "../../../core/global-scene";
import { randSeedInt } from "../../../core/random";
import { modifierTypes } from "../../../items/modifier-types";
import type { CustomModifierSettings } from "../../../items/rolls/rewards";
import {
  TrainerPartyCompoundTemplate,
  TrainerPartyTemplate,
  trainerPartyTemplates,
} from "../../../trainers/party-templates";
import type { TrainerConfig } from "../../../trainers/trainer-config";
import { trainerConfigs } from "../../../trainers/trainer-configs";
import type { EnemyPartyConfig } from "../../battle/enemy-config";
import { initBattleWithEnemyConfig } from "../../battle/set-up";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { registerEncounter } from "../../registry";
import { EncounterTexts } from "../../texts";
import { setEncounterRewards } from "../../tools/rewards";

const texts = new EncounterTexts("mysteriousChallengers");
const { GREAT, ULTRA, OUTLAW } = ModifierTier;

/** How often the second trainer is drawn again for being of the first one's class. */
const REDRAWS = 5;

/** Three trainers in silhouette, each tougher than the one before. It also comes where no other encounter fits. */
const mysteriousChallengers = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.MYSTERIOUS_CHALLENGERS)
  .withEncounterTier(MysteryEncounterTier.GREAT)
  .withSceneWaveRangeRequirement(1, 180)
  .withOnInit(lineUp)
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro")])
  .withSimpleOption(texts.option(1, texts.told("option.selected")), () => {
    const { TM_COMMON, TM_GREAT, MEMORY_MUSHROOM } = modifierTypes;
    return challenge(0, { guaranteedModifierTypeFuncs: [TM_COMMON, TM_GREAT, MEMORY_MUSHROOM] });
  })
  .withSimpleOption(texts.option(2, texts.told("option.selected")), () =>
    challenge(1, { guaranteedModifierTiers: [ULTRA, ULTRA, GREAT, GREAT] }),
  )
  .withSimpleOption(texts.option(3, texts.told("option.selected")), () => {
    getEncounter().expMultiplier = 0.9;
    return challenge(2, { guaranteedModifierTiers: [OUTLAW, OUTLAW, ULTRA, GREAT] });
  })
  .withOutroDialogue([texts.told("outro")])
  .build();
registerEncounter(mysteriousChallengers);

function lineUp(): void {
  const { arena, currentBattle } = globalScene;
  const { waveIndex } = currentBattle!;
  const localType = arena.randomTrainerType(waveIndex);
  const local = enlist(localType, 0);

  let veteranType = arena.randomTrainerType(waveIndex);
  for (let i = 0; i < REDRAWS && veteranType === localType; i++) {
    veteranType = arena.randomTrainerType(waveIndex);
  }
  const veteransParty = new TrainerPartyCompoundTemplate(
    new TrainerPartyTemplate(1, PartyMemberStrength.STRONGER, { balanced: true }),
    new TrainerPartyTemplate(Math.min(Math.ceil(waveIndex / 20), 5), PartyMemberStrength.AVERAGE, { balanced: true }),
  );
  const veteran = enlist(veteranType, 1, veteransParty);
  const master = enlist(arena.randomTrainerType(waveIndex, true), 1.5, trainerPartyTemplates.ELITE_FOUR);

  const encounter = getEncounter();
  encounter.enemyPartyConfigs = [local, veteran, master];
  // Black as they are, they would be one lump in a row of the usual width.
  encounter.spriteConfigs = [local, veteran, master].map(({ trainerConfig, female }, i) => ({
    spriteKey: trainerConfig.getSpriteKey(female, { isDouble: trainerConfig.doubleOnly }),
    fileRoot: "trainer",
    hasShadow: true,
    tint: 1,
    scale: 0.75,
    x: 40 * (i - 1),
  }));
}

function enlist(
  type: TrainerType,
  levelAdditiveModifier: number,
  party?: TrainerPartyTemplate,
): EnemyPartyConfig & { trainerConfig: TrainerConfig; female: boolean } {
  const trainerConfig = trainerConfigs[type]!.clone();
  if (party) {
    // The function would win over the template.
    trainerConfig.setPartyTemplates(party).setPartyTemplateFunc(undefined);
  }
  return { trainerConfig, levelAdditiveModifier, female: trainerConfig.hasGenders && randSeedInt(2) === 1 };
}

/** Each has a seed of his own, so that two of a kind bring different parties. */
function challenge(place: number, prizes: CustomModifierSettings): Promise<void> {
  setEncounterRewards({ ...prizes, fillRemaining: true });
  const config = getEncounter().enemyPartyConfigs[place]!;
  const seedOffset = globalScene.currentBattle!.waveIndex * 10 ** (place + 1);
  return new Promise((resolve) => {
    globalScene.executeWithSeedOffset(() => resolve(initBattleWithEnemyConfig(config)), seedOffset);
  });
}
