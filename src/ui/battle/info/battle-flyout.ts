import Phaser from "phaser";
import { BerryType } from "../../../core/enums/item";
import { MoveId } from "../../../core/enums/move-id";
import { TextStyle } from "../../../core/enums/text-style";
import { UiTheme } from "../../../core/enums/ui";
import { globalScene } from "../../../core/global-scene";
import { fixedInt } from "../../../core/fixed-int";
import { BattleSceneEventType } from "../../../core/enums/battle";
import type { BerryUsedEvent, MoveUsedEvent } from "../../../core/scene-events";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import type { Critter } from "../../../field/critter";
import { allMoves } from "../../../moves/all-moves";
import { squeezeToFit } from "../../text/fit";
import { addTextObject } from "../../text/text";

interface SeenMove {
  move: MoveId;
  maxPp: number;
  ppUsed: number;
}

const WIDTH = 118;
const HEIGHT = 23;
const LINE = 0x212121;
const LEPPA_PP = 10;

/** Slides out of an enemy's panel: the moves that it has shown. */
export class BattleFlyout extends Phaser.GameObjects.Container {
  readonly #translationX: number;
  readonly #anchorX: number;
  readonly #parent: Phaser.GameObjects.Container;
  readonly #texts: Phaser.GameObjects.Text[];
  readonly #moves: SeenMove[] = [];
  #critter?: Critter;

  constructor(player: boolean) {
    super(globalScene, 0, 0);
    this.#translationX = player ? -WIDTH : WIDTH;
    this.#anchorX = player ? -130 : -40;
    const isLegacy = globalScene.uiTheme === UiTheme.LEGACY;
    this.#texts = [0, 1, 2, 3].map((i) =>
      addTextObject(i % 2 ? 88.5 : 29.5, i < 2 ? 5.75 : 17.25, "???", TextStyle.BATTLE_INFO)
        .setFontSize(45)
        .setLineSpacing(-10)
        .setAlign("center")
        .setOrigin(0.5),
    );
    const content = globalScene.add.container(player ? -74 : 44, 2, [
      ...this.#texts,
      globalScene.add.rectangle(59, 0, 1, HEIGHT + (isLegacy ? 1 : 0), LINE).setOrigin(0),
      globalScene.add.rectangle(0, 11.5, WIDTH, 1, LINE).setOrigin(0),
    ]);
    const background = globalScene.add.image(0, 0, "pbinfo_enemy_boss_stats").setOrigin(0);
    this.#parent = globalScene.add
      .container(this.#anchorX - this.#translationX, player ? -21 : -15.5, [background, content])
      .setAlpha(0);
    this.add(this.#parent);
    globalScene.eventTarget.addEventListener(BattleSceneEventType.MOVE_USED, this.#onMoveUsed);
    globalScene.eventTarget.addEventListener(BattleSceneEventType.BERRY_USED, this.#onBerryUsed);
  }

  initInfo(critter: Critter): void {
    this.#critter = critter;
    this.setName(`Flyout ${getCritterNameWithAffix(critter)}`);
    this.#parent.setName(`Flyout Parent ${getCritterNameWithAffix(critter)}`);
  }

  readonly #onMoveUsed = (event: Event): void => {
    const { critterId, move, ppUsed } = event as MoveUsedEvent;
    if (critterId !== this.#critter?.id || move.id === MoveId.STRUGGLE) {
      return;
    }
    const seen = this.#moves.find((entry) => entry.move === move.id);
    if (seen) {
      seen.ppUsed = ppUsed;
    } else {
      this.#moves.push({ move: move.id, maxPp: allMoves[move.id]!.pp, ppUsed });
    }
    this.setText();
  };

  readonly #onBerryUsed = (event: Event): void => {
    const { critterId, berryType } = (event as BerryUsedEvent).berryModifier;
    const empty = this.#moves.find(({ ppUsed, maxPp }) => ppUsed >= maxPp);
    if (critterId === this.#critter?.id && berryType === BerryType.LEPPA && empty) {
      empty.ppUsed = Math.max(empty.ppUsed - LEPPA_PP, 0);
      this.setText();
    }
  };

  setText(): void {
    this.#moves.slice(0, this.#texts.length).forEach(({ move, maxPp, ppUsed }, i) => {
      squeezeToFit(this.#texts[i]!.setText(`${allMoves[move]!.name}  ${maxPp - ppUsed}/${maxPp}`), WIDTH / 2 - 3);
    });
  }

  toggleFlyout(visible: boolean): void {
    globalScene.tweens.add({
      targets: this.#parent,
      x: this.#anchorX - (visible ? 0 : this.#translationX),
      alpha: visible ? 1 : 0,
      duration: fixedInt(125),
      ease: "Sine.easeInOut",
    });
  }

  override destroy(fromScene?: boolean): void {
    globalScene.eventTarget.removeEventListener(BattleSceneEventType.MOVE_USED, this.#onMoveUsed);
    globalScene.eventTarget.removeEventListener(BattleSceneEventType.BERRY_USED, this.#onBerryUsed);
    super.destroy(fromScene);
  }
}
