import type { CommandPhase } from "../../../battle/phases/commands/command-phase";
import type { FightOrder } from "../../../battle/phases/commands/fight-command";
import { BattleType } from "../../../core/enums/battle";
import { Button } from "../../../core/enums/button";
import { Command } from "../../../core/enums/command";
import { CritterType } from "../../../core/enums/creature";
import { MoveCategory } from "../../../core/enums/move";
import { TextStyle } from "../../../core/enums/text-style";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { fixedInt } from "../../../core/fixed-int";
import { padInt } from "../../../core/numbers";
import { getLocalizedAtlasKey } from "../../../core/text/localized-sprites";
import { t } from "../../../core/text/i18n";
import type { CritterMove } from "../../../field/critter-move";
import type { PlayerCritter } from "../../../field/player-critter";
import type { InfoToggle } from "../hud/info-toggle";
import { addChoiceZone } from "../pointing";
import { registerScreen } from "../../screens";
import { squeezeToFit } from "../../text/fit";
import { addTextObject } from "../../text/text";
import { usesSquadHud } from "../squad/squad-view";
import { getHintColor, getKnownEffectiveness, showEffectiveness } from "./effectiveness";
import { MoveInfoOverlay } from "./move-info-overlay";
import { type TurnRequest, TurnScreen } from "./turn-screen";

const RIGHT = 320;

/** Where the move's figures and the list stand, how far apart its columns are, the room for a name in each, and the arrow's first place. */
const LAYOUTS = {
  standard: {
    info: [1, 0],
    x: 18,
    y: -38.7,
    column: 100,
    room: [89, 117],
    arrow: { x: 13, y: -31, row: 15 },
    text: {},
  },
  squad: {
    info: [-5, 2.5],
    x: 236,
    y: -78,
    column: 43,
    room: [38, 38],
    arrow: { x: 232, y: -75, row: 16 },
    text: { fontSize: "30px", wordWrap: { width: 228 }, maxLines: 2 },
  },
};
const LINES = ["pp", "power", "accuracy"] as const;

interface FightRequest extends TurnRequest {
  /** A plain fight, unless it says otherwise. */
  command?: FightOrder["command"];
}

/** The moves of the creature whose turn it is, and what the chosen one is worth. */
export class FightUiHandler extends TurnScreen<FightRequest> implements InfoToggle {
  static readonly MOVES_CONTAINER_NAME = "moves";

  /** What the choice is handed back as. */
  #fromCommand: FightOrder["command"] = Command.FIGHT;
  #moves!: Phaser.GameObjects.Container;
  #info!: Phaser.GameObjects.Container;
  #typeIcon!: Phaser.GameObjects.Image;
  #categoryIcon!: Phaser.GameObjects.Image;
  #values!: Record<(typeof LINES)[number], Phaser.GameObjects.Text>;
  #overlay!: MoveInfoOverlay;
  #arrow: Phaser.GameObjects.Image | null = null;

  override setup(): void {
    const ui = this.getUi();
    this.#moves = globalScene.add.container().setName(FightUiHandler.MOVES_CONTAINER_NAME);
    this.#typeIcon = globalScene.add.image(RIGHT - 57, -36, getLocalizedAtlasKey("types"), "unknown").setScale(0.8);
    this.#categoryIcon = globalScene.add.image(RIGHT - 25, -36, "categories", "physical");
    const line = (x: number, i: number, text: string, origin: number): Phaser.GameObjects.Text =>
      addTextObject(RIGHT - x, -26 + 8 * i, text, TextStyle.MOVE_INFO_CONTENT).setOrigin(origin, 0.5);
    const labels = LINES.map((key, i) => line(70, i, t(`fightUiHandler:${key}`), 0));
    const values = LINES.map((_, i) => line(12, i, "---", 1));
    this.#values = { pp: values[0]!, power: values[1]!, accuracy: values[2]! };
    this.#info = globalScene.add
      .container(0, 0, [this.#typeIcon, this.#categoryIcon, ...labels, ...values])
      .setName("move-info")
      .setVisible(false);
    this.#overlay = new MoveInfoOverlay({
      delayVisibility: true,
      onSide: true,
      right: true,
      x: 0,
      y: -MoveInfoOverlay.getHeight(1, true),
      width: RIGHT + 4,
      hideEffectBox: true,
      hideBg: true,
    });
    ui.add([this.#moves, this.#info, this.#overlay]);
    globalScene.addInfoToggle(this.#overlay);
    globalScene.addInfoToggle(this);
  }

  get #critter(): PlayerCritter {
    return globalScene.getPlayerField()[this.fieldIndex]!;
  }

  /** In an encounter's game there is nothing else to do. */
  get #isFirstScreen(): boolean {
    const { battleType, mysteryEncounter } = globalScene.currentBattle!;
    return battleType === BattleType.MYSTERY_ENCOUNTER && !!mysteryEncounter?.skipToFightInput;
  }

  get #layout(): (typeof LAYOUTS)[keyof typeof LAYOUTS] {
    return usesSquadHud(globalScene.gameMode) ? LAYOUTS.squad : LAYOUTS.standard;
  }

