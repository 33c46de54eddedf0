import type { SpeciesId } from "../../../core/enums/species-id";
import { getTypeName } from "../../../core/rules/type-chart";
import { t } from "../../../core/text/i18n";
import { getCritterSpecies } from "../../../data/species/all-species";
import { isRestrictedChain } from "../../dungeons/species";
import { heldItemAvailable, heldItemLabel } from "../../items/held-items";
import { clearFormChangeIfTicketLost } from "../../items/tickets";
import { breakthrough, breakthroughRequirement, canBreakthrough } from "../../roster/breakthroughs";
import { type EryouEvolutionOption, evolutionOptions } from "../../roster/evolutions";
import { levelUp, levelUpCostPreview } from "../../roster/levels";
import { materialRarityName } from "../../roster/materials";
import { getOrCreateProgress } from "../../roster/progress";
import { resetProgress } from "../../roster/reset";
import {
  ERYOU_TEAM_BATTLERS,
  ERYOU_TEAM_SIZE,
  eryouTeamAt,
  eryouTeamName,
  getEditingEryouTeamIndex,
  isJiemingRoot,
} from "../../roster/teams";
import type { EryouData } from "../../save/eryou-data";
import { selectedSpeciesOf } from "../looks";

export type RosterPanel = "heldItem" | "evolve";

/** It changes the roster and answers the message, opens a panel, or begins an evolution. */
export type RosterAction = { label: string; enabled?: boolean } & (
  | { run(): string }
  | { opens: RosterPanel }
  | { evolution: EryouEvolutionOption }
);

export const say = (key: string, values?: Record<string, unknown>): string => t(`eryou/progression:${key}`, values);

export const editedTeam = (data: EryouData): SpeciesId[] => eryouTeamAt(data, getEditingEryouTeamIndex());

export function currentActions(data: EryouData, root: SpeciesId): RosterAction[] {
  const progress = getOrCreateProgress(data, root);
  const item = data.heldItemAssignments[root];
  const reset = (): string => {
    resetProgress(data, root, progress);
    return say("reset.done");
  };
  return [
    levelAction(data, root, 1),
    levelAction(data, root, 10),
    ...(canBreakthrough(progress) ? [breakthroughAction(data, root)] : []),
    ...(evolutionOptions(data, root).length > 0 ? [{ label: say("evolve.label"), opens: "evolve" as const }] : []),
    ...(progress.unlockedForms.length > 1 ? [formAction(data, root)] : []),
    { label: say("heldItem.label", { item: item ? heldItemLabel(item) : say("heldItem.none") }), opens: "heldItem" },
    teamAction(data, root),
    { label: say("reset.label"), enabled: progress.level > 1 || progress.breakthroughs > 0, run: reset },
  ];
}

function levelAction(data: EryouData, root: SpeciesId, steps: number): RosterAction {
  const cost = levelUpCostPreview(data, root, steps);
  const run = (): string => {
    const { ok, message } = levelUp(data, root, steps);
    return ok ? message : say("level.short", { ...cost });
  };
  return {
    label: say("level.label", { ...cost, steps: cost.actualSteps || steps }),
    enabled: cost.actualSteps > 0,
    run,
  };
}

function breakthroughAction(data: EryouData, root: SpeciesId): RosterAction {
  const { materials, pt } = breakthroughRequirement(getOrCreateProgress(data, root), root);
  const price = materials.map(({ rarity, count }) => `${materialRarityName(rarity)}×${count}`).join(" ");
  return { label: say("breakthrough", { price, pt }), run: () => breakthrough(data, root).message };
}

function formAction(data: EryouData, root: SpeciesId): RosterAction {
  const progress = getOrCreateProgress(data, root);
  const tell = (key: string): string => say(key, { name: selectedSpeciesOf(data, root).name });
  const run = (): string => {
    const forms = progress.unlockedForms;
    progress.selectedForm = forms[(forms.indexOf(progress.selectedForm) + 1) % forms.length];
    return tell("form.done");
  };
  return { label: tell("form.label"), run };
}

function teamAction(data: EryouData, root: SpeciesId): RosterAction {
  const key = editedTeam(data).includes(root) ? "leave" : isRestricted(data, root) ? "joinRestricted" : "join";
  const tell = (key: string): string =>
    say(`team.${key}`, { team: eryouTeamName(getEditingEryouTeamIndex()), place: editedTeam(data).indexOf(root) + 1 });
  return { label: tell(key), run: () => tell(toggleTeamMember(data, root)) };
}

function isRestricted(data: EryouData, root: SpeciesId): boolean {
  return (
    !data.unlockedRestricted.includes(root) &&
    isRestrictedChain(getCritterSpecies(root)!, selectedSpeciesOf(data, root))
  );
}

/** Answers what has come of it, as the key of a text. */
function toggleTeamMember(data: EryouData, root: SpeciesId): string {
  const team = editedTeam(data);
  if (team.includes(root)) {
    team.splice(team.indexOf(root), 1);
    return "left";
  }
  const isJieming = isJiemingRoot(root);
  const role = isJieming ? "jieming" : "battler";
  const peers = team.filter((member) => isJiemingRoot(member) === isJieming).length;
  if (isRestricted(data, root)) {
    return `${role}.locked`;
  }
  if (peers >= (isJieming ? 1 : ERYOU_TEAM_BATTLERS)) {
    return `${role}.full`;
  }
  if (team.length >= ERYOU_TEAM_SIZE) {
    return "full";
  }
  team.splice(isJieming ? team.length : peers, 0, root);
  return `${role}.joined`;
}

export function heldItemActions(data: EryouData, root: SpeciesId): RosterAction[] {
  const carried = data.heldItemAssignments[root];
  const changed = (message: string): string =>
    clearFormChangeIfTicketLost(data, root) ? t("eryou/roster:items.formLost", { message }) : message;
  const items = Object.keys(data.heldItems).flatMap((id) => {
    const [label, free] = [heldItemLabel(id), heldItemAvailable(data, id)];
    const run = (): string => {
      data.heldItemAssignments[root] = id;
      return changed(t("eryou/roster:items.carried", { label }));
    };
    return free > 0 || id === carried
      ? { label: say("heldItem.row", { label, free }) + (id === carried ? " ✓" : ""), run }
      : [];
  });
  const takeOff = (): string => {
    delete data.heldItemAssignments[root];
    return changed(t("eryou/roster:items.takenOff"));
  };
  return [...items, { label: say("heldItem.takeOff"), run: takeOff }];
}

export function evolutionActions(data: EryouData, root: SpeciesId): RosterAction[] {
  return evolutionOptions(data, root).map((evolution) => {
    const { evoName, geneCost, pt, meetsLevel } = evolution;
    const genes = geneCost
      .map(({ type, count }) => say("evolve.genes", { type: getTypeName(type), genes: count }))
      .join(" ");
    const label = say("evolve.row", { evoName, genes, pt }) + (meetsLevel ? "" : say("evolve.tooLow"));
    return { label, enabled: meetsLevel, evolution };
  });
}
