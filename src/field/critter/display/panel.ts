import { tell } from "../../../battle/moments";
import { globalScene } from "../../../core/global-scene";
import { BattleInfo } from "../../../ui/battle/info/battle-info";
import { EnemyBattleInfo } from "../../../ui/battle/info/enemy-battle-info";
import { PlayerBattleInfo } from "../../../ui/battle/info/player-battle-info";
import { FieldPosition } from "../../../core/enums/battle";
import type { Critter } from "../../critter";
import type { EnemyCritter } from "../../enemy-critter";
import { getBattleInfoSlot } from "../../field-positions";
import type { PlayerCritter } from "../../player-critter";

const SLIDE = 150;
/** A boss's panel is longer. */
const BOSS_SLIDE = 246;

export const initPlayerBattleInfo = (critter: PlayerCritter): void => addPanel(critter, new PlayerBattleInfo());

export function initEnemyBattleInfo(critter: EnemyCritter): void {
  if (critter.battleInfo) {
    critter.battleInfo.updateBossSegments(critter);
  } else {
    addPanel(critter, new EnemyBattleInfo());
  }
}

function addPanel(critter: Critter, panel: BattleInfo): void {
  critter.battleInfo = panel;
  globalScene.fieldUI.addAt(panel, 0);
  placeInfo(critter);
  panel.initInfo(critter);
  void panel.updateInfo(critter, true);
}

/** The panel's shape and place follow from the creature's. */
export function placeInfo({ battleInfo, fieldPosition }: Critter): void {
  battleInfo?.setMini(fieldPosition !== FieldPosition.CENTER);
  battleInfo?.setSlotOffset(getBattleInfoSlot(fieldPosition, battleInfo.player));
}

export function getBattleInfoSlideOffsetX(critter: Critter): number {
  if (critter.isPlayer()) {
    return SLIDE;
  }
  return critter.isBoss() ? (globalScene.gameMode.fightsInSquads ? -BOSS_SLIDE : -198) : -SLIDE;
}

const slideOf = (critter: Critter): number => (critter.isPlayer() ? -SLIDE : critter.isBoss() ? BOSS_SLIDE : SLIDE);

/** The first time builds the panel: most creatures never fight. */
export function showInfo(critter: Critter): void {
  if (!critter.battleInfo) {
    critter.initBattleInfo();
  }
  const panel = critter.battleInfo!;
  if (panel.visible) {
    return;
  }
  const neighbour = globalScene.fieldUI
    .getAll<BattleInfo>()
    .findLast((other) => other instanceof BattleInfo && other !== panel && other.player === panel.player);
  if (!neighbour || critter.getFieldIndex() === 0) {
    globalScene.fieldUI.sendToBack(panel);
    globalScene.sendTextToBack();
  } else {
    globalScene.fieldUI.moveAbove<Phaser.GameObjects.GameObject>(panel, neighbour);
  }
  panel.setX(panel.x + critter.getBattleInfoSlideOffsetX()).setVisible(true);
  globalScene.tweens.add({ targets: panel, x: `+=${slideOf(critter)}`, duration: 1000, ease: "Cubic.easeOut" });
}

export function hideInfo(critter: Critter): Promise<void> {
  const panel = critter.battleInfo;
  if (!panel?.visible) {
    return Promise.resolve();
  }
  return new Promise((resolve) => {
    globalScene.tweens.add({
      targets: panel,
      x: `-=${slideOf(critter)}`,
      duration: 500,
      ease: "Cubic.easeIn",
      onComplete: () => {
        panel.setVisible(false).setX(panel.x - critter.getBattleInfoSlideOffsetX());
        resolve();
      },
    });
  });
}

export function updateInfo(critter: Critter, instant: boolean): Promise<void> {
  tell("panelRefreshing", { critter });
  return critter.battleInfo?.updateInfo(critter, instant) ?? Promise.resolve();
}

export function setBattleInfoVisible(critter: Critter, visible: boolean): void {
  critter.battleInfo?.setVisible(visible && !globalScene.gameMode?.hasSquadHud);
}

export function destroyBattleUI(critter: Critter): void {
  const { fieldUI } = globalScene;
  for (const part of [critter.battleInfo, critter.getSprite(), critter.getTintSprite()]) {
    if (part && fieldUI.exists(part as Phaser.GameObjects.GameObject)) {
      fieldUI.remove(part as Phaser.GameObjects.GameObject, true);
    }
  }
}
