import Phaser from "phaser";
import { UiMode } from "../core/enums/ui-mode";
import { globalScene } from "../core/global-scene";
import { modifierClasses, type PersistentModifier } from "./modifier";

const SHOWN_ICONS = 24;
const ICONS_PER_ROW = 12;
const ICON_WIDTH = 26;
/** Up to the texts at the top right. */
const WIDEST_ROW = 520;
/** Up to the panel of a boss in a squad's display. */
const ROW_BESIDE_BOSS = 110;
/** Screens that leave the bar in sight and have something of their own right below it. */
const BELOW_BAR = [UiMode.MODIFIER_SELECT, UiMode.MYSTERY_ENCOUNTER];

/** The icons of one side's items. Those for which there is no room appear while the pointer is on the bar. */
export class ModifierBar extends Phaser.GameObjects.Container {
  readonly player: boolean;
  modifierCache: readonly PersistentModifier[] = [];
  /** These get their icons when they are first to be seen: a long run has a hundred, and the bar is made anew all the time. */
  #overflow: PersistentModifier[] = [];
  #perRow = ICONS_PER_ROW;
  #pitch = ICON_WIDTH;

  constructor(isEnemy = false) {
    super(globalScene, 1 + (isEnemy ? 302 : 0), 2);
    this.player = !isEnemy;
    this.setScale(0.5);
  }

  updateModifiers(modifiers: readonly PersistentModifier[], hideHeldItems = false): void {
    this.removeAll(true);
    const listed = modifiers
      .filter((modifier) => modifier.isIconVisible() && !(hideHeldItems && getHolderId(modifier)))
      .toSorted(modifierSortFunc);
    // Above a shop's shelves there is room for one row.
    this.#perRow = hideHeldItems ? SHOWN_ICONS : ICONS_PER_ROW;
    const hasBossPanel =
      globalScene.gameMode?.hasSquadHud && globalScene.getEnemyParty().some((enemy) => enemy.isBoss());
    const widest = hasBossPanel ? ROW_BESIDE_BOSS : WIDEST_ROW;
    this.#pitch = Math.min(ICON_WIDTH, widest / Math.min(listed.length, this.#perRow));
    listed.slice(0, SHOWN_ICONS).forEach((modifier) => this.#addIcon(modifier));
    this.#overflow = listed.slice(SHOWN_ICONS);
    this.modifierCache = modifiers;
  }

  updateModifierOverflowVisibility(show: boolean): void {
    if (show) {
      this.#overflow.splice(0).forEach((modifier) => this.#addIcon(modifier));
    }
    const icons = this.getAll<Phaser.GameObjects.Container>().toReversed();
    for (const icon of icons.slice(SHOWN_ICONS)) {
      icon.setVisible(show);
    }
  }

  #addIcon(modifier: PersistentModifier): void {
    const icon = modifier.getIcon();
    this.setModifierIconPosition(icon, this.length);
    // Earlier icons lie above later ones.
    this.addAt(icon, 0);
    icon.setInteractive(new Phaser.Geom.Rectangle(0, 0, 32, 24), Phaser.Geom.Rectangle.Contains);
    icon.on("pointerover", () => {
      const { ui } = globalScene;
      const overlap = BELOW_BAR.includes(ui.getMode());
      ui.showTooltip(modifier.type.name, modifier.type.getDescription(), overlap, icon);
      this.updateModifierOverflowVisibility(true);
    });
    icon.on("pointerout", () => {
      globalScene.ui.hideTooltip();
      this.updateModifierOverflowVisibility(false);
    });
  }

  /** The enemy's bar grows to the left. */
  setModifierIconPosition(icon: Phaser.GameObjects.Container, count: number): void {
    const x = (count % this.#perRow) * this.#pitch;
    icon.setPosition(this.player ? x : -x, Math.floor(count / this.#perRow) * 20);
  }
}

/** What the whole side has comes first, then what each creature holds, each in the order of their names. */
export function modifierSortFunc(a: PersistentModifier, b: PersistentModifier): number {
  return (
    getSortKey(b) - getSortKey(a) ||
    modifierClasses.nameOf(a).localeCompare(modifierClasses.nameOf(b)) ||
    a.type.name.localeCompare(b.type.name)
  );
}

const getSortKey = (modifier: PersistentModifier): number => getHolderId(modifier) || 0xffffffff;

const getHolderId = (modifier: PersistentModifier): number =>
  modifierClasses.is(modifier, "CritterHeldItemModifier") ? modifier.critterId : 0;
