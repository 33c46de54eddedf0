import Phaser from "phaser";
import { usesSquadHud } from "../squad/squad-view";
import { ArenaTagSide, ArenaTagType } from "../../../core/enums/arena-tag-type";
import { BattleSceneEventType, FieldEffectKind } from "../../../core/enums/battle";
import { TextStyle } from "../../../core/enums/text-style";
import { WindowVariant } from "../../../core/enums/ui";
import { TerrainType, WeatherType } from "../../../core/enums/world";
import { formatText, toCamelCaseString } from "../../../core/format";
import { globalScene } from "../../../core/global-scene";
import { fixedInt } from "../../../core/fixed-int";
import { i18n, t } from "../../../core/text/i18n";
import type { Arena } from "../../../field/arena";
import {
  ArenaEventType,
  TagAddedEvent,
  TagRemovedEvent,
  TerrainChangedEvent,
  WeatherChangedEvent,
} from "../../../field/arena/events";
import { addTextObject, colorInWindow } from "../../text/text";
import { addWindow } from "../../window";
import { TimeOfDayWidget } from "./time-of-day-widget";

const WIDTH = 170;
const HEIGHT = 51;
const HEADER_WIDTH = 85;
const TEXTS_Y = 13;
/** Above the window's edge. */
const TEXTS_HEIGHT = HEIGHT - TEXTS_Y - 3;
const Y = -98;
/** Clear of the message, which stands higher in a squad's display. */
const SQUAD_Y = -115;

interface FieldEffectEntry {
  name: string;
  effecType: FieldEffectKind;
  /** In turns, as it began; 0 lasts until something ends it. */
  maxDuration: number;
  duration: number;
  tagType?: ArenaTagType;
}

const KINDS: Record<ArenaTagSide, FieldEffectKind> = {
  [ArenaTagSide.BOTH]: FieldEffectKind.BOTH_SIDES,
  [ArenaTagSide.PLAYER]: FieldEffectKind.PLAYER_SIDE,
  [ArenaTagSide.ENEMY]: FieldEffectKind.ENEMY_SIDE,
};

/** From left to right: whom it concerns, and where its texts stand. */
const COLUMNS = [
  { head: "player", style: TextStyle.SUMMARY_BLUE, x: 6, originX: 0, align: "left" },
  { head: "neutral", style: TextStyle.SUMMARY_GREEN, x: WIDTH / 2, originX: 0.5, align: "center" },
  { head: "enemy", style: TextStyle.SUMMARY_RED, x: WIDTH - 6, originX: 1, align: "right" },
];

const columnOf = (kind: FieldEffectKind): number =>
  kind === FieldEffectKind.PLAYER_SIDE ? 0 : kind === FieldEffectKind.ENEMY_SIDE ? 2 : 1;

/** Lists what lies on the field, and shows the time of day, while the info button is held. */
export class ArenaFlyout extends Phaser.GameObjects.Container {
  readonly flyoutParent: Phaser.GameObjects.Container;
  readonly timeOfDayWidget: TimeOfDayWidget;
  fieldEffectInfo: FieldEffectEntry[] = [];
  readonly #texts: Phaser.GameObjects.Text[];
  #arena?: Arena;

