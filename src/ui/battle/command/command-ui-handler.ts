import type { CommandPhase } from "../../../battle/phases/commands/command-phase";
import { setQorvaTurnOrderFocus } from "../../../constellations/turn-order";
import { Button } from "../../../core/enums/button";
import { Command } from "../../../core/enums/command";
import { PartyUiMode } from "../../../core/enums/menus";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { phases } from "../../../core/phase";
import { getCritterNameWithAffix } from "../../../core/text/critter-names";
import { t } from "../../../core/text/i18n";
import type { Critter } from "../../../field/critter";
import type { PlayerCritter } from "../../../field/player-critter";
import { registerScreen } from "../../screens";
import { revealBattleInfo, showBattleInfoForActorOnly } from "../info/squad-panels";
import { filterNonFainted } from "../party/filters";
import { type Choice, takesPointer } from "../pointing";
import {
  closeSquadStatusPanel,
  isSquadStatusPanelOpen,
  scrollSquadStatusPanel,
  toggleSquadStatusPanel,
  usesSquadHud,
} from "../squad/squad-view";
import { CommandMenu } from "./command-menu";
import {
  type CommandOffer,
  ERYOU_STATUS_COMMANDS,
  getCommandOffer,
  getNeighbour,
  isOffered,
  listSquadCommands,
  type Mechanic,
  MECHANICS,
} from "./offer";
import { type TurnRequest, TurnScreen } from "../screens/turn-screen";

const BACKPACK_TALENT = "chaoji_beibao";

/** Asks what a creature shall do: fight, throw a ball, change places, run, or what its run and its gifts add. */
export class CommandUiHandler extends TurnScreen {
  #menu!: CommandMenu;
  #clickable: Critter[] = [];

  override setup(): void {
    this.#menu = new CommandMenu((command) => this.#choiceOf(command));
    this.getUi().add(this.#menu);
    globalScene.events.on("talentAcquired", this.onTalentAcquired, this);
  }

  #choiceOf(command: Command): Choice {
    return {
      mode: UiMode.COMMAND,
      isOpen: () => isOffered(command, this.offer),
      select: () => this.getCursor() !== command && this.setCursor(command),
      atOnce: command !== Command.RUN,
    };
  }

  onTalentAcquired(talentId: string): void {
    if (talentId === BACKPACK_TALENT) {
      this.#menu.showBackpack(true);
    }
  }

