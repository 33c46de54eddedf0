import { speciesIsQorvaJiemingRole } from "../../constellations/jieming/supporter";
import { globalScene } from "../../core/global-scene";
import { t } from "../../core/text/i18n";
import type { CritterSpecies } from "../../data/species/critter-species";
import { isRestrictedChain } from "../dungeons/species";
import { isEryouBannedForm, isEryouBannedSpecies } from "./bans";
import { eryouChainFormOf } from "./fielded";
import { ERYOU_TEAM_BATTLERS } from "./teams";

// Who may stand where in a preset team. Those who fight come first, and the one who supports them last.

export type EryouRole = "battle" | "jieming";

/** In the screen's column a gap parts it from the others. */
export const ERYOU_JIEMING_ICON = 5;

const PLACES: Record<EryouRole, number> = { battle: ERYOU_TEAM_BATTLERS, jieming: 1 };

const say = (key: string, values?: Record<string, unknown>): string => t(`eryou/teams:refusal.${key}`, values);

export const eryouRoleOf = (species: CritterSpecies): EryouRole =>
  speciesIsQorvaJiemingRole(species) ? "jieming" : "battle";

export const countInRole = (team: CritterSpecies[], role: EryouRole): number =>
  team.filter((member) => eryouRoleOf(member) === role).length;

export const isRoleFull = (team: CritterSpecies[], role: EryouRole): boolean => countInRole(team, role) >= PLACES[role];

/** Whether it is of those that may not fight, and the player has not unlocked its line. */
export function isBarredFromBattle(species: CritterSpecies): boolean {
  const { unlockedRestricted } = globalScene.gameData.getEryouData();
  return isRestricted(species) && !unlockedRestricted.includes(species.getRootSpeciesId());
}

const isRestricted = (species: CritterSpecies): boolean => isRestrictedChain(species, eryouChainFormOf(species));

/** Why the species can't take this role in the form that the player has set for it. */
export function eryouSlotRejection(species: CritterSpecies, role: EryouRole, formIndex = 0): string | null {
  const { speciesId, name, forms } = species;
  const isSupporter = eryouRoleOf(species) === "jieming";
  if (isEryouBannedSpecies(speciesId)) {
    return say("banned", { name });
  }
  if (isEryouBannedForm(speciesId, forms[formIndex]?.formKey ?? "")) {
    return say("bannedForm", { form: species.getFormNameToDisplay(formIndex) });
  }
  if (role === "jieming") {
    return isRestricted(species) ? (isSupporter ? null : say("supporterLocked")) : say("supportersOnly");
  }
  return isBarredFromBattle(species) ? say(isSupporter ? "isSupporter" : "battleLocked", { name }) : null;
}

/** Why the species can't join this team. */
export function eryouAddRejection(team: CritterSpecies[], species: CritterSpecies, formIndex = 0): string | null {
  const role = eryouRoleOf(species);
  const full = isRoleFull(team, role) ? say(`full.${role}`, { most: PLACES[role] }) : null;
  return eryouSlotRejection(species, role, formIndex) ?? full;
}

export function eryouInsertIndex(team: CritterSpecies[], species: CritterSpecies): number {
  const supporter = team.findIndex((member) => eryouRoleOf(member) === "jieming");
  return supporter === -1 || eryouRoleOf(species) === "jieming" ? team.length : supporter;
}

/** The place in the column at which a member stands. */
export function eryouTeamIconIndex(team: CritterSpecies[], index: number): number {
  const member = team[index];
  return member && eryouRoleOf(member) === "jieming" ? ERYOU_JIEMING_ICON : index;
}

/** Why the team can't be saved as it stands. */
export function eryouTeamRejection(members: { species: CritterSpecies; formIndex: number }[]): string | null {
  const roles = members.map(({ species }) => eryouRoleOf(species));
  if (!roles.includes("battle")) {
    return say("nobodyFights");
  }
  const reason = members
    .map((member, i) => eryouSlotRejection(member.species, roles[i]!, member.formIndex))
    .find(Boolean);
  if (reason) {
    return say("removeFirst", { reason });
  }
  return roles.slice(0, -1).includes("jieming") ? say("supporterLast") : null;
}
