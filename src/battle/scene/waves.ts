import { forgetUnknownMoveAnims } from "../../anims/first-animations";
import { BattleSpec, BattleType } from "../../core/enums/battle";
import { BattlerTagType } from "../../core/enums/battler-tag-type";
import type { MysteryEncounterType } from "../../core/enums/encounter";
import { GameModes } from "../../core/enums/run";
import { SpeciesId } from "../../core/enums/species-id";
import { TrainerVariant } from "../../core/enums/trainer";
import { BiomeId } from "../../core/enums/world";
import { Overrides } from "../../core/overrides";
import { phases } from "../../core/phase";
import { randSeedInt } from "../../core/random";
import { fieldFx } from "../../core/rendering/sprite-fx";
import { NewArenaEvent } from "../../core/scene-events";
import { ENCOUNTER_BASE_SPAWN_CHANCE } from "../../encounters/save-data";
import { Arena } from "../../field/arena";
import type { PlayerCritter } from "../../field/player-critter";
import { freePassingFiles } from "../../loading/passing-files";
import type { FixedBattleConfig } from "../../run/fixed-battles/config";
import type { GameMode } from "../../run/game-mode";
import { startingWave } from "../../run/starting-wave";
import type { TrainerData } from "../../save/records/trainer-data";
import { Trainer } from "../../trainers/trainer";
import { trainerConfigs, TWIN_LEADERS } from "../../trainers/trainer-configs";
import { Battle } from "../battle";
import type { BattleScene } from "../battle-scene";
import { ask, tell } from "../moments";

export interface GivenWave {
  battleType?: BattleType;
  trainerData?: TrainerData;
  double?: boolean;
  mysteryEncounterType?: MysteryEncounterType;
}

/** Opens a wave: of which kind, how many stand on each side, and what the run passes on its way there. */
export function newBattle(scene: BattleScene, waveIndex: number | undefined, given: GivenWave = {}): Battle {
  scene.callingCardExtraTurn = false;
  scene.callingCardSpikeDone = false;
  // What the last wave put off does not happen in this one.
  scene.nextCommandPhaseQueue = [];
  scene.taviAI = undefined;
  scene.dorrinAI = undefined;
  const wave = waveIndex || (scene.currentBattle ? scene.currentBattle.waveIndex + 1 : startingWave);
  scene.resetSeed(wave);
  const lastField = scene.getPlayerField();
  const guardian = ask("guardian", { wave });

  const plan = planWave(scene, wave, lastField, !!guardian, given);
  const lastBattle = scene.currentBattle;
  const lastLevelCap = scene.getMaxExpLevel();
  scene.lastEnemyTrainer = lastBattle?.trainer ?? null;
  scene.lastMysteryEncounter = lastBattle?.mysteryEncounter ?? null;
  if (plan.battleType === BattleType.MYSTERY_ENCOUNTER) {
    plan.double = false;
  }
  if (lastBattle?.double && !plan.double) {
    scene.tryRemovePhase((phase) => phases.is(phase, "SwitchPhase"));
    lapseCommanded(lastField);
  }

  scene.executeWithSeedOffset(
    () => (scene.currentBattle = new Battle(scene.gameMode, wave, plan.battleType, plan.trainer, plan.double)),
    wave << 3,
    scene.waveSeed,
  );
  const battle = scene.currentBattle!;
  battle.guardianBoss = guardian;
  battle.incrementTurn();
  tell("waveBegun", { wave });
  for (const critter of scene.party) {
    critter.lastAttacker = null;
  }
  if (battle.battleType === BattleType.MYSTERY_ENCOUNTER) {
    battle.mysteryEncounterType = given.mysteryEncounterType;
  }
  if (!waveIndex && lastBattle) {
    moveOn(scene, lastBattle, battle, lastField, lastLevelCap);
  }
  return battle;
}

interface WavePlan {
  battleType: BattleType;
  trainer: Trainer | null;
  double: boolean;
}

