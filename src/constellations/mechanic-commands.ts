import type { Button } from "../core/enums/button";
import type { Command } from "../core/enums/command";
import type { Critter } from "../field/critter";

// What the command screen asks about the commands that constellations give. None can be lit yet, so none is offered.

export interface MechanicAvailability {
  canCallingCard: boolean;
  canWish: boolean;
  canAllOut: boolean;
  canSweet: boolean;
  hasJieming: boolean;
}

/** Where a direction leads among their buttons; nothing leaves it to the screen. */
export function resolveMechanicButtonNav(
  _cursor: Command,
  _button: Button,
  _availability: MechanicAvailability,
): Command | undefined {
  return undefined;
}

export function canEnterCallingCardTurnFor(_critter: Critter, _cards: number): boolean {
  return false;
}
export function callingCardMaxFor(_critter: Critter): number {
  return 0;
}

export function healerWishReady(_critter: Critter): boolean {
  return false;
}
export function healerWishButtonLabel(_critter: Critter): string {
  return "";
}

export function lingAllOutReady(_critter: Critter): boolean {
  return false;
}
export function lingAllOutButtonLabel(_critter: Critter): string {
  return "";
}

export function sweetKeyReady(_critter: Critter): boolean {
  return false;
}
export function sweetKeyButtonLabel(_critter: Critter): string {
  return "";
}

/** Whether somebody supports the squad from behind, and whether a skill of theirs has cooled down. */
export function getJiemingButtonState(): { visible: boolean; ready: boolean } {
  return { visible: false, ready: false };
}
export function getJiemingCritter(): Critter | undefined {
  return undefined;
}
export function getJiemingSkillsFor(_critter: Critter): { id: string }[] {
  return [];
}
export function skillCooldownRemaining(_critter: Critter, _skill: { id: string }): number {
  return 0;
}
