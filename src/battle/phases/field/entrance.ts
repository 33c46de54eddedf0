import { addSnareballOpenParticles } from "../../../anims/ball-particles";
import { FieldPosition } from "../../../core/enums/battle";
import { globalScene } from "../../../core/global-scene";
import { tween, wait } from "../../../core/rendering/tween";
import { getSnareballAtlasKey, getSnareballTintColor } from "../../../core/rules/snareballs";
import type { Critter } from "../../../field/critter";
import { getDefaultFieldPosition, SIDE_MIDDLES } from "../../../field/field-positions";

// How a creature comes onto the field.

/** Where balls are thrown from, turn in the air and land. */
const THROWS = {
  player: { from: [36, 80], x: 100, top: 70, ground: 132 },
  enemy: { from: [248, 44], x: 236, top: 34, ground: 86 },
} as const;

/** Out of a ball, and behind a doll that waits there. */
export async function enterFromBall(critter: Critter, slot: number, isBehindDoll = false): Promise<void> {
  const side = critter.isPlayer() ? THROWS.player : THROWS.enemy;
  takePosition(critter, slot, (member) => member.isAllowedInBattle());
  if (isBehindDoll) {
    const [dollX, dollY] = critter.getSubstituteOffset();
    critter.setPosition(critter.x + dollX, critter.y + dollY).setAlpha(0.5);
  }
  const [offsetX, offsetY] = critter.getFieldPositionOffset();
  const [x, y] = side.from;
  const ball = globalScene
    .addFieldSprite(x, y, "snb", { frame: getSnareballAtlasKey(critter.snareball) })
    .setOrigin(0.5, 0.625);
  globalScene.field.add(ball);
  void tween({ targets: ball, duration: 650, x: side.x + offsetX });
  await tween({ targets: ball, duration: 150, y: side.top + offsetY, ease: "Cubic.easeOut" });
  await tween({ targets: ball, duration: 500, y: side.ground + offsetY, angle: 1440, ease: "Cubic.easeIn" });
  globalScene.playSound("se/snb_rel");
  ball.destroy();
  stepOntoField(critter);
  addSnareballOpenParticles(critter.x, critter.y - 16, critter.snareball);
  show(critter, 0.5);
  await tween({ targets: critter, duration: 250, scale: critter.getSpriteScale(), ease: "Sine.easeIn" });
  await arrive(critter);
}

/** From where it lives. */
export async function enterFromTheWild(critter: Critter, slot: number): Promise<void> {
  takePosition(critter, slot, (member) => !member.isFainted());
  stepOntoField(critter);
  show(critter, 0.75);
  critter.setPosition(critter.x + 16, critter.y - 16).setAlpha(0);
  await tween({
    targets: critter,
    duration: 1000,
    x: "-=16",
    y: "+=16",
    alpha: 1,
    scale: critter.getSpriteScale(),
    ease: "Sine.easeIn",
  });
  await arrive(critter);
}

/** Alone on its side a creature stands in the middle, wherever its last stay has left it. */
function takePosition(critter: Critter, slot: number, isCompany: (member: Critter) => boolean): void {
  const battle = globalScene.currentBattle!;
  const isPlayer = critter.isPlayer();
  const count = isPlayer ? battle.getBattlerCount() : battle.getEnemyBattlerCount();
  const party = isPlayer ? globalScene.getPlayerParty() : globalScene.getEnemyParty();
  const isAlone = count === 1 || party.filter(isCompany).length === 1;
  const position =
    count <= 2 && slot === 0 && isAlone
      ? FieldPosition.CENTER
      : getDefaultFieldPosition(isPlayer, slot, Math.max(count, 2));
  void critter.setFieldPosition(position, 0);
  const [middleX, middleY] = isPlayer ? SIDE_MIDDLES.player : SIDE_MIDDLES.enemy;
  const [x, y] = critter.getFieldPositionOffset();
  critter.setPosition(middleX + x, middleY + y);
}

function stepOntoField(critter: Critter): void {
  globalScene.add.existing(critter);
  globalScene.field.add(critter);
  critter.setSwitchOutStatus(false);
  if (!critter.isPlayer()) {
    const player = globalScene.getPlayerCritter();
    if (player?.isOnField()) {
      globalScene.field.moveBelow(critter as Phaser.GameObjects.GameObject, player);
    }
    globalScene.currentBattle!.seenEnemyPartyMemberIds.add(critter.id);
  }
  // Stats too depend on what lies on the field.
  globalScene.updateModifiers(critter.isPlayer());
  void globalScene.updateFieldScale();
}

function show(critter: Critter, scale: number): void {
  critter.showInfo();
  critter.playAnim();
  critter.setVisible(true).setScale(scale);
  critter.getSprite().setVisible(true);
  critter.tint(getSnareballTintColor(critter.snareball));
  critter.untint(250, "Sine.easeIn");
}

async function arrive(critter: Critter): Promise<void> {
  critter.cry(critter.getHpRatio() <= 0.25 ? { rate: 0.85 } : undefined);
  critter.getSprite().clearTint();
  critter.resetSummonData();
  void globalScene.updateFieldScale();
  await wait(1000);
}
