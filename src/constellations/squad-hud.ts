/*
 * Stubs out the squad display: nothing here draws, stores or reads its arguments, so calls may
 * come in any order and leave no trace. The two questions, whether the display is in use and
 * whether its status panel is open, get `false` for an answer.
 */
import type { BattlerIndex } from "../core/enums/battle";
import type { Critter } from "../field/critter";
import type { GameMode } from "../run/game-mode";
import type { UI } from "../ui/ui";

// The display of squad battles, which nobody can play yet.

export function usesSquadHud(_gameMode: GameMode): boolean {
  return false;
}

export function setSquadInfoView(_view: "player" | "field" | "none"): void {}

export function updateSquadBattleHud(_ui: UI): void {}

export function ensureQorvaTurnOrderBar(): void {}

/**
 * Drops the order, unlike its namesake in turn-order.ts, which keeps a copy for the bar.
 */
export function updateQorvaTurnOrderBar(_order: BattlerIndex[]): void {}

export function hideQorvaTurnOrderBar(): void {}

export function setQorvaTurnOrderFocus(_critter: Critter | null): void {}

/**
 * The provider is neither kept nor called.
 */
export function registerSquadJiemingCooldownProvider(
  _provider: () => { critterId: number; remaining: number[] } | undefined,
): void {}

export function isSquadStatusPanelOpen(): boolean {
  return false;
}

export function toggleSquadStatusPanel(_side: "player" | "enemy"): void {}

export function scrollSquadStatusPanel(_step: 1 | -1): void {}

export function closeSquadStatusPanel(): void {}
