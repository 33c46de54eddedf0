import { BattleType } from "../../core/enums/battle";
import type { MysteryEncounterType } from "../../core/enums/encounter";
import { GameModes } from "../../core/enums/run";
import { TrainerVariant } from "../../core/enums/trainer";
import { Overrides } from "../../core/overrides";
import { randSeedInt } from "../../core/random";
import { ENCOUNTER_BASE_SPAWN_CHANCE } from "../../encounters/save-data";
import type { PlayerCritter } from "../../field/player-critter";
import type { FixedBattleConfig } from "../../run/fixed-battles/config";
import type { GameMode } from "../../run/game-mode";
import type { TrainerData } from "../../save/records/trainer-data";
import { Trainer } from "../../trainers/trainer";
import { trainerConfigs, TWIN_LEADERS } from "../../trainers/trainer-configs";
import type { BattleScene } from "../battle-scene";
import { ask } from "../moments";

export interface GivenWave {
  battleType?: BattleType;
  trainerData?: TrainerData;
  double?: boolean;
  mysteryEncounterType?: MysteryEncounterType;
}

interface WavePlan {
  battleType: BattleType;
  trainer: Trainer | null;
  double: boolean;
}

/** Of which kind a wave is, against whom, and how many stand on each side. */
export function planWave(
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

/** A battle is double one time in so many. */
export function getDoubleBattleChance(scene: BattleScene, waveIndex: number, playerField: PlayerCritter[]): number {
  let odds = ask("doubleBattleOdds", {}, waveIndex % 10 === 0 ? 32 : 8);
  for (const critter of playerField) {
    odds = ask("doubleOddsWith", { critter }, odds);
  }
  return Math.max(odds, 1);
}
