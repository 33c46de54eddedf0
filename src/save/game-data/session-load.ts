import { BattleType } from "../../core/enums/battle";
import { ChallengeData } from "../records/challenge-data";
import type { CritterData } from "../critter-data";
import type { EnemyCritter } from "../../field/enemy-critter";
import type { GameData } from "../game-data";
import { GameModes } from "../../core/enums/run";
import { MysteryEncounterSaveData } from "../../encounters/save-data";
import { Overrides } from "../../core/overrides";
import type { PersistentModifier } from "../../items/modifier";
import type { PlayerCritter } from "../../field/player-critter";
import type { SessionSaveData } from "../records/session-save-data";
import { TagAddedEvent, TerrainChangedEvent, WeatherChangedEvent } from "../../field/arena/events";
import { TerrainType, WeatherType } from "../../core/enums/world";
import { TrainerVariant } from "../../core/enums/trainer";
import { arenaTags } from "../../moves/tags/arena-tag";
import { getGameMode } from "../../run/game-mode/modes";
import { globalScene } from "../../core/global-scene";
import { restoreFields } from "../../run/saved-fields";
import { tell } from "../../battle/moments";
import { trainerConfigs } from "../../trainers/trainer-configs";

/** Rebuilds the scene as it was when the wave began. Rejects, with the scene untouched, when there is nothing to load. */
export async function loadSession(gameData: GameData, slotId: number, data?: SessionSaveData): Promise<boolean> {
  const session = data ?? (await gameData.getSession(slotId));
  if (!session) {
    throw new Error(`Slot ${slotId} is empty`);
  }
  await tell("runLoading", { mode: getGameMode(session.gameMode ?? GameModes.CLASSIC) });
  restoreRun(session);
  restoreBelongings(session);
  const loading = restoreParty(session.party);

  globalScene.newArena(session.arena.biome, session.playerFaints);
  restoreBattle(session);
  loading.push(...restoreEnemies(session));
  restoreField(session);
  restoreItems(session);
  if (globalScene.currentBattle!.guardianBoss) {
    // Its stats have just been worked out without its talents, which the wave's opening gives back.
    globalScene.getEnemyParty().forEach((enemy, i) => (enemy.hp = session.enemyParty[i]!.hp ?? enemy.hp));
  }
  await Promise.all([...loading, tell("runRebuilt", { save: session })]);
  return true;
}

function restoreRun(session: SessionSaveData): void {
  const scene = globalScene;
  scene.gameMode = getGameMode(session.gameMode ?? GameModes.CLASSIC);
  if (session.challenges?.length) {
    scene.gameMode.challenges = session.challenges.map((challenge) => new ChallengeData(challenge).toChallenge());
  }
  scene.setSeed(session.seed || (scene.game.config.seed[0] as string));
  scene.waveCycleOffset = session.waveCycleOffset ?? scene.waveCycleOffset;
  scene.resetSeed();
  restoreFields(scene.run, session);
  if (scene.gameMode.earnsPt) {
    const items = session.ptSoudacheStartingItems;
    scene.ptSoudacheStartingItems = Object.fromEntries(Array.isArray(items) ? items : []) as Record<string, number>;
    scene.gameMode.hasDynamicBalance = !!session.dynamicBalanceEnabled;
  }
  tell("runRestored", { save: session });
}

function restoreBelongings(session: SessionSaveData): void {
  const scene = globalScene;
  for (const type of Object.keys(scene.snareballCounts).map(Number)) {
    scene.snareballCounts[type] = session.snareballCounts[type] || 0;
  }
  if (Overrides.SNAREBALL_OVERRIDE.active) {
    scene.snareballCounts = { ...Overrides.SNAREBALL_OVERRIDE.snareballs };
  }
  scene.money = Math.floor(session.money || 0);
  scene.mysteryEncounterSaveData = new MysteryEncounterSaveData(session.mysteryEncounterSaveData);
}

/** Answers the loading of each member's pictures and sounds. */
function restoreParty(members: CritterData[]): Promise<unknown>[] {
  const party = globalScene.getPlayerParty();
  party.splice(0);
  return members.map((member) => {
    const critter = member.toCritter() as PlayerCritter;
    critter.setVisible(false);
    party.push(critter);
    return critter.loadAssets(false);
  });
}

function restoreBattle(session: SessionSaveData): void {
  const { trainer, mysteryEncounterType } = session;
  const battleType = session.battleType || BattleType.WILD;
  const isDouble = trainer
    ? trainerConfigs[trainer.trainerType]?.doubleOnly || trainer.variant === TrainerVariant.DOUBLE
    : session.enemyParty.length > 1;
  const battle = globalScene.newBattle(session.waveIndex, {
    battleType,
    trainerData: trainer ?? undefined,
    double: isDouble,
    mysteryEncounterType: mysteryEncounterType === -1 ? undefined : mysteryEncounterType,
  });
  battle.enemyLevels = session.enemyParty.map(({ level }) => level);
  globalScene.arena.init();
}

function restoreEnemies({ battleType, enemyParty, trainer }: SessionSaveData): Promise<unknown>[] {
  const battle = globalScene.currentBattle!;
  // In squad battles one of two trainers leads all.
  const isShared = trainer?.variant === TrainerVariant.DOUBLE && !globalScene.gameMode.fightsInSquads;
  return enemyParty.map((data, index) => {
    const enemy = data.toCritter(battleType, index, isShared) as EnemyCritter;
    battle.enemyParty[index] = enemy;
    if (battleType === BattleType.WILD) {
      battle.seenEnemyPartyMemberIds.add(enemy.id);
    }
    return enemy.loadAssets();
  });
}

function restoreField(session: SessionSaveData): void {
  const { arena } = globalScene;
  const { weather, terrain, playerLucarasUsed, tags, positionalTags } = session.arena;
  arena.weather = weather;
  arena.eventTarget.dispatchEvent(new WeatherChangedEvent(WeatherType.NONE, weather?.weatherType, weather?.turnsLeft));
  arena.terrain = terrain;
  arena.eventTarget.dispatchEvent(new TerrainChangedEvent(TerrainType.NONE, terrain?.terrainType, terrain?.turnsLeft));
  arena.playerLucarasUsed = playerLucarasUsed;
  arena.tags = tags;
  positionalTags.forEach((record) => arena.positionalTagManager.addTag(record));
  for (const tag of tags) {
    const { layers, maxLayers } = arenaTags.is(tag, "ArenaTrapTag") ? tag : { layers: 0, maxLayers: 0 };
    arena.eventTarget.dispatchEvent(new TagAddedEvent(tag.tagType, tag.side, tag.turnCount, layers, maxLayers));
  }
}

function restoreItems(session: SessionSaveData): void {
  const rebuilt = (items: SessionSaveData["modifiers"]): PersistentModifier[] =>
    items.map((item) => item.toModifier()).filter((item) => item !== null);
  for (const item of rebuilt(session.modifiers)) {
    globalScene.addModifier(item, { ignoreUpdate: true });
  }
  globalScene.updateModifiers(true);
  for (const item of rebuilt(session.enemyModifiers)) {
    void globalScene.addEnemyModifier(item, { ignoreUpdate: true });
  }
  globalScene.updateModifiers(false);
}
