import type { CritterType } from "../../../core/enums/creature";
import { EryouDungeonKind } from "../../../core/enums/eryou";
import type { SpeciesId } from "../../../core/enums/species-id";
import { t } from "../../../core/text/i18n";
import type { SynthesisEntry } from "../../items/synthesis";
import { REVELATION_ATTR_GROUPS } from "../../revelations/sets";
import { activeEryouTeam, ERYOU_TEAM_BATTLERS, isJiemingRoot } from "../../roster/teams";
import type { EryouData } from "../../save/eryou-data";
import type { EryouPanel } from "../kit/panel";

export type LobbyPage = "main" | "dungeon" | "abyss";

/** Where the player is in the lobby. */
export interface LobbyState {
  page: LobbyPage;
  dungeonType: EryouDungeonKind;
  materialType: CritterType;
  /** The group of types that the card dungeon is entered for. */
  group: number;
  /** While the keys drive the list of groups in the panel, and not the list of rows. */
  groupCursor?: number;
}

/** What a panel is drawn from and into, and what taps on it may do. Drawing one answers its key hint. */
export interface LobbyView {
  panel: EryouPanel;
  data: EryouData;
  state: Readonly<LobbyState>;
  cycleAttribute(step: number): void;
  enterGroup(group: number): void;
}

export const say = (key: string, values?: Record<string, unknown>): string => t(`eryou/lobby:${key}`, values);

/** A group goes by its first type. */
export function attributeOf({ materialType, group }: LobbyState, kind: EryouDungeonKind): CritterType | undefined {
  if (kind === EryouDungeonKind.REVELATION) {
    return REVELATION_ATTR_GROUPS[group][0];
  }
  return kind === EryouDungeonKind.MATERIAL ? materialType : undefined;
}

export const battlersOf = (team: SpeciesId[]): SpeciesId[] => team.filter((root) => !isJiemingRoot(root));

export const canStartRun = (data: EryouData): boolean => battlersOf(activeEryouTeam(data)).length > 0;

/** A full team stands ready, and no dungeon has been won yet. */
export const isFirstRunDue = (data: EryouData): boolean =>
  battlersOf(activeEryouTeam(data)).length >= ERYOU_TEAM_BATTLERS && !Object.keys(data.dungeonUnlocks).length;

export const countAvailable = (entries: SynthesisEntry[]): number =>
  entries.reduce((sum, { available }) => sum + available, 0);