  /** The phase may stand behind another one that plays in front of it. */
  get #phase(): CommandPhase {
    const current = globalScene.getCurrentPhase();
    return (phases.is(current, "CommandPhase") ? current : globalScene.getStandbyPhase()) as CommandPhase;
  }

  get #critter(): PlayerCritter | undefined {
    return globalScene.getPlayerField()[this.fieldIndex];
  }

  get offer(): CommandOffer {
    return getCommandOffer(this.fieldIndex);
  }

  override show(request: TurnRequest): boolean {
    super.show(request);
    const { gameMode } = globalScene;
    const { offer } = this;
    this.#menu.setVisible(!usesSquadHud(gameMode)).setRinged(!!gameMode.hasSquadHud);
    this.#menu.showBackpack(offer.hasBackpack);
    this.#menu.showLucara(offer.canLucara ? this.#critter!.getLucaraType() : null);
    this.#setFieldClickable(!!gameMode.fightsInSquads);
    // Whoever was struck last may still stand there.
    showBattleInfoForActorOnly(this.#critter);
    this.#showQuestion(offer);
    if (this.getCursor() === Command.CRITTER) {
      this.setCursor(Command.FIGHT);
    }
    this.refreshButtons(offer);
    return true;
  }

  #showQuestion({ canLucara }: CommandOffer): void {
    const box = this.getUi().getMessageHandler();
    const { hasSquadHud } = globalScene.gameMode;
    if (hasSquadHud) {
      box.setEryouMessageSuppressed(false);
    }
    box.setBackgroundVisible(true);
    box.commandWindow.setVisible(!hasSquadHud);
    box.movesWindowContainer.setVisible(false);
    box.syncEryouMessageLayout();
    box.setMessageWidth(canLucara);
    const critterName = getCritterNameWithAffix(this.#phase.getCritter());
    box.showText(t("commandUiHandler:actionMessage", { critterName }), { delay: 0 });
    box.applySquadBattleLayout();
  }

  /** Shows the emblems of what can be done now. A cursor on something that has gone returns to the fight. */
  refreshButtons(offer = this.offer): void {
    if (!this.active) {
      return;
    }
    const cursor = this.getCursor();
    const hidden = MECHANICS.filter((mechanic) => !this.#menu.showMechanic(mechanic, this.#critter, offer));
    const isGone = !isOffered(cursor, offer) || hidden.includes(cursor as Mechanic);
    this.setCursor(isGone ? Command.FIGHT : cursor);
  }

  /** In a squad battle the player asks for a creature's panel by pointing at it. */
  #setFieldClickable(isClickable: boolean): void {
    this.#clickable.forEach((critter) => critter.setBattleInfoClickable(false));
    this.#clickable = isClickable ? globalScene.getField(true).filter((critter) => !critter.isFainted()) : [];
    for (const critter of this.#clickable) {
      critter.setBattleInfoClickable(true);
      critter.onPointerSelect = () => {
        if (takesPointer(UiMode.COMMAND)) {
          revealBattleInfo(critter);
          this.getUi().playSelect();
        }
      };
    }
  }

  /** A remembered cursor may still stand there from the battle before. */
  override isFinal(button: Button): boolean {
    return button === Button.ACTION && this.getCursor() === Command.RUN;
  }

  override processInput(button: Button): boolean {
    if (isSquadStatusPanelOpen() && steerStatusPanel(button)) {
      return true;
    }
    const cursor: Command = this.getCursor();
    const status = globalScene.gameMode.hasSquadHud && ERYOU_STATUS_COMMANDS[cursor];
    if (button === Button.ACTION && status) {
      toggleSquadStatusPanel(status);
      return true;
    }
    let isUsed = false;
    if (button === Button.ACTION) {
      isUsed = isOffered(cursor, this.offer) && this.#choose(cursor);
    } else if (button === Button.CANCEL) {
      this.#phase.cancel();
    } else {
      const target = getNeighbour(cursor, button, this.offer);
      isUsed = target !== undefined && this.setCursor(target);
    }
    if (isUsed) {
      this.getUi().playSelect();
    }
    return isUsed;
  }

  #choose(command: Command): true {
    const ui = this.getUi();
    const fieldIndex = this.#phase.getFieldIndex();
    switch (command) {
      case Command.FIGHT:
        void ui.setMode(UiMode.FIGHT, { fieldIndex });
        break;
      case Command.LUCARA:
        void ui.setMode(UiMode.FIGHT, { fieldIndex, command });
        break;
      case Command.BALL:
        void ui.setModeWithoutClear(UiMode.BALL);
        break;
      case Command.CRITTER:
        void ui.setMode(UiMode.PARTY, { purpose: PartyUiMode.SWITCH, fieldIndex, refuse: filterNonFainted });
        break;
      case Command.BACKPACK:
        void ui.setMode(UiMode.SUPER_BACKPACK);
        break;
      case Command.JIEMING:
        void ui.setMode(UiMode.JIEMING, { fieldIndex });
        break;
      default:
        this.#phase.handleCommand({ command });
    }
    return true;
  }

  /** What a squad's display lists in this screen's stead: every command that can be given. */
  getSquadCommands(): { id: Command; label: string }[] {
    return listSquadCommands(this.offer, !!globalScene.gameMode.hasSquadHud);
  }

  activateSquadCommand(id: Command): boolean {
    const isListed = this.getSquadCommands().some((entry) => entry.id === id);
    if (!takesPointer(UiMode.COMMAND) || !isListed) {
      return false;
    }
    const ui = this.getUi();
    return ui.gate.marks(this.setCursor(id)) || ui.processInput(Button.ACTION);
  }

  override setCursor(cursor: number): boolean {
    const moved = super.setCursor(cursor);
    if (this.active) {
      this.#menu.showCursor(cursor, this.offer);
    }
    return moved;
  }

  override clear(): void {
    super.clear();
    const box = this.getUi().getMessageHandler();
    box.commandWindow.setVisible(false);
    box.clearText();
    this.#menu.hide();
    this.#setFieldClickable(false);
    showBattleInfoForActorOnly(this.#critter);
    setQorvaTurnOrderFocus(null);
  }

  override destroy(): void {
    globalScene.events.off("talentAcquired", this.onTalentAcquired, this);
  }
}
registerScreen(UiMode.COMMAND, () => new CommandUiHandler(UiMode.COMMAND), {
  fade: "shared",
  leavesBattleInView: true,
  menuButton: "covers",
  showsArenaFlyout: true,
  tapBesideLeaves: true,
});

/** While a side's status is open the buttons are its own. Answers whether this was one of them. */
function steerStatusPanel(button: Button): boolean {
  if (button === Button.ACTION || button === Button.CANCEL) {
    closeSquadStatusPanel();
  } else if (button === Button.UP || button === Button.LEFT) {
    scrollSquadStatusPanel(-1);
  } else if (button === Button.DOWN || button === Button.RIGHT) {
    scrollSquadStatusPanel(1);
  } else {
    return false;
  }
  return true;
}

declare module "../../screens" {
  interface ScreenRequests {
    [UiMode.COMMAND]: TurnRequest;
  }
}