function planWave(
  scene: BattleScene,
  wave: number,
  lastField: PlayerCritter[],
  hasGuardian: boolean,
  given: GivenWave,
): WavePlan {
  const { gameMode } = scene;
  const isFixed = !hasGuardian && !given.trainerData && gameMode.isFixedBattle(wave);
  const config = isFixed && !isWaived(scene, wave, given) ? gameMode.getFixedBattle(wave) : undefined;
  const plan = isFixed ? planFixedWave(scene, wave, config) : planOpenWave(scene, wave, lastField, hasGuardian, given);

  if (given.double === undefined && wave > 1) {
    if (plan.battleType === BattleType.WILD && !hasGuardian && !gameMode.isWaveFinal(wave)) {
      plan.double = randSeedInt(scene.getDoubleBattleChance(wave, lastField)) === 0;
    } else if (plan.battleType === BattleType.TRAINER) {
      plan.double = !!plan.trainer?.isDouble();
    }
  } else if (!config) {
    // A daily run may open with a pair of trainers.
    plan.double = given.double ?? !!plan.trainer?.isDouble();
  }
  if (gameMode.isEndlessBoss(wave)) {
    plan.double = false;
  }
  overrideFormat(gameMode, wave, plan);
  return plan;
}

/** For a wave that was saved, the choice was made when it began. */
function isWaived({ gameMode, disableWave198Trainer }: BattleScene, wave: number, { battleType }: GivenWave): boolean {
  const isUnwanted = battleType === undefined ? disableWave198Trainer : battleType === BattleType.WILD;
  return wave === 198 && gameMode.modeId === GameModes.CLASSIC && isUnwanted;
}

/** A meeting that the player has waived is a wild wave. */
function planFixedWave(scene: BattleScene, wave: number, config: FixedBattleConfig | null | undefined): WavePlan {
  if (!config) {
    return { battleType: BattleType.WILD, trainer: null, double: false };
  }
  let trainer: Trainer | null = null;
  scene.executeWithSeedOffset(
    () => (trainer = config.getTrainer?.() ?? null),
    (config.seedOffsetWaveIndex || wave) << 8,
  );
  if (trainer) {
    scene.field.add(trainer);
  }
  return { battleType: config.battleType ?? BattleType.WILD, trainer, double: !!config.double };
}

function planOpenWave(
  scene: BattleScene,
  wave: number,
  lastField: PlayerCritter[],
  hasGuardian: boolean,
  given: GivenWave,
): WavePlan {
  let battleType = openWaveType(scene, wave, hasGuardian, given.battleType);
  let trainer: Trainer | null = null;
  if (battleType === BattleType.TRAINER) {
    trainer = rollTrainer(scene, wave, lastField, given.trainerData);
    scene.field.add(trainer);
  }
  if (!hasGuardian && (battleType === BattleType.MYSTERY_ENCOUNTER || scene.isWaveMysteryEncounter(battleType, wave))) {
    battleType = BattleType.MYSTERY_ENCOUNTER;
    scene.mysteryEncounterSaveData.encounterSpawnChance = ENCOUNTER_BASE_SPAWN_CHANCE;
  }
  return { battleType, trainer, double: false };
}

function openWaveType(
  scene: BattleScene,
  wave: number,
  hasGuardian: boolean,
  givenType: BattleType | undefined,
): BattleType {
  if (hasGuardian) {
    return BattleType.WILD;
  }
  if (givenType !== undefined) {
    return givenType;
  }
  if (!scene.gameMode.hasTrainers) {
    return BattleType.WILD;
  }
  return ask("isTrainerWave", { wave }) || scene.gameMode.isWaveTrainer(wave, scene.arena)
    ? BattleType.TRAINER
    : BattleType.WILD;
}

/** The draws are made for a saved trainer too, so that what follows comes out the same. */
function rollTrainer(
  scene: BattleScene,
  wave: number,
  lastField: PlayerCritter[],
  trainerData: TrainerData | undefined,
): Trainer {
  const type = scene.arena.randomTrainerType(wave);
  const config = trainerConfigs[type]!;
  let isDouble = !!config.doubleOnly;
  if (!isDouble && config.hasDouble) {
    const rolled = randSeedInt(scene.getDoubleBattleChance(wave, lastField)) === 0;
    isDouble = rolled && (!config.trainerTypeDouble || TWIN_LEADERS.has(type));
  }
  const variant = isDouble ? TrainerVariant.DOUBLE : randSeedInt(2) ? TrainerVariant.FEMALE : TrainerVariant.DEFAULT;
  return trainerData ? trainerData.toTrainer() : new Trainer(type, variant);
}

function overrideFormat(gameMode: GameMode, wave: number, plan: WavePlan): void {
  const format = Overrides.BATTLE_TYPE_OVERRIDE ?? (gameMode.isShuangda ? Overrides.AABATTLE_TYPE_OVERRIDE : null);
  const doubleOnEven = { "even-doubles": true, "odd-doubles": false }[format as string];
  const wantsDouble = doubleOnEven === undefined ? format === "double" : (wave % 2 === 0) === doubleOnEven;
  if (wantsDouble) {
    plan.double = true;
  } else if ((format === "single" || doubleOnEven !== undefined) && plan.battleType !== BattleType.TRAINER) {
    plan.double = false;
  }
}