  override show(request: FightRequest): boolean {
    super.show(request);
    this.#fromCommand = request.command ?? Command.FIGHT;
    const box = this.getUi().getMessageHandler();
    box.setBackgroundVisible(false);
    box.commandWindow.setVisible(false);
    box.movesWindowContainer.setVisible(true);
    box.applySquadBattleLayout();
    const isFirstTurn = (this.#critter.battleSummonData?.turnCount ?? 1) <= 1;
    this.#displayMoves();
    this.setCursor(isFirstTurn ? 0 : this.getCursor());
    return true;
  }

  isActive(): boolean {
    return this.active;
  }

  /** The description stands in place of the moves while it is asked for. */
  toggleInfo(on = false): void {
    if (on && !this.#overlay.isActive()) {
      return;
    }
    const targets = [this.#moves, ...(this.#arrow ? [this.#arrow] : [])];
    targets.forEach((object) => object.setVisible(!on));
    globalScene.tweens.killTweensOf(targets);
    globalScene.tweens.add({ targets, alpha: on ? 0 : 1, duration: fixedInt(125), ease: "Sine.easeInOut" });
  }

  #displayMoves(): void {
    const { x, y, column, room, text: style } = this.#layout;
    const moveset = this.#critter.getMoveset();
    // The description may still have been in their place when the screen was left.
    globalScene.tweens.killTweensOf(this.#moves);
    this.#moves.removeAll(true).setPosition(x, y).setVisible(true).setAlpha(1);
    for (let slot = 0; slot < 4; slot++) {
      const move = moveset[slot];
      const [left, top] = [(slot % 2) * column, slot < 2 ? 0 : 16];
      const color = move && this.#getHintColor(move);
      const name = addTextObject(
        left,
        top,
        move?.getName() ?? "-",
        TextStyle.WINDOW,
        color ? { ...style, color } : style,
      );
      this.#moves.add([
        squeezeToFit(name, room[slot % 2]!),
        addChoiceZone([left, top, column, 16], {
          mode: UiMode.FIGHT,
          isOpen: () => !!move,
          select: () => slot !== this.getCursor() && this.setCursor(slot),
        }),
      ]);
    }
  }

