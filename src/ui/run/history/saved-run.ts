import type Phaser from "phaser";
import { BattleType } from "../../../core/enums/battle";
import { GameModes } from "../../../core/enums/run";
import { TextStyle } from "../../../core/enums/text-style";
import { TrainerSlot, TrainerVariant } from "../../../core/enums/trainer";
import { TrainerType } from "../../../core/enums/trainer-type";
import { formatLargeNumber } from "../../../core/format";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { eryouSessionLabel, eryouWaveLabel } from "../../../eryou/run/labels";
import type { Critter } from "../../../field/critter";
import { GameMode } from "../../../run/game-mode";
import { CritterData } from "../../../save/critter-data";
import type { SessionSaveData } from "../../../save/records/session-save-data";
import type { TrainerData } from "../../../save/records/trainer-data";
import type { Trainer } from "../../../trainers/trainer";
import { addTextObject } from "../../text/text";

/** Brings a saved creature to life for as long as it is looked at. An enemy would ask for its battle, so none is one. */
export function withCritter<T>(data: CritterData, look: (critter: Critter) => T): T {
  const critter = Object.assign(new CritterData(data), { player: true, boss: false }).toCritter();
  try {
    return look(critter);
  } finally {
    critter.destroy();
  }
}

export function withTrainer<T>(data: TrainerData, look: (trainer: Trainer) => T): T {
  const trainer = data.toTrainer();
  try {
    return look(trainer);
  } finally {
    trainer.destroy();
  }
}

/** Icons side by side, each with its level; that of a boss is red. */
export function createLineUp(
  party: CritterData[],
  x: number,
  y: number,
  pitch: number,
  scale = 0.75,
): Phaser.GameObjects.Container {
  const members = party.map((data, i) => {
    const icon = withCritter(data, (critter) => globalScene.addCritterIcon(critter, 0, 0, { originX: 0, originY: 0 }));
    const label = `${t("saveSlotSelectUiHandler:lv")}${formatLargeNumber(data.level, 1000)}`;
    const level = addTextObject(32, 20, label, data.boss ? TextStyle.PARTY_RED : TextStyle.PARTY, { fontSize: "54px" });
    level.setShadow(0, 0).setStroke("#424242", 14).setOrigin(1, 0);
    return globalScene.add.container(pitch * i, 0, [icon, level]).setScale(scale);
  });
  return globalScene.add.container(x, y, members);
}

/** Where in its mode's story an Eryou run stands; nothing for any other. */
export function getEryouPlace({ gameMode, eryouSession }: SessionSaveData): string {
  return (gameMode === GameModes.ERYOU && eryouSessionLabel(eryouSession)) || "";
}

export function describeWave(run: SessionSaveData): string {
  const place = getEryouPlace(run);
  return place
    ? `${place} · ${eryouWaveLabel(run.waveIndex)}`
    : `${t("saveSlotSelectUiHandler:wave")} ${run.waveIndex}`;
}

/** A dungeon's name tells the mode, and needs all the room. */
export function describeProgress(run: SessionSaveData): string {
  const wave = describeWave(run);
  return getEryouPlace(run) ? wave : `${getModeLabel(run.gameMode) || t("gameMode:unkown")} - ${wave}`;
}

export function getModeLabel(mode: GameModes): string {
  return GameMode.getModeName(mode);
}

/** The trainer of its last battle, in an encounter too. */
export function getOpponent({ battleType, trainer }: SessionSaveData): TrainerData | null {
  return battleType === BattleType.WILD ? null : trainer;
}

export function isRival({ trainerType }: TrainerData): boolean {
  return trainerType >= TrainerType.RIVAL && trainerType <= TrainerType.RIVAL_6;
}

export function getTrainerName(data: TrainerData): string {
  return isRival(data)
    ? t(data.variant === TrainerVariant.FEMALE ? "trainerNames:rival_female" : "trainerNames:rival")
    : withTrainer(data, (trainer) => trainer.getName(TrainerSlot.NONE, true));
}
