import Phaser from "phaser";
import { getBattleInfoResourceIndicators, getResourceOf } from "../../../constellations/resources";
import { setQorvaTurnOrderFocus } from "../../../constellations/turn-order";
import { CritterType } from "../../../core/enums/creature";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { getLocalizedAtlasKey } from "../../../core/text/localized-sprites";
import { EryouBattlePanel } from "../../../eryou/screens/kit/battle-panel";
import { addPixelNumbers } from "../../../eryou/screens/kit/icons";
import type { Critter } from "../../../field/critter";
import { colorAs } from "../../text/text";
import { createStatusIcon, drawShield, explainOnPointer, type StatusEntry } from "../info/marks/badges";
import { addZone } from "../pointing";
import type { TargetSelectUiHandler } from "../screens/target-select-ui-handler";
import { HEAD_BADGE, squadEnemyHeadRect, visibleSpriteTop } from "./head-place";
import { describe, hudText, statuses } from "./unit-texts";
import { fillTrough, hpShareOf, label, ON_CARD, onPress, Rebuilt, showLevel, write } from "./widgets";

const CARD = { width: 53.5, height: 30, pitch: 55.5 };

/** Hovering tells about the creature. A press takes it as the target that is asked for, or marks it in the turn order. */
export function addUnitZone(width: number, height: number, unit: () => Critter): Phaser.GameObjects.Zone {
  const { ui } = globalScene;
  const isAiming = (): boolean => ui.getMode() === UiMode.TARGET_SELECT;
  const tip = () => ({ title: unit().getNameToRender(), describe: () => describe(unit()) });
  return onPress(explainOnPointer(addZone(0, 0, width, height), tip), () => {
    if (isAiming()) {
      ui.hideTooltip();
      ui.getHandler<TargetSelectUiHandler>().selectSquadTarget(unit());
    } else {
      setQorvaTurnOrderFocus(unit());
    }
  });
}

/** What an ally's card and an enemy's badge have in common: HP, shield and the first of its statuses. */
abstract class UnitCard extends Phaser.GameObjects.Container {
  readonly critter: Critter;
  protected readonly panel: EryouBattlePanel;
  protected readonly cursor = globalScene.add.image(0, 0, "cursor").setScale(0.45);
  protected readonly statusRow = new Rebuilt();
  /** Of the row, with the count of what it leaves out. */
  protected statusWidth = 0;
  readonly #fill = globalScene.add.image(0, 0, "overlay_hp");
  readonly #shield = globalScene.add.graphics();

