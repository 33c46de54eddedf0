import type { CommandPhase } from "../../../battle/phases/commands/command-phase";
import { phases } from "../../../battle/phase";
import { Button } from "../../../core/enums/button";
import { Command } from "../../../core/enums/command";
import { PartyUiMode } from "../../../core/enums/menus";
import { SpeciesId } from "../../../core/enums/species-id";
import { TextStyle } from "../../../core/enums/text-style";
import { CritterType } from "../../../core/enums/creature";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { getTypeRgb } from "../../../core/rules/type-chart";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { PlayerCritter } from "../../../field/player-critter";
import { showBattleInfoForActorOnly } from "../info/battle-info";
import { critterFx, useCritterPipeline } from "../pipelines/sprite-fx";
import { registerScreen } from "../../screens";
import { addTextObject } from "../../text/text";
import { UiHandler } from "../../ui-handler";
import { filterNonFainted } from "../party/filters";

const OPTIONS = ["fight", "ball", "critter", "run"];
const MAX_LUCARA_USES = 1;

/** Asks what a creature shall do: fight, throw a ball, change places or run. */
export class CommandUiHandler extends UiHandler {
  protected fieldIndex = 0;
  /** The first creature has a cursor of its own, all others share one. */
  #cursor2 = Command.FIGHT;
  #container!: Phaser.GameObjects.Container;
  #lucaraButton!: Phaser.GameObjects.Sprite;
  #arrow: Phaser.GameObjects.Image | null = null;

  override setup(): void {
    const texts = OPTIONS.map((key, i) =>
      addTextObject((i % 2) * 55.8, i < 2 ? 0 : 16, t(`commandUiHandler:${key}`), TextStyle.WINDOW).setName(key),
    );
    this.#lucaraButton = globalScene.add.sprite(-32, 15, "button_lucara", "fire").setScale(1.3).setVisible(false);
    useCritterPipeline(this.#lucaraButton, {
      tone: [0, 0, 0, 0],
      hasShadow: false,
      ignoreOverride: false,
      lucaraColor: getTypeRgb(CritterType.FIRE),
      isLucaralized: false,
      ignoreTimeTint: true,
    });
    this.#container = globalScene.add
      .container(217, -38.7, [...texts, this.#lucaraButton])
      .setName("commands")
      .setVisible(false);
    this.getUi().add(this.#container);
  }

  /** The phase may stand behind another one that plays in front of it. */
  get #phase(): CommandPhase {
    const current = globalScene.getCurrentPhase();
    return (phases.is(current, "CommandPhase") ? current : globalScene.getStandbyPhase()) as CommandPhase;
  }

  get #critter(): PlayerCritter | undefined {
    return globalScene.getPlayerField()[this.fieldIndex];
  }

