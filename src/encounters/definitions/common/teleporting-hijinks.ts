import { fadeToBiome } from "../../../run/phases/biome-fade";
import { CritterType } from "../../../core/enums/creature";
import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { TrainerSlot } from "../../../core/enums/trainer";
import { globalScene } from "../../../core/global-scene";
import { randSeedItem } from "../../../core/random";
import { tween } from "../../../core/rendering/tween";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { EnemyCritter } from "../../../field/enemy-critter";
import { modifierTypes } from "../../../items/modifier-types";
import { getPartyLuckValue } from "../../../items/rolls/luck";
import { CritterData } from "../../../save/critter-data";
import type { EnemyCritterConfig } from "../../battle/enemy-config";
import { getEnragedStats, raisesStatsOnEntry } from "../../battle/opening";
import { initBattleWithEnemyConfig, SLIDE } from "../../battle/set-up";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { transitionMysteryEncounterIntroVisuals } from "../../intro/appearance";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { MoneyRequirement, WaveModulusRequirement } from "../../requirements/scene";
import { EncounterTexts, showEncounterText } from "../../texts";
import {
  generateModifierTypeOption,
  setEncounterExp,
  setEncounterRewards,
  updatePlayerMoney,
} from "../../tools/rewards";
import { BOOSTED_LEVEL_MODIFIER, getEncounterCritterLevelForWave } from "../../tools/species";
import { BiomeId as B } from "../../../core/enums/world";

const texts = new EncounterTexts("teleportingHijinks");

/** As a multiple of the wave's money. */
const FARE = 1.75;
const BASE_EXP = 100;
const DESTINATIONS = [B.SPACE, B.FAIRY_CAVE, B.LABORATORY, B.ISLAND, B.WASTELAND, B.DOJO];
const MACHINE_TYPES = [CritterType.STEEL, CritterType.ELECTRIC];

/** A machine sends the run to a far biome, where a boss is waiting. Only early in a biome, so that the stay is worth it. */
const teleportingHijinks = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.TELEPORTING_HIJINKS)
  .withEncounterTier(MysteryEncounterTier.COMMON)
  .withSceneWaveRangeRequirement(1, 180)
  .withSceneRequirement(new WaveModulusRequirement([1, 2, 3], 10))
  .withSceneRequirement(new MoneyRequirement(0, FARE))
  .withAutoHideIntroVisuals(false)
  .withCatchAllowed(true)
  .withFleeAllowed(false)
  .withIntroSpriteConfigs([
    {
      spriteKey: "teleporting_hijinks_teleporter",
      fileRoot: "mystery-encounters",
      hasShadow: true,
      x: 4,
      y: 4,
      yShadow: 1,
    },
  ])
  .withOnInit(() => getEncounter().setDialogueToken("price", String(globalScene.getWaveMoneyAmount(FARE))))
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro")])
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DISABLED_OR_DEFAULT)
      .withSceneMoneyRequirement(0, FARE)
      .withDialogue(texts.option(1, texts.told("option.1.selected")))
      .withPreOptionPhase(() => updatePlayerMoney(-globalScene.getWaveMoneyAmount(FARE), { showMessage: false }))
      .withOptionPhase(travel)
      .build(),
  )
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DISABLED_OR_SPECIAL)
      .withCritterTypeRequirement(MACHINE_TYPES, true, 1)
      .withDialogue({
        ...texts.option(2, texts.told("option.2.selected")),
        disabledButtonTooltip: texts.key("option.2.disabled_tooltip"),
      })
      .withOptionPhase(() => {
        setEncounterExp(getEncounter().selectedOption!.primaryCritter!.id, BASE_EXP);
        return travel();
      })
      .build(),
  )
  .withSimpleOption(texts.option(3, texts.told("option.3.selected")), stay)
  .build();
registerEncounter(teleportingHijinks);

async function travel(): Promise<void> {
  const biome = randSeedItem(DESTINATIONS.filter((other) => other !== globalScene.arena.biomeType));
  await showEncounterText(texts.key("transport"));
  await Promise.all([animateBiomeChange(biome), transitionMysteryEncounterIntroVisuals()]);
  globalScene.updateBiomeWaveText();
  globalScene.playBgm(globalScene.arena.bgm, { fadeOut: true });
  await showEncounterText(texts.key("attacked"));
  const enraged = { ...rollLocalBoss(), ...raisesStatsOnEntry(getEnragedStats(), 1, texts.key("boss_enraged")) };
  setEncounterRewards({ fillRemaining: true });
  await initBattleWithEnemyConfig({ critterConfigs: [enraged] });
}

async function animateBiomeChange(biome: B): Promise<void> {
  const targets = globalScene.arenaEnemy;
  await tween({ targets, x: `+=${SLIDE}`, duration: 2000 });
  await fadeToBiome(biome);
  await tween({ targets, x: `-=${SLIDE}`, duration: 1000 });
}

async function stay(): Promise<void> {
  const critterConfigs = [rollLocalBoss()];
  const boosters = MACHINE_TYPES.map((type) => generateModifierTypeOption(modifierTypes.ATTACK_TYPE_BOOSTER, [type])!);
  setEncounterRewards({ guaranteedModifierTypeOptions: boosters, fillRemaining: true });
  await transitionMysteryEncounterIntroVisuals();
  await initBattleWithEnemyConfig({ critterConfigs });
}

function rollLocalBoss(): EnemyCritterConfig {
  const { arena, currentBattle, party } = globalScene;
  const level = getEncounterCritterLevelForWave(BOOSTED_LEVEL_MODIFIER);
  const species = arena.randomSpecies(currentBattle!.waveIndex, level, {
    attempt: 0,
    luck: getPartyLuckValue(party),
    forceBoss: true,
  });
  const critter = new EnemyCritter(species, level, TrainerSlot.NONE, { isBoss: true });
  getEncounter().setDialogueToken("enemyCritter", getCritterNameWithAffix(critter));
  const dataSource = new CritterData(critter);
  critter.destroy();
  return { species, level, dataSource, isBoss: true };
}
