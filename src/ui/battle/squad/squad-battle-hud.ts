import Phaser from "phaser";
import { getQorvaHudOrderState } from "../../../constellations/turn-order";
import { Command } from "../../../core/enums/command";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { guarded } from "../../../core/guarded";
import type { Critter } from "../../../field/critter";
import { addBelowScreens } from "../../root/handlers";
import type { UI } from "../../ui";
import type { CommandUiHandler } from "../command/command-ui-handler";
import { stopExplaining } from "../info/marks/badges";
import { BossPanel } from "./boss-panel";
import { CommandButtons, ScreenControls } from "./controls";
import { getSquadStatusSide, isBattleInView, usesSquadHud } from "./squad-view";
import { StatusPanel } from "./status-panel";
import { SupportSlot } from "./support-slot";
import { EnemyBadge, PlayerCard } from "./unit-cards";
import { addSquadWindow, placeWindow, Rebuilt } from "./widgets";

const MOST_CARDS = 4;
/** The page's styles go by it. */
const BODY_CLASS = "squad-battle-input";

let hud: SquadBattleHud | undefined;

/** At every frame. Other modes pay for one test. */
export function updateSquadBattleHud(ui: UI): void {
  const isUsed = usesSquadHud(globalScene.gameMode);
  if (!isUsed && !hud) {
    return;
  }
  const isShown = isUsed && isBattleInView();
  if (hud && (!isUsed || hud.parentContainer !== ui)) {
    hud.destroy();
    hud = undefined;
  }
  ui.getMessageHandler().applySquadBattleLayout();
  if (isShown) {
    // An error here would end the game's loop.
    guarded("The squad's display could not be drawn:", () => (hud ??= new SquadBattleHud(ui)).refresh(), undefined);
  } else {
    hud?.hide();
  }
  document.body.classList.toggle(BODY_CLASS, isShown);
}

/** Stands in for the creatures' panels in an Eryou run, and frames the screens of a turn. */
class SquadBattleHud extends Phaser.GameObjects.Container {
  readonly #ui: UI;
  readonly #units = globalScene.add.container();
  readonly #cards = new Map<Critter, PlayerCard>();
  readonly #badges = new Map<Critter, EnemyBadge>();
  readonly #boss = new BossPanel();
  readonly #message = addSquadWindow(85, 117, 140, 16);
  readonly #support = new SupportSlot();
  readonly #controls = new Map<UiMode, ScreenControls>();
  readonly #commands = new Rebuilt();
  #statusPanel?: StatusPanel;

  constructor(ui: UI) {
    super(globalScene, 0, -180);
    this.#ui = ui;
    this.setName("squad-battle-hud").add([this.#message, this.#support, this.#units, this.#boss, this.#commands]);
    this.once("destroy", () => this.#statusPanel?.destroy());
    addBelowScreens(ui, this);
  }

  hide(): void {
    this.setVisible(false);
    this.#statusPanel?.setVisible(false);
    stopExplaining();
  }

  refresh(): void {
    const actor = findActor();
    const { text } = this.#ui.getMessageHandler();
    this.setVisible(true);
    placeWindow(this.#message, 85, 117, 140, Math.max(16, Math.ceil(text.displayHeight) + 3)).setVisible(!!text.text);
    this.#renderUnits(actor);
    this.#renderControls();
    this.#renderCommands(actor);
    this.#renderStatusPanel();
  }

  #renderUnits(actor: Critter | undefined): void {
    const { focus } = getQorvaHudOrderState();
    const isFocused = (critter: Critter): boolean => critter.getBattlerIndex() === focus;
    const allies = globalScene.getPlayerField().slice(0, MOST_CARDS);
    const enemies = globalScene.getEnemyField().filter((enemy) => enemy.isOnField());
    const obstacles = globalScene.getEnemySpriteHudRects();
    this.#match(this.#cards, allies, PlayerCard).forEach((card, place) =>
      card.render(card.critter === actor, isFocused(card.critter), place),
    );
    // What hangs over the field makes way for a cut-in, as the panels that it stands in for do.
    const { alpha } = globalScene.fieldUI;
    for (const badge of this.#match(this.#badges, enemies, EnemyBadge)) {
      badge.render(badge.critter === actor || isFocused(badge.critter), obstacles);
      badge.setAlpha(alpha);
    }
    this.#boss.setAlpha(alpha).render(
      enemies.filter((enemy) => enemy.isBoss()),
      focus,
    );
  }

  /** Leaves a card for each of the units, and no other. */
  #match<C extends PlayerCard | EnemyBadge>(
    cards: Map<Critter, C>,
    units: Critter[],
    Card: new (unit: Critter) => C,
  ): C[] {
    for (const [critter, card] of cards) {
      if (!units.includes(critter)) {
        card.destroy();
        cards.delete(critter);
      }
    }
    return units.map((unit) => {
      unit.setBattleInfoVisible(false);
      if (!cards.has(unit)) {
        cards.set(unit, new Card(unit));
        this.#units.add(cards.get(unit)!);
      }
      return cards.get(unit)!;
    });
  }

  #renderControls(): void {
    const { mode } = this.#ui;
    if (!this.#controls.has(mode)) {
      this.#controls.set(mode, new ScreenControls(mode));
      this.addAt(this.#controls.get(mode)!, this.getIndex(this.#commands));
    }
    this.#controls.forEach((controls, screen) => controls.setVisible(screen === mode));
    this.#controls.get(mode)!.render();
  }

  #renderCommands(actor: Critter | undefined): void {
    const screen = this.#ui.mode === UiMode.COMMAND ? this.#ui.getHandler<CommandUiHandler>() : undefined;
    this.#support.render(screen?.getCursor() === Command.JIEMING);
    this.#commands.setVisible(!!screen);
    if (screen) {
      const commands = screen.getSquadCommands();
      const signature = `${actor?.getLucaraType()} ${commands.map(({ label }) => label).join()}`;
      this.#commands.show(signature, () => new CommandButtons(screen, commands, actor));
      (this.#commands.first as CommandButtons).render();
    }
  }

  #renderStatusPanel(): void {
    const side = getSquadStatusSide();
    this.#statusPanel?.setVisible(!!side);
    if (side) {
      this.#statusPanel ??= new StatusPanel();
      this.#statusPanel.render(side);
      // Screens join the root when they are first opened.
      this.#ui.add(this.#statusPanel).bringToTop(this.#statusPanel);
    }
  }
}

/** Whom the present phase is about, else who is next. */
function findActor(): Critter | undefined {
  const phase = globalScene.getCurrentPhase() as { getCritter?(): Critter | undefined } | null;
  return phase?.getCritter?.() ?? globalScene.getField()[getQorvaHudOrderState().order[0] ?? -1] ?? undefined;
}