  #getHintColor(move: CritterMove): string | undefined {
    const opponents = this.#critter.getOpponents();
    if (!globalScene.typeHints || !opponents.length) {
      return undefined;
    }
    const best = Math.max(
      ...opponents.map((opponent) => getKnownEffectiveness(this.#critter, move.getMove(), opponent)),
    );
    return getHintColor(best);
  }

  override isFinal(button: Button): boolean {
    return button === Button.ACTION && this.#isFirstScreen;
  }

  override processInput(button: Button): boolean {
    const ui = this.getUi();
    const phase = globalScene.getCurrentPhase() as CommandPhase;
    const cursor = this.getCursor();
    let isUsed = false;
    switch (button) {
      case Button.ACTION:
        if (!phase.handleCommand({ command: this.#fromCommand, moveIndex: cursor })) {
          ui.playError();
          return false;
        }
        isUsed = true;
        break;
      case Button.CANCEL:
        if (!this.#isFirstScreen) {
          void ui.setMode(UiMode.COMMAND, { fieldIndex: this.fieldIndex });
          isUsed = true;
        }
        break;
      case Button.UP:
        isUsed = cursor >= 2 && this.setCursor(cursor - 2);
        break;
      case Button.DOWN:
        isUsed = cursor < 2 && this.setCursor(cursor + 2);
        break;
      case Button.LEFT:
        isUsed = cursor % 2 === 1 && this.setCursor(cursor - 1);
        break;
      case Button.RIGHT:
        isUsed = cursor % 2 === 0 && this.setCursor(cursor + 1);
        break;
    }
    if (isUsed) {
      ui.playSelect();
    }
    return isUsed;
  }

  override setCursor(cursor: number): boolean {
    const moved = super.setCursor(cursor);
    this.#overlay.clear();
    const slot = this.#critter.getMoveset()[cursor];
    this.#info.setVisible(!!slot).setPosition(...this.#layout.info);
    if (slot) {
      this.#showInfo(slot);
    }
    const layout = this.#layout;
    const { x, y, row } = layout.arrow;
    if (!this.#arrow) {
      const isLucara = this.#fromCommand === Command.LUCARA;
      this.#arrow = globalScene.add.image(0, 0, isLucara ? "cursor_lucara" : "cursor");
      this.getUi().add(this.#arrow.setScale(layout === LAYOUTS.squad ? 0.45 : isLucara ? 0.7 : 1));
    }
    this.#arrow.setPosition(x + layout.column * (cursor % 2), y + (cursor < 2 ? 0 : row));
    return moved;
  }

  #showInfo(slot: CritterMove): void {
    const move = slot.getMove();
    const type = this.#critter.getMoveType(move);
    this.#typeIcon.setTexture(getLocalizedAtlasKey("types"), CritterType[type].toLowerCase());
    this.#categoryIcon.setFrame(MoveCategory[move.category].toLowerCase());
    const maxPp = slot.getMovePp();
    const left = maxPp - slot.ppUsed;
    const { pp, power, accuracy } = this.#values;
    pp.setText(`${padInt(left, 2, "  ")}/${padInt(maxPp, 2, "  ")}`);
    power.setText(move.power < 0 ? "---" : String(move.power));
    accuracy.setText(move.accuracy < 0 ? "---" : String(move.accuracy));
    const style = getPpStyle(left / maxPp);
    pp.setColor(this.getTextColor(style)).setShadowColor(this.getTextColor(style, true));
    if (globalScene.gameMode.hasSquadHud) {
      const box = this.getUi().getMessageHandler();
      box.syncEryouMessageLayout();
      box.showText(move.effect || "", { delay: 0 });
    } else if (this.#overlay.show(move) && !this.#moves.visible) {
      // The info button is still held.
      this.#overlay.toggleInfo(true);
    }
    showEffectiveness(this.#critter, move);
  }

  override clear(): void {
    super.clear();
    this.#moves.removeAll(true);
    showEffectiveness(this.#critter);
    this.#info.setVisible(false);
    this.#overlay.clear();
    const box = this.getUi().getMessageHandler();
    box.movesWindowContainer.setVisible(false);
    box.setBackgroundVisible(true);
    this.#arrow?.destroy();
    this.#arrow = null;
  }
}
registerScreen(UiMode.FIGHT, () => new FightUiHandler(UiMode.FIGHT), {
  fade: "shared",
  leavesBattleInView: true,
  showsArenaFlyout: true,
  tapBesideLeaves: true,
});

function getPpStyle(share: number): TextStyle {
  if (share > 0.5) {
    return TextStyle.MOVE_PP_FULL;
  }
  if (share > 0.25) {
    return TextStyle.MOVE_PP_HALF_FULL;
  }
  return share > 0 ? TextStyle.MOVE_PP_NEAR_EMPTY : TextStyle.MOVE_PP_EMPTY;
}

declare module "../../screens" {
  interface ScreenRequests {
    [UiMode.FIGHT]: FightRequest;
  }
}
