import { BattlerIndex } from "../../../core/enums/battle";
import { MysteryEncounterOptionMode, MysteryEncounterTier, MysteryEncounterType } from "../../../core/enums/encounter";
import { SnareballType } from "../../../core/enums/item";
import type { MoveId } from "../../../core/enums/move-id";
import { globalScene } from "../../../core/global-scene";
import { randSeedInt, randSeedItem } from "../../../core/random";
import { untilLoaded } from "../../../core/rendering/late-atlases";
import type { Critter } from "../../../field/critter";
import type { EnemyCritter } from "../../../field/enemy-critter";
import { allMoves } from "../../../moves/all-moves";
import { SelfStatusMove } from "../../../moves/move";
import { CritterData } from "../../../save/critter-data";
import { leaveEncounterWithoutBattle } from "../../battle/flow";
import { addOpeningMove, getEnragedStats, raisesStatsOnEntry } from "../../battle/opening";
import { initBattleWithEnemyConfig } from "../../battle/set-up";
import { MysteryEncounterBuilder } from "../../builder";
import { getEncounter } from "../../current";
import { MysteryEncounterOptionBuilder } from "../../option-builder";
import { registerEncounter } from "../../registry";
import { MoveRequirement } from "../../requirements/critter";
import { CHARM_MOVES } from "../../requirements/groups";
import { PersistentModifierRequirement } from "../../requirements/scene";
import { hop } from "../../shows/hop";
import { EncounterTexts } from "../../texts";
import { catchCritter } from "../../tools/catching";
import { getIntroSpriteOf } from "../../tools/guard";
import { getHighestLevelPlayerCritter } from "../../tools/party";
import { setEncounterExp, setEncounterRewards } from "../../tools/rewards";
import { getRandomEncounterSpecies } from "../../tools/species";
import { teachMove } from "../../tools/teaching";

const texts = new EncounterTexts("uncommonBreed");

interface Notes {
  /** It has no pictures until it joins. */
  critter: EnemyCritter;
  eggMove?: MoveId;
}

const LEVELS_BEHIND = 2;
const BERRIES = 4;

/** A wild creature that knows an egg move. Fed or charmed, it joins and brings a second one. */
const uncommonBreed = MysteryEncounterBuilder.withEncounterType(MysteryEncounterType.UNCOMMON_BREED)
  .withEncounterTier(MysteryEncounterTier.COMMON)
  .withSceneWaveRangeRequirement(1, 180)
  .withCatchAllowed(true)
  .withHideWildIntroMessage(true)
  .withFleeAllowed(false)
  .withOnInit(rollCritter)
  .withOnVisualsStart(showOff)
  .withTexts(texts)
  .withIntroDialogue([texts.told("intro")])
  .withSimpleOption(texts.option(1, texts.told("option.1.selected")), fight)
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DISABLED_OR_SPECIAL)
      .withSceneRequirement(new PersistentModifierRequirement("BerryModifier", BERRIES))
      .withDialogue({
        ...texts.option(2, texts.told("option.2.selected")),
        disabledButtonTooltip: texts.key("option.2.disabled_tooltip"),
      })
      .withOptionPhase(feed)
      .build(),
  )
  .withOption(
    MysteryEncounterOptionBuilder.newOptionWithMode(MysteryEncounterOptionMode.DISABLED_OR_SPECIAL)
      .withPrimaryCritterRequirement(new MoveRequirement(CHARM_MOVES, true))
      .withDialogue({
        ...texts.option(3, texts.told("option.3.selected")),
        disabledButtonTooltip: texts.key("option.3.disabled_tooltip"),
      })
      .withOptionPhase(charm)
      .build(),
  )
  .build();
registerEncounter(uncommonBreed);

export function loadSpotlightSound(): Promise<void> {
  globalScene.loadSe("VNSFX- Spotlight2", "battle_anims");
  return untilLoaded();
}

function rollCritter(): void {
  const encounter = getEncounter<Notes>();
  const level = Math.max(getHighestLevelPlayerCritter({ isFainted: true })!.level - LEVELS_BEHIND, 1);
  const critter = getRandomEncounterSpecies(level, { isBoss: true, rerollHiddenAbility: true });
  encounter.misc = { critter, eggMove: teachEggMove(critter, 0) };
  const boost = raisesStatsOnEntry(getEnragedStats(), 1, texts.key("option.1.stat_boost"));
  const dataSource = new CritterData(critter);
  encounter.enemyPartyConfigs = [
    { critterConfigs: [{ species: critter.species, level, dataSource, isBoss: false, ...boost }] },
  ];
  encounter.spriteConfigs = [{ ...getIntroSpriteOf(critter), x: -5 }];
  encounter.setDialogueToken("enemyCritter", critter.getNameToRender());
  encounter.loadAssets.push(loadSpotlightSound());
}

function teachEggMove(critter: Critter, slot: number, except?: MoveId): MoveId | undefined {
  const choices = critter.getEggMoves().filter((move) => move && move !== except);
  if (choices.length === 0) {
    return undefined;
  }
  const move = randSeedItem(choices);
  teachMove(critter, move, slot);
  return move;
}

async function showOff(): Promise<void> {
  const visuals = getEncounter().introVisuals!;
  const [sprite] = visuals.getSpriteAtIndex(0);
  globalScene.time.delayedCall(500, () => globalScene.playSound("battle_anims/VNSFX- Spotlight2"));
  await hop(sprite, 20, 300);
  await hop(sprite, 20, 300);
  visuals.playShinySparkles();
}

function fight(): Promise<void> {
  const { misc, enemyPartyConfigs } = getEncounter<Notes>();
  if (misc.eggMove) {
    const isForItself = allMoves[misc.eggMove]! instanceof SelfStatusMove;
    addOpeningMove(BattlerIndex.ENEMY, misc.eggMove, isForItself ? BattlerIndex.ENEMY : BattlerIndex.PLAYER);
  }
  setEncounterRewards({ fillRemaining: true });
  return initBattleWithEnemyConfig(enemyPartyConfigs[0]!);
}

function feed(): Promise<void> {
  for (let i = 0; i < BERRIES; i++) {
    const berry = randSeedItem(globalScene.getModifiers("BerryModifier"));
    if (--berry.stackCount === 0) {
      globalScene.removeModifier(berry);
    }
  }
  globalScene.updateModifiers(true, { instant: true });
  return befriend();
}

function charm(): Promise<void> {
  const { misc, selectedOption } = getEncounter<Notes>();
  const { critter } = misc;
  critter.ivs = critter.ivs.map((iv) => Math.max(iv, randSeedInt(31)));
  critter.calculateStats();
  setEncounterExp(selectedOption!.primaryCritter!.id, critter.getExpValue(), false);
  return befriend();
}

async function befriend(): Promise<void> {
  const { critter, eggMove } = getEncounter<Notes>().misc;
  teachEggMove(critter, 1, eggMove);
  critter.init();
  await critter.loadAssets();
  await catchCritter(critter, null, SnareballType.SNAREBALL, { showCatchObtainMessage: false });
  setEncounterRewards({ fillRemaining: true });
  leaveEncounterWithoutBattle();
}
