import { isJiemingRosterSpeciesId } from "../../constellations/jieming/supporter";
import type { SpeciesId } from "../../core/enums/species-id";
import { wholeWithin } from "../../core/records/stored-values";
import { t } from "../../core/text/i18n";
import type { EryouData } from "../save/eryou-data";

export const ERYOU_TEAM_COUNT = 3;
export const ERYOU_TEAM_BATTLERS = 4;
/** With the Jieming member, which comes last. */
export const ERYOU_TEAM_SIZE = 5;

export const isJiemingRoot = (rootId: SpeciesId): boolean => isJiemingRosterSpeciesId(rootId);

export const clampEryouTeamIndex = (index: unknown): number => wholeWithin(index, 0, ERYOU_TEAM_COUNT - 1);

export function eryouTeamName(index: number): string {
  return t("eryou/roster:teamName", { number: clampEryouTeamIndex(index) + 1 });
}

/** The stored list itself: changing it changes the team. */
export function eryouTeamAt(data: EryouData, index: number): SpeciesId[] {
  const team = clampEryouTeamIndex(index);
  return team === 0 ? (data.presetTeam ??= []) : ((data.extraPresetTeams ??= [])[team - 1] ??= []);
}

export const activeEryouTeamIndex = (data: EryouData): number => clampEryouTeamIndex(data.presetTeamIndex);

/** The one that a run starts with. */
export const activeEryouTeam = (data: EryouData): SpeciesId[] => eryouTeamAt(data, data.presetTeamIndex);

export function selectActiveEryouTeam(data: EryouData, index: number): void {
  data.presetTeamIndex = clampEryouTeamIndex(index);
}

let editingIndex = 0;

/** The team on which the starter screen was opened; not saved. */
export const getEditingEryouTeamIndex = (): number => editingIndex;

export function setEditingEryouTeamIndex(index: number): void {
  editingIndex = clampEryouTeamIndex(index);
}
