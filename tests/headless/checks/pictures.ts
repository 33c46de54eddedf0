import type { BattleScene } from "../../../src/battle/battle-scene";
import { BattleSpec } from "../../../src/core/enums/battle";
import { UiMode } from "../../../src/core/enums/ui-mode";
import type { Critter } from "../../../src/field/critter";
import type { Complaint } from "./inspector";

/** Where the middle of each side stands. */
const GROUND = { player: [106, 148], enemy: [236, 84] } as const;
/** The bar of items has no room for more. */
const MOST_ICONS = 24;
/** Who slides in at the beginning of a wave stops that far before its place. */
const SHORT = 2;
/** By so much the last boss stands higher in its second life, unless the mode has fought in pairs all along. */
const RISE = 14;

/** What the player sees of a battle while the game waits for a command. */
export function inspectPictures(scene: BattleScene): Complaint[] {
  const everybody: Critter[] = [...scene.getPlayerParty(), ...scene.getEnemyParty()];
  const covered = scene.ui.getModeChain().map((mode) => UiMode[mode]);
  return [
    covered.length > 0 && `${covered} still wait below the command`,
    !scene.modifierBar.visible && "the player's items are hidden",
    // The window that tells of a caught creature has their place, and takes a moment to go.
    !scene.enemyModifierBar.visible && !scene.critterInfoContainer.visible && "the enemy's items are hidden",
    inspectBar(scene, true),
    inspectBar(scene, false),
    ...scene.field.list.map(
      (object) =>
        "summonData" in object && !everybody.includes(object as Critter) && `${object.name} is a stranger on the field`,
    ),
    ...everybody.flatMap((critter) =>
      critter.isOnField()
        ? [...inspectPicture(scene, critter), ...inspectPanel(scene, critter)]
        : [!!critter.battleInfo?.visible && `${critter.name} has a panel and is not there`],
    ),
  ];
}

function inspectBar(scene: BattleScene, isPlayer: boolean): Complaint {
  const items = (isPlayer ? scene.modifiers : scene.enemyModifiers).filter((item) => item.isIconVisible());
  const icons = scene.getModifierBar(!isPlayer).length;
  return icons !== Math.min(items.length, MOST_ICONS) && `${icons} icons stand for ${items.length} items`;
}

function inspectPicture(scene: BattleScene, critter: Critter): Complaint[] {
  const { name, x, y, alpha, scaleX, angle, visible } = critter;
  const [groundX, groundY] = critter.isPlayer() ? GROUND.player : GROUND.enemy;
  const [offsetX, offsetY] = critter.getFieldPositionOffset();
  const isBehindDoll = critter.isOffsetBySubstitute();
  const [besideX, besideY] = isBehindDoll ? critter.getSubstituteOffset() : [0, 0];
  const [wantedX, wantedY] = [groundX + offsetX + besideX, groundY + offsetY + besideY];
  const isHidden = !!critter.getTag("SemiInvulnerableTag") || critter.isCommandingAlly();
  const hasRisen =
    scene.currentBattle!.battleSpec === BattleSpec.FINAL_BOSS && !critter.isPlayer() && critter.formIndex > 0;
  const isInPlace =
    [wantedX, critter.isPlayer() ? wantedX : wantedX - SHORT].includes(x) &&
    [wantedY, hasRisen ? wantedY - RISE : wantedY].includes(y);
  const sprite = critter.getSprite();
  const tint = critter.getTintSprite();
  const twin = scene
    .getField(true)
    .find(
      (other) =>
        other !== critter && other.isPlayer() === critter.isPlayer() && other.fieldPosition === critter.fieldPosition,
    );
  return [
    !isInPlace && `${name} stands at ${x}, ${y} and not at ${wantedX}, ${wantedY}`,
    twin && `${name} stands where ${twin.name} does`,
    visible === isHidden && `${name} is ${visible ? "seen" : "not seen"}`,
    alpha !== (isBehindDoll ? 0.5 : 1) && `${name} is pale: ${alpha}`,
    Math.abs(scaleX - critter.getSpriteScale()) > 0.01 &&
      `${name} is ${scaleX} in size and not ${critter.getSpriteScale()}`,
    angle !== 0 && `${name} leans by ${angle}`,
    !(sprite.visible && sprite.alpha === 1 && sprite.x === 0 && sprite.y === 0 && sprite.scaleX === 1) &&
      `${name}'s picture has left its place`,
    !!tint?.visible && tint.alpha > 0 && `${name} still glows`,
  ];
}

function inspectPanel(scene: BattleScene, critter: Critter): Complaint[] {
  const { name, battleInfo: panel } = critter;
  if (!panel?.scene) {
    return [`${name} has no panel`];
  }
  if (scene.gameMode.fightsInSquads) {
    // Only whoever is called up shows its own.
    return [];
  }
  const bar = panel.getByName<Phaser.GameObjects.Image>("hp_bar");
  const status = panel.getByName<Phaser.GameObjects.Image>("icon_status");
  return [
    !panel.visible && `${name}'s panel is hidden`,
    panel.alpha !== 1 && `${name}'s panel is pale: ${panel.alpha}`,
    // Where a move without a hit has changed the HP, nobody waits for the bar.
    scene.tweens.getTweensOf(bar).length === 0 &&
      Math.abs(bar.scaleX - critter.getHpRatio(true)) > 0.005 &&
      `${name}'s bar shows ${bar.scaleX} of its HP, and there are ${critter.getHpRatio(true)}`,
    status.visible !== !!critter.status && `${name}'s status is ${status.visible ? "shown" : "not shown"}`,
  ];
}