  override show(args: unknown[]): boolean {
    super.show(args);
    this.fieldIndex = (args[0] as number | undefined) ?? 0;
    this.#container.setVisible(true);
    const hasLucara = this.canLucara();
    this.#lucaraButton.setVisible(hasLucara);
    if (hasLucara) {
      this.#lucaraButton.setFrame(CritterType[this.#critter!.getLucaraType()].toLowerCase());
    }

    const box = this.getUi().getMessageHandler();
    box.setBackgroundVisible(true);
    box.commandWindow.setVisible(true);
    box.movesWindowContainer.setVisible(false);
    box.syncEryouMessageLayout();
    box.text.setWordWrapWidth(hasLucara ? 910 : 1110);
    const critterName = getCritterNameWithAffix(this.#phase.getCritter());
    box.showText(t("commandUiHandler:actionMessage", { critterName }), 0);

    const cursor = this.getCursor();
    const isGone = cursor === Command.CRITTER || (cursor === Command.LUCARA && !hasLucara);
    this.setCursor(isGone ? Command.FIGHT : cursor);
    return true;
  }

  /** Once a battle, and not for creatures whose form has changed already. */
  canLucara(): boolean {
    const critter = this.#critter;
    if (!critter || globalScene.getModifiers("LucaralizeAccessModifier").length === 0) {
      return false;
    }
    const isChanged = critter.isMega() || critter.isMax() || critter.hasSpecies(SpeciesId.LUMNAR, "ultra");
    const first = globalScene.currentBattle!.preTurnCommands[0];
    const isPlanned = this.fieldIndex > 0 && first?.command === Command.LUCARA;
    return !isChanged && globalScene.arena.playerLucarasUsed + (isPlanned ? 1 : 0) < MAX_LUCARA_USES;
  }

  override processInput(button: Button): boolean {
    const ui = this.getUi();
    let isUsed = false;
    if (button === Button.ACTION) {
      isUsed = this.#choose();
    } else if (button === Button.CANCEL) {
      this.#phase.cancel();
    } else {
      const target = this.#neighbour(button);
      isUsed = target !== undefined && this.setCursor(target);
    }
    if (isUsed) {
      ui.playSelect();
    }
    return isUsed;
  }

  #choose(): boolean {
    const ui = this.getUi();
    const slot = this.#phase.getFieldIndex();
    switch (this.getCursor() as Command) {
      case Command.FIGHT:
        void ui.setMode(UiMode.FIGHT, slot);
        return true;
      case Command.BALL:
        void ui.setModeWithoutClear(UiMode.BALL);
        return true;
      case Command.CRITTER:
        void ui.setMode(UiMode.PARTY, PartyUiMode.SWITCH, slot, null, filterNonFainted);
        return true;
      case Command.RUN:
        this.#phase.handleCommand(Command.RUN, 0);
        return true;
      case Command.LUCARA:
        void ui.setMode(UiMode.FIGHT, slot, Command.LUCARA);
        return true;
      default:
        return false;
    }
  }

  #neighbour(button: Button): Command | undefined {
    const cursor = this.getCursor();
    const lucara = this.canLucara() ? Command.LUCARA : undefined;
    if (cursor === Command.LUCARA) {
      return { [Button.UP]: Command.FIGHT, [Button.DOWN]: Command.CRITTER, [Button.RIGHT]: Command.FIGHT }[
        button as Button.UP
      ];
    }
    const isLower = cursor >= 2;
    const isRight = cursor % 2 === 1;
    switch (button) {
      case Button.UP:
        return isLower ? cursor - 2 : undefined;
      case Button.DOWN:
        return isLower ? undefined : cursor + 2;
      case Button.LEFT:
        return isRight ? cursor - 1 : lucara;
      case Button.RIGHT:
        return isRight ? undefined : cursor + 1;
      default:
        return undefined;
    }
  }

  override getCursor(): number {
    return this.fieldIndex ? this.#cursor2 : this.cursor;
  }

  override setCursor(cursor: number): boolean {
    const moved = this.getCursor() !== cursor;
    if (this.fieldIndex) {
      this.#cursor2 = cursor;
    } else {
      this.cursor = cursor;
    }
    if (!this.#arrow) {
      this.#arrow = globalScene.add.image(0, 0, "cursor");
      this.#container.add(this.#arrow);
    }
    this.#arrow.setVisible(cursor !== Command.LUCARA).setPosition(-5 + 56 * (cursor % 2), cursor >= 2 ? 24 : 8);
    Object.assign(critterFx(this.#lucaraButton), {
      lucaraColor: getTypeRgb(this.#critter?.getLucaraType() ?? CritterType.FIRE),
      isLucaralized: cursor === Command.LUCARA,
    });
    return moved;
  }

  override clear(): void {
    super.clear();
    this.getUi().getMessageHandler().commandWindow.setVisible(false);
    this.#container.setVisible(false);
    this.getUi().getMessageHandler().clearText();
    this.#arrow?.destroy();
    this.#arrow = null;
    showBattleInfoForActorOnly(this.#critter);
  }
}
registerScreen(UiMode.COMMAND, () => new CommandUiHandler(UiMode.COMMAND));
