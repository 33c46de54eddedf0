import { DropDownColumn, DropDownState } from "../../../core/enums/filter";
import { SpeciesId } from "../../../core/enums/species-id";
import { UiMode } from "../../../core/enums/ui-mode";
import { globalScene } from "../../../core/global-scene";
import { t } from "../../../core/text/i18n";
import { levelText } from "../../../core/text/labelled";
import { getCritterSpecies } from "../../../data/species/all-species";
import type { CritterSpecies } from "../../../data/species/critter-species";
import { type EryouDisplayForm, eryouDisplayFormOf } from "../../../eryou/items/tickets";
import { isEryouBannedSpecies } from "../../../eryou/roster/bans";
import { eryouChainFormOf } from "../../../eryou/roster/fielded";
import { FIRST_LEVEL } from "../../../eryou/roster/progress";
import {
  countInRole,
  eryouRoleOf,
  eryouTeamRejection,
  isBarredFromBattle,
  isRoleFull,
} from "../../../eryou/roster/team-rules";
import {
  ERYOU_TEAM_BATTLERS,
  ERYOU_TEAM_SIZE,
  eryouTeamAt,
  eryouTeamName,
  getEditingEryouTeamIndex,
} from "../../../eryou/roster/teams";
import type { EryouSearchCandidate } from "../../../eryou/screens/search/candidates";
import type { EryouSearchRequest } from "../../../eryou/screens/search/eryou-species-search-ui-handler";
import { getCaughtAttr } from "../../species-grid/unlocks";
import { resetFilters } from "./filter-columns";
import { Area } from "./layout";
import type { StarterSelectUiHandler as Screen } from "./starter-select-ui-handler";

// What the starter screen does while it edits a preset team of the Eryou mode.

export interface EryouContext {
  teamIndex: number;
  onClose?: () => void;
}

const say = (key: string, values?: Record<string, unknown>): string => t(`eryou/teams:${key}`, values);

const storedTeam = (): SpeciesId[] => eryouTeamAt(globalScene.gameData.getEryouData(), getEditingEryouTeamIndex());

/** Those who don't fit are only left out of the party: the stored team changes by saving alone. */
export function loadEryouPresetTeam(screen: Screen, team = storedTeam()): void {
  const { party } = screen;
  const leftOut: string[] = [];
  let refusal: string | null = null;
  for (const id of team.slice(0, ERYOU_TEAM_SIZE)) {
    const species = screen.validSpecies.find(({ speciesId }) => speciesId === id);
    if (!species || isEryouBannedSpecies(id) || party.indexOf(species) !== -1) {
      continue;
    }
    const choice = screen.choiceOf(species);
    const rejection = party.getRejection(species, choice.formIndex);
    if (isRoleFull(party.species, eryouRoleOf(species))) {
      leftOut.push(species.name);
    } else if (rejection) {
      refusal = rejection;
    } else {
      party.add(choice);
    }
  }
  screen.refresh();
  const names = leftOut.join(say("between"));
  const notice = names ? say("leftOut", { names, most: ERYOU_TEAM_BATTLERS }) : refusal;
  if (notice) {
    screen.showNotice(notice);
  }
}

export function saveEryouPresetTeam(screen: Screen): void {
  const { members, species } = screen.party;
  const rejection = eryouTeamRejection(members);
  if (rejection) {
    screen.showNotice(rejection);
    return;
  }
  storedTeam().splice(0, Infinity, ...new Set(species.map((member) => member.getRootSpeciesId())));
  void globalScene.gameData.saveSystem();
  screen.focus(Area.EXIT);
  screen.showNotice(
    say("saved", {
      team: eryouTeamName(getEditingEryouTeamIndex()),
      battlers: countInRole(species, "battle"),
      most: ERYOU_TEAM_BATTLERS,
      supporter: countInRole(species, "jieming") > 0 ? say("withSupporter") : "",
    }),
  );
}

/** Whoever has joined since the team was last saved would be forgotten. */
export const hasUnsavedMembers = ({ party }: Screen): boolean =>
  party.species.some((member) => !storedTeam().includes(member.getRootSpeciesId()));

export function closeEryouProgression(screen: Screen): void {
  const { ui } = globalScene;
  const onClose = screen.eryouContext?.onClose ?? (() => void ui.setMode(UiMode.MESSAGE));
  screen.eryouContext = null;
  ui.clearText();
  ui.getMessageHandler().clearText();
  onClose();
}

/** The stage and the form that stand for a line, where they are not the starter's own. */
export function eryouDisplayOf(
  starter: CritterSpecies,
): { species: CritterSpecies; form: EryouDisplayForm | null } | undefined {
  const species = eryouChainFormOf(starter) ?? starter;
  const form = eryouDisplayFormOf(starter.getRootSpeciesId(), species);
  return form || species !== starter ? { species, form } : undefined;
}

export function openEryouSearch(screen: Screen): void {
  const search: EryouSearchRequest = {
    candidates: screen.validSpecies.map(toCandidate),
    currentId: screen.grid.species[screen.getCursor()]?.speciesId,
    onPick: (id) => focusEryouSpecies(screen, id),
  };
  void globalScene.ui.setOverlayMode(UiMode.ERYOU_SEARCH, search);
}

function toCandidate(starter: CritterSpecies): EryouSearchCandidate {
  const { speciesId, name } = starter;
  const rootId = starter.getRootSpeciesId();
  const { species = starter, form } = eryouDisplayOf(starter) ?? {};
  const role = eryouRoleOf(starter);
  const place = storedTeam().indexOf(rootId) + 1;
  const restricted = role === "battle" && isBarredFromBattle(starter);
  const state = [
    levelText(globalScene.gameData.getEryouData().critter[rootId]?.level ?? FIRST_LEVEL),
    place > 0 && say(`search.${role}`, { place }),
    restricted && say("search.restricted"),
  ];
  return {
    speciesId,
    name: form?.name ?? (species === starter ? name : say("search.evolved", { name, stage: species.name })),
    key: SpeciesId[speciesId],
    iconKey: species.getIconAtlasKey({ formIndex: form?.formIndex ?? 0 }),
    iconFrame: species.getIconId({ formIndex: form?.formIndex ?? 0 }),
    state: state.filter(Boolean).join(" · "),
    restricted,
  };
}

/** The filters make way for it, even for one that was never caught. */
export function focusEryouSpecies(screen: Screen, id: SpeciesId): void {
  const find = (): number => screen.grid.species.findIndex(({ speciesId }) => speciesId === id);
  if (find() === -1) {
    resetFilters(screen.filterBar, screen.party.currency);
    if (!getCaughtAttr(getCritterSpecies(id)!)) {
      screen.filterBar.getFilter(DropDownColumn.CAUGHT)!.setAllOptions(DropDownState.ON);
    }
    screen.updateStarters();
  }
  if (find() !== -1) {
    screen.grid.centreOn(find());
    screen.setCursor(find());
    globalScene.ui.playSelect();
  }
}
