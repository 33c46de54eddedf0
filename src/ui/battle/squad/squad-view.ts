import { globalScene } from "../../../core/global-scene";
import { perRun } from "../../../core/per-run";
import type { GameMode } from "../../../run/game-mode";
import { traitsOf } from "../../screens";

// When a squad's display shows, and what the player has opened in it.

export const usesSquadHud = (gameMode: GameMode | undefined): boolean => !!gameMode?.hasSquadHud;

/** Somebody stands on the field, and no screen covers it. */
export function isBattleInView(): boolean {
  return (
    !!traitsOf(globalScene.ui.mode).leavesBattleInView && globalScene.getField().some((critter) => critter?.isOnField())
  );
}

export type SquadSide = "player" | "enemy";
export type SquadInfoView = "none" | "field" | SquadSide;

const NEXT_VIEWS = { none: "field", field: "player", player: "enemy", enemy: "none" } as const;

const shown = perRun("squadHud", () => ({ view: "none" as SquadInfoView, unitIndex: 0 }));

export function setSquadInfoView(next: SquadInfoView): void {
  Object.assign(shown(), { view: next, unitIndex: 0 });
  globalScene.arenaFlyout.toggleFlyout(next === "field");
}

export const nextSquadInfoView = (): SquadInfoView => NEXT_VIEWS[shown().view];
export const cycleSquadInfoView = (): void => setSquadInfoView(nextSquadInfoView());

export function getSquadStatusSide(): SquadSide | undefined {
  const { view } = shown();
  return view === "player" || view === "enemy" ? view : undefined;
}

export const isSquadStatusPanelOpen = (): boolean => usesSquadHud(globalScene.gameMode) && !!getSquadStatusSide();
export const toggleSquadStatusPanel = (side: SquadSide): void =>
  setSquadInfoView(shown().view === side ? "none" : side);
export const closeSquadStatusPanel = (): void => setSquadInfoView("none");

export function scrollSquadStatusPanel(step: number): void {
  shown().unitIndex = Math.max(shown().unitIndex + step, 0);
}

/** Which of so many units the status panel shows. Steps beyond the last are forgotten. */
export function settleSquadStatusUnit(count: number): number {
  return (shown().unitIndex = Math.max(Math.min(shown().unitIndex, count - 1), 0));
}
