import type Phaser from "phaser";
import { hslToHex } from "../core/colors";
import { globalScene } from "../core/global-scene";
import { CritterHeldItemModifier } from "./held-item";
import { addBattlesLeft } from "./icons";
import { modifierClasses, PersistentModifier } from "./modifier";
import type { ModifierType } from "./modifier-type";

/** A run-wide item that lasts for a number of battles. Another of its kind fills it up again. */
export abstract class LapsingPersistentModifier extends PersistentModifier {
  protected maxBattles: number;
  protected battleCount: number;

  constructor(type: ModifierType, maxBattles: number, battleCount = maxBattles, stackCount?: number) {
    super(type, stackCount);
    this.maxBattles = maxBattles;
    this.battleCount = battleCount;
  }

  override add(modifiers: PersistentModifier[], virtual: boolean): boolean {
    const existing = modifiers.find((modifier): modifier is this => this.match(modifier));
    return existing ? existing.refill(this) : super.add(modifiers, virtual);
  }

  /** An item that no battle has worn yet has no use for another. */
  protected refill(_other: this): boolean {
    if (this.battleCount >= this.maxBattles) {
      return false;
    }
    this.resetBattleCount();
    globalScene.playSound("se/restore");
    return true;
  }

  /** Counts a battle, and answers whether any are left. */
  lapse(): boolean {
    this.battleCount--;
    return this.battleCount > 0;
  }

  getBattleCount(): number {
    return this.battleCount;
  }

  getMaxBattles(): number {
    return this.maxBattles;
  }

  resetBattleCount(): void {
    this.battleCount = this.maxBattles;
  }

  setNewBattleCount(battles: number): void {
    this.maxBattles = battles;
    this.battleCount = battles;
  }

  override getArgs(): unknown[] {
    return [this.maxBattles, this.battleCount];
  }

  override getMaxStackCount(): number {
    return 2;
  }

  override getIcon(): Phaser.GameObjects.Container {
    // From green, with all battles to come, to red.
    const hue = Math.floor((120 * this.battleCount) / this.maxBattles + 5);
    return addBattlesLeft(super.getIcon(), this.battleCount, hslToHex(hue, 0.5, 0.9), hslToHex(hue, 0.7, 0.3));
  }

  override getIconStackText(): null {
    return null;
  }
}
modifierClasses.register("LapsingPersistentModifier", LapsingPersistentModifier);

/** A held item that lasts for a number of battles. */
export abstract class LapsingCritterHeldItemModifier extends CritterHeldItemModifier {
  override isTransferable = false;
  protected battlesLeft: number;

  constructor(type: ModifierType, critterId: number, battlesLeft: number, stackCount?: number) {
    super(type, critterId, stackCount);
    this.battlesLeft = battlesLeft;
  }

  /** Counts a battle, and answers whether any are left. */
  lapse(): boolean {
    this.battlesLeft--;
    return this.battlesLeft > 0;
  }

  override getArgs(): unknown[] {
    return [this.critterId, this.battlesLeft];
  }

  override getMaxStackCount(): number {
    return 1;
  }

  override getIcon(forSummary?: boolean): Phaser.GameObjects.Container {
    const icon = super.getIcon(forSummary);
    return this.getCritter()?.isPlayer() ? addBattlesLeft(icon, this.battlesLeft, "#f89890", "#984038") : icon;
  }
}
modifierClasses.register("LapsingCritterHeldItemModifier", LapsingCritterHeldItemModifier);

declare module "./modifier" {
  interface ModifierClasses {
    LapsingPersistentModifier: typeof LapsingPersistentModifier;
    LapsingCritterHeldItemModifier: typeof LapsingCritterHeldItemModifier;
  }
}
