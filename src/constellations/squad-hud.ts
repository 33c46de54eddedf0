import type { GameMode } from "../run/game-mode";
import type { UI } from "../ui/ui";

// The display of squad battles, which nobody can play yet.

export function usesSquadHud(_gameMode: GameMode): boolean {
  return false;
}

export function setSquadInfoView(_view: "player" | "field" | "none"): void {}

export function updateSquadBattleHud(_ui: UI): void {}

export function ensureQorvaTurnOrderBar(): void {}

export function hideQorvaTurnOrderBar(): void {}