  constructor(critter: Critter, panel: EryouBattlePanel) {
    super(globalScene, 0, 0);
    this.critter = critter;
    this.panel = panel;
    const zone = addUnitZone(panel.panelWidth(), panel.panelHeight(), () => critter);
    this.add([panel, this.#fill, this.#shield, zone, this.cursor, this.statusRow]);
  }

  protected renderState(isMarked: boolean, mostStatuses: number): void {
    const trough = this.panel.trough();
    this.cursor.setVisible(isMarked);
    fillTrough(this.#fill, trough, hpShareOf(this.critter));
    drawShield(this.#shield.clear(), this.critter.getJiemingShieldRatio(), trough);
    const entries = statuses(this.critter);
    // Descriptions are asked for when they are shown.
    const signature = entries.map(({ key, frame }) => frame ?? key).join();
    this.statusRow.show(signature, () => this.#buildRow(entries, mostStatuses));
  }

  #buildRow(entries: StatusEntry[], most: number): Phaser.GameObjects.GameObject[] {
    this.statusWidth = 0;
    const parts: Phaser.GameObjects.GameObject[] = entries.slice(0, most).flatMap((entry) => {
      const icon = this.#createIcon(entry);
      const width = entry.frame ? icon.displayWidth + 1.2 : 5.5;
      const zone = addZone(this.statusWidth - 0.5, -0.5, width, 6);
      icon.setPosition(this.statusWidth + (width - 1) / 2, 2.5);
      this.statusWidth += width;
      return [icon, explainOnPointer(zone, () => statuses(this.critter).find(({ key }) => key === entry.key))];
    });
    if (entries.length > most) {
      parts.push(label(this.statusWidth, 0.3, 26, ON_CARD, `+${entries.length - most}`));
      this.statusWidth += 5.5;
    }
    return parts;
  }

  /** Centred. */
  #createIcon(entry: StatusEntry): Phaser.GameObjects.Image | Phaser.GameObjects.Text {
    const { add, textures } = globalScene;
    if (entry.frame) {
      const localized = getLocalizedAtlasKey("statuses");
      return add.image(0, 0, textures.exists(localized) ? localized : "statuses", entry.frame).setScale(0.45);
    }
    return entry.critterIcon || (entry.texture && textures.exists(entry.texture))
      ? createStatusIcon(entry, this.critter, 4.5)
      : label(0, 0, 30, TextStyle.SUMMARY_GOLD, "◇").setOrigin(0.5);
  }
}

export class PlayerCard extends UnitCard {
  readonly #portrait = new Rebuilt();
  readonly #title = label(22, 1.5, 40, ON_CARD);
  readonly #hp = new Rebuilt(22, 9.5);
  readonly #level = new Rebuilt(4, 17.5);
  readonly #marker = label(0, 0, 24, ON_CARD).setOrigin(0, 0.5);
  readonly #resource = label(0, 16.3, 26, ON_CARD);

  constructor(critter: Critter) {
    super(critter, new EryouBattlePanel("player", CARD.width, CARD.height, 1, 0.64));
    const { x, y, height } = this.panel.stripLabelArea();
    this.#marker.setPosition(x, y + height / 2);
    this.cursor.setPosition(-2.5, 9);
    this.statusRow.setPosition(22, 16);
    this.add([this.#portrait, this.#title, this.#hp, this.#level, this.#marker, this.#resource]);
  }

  render(isActing: boolean, isFocused: boolean, place: number): void {
    const { critter } = this;
    const isDown = critter.isFainted();
    const room = CARD.width - 27;
    // A status condition is as wide as two other signs: what the series has gathered must still find room.
    this.renderState(isActing || isFocused, critter.status && getResourceOf(critter) ? 2 : 3);
    this.setPosition(4 + CARD.pitch * place, isActing ? 146 : 148);
    this.#portrait.show(critter.getIconId(), () =>
      globalScene.addCritterIcon(critter, 12, 1, { originY: 0 }).setScale(0.5),
    );
    this.#portrait.setAlpha(isDown ? 0.3 : 1);
    write(this.#title, critter.getNameToRender(), room).setAlpha(isDown ? 0.55 : 1);
    const hp = `${critter.hp}/${critter.getMaxHp()}`;
    this.#hp.show(hp, () => addPixelNumbers(0, 0, hp, { scale: Math.min(0.5, room / (8 * hp.length)) }));
    showLevel(this.#level, critter);
    write(
      this.#marker,
      isDown ? hudText("fainted") : isActing ? hudText("acting") : "",
      this.panel.stripLabelArea().width,
    );
    this.#renderResource();
  }

  /** Where the statuses leave little room, the count stands alone. */
  #renderResource(): void {
    const left = this.statusRow.x + this.statusWidth + 0.5;
    const room = Math.max(CARD.width - 3 - left, 1);
    const [line = ""] = getBattleInfoResourceIndicators(this.critter);
    const resource = getResourceOf(this.critter);
    write(this.#resource, line, room, resource && `${resource.value}/${resource.max}`).setX(left);
  }
}

export class EnemyBadge extends UnitCard {
  readonly #title = label(2.2, 0.4, 27, ON_CARD);
  readonly #types = new Rebuilt(HEAD_BADGE.width - 2.6, 2.4);

  constructor(critter: Critter) {
    super(critter, new EryouBattlePanel("enemy", HEAD_BADGE.width, HEAD_BADGE.height, 0.5, 0.72));
    this.cursor.setPosition(-2.8, 3.2);
    this.statusRow.setPosition(0.5, HEAD_BADGE.height + 0.6);
    this.add([this.#title, this.#types]);
  }

  /** `obstacles` are the texts that it must not cover. */
  render(isMarked: boolean, obstacles: Phaser.Geom.Rectangle[]): void {
    const { critter } = this;
    const sprite = critter.getSprite();
    const x = sprite.getWorldTransformMatrix().tx / 6;
    this.renderState(isMarked, 2);
    // Who falls does so without it: below wait the player's own.
    if (!critter.isFainted()) {
      this.setPosition(...squadEnemyHeadRect(x, visibleSpriteTop(sprite), obstacles));
    }
    // A new wave's enemies wait beside the picture until they are loaded.
    this.setVisible(x > 0);
    const types = critter.getTypes({ includeLucaraType: true }).slice(0, 2);
    this.#types.show(types.join(), () =>
      types.map((type, i) =>
        globalScene.add
          .image(-3.4 * i, 0, "pbinfo_enemy_type", CritterType[type].toLowerCase())
          .setDisplaySize(3.2, 3.2),
      ),
    );
    const isBoss = critter.isBoss();
    colorAs(this.#title, isBoss ? TextStyle.SUMMARY_GOLD : ON_CARD);
    write(
      this.#title,
      isBoss ? hudText("boss.badge") : critter.getNameToRender(),
      HEAD_BADGE.width - 3.5 - 3.4 * types.length,
    );
  }
}
