import { allAbilities } from "../../../abilities/ability";
import { TextStyle } from "../../../core/enums/text-style";
import { globalScene } from "../../../core/global-scene";
import type { Critter } from "../../../field/critter";
import { addTextObject } from "../../text/text";

/** Below the name, up to the bar's label. */
const ROOM_BEFORE_HP = 41;
/** At the left of a status, before its letters. */
const STATUS_SIGN_WIDTH = 8;

/** What the labels have to keep clear of. */
interface Surroundings {
  nameText: Phaser.GameObjects.Text;
  /** Where the row of signs behind the name ends. */
  signsRight: number;
  /** Where the word before the level begins. */
  levelLeft: number;
  statusIcon: Phaser.GameObjects.Image;
  /** From the left edge of the name. */
  statusOffset: number;
}

/** The ability and the three passives, in two rows between name and level. */
export function createPassiveLabels(critter: Critter, around: Surroundings): Phaser.GameObjects.Container {
  const { nameText, signsRight, levelLeft, statusIcon, statusOffset } = around;
  const passives = critter.customCritterData.triplePassives ?? [];
  const names = [critter.getAbility()?.name, ...passives.map((id) => allAbilities[id]?.name)];
  const { x, y, displayHeight } = nameText;
  const labels = names.slice(0, 4).map((name, i) =>
    addTextObject(0, y + displayHeight - 10 + 4 * Math.floor(i / 2), name ?? "-", TextStyle.BATTLE_INFO, {
      fontSize: "26px",
    })
      .setOrigin(0.5, 0)
      .setAlpha(0.95),
  );
  // Each column is as wide as its wider name. Where they find no room behind the creature's name and signs they may
  // stand below, behind the icons there, of which the status then only shows its sign.
  const [first, second] = [0, 1].map((column) =>
    Math.max(12, ...labels.filter((_, i) => i % 2 === column).map((label) => label.displayWidth)),
  ) as [number, number];
  const wanted = first + 2 + second;
  const behind = levelLeft - signsRight;
  const icons = statusOffset + (statusIcon.visible ? STATUS_SIGN_WIDTH + 1 : 0);
  const isBelow = wanted > behind && ROOM_BEFORE_HP - icons > behind;
  const room = isBelow ? ROOM_BEFORE_HP - icons : behind;
  const squeeze = Math.min(1, room / wanted);
  const start = isBelow ? x + icons : signsRight + (room - wanted * squeeze) / 2;
  if (isBelow) {
    statusIcon.setCrop(0, 0, STATUS_SIGN_WIDTH, statusIcon.height);
  }
  labels.forEach((label, i) => {
    label.scaleX *= squeeze;
    label.x = start + squeeze * (i % 2 ? first + 2 + second / 2 : first / 2);
    label.y += isBelow ? 8 : 0;
  });
  return globalScene.add.container(0, 0, labels).setName("passives");
}
