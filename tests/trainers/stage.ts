import { Battle } from "../../src/battle/battle";
import type { BattleScene } from "../../src/battle/battle-scene";
import { prepareEnemy } from "../../src/battle/phases/wave/wave-enemies";
import { BattleType } from "../../src/core/enums/battle";
import { GameModes } from "../../src/core/enums/run";
import { SpeciesId } from "../../src/core/enums/species-id";
import { TrainerVariant } from "../../src/core/enums/trainer";
import { TrainerType } from "../../src/core/enums/trainer-type";
import { getGameMode } from "../../src/run/game-mode/modes";
import { initTrainerTypeDialogue } from "../../src/trainers/dialogue";
import { Trainer } from "../../src/trainers/trainer";
import { initTrainerConfigs, trainerConfigs } from "../../src/trainers/trainer-configs";
import { setUpBattle } from "../field/stage";

export type TypeName = keyof typeof TrainerType;

/** Everybody who can be met, on an empty field. */
export async function openRoad(): Promise<BattleScene> {
  const scene = await setUpBattle(1);
  if (!trainerConfigs[TrainerType.YOUNGSTER]) {
    initTrainerConfigs();
    initTrainerTypeDialogue();
  }
  return scene;
}

interface MeetingOptions {
  variant?: keyof typeof TrainerVariant;
  mode?: GameModes;
  seed?: string;
}

/** A trainer steps into the way on the given wave, with his party made as a wave makes it. */
export function meetTrainer(
  scene: BattleScene,
  type: TypeName,
  wave: number,
  { variant = "DEFAULT", mode = GameModes.CLASSIC, seed = "road" }: MeetingOptions = {},
): Trainer {
  scene.gameMode = getGameMode(mode);
  scene.setSeed(seed);
  scene.resetSeed(wave);
  return makeParty(scene, new Trainer(TrainerType[type], TrainerVariant[variant]), wave);
}

export function makeParty(scene: BattleScene, trainer: Trainer, wave: number): Trainer {
  const battle = new Battle(scene.gameMode, wave, BattleType.TRAINER, trainer, trainer.isDouble());
  scene.currentBattle = battle;
  battle.incrementTurn();
  battle.enemyLevels!.forEach((level, slot) => prepareEnemy(level, slot, false));
  return trainer;
}

export const speciesOf = (scene: BattleScene): string[] =>
  scene.getEnemyParty().map(({ species }) => SpeciesId[species.speciesId]);