function lapseCommanded(field: PlayerCritter[]): void {
  for (const critter of field) {
    critter.lapseTag(BattlerTagType.COMMANDED);
  }
}

/** Leads from the last wave into the new one. */
function moveOn(
  scene: BattleScene,
  lastBattle: Battle,
  battle: Battle,
  lastField: PlayerCritter[],
  lastLevelCap: number,
): void {
  const { gameMode, arena } = scene;
  const { waveIndex } = lastBattle;
  const isNewBiome =
    waveIndex % 10 === 0 ||
    (gameMode.hasShortBiomes && waveIndex % 5 === 0) ||
    ((gameMode.hasShortBiomes || gameMode.isDaily) && waveIndex % 50 === 49);
  const resetsField =
    isNewBiome ||
    [BattleType.TRAINER, BattleType.MYSTERY_ENCOUNTER].includes(battle.battleType) ||
    battle.battleSpec === BattleSpec.FINAL_BOSS;

  for (const enemy of lastBattle.enemyParty) {
    enemy.destroy();
  }
  scene.trySpreadMirevax();
  if (!isNewBiome && battle.waveIndex % 10 === 5) {
    arena.updatePoolsForTimeOfDay();
  }
  if (resetsField) {
    resetField(scene, battle, lastField);
  }
  for (const critter of scene.party) {
    scene.triggerCritterFormChange(critter, "SpeciesFormChangeTimeOfDayTrigger");
  }
  freePassingFiles(scene);
  forgetUnknownMoveAnims([...scene.party, ...scene.getEnemyParty()]);
  if (!isNewBiome) {
    scene.pushPhase(phases.create("NextEncounterPhase"));
    return;
  }
  scene.pushPhase(phases.create("SelectBiomePhase"));
  scene.pushPhase(phases.create("NewBiomeEncounterPhase"));
  if (scene.getMaxExpLevel() > lastLevelCap) {
    scene.pushPhase(phases.create("LevelCapPhase"));
  }
}

function resetField(scene: BattleScene, battle: Battle, lastField: PlayerCritter[]): void {
  scene.arena.resetArenaEffects();
  lapseCommanded(lastField);
  lastField.forEach((critter, fieldIndex) => {
    if (critter.isOnField()) {
      scene.pushPhase(phases.create("ReturnPhase", fieldIndex));
    }
  });
  const isFinalStretch = scene.gameMode.isClassic && battle.waveIndex > 180 && battle.waveIndex <= 190;
  for (const critter of scene.party) {
    critter.resetBattleData();
    critter.resetLucara();
    tell("battleForgotten", { critter });
    if (critter.hasSpecies(SpeciesId.DOMESHELL) || isFinalStretch) {
      scene.arena.playerLucarasUsed = 0;
    }
  }
  if (!scene.trainer.visible) {
    scene.pushPhase(phases.create("ShowTrainerPhase"));
  }
}

export function newArena(scene: BattleScene, biome: BiomeId, playerFaints: number | undefined): Arena {
  scene.arena = new Arena(biome, BiomeId[biome].toLowerCase(), playerFaints);
  scene.eventTarget.dispatchEvent(new NewArenaEvent());
  if (scene.arenaBg) {
    fieldFx(scene.arenaBg).terrainColorRatio = scene.arena.getBgTerrainColorRatioForBiome();
  }
  return scene.arena;
}

/** A battle is double one time in so many. */
export function getDoubleBattleChance(scene: BattleScene, waveIndex: number, playerField: PlayerCritter[]): number {
  let odds = ask("doubleBattleOdds", {}, waveIndex % 10 === 0 ? 32 : 8);
  for (const critter of playerField) {
    odds = ask("doubleOddsWith", { critter }, odds);
  }
  return Math.max(odds, 1);
}

export function trySpreadMirevax(scene: BattleScene): void {
  const { party } = scene;
  const caughtNow = new Set<PlayerCritter>();
  party.forEach((critter, slot) => {
    if (!critter.mirevax || caughtNow.has(critter)) {
      return;
    }
    scene.executeWithSeedOffset(
      () => {
        for (const neighbour of [party[slot - 1], party[slot + 1]]) {
          if (neighbour && !neighbour.mirevax && randSeedInt(10) === 0) {
            neighbour.mirevax = true;
            caughtNow.add(neighbour);
          }
        }
      },
      scene.currentBattle!.waveIndex + (slot << 8),
    );
  });
}
