import type { CritterSpecies } from "../data/species/critter-species";
import type { StarterSelectUiHandler } from "../ui/run/starters/starter-select-ui-handler";

// What the starter screen asks while it edits a preset team. It neither loads nor saves one yet, and anybody may join.

export interface EryouContext {
  teamIndex: number;
  onClose?: () => void;
}

export function loadEryouPresetTeam(_screen: StarterSelectUiHandler): void {}

export function saveEryouPresetTeam(_screen: StarterSelectUiHandler): void {}

export function openEryouSearch(_screen: StarterSelectUiHandler): void {}

export function closeEryouProgression(screen: StarterSelectUiHandler): void {
  const onClose = screen.eryouContext?.onClose;
  screen.eryouContext = null;
  onClose?.();
}

/** Why the species can't join this team. */
export function eryouAddRejection(_team: CritterSpecies[], _species: CritterSpecies): string | null {
  return null;
}

/** Those who fight stay ahead of the supporter. */
export function eryouInsertIndex(team: CritterSpecies[], _species: CritterSpecies): number {
  return team.length;
}

/** The place in the column at which a member stands. */
export function eryouTeamIconIndex(_team: CritterSpecies[], index: number): number {
  return index;
}

/** The stage and form that stand for a line, where they are not the starter's own. */
export function eryouDisplayOf(_species: CritterSpecies): { species: CritterSpecies; formIndex: number } | undefined {
  return undefined;
}