  constructor() {
    super(globalScene, 0, 0);
    this.setName("Fight Flyout");
    this.flyoutParent = globalScene.add.container(-WIDTH, Y).setName("Fight Flyout Parent").setAlpha(0);
    this.add(this.flyoutParent);

    const middle = WIDTH / 2;
    const headerX = middle - HEADER_WIDTH / 2;
    this.timeOfDayWidget = new TimeOfDayWidget(headerX + HEADER_WIDTH, 0);
    const title = addTextObject(middle, 0, t("arenaFlyout:activeBattleEffects"), TextStyle.BATTLE_INFO, {
      fontSize: "54px",
    });
    const heads = COLUMNS.map(({ head, style, x, originX }) =>
      colorInWindow(addTextObject(x, 5, t(`arenaFlyout:${head}`), style, { fontSize: "54px" }).setOrigin(originX, 0)),
    );
    this.#texts = COLUMNS.map(({ x, originX, align }) =>
      addTextObject(x, TEXTS_Y, "", TextStyle.BATTLE_INFO, { fontSize: "48px", align })
        .setLineSpacing(-1)
        .setOrigin(originX, 0),
    );
    this.flyoutParent.add([
      addWindow(0, 0, WIDTH, HEIGHT, { variant: WindowVariant.THIN }),
      addWindow(headerX, -7, HEADER_WIDTH, 14, { variant: WindowVariant.XTHIN }),
      title.setOrigin(0.5),
      this.timeOfDayWidget,
      ...heads,
      ...this.#texts,
    ]);
    globalScene.eventTarget.addEventListener(BattleSceneEventType.NEW_ARENA, this.#onNewArena);
    globalScene.eventTarget.addEventListener(BattleSceneEventType.TURN_END, this.#onTurnEnd);
  }

  toggleFlyout(visible: boolean): void {
    this.flyoutParent.y = usesSquadHud(globalScene.gameMode) ? SQUAD_Y : Y;
    globalScene.tweens.add({
      targets: this.flyoutParent,
      x: visible ? 0 : -WIDTH,
      duration: fixedInt(125),
      ease: "Sine.easeInOut",
      alpha: visible ? 1 : 0,
      onComplete: () => (this.timeOfDayWidget.parentVisible = visible),
    });
  }

  updateFieldText(): void {
    this.fieldEffectInfo.sort((a, b) => a.duration - b.duration);
    const lines: string[][] = COLUMNS.map(() => []);
    for (const { name, effecType, duration, maxDuration } of this.fieldEffectInfo) {
      lines[columnOf(effecType)]!.push(maxDuration ? `${name}  ${duration}/${maxDuration}` : name);
    }
    this.#texts.forEach((text, i) => {
      text.setText(lines[i]!.join("\n"));
      // More than five are written lower, so that all can be read.
      text.scaleY = Math.min(text.scaleX, TEXTS_HEIGHT / text.height);
    });
  }

  override destroy(fromScene?: boolean): void {
    globalScene.eventTarget.removeEventListener(BattleSceneEventType.NEW_ARENA, this.#onNewArena);
    globalScene.eventTarget.removeEventListener(BattleSceneEventType.TURN_END, this.#onTurnEnd);
    this.#leaveArena();
    super.destroy(fromScene);
  }

  readonly #onNewArena = (): void => {
    this.#leaveArena();
    this.fieldEffectInfo = [];
    this.updateFieldText();
    this.#arena = globalScene.arena;
    for (const type of Object.values(ArenaEventType)) {
      this.#arena.eventTarget.addEventListener(type, this.#onFieldEffectChanged);
    }
  };

  #leaveArena(): void {
    for (const type of Object.values(ArenaEventType)) {
      this.#arena?.eventTarget.removeEventListener(type, this.#onFieldEffectChanged);
    }
  }

  readonly #onFieldEffectChanged = (event: Event): void => {
    if (event instanceof TagAddedEvent) {
      this.#addTag(event);
    } else if (event instanceof TagRemovedEvent) {
      const kind = KINDS[event.arenaTagSide];
      this.#remove((entry) => entry.tagType === event.arenaTagType && entry.effecType === kind);
    } else if (event instanceof WeatherChangedEvent) {
      this.#replace(FieldEffectKind.WEATHER, WeatherType[event.newWeatherType ?? WeatherType.NONE], event.duration);
    } else if (event instanceof TerrainChangedEvent) {
      this.#replace(FieldEffectKind.TERRAIN, TerrainType[event.newTerrainType ?? TerrainType.NONE], event.duration);
    }
    this.updateFieldText();
  };

  /** Hazards that are laid on top of each other are one entry that counts them. */
  #addTag({ arenaTagType, arenaTagSide, duration = 0, arenaTagLayers, arenaTagMaxLayers }: TagAddedEvent): void {
    const effecType = KINDS[arenaTagSide];
    const layers = arenaTagMaxLayers > 1 ? ` (${arenaTagLayers})` : "";
    const name = getFieldEffectText(ArenaTagType[arenaTagType]) + layers;
    const laid =
      arenaTagMaxLayers > 0 &&
      this.fieldEffectInfo.find((entry) => entry.tagType === arenaTagType && entry.effecType === effecType);
    if (laid) {
      laid.name = name;
    } else {
      this.fieldEffectInfo.push({ name, effecType, maxDuration: duration, duration, tagType: arenaTagType });
    }
  }

  /** There is but one weather and one terrain at a time. */
  #replace(effecType: FieldEffectKind, typeName: string, duration = 0): void {
    this.#remove((entry) => entry.effecType === effecType);
    if (typeName !== "NONE") {
      const name = getFieldEffectText(typeName);
      this.fieldEffectInfo.push({ name, effecType, maxDuration: duration, duration });
    }
  }

  #remove(isMeant: (entry: FieldEffectEntry) => boolean): void {
    const index = this.fieldEffectInfo.findIndex(isMeant);
    if (index !== -1) {
      this.fieldEffectInfo.splice(index, 1);
    }
  }

  readonly #onTurnEnd = (): void => {
    for (const entry of this.fieldEffectInfo) {
      entry.duration -= entry.maxDuration ? 1 : 0;
    }
    this.fieldEffectInfo = this.fieldEffectInfo.filter(({ maxDuration, duration }) => !maxDuration || duration > 0);
    this.updateFieldText();
  };
}

/** The name of a weather, a terrain or a field tag. */
export function getFieldEffectText(typeName: string): string {
  const key = `arenaFlyout:${toCamelCaseString(typeName)}`;
  return i18n.exists(key) ? t(key) : formatText(typeName);
}
