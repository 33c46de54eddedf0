import { Stat } from "../../../core/enums/creature";
import { MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { ModifierPoolType } from "../../../core/enums/item";
import { globalScene } from "../../../core/global-scene";
import { randSeedInt } from "../../../core/random";
import { EFFECTIVE_STATS } from "../../../core/rules/stats";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { PlayerCritter } from "../../../field/player-critter";
import { modifierTypes } from "../../../items/modifier-types";
import { regenerateModifierPoolThresholds } from "../../../items/rolls/pools";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { raisesStatsOnEntry } from "../../battle/opening";
import { initBattleWithEnemyConfig } from "../../battle/set-up";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { registerEncounter } from "../../registry";
import { EncounterTexts, queueEncounterMessage, showEncounterText } from "../../texts";
import { rollGuard } from "../../tools/guard";
import { generateBerry, giveToFirstWithRoom } from "../../tools/items";
import { getHighestStatPlayerCritter } from "../../tools/party";
import { generateModifierTypeOption, setEncounterExp, setEncounterRewards } from "../../tools/rewards";

const texts = new EncounterTexts("berriesAbound");

interface Notes {
  /** Those at stake. */
  numBerries: number;
  fastestCritter: PlayerCritter;
  enemySpeed: number;
}

/** The first row whose wave has been passed. */
const STAKES: [afterWave: number, berries: number][] = [
  [160, 7],
  [120, 5],
  [40, 4],
  [0, 2],
];
const BERRIES_ON_OFFER = 5;

/** A wild boss guards a berry bush: beat it, outrun it or leave it be. */
const berriesAbound = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.BERRIES_ABOUND)
  .withEncounterTier(MysteryEncounterTier.COMMON)
  .withSceneWaveRangeRequirement(1, 180)
  .withCatchAllowed(true)
  .withFleeAllowed(false)
  .withHideWildIntroMessage(true)
  .withOnInit(placeGuard)
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro")])
  .withSimpleOption(texts.option(1, texts.told("option.1.selected")), fight)
  .withSimpleOption(texts.option(2), race)
  .withSimpleOption(texts.option(3, texts.told("option.3.selected")), () => leaveEncounterWithoutBattle(true))
  .build();
registerEncounter(berriesAbound);

function placeGuard(): void {
  const encounter = getEncounter<Notes>();
  const { critter: guard, config, sprite } = rollGuard();
  const [, numBerries] = STAKES.find(([afterWave]) => globalScene.currentBattle!.waveIndex > afterWave)!;
  const fastestCritter = getHighestStatPlayerCritter(Stat.SPD, { isAllowed: true })!;
  regenerateModifierPoolThresholds(globalScene.party, ModifierPoolType.PLAYER, 0);
  encounter.enemyPartyConfigs = [{ critterConfigs: [config] }];
  encounter.misc = { numBerries, fastestCritter, enemySpeed: guard.getStat(Stat.SPD) };
  encounter.setDialogueToken("enemyCritter", getCritterNameWithAffix(guard));
  encounter.setDialogueToken("fastestCritter", fastestCritter.getNameToRender());
  const bush = { spriteKey: "berries_abound_bush", fileRoot: "mystery-encounters", disableAnimation: true };
  encounter.spriteConfigs = [{ ...bush, hasShadow: true, x: 25, y: -6, yShadow: -7 }, sprite];
  guard.destroy();
}

async function fight(): Promise<void> {
  const encounter = getEncounter<Notes>();
  promiseBerries(encounter.misc.numBerries);
  await initBattleWithEnemyConfig(encounter.enemyPartyConfigs[0]!);
}

/** None for a lost race. The guard's speed counts 1.1 times, and every 8% more than that earns a berry. */
export function countBerriesWon(speed: number, guardSpeed: number, atStake: number): number {
  // In whole numbers: as fractions, 110 would lose against 100.
  const lead = 10 * speed - 11 * guardSpeed;
  return lead < 0 ? 0 : Math.max(Math.min(Math.round((lead * 100) / (8 * 11 * guardSpeed)), atStake), 2);
}

async function race(): Promise<void> {
  const encounter = getEncounter<Notes>();
  const { numBerries, fastestCritter, enemySpeed } = encounter.misc;
  const guard = encounter.enemyPartyConfigs[0]!.critterConfigs![0]!;
  const won = countBerriesWon(fastestCritter.getStat(Stat.SPD), enemySpeed, numBerries);
  if (won === 0) {
    const isEarly = globalScene.currentBattle!.waveIndex < 50;
    const stats = isEarly ? ([Stat.DEF, Stat.SPDEF, Stat.SPD] as const) : EFFECTIVE_STATS;
    Object.assign(guard, raisesStatsOnEntry(stats, 1, texts.key("option.2.boss_enraged")));
    await showEncounterText(texts.key("option.2.selected_bad"));
    return fight();
  }
  encounter.setDialogueToken("numBerries", String(won));
  setEncounterExp(fastestCritter.id, guard.species.baseExp);
  promiseBerries(won, fastestCritter);
  await showEncounterText(texts.key("option.2.selected"));
  leaveEncounterWithoutBattle();
}

/** So many are handed out, and one more can be picked on the reward screen. */
function promiseBerries(count: number, preferred?: PlayerCritter): void {
  const offers = Array.from({ length: BERRIES_ON_OFFER }, () => generateModifierTypeOption(modifierTypes.BERRY));
  const guaranteedModifierTypeOptions = offers.filter((offer) => offer !== null);
  setEncounterRewards({ guaranteedModifierTypeOptions, fillRemaining: false }, [], () => {
    globalScene.playSound("item_fanfare");
    queueEncounterMessage(t("battle:rewardGainCount", { modifierName: t(texts.key("berries")), count }));
    for (let i = 0; i < count; i++) {
      tryGiveBerry(preferred);
    }
  });
}

function tryGiveBerry(preferred?: PlayerCritter): void {
  const { party } = globalScene;
  giveToFirstWithRoom(generateBerry(randSeedInt(11)), preferred ? [preferred, ...party] : party);
}
